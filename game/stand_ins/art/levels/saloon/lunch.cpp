/*
 * Paints a woman in a gilt frame, the same frame with a hole torn through it, the woman alone with
 * a shouted line, and a tall glass of lemonade. Both framed pictures start from frame(), and
 * herself() paints the woman for lady() and complaint() alike. Those pieces are laid out in room
 * units through place, while the lemonade uses its picture's own measure. Movement comes from the
 * Moment, and the table at the end ties each painter to a name and a size.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// She came for lunch in 1871, and has sat for her portrait ever since. It hangs behind all three corridors of
// the hotel.
namespace art {

namespace {

constexpr Color velvet = rgb(104, 44, 92), rouge = rgb(236, 150, 140), powder = rgb(250, 222, 196),
                gilt = rgb(224, 172, 74), canvas = rgb(184, 132, 104), curls = rgb(120, 62, 44);

// The frame spans 78 by 32 room units and its picture is 1248 by 512, so one unit is 16:
// place(32.5, 11), the middle of her face, lands at 504, 112.
constexpr half::InRoom place{1, 4};

void frame(Drawing& d, Color inside) {
    d.outline = 3;
    place.box(d, 1, 4, 79, 36, inside, 0).flat();
    for (const double y : {4.0, 35.0}) place.box(d, 1, y, 79, y + 1, gilt, 0).depth(6);
    for (const double x : {1.0, 77.6}) place.box(d, x, 4, x + 1.4, 36, gilt, 0).depth(6);
}

void pearl(Drawing& d, Point middle, double size) {
    d.circle(middle, size, cream).depth(size * 0.3);
    d.circle(middle + Point{-size * 0.35, -size * 0.35}, size * 0.22, rgb(255, 255, 255)).detail();
}

void herself(Drawing& d, const Moment& m) {
    const double glance = m.wave() * 4;
    d.part();  // her dress, from the shoulders to the lap
    d.blob({place(18, 36), place(14, 26), place(17, 20), place(25, 17.4), place(40, 17.4), place(49, 20),
            place(54, 27), place(66, 31), place(70, 36)},
           velvet)
        .depth(20);
    // Round brackets matter in the widths: they make eleven of 3, where braces would make a list
    // of two, 11 and 3.
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({place(24 + i * 5.5, 35.6), place(25 + i * 4.6, 31), place(27 + i * 3.6, 27.6)}),
                 std::vector<double>(11, 3), shaded(velvet))
            .detail();
    d.part();
    d.blob({place(26, 18), place(29, 14), place(36, 14), place(39, 18), place(36, 22.6), place(29, 22.6)},
           powder)
        .depth(10);
    // Eleven pearls hang along half a sine wave: the two ends stay at 19 and the middle one, i =
    // 5, sags to 24.
    for (int i = 0; i <= 10; ++i)  // as large as heads
        pearl(d, place(24 + i * 1.75, 19 + std::sin(i * pi / 10) * 5), 17);
    d.part();  // her face, below a hat for two
    // The curls go down before the face so that it covers their inner edges. They are 1.7 units or
    // 27 apart and 36 across, so they overlap.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 4; ++i) d.circle(place(32.5 + side * 6.4, 8.8 + i * 1.7), 18, curls).depth(5);
    d.part();
    d.ellipse(place(32.5, 11), 92, 78, powder).depth(12);
    // All is mirrored by side except glance, so both pupils move the same way.
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(place(32.5 + side * 2.4, 10.4), 17, 11, cream);
        d.circle(place(32.5 + side * 2.4, 10.5) + Point{glance, 0}, 7, ink).detail();
        d.line_to(place(32.5 + side * 1.2, 9.2), place(32.5 + side * 3.6, 9), 3, curls).detail();
        d.ellipse(place(32.5 + side * 3.6, 12.6), 17, 12, rouge).flat();
    }
    d.stroke(curve({place(32.2, 10.8), place(31.6, 12.2), place(32.8, 12.4)}), std::vector<double>(11, 2.4),
             shaded(powder))
        .detail();
    d.blob({place(31, 13.8), place(32.5, 13.4), place(34, 13.8), place(32.5, 14.6)}, red).flat();
    d.part();
    d.blob({place(19, 8), place(26, 6.2), place(40, 6.2), place(47, 8), place(33, 9)}, velvet).depth(6);
    d.box(place(27, 4.4).x, place(27, 4.4).y, place(38, 7.2).x, place(38, 7.2).y, shaded(velvet, 0.12), 10);
    d.part();
    d.stroke(curve({place(38, 7), place(50, 4.8), place(62, 7), place(68, 11)}),
             {10, 12, 15, 17, 18, 18, 18, 17, 16, 15, 14, 12, 10, 8, 6, 4}, orange)
        .depth(6);
}

void lady(Drawing& d, const Moment& m) {
    frame(d, canvas);
    herself(d, m);
    d.part();  // she has brought her own knife and fork
    // The left hand gets the fork, the right one the knife. The fists are painted after the
    // handles, and so close over them.
    for (const double side : {-1.0, 1.0}) {
        const double x = 40 + side * 11;
        d.line_to(place(x, 33.4), place(x, 28.6), 5, smoke);
        if (side < 0)
            for (const double prong : {-0.7, 0.0, 0.7})
                d.line_to(place(x + prong, 28.8), place(x + prong, 27.6), 2.4, smoke);
        else
            d.blob({place(x - 0.4, 29), place(x - 0.3, 27.4), place(x + 0.6, 28.2), place(x + 0.5, 30)},
                   smoke);
        d.part();
        d.ellipse(place(x, 32.4), 24, 17, powder).depth(6);
    }
    d.part();
    place.box(d, 55, 29.6, 71, 32.2, gilt, 4);
    paint_centred(d, "STILL WAITING, 1871", place(63, 30.3), 15, ink);
}

// During the escape she has gone, through the canvas.
void hole(Drawing& d, const Moment&) {
    frame(d, canvas);
    d.part();
    std::vector<Point> torn;
    // An even number of points keeps the tear jagged where it closes: point 33 lies out at 1.0 and
    // point 0 in at 0.84. The lowest it can reach is 20 + 14.6 = 34.6, just short of the gilt bar
    // at 35.
    for (int i = 0; i < 34; ++i) {
        const double angle = i * 360.0 / 34, far = i % 2 ? 1.0 : 0.84;
        const Point way = towards(angle);
        torn.push_back(place(36 + way.x * 24 * far, 20 + way.y * 14.6 * far));
    }
    d.polygon(torn, night, 2).flat();
    d.part();
    for (const double x : {20.0, 52.0}) pearl(d, place(x, 34.4), 14);
    place.box(d, 25, 28.2, 47, 31.2, cream, 3).depth(4);
    paint_centred(d, "GONE TO COMPLAIN", place(36, 29), 22, brick);
    d.part();
    place.box(d, 19, 9.4, 43, 12.4, cream, 3).depth(4);  // beside the block that stands before her
    paint_centred(d, "GONE TO COMPLAIN", place(31, 10.2), 22, brick);
}

// She is ahead of whoever runs home.
void complaint(Drawing& d, const Moment& m) {
    d.outline = 3;
    // Her face is at 504 in the framed picture; 150 less brings it to 354, about the middle of
    // 704.
    d.place = d.place.at({-150, 0});
    herself(d, m);
    d.part();
    // Back to the plain placement, or the speech would be shifted by the same 150.
    d.place = {};
    paint_speech(d, m.wave() > 0 ? "THE COOK!" : "AT ONCE!", {430, 130}, 30, {400, 200});
}

// What number 43 had ordered. One falls through it from shelf to shelf.
void lemonade(Drawing& d, const Moment& m) {
    d.outline = 4;
    const Shape& glass = d.polygon({{10, 60}, {374, 60}, {344, 640}, {40, 640}}, rgb(255, 214, 92), 12)
                             .flat()
                             .see_through(0.8);
    d.box(0, 60, 384, 92, cream, 0).detail().on(glass);
    for (int i = 0; i < 26; ++i) {
        // Each bubble starts at its own height, and fmod sends it back to the bottom after the
        // top: a scatter of 0.7 at beat 0.5 gives 0.2, so y is 630 - 106 = 524. The climb ends at
        // 100, below the rim's lower edge at 92.
        const double up = std::fmod(scatter(i) + m.beat, 1.0);
        d.circle({40 + scatter(i, 1) * 300, 630 - up * 530}, 5 + scatter(i, 2) * 6, lit(lemon, 0.6))
            .detail()
            .on(glass);
    }
    d.part();
    for (int i = 0; i < 4; ++i)
        d.box(110 + i % 2 * 120.0, 116.0 + i * 118, 190 + i % 2 * 120.0, 190.0 + i * 118, ice, 12)
            .see_through(0.75)
            .depth(8);
    d.part();
    // Fifteen stripes of 42 run from 8 to 638, just above the bottom of the glass at 640.
    for (int i = 0; i < 15; ++i)  // the straw, beside which one falls
        d.polygon({{66.0, 8.0 + i * 42}, {96.0, 8.0 + i * 42}, {96.0, 50.0 + i * 42}, {66.0, 50.0 + i * 42}},
                  i % 2 ? cream : red)
            .flat();
    d.part();
    d.circle({330, 64}, 54, lemon).depth(6);
    d.circle({330, 64}, 42, lit(lemon, 0.6)).flat();
    for (int i = 0; i < 6; ++i)
        d.line_to({330, 64}, Point{330, 64} + towards(i * 60) * 40, 2.5, lemon).detail();
    d.part();
    d.box(150, 520, 300, 610, cream, 8).depth(6);
    paint_centred(d, "43", {225, 538}, 56, brick);
}

const Table<Motif> pictures{{"saloon_lunchlady", lady, 1248, 512},
                            {"saloon_lunchhole", hole, 1248, 512},
                            {"saloon_lunchcomplaint", complaint, 704, 384},
                            {"saloon_lemonade", lemonade, 384, 672}};

}  // namespace

}  // namespace art
