/*
 * Draws the scenery and the inhabitants of a village and a house, from a poster and windows to
 * furniture, tenants, a fire engine and rain. Each picture is a function that paints its shapes
 * from back to front, and the table at the end ties it to a name, usually with a size. Moving
 * pictures take their pose from the Moment's wave or beat, while some use the frame number to
 * choose between different scenes. One monster's head is shared by the poster, the strawman and
 * two of the tenants' rooms.
 */
#include "game/stand_ins/art/motif.h"

// A village that hunts a monster, and the house without stairs in which it lives
namespace art {

namespace {

// These belong to this file alone, so brass here can differ from the brass of the key and lock.
constexpr Color paper = rgb(238, 220, 176), wood = rgb(112, 74, 52), pale = rgb(212, 224, 200),
                velvet = rgb(152, 48, 62), brass = rgb(222, 170, 74), linen = rgb(232, 232, 222),
                dusk = rgb(58, 52, 76);

// The village

// The hero's head, as the village remembers it
void monster_head(Drawing& d, Point at, double size) {
    // Offsets and radii are multiplied by size but at is not, so the head grows around its middle.
    // It reaches 38 times size above that point and 19 below, which at 0.72 is about 27 and 14.
    // The mouth comes last to cover the top edge of the teeth.
    for (const Point curl : {Point{-20, -8}, {-14, -22}, {0, -27}, {14, -22}, {20, -8}})
        d.circle(at + curl * size, 11 * size, brick).flat();
    d.part();
    d.ellipse(at, 17 * size, 19 * size, tan).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle(at + Point{side * 7, -4} * size, 5 * size, cream).flat();
        d.circle(at + Point{side * 6, -3} * size, 2 * size, ink).detail();
        d.polygon({at + Point{side * 4, 8} * size, at + Point{side * 9, 8} * size,
                   at + Point{side * 6.5, 16} * size},
                  cream)
            .flat();
    }
    d.line_to(at + Point{-11, 8} * size, at + Point{11, 8} * size, 1.6 * size, ink).detail();
}

void wanted(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, wood, 3);
    d.box(6, 5, 58, 59, paper, 1).flat();
    for (const double x : {16.0, 25.0, 34.0, 43.0}) d.box(x - 2, 9, x + 5, 14, ink, 1).detail();
    monster_head(d, {32, 36}, 0.72);
    d.box(14, 53, 50, 56, ink, 1).detail();
}

// Somebody looks out of every second one.
void window(Drawing& d, const Moment& m) {
    d.box(4, 4, 60, 84, wood, 4).depth(4);
    // The frame selects a kind of window. Odd frames are lit, and both figures appear in odd
    // frames, so their dark shapes stand against honey and not dusk. The glazing bars are drawn
    // later and pass in front of them.
    const Shape& pane = d.box(10, 10, 54, 78, m.frame % 2 ? honey : dusk, 2).flat();
    if (m.frame == 1) {
        d.circle({32, 66}, 17, ink).detail().on(pane);
        for (const double x : {26.0, 38.0}) d.circle({x, 62}, 3, cream).detail();
    }
    if (m.frame == 3) {  // a cat
        d.ellipse({32, 76}, 14, 20, ink).detail().on(pane);
        for (const double side : {-1.0, 1.0}) {
            d.polygon({{32 + side * 3, 50}, {32 + side * 12, 42}, {32 + side * 12, 60}}, ink).detail();
            d.ellipse({32 + side * 5, 60}, 2, 3, lemon).detail();
        }
    }
    d.line_to({32, 10}, {32, 78}, 1.8, wood).detail();
    d.line_to({10, 44}, {54, 44}, 1.8, wood).detail();
    d.part();
    d.box(0, 80, 64, 90, lit(wood, 0.2), 2);
}

// What they burn for practice
void strawman(Drawing& d, const Moment&) {
    d.line_to({48, 160}, {48, 40}, 4, wood);
    d.line_to({10, 74}, {86, 74}, 4, wood);
    d.part();
    d.blob({{30, 130}, {26, 80}, {48, 66}, {70, 80}, {66, 130}, {48, 138}}, honey).depth(8);
    // Straw fans out from a point near each end of the crossbar: for x 6 it starts at 48 - 42 *
    // 0.8 = 14.4 and spreads to three heights.
    for (const double x : {6.0, 90.0})
        for (const double y : {64.0, 74.0, 84.0}) d.line_to({48 + (x - 48) * 0.8, 74}, {x, y}, 2, honey);
    d.part();
    monster_head(d, {48, 40}, 1.1);
}

// A wardrobe that was a tree until somebody needed torches
void trunk(Drawing& d, const Moment&) {
    // The outline must be off before the first shape. Box and grain run 2 past the top and bottom
    // of the 64 high picture, so their ends don't show there.
    d.outline = 0;
    d.box(0, -2, 64, 66, shaded(wood, 0.2)).detail();
    for (int i = 0; i < 5; ++i)
        d.line_to({8.0 + i * 12, -2}, {6.0 + i * 12 + scatter(i) * 6, 66}, 1.5, shaded(wood, 0.5)).detail();
    d.ellipse({38, 30}, 7, 10, shaded(wood, 0.5)).detail();
}

// The house

// Nobody wanted to buy the handrail. One runs up it, and slides down.
void banister(Drawing& d, const Moment& m) {
    const double cell = 32, length = m.width / cell;
    // Counts in cells, with x to the right and down measured from a slope that climbs one cell per
    // cell. For a width of 320, length is 10 and at(4.5, 2) is (144, 240). Everything below uses
    // it, so the rail follows any width at the same angle.
    const auto at = [&](double x, double down) { return Point{x * cell, (length - x + down) * cell}; };
    for (double x = 4.5; x < length; x += 1.5) {
        d.part();
        d.line_to(at(x, 2), at(x, 4.3), 5, cream);
        d.circle(at(x, 3.4), 9, cream);
    }
    d.part();
    // Drawn after the posts to hide their tops, which start at 2 inside a rail 3 deep. at(1, 3)
    // and at(0, 2) have the same height, so the foot of the rail is cut level.
    d.polygon({at(0, 0), at(length, 0), at(length, 3), at(1, 3), at(0, 2)}, wood, 2).depth(12);
    d.line_to(at(0.4, 0.5), at(length - 0.1, 0.5), 7, velvet).detail();
    for (double x = 1.5; x < length; x += 2) d.circle(at(x, 1.7), 9, brass).flat();
}

// The rest of the furniture, and the rope on which it leaves
void removal_crate(Drawing& d, const Moment& m) {
    // The rope's 144 is half of the table's width of 288, and the slings end 16 from either side.
    // These are fixed while the crate follows m.width, so a new width needs new numbers here. The
    // crate covers the slings' last stretch, from y 190 to 196.
    d.line_to({144, 0}, {144, 150}, 6, tan);
    for (const double x : {16.0, 272.0}) d.line_to({144, 110}, {x, 196}, 5, tan);
    d.part();
    const Shape& crate = d.box(0, 190, m.width, m.height, tan, 3).depth(10);
    for (double y = 190; y < m.height; y += 42) d.line_to({0, y}, {m.width, y}, 2, cocoa).detail().on(crate);
    for (const double x : {14.0, 274.0}) d.line_to({x, 190}, {x, m.height}, 13, cocoa).detail().on(crate);
    d.line_to({24, m.height - 10}, {264, 200}, 11, cocoa).detail().on(crate);
    d.part();
    d.box(104, 262, 190, 362, red, 5);
    d.box(112, 270, 182, 354, cream, 3).flat();
    d.polygon({{130, 284}, {164, 284}, {158, 314}, {136, 314}}, red, 3).detail();  // a glass: this side up
    d.line_to({147, 310}, {147, 338}, 3, red).detail();
    d.line_to({132, 340}, {162, 340}, 3, red).detail();
}

// Where stairs have been, wallpaper is as good as new.
void no_stairs(Drawing& d, const Moment&) {
    d.outline = 0;
    std::vector<Point> outline{{0, 448}};
    // Each pass adds the two ends of one tread, 32 wide and 32 higher than the last; the riser is
    // the edge between passes. The first tread lies on the bottom at y 448 and the last at 32. The
    // three points after the loop close the underside, so they have to run from the top back down.
    for (int i = 0; i < 14; ++i) {
        outline.push_back({i * 32.0, 448 - i * 32.0});
        outline.push_back({i * 32.0 + 32, 448 - i * 32.0});
    }
    outline.push_back({512, 32});
    outline.push_back({512, 104});
    outline.push_back({96, 448});
    d.polygon(outline, cream).detail().see_through(0.5);
    for (int i = 1; i < 14; i += 2) {
        d.line_to({i * 32.0 + 8, 440 - i * 32.0}, {i * 32.0 + 8, 380 - i * 32.0}, 3, cream)
            .detail()
            .see_through(0.5);
        d.circle({i * 32.0 + 8, 372 - i * 32.0}, 3, wood).detail();  // nails
    }
    d.part();
    d.outline = 2.2;
    // From here on coordinates count from the middle of the tilted sign, so whatever belongs to
    // the wall has to be drawn before this line.
    d.place = d.place.at({250, 250}).turned(-12);
    d.box(-54, -26, 54, 26, red, 5);
    d.box(-47, -19, 47, 19, cream, 3).flat();
    for (int i = 0; i < 4; ++i) d.box(-38 + i * 20, -11, -24 + i * 20, 11, red, 2).detail();
    for (const Point gap : {Point{-33, -5}, {-13, -2}, {27, -2}})
        d.box(gap.x, gap.y, gap.x + 5, gap.y + 5, cream).detail();
}

void chandelier(Drawing& d, const Moment& m) {
    for (int i = 0; i < 12; ++i) {
        // Twelve drops have eleven gaps, hence the 11: at a width of 384 they stand 32 apart, from
        // 16 to 368. The sine makes the middle ones about 7 longer than the outer two.
        const double x = 16 + i * (m.width - 32) / 11;
        d.line_to({x, 10}, {x, 20 + 7 * std::sin(i * pi / 11)}, 3, ice);
    }
    d.part();
    d.box(1, 1, m.width - 1, 11, brass, 5);
}

// Nobody stops for you.
void waltz(Drawing& d, const Moment& m) {
    // The origin is moved to the dancers' feet, so they tilt around the floor and their bodies
    // have negative y. A wave of 1 puts it at (71, 119) turned by 5, a wave of -1 at (57, 119)
    // turned by -5. Taking the absolute value lifts them on both sides of the swing.
    const double sway = m.wave() * 7, step = std::abs(m.wave()) * 5;
    d.place = d.place.at({64 + sway, 124 - step}).turned(m.wave() * 5);
    d.polygon({{-4, 0}, {-40, 0}, {-24, -52}, {-14, -52}}, velvet, 6).depth(8);
    d.circle({-18, -64}, 13, skin);
    d.blob({{-32, -62}, {-30, -80}, {-14, -82}, {-6, -70}, {-18, -72}}, honey).flat();
    d.part();
    d.box(4, -54, 26, -18, night, 6);
    for (const double x : {10.0, 20.0}) d.line_to({x, -18}, {x, -1}, 4, ink);
    d.circle({14, -68}, 13, skin);
    d.box(4, -98, 24, -78, ink, 2);
    d.line_to({0, -78}, {28, -78}, 2.5, ink);
    d.part();
    d.line_to({10, -44}, {-20, -40}, 4, night);
    d.line_to({-14, -46}, {38, -58}, 3.5, skin);
}

void guest_bed(Drawing& d, const Moment& m) {
    d.box(2, 20, 16, 94, wood, 5);
    d.box(178, 40, 190, 94, wood, 5);
    d.part();
    d.box(12, 56, 182, 84, linen, 6);
    d.part();
    d.ellipse({40, 48}, 24, 13, cream);
    d.circle({44, 38}, 15, skin);
    d.polygon({{30, 32}, {56, 26}, {84, 18 + m.wave() * 4}}, velvet, 3);
    d.line_to({38, 39}, {50, 39}, 1.5, ink).detail();
    d.part();
    // Only the two upper points of the blanket move, the second by half as much, so its ends stay
    // on the bed. At a wave of 1 they stand at y 28 and 41.
    const double breath = 6 * m.wave();
    d.blob({{60, 84}, {58, 50}, {100, 34 - breath}, {150, 44 - breath / 2}, {182, 56}, {182, 84}}, grape)
        .depth(8);
}

// In it lives the monster that they're looking for. It is afraid.
void closet(Drawing& d, const Moment& m) {
    // Six full shakes while beat grows by 1, ending where they began. Moving the place shakes the
    // closet and its tenant together.
    const double shiver = std::sin(m.beat * 12 * pi) * 1.5;
    d.place = d.place.at({shiver, 0});
    d.box(4, 8, 92, 138, wood, 5).depth(8);
    d.box(0, 2, 96, 14, lit(wood, 0.2), 4);
    for (const double x : {10.0, 80.0}) d.box(x, 136, x + 8, 144, wood, 2);
    d.part();
    d.box(12, 20, 44, 130, lit(wood, 0.12), 3).flat();
    d.box(54, 20, 86, 130, lit(wood, 0.12), 3).flat();
    d.box(44, 20, 54, 130, ink).detail();
    // The last two frames are the blink: the eyes become flat slits in the colour of the lids and
    // the pupils are left out. The eyes sit one above the other because the gap between the doors
    // is only 10 wide.
    const bool blinks = m.frame >= m.frames - 2;
    for (const double y : {62.0, 74.0})
        d.ellipse({49, y}, 4.5, blinks ? 0.8 : 4.5, blinks ? leaf : cream).detail();
    for (const double y : {62.0, 74.0})
        if (!blinks) d.circle({49 + m.wave() * 2, y}, 2, ink).detail();
    for (const double x : {40.0, 58.0}) d.circle({x, 80}, 3, brass).flat();
}

// They were at home.
void tenants(Drawing& d, const Moment& m) {
    // The part calls before and after keep a face apart from whatever the caller draws around it.
    // The pupils sit 1 above the middle of the eyes, so everyone looks up. Here the frame picks a
    // room, and any number above 4 ends in the last branch.
    const auto face = [&](Point at, Color hair) {
        d.part();
        d.circle(at, 15, skin);
        d.blob({at + Point{-16, -4}, at + Point{-10, -18}, at + Point{10, -18}, at + Point{16, -4},
                at + Point{0, -10}},
               hair)
            .flat();
        for (const double side : {-1.0, 1.0}) d.circle(at + Point{side * 5, 0}, 3, cream).detail();
        for (const double side : {-1.0, 1.0}) d.circle(at + Point{side * 5, -1}, 1.6, ink).detail();
        d.circle(at + Point{0, 8}, 3, brick).detail();
        d.part();
    };
    if (m.frame == 0) {  // a bath
        face({92, 72}, honey);
        d.blob({{40, 88}, {50, 140}, {128, 150}, {206, 140}, {216, 88}}, cream).depth(10);
        // The foam comes after face and tub, so it covers the bather's chin and the rim.
        for (int i = 0; i < 8; ++i) d.circle({66.0 + i * 18, 86 - scatter(i) * 8}, 13, ice).flat();
        d.line_to({198, 90}, {198, 50}, 4, brass);
        d.line_to({198, 50}, {180, 54}, 4, brass);
    } else if (m.frame == 1) {  // dinner, below the bath
        face({60, 76}, brick);
        face({196, 76}, smoke);
        d.box(24, 100, 232, 112, linen, 4);
        for (const double x : {44.0, 212.0}) d.line_to({x, 112}, {x, 158}, 5, wood);
        d.ellipse({128, 96}, 34, 8, smoke);
        d.blob({{104, 94}, {108, 72}, {148, 70}, {154, 94}}, rust).depth(6);
        // Line and triangle stand over the left diner's head as an umbrella, since the bath is
        // upstairs.
        d.line_to({60, 70}, {60, 20}, 2, ink);
        d.polygon({{14, 34}, {60, 8}, {106, 34}}, sea, 3);
    } else if (m.frame == 2) {  // television
        d.blob({{30, 158}, {26, 90}, {50, 76}, {60, 118}, {104, 118}, {108, 158}}, moss).depth(10);
        face({66, 84}, ink);
        d.box(166, 84, 236, 140, slate, 8).depth(6);
        d.box(174, 92, 222, 132, ice, 6).flat();
        monster_head(d, {198, 114}, 0.7);
        d.box(176, 140, 226, 158, wood, 2);
    } else if (m.frame == 3) {  // a trombone
        face({92, 70}, rust);
        d.box(76, 88, 108, 156, velvet, 6);
        d.line_to({104, 80}, {200, 80}, 3.5, brass);
        d.line_to({104, 92}, {184, 92}, 3.5, brass);
        d.polygon({{196, 76}, {230, 56}, {230, 104}, {196, 84}}, brass, 3);
    } else if (m.frame == 4) {  // a portrait of who comes through the ceiling
        d.line_to({150, 158}, {176, 50}, 4, wood);
        d.line_to({216, 158}, {190, 50}, 4, wood);
        d.box(146, 54, 222, 126, cream, 2);
        monster_head(d, {184, 92}, 1.2);
        face({84, 80}, night);
        d.box(68, 98, 100, 158, sky, 6);
        d.line_to({98, 108}, {144, 96}, 4, skin);
    } else {  // a chess game against a skeleton
        face({56, 84}, moss);
        d.box(40, 102, 72, 158, orange, 6);
        d.circle({200, 84}, 15, cream);
        for (const double x : {194.0, 206.0}) d.circle({x, 82}, 4, ink).detail();
        for (const double y : {106.0, 118.0, 130.0}) d.line_to({186, y}, {214, y}, 3, cream);
        d.line_to({200, 100}, {200, 150}, 3, cream);
        d.part();
        d.box(92, 112, 166, 122, wood, 2);
        d.line_to({128, 122}, {128, 158}, 6, wood);
        for (int i = 0; i < 5; ++i)
            d.line_to({100.0 + i * 14, 110}, {100.0 + i * 14, 102}, 3, i % 2 ? ink : cream);
    }
}

void fire_engine(Drawing& d, const Moment& m) {
    d.box(8, 70, 208, 130, red, 8).depth(10);
    d.polygon({{208, 130}, {208, 50}, {250, 50}, {278, 90}, {278, 130}}, red, 6).depth(8);
    d.part();
    d.polygon({{216, 58}, {246, 58}, {262, 88}, {216, 88}}, ice, 3).flat();
    // Only the sign of the wave counts, so the light jumps between two colours and doesn't fade.
    d.box(222, 38, 242, 50, m.wave() > 0 ? sky : sea, 4);
    d.box(16, 96, 200, 104, cream).detail();
    d.part();
    d.line_to({10, 58}, {190, 40}, 3, smoke);
    d.line_to({14, 70}, {194, 52}, 3, smoke);
    // Both rails rise 1 for every 10 across, so a rung 20 further on sits 2 higher. The first goes
    // from (20, 57) to (24, 69), exactly on the two rails.
    for (int i = 0; i < 9; ++i)
        d.line_to({20.0 + i * 20, 57 - i * 2.0}, {24.0 + i * 20, 69 - i * 2.0}, 2, smoke);
    d.part();
    for (const double x : {52.0, 232.0}) {
        d.circle({x, 134}, 24, ink);
        d.circle({x, 134}, 10, smoke).flat();
    }
}

void teddy(Drawing& d, const Moment&) {
    for (const double side : {-1.0, 1.0}) {
        d.circle({112 + side * 46, 34}, 26, cocoa).depth(6);
        d.ellipse({112 + side * 72, 152}, 24, 40, cocoa, side * 30).depth(6);
        d.ellipse({112 + side * 50, 226}, 36, 28, cocoa).depth(6);
    }
    d.part();
    d.ellipse({112, 170}, 66, 70, cocoa).depth(14);
    d.ellipse({112, 180}, 38, 42, tan).flat();
    d.part();
    d.ellipse({112, 70}, 62, 54, cocoa).depth(12);
    d.ellipse({112, 88}, 26, 20, tan).flat();
    d.ellipse({112, 78}, 9, 6, ink).detail();
    d.circle({88, 58}, 8, ink).detail();
    // Two crossed strokes stand in for the second eye, as far from the middle at x 112 as the
    // round one at 88.
    for (const double turn : {45.0, 135.0})
        d.line_to(Point{136, 58} - towards(turn) * 9, Point{136, 58} + towards(turn) * 9, 2.5, ink).detail();
    d.line_to({104, 98}, {122, 94}, 2, ink).detail();
    d.part();
    d.box(60, 196, 92, 226, velvet, 3).flat();  // mended
}

void rain(Drawing& d, const Moment&) {
    d.outline = 0;
    for (int i = 0; i < 9; ++i) {
        // Different second arguments keep x and y from following each other, which would line the
        // drops up on a diagonal. For scatter values from 0 to 1, the drops stay within x 122 and
        // y 124 of the 128 square.
        const Point from{scatter(i, 1) * 116, scatter(i, 2) * 100};
        d.line_to(from + Point{6, 0}, from + Point{0, 24}, 0.9, ice).detail().see_through(0.6);
    }
}

// Most functions draw with fixed coordinates that fit the size given here, so the two must change
// together. The banister and the chandelier have none and work from m.width.
const Table<Motif> pictures{
    {"spr_mansion_wanted", wanted, 64, 64},
    {"spr_mansion_window", window, 64, 96},
    {"spr_mansion_strawman", strawman, 96, 160},
    {"spr_mansion_trunk", trunk, 64, 64},
    {"spr_mansion_banister", banister},
    {"spr_mansion_crate", removal_crate, 288, 448},
    {"spr_mansion_nostairs", no_stairs, 512, 448},
    {"spr_mansion_chandelier", chandelier},
    {"spr_mansion_waltz", waltz, 128, 128},
    {"spr_mansion_bed", guest_bed, 192, 96},
    {"spr_mansion_closet", closet, 96, 144},
    {"spr_mansion_tenants", tenants, 256, 160},
    {"spr_mansion_engine", fire_engine, 288, 160},
    {"spr_mansion_teddy", teddy, 224, 256},
    {"spr_mansion_rain", rain, 128, 128},
};

}  // namespace

}  // namespace art
