/*
 * Paints a tower of three figures with a post beside it and a room below, and a sign with changing
 * words. troupe() works from back to front: post, smallest figure, woman, strong man, lower room,
 * then the stage and the table, so what comes later covers the joints of what came before. The
 * frame number decides between two states: frame 0 has rested faces and a closed curtain, later
 * frames have weary faces and the grandmother.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three acrobats stand on each other's shoulders, and their arms are the road. The curtain below them falls
// with the pillar, and shows who has carried them all the time. Painted at half its size.
namespace art {

namespace {

// Positions are cells of the level, not of the picture. At 16 units to a cell, 1104 by 1056 is 69
// by 66 cells, so from 1, 10 the picture ends at 70, 76, where the post and the lower room end.
// Origin and table size must change together.
constexpr half::InRoom room{1, 10};
constexpr Color flesh = rgb(246, 196, 150), jade = rgb(46, 142, 120), plum = rgb(128, 62, 140),
                straw = rgb(232, 196, 110), bamboo = rgb(150, 190, 92), cloth = rgb(196, 44, 56),
                gold = rgb(244, 188, 72), paper = rgb(252, 248, 234);

void cheeks(Drawing& d, double x, double y, double apart) {
    for (const double side : {-1.0, 1.0}) d.ellipse(room(x + side * apart, y), 9, 6, rose).detail();
}

// The smallest one stands on one toe, and his pole ends on the post.
void baby(Drawing& d, bool tired) {
    // The toe reaches 27.2 while the tip of the lady's hat is at 27. She is painted later, so the
    // hat covers the end of the leg and no gap shows.
    d.line_to(room(34.5, 25), room(34.5, 27.2), 8, flesh);
    d.line_to(room(35.4, 25), room(38.4, 26), 8, flesh);
    d.part();
    d.ellipse(room(34.5, 24), 36, 26, paper).depth(8);  // his napkin
    d.part();
    // The pole ends at 70, the right side of the post, and its lower edge at 22.1 dips just below
    // the top of the post at 22, so they touch.
    room.box(d, 10, 21, 70, 22.1, bamboo, 4).depth(6);
    for (double x = 13; x < 70; x += 6) d.line_to(room(x, 21), room(x, 22), 2, shaded(bamboo, 0.3)).detail();
    for (const double x : {14.0, 62.0}) {
        d.part();
        for (const double side : {-1.0, 1.0}) d.line_to(room(x, 22), room(x + side, 25), 1.5, ink);
        d.polygon(room({{x - 1.4, 25}, {x + 1.4, 25}, {x + 1, 27}, {x - 1, 27}}), bark, 2).depth(6);
    }
    d.part();
    d.polygon(room({{30, 21.4}, {30, 21}, {33, 18}, {36, 18}, {39, 21}, {39, 21.4}, {34.5, 22.6}}), flesh, 6)
        .depth(12);
    d.stroke(curve(room({{34.5, 18}, {35.4, 16.8}, {34.4, 16.4}})), {2.5}, ink);
    cheeks(d, 34.5, 20.8, 2.6);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(34.5 + side * 1.3, 19.8);
        // Offsets added to a room() point are picture units: the closed eye is a line of 12,
        // centred where the open one would be.
        if (tired)
            d.line_to(eye - Point{6, 0}, eye + Point{6, 0}, 2, ink).detail();
        else
            d.circle(eye, 6, ink).detail();
    }
    d.circle(room(34.5, 21.4), 8, rgb(110, 180, 230)).depth(3);
}

// Players slide past her eyes, below her hat.
void lady(Drawing& d, bool tired) {
    for (const double side : {-1.0, 1.0}) {
        d.line_to(room(34.5 + side * 2, 41), room(34.5 + side * 6.4, 46.6), 20, plum).depth(8);
        d.ellipse(room(34.5 + side * 7, 47.4), 24, 10, ink);
    }
    d.part();
    d.polygon(room({{29, 35}, {40, 35}, {38.4, 39}, {39.6, 43}, {29.4, 43}, {30.6, 39}}), plum, 6).depth(14);
    room.box(d, 30.4, 38.4, 38.6, 39.8, gold, 2).flat();
    d.part();
    // The arms start at 0.9, a tenth of a cell outside the picture's left edge at 1, so the road
    // runs right up to it. The stage does the same.
    const Shape& sleeves = room.box(d, 0.9, 34, 58.1, 36.1, plum, 6).depth(10);
    for (double x = 4; x < 58; x += 5) d.circle(room(x, 35.1), 5, gold).detail().on(sleeves);
    for (const double x : {8.0, 50.0}) {
        d.part();
        d.polygon(room({{x - 3, 35.6}, {x + 3, 35.6}, {x + 1.6, 40}, {x - 2, 39}}), shaded(plum, 0.15), 5);
    }
    d.part();
    d.ellipse(room(34.5, 34.4), 52, 42, flesh).depth(8);
    cheeks(d, 34.5, 35.4, 2.2);
    for (const double side : {-1.0, 1.0}) {
        // The eyes at 33.7 lie in the gap between the brim of the hat at 33.1 and the arms at 34,
        // so hat, eyes and arms must move together.
        const Point eye = room(34.5 + side * 1.3, 33.7);
        d.ellipse(eye, 10, tired ? 4 : 8, paper).flat();
        d.circle(eye + Point{3, 0}, 4, ink).detail();
    }
    d.ellipse(room(34.5, 36), tired ? 12 : 6, 4, brick).detail();
    d.part();
    d.polygon(room({{28, 33.1}, {28, 31}, {29, 30.8}, {34.5, 27}, {40, 30.8}, {41, 31}, {41, 33.1}}), straw,
              3)
        .depth(10);
    for (int i = -3; i < 4; ++i)
        d.line_to(room(34.5 + i * 0.2, 27.8), room(34.5 + i * 1.8, 32.6), 1.2, shaded(straw, 0.25)).detail();
}

void strongman(Drawing& d, bool tired) {
    for (const double side : {-1.0, 1.0})
        d.line_to(room(34.5 + side * 2.4, 57), room(34.5 + side * 8, 60.4), 22, flesh).depth(8);
    d.part();
    d.polygon(room({{26, 49}, {43, 49}, {39.6, 57}, {29.4, 57}}), flesh, 8).depth(16);
    for (const double side : {-1.0, 1.0})
        d.stroke(curve(room({{34.5 + side * 0.8, 52}, {34.5 + side * 3, 53}, {34.5 + side * 5, 51.6}})), {3},
                 shaded(flesh))
            .detail();
    d.part();
    d.polygon(room({{29, 55.4}, {40, 55.4}, {40.6, 59}, {34.5, 57.6}, {28.4, 59}}), jade, 4).depth(8);
    d.part();
    for (const double x : {22.0, 47.0}) d.ellipse(room(x, 50), 70, 30, flesh).depth(10);
    d.part();
    room.box(d, 10, 48, 66, 50.1, flesh, 7).depth(10);
    for (const double x : {15.0, 58.0}) room.box(d, x, 48, x + 2.4, 50.1, jade, 2).flat();
    d.part();
    room.box(d, 32, 45, 37, 49.4, flesh, 12).depth(8);
    d.part();
    d.ellipse(room(34.5, 44.4), 14, 11, ink);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(34.5 + side, 46.4);
        // The sign of side tilts the closed eyes: the outer ends are 2 higher and the inner ends 2
        // lower than the middle, a squint of effort.
        if (tired)
            d.line_to(eye - Point{5, -2 * side}, eye + Point{5, -2 * side}, 2.5, ink).detail();
        else
            d.circle(eye, 4.5, ink).detail();
        d.stroke(curve(room({{34.5, 47.6}, {34.5 + side * 1.6, 47.4}, {34.5 + side * 3.2, 46.4}})), {6, 5, 2},
                 ink);
    }
    for (const double side : {-1.0, 1.0}) {
        // Multiplying by side mirrors the shoe: heel and toe are at 29 and 21 on the left, 40 and
        // 48 on the right. The soles at 62.1 sink into the stage, which starts at 62 and is
        // painted later.
        const double heel = 34.5 + side * 5.5, toe = 34.5 + side * 13.5;
        d.part();
        d.polygon(room({{heel, 62.1}, {heel, 60}, {toe - side * 2, 60}, {toe, 62}, {toe, 62.1}}), ink, 3)
            .depth(6);
        d.line_to(room(heel, 61.6), room(toe - side, 61.6), 3, paper).detail();
    }
}

void curtain(Drawing& d) {
    // The upper edge at 63 hides behind the stage, which reaches down to 64.1 and is painted
    // afterwards. The hem stops short of the picture's end at 76, which leaves room for the
    // slipper.
    const Shape& folds = d.polygon(room({{17, 63}, {50, 63}, {50, 75.4}, {17, 75.4}}), cloth, 4).depth(10);
    for (double x = 18.5; x < 50; x += 3)
        d.line_to(room(x, 63), room(x + 0.4, 76), 5, shaded(cloth, 0.18)).detail().on(folds);
    paint_centred(d, "NOBODY HERE", room(33.5, 66.6), 26, gold);
    d.part();
    d.ellipse(room(44, 75.5), 34, 9, plum).depth(4);  // a slipper
    d.circle(room(46, 75), 6, paper);
}

void grandmother(Drawing& d, const Moment& m) {
    room.box(d, 17, 63, 50, 76, rgb(236, 206, 176), 2).flat();
    for (double x = 18; x < 50; x += 4) d.line_to(room(x, 64), room(x, 75.8), 6, rgb(226, 188, 160)).detail();
    d.part();
    d.polygon(room({{21, 76}, {23, 71}, {29, 69}, {38, 69}, {44, 71}, {46, 76}}), plum, 10).depth(16);
    d.part();
    // The arm bends up to 65.6 and thins from 18 to 10. The finger goes on to 64.2, just under the
    // stage's lower edge at 64.1, so it seems to hold up the whole troupe.
    d.stroke(curve(room({{42, 73}, {46.4, 70.4}, {46, 65.6}})), {18, 13, 10}, plum).depth(6);
    d.line_to(room(46, 66), room(46, 64.2), 6, flesh);  // one finger will do
    d.part();
    d.circle(room(33.5, 64.9), 15, paper);
    d.ellipse(room(33.5, 68), 62, 42, flesh).depth(12);
    d.blob(
         room({{29.6, 68}, {30.4, 65.6}, {33.5, 64.8}, {36.6, 65.6}, {37.4, 68}, {35.4, 66.6}, {31.6, 66.6}}),
         paper)
        .depth(4);
    cheeks(d, 33.5, 69.4, 2.6);
    for (const double side : {-1.0, 1.0}) {
        const Point glass = room(33.5 + side * 1.5, 68);
        d.circle(glass, 13, paper).flat();
        d.line_to(glass - Point{7, 0}, glass + Point{7, 0}, 2.5, ink).detail();
    }
    d.stroke(curve(room({{32.6, 69.9}, {33.5, 70.3}, {34.4, 69.9}})), {2.5}, brick).detail();
    d.part();
    // Hand and cup add the same sip, so the cup stays in the hand as both rise and fall.
    const double sip = m.wave() * 0.3;
    d.line_to(room(25, 73), room(27.6, 71.4 + sip), 12, plum).depth(4);
    room.box(d, 27, 69.6 + sip, 29.6, 71.6 + sip, paper, 4).depth(4);
    d.part();
    paint_speech(d, "NO HURRY, DEAR.", room(17.4, 66.4), 14, room(30, 69));
}

void troupe(Drawing& d, const Moment& m) {
    const bool tired = m.frame > 0;  // as soon as the pillar is broken
    d.outline = 3;
    const Shape& post = room.box(d, 66, 22, 70, 67, bamboo, 3).depth(12);
    for (const double x : {67.3, 68.7})
        d.line_to(room(x, 22), room(x, 67), 1.5, shaded(bamboo, 0.3)).detail().on(post);
    for (double y = 26; y < 67; y += 7) d.line_to(room(66, y), room(70, y), 3, bark).detail().on(post);
    d.part();
    baby(d, tired);
    d.part();
    lady(d, tired);
    d.part();
    strongman(d, tired);
    d.part();
    if (tired)
        grandmother(d, m);
    else
        curtain(d);
    d.part();
    room.box(d, 0.9, 62, 58.1, 64.1, cloth, 3).depth(8);  // their stage
    for (double x = 3; x < 58; x += 4) d.circle(room(x, 63.2), 6, gold).detail();
    d.part();
    // Drawn in both states and after the stage: in frame 0 the table stands in front of the closed
    // curtain.
    for (const double x : {31.0, 37.0}) d.line_to(room(x, 74), room(x, 76), 4, bark);
    room.box(d, 30, 73, 38, 75.1, bark, 4).depth(6);  // her tea table
}

// Plain picture units here, no room(). The remainder keeps the index within the three texts, so
// frame 3 shows the first one again.
void stairs_sign(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"1000 STEPS", "OR THE LIFT", "NO LIFT"};
    for (const double x : {40.0, 216.0}) d.line_to({x, 60}, {x, 126}, 6, bark);
    d.part();
    d.box(4, 4, 252, 76, straw, 6).depth(6);
    paint_centred(d, words[m.frame % 3], {128, 26}, 26, ink);
}

const Table<Motif> pictures{{"kungfu_troupe", troupe, 1104, 1056},
                            {"kungfu_stairssign", stairs_sign, 256, 128}};

}  // namespace

}  // namespace art
