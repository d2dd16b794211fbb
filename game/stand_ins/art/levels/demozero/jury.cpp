/*
 * Paints a level in which three judges eat whoever comes along: the hanging sign and the judges'
 * coats, their faces, their food and cutlery, and the marks they hold up. Every picture is a
 * function that adds shapes to a Drawing, and the table at the end ties it to a name. Where a
 * picture changes, it reads the Moment: mood_of turns its words into a mood for the two faces, and
 * others go by the frame number. Shapes are laid from back to front, so the order of the calls
 * decides what covers what. The two faces share one head position and one bubble width, and
 * nothing is kept between calls.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three judges, and whoever runs in is the dish
namespace art {

namespace {

// The backdrop in jury sends its colours through here, so that they lean towards one muted violet.
// The lettering on its sign is the exception and stays plain cream.
Color pale(Color color) { return mix(color, rgb(150, 126, 186), 0.42); }

// What somebody says, in a bubble that is always equally wide: a shorter word is larger, and hides what
// stands behind it.
void say(Drawing& d, std::string_view words, Point top_left, double width, Point mouth) {
    // Dividing by 100 gives the width of the words per unit of letter size, and 1.2 leaves room at
    // the sides, also counted in letter sizes. Words that measure 300 at size 100 get 152 / (3 +
    // 1.2), about size 36, in a bubble 152 wide.
    paint_speech(d, words, top_left, width / (text_width(words, 100) / 100 + 1.2), mouth);
}

// The two who sit behind the table, shoulders first

void coat(Drawing& d, Point neck, Color color) {
    // Offsets count from the neck, so one outline serves both judges and moves with them.
    const auto around = [&](double x, double y) { return neck + half::at(x, y); };
    d.part();
    d.polygon({around(-13, 24), around(-11, 4), around(-5, 0), around(5, 0), around(11, 4), around(13, 24)},
              pale(color), 20)
        .depth(14);
    for (const double y : {8.0, 12.0}) d.circle(around(0, y), 7, pale(cream)).detail();
}

void jury(Drawing& d, const Moment&) {
    const half::InRoom in{10, 30};
    d.line = pale(night);
    // Two cords end at y 55, exactly where the box begins, so the sign seems to hang from above.
    for (const double x : {15.0, 25.0}) d.line_to(in(x, 30), in(x, 55), 3, pale(smoke));
    d.part();
    in.box(d, 12, 55, 28, 60, pale(brick), 10).depth(6);
    // Both lines are centred on x 20, halfway between the edges of the box at 12 and 28. Whoever
    // moves the box has to move this number as well.
    const auto line = [&](std::string_view words, double y, double high) {
        paint_centred(d, words, in(20, y), high, cream);
    };
    line("TODAY'S DISH:", 55.6, 22);
    line("YOU", 57.2, 34);
    coat(d, in(81.5, 51), rose);
    coat(d, in(50, 57), teal);
    // what the boards are held up with
    for (const Point board : {Point{59.2, 57}, Point{97.2, 39.2}, Point{87.5, 51}}) {
        d.part();
        // Each pole starts at its own board but ends at y 66, so a higher board simply gets a
        // longer pole.
        d.line_to(in(board.x, board.y), in(board.x, 66), 5, pale(cream));
    }
    d.part();
    d.line_to(in(143, 41), in(143, 52), 40, pale(skin)).depth(12);  // and the pillar
}

// The order matters: bowler and curls use the value as an index into their words, where 0 is the
// waiting line, 1 the one after tasting and 2 the call for more.
enum Mood { waits, has_tasted, wants_more };

// "waits" is asked first, then "tasted". A moment that says neither counts as wants_more, so the
// result always fits the three words of a face.
Mood mood_of(const Moment& m) { return m.says("waits") ? waits : m.says("tasted") ? has_tasted : wants_more; }

// Tongue and teeth are tied to the mouth with on(), since they are larger than it. With a height
// of 50 the tongue is centred 40 below the middle and reaches 70, well past the lower edge of the
// mouth.
void jaws(Drawing& d, Point middle, double wide, double high) {
    const Shape& mouth = d.ellipse(middle, wide, high, brick).flat();
    d.ellipse(middle + Point{0, high * 0.8}, wide * 0.7, high * 0.6, rose).detail().on(mouth);
    d.box(middle.x - wide, middle.y - high, middle.x + wide, middle.y - high * 0.62, cream, 0)
        .detail()
        .on(mouth);
}

// Bowler and curls are both built around this head, with hats, hair and mouths as offsets from it.
// Moving it shifts both faces but leaves their bubbles where they are.
constexpr Point head = half::at(9, 16), bubble = half::at(16.4, 13);
constexpr double bubble_width = 152;

void face(Drawing& d, Color color) {
    d.part();
    // The ears are centred on the very edge of the face, 116 to either side, and come first, so
    // the face covers their inner halves.
    for (const double side : {-1.0, 1.0}) d.circle(head + Point{side * 116, 6}, 22, color).depth(5);
    d.ellipse(head, 116, 136, color).depth(14);
}

// Shared by bowler and chewing: the patch that chewing lays over his mouth has to match his skin
// after tasting, or its edge would show.
constexpr Color queasy = mix(skin, leaf, 0.35);

// The mood picks skin, eyes, mouth and words together. After tasting he gets squeezed eyes and a
// hanging tongue of his own; the other two moods share open eyes and jaws, and differ in where he
// looks.
void bowler(Drawing& d, const Moment& m) {
    const Mood mood = mood_of(m);
    face(d, mood == has_tasted ? queasy : skin);
    const Point mouth = head + Point{0, 58};
    if (mood == has_tasted) {
        for (const double side : {-1.0, 1.0}) {
            const Point eye = head + Point{side * 42, -34};
            // The middle point lies towards the nose and the two others away from it, so side -1
            // gives > and side 1 gives <.
            d.stroke({eye + Point{side * 26, -18}, eye + Point{-side * 14, 0}, eye + Point{side * 26, 18}},
                     {6}, ink)
                .detail();
        }
        d.stroke(curve({mouth + Point{-56, 16}, mouth + Point{-28, -6}, mouth + Point{0, 8},
                        mouth + Point{28, -6}, mouth + Point{56, 16}}),
                 {6}, brick)
            .detail();
        d.part();
        d.ellipse(mouth + Point{22, 34}, 20, 32, rose).depth(6);
        d.line_to(mouth + Point{22, 12}, mouth + Point{22, 46}, 2, brick).detail();
    } else {
        paint_eyes(d, head + Point{0, -38}, 40, 34, mood == waits ? Point{-0.45, 0.4} : Point{0.3, 0.5});
        jaws(d, mouth, 62, 50);
    }
    d.part();
    d.ellipse(head + Point{0, -4}, 22, 16, red).depth(5);
    d.part();
    // Crown, band and brim go on after the face, because they hide its top: the face reaches 136
    // above the head's middle, and the hat comes down to 84. The brim starts 2 above the lower
    // edge of the band, which leaves no gap.
    d.box(head.x - 96, head.y - 190, head.x + 96, head.y - 96, ink, 40).depth(10);
    d.box(head.x - 96, head.y - 120, head.x + 96, head.y - 104, red, 0).detail();
    d.part();
    d.box(head.x - 146, head.y - 106, head.x + 146, head.y - 84, ink, 8).depth(4);
    constexpr std::string_view words[] = {"AAAH!", "NEEDS SALT!", "SECONDS!"};
    say(d, words[mood], bubble - Point{0, 48}, bubble_width, head + Point{70, 50});  // above the pepper
}

// Over his mouth, and over who is in it
void chewing(Drawing& d, const Moment& m) {
    // Frame 0 and all frames after 6 stay empty, so the face underneath shows as it is. Only
    // frames 1 to 6 chew.
    if (m.frame == 0 || m.frame > 6) return;
    const Point middle{m.width / 2, m.height / 2};
    // Whole-number division holds each side for two frames: frame 1 gives -1, 2 and 3 give 1, 4
    // and 5 give -1, and 6 gives 1. The bulging cheek and the bend of the lips both follow it.
    const double side = m.frame / 2 % 2 ? 1 : -1;
    d.ellipse(middle + Point{0, 6}, 92, 54, queasy).detail();
    d.circle(middle + Point{side * 62, 0}, 40, queasy).depth(8);
    d.part();
    d.stroke(
         curve({middle + Point{-40, side * 5}, middle + Point{0, -side * 6}, middle + Point{40, side * 5}}),
         {8}, brick)
        .detail();
}

void curls(Drawing& d, const Moment& m) {
    const Mood mood = mood_of(m);
    // Nine curls lie on an arc behind the face, so they must come before it. The middle one sits
    // 100 above the head's middle, the outermost, at i = 4, 104 to the side and 12 below. Five
    // more follow after the face and fall over the forehead.
    for (int i = -4; i <= 4; ++i) d.circle(head + Point{i * 26.0, -100 + i * i * 7.0}, 36, lemon).depth(8);
    face(d, tan);
    for (int i = -2; i <= 2; ++i) d.circle(head + Point{i * 36.0, -118 + i * i * 5.0}, 32, lemon).depth(7);
    const Point mouth = head + Point{0, 74};
    d.part();
    if (mood == has_tasted) {
        for (const double side : {-1.0, 1.0}) paint_bend(d, head + Point{side * 44, -40}, 30, -18, 6);
        jaws(d, mouth + Point{0, -6}, 70, 46);
        for (int i = 0; i < 16; ++i) {
            // Angle, distance and size each use a different second argument of scatter, so that
            // they vary independently of one another.
            const Point drop = towards(62 + scatter(i) * 62) * (120 + scatter(i, 1) * 70);
            d.circle(head + Point{0, 20} + drop, 3 + 4 * scatter(i, 2), ice).detail();
        }
    } else if (mood == waits) {
        paint_eyes(d, head + Point{0, -44}, 40, 34, {-0.45, 0.5});
        paint_bend(d, mouth, 34, -12, 6, brick);
    } else {
        paint_eyes(d, head + Point{0, -44}, 40, 34, {0.45, 0.3});
        jaws(d, mouth, 66, 34);
    }
    d.part();
    // After tasting, the nose grows from 40 to 48 and its height from 32 to 38.4. Its centre
    // stays, so its top rises by 6.4, which matters to whatever lands there.
    const double swollen = mood == has_tasted ? 48 : 40;
    d.ellipse(head + Point{0, 12}, swollen, swollen * 0.8, red).depth(9);  // one lands on it
    d.ellipse(head + Point{-12, 0}, 10, 6, cream).detail();
    for (const double side : {-1.0, 1.0}) d.ellipse(head + Point{side * 16, 32}, 8, 5, brick).detail();
    constexpr std::string_view words[] = {"PEPPER?", "A-A-ATCHOO!", "SECONDS!"};
    say(d, words[mood], bubble, bubble_width, head + Point{84, 66});
}

// The spoon of the first, and what lies in it. It is gone once it has flipped somebody.
void spoon(Drawing& d, const Moment&) {
    d.line_to({150, 62}, {420, 30}, 8, smoke).depth(4);
    d.part();
    d.circle({424, 30}, 26, skin).depth(7);
    for (int i = 0; i < 3; ++i) d.circle({408.0 + i * 14, 14}, 10, skin).depth(3);
    d.part();
    // The fruit comes before the bowl of the spoon: it reaches down to y 92, and the bowl, painted
    // afterwards from y 62, hides its lower part so that it seems to lie inside.
    d.polygon(curve({{48, 16}, {28, 50}, {60, 92}, {96, 92}, {128, 50}, {108, 16}, {78, 24}, {48, 16}}), red)
        .depth(9);
    // Remainder and whole-number division lay the seven seeds out in rows of four: four at y 38,
    // then three at y 58.
    for (int i = 0; i < 7; ++i) d.ellipse({52.0 + i % 4 * 18, 38.0 + i / 4 * 20}, 2.5, 4, lemon).detail();
    d.polygon({{40, 18}, {78, 30}, {116, 18}, {84, 8}, {78, 0}, {72, 8}}, leaf, 3).depth(4);
    d.part();
    d.polygon(curve({{4, 62}, {78, 76}, {152, 62}, {124, 100}, {78, 108}, {32, 100}, {4, 62}}), smoke)
        .depth(9);
}

// Its first frame is a wall. During the escape somebody shakes it over the dish.
void pepper(Drawing& d, const Moment& m) {
    const double wide = 192, high = 240;
    if (m.frame > 0) {
        // The grains must be painted before d.place changes, or they would turn along with the
        // shaker. Each falls 73 a frame and wraps after 220: one that starts at 200 is at 273 -
        // 220 = 53 in frame 1, which puts it at y 303.
        for (int i = 0; i < 26; ++i)
            d.circle({70 + scatter(i) * 110, 250 + std::fmod(scatter(i, 1) * 220 + m.frame * 73, 220)}, 3,
                     ink)
                .detail();
        d.part();
        // Read from left to right: go to the pivot, turn, shrink, then step back by half the size.
        // The last step makes the shaker turn about its own middle instead of its corner. Frame 1
        // turns it by 174 degrees, nearly upside down.
        d.place = d.place.at({128, 118}).turned(168 + m.frame * 6).scaled(0.7).at({-wide / 2, -high / 2});
    } else {
        // Standing, it is pushed down until its base meets the lower edge of the picture, whatever
        // the height.
        d.place = d.place.at({32, m.height - high});
    }
    const Shape& glass = d.box(2, 56, wide - 2, high, ice, 8).depth(16);
    d.box(0, 96, wide, high, slate, 0).detail().on(glass);
    for (int i = 0; i < 40; ++i)
        d.circle({12 + scatter(i) * 168, 102 + scatter(i, 1) * 130}, 3, ink).detail().on(glass);
    d.part();
    d.box(28, 130, wide - 28, 182, cream, 8).depth(4);
    paint_centred(d, "PEPPER", {wide / 2, 144}, 24, ink);
    d.part();
    d.box(0, 0, wide, 58, smoke, 12).depth(10);
    for (int i = 0; i < 5; ++i) d.circle({32.0 + i * 32, 22}, 6, ink).detail();
}

// The third: who slides in between her lips comes out on top.
void glutton(Drawing& d, const Moment&) {
    const half::InRoom in{134, 24};
    d.circle(in(153.6, 32.6), 66, rust).depth(12);  // a bun
    // The second coil is turned further and smaller, 20 by 21 inside 32 by 36, so the bun looks
    // wound up.
    for (const double turned : {20.0, 50.0})
        d.ellipse(in(153.6, 32.6), 40 - turned * 0.4, 46 - turned * 0.5, shaded(rust, 0.2), turned).detail();
    d.part();
    // One width belongs to each point, so the hair swells from 60 to 96 and narrows to 50. It
    // comes before the head, which covers its front.
    d.stroke(curve({in(155, 39), in(163, 39.6), in(169, 45), in(170, 53), in(166, 60)}), {60, 88, 96, 84, 50},
             rust)
        .depth(14);
    d.part();
    // her cheeks are full of whoever she has swallowed last
    d.blob(in({{149, 38},
               {155, 36.4},
               {162, 38},
               {166, 45},
               {165.6, 54},
               {160, 60},
               {153, 60.6},
               {148.6, 57},
               {148, 52},
               {148, 49.4},
               {148, 46},
               {147.4, 44.6},
               {144.4, 44.4},
               {143.6, 42.6},
               {147.4, 41}}),
           skin)
        .depth(14);
    d.ellipse(in(145.6, 43.7), 9, 4, brick).detail();
    d.circle(in(158.6, 50), 34, rose).detail();
    d.part();
    d.line_to(in(151, 47.6), in(156, 47.8), 5, brick).detail();
    in.box(d, 148.2, 46, 152, 49, brick, 6).flat();
    for (const double x : {148.8, 149.8, 150.8}) in.box(d, x - 0.4, 46.4, x + 0.4, 47.4, cream, 3).flat();
    d.part();
    // The lips follow the teeth and cover them in part: the upper lip comes down to 46.9, while
    // the teeth span 46.4 to 47.4, so their lower halves remain in view.
    d.blob(in({{146.8, 46.8}, {147.4, 45.4}, {148.8, 44.9}, {150, 45.3}, {152.8, 46.9}, {150, 46.9}}), red)
        .depth(5);
    d.part();
    d.blob(in({{147, 48.4}, {150, 48.3}, {152.8, 48.1}, {150.8, 50}, {148.6, 50.3}, {147.2, 49.6}}), red)
        .depth(5);
    d.part();
    paint_bend(d, in(152.6, 42.4), 26, -18, 6);
    d.stroke(curve({in(150.4, 39.6), in(152.6, 38.6), in(155.4, 39.4)}), {6}, rust).detail();
    d.part();
    d.circle(in(163, 47), 26, skin).depth(8);
    d.circle(in(163, 49.6), 10, honey).depth(3);
}

// How she looks at what comes towards her
void appetite(Drawing& d, const Moment&) {
    d.box(16, 0, 110, 76, skin, 14).detail();
    d.ellipse({58, 40}, 28, 33, cream).flat();
    // The pupil sits 14 to the left of the white's middle and 6 below it, on the side where her
    // mouth is.
    d.circle({44, 46}, 13, ink).detail();
}

// What she has to say below her tray, and what is on it
void tray(Drawing& d, const Moment&) {
    const half::InRoom in{126, 26};
    say(d, "DELICIOUS!", in(136.4, 28.4), 170, in(149.6, 34.6));
    // The fingers come before the tray, which ends at y 39, so only their tips show beneath it.
    for (const double x : {141.0, 142.8, 144.6}) d.line_to(in(x, 38), in(x, 39.6), 12, skin).depth(4);
    d.part();
    footing(d, in({{130, 37}, {149, 37}, {149, 39}, {130.8, 39}, {130, 38.2}}), smoke, 4).depth(7);
    d.line_to(in(131, 37.6), in(147, 37.6), 2, cream).detail();
    // her tongue
    d.part();
    footing(d, in({{140, 48}, {150, 48}, {150, 49.4}, {141, 49.4}, {139.4, 48.8}}), rose, 8).depth(5);
    say(d, "SMALL BITES!", in(129, 40.4), 150, in(146.4, 46.4));
}

// Below its icing, which goes slice by slice as soon as they want more
void cake(Drawing& d, const Moment&) {
    const half::InRoom in{91, 47};
    // The outline starts at the lower left, climbs, runs along the uneven top and ends at the
    // lower right. Points have to be added in that order, or the edge would cross itself.
    std::vector<Point> crumbs{in(92, 64.4), in(92, 50)};
    for (int x = 93; x < 150; ++x) crumbs.push_back(in(x, 50 + 0.3 * scatter(x)));
    crumbs.push_back(in(150, 64.4));
    const Shape& all = d.polygon(crumbs, rgb(250, 222, 168), 4).depth(0);
    for (const double y : {54.4, 58.0, 61.6}) {
        in.box(d, 92, y, 150, y + 1.3, cream, 0).detail().on(all);
        // The red is thinner than the cream, 54.9 to 55.4 within 54.4 to 55.7, so each layer keeps
        // a pale rim above and below.
        in.box(d, 92, y + 0.5, 150, y + 1.0, red, 0).detail().on(all);
    }
    for (int i = 0; i < 90; ++i)
        d.ellipse(in(92.6 + scatter(i) * 56, 51 + scatter(i, 1) * 13), 4, 2.4, tan).detail().on(all);
    for (const double x : {111.0, 128.0}) {
        paint_text(d, "SLIDE IN", in(x, 51), 26, red);
        for (int i = 0; i < 3; ++i) {
            // The arrowheads follow the words. For the text at 111 the last one ends at 126.2,
            // just before the next text begins at 128.
            const double tip = x + 12 + i * 1.2;
            d.stroke({in(tip, 51.1), in(tip + 0.8, 51.8), in(tip, 52.5)}, {3.4}, red).detail();
        }
    }
}

// It comes down for the escape, and its tines leave one cell free.
void fork(Drawing& d, const Moment& m) {
    // Everything but the top of the handle is measured from the lower edge, so a taller picture
    // only makes the handle longer.
    const double low = m.height, middle = m.width / 2;
    d.line_to({middle, -20}, {middle, low - 130}, 9, smoke).depth(5);
    d.polygon({{2, low - 120},
               {18, low - 140},
               {m.width - 18, low - 140},
               {m.width - 2, low - 120},
               {m.width - 2, low - 84},
               {2, low - 84}},
              smoke, 8)
        .depth(6);
    // Each tine is 12 wide at the top and 6 at the tip. The gaps beside the middle one are both
    // m.width / 2 - 20 wide at the top, so moving a tine changes where somebody fits.
    for (const double x : {2.0, middle - 6, m.width - 14})
        d.polygon({{x, low - 90}, {x + 12, low - 90}, {x + 9, low - 1}, {x + 3, low - 1}}, smoke, 2).depth(4);
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Each finger is 22 high but only 20 below the last, so they overlap by 2 and read as one
        // grip.
        d.box(1, low - 290 + i * 20, m.width - 1, low - 268 + i * 20, skin, 10).depth(6);
    }
}

// Someone below the table wants a bite, too.
void gob(Drawing& d, const Moment& m) {
    const half::InRoom in{15, 62};
    // Frame 0 is the closed mouth and returns early; every other frame paints the open one.
    if (m.frame == 0) {
        d.blob(in({{16, 65.4},
                   {17.4, 64},
                   {21.4, 63.9},
                   {23, 64.1},
                   {24.6, 63.9},
                   {28.6, 64},
                   {30, 65.4},
                   {28.9, 68},
                   {23, 68.8},
                   {17.1, 68}}),
               red)
            .depth(8);
        d.stroke(curve({in(17.4, 65.2), in(20.6, 66), in(23, 65.7), in(25.4, 66), in(28.6, 65.2)}), {3},
                 brick)
            .detail();
        d.ellipse(in(20, 67.2), 18, 4, rose).detail();
        return;
    }
    const Shape& throat = in.box(d, 17, 63.9, 29, 69, brick, 10).depth(0);
    // Odd frames lift the tongue by 0.4, from 68.4 to 68.0, so it moves as the frames go by.
    d.ellipse(in(23, 68.4 - m.frame % 2 * 0.4), 84, 36, rose).detail().on(throat);
    d.line_to(in(23, 66.8), in(23, 69), 2, red).detail();
    for (int i = 0; i < 3; ++i)
        for (const double side : {-1.0, 1.0}) {
            const double x = 23 + side * 5.3;
            in.box(d, x - 0.6, 64.3 + i * 1.3, x + 0.6, 65.4 + i * 1.3, cream, 4).depth(2);
        }
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to(in(23 + side * 6.5, 64.6), in(23 + side * 6.5, 68.6), 9, red).depth(4);
    }
}

// The marks that they hold up, one behind the other
void mark(Drawing& d, const Moment& m) {
    constexpr std::string_view marks[] = {"3", "5", "6", "9", "1", "0"};
    // The frame is the index, so this picture may only be asked for with frames 0 to 5. Odd frames
    // also swap the colours, which keeps neighbours apart when they overlap.
    const std::string_view digits = marks[m.frame];
    d.circle({m.width / 2, m.height / 2}, m.width / 2 - 3, m.frame % 2 ? lemon : cream).depth(7);
    d.part();
    paint_centred(d, digits, {m.width / 2, m.height / 2 - 20}, 40, m.frame % 2 ? red : ink);
}

void encore(Drawing& d, const Moment& m) {
    // The bubble keeps 4 free on both sides, and its tail points to the lower right corner.
    say(d, "SECONDS!", {4, 4}, m.width - 8, {m.width - 10, m.height - 4});
}

// The functions share one signature so that they fit this table, which is why some take a Moment
// they leave unnamed. The unnamed namespace lets the level's other files have a table of the same
// name.
const Table<Motif> pictures{
    {"demozero_jury", jury},       {"demozero_bowler", bowler},     {"demozero_curls", curls},
    {"demozero_spoon", spoon},     {"demozero_pepper", pepper},     {"demozero_glutton", glutton},
    {"demozero_tray", tray},       {"demozero_cake", cake},         {"demozero_fork", fork},
    {"demozero_gob", gob},         {"demozero_mark", mark},         {"demozero_encore", encore},
    {"demozero_chewing", chewing}, {"demozero_appetite", appetite},
};

}  // namespace

}  // namespace art
