/*
 * Paints a toy bowling alley, a nutcracker with a bad tooth, and toys kept waiting, each as a
 * picture that is looked up by name in the table at the end. A painter adds shapes to the Drawing
 * it is given and keeps nothing between calls, so the Moment alone decides which frame comes out.
 * Wide scenes count in columns and rows of the room through an InRoom; signs and small pictures
 * count in their own units, often from m.width and m.height. Shapes go in from back to front, so
 * moving a call changes what covers what.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the makers do when nobody looks: they bowl, see to a nutcracker's teeth, and let toys wait
namespace art {

namespace {

using half::InRoom;

constexpr Color wood = rgb(232, 178, 112);

// Walks the top edge from left to right and then back again 1.4 rows lower, which closes a lane
// equally thick, measured straight down, on flats and slopes. The points have to run from left to
// right and there must be at least one, since the grain starts at the first and ends at the last.
// The origin is the same {2, 2} that alley uses, so both count alike.
void plank(Drawing& d, const std::vector<Point>& top) {
    constexpr InRoom in{2, 2};
    std::vector<Point> outline;
    for (const Point& each : top) outline.push_back(in(each.x, each.y));
    for (auto each = top.rbegin(); each != top.rend(); ++each) outline.push_back(in(each->x, each->y + 1.4));
    d.part();
    const Shape& lane = d.polygon(outline, wood, 1).depth(5);
    // The grain lines run from row 9 to row 26, whatever the height of the lane, and on(lane)
    // keeps them to the wood. A lane outside these rows would get no grain.
    for (double x = top.front().x + 2; x < top.back().x; x += 3.4)
        d.line_to(in(x, 9), in(x + 0.4, 26), 1, shaded(wood, 0.2)).detail().on(lane);
}

// The ball is whoever runs. What misses the pins rolls back below the lane.
void alley(Drawing& d, const Moment&) {
    constexpr InRoom in{2, 2};
    plank(d, {{2, 10}, {16, 10}, {30, 17}, {34, 17}, {48, 24}, {58, 24}});
    // Nothing is painted between columns 58 and 76: the first lane ends there, and the second
    // begins after the gap.
    plank(d, {{76, 24}, {90, 24}, {98, 20}, {122, 20}});
    for (int i = 0; i < 4; ++i)  // to aim by
        d.polygon(in({{47 + i * 2.8, 24.3}, {48.6 + i * 2.8, 24.7}, {47 + i * 2.8, 25.1}}), red).detail();
    d.part();
    in.box(d, 10, 2.8, 22.6, 7.4, night, 8).depth(7);
    in.box(d, 10.5, 3.2, 22.1, 6.9, shaded(night, 0.3), 5).detail();
    paint_centred(d, "TODAY'S BALL:", in(16.3, 3.7), 17, honey);
    paint_centred(d, "YOU", in(16.3, 5.1), 24, rose);
    d.part();
    in.box(d, 24, 24.4, 38, 26.6, lit(slate, 0.1), 4).depth(4);
    paint_centred(d, "BALL RETURN", in(31, 24.9), 20, cream);
}

// Lights up once the ball has been through
void score(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 3, night, 10).depth(8);
    d.box(13, 13, m.width - 13, m.height - 13, shaded(night, 0.3), 6).detail();
    // Frame 0 shows eleven dark lamps from x 44 to 294. Later frames show the word instead, lemon
    // on odd ones and rose on even ones, so it blinks as the frames go on.
    if (m.frame)
        paint_centred(d, "STRIKE!", {m.width / 2, 34}, 50, m.frame % 2 ? lemon : rose);
    else
        for (int i = 0; i < 11; ++i) d.circle({44 + i * 25.0, m.height / 2}, 8, slate).flat();
}

void gutter(Drawing& d, const Moment& m) {
    // Frame 0 leaves the picture empty. After that the word climbs 8 with each frame: it is at 42
    // on frame 1 and at 34 on frame 2.
    if (m.frame) paint_centred(d, "GUTTER!", {m.width / 2, 50 - 8.0 * m.frame}, 53, lemon);
}

// His last two teeth are rats.
void nutcracker(Drawing& d, const Moment& m) {
    constexpr InRoom in{19, 2};
    constexpr Color hair = rgb(244, 240, 232), coat = rgb(200, 52, 56);
    d.part();
    in.box(d, 29, 2, 61, 8.4, night, 4).depth(10);  // his hat
    in.box(d, 27.6, 7.2, 62.4, 8.8, honey, 5).depth(4);
    d.circle(in(45, 5), 22, honey).depth(5);
    d.part();
    in.box(d, 31, 8.8, 61, 20, skin, 4).depth(9);
    in.box(d, 27.2, 8.8, 40, 16, skin, 4).flat();
    in.box(d, 55, 9, 64, 31, hair, 18).depth(8);
    d.part();
    d.ellipse(in(29, 12), 30, 22, lit(rose, 0.2)).depth(7);
    d.part();
    const Point eye = in(37, 11.6);
    d.ellipse(eye, 26, 24, cream).depth(3);
    // The pupil is the one thing here that moves.
    d.circle(eye + Point{-9, 7 + 2 * m.wave()}, 10, ink).detail();
    d.stroke(curve({eye + Point{-34, -24}, eye + Point{0, -38}, eye + Point{34, -26}}), {6}, hair).flat();
    d.part();
    d.blob(in({{28.4, 15.9}, {30, 14.2}, {37, 13.6}, {45, 14.6}, {51, 13.4}, {49, 15.9}}), hair).depth(6);
    d.part();  // his tongue, between the two
    in.box(d, 27, 20, 55, 23, rose, 10).depth(7);
    d.line_to(in(28.4, 21.2), in(50, 21.2), 3, shaded(rose, 0.2)).detail();
    d.part();  // the jaw, and the coat below it
    in.box(d, 27, 27, 55, 29.4, skin, 3).depth(6);
    in.box(d, 31, 28.4, 53, 31, hair, 12).depth(6);
    in.box(d, 55, 26.6, 61, 31, coat, 3).depth(5);
    d.part();
    paint_speech(d, "TOOTHACHE!", in(19.1, 12.2), 12, in(28.4, 15.6));
}

// As on the poster: the one smiles, and the other throbs.
void tooth(Drawing& d, const Moment& m) {
    const bool bad = m.says("bad");
    const Color enamel = bad ? smoke : cream;
    // One outline serves both teeth, turned over by the sign of up. The bad one has its crown at
    // 28 - 26 = 2 and its roots at 61; the good one has its crown at 36 + 26 = 62 and its roots at
    // 3. Without the shift of 4 the roots would reach 65 or -1.
    const double up = bad ? 1 : -1, middle = 32 - up * 4;
    d.polygon({{3, middle - up * 26},
               {61, middle - up * 26},
               {57, middle + up * 33},
               {44, middle + up * 14},
               {20, middle + up * 14},
               {7, middle + up * 33}},
              enamel, 8)
        .depth(6);
    for (const double x : {22.0, 42.0}) d.circle({x, 28}, 4, ink).detail();
    paint_bend(d, {32, bad ? 42.0 : 36.0}, 9, bad ? -6 : 6, 2.6);
    if (bad)
        d.polygon({{50, 4}, {36 - 3 * m.wave(2), 20}, {46, 20}, {40, 34}, {60, 15}, {50, 15}}, red, 1).flat();
}

void mouth(Drawing& d, const Moment& m) { d.box(0, 0, m.width, m.height, shaded(brick, 0.35)).detail(); }

// Behind the one that was all right
void sorry(Drawing& d, const Moment& m) {
    // The dark mouth fills the whole picture, so it has to come before the words.
    mouth(d, m);
    paint_centred(d, "OTHER", {m.width / 2, 54}, 25, cream);
    paint_centred(d, "ONE!", {m.width / 2, 86}, 30, lemon);
}

// Who has brought sixty of them
void next_patient(Drawing& d, const Moment& m) {
    // The two points at x 190 stay where they are, and the snout moves by the full gape, so the
    // upper jaw swings as if on a hinge. Its teeth and its eye subtract the same gape to stay with
    // it.
    const double gape = 7 * m.wave();
    d.polygon({{30, 70 - gape}, {150, 30 - gape}, {190, 44}, {190, 96}, {120, 84 - gape / 2}}, moss, 8)
        .depth(8);
    d.part();
    d.polygon({{20, 126}, {190, 90}, {190, 128}, {30, 144}}, moss, 8).depth(7);
    for (int i = 0; i < 8; ++i) {
        const double x = 40 + i * 14;
        d.polygon({{x, 72 - gape + i * 1.6}, {x + 11, 72 - gape + i * 1.6}, {x + 5, 88 - gape + i * 1.6}},
                  cream, 1)
            .flat();
        // The lower jaw climbs 36 over a length of 170, which is about 3 for each step of 14
        // between the teeth. That is where i * 3.0 comes from; with another slope the teeth would
        // leave the jaw.
        d.polygon({{x, 124 - i * 3.0}, {x + 11, 122 - i * 3.0}, {x + 5, 108 - i * 3.0}}, cream, 1).flat();
    }
    d.part();
    d.circle({150, 32 - gape}, 13, cream).depth(3);
    d.circle({146, 33 - gape}, 5, ink).detail();
    paint_text(d, "NEXT!", {20, 4}, 26, lemon);
}

// Hangs where the bombs are.
void poster(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, cream, 6).depth(5);
    // Inside this painter the name hides the function tooth above. Again up turns the outline
    // over: -1 puts the roots on top, 1 puts them below.
    const auto tooth = [&](double y, double up, Color color) {
        d.part();
        d.polygon({{30, y - up * 16},
                   {72, y - up * 16},
                   {68, y + up * 18},
                   {58, y + up * 4},
                   {44, y + up * 4},
                   {34, y + up * 18}},
                  color, 6)
            .depth(5);
        for (const double x : {44.0, 58.0}) d.circle({x, y - 4}, 3, ink).detail();
    };
    tooth(36, -1, cream);
    paint_bend(d, {51, 38}, 8, 5, 2);
    tooth(98, 1, smoke);
    paint_bend(d, {51, 106}, 8, -5, 2);
    d.part();
    paint_text(d, "FINE", {94, 28}, 19, moss);
    paint_text(d, "OUCH", {94, 86}, 19, brick);
    d.polygon({{76, 74}, {90, 94}, {80, 94}, {92, 114}, {70, 98}, {80, 96}}, red, 1).flat();
}

// They stand, since somebody told them to, and look at their watches.
void waiting(Drawing& d, const Moment& m) {
    constexpr Color suits[] = {teal, sea, grape, moss, brick};
    constexpr double stands_at[] = {23, 21, 21, 19, 19};  // rows of the room
    for (int i = 0; i < 5; ++i) {
        // All five are written with their feet on row 18, and the origin moves instead. It is row
        // -1 for the first and row 3 for the last, so the first stands four rows lower in the
        // picture.
        const InRoom in{32, 22 - stands_at[i]};
        // The first and the fifth look together on frame 0, because 4 % 4 is 0 as well. The same
        // half row takes the head left and down and brings the watch up, so the two meet.
        const double x = 37 + i * 12.4, look = m.frame == i % 4 ? 0.5 : 0;
        d.part();
        in.box(d, x - 1.6, 13, x - 0.3, 18, night, 3).depth(3);
        in.box(d, x + 0.3, 13, x + 1.6, 18, night, 3).depth(3);
        in.box(d, x - 2.4, 9, x + 2.4, 14, suits[i], 12).depth(7);
        d.part();
        d.circle(in(x - look, 7.4 + look), 34, skin).depth(7);
        d.polygon(in({{x - 2.3 - look, 6.6 + look},
                      {x - 1.6 - look, 4.9 + look},
                      {x + 1.6 - look, 4.9 + look},
                      {x + 2.3 - look, 6.6 + look}}),
                  red, 6)
            .depth(4);
        d.ellipse(in(x - 2.2 - look, 7.8 + look), 15, 11, lit(rose, 0.2)).depth(3);
        for (const double side : {-1.1, 0.3}) {
            d.circle(in(x + side - look, 7 + look), 7, cream).flat();
            d.circle(in(x + side - 0.15 - look, 7.2 + look), 3, ink).detail();
        }
        d.part();  // the watch comes up
        d.line_to(in(x + 1.6, 10), in(x - 2.6, 11 - look), 7, shaded(suits[i], 0.1));
        d.circle(in(x - 3, 11 - look), 11, cream).flat();
        d.line_to(in(x - 3, 11 - look), in(x - 3, 10.6 - look), 1.4, ink).detail();
        d.line_to(in(x - 3, 11 - look), in(x - 2.7, 11.1 - look), 1.4, ink).detail();
    }
}

// Only the second one is right.
void rule(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, honey, 14).depth(12);
    d.part();
    paint_centred(d, "DON'T", {m.width / 2, 50}, 54, brick);
    paint_centred(d, m.frame ? "JUMP" : "RUN", {m.width / 2, 142}, 62, brick);
}

// What they say to who walked, and to who ran
void remark(Drawing& d, const Moment& m) {
    constexpr const char* words[] = {"THANK YOU", "3 HOURS LATER", "TOO EARLY!"};
    d.box(2, 2, m.width - 2, m.height - 2, cream, 8).depth(4);
    d.part();
    // The frame picks the words directly, so it has to be 0, 1 or 2.
    paint_centred(d, words[m.frame], {m.width / 2, 20}, 26, m.frame == 1 ? brick : ink);
}

const Table<Motif> pictures{
    {"toyalley", alley},         {"toyalley_gutter", gutter}, {"toyalley_score", score},
    {"toycracker", nutcracker},  {"toytooth", tooth},         {"toycracker_poster", poster},
    {"toycracker_mouth", mouth}, {"toycracker_sorry", sorry}, {"toycracker_next", next_patient},
    {"toywaiting", waiting},     {"toywaiting_rule", rule},   {"toywaiting_remark", remark}};

}  // namespace

}  // namespace art
