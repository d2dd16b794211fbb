/*
 * Paints three pictures on a Drawing: a moon's head and a penguin, both cut open, and a pane of
 * ice. The two figures are written in cells of the room and turned into points of the picture by
 * an InRoom with its own origin, while the ice is measured from the moment's width and height.
 * Order matters in the figures: the body comes first, the hollow goes over it, and what is inside
 * goes over the hollow. The table at the end ties each painter to its name and size.
 */
#include "game/stand_ins/art/ground.h"

// Each stands where a costume waits for somebody who tries it on. One runs over them, and through them.
namespace art {

namespace {

constexpr Color hollow = rgb(66, 52, 104);

// The list comes in by value, so it is the function's own copy that is overwritten and handed
// back. The painters move their lists in and spare a second copy.
std::vector<Point> in_room(const half::InRoom& room, std::vector<Point> cells) {
    for (Point& each : cells) each = room(each.x, each.y);
    return cells;
}

// The man in the moon has swallowed a rocket. It leaves him at the back of his neck.
void moon_man(Drawing& d, const Moment&) {
    constexpr half::InRoom room{36, 8};
    constexpr Color dust = rgb(240, 228, 178);
    const auto shape = [&](std::vector<Point> cells) { return in_room(room, std::move(cells)); };
    const Shape& head =
        d.polygon(shape({{38, 40}, {38, 30}, {54, 14}, {62, 10}, {98, 10}, {106, 14},  {119, 26.6},
                         {127, 28}, {127, 31}, {122, 32}, {122, 39}, {119, 40}, {119, 45}, {122, 46},
                         {130, 50}, {48, 50}, {38, 45}}),
                  dust, 5)
            .depth(22);
    // Place and size ask scatter for different values of the same i, so that big craters don't
    // gather in one corner.
    for (int i = 0; i < 26; ++i) {
        const Point middle = room(42 + scatter(i) * 70, 13 + scatter(i, 3) * 18);
        const double size = 7 + 20 * scatter(i, 7);
        d.ellipse(middle, size, size * 0.7, shaded(dust, 0.14)).detail().on(head);
        // A smaller, fainter ellipse, 2 to the right and 3 down, leaves a rim of the stronger
        // shade that is widest at the upper left.
        d.ellipse(middle + Point{2, 3}, size * 0.8, size * 0.5, shaded(dust, 0.07)).detail().on(head);
    }
    d.part();  // an ear, a cheek
    d.blob(shape({{74, 17}, {79, 16}, {81, 20}, {78, 25}, {75, 28}, {73, 24}}), shaded(dust, 0.08)).depth(9);
    d.stroke(curve(shape({{75.4, 19}, {78.4, 19}, {77.6, 23}, {75.6, 25}})), {4, 4, 4}, shaded(dust, 0.35)).detail();
    d.ellipse(room(112, 34), 44, 26, rose).detail().see_through(0.35);
    d.part();  // he didn't expect that
    d.ellipse(room(110.5, 24), 38, 46, cream);
    d.circle(room(112.2, 25.4), 17, ink).detail();
    d.circle(room(113, 24.6), 5, cream).detail();
    d.part();
    d.stroke(curve(shape({{104.6, 20}, {108, 17.4}, {112.4, 18.6}})), {8, 12, 7}, shaded(dust, 0.5));
    d.part();  // down his throat
    // The outline spares two notches: 55 to 58 across, down to 39, for the uvula, and 80 to 83, up
    // to 41, for the wisdom tooth. Both are painted below at the same cells, so move them
    // together.
    d.polygon(shape({{122, 39}, {100, 39}, {100, 40}, {98, 40}, {98, 31}, {83, 31}, {58, 31}, {58, 39},
                     {55, 39}, {55, 31}, {38, 31}, {38, 40}, {50, 46}, {80, 46}, {80, 41}, {83, 41},
                     {83, 46}, {122, 46}}),
              hollow, 2)
        .flat();
    // Starts step by 1.3 but ends by 1.2, so the folds narrow from 2.6 cells to 1.3.
    for (int i = 0; i < 14; ++i)  // what he thinks with
        d.stroke(curve(shape({{62 + i * 1.3, 33.6}, {63.4 + i * 1.3, 31.8}, {64.6 + i * 1.2, 33.4}})), {9, 10, 9},
                 i % 2 ? shaded(rose, 0.3) : shaded(rose, 0.42));
    // Reaches to 39.2, a little past the throat's edge at 39, so that no strip of dust stays
    // between the two.
    d.polygon(shape({{100, 15}, {100, 39.2}, {107, 39.2}, {107, 15.5}, {103.5, 12}}), hollow).flat();
    // A ledge on the shaft's left wall, put back in the head's own colour.
    d.polygon(shape({{100, 25}, {102, 25}, {102, 27}, {100, 27}}), dust, 2).flat();
    d.part();  // tongue, uvula and a wisdom tooth
    d.polygon(shape({{84, 46}, {122, 46}, {130, 50}, {122, 50}, {117, 47.6}, {86, 47.6}}), rose, 7).depth(8);
    d.line_to(room(92, 46.8), room(119, 46.8), 2.5, shaded(rose, 0.25)).detail();
    d.polygon(shape({{54.6, 30}, {58.4, 30}, {58, 39}, {55, 39}}), rose, 12).depth(8);
    d.polygon(shape({{80, 47.4}, {80, 41}, {81.5, 41.6}, {83, 41}, {83, 47.4}}), cream, 5).depth(8);
    d.part();  // and the rest of his teeth
    // Each tooth is 2.3 wide in a step of 2.6. The last one ends at 121.7, just before the throat
    // does at 122.
    for (int i = 0; i < 5; ++i) {
        const double x = 109 + i * 2.6;
        d.polygon(shape({{x, 39}, {x + 2.3, 39}, {x + 2, 40.2}, {x + 0.3, 40.2}}), cream, 2).flat();
    }
    d.stroke(shape({{122.4, 38.6}, {119, 38.8}, {108, 38.8}}), {11, 7, 3}, rose);
}

// As wide as his stomach
void ice_shelf(Drawing& d, const Moment& m) {
    // The pane stops 6 above the foot to leave room for the icicles. They start at height - 8, so
    // each overlaps it by 2.
    const Shape& pane = d.box(1, 1, m.width - 1, m.height - 6, art::ice, 5).depth(9);
    // Count and step are fixed and suit a width of 448: the ninth starts from 18 + 400 = 418. A
    // much wider shelf would stay bare on its right.
    for (int i = 0; i < 9; ++i) {
        const double x = 18 + i * 50 + scatter(i) * 20;
        d.line_to({x, 22}, {x + 16, 4}, 2.5, cream).detail().on(pane);
        d.polygon({{x + 6, m.height - 8}, {x + 18, m.height - 8}, {x + 12, m.height}}, sky, 2).flat();
    }
}

// He has eaten nothing but ice and peppers.
void penguin(Drawing& d, const Moment&) {
    constexpr half::InRoom room{54, 9};
    constexpr Color coat = rgb(52, 58, 92), shirt = rgb(244, 242, 236), beak = rgb(250, 164, 52);
    const auto shape = [&](std::vector<Point> cells) { return in_room(room, std::move(cells)); };
    d.part();  // his feet
    for (const double x : {66.0, 84.0})
        d.polygon(shape({{x, 78}, {x + 22, 78}, {x + 24, 80.6}, {x + 13, 79.8}, {x + 8, 81}, {x + 3, 79.8},
                         {x - 4, 80.8}}),
                  beak, 12)
            .depth(8);
    d.part();  // a flipper
    // Comes before the body, whose edge at 104 then hides where the flipper begins at 100.
    d.polygon(shape({{100, 43}, {112, 44}, {112, 47}, {104, 47}, {100, 52}}), shaded(coat, 0.2), 6).depth(8);
    d.part();
    const Shape& body =
        d.polygon(shape({{78, 16}, {80, 14}, {84, 12}, {90, 12}, {94, 14}, {98, 18}, {98, 30}, {104, 36},
                         {104, 72}, {98, 78}, {68, 78}, {62, 70}, {62, 58}, {68, 50}, {78, 50}, {78, 30}}),
                  coat, 6)
            .depth(20);
    // Cut wider than the body, to 60 and 79 where that ends at 62 and 78, so it needs on(body).
    d.polygon(shape({{78, 33}, {93, 33}, {97, 44}, {96, 66}, {88, 79}, {66, 79}, {60, 66}, {62, 56}, {68, 49},
                     {78, 49}}),
              shirt, 20)
        .detail()
        .on(body);
    d.part();  // so that's what a pepper tastes like
    d.ellipse(room(87.4, 17), 27, 30, cream);
    d.circle(room(85.6, 17.4), 11, ink).detail();
    d.ellipse(room(93, 22.4), 24, 15, rose).detail();
    d.part();
    d.polygon(shape({{64.6, 19.6}, {66, 19}, {78, 19}, {83, 18.4}, {82, 21}, {66, 21}}), beak, 5).depth(7);
    d.polygon(shape({{58, 28}, {80, 28}, {80, 30}, {58, 30}}), beak, 5).depth(8);
    d.part();  // an X-ray, from his throat to his stomach
    // At 78 it is open from 21 to 28, which is just the gap between the two halves of the beak.
    d.polygon(shape({{78, 21}, {94, 21}, {94, 72}, {104, 72}, {104, 78}, {80, 78}, {80, 28}, {78, 28}}), hollow,
              3)
        .flat();
    // The last rib ends at 33 + 8 * 4.6 = 69.8, above the stomach, which widens at 72.
    for (int i = 0; i < 9; ++i)
        d.stroke(curve(shape({{81, 33.0 + i * 4.6}, {87, 31.4 + i * 4.6}, {93, 33.0 + i * 4.6}})), {6, 5, 6},
                 lit(hollow, 0.16))
            .detail();
    // Each fish is 7 cells long and touches one wall of the hollow: the first spans 80 to 87, the
    // second 87 to 94.
    for (const Point ledge : {Point{80, 55}, Point{87, 38}}) {  // fish that he has swallowed whole
        const double x = ledge.x, y = ledge.y;
        d.part();
        d.polygon(shape({{x, y}, {x + 7, y}, {x + 7, y + 2}, {x, y + 2}}), teal, 6).depth(7);
        d.circle(room(x + 1.2, y + 0.8), 5, cream).detail();
        d.circle(room(x + 1.1, y + 0.8), 2.4, ink).detail();
        for (const double scale : {2.6, 3.8, 5.0})
            d.stroke(curve(shape({{x + scale, y + 0.3}, {x + scale + 0.6, y + 1}, {x + scale, y + 1.7}})),
                     {1.6, 1.6, 1.6}, lit(teal, 0.4))
                .detail();
    }
}

const Table<Motif> pictures{
    {"museum_penguin", penguin, 960, 1168},
    {"museum_iceshelf", ice_shelf, 448, 32},
    {"museum_moonman", moon_man, 1536, 672},
};

}  // namespace

}  // namespace art
