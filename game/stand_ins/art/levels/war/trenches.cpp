/*
 * Paints the set pieces of a level in which cooks wage trench war. Each painter puts shapes into a
 * Drawing from back to front, in pixels with y growing downwards, so the order of its calls
 * decides what covers what. Movement comes from the Moment alone: its wave and beat shift points,
 * its frame picks a variant, and nothing is kept between calls. The table at the end ties each
 * sprite name to its painter and to the size its coordinates are written for.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// An army of cooks has dug itself in: flour for sand, soup kitchens, and pans on every head.
namespace art {

namespace {

constexpr Color sacking = rgb(216, 184, 138), khaki = rgb(122, 116, 78), gun = rgb(88, 92, 84);

// All offsets are scaled about the given point: at size 1 the sack reaches 22 to each side, 15 up
// and 9 down. It opens its own part, so callers need no part() between sacks.
void sack(Drawing& d, Point at, double size = 1) {
    d.part();
    d.blob({at + Point{-22, 0} * size, at + Point{-19, -12} * size, at + Point{0, -15} * size,
            at + Point{19, -12} * size, at + Point{22, 0} * size, at + Point{17, 9} * size,
            at + Point{-17, 9} * size},
           sacking)
        .depth(5);
    d.line_to(at + Point{-8, -4} * size, at + Point{8, -4} * size, 1.6, cocoa).detail();
}

void sacks(Drawing& d, const Moment&) {
    // Rows of four, three and two. A step of 40 is less than a sack's width of 44, and a row rises
    // 21 of its height of 24, so neighbours overlap; the shift of 20 per row puts each sack over a
    // joint.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 4 - row; ++i) sack(d, {24.0 + row * 20 + i * 40, 86.0 - row * 21});
}

void pan_helmet(Drawing& d, Point at, double tilt) {
    d.part();
    d.blob({at + Point{-18, 0}, at + Point{-15, -14}, at + Point{0, -19}, at + Point{15, -14},
            at + Point{18, 0}},
           gun)
        .depth(5);
    // The tilt moves only the far end of the handle; a positive one lowers it.
    d.line_to(at + Point{16, -2}, at + Point{38, -6 + tilt}, 3, bark);
}

void helmet_rack(Drawing& d, const Moment& m) {
    d.line_to({8, 4}, {184, 4}, 3, bark);
    for (int i = 0; i < 3; ++i) {
        d.line_to({34.0 + i * 56, 4}, {34.0 + i * 56, 24}, 1.5, cocoa);
        // The handle of one pan ends at x = 30 + 38 = 68, where the rim of the next begins (86 -
        // 18), so a longer handle needs a wider step than 56.
        pan_helmet(d, {30.0 + i * 56, 46}, m.wave() * 2);
    }
}

void field_gun(Drawing& d, const Moment&) {  // a pepper mill on wheels
    d.stroke({{70, 74}, {206, 22}}, {17, 11}, bark);
    d.part();
    d.stroke({{186, 29}, {214, 19}}, {14}, honey).flat();
    d.circle({222, 16}, 7, honey);
    d.part();
    d.stroke({{70, 78}, {14, 104}}, {5}, khaki);
    for (double x : {64.0, 104.0}) {
        d.part();
        d.circle({x, 86}, 25, cocoa).depth(5);
        d.circle({x, 86}, 17, sacking).flat();
        // Each line runs through the hub from rim to rim, so four of them, 45 degrees apart, give
        // eight spokes.
        for (int spoke = 0; spoke < 4; ++spoke)
            d.line_to(Point{x, 86} + towards(spoke * 45) * 17, Point{x, 86} - towards(spoke * 45) * 17, 2,
                      bark)
                .detail();
    }
}

void soup_kitchen(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        // Three puffs a third of a cycle apart climb from y = 50 to 8 while they shrink from
        // radius 9 to 4, then start again. At beat 0.5 the second has rise 0.83 and stands at y =
        // 15. The beat must not be negative, since fmod keeps its sign and the puffs would sink.
        const double rise = std::fmod(m.beat + i / 3.0, 1.0);
        d.circle({80.0 + i * 22 + m.wave() * 4, 50 - rise * 42}, 9 - rise * 5, smoke).flat();
    }
    d.part();
    d.blob({{38, 62}, {164, 62}, {170, 104}, {146, 130}, {56, 130}, {32, 104}}, gun).depth(10);
    d.part();
    d.ellipse({101, 62}, 66, 12, slate);
    d.ellipse({101, 62}, 56, 8, orange).flat();
    d.part();
    d.stroke({{128, 60}, {186, 14}}, {4}, bark);
    d.part();
    for (double x : {48.0, 154.0}) d.line_to({x, 124}, {x, 158}, 4, bark);
    for (double x : {76.0, 100.0, 124.0})
        d.polygon({{x - 12, 158}, {x, 132 + m.wave() * 3}, {x + 12, 158}}, orange, 3).flat();
}

void searchlight(Drawing& d, const Moment&) {
    // The beam is 21 faint layers that all start at the lamp and share nearly the same two edges;
    // each reaches 14 further than the last. Near the lamp all of them add up, at 380 only one is
    // left. The limit keeps the beam inside the width of 384.
    for (double reach = 100; reach <= 380; reach += 14)  // it fades with the distance
        d.polygon({{66, 40}, {reach, 48.3 - reach / 8}, {reach, 57 + reach / 13.2}, {70, 62}},
                  lit(honey, 0.5))
            .see_through(0.12)
            .detail();
    d.part();
    d.line_to({40, 56}, {20, 126}, 4, khaki);
    d.line_to({40, 56}, {62, 126}, 4, khaki);
    d.part();
    d.box(18, 30, 62, 72, gun, 8).depth(7);
    d.part();
    d.ellipse({64, 51}, 9, 23, lemon);
}

void mess_tent(Drawing& d, const Moment&) {
    d.polygon({{8, 158}, {56, 24}, {264, 24}, {312, 158}}, khaki, 4).depth(14);
    d.part();
    d.polygon({{126, 158}, {160, 52}, {194, 158}}, bark, 2).flat();
    d.part();
    for (double x : {92.0, 228.0}) {  // crossed cutlery
        d.line_to({x - 15, 72}, {x + 15, 112}, 4, cream).detail();
        d.line_to({x + 15, 72}, {x - 15, 112}, 4, cream).detail();
    }
    d.part();
    d.line_to({160, 24}, {160, 2}, 2.5, bark);
    d.polygon({{160, 2}, {190, 9}, {160, 16}}, red, 1);
}

void mill_wheel(Drawing& d, const Moment& m) {
    const Point hub{112, 112};
    d.circle(hub, 106, cocoa).depth(9);
    d.circle(hub, 88, sacking).flat();
    d.part();
    for (int i = 0; i < 8; ++i) {
        // One beat turns the wheel by 45 degrees, the distance between two spokes, so after every
        // whole beat the picture is the same again and the animation loops without a jump.
        const Point out = towards(i * 45 + m.beat * 45);
        d.line_to(hub, hub + out * 94, 6, bark);
        d.circle(hub + out * 97, 8, honey).flat();
    }
    d.part();
    d.circle(hub, 22, gun).depth(5);
}

void airship(Drawing& d, const Moment& m) {  // a sausage, of course
    // Every y below has this added, or the cabin and the fin would come loose from the hull.
    const double bob = m.wave() * 3;
    d.stroke(curve({{34, 62 + bob}, {110, 40 + bob}, {220, 40 + bob}, {284, 58 + bob}}), {32, 32}, rust)
        .depth(14);
    for (double x : {96.0, 150.0, 204.0, 258.0})
        d.line_to({x, 22 + bob}, {x - 14, 48 + bob}, 3, brick).detail();
    d.part();
    d.box(130, 84 + bob, 212, 108 + bob, bark, 6);
    for (double x : {142.0, 164.0, 186.0}) d.box(x, 90 + bob, x + 13, 100 + bob, lemon, 2).flat();
    d.part();
    d.polygon({{20, 62 + bob}, {0, 34 + bob}, {6, 92 + bob}}, khaki, 3);
}

// As long as three streets; players run along its back, 64 pixels down. Only the first has a hatch and a
// cabin.
void back_of_ship(Drawing& d, const Moment& m) {
    // The frame indexes this array unchecked, so it must be 0, 1 or 2.
    constexpr std::string_view names[] = {"FIRST CLASS", "SECOND CLASS", "HAND LUGGAGE"};
    // In frame 2 the back drops by 32 between x = 772 and 883. In the others the same corners lie
    // on the straight line at 64, so one outline serves all three.
    const double pit = m.frame == 2 ? 96 : 64;  // spikes lie in the luggage
    const Shape& skin = d.polygon({{0, 160},
                                   {6, 64},
                                   {772, 64},
                                   {772, pit},
                                   {883, pit},
                                   {883, 64},
                                   {1594, 64},
                                   {1600, 160},
                                   {1540, 234},
                                   {60, 234}},
                                  rust, 3)
                            .depth(30);
    // The seams start at 60 and end at 240, beyond the hull on both sides, and rely on on(skin) to
    // hold them to it. Here skin is the hull, not the colour of that name.
    for (double x = 150; x < 1600; x += 118)
        d.stroke(curve({{x, 60}, {x - 26, 144}, {x - 12, 240}}), {7, 10, 7}, brick).detail().on(skin);
    paint_centred(d, names[m.frame], {800, 126}, 56, cream);
    if (m.frame > 0) return;
    d.part();
    d.box(704, 0, 768, 70, khaki, 8).depth(8);
    d.box(696, 14, 776, 26, gun, 4).flat();
    d.part();
    for (double x : {1050.0, 1190.0}) d.line_to({x, 230}, {x, 290}, 5, khaki);
    d.box(1024, 288, 1216, 384, bark, 14).depth(10);
    for (double x : {1044.0, 1102.0, 1160.0}) d.box(x, 306, x + 36, 334, lemon, 5).flat();
}

// The enemy's general, as his cook sees him
void marzipan_general(Drawing& d, const Moment&) {
    d.blob({{34, 250}, {40, 150}, {120, 150}, {126, 250}}, rose).depth(14);
    for (double y : {176.0, 200.0, 224.0}) d.circle({80, y}, 5, lemon).detail();
    for (double side : {-1.0, 1.0}) {
        d.stroke(curve({{80 + side * 44, 170}, {80 + side * 66, 196}, {80 + side * 40, 214}}), {13, 11, 9},
                 rose);
        d.box(80 + side * 40 - 18, 148, 80 + side * 40 + 18, 160, lemon, 4);
    }
    d.part();
    d.circle({80, 106}, 40, lit(rose, 0.5)).depth(10);
    for (double side : {-1.0, 1.0}) {
        d.circle({80 + side * 14, 98}, 4, ink).detail();
        d.stroke(curve({{80, 118}, {80 + side * 20, 114}, {80 + side * 34, 124}}), {5, 4, 1}, bark).detail();
    }
    d.part();
    d.blob({{26, 82}, {40, 44}, {80, 26}, {120, 44}, {134, 82}, {80, 70}}, ink);
    d.circle({80, 52}, 8, red);
    d.line_to({80, 30}, {92, 6}, 5, cream);
}

void icing(Drawing& d, const Moment& m) {  // it has run down the tiers; the edge above is what one runs on
    // The band runs 4 pixels past both sides of the 128 wide picture, so no end of it shows where
    // two pictures meet.
    d.box(-4, 4, 132, 30, cream).detail();
    for (int i = 0; i < 5; ++i) {
        const double x = 12 + i * 26.0;
        d.line_to({x, 20}, {x, 44 + 34 * scatter(i, m.frame)}, 11, cream).detail();
    }
}

void cream_layer(Drawing& d, const Moment&) {
    // The first and last puffs are centred on the left and right edges, at 0 and 128, so pictures
    // set side by side complete each other's halves.
    for (int i = 0; i < 5; ++i) d.ellipse({i * 32.0, 16}, 19, 10, lit(rose, 0.4)).detail();
}

void candle(Drawing& d, const Moment& m) {
    d.box(20, 50, 44, 158, cream, 4).depth(5);
    for (double y = 66; y < 150; y += 26) d.line_to({20, y + 12}, {44, y}, 3, red).detail();
    d.part();
    d.blob({{32, 8 + m.wave() * 4}, {42, 32}, {32, 46}, {22, 32}}, honey);
    d.circle({32, 36}, 5, cream).detail();
}

void lattice(Drawing& d, const Moment&) {
    // Posts and diagonals touch the top and bottom edges at x = 6 and 90, so stacked pieces join
    // into one mast.
    for (double x : {6.0, 90.0}) d.line_to({x, 0}, {x, 96}, 4, gun);
    d.line_to({6, 0}, {90, 96}, 2.5, gun);
    d.line_to({90, 0}, {6, 96}, 2.5, gun);
}

void bread_oven(Drawing& d, const Moment& m) {
    d.blob({{8, 190}, {8, 70}, {60, 14}, {196, 14}, {248, 70}, {248, 190}}, brick).depth(14);
    d.part();
    d.blob({{56, 176}, {58, 106}, {96, 70}, {160, 70}, {198, 106}, {200, 176}}, ink);
    for (int i = 0; i < 5; ++i) {
        // Odd and even flames follow different waves, so they do not all leap at once.
        const double x = 74.0 + i * 27, high = 34 + 9 * m.wave(i % 2 ? 3 : 2);
        d.polygon({{x - 15, 176}, {x, 176 - high}, {x + 15, 176}}, i % 2 ? orange : honey, 4).flat();
    }
    d.part();
    d.ellipse({128, 170}, 44, 13, tan).depth(4);
}

void poster(Drawing& d, const Moment&) {  // the cook points at you
    d.box(2, 2, 94, 126, sacking, 2);
    d.part();
    d.circle({48, 56}, 22, skin);
    d.part();
    d.blob({{24, 40}, {22, 18}, {40, 10}, {58, 10}, {74, 18}, {72, 40}}, cream).depth(4);
    d.stroke(curve({{30, 64}, {40, 60}, {48, 64}, {56, 60}, {66, 64}}), {4}, ink);
    d.part();
    d.stroke({{48, 112}, {48, 92}}, {9, 5}, skin);
    d.circle({40, 52}, 2.5, ink).detail();
    d.circle({57, 52}, 2.5, ink).detail();
}

// A new picture needs its painter and a row here: sprite name, function, width and height.
const Table<Motif> pictures{{"front_sacks", sacks, 192, 96},
                            {"front_helmetrack", helmet_rack, 192, 64},
                            {"front_peppergun", field_gun, 236, 112},
                            {"front_soupkitchen", soup_kitchen, 200, 160},
                            {"front_searchlight", searchlight, 384, 128},
                            {"front_messtent", mess_tent, 320, 160},
                            {"front_millwheel", mill_wheel, 224, 224},
                            {"front_airship", airship, 320, 112},
                            {"front_lattice", lattice, 96, 96},
                            {"front_breadoven", bread_oven, 256, 192},
                            {"front_recruitingposter", poster, 96, 128},
                            {"front_backofship", back_of_ship, 1600, 384},
                            {"front_marzipan", marzipan_general, 160, 256},
                            {"front_candle", candle, 64, 160},
                            {"front_icing", icing, 128, 96},
                            {"front_cream", cream_layer, 128, 32}};

}  // namespace

}  // namespace art
