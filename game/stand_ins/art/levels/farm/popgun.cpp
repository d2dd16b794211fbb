// Somebody has brought his gun. It is a toy, and it shoots whoever runs into it.

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a toy gun, the cork and the flag that go with it, and the stall with the prizes, four
// sprites in all. popgun works through the parts of the gun on one drawing, where order matters:
// barrel lays down the bore before the walls that frame it, and drum covers the ends of its
// neighbours. Gun and stall each have an origin of their own, room and stand, while cork and bang
// are painted straight in the units of their pictures. Only eyes, the duck's head and the flag
// move, all by the wave.
constexpr half::InRoom room{18, 18}, stand{172, 20};
constexpr Color shell = mix(sea, sky, 0.35), trim = mix(honey, orange, 0.15), grip = mix(red, orange, 0.1),
                bore = mix(night, ink, 0.3);

void star(Drawing& d, Point middle, double size, Color color) {
    std::vector<Point> points;
    // Ten points, 36 degrees apart, the even ones at full size and the odd ones at 0.45 of it,
    // make a star with five tips. For size 58 the notches are 26.1 from the middle.
    for (int i = 0; i < 10; ++i)
        points.push_back(middle + towards(180 + i * 36) * (i % 2 ? size * 0.45 : size));
    d.polygon(points, color, 1).flat();
}

void butt(Drawing& d) {
    d.polygon(room({{18, 52}, {44, 26}, {56, 26}, {62, 34}, {52, 52}}), grip, 3).depth(16);
    // i climbs along the slant of the grip and j goes across it, four dots to a row. The last dot
    // is at 26 + 18.4 + 5.1 = 49.5 and 48.6 - 16.8 + 3 = 34.8.
    for (int i = 0; i < 9; ++i)  // so that it doesn't slip
        for (int j = 0; j < 4; ++j)
            d.circle(room(26 + i * 2.3 + j * 1.7, 48.6 - i * 2.1 + j * 1), 4, shaded(grip, 0.2)).detail();
    d.part();
    room.box(d, 44, 20, 48, 27, trim, 8).depth(8);
    for (double y = 21; y < 25; y += 0.9) d.line_to(room(44.6, y), room(47.4, y), 1.6, shaded(trim)).detail();
}

void barrel(Drawing& d) {
    room.box(d, 80, 26, 161, 37, shell, 4).flat();
    d.part();
    // The bore takes up 28 to 34. The wall below, painted later, begins at 34 and the one above
    // ends at 28, so whoever changes one of these numbers has to change its partner too.
    room.box(d, 72, 28, 160.4, 34, bore, 1).flat();
    for (double x = 86; x < 158; x += 7)  // it is rifled, and very proud of that
        d.stroke(curve({room(x, 28.2), room(x + 2, 31), room(x + 1, 33.8)}), {2}, lit(bore, 0.14)).detail();
    d.part();  // a dart that has missed: it sticks to the top
    // It hangs from the ceiling at 28, and its lower end is at 33, which leaves one unit above the
    // floor.
    d.polygon(room({{138, 28}, {142, 28}, {141.6, 30}, {140.8, 30.6}, {139.2, 30.6}, {138.4, 30}}), red, 4)
        .depth(6);
    room.box(d, 138.2, 30.4, 141.8, 33, trim, 6).depth(6);
    d.line_to(room(138.8, 31.6), room(141.2, 31.6), 2, shaded(trim)).detail();
    d.part();
    d.polygon(room({{80, 34}, {160, 34}, {160, 37}, {88, 37}, {88, 46}, {80, 46}}), shell, 3).depth(8);
    d.part();
    room.box(d, 56, 26, 160, 28, shell, 2).flat();
    room.box(d, 88, 34.8, 158, 35.6, trim, 2).flat();
    d.part();
    room.box(d, 157.4, 25.8, 161, 28.2, red, 4).depth(3);
    room.box(d, 157.4, 33.8, 161, 37.2, red, 4).depth(3);
    room.box(d, 154, 23, 157, 26, red, 6).depth(5);
    d.part();  // somebody has tried to clean it
    // This one stands on the floor at 34. Its bristles end at 30.6, which leaves 2.6 units below
    // the ceiling.
    room.box(d, 117, 31, 119, 34, rose, 10).depth(5);
    for (double x = 117.2; x < 119; x += 0.5) d.line_to(room(x, 30.6), room(x, 32), 1.6, lit(rose)).detail();
    d.part();  // one slides below it
    // The dark opening goes first, then the guard round it, then the trigger; painted later, the
    // opening would cover the trigger.
    room.box(d, 100, 37, 107, 51, shaded(shell, 0.35), 6).flat();
    d.part();
    d.stroke(curve({room(98, 37), room(97.4, 46), room(101, 50.4), room(106, 50.4), room(109, 46),
                    room(108.6, 37)}),
             {9}, trim)
        .depth(4);
    d.part();
    d.polygon(room({{100, 37}, {107, 37}, {106, 46}, {103.4, 51}, {101, 51}, {102.6, 45}}), red, 6).depth(7);
}

// One slides through it, and is looked at.
void scope(Drawing& d, const Moment& m) {
    d.part();
    for (const double x : {113.6, 118.4}) room.box(d, x, 25, x + 2, 26, slate, 1).flat();
    d.part();
    room.box(d, 111.6, 20, 122.4, 25, shaded(shell, 0.25), 3).depth(11);
    room.box(d, 115.4, 18.4, 118.6, 20.4, trim, 5).depth(4);
    for (double x = 115.8; x < 118.4; x += 0.6)
        d.line_to(room(x, 18.8), room(x, 20), 1.2, shaded(trim)).detail();
    for (const double x : {110.0, 121.6}) {  // its rims, which nobody climbs
        d.part();
        room.box(d, x, 18, x + 2.4, 20.2, trim, 5).depth(5);
    }
    d.part();
    const Point eye = room(117, 22.6);
    d.ellipse(eye, 52, 30, cream).flat();
    // The pupil goes a little farther than the iris, 18 against 16, so the eye seems to turn and
    // not just to slide.
    d.circle(eye + Point{16 * m.wave(), 0}, 21, leaf).detail();
    d.circle(eye + Point{18 * m.wave(), 0}, 10, ink).detail();
    // A blink: in frame 0 a lid in the colour of the tube lies over the whole eye. It has to come
    // after iris and pupil, or they would show through the closed eye.
    if (m.frame == 0) d.ellipse(eye, 52, 30, shaded(shell, 0.25)).flat();
}

void drum(Drawing& d, const Moment& m) {
    room.box(d, 52, 26, 72, 52, shell, 3).depth(12);
    d.part();
    room.box(d, 66, 23, 86, 27.4, trim, 8).depth(6);
    for (double x = 68; x < 85; x += 4) room.box(d, x, 23.6, x + 1.6, 26.8, shaded(trim, 0.3), 4).flat();
    d.part();
    star(d, room(62, 39), 58, trim);
    paint_eyes(d, room(62, 38.4), 26, 11, {m.wave(), 0});
    d.stroke(curve({room(60.6, 40.6), room(62, 41.6), room(63.4, 40.6)}), {3}, ink).detail();
    // Each y gives a step from y - 1 to y - 0.4, so the first is at 36 to 36.6, and they are 3
    // apart. They begin at 71.8, just inside the drum's side at 72, so that no gap shows.
    for (const double y : {37.0, 40.0, 43.0, 46.0, 49.0}) {  // steps, for whoever can't run up
        d.part();
        room.box(d, 71.8, y - 1, 74, y - 0.4, trim, 2).depth(3);
    }
    d.part();
    room.box(d, 77, 34, 80.4, 34.6, trim, 2).depth(3);
}

void duck(Drawing& d, const Moment& m) {
    d.part();
    room.box(d, 134, 49, 138, 52, lemon, 6).depth(8);
    d.part();
    d.circle(room(134.8, 48.6 + 0.1 * m.wave()), 13, lemon).depth(4);
    d.polygon(room({{133.8, 48.4}, {132.6, 48.9}, {133.8, 49.2}}), orange, 1).flat();
    d.circle(room(134.5, 48.4), 2.4, ink).detail();
    d.circle(room(136.4, 50.6), 12, cream).flat();
    d.circle(room(136.4, 50.6), 6, red).flat();
}

void popgun(Drawing& d, const Moment& m) {
    d.outline = 2;
    butt(d);
    d.part();
    barrel(d);
    d.part();
    scope(d, m);
    // Later than butt and barrel, because it overlaps both: the butt reaches to 62 and the drum
    // begins at 52, and its upper part goes on to 86, over the barrel that starts at 80.
    drum(d, m);
    duck(d, m);
}

// What else is in it
void cork(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, mix(tan, honey, 0.3), 6).depth(6);
    // The grain is spread over 8 to 54 both ways, whatever size the cork has.
    for (int i = 0; i < 9; ++i)
        d.ellipse({8 + 46 * scatter(i), 8 + 46 * scatter(i, 3)}, 4, 2.4, shaded(tan)).detail();
}

// What has come out of it
void bang(Drawing& d, const Moment& m) {
    const double sway = 4 * m.wave();
    d.outline = 2;
    d.line_to({0, 14}, {m.width - 10, 14}, 3, cocoa);
    d.part();
    // The upper corners stay by the stick and the lower ones swing sideways by the whole sway. In
    // the middle the upper edge goes down by half of it while the lower one goes up, so the cloth
    // billows.
    d.blob({{16, 16},
            {70, 17 + sway / 2},
            {m.width - 12, 15},
            {m.width - 10 + sway, 84},
            {70, 80 - sway},
            {14 + sway, 85}},
           cream)
        .depth(5);
    paint_text(d, "BANG", {26, 34}, 30, red);
}

// The first prize. It has been hanging there for years, and looks at whoever runs by below.
void plush_cow(Drawing& d) {
    const Color plush = mix(rose, cream, 0.45);
    for (const double x : {174.6, 177.2}) {
        d.part();
        stand.box(d, x, 43.6, x + 1.2, 44, plush, 8).depth(4);
    }
    d.part();
    const Shape& belly = stand.box(d, 174, 43, 179, 46, plush, 5).depth(9);
    // The patch goes on to 179.4, past the belly's edge at 179, hence on(belly).
    d.blob(stand({{176.6, 43}, {179.4, 43}, {179, 45.4}, {177, 45}}), grape).on(belly).detail();
    d.part();
    stand.box(d, 174, 44.6, 179, 48, plush, 6).depth(8);
    d.part();
    stand.box(d, 175, 44.2, 178, 45.8, mix(rose, red, 0.2), 9).depth(4);
    for (const double x : {175.6, 177.4}) {
        d.circle(stand(x, 46.8), 7, cream).flat();
        d.circle(stand(x, 46.8), 3, ink).detail();
    }
}

void prizes(Drawing& d, const Moment&) {
    d.outline = 2;
    // The cow goes first, since the stall painted next reaches down to 44 and covers her upper
    // end, which starts at 43. So she seems to hang out from under it.
    plush_cow(d);
    d.part();
    stand.box(d, 172, 26, 200, 44, mix(tan, cocoa, 0.35), 2).depth(10);
    for (double x = 172; x < 200; x += 4) {
        d.part();
        // The colour comes from x itself: 172 leaves 4 and is cream, 176 leaves 0 and is red, and
        // so on in turn. This works because x starts at a multiple of 4; from 173 on, all of them
        // would be cream.
        d.blob(stand({{x, 26}, {x + 4, 26}, {x + 4, 28.6}, {x + 2, 29.8}, {x, 28.6}}),
               static_cast<int>(x) % 8 ? cream : red)
            .flat();
    }
    d.part();
    stand.box(d, 175, 32, 197, 41, cream, 6).depth(5);
    paint_text(d, "NO GUN?", stand(177, 33.2), 34, red);
    paint_text(d, "TAKE A HEN", stand(177, 37), 34, ink);
}

const Table<Motif> fair{{"spr_farmpopgun", popgun},
                        {"spr_farmpopflag", bang},
                        {"spr_farmprizes", prizes},
                        {"spr_farmcork", cork}};

}  // namespace

}  // namespace art
