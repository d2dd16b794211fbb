#include <algorithm>
#include <array>
#include <cmath>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three presents nobody asked for: one too well wrapped, one asleep, and the weather
namespace art {

namespace {

using half::InRoom;

constexpr Color paper = rgb(196, 62, 74), inner_paper = rgb(42, 132, 128), ribbon = rgb(250, 200, 92),
                rubber = rgb(74, 156, 214), snow = rgb(232, 240, 250);

void bow(Drawing& d, Point knot, double size, Color color) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.blob({knot, knot + Point{side * size * 0.9, -size * 0.9},
                knot + Point{side * size * 1.7, -size * 0.5}, knot + Point{side * size * 1.5, size * 0.1}},
               color)
            .depth(size / 6);
        d.ellipse(knot + Point{side * size, -size * 0.42}, size * 0.4, size * 0.18, shaded(color), side * 22)
            .detail();
    }
    d.part();
    d.circle(knot, size * 0.3, lit(color, 0.2)).depth(3);
}

void pass_the_parcel(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const auto stripe = [&](const Shape& sheet, double left, double right, double top, double bottom) {
        for (double x = left - (bottom - top); x < right; x += 2)
            d.line_to(in(x, bottom), in(x + bottom - top, top), 4, lit(inner_paper, 0.22)).detail().on(sheet);
    };
    const auto dots = [&](const Shape& sheet, double left, double right, double top, double bottom) {
        for (double y = top + 1; y < bottom; y += 2)
            for (double x = left + 1 + std::fmod(y, 4) / 2; x < right; x += 3)
                d.circle(in(x, y), 5, lit(paper, 0.35)).detail().on(sheet);
    };
    d.part();  // the outer parcel
    for (const auto& [left, top, right, bottom] : std::array<std::array<double, 4>, 4>{
             {{0, 0, 44, 4}, {0, 30, 44, 36}, {0, 0, 1, 36}, {43, 0, 44, 36}}})
        dots(in.box(d, left, top, right, bottom, paper, 0).flat(), left, right, top, bottom);
    d.part();  // the one in it
    for (const auto& [left, top, right, bottom] : std::array<std::array<double, 4>, 6>{{{0, 14, 16, 16},
                                                                                        {20, 14, 36, 16},
                                                                                        {40, 14, 44, 16},
                                                                                        {0, 15.8, 8, 24},
                                                                                        {28, 15.8, 32, 24},
                                                                                        {7.8, 22, 28.2, 24}}})
        stripe(in.box(d, left, top, right, bottom, inner_paper, 0).flat(), left, right, top, bottom);
    for (const double top : {14.0, 22.0}) in.box(d, 23, top, 25, top + 2, ribbon, 0).flat();
    bow(d, in(28, 13.2), 40 + m.wave(), mix(ribbon, paper, 0.35));
    d.part();
    d.polygon(in({{0.8, 17.4}, {6, 17.4}, {7.4, 19}, {6, 20.8}, {0.8, 20.8}}), cream, 4).depth(4);
    d.circle(in(6.4, 19), 4, shaded(inner_paper)).detail();
    paint_text(d, "TO ME", in(1.3, 17.9), 13, brick);
    paint_text(d, "FROM ME", in(1.3, 19.4), 13, brick);
    bow(d, in(23, 17.4), 14, ribbon);
}

void present(Drawing& d, Point top_left, double size, Color color) {
    d.part();
    const Shape& box =
        d.box(top_left.x + 4, top_left.y + 20, top_left.x + size - 4, top_left.y + size - 1, color, 6)
            .depth(12);
    d.box(top_left.x + size * 0.4, top_left.y, top_left.x + size * 0.6, top_left.y + size, ribbon, 0)
        .flat()
        .on(box);
    bow(d, top_left + Point{size / 2, 20}, 18, ribbon);
}

void present_to_wake(Drawing& d, const Moment& m) {
    present(d, {0, 0}, m.width, std::array{grape, leaf, teal}[m.frame]);
}

// The block is its lowest part; above it there is room for what he says.
void snorer(Drawing& d, const Moment& m) {
    const double top = m.height - m.width + 3 + 3 * m.wave(), mid = m.width / 2;
    present(d, {0, top}, m.width, rose);
    for (const double side : {-1.0, 1.0}) paint_bend(d, {mid + side * 24, top + 48}, 10, 7, 4);
    d.circle({mid, top + 70}, 6 + 3 * m.wave(), ink).detail();
    for (int i = 0; i < 3; ++i) {
        const double way = std::fmod(m.beat + i / 3.0, 1.0);
        paint_text(d, "Z", {mid + 4 + way * 14, (m.height - m.width - 30) * (1 - way)}, 14 + way * 16, cream);
    }
}

void paddling_pool(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 4};
    const double bob = m.wave() * 0.25;
    d.part();  // a duck that is in on it
    d.blob(in({{40, 20}, {39.6, 14 + bob}, {44, 13 + bob}, {51, 14 + bob}, {54, 11.6 + bob}, {53, 20}}),
           honey)
        .depth(14);
    d.part();
    d.circle(in(43, 10.4 + bob), 52, honey).depth(12);
    d.part();
    d.blob(in({{40.4, 10.6 + bob}, {37.4, 11 + bob}, {37.6, 12 + bob}, {40.8, 12.4 + bob}}), orange).depth(4);
    d.circle(in(41.6, 9.6 + bob), 6, ink).detail();
    d.part();
    d.blob(in({{40.4, 8.2 + bob}, {43, 5 + bob}, {48, 6 + bob}, {46, 8.6 + bob}}), red).depth(6);
    d.circle(in(48, 6.4 + bob), 9, cream).flat();
    d.line_to(in(40.2, 8.4 + bob), in(46.2, 8.6 + bob), 8, cream).flat();
    paint_speech(d, "SHH", in(32.4, 7), 22, in(37.4, 11));

    d.part();
    const Shape& water =
        d.polygon(in({{9, 18.4}, {54, 18.4}, {54, 20}, {11, 20}}), sky).flat().see_through(0.5);
    for (double x = 11; x < 53; x += 4)
        d.line_to(in(x + bob * 3, 18.8), in(x + 1.6 + bob * 3, 18.8), 3, ice).detail().on(water);
    d.part();
    const Shape& bank =
        d.polygon(in({{0, 16}, {7, 16}, {11, 20}, {54, 20}, {54, 16}, {60, 16}, {60, 22}, {0, 22}}), rubber,
                  2)
            .depth(8);
    for (double x = 1; x < 60; x += 4)
        d.circle(in(x, x < 8 || x > 54 ? 18 : 21), 9, lit(rubber, 0.5)).detail().on(bank);
    d.line_to(in(0, 16.3), in(7, 16.3), 5, lit(rubber, 0.5)).detail().on(bank);
    d.line_to(in(54, 16.3), in(60, 16.3), 5, lit(rubber, 0.5)).detail().on(bank);
}

// He has licked the lamp post, as everybody does once.
void stuck(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 3};
    const double pull = 0.15 * m.wave();
    d.part();
    in.box(d, 42, 6, 44, 18.2, slate, 2).depth(9);
    in.box(d, 41.4, 17, 44.6, 18.2, slate, 3).depth(5);
    d.part();  // his coat, and a mitten to climb on
    d.blob(in({{3, 18.4}, {4.4, 15}, {9, 14}, {13, 15.4}, {14, 18.4}}), inner_paper).depth(10);
    d.part();
    d.stroke(curve({in(12, 17.4), in(16, 17.2), in(18, 15.8)}), {15, 14, 13}, inner_paper).depth(6);
    in.box(d, 16, 15, 22, 16.4, paper, 9).depth(5);
    d.part();
    const Shape& tongue = d.stroke({in(13, 12.8), in(42, 12.8)}, {12.4, 12.4}, rose).depth(6);
    d.line_to(in(14, 12.9), in(41, 12.9), 2, shaded(rose, 0.25)).detail().on(tongue);
    d.part();
    d.circle(in(9 - pull, 10.6), 82, skin).depth(14);
    d.part();
    d.ellipse(in(12.4 - pull, 12.9), 24, 19, brick).flat();
    d.stroke({in(12.6, 12.8), in(16, 12.8)}, {12, 12.4}, rose).detail();
    for (const double x : {8.4, 11.6}) {
        d.circle(in(x - pull, 9.6), 17, cream).flat();
        d.circle(in(x + 0.5 - pull, 9.8), 7, ink).detail();
    }
    d.part();
    d.blob(in({{3.6, 9}, {4.6, 5.6}, {9, 4.4}, {13, 5.6}, {14.2, 8.4}, {9, 7.6}}), paper).depth(9);
    d.circle(in(8.6, 4.4), 14, snow).depth(4);
    d.part();
    for (const double x : {38.6, 40.2, 41.4}) d.circle(in(x, 12.2), 10, ice).flat();
    paint_speech(d, "I'M THTUCK!", in(15.6, 5), 22, in(13.6, 11.6));
}

const Table<Motif> pictures{{"strongcold_passtheparcel", pass_the_parcel},
                            {"strongcold_paddlingpool", paddling_pool},
                            {"strongcold_poolpresent", present_to_wake},
                            {"strongcold_snorer", snorer},
                            {"strongcold_thtuck", stuck}};

}  // namespace

}  // namespace art
