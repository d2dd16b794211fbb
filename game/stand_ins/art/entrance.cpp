// What stands about in the first level, and says where one is: a hall, a cellar, guest rooms, a reception, an
// attic Pale enough to stay behind whoever runs past

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Like the other painters here it leaves its Moment unnamed, so neither frame nor size changes the
// picture and every coordinate is fixed. The steel collar from 60 to 68 comes after body and crown
// because both end at y = 62 and it covers the seam.
void chess_king(Drawing& d, const Moment&) {
    d.blob({{26, 140}, {38, 96}, {34, 62}, {62, 62}, {58, 96}, {70, 140}}, smoke).depth(6);
    d.part();
    d.box(14, 138, 82, 157, smoke, 5).depth(4);
    d.part();
    d.polygon({{24, 34}, {36, 62}, {60, 62}, {72, 34}, {48, 42}}, smoke, 3).depth(4);
    d.box(28, 60, 68, 68, steel, 3).detail();
    d.part();
    d.line_to({48, 8}, {48, 36}, 3.5, honey);
    d.line_to({38, 18}, {58, 18}, 3.5, honey);
}

void wine_rack(Drawing& d, const Moment&) {
    d.box(6, 8, 218, 125, bark, 3).depth(5);
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i) {
            // The last hole is centred on 198,104, so with its radius of 14 it ends at 212,118,
            // just inside the rack's 218,125.
            const Point at{28.0 + i * 34, 28.0 + row * 38};
            d.circle(at, 14, ink).detail();
            // The remainder scatters the empty holes without a random number, so they stay put in
            // each repaint: i = 0 in row 0, i = 5 in row 1 (25 + 3 = 28) and i = 3 in row 2 (15 +
            // 6 = 21).
            if ((i * 5 + row * 3) % 7 == 0) continue;  // somebody was thirsty
            d.circle(at, 10, (i + row) % 3 ? moss : brick).detail();
            d.circle(at, 4, tan).detail();
        }
}

void guest_bed(Drawing& d, const Moment&) {
    d.box(6, 22, 20, 125, cocoa, 4);
    d.box(204, 58, 218, 125, cocoa, 4);
    d.part();
    d.box(18, 84, 206, 108, cream, 4);
    d.part();
    // The pillow ends at x = 74 and the blanket starts at 78, which leaves the pillow bare.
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
    // The rail comes first so that the cases stand in front of it.
    d.stroke(curve({{24, 140}, {26, 40}, {112, 10}, {198, 40}, {200, 140}}), {4}, honey);
    d.part();
    d.box(14, 134, 210, 144, brick, 3);
    for (const double x : {44.0, 180.0}) d.circle({x, 149}, 9, slate);
    d.part();
    // Both lower cases end at 134, the top of the trolley's deck, and the upper one ends at 90,
    // the top of this one. Whoever moves one has to move what rests on it.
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
    // After the lid, since each strap runs over lid and chest in one piece.
    for (const double x : {34.0, 126.0}) d.box(x - 5, 14, x + 5, 108, honey).detail();
    d.part();
    d.box(68, 42, 92, 66, honey, 4);
    d.circle({80, 54}, 4, ink).detail();
}

void round_window(Drawing& d, const Moment&) {
    d.circle({64, 64}, 58, cocoa).depth(5);
    d.circle({64, 64}, 46, sea).fade(night).detail();
    d.circle({78, 50}, 13, cream).detail();
    // Cuts the cream disc to a crescent. It sticks out beyond that disc at the upper left, so its
    // colour has to match the faded sky around it or it shows as a disc of its own.
    d.circle({72, 46}, 11, mix(sea, night, 0.35)).detail();
    for (const Point star : {Point{40, 46}, {50, 82}, {88, 84}}) d.circle(star, 1.6, cream).detail();
    d.line_to({64, 18}, {64, 110}, 3, cocoa).detail();
    d.line_to({18, 64}, {110, 64}, 3, cocoa).detail();
}

void pizza_billboard(Drawing& d, const Moment&) {
    d.box(2, 2, 126, 190, brick, 4).depth(4);
    d.box(10, 10, 118, 182, lemon, 3).detail();
    d.part();
    d.polygon({{22, 48}, {106, 48}, {64, 150}}, honey, 5).depth(4);
    for (const Point slice : {Point{48, 68}, {78, 74}, {64, 104}}) d.circle(slice, 9, red).detail();
    d.part();
    d.line_to({22, 44}, {106, 44}, 8, tan);
    // An arrow down: there is room below.
    d.polygon({{48, 160}, {80, 160}, {64, 178}}, red, 1).flat();
}

// The corner circles hide the wall's corners: 32,16 lies about 30.5 from 48,42, within the radius
// of 34, so a radius below 31 would let it show.
void low_cloud(Drawing& d, const Moment&) {
    // The wall behind it reaches from 32,16 to 160,176.
    for (const Point corner : {Point{48, 42}, {146, 42}, {48, 150}, {146, 150}})
        d.circle(corner, 34, cream).depth(4);
    // At x = 32 the corner circles cover y from 12 to 72 and from 120 to 180; these close the gap
    // between.
    for (const Point side : {Point{40, 96}, {154, 96}}) d.circle(side, 34, cream).depth(4);
    d.ellipse({97, 96}, 64, 86, cream).depth(4);
    for (const Point puff : {Point{70, 66}, {120, 98}, {76, 132}})
        d.stroke(curve({puff + Point{-18, 4}, puff + Point{0, -8}, puff + Point{18, 4}}), {2.4}, ice)
            .detail();
}

const Table<Motif> furniture{
    {"spr_chessking", chess_king},
    {"spr_winerack", wine_rack},
    {"spr_guestbed", guest_bed},
    {"spr_luggage", luggage},
    {"spr_oldtrunk", old_trunk},
    {"spr_roundwindow", round_window},
    {"spr_pizzabillboard", pizza_billboard},
    {"spr_lowcloud", low_cloud},
};

}  // namespace

}  // namespace art
