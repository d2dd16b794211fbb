// Farms that were torn in two: half of everything, and whoever holds its doors

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Evening haze, so that whoever runs past is brighter
constexpr Color haze = mix(cream, orchid, 0.3);
// Blends a share of haze into a colour, a quarter by default. The palette below is worked out with
// it at compile time, so it has to stay above the palette and below haze.
constexpr Color hazy(Color color, double share = 0.25) { return mix(color, haze, share); }

// These come already hazed, so a second hazy would fade them twice. steel_blue is the exception:
// it is mixed with sea instead, and gatehouse hazes it on use.
constexpr Color metal = hazy(red), rubber = hazy(night), plank = hazy(rust), dark_plank = hazy(bark, 0.2),
                hide = hazy(cream, 0.12), patch = hazy(ink, 0.2), flesh = hazy(rose, 0.2),
                straw = hazy(honey), felt = hazy(brick), steel_blue = mix(steel, sea, 0.2);

// Where something was torn off: teeth down a side that stands at x, towards the right or the left
std::vector<Point> torn(double x, double top, double bottom, double deep) {
    // Goes down the side in half teeth: even points lie on x, odd ones are pushed out by deep, and
    // so both ends meet the side. A side 64 high gets int(64 / 18) = 3 teeth and 7 points. It has
    // to be at least 18 high, because the number of teeth is a divisor below.
    std::vector<Point> edge;
    const int teeth = int((bottom - top) / 18);
    for (int i = 0; i <= teeth * 2; ++i)
        edge.push_back(
            {x + (i % 2 ? deep : 0) * (0.6 + 0.6 * scatter(i, 3)), top + (bottom - top) * i / (teeth * 2)});
    return edge;
}

// The sign of torn_by picks the torn side, right if positive and left otherwise; the outline then
// closes along the straight back, bottom corner first, so that it does not cross itself. Teeth
// stand outside the box: torn by -16 at x = 44, a scatter of 0 makes a tooth 9.6 long that ends at
// 34.4. Leave room for them in the picture.
void half(Drawing& d, Point from, Point to, double torn_by, Color color) {
    std::vector<Point> outline = torn(torn_by > 0 ? to.x : from.x, from.y, to.y, torn_by);
    const double back = torn_by > 0 ? from.x : to.x;
    outline.push_back({back, to.y});
    outline.push_back({back, from.y});
    d.polygon(outline, color, 1).depth(9);
}

// The tread is twelve slanted strokes, each ending 12 degrees further round than it began. The
// hub, 0.52 * size, is painted after them, so with a size below about 19 it would cover their
// inner ends.
void wheel(Drawing& d, Point at, double size) {
    d.part();
    d.circle(at, size, rubber).depth(6);
    for (int i = 0; i < 12; ++i)
        d.line_to(at + towards(i * 30) * (size - 9), at + towards(i * 30 + 12) * (size - 2), 2,
                  shaded(rubber))
            .detail();
    d.circle(at, size * 0.52, straw).depth(4);
    d.circle(at, size * 0.16, dark_plank).detail();
}

void tractor_front(Drawing& d, const Moment& m) {
    // The minus tears the left side, where the back half would join; tractor_back has a plus and
    // is torn on the right.
    half(d, {44, 62}, {226, 126}, -16, metal);
    d.part();
    d.line_to({150, 18 + 2 * m.wave()}, {150, 62}, 6, hazy(slate));
    for (int i = 0; i < 3; ++i)
        d.circle({156.0 + i * 12, 12 - i * 2.0 + 3 * m.wave(1, i * 0.2)}, 5 + i * 2.0, haze)
            .detail()
            .see_through(0.6);
    for (double y : {76.0, 90.0, 104.0}) d.line_to({188, y}, {216, y}, 3, shaded(metal)).detail();
    d.circle({222, 80}, 9, hazy(lemon));
    wheel(d, {186, 132}, 27);
}

void tractor_back(Drawing& d, const Moment&) {
    half(d, {60, 92}, {196, 150}, 16, metal);
    d.part();
    d.line_to({72, 14}, {72, 96}, 4, hazy(slate));
    d.line_to({168, 14}, {168, 96}, 4, hazy(slate));
    d.box(56, 4, 186, 20, metal, 6).depth(5);
    d.part();
    d.box(96, 62, 110, 100, dark_plank, 5);
    d.box(96, 88, 140, 102, dark_plank, 5);
    wheel(d, {84, 130}, 58);
}

// Each patch gets its width, height and turn from its place in the list, the fourth being turned
// by 3 * 30 = 90 degrees, so another order looks different. body refers to a shape in the same
// drawing that receives the patches, and has to stay valid while they are added.
void spots(Drawing& d, const Shape& body, std::initializer_list<Point> places, double size) {
    int i = 0;
    for (Point at : places) {
        const double wide = size * (0.8 + 0.5 * scatter(i, 7)), high = size * (0.6 + 0.4 * scatter(i, 9));
        d.ellipse(at, wide, high, patch, 30.0 * i).detail().on(body);
        ++i;
    }
}

// Seen from behind, as high as a house: a way leads in below its tail.
void cow_behind(Drawing& d, const Moment& m) {
    // The legs leave x = 82 to 208 free, and the way in, 87 to 203, fits between them. Move one
    // and the other has to follow.
    for (double x : {52.0, 238.0}) {
        d.part();
        d.box(x - 30, 150, x + 30, 286, hide, 16).depth(8);
        d.box(x - 30, 262, x + 30, 288, dark_plank, 6);
    }
    d.part();
    const Shape& rump =
        d.blob({{145, 8}, {250, 40}, {284, 130}, {252, 214}, {145, 226}, {38, 214}, {6, 130}, {40, 40}}, hide)
            .depth(14);
    spots(d, rump, {{58, 78}, {238, 150}, {214, 34}, {60, 196}}, 34);
    d.part();
    d.ellipse({145, 214}, 58, 62, ink);  // the way in
    d.ellipse({145, 222}, 44, 48, shaded(flesh, 0.55)).detail();
    d.part();
    // The tail's root stays put, its middle takes 0.3 of the swing and its end all of it. The tuft
    // takes the whole swing too, or it would come off.
    const double swing = m.wave() * 30;
    d.stroke(curve({{145, 40}, {150 + swing * 0.3, 84}, {140 + swing, 132}}), {8, 6, 4}, hide);
    d.blob({{140 + swing, 124}, {152 + swing, 150}, {138 + swing, 168}, {126 + swing, 148}}, patch);
}

// It looks to the left, and somebody comes out of its mouth.
void cow_head(Drawing& d, const Moment& m) {
    const double jaw = 8 + 5 * m.wave();
    half(d, {170, 20}, {290, 190}, 14, hide);
    d.part();
    d.blob({{40, 156 + jaw}, {150, 150 + jaw}, {176, 186 + jaw}, {120, 214 + jaw}, {48, 204 + jaw}}, flesh)
        .depth(7);
    d.part();
    d.ellipse({110, 158}, 66, 34, ink);
    d.ellipse({96, 176}, 46, 14, red).detail();
    d.part();
    const Shape& face =
        d.blob({{18, 108}, {70, 66}, {128, 22}, {206, 18}, {226, 92}, {178, 150}, {96, 138}, {28, 142}}, hide)
            .depth(10);
    spots(d, face, {{190, 48}, {176, 120}}, 34);
    d.blob({{14, 106}, {60, 88}, {88, 120}, {72, 144}, {24, 144}}, flesh).depth(5);
    for (double x : {32.0, 58.0}) d.ellipse({x, 114}, 6, 9, ink).detail();
    d.circle({138, 66}, 15, cream);
    // The pupil stays within the white: with a wave of -1 it is 8 to the left and 2 down, which
    // with its own 6 makes about 14.3 of the eye's 15.
    d.circle({133 + 3 * m.wave(), 68}, 6, ink).detail();
    d.part();
    d.blob({{190, 26}, {246, 8}, {262, 34}, {208, 56}}, hide);
    d.stroke(curve({{150, 26}, {140, 2}, {122, -2}}), {8, 5, 2}, straw);
}

// Only its left half; the other one is in some other field
void half_barn(Drawing& d, const Moment&) {
    half(d, {14, 84}, {210, 254}, 22, hazy(brick));
    for (double x = 40; x < 200; x += 26) d.line_to({x, 92}, {x, 250}, 1.5, shaded(brick, 0.2)).detail();
    d.part();
    d.polygon({{2, 90}, {44, 34}, {150, 6}, {222, 6}, {214, 30}, {230, 52}, {212, 90}}, dark_plank, 3)
        .depth(7);
    d.part();
    d.box(66, 150, 168, 254, shaded(brick, 0.35), 3);
    d.line_to({72, 156}, {162, 248}, 5, haze).flat();
    d.line_to({162, 156}, {72, 248}, 5, haze).flat();
    d.part();
    d.box(96, 104, 140, 134, ink, 3);
    d.line_to({118, 106}, {118, 132}, 2.5, haze).detail();
}

void windmill(Drawing& d, const Moment& m) {
    d.polygon({{112, 150}, {208, 150}, {240, 446}, {80, 446}}, hazy(tan), 4).depth(16);
    // i * 41 % 90 is worked out before 106 is added, so the marks jump about without leaving the
    // tower: i = 3 gives 123 % 90 = 33, a mark from 139 to 165.
    for (int i = 0; i < 9; ++i)
        d.box(106 + i * 41 % 90, 180 + i * 27, 132 + i * 41 % 90, 190 + i * 27, shaded(tan, 0.2), 2).detail();
    d.part();
    d.polygon({{98, 154}, {160, 92}, {222, 154}}, felt, 8).depth(8);
    d.part();
    d.box(134, 366, 186, 446, dark_plank, 18);
    for (int i = 0; i < 4; ++i) {
        const double angle = (m.beat + i) * 90;
        // A sail's outer corner is 146 along the arm and 34 to its side, about 149.9 from the hub.
        // The hub is at y = 150, so a longer or wider sail would be cut off at the top of the
        // picture.
        const Point hub{160, 150}, tip = hub + towards(angle) * 146, side = towards(angle + 90) * 34;
        d.part();
        d.line_to(hub, tip, 4, dark_plank);
        // By now the pole is drawn, so the third arm still turns, but bare.
        if (i == 2) continue;  // torn off
        const Point near = hub + towards(angle) * 40;
        d.polygon({near, tip, tip + side, near + side}, haze, 2);
        for (double at : {0.25, 0.5, 0.75})
            d.line_to(blend(near, tip, at), blend(near, tip, at) + side, 1.5, dark_plank).detail();
    }
    d.part();
    d.circle({160, 150}, 11, straw);
}

void bow(Drawing& d, Point at, double size, Color color) {
    d.polygon({at, at + Point{-size, -size * 0.6}, at + Point{-size, size * 0.6}}, color, 3).depth(3);
    d.polygon({at, at + Point{size, -size * 0.6}, at + Point{size, size * 0.6}}, color, 3).depth(3);
    d.circle(at, size * 0.26, shaded(color, 0.25));
}

// Around a gate, whose place at the bottom stays free: a barn, a silo's door or a marquee
void gatehouse(Drawing& d, const Moment& m) {
    // Without either word it is the barn, and tent wins over steel. In here steel is this flag and
    // hides the colour of the same name, so the wall takes steel_blue.
    const bool tent = m.says("tent"), steel = m.says("steel");
    const Color wall = tent ? felt : steel ? hazy(steel_blue, 0.3) : hazy(brick);
    // The posts leave x = 16 to 176 free and the front ends at 192, which keeps 160 by 96 clear
    // for the gate.
    for (double x : {9.0, 183.0}) d.box(x - 7, 180, x + 7, 288, dark_plank, 2).depth(4);
    d.part();
    const Shape& front = d.box(4, 92, 188, 192, wall, 3).depth(8);
    for (int i = 0; i < 6; ++i) {
        const double x = 20 + i * 30.0;
        if (tent)
            d.box(x, 92, x + 15, 192, haze).detail().on(front);
        else
            d.line_to({x, 96}, {x, 188}, 1.5, shaded(wall, 0.25)).detail();
    }
    d.part();
    if (steel)
        d.blob({{0, 98}, {34, 40}, {96, 16}, {158, 40}, {192, 98}, {96, 104}}, hazy(slate)).depth(8);
    else
        d.polygon({{-6, 98}, {44, 40}, {96, 12}, {148, 40}, {198, 98}}, tent ? straw : dark_plank, 4)
            .depth(8);
    d.part();
    d.box(54, 116, 138, 168, cream, 8).depth(4);
    bow(d, {96, 142}, 26, red);
    if (!tent) return;
    d.part();
    d.line_to({96, 0}, {96, 16}, 2, dark_plank);
    d.polygon({{96, 0}, {124 + 4 * m.wave(), 6}, {96, 12}}, red, 1);
}

// Over the one who counts
void bow_sign(Drawing& d, const Moment& m) {
    // The cords keep their upper ends and only the lower ones sway. Board, bow and arrow all take
    // the same sway, so they hang together.
    const double sway = 3 * m.wave();
    for (double x : {26.0, 102.0}) d.line_to({x, 0}, {x + sway, 26}, 2, dark_plank);
    d.part();
    d.box(8 + sway, 22, 120 + sway, 92, cream, 10).depth(5);
    bow(d, {64 + sway, 56}, 36, red);
    d.part();
    d.polygon({{44 + sway, 98}, {84 + sway, 98}, {64 + sway, 122}}, red, 2);
}

void rope(Drawing& d, const Moment&) {
    for (int i = 0; i < 2; ++i)
        d.stroke(curve({{16 + i * 80.0, 22}, {56 + i * 80.0, 48}, {96 + i * 80.0, 22}}), {5}, felt);
    for (double x : {16.0, 96.0, 176.0}) {
        d.part();
        d.line_to({x, 18}, {x, 72}, 3, straw);
        d.circle({x, 14}, 7, straw);
        d.box(x - 12, 70, x + 12, 78, straw, 3);
    }
}

void little_man(Drawing& d, Point feet, Color color) {
    d.part();
    d.polygon({feet + Point{-11, 0}, feet + Point{11, 0}, feet + Point{7, -20}, feet + Point{-7, -20}}, color,
              4);
    d.circle(feet + Point{0, -27}, 8, color);
}

// Has to be called before the rest of a sign, since its panel would cover what is already there.
// The post starts at 100, behind the panel's edge at 108, so no gap shows.
void board(Drawing& d) {
    d.line_to({96, 100}, {96, 158}, 5, dark_plank);
    d.part();
    d.box(4, 4, 188, 108, cream, 8).depth(5);
}

// Over him, and his gate stays up
void spare_sign(Drawing& d, const Moment&) {
    board(d);
    little_man(d, {70, 96}, leaf);
    d.part();
    d.stroke(curve({{22, 88}, {46, 40}, {72, 28}, {98, 42}, {122, 84}}), {4}, orange).flat();
    d.polygon({{110, 76}, {136, 72}, {126, 98}}, orange, 1);
    d.part();
    for (double x : {152.0, 162.0, 172.0}) d.line_to({x, 14}, {x, 44}, 2.5, moss).flat();
}

// Right through him, and his gate lies down
void hit_sign(Drawing& d, const Moment&) {
    board(d);
    d.line_to({16, 62}, {56, 62}, 5, orange).flat();
    d.polygon({{52, 48}, {74, 62}, {52, 76}}, orange, 1);
    d.part();
    // The rays run from 12 to 25 around his middle. He is painted after them and hides what lies
    // beneath him.
    for (int i = 0; i < 8; ++i)
        d.line_to(Point{92, 62} + towards(i * 45) * 12, Point{92, 62} + towards(i * 45) * 25, 3, red).flat();
    little_man(d, {92, 78}, leaf);
    d.part();
    for (int i = 0; i < 4; ++i) d.line_to({122.0 + i * 16, 86}, {122.0 + i * 16, 100}, 3, moss).flat();
    d.line_to({116, 86}, {178, 86}, 3, moss).flat();
}

// Nothing stands behind it.
void lone_door(Drawing& d, const Moment& m) {
    d.box(4, 4, 92, 160, dark_plank, 4).depth(5);
    d.part();
    d.box(14, 14, 82, 160, m.frame ? ink : felt, 3);
    // Frame 0 is the shut door. Others show two lights in the dark and leave here, before panels
    // and knob would be painted over the opening.
    if (m.frame) {
        for (double x : {36.0, 60.0}) d.circle({x, 70}, 7, lemon).detail();
        return;
    }
    for (double y : {26.0, 92.0}) d.box(24, y, 72, y + 52, shaded(felt, 0.2), 4).detail();
    d.circle({72, 88}, 5, straw);
}

void torn_fence(Drawing& d, const Moment&) {
    for (double y : {22.0, 44.0}) d.line_to({6, y}, {y > 30 ? 128.0 : 104.0, y + 4}, 4, plank);
    for (double x : {18.0, 52.0, 86.0}) {
        d.part();
        d.polygon({{x - 7, 12}, {x, 2}, {x + 7, 12}, {x + 7, 64}, {x - 7, 64}}, plank, 2).depth(4);
    }
}

void milk_can(Drawing& d, const Moment&) {
    d.polygon({{8, 34}, {20, 18}, {44, 18}, {56, 34}, {56, 80}, {8, 80}}, hazy(steel), 5).depth(9);
    d.part();
    d.box(16, 6, 48, 20, hazy(slate), 5);
    d.line_to({10, 56}, {54, 56}, 2, haze).detail();
}

void feast(Drawing& d, const Moment& m) {
    for (double x : {26.0, 230.0}) d.line_to({x, 60}, {x, 110}, 5, dark_plank);
    d.part();
    d.box(4, 52, 252, 66, plank, 4);
    d.polygon({{4, 60}, {252, 60}, {246, 84}, {214, 72}, {176, 86}, {136, 72}, {92, 86}, {48, 72}, {12, 84}},
              haze, 3)
        .depth(4);
    d.part();
    d.ellipse({62, 34}, 36, 22, hazy(orange)).depth(6);
    for (double x : {48.0, 62.0, 76.0}) d.line_to({x, 18}, {x, 50}, 2, rust).detail();
    d.part();
    d.polygon({{116, 52}, {160, 14}, {170, 52}}, straw, 3).depth(4);
    for (Point at : {Point{140, 44}, {154, 34}}) d.circle(at, 4, rust).detail();
    d.part();
    d.box(194, 22, 222, 52, hazy(honey, 0.1), 4);
    d.ellipse({208, 20 + m.wave()}, 17, 7, cream);
}

void lanterns(Drawing& d, const Moment& m) {
    d.stroke(curve({{0, 4}, {96, 34}, {192, 4}}), {2}, dark_plank);
    for (int i = 0; i < 5; ++i) {
        // Follows the sag of the string: abs(i - 2) is 2, 1, 0, 1, 2, so y is 26, 35, 44, 35, 26.
        // The 2 is the middle of five lanterns and changes with their number.
        const double x = 20 + i * 38.0, y = 30 + 14 - std::abs(i - 2) * 9.0;
        d.part();
        d.ellipse({x + m.wave(1, i * 0.2), y}, 12, 14, i % 2 ? hazy(rose, 0.1) : hazy(lemon, 0.1)).depth(4);
    }
}

void silo(Drawing& d, const Moment&) {
    d.box(14, 70, 146, 382, hazy(steel, 0.4), 4).depth(22);
    for (double y = 110; y < 380; y += 44) d.line_to({16, y}, {144, y}, 2, hazy(slate)).detail();
    d.part();
    d.blob({{10, 76}, {40, 22}, {80, 8}, {120, 22}, {150, 76}, {80, 84}}, felt).depth(8);
    d.part();
    // The ladder comes after the bands and the roof, so that it lies in front of both; rails and
    // rungs share 104 and 124.
    for (double x : {104.0, 124.0}) d.line_to({x, 84}, {x, 380}, 2, hazy(slate, 0.1)).detail();
    for (double y = 96; y < 380; y += 16) d.line_to({104, y}, {124, y}, 1.5, hazy(slate, 0.1)).detail();
}

// Pure gold, and nobody has ever wiped his feet on it
void doormat(Drawing& d, const Moment& m) {
    d.polygon({{34, 40}, {350, 40}, {380, 92}, {4, 92}}, honey, 5).depth(8);
    d.polygon({{54, 48}, {330, 48}, {350, 82}, {34, 82}}, orange, 3).flat();
    bow(d, {192, 64}, 30, lemon);
    for (int i = 0; i < 30; ++i) d.line_to({8.0 + i * 12.7, 92}, {6.0 + i * 12.8, 104}, 2, honey).flat();
    for (int i = 0; i < 4; ++i) {
        // max cuts off the lower half of the wave, so a sparkle is gone while the wave is below
        // zero, and steps of 0.25 let the four shine in turn. At the full 12, those at y = 12 just
        // touch the top.
        const double shine = std::max(0.0, m.wave(1, i * 0.25)) * 12;
        const Point at{60 + i * 90.0, 24.0 - i % 2 * 12};
        for (double angle : {0.0, 90.0})
            d.line_to(at - towards(angle) * shine, at + towards(angle) * shine, 2, lemon).detail();
    }
}

// Ties each name to its function and to the width and height its numbers are laid out for: the
// windmill's foot at 446 belongs to a height of 448. When a drawing grows, its size here has to
// grow too. Helpers such as wheel, bow and board are not listed, as they take other arguments than
// a Drawing and a Moment.
const Table<Motif> pictures{{"rupture_tractorfront", tractor_front, 240, 160},
                            {"rupture_tractorback", tractor_back, 216, 190},
                            {"rupture_cowbehind", cow_behind, 290, 290},
                            {"rupture_cowhead", cow_head, 310, 230},
                            {"rupture_halfbarn", half_barn, 240, 256},
                            {"rupture_windmill", windmill, 320, 448},
                            {"rupture_bowsign", bow_sign, 128, 124},
                            {"rupture_gatehouse", gatehouse, 192, 288},
                            {"rupture_rope", rope, 192, 80},
                            {"rupture_sparesign", spare_sign, 192, 160},
                            {"rupture_hitsign", hit_sign, 192, 160},
                            {"rupture_lonedoor", lone_door, 96, 160},
                            {"rupture_tornfence", torn_fence, 136, 64},
                            {"rupture_milkcan", milk_can, 64, 80},
                            {"rupture_feasttable", feast, 256, 112},
                            {"rupture_lanternrow", lanterns, 192, 64},
                            {"rupture_silotower", silo, 160, 384},
                            {"rupture_doormat", doormat, 384, 106}};

}  // namespace

}  // namespace art
