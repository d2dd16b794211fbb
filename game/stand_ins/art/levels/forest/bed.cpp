/*
 * Paints a giant's bed in four pictures that meet in the same room coordinates, each through its
 * own origin: the dark under the bed, the giant on it, his nightcap, and the face he has while
 * asleep. The sleeping face covers the waking one, so both take the eye positions from one array,
 * and its patches have to stay larger than what they hide. The bedposts are divided between the
 * first two pictures.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A giant in his bed, with a road below it and another over him. At half his size
namespace art {

namespace {

constexpr half::InRoom in{22, 14};

constexpr Color bedstead = rgb(140, 84, 60), linen = rgb(238, 240, 236), skin_of_giant = rgb(244, 190, 150),
                beard = rgb(250, 246, 232), cap = rgb(214, 84, 70);

// Room coordinates of both eyes, read by giant for the open eyes and by asleep for the lids, so
// that moving an eye here moves its lid too.
constexpr std::array eyes{std::array{40.4, 35.6}, std::array{45.6, 40.6}};

void below(Drawing& d, const Moment& m) {
    const Shape& dark = d.polygon({in(34, 66), in(116, 66), in(116, 77), in(34, 77)}, rgb(62, 50, 84)).flat();
    for (int look = 0; look < 5; ++look) {  // somebody always lives there
        const Point eye = in(42 + look * 16, 70 + 2 * scatter(look));
        // Each pair blinks at its own moment, as its wave is shifted by 0.23 from the last. A shut
        // eye keeps a tenth of its height, 0.8 instead of 8, and so stays visible as a slit.
        const double open = m.wave(1, look * 0.23) > -0.8 ? 1 : 0.1;
        for (const double side : {-9.0, 9.0}) {
            d.ellipse(eye + Point{side, 0}, 7, 8 * open, lemon).detail().on(dark);
            d.ellipse(eye + Point{side, 0}, 3, 5 * open, ink).detail().on(dark);
        }
    }
    d.part();
    d.polygon({in(33, 20), in(36, 17), in(38, 20), in(38, 77), in(33, 77)}, bedstead, 3)
        .depth(8);  // the headboard
    // The lower part of the foot post. The giant's picture paints the upper part down to 68.4, and
    // this one begins at 60, so the two overlap.
    d.polygon({in(113, 60), in(116, 60), in(116, 77), in(113, 77)}, bedstead, 3).depth(8);
}

// His cap is as long as the bed is high, and open at its end.
void nightcap(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{25, 28};
    // The swing is added only from y 52 down, so the cap stays still on the head while the hanging
    // end moves, and the bobble moves with it.
    const double swing = 0.2 * m.wave();
    const Shape& wool =
        d.polygon({in(37, 30.4), in(34, 30.4), in(31, 31.2), in(27, 31.2), in(26.4, 34), in(27 + swing, 52),
                   in(27 + swing, 70), in(31 + swing, 70), in(31 + swing, 52), in(32, 36), in(37, 34)},
                  cap, 6)
            .depth(10);
    // Each stripe is 9 wide, from 25 to 34, where the hanging part is only 4. The swing therefore
    // never uncovers the end of a stripe, and the stripes themselves can stand still.
    for (double y = 34; y < 69; y += 5)
        d.polygon({in(25, y), in(34, y), in(34, y + 2.2), in(25, y + 2.2)}, cream).detail().on(wool);
    d.part();
    d.circle(in(26.6 + swing, 69), 16, cream).depth(5);
}

void giant(Drawing& d, const Moment& m) {
    footing(d, {in(34, 58), in(116, 58), in(116, 68), in(34, 68)}, linen, 3).depth(8);
    for (double x = 36; x < 116; x += 5)
        d.polygon({in(x, 59), in(x + 2, 59), in(x + 2, 67.4), in(x, 67.4)}, sky).detail();
    d.part();
    footing(d, {in(34, 30.4), in(40, 30.4), in(56, 46), in(58, 60), in(34, 60)}, linen, 3)
        .depth(10);  // his pillow
    d.part();
    // The quilt, over a belly, knees and shins
    const Shape& quilt =
        footing(d, {in(52, 38), in(72, 38), in(84, 44), in(112, 44), in(113, 62), in(50, 62)}, moss, 1)
            .depth(10);
    // The grid covers x 46 to 114 and y 36 to 64, more than the quilt, so that no corner of it
    // stays bare.
    for (int row = 0; row < 7; ++row)
        for (int column = 0; column < 17; ++column) {
            const double x = 46 + column * 4, y = 36 + row * 4;
            // A step right adds 2 and a step down adds 3, so neighbours never share a colour. One
            // of each adds 5, which is 0 again: row 0, column 0 and row 1, column 1 are both
            // honey, and the colours run in diagonals.
            const Color patch =
                std::array{honey, brick, mint, sea, rose}[std::size_t((row * 3 + column * 2) % 5)];
            d.polygon({in(x, y), in(x + 4, y), in(x + 4, y + 4), in(x, y + 4)}, mix(patch, cocoa, 0.15))
                .detail()
                .on(quilt);
        }
    d.line_to(in(52, 38.4), in(72, 38.4), 5, cream).detail().on(quilt);
    d.part();
    // It is too short for him.
    footing(d, {in(106.6, 44.6), in(107, 40), in(111, 40), in(111.4, 44.6)}, skin_of_giant, 4).depth(6);
    for (const double x : {107.5, 108.5, 109.5, 110.5}) d.circle(in(x, 40.5), 8, skin_of_giant).depth(3);
    d.part();
    footing(d, {in(112, 42), in(116, 42), in(116, 68.4), in(112, 68.4)}, bedstead, 3).depth(8);
    d.part();

    const Shape& face = footing(d,
                                {in(34, 30), in(40, 30), in(48, 38), in(56, 38), in(57, 48), in(48, 54),
                                 in(38, 50), in(34, 42)},
                                skin_of_giant, 2)
                            .depth(14);
    d.polygon({in(34, 30), in(39, 30), in(34, 36)}, cap).detail().on(face);
    d.part();
    d.blob({in(53, 38.4), in(60, 38.4), in(66, 42), in(64, 49), in(56, 54), in(49, 52), in(52, 45)}, beard)
        .depth(12);
    d.part();
    footing(d, {in(50, 38.6), in(50, 35), in(53, 35), in(53, 38.6)}, mix(rose, skin_of_giant, 0.4), 12)
        .depth(8);
    d.part();
    for (const auto& [x, y] : eyes) {
        d.circle(in(x, y), 33, cream).depth(5);
        d.circle(in(x + 0.6 + 0.3 * m.wave(), y - 0.6), 12, ink).detail();
    }
    d.part();
    d.ellipse(in(55.6, 45.4), 26, 17 + 6 * m.wave(2), ink, -30).flat();  // he calls for his wife
    d.part();
    footing(d, {in(54, 76), in(54, 73), in(58, 73), in(58, 76)}, slate, 5).depth(5);
    // The middle ball sits 0.8 higher, at 74. The comparison with 55.4 holds because x comes
    // straight from the same literal, without arithmetic.
    for (const double x : {54.0, 55.4, 56.8})
        d.circle(in(x, 74.8 - (x == 55.4 ? 0.8 : 0)), 20, slate).depth(5);  // dust with eyes
    for (const double x : {55.2, 56.6}) d.circle(in(x, 74), 6, cream).flat();
    d.part();
    // His mattress has burst.
    footing(d, {in(79.4, 67.6), in(83, 67.6), in(82, 69), in(80, 68.6)}, linen, 4).depth(4);
    // Only the top of the spring moves. Its eight points go from 75.8 at turn 0 to exactly this
    // height at turn 7, left on even turns and right on odd ones.
    const double top = 72.6 + 0.3 * m.wave();
    std::vector<Point> spring;
    for (int turn = 0; turn < 8; ++turn)
        spring.push_back(in(turn % 2 ? 82.6 : 79.4, 75.8 + (top - 75.8) * turn / 7));
    d.stroke(spring, {4}, steel);
}

void asleep(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{36, 20};
    const double breath = m.wave();
    for (const auto& [x, y] : eyes) {
        // At 34 the lid is just larger than the open eye of 33 that it has to cover.
        d.circle(in(x, y), 34, mix(skin_of_giant, rose, 0.15)).depth(5);
        d.stroke(curve({in(x - 1.6, y + 0.2), in(x, y + 1.2), in(x + 1.6, y + 0.2)}), {3.4}, ink).flat();
    }
    d.part();
    // A patch of beard over the calling mouth: 32 by 26 against 26 by at most 23, if the wave
    // stays within 1, and turned by the same -30. The small breathing mouth goes on top of it.
    d.ellipse(in(55.6, 45.4), 32, 26, beard, -30).detail();
    d.ellipse(in(55.8, 45), 9, 6 + 3 * breath, ink).flat();
    d.part();
    paint_snore(d, m, in(54, 34), 3, 30);
}

const Table<Motif> pictures{{"gnomewood_bedbelow", below},
                            {"gnomewood_bedgiant", giant},
                            {"gnomewood_nightcap", nightcap},
                            {"gnomewood_bedasleep", asleep}};

}  // namespace

}  // namespace art
