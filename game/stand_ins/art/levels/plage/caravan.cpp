/*
 * Paints the hermit crab's caravan from outside and from within, the luggage on its roof, the crab
 * himself and his speech bubble, as five pictures. Apart from the bubble they are written in room
 * units, and each has its own InRoom pair to turn these into picture points. The same number thus
 * means the same place in all four, and roof, floor and arms meet only as long as the numbers
 * agree. The tail indoors and the crab's eyes and claw move with the Moment's wave.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A hermit crab has found a caravan that fits. One runs in over its roof, and home through it, past what he
// wanted to hide.
namespace art {

namespace {

using half::InRoom;

constexpr Color shell = rgb(250, 240, 214), stripe = rgb(44, 168, 164), crab = rgb(234, 92, 62),
                naked = rgb(255, 178, 160), wallpaper = rgb(246, 206, 134), wood = rgb(176, 112, 72);

// The wheels have fixed room positions and go through the caller's InRoom. Both callers use the
// pair 50, 35, so the wheels stay put between the two views, and both call this last to have them
// in front.
void hull(Drawing& d, const InRoom& in) {
    for (const double x : {84.0, 152.0}) {
        d.part();
        d.circle(in(x, 54), 36, ink).depth(5);
        d.circle(in(x, 54), 20, smoke).flat();
    }
}

void outside(Drawing& d, const Moment&) {
    constexpr InRoom in{50, 35};
    const Shape& body = in.box(d, 52, 36, 187, 53, shell, 22).depth(10);
    // The stripes run from 50 to 188 while the body spans 52 to 187, so no bare strip is left at
    // its ends.
    in.box(d, 50, 46, 188, 49, stripe, 0).detail().on(body);
    in.box(d, 50, 49.6, 188, 50.2, stripe, 0).detail().on(body);
    // Six windows, at x 60 to 160. The bound of 176 keeps the last one, 11 wide, within the body.
    for (double x = 60; x < 176; x += 20) {
        d.part();
        const Shape& window = in.box(d, x, 38.6, x + 11, 44.6, sky, 14).depth(5);
        for (const double side : {-1.0, 1.0}) {
            // side picks the window's left or right edge and also the way inwards. For x = 60 and
            // side 1 the edge is 71, and the curtain reaches in to 66.4 at the top and 69.6 at the
            // bottom.
            const double edge = x + 5.5 + side * 5.5;
            d.polygon(in({{edge, 38}, {edge - side * 4.6, 38}, {edge - side * 1.4, 45}, {edge, 45}}), rose, 2)
                .detail()
                .on(window);
        }
    }
    d.part();
    in.box(d, 106, 50.6, 126, 53, lemon, 5).depth(4);
    // 116 is the middle of the sign, which runs from 106 to 126, so text and sign have to move
    // together.
    paint_centred(d, "NO VACANCY", in(116, 51), 24, brick);
    hull(d, in);
}

// Whatever one runs on has the outline of the floor.
void inside(Drawing& d, const Moment& m) {
    constexpr InRoom in{50, 35};
    const Shape& back = in.box(d, 52, 37, 189, 51, wallpaper, 0).flat();
    // Stripes of 1.2 with gaps of 1.8. The last starts at 188 and would end at 189.2, a little
    // past the wall's 189, so they are put on the wall.
    for (double x = 53; x < 189; x += 3)
        in.box(d, x, 37, x + 1.2, 51, shaded(wallpaper, 0.08), 0).detail().on(back);
    for (const double x : {60.0, 92.0, 134.0}) {  // windows, from within
        d.part();
        in.box(d, x, 40, x + 9, 45, orange, 10).flat();
        d.circle(in(x + 4.5, 44), 22, lemon).detail();
    }
    d.part();  // his first shell, framed
    in.box(d, 107, 39.4, 115, 45.4, cream, 3).depth(4);
    d.blob(in({{108.6, 44.4}, {109.4, 41.4}, {111.4, 40.4}, {113.4, 42}, {113.6, 44.4}}), orchid).detail();
    d.stroke(curve({in(112.6, 43.8), in(110.6, 43.6), in(110.8, 41.8), in(112.2, 42.4)}), {2}, brick)
        .detail();
    d.part();  // the roof and the floor
    in.box(d, 52, 36, 189, 38, shell, 10).depth(6);
    // This wall stops at y 44 and the right one at 49, while the floor starts at 50. That leaves
    // an opening six units high on the left and one unit on the right.
    in.box(d, 52, 38, 54, 44, shell, 2).flat();
    in.box(d, 187, 38, 189, 49, shell, 2).flat();
    in.box(d, 52, 50, 189, 53, wood, 4).depth(6);
    d.part();  // a bunk bed
    in.box(d, 118, 38, 129, 49, wood, 6).depth(8);
    // The bunks fill 39.4 to 43 and 44.4 to 48, inside the frame's 38 to 49.
    for (const double y : {39.4, 44.4}) {
        d.part();
        in.box(d, 118.8, y, 128.2, y + 3.6, ice, 10).depth(4);
        in.box(d, 119.2, y + 0.4, 122, y + 2, cream, 8).detail();
    }
    d.part();  // a small fridge
    in.box(d, 100, 47, 104, 50, smoke, 6).depth(5);
    d.line_to(in(100.8, 47.8), in(100.8, 49), 2, slate).detail();
    d.part();  // what he hides in here, and his only pair of pants
    // wag moves the three outer points of the tail, while the two nearest the body stay fixed, so
    // it swings without coming loose. The belly is drawn later and overlaps the thick end.
    const double wag = 0.5 * m.wave();
    d.stroke(curve({in(146, 48.6), in(141, 47.4), in(138.4, 44.6 + wag), in(141, 42.6 + wag),
                    in(143, 44.2 + wag)}),
             {22, 21, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11, 10, 9, 8, 7}, naked)
        .depth(6);
    const Shape& belly = d.polygon(in({{144, 50.2}, {152, 46}, {174, 46}, {182, 50.2}}), naked, 3).depth(9);
    for (double x = 148; x < 182; x += 3.4)
        d.stroke(curve({in(x, 45.8), in(x - 0.8, 48), in(x, 50.4)}), {2}, shaded(naked, 0.2))
            .detail()
            .on(belly);
    d.part();
    const Shape& pants =
        d.polygon(in({{149.6, 50.2}, {149.6, 47.2}, {152, 46}, {166, 46}, {164.6, 50.2}}), cream, 2).depth(5);
    // i % 3 picks a row at 46.8, 48 or 49.2 while x moves on by 0.7, so the dots form slanting
    // lines: dot 5 sits at 153.5, 49.2.
    for (int i = 0; i < 24; ++i) d.circle(in(150 + i * 0.7, 46.8 + i % 3 * 1.2), 5, red).detail().on(pants);
    hull(d, in);
}

// Suitcase, shower legs and chair legs end at y 36.2, just below the roof's top edge at 36 in the
// two caravan pictures, so nothing seems to float.
void luggage(Drawing& d, const Moment&) {
    constexpr InRoom in{72, 28};
    d.part();
    in.box(d, 74, 33, 78, 36.2, rust, 6).depth(6);
    in.box(d, 75, 33, 75.5, 36.2, honey, 0).detail();
    in.box(d, 76.6, 33, 77.1, 36.2, honey, 0).detail();
    d.part();  // a shower for the roof, on thin legs
    for (const double x : {100.6, 110.4}) d.line_to(in(x, 34), in(x, 36.2), 2.4, slate).flat();
    d.part();
    const Shape& tank = in.box(d, 100, 30, 111, 35, stripe, 14).depth(8);
    for (double x = 102; x < 111; x += 2.4)
        in.box(d, x, 30, x + 0.5, 35, shaded(stripe, 0.2), 0).detail().on(tank);
    paint_centred(d, "RAIN", in(105.5, 31.6), 28, cream);
    d.part();  // a deck chair
    d.polygon(in({{128, 36}, {134, 33}, {139, 33}, {139, 34}, {134.6, 34}, {130.6, 36}}), red, 1).depth(4);
    // The stripes follow the chair's bent top edge, which climbs from 36 at x 128 to 33 at x 134;
    // beyond that std::min holds it level. The stripe at 130 has its upper corners at y 35 and
    // 34.5, the one at 134.8 has both at 33. 134.0 must stay a double, since std::min needs both
    // arguments to be of one type.
    for (const double x : {130.0, 132.4, 134.8, 137.2})
        d.polygon(in({{x, 36 - (std::min(x, 134.0) - 128) / 2},
                      {x + 1, 36 - (std::min(x + 1, 134.0) - 128) / 2},
                      {x + 1, 36.8 - (std::min(x + 1, 134.0) - 128) / 2},
                      {x, 36.8 - (std::min(x, 134.0) - 128) / 2}}),
                  cream)
            .detail();
    d.part();
    d.line_to(in(138.6, 34), in(136, 36.2), 3, wood).flat();
    d.line_to(in(135, 34), in(138, 36.2), 3, wood).flat();
}

// x, y is the joint. snap lifts the two outer points of the upper half while the lower half keeps
// still, so the claw opens upwards: for y 46.6 the tip is at 46 with snap 0 and at 45 with snap 1.
void claw(Drawing& d, const InRoom& in, double x, double y, double snap) {
    d.part();
    d.blob(in({{x, y},
               {x + 1, y - 2},
               {x + 5, y - 2.4 - snap},
               {x + 8, y - 0.6 - snap},
               {x + 4, y},
               {x + 2, y + 1}}),
           crab)
        .depth(6);
    d.blob(in({{x, y}, {x + 2, y}, {x + 7, y + 0.6}, {x + 4, y + 2}, {x + 1, y + 1.6}}), shaded(crab, 0.1))
        .depth(4);
}

// His eyes stand on the roof, his upper arm is a slide, his lower one leads up to the door.
void neighbour(Drawing& d, const Moment& m) {
    constexpr InRoom in{176, 27};
    // One wave drives pupils and claw, so they keep in step.
    const double look = m.wave();
    for (const double side : {0.0, 1.0}) {
        d.part();
        // The stalks go down to 38, two units below the top of the roof, and stand 3 apart, side
        // by side.
        in.box(d, 179 + side * 3, 32.6, 182 + side * 3, 38, crab, 4).depth(5);
        d.part();
        d.circle(in(180.3 + side * 3.4, 31), 26, cream).depth(5);
        d.circle(in(180.3 + side * 3.4 + look * 0.7, 31.2), 11, ink).detail();
    }
    d.part();
    d.blob(in({{186, 50}, {186, 40}, {191, 37}, {198, 40}, {200, 46}, {197, 50.6}}), crab).depth(14);
    paint_bend(d, in(193.4, 46), 34, 10, 4);
    d.circle(in(189, 44), 10, mix(crab, rose, 0.6)).detail();
    d.circle(in(198, 44), 10, mix(crab, rose, 0.6)).detail();
    d.part();
    // The slide starts level with the roof at 188, 36, falls to 209, 46 and ends in a flat piece,
    // where the claw is joined on at 212.
    footing(d, in({{188, 36}, {209, 46}, {213, 46}, {213, 47.4}, {208, 47.4}, {188, 38}}), crab, 4).depth(6);
    // A wave between -1 and 1 becomes a snap between 0 and 1, so the upper half does not dip below
    // its resting shape.
    claw(d, in, 212, 46.6, 0.5 + 0.5 * look);
    d.part();
    // The top edge is flat at y 50 as far as x 200, level with the floor that inside draws, and
    // then drops to 56 at x 212.
    footing(d, in({{186, 50}, {200, 50}, {212, 56}, {212, 57}, {186, 57}}), shaded(crab, 0.12), 3).depth(8);
    for (double x = 190; x < 204; x += 3.4) d.circle(in(x, 53.4), 7, lit(crab, 0.2)).detail();
    for (const double x : {226.0, 228.2}) {  // his slippers
        d.part();
        d.blob(in({{x, 56}, {x, 54.2}, {x + 0.8, 53.8}, {x + 1.9, 54.4}, {x + 1.9, 56}}), rose).depth(4);
        d.circle(in(x + 1, 54.4), 7, cream).flat();
    }
}

void remark(Drawing& d, const Moment& m) {
    // The last point is measured from the picture's size and so keeps its distance to the lower
    // right corner.
    paint_speech(d, "KNOCK FIRST!", {4, 4}, 26, {m.width - 24, m.height - 6});
}

const Table<Motif> pictures{{"spr_plagecaravan", outside},
                            {"spr_plagecaravan_in", inside},
                            {"spr_plagecaravan_top", luggage},
                            {"spr_plagehermit", neighbour},
                            {"spr_plagehermit_says", remark}};

}  // namespace

}  // namespace art
