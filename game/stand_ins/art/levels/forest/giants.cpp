/*
 * Paints the big creatures and things of the wood, from a snail and a frog to giant gnomes and a
 * pizza slice. The table at the end pairs a picture's name with a paint function and a size in
 * pixels. That function gets a Drawing to add shapes to and a Moment, which carries the size and
 * the state of the animation. Most pictures place their points with at(), in cells of 32 pixels,
 * while radii, line widths and Point offsets are in pixels. Shapes go in from back to front, so
 * the order of the calls is part of the picture.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What is larger than the gnomes of the wood, and doesn't mind being run over
namespace art {

namespace {

constexpr Color shell = rgb(206, 122, 62), slime = rgb(232, 206, 132), frog_green = rgb(104, 176, 82),
                tongue = rgb(240, 122, 142), toadstool_red = rgb(214, 84, 70),
                stem_cream = rgb(232, 220, 190), gnome_blue = rgb(64, 120, 168), fur = rgb(150, 104, 68),
                straw_fur = rgb(222, 186, 128), horn_wood = rgb(214, 160, 92);

void snail(Drawing& d, const Moment& m) {
    footing(d, {at(0, 16), at(1, 16), at(7, 13), at(30, 13), at(30, 9), at(36, 9), at(37, 9.4), at(37, 16)},
            slime, 6)
        .depth(16);
    d.part();
    const Shape& house = footing(d,
                                 {at(7, 15), at(7, 9), at(12, 4), at(14, 3), at(21, 3), at(23, 4), at(28, 9),
                                  at(30, 9), at(30, 13), at(27, 15)},
                                 shell, 8)
                             .depth(24);
    // Three rings join into one spiral. In a ring the angle goes from 0 to 20 * 0.314 = 6.28, a
    // full turn, while the radius shrinks by 20 * 0.085 = 1.7 cells, which is also what the next
    // ring starts with less. So they run from 5.2 to 3.5, to 1.8, to 0.1; change one of the two
    // numbers and they come apart.
    for (int ring = 0; ring < 3; ++ring) {
        std::vector<Point> turn;
        for (int i = 0; i <= 20; ++i) {
            const double angle = i * 0.314, radius = (5.2 - ring * 1.7 - i * 0.085);
            turn.push_back(at(17.5 - std::cos(angle) * radius, 9.4 - std::sin(angle) * radius * 0.9));
        }
        d.stroke(turn, std::vector<double>(turn.size(), 7), shaded(shell)).detail().on(house);
    }
    for (const double x : {33.2, 35.6}) {
        d.part();
        const Point eye = at(x + 0.4 + 0.2 * m.wave(), 5.6);
        d.line_to(at(x, 9.4), eye, 8, slime);
        d.circle(eye, 21, cream);
        d.circle(eye + Point{-7, -6}, 8, ink).detail();  // it looks back, at who ran over it
    }
    d.line_to(at(34.6, 13.2), at(36.6, 13), 3, shaded(slime, 0.5)).detail();
}

void frog(Drawing& d, const Moment& m) {
    footing(d, {at(1, 13), at(11, 8), at(17, 8), at(21, 4), at(30, 4), at(30, 13)}, frog_green, 2).depth(20);
    d.part();
    footing(d, {at(4, 13), at(9, 9.6), at(14, 10), at(15, 13)}, shaded(frog_green, 0.12), 20).depth(10);
    for (const double x : {6.5, 9.5, 12.5}) d.ellipse(at(x + 1, 12.9), 36, 11, frog_green);
    d.part();
    footing(d, {at(21, 8.2), at(30, 8), at(30, 12), at(22, 11.6)}, cream, 16).flat();
    d.part();
    for (const double x : {23.4, 27.6}) {
        d.circle(at(x, 5.2), 40, frog_green);
        d.circle(at(x, 5.1), 29, cream).flat();
        d.ellipse(at(x + 0.35, 5.1 + 0.1 * m.wave()), 13, 20, ink).detail();
    }
    d.part();
    // The tongue starts two cells inside the head, which ends at 30, and is painted after it, so
    // no gap shows at the lips. The tip reaches 70.4 * 32 + 34 = 2286.8, within the picture's 2304
    // pixels.
    footing(d, {at(28, 8), at(70, 8), at(70, 10), at(28, 10)}, tongue, 14).depth(10);
    d.line_to(at(30, 8.5), at(69, 8.5), 4, lit(tongue, 0.5)).detail();
    d.circle(at(70.4, 9), 34, tongue).depth(10);
}

// Drawn in pixels, since the picture is just 96 by 72. The wings come first and so lie behind the
// body; side mirrors their place and tilt, but they share one wave and beat together.
void fly(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0})
        d.ellipse({48 + side * 20, 26 + m.wave() * 6}, 20, 9, ice, side * 25).see_through(0.75);
    d.part();
    d.ellipse({48, 44}, 17, 13, slate);
    paint_eyes(d, {50, 38}, 10, 7, {-1, 0.3});
    d.stroke(curve({{40, 51}, {48, 47}, {56, 51}}), {1.6, 1.6}, cream).detail();
}

// Toadstools as wide as a house: the cap is run on, the stem stands behind the road below.
void toadstool_cap(Drawing& d, const Moment& m) {
    const Color paint = std::array{toadstool_red, orchid, honey}[std::size_t(m.frame) % 3];
    d.polygon({at(0.2, 4.6), at(23.8, 4.6), at(20, 5.9), at(4, 5.9)}, shaded(stem_cream, 0.12), 10).depth(8);
    // The gills draw together towards the stem: above they spread from 2 to 2 + 16 * 1.25 = 22,
    // below from 5 to 18.92. The cap, painted later down to 5, covers their upper ends at 4.8.
    for (int gill = 0; gill < 17; ++gill)
        d.line_to(at(2 + gill * 1.25, 4.8), at(5 + gill * 0.87, 5.7), 2.4, shaded(stem_cream, 0.4)).detail();
    d.part();
    const Shape& cap =
        d.polygon({at(0, 3), at(6, 0), at(18, 0), at(24, 3), at(24, 5), at(0, 5)}, paint, 3).depth(22);
    // The first row names the type and the others take it from there, so its three numbers must
    // all be doubles for std::array to work it out.
    for (const auto& [x, y, size] : {std::array{3.6, 3.3, 26.0},
                                     {8.0, 1.9, 36.0},
                                     {12.8, 3.6, 25.0},
                                     {16.6, 1.7, 34.0},
                                     {21.0, 3.5, 23.0}})
        d.ellipse(at(x, y), size, size * 0.72, cream).flat().on(cap);
}

// The door hangs on the height and the window on a fixed distance from the top. The door begins at
// h - 110 and the window ends at 94, so below a height of 204 they would overlap; at 256 the door
// begins at 146.
void toadstool_stem(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.polygon({{38, -8}, {w - 38, -8}, {w - 30, h * 0.6}, {w - 6, h + 8}, {6, h + 8}, {30, h * 0.6}},
              stem_cream, 6)
        .depth(18);
    d.part();
    d.ellipse({w / 2, h - 58}, 25, 52, cocoa).depth(5);  // somebody lives in it
    d.circle({w / 2 + 14, h - 54}, 4, honey).detail();
    d.circle({w / 2, 74}, 20, lemon);
    d.line_to({w / 2 - 19, 74}, {w / 2 + 19, 74}, 2, cocoa).detail();
    d.line_to({w / 2, 55}, {w / 2, 93}, 2, cocoa).detail();
}

// The garden's own gnomes have grown. One runs over their hats, whose brims lie 4 cells beside the steep
// part.
void giant_gnome(Drawing& d, const Moment& m) {
    // The hat needs 10 cells besides its steep sides: 4 for the brim on either side and 2 for the
    // top. So 576 pixels are 18 cells, steep is (18 - 10) / 2 = 4 and the brim lies at 6; 768
    // gives 7 and 9, and 960 gives 10 and 12. The number in the picture's name is this steep, and
    // a new size should keep to a width of 32 * (10 + 2 * steep).
    const double cells = m.width / 32, steep = (cells - 10) / 2, brim = steep + 2, low = m.height / 32,
                 x = cells / 2;
    const Color hat = steep < 5 ? honey : steep < 8 ? gnome_blue : toadstool_red;
    const Color coat = steep < 5 ? gnome_blue : steep < 8 ? toadstool_red : moss;
    d.polygon({at(0, brim), at(cells, brim), at(cells, low), at(0, low)}, coat).depth(24);
    d.part();
    d.polygon({at(x - 5, brim), at(x + 5, brim), at(x + 5, brim + 2.5), at(x - 5, brim + 2.5)}, skin, 10)
        .depth(10);
    d.part();
    d.blob(
         {at(x - 6, brim + 0.8), at(x - 3, brim + 2), at(x, brim + 1.6), at(x + 3, brim + 2),
          at(x + 6, brim + 0.8), at(x + 5, brim + 4.5), at(x, brim + 5 + steep * 0.4), at(x - 5, brim + 4.5)},
         cream)
        .depth(14);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = at(x + side * 2.2, brim + 0.9);
        d.circle(eye, 19, cream);
        d.circle(eye + Point{0, -7 + 2 * m.wave()}, 8, ink).detail();  // it looks up, at who is on its hat
    }
    d.circle(at(x, brim + 1.7), 27, rose).depth(6);
    d.part();
    // The sides climb a cell per cell and the brim falls 2 cells over 4. The hat comes after the
    // eyes, whose tops at about brim + 0.3 go under its lower edge at brim + 0.5.
    const Shape& cone =
        d.polygon({at(0, brim), at(4, steep), at(4 + steep, 0), at(6 + steep, 0), at(6 + 2 * steep, steep),
                   at(cells, brim), at(cells, brim + 0.5), at(0, brim + 0.5)},
                  hat, 2)
            .depth(24);
    d.line_to(at(3, steep + 0.9), at(cells - 3, steep + 0.9), 9, shaded(hat)).detail().on(cone);
}

// He blows the alphorn, and whoever runs down it is the note.
void marmot(Drawing& d, const Moment& m) {
    // One puff moves two things: the cheek's radius changes by 32 * 0.25 = 8 pixels times the
    // wave, and the pupil rises as the cheek swells.
    const double puff = 0.25 * m.wave();
    d.polygon({at(0, 10), at(8, 2), at(12, 0), at(16, 0), at(19, 3), at(23, 5), at(22, 10.6), at(0, 10.6)},
              fur, 2)
        .depth(26);
    d.part();
    d.blob({at(9, 11), at(10, 7), at(14, 6), at(19, 7), at(20, 11)}, straw_fur).depth(10);
    d.part();
    d.ellipse(at(10.6, 2.4), 26, 30, shaded(fur, 0.5));  // an ear
    d.part();
    d.circle(at(16.4, 3.7), 48 + 32 * puff, lit(fur, 0.25)).depth(10);  // a cheek full of air
    d.part();
    d.circle(at(14.3, 2), 21, cream);
    d.circle(at(14.6, 2 - puff), 9, ink).detail();
    d.part();
    d.ellipse(at(18.6, 6.6), 70, 22, fur, 25).depth(8);  // and a paw that holds it
}

void alphorn(Drawing& d, const Moment&) {
    const Shape& horn = d.polygon({at(0, 0), at(52, 26), at(56, 26), at(60, 24), at(66, 18), at(68, 18),
                                   at(68, 25.5), at(63, 29), at(54, 29), at(49, 27.5), at(0, 1.5)},
                                  horn_wood, 2)
                            .depth(22);
    // x / 2 puts a band's upper end on the horn's edge, which falls 26 cells over 52. The bands
    // are higher than the thin end: at x = 6 one goes from 3 to 6, but the horn ends near 4.7, so
    // on(horn) ties it to that shape.
    for (const double x : {6.0, 14.0, 22.0, 30.0, 38.0, 46.0})
        d.line_to(at(x, x / 2), at(x - 0.6, x / 2 + 3), 13, straw_fur).detail().on(horn);
    d.part();
    d.polygon({at(66.6, 18), at(68, 18), at(68, 25.5), at(66.6, 26.4)}, toadstool_red, 2)
        .depth(6);                               // the rim of its bell
    for (const double x : {56.0, 59.5, 63.0}) {  // with edelweiss painted on it
        const Point heart = at(x, 27.2 - (x - 56) * 0.35);
        for (int leaf = 0; leaf < 6; ++leaf) d.circle(heart + towards(leaf * 60) * 15, 9, cream).flat();
        d.circle(heart, 9, honey).flat();
    }
}

// Below a house in a tree: one sees what bears it
void treetop(Drawing& d, const Moment&) {
    // The last circle is the nearest. x == 8 is exact because 8.0 comes straight from the list;
    // move that circle without changing the test and all five turn dark.
    for (const auto& [x, y, size] : {std::array{2.0, 1.6, 50.0},
                                     {14.0, 1.6, 50.0},
                                     {5.0, 2.6, 66.0},
                                     {11.0, 2.6, 66.0},
                                     {8.0, 3.0, 78.0}})
        d.circle(at(x, y), size, x == 8 ? moss : shaded(moss, 0.25)).depth(14);
}

void cuckoo_clock(Drawing& d, const Moment& m) {
    d.polygon({at(0, 5), at(5, 0), at(9, 0), at(14, 5), at(14, 36), at(0, 36)}, mix(bark, horn_wood, 0.3), 2)
        .depth(24);
    d.part();
    for (const double y : {22.0, 25.5, 29.0, 32.5})  // planks, each carved with a leaf
        for (const double x : {3.6, 10.4}) {
            d.ellipse(at(x, y), 52, 20, moss, x < 7 ? 24 : -24).depth(6);
            d.line_to(at(x - 1.2, y), at(x + 1.2, y), 3, shaded(moss)).detail();
        }
    d.part();
    d.circle(at(7, 14.5), 150, horn_wood).depth(12);
    d.circle(at(7, 14.5), 122, cream).flat();
    for (int hour = 0; hour < 12; ++hour)
        d.circle(at(7, 14.5) + towards(hour * 30) * 102, hour % 3 ? 6 : 11, bark).flat();
    // The long hand goes 45 degrees a frame and is round after 8 frames; the short one stands
    // still at 120.
    d.line_to(at(7, 14.5), at(7, 14.5) + towards(m.frame * 45) * 88, 9, ink).detail();
    d.line_to(at(7, 14.5), at(7, 14.5) + towards(120) * 58, 13, ink).detail();
    d.part();
    d.box(178, 150, 270, 276, ink, 8).flat();  // somebody looks out of it
    const Point bird = at(7, 7.2 + 0.25 * m.wave());
    d.circle(bird, 34, honey).depth(8);
    d.polygon({bird + Point{-8, 4}, bird + Point{-46, 10}, bird + Point{-8, 18}}, toadstool_red).depth(4);
    d.circle(bird + Point{-8, -10}, 7, ink).detail();
    d.part();
    d.polygon({at(0, 5), at(5, 0), at(9, 0), at(14, 5), at(14, 6.4), at(9, 1.6), at(5, 1.6), at(0, 6.4)},
              toadstool_red, 2)
        .depth(12);
}

// Where all that hangs on the lines comes from
void washing_machine(Drawing& d, const Moment& m) {
    d.polygon({at(0, 0), at(24, 0), at(24, 18), at(0, 18)}, mix(cream, ice, 0.5), 4).depth(26);
    d.part();
    d.polygon({at(1, 0.9), at(8, 0.9), at(8, 3), at(1, 3)}, shaded(ice, 0.2), 5)
        .depth(4);  // a drawer for the soap
    d.polygon({at(10, 0.9), at(16, 0.9), at(16, 3), at(10, 3)}, bark, 5).flat();
    // int(x) makes 11, 12 and 14 of these, so the first button is lemon and the other two are red.
    for (const double x : {11.2, 12.6, 14.0})
        d.circle(at(x, 2), 9, int(x) % 2 ? lemon : toadstool_red).flat();
    d.circle(at(20, 2), 30, toadstool_red).depth(6);
    d.part();
    const Point middle = at(12, 10.6);
    d.circle(middle, 214, shaded(ice, 0.3)).depth(14);
    d.circle(middle, 176, mix(sky, teal, 0.3)).flat();
    const Color wash[] = {toadstool_red, honey, cream, orchid, moss};
    for (int piece = 0; piece < 5; ++piece) {
        // Five pieces 72 degrees apart fill the circle, so the loop and the list of colours must
        // both count five. A piece reaches at most 105 + 58 = 163 from the middle, within the
        // glass of 176.
        const double turn = piece * 72 + m.frame * 9;
        d.ellipse(middle + towards(turn) * 105, 58, 34, wash[piece], turn).depth(8);
    }
    for (const auto& [x, y, size] : {std::array{9.2, 8.0, 20.0}, {10.4, 6.9, 12.0}, {14.6, 13.4, 17.0}})
        d.circle(at(x, y), size, cream).see_through(0.6);
}

// What the cook has made for the giant: its tip lies on the floor, and its crust is a ramp.
void pizza_slice(Drawing& d, const Moment&) {
    d.polygon({at(0, 9), at(14, 2), at(16, 0), at(20, 0), at(20, 9.2), at(0, 9.2)}, horn_wood, 3).depth(20);
    d.part();
    const Shape& cheese =
        d.polygon({at(0, 9), at(14, 2), at(16, 0.9), at(16, 4.2), at(15, 3.6), at(14.2, 6.4), at(13.2, 4),
                   at(11, 5.2), at(10.2, 7.6), at(9.2, 5.8), at(6, 7.3), at(5.2, 8.6), at(4.4, 7.9)},
                  honey, 4)
            .depth(14);
    // 9 - x / 2 is the height of the ramp at x, and 0.3 more sinks the slices into the cheese: 6.8
    // under an edge at 6.5 for x = 5. A slope of one half is about 26.6 degrees, hence the tilt.
    for (const double x : {5.0, 9.0, 13.0})
        d.ellipse(at(x, 9 - x / 2 + 0.3), 50, 22, toadstool_red, -27).depth(6).on(cheese);
    d.part();
    d.polygon({at(16, 0), at(20, 0), at(20, 9.2), at(16, 9.2)}, fur, 14).depth(18);
    for (const double y : {2.0, 4.4, 6.8}) d.ellipse(at(18.2, y), 22, 15, shaded(fur)).flat();
}

void rolling_pin(Drawing& d, const Moment&) {
    for (const double x : {0.4, 22.0}) {
        footing(d, {at(x, 1), at(x + 3.6, 1), at(x + 3.6, 2.2), at(x, 2.2)}, toadstool_red, 16).depth(8);
        d.part();
    }
    footing(d, {at(4, 3), at(7, 0), at(19, 0), at(22, 3), at(22, 3.2), at(4, 3.2)}, horn_wood, 3).depth(20);
    for (const double y : {1.0, 1.7}) d.line_to(at(7.6 - y, y), at(17 + y, y), 4, shaded(horn_wood)).detail();
}

void pizza_oven(Drawing& d, const Moment& m) {
    const Shape& wall = d.polygon({at(0, 0), at(12, 0), at(12, 18), at(0, 18)}, brick, 2).depth(24);
    for (int row = 1; row < 18; ++row) {
        d.line_to(at(0, row), at(12, row), 3, shaded(brick)).detail().on(wall);
        // Odd rows have their joints at 1, 3, 5 and so on, even rows at 2, 4, 6, so that no joint
        // continues the one above it.
        for (double x = row % 2 ? 1 : 2; x < 12; x += 2)
            d.line_to(at(x, row - 1), at(x, row), 3, shaded(brick)).detail().on(wall);
    }
    d.part();
    d.blob({at(2, 18), at(2, 12), at(6, 8.4), at(10, 12), at(10, 18)}, ink).depth(10);
    for (int flame = 0; flame < 5; ++flame) {
        // The second argument differs from flame to flame, which keeps them from flickering in
        // step. flame % 2 makes the honey ones a cell higher: 4 against 3 where the wave is 0.
        const double x = 2.9 + flame * 1.55, high = 3 + 0.7 * m.wave(1, flame * 0.3) + flame % 2;
        d.polygon({at(x - 0.8, 17.6), at(x, 17.6 - high), at(x + 0.8, 17.6)}, flame % 2 ? honey : orange)
            .flat();
    }
}

// So far nobody has kissed him.
void frog_crown(Drawing& d, const Moment&) {
    const Shape& gold =
        d.polygon(
             {{16, 78}, {16, 22}, {34, 44}, {48, 16}, {64, 42}, {80, 16}, {94, 44}, {112, 22}, {112, 78}},
             honey, 3)
            .depth(7);
    d.line_to({18, 70}, {110, 70}, 4, lit(honey, 0.5)).detail().on(gold);
    for (const double x : {34.0, 64.0, 94.0}) d.circle({x, 58}, 7, x == 64 ? red : sky).flat();
    for (const Point tip : {Point{16, 18}, Point{48, 12}, Point{80, 12}, Point{112, 18}})
        d.circle(tip, 5, cream).flat();
}

// Painters with fixed cells rely on the size given here: pizza_slice uses 20 cells, and 20 * 32 =
// 640. giant_gnome can stand in three rows because it works out its shape from the size it gets.
const Table<Motif> pictures{
    {"gnomewood_pizzaslice", pizza_slice, 640, 296},
    {"gnomewood_rollingpin", rolling_pin, 832, 104},
    {"gnomewood_pizzaoven", pizza_oven, 384, 576},
    {"gnomewood_washingmachine", washing_machine, 768, 576},
    {"gnomewood_cuckooclock", cuckoo_clock, 448, 1152},
    {"gnomewood_treetop", treetop, 512, 192},
    {"gnomewood_giantmarmot", marmot, 768, 352},
    {"gnomewood_alphorn", alphorn, 2176, 960},
    {"gnomewood_giantgnome4", giant_gnome, 576, 320},
    {"gnomewood_giantgnome7", giant_gnome, 768, 512},
    {"gnomewood_giantgnome10", giant_gnome, 960, 704},
    {"gnomewood_giantcap", toadstool_cap, 768, 192},
    {"gnomewood_giantstem", toadstool_stem, 192, 256},
    {"gnomewood_giantsnail", snail, 1216, 512},
    {"gnomewood_giantfrog", frog, 2304, 416},
    {"gnomewood_frogcrown", frog_crown, 128, 80},
    {"gnomewood_hopefulfly", fly, 96, 72},
};

}  // namespace

}  // namespace art
