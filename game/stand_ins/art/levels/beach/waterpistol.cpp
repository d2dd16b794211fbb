#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever climbs into its tank is what it shoots. In the escape it is empty.
namespace art::half {

namespace {

constexpr Color plastic = rgb(96, 186, 84), trim = rgb(246, 138, 52), clear = rgb(196, 236, 240),
                water = rgb(92, 186, 226);
constexpr InRoom room{34, 8};

void ridges(Drawing& d, const Shape& body, double from_x, double to_x, double top, double bottom) {
    for (double x = from_x; x < to_x; x += 2.4)
        d.line_to(room(x, top), room(x - 1, bottom), 4, shaded(plastic, 0.25)).detail().on(body);
}

void handle(Drawing& d) {
    d.part();  // the trigger, and its guard
    d.stroke(room(std::vector<Point>{{76, 51}, {76, 58}, {72, 60.5}, {54, 60.5}}), {9, 9, 9, 9}, plastic)
        .depth(5);
    d.part();
    room.box(d, 62, 50, 66, 71, trim, 20).depth(10);
    d.part();
    const Shape& grip =
        d.polygon(room({{36, 40}, {58, 40}, {54, 52}, {54, 65}, {36, 65}}), plastic, 4).depth(14);
    ridges(d, grip, 39, 54, 54, 64);
    room.box(d, 39, 43, 53, 50, cream, 6).flat();
    paint_text(d, "AGES 3 TO 5", room(40, 45.6), 19, brick);
}

void tank(Drawing& d) {
    d.part();
    room.box(d, 84, 20, 86, 40, clear, 10).depth(5);
    d.part();
    d.polygon(room({{102, 12}, {136, 12}, {136, 40}, {134, 40}, {134, 14}, {102, 14}}), clear, 6).depth(6);
    d.part();  // its cap dangles
    d.stroke(curve({room(102, 13), room(98.5, 17), room(95.5, 12.6)}), {4}, trim);
    room.box(d, 92, 9, 99, 12.8, trim, 8).depth(7);
}

void barrel(Drawing& d) {
    d.part();
    const Shape& below = d.polygon(room({{54, 40},
                                         {78, 40},
                                         {84, 37},
                                         {84, 40},
                                         {108, 40},
                                         {108, 43},
                                         {102, 43},
                                         {102, 49},
                                         {148, 49},
                                         {148, 52},
                                         {54, 52}}),
                                   plastic, 4)
                             .depth(12);
    ridges(d, below, 88, 101, 45, 51);
    d.part();
    room.box(d, 134, 40, 148, 43, plastic, 6).depth(8);
    for (const double y : {39.2, 48.4}) {
        d.part();
        room.box(d, 143, y, 149, y + 4.2, trim, 8).depth(7);
    }
    d.part();
    d.polygon(room({{58, 41}, {58, 38}, {59, 37}, {61, 37}, {61, 41}}), trim, 4).depth(5);
    d.part();  // the pump
    d.line_to(room(75, 34), room(84.4, 34), 7, steel).depth(3);
    d.part();
    room.box(d, 71, 32, 76, 39, trim, 14).depth(8);
    for (const double y : {34.0, 35.6, 37.2}) d.line_to(room(71.8, y), room(75.2, y), 2, brick).detail();
    d.part();
    room.box(d, 58, 44, 82, 49.4, cream, 10).flat();
    paint_text(d, "SOAKER 9000", room(59.4, 45.5), 34, sea);
}

void pistol(Drawing& d, const Moment&) {
    handle(d);
    tank(d);
    barrel(d);
}

// What is seen through the plastic
void inside(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 9 * cell, m.width - 13 * cell, m.height, water).fade(sea).see_through(0.75);
    d.box(m.width - 13 * cell, 31 * cell, m.width, m.height, sea).see_through(0.75);
    for (double x = 0; x < m.width - 14 * cell; x += 44)
        d.ellipse({x + 22, 9 * cell}, 24, 7, lit(water, 0.5)).detail();
    for (int i = 0; i < 26; ++i)
        d.circle({m.width * scatter(i), (11 + 26 * scatter(i, 3)) * cell}, 3 + 5 * scatter(i, 7), ice)
            .detail()
            .see_through(0.5);
}

void jet(Drawing& d, const Moment& m) {
    d.outline = 0;
    const std::vector<Point> way =
        curve({at(0, 3), at(16, 2.6), at(30, 4), at(42, 11), at(52, 21), at(59, 30)});
    for (const double thick : {34.0, 22.0, 9.0})
        d.stroke(way, std::vector<double>(way.size(), thick), mix(water, cream, (34 - thick) / 34))
            .detail()
            .see_through(0.6);
    for (int i = 0; i < 40; ++i) {
        const Point drop = way[std::size_t(scatter(i) * double(way.size() - 1))];
        d.circle(drop + Point{70 * scatter(i, 2) - 35, 90 * scatter(i, 4) - 45}, 3 + 4 * scatter(i, 6), ice)
            .detail();
    }
    d.ellipse({m.width - 30, m.height - 8}, 90, 14, ice).detail().see_through(0.7);
}

// The pillar is the first prize.
void gallery(Drawing& d, const Moment& m) {
    const double back = m.height;
    for (const double x : {14.0, m.width - 14})
        d.line_to({x, back}, {x, 50}, 8, mix(cocoa, rose, 0.3)).depth(4);
    d.part();
    for (int i = 0; i < 10; ++i) {
        const double from = m.width * i / 10, to = m.width * (i + 1) / 10;
        d.polygon({{from, 54}, {to, 54}, {to, 92}, {(from + to) / 2, 104}, {from, 92}},
                  i % 2 ? mix(cream, rose, 0.3) : mix(red, rose, 0.4), 3)
            .depth(4);
    }
    d.part();
    d.box(40, 4, m.width - 40, 56, mix(cream, rose, 0.2), 8).depth(6);
    paint_text(d, "EVERY SHOT WINS", {66, 16}, 34, brick);
}

void can(Drawing& d, const Moment& m) {
    d.box(5, 1, m.width - 5, m.height - 1, steel, 6).depth(9);
    d.box(5, 14, m.width - 5, m.height - 14, red, 0).detail();
    d.circle({m.width / 2, m.height / 2}, 12, lemon).detail();
}

const Table<Motif> pictures{{"beach_waterpistol", pistol},
                            {"beach_waterpistolinside", inside},
                            {"beach_waterpistoljet", jet},
                            {"beach_shootinggallery", gallery},
                            {"beach_tincan", can}};

}  // namespace

}  // namespace art::half
