/*
 * Draws a dancing couple far larger than the runner who climbs them, and the small things hidden
 * about them. waltz puts the still figures together from gentleman, skirt, lady and her_arm, which
 * share one InRoom and so one set of room coordinates. faces is a separate picture with its own
 * origin but the same room coordinates, so that its eyes and mouths fit the heads drawn by waltz.
 * The rabbit, the orchestra and the two speech bubbles stand alone in the picture's own units.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The couple for whom the ballroom was built. One runs up her arm, over her wig and in at the top of his hat,
// and comes home below her skirt, where the orchestra sits.
namespace art {

namespace {

using half::InRoom;

constexpr Color gown = rgb(198, 78, 108), lace = rgb(250, 226, 226), tails = rgb(54, 50, 78),
                wig = rgb(236, 232, 240), gilt = rgb(232, 184, 80), leather = rgb(150, 50, 60),
                lining = rgb(132, 74, 112), below = rgb(92, 38, 62), ruby = rgb(226, 50, 74);
// Shared by all the pieces of the couple. Moving the origin shifts them together, but not faces,
// which has an origin of its own.
constexpr InRoom in{46, 0};

void gentleman(Drawing& d) {
    // The point at (120, 47) cuts up between the two feet and parts the legs. The coat comes later
    // and covers the top of the trousers.
    d.polygon(in({{110, 58}, {112, 40}, {128, 40}, {132, 58}, {124, 58}, {120, 47}, {118, 58}}), tails, 8)
        .depth(14);
    for (const double x : {109.0, 123.0}) in.box(d, x, 56.4, x + 10, 58, ink, 10);
    d.part();
    d.polygon(in({{110, 29}, {128, 28}, {133, 44}, {110, 44}}), tails, 16).depth(18);
    d.part();
    d.polygon(in({{112, 29}, {123, 29}, {117, 41}}), cream, 3).flat();
    for (const double y : {34.0, 36.6}) d.circle(in(117, y), 5, ink).detail();
    d.part();
    // The outline passes through (117, 30) twice, so it pinches into two triangles there: a bow
    // tie.
    d.polygon(in({{112.6, 28}, {117, 30}, {121.4, 28}, {121.4, 32}, {117, 30}, {112.6, 32}}), red, 4);
    d.part();
    d.blob(in({{110.6, 16}, {127, 16}, {127, 25}, {119, 30}, {111, 25}}), skin).depth(16);
    d.part();
    in.box(d, 105, 16, 133, 17.2, ink, 8);
    in.box(d, 110, 8, 128, 16.4, ink, 6).depth(8);
    // The lining sits one unit inside the crown on each side and reaches its top edge, so the hat
    // looks open from above and one can see into it.
    in.box(d, 111, 8, 127, 16, lining, 0).detail();
    for (double x = 112.6; x < 127; x += 2.4)
        d.line_to(in(x, 8), in(x, 16), 1, shaded(lining, 0.25)).detail();
    in.box(d, 111, 14, 127, 16, leather, 0).detail();
}

void skirt(Drawing& d) {
    const Shape& cloth =
        d.polygon(in({{82, 35}, {90, 35}, {91, 37}, {111, 57}, {61, 57}, {81, 37}}), gown, 3).depth(20);
    // Rows of lace, odd ones moved by 1.5, about half a step, so that the frills overlap like
    // tiles. The rows run wider than the cloth, from 60 to beyond 111, and are hung on it.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 18; ++i)
            d.circle(in(60 + i * 3.1 + row % 2 * 1.5, 41.6 + row * 3.8), 26, row % 2 ? lit(gown, 0.2) : lace)
                .detail()
                .on(cloth);
    d.part();
    // The room below the skirt is painted over the lace. Its two boxes overlap between 50 and 51,
    // so no strip of lace shows between them.
    in.box(d, 77, 43, 95, 51, below, 0).detail();
    in.box(d, 71, 50, 101, 58, below, 0).detail();
    for (const double y : {45.4, 48.6})
        d.line_to(in(77, y), in(95, y), 3, lit(below, 0.22)).detail();  // its hoops
    for (const double y : {51.4, 54.2}) d.line_to(in(71, y), in(101, y), 3, lit(below, 0.22)).detail();
    // The ribs spread as they go down, by 1.8 from the middle at 86: the one at 79 ends at 73.4
    // and the one at 93 at 98.6.
    for (const double x : {79.0, 86.0, 93.0})
        d.line_to(in(x, 43), in(86 + (x - 86) * 1.8, 58), 2, lit(below, 0.15)).detail();
    d.part();
    in.box(d, 83, 55, 89, 58, cream, 10).depth(8);  // the bass drum
    in.box(d, 83, 55, 89, 55.5, red, 2).flat();
    in.box(d, 83, 57.5, 89, 58, red, 2).flat();
    paint_text(d, "BOOM", in(83.8, 55.9), 20, ink);
}

void lady(Drawing& d) {
    d.part();
    const Shape& bodice = in.box(d, 78, 27, 94, 37, gown, 12).depth(14);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(82.4, 29.6 + i * 1.9), in(89.6, 29.6 + i * 1.9), 4, lace).detail().on(bodice);
    d.part();
    in.box(d, 78, 13, 94, 28, skin, 34).depth(14);
    for (const double x : {80.4, 91.6}) d.ellipse(in(x, 23.4), 22, 15, rose).detail().see_through(0.6);
    d.part();
    // The lower edge rises to 15.6 in the middle and leaves the face free, while both sides hang
    // down to 25.
    const Shape& hair = d.polygon(in({{78, 7},
                                      {94, 7},
                                      {94, 25},
                                      {91.6, 25},
                                      {91, 17.6},
                                      {86, 15.6},
                                      {81, 17.6},
                                      {80.4, 25},
                                      {78, 25}}),
                                  wig, 5)
                            .depth(14);
    // Curls in four rows, odd rows moved by half of the 3.2 between neighbours and left lighter,
    // so that the rows can be told apart.
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 5; ++i)
            d.circle(in(79.6 + i * 3.2 + row % 2 * 1.6, 8.8 + row * 2.5), 21,
                     row % 2 ? wig : shaded(wig, 0.12))
                .flat()
                .on(hair);
    for (const double x : {79.2, 92.8})
        for (const double y : {19.0, 21.8, 24.4}) d.circle(in(x, y), 17, wig).depth(5).on(hair);
    d.part();  // what has settled there
    // A small ship: mast, two sails and then the hull. The mast's foot at 6.8 is just inside the
    // hull, which is drawn last and hides it.
    d.line_to(in(85, 6.8), in(85, 0.8), 4, bark);
    d.polygon(in({{85.3, 1}, {89.6, 4.4}, {85.3, 5}}), cream, 2);
    d.polygon(in({{84.7, 1.8}, {81.4, 4.8}, {84.7, 5}}), lace, 2);
    d.part();
    d.polygon(in({{80.6, 6.2}, {88, 7}, {92, 5}, {94, 5}, {93, 7.6}, {82, 7.6}}), tan, 2).depth(5);
}

void her_arm(Drawing& d) {
    d.part();
    d.polygon(in({{50, 28}, {80, 28}, {80, 30.2}, {52, 30}}), lace, 8).depth(10);
    for (const double y : {28.5, 29.2, 29.9}) d.line_to(in(47.6, y - 0.1), in(52, y), 5, lace);
    d.part();
    d.polygon(in({{73, 28}, {74, 28}, {78, 26}, {80, 26}, {80, 31.4}, {74, 31}}), gown, 8).depth(10);
    d.part();  // a bracelet that somebody can slip through
    // The gold ends at 27 and the arm begins at 28, which leaves a unit of air between them. The
    // point of the ruby stops at 27 too and does not close it.
    in.box(d, 60, 24.6, 66, 27, gilt, 8).depth(6);
    in.box(d, 60, 29.8, 66, 30.8, gilt, 6);
    d.polygon(in({{60.6, 24.8}, {61.8, 23}, {64.2, 23}, {65.4, 24.8}, {63, 27}}), ruby, 2).depth(6);
    d.line_to(in(61.9, 24.2), in(64.1, 24.2), 2, lit(ruby, 0.5)).detail();
}

void waltz(Drawing& d, const Moment&) {
    // Order matters here: the arms lie over both bodies, and the hand at (92.6, 35) covers the end
    // of his sleeve. lady and her_arm begin with part() themselves; skirt does not, so it is
    // called before it.
    gentleman(d);
    d.part();
    skirt(d);
    lady(d);
    d.part();
    d.stroke(curve({in(94, 30), in(102, 34), in(112, 31)}), {16, 15, 13}, skin).depth(6);
    d.part();
    d.stroke(curve({in(113, 33), in(103, 37), in(93, 35)}), {22, 20, 17}, tails).depth(7);
    d.part();
    d.circle(in(92.6, 35), 17, cream).depth(5);
    her_arm(d);
}

// They have eyes for each other only, until somebody runs home below her skirt.
void faces(Drawing& d, const Moment& m) {
    // The heads in waltz are centred near 86 and 119, and the features below use those same
    // numbers. Move a head there and its face has to follow here.
    constexpr InRoom here{78, 15};
    const bool startled = m.frame > 0;
    // Odd and even frames shift the eyes to opposite sides, which makes them tremble. The shift is
    // added after here, so it is in drawing units.
    const double shake = m.frame % 2 ? 2 : -2;
    for (const double middle : {86.0, 119.0}) {
        // She looks to the right and he to the left: the nose moves 0.4 towards the other one.
        const double look = middle < 100 ? 1 : -1;
        for (const double side : {-1.0, 1.0}) {
            const Point eye = here(middle + side * 2.6, 21) + Point{startled ? shake : 0, 0};
            if (startled) {
                d.circle(eye, 25, cream).flat();
                d.circle(eye + Point{0, 12}, 8, ink).detail();
            } else {
                d.stroke(curve({eye + Point{-20, 0}, eye + Point{0, 10}, eye + Point{20, 0}}), {3.5}, ink)
                    .detail();
                for (const double lash : {-12.0, 0.0, 12.0})
                    d.line_to(eye + Point{lash, 8}, eye + Point{lash * 1.4, 17}, 2, ink).detail();
            }
        }
        d.part();
        d.circle(here(middle + look * 0.4, 23.2), 15, rose).depth(4);
        d.part();
    }
    if (startled) {
        d.ellipse(here(86, 26), 19, 14, ruby).flat();
        d.ellipse(here(86, 26), 12, 8, ink).detail();
    } else {
        d.stroke(curve({here(84, 25.2), here(86, 26.2), here(88, 25.2)}), {5}, ruby).detail();
    }
    d.part();
    const double lift = startled ? -1.2 : 0;
    // Only the tips of the moustache take lift, so a fright makes them stand up while the middle
    // stays on the lip.
    d.stroke(curve({here(111.4, 24.4 + lift), here(115, 23.8), here(119, 25), here(123, 23.8),
                    here(126.6, 24.4 + lift)}),
             {5, 9, 8, 9, 5}, bark)
        .flat();
    // The monocle sits on his right-hand eye, 119 + 2.6 = 121.6, and does not tremble with it.
    d.circle(here(121.6, 21), 33, gilt).see_through(0.3).bare();
}

// What a hat like this is for
void rabbit(Drawing& d, const Moment& m) {
    const double twitch = m.wave(2) * 4;
    d.blob({{52, 192}, {46, 140}, {80, 118}, {114, 140}, {108, 192}}, cream).depth(10);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        // Only the tip takes twitch, so an ear bends from a fixed root. Both tips go the same way,
        // since twitch is not multiplied by side.
        d.stroke(curve({{80 + side * 14, 96}, {80 + side * 18, 60}, {80 + side * 20 + twitch, 26}}),
                 {10, 12, 8}, cream);
        d.line_to({80 + side * 16, 80}, {80 + side * 19 + twitch, 34}, 4, rose).detail();
    }
    d.circle({80, 112}, 32, cream).depth(8);
    for (const double side : {-1.0, 1.0}) {
        // Frame 0 flattens the eyes to a line; in every other frame they are open.
        d.ellipse({80 + side * 12, 106}, 6, m.frame == 0 ? 1.5 : 8, ink).detail();
        d.line_to({80 + side * 10, 122}, {80 + side * 34, 118 + twitch / 2}, 1, smoke).detail();
    }
    d.circle({80, 118}, 5, rose).detail();
    d.box(75, 124, 85, 134, lace, 2).detail();
    d.part();
    d.box(44, 146, 116, 172, honey, 4).depth(4);
    paint_text(d, "TAKEN", {50, 152}, 14, ink);
}

void orchestra(Drawing& d, const Moment& m) {
    // Draws a musician from the waist up, centred on x, with a phase that keeps the heads from
    // nodding together. It ends with part(), so the instrument that follows is a piece of its own
    // and lies in front.
    const auto player = [&](double x, double phase, Color hair) {
        const double nod = m.wave(1, phase) * 3;
        d.part();
        d.box(x - 13, 60, x + 13, 108, tails, 8).depth(5);
        d.polygon({{x - 6, 62}, {x + 6, 62}, {x, 80}}, cream).detail();
        d.part();
        d.circle({x, 44 + nod}, 17, skin).depth(4);
        d.blob(
             {{x - 18, 40 + nod}, {x - 12, 24 + nod}, {x + 12, 24 + nod}, {x + 18, 40 + nod}, {x, 34 + nod}},
             hair)
            .flat();
        for (const double side : {-1.0, 1.0}) d.circle({x + side * 6, 45 + nod}, 2.2, ink).detail();
        d.part();
        return nod;
    };
    // Violin and double bass share this, so their bows go to and fro in time. Both ends of a bow
    // move by the same amount, so it slides without turning.
    const double bow = m.wave(2) * 12;
    player(40, 0, rust);  // the violin
    d.ellipse({60, 68}, 15, 9, rgb(176, 90, 44), -20);
    d.line_to({70, 64}, {88, 57}, 3, bark);
    d.line_to({48 + bow, 52}, {74 + bow, 78}, 1.6, cream);
    player(120, 0.3, smoke);  // the trumpet
    d.line_to({128, 56}, {158, 50 + m.wave() * 4}, 4, gilt);
    // The bell repeats the movement of the tube's far end, so the two stay joined while the
    // mouthpiece keeps still.
    d.polygon({{154, 47 + m.wave() * 4}, {176, 34 + m.wave() * 4}, {176, 64 + m.wave() * 4}}, gilt, 3);
    player(330, 0.6, honey);  // two sticks for the drum
    // side turns the wave round for one of the sticks, so one goes up as the other comes down. The
    // drum itself belongs to skirt.
    for (const double side : {-1.0, 1.0}) d.line_to({318, 74}, {290, 72 + side * m.wave(2) * 12}, 2.4, cream);
    player(430, 0.1, ink);  // the double bass
    d.ellipse({404, 84}, 18, 24, rgb(150, 74, 40));
    d.line_to({404, 64}, {404, 14}, 3.4, bark);
    d.line_to({384 + bow, 78}, {424 + bow, 84}, 1.6, cream);
}

void tickles(Drawing& d, const Moment&) { paint_speech(d, "OOH! IT TICKLES!", {20, 14}, 30, {60, 118}); }

void may_i(Drawing& d, const Moment&) { paint_speech(d, "MAY I?", {20, 14}, 30, {150, 118}); }

const Table<Motif> pictures{
    {"mansion_couple", waltz},
    {"mansion_couplefaces", faces},
    {"mansion_rabbit", rabbit, 160, 192},
    {"mansion_orchestra", orchestra, 480, 112},
    {"mansion_tickles", tickles},
    {"mansion_mayi", may_i},
};

}  // namespace

}  // namespace art
