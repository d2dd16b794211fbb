/*
 * Draws a sea monster that is a costume with three people in it. The costume is one wide picture,
 * seen from outside along the back and from inside below it; eye, pedaller and captain are
 * separate motifs. The two swimmers share one function that differs in colours, and it calls
 * legs() for the pedalling. Movement comes from the Moment alone: beat turns the pedals, progress
 * turns the eye, wave() does the rest.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What rises from the sea behind the junks. From below one sees that its zip is open, and who sits inside.
namespace art {

namespace {

constexpr Color hide = rgb(44, 146, 128), plate = rgb(244, 138, 46), lining = rgb(92, 58, 96),
                hoop = rgb(214, 168, 108), brass = rgb(250, 206, 92);

constexpr half::InRoom place{100, 32};

void costume(Drawing& d, const Moment& m) {
    d.outline = 4;
    // what it is lined with, and the hoops that keep it in shape
    place.box(d, 104, 47.5, 260, 56, lining, 0).flat();
    // Fifteen hoops, from 112 to 252, bent slightly to the left in the middle so that the inside
    // looks hollow.
    for (int x = 112; x < 258; x += 10)
        d.stroke(curve({place(x, 56), place(x - 0.7, 52), place(x, 48)}), std::vector<double>(11, 5), hoop)
            .detail();
    d.part();
    // These come before the skin, which hides their feet: the first plate ends at y = 40, where
    // the back is already at 37.
    for (const Point tip : {Point{111, 34}, {143, 35.6}, {176, 35.6}, {210, 36}})
        footing(d, place({{tip.x - 3.6, tip.y + 6}, {tip.x, tip.y}, {tip.x + 1.6, tip.y + 6}}), plate, 5)
            .depth(10);  // plates along its back
    d.part();
    const Shape& skin =
        d.polygon(place({{104, 48}, {101, 44}, {101, 40}, {104, 40}, {107, 37}, {118, 37}, {124, 43},
                         {134, 43}, {138, 39}, {150, 39}, {156, 45}, {166, 45}, {171, 40}, {184, 40},
                         {189, 45}, {200, 45}, {204, 41}, {216, 41}, {220, 45}, {271, 45}, {271, 48}}),
                  hide)
            .depth(16);
    // Scales are strewn from x = 126 to 268.8 without regard to the outline. Where the back is at
    // 45 one may fall at 40, so they are tied to the skin with on().
    for (int i = 0; i < 120; ++i)
        d.ellipse(place(126 + i * 1.2, 40 + scatter(i) * 7), 14, 9, shaded(hide, 0.16)).detail().on(skin);
    // The four places lie where the back is level at 45, and the plates end at 45.2. On a hump
    // they would sink in, so a new one needs a level stretch too.
    for (const double x : {161.0, 195.0, 234.0, 250.0}) {  // those that have come loose are in the way
        d.part();
        footing(d, place({{x - 1, 45.2}, {x, 42}, {x + 1, 40.6}, {x + 2, 42}, {x + 3, 45.2}}), plate, 3)
            .depth(8);
    }
    d.part();
    // They end at 55, one unit above the floor at 56. The first of them hangs beside the last
    // loose plate, the second in the gap of the zip.
    for (const double x : {250.0, 156.0})  // what hangs down into it, and is slid under
        place.box(d, x, 47, x + 8, 55, shaded(hide, 0.1), 6).depth(10);
    d.part();
    place.box(d, 218, 53, 222, 54, brass, 3).flat();  // a crate of spare scales, and his bucket
    place.box(d, 218, 53.8, 222, 56, rust, 0);
    d.part();
    footing(d, place({{130, 53}, {136, 53}, {135.6, 56}, {130.4, 56}}), steel, 2).depth(10);
    place.box(d, 129.9, 52.8, 136.1, 53.6, smoke, 4).flat();
    d.part();
    // One tooth per unit; the odd ones sit 0.3 lower, which makes the two rows interlock. From 155
    // to 164 there are none: that is where the zip is open.
    for (int x = 109; x < 250; ++x)  // the zip
        if ((x < 155 || x > 164))
            place.box(d, x, 47.6 + x % 2 * 0.3, x + 0.6, 48.4 + x % 2 * 0.3, brass, 1).detail();
    d.part();  // its face
    // Used as a switch, so the pupil jumps between 41.8 and 42 rather than glides.
    const bool up = m.wave() > 0;
    d.circle(place(110, 41.4), 44, cream).depth(6);
    d.circle(place(108.9, 41.8 + (up ? 0.2 : 0)), 19, ink).detail();
    d.line_to(place(106.4, 38.9), place(113, 38), 10, shaded(hide, 0.4)).flat();
    d.circle(place(102, 41.4), 9, ink).detail();
    for (int i = 0; i < 6; ++i)
        d.polygon(place({{104.2 + i * 2, 47.2}, {105.8 + i * 2, 47.2}, {105.0 + i * 2, 49.6}}), cream).flat();
    d.part();
    for (int i = 0; i < 3; ++i)  // and its lower teeth
        d.polygon(place({{105.0 + i, 56}, {106.0 + i, 56}, {105.5 + i, 52.7}}), cream).depth(5);
}

// It has more eyes than one expects, and they look after whoever jumps from mast to mast.
void eye(Drawing& d, const Moment& m) {
    // Turns progress from 0 to 1 into a look from -1 to 1. Ball and lid move by 18, the pupil by
    // 46, so it travels 28 within the ball; with its radius of 23 that makes 51, still inside the
    // 54 of the white. The foot of the stalk does not move.
    const double look = m.progress * 2 - 1;
    d.stroke({{96, 330}, {96, 180}, {96 + look * 14, 92}}, {40, 34, 30}, hide).depth(12);
    for (int i = 0; i < 4; ++i)
        d.ellipse({78.0 + i % 2 * 34, 170.0 + i * 40}, 11, 8, shaded(hide, 0.16)).detail();
    d.part();
    d.circle({96 + look * 18, 66}, 54, cream).depth(8);
    d.circle({96 + look * 46, 66}, 23, ink).detail();
    d.part();
    d.polygon({{40 + look * 18, 56},
               {52 + look * 18, 14},
               {96 + look * 18, 4},
               {140 + look * 18, 14},
               {152 + look * 18, 56}},
              shaded(hide, 0.1), 10)
        .depth(6);
}

// Adds the wheel and two legs to a drawing that its caller has begun. The hip is the caller's, the
// hub is fixed at {112, 104}.
void legs(Drawing& d, const Moment& m, Point hip, Color trousers) {
    d.circle({112, 104}, 19, steel);
    d.circle({112, 104}, 10, lining).detail();
    for (const double side : {0.0, 0.5}) {
        // The feet go round the hub on a circle of 17, half a turn apart, and one beat is one
        // whole turn, so the loop closes. The centre must stay that of the wheel above.
        const Point foot = Point{112, 104} + towards((m.beat + side) * 360) * 17;
        // The knee is halfway between hip and foot, pushed forward and up: hip {146, 68} and foot
        // {129, 104} give {115.5, 78}. Without the push the leg would be a straight line.
        const Point knee = blend(hip, foot, 0.5) + Point{-22, -8};
        d.part();
        d.stroke({hip, knee, foot}, {9, 8, 6}, trousers);
        d.line_to(foot, foot + Point{-12, 1}, 5, ink);
    }
}

// Two of three do the swimming.
void pedaller(Drawing& d, const Moment& m) {
    // Both swimmers are the same drawing; this word changes only trousers, shirt and skin.
    const bool second = m.says("second");
    // Shoulders, head and face add lean, the hips do not, so he rocks on the saddle instead of
    // sliding off it.
    const double lean = m.wave(2) * 2;
    d.line_to({158, 122}, {146, 76}, 5, steel);
    d.line_to({70, 122}, {78, 58}, 5, steel);
    d.part();
    d.ellipse({148, 74}, 20, 6, ink);
    legs(d, m, {146, 68}, second ? sea : brick);
    d.part();
    d.blob({{130, 70}, {118 + lean, 34}, {142 + lean, 26}, {162, 66}}, second ? honey : cream).depth(8);
    d.stroke({{126 + lean, 40}, {106, 56}, {80, 56}}, {7, 6, 6}, skin);
    d.part();
    d.circle({116 + lean, 20}, 17, second ? skin : tan).depth(4);
    d.line_to({102 + lean, 12}, {131 + lean, 12}, 4, red).flat();
    for (const double x : {104.0, 114.0}) d.circle({x + lean, 20}, 2.6, ink).detail();
    d.ellipse({107 + lean, 29}, 5, 3 + 2 * m.wave(2), brick).detail();
    for (int i = 0; i < 3; ++i) {  // sweat
        // The remainder keeps far between 0 and 1, with the drops a third apart. Halfway, a drop
        // is at x = 151 and about 8 higher than where it started; 3 is just short of pi, so the
        // sine brings it down again at the end.
        const double far = std::fmod(m.beat + i / 3.0, 1.0);
        d.circle({134 + far * 34, 10 - std::sin(far * 3) * 8 + i * 4}, 3, ice).flat();
    }
}

// The third one has his feet in a bucket.
void captain(Drawing& d, const Moment& m) {
    d.line_to({196, 140}, {196, 84}, 8, bark);
    d.line_to({150, 140}, {150, 100}, 8, bark);
    d.box(140, 92, 204, 102, rust, 3);
    d.part();
    // The legs just end at y = 112; the bucket is drawn by costume, so the two have to be placed
    // to match.
    for (const double x : {0.0, 14.0}) d.stroke({{160, 88}, {112 + x, 82}, {106 + x, 112}}, {11, 9, 8}, skin);
    d.part();
    d.blob({{142, 92}, {146, 44}, {172, 36}, {194, 48}, {198, 92}}, lemon).depth(10);
    d.part();
    d.circle({160, 24}, 19, skin).depth(5);
    d.blob({{138, 14}, {146, 2}, {174, 0}, {184, 14}}, cream);
    d.line_to({136, 14}, {182, 14}, 3, ink).flat();
    for (const double x : {148.0, 158.0}) d.line_to({x - 3, 24}, {x + 3, 24}, 1.6, ink).detail();
    d.stroke(curve({{146, 33}, {153, 36}, {160, 32}}), {2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2}, brick).detail();
    d.part();
    // Hand and cup subtract the same value, or the cup would leave the hand as he drinks.
    const double sip = m.wave() * 5;
    d.stroke({{156, 56}, {134, 62}, {130, 44 - sip}}, {7, 6, 6}, skin);
    d.box(118, 30 - sip, 134, 44 - sip, cream, 4);
    paint_speech(d, "I STEER.", {10, 8}, 15, {138, 32});
}

const Table<Motif> pictures{{"seamonster_eye", eye, 192, 320},
                            {"seamonster_costume", costume, 2736, 400},
                            {"seamonster_pedaller", pedaller, 192, 128},
                            {"seamonster_captain", captain, 224, 144}};

}  // namespace

}  // namespace art
