/*
 * Paints the large things one runs over, a boot, a foot, a tank and a submarine, and the smaller
 * figures and sandbags that go with them. The large ones pass their walkable outlines to footing()
 * and add flat details over them, in cells of the room. The sergeant is one figure in picture
 * units, shared by four pictures that differ in their words, their size and the way he faces. What
 * moves is driven by the wave of the moment, mostly eyes and mouths.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Machines of a war over dinner, each as long as two screens: one runs over them. They are painted at half
// their size.
namespace art {

namespace {

using half::at, half::cell, half::InRoom;
constexpr Color leather = rgb(126, 78, 48), steel_green = rgb(104, 116, 74), hull = rgb(88, 104, 128);

// The recruits have to go over it every morning.
void boot(Drawing& d, const Moment&) {
    // with a pit for spikes
    footing(d,
            {at(1, 14.8), at(3, 13.9), at(7, 10), at(11, 10), at(11, 11), at(14, 11), at(14, 10), at(16, 10),
             at(25, 1), at(29, 1), at(29, 13), at(39, 13), at(39, 1), at(44, 1), at(44, 15), at(1, 15)},
            leather, 3)
        .depth(14);
    d.part();
    // The outline drops to row 13 between columns 29 and 39, where the leg goes in. This darker
    // patch fills that gap, so one sees the inside of the shaft there and not the background.
    d.polygon({at(29, 1), at(39, 1), at(39, 13), at(29, 13)}, shaded(leather, 0.55)).flat();
    d.part();
    for (int i = 0; i < 5; ++i) {  // laces
        // Column and row add up to 26.5 for every lace, and to 26 along the instep from (16, 10)
        // to (25, 1). So the laces keep to the slope, half a cell inside the leather.
        const double x = 17.6 + i * 1.7, y = 8.9 - i * 1.7;
        d.line_to(at(x, y), at(x + 2.2, y + 2), 3, cream).flat();
        d.line_to(at(x + 1.3, y - 0.4), at(x + 1, y + 2.6), 3, cream).flat();
    }
    d.part();
    d.box(1, 14 * cell, 44 * cell, 15.9 * cell, ink, 5);
    d.line_to(at(4.4, 13), at(14, 13), 2.5, lit(leather)).detail();
    d.part();
    d.box(24 * cell, 2.2 * cell, 28 * cell, 4.4 * cell, brick, 3).flat();
    paint_centred(d, "BOOT", at(25.1, 7.8), 26, cream);
    paint_centred(d, "CAMP", at(25.1, 10.3), 26, cream);
}

// What it makes of recruits. One runs up his instep and off his helmet.
void foot_soldier(Drawing& d, const Moment& m) {
    constexpr InRoom in{156, 25};
    d.blob(in({{161.6, 33.6}, {162.6, 33}, {172, 28.4}, {177, 28.4}, {177.4, 33}, {176, 34.3}, {162, 34.3}}),
           skin)
        .depth(12);
    // From the smallest toe to the big one, so that each overlaps the one painted before it and
    // the big toe lies in front.
    for (int toe = 4; toe >= 0; --toe) {
        const double size = toe ? 13.5 - toe : 18;
        // The radius is in picture units and has to be turned into cells before it is taken off
        // the row. Thus toes of any size rest on row 34.3: the big one, 18 units at 16 a cell, has
        // its centre at about 33.2.
        const Point middle = in(161.7 + 1.3 * toe, 34.3 - size / half::cell);
        d.part();
        d.circle(middle, size, skin).depth(5);
        d.ellipse(middle - Point{size * 0.45, size * 0.3}, size * 0.32, size * 0.4, cream).detail();
    }
    d.part();
    for (const double x : {170.0, 172.8}) {
        d.circle(in(x, 31.2), 12, cream).flat();
        d.circle(in(x - 0.2 + 0.1 * m.wave(), 31.3), 5, ink).detail();
    }
    d.ellipse(in(171.2, 32.9), 12, 4 + 4 * std::abs(m.wave()), brick).detail();
    d.part();
    footing(d, in({{167.8, 30.6}, {173, 28}, {177, 28}, {177.6, 30.6}}), steel_green, 4).depth(7);
    paint_speech(d, "FOOT SOLDIER, SIR!", in(157.4, 25.8), 10, in(167, 30.4));
}

// Whoever turns back at its muzzle is loaded, and fired.
void tank(Drawing& d, const Moment&) {
    constexpr InRoom in{22, 12};
    footing(d, in({{22, 30}, {27, 25}, {77, 25}, {82, 30}, {79, 31}, {25, 31}}), steel_green, 2).depth(12);
    d.part();
    // The first point comes again at the end to close the track. The vector must hold as many
    // widths as there are points, seven here.
    d.stroke({in(25.4, 29.2), in(28.4, 26.6), in(75.6, 26.6), in(78.6, 29.2), in(76, 30.4), in(28, 30.4),
              in(25.4, 29.2)},
             std::vector<double>(7, 9), ink)
        .flat();
    for (int i = 0; i < 9; ++i) {
        d.circle(in(29.5 + i * 5.6, 28.7), 24, slate).depth(5);
        d.circle(in(29.5 + i * 5.6, 28.7), 8, steel_green).flat();
    }
    d.part();
    footing(d, in({{36, 25}, {46, 15}, {71, 15}, {71, 25}}), lit(steel_green, 0.12), 3).depth(10);
    d.circle(in(52, 20), 40, cream).flat();  // the enemy's sign: a fork
    for (const double x : {-1.0, 0.0, 1.0}) d.line_to(in(52 + x, 18.2), in(52 + x, 20), 5, red).detail();
    d.line_to(in(52, 20), in(52, 22), 6, red).detail();
    d.part();
    in.box(d, 66, 13, 69, 15.4, shaded(steel_green, 0.15), 6).depth(6);
    d.part();
    // The dark bore goes in first with its writing. The roof and the floor of the barrel are laid
    // over its upper and lower edges, and leave rows 16 to 19 open to run through.
    in.box(d, 69, 15.6, 93, 19.4, rgb(44, 44, 52), 0).flat();
    paint_text(d, "RETURN TO SENDER", in(74.6, 16.9), 19, rgb(150, 146, 112));
    d.part();
    in.box(d, 60, 15, 93, 16, steel_green, 2).depth(6);
    // The floor goes on to column 115 while the roof ends at 93, so the last 22 cells are open to
    // the sky, up to the upright piece at the end.
    in.box(d, 62, 19, 115, 21, steel_green, 2).depth(9);
    in.box(d, 90, 18.98, 93, 21.4, shaded(steel_green, 0.3), 3).depth(5);
    in.box(d, 112, 16, 115, 21.4, shaded(steel_green, 0.3), 3).depth(5);
    d.line_to(in(72, 20), in(88, 20), 2, lit(steel_green, 0.5)).detail();
}

void submarine(Drawing& d, const Moment& m) {
    footing(d, {at(0, 13), at(6, 10), at(68, 10), at(74, 13), at(74, 15), at(0, 15)}, hull, 5).depth(14);
    d.part();
    for (int i = 0; i < 9; ++i) {
        d.circle(at(9 + i * 7, 12.6), 14, honey).depth(3);
        // Portholes 0, 3 and 6 are dark, the others lit.
        d.circle(at(9 + i * 7, 12.6), 9, i % 3 ? lemon : ink).flat();
    }
    d.part();
    footing(d, {at(28, 10), at(30, 9), at(30, 6), at(42, 6), at(42, 9), at(44, 10)}, hull, 2).depth(10);
    d.box(33 * cell, 7 * cell, 39 * cell, 8.6 * cell, brick, 3).flat();
    d.part();
    d.line_to(at(36, 6), at(36, 2), 9, steel);  // it has seen who runs there
    footing(d, {at(35, 0.5), at(39, 0.5), at(39, 2.8), at(35, 2.8)}, steel, 6);
    d.circle(at(38.6, 1.6), 15, cream).flat();
    d.circle(at(38.6 + 0.35 * m.wave(), 1.6), 6.5, ink).detail();
}

// The sacks are 29 units wide and set 30 apart, which leaves a thin gap. The middle row is moved
// 12 to the left, and six sacks still reach past the picture's 144 units: its last one ends at
// 165.
void sand_bar(Drawing& d, const Moment&) {  // one slides under it
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i)
            d.box(i * 30.0 - row % 2 * 12 - 2, row * 16.0, i * 30.0 - row % 2 * 12 + 27, row * 16.0 + 16, tan,
                  7)
                .depth(4);
}

// He stands where one is to shoot and be thrown back, and points there.
void sergeant_himself(Drawing& d, const Moment& m) {
    const double shout = std::abs(m.wave());
    d.stroke({{150, 132}, {150, 156}}, {11, 9}, bark);
    d.stroke({{166, 132}, {166, 156}}, {11, 9}, bark);
    d.part();
    d.blob({{142, 98}, {174, 98}, {180, 136}, {138, 136}}, steel_green).depth(8);
    d.box(138, 124, 180, 130, leather, 2).flat();
    d.part();
    // The end of the sleeve and the hand below both rise by 4 * shout. Change one and the other
    // has to follow, or the hand comes off.
    d.stroke(curve({{148, 106}, {130, 112}, {112, 100 - 4 * shout}}), {12, 10, 9}, steel_green).depth(4);
    d.circle({108, 98 - 4 * shout}, 7, skin);
    d.part();
    d.circle({158, 82}, 21, skin).depth(7);
    d.circle({146, 76}, 5, cream).flat();
    d.circle({145, 76}, 2.4, ink).detail();
    d.ellipse({143, 92}, 5, 3 + 5 * shout, brick).detail();
    d.ellipse({144, 86}, 12, 4, bark).flat();
    d.part();
    d.polygon({{132, 68}, {184, 68}, {176, 52}, {144, 52}}, steel_green, 5).depth(5);
}

void sergeant(Drawing& d, const Moment& m) {
    sergeant_himself(d, m);
    paint_speech(d, "ABOUT TURN!", {4, 4}, 20, {134, 90});
}

void gunner(Drawing& d, const Moment& m) {
    sergeant_himself(d, m);
    paint_speech(d, "IT'S JAMMED.", {4, 4}, 20, {134, 90});
}

void sergeant_explains(Drawing& d, const Moment& m) {
    sergeant_himself(d, m);
    paint_speech(d, "SHOOT AND TURN BACK!", {4, 8}, 16, {134, 90});
}

// The words come before to_the_left, so that they stay readable while the figure after it is
// turned round. The speech points at 122, which is 134 mirrored in a picture 256 wide; with
// another width in the table it would miss his mouth.
void sergeant_to_the_right(Drawing& d, const Moment& m) {
    paint_speech(d, "ABOUT TURN!", {36, 4}, 20, {122, 90});
    to_the_left(d, m);
    sergeant_himself(d, m);
}

void little_tank_calls(Drawing& d, const Moment& m) {
    // The tail of the speech points just above the lower edge, at (38.4, 78) for 128 by 80.
    paint_speech(d, "MUM!", {2, 2}, 24, {m.width * 0.3, m.height - 2});
}

const Table<Motif> pictures{
    {"front_mum", little_tank_calls, 128, 80},
    {"front_sandbar", sand_bar, 144, 48},
    {"front_bootcamp", boot, 720, 256},
    {"front_footsoldier", foot_soldier, 352, 160},
    {"front_heavytank", tank, 1504, 320},
    {"front_submarine", submarine, 1184, 256},
    {"front_sergeant", sergeant, 256, 160},
    {"front_gunner", gunner, 256, 160},
    {"front_sergeantexplains", sergeant_explains, 320, 160},
    {"front_sergeantright", sergeant_to_the_right, 256, 160},
};

}  // namespace

}  // namespace art
