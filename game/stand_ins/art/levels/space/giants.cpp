/*
 * Paints the pieces of three scenes: a head that is open from ear to ear, a potato on its couch,
 * and an apple with its stem, its worm and the next apple. Large pieces use room coordinates
 * through their own InRoom, small ones use the picture's own, starting at its corner. Where a way
 * leads through somebody, the solid shape comes first and the hollow is painted over it. Apple,
 * stem and neighbour have separate origins but share one set of room coordinates, so their edges
 * have to agree. The table at the end gives some functions two names, and those ask the Moment
 * which one is meant.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever is so large that the road leads through him
namespace art {

namespace {

using half::InRoom;

constexpr Color tanned = rgb(236, 178, 132), brain = rgb(240, 140, 160), empty = rgb(84, 52, 84),
                steel = rgb(150, 164, 180);

// In at the left ear, over a brain, below a cabinet, and out through the wax
void head(Drawing& d, const Moment&) {
    constexpr InRoom in{36, 0};
    // Inside this function the name skin means this shape and hides the palette's colour, which is
    // why the head is painted in tanned.
    const Shape& skin =
        d.polygon(in({{46, 10}, {54, 1}, {156, 1}, {164, 10}, {164, 46}, {152, 61}, {58, 61}, {46, 46}}),
                  tanned, 30)
            .depth(16);
    // One ear serves for both sides: to is -1 on the left and 1 on the right, so the outermost
    // points are at columns 37 and 173.
    for (const auto& [x, to] : {std::pair{46.0, -1.0}, {164.0, 1.0}}) {
        d.part();
        d.blob(in({{x - to * 2, 25},
                   {x + to * 5, 22},
                   {x + to * 9, 27},
                   {x + to * 8, 36},
                   {x + to * 4, 44},
                   {x - to * 2, 43}}),
               tanned)
            .depth(10);
        d.blob(in({{x, 28.4}, {x + to * 4, 26}, {x + to * 6, 30}, {x + to * 5, 36}, {x, 38.6}}),
               shaded(tanned, 0.25))
            .detail();
    }
    d.part();
    in.box(d, 42, 28, 66, 37, empty, 6).flat();
    in.box(d, 140, 29, 164.6, 37, empty, 6).flat();
    const Shape& room = d.polygon(in({{58, 6}, {146, 6}, {146, 37}, {58, 37}}), empty, 6).flat();
    // These two patches cover the joints at columns 58 and 146, where the passages meet the room.
    // Without them the edges of the separate shapes would cross the way through.
    in.box(d, 54, 28, 60, 37, empty, 0).detail();
    in.box(d, 144, 29, 150, 37, empty, 0).detail();
    // All nine threads start in the upper left corner. Their ends go from (60, 15) to (71.2, 7),
    // so the fan opens from steep to nearly level.
    for (int i = 0; i < 9; ++i)  // cobwebs
        d.line_to(in(58, 6), in(60 + i * 1.4, 15 - i), 1.4, lit(empty, 0.25)).detail().on(room);
    // The words are on the back wall, so they have to be painted before the brain and the cabinet.
    paint_text(d, "MIND", in(75, 8.6), 46, lit(empty, 0.3));
    paint_text(d, "THE GAP", in(71, 15.6), 46, lit(empty, 0.3));
    d.part();
    const Shape& folds =
        d.polygon(in({{68, 37}, {78, 27}, {120, 27}, {130, 37}, {122, 38.6}, {76, 38.6}}), brain, 4)
            .depth(12);
    // Every fold winds up to row 28.6, whatever the outline does. At column 73 the brain begins
    // only at row 32, so on(folds) has to cut off what is above.
    for (int i = 0; i < 17; ++i) {
        const double x = 73 + i * 3.2;
        d.stroke(curve({in(x, 37), in(x + 1.6, 35), in(x - 0.4, 33), in(x + 1.8, 31), in(x + 0.4, 28.6)}),
                 {4}, shaded(brain, 0.2))
            .detail()
            .on(folds);
    }
    d.part();
    in.box(d, 94, 5, 101, 26, steel, 3).depth(8);
    constexpr std::string_view drawers[] = {"NAMES", "KEYS", "FACES", "WHY?"};
    // Drawers are five rows apart and 4.4 high, so the last ends at 25.4, just inside the
    // cabinet's 26. The count has to match the list of labels, as each drawer reads its own entry.
    for (int i = 0; i < 4; ++i) {
        const double y = 6 + i * 5;
        in.box(d, 94.6, y, 100.4, y + 4.4, lit(steel, 0.15), 2).flat();
        paint_text(d, drawers[i], in(95.2, y + 0.8), 18, ink);
        in.box(d, 96.4, y + 2.8, 98.6, y + 3.4, ink, 2).detail();
    }
    // The stubble comes before nose and mouth, which then cover the dots that fall beneath them.
    for (int i = 0; i < 60; ++i)
        d.circle(in(62 + scatter(i) * 74, 48 + scatter(i, 1) * 12), 3, shaded(tanned, 0.3)).detail().on(skin);
    d.part();
    d.blob(in({{92, 47}, {96, 40}, {102, 40}, {106, 47}, {99, 50}}), shaded(tanned, 0.1)).depth(8);
    d.blob(in({{80, 53}, {99, 55}, {118, 53}, {112, 59}, {99, 60}, {86, 59}}), ink).detail().on(skin);
    d.blob(in({{90, 58}, {99, 56.4}, {108, 58}, {99, 60}}), rose).detail();
}

// They follow what goes through, and are back before the next
void eyes(Drawing& d, const Moment& m) {
    for (const double x : {72.0, 200.0}) {
        d.part();
        d.ellipse({x, 66}, 54, 46, cream).depth(5);
        // Progress from 0 to 1 becomes a shift from -26 to 26, with 0 halfway. Both pupils shift
        // by the same amount, so they stay 128 apart.
        d.circle({x + 26 * (2 * m.progress - 1), 50}, 17, ink).detail();
    }
}

void wheel(Drawing& d, const Moment& m) {
    // The rim is 104 from the hub, and the hub is 8 above the middle, so the picture has to be at
    // least 224 high to hold the top of the wheel.
    const Point hub{m.width / 2, m.height / 2 - 8};
    for (const double x : {-60.0, 60.0}) d.line_to(hub, {hub.x + x, m.height - 4}, 4, steel);
    d.part();
    // The rim is made of 24 straight pieces of 15 degrees each. A piece ends where the next
    // begins, and the last one closes the circle at 360.
    for (int i = 0; i < 24; ++i)
        d.line_to(hub + towards(i * 15) * 104, hub + towards(i * 15 + 15) * 104, 6, honey).flat();
    // Over one beat the spokes turn by 45 degrees, which is just the space between two of them. At
    // the end each lies where its neighbour was, so the wheel seems to turn on without a jump.
    for (int i = 0; i < 8; ++i)
        d.line_to(hub, hub + towards(i * 45 - m.beat * 45) * 100, 2, shaded(honey, 0.2)).detail();
    d.part();
    const Point foot = hub + Point{0, 92};
    // The upper ends stay still and only the feet swing, by up to 12 times the wave. Dividing by
    // 50 gives each leg its own moment in the stride, so they don't all step together.
    for (const double leg : {-24.0, -8.0, 10.0, 26.0})
        d.line_to(foot + Point{leg, -24}, foot + Point{leg + 12 * m.wave(1, leg / 50), 0}, 4, rose);
    d.blob({foot + Point{-44, -20}, foot + Point{-26, -56}, foot + Point{24, -56}, foot + Point{52, -26},
            foot + Point{20, -12}},
           tan)
        .depth(6);
    d.circle(foot + Point{20, -58}, 13, rose).flat();
    d.circle(foot + Point{34, -38}, 5, ink).detail();
}

void talk(Drawing& d, const Moment& m) {
    // Frame 0 has one line and any other frame the answer. The point at the end moves from 330 to
    // 60 with it, so the two lines point to opposite sides.
    paint_speech(d, m.frame ? "SORRY, WHAT?" : "I AM ALL EARS", {6, 6}, 32, {m.frame ? 60.0 : 330.0, 116});
}

constexpr Color plush = rgb(126, 76, 136), peel = rgb(206, 160, 96);

// He has seen all of it before, and sees it again
void potato(Drawing& d, const Moment& m) {
    constexpr InRoom in{36, 8};
    for (const double x : {106.0, 116.0}) d.line_to(in(x, 26), in(x, 36), 5, cocoa).flat();
    d.part();
    const Shape& couch = in.box(d, 48, 26, 98, 35, plush, 8).depth(12);
    for (int i = 0; i < 7; ++i)
        d.line_to(in(55 + i * 6.6, 26), in(55 + i * 6.6, 35), 2, shaded(plush)).detail().on(couch);
    // This gap is painted over the couch, and the crumbs after it. Their columns start at 71 and
    // their rows at 30, one inside the corner of the gap.
    in.box(d, 70, 29, 82, 35, ink, 4).flat();
    for (int i = 0; i < 16; ++i)  // what has slipped between the cushions
        d.circle(in(71 + scatter(i) * 10, 30 + scatter(i, 1) * 4.6), 5,
                 i % 3 ? shaded(honey, 0.3) : shaded(rose, 0.4))
            .detail();
    d.part();
    in.box(d, 40, 12, 48, 35, plush, 10).depth(12);
    for (const double y : {16.0, 22.0, 28.0}) d.circle(in(44, y), 6, shaded(plush)).detail();
    d.part();
    const Shape& body =
        footing(d, in({{48, 15}, {60, 15}, {67, 22}, {99, 22}, {99, 28}, {52, 28.6}, {48, 26}}), peel, 5)
            .depth(14);
    for (int i = 0; i < 34; ++i)
        d.ellipse(in(50 + scatter(i) * 48, 16 + scatter(i, 1) * 12), 3 + scatter(i, 2) * 5, 3,
                  shaded(peel, 0.2))
            .detail()
            .on(body);
    d.part();
    in.box(d, 96, 22, 109, 27, peel, 5).depth(10);
    d.part();
    // The narrow foot goes down to row 22.6, while the belly starts at 22, so it stands slightly
    // sunk in and doesn't float.
    footing(d, in({{96, 19}, {100, 19}, {100, 20}, {99, 20.4}, {99, 22.6}, {97, 22.6}, {97, 20.4}, {96, 20}}),
            red, 2);
    d.line_to(in(98, 19.4), in(99.6, 16.4), 2.4, cream).flat();
    d.part();
    footing(d, in({{106, 22}, {108, 22}, {113, 17}, {118, 17}, {118, 27}, {106, 27}}), rose, 5).depth(10);
    for (const double x : {113.6, 116.4}) d.circle(in(x, 19.4), 8, cream).flat();  // his slippers watch, too
    for (const double x : {114.0, 116.8}) d.circle(in(x, 19.4), 3.4, ink).detail();
    d.ellipse(in(115, 21.6), 8, 5, brick).detail();
    // In frame 2 the whites take nearly the colour of the peel and serve as lids. The loop then
    // goes on to the next eye before pupil and reflection are added, or they would show on a
    // closed eye.
    const bool blinks = m.frame == 2;
    for (const double x : {54.0, 59.4}) {
        d.part();
        d.ellipse(in(x, 19.6), 34, 32, blinks ? shaded(peel, 0.1) : cream).flat();
        if (blinks) continue;
        d.circle(in(x + 0.9, 19.8), 13, ink).detail();
        in.box(d, x - 1.2, 18.9, x + 0.6, 19.6, sky, 2).detail().see_through(0.6);  // the set
    }
    // The middle of the mouth is at row 24.4 in even frames and 23.4 in odd ones, so it moves as
    // the frames change.
    d.stroke(curve({in(56, 23.6), in(59, 24.4 - m.frame % 2), in(62, 23.4)}), {5}, ink).detail();
    d.part();
    d.stroke(curve({in(66, 26), in(72, 27), in(77, 23)}), {14}, shaded(peel, 0.08)).depth(6);
}

void popcorn(Drawing& d, const Moment& m) {
    // The carton is half red and half cream, so that copies side by side make even stripes, each
    // 16 wide.
    if (m.says("carton")) {
        d.box(0, 0, 32, 32, cream).flat();
        d.box(0, 0, 16, 32, red).detail();
        return;
    }
    // Column is i % 3 and row is i / 3, which must stay a division of whole numbers: i of 5 gives
    // column 2 and row 1, so (28, 16). As a row has three kernels, an odd number, the two colours
    // alternate downwards too.
    for (int i = 0; i < 9; ++i)
        d.circle({4 + i % 3 * 12.0, 4 + i / 3 * 12.0}, 8, i % 2 ? cream : lit(honey, 0.4)).flat();
}

void cactus(Drawing& d, const Moment&) {
    d.polygon({{6, 24}, {26, 24}, {23, 32}, {9, 32}}, orange, 1).flat();
    d.line_to({16, 24}, {16, 8}, 6, leaf).flat();
    // Even rows of spines go from 8 to 24, odd ones from 12 to 20. The last is at row 22, just
    // above the pot.
    for (int i = 0; i < 5; ++i)
        d.line_to({8.0 + i % 2 * 4, 6.0 + i * 4}, {24.0 - i % 2 * 4, 6.0 + i * 4}, 0.8, cream).detail();
    d.circle({16, 3}, 3, rose).detail();
}

void complaint(Drawing& d, const Moment&) { paint_speech(d, "DOWN IN FRONT!", {6, 6}, 32, {40, 116}); }

constexpr Color flesh = rgb(250, 232, 180), night = rgb(30, 21, 66), wormy = rgb(236, 132, 150),
                granny = rgb(140, 200, 84);

// What has been left of the planet
void apple(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 20};
    // Set before the first shape, so that it holds for all the shapes below.
    d.line = shaded(brick, 0.5);
    in.box(d, -1, 40, 19, 74, night, 0).detail();
    // The night goes on to column 80.1, and the neighbour's starts at 79.9. This small overlap
    // closes the seam between the two pictures, as long as both use the same colour.
    in.box(d, 45, 43.6, 80.1, 89, night, 0).detail();
    in.box(d, 71, 42, 80.1, 44, night, 0).detail();
    // Stars are strewn without regard to the bites. The flesh follows after them and hides those
    // that fall behind it.
    for (int i = 0; i < 60; ++i)
        d.circle(in(2 + scatter(i) * 76, 44 + scatter(i, 1) * 42), 1 + scatter(i, 2), cream).detail();
    d.part();
    const Shape& rest = footing(d,
                                in({{-2, 23},
                                    {72, 23},
                                    {72, 44},
                                    {46, 44},
                                    {46, 88},
                                    {90.4, 88},
                                    {90.4, 106},
                                    {-2, 106},
                                    {-2, 88},
                                    {10, 88},
                                    {10, 80},
                                    {-2, 80},
                                    {-2, 72},
                                    {14, 72},
                                    {18, 68},
                                    {18, 46},
                                    {14, 42},
                                    {-2, 42}}),
                                flesh, 6)
                            .depth(12);
    // The peel may be drawn too large: on(rest) trims the side strip from 72.4 to 72 and the lower
    // one from 92 to 90.4.
    in.box(d, -2, 23, 72, 25.4, red, 0).detail().on(rest);
    in.box(d, 69.6, 23, 72.4, 40, red, 0).detail().on(rest);
    in.box(d, -2, 98, 92, 106, red, 0).detail().on(rest);
    for (int i = 0; i < 26; ++i)
        d.ellipse(in(1 + scatter(i) * 66, 24.2 + scatter(i, 1)), 5, 2.4, lit(red, 0.3)).detail();
    // The marks are centred close to the edge of the flesh, which is at row 88 below and at column
    // 46 beside. Being laid on the flesh, they show only the half that bites into it.
    for (int i = 0; i < 11; ++i)  // tooth marks
        d.ellipse(in(48 + i * 4.0, 88.2), 26, 12, shaded(flesh, 0.14)).detail().on(rest);
    for (int i = 0; i < 9; ++i)
        d.ellipse(in(45.8, 47 + i * 4.0), 12, 28, shaded(flesh, 0.14)).detail().on(rest);
    d.part();
    d.blob(in({{57, 84.6}, {58.4, 87}, {57, 88.6}, {55.6, 87}}), cocoa).depth(4);
    const Color hollow = shaded(mix(flesh, tan, 0.6), 0.35);
    d.part();
    // The shaft is a little larger than the flesh at its openings, starting at 22.8 above the top
    // at 23 and ending at 46.4 beyond the side at 46. That leaves no thin rim across the way in or
    // out.
    footing(d,
            in({{24, 22.8},
                {40, 22.8},
                {40, 78},
                {46.4, 78},
                {46.4, 88},
                {18, 88},
                {18, 80},
                {18, 78},
                {24, 78}}),
            hollow, 0)
        .flat();
    for (int i = 0; i < 7; ++i)
        d.line_to(in(25 + i * 2.3, 23), in(25 + i * 2.3, 78), 1.6, shaded(hollow, 0.12)).detail();
    for (int i = 0; i < 4; ++i)
        for (const double x : {21.4, 42.8}) {  // pips
            // The upper pip of the left row is left out, so there are seven. The test against 22
            // only tells the left column, 21.4, from the right one, 42.8.
            if (x < 22 && i == 0) continue;
            d.part();
            const Point pip = in(x, 40 + i * 10);
            d.blob({pip + Point{0, -34}, pip + Point{14, 6}, pip + Point{0, 22}, pip + Point{-14, 6}}, cocoa)
                .depth(5);
        }
}

void stem(Drawing& d, const Moment&) {
    constexpr InRoom in{36, 0};
    d.part();
    d.blob(in({{44, 6}, {50, 2.4}, {58, 4}, {65, 11}, {56, 12}, {48, 11}}), leaf).depth(10);
    d.stroke(curve({in(44.6, 6.6), in(52, 6.4), in(62, 10.4)}), {3}, shaded(leaf, 0.3)).detail();
    d.part();
    // The wood ends at row 23.6, a little below the top of the apple at 23, so the two pictures
    // join without a gap.
    const Shape& wood = d.polygon(in({{41, -2}, {45, -2}, {45, 23.6}, {41, 23.6}}), cocoa, 2).depth(10);
    for (int i = 0; i < 9; ++i)
        d.line_to(in(41.5 + scatter(i) * 3, 1 + i * 2.4), in(41.5 + scatter(i) * 3, 3 + i * 2.4), 2,
                  shaded(cocoa, 0.25))
            .detail()
            .on(wood);
}

void neighbour(Drawing& d, const Moment& m) {
    constexpr InRoom in{80, 22};
    in.box(d, 79.9, 47, 90, 87.9, night, 0).detail();
    d.part();
    const Shape& skin = footing(d, in({{90, 23}, {124, 23}, {124, 108}, {90, 108}}), granny, 8).depth(12);
    for (int i = 0; i < 60; ++i)
        d.circle(in(91 + scatter(i) * 28, 25 + scatter(i, 1) * 78), 3, lit(granny, 0.3)).detail().on(skin);
    for (const double y : {34.0, 62.0}) {  // it looks over at both ends of the worm
        for (const double x : {93.6, 99.0}) {
            d.part();
            d.ellipse(in(x, y), 36, 44, cream).flat();
            // The pupils are always left of the middle, towards the apple, and move between 0.9
            // rows below it and 0.3 above as the frames alternate.
            d.circle(in(x - 1.1, y + (m.frame % 2 ? 0.9 : -0.3)), 12, ink).detail();
            // The brows mirror each other: each is one row higher at its inner end than at its
            // outer one, which gives the worried look.
            d.line_to(in(x - 1.6, y - (x < 95 ? 3.2 : 4.2)), in(x + 1.6, y - (x < 95 ? 4.2 : 3.2)), 5,
                      shaded(granny, 0.4))
                .detail();
        }
        d.stroke(curve({in(93, y + 6), in(94.6, y + 5), in(96.2, y + 6), in(97.8, y + 5), in(99.4, y + 6)}),
                 {5}, ink)
            .detail();
    }
}

void worm(Drawing& d, const Moment& m) {
    const bool head = m.says("worm");
    // The head has its top at 64 because the hat rises 44 above it, to row 20. The tail wears none
    // and can begin at 16.
    const double from = head ? 32 : 16, to = head ? 32 + 28 * 16 : 16 + 10 * 16, top = head ? 64 : 16,
                 bottom = top + (head ? 96 : 80);
    // Segments are 48 wide and 40 apart, so each covers 8 of the one before. Stopping 8 before the
    // end avoids a last one that would be nothing but overlap: the head goes from 32 to 480 in
    // eleven segments, the last starting at 432.
    for (double x = from; x < to - 8; x += 40) {
        d.part();
        d.box(x, top, std::min(x + 48, to), bottom, wormy, 14).depth(8);
    }
    // The tail gets its tip and ends here, since the face and the hat below belong to the other
    // end.
    if (!head) {
        d.part();
        d.circle({from + 12, top + 40 + 4 * m.wave()}, 16, lit(wormy, 0.2)).flat();
        return;
    }
    d.part();
    for (const double x : {to - 70, to - 24}) {
        d.circle({x, top + 30}, 20, cream).flat();
        d.circle({x + 6 * m.wave(), top + 22}, 8, ink).detail();
    }
    // The mouth is 8 high and opens and closes by 6, so for a wave between -1 and 1 it never shuts
    // completely.
    d.ellipse({to - 46, top + 70}, 24, 8 + 6 * m.wave(), brick).detail();
    d.part();  // a hat, since there is company
    d.box(to - 76, top - 8, to - 16, top + 1, ink, 2).flat();
    d.box(to - 64, top - 44, to - 28, top - 6, ink, 2).flat();
    d.box(to - 64, top - 16, to - 28, top - 8, red, 0).detail();
}

void worry(Drawing& d, const Moment&) { paint_speech(d, "AM I NEXT?", {6, 6}, 32, {70, 116}); }

// Where an entry has two names, its function tells them apart by a word such as "worm" or
// "carton". Renaming one of these means changing the says() call too.
const Table<Motif> pictures{{"spaceapple_core", apple},
                            {"spaceapple_stem", stem},
                            {"spaceapple_next", neighbour},
                            {"spaceapple_worm spaceapple_tail", worm},
                            {"spaceapple_talk", worry},
                            {"spacecouch_potato", potato},
                            {"spacecouch_popcorn spacecouch_carton", popcorn},
                            {"spacecouch_cactus", cactus},
                            {"spacecouch_talk", complaint},
                            {"spaceskull_head", head},
                            {"spaceskull_eyes", eyes},
                            {"spaceskull_wheel", wheel},
                            {"spaceskull_talk", talk}};

}  // namespace

}  // namespace art
