#include "game/stand_ins/art/ground.h"

// What the harvest brought in that no cart could carry: one runs through it, over it and along it.
namespace art {

namespace {

constexpr Color rind = rgb(226, 108, 40), flesh = rgb(250, 178, 78);

void lantern_shell(Drawing& d, const Moment&) {
    d.polygon({at(0, 20),  at(0, 12),  at(1, 12),  at(9, 4),   at(17, 0),  at(27, 0),  at(35, 4),
               at(43, 12), at(44, 12), at(44, 20), at(40, 20), at(40, 18), at(44, 18), at(44, 13),
               at(40, 13), at(40, 11), at(37, 11), at(37, 8),  at(7, 8),   at(7, 11),  at(4, 11),
               at(4, 15),  at(4, 19),  at(2, 19),  at(2, 18),  at(0, 18)},
              rind)
        .depth(24);
    for (const double x : {9.0, 15.5, 22.0, 28.5, 35.0})
        d.stroke(curve({at(22 + (x - 22) * 0.5, 0.3), at(x, 3.4), at(x + (x - 22) * 0.1, 7.8)}),
                 {6, 6, 6, 6, 6, 6, 6}, shaded(rind))
            .detail();
    d.part();
    for (const double y : {15.3})
        d.polygon({at(0, y), at(4, y), at(3.4, 18.9), at(2.6, 17), at(1.6, 18), at(0.8, 16.8)},
                  lit(flesh, 0.4), 2)
            .flat();
    d.part();
    d.box(20 * cell, 17 * cell, 23 * cell, 20 * cell, cream, 5).depth(12);
    d.blob({at(20.9, 17), at(21.6, 13.6), at(22.1, 17), at(21.5, 17.3)}, honey).flat();
}

void lantern_glow(Drawing& d, const Moment& m) {
    const double flicker = 0.9 + 0.1 * m.wave();
    d.outline = 0;
    d.polygon({at(7, 8), at(37, 8), at(37, 11), at(40, 11), at(40, 20), at(4, 20), at(4, 11), at(7, 11)},
              shaded(rind, 0.35))
        .flat();
    d.ellipse(at(21.5, 15), 520 * flicker, 180 * flicker, flesh).detail().see_through(0.35).soft(30);
    for (const double side : {-1.0, 1.0})  // its eyes, from inside
        d.polygon({at(21.5 + side * 6, 9), at(21.5 + side * 12, 9.6), at(21.5 + side * 9, 13)},
                  lit(flesh, 0.5), 4)
            .flat();
    d.polygon({at(20.6, 12), at(22.4, 12), at(21.5, 10.4)}, lit(flesh, 0.5), 3).flat();
}

// One rides up the sail that points that way, and down that of the next one.
void windmill(Drawing& d, const Moment&) {
    const Point hub = at(13, 13);
    d.polygon({at(11, 12), at(15, 12), at(18, 28), at(8, 28)}, cream, 2).depth(26);
    for (const double y : {17.0, 22.0})
        d.box(12.4 * cell, y * cell, 13.6 * cell, (y + 1.6) * cell, bark, 6).flat();
    d.part();
    d.polygon({at(10.4, 12.4), at(11.4, 9.6), at(14.6, 9.6), at(15.6, 12.4)}, brick, 6).depth(10);
    for (const double across : {-1.0, 1.0})
        for (const double down : {-1.0, 1.0}) {
            d.part();
            const Point tip = hub + Point{across * 13, down * 13} * cell;
            const Point side = Point{-down * across, 1} * (0.75 * cell) * across;
            const Point near = blend(hub, tip, 0.18);
            d.polygon({near, tip, tip + side * 2, near + side * 2}, lit(tan, 0.5), 1).flat();
            for (int i = 1; i < 9; ++i) {
                const Point rung = blend(near, tip, i / 9.0);
                d.line_to(rung, rung + side * 2, 2.5, cocoa).detail();
            }
            d.line_to(hub, tip, 7, cocoa);
        }
    d.part();
    d.circle(hub, 26, honey).depth(6);
}

// Her back is a road; under her udder there is just room enough.
void milk_cow(Drawing& d, const Moment& m) {
    constexpr Color hide = rgb(250, 246, 238), spot = rgb(66, 48, 70);
    for (const double x : {5.0, 9.0, 33.0, 37.0}) {
        d.part();
        d.box(x * cell, 9 * cell, (x + 1.9) * cell, 14.2 * cell, hide, 4).depth(10);
        d.box((x - 0.1) * cell, 14 * cell, (x + 2) * cell, 15 * cell, spot, 3);
    }
    d.part();
    d.polygon({at(11, 9.5), at(18, 9.5), at(17.4, 12.4), at(11.6, 12.4)}, rose, 20).depth(10);
    for (const double x : {12.3, 14.0, 15.7}) d.line_to(at(x + 0.3, 12), at(x + 0.3, 13.5), 11, rose);
    d.part();
    d.stroke(curve({at(3.2, 6.6), at(0.8, 7), at(1 + 0.5 * m.wave(), 11)}), {8, 6, 5, 5}, hide);
    d.circle(at(1 + 0.5 * m.wave(), 11.4), 17, spot);
    d.part();
    const Shape& body =
        d.polygon({at(3, 6), at(36, 6), at(39, 3), at(39, 9), at(36, 10), at(3, 10)}, hide, 3).depth(18);
    for (const Point at_cell : {Point{8, 7.4}, {17, 8.8}, {24, 6.6}, {31, 8.4}})
        d.blob({at(at_cell.x - 2.6, at_cell.y), at(at_cell.x - 0.6, at_cell.y - 1.6),
                at(at_cell.x + 2.4, at_cell.y - 0.7), at(at_cell.x + 1.6, at_cell.y + 1.4),
                at(at_cell.x - 1, at_cell.y + 1.5)},
               spot)
            .detail()
            .on(body);
    d.part();
    d.polygon({at(39, 3), at(49, 3), at(49, 8), at(39, 8)}, hide, 5).depth(12);
    d.box(45.6 * cell, 4.6 * cell, 49 * cell, 8 * cell, rose, 16).depth(8);
    for (const double x : {46.6, 48.1}) d.circle(at(x, 5.8), 8, brick).flat();
    paint_eyes(d, at(42.6, 4.8), 30, 17, {0.2, -1});
    d.part();
    for (const double x : {40.2, 43.4}) d.polygon({at(x, 3), at(x + 0.9, 3), at(x + 0.2, 1.2)}, honey, 4);
}

// Over each shaft of the village
void well_house(Drawing& d, const Moment& m) {
    for (const double x : {0.6, 10.4})
        d.box(x * cell, 3 * cell, (x + 1) * cell, 10 * cell, bark, 4).depth(10);
    d.part();
    d.line_to(at(1, 4.6), at(11, 4.6), 9, tan);
    const double swing = 0.15 * m.wave();
    d.line_to(at(6, 4.6), at(6 + swing, 7), 3, cream);
    d.part();
    d.polygon({at(5.2 + swing, 7), at(6.8 + swing, 7), at(6.6 + swing, 8.5), at(5.4 + swing, 8.5)}, honey, 4)
        .depth(8);
    d.part();
    const Shape& roof = d.polygon({at(0, 3.6), at(3.4, 0.2), at(8.6, 0.2), at(12, 3.6)}, brick, 6).depth(14);
    for (const double y : {1.3, 2.4}) d.line_to(at(0, y), at(12, y), 3, shaded(brick)).detail().on(roof);
}

// The ball rolls up her tail, over her back, and knocks the pillar off her head.
void black_cat(Drawing& d, const Moment& m) {
    constexpr Color fur = rgb(62, 50, 78), light = rgb(255, 222, 90);
    for (const double x : {46.5, 53.0})
        d.polygon({at(x, 6.4), at(x + 0.9, 2), at(x + 4.3, 6.4)}, fur, 8).depth(10);
    for (const double x : {47.3, 53.8})
        d.polygon({at(x, 6.2), at(x + 0.5, 3.6), at(x + 2.3, 6.2)}, rose, 6).detail();
    d.part();
    const Shape& body =
        d.polygon({at(4, 21),  at(13, 12), at(17, 12), at(27, 7),  at(33, 7),  at(39, 10), at(42, 10),
                   at(46, 6),  at(58, 6),  at(58, 14), at(43, 14), at(43, 21), at(37, 21), at(37, 16),
                   at(36, 15), at(20, 15), at(19, 16), at(19, 21), at(14, 21), at(14, 14), at(7, 21)},
                  fur, 3)
            .depth(20);
    for (double x = 21; x < 38; x += 3.2)  // its hair stands on end
        d.stroke(curve({at(x, 9.4), at(x + 0.9, 11), at(x + 0.5, 12.8)}), {2, 7, 2}, lit(fur, 0.16))
            .detail()
            .on(body);
    for (const double x : {14.0, 37.0})
        d.box(x * cell, 19.8 * cell, (x + 6) * cell, 21 * cell, cream, 4).detail().on(body);
    d.polygon({at(4, 21), at(6.4, 18.6), at(9, 19), at(7, 21)}, cream, 3).detail().on(body);
    d.part();
    const double open = m.wave() > 0.9 ? 0.15 : 1;
    for (const double x : {49.4, 54.8}) {
        d.ellipse(at(x, 9.3), 52, 44 * open, light).flat();
        d.ellipse(at(x + 0.3, 9.3), 9, 36 * open, rgb(30, 20, 40)).detail();
    }
    d.polygon({at(51.5, 11), at(52.9, 11), at(52.2, 11.8)}, rose, 6).flat();
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({at(52.2, 11.7), at(52.2 + side * 0.9, 12.7), at(52.2 + side * 2, 12.2)}), {4, 4, 4},
                 cream)
            .detail();
        for (const double y : {11.2, 11.9, 12.6})
            d.line_to(at(52.2 + side * 2.4, 11.8), at(52.2 + side * 5.4, y), 2.5, cream).detail();
    }
}

// What the cat left: one runs along the spine, and out between the teeth.
constexpr Color bone = rgb(255, 250, 232);

void bone_fin(Drawing& d, const Moment&) {
    const Shape& fin = d.polygon({at(0, 9), at(9, 0), at(9, 9)}, bone, 3).depth(14);
    for (const double x : {2.5, 4.5, 6.5})
        d.line_to(at(9, 2.5 + x * 0.3), at(x, 9), 3, shaded(bone)).detail().on(fin);
}

void vertebra(Drawing& d, const Moment&) {
    d.box(0, 9, 64, 24, bone).flat();
    d.part();
    d.box(14, 1, 50, 31, bone, 9).depth(8);
}

void rib(Drawing& d, const Moment&) {
    d.polygon({{2, 96}, {5, 30}, {16, 1}, {27, 30}, {30, 96}}, bone, 8).depth(8);
}

void fish_ribs(Drawing& d, const Moment&) {  // behind the spine
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({{150, 200}, {120, 200 + side * 70}, {60, 200 + side * 140}, {12, 200 + side * 185}}),
                 {17, 15, 11, 4}, rgb(190, 176, 196))
            .flat();
}

void fish_skull(Drawing& d, const Moment&) {
    const Shape& skull = d.polygon({at(0, 8), at(0, 3), at(3, 0), at(15, 0), at(19, 2), at(22, 2), at(22, 5),
                                    at(6, 5), at(6, 8)},
                                   bone, 4)
                             .depth(20);
    d.circle(at(11.5, 2.4), 56, rgb(52, 40, 62)).flat().on(skull);
    d.circle(at(11.9, 2.4), 14, rgb(255, 222, 90)).detail();
    d.stroke(curve({at(4.4, 1), at(3.6, 3.4), at(4.6, 6.4)}), {4, 5, 4}, shaded(bone)).detail().on(skull);
    d.part();
    d.polygon({at(0, 9), at(21, 9), at(20.6, 11), at(0, 11)}, bone, 5).depth(10);
    d.part();
    for (double x = 12.5; x < 21; x += 1.4)
        d.polygon({at(x, 5), at(x + 1, 5), at(x + 0.5, 6.1)}, bone, 2).flat();
}

// Climbed by who is cheese himself; somebody lives in it.
void cheese_block(Drawing& d, const Moment& m) {
    const Shape& body =
        d.polygon({at(0, 39), at(0, 4), at(24, 4), at(24, 0), at(27, 0), at(27, 4), at(31, 4), at(31, 23),
                   at(21, 23), at(21, 22), at(10, 22), at(10, 28), at(31, 28), at(31, 39)},
                  honey, 4)
            .depth(26);
    struct Hole {
        double x, y, size;
    };
    for (const auto& [x, y, size] : {Hole{5, 10, 2.2},
                                     {13, 8.4, 1.5},
                                     {20, 12, 3},
                                     {27.5, 8, 1.6},
                                     {10, 16, 1.3},
                                     {27, 18.5, 2},
                                     {4.5, 22, 2},
                                     {5, 33, 2.6},
                                     {14, 33.4, 2},
                                     {21, 35.6, 1.4},
                                     {26.5, 32.4, 2.4},
                                     {15, 18, 1},
                                     {12, 37.4, 1}}) {
        d.ellipse(at(x, y), size * cell, size * 0.9 * cell, shaded(honey)).detail().on(body);
        d.ellipse(at(x + 0.25, y + 0.2), size * 0.82 * cell, size * 0.72 * cell, shaded(honey, 0.45))
            .detail()
            .on(body);
    }
    const double open = m.wave() > 0.9 ? 0.2 : 1;
    for (const Point hole : {Point{20.2, 12.4}, {5.2, 33.4}})
        for (const double side : {-0.6, 0.6}) {
            d.ellipse(at(hole.x + side, hole.y), 14, 18 * open, cream).detail();
            d.ellipse(at(hole.x + side - 0.1, hole.y), 5, 8 * open, rgb(40, 26, 40)).detail();
        }
}

void toadstool(Drawing& d, const Moment& m) {
    const Color color = m.frame == 0 ? rgb(206, 54, 50) : m.frame == 1 ? rgb(226, 118, 44) : rgb(150, 62, 96);
    d.polygon({at(0.2, 3.6), at(15.8, 3.6), at(14.6, 5), at(1.4, 5)}, cream, 8).depth(8);
    for (double x = 2; x < 15; x += 1.1)
        d.line_to(at(x, 4), at(x * 0.94 + 0.5, 4.8), 2, shaded(cream)).detail();
    d.part();
    const Shape& cap =
        d.polygon({at(0, 3), at(6, 0), at(10, 0), at(16, 3), at(16, 4.1), at(0, 4.1)}, color, 4).depth(16);
    for (const Point dot : {Point{3.4, 2.8}, {6.6, 1.4}, {8.8, 3}, {11, 1.2}, {13.4, 2.9}})
        d.ellipse(at(dot.x, dot.y), 26, 19, cream).detail().on(cap);
}

void toad_stem(Drawing& d, const Moment&) {
    d.polygon({{38, 0}, {90, 0}, {96, 200}, {122, 319}, {6, 319}, {32, 200}}, lit(tan, 0.5), 8).depth(16);
}

// One hops from neck to neck.
void milk_bottle(Drawing& d, const Moment& m) {
    const double foot = m.height / cell;
    const Shape& glass =
        d.polygon({at(0, 2), at(2, 0), at(6, 0), at(8, 2), at(8, foot), at(0, foot)}, rgb(250, 250, 246), 4)
            .depth(20);
    d.box(2 * cell, 0, 6 * cell, 0.8 * cell, rgb(84, 150, 214), 5).detail().on(glass);
    d.stroke({at(1, 3), at(1, foot - 1.4)}, {7, 7}, rgb(214, 228, 240)).detail().on(glass);
    const Point label = at(4, foot / 2 + 1);
    d.circle(label, 70, honey).detail().on(glass);
    paint_eyes(d, {label.x, label.y - 12}, 34, 14, {0, -1});
    d.stroke(curve({{label.x - 24, label.y + 22}, {label.x, label.y + 36}, {label.x + 24, label.y + 22}}),
             {4, 4, 4}, brick)
        .detail();
}

void haystack(Drawing& d, const Moment&) {
    d.box(1, 1, 127, 191, flesh, 5).depth(12);
    for (int i = 0; i < 22; ++i)
        d.line_to({6 + scatter(i) * 108, 8 + scatter(i, 1) * 170},
                  {16 + scatter(i) * 104, 12 + scatter(i, 1) * 170}, 1.6, shaded(flesh))
            .detail();
    for (const double y : {58.0, 128.0}) d.line_to({2, y}, {126, y}, 4, brick).flat();
}

void churn(Drawing& d, const Moment&) {
    d.box(1, 40, 127, 191, steel, 12).depth(16);
    d.part();
    d.box(18, 10, 110, 42, steel, 4).depth(10);
    d.box(8, 0, 120, 13, smoke, 5);
    for (const double y : {74.0, 160.0}) d.line_to({3, y}, {125, y}, 4, slate).flat();
}

const Table<Motif> pictures{
    {"autumn_lanternshell", lantern_shell, 1408, 640},
    {"autumn_lanternglow", lantern_glow, 1408, 640},
    {"autumn_haystack", haystack, 128, 192},
    {"autumn_churn", churn, 128, 192},
    {"autumn_windmill", windmill, 832, 896},
    {"autumn_milkcow", milk_cow, 1568, 480},
    {"autumn_cheeseblock", cheese_block, 992, 1248},
    {"autumn_toadstool", toadstool, 512, 160},
    {"autumn_toadstem", toad_stem, 128, 320},
    {"autumn_wellhouse", well_house, 384, 320},
    {"autumn_milkbottle", milk_bottle},
    {"autumn_blackcat", black_cat, 1984, 672},
    {"autumn_bonefin", bone_fin, 288, 288},
    {"autumn_vertebra", vertebra, 64, 32},
    {"autumn_rib", rib, 32, 96},
    {"autumn_fishribs", fish_ribs, 160, 400},
    {"autumn_fishskull", fish_skull, 704, 352},
};

}  // namespace

}  // namespace art
