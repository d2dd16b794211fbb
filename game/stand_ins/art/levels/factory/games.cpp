// What the post office does after hours: its gloves play, somebody has sent a clock, and a barrel full of
// balloons

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Draws the smaller pictures of the level, one function for each, from nothing but the Moment it
// is given. The frame picks a variant, such as a hand sign, a name or a change of mind, while wave
// and progress move small things like a spark or a glance. Player and ticket share one hand
// drawing and take the same remainder of the frame, so equal frames show equal signs. The three
// huggers share one speech helper, and their faces turn on the same test of the frame as their
// words. The table at the end ties each function to its name.
constexpr Color glove = rgb(250, 244, 232), cardboard = rgb(206, 158, 104);

// 0 rock, 1 paper, 2 scissors. The wrist is at 0,0.
void sign_of(Drawing& d, int sign) {
    // The fist has an outline of its own and returns early, as the palm below is only for the two
    // open hands.
    if (sign == 0) {
        d.blob({{-30, -8}, {-40, -40}, {-22, -66}, {22, -66}, {40, -40}, {30, -8}}, glove).depth(10);
        for (const double x : {-20.0, 0.0, 20.0}) d.line_to({x, -64}, {x, -38}, 2, shaded(glove)).detail();
        d.stroke({{-34, -30}, {6, -26}}, {11, 11}, glove);
        return;
    }
    d.blob({{-28, -4}, {-34, -40}, {34, -40}, {28, -4}}, glove).depth(8);
    // The fingers start 13 apart and fan out from 210 to 150 degrees, where 180 points straight
    // up: the middle one, i = 2, starts at x = 0 and stands upright. A sign other than 0 or 1 ends
    // up as scissors.
    if (sign == 1)
        for (int i = 0; i < 5; ++i)
            d.stroke({{-26.0 + i * 13, -30}, Point{-26.0 + i * 13, -30} + towards(210 - i * 15) * 62},
                     {10, 8}, glove);
    else {
        for (const double turn : {155.0, 205.0})
            d.stroke({{0, -30}, Point{0, -30} + towards(turn) * 74}, {11, 8}, glove);
        d.stroke({{-20, -20}, {14, -24}}, {10, 10}, glove);
    }
}

// Three of them wait, and each has made up its mind.
void player_of_the_game(Drawing& d, const Moment& m) {
    // Cuff and sign use the same remainder, so a color belongs to a choice: frame 5 gives 2, which
    // is honey and scissors.
    constexpr std::array cuffs{red, teal, honey};
    d.place = d.place.at({80, 150});
    d.part();
    d.box(-22, -2, 22, 74, cuffs[m.frame % 3], 4).depth(8);
    d.box(-30, -8, 30, 12, cream, 6).depth(4);
    d.part();
    sign_of(d, m.frame % 3);
}

// What one has on one's ticket
void ticket(Drawing& d, const Moment& m) {
    constexpr std::array words{"ROCK", "PAPER", "SCISSORS"};
    d.box(4, 10, 316, 150, cream, 4).depth(6);
    // Seven night-colored dots a side, from 22 to 142, sit right on the edges at 4 and 316, so
    // they look like bites out of the paper.
    for (double y = 22; y < 150; y += 20)
        for (const double x : {4.0, 316.0}) d.circle({x, y}, 6, night).detail();
    d.part();
    paint_text(d, "YOU ARE", {24, 30}, 24, ink);
    paint_text(d, words[m.frame % 3], {24, 84}, 36, red);
    // The hand is drawn around its wrist, so the place is moved there and shrunk. The scissors
    // reach about 97 up, which becomes 56 and puts their tips near 22, still on the ticket. The
    // place is put back afterwards.
    const Placement before = d.place;
    d.place = d.place.at({262, 78}).scaled(0.58);
    d.part();
    sign_of(d, m.frame % 3);
    d.place = before;
}

// It ticks, and says whom it is for.
void ticking_parcel(Drawing& d, const Moment& m) {
    d.box(4, 4, m.width - 4, m.height - 4, cream, 6).depth(6);
    paint_text(d, "TO: MR RAT", {24, 20}, 30, ink);
    // The bomb keeps to the left edge and the rat to the right one, and the arrow takes up what
    // lies between. At a width of 400 the rat is at 334 and the shaft runs from 106 to 278. Below
    // 228 the shaft would run backwards.
    const Point bomb{62, 98}, rat{m.width - 66, 98};
    d.line_to({bomb.x + 44, 98}, {rat.x - 56, 98}, 6, red).detail();
    d.polygon({{rat.x - 60, 86}, {rat.x - 42, 98}, {rat.x - 60, 110}}, red, 1).detail();
    d.part();
    // The fuse goes first, so that the bomb covers its lower end; the spark sits on the upper end
    // and swells with the wave.
    d.line_to(bomb, bomb + Point{16, -32}, 3, tan);
    d.circle(bomb + Point{0, 4}, 23, night).depth(5);
    d.circle(bomb + Point{16, -32}, 5 + 2 * m.wave(), orange).flat();
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle(rat + Point{side * 19, -18}, 11, slate).flat();
    d.circle(rat + Point{0, 2}, 26, slate).depth(5);
    for (const double side : {-1.0, 1.0}) d.circle(rat + Point{side * 9, -3}, 6, cream).detail();
    d.box(rat.x - 5, rat.y + 10, rat.x + 5, rat.y + 20, cream, 1).detail();
}

// Whose hand it is
void address(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 3, night, 6).depth(4);
    paint_centred(d, m.frame ? "MR RAT" : "GRANNY", {m.width / 2, m.height / 2 - 10}, 20, cream);
}

// Hair and bun come before the face: the hair's circle of 60 shows as a rim around the face's 46.
// A frame other than 0 turns her glance aside and her smile of 6 into a frown of -6.
void granny(Drawing& d, const Moment& m) {
    const Point face{130, 92};
    d.part();
    d.blob({{56, 176}, {66, 142}, {130, 122}, {194, 142}, {204, 176}}, teal).depth(9);
    d.part();
    d.circle(face + Point{0, -14}, 60, smoke).depth(8);
    d.circle(face + Point{0, -76}, 20, smoke).depth(4);
    d.part();
    d.circle(face, 46, skin).depth(7);
    paint_eyes(d, face + Point{0, -6}, 17, 13, m.frame ? Point{-0.7, 0.5} : Point{0.3, 0});
    paint_bend(d, face + Point{0, 22}, 13, m.frame ? -6 : 6, 3);
}

// What one finds on one's door
void missed_you(Drawing& d, const Moment& m) {
    d.box(4, 4, m.width - 4, m.height - 4, cream, 4).depth(5);
    d.box(4, 4, m.width - 4, 26, red, 4).flat();
    paint_centred(d, "SORRY,", {m.width / 2, 42}, 24, ink);
    paint_centred(d, "WE MISSED YOU", {m.width / 2, 82}, 24, ink);
}

// Frame 0 makes the offer, and any other frame says what the hugger has come to think of it. The
// mouth is where the bubble points, so callers move it along with the face.
void offer(Drawing& d, const Moment& m, const char* minds, Point top_left, Point mouth) {
    paint_speech(d, m.frame ? minds : "FREE HUGS!", top_left, 20, mouth);
}

// Loves balloons
void hedgehog(Drawing& d, const Moment& m) {
    constexpr Color spines = rgb(104, 74, 62);
    constexpr Point middle{168, 126};
    std::vector<Point> back;
    // Even steps reach out to 124 and odd ones only to 96, which gives 14 spines with 13 notches
    // between them. The half circle goes from the left over the top to the right, so the two lower
    // corners must follow right first, or the outline would cross itself.
    for (int i = 0; i <= 26; ++i)
        back.push_back(middle + towards(270 - i * 180.0 / 26) * (i % 2 ? 96.0 : 124.0));
    back.push_back(middle + Point{118, 60});
    back.push_back(middle + Point{-118, 60});
    d.part();
    d.polygon(back, spines, 2).depth(12);
    d.part();
    d.ellipse(middle + Point{0, 24}, 74, 60, tan).depth(8);
    for (const double side : {-1.0, 1.0}) {  // arms, wide open
        d.part();
        d.stroke(curve({middle + Point{side * 62, 34}, middle + Point{side * 118, 20},
                        middle + Point{side * 156, -22}}),
                 {13, 12, 11}, tan)
            .depth(4);
    }
    d.part();
    paint_eyes(d, middle + Point{0, 6}, 25, 15, m.frame ? Point{-0.8, -0.4} : Point{0.2, 0.8});
    d.ellipse(middle + Point{0, 28}, 12, 9, ink).detail();
    paint_bend(d, middle + Point{0, 48}, 22, m.frame ? -8 : 11, 4);
    // Bubble and mouth move together: the offer stands at the lower left, the cry at the upper
    // right.
    offer(d, m, "OOPS!", middle + (m.frame ? Point{40, -66} : Point{-138, 88}),
          middle + (m.frame ? Point{50, 44} : Point{-6, 56}));
}

void cactus(Drawing& d, const Moment& m) {
    // Heights are counted up from the lower edge, so the cactus stands on the ground whatever the
    // picture's height.
    const double x = 128, ground = m.height;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(
             curve(
                 {{x + side * 14, ground - 34}, {x + side * 42, ground - 36}, {x + side * 46, ground - 66}}),
             {9, 9, 8}, leaf)
            .depth(4);
    }
    d.part();
    // The body goes 20 past the ground, so its lower end lies outside the picture. It comes after
    // the arms and covers where they begin, 14 from the middle.
    const Shape& body = d.box(x - 22, ground - 88, x + 22, ground + 20, leaf, 20).depth(7);
    for (int i = 0; i < 18; ++i) {
        // Three columns and six rows: i / 3 has to stay a whole number to name the row. Thorn 7 is
        // in column 1 and row 2, at x and 52 above the ground.
        const Point thorn{x - 20 + i % 3 * 20, ground - 80 + i / 3 * 14.0};
        d.line_to(thorn, thorn + Point{3, -5}, 1, cream).detail().on(body);
    }
    paint_eyes(d, {x, ground - 62}, 9, 8, {-0.6, 0.4});
    paint_bend(d, {x, ground - 42}, 9, m.frame ? -4 : 5, 3);
    offer(d, m, "OOPS!", {4, ground - 138}, {x - 8, ground - 46});
}

// The one to go to
void sheep(Drawing& d, const Moment& m) {
    const Point middle{m.width - 88, m.height - 58};
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // In frame 0 the hands are 72 out and raised by 30; in the others they come in to 18 and
        // down by 26, which is the hug.
        d.stroke(curve({middle + Point{side * 40, 10}, middle + Point{side * (m.frame ? 50 : 68), 0},
                        middle + Point{side * (m.frame ? 18 : 72), m.frame ? 26.0 : -30.0}}),
                 {13, 12, 11}, cream)
            .depth(4);
    }
    d.part();
    // The tufts are about 21 apart and 19 in radius, so they overlap into a woolly rim, and the
    // circle after them fills the hole in the middle.
    for (int i = 0; i < 14; ++i) d.circle(middle + towards(i * 360.0 / 14) * 48, 19, cream).depth(5);
    d.circle(middle, 50, cream).detail();
    d.part();
    d.ellipse(middle + Point{0, -52}, 27, 24, tan).depth(5);
    for (const double curl : {-16.0, 0.0, 16.0}) d.circle(middle + Point{curl, -74}, 12, cream).flat();
    // Two small bends stand for closed eyes while she hugs. Her mouth keeps its smile in all
    // frames, unlike those of the other two.
    if (m.frame)
        for (const double side : {-10.0, 10.0}) paint_bend(d, middle + Point{side, -54}, 6, 4, 2.5);
    else
        paint_eyes(d, middle + Point{0, -54}, 10, 8, {-0.7, 0.5});
    paint_bend(d, middle + Point{0, -40}, 8, 4, 2.5);
    offer(d, m, "AWWW!", {4, m.height - 152}, middle + Point{-16, -44});
}

// The barrel, from within
void barrel(Drawing& d, const Moment& m) {
    constexpr Color wood = rgb(150, 96, 62);
    for (int i = 0; i < 15; ++i) {
        const double left = i * m.width / 15, right = (i + 1) * m.width / 15;
        // The staves share the width and leave a gap of 2 on the right. The middle one, i = 7,
        // takes 0.2 of the night and the outermost 0.41, which makes the wall look round.
        d.box(left, 0, right - 2, m.height, mix(wood, night, 0.2 + 0.03 * std::abs(i - 7))).detail();
    }
    for (const double y : {0.12, 0.5, 0.88}) {
        d.box(0, m.height * y - 9, m.width, m.height * y + 9, slate).detail();
        for (int i = 0; i < 20; ++i) d.circle({(i + 0.5) * m.width / 20, m.height * y}, 3.4, steel).detail();
    }
    constexpr std::array colors{rose, sky, lemon, mint, orchid, orange};
    for (int i = 0; i < 22; ++i) {  // none of them looks at ease
        // The first nine balloons hang around a base of 230 and the rest around 110, since taking
        // away -40 adds 40. They are 64 apart from 40 to 1384, whatever the width.
        const Point middle{40.0 + i * 64, 190.0 + 110 * scatter(i, 5) - (i > 8 ? 80 : -40)};
        d.part();
        d.line_to(middle, middle + Point{4, 60}, 1, smoke).detail();
        d.ellipse(middle, 22, 27, mix(colors[i % 6], wood, 0.35)).depth(5);
        paint_eyes(d, middle + Point{-3, -4}, 8, 6, {-0.6, -0.8});
    }
}

// Somebody has mailed himself, and looks out at who climbs onto him.
void passenger(Drawing& d, const Moment& m) {
    // The bubble points at the left end of the slot, halfway down, and both are measured from the
    // right edge, so they stay together at other widths.
    paint_speech(d, "ARE WE THERE YET?", {4, 4}, 26, {m.width - 112, 84});
    d.part();
    d.box(m.width - 116, 52, m.width - 4, 116, ink, 8).flat();
    paint_eyes(d, {m.width - 60, 84}, 24, 15, blend({-0.6, 0.2}, {0.1, -0.8}, m.progress));
}

void door_plate(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 3, night, 8).depth(5);
    // Both lines ask the same question of the frame, so the halves of two different plates never
    // mix.
    paint_centred(d, m.frame ? "DEAD" : "NO CAT", {m.width / 2, 14}, 20, cream);
    paint_centred(d, m.frame ? "LETTERS" : "IN HERE", {m.width / 2, 44}, 20, cream);
}

const Table<Motif> pictures{{"postgloveplays", player_of_the_game, 160, 224},
                            {"postticket", ticket, 320, 160},
                            {"postticking", ticking_parcel},
                            {"postaddress", address},
                            {"postgranny", granny},
                            {"postmissedyou", missed_you},
                            {"postbarrel", barrel},
                            {"posthugger", hedgehog},
                            {"posthuggercactus", cactus},
                            {"posthuggersheep", sheep},
                            {"postpassenger", passenger},
                            {"postdoorplate", door_plate}};

}  // namespace

}  // namespace art
