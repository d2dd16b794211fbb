// A desert that has visitors

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Dusty: whoever runs past is brighter.
constexpr Color dust = mix(cream, tan, 0.45), rock = mix(rust, dust, 0.35), thorny = mix(moss, dust, 0.35),
                tin = mix(steel, dust, 0.35);

void cactus(Drawing& d, const Moment& m) {
    // The floor lies 4 below the drawing's edge, so the trunk's lower end is out of sight.
    const double x = m.width / 2, floor = m.height + 4;
    d.outline = 1.4;
    // Both arms begin on the trunk's middle line and are drawn before it, so the trunk hides where
    // they join.
    d.stroke({{x, 96}, {x + 34, 92}, {x + 36, 56}}, {9, 10, 8}, thorny);
    d.stroke({{x, 124}, {x - 32, 118}, {x - 34, 84}}, {8, 9, 7}, thorny);
    d.stroke({{x, floor}, {x, 70}, {x, 26}}, {14, 15, 13}, thorny);
    for (const double rib : {-5.0, 5.0})
        d.line_to({x + rib, 26}, {x + rib, floor}, 1, shaded(thorny, 0.2)).detail();
    d.part();
    // It has taken somebody's hat.
    d.ellipse({x, 14}, 30, 6, cocoa, -6).depth(2);
    d.box(x - 14, 2, x + 14, 14, cocoa, 6).depth(3);
}

// They couldn't find a place in the shade.
void saucer(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    // The feet stand 70 from the middle but the tops only 49, so the outer legs spread; the middle
    // one, at 0, is upright.
    for (const double leg : {-70.0, 0.0, 70.0}) d.line_to({x + leg * 0.7, 96}, {x + leg, m.height}, 3, tin);
    d.part();
    // The dome reaches down to 94, well into the disc, which is drawn after it and covers the
    // lower part.
    d.ellipse({x, 54}, 48, 40, lit(ice, 0.2)).depth(6);
    d.part();
    d.ellipse({x, 80}, 118, 24, tin).depth(10);
    // The sign of the wave picks the side: above 0 the two right lamps are lit, below 0 the two
    // left ones. The middle lamp multiplies to 0 and stays teal.
    for (const double lamp : {-84.0, -42.0, 0.0, 42.0, 84.0})
        d.circle({x + lamp, 84}, 6, m.wave() * lamp > 0 ? honey : teal).flat();
    d.part();
    d.box(x + 20, 42, x + 44, 66, cream, 1).flat();  // the ticket
    for (const double y : {49.0, 55.0, 61.0}) d.line_to({x + 24, y}, {x + 40, y}, 1, ink).detail();
}

void skull(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    d.line_to({x, 50}, {x, m.height}, 4, cocoa);
    d.part();
    // The horns are mirror images around x and come before the skull, so that it covers their
    // roots.
    d.stroke(curve({{x - 14, 34}, {x - 44, 30}, {x - 42, 6}}), {6, 5, 2}, dust);
    d.stroke(curve({{x + 14, 34}, {x + 44, 30}, {x + 42, 6}}), {6, 5, 2}, dust);
    d.blob({{x - 20, 28}, {x + 20, 28}, {x + 12, 58}, {x + 8, 82}, {x - 8, 82}, {x - 12, 58}}, lit(dust, 0.3))
        .depth(6);
    for (const double eye : {-9.0, 9.0}) d.ellipse({x + eye, 46}, 5, 7, cocoa).flat();
}

// Free samples. Nobody has asked for a second one.
void stall(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (const double x : {16.0, m.width - 16}) d.line_to({x, 40}, {x, m.height}, 4, cocoa);
    d.part();
    d.box(6, 112, m.width - 6, m.height + 4, mix(orange, dust, 0.4), 4).depth(6);
    // The number of flames follows the width: one every 34, as long as x is more than 20 from the
    // right edge. A width of 160 gives four, at 34, 68, 102 and 136.
    for (double x = 34; x < m.width - 20; x += 34) {
        d.part();
        // The wave moves the tip alone, by 4 up or down; the foot stays at 110, just above the
        // counter.
        d.blob({{x - 9, 110}, {x - 12, 92}, {x, 70 - 4 * m.wave()}, {x + 12, 92}, {x + 9, 110}},
               mix(orange, dust, 0.2))
            .flat();
        d.blob({{x - 4, 110}, {x, 92}, {x + 4, 110}}, honey).detail();
    }
    d.part();
    for (int k = 0; k < 8; ++k) {
        // A stripe's right edge uses the same formula as the next one's left edge, so the eight
        // meet without gaps at any width.
        const double from = 2 + k * (m.width - 4) / 8, to = 2 + (k + 1) * (m.width - 4) / 8;
        d.box(from, 14, to, 48, k % 2 ? cream : mix(brick, dust, 0.25), 5).flat();
    }
}

// What lived here before the visitors came
void fossil(Drawing& d, const Moment&) {
    const Color bone = mix(rust, dust, 0.45);
    d.outline = d.inner_outline = 0;
    d.stroke(curve({{40, 70}, {130, 44}, {220, 60}, {300, 96}}), {7, 6, 5, 3}, bone).detail();
    for (int rib = 0; rib < 7; ++rib) {
        // The spine drops ever faster while the ribs get shorter: the first hangs at y 52 and is
        // 44 long, the seventh at 80.8 and 20 long.
        const double x = 96 + rib * 24, y = 52 + rib * rib * 0.8, down = 44 - rib * 4;
        d.stroke(curve({{x, y}, {x + 12, y + down * 0.6}, {x + 2, y + down}}), {4, 4, 2}, bone).detail();
    }
    d.polygon({{4, 84}, {22, 46}, {60, 56}, {54, 92}}, bone, 8).detail();  // a slice with teeth
    for (const double x : {14.0, 26.0, 38.0})
        d.polygon({{x, 86}, {x + 10, 88}, {x + 4, 102}}, bone, 1).detail();
    d.circle({34, 64}, 6, shaded(rust, 0.2)).detail();
}

// Milk, for who has had enough fire. The dark doorway in the middle is a way in.
void milk_bar(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height + 4;
    d.outline = 1.4;
    d.box(10, 84, m.width - 10, floor, lit(dust, 0.35), 4).depth(8);
    d.part();
    // The doorway is 68 wide and centred on the drawing, whatever its width.
    d.box(x - 34, 108, x + 34, floor, shaded(cocoa, 0.5), 3).flat();
    // The windows are placed from the middle, 78 to either side, and the wall from the edges. They
    // reach 104 out, so a drawing under 228 wide would push them through the wall.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.box(x + side * 78 - 26, 112, x + side * 78 + 26, 150, ice, 3).flat();
        d.box(x + side * 78 - 26, 140, x + side * 78 + 26, 150, cream).detail();  // half full
    }
    d.part();
    // Eight equal stripes fill the width less 4 at each end, and the odd ones are cream.
    for (int k = 0; k < 8; ++k) {
        const double from = 4 + k * (m.width - 8) / 8;
        d.box(from, 74, from + (m.width - 8) / 8, 100, k % 2 ? cream : mix(sky, dust, 0.25), 5).flat();
    }
    d.part();  // the bottle on the roof
    d.blob({{x - 24, 72},
            {x - 26, 44},
            {x - 12, 28},
            {x - 12, 10},
            {x + 12, 10},
            {x + 12, 28},
            {x + 26, 44},
            {x + 24, 72}},
           cream)
        .depth(6);
    // The cap changes colour with the sign of the wave and has no shade in between.
    d.box(x - 14, 2, x + 14, 12, m.wave() > 0 ? honey : red, 3).flat();
    for (const double eye : {-8.0, 8.0}) d.ellipse({x + eye, 48}, 3, 5, ink).detail();
}

// It didn't take the bend.
void lorry(Drawing& d, const Moment& m) {
    const double floor = m.height;
    d.outline = 1.6;
    d.box(2, 18, m.width - 2, floor - 1, shaded(steel, 0.5), 2).flat();  // what holds it together
    // The wheels are drawn first and reach down to 50, so that the cab, from 44, and the tank,
    // from 36, cover their lower parts.
    for (const double x : {70.0, 250.0, 300.0}) {
        d.part();
        d.circle({x, 26}, 24, night).depth(5);  // in the air
        d.circle({x, 26}, 9, steel).flat();
    }
    d.part();
    d.box(6, 44, 110, floor, mix(sky, dust, 0.2), 14).depth(10);
    d.box(20, 96, 62, floor - 18, ice, 6).flat();
    d.part();
    d.box(118, 36, m.width - 4, floor, cream, 30).depth(14);
    // The patches have fixed places while the tank ends at the width less 4. The last one reaches
    // x 354, so the drawing has to be at least 358 wide to hold it.
    for (const double x : {170.0, 236.0, 310.0})
        d.blob({{x, 70}, {x + 30, 62}, {x + 44, 84}, {x + 20, 104}, {x - 6, 94}}, ink).detail();
}

// Somebody has painted it on the rock: a road, and daylight at its end.
void painted_tunnel(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    // Without outlines it looks like paint on the rock and not like a thing that stands there.
    d.outline = d.inner_outline = 0;
    d.polygon({{8, floor},
               {8, 120},
               {60, 34},
               {x, 6},
               {m.width - 60, 34},
               {m.width - 8, 120},
               {m.width - 8, floor}},
              shaded(rust, 0.35), 30);
    // The same arch as the one before, drawn further in, so that 22 of the first is left at the
    // sides as a rim.
    d.polygon({{30, floor},
               {30, 130},
               {76, 56},
               {x, 30},
               {m.width - 76, 56},
               {m.width - 30, 130},
               {m.width - 30, floor}},
              ink, 30);
    d.ellipse({x, floor * 0.5}, 34, 40, lemon);
    d.ellipse({x, floor * 0.5}, 22, 28, cream);
    // The road comes after the daylight and runs over its lower part. It narrows to 40 at 0.58 of
    // the height, which makes the distance.
    d.polygon({{44, floor}, {x - 20, floor * 0.58}, {x + 20, floor * 0.58}, {m.width - 44, floor}}, slate, 0);
    for (int k = 0; k < 4; ++k) {
        // Near shrinks both the size of a dash and its distance from the horizon. The fourth has
        // 0.28: it stands at 0.712 of the height and is 9.5 long, where the first is 34.
        const double near = 1 - k * 0.24, y = floor * (0.6 + 0.4 * near);
        d.polygon({{x - 9 * near, y},
                   {x - 6 * near, y - 34 * near},
                   {x + 6 * near, y - 34 * near},
                   {x + 9 * near, y}},
                  cream, 0);
    }
    for (const double drip : {70.0, 130.0, 236.0, 300.0})  // still wet
        d.line_to({drip, 50}, {drip, 70 + drip / 6}, 4, shaded(rust, 0.35));
}

// A film about somebody who runs
void screen(Drawing& d, const Moment& m) {
    constexpr double width = 704, height = 448;  // drawn large, since it is seen from close by
    // All that follows is in units of a 704 by 448 picture. Only the width sets the scale, so the
    // motif needs the same proportions; 352 wide would give a scale of 0.5.
    d.place = Placement().scaled(m.width / width);
    d.outline = 4;
    for (const double x : {40.0, width - 40}) d.line_to({x, 60}, {x, height}, 12, shaded(slate, 0.3));
    d.part();
    d.box(4, 4, width - 4, height - 70, night, 8).depth(6);
    // The picture's parts are all tied to this shape, so it has to be added before them.
    const Shape& cloth = d.box(18, 18, width - 18, height - 84, lit(honey, 0.6), 4).flat();
    // The bob uses wave(2) and the legs wave(), so the body goes up and down twice while the legs
    // swing once.
    const double ground = height - 130, x = width * 0.52, step = m.wave(), bob = 5 * m.wave(2);
    d.box(18, ground, width - 18, height - 84, tan).detail().on(cloth);
    for (int k = 0; k < 5; ++k) {  // the world goes by
        // Five plants 0.25 apart fill the whole cycle of 1.25, so the spacing stays even when one
        // wraps round. They enter at 1.1 of the width and leave at -0.15, so the jump back happens
        // outside the picture.
        const double at = width * (1.1 - std::fmod(k * 0.25 + m.beat * 0.25, 1.25));
        d.line_to({at, ground}, {at, ground - 70}, 9, moss).detail().on(cloth);
        d.line_to({at, ground - 30}, {at + 24, ground - 52}, 7, moss).detail().on(cloth);
    }
    // The two legs get the same step with opposite signs; they cross when the wave goes through 0.
    d.line_to({x - 6, ground - 50 + bob}, {x - 44 * step, ground - 4}, 11, sea).detail().on(cloth);
    d.line_to({x - 6, ground - 50 + bob}, {x + 44 * step, ground - 4}, 11, sea).detail().on(cloth);
    d.ellipse({x, ground - 84 + bob}, 34, 40, teal).detail().on(cloth);
    d.line_to({x, ground - 90 + bob}, {x + 56 * step, ground - 70}, 9, skin).detail().on(cloth);
    d.circle({x + 14, ground - 138 + bob}, 32, skin).detail().on(cloth);
    d.ellipse({x + 8, ground - 160 + bob}, 36, 20, red, -10).detail().on(cloth);
    d.ellipse({x + 26, ground - 140 + bob}, 5, 9, ink).detail().on(cloth);
    for (int k = 0; k < 4; ++k) {  // flames out of the mouth
        // The flames are 20 apart and shrink from 15 to 7.5. Each wobbles a little later than the
        // one before, so the fire seems to travel outward.
        const double far = 44 + k * 20 + 6 * m.wave(3, k * 0.2);
        d.circle({x + far, ground - 124 + bob - k * 3}, 15 - k * 2.5, k % 2 ? honey : orange)
            .detail()
            .on(cloth);
    }
    for (int k = 0; k < 3; ++k) {  // scratches
        // The frame number goes into the scatter, so the scratches change places with the frame
        // and not smoothly with the beat.
        const double at = 40 + scatter(m.frame, k) * (width - 80);
        d.line_to({at, 20}, {at + 4, height - 90}, 0.8, cream).detail().on(cloth);
    }
}

// The light in which visitors take things along. Mostly cows.
void beam(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    // Light has no edge, so both outlines are off for the two beams and the plain one comes back
    // for the cow.
    d.outline = d.inner_outline = 0;
    d.polygon({{x - 70, 0}, {x + 70, 0}, {m.width, m.height}, {0, m.height}}, lemon, 0)
        .detail()
        .see_through(0.28);
    d.polygon({{x - 40, 0}, {x + 40, 0}, {x + 60, m.height}, {x - 60, m.height}}, cream, 0)
        .detail()
        .see_through(0.3);
    d.outline = 1.4;
    // The cow is drawn around {0, 0}, and this puts her in the beam. She turns between 16 and 32
    // degrees, a fifth of a wave apart from her rise and fall, so the two don't move in step.
    d.place = Placement().at({x - 10, m.height * 0.42 + 12 * m.wave()}).turned(24 + 8 * m.wave(1, 0.2));
    d.part();
    for (const double leg : {-26.0, -14.0, 14.0, 26.0}) d.line_to({leg, 8}, {leg * 1.3, 36}, 4, cream);
    d.part();
    d.ellipse({0, 0}, 40, 20, cream).depth(5);
    d.ellipse({-12, -4}, 12, 8, ink).detail();
    d.ellipse({16, 4}, 9, 6, ink).detail();
    d.part();
    d.ellipse({44, -16}, 15, 12, cream).depth(3);
    d.ellipse({54, -11}, 7, 7, rose).detail();
    d.circle({44, -20}, 3, ink).detail();
    // Back to the plain placement, so that nothing drawn later is turned along with the cow.
    d.place = {};
}

// Along a ship's hull
void portholes(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    d.box(0, 0, m.width, m.height, tin, 0).flat().bare();
    d.box(0, 0, m.width, 8, lit(tin, 0.4)).detail();
    for (int k = 0; k < 4; ++k) {
        // The half puts each porthole in the middle of its quarter: 16, 48, 80 and 112 for a width
        // of 128.
        const double x = m.width * (k + 0.5) / 4;
        d.part();
        // One porthole is lit at a time, going from left to right once per beat: at 0.6 the value
        // is 2.4, so it is the third. The 4s here have to match the number of portholes.
        d.circle({x, m.height / 2 + 2}, 13,
                 std::fmod(m.beat * 4, 4) >= k && std::fmod(m.beat * 4, 4) < k + 1 ? lemon : teal)
            .flat();
    }
}

void motel_sign(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    d.line_to({x - 20, 60}, {x - 20, m.height}, 5, tin);
    d.line_to({x + 20, 60}, {x + 20, m.height}, 5, tin);
    d.part();
    d.box(10, 60, m.width - 10, 150, mix(brick, dust, 0.25), 12).depth(6);
    // A bed, and stars: two of the three light up.
    d.part();
    d.box(34, 116, m.width - 34, 130, cream, 3).flat();
    d.box(34, 96, 44, 136, cocoa, 2).flat();
    d.circle({62, 108}, 9, skin).flat();
    // k < 2 keeps the third star dark for good. The other two are lit down to a wave of -0.4, so
    // they are on for longer than they are off.
    for (int k = 0; k < 3; ++k)
        d.circle({x - 34 + k * 34, 80}, 8, k < 2 && m.wave(1, k * 0.3) > -0.4 ? lemon : shaded(brick, 0.3))
            .flat();
    d.part();
    d.polygon({{x - 30, 52}, {x + 30, 52}, {x + 4, 12}}, honey, 4).depth(4);  // this way down
}

// It was left standing there after a very large meal.
void fork(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.6;
    // Heights are parts of the drawing's height but widths are fixed, so a taller drawing gives a
    // longer fork and not a wider one.
    d.stroke({{x, 20}, {x, m.height * 0.5}, {x, m.height * 0.68}}, {15, 9, 12}, tin).depth(6);
    d.blob({{x - 46, m.height * 0.74},
            {x - 20, m.height * 0.68},
            {x + 20, m.height * 0.68},
            {x + 46, m.height * 0.74},
            {x + 46, m.height * 0.84},
            {x - 46, m.height * 0.84}},
           tin)
        .depth(8);
    // The tines start inside the head, at 0.8, and end 8 below the edge, so the fork looks stuck
    // in the ground.
    for (const double tine : {-40.0, -13.0, 13.0, 40.0})
        d.line_to({x + tine, m.height * 0.8}, {x + tine, m.height + 8}, 6, tin);
}

// Under rails that nobody has finished
void trestle(Drawing& d, const Moment& m) {
    const Color wood = mix(cocoa, dust, 0.45);
    d.outline = d.inner_outline = 0;
    // Side 0 is the left leg, from 0.3 of the width at the top to 6 at the bottom; side 1 goes
    // from 0.7 out to 0.9 and 6 more.
    for (const double side : {0.0, 1.0})
        d.line_to({m.width * (0.3 + 0.4 * side), 0}, {m.width * side * 0.9 + 6, m.height}, 7, wood);
    for (double y = 30; y < m.height; y += 96) {
        // The beams widen with the legs: at the top they would leave 0.3 free at each end, halfway
        // down 0.15. The slanting brace drops 90 of the 96 to the next beam.
        const double out = 0.3 * (1 - y / m.height);
        d.line_to({m.width * out, y}, {m.width * (1 - out), y}, 4, wood);
        d.line_to({m.width * out, y}, {m.width * (1 - out), y + 90}, 3, shaded(wood, 0.1));
    }
}

// The house of somebody who has left, by the window it seems
void ghost_house(Drawing& d, const Moment& m) {
    const Color wood = mix(cocoa, dust, 0.5);
    d.outline = 1.2;
    d.polygon({{6, m.height + 4},
               {6, 70},
               {m.width * 0.3, 20},
               {m.width * 0.7, 20},
               {m.width - 6, 70},
               {m.width - 6, m.height + 4}},
              wood, 2)
        .depth(6);
    for (double y = 84; y < m.height; y += 22)
        d.line_to({10, y}, {m.width - 10, y}, 1, shaded(wood, 0.25)).detail();
    // The limit leaves room for the last window: it is 48 wide, so more than 12 of wall remains
    // beside it. A width of 300 gives three, at 44, 136 and 228.
    for (double x = 44; x < m.width - 60; x += 92) {
        d.part();
        d.box(x, 96, x + 48, 150, shaded(cocoa, 0.45), 2).flat();
        // The two boards slope opposite ways, from 108 to 132 and from 140 to 116, and stick out 4
        // on each side, so they cross over the window.
        d.line_to({x - 4, 108}, {x + 52, 132}, 5, lit(wood, 0.2)).flat();
        d.line_to({x - 4, 140}, {x + 52, 116}, 5, lit(wood, 0.2)).flat();
    }
}

// No entry gives a size. The painters read width and height from the moment, but many of their
// positions are plain numbers, so a new size needs a look at the painter too.
const Table<Motif> furniture{
    {"spr_badlandcactus", cactus}, {"spr_badlandsaucer", saucer},         {"spr_badlandskull", skull},
    {"spr_badlandstall", stall},   {"spr_badlandfossil", fossil},         {"spr_badlandmilkbar", milk_bar},
    {"spr_badlandlorry", lorry},   {"spr_badlandtunnel", painted_tunnel}, {"spr_badlandscreen", screen},
    {"spr_badlandbeam", beam},     {"spr_badlandhull", portholes},        {"spr_badlandmotel", motel_sign},
    {"spr_badlandfork", fork},     {"spr_badlandtrestle", trestle},       {"spr_badlandhouse", ghost_house}};

}  // namespace

}  // namespace art
