/*
 * Draws the legs of huge guests in socks and sandals, their drinks, and a pizza box. The shapes
 * are fitted to the width and height of the moment, and these sizes also decide what is drawn: one
 * foot or two, a tall orange drink or a short mint one. The last character of the name chooses the
 * colour of the socks.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The guests at the bar are as large as houses. On the way in one slides below their feet, and home over the
// bar.
namespace art {

namespace {

constexpr Color stripes[] = {rgb(214, 84, 78), rgb(64, 138, 148), rgb(232, 168, 70), rgb(110, 96, 172)};
constexpr Color sock = rgb(240, 234, 220), leather = rgb(150, 98, 66);

// Socks in sandals: they are on holiday.
void foot(Drawing& d, double left, double right, double height, int guest) {
    const Color stripe = stripes[guest % 4];
    d.part();
    const Shape& knitted =
        d.polygon({{left, -8}, {right, -8}, {right, height - 8}, {left, height - 8}}, sock, 10).depth(14);
    // The last stripe starts above height - 74 and so ends above height - 61, clear of the straps,
    // which begin at height - 46. A height of 200 gives four, from 14 to 104.
    for (double y = 14; y < height - 74; y += 30) d.box(left, y, right, y + 13, stripe).detail().on(knitted);
    for (double x = left + 9; x < right; x += 11)
        d.line_to({x, 0}, {x, height - 40}, 0.8, shaded(sock, 0.15)).detail().on(knitted);
    d.part();
    d.box(left, height - 11, right, height, leather, 5).depth(4);
    for (const double share : {0.24, 0.62}) {
        // The second strap starts at 0.62 of the foot and reaches 25 farther, so a foot under 66
        // wide is too narrow for it.
        const double x = left + (right - left) * share;
        d.part();
        d.polygon({{x, height - 46}, {x + 17, height - 46}, {x + 25, height - 9}, {x + 2, height - 9}},
                  leather, 4)
            .depth(4);
        d.circle({x + 11, height - 30}, 4, honey).detail();
    }
}

void leg(Drawing& d, const Moment& m) {
    // A 2 at the end of the name gives 2, and so the third colour. The character must not come
    // before '0', or the remainder used as an index turns negative.
    const int guest = m.name.back() - '0';
    if (m.width < 300) return foot(d, 0, m.width, m.height, guest);
    // Two feet with a gap of four hundredths: at 300 they cover 0 to 144 and 156 to 300.
    foot(d, 0, m.width * 0.48, m.height, guest);
    foot(d, m.width * 0.52, m.width, m.height, guest);
}

void drink(Drawing& d, const Moment& m) {
    const double rim = m.height > 200 ? 8 : 5;
    d.part();
    d.polygon({{0, rim}, {m.width, rim}, {m.width - 9, m.height}, {9, m.height}}, ice, 4)
        .depth(8)
        .see_through(0.85);
    const Color syrup = m.height > 200 ? orange : mint;
    d.polygon({{7, rim + 22}, {m.width - 7, rim + 22}, {m.width - 15, m.height - 8}, {15, m.height - 8}},
              syrup, 4)
        .fade(mix(syrup, red, 0.5))
        .flat();
    for (int i = 0; i < 4; ++i)
        d.box(20 + 19.0 * i, rim + 14 + 9 * scatter(i), 38 + 19.0 * i, rim + 32 + 9 * scatter(i), cream, 4)
            .detail()
            .see_through(0.6);
    d.part();
    d.line_to({m.width * 0.62, m.height * 0.6}, {m.width * 0.8, 2}, 4, rose).flat();
    d.part();
    d.circle({14, rim + 4}, 15, lemon).depth(3);
}

void box(Drawing& d, const Moment& m) {
    d.part();
    d.box(0, 0, m.width, m.height, tan, 4).depth(14);
    d.line_to({4, 44}, {m.width - 4, 44}, 2, cocoa).detail();
    d.line_to({4, m.height - 30}, {m.width - 4, m.height - 30}, 2, cocoa).detail();
    paint_text(d, "COLD PIZZA", {76, 78}, 46, brick);
}

const Table<Motif> pictures{{"beach_leg", leg}, {"beach_drink", drink}, {"beach_coldpizza", box}};

}  // namespace

}  // namespace art
