/*
 * Paints large pieces of scenery, each by a function that takes a Drawing and a Moment, lays out
 * its shapes in pixels with y growing downwards, and keeps nothing between calls. Where a picture
 * needs them, its size comes from m.width and m.height, its variant from m.frame and its movement
 * from m.wave(). Bodies are drawn before the marks upon them, so the order of calls within a
 * function counts. The table at the end ties each function to the name of its picture.
 */
#include <string>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What is as large as a room of the house, and run over: the outline of each is that of the ground
namespace art {

namespace {

constexpr Color brass = rgb(226, 176, 78), linen = rgb(240, 236, 222), tin = rgb(168, 178, 196);

// A link of a carpenter's rule, whose upper edge is run on. The numbers go on from link to link.
void rule(Drawing& d, const Moment& m) {
    // Ten characters, one per frame, and the modulo starts again at frame 10. A blank cuts neither
    // end, which leaves a plain rectangle.
    constexpr std::string_view feet = "LRL   RLR ";  // the end that stands on the floor, of each link
    constexpr int numbers = 6;
    const char foot_at = feet[std::size_t(m.frame) % feet.size()];
    // The cut is as wide as the link is high, so the end that stands on the floor is slanted at 45
    // degrees. Only the lower corner moves in; the upper edge keeps its full length for running.
    const double left = 2, right = m.width - 2, top = 2, foot = m.height - 3, cut = foot - top;
    d.polygon({{left, top},
               {right, top},
               {right - (foot_at == 'R' ? cut : 0), foot},
               {left + (foot_at == 'L' ? cut : 0), foot}},
              honey)
        .depth(5)
        .fade(brass);
    // The marks have fixed places, from x = 24 to 24 + 33 * 15 = 519, whatever the width is. Every
    // fifth is long, beginning with the third.
    for (int line = 0; line < 34; ++line) {
        const double x = left + 22 + line * 15;
        d.line_to({x, top + 3}, {x, top + (line % 5 == 2 ? 20 : 11)}, 1.4, ink).detail();
    }
    for (int i = 0; i < numbers; ++i) {
        // Six numbers to a link: frame 0 bears 1 to 6, frame 1 bears 7 to 12. The last of each
        // link, a multiple of six, is the red one.
        const std::string number = std::to_string(m.frame * numbers + i + 1);
        // Each digit moves the start 9 pixels to the left, which keeps the number about its place:
        // in the last place a 6 starts at 433, a 12 at 424.
        const Point at{102 + i * 68 - 9.0 * double(number.size()), top + 26};
        paint_text(d, number, at, 26, i == numbers - 1 ? red : ink);
    }
}

void rule_hinge(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // Both radii come from the width alone, so the disc fits only if the picture is at least about
    // as high as it is wide.
    d.circle(middle, m.width / 2 - 3, tin).depth(5);
    d.circle(middle, m.width / 4, brass);
    d.line_to(middle - Point{9, 0}, middle + Point{9, 0}, 2, ink).detail();
}

// One of a chain that is run on. It sleeps, if it lies.
void sausage(Drawing& d, const Moment& m) {
    const Color meat = rgb(204, 88, 70);
    const double foot = m.height - 4;
    d.box(2, 3, m.width - 2, foot, meat, 16).depth(9);
    // The step of 37 leaves a remainder of 1 by 3, so the specks go through three rows in turn: x
    // = 40 gives y = 38, 77 gives 52, 114 gives 24.
    for (double x = 40; x < m.width - 30; x += 37)
        d.ellipse({x, 24 + int(x) % 3 * 14.0}, 5, 3, rose, 20).detail().see_through(0.7);
    d.stroke({{30, 12}, {m.width - 60, 12}}, {2.5, 2.5}, cream).detail().see_through(0.5);
    // Frame 0 is the sausage without a face; any other frame goes on to the closed eyes and the
    // mouth.
    if (m.frame == 0) return;
    const double middle = m.width / 2;
    for (const double side : {-1.0, 1.0})
        d.line_to({middle + side * 22 - 9, 34}, {middle + side * 22 + 9, 35}, 2.2, ink).detail();
    d.ellipse({middle, 49}, 5, 4, brick).detail();
}

void sausage_knot(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.box(x - 13, 3, x + 13, m.height - 3, rgb(166, 62, 58), 9).depth(4);
    // The cords are placed by shares of the height, so they stay about the middle at any size.
    // Each sticks out 2 pixels beyond the knot on both sides and falls by 6 on its way.
    for (const double y : {0.35, 0.5, 0.65})
        d.line_to({x - 15, m.height * y - 3}, {x + 15, m.height * y + 3}, 2.4, cream);
}

void meat_hook(Drawing& d, const Moment& m) {
    const double x = m.width / 2, foot = m.height;
    d.line_to({x, 0}, {x, foot - 50}, 4, steel);
    // Starts 4 pixels above the end of the shaft, so that no gap shows at the joint. There is one
    // width to each point, and the last, 2, makes the tip thin.
    d.stroke(
        {{x, foot - 54}, {x + 18, foot - 40}, {x + 14, foot - 14}, {x - 10, foot - 12}, {x - 16, foot - 30}},
        {5, 6, 6, 5, 2}, smoke);
}

// A fishing rod under load, which is run over from its butt to its tip
void fishing_rod(Drawing& d, const Moment& m) {
    // Turns a height above the lower edge into a y from above, so all points of the rod are given
    // as seen from the ground. The highest is 510, which the picture must have room for.
    const auto at = [&](double x, double up) { return Point{x, m.height - up}; };
    d.line_to(at(322, 268), at(322, 190), 9, steel);
    d.part();
    d.circle(at(330, 150), 58, steel).depth(8);
    d.circle(at(330, 150), 30, smoke);
    d.line_to(at(330, 150), at(372, 96), 6, brass);
    d.circle(at(376, 90), 12, red);
    d.part();
    // Goes along the upper side from butt to tip first, which is the way one runs, then back along
    // the underside. A change to the first six points changes the ground.
    d.polygon(
         {at(1, 0), at(288, 286), at(736, 510), at(992, 510), at(1248, 382), at(1406, 224), at(1406, 189),
          at(1366, 189), at(1226, 312), at(980, 438), at(748, 438), at(322, 218), at(104, 0)},
         rgb(198, 88, 62), 3)
        .depth(9);
    d.polygon({at(16, 8), at(196, 188), at(250, 146), at(112, 8)}, tan, 3).detail();
    // The butt climbs at 45 degrees, its upper edge at a height of x - 8. Each thread starts one
    // pixel below that edge and slants down across the grip.
    for (double x = 40; x < 200; x += 26) d.line_to(at(x, x - 9), at(x + 44, x - 45), 1.6, cocoa).detail();
    for (const Point& band : {at(420, 344), at(600, 434), at(870, 502), at(1120, 440)}) {
        // The rod climbs by half a pixel per pixel before the bend, is level in the middle and
        // falls by half after it. Since y grows downwards, climbing is -0.5: the second thread, 14
        // to the right, lies 7 higher.
        const double rise = band.x < 700 ? -0.5 : band.x > 1000 ? 0.5 : 0;
        for (const double x : {0.0, 14.0})
            d.line_to(band + Point{x, x * rise}, band + Point{x - rise * -26, x * rise + 56}, 3.5, honey)
                .detail();
    }
    d.stroke({at(300, 280), at(738, 499), at(990, 499), at(1242, 373), at(1380, 236)}, {2, 3, 3, 3, 2}, rose)
        .detail();
    // The rings, and the line that runs through them down to the fish
    const Point rings[] = {at(520, 318), at(748, 422), at(980, 422), at(1226, 296), at(1376, 188)};
    // The top of the reel: its centre is at 150 and its radius is 58.
    Point from = at(330, 208);
    // Each stretch begins where the last one ended. After the loop the start is the ring at the
    // tip, from which the line goes on to the fish.
    for (const Point& ring : rings) {
        d.line_to(from, ring, 1.5, cream).flat();
        from = ring;
    }
    d.line_to(from, at(1440, 62), 1.5, cream).flat();
    // A second round, after the whole line is drawn, so that the line does not cross over the
    // rings.
    for (const Point& ring : rings) d.circle(ring, 9, honey);
}

// The fish that two anglers have caught. It takes the strain lying on its back.
void caught_fish(Drawing& d, const Moment& m) {
    // One value moves tail, fin and pupil together. The tips of the tail go opposite ways: a flap
    // of 5 brings them from 8 and 92 to 13 and 87, so the tail narrows without shifting.
    const double flap = m.wave() * 5;
    d.polygon({{404, 44}, {476, 8 + flap}, {462, 46}, {476, 92 - flap}}, teal, 8).depth(5);
    d.part();
    d.blob({{8, 40}, {40, 8}, {140, 3}, {320, 3}, {430, 40}, {330, 84}, {140, 92}, {36, 72}}, teal).depth(9);
    // The pale belly is on the upper side, because the fish lies on its back; the eye is below it
    // for the same reason.
    d.polygon({{52, 6}, {330, 5}, {390, 26}, {300, 34}, {110, 34}, {50, 24}}, cream, 10).detail();
    for (const double x : {170.0, 230.0, 290.0})
        d.stroke({{x, 48}, {x + 12, 58}, {x, 70}}, {2, 2, 2}, mix(teal, ink, 0.3)).detail();
    d.polygon({{190, 5}, {240, 5}, {226, -1 + flap}}, teal, 3);
    d.part();
    d.circle({76, 54}, 13, cream).flat();
    d.circle({72, 50 + flap * 0.4}, 5, ink).detail();
    d.stroke({{10, 38}, {30, 34}, {44, 40}}, {2.5, 2.5, 2.5}, ink).detail();
}

// A corkscrew as long as a cellar: one runs over its turns. Its ground lies 120 pixels below the upper edge.
void corkscrew(Drawing& d, const Moment& m) {
    constexpr double shaft = 320, turn = 320, ground = 120;
    constexpr int turns = 5;
    // The upper side is gathered from left to right in outline, the lower side in the same
    // direction in below, so that one loop can serve both.
    std::vector<Point> outline{{0, ground}, {shaft, ground}}, below;
    for (int i = 0; i < turns; ++i) {
        const double x = shaft + i * turn;
        // The last point of a turn, 320 to the right at ground level, is where the next turn
        // begins. If turn is changed, these offsets must change with it, or the ground gets a step
        // or a gap.
        for (const Point& p : {Point{96, -96}, Point{160, -96}, Point{256, 0}, Point{320, 0}})
            outline.push_back({x + p.x, ground + p.y});
        for (const Point& p : {Point{0, 76}, Point{130, 70}, Point{250, 150}, Point{300, 150}})
            below.push_back({x + p.x, ground + p.y});
    }
    // The turns end at 320 + 5 * 320 = 1920. The tip is reckoned back from the width and stays 4
    // pixels from the right edge, so the picture must be wider than 2212 for the point to lie
    // beyond the last level stretch.
    const double end = shaft + turns * turn;
    for (const Point& p : {Point{64, -64}, Point{128, -64}, Point{192, 0}, Point{288, 0},
                           Point{m.width - end - 4, 22}, Point{284, 66}, Point{120, 70}})
        outline.push_back({end + p.x, ground + p.y});
    // The lower side is added backwards, from the tip to the shaft, so that the outline closes
    // without crossing itself.
    outline.insert(outline.end(), below.rbegin(), below.rend());
    outline.push_back({0, ground + 72});
    footing(d, outline, slate, 4).depth(6);

    // The near side of each turn
    for (int i = 0; i < turns; ++i) {
        const Point at{shaft + i * turn, ground};
        // The upper edge of this piece keeps 2 pixels below the outline, which therefore remains
        // the edge one runs on.
        footing(d,
                {at + Point{4, -2}, at + Point{96, -94}, at + Point{160, -94}, at + Point{210, -44},
                 at + Point{318, 90}, at + Point{298, 146}, at + Point{252, 146}, at + Point{90, 20}},
                smoke, 8)
            .depth(10);
    }
    // Reaches 12 pixels into the first turn to hide the joint.
    d.box(2, ground + 2, shaft + 12, ground + 70, smoke, 4).depth(10);
}

void corkscrew_handle(Drawing& d, const Moment& m) {
    d.box(14, 4, m.width - 14, m.height - 4, rust, 40).depth(14);
    for (const double y : {0.12, 0.88})
        d.box(12, m.height * y - 8, m.width - 12, m.height * y + 8, honey, 5).flat();
}

// Lies on its side and waits for the corkscrew
void corked_bottle(Drawing& d, const Moment& m) {
    const double right = m.width - 3, top = 3, middle = m.height / 2;
    // The cork runs to 76 and the neck begins at 66, so the cork sits 10 pixels deep. It is a
    // pixel slimmer than the neck above and below.
    d.box(2, middle - 61, 76, middle + 61, tan, 10).depth(8);
    for (const Point& hole : {Point{24, -30}, Point{46, 10}, Point{20, 34}, Point{58, -14}})
        d.ellipse(Point{2, middle} + hole, 4, 3, cocoa).detail();
    d.part();
    d.polygon({{66, middle - 62},
               {320, middle - 62},
               {576, top},
               {right, top},
               {right, m.height - top},
               {576, m.height - top},
               {320, middle + 62},
               {66, middle + 62}},
              moss, 5)
        .depth(16);
    d.box(66, middle - 62, 110, middle + 62, leaf, 3);
    // The gleam follows the upper contour of neck, shoulder and body, some 22 to 26 pixels inside
    // it.
    d.stroke({{130, middle - 40}, {316, middle - 40}, {580, top + 26}, {right - 40, top + 26}}, {4, 4, 6, 6},
             mint)
        .detail()
        .see_through(0.6);
    d.part();
    d.box(650, 70, 1010, m.height - 60, cream, 8);
    // Moves the pupils and every second point of the mouth alike, while the rest of the face stays
    // still. The pupils sit 12 pixels to the left, towards the cork.
    const double worry = m.wave() * 3;
    for (const double x : {760.0, 880.0}) {
        d.circle({x, 170}, 26, smoke);
        d.circle({x - 12, 170 + worry}, 10, ink).detail();
    }
    d.stroke({{780, 250}, {810, 238 + worry}, {840, 250}, {870, 238 + worry}}, {5, 5, 5, 5}, ink).detail();
}

// What horses jump over
void hurdle(Drawing& d, const Moment& m) {
    const double right = m.width - 10, foot = m.height - 1;
    d.box(10, 3, right, foot, linen);
    for (int bar = 0; bar < 4; ++bar) {
        const double top = 4 + bar * 23;
        // Stripe and gap are 20 wide each, and odd bars start 20 further on, so red lies over
        // white from bar to bar: the first begins at 12, the second at 32.
        for (double x = 12 + bar % 2 * 20; x < right - 10; x += 40)
            d.polygon({{x, top}, {x + 20, top}, {x + 16, top + 17}, {x - 4, top + 17}}, red).detail();
        d.line_to({10, top + 20}, {right, top + 20}, 1.5, ink).detail();
    }
    // Drawn last, since the posts cover the ends of the bars: the left one spans 1 to 13, and the
    // bars begin at 10.
    for (const double x : {7.0, m.width - 7}) d.box(x - 6, 2, x + 6, foot, honey, 3).depth(3);
}

void hedge(Drawing& d, const Moment& m) {
    const double foot = m.height - 1;
    d.polygon({{2, foot}, {64, 3}, {m.width - 64, 3}, {m.width - 2, foot}}, moss, 4).depth(6);
    for (double x = 40; x < m.width - 30; x += 27)
        d.ellipse({x, 30 + int(x) % 3 * 10.0}, 9, 5, leaf).detail();
    for (const double x : {84.0, 132.0, 180.0}) d.circle({x, 22}, 5, rose).flat();
}

// A family in the earth, from the baby to grandfather, over whose heads one runs
void big_potato(Drawing& d, const Moment& m) {
    // The order is that of the frames, as m.frame is compared with these values. A frame above 4
    // would get the pale moustache of the last branch, but no glasses.
    enum Member { baby, child, mother, father, grandfather };
    const double foot = m.height - 2, middle = m.width / 2;
    // The outline is symmetrical about x = 480 by fixed numbers, while the face is placed by the
    // width. The two agree at a width of 960.
    footing(d, {{3, foot}, {193, 98}, {385, 3}, {575, 3}, {767, 98}, {957, foot}}, rgb(204, 154, 92), 4)
        .depth(16);
    for (const Point& dent : {Point{150, 220}, {250, 130}, {330, 250}, {640, 60}, {720, 200}, {850, 250}})
        d.ellipse(dent, 13, 7, cocoa).detail();
    d.part();
    // Odd frames look to the right, even ones to the left, so neighbours in the row differ.
    const double look = m.frame % 2 ? 8 : -8;
    for (const double side : {-1.0, 1.0}) {
        const Point eye{middle + side * 62, 104};
        // Comes before the eye, whose radius of 42 leaves a rim of 12 showing.
        if (m.frame == grandfather) d.circle(eye, 54, brass).flat();  // glasses
        d.circle(eye, 42, cream).flat();
        d.circle(eye + Point{look, -14}, 17, ink).detail();
        if (m.frame == mother)
            for (const double lash : {-20.0, 0.0, 20.0})
                d.line_to(eye + Point{lash, -38}, eye + Point{lash * 1.6, -62}, 3, ink).detail();
        if (m.frame == grandfather) {
            d.line_to(eye + Point{-34, -62}, eye + Point{34, -66}, 9, linen).flat();
        }
    }
    d.part();
    const Point mouth{middle, 192};
    if (m.frame == baby) {
        d.circle(mouth, 42, rose).depth(5);
        d.circle(mouth, 17, lemon).detail();
    } else if (m.frame == child) {
        d.ellipse(mouth, 44, 26, brick);
        d.box(mouth.x - 26, mouth.y - 24, mouth.x - 4, mouth.y - 2, cream, 2).detail();
    } else if (m.frame == mother) {
        d.blob({mouth + Point{-48, 0}, mouth + Point{-16, -16}, mouth + Point{0, -8}, mouth + Point{16, -16},
                mouth + Point{48, 0}, mouth + Point{0, 22}},
               red);
    } else {
        // Only father and grandfather come here, and the colour tells them apart. The halves meet
        // at the middle of the mouth; the mirrored one has its points running the other way round.
        const Color hair = m.frame == father ? bark : linen;
        for (const double side : {-1.0, 1.0})
            footing(d,
                    {mouth + Point{0, -26}, mouth + Point{side * 70, -22}, mouth + Point{side * 128, 18},
                     mouth + Point{side * 60, 16}, mouth + Point{0, 4}},
                    hair, 10);
    }
}

void sprout(Drawing& d, const Moment& m) {
    // The foot of the stem and the roots of the leaves stand still, while everything higher shifts
    // by the full sway, so the sprout bends instead of sliding.
    const double sway = m.wave() * 4;
    d.line_to({64, 158}, {64 + sway, 60}, 5, moss);
    for (const double side : {-1.0, 1.0})
        d.blob({{64, 112}, {64 + side * 34 + sway, 74}, {64 + side * 58 + sway, 84}, {64 + side * 34, 112}},
               leaf);
    d.blob({{64 + sway, 70}, {44 + sway, 34}, {64 + sway, 6}, {84 + sway, 34}}, leaf);
}

// What lies before the mirrors, each as long as a hall

void lipstick(Drawing& d, const Moment& m) {
    const double foot = m.height - 2;
    footing(d, {{2, foot}, {96, 3}, {240, 3}, {240, foot}}, red, 5).depth(9);
    d.stroke({{34, 82}, {104, 14}, {216, 14}}, {3, 4, 4}, rose).detail();
    d.part();
    // Overlaps the red by 10 pixels, and the case overlaps this ring by 8, so no gap opens in the
    // ground. Only the case grows with the width.
    d.box(230, 2, 330, foot, honey, 3).depth(9);
    d.line_to({244, 18}, {316, 18}, 3, cream).detail();
    d.part();
    d.box(322, 2, m.width - 2, foot, night, 5).depth(9);
    d.line_to({340, 18}, {m.width - 24, 18}, 3, orchid).detail();
}

void powder_box(Drawing& d, const Moment& m) {
    const double foot = m.height - 2;
    d.box(8, 34, m.width - 8, foot, rose, 6).depth(9);
    for (double x = 40; x < m.width - 20; x += 48) d.circle({x, 66}, 10, cream).detail();
    d.part();
    // The lid reaches 4 pixels over the box and sticks out 6 on either side, so it has to be drawn
    // after it.
    d.box(2, 2, m.width - 2, 38, honey, 6).depth(6);
}

void powder_puff(Drawing& d, const Moment& m) {
    // Lifts and lowers three points of the upper edge only; those between them and both ends stay,
    // so the puff swells without moving.
    const double breath = m.wave() * 2;
    d.blob({{6, 30},
            {24, 8 + breath},
            {62, 12},
            {96, 3 + breath},
            {132, 12},
            {168, 8 + breath},
            {186, 30},
            {150, 44},
            {40, 44}},
           linen)
        .depth(5);
}

void comb(Drawing& d, const Moment& m) {
    const double foot = m.height - 2, right = m.width - 2;
    // A dark backing in the full outline, which shows between the teeth.
    d.polygon({{2, foot}, {194, 3}, {m.width - 194, 3}, {right, foot}}, night).flat();
    for (double x = 70; x < right - 70; x += 22) {
        // The teeth grow with the distance from the nearer end, as the comb does: at x = 70 a
        // tooth is 70 / 2 - 20 = 15 high, at 92 it is 26. The limit of 30 keeps their roots within
        // the back, which reaches down to 38 and is drawn over them.
        const double top = std::max(30.0, foot - std::min(x, m.width - x) / 2 + 20);
        d.polygon({{x, top}, {x + 13, top}, {x + 9, foot}, {x + 4, foot}}, teal, 2).depth(3);
    }
    d.part();
    // Runs along the outer contour and returns along the inner one, which leaves a frame open at
    // the bottom for the teeth.
    d.polygon({{2, foot},
               {194, 3},
               {m.width - 194, 3},
               {right, foot},
               {right - 60, foot},
               {m.width - 208, 38},
               {208, 38},
               {62, foot}},
              teal, 4)
        .depth(6);
    d.stroke({{90, 58}, {202, 14}, {m.width - 210, 14}}, {3, 3, 3}, mint).detail();
}

// The functions cannot be named outside this unnamed namespace, so a new picture needs a row here.
// The fish alone has two more numbers; its coordinates are fixed and reach to 476 and 92, within
// 480 and 96.
const Table<Motif> pictures{{"spr_manor_rule", rule},
                            {"spr_manor_rulehinge", rule_hinge},
                            {"spr_manor_sausage", sausage},
                            {"spr_manor_knot", sausage_knot},
                            {"spr_manor_meathook", meat_hook},
                            {"spr_manor_rod", fishing_rod},
                            {"spr_manor_caught", caught_fish, 480, 96},
                            {"spr_manor_corkscrew", corkscrew},
                            {"spr_manor_corkhandle", corkscrew_handle},
                            {"spr_manor_corked", corked_bottle},
                            {"spr_manor_hurdle", hurdle},
                            {"spr_manor_hedge", hedge},
                            {"spr_manor_bigpotato", big_potato},
                            {"spr_manor_sprout", sprout},
                            {"spr_manor_lipstick", lipstick},
                            {"spr_manor_powder", powder_box},
                            {"spr_manor_puff", powder_puff},
                            {"spr_manor_comb", comb}};

}  // namespace

}  // namespace art
