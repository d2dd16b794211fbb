/*
 * Paints a claw machine in layers: its back wall, the cabinet with its prizes, and the lids that
 * put them to sleep, besides the stuffing one runs through and a loose piece. machine() draws
 * frame and prizes and then open eyes on top; lids() paints over the same eyes in the colour of
 * each body. Both read all_eyes and place through the same room, so a prize that moves in prizes()
 * needs its entry there moved too.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Nobody has ever won anything in it. Its prizes sleep until somebody runs home below them.
namespace art::half {

namespace {

constexpr Color cabinet = rgb(226, 84, 122), trim = rgb(255, 214, 96), pane = rgb(196, 232, 238),
                bear = rgb(196, 136, 88), frog = rgb(110, 184, 92), bat = rgb(136, 98, 180),
                slice = rgb(250, 200, 88);
constexpr InRoom room{30, 20};

// x and y are the middle of a pair and apart is the distance between its eyes, all in the room's
// coordinates. size is a radius in the drawing's own units and is not passed through room.
struct Eyes {
    double x, y, apart, size;
};
// The order is bear, frog, bat, slice. lids() picks the skin by index and counts to 4, so a new
// pair needs a colour and a higher count there, while machine() takes it up by itself.
constexpr Eyes all_eyes[] = {
    {50, 49.6, 5, 15}, {63, 48.4, 3.2, 13}, {79.5, 43.4, 3.4, 17}, {99, 48.2, 4, 13}};

void frame(Drawing& d) {
    d.part();
    room.box(d, 32, 28, 34, 43, pane, 6).depth(5);
    d.part();
    room.box(d, 120, 28, 122, 54, pane, 6).depth(5);
    d.part();
    room.box(d, 106, 38, 108, 54, trim, 6).depth(5);
    d.part();
    room.box(d, 30.4, 20.4, 123.6, 28, cabinet, 16).depth(12);
    paint_text(d, "EVERYBODY IS A WINNER", room(49, 22.4), 54, cream);
    for (double x = 32; x < 123; x += 3.4) d.circle(room(x, 27), 6, trim).flat();
    d.part();  // the claw's rail
    room.box(d, 34, 28.4, 120, 29.4, steel, 2).depth(3);
    d.line_to(room(104.9, 29), room(104.9, 39.8), 2.6, slate);
}

void seams(Drawing& d, const Shape& body, double from, double to, double y) {
    for (double x = from; x < to; x += 1.5)
        d.line_to(room(x, y), room(x + 0.7, y), 1.4, cream).detail().on(body);
}

void prizes(Drawing& d) {
    d.part();
    const Shape& bed =
        footing(d, room({{38, 50}, {106, 50}, {106, 54}, {38, 54}}), mix(cabinet, night, 0.25), 5).depth(8);
    seams(d, bed, 39, 105, 52.6);
    // The ears go in before the body, whose top at 48 then covers their lower part.
    for (const double x : {45.5, 54.5}) d.circle(room(x, 47.2), 17, bear).depth(5);
    d.part();
    const Shape& teddy =
        footing(d, room({{41, 50.4}, {46, 48}, {54, 48}, {59, 50.4}, {57, 53.4}, {43, 53.4}}), bear, 9)
            .depth(9);
    seams(d, teddy, 44, 56, 52.4);
    d.ellipse(room(50, 51.2), 17, 9, cream).detail();
    d.ellipse(room(50, 50.7), 6, 4, ink).detail();
    d.part();
    room.box(d, 60, 47, 66, 51, frog, 14).depth(9);
    d.stroke(curve({room(61, 49.4), room(63, 50.2), room(65, 49.4)}), {2.4}, ink).detail();
    d.part();
    d.line_to(room(79.5, 29), room(79.5, 41), 2, slate);
    // side mirrors an ear about 79.5: for 1 it spans 80.9 to 82.9, for -1 it spans 76.1 to 78.1.
    // The body, made next from 40 down, hides their feet.
    for (const double side : {-1.0, 1.0})
        d.polygon(room({{79.5 + side * 1.4, 41}, {79.5 + side * 3.4, 38}, {79.5 + side * 3.4, 42}}), bat, 4)
            .depth(4);
    d.part();
    room.box(d, 76, 40, 83, 49, bat, 26).depth(12);
    d.ellipse(room(79.5, 46.8), 30, 16, lit(bat, 0.4)).detail();
    for (const double x : {78.8, 80.2})
        d.polygon(room({{x - 0.3, 44.8}, {x + 0.3, 44.8}, {x, 45.7}}), cream, 1).detail();
    d.part();
    const Shape& pizza =
        footing(d, room({{89, 50.6}, {98, 46}, {106, 46}, {106, 52}, {92, 52}}), slice, 7).depth(9);
    for (const Point& spot : {Point{96, 49.4}, Point{103.6, 48}, Point{102, 50.6}, Point{94, 51}})
        d.circle(room(spot.x, spot.y), 12, rgb(208, 76, 70)).detail().on(pizza);
}

// Below the prizes one runs through what they are filled with.
void stuffing(Drawing& d, const Moment& m) {
    constexpr InRoom inside{32, 39};
    constexpr Color cloth = mix(bear, night, 0.45), cotton = rgb(250, 240, 226);
    d.outline = 0;
    d.box(0, 0, m.width, m.height, cloth);
    for (double x = 16; x < m.width; x += 30)  // its seam
        d.line_to({x, 12}, {x + 16, 12}, 2, cotton).detail();
    for (int i = 0; i < 46; ++i)
        d.circle({m.width * scatter(i), m.height * scatter(i, 3)}, 14 + 20 * scatter(i, 5),
                 mix(cloth, cotton, 0.2))
            .detail();
    // The surface from left to right. x grows even at the drop, which falls from 47 to 50 within
    // 0.01. The heap then adds two lower corners to close the shape.
    const std::vector<Point> floor{{32, 43}, {36, 45}, {52, 45},  {56, 47}, {56.01, 50},
                                   {62, 53}, {84, 53}, {100, 45}, {106, 45}};
    std::vector<Point> heap = floor;
    heap.insert(heap.end(), {{106, 56}, {32, 56}});
    const Shape& body = d.polygon(inside(heap), cotton);
    // Puffs about 1.6 apart follow each stretch. From (32, 43) to (36, 45) the length is 4.47 and
    // the step 0.36, which gives shares of 0, 0.36 and 0.72; the far end is left to the next
    // stretch. Neighbouring points have to differ, since the step is divided by their distance.
    for (std::size_t i = 1; i < floor.size(); ++i)
        for (double share = 0; share < 1; share += 1.6 / length(floor[i] - floor[i - 1])) {
            const Point puff = blend(floor[i - 1], floor[i], share);
            d.circle(inside(puff.x, puff.y + 1.4), 17, shaded(cotton, 0.08 + 0.08 * scatter(int(puff.x))))
                .detail()
                .on(body);
        }
    d.outline = 2.2;
    d.part();
    const Shape& needle = inside.box(d, 72, 38, 76, 52, steel, 14).depth(10);
    d.line_to(inside(73.4, 40), inside(73.4, 50), 3, cream).detail().on(needle);
    inside.box(d, 73.6, 47, 74.4, 50.6, night, 6).detail();
    d.part();
    inside.box(d, 101, 43, 104, 45, bat, 3).depth(5);
    for (double y = 43.4; y < 45; y += 0.4) d.line_to(inside(101.2, y), inside(103.8, y), 1, cream).detail();
    d.part();  // an eye that came off
    d.circle(inside(44, 44), 17, frog).depth(5);
    for (const Point& hole : {Point{43.6, 43.6}, {44.4, 43.6}, {43.6, 44.4}, {44.4, 44.4}})
        d.circle(inside(hole.x, hole.y), 2.4, night).detail();
    d.part();  // it squeaks, and throws
    d.ellipse(inside(65.5, 52.6), 42, 20, cabinet).depth(7);
    d.circle(inside(65.5, 51.6), 9, trim).flat();
    d.part();
    inside.box(d, 80, 40.4, 98, 44, cream, 5).depth(4);
    paint_text(d, "FILLING:", inside(81, 40.9), 17, ink);
    paint_text(d, "ONLY WINNERS", inside(81, 42.4), 17, brick);
}

void machine(Drawing& d, const Moment&) {
    frame(d);
    prizes(d);
    for (const Eyes& each : all_eyes)
        for (const double side : {-0.5, 0.5}) {
            // Half of apart goes to either side: the bear's eyes land at 47.5 and 52.5.
            const Point eye = room(each.x + side * each.apart, each.y);
            d.part();
            d.circle(eye, each.size, cream).flat();
            // The pupil sits left of the middle, by 4.5 for a size of 15, and with a radius of
            // 6.75 it stays inside the white.
            d.circle(eye + Point{-each.size * 0.3, 1}, each.size * 0.45, ink).detail();
        }
}

void lids(Drawing& d, const Moment&) {
    constexpr Color skins[] = {bear, frog, bat, slice};
    for (int i = 0; i < 4; ++i)
        for (const double side : {-0.5, 0.5}) {
            const Eyes& each = all_eyes[i];
            const Point eye = room(each.x + side * each.apart, each.y);
            d.part();
            // One larger than the open eye, so nothing of it shows round the lid.
            d.circle(eye, each.size + 1, skins[i]).flat();
            paint_bend(d, eye + Point{0, 1}, each.size * 0.6, each.size * 0.5 - 1, 2.2);
        }
}

void back(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    const double toys = 26 * cell;
    d.box(0, 0, m.width, toys, mix(cabinet, pane, 0.55)).fade(mix(cabinet, pane, 0.75));
    d.box(0, toys, m.width, m.height, mix(night, cabinet, 0.35));
    for (double x = 20; x < m.width; x += 60)
        d.box(x, toys + 8, x + 34, m.height, mix(night, cabinet, 0.25), 4);
    for (int i = 0; i < 70; ++i) {
        // Multiplied by toys and not by the height, so the dots keep to the upper part as long as
        // scatter stays between 0 and 1.
        const Point star{m.width * scatter(i), toys * scatter(i, 4)};
        d.circle(star, 3 + 6 * scatter(i, 2), mix(cream, pane, 0.3)).see_through(0.5);
    }
}

void piece(Drawing& d, const Moment& m) {
    // The same mix as the bed in prizes(), so the piece matches it.
    d.box(0, 0, m.width, m.height, mix(cabinet, night, 0.25), 10).depth(8);
    d.line_to({8, m.height - 14}, {m.width - 8, m.height - 14}, 1.6, cream).detail();
}

const Table<Motif> pictures{{"beach_clawmachine", machine},
                            {"beach_clawmachinelids", lids},
                            {"beach_clawmachineback", back},
                            {"beach_stuffing", stuffing},
                            {"beach_plushpiece", piece}};

}  // namespace

}  // namespace art::half
