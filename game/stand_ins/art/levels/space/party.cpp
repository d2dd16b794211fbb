/*
 * Draws a party on a mountain: present, bottle, garland, table and portrait, a weeping mountain, a
 * guest with a horn and a donkey hung from balloons. Most of the functions lay their picture out
 * in scene coordinates through an InRoom, while garland and donkey use the picture's own. The
 * mountain and its tears are two separate pictures that meet by sharing those coordinates.
 * Garland, tears, horn and donkey change with the Moment; the others are the same each time.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A farewell party as large as its mountain, for somebody who comes by
namespace art {

namespace {

using half::InRoom;

constexpr Color glass = rgb(70, 130, 92), wine = rgb(250, 224, 150), rock = rgb(142, 118, 160),
                cloth = rgb(250, 238, 226);

void present(Drawing& d, const Moment&) {
    constexpr InRoom in{28, 34};
    const Shape& box = in.box(d, 30, 40, 58, 60.6, rose, 4).depth(12);
    for (int i = 0; i < 40; ++i)
        d.circle(in(31 + scatter(i) * 26, 42 + scatter(i, 1) * 18), 6, lit(rose, 0.35)).detail().on(box);
    in.box(d, 47, 40, 51, 60.6, honey, 0).detail().on(box);
    // The lid reaches 0.4 past the box on either side. It is painted after the ribbon and covers
    // its top, down to 42.6.
    in.box(d, 29.6, 40, 58.4, 42.6, shaded(rose, 0.15), 3).flat();
    d.part();
    // Two loops of the bow, mirrored about x = 49, the middle of the ribbon from 47 to 51. The
    // knot comes last and hides where they meet.
    for (const double side : {-1.0, 1.0})
        d.blob(in({{49, 39}, {49 + side * 3, 36.6}, {49 + side * 5, 37.6}, {49 + side * 4, 40}}), honey)
            .depth(5);
    d.part();
    in.box(d, 47, 37, 51, 40.2, lit(honey, 0.2), 8).depth(4);
}

// Whoever runs up in it comes out with the cork.
void bottle(Drawing& d, const Moment&) {
    constexpr InRoom in{56, 16};
    footing(d,
            in({{58, 31},
                {74, 26.8},
                {90, 19},
                {109, 19},
                {109, 18.4},
                {112, 18.4},
                {112, 28},
                {103, 28.6},
                {67, 46.6},
                {58, 46.6}}),
            glass, 4)
        .depth(10);
    d.part();
    const Shape& inside =
        footing(d,
                in({{57, 33}, {74, 29}, {87, 22.2}, {112, 22.2}, {112, 26}, {102, 26}, {66, 44}, {57, 44}}),
                wine, 2)
            .flat();
    for (int i = 0; i < 90; ++i) {
        const double x = 58 + scatter(i) * 52;
        // 0.48 makes the bubbles climb with the wine, whose lower side rises 18 over 36. At x = 82
        // they lie between 34.4 and 23.4. Past the edges of the wine they depend on on(inside).
        d.circle(in(x, 44 - (x - 62) * 0.48 - scatter(i, 1) * 11), 2 + scatter(i, 2) * 5, cream)
            .detail()
            .see_through(0.7)
            .on(inside);
    }
    d.part();
    // The label needs a frame of its own, turned by the slope of the bottle, about 1 in 2, with a
    // minus as the bottle climbs to the right. The old placement is kept and put back because the
    // foam is again placed by the scene.
    const Placement before = d.place;
    d.place = Placement().at(in(70, 35.6)).turned(-26.6);
    d.box(0, -10, 230, 74, cloth, 4).flat();
    paint_text(d, "SHAKE WELL", {17, 20}, 25, brick);
    d.place = before;
    d.part();
    for (int i = 0; i < 9; ++i)
        d.circle(in(110 + scatter(i) * 4, 26 + scatter(i, 1) * 2), 14, cream).depth(3);
}

void garland(Drawing& d, const Moment& m) {
    // One colour for each letter, so a word may have at most four.
    constexpr Color colors[] = {rose, honey, sky, leaf};
    const std::string_view word = m.frame ? "BYE" : "GOOD";
    for (std::size_t i = 0; i < word.size(); ++i) {
        // The letters share the width evenly: at 420 wide, GOOD has a flag each 100 and BYE one
        // each 133. A flag is 72 wide, so a step below that would make them overlap.
        const double x = 24 + i * (m.width - 20) / double(word.size());
        d.part();
        d.polygon({{x, 10}, {x + 72, 10}, {x + 72, 82}, {x + 36, 108}, {x, 82}}, colors[i], 3).depth(5);
        paint_text(d, word.substr(i, 1), {x + 20, 24}, 46, cream);
    }
}

void table(Drawing& d, const Moment&) {
    constexpr InRoom in{188, 37};
    const Shape& sheet = in.box(d, 190, 38, 270, 61, cloth, 4).depth(8);
    // Stripes are 2 wide and 4 apart, so the last ends at 268, within the sheet's 270.
    for (int i = 0; i < 20; ++i)
        in.box(d, 190 + i * 4, 40, 192 + i * 4, 61, mix(cloth, rose, 0.4), 0).detail().on(sheet);
    // Scallops are centred on the lower edge of the table top, at 40. The top is painted after
    // them and covers their upper halves, so that only the hanging part shows.
    for (int i = 0; i < 16; ++i) d.ellipse(in(192.5 + i * 5, 40), 40, 30, cloth).flat();
    in.box(d, 189.6, 38, 270.4, 40, cloth, 4).flat();
}

void portrait(Drawing& d, const Moment&) {
    constexpr InRoom in{236, 3};
    in.box(d, 238, 4, 246, 24, ink, 0).flat();
    paint_text(d, "SADLY", in(238.9, 16), 22, cream);
    paint_text(d, "MISSED", in(239.2, 18.4), 19, cream);
    d.part();
    // The frame begins at 22, over the lower end of the dark board at 24, so the two hang together
    // without a gap.
    in.box(d, 238, 22, 246, 37, honey, 4).depth(7);
    const Shape& picture = in.box(d, 239, 23, 245, 36, sky, 2).flat();
    d.blob(in({{239, 37}, {240, 32}, {244, 32}, {245, 37}}), cream).detail().on(picture);
    d.circle(in(242, 29.6), 34, skin).detail().on(picture);
    // Seven curls in an arch: the middle one is at 25.75 and the outer two at 26.8, since the lift
    // shrinks with the distance from k = 0.
    for (int k = -3; k <= 3; ++k)
        d.circle(in(242 + k * 0.8, 26.8 - 0.35 * (3 - std::abs(k))), 16, red).detail().on(picture);
    for (const double x : {241.2, 243.0}) {
        d.circle(in(x, 29), 9, cream).detail();
        d.circle(in(x + 0.15, 29), 4, ink).detail();
    }
    d.ellipse(in(242.6, 30.6), 14, 9, rose).detail();
    // A black band across the upper right corner, as on the picture of somebody who has died. It
    // runs past the picture's edge at 245 and relies on on(picture) there.
    d.line_to(in(243, 23), in(245.4, 25.4), 8, ink).detail().on(picture);
}

void mourner(Drawing& d, const Moment&) {
    constexpr InRoom in{112, 8};
    const Shape& peak =
        d.polygon(
             in({{112, 64}, {126, 42}, {132, 38}, {140, 24}, {160, 24}, {170, 40}, {176, 43}, {188, 64}}),
             rock, 10)
            .depth(16);
    // The snow starts at 23, 1 above the peak, so no rock shows over it. Its lower edge is a
    // zigzag between 26.4 and 28.6.
    d.polygon(in({{138, 28},
                  {140, 23},
                  {160, 23},
                  {162, 28},
                  {158, 26.6},
                  {154, 28.4},
                  {150, 26.4},
                  {145, 28.6},
                  {142, 26.8}}),
              cream, 4)
        .detail()
        .on(peak);
    d.part();
    const Shape& hat = d.polygon(in({{143, 24}, {150, 10}, {157, 24}}), sky, 4).depth(6);
    // The dots spread over 145 to 155 at all heights, but the hat narrows: at 13 it reaches only
    // from 148.5 to 151.5. So the upper dots need on(hat).
    for (int i = 0; i < 9; ++i)
        d.circle(in(145 + scatter(i) * 10, 13 + i * 1.2), 7, i % 2 ? honey : rose).detail().on(hat);
    d.circle(in(150, 10), 14, honey).flat();
    paint_speech(d, "HE WAS\nSO\nYOUNG", in(161.4, 15.6), 24, in(158, 29));
}

void tears(Drawing& d, const Moment& m) {
    // The corner differs from the mountain's 112, 8, but the coordinates are the same scene's, so
    // eyes and mouth land on its face. Moving that face means moving both.
    constexpr InRoom in{139, 28};
    const double sob = m.wave() * 0.4;
    for (const double x : {144.0, 156.0}) {
        d.part();
        d.stroke(curve({in(x - 2.6, 32), in(x, 30.4 + sob), in(x + 2.6, 32)}), {5}, ink).detail();
        for (int i = 0; i < 6; ++i) {
            // Drops are 4 apart, and one unit of beat carries each to the place of the next. When
            // beat goes from 1 back to 0 the row looks unchanged, so the stream has no jump. At
            // 0.5 they are at 2, 6, 10 and on to 22.
            const double fallen = i * 4 + m.beat * 4;
            // Tears drift outwards as they fall, to the left from the left eye and to the right
            // from the other, by 0.14 for each unit down.
            d.ellipse(in(x + (x < 150 ? -1 : 1) * (0.8 + fallen * 0.14), 33.6 + fallen), 9, 15, ice).detail();
        }
    }
    d.part();
    d.ellipse(in(150, 38), 40, 18 + 10 * m.wave(), brick).flat();
}

// He mourns as loudly as he can.
void horn(Drawing& d, const Moment& m) {
    constexpr InRoom in{24, 38};
    // 0 or 1 by turns. Coil and cheek both grow with it, from 26 to 29 and from 44 to 52, so he
    // puffs up just when the horn does.
    const double blows = m.frame % 2;
    d.part();
    const Shape& roll = in.box(d, 52, 54, 112, 56, lemon, 5).depth(6);
    // Slanted stripes, 1.5 wide and 3 apart, leave lemon of the same width between them.
    for (int i = 0; i < 20; ++i)
        d.polygon(in({{52.6 + i * 3, 54}, {54.1 + i * 3, 54}, {55.1 + i * 3, 56}, {53.6 + i * 3, 56}}),
                  i % 2 ? rose : sky, 0)
            .detail()
            .on(roll);
    d.part();  // what hasn't unrolled yet
    d.circle(in(110, 56.6), 26 + 3 * blows, rose).depth(5);
    d.circle(in(110, 56.6), 14, lemon).detail();
    d.circle(in(110, 56.6), 6, rose).detail();
    d.part();
    in.box(d, 82, 51, 84, 54, sky, 5).depth(4);
    d.part();
    // The face is painted over the near end of the horn's line at 52, and the mouth at 51.8 comes
    // later still, so the horn seems to go into it.
    const Shape& face = in.box(d, 30, 46, 52, 61, tan, 7).depth(14);
    for (const double x : {36.4, 44.4}) {
        d.part();
        d.ellipse(in(x, 50), 30, 26, cream).flat();
        d.circle(in(x + 0.6, 49.4), 12, ink).detail();
        d.blob({in(x - 2, 49.4), in(x, 47.6), in(x + 2, 49.4), in(x, 48.8)}, shaded(tan, 0.12)).detail();
        d.stroke(curve({in(x, 52), in(x + 0.2, 55), in(x - 0.2, 59)}), {5}, sky).detail().on(face);
    }
    d.part();
    d.circle(in(48.4, 55), 44 + 8 * blows, lit(tan, 0.15)).depth(8);
    d.circle(in(48.4, 55), 22, rose).detail().see_through(0.5);
    d.ellipse(in(51.8, 55), 10, 18, brick).flat();
    d.part();
    // The hat reaches down to 46.2, a little over the top of the head at 46, so that no gap shows.
    footing(d, in({{40, 46.2}, {40, 43}, {43, 43}, {43, 46.2}}), orchid, 4).depth(5);
    for (int i = 0; i < 3; ++i) d.circle(in(40.8 + i * 0.7, 43.8 + i * 0.8), 5, lemon).detail();
    d.circle(in(41.5, 42.7), 10, cream).flat();
    paint_speech(d, "TOOOT!\n(SOB)", in(55, 40.6), 28, in(53, 53));
}

// A donkey full of sweets, and what holds it up
void pinata(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    // Balloons and the upper ends of their strings sway together, while the knot at 80, 130 stays
    // on the donkey's back, which is also at 130.
    const double sway = 4 * m.wave();
    for (const auto& [x, y, color] : {std::tuple{46.0, 34.0, red}, {112.0, 38.0, sky}, {80.0, 26.0, lemon}}) {
        d.line_to({x + sway, y + 24}, {80, 130}, 1.8, ink).flat();
        d.part();
        d.ellipse({x + sway, y}, 21, 25, color).depth(6);
    }
    d.part();
    // Legs begin at 170, inside the body, which ends at 182 and is painted over them.
    for (const double x : {42.0, 60.0, 90.0, 108.0}) d.box(x, 170, x + 12, 206, orchid, 2).depth(3);
    d.line_to({34, 142}, {20, 168}, 6, lemon).flat();
    d.part();
    const Shape& body = d.box(32, 130, 122, 182, rose, 12).depth(5);
    // Bands are 6 high and 13 apart. The last ends at 177, still inside the body.
    for (int i = 0; i < 4; ++i)
        d.box(32, 132 + i * 13.0, 122, 138 + i * 13.0, i % 2 ? lemon : sky, 0).detail().on(body);
    d.part();
    d.polygon({{106, 146}, {112, 112}, {132, 106}, {150, 128}, {145, 144}, {126, 142}}, rose, 6).depth(5);
    for (const double x : {112.0, 124.0}) d.polygon({{x, 112}, {x - 4, 88}, {x + 9, 110}}, orchid, 2).flat();
    d.circle({131, 121}, 6, cream).detail();
    d.circle({132, 122}, 2.8, ink).detail();
}

const Table<Motif> pictures{
    {"spaceparty_horn", horn},       {"spaceparty_present", present}, {"spaceparty_bottle", bottle},
    {"spaceparty_garland", garland}, {"spaceparty_table", table},     {"spaceparty_portrait", portrait},
    {"spaceparty_mourner", mourner}, {"spaceparty_tears", tears},     {"spaceparty_pinata", pinata}};

}  // namespace

}  // namespace art
