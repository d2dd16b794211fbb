// The city: what stands in the way, what stands behind it, and how people live there

#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

constexpr Color concrete = rgb(122, 130, 150), asphalt = rgb(66, 70, 94), neon = rgb(255, 92, 158),
                glow = rgb(104, 244, 226), porcelain = rgb(236, 240, 236),
                plum = rgb(104, 78, 112);  // what is far has paler outlines

// In the way: each is as large as the wall that it covers, and may hang into the passage below.

void wheel(Drawing& d, Point at, double size) {
    // Opens its own part, so a caller has to open another before it draws what doesn't belong to
    // the wheel.
    d.part();
    d.circle(at, size, ink).depth(3);
    d.circle(at, size * 0.45, smoke).flat();
}

void snail(Drawing& d, Point at) {
    d.part();
    // Everything is measured from the middle of the shell, and reaches from 66 left of it to 90
    // right of it, where the second horn ends. On the lorry the middle is at 136, so the tip is at
    // 226 and the box of the lorry has to be wider than that.
    d.blob({at + Point{-66, 32}, at + Point{-44, 10}, at + Point{34, 14}, at + Point{70, -20},
            at + Point{82, -12}, at + Point{70, 28}, at + Point{44, 36}},
           honey)
        .depth(5);
    for (const double x : {70.0, 84.0}) d.line_to(at + Point{x, -14}, at + Point{x + 6, -36}, 2.4, honey);
    d.part();
    d.circle(at, 32, rose).depth(7);
    d.stroke(curve({at, at + Point{10, -8}, at + Point{-2, -16}, at + Point{-14, -2}, at + Point{2, 16},
                    at + Point{22, 0}}),
             {3}, brick)
        .detail();
}

// The express delivery
void lorry(Drawing& d, const Moment& m) {
    // Wheels and undersides are counted upwards from the road, the driver's cab from the right
    // edge, and the stripes and the snail from the upper left. A longer or higher lorry therefore
    // gets a larger box, and its other parts keep their size.
    const double w = m.width, road = m.height - 1;
    d.box(8, road - 42, w - 8, road - 28, slate, 2);
    // The wheels come before the box, whose lower edge then covers the topmost unit of them.
    for (const double x : {34.0, 70.0, w - 44}) wheel(d, {x, road - 17}, 16);
    d.part();
    const Shape& body = d.box(1, 1, w - 82, road - 32, cream, 4).depth(8);
    d.box(0, 116, w, 126, red).detail().on(body);
    d.box(0, 131, w, 136, orange).detail().on(body);
    snail(d, {136, 68});
    d.part();
    d.box(w - 80, 2, w - 2, road - 30, teal, 4).depth(6);  // he sleeps above his seat
    d.box(w - 80, 30, w - 2, 34, shaded(teal)).detail();
    d.polygon({{w - 68, 46}, {w - 20, 46}, {w - 14, 86}, {w - 68, 86}}, ice, 4).flat();
}

// Who stands in the traffic jam: one word of the name tells
void traffic(Drawing& d, const Moment& m) {
    // If none of these words is in the name, it is the family car. Where several would fit, the
    // paint goes by the order of the choices below, with the cab first.
    const bool cab = m.says("cab") || m.says("taxi") || m.says("taximove"), hearse = m.says("hearse"),
               patrol = m.says("patrol"), pizza = m.says("pizza");
    // The hearse gets a higher roof that also starts further back: its upper edge runs from 18 to
    // 108 at a height of 8, that of the others from 44 to 108 at 16.
    const double w = m.width, h = m.height, top = hearse ? 8 : 16, back = hearse ? 8 : 34;
    const Color paint = cab ? honey : hearse ? night : patrol ? cream : pizza ? red : orchid;
    d.polygon({{back, 46}, {back + 10, top}, {108, top}, {128, 46}}, hearse ? grape : ice, 4).depth(6);
    d.box(76, top, 82, 46, paint).flat();
    d.part();
    d.box(3, 40, w - 3, h - 15, paint, 8).depth(10);
    // Squares of 8 by 6 that take turns between two rows and make a chequered band. They end at
    // 152 whatever the width is, which leaves 8 on either side of a car of 160.
    if (cab)
        for (int i = 0; i < 18; ++i)
            d.box(8 + i * 8, 52 + i % 2 * 6, 16 + i * 8, 58 + i % 2 * 6, ink).detail();
    if (patrol) d.box(4, 54, w - 4, 64, sea).detail();
    for (const double x : {8.0, w - 8}) d.circle({x, 54}, 6, lemon).flat();
    for (const double x : {38.0, w - 38}) wheel(d, {x, h - 19}, 18);
    d.part();
    if (cab || patrol) d.box(68, 5, 96, top, cab ? lemon : red, 3);
    if (patrol) d.box(82, 6, 95, top - 1, sky, 3).flat();
    if (pizza) d.polygon({{50, top}, {112, top}, {96, 0}}, honey, 3).depth(3);
    // Whoever has something on the roof, or is a hearse, is finished here. The luggage below would
    // stand in the same place as the signs.
    if (cab || hearse || patrol || pizza) return;
    for (int i = 0; i < 3; ++i)  // a family goes on holiday
        d.box(42 + i * 24, i % 2 ? 1 : 4, 64 + i * 24, top, i == 0 ? cocoa : i == 1 ? teal : honey, 2);
}

// The one that takes players along. Nobody should run away from it, as from the police.
void taxi(Drawing& d, const Moment& m) {
    // A copy, since the moment may not be changed. It keeps the name, so traffic still finds the
    // taxi in it, and as the car is built up from the lower edge, the smaller height lifts the
    // wheels and body by 4.
    Moment cab = m;
    cab.height -= 4;  // its place is a little above the lower edge of its picture
    traffic(d, cab);
}

void skip(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // From back to front: the far side, the rubble, what was thrown on top, then the near side,
    // which starts at 28 and hides the lower ends of it all. In another order the rubble would lie
    // in front of the skip.
    d.box(1, 2, w - 1, 34, shaded(honey, 0.5), 2).flat();  // its far side
    d.part();
    // The corners have to run from left to right. As one is at 130 and the next at 0.6 of the
    // width, the skip must be wider than about 217.
    d.blob({{24, 40}, {70, 14}, {130, 22}, {w * 0.6, 8}, {w - 60, 20}, {w - 24, 40}}, concrete).depth(5);
    d.part();
    d.line_to({60, 34}, {96, 4}, 5, tan);
    d.box(w - 110, 6, w - 76, 36, porcelain, 8);
    d.part();
    d.polygon({{1, 28}, {w - 1, 28}, {w - 5, h - 1}, {5, h - 1}}, honey, 3).depth(9);
    for (double x = 44; x < w - 44; x += 48)
        d.polygon({{x, 52}, {x + 20, 52}, {x + 8, 74}, {x - 12, 74}}, asphalt).detail();
    d.box(0, 22, w, 33, orange, 3);
}

// Lies over what is far behind the road
void haze(Drawing& d, const Moment& m, double share) {
    // Goes 4 past every edge so that no clear rim is left. It dims what has been drawn before it,
    // so it has to come last.
    d.box(-4, -4, m.width + 4, m.height + 4, rgb(236, 196, 184)).detail().see_through(share);
}

// Houses of any height, with somebody behind some of the windows
void house_front(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Color wall = mix(slate, grape, 0.25);
    d.box(1, 1, w - 1, h - 1, wall, 2).depth(10);
    // A row or column is added only if a whole window fits with some wall around it. A house of
    // 300 by 300 gets two rows and three columns; one that is no higher than 130 or no wider than
    // 90 gets none.
    for (int row = 0; row * 96 + 130 < h; ++row)
        for (int i = 0; i * 88 + 90 < w; ++i) {
            const double x = 30 + i * 88 + (std::fmod(w - 60, 88)) / 2, y = 30 + row * 96;
            // Chosen by row and column and not by the moment, so that the lights don't flicker.
            // The second draw below puts somebody behind some of the lit ones, never behind a dark
            // one.
            const bool lights = scatter(row * 7 + i, 3) > 0.55;
            d.part();
            d.box(x, y, x + 52, y + 60, shaded(wall, 0.35), 2);
            d.box(x + 5, y + 5, x + 47, y + 55, lights ? mix(honey, rust, 0.25) : asphalt);
            if (lights && scatter(row * 5 + i, 4) > 0.4) {
                d.circle({x + 28, y + 30}, 9, bark).detail();
                d.box(x + 14, y + 40, x + 42, y + 55, bark, 8).detail();
            }
            d.box(x - 5, y + 60, x + 57, y + 67, lit(wall), 1);
        }
    d.part();
    d.box(0, 0, w, 14, lit(wall, 0.4), 2);
}

// Of a car park, with its height written on it in scratches
void height_limit(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(1, 1, w - 1, h - 1, concrete, 3).depth(10);
    d.part();
    // A square, 0.6 of the width on each side, with the middle of the letter at 40 plus half of
    // that. The letter doesn't grow with it: its stem is 116 high, so the width has to be above
    // 194 for it to fit.
    d.box(w * 0.2, 40, w * 0.8, 40 + w * 0.6, sea, 12).depth(5);
    const double x = w / 2, y = 40 + w * 0.3;
    d.stroke({{x - 30, y + 58}, {x - 30, y - 58}}, {11}, cream).flat();
    d.stroke(curve({{x - 30, y - 56}, {x + 26, y - 50}, {x + 30, y - 8}, {x - 30, y + 2}}), {11}, cream)
        .flat();
    d.part();
    const Shape& bar = d.box(0, h - 40, w, h - 4, honey, 3).depth(4);
    // Starts left of the bar so that the first slanted stripe is cut by its edge like the others.
    // The stripes stick out by 1 above and below and are tied to the bar.
    for (double at = -10; at < w; at += 56)
        d.polygon({{at + 16, h - 41}, {at + 44, h - 41}, {at + 28, h - 3}, {at, h - 3}}, asphalt)
            .detail()
            .on(bar);
    for (int i = 0; i < 7; ++i)
        d.line_to({20 + i * 41.0, h - 12}, {44 + i * 41.0, h - 20 + i % 3 * 4}, 1.8, smoke).detail();
}

// A bed, in which nobody sleeps: the hotel is open all night.
void hotel_sign(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(1, 1, w - 1, h - 1, night, 12).depth(6);
    for (int i = 0; i < 24; ++i) {
        // The bulbs take turns between the upper and the lower edge. The remainder below keeps
        // them between 14 and w - 14, and needs a width above 28. On a sign of 228 by 100, bulb 8
        // has 192 here, plus 72 is 264, which wraps to 64 and lands at 78.
        const double along = i / 24.0 * 2 * (w + h - 40), x = std::min(along, w - 20.0);
        const bool top = i % 2 == 0;
        // One bulb in three is lit. In frame 0 these are 0, 3, 6 and so on, in frame 1 they are 2,
        // 5, 8, so the light walks from bulb to bulb.
        d.circle({14 + std::fmod(x + i * 9.0, w - 28), top ? 12 : h - 12}, 4,
                 (i + m.frame) % 3 ? shaded(lemon, 0.5) : lemon)
            .detail();
    }
    d.part();
    // The tube of the bed fails for one frame. The two curves above it have a colour of their own
    // and stay bright.
    const Color light = m.frame == 3 ? shaded(neon, 0.5) : neon;
    d.stroke({{w * 0.18, h * 0.3}, {w * 0.18, h * 0.8}}, {5}, light).flat();
    d.stroke({{w * 0.18, h * 0.64}, {w * 0.84, h * 0.64}, {w * 0.84, h * 0.8}}, {5}, light).flat();
    d.stroke(curve({{w * 0.24, h * 0.58}, {w * 0.32, h * 0.46}, {w * 0.42, h * 0.58}}), {4}, glow).flat();
    d.stroke(curve({{w * 0.46, h * 0.58}, {w * 0.6, h * 0.42}, {w * 0.84, h * 0.6}}), {4}, glow).flat();
}

// Coffee, five cups at once
void cafe(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(8, 40, w - 8, h - 1, mix(bark, brick, 0.4), 3).depth(8);
    d.part();
    d.box(28, 76, w - 28, h - 20, mix(honey, rust, 0.3), 3);
    // A guest every 56, from 60 on. Five of them need a width above 324 and up to 380; beyond that
    // a sixth sits down.
    for (double x = 60; x < w - 40; x += 56) {
        d.circle({x, h - 60}, 13, bark).detail();
        d.box(x - 20, h - 48, x + 20, h - 22, bark, 9).detail();
        d.box(x + 12, h - 44, x + 24, h - 34, cream, 2).detail();
    }
    for (int i = 0; i * 40 < w - 20; ++i) {
        d.part();
        // Stretches the panels to the width: at 360 there are nine, 352 / 9 = 39.1 apart, and the
        // last ends near 357. They are 40 wide and so overlap a little rather than leave gaps. The
        // width has to be at least 40, as its whole fortieths are the divisor.
        const double x = 4 + i * (w - 8) / std::floor(w / 40);
        d.polygon({{x + 4, 24}, {x + 40, 24}, {x + 40, 60}, {x, 60}}, i % 2 ? cream : teal, 2).depth(3);
    }
}

void ice_cream_van(Drawing& d, const Moment& m) {
    const double w = m.width, road = m.height - 1;
    // Drawn before the body, which then covers the upper 4 units of the wheels like a mudguard.
    for (const double x : {48.0, w - 48}) wheel(d, {x, road - 16}, 16);
    d.part();
    const Shape& body = d.box(1, 26, w - 1, road - 28, rose, 14).depth(9);
    d.box(0, road - 74, w, road - 66, cream).detail().on(body);
    d.part();
    d.box(24, 46, w * 0.6, road - 82, lemon, 4);
    d.circle({w * 0.34, road - 100}, 13, skin).flat();
    d.polygon({{w * 0.34 - 13, road - 108}, {w * 0.34 + 13, road - 108}, {w * 0.34, road - 132}}, cream, 4)
        .flat();
    d.part();
    d.polygon({{w * 0.7, 30}, {w * 0.86, 30}, {w * 0.78, 62}}, tan, 2).depth(3);
    // The upper scoop is told from the others by its height alone: move it to 10 or below and it
    // is no longer mint.
    for (const Point scoop : {Point{w * 0.73, 20}, {w * 0.83, 20}, {w * 0.78, 8}})
        d.circle(scoop, 13, scoop.y < 10 ? mint : cream).depth(3);
}

// Its hero holds up a pizza cutter, and a pigeon.
void fountain(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, x = w / 2;
    d.box(x - 14, 30, x + 14, h - 30, porcelain, 4).depth(5);
    // The jets are mirrored around the middle, and just their crests move with the wave. The
    // widest lands 98 from the middle, so the basin needs a width well above 196. It is drawn
    // afterwards and hides where they end.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 2; ++i)
            d.stroke(curve({{x + side * 12, 34.0 + i * 8},
                            {x + side * (46 + i * 16), 12 + m.wave() * 3},
                            {x + side * (80 + i * 18), h - 34}}),
                     {3}, ice)
                .detail();
    d.part();
    d.circle({x, 20}, 15, porcelain).depth(4);
    d.ellipse({x + 4, 3}, 10, 5, steel).flat();
    d.part();
    d.polygon({{1, h - 36}, {w - 1, h - 36}, {w - 18, h - 1}, {18, h - 1}}, concrete, 4).depth(7);
    d.box(8, h - 40, w - 8, h - 30, sky, 3);
}

void signal(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(1, 1, w - 1, h - 1, asphalt, 10).depth(8);
    for (int i = 0; i < 3; ++i) {
        // Nothing here asks for the frame, so the light never changes. The lamps sit at 0.2, 0.5
        // and 0.8 of the height with a radius of 0.12, which leaves half a radius between them.
        const bool on = i == 0;  // it has been red since the pillar stands there
        d.part();
        d.circle({w / 2, h * (0.2 + i * 0.3)}, h * 0.12, on ? red : i == 1 ? bark : moss).depth(3);
        if (on) d.circle({w / 2 - 6, h * 0.17}, 5, rose).detail();
    }
}

// Behind the road. All of it is paler than who runs by.

void one_shoe(Drawing& d, Point at) {
    // What a shop sells is drawn around the given point. None of these functions opens a part: the
    // shop does that before it calls one of them through its table.
    d.blob({at + Point{-40, 20}, at + Point{-34, -26}, at + Point{-8, -24}, at + Point{6, 0},
            at + Point{46, 8}, at + Point{46, 24}},
           red);
}
void small_hats(Drawing& d, Point at) {  // for very small heads
    for (const double x : {-36.0, 0.0, 36.0}) {
        d.ellipse(at + Point{x, 8}, 15, 4, bark);
        d.box(at.x + x - 8, at.y - 12, at.x + x + 8, at.y + 6, bark, 3);
    }
}
void record(Drawing& d, Point at) {
    d.circle(at, 34, night);
    d.circle(at, 12, orange).flat();
}
void fish(Drawing& d, Point at) {
    d.ellipse(at, 40, 20, sky);
    // The tail starts at 34, inside a body that ends at 40, so that the two hang together.
    d.polygon({at + Point{34, 0}, at + Point{60, -20}, at + Point{60, 20}}, sky, 2);
    d.circle(at + Point{-22, -4}, 5, cream).flat();
    d.circle(at + Point{-22, -4}, 2, ink).detail();
}
void scissors(Drawing& d, Point at) {
    for (const double side : {-1.0, 1.0}) {
        // A blade runs from its own side to the other one, which makes the two cross. The handle
        // stays on its side, at the lower end.
        d.line_to(at + Point{side * 18, 26}, at + Point{-side * 16, -32}, 4, steel);
        d.circle(at + Point{side * 22, 30}, 11, red);
    }
}
void nothing_at_all(Drawing& d, Point at) {  // but what it costs
    d.box(at.x - 16, at.y + 6, at.x + 16, at.y + 40, cream, 2);
    d.box(at.x + 20, at.y + 22, at.x + 38, at.y + 34, lemon, 1).flat();
}

void shop(Drawing& d, const Moment& m) {
    constexpr struct {
        Color front;
        void (*sells)(Drawing&, Point);
    } all[] = {{teal, one_shoe}, {brick, small_hats}, {sea, record},
               {grape, fish},    {rust, scissors},    {moss, nothing_at_all}};
    // The frame picks a shop here and isn't a step in time: 0 is the shoe, 1 the hats, and 6 the
    // shoe again. It must not be negative, and the 6 has to match the number of entries above.
    const auto& here = all[m.frame % 6];
    const double w = m.width, h = m.height;
    d.line = plum;
    d.box(2, 2, w - 2, h, mix(here.front, concrete, 0.3), 3).depth(8);
    d.part();
    d.box(20, 96, w - 92, h - 24, mix(honey, cream, 0.4), 3);
    d.box(w - 76, 110, w - 20, h, shaded(here.front, 0.1), 3);
    for (int i = 0; i * 30 < w - 30; ++i)
        d.polygon({{12 + i * 30.0, 64}, {42 + i * 30.0, 64}, {40 + i * 30.0, 94}, {8 + i * 30.0, 94}},
                  i % 2 ? cream : here.front, 2)
            .flat();
    d.part();
    // The window runs from 20 to w - 92, so its middle is at (w - 72) / 2. Move one of its sides
    // and this has to move, too.
    here.sells(d, {(w - 72) / 2, h - 74});
    haze(d, m, 0.4);
}

void lamp(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    // The glow comes first and can be seen through, so that the post and the lantern stand in
    // front of it.
    d.circle({x, 26}, 25, lemon).detail().see_through(0.28);
    d.line_to({x, 40}, {x, h}, 4, asphalt);
    d.part();
    d.box(x - 11, h - 18, x + 11, h, asphalt, 3);
    d.polygon({{x - 12, 14}, {x + 12, 14}, {x + 8, 40}, {x - 8, 40}}, lemon, 2);
    d.box(x - 15, 8, x + 15, 15, asphalt, 2);
}

// Bare walls, for whoever lives there to do something about
void bare_wall(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const bool smoky = m.says("smoky");
    const Color wall = smoky ? mix(rust, cream, 0.55) : mix(concrete, cream, 0.3);
    d.outline = 0;
    d.box(0, 0, w, h, lit(wall, 0.15)).detail();
    d.box(0, h * 0.58, w, h, wall).detail();
    d.box(0, h * 0.58 - 6, w, h * 0.58, shaded(wall, 0.12)).detail();
    for (int i = 0; i < 26; ++i) {
        // Rounded down to a grid of 40 by 20, so that the bricks line up however they are
        // scattered. On a wall 200 wide, 0.5 gives 100 and then 80. A brick is 38 by 18, which
        // leaves a joint of 2.
        const double x = std::floor(scatter(i, 6) * w / 40) * 40, y = std::floor(scatter(i, 7) * h / 20) * 20;
        d.box(x, y, x + 38, y + 18, shaded(wall, 0.05)).detail();
    }
}

void wanted(Drawing& d, const Moment&) {
    d.box(2, 2, 78, 102, mix(cream, tan, 0.3), 1).depth(3);
    d.part();
    d.circle({40, 54}, 19, skin).flat();
    d.blob({{17, 50}, {22, 26}, {46, 18}, {64, 36}, {62, 50}, {40, 42}}, red).flat();
    for (const double x : {34.0, 47.0}) d.circle({x, 54}, 3, ink).detail();
    d.line_to({30, 65}, {50, 65}, 2.4, bark).detail();
    // One thick line as a headline, and two thin ones below the face as small print.
    for (const double y : {12.0, 84.0, 92.0}) d.line_to({14, y}, {66, y}, y < 20 ? 3.4 : 1.6, bark).detail();
}

void sausages(Drawing& d, const Moment& m) {
    const double w = m.width;
    d.line_to({0, 4}, {w, 4}, 3.4, steel);
    // Hooks are 44 apart; a width of 300 has room for six.
    for (int i = 0; i * 44 + 40 < w; ++i) {
        const double x = 26 + i * 44;
        d.part();
        d.line_to({x, 4}, {x, 20}, 2, steel);
        // The third hook and every fourth after it carry a ham. The others get two to four
        // sausages in turn, 32 apart, and a string of four reaches down to 36 + 96 + 16 = 148.
        if (i % 4 == 2) {
            d.blob({{x - 16, 92}, {x - 20, 60}, {x - 4, 24}, {x + 6, 24}, {x + 18, 62}, {x + 14, 94}}, rose)
                .depth(5);
            d.ellipse({x - 2, 92}, 15, 7, cream).flat();
        } else
            for (int k = 0; k < 2 + i % 3; ++k)
                d.ellipse({x, 36.0 + k * 32}, 9, 16, i % 2 ? red : rust, m.wave() * 3).depth(3);
    }
}

void ham(Drawing& d, const Moment& m) {
    d.blob({{40, 120}, {30, 60}, {70, 16}, {130, 20}, {166, 70}, {150, 122}, {96, 146}}, rose).depth(12);
    d.part();
    d.ellipse({92, 92}, 34, 28, lit(rose, 0.4)).flat();
    d.circle({92, 92}, 11, cream).flat();
    d.part();
    d.line_to({150, 36}, {188, 8}, 9, cream);
    d.circle({192, 2 + m.wave()}, 8, cream);
    d.circle({198, 14}, 8, cream);
}

void ropes(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (int i = 0; i < 3; ++i)
        d.line_to({12, 24.0 + i * 30}, {w - 12, 24.0 + i * 30}, 4, i == 1 ? cream : red);
    // The posts come after the ropes and cover their ends, which lie in the middle of them.
    d.part();
    for (const double x : {12.0, w - 12}) d.box(x - 10, 4, x + 10, h, sea, 4).depth(4);
}

void punchbag(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 4;
    // The upper end stays where it hangs, and the lower one goes half as far as the bag. What is
    // on the bag adds the full sway, or it would slide across it.
    d.line_to({32, 0}, {32 + sway / 2, 40}, 2.4, steel);
    d.part();
    d.box(12 + sway, 40, 52 + sway, 150, brick, 12).depth(7);
    d.box(12 + sway, 66, 52 + sway, 74, honey).detail();
    for (const double x : {24.0, 38.0}) d.line_to({x + sway - 4, 92}, {x + sway + 4, 100}, 2, ink).detail();
}

void pigeon(Drawing& d, const Moment& m) {
    // A threshold instead of the wave itself, so that the head jerks and doesn't glide. Head, eye
    // and beak add the same amount, and keep together while body and legs stand still.
    const double nod = m.wave() > 0.6 ? 4 : 0;
    for (const double x : {24.0, 32.0}) d.line_to({x, 38}, {x, 47}, 1.6, orange);
    d.part();
    d.blob({{4, 26}, {18, 18}, {38, 22}, {40, 34}, {26, 42}, {12, 38}}, steel).depth(4);
    d.circle({40 + nod, 14 + nod}, 8, teal).depth(2);
    d.circle({42 + nod, 12 + nod}, 1.8, orange).detail();
    d.polygon({{47 + nod, 13 + nod}, {54 + nod, 16 + nod}, {47 + nod, 18 + nod}}, honey).flat();
}

// An entry may hold several names with a space between them: both kinds of taxi share one
// function, which tells them apart from the rest of the traffic.
const Table<Motif> pictures{
    {"street_lorry", lorry},
    {"street_traffic", traffic},
    {"taxi taximove", taxi, 160, 100},
    {"street_skip", skip},
    {"street_house", house_front},
    {"street_limit", height_limit},
    {"street_hotel", hotel_sign},
    {"street_cafe", cafe},
    {"street_icecream", ice_cream_van},
    {"street_fountain", fountain},
    {"street_signal", signal},
    {"street_shopfront", shop},
    {"street_lamp", lamp},
    {"street_barewall", bare_wall},
    {"street_wanted", wanted},
    {"street_sausages", sausages},
    {"street_ham", ham},
    {"street_ropes", ropes},
    {"street_punchbag", punchbag},
    {"street_pigeon", pigeon},
};

// The distance

// Tenements with ladders down their fronts and tanks on their roofs
void tenements(Drawing& d, double width, double height, bool near, Color color) {
    // A house is drawn around its own middle, with 0 as the ground and heights going negative. The
    // wall reaches 9 below that, so that no gap opens under it.
    row(d, width, height, near ? 5 : 8, near ? 1 : 1.3, [&](int i) {
        const double half = 52 + 16 * scatter(i, 2), high = 150 + 90 * scatter(i, 3);
        const Color wall = mix(color, i % 2 ? grape : rust, 0.1 * scatter(i, 4));
        d.box(-half, -high, half, 9, wall).fade(lit(wall, 0.14)).detail();
        d.box(-half - 4, -high - 6, half + 4, -high + 4, shaded(wall, 0.16)).detail();
        // Fifteen places in three columns and five rows: k % 3 is the column and k / 3 the row, so
        // 7 is the middle one of the third row, 90 below the roof. About those that scatter leaves
        // out, nobody is at home.
        for (int k = 0; k < 15; ++k)
            if (scatter(i * 17 + k, 5) > 0.35)
                d.box(-half * 0.8 + k % 3 * half * 0.56, -high + 18 + k / 3 * 36,
                      -half * 0.5 + k % 3 * half * 0.56, -high + 38 + k / 3 * 36, lemon, 1)
                    .detail()
                    .see_through(0.4);
        const Color iron = shaded(wall, 0.22);
        // Near houses alone get one. The flights change direction, and one ends where the next
        // begins: the first goes from 0 to 0.8 of the half width and 36 down, which is where the
        // second starts. The 36 has to be the same in both lines.
        for (int k = 0; near && k < 4; ++k) {  // the fire escape
            const double y = -high + 44 + k * 36;
            d.box(-half * 0.2, y, half * 0.9, y + 3, iron).detail();
            d.line_to({k % 2 ? half * 0.8 : 0, y}, {k % 2 ? 0 : half * 0.8, y + 36}, 1.6, iron).detail();
        }
        // Houses with an odd number have no tank and end here, so anything meant for every house
        // has to stand above this. The tank, its legs and its roof share a middle at -4.
        if (i % 2) return;
        for (const double leg : {-18.0, 10.0}) d.line_to({leg, -high}, {leg, -high - 26}, 2, iron).detail();
        d.box(-24, -high - 60, 16, -high - 22, iron, 3).detail();
        d.polygon({{-28, -high - 58}, {20, -high - 58}, {-4, -high - 78}}, iron).detail();
    });
}

// Glass, and an advertisement on top of it
void skyscrapers(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 7, near ? 1 : 1.25, [&](int i) {
        const double half = 36 + 22 * scatter(i, 2), high = 190 + 120 * scatter(i, 3);
        const Color wall = mix(color, sea, 0.1 * scatter(i, 4));
        // Every third tower has a slanted roof, 40 lower on its left. The rows of glass below
        // start 56 under the top and so stay clear of the slope. They stop before 0, and as they
        // are 8 high, the last ends above the foot of the wall at 9.
        d.polygon({{-half, 9}, {-half, -high + (i % 3 ? 0 : 40)}, {half, -high}, {half, 9}}, wall)
            .fade(lit(wall, 0.2))
            .detail();
        for (double y = -high + 56; y < 0; y += 22)
            d.box(-half + 8, y, half - 8, y + 8, lit(wall, 0.22)).detail();
        // Flat roofs take turns between an advertisement and a mast with a red light. The slanted
        // ones get neither, since both stand level on the full height. The legs reach 2 into the
        // board.
        if (i % 3 == 1) {
            for (const double leg : {-half * 0.6, half * 0.6})
                d.line_to({leg, -high}, {leg, -high - 16}, 2, wall).detail();
            d.box(-half - 6, -high - 58, half + 6, -high - 14, mix(wall, neon, 0.35), 5).detail();
            d.circle({0, -high - 36}, 14, lit(wall, 0.5)).detail();
        } else if (i % 3 == 2) {
            d.line_to({0, -high}, {0, -high - 60}, 2.4, wall).detail(),
                d.circle({0, -high - 60}, 4, red).detail().see_through(0.6);
        }
    });
}

const Table<Skyline> distances{{"tenements", tenements}, {"skyscrapers", skyscrapers}};

}  // namespace

}  // namespace art
