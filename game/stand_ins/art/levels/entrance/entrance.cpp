// What stands about in the first level, and says where one is: a hall, a cellar, guest rooms, a reception, an
// attic. Pale enough to stay behind whoever runs past

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void chess_king(Drawing& d, const Moment&) {
    d.blob({{26, 140}, {38, 96}, {34, 62}, {62, 62}, {58, 96}, {70, 140}}, smoke).depth(6);
    d.part();
    // Overlaps the body by 2, so no gap shows at its foot.
    d.box(14, 138, 82, 157, smoke, 5).depth(4);
    d.part();
    d.polygon({{24, 34}, {36, 62}, {60, 62}, {72, 34}, {48, 42}}, smoke, 3).depth(4);
    // The collar hides the seam at y = 62, where crown and body meet.
    d.box(28, 60, 68, 68, steel, 3).detail();
    d.part();
    d.line_to({48, 8}, {48, 36}, 3.5, honey);
    d.line_to({38, 18}, {58, 18}, 3.5, honey);
}

void wine_rack(Drawing& d, const Moment&) {
    d.box(6, 8, 218, 125, bark, 3).depth(5);
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i) {
            // The last hole is centred on (198, 104) and ends at 212 and 118, just within the
            // rack. More rows or columns need a larger box.
            const Point at{28.0 + i * 34, 28.0 + row * 38};
            d.circle(at, 14, ink).detail();
            // The hole is already painted, so skipping the bottle leaves it dark. The sum picks
            // one hole in each row: the first, then the last, then the fourth, as 3 * 5 + 2 * 3 =
            // 21. It is the same on every drawing.
            if ((i * 5 + row * 3) % 7 == 0) continue;  // somebody was thirsty
            d.circle(at, 10, (i + row) % 3 ? moss : brick).detail();
            d.circle(at, 4, tan).detail();
        }
}

void guest_bed(Drawing& d, const Moment&) {
    // The head end rises to 22, the foot end only to 58. The mattress comes after both and
    // overlaps each by 2.
    d.box(6, 22, 20, 125, cocoa, 4);
    d.box(204, 58, 218, 125, cocoa, 4);
    d.part();
    d.box(18, 84, 206, 108, cream, 4);
    d.part();
    d.blob({{22, 86}, {24, 64}, {48, 58}, {72, 66}, {74, 86}}, smoke).depth(5);
    d.part();
    // Somebody has left in a hurry.
    d.blob(
         {{78, 92}, {92, 66}, {130, 74}, {168, 62}, {206, 78}, {208, 116}, {170, 108}, {130, 118}, {92, 108}},
         rose)
        .depth(6);
    d.stroke(curve({{104, 74}, {112, 92}, {106, 108}}), {1.6}, brick).detail();
    d.stroke(curve({{164, 70}, {158, 90}, {168, 104}}), {1.6}, brick).detail();
}

// Somebody waits for a porter.
void luggage(Drawing& d, const Moment&) {
    // The hoop goes first, so that the cases stand in front of it; the platform then covers its
    // ends at y = 140.
    d.stroke(curve({{24, 140}, {26, 40}, {112, 10}, {198, 40}, {200, 140}}), {4}, honey);
    d.part();
    d.box(14, 134, 210, 144, brick, 3);
    for (const double x : {44.0, 180.0}) d.circle({x, 149}, 9, slate);
    d.part();
    // This case and the blue one end at 134, the top of the platform. The green one ends at 90,
    // where this one begins, so moving this one means moving what lies on it.
    d.box(40, 90, 138, 134, rust, 5).depth(4);
    d.box(62, 90, 68, 134, honey).detail();
    d.box(110, 90, 116, 134, honey).detail();
    d.part();
    d.box(144, 74, 190, 134, sea, 5).depth(4);
    d.box(144, 98, 190, 104, ice).detail();
    d.part();
    d.box(56, 56, 130, 90, moss, 5).depth(4);
    d.stroke(curve({{82, 56}, {84, 46}, {102, 46}, {104, 56}}), {2.6}, bark);
}

void old_trunk(Drawing& d, const Moment&) {
    d.box(8, 48, 152, 109, cocoa, 3).depth(5);
    d.part();
    d.blob({{6, 52}, {10, 24}, {34, 12}, {126, 12}, {150, 24}, {154, 52}}, rust).depth(5);
    // The bands come after chest and lid because they run across both, from 14 to 108.
    for (const double x : {34.0, 126.0}) d.box(x - 5, 14, x + 5, 108, honey).detail();
    d.part();
    // Reaches from 42 to 66, across the lower edge of the lid at 52, and so seems to hold it shut.
    d.box(68, 42, 92, 66, honey, 4);
    d.circle({80, 54}, 4, ink).detail();
}

void round_window(Drawing& d, const Moment&) {
    d.circle({64, 64}, 58, cocoa).depth(5);
    d.circle({64, 64}, 46, sea).fade(night).detail();
    d.circle({78, 50}, 13, cream).detail();
    // Covers the upper left of the moon and leaves a crescent. It sticks out beyond the moon, so
    // its colour has to pass for the sky around it; a change to the fade above needs a change
    // here.
    d.circle({72, 46}, 11, mix(sea, night, 0.35)).detail();
    for (const Point star : {Point{40, 46}, {50, 82}, {88, 84}}) d.circle(star, 1.6, cream).detail();
    // The bars span 64 - 46 to 64 + 46, just the width of the glass, and come last to lie over
    // moon and stars.
    d.line_to({64, 18}, {64, 110}, 3, cocoa).detail();
    d.line_to({18, 64}, {110, 64}, 3, cocoa).detail();
}

// A pillar with a face, in three frames: 0 has a moustache, 1 a hat and a blue ground, 2 a red
// smile. Any other frame gets the brick ground and no mouth.
void john_portrait(Drawing& d, const Moment& moment) {
    d.box(4, 4, 124, 156, honey, 6).depth(5);
    d.box(18, 18, 110, 142, moment.frame == 1 ? sea : brick, 3).detail();
    d.part();
    d.box(36, 44, 92, 58, smoke, 4);
    d.box(44, 58, 84, 142, smoke, 1).depth(6);
    for (const double x : {54.0, 64.0, 74.0}) d.line_to({x, 104}, {x, 140}, 1.4, steel).detail();
    for (const double x : {55.0, 73.0}) {
        d.circle({x, 74}, 9, cream);
        // Looks right in frame 1 and left otherwise. The pupil, of radius 4, moves 3 aside and 1
        // down, and so stays within the eye's radius of 9.
        d.circle({x + (moment.frame == 1 ? 3 : -3), 75}, 4, ink).detail();
    }
    if (moment.frame == 0)
        d.stroke(curve({{50, 98}, {58, 90}, {64, 94}, {70, 90}, {78, 98}}), {3.4}, bark).detail();
    if (moment.frame == 1) d.box(40, 30, 88, 46, ink, 3);
    if (moment.frame == 2) d.stroke(curve({{50, 90}, {64, 100}, {78, 90}}), {3}, red).detail();
}

void foam_tub(Drawing& d, const Moment&) {
    // The legs begin at 104, behind the tub, which is painted over their upper ends.
    for (const double x : {38.0, 154.0}) d.line_to({x, 104}, {x, 122}, 5, honey);
    d.part();
    d.blob({{8, 60}, {184, 60}, {176, 100}, {148, 114}, {44, 114}, {16, 100}}, cream).depth(8);
    d.part();
    // The bubbles are 22 apart with a radius of 15, so they join into one bank of foam across the
    // rim.
    for (int i = 0; i < 7; ++i) d.circle({28.0 + i * 22, 54 - scatter(i) * 10}, 15, ice).depth(3);
    d.part();
    d.circle({128, 32}, 11, lemon);
    d.ellipse({118, 46}, 20, 11, lemon);
    d.polygon({{137, 30}, {148, 34}, {137, 38}}, orange, 1);
    d.circle({131, 29}, 2, ink).detail();
}

// A bell to ring, and all keys on their hooks
void reception_desk(Drawing& d, const Moment&) {
    d.box(60, 6, 228, 74, bark, 4).depth(4);
    for (int i = 0; i < 12; ++i) {
        // Six hooks to a row: i = 7 gives column 1, row 1, hence (106, 48). The row relies on
        // whole-number division, so i / 6 has to come before the multiplication.
        const Point hook{80.0 + i % 6 * 26, 20.0 + i / 6 * 28};
        d.circle(hook, 3, honey).detail();
        d.line_to(hook, hook + Point{0, 14}, 1.6, honey).detail();
    }
    d.part();
    d.box(10, 92, 278, 158, rust, 4).depth(8);
    // Laid over the front, whose upper edge at 92 it hides; the bell's foot in turn overlaps it.
    d.box(2, 84, 286, 98, cocoa, 4);
    for (const double x : {54.0, 144.0, 234.0}) d.box(x - 32, 108, x + 32, 148, brick, 3).detail();
    d.part();
    d.box(126, 80, 166, 86, bark, 2);
    d.polygon({{130, 80}, {134, 66}, {146, 60}, {158, 66}, {162, 80}}, honey, 3).depth(3);
    d.circle({146, 58}, 3, cream);
}

// As wide as a room of the house; its colour comes from whoever hangs it up
void wallpaper(Drawing& d, const Moment&) {
    d.box(0, 0, 448, 160, smoke).flat().bare();
    // Fourteen stripes of 32 make up the 448, and the dots alternate between two heights. As
    // fourteen is even, copies side by side go on without a break in the pattern.
    for (int i = 0; i < 14; ++i) {
        d.box(i * 32 + 4, 0, i * 32 + 16, 160, cream).detail();
        for (int row = 0; row < 4; ++row)
            d.circle({i * 32 + 24.0, row * 40 + (i % 2 ? 30.0 : 10.0)}, 4, steel).detail();
    }
    // Comes last, since it has to cover the lowest dots of the odd columns, at y = 150.
    d.box(0, 136, 448, 160, tan).detail();
}

// Follow the arrows.
void shop_arrow(Drawing& d, const Moment&) {
    d.box(2, 4, 126, 60, sea, 6).depth(4);
    // The arrow is the same above and below y = 32, the middle of the sign.
    d.polygon({{16, 24}, {74, 24}, {74, 12}, {112, 32}, {74, 52}, {74, 40}, {16, 40}}, lemon, 2).detail();
}

// Where good furniture goes
void winged_chair(Drawing& d, const Moment&) {
    for (const double side : {-1.0, 1.0})
        for (int feather = 0; feather < 3; ++feather)
            d.stroke(curve({{96 + side * 26, 92.0 + feather * 12},
                            {96 + side * 58, 66.0 + feather * 16},
                            {96 + side * (88 - feather * 12), 50.0 + feather * 26}}),
                     {12, 9, 4}, cream);
    d.part();
    for (const double x : {70.0, 122.0}) d.line_to({x, 118}, {x, 152}, 4, tan);
    d.box(68, 50, 124, 112, sky, 10).depth(6);
    d.part();
    d.box(60, 104, 132, 126, sea, 8).depth(5);
    d.part();
    d.ellipse({96, 24}, 30, 8, lemon);
    // Painted in the middle of the yellow to make a ring of it; the wall doesn't show through.
    d.ellipse({96, 24}, 21, 3, cream).detail();
}

// Nobody has painted the treasure yet. There is a sketch, and the painter's ladder.
void unpainted_treasure(Drawing& d, const Moment&) {
    d.box(6, 6, 410, 314, honey, 6).depth(8);
    d.box(28, 28, 388, 292, cream, 2).detail();
    const auto pencil = [&](std::vector<Point> line) { d.stroke(curve(line), {1.8}, steel).detail(); };
    // A closed outline has to name its first point again at the end, for the pencil draws just the
    // points it is given.
    pencil({{110, 170}, {112, 250}, {208, 254}, {306, 250}, {304, 170}, {208, 166}, {110, 170}});
    pencil({{110, 168}, {124, 112}, {208, 98}, {292, 112}, {304, 168}});
    for (int i = 0; i < 5; ++i) {
        const double x = 136.0 + i * 36;
        pencil({{x - 14, 150}, {x, 136}, {x + 14, 150}, {x, 162}, {x - 14, 150}});
    }
    pencil({{196, 186}, {208, 176}, {220, 186}, {214, 198}, {216, 216}, {200, 216}, {202, 198}, {196, 186}});
    // Both diagonals cross at (208, 160), the middle of the canvas.
    d.line_to({40, 280}, {376, 40}, 1, rose).detail();
    d.line_to({40, 40}, {376, 280}, 1, rose).detail();
    d.part();
    // The test on x makes the legs spread: the left one runs from 344 to 322, the right one from
    // 392 to 408. The rungs grow by 8 each to keep up with them, from 56 wide to 80.
    for (const double x : {332.0, 380.0}) d.line_to({x + 12, 170}, {x + (x < 350 ? -10 : 28), 318}, 4, tan);
    for (int rung = 0; rung < 4; ++rung)
        d.line_to({340.0 - rung * 4, 196.0 + rung * 30}, {396.0 + rung * 4, 196.0 + rung * 30}, 3, cocoa);
    d.part();
    d.box(350, 144, 386, 172, red, 3).depth(4);
    d.line_to({372, 144}, {384, 116}, 2.4, tan);
}

// Eyes and a mouth for a hill
void shape_face(Drawing& d, const Moment& moment) {
    for (const double x : {62.0, 130.0}) {
        d.ellipse({x, 40}, 22, 28, cream);
        // The pupils go from 6 right of the middle in frame 0 to the middle in frame 1 and 6 left
        // in frame 2.
        d.circle({x + 6 - moment.frame * 6, 46}, 10, ink).detail();
    }
    d.part();
    // Frame 1 has a straight mouth and frame 2 a round one; any other frame grins.
    if (moment.frame == 1)
        d.box(66, 92, 126, 102, red, 4);
    else if (moment.frame == 2)
        d.ellipse({96, 100}, 16, 18, red);
    else
        d.blob({{52, 86}, {140, 86}, {118, 116}, {74, 116}}, red);
}

// Only the portrait and the hill's face look at the frame. All painters here use fixed
// coordinates, so none adapts to another picture size.
const Table<Motif> furniture{
    {"spr_johnportrait", john_portrait},   {"spr_foamtub", foam_tub},
    {"spr_receptiondesk", reception_desk}, {"spr_unpaintedtreasure", unpainted_treasure},
    {"spr_wallpaper", wallpaper},          {"spr_shoparrow", shop_arrow},
    {"spr_wingedchair", winged_chair},     {"spr_shapeface", shape_face},
    {"spr_chessking", chess_king},         {"spr_winerack", wine_rack},
    {"spr_guestbed", guest_bed},           {"spr_luggage", luggage},
    {"spr_oldtrunk", old_trunk},           {"spr_roundwindow", round_window},
};

}  // namespace

}  // namespace art
