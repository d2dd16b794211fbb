/*
 * Paints a museum's exhibits, frames and odd furniture from plain shapes. The table at the end
 * ties names to painters and sizes; a painter fills a Drawing and may ask a Moment for its frame,
 * which picks a variant, or its wave, which moves things. Shapes are added from back to front,
 * with part() between groups, so the order of the calls decides what covers what. Details are tied
 * with on() to a shape drawn before them. Points are written for the sizes in the table, so a size
 * and its painter have to change together.
 */
#include "game/stand_ins/art/motif.h"

// The upper floors of the museum: what may not be touched there, and one painting that may be dived into
namespace art {

namespace {

constexpr Color marble = rgb(236, 226, 206), gilt = rgb(226, 176, 76), velvet = rgb(184, 50, 58),
                deep = rgb(34, 108, 156), foam = rgb(214, 244, 236);

// Under the paint

void weed(Drawing& d, const Moment& m) {
    // The frame is the index into these three and nothing checks it, so it has to be 0, 1 or 2; a
    // fourth frame needs a fourth colour.
    constexpr Color colors[] = {teal, moss, rgb(150, 84, 120)};
    const Color color = colors[m.frame];
    for (int i = 0; i < 3; ++i) {
        // The frame goes into scatter too, so the heights depend on it like the colour does. Sway
        // is -8, 8, -8 for the three stalks, and the two middle points use it with opposite signs,
        // which bends a stalk into an S between its foot at 110 and its tip.
        const double x = 10.0 + i * 13, top = 10.0 + scatter(i, m.frame) * 46, sway = i % 2 ? 8 : -8;
        d.part();
        d.stroke(curve({{x, 110},
                        {x + sway, 110 - (110 - top) * 0.35},
                        {x - sway, 110 - (110 - top) * 0.7},
                        {x, top}}),
                 {5, 5, 4, 4, 3, 2}, color);
    }
}

// Four colours for the frames 0 to 3, with no check on the index. Odd frames are the fat ones, 19
// instead of 14 from the middle to the belly.
void fish(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {orange, rose, lemon, smoke};
    const Color color = colors[m.frame];
    // The tail comes first because its point at 58 lies under the body, which reaches from 8 to
    // 60; that hides the joint.
    d.polygon({{58, 28}, {76, 12}, {76, 44}}, shaded(color, 0.15), 3);
    d.part();
    d.ellipse({34, 28}, 26, m.frame % 2 ? 19 : 14, color).depth(4);
    for (const double x : {36.0, 46.0})
        d.stroke(curve({{x, 18}, {x + 5, 28}, {x, 38}}), {1.5, 1.5, 1.5}, lit(color)).detail();
    paint_eyes(d, {20, 24}, 5, 4);
}

void under_water(Drawing& d, const Moment&) {
    // The picture is 448 wide, and the water sticks out by 4 on either side, so that its own edges
    // don't show.
    const Shape& water = d.box(-4, 0, 452, 640, sky).fade(deep).detail();
    for (int i = 0; i < 3; ++i) {  // light, which comes in from above
        const double x = 40.0 + i * 150;
        // The beams slant to the left and widen: the first is 46 wide at the top, from 40 to 86,
        // and 70 wide at the bottom, from -20 to 50.
        d.polygon({{x, 0}, {x + 46, 0}, {x + 10, 640}, {x - 60, 640}}, foam)
            .detail()
            .see_through(0.16)
            .on(water);
    }
    for (int i = 0; i < 14; ++i) {  // a broad brush
        // Place, height and length ask scatter with different numbers, so that they don't go hand
        // in hand and line the strokes up.
        const Point from{scatter(i, 1) * 380, 20 + scatter(i, 2) * 600};
        d.line_to(from, {from.x + 40 + scatter(i, 3) * 50, from.y}, 4, i % 2 ? sky : foam)
            .detail()
            .see_through(0.3);
    }
}

// Repeats without a seam: the waves come 32 apart, and two kinds of rows take turns every 16, so
// 64 holds whole repeats both across and down. Another step or number of rows has to keep to that.
void canvas_waves(Drawing& d, const Moment&) {
    const Shape& cloth = d.box(0, 0, 64, 64, deep).detail();
    for (int row = 0; row < 4; ++row) {
        const double y = 8.0 + row * 16, shift = row % 2 ? 16 : 0;
        for (int i = -1; i < 3; ++i) {
            // Odd rows are shifted by half a step: on the cloth, row 0 has its waves at 0 and 32,
            // and row 1 at 16 and 48.
            const double x = i * 32 + shift;
            d.stroke(curve({{x, y + 6}, {x + 8, y}, {x + 16, y + 6}}), {2.5, 3.5, 2.5}, row % 2 ? sky : foam)
                .detail()
                .on(cloth);
        }
    }
}

// A statue so large that only its foot fits in. It has stopped just above the floor.
void foot(Drawing& d, const Moment&) {
    // The leg starts at the upper edge of the picture and ends at 330, behind the foot, which
    // begins higher up, at about 300.
    d.polygon({{96, 0}, {224, 0}, {216, 330}, {110, 330}}, marble, 4).depth(16);
    for (int i = 0; i < 3; ++i)  // folds of a gown
        d.stroke(curve({{120.0 + i * 34, 0}, {128.0 + i * 28, 90}, {118.0 + i * 36, 190}}), {4, 4, 4},
                 shaded(marble, 0.18))
            .detail();
    d.part();
    // The folds stop at 190, just above this band, which closes the gown off like a hem.
    d.box(92, 196, 232, 226, gilt, 6).depth(5);
    d.part();
    d.blob({{112, 300},
            {70, 352},
            {22, 384},
            {4, 418},
            {10, 446},
            {244, 446},
            {250, 400},
            {232, 330},
            {212, 296}},
           marble)
        .depth(14);
    // The toes are 30 wide but 25 apart, and each is a part of its own, so one laps over the next.
    // They reach down to 445, as good as level with the sole at 446.
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.ellipse({22.0 + i * 25, 430}, 15, 15, lit(marble, 0.25)).depth(4);
        d.ellipse({14.0 + i * 25, 424}, 5, 6, shaded(marble, 0.15)).detail();
    }
    for (const double y : {250.0, 270.0})
        d.line_to({120, y}, {150, y + 18}, 1.5, shaded(marble, 0.4)).detail();
}

// Faces

void stern_face(Drawing& d, const Moment&) {
    const Shape& stone = d.box(1, 1, 63, 63, marble, 7).depth(6);
    for (const double x : {20.0, 44.0}) {
        d.ellipse({x, 26}, 8, 7, cream).flat();
        d.circle({x, 28}, 3, ink).detail();
    }
    // The brows drop from 14 to 20 towards the middle, which makes the face stern. They cut across
    // the eyes, which begin at 19, and so have to come after them.
    d.line_to({9, 14}, {28, 20}, 3.5, shaded(marble, 0.5)).detail().on(stone);
    d.line_to({55, 14}, {36, 20}, 3.5, shaded(marble, 0.5)).detail().on(stone);
    d.ellipse({32, 38}, 7, 6, shaded(marble, 0.12)).flat();
    d.stroke(curve({{18, 54}, {32, 48}, {46, 54}}), {2.5, 2.5, 2.5}, brick).detail();
}

void small_bust(Drawing& d, const Moment&) {
    d.box(16, 46, 48, 60, gilt, 2).depth(3);
    d.part();
    d.polygon({{18, 47}, {24, 36}, {40, 36}, {46, 47}}, marble, 3);
    d.part();
    // Turned to the right: the eyes sit 3 beside the middle of the head, and the nose sticks out
    // at its right edge.
    d.ellipse({32, 22}, 14, 17, marble).depth(4);
    d.ellipse({47, 26}, 7, 5, marble);
    paint_eyes(d, {35, 17}, 5, 4);
}

void alarm_case(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, red, 5).depth(5);
    d.part();
    // What is shown behind the pane refers to it, so the pane comes first. The cream line across
    // the corner is its gleam and goes over everything else.
    const Shape& glass = d.box(8, 8, 56, 56, ice, 2).flat();
    d.ellipse({30, 26}, 9, 11, slate).detail().on(glass);
    d.ellipse({40, 29}, 5, 4, slate).detail().on(glass);
    d.polygon({{16, 56}, {22, 40}, {38, 40}, {46, 56}}, slate, 2).detail().on(glass);
    d.line_to({12, 20}, {22, 10}, 2, cream).detail().on(glass);
}

// The wall has to be in the same drawing already. Head, hair, trunk and limbs overlap and share
// one ink, so they run together into a single hole.
void hole_like_a_runner(Drawing& d, const Shape& wall) {
    d.ellipse({118, 62}, 21, 20, ink).detail().on(wall);
    d.stroke(curve({{100, 50}, {88, 40}, {76, 44}}), {9, 7, 3, 3, 3}, ink).detail().on(wall);
    d.stroke({{114, 80}, {104, 116}}, {17, 15}, ink).detail().on(wall);
    const std::vector<Point> limbs[] = {{{116, 90}, {146, 98}, {158, 76}},
                                        {{106, 92}, {78, 98}, {66, 84}},
                                        {{110, 120}, {140, 126}, {148, 154}},
                                        {{100, 120}, {84, 146}, {58, 142}}};
    for (const auto& limb : limbs) d.stroke(curve(limb), {8, 8, 8, 8, 8}, ink).detail().on(wall);
}

// "A Wall", and the same after somebody has seen it
void brickwork(Drawing& d, const Moment& m) {
    d.box(3, 3, 221, 189, gilt, 6).depth(8);
    d.part();
    const Shape& wall = d.box(22, 22, 202, 170, rust, 2).flat();
    // Seven courses of 22 would end at 176 and the shifted joints reach x 220, while the wall ends
    // at 170 and 202. What sticks out is left to on(wall).
    for (int row = 0; row < 7; ++row) {
        const double y = 22.0 + row * 22;
        d.line_to({22, y}, {202, y}, 1.5, brick).detail().on(wall);
        for (int i = 0; i < 6; ++i) {
            // Odd rows move by half a brick, 18 of 36, so that joints don't meet: row 0 has them
            // at 22, 58, 94 and so on, row 1 at 40, 76, 112.
            const double x = 22.0 + i * 36 + (row % 2) * 18;
            d.line_to({x, y}, {x, y + 22}, 1.5, brick).detail().on(wall);
        }
    }
    // Frame 1 alone has the hole. It comes last, since the ink must cover the joints as well as
    // the bricks.
    if (m.frame == 1) hole_like_a_runner(d, wall);
}

// He didn't mind his head, and there are four ceilings.
void bumped(Drawing& d, const Moment& m) {
    d.box(28, 116, 68, 156, marble, 1).depth(5);
    d.part();
    d.box(22, 108, 74, 117, lit(marble), 1);
    d.box(22, 151, 74, 160, shaded(marble, 0.15), 1);
    d.part();
    d.polygon({{34, 108}, {40, 90}, {56, 90}, {62, 108}}, marble, 3);
    // The lump grows upwards from the head: its top is at 62 less one and a half times this. In
    // frame 0 that is 48.5, just above the head's top at 51; in frame 3, with 33, it is 12.5. The
    // head is drawn afterwards and hides the lower end.
    const double high = 9.0 + m.frame * 8;
    d.part();
    d.ellipse({44, 62 - high * 0.5}, 9 + m.frame, high, rose).depth(4);
    d.part();
    d.ellipse({48, 72}, 18, 21, marble).depth(5);
    d.ellipse({68, 77}, 8, 6, marble);
    paint_eyes(d, {52, 67}, 6, 5, {0, -0.9});
    // One star more than the frame's number, because of the <=: one in frame 0, four in frame 3,
    // where the last ends at x 80 of 96.
    for (int i = 0; i <= m.frame; ++i)
        d.polygon({{18.0 + i * 18, 40}, {22.0 + i * 18, 32}, {26.0 + i * 18, 40}, {22.0 + i * 18, 46}}, lemon)
            .flat();
}

// Whoever is in this picture doesn't stay there
void self_portrait(Drawing& d, const Moment& m) {
    d.box(3, 3, 93, 125, gilt, 5).depth(6);
    d.part();
    const Shape& ground = d.box(14, 14, 82, 114, rgb(74, 60, 96), 2).flat();
    const double leans = (m.frame - 1) * 9.0;
    // Frame 0 and those after 6 end here with an empty picture. In between, the figure moves 9 to
    // the right with each frame, from 0 in frame 1 to 45 in frame 6. There its head begins at 74,
    // still inside the ground, which ends at 82.
    if (m.frame == 0 || m.frame > 6) return;  // gone
    d.ellipse({48 + leans, 112}, 26, 30, grape).detail().on(ground);
    d.ellipse({48 + leans, 62}, 19, 22, grape).detail().on(ground);
    d.blob({{24 + leans, 58},
            {26 + leans, 34},
            {48 + leans, 24},
            {70 + leans, 34},
            {72 + leans, 56},
            {48 + leans, 46}},
           orchid)
        .detail()
        .on(ground);
    // It looks straight ahead in frame 1, and from frame 2 on to the right, where it is going.
    paint_eyes(d, {51 + leans, 60}, 8, 6, {m.frame > 1 ? 1.0 : 0.0, 0});
}

// What has fallen off its pedestal when everybody ran
void toppled(Drawing& d, const Moment& m) {
    d.box(4, 26, 48, 62, marble, 2).depth(5);
    d.box(44, 20, 52, 63, lit(marble), 1);
    d.part();
    d.polygon({{52, 26}, {76, 34}, {76, 50}, {52, 60}}, marble, 3).depth(3);
    d.part();
    // Even frames have lost a head, with crosses for eyes, and odd ones a wedge with round spots.
    // The pedestal and the bit at the far right are the same for both.
    if (m.frame % 2 == 0) {
        d.ellipse({98, 42}, 24, 19, marble).depth(5);
        d.ellipse({104, 22}, 7, 10, marble);
        for (const double x : {108.0, 118.0}) {
            d.line_to({x - 3, 35}, {x + 3, 41}, 1.5, ink).detail();
            d.line_to({x + 3, 35}, {x - 3, 41}, 1.5, ink).detail();
        }
    } else {
        d.polygon({{80, 18}, {136, 40}, {80, 62}}, marble, 4).depth(5);
        // The first entry has to say Point, since the loop takes its type from there; bare braces
        // alone don't give it one.
        for (const Point at : {Point{92, 32}, {108, 40}, {92, 48}})
            d.circle(at, 4, shaded(marble, 0.25)).flat();
    }
    d.part();
    d.blob({{132, 62}, {136, 52}, {146, 50}, {156, 62}}, marble);
}

// The end of a frame that lies on the floor
void gilding(Drawing& d, const Moment&) {
    d.box(1, 2, 31, 134, gilt, 4).depth(6);
    d.line_to({10, 10}, {10, 126}, 2.5, lit(gilt)).detail();
    for (int i = 0; i < 4; ++i) d.circle({19, 20.0 + i * 32}, 4, shaded(gilt)).detail();
}

// A frame, and the wall in it is missing
void way_through(Drawing& d, const Moment&) {
    // The two bars run out to the left edge at x 0, where nothing closes the frame. The post at
    // the right comes after them and covers their ends.
    for (const double y : {14.0, 306.0}) {
        d.part();
        d.box(0, y - 14, 96, y + 14, gilt, 4).depth(5);
        d.line_to({4, y}, {92, y}, 3, lit(gilt)).detail();
    }
    d.part();
    d.box(68, 0, 96, 320, gilt, 4).depth(6);
    for (int i = 0; i < 8; ++i) d.circle({82, 28.0 + i * 38}, 6, lit(gilt)).detail();
}

// Seats

void legs(Drawing& d, double left, double right, double top, Color color) {
    // The feet stand at 92, like those of the throne and the one-legged chair. The top should end
    // at or behind the seat drawn afterwards: the milking stool gives 60 for a seat that reaches
    // from 50 to 66.
    for (const double x : {left, right}) d.line_to({x, top}, {x, 92}, 3.5, color);
}

void throne(Drawing& d) {
    d.box(24, 6, 72, 92, gilt, 5).depth(5);
    d.part();
    d.box(31, 16, 65, 56, velvet, 4).depth(4);
    d.box(18, 58, 78, 72, velvet, 5).depth(4);
    for (const double x : {24.0, 72.0}) d.circle({x, 8}, 7, gilt);
}

void milking_stool(Drawing& d) {
    legs(d, 30, 66, 60, bark);
    d.part();
    d.ellipse({48, 58}, 28, 8, tan).depth(3);
}

void deck_chair(Drawing& d) {
    d.line_to({16, 90}, {70, 26}, 3.5, cocoa);
    d.line_to({76, 90}, {34, 48}, 3.5, cocoa);
    d.part();
    d.stroke(curve({{20, 70}, {44, 74}, {74, 20}}), {5, 5, 5, 5, 5}, teal);
    // The stripe follows points close to those of the cloth and has to come after it; whoever
    // bends one must bend the other.
    d.stroke(curve({{26, 71}, {46, 72}, {72, 24}}), {1.5, 1.5, 1.5, 1.5, 1.5}, cream).detail();
}

void bed_of_nails(Drawing& d) {  // for who wants to stay awake
    // The nails go down to 60 and the board starts at 58, so the board, drawn later, holds their
    // lower ends. They stand from x 26 to 71, within its 22 to 76.
    for (int i = 0; i < 9; ++i)
        d.polygon({{26.0 + i * 5, 60}, {28.5 + i * 5, 46}, {31.0 + i * 5, 60}}, steel);
    legs(d, 28, 70, 62, bark);
    d.part();
    d.box(22, 58, 76, 66, cocoa, 2).depth(3);
}

void one_legged(Drawing& d) {
    // A single leg at x 30 carries everything. The seat sticks out to 76 with nothing below it,
    // and sags by 6 on the way.
    d.line_to({30, 24}, {30, 92}, 3.5, rust);
    d.part();
    d.box(26, 18, 36, 62, orange, 3).depth(3);
    d.polygon({{28, 58}, {76, 64}, {76, 72}, {28, 66}}, orange, 2).depth(3);
}

void bag_of_beans(Drawing& d) {
    d.blob({{14, 90}, {20, 56}, {42, 34}, {66, 48}, {84, 90}}, grape).depth(9);
    d.stroke(curve({{34, 52}, {48, 62}, {66, 56}}), {2, 2, 2}, shaded(grape)).detail();
}

void high_stool(Drawing& d) {  // nobody has ever sat on it
    legs(d, 36, 60, 22, steel);
    for (const double y : {40.0, 58.0, 76.0}) d.line_to({36, y}, {60, y}, 2.5, steel);
    d.part();
    d.box(30, 12, 66, 22, red, 3).depth(3);
}

void armchair(Drawing& d) {  // and somebody is still in it
    d.box(20, 26, 76, 88, moss, 10).depth(7);
    d.part();
    for (const double x : {12.0, 66.0}) d.box(x, 54, x + 18, 90, leaf, 7).depth(4);
    paint_eyes(d, {48, 46}, 8, 6);
}

void seat(Drawing& d, const Moment& m) {
    // The place in this list is the frame, from 0 for the throne to 7 for the armchair, and
    // nothing guards the index. A new seat belongs at the end, or the frames after it change their
    // chairs.
    constexpr void (*all[])(Drawing&) = {throne,     milking_stool, deck_chair, bed_of_nails,
                                         one_legged, bag_of_beans,  high_stool, armchair};
    all[m.frame](d);
}

// "Please take a seat", it says, and takes whoever doesn't.
void hungry_chair(Drawing& d, const Moment& m) {
    // For waves from -1 to 1, bites goes from 0 to 18 and moves the seat's upper edge, while hops
    // goes from -3 to 3 and moves back, arms and feet.
    const double bites = 9 + 9 * m.wave(), hops = 3 * m.wave(1, 0.25);
    // The feet spread as the chair rises: at hops 3 the left one goes from 34 to 28 and the right
    // one from 94 to 100.
    for (const double x : {34.0, 94.0}) d.line_to({x, 100}, {x + hops * (x < 64 ? -2 : 2), 122}, 5, bark);
    d.part();
    // Just the upper edge moves. The lower one stays at 74, behind the mouth, which starts at 56,
    // so no gap opens between them.
    d.box(26, 12 - hops, 102, 74, moss, 16).depth(9);
    d.part();
    d.box(30, 56, 98, 106, brick, 6).flat();
    for (int i = 0; i < 5; ++i) {
        // Five teeth of 12 at steps of 12.5 fill 34 to 96 in a mouth that goes from 30 to 98.
        const double x = 34.0 + i * 12.5;
        d.polygon({{x, 57}, {x + 6, 69}, {x + 12, 57}}, cream).flat();
        d.polygon({{x, 105}, {x + 6, 93}, {x + 12, 105}}, cream).flat();
    }
    d.part();
    // This is the lower jaw. With bites at 0 it starts at 90 and hides the lower teeth, whose tips
    // are at 93; with 18 it starts at 97.2 and they show. It has to be drawn after them.
    d.box(26, 90 + bites * 0.4, 102, 112, leaf, 7).depth(4);
    d.part();
    for (const double x : {12.0, 92.0}) d.box(x, 52 - hops, x + 24, 108, leaf, 10).depth(5);
    d.part();
    paint_eyes(d, {64, 36}, 16, 12, {0.4, 0.5});
    for (const double x : {46.0, 82.0})
        d.line_to({x - 12, x < 64 ? 16.0 : 22.0}, {x + 12, x < 64 ? 22.0 : 16.0}, 4, shaded(moss, 0.5))
            .detail();
}

void chairs(Drawing& d, const Moment& m) {
    constexpr Color woods[] = {cocoa, tan, rust, bark};
    for (int i = 0; i < 3; ++i) {
        // The remainder keeps the index inside the list for any frame from 0 up. One frame later a
        // chair has the wood its right neighbour had.
        const Color wood = woods[(i + m.frame) % 4];
        const double x = 4.0 + i * 42, turned = (i + m.frame) % 2;
        d.part();
        d.box(x, 30, x + 36, 38, lit(wood, 0.15), 2).depth(3);
        for (const double leg : {x + 4, x + 32}) d.line_to({leg, 38}, {leg, 62}, 3, wood);
        // A turned chair has its back post at the right, from x + 29, the others at x. Neighbours
        // differ, and so do two frames in a row. The flag is a double only because it is declared
        // together with x.
        d.box(turned ? x + 29 : x, 2, turned ? x + 36 : x + 7, 32, wood, 2).depth(2);
        for (const double y : {8.0, 18.0}) d.line_to({x + 5, y}, {x + 31, y}, 2.5, wood);
    }
}

void hat(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {ink, honey, velvet, moss};
    // Four hats for the frames 0 to 3; the frame is used as the index as it is.
    const Color felt = colors[m.frame];
    d.ellipse({32, 30}, 29, 6, felt).depth(2);
    d.part();
    m.frame % 2 ? d.ellipse({32, 20}, 16, 13, felt).depth(4) : d.box(18, 3, 46, 29, felt, 3).depth(4);
    // The band goes over either crown, the round one of odd frames and the square one of even
    // frames, so it comes last.
    d.box(17, 22, 47, 28, cream, 1).detail();
}

// Its owner is out of the picture
void sleeve(Drawing& d, const Moment&) {
    d.box(4, 4, 156, 156, gilt, 5).depth(6);
    d.part();
    const Shape& ground = d.box(18, 18, 142, 142, moss, 2).flat();
    // The shoulders go down to 194, far beyond the ground, which ends at 142; on(ground) has to
    // deal with that.
    d.ellipse({80, 150}, 54, 44, night).detail().on(ground);
    d.ellipse({80, 74}, 26, 31, skin).detail().on(ground);
    d.stroke(curve({{56, 90}, {80, 82}, {104, 90}}), {5, 7, 5}, bark).detail().on(ground);
    d.box(56, 34, 104, 50, ink, 3).detail().on(ground);
    paint_eyes(d, {80, 68}, 10, 8, {0, 0.8});
}

void toilet(Drawing& d, const Moment& m) {
    // Frame 0 stands still. After that the sine jumps about between -2 and 2: roughly 1.4 in frame
    // 1, -2 in frame 2.
    const double shakes = m.frame > 0 ? std::sin(m.frame * 2.4) * 2 : 0;
    d.box(40 + shakes, 2, 60 + shakes, 36, smoke, 3).depth(4);
    d.part();
    // The upper corners alone take the shaking and the foot stays where it is, so the bowl wobbles
    // but doesn't slide.
    d.blob({{4 + shakes, 32}, {12, 50}, {18, 63}, {48, 63}, {50, 48}, {56 + shakes, 32}}, cream).depth(6);
    d.part();
    d.ellipse({30 + shakes, 32}, 28, 6, cocoa).depth(2);
    d.ellipse({30 + shakes, 32}, 19, 3, deep).detail();
    if (m.frame == 0) return;
    for (int i = 0; i < 5; ++i)  // there it goes
        d.circle({14.0 + i * 8, 26 - scatter(i, m.frame) * 22}, 3, foam);
}

// Golf

void hole_in_one(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 252, gilt, 6).depth(9);
    d.part();
    const Shape& ground = d.box(26, 26, 294, 230, rgb(232, 208, 150), 2).flat();
    d.ellipse({160, 250}, 190, 80, rgb(168, 150, 84)).detail().on(ground);
    d.ellipse({160, 196}, 44, 11, ink).detail().on(ground);
    d.line_to({160, 196}, {160, 70}, 3, bark).detail().on(ground);
    d.polygon({{162, 66}, {222, 86}, {162, 106}}, velvet, 2).detail().on(ground);
    // Comes after the pole, to cover its foot, and fits into the hole: 128 to 192 against 116 to
    // 204.
    d.polygon({{128, 196}, {192, 196}, {160, 150}}, honey, 3).on(ground);  // somebody was hungry
    d.part();
    d.box(118, 234, 202, 249, cream, 2).flat();
}

void umpire(Drawing& d, const Moment& m) {
    // The head turns because its pieces move by different amounts: at 1 the head and cap go 4 to
    // the right, the eyes 8 and the nose 16. Equal amounts would merely push it sideways.
    const double look = m.wave();
    for (const double x : {20.0, 76.0}) d.line_to({x, 188}, {x < 48 ? 34.0 : 62.0, 84}, 4, cocoa);
    for (const double y : {110.0, 136.0, 162.0}) d.line_to({30, y}, {66, y}, 3, cocoa);
    d.part();
    d.box(22, 76, 74, 86, tan, 2).depth(3);
    d.part();
    d.ellipse({48, 58}, 19, 21, cream).depth(5);
    d.part();
    d.ellipse({48 + look * 4, 28}, 15, 16, skin).depth(4);
    d.ellipse({48 + look * 16, 32}, 7, 5, skin);
    d.box(32 + look * 4, 10, 64 + look * 4, 19, velvet, 3).depth(2);
    paint_eyes(d, {48 + look * 8, 26}, 5, 5, {look, 0});
}

void net(Drawing& d, const Moment&) {
    for (int i = 0; i < 4; ++i) d.line_to({16.0, 8.0 + i * 15}, {16.0, 16.0 + i * 15}, 3, smoke);
    d.line_to({16, 4}, {16, 62}, 3.5, cream);
    d.circle({16, 5}, 5, velvet);
}

// Name, painter, width and height. Three painters stand here under two names: seat, self_portrait
// and brickwork, so a change to one of them shows in both pictures.
const Table<Motif> pictures{
    {"museum_weed", weed, 48, 112},
    {"museum_fish", fish, 80, 56},
    {"museum_canvas", canvas_waves, 64, 64},
    {"museum_foot", foot, 256, 448},
    {"museum_deep", under_water, 448, 640},
    {"museum_face", stern_face, 64, 64},
    {"museum_small_bust", small_bust, 64, 64},
    {"museum_alarm", alarm_case, 64, 64},
    {"museum_wayout", way_through, 96, 320},
    {"museum_oddchair", seat, 96, 96},
    {"museum_chairs", chairs, 128, 64},
    {"museum_hat", hat, 64, 40},
    {"museum_sleeve", sleeve, 160, 160},
    {"museum_toilet", toilet, 64, 64},
    {"museum_self_portrait", self_portrait, 96, 128},
    {"museum_toppled", toppled, 160, 64},
    {"museum_brickwork", brickwork, 224, 192},
    {"museum_bumped", bumped, 96, 160},
    {"museum_gilding", gilding, 32, 136},
    {"museum_hungrychair", hungry_chair, 128, 128},
    {"museum_thief", self_portrait, 96, 128},
    {"museum_throne", seat, 96, 96},
    {"museum_masterpiece", brickwork, 224, 192},
    {"museum_hole_in_one", hole_in_one, 320, 256},
    {"museum_umpire", umpire, 96, 192},
    {"museum_net", net, 32, 64},
};

}  // namespace

}  // namespace art
