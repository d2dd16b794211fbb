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
                rubber = rgb(74, 156, 214), snow = rgb(232, 240, 250), helmet = rgb(246, 176, 52);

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

void gutter(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 3};
    d.part();
    const Shape& pipe = in.box(d, 0, 4.3, 60, 5.9, steel, 5).depth(7);
    for (double x = 4; x < 60; x += 8) in.box(d, x, 4, x + 0.6, 6, slate, 0).detail().on(pipe);
    d.part();
    for (double x = 1; x < 60; x += 3) d.ellipse(in(x, 4.3), 26, 7 + 3 * std::sin(x), snow).flat();

    d.part();  // up to his nose in it, but prepared
    d.polygon(in({{20, 18}, {24, 16}, {36, 16}, {40, 18}, {39, 22}, {21, 22}}), snow, 2).depth(12);
    d.part();
    const Shape& hat = d.polygon(in({{22, 17}, {26, 15}, {28, 14}, {32, 14}, {38, 17}}), helmet, 1).depth(7);
    in.box(d, 29.2, 14, 30.8, 17, lit(helmet, 0.4), 0).detail().on(hat);
    const double look = m.wave() * 0.3;
    for (const double x : {27.0, 33.0}) {
        d.circle(in(x, 18.4), 13, cream).flat();
        d.circle(in(x + look, 18), 6, ink).detail();
    }
    d.part();
    d.polygon(in({{29.4, 18.8}, {30.8, 18.8}, {34, 20.2}}), orange, 3).depth(3);
    paint_bend(d, in(29, 21.2), 20, -6, 4);
}

// Hangs from the gutter: a drop, and a beat later all of it
void thaw(Drawing& d, const Moment& m) {
    const double long_ = 14 + m.frame * 14.0, mid = m.width / 2;
    d.polygon({{mid - 11, 0}, {mid + 11, 0}, {mid, long_}}, ice, 2).depth(5);
    if (m.frame > 0) d.circle({mid, std::min(long_ + 4, m.height - 5)}, 4, sky).flat();
}

const Table<Motif> pictures{{"strongcold_passtheparcel", pass_the_parcel},
                            {"strongcold_paddlingpool", paddling_pool},
                            {"strongcold_poolpresent", present_to_wake},
                            {"strongcold_snorer", snorer},
                            {"strongcold_gutter", gutter},
                            {"strongcold_thaw", thaw}};

}  // namespace

}  // namespace art
