/*
 * Draws the props, people and scenery of a film set, one function to a motif. A function adds
 * shapes to the Drawing step by step, with d.part() between groups that belong together, and keeps
 * nothing from one call to the next. What moves is worked out anew from the Moment: wave() for
 * swaying and breathing, progress for the popcorn, frame and says() to choose a variant. The table
 * at the end ties the keys to the functions. Where it gives a size, the coordinates are written
 * for that size; several of the others read width or height from the Moment.
 */
#include "game/stand_ins/art/motif.h"

// A film studio that plays a village: what the camera sees, and what stands behind it
namespace art {

namespace {

constexpr Color pine = rgb(196, 152, 104);
constexpr Color paper = rgb(246, 240, 226);
constexpr Color lacquer = rgb(200, 16, 46);

// Somebody steps on him, and he goes on breathing. Only a tournament wakes him.
void master(Drawing& d, const Moment& m) {
    // One value lifts the shoulders, the head and what is on it, while rug, legs and arms stay
    // where they are, so he stretches rather than floats. Whatever is added to the head needs the
    // same "- breath", or it stays behind when he breathes.
    const double breath = m.wave() * 1.5;
    d.ellipse({64, 102}, 50, 9, lacquer).depth(4);
    d.part();
    d.blob({{22, 98}, {30, 80}, {64, 74}, {98, 80}, {106, 98}, {64, 104}}, honey).depth(7);
    d.part();
    d.blob({{40, 84}, {36, 56 - breath}, {64, 46 - breath}, {92, 56 - breath}, {88, 84}}, orange).depth(6);
    d.line_to({44, 66}, {58, 84}, 5, skin);
    d.line_to({84, 66}, {70, 84}, 5, skin);
    d.part();
    d.circle({64, 28 - breath}, 22, skin).depth(5);
    d.part();
    // Mirrors the face about x = 64: an offset of 9 puts the eyes at 55 and 73. Without the word
    // "awake" a nearly level line stands for the closed lid; the brow is the same either way.
    for (const double side : {-1.0, 1.0}) {
        if (m.says("awake")) {
            d.circle({64 + side * 9, 28 - breath}, 6, cream).flat();
            d.circle({64 + side * 9, 30 - breath}, 2.4, ink).detail();
        } else {
            d.line_to({64 + side * 14, 28 - breath}, {64 + side * 5, 29 - breath}, 1.4, ink).detail();
        }
        d.line_to({64 + side * 17, 21 - breath}, {64 + side * 4, 20 - breath}, 2.6, cream).detail();
    }
    d.polygon({{52, 38 - breath}, {76, 38 - breath}, {66, 74 - breath}}, cream, 4);
    for (int i = 0; i < 3; ++i) d.circle({56.0 + i * 8, 10 - breath}, 1.3, rust).detail();
}

void lantern(Drawing& d, const Moment& m) {
    // The cord stays put and the body moves sideways as a whole, so paper, ribs and both caps have
    // to add the same sway.
    const double sway = m.wave() * 3;
    d.line_to({48, 0}, {48, 18}, 2, cocoa);
    d.part();
    d.ellipse({48 + sway, 52}, 36, 32, lacquer).depth(9);
    // The ribs start and end at 0.6 of their offset and reach it in full halfway down: the right
    // one goes from 10.8 out to 18 and back, which makes the lantern look round.
    for (const double x : {-18.0, 0.0, 18.0})
        d.stroke(curve({{48 + sway + x * 0.6, 22}, {48 + sway + x, 52}, {48 + sway + x * 0.6, 82}}), {1, 1},
                 shaded(lacquer))
            .detail();
    d.part();
    d.box(34 + sway, 16, 62 + sway, 25, honey, 2);
    d.box(34 + sway, 80, 62 + sway, 89, honey, 2);
    // The lower ends of the tassels swing twice as far as the upper ones. With a sway of 3 the
    // middle one hangs from 51 to 54.
    for (int i = -1; i < 2; ++i)
        d.line_to({48 + sway + i * 7, 90}, {48 + sway * 2 + i * 8, 118}, 1.6, honey).detail();
}

void kite(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 5;
    d.polygon({{48, 4}, {94, 40}, {48, 92}, {2, 40}}, teal, 3).depth(6);
    d.line_to({48, 6}, {48, 90}, 1.6, cream).detail();
    d.line_to({4, 40}, {92, 40}, 1.6, cream).detail();
    d.part();
    // The sway changes its sign halfway down the tail, so it curls; with one sign throughout it
    // would merely lean. Its first point has no sway and stays on the tip of the kite.
    d.stroke(curve({{48, 92}, {48 + sway, 104}, {48 - sway, 118}, {48 + sway, 126}}), {2, 2}, lacquer);
}

// What the sky looks like from behind
void backdrop(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Boxes run 4 past the edges, so that their outer borders lie outside the picture.
    d.box(-4, -4, w + 4, h + 4, rgb(212, 190, 156)).detail();
    // Four posts, a quarter of the width apart: at 0, 100, 200 and 300 for a width of 400. The
    // braces start at the right side of a post, 22 further on, and end where the next post begins,
    // so a quarter must be wider than 22.
    for (double x = 0; x < w; x += w / 4) {
        d.box(x, -4, x + 22, h + 4, rgb(188, 156, 118)).detail();
        d.line_to({x + 22, h * 0.1}, {x + w / 4, h * 0.48}, 7, rgb(196, 166, 128)).detail();
        d.line_to({x + 22, h * 0.9}, {x + w / 4, h * 0.52}, 7, rgb(196, 166, 128)).detail();
    }
    // The braces end at 0.48 and 0.52 of the height. At a height of 400 that is 192 and 208, which
    // the middle beam covers, as it goes from 192 to 212.
    for (const double y : {0.0, 0.48, 0.94}) d.box(-4, h * y, w + 4, h * y + 20, rgb(186, 152, 112)).detail();
    // A patch, and the paint that came through
    d.box(w * 0.56, h * 0.14, w * 0.64, h * 0.27, rgb(224, 206, 178)).detail();
    d.blob({{w * 0.3, h * 0.6}, {w * 0.4, h * 0.57}, {w * 0.42, h * 0.72}, {w * 0.33, h * 0.76}},
           rgb(214, 170, 146))
        .detail();
}

void lamp(Drawing& d, const Moment&) {
    // The cone of light is added before the lamp, and its narrow side at x = 70 lies behind the
    // shutter, which spans 64 to 80.
    d.polygon({{70, 36}, {126, 6}, {126, 116}, {70, 78}}, lemon, 3).detail().see_through(0.45);
    for (const double x : {16.0, 48.0, 80.0}) d.line_to({48, 190}, {x, 254}, 3, slate);
    d.line_to({48, 60}, {48, 200}, 3.5, steel);
    d.part();
    d.box(18, 30, 66, 84, night, 6).depth(8);
    d.polygon({{64, 32}, {80, 22}, {80, 92}, {64, 82}}, slate, 2);
}

// He films whoever runs by, and has seen better.
void camera(Drawing& d, const Moment& m) {
    for (const double x : {30.0, 130.0}) d.circle({x, 176}, 13, slate).depth(4);
    d.box(8, 154, 156, 168, pine, 3);
    d.part();
    d.line_to({104, 152}, {104, 96}, 5, steel);
    d.box(74, 58, 146, 100, night, 5).depth(7);
    d.circle({86, 46}, 17, slate).depth(4);
    d.circle({122, 46}, 17, slate).depth(4);
    d.box(146, 68, 172, 90, slate, 3);
    d.part();
    d.blob({{20, 152}, {22, 100}, {46, 92}, {66, 104}, {60, 152}}, teal).depth(6);
    d.line_to({52, 110}, {78, 88}, 5, skin);
    d.part();
    // Head and hat add the same wave to y and nod together, while the body and the arm on the
    // camera hold still.
    d.circle({46, 76 + m.wave()}, 17, skin).depth(4);
    d.blob({{26, 72 + m.wave()}, {32, 54 + m.wave()}, {56, 54 + m.wave()}, {80, 66 + m.wave()}}, lacquer);
}

// The sound man holds it into the picture, and who runs by has to duck.
void boom(Drawing& d, const Moment&) {
    // Set before the first shape, so that the whole picture is drawn with this outline.
    d.outline = 3;
    // The pole ends at 340 and -10, beyond the 336 by 264 of the picture, so it seems to go on
    // outside.
    d.line_to({58, 206}, {340, -10}, 4, bark);
    d.part();
    d.box(14, 206, 98, 257, smoke, 22).depth(8);
    for (int i = 0; i < 40; ++i) {
        // The second call of scatter gives y a value of its own; with one value for both, the
        // hairs would stand along a single slanting line. Values from 0 to 1 put the roots at 20
        // to 90 and 212 to 248, inside the box of the microphone.
        const Point root{20 + scatter(i) * 70, 212 + scatter(i, 1) * 36};
        d.line_to(root, root + Point{-2, 6}, 1.2, shaded(smoke, 0.3)).detail();
    }
    d.part();
    d.box(50, 200, 66, 214, ink, 3);
}

void clapper(Drawing& d, const Moment& m) {
    // For a wave between -1 and 1 the gap at the free end is 4 to 24, so the clapper never shuts
    // completely.
    const double open = 14 + m.wave() * 10;
    d.box(10, 56, 150, 150, night, 4).depth(8);
    for (const double y : {82.0, 106.0, 128.0}) d.line_to({24, y}, {136 - y * 0.3, y}, 2.4, smoke).detail();
    d.part();
    d.polygon({{10, 54}, {150, 54 - open}, {150, 34 - open}, {10, 34}}, cream, 2);
    // The hinge is at x = 10, and a stripe has to rise with the bar. The fractions of open are
    // roughly how far a corner lies along the 140 from hinge to free end: the lower left corner of
    // the last stripe is at x = 124, which is 0.81 of the way, and gets 3.3 / 4 = 0.825.
    for (int i = 0; i < 4; ++i)
        d.polygon({{22.0 + i * 34, 52 - open * (i + 0.3) / 4},
                   {38.0 + i * 34, 52 - open * (i + 0.8) / 4},
                   {30.0 + i * 34, 35 - open * (i + 0.6) / 4},
                   {14.0 + i * 34, 35 - open * (i + 0.1) / 4}},
                  ink)
            .detail();
}

// The back of a house that only has a front
void strut(Drawing& d, const Moment&) {
    d.box(6, 4, 22, 318, pine, 1).depth(4);
    // The brace leans from the top of the post to the far end of the floor beam, where the sandbag
    // lies on its foot.
    d.line_to({20, 24}, {176, 312}, 7, pine);
    d.line_to({20, 170}, {98, 170}, 6, pine);
    d.box(4, 304, 188, 319, pine, 1).depth(4);
    d.part();
    d.blob({{132, 304}, {136, 282}, {158, 278}, {178, 286}, {182, 304}}, cocoa).depth(5);  // a sandbag
}

void bamboo(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        // The remainder is taken of i * 37 before 20 is added, which gives uneven tops at 20, 57,
        // 94 and 41.
        const double x = 18.0 + i * 30, top = 20.0 + i * 37 % 90, sway = m.wave(1, i * 0.2) * 3;
        // Grows from the ground at 320 upwards in steps of 44, of which 41 are drawn; the 3 left
        // over are the joint. The sway is zero at the ground and complete 300 above it, and a
        // piece ends with the offset the next one starts with, so the cane stays in one line.
        // std::max cuts the last piece off at top: in the first cane it starts at 56 and ends at
        // 20 instead of 15.
        for (double y = 320; y > top; y -= 44)
            d.line_to({x + sway * (320 - y) / 300, y}, {x + sway * (364 - y) / 300, std::max(y - 41, top)}, 5,
                      i % 2 ? moss : leaf);
        for (int k = 0; k < 4; ++k)
            d.ellipse({x + sway + (k % 2 ? 13 : -13), top + 16 + k * 25}, 15, 4, leaf, k % 2 ? 24 : -24);
    }
}

// Of a junk: its foot stands in the water
void mast(Drawing& d, const Moment& m) {
    // Only the mast follows the height of the picture. The sails are fixed and reach down to 420,
    // so a lower picture would have a mast that ends above the foot of its sail.
    d.line_to({112, 0}, {112, m.height}, 6, bark);
    d.part();
    const double wind = m.wave() * 4;
    // Wind is added to the outer corners alone; those at 104 have none, which keeps the sail
    // fastened to the mast. The battens below follow the same rule.
    d.polygon({{104, 70}, {104, 420}, {20 + wind, 400}, {6 + wind, 210}, {36 + wind, 96}}, lacquer, 4)
        .depth(8);
    for (int i = 0; i < 5; ++i)
        d.line_to({104, 110.0 + i * 66}, {24 + wind, 118.0 + i * 62}, 2.4, honey).detail();
    d.part();
    d.polygon({{118, 90}, {178 + wind, 130}, {196 + wind, 260}, {170 + wind, 380}, {118, 400}}, brick, 4)
        .depth(8);
}

void seats(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        const double x = 32.0 + i * 64;
        // The viewer whose number equals the frame is left out: frame 2 empties the third seat. A
        // frame outside 0 to 3 leaves the row full. The seats come after the viewers and hide them
        // from the shoulders down.
        if (m.frame != i) {
            d.circle({x, 32}, 15, i % 2 ? skin : tan).depth(4);
            d.blob({{x - 16, 30}, {x - 8, 12}, {x + 10, 12}, {x + 16, 30}}, i % 2 ? bark : night);
        }
        d.part();
        d.box(x - 27, 44, x + 27, 95, brick, 10).depth(6);
        d.part();
    }
}

// It flies out of a viewer's bag as soon as somebody runs past his nose, from the right to the left.
void popcorn(Drawing& d, const Moment& m) {
    // Progress counts down here: at 1 nothing has happened yet and nothing is drawn, at 0 the
    // flight is over.
    const double since = 1 - m.progress;
    if (since <= 0) return;
    for (int i = 0; i < 22; ++i) {
        const double aside = scatter(i) * 2 - 1, up = 0.9 + scatter(i, 1) * 0.9;
        // A throw: the linear term lifts the kernel, the square one pulls it down again. With
        // scatter at 0.5, up is 1.35; the kernel leaves at 0.78 of the height, is highest at about
        // 0.27 when since is 0.585, and is back at 0.525 when since is 1. Sideways the spread
        // grows from 0.12 to 0.62 of the width, so some leave the picture.
        const Point kernel{m.width * (0.5 + aside * (0.12 + since * 0.5)),
                           m.height * (0.78 - since * up * 1.3 + since * since * 1.5)};
        d.part();
        for (const Point lump : {Point{-7, 3}, Point{7, 3}, Point{0, -7}}) d.circle(kernel + lump, 9, lemon);
    }
}

// The film that is shown is the harbour next door.
void screen(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(4, 4, w - 4, h - 4, paper, 8).depth(6);
    d.box(18, 18, w - 18, h - 18, rgb(180, 212, 200), 4).detail();
    d.circle({w * 0.62, h * 0.2}, 42, lit(orange)).detail();
    d.box(18, h * 0.62, w - 18, h - 18, teal).detail();
    // The waves are a fixed 34 apart, while the sea grows with the height. The sixth lies 170
    // below the first and needs a height of about 553 to stay above the lower edge of the film.
    for (int i = 0; i < 6; ++i)
        d.line_to({40, h * 0.66 + i * 34}, {w - 40, h * 0.66 + i * 34 + m.wave(1, i * 0.2) * 5}, 2, sky)
            .detail();
    d.polygon({{50, h * 0.6}, {w - 60, h * 0.6}, {w - 90, h * 0.68}, {80, h * 0.68}}, cocoa).flat();
    d.line_to({w * 0.46, h * 0.6}, {w * 0.46, h * 0.3}, 4, bark);
    d.polygon({{w * 0.48, h * 0.32}, {w * 0.78, h * 0.4}, {w * 0.48, h * 0.56}}, lacquer, 3).flat();
}

void belt(Drawing& d, const Moment&) {
    // The points go along the upper edge to the right and back along the lower one; in another
    // order the band would cross itself.
    d.blob({{20, 110},
            {250, 84},
            {512, 104},
            {780, 84},
            {1004, 110},
            {1004, 170},
            {780, 150},
            {512, 172},
            {250, 150},
            {20, 170}},
           night)
        .depth(12);
    d.part();
    d.polygon({{490, 150}, {540, 150}, {660, 340}, {590, 352}}, night, 6).depth(9);
    d.polygon({{490, 150}, {540, 150}, {450, 352}, {370, 336}}, night, 6).depth(9);
    d.part();
    // The knot comes last because it has to cover the place where both ends start, at y = 150.
    d.box(470, 84, 562, 184, ink, 22).depth(10);
    d.polygon({{606, 300}, {636, 290}, {648, 316}, {620, 328}}, honey, 3).flat();
}

void yard(Drawing& d, const Moment& m) {  // what a sail hangs from, and runners land on
    d.line_to({8, 9}, {m.width - 8, 9}, 8, pine).depth(4);
    d.part();
    // Rounding the number of gaps lets the ties sit evenly from 24 to 24 before the end. A width
    // of 320 gives 5 gaps of 54.4 and ties at 24, 78.4 and so on up to 296. The width must be over
    // 48, or the step is not positive and the loop does not end.
    for (double x = 24; x < m.width; x += (m.width - 48) / std::round(m.width / 70)) {
        d.line_to({x, 3}, {x, 17}, 4, lacquer);
    }
}

void scroll(Drawing& d, const Moment& m) {  // a fork, or a foot, in one stroke of a brush
    d.box(16, 12, 176, 372, paper, 2).depth(6);
    // Frame 0 shows the hand; any other frame shows the foot. Paper, seal and rods are common to
    // both.
    if (m.frame == 0) {
        d.blob({{50, 150}, {70, 110}, {124, 104}, {144, 140}, {136, 196}, {72, 204}}, night).flat();
        for (int i = 0; i < 3; ++i) d.line_to({76.0 + i * 19, 112}, {74.0 + i * 19, 150}, 3, paper).detail();
        d.line_to({104, 200}, {96, 300}, 17, night).flat();
    } else {
        d.stroke(curve({{60, 90}, {84, 190}, {72, 250}, {140, 262}}),
                 {20, 22, 24, 22, 21, 20, 20, 19, 18, 16, 14}, night)
            .flat();
        d.line_to({52, 300}, {146, 288}, 5, night).flat();
    }
    d.box(116, 320, 144, 350, lacquer, 3).flat();
    d.part();
    for (const double y : {12.0, 372.0}) d.line_to({8, y}, {184, y}, 7, rust);
}

void mat(Drawing& d, const Moment& m) {  // where they fight
    d.outline = 0;
    d.box(0, 0, m.width, m.height, honey).flat();
    // The mats are 60 wide and start every 64, so 4 of the ground show between them. The last may
    // reach past the right edge: at a width of 100 it ends at 124.
    for (double x = 0; x < m.width; x += 64) d.box(x, 6, x + 60, m.height - 6, lacquer, 2).flat();
}

// It hangs down to the knees of whoever slides under it.
void curtain(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 3;
    for (int i = 0; i < 8; ++i) {
        const double x = 4 + i * 39.0;
        // Neighbours share an edge, 39 apart, and alternate in shade, or the eight strips would
        // look like one cloth. Sway moves the lower corners alone, as the upper ones hang from the
        // rod.
        d.polygon({{x, 20}, {x + 39, 20}, {x + 39 + sway, 344}, {x + sway, 344}},
                  i % 2 ? lacquer : shaded(lacquer, 0.18), 3)
            .depth(7);
    }
    d.part();
    d.circle({160, 176}, 66, honey).flat();
    for (const double x : {-24.0, 0.0, 24.0}) d.line_to({160 + x, 134}, {160 + x, 172}, 6, lacquer).detail();
    d.line_to({136, 174}, {184, 174}, 7, lacquer).detail();
    d.line_to({160, 174}, {160, 222}, 7, lacquer).detail();
    d.part();
    for (int i = 0; i < 16; ++i)
        d.line_to({14.0 + i * 19.5, 338}, {14.0 + i * 19.5 + sway, 351}, 4, honey).flat();
    d.part();
    // Added last, to cover the upper edge of the cloth at y = 20.
    d.line_to({6, 16}, {314, 16}, 12, bark);
}

// Yard serves two keys, so a change to it shows in both pictures. Scroll has no size here, though
// it is drawn in fixed coordinates up to about 184 by 372.
const Table<Motif> pictures{{"kungfu_curtain", curtain, 320, 352},
                            {"kungfu_master", master, 128, 112},
                            {"kungfu_lantern", lantern, 96, 120},
                            {"kungfu_kite", kite, 96, 128},
                            {"kungfu_backdrop", backdrop},
                            {"kungfu_lamp", lamp, 128, 256},
                            {"kungfu_camera", camera, 176, 192},
                            {"kungfu_boom", boom, 336, 264},
                            {"kungfu_clapper", clapper, 160, 152},
                            {"kungfu_strut", strut, 192, 320},
                            {"kungfu_bamboo", bamboo, 128, 320},
                            {"kungfu_seats", seats, 256, 96},
                            {"kungfu_mast", mast},
                            {"kungfu_yard", yard},
                            {"kungfu_board", yard},
                            {"kungfu_scroll", scroll},
                            {"kungfu_mat", mat},
                            {"kungfu_screen", screen},
                            {"kungfu_popcorn", popcorn},
                            {"kungfu_blackbelt", belt, 1024, 360}};

}  // namespace

}  // namespace art
