#include "game/stand_ins/art/ground.h"

// What the silo has been built for. It was a pepper mill once, and stands over the way out.
namespace art::half {

namespace {

constexpr Color body = rgb(150, 74, 82), light = rgb(214, 160, 140), dark = rgb(96, 52, 76);
constexpr double middle = 17;

// Half its width at some heights, from the top
constexpr Point outline[] = {{1, 3},    {3.4, 5}, {5.6, 4.4}, {7, 2.6},  {8.6, 5.4}, {13, 7.4},
                             {19, 8.4}, {28, 8},  {36, 7},    {43, 6.6}, {46, 8.2},  {48, 8.2}};

void fin(Drawing& d, double side) {
    d.part();
    d.polygon({at(middle + side * 5.6, 36), at(middle + side * 14.6, 47), at(middle + side * 14.6, 55),
               at(middle + side * 7, 48.6)},
              dark, 8)
        .depth(10);
}

void rocket(Drawing& d, const Moment&) {
    d.line = shaded(body, 0.55);  // a background, and nothing to stand on
    for (const double side : {-1.0, 1.0}) fin(d, side);
    d.part();
    d.polygon({at(middle - 4, 48), at(middle + 4, 48), at(middle + 6.4, 52), at(middle - 6.4, 52)}, slate, 3)
        .depth(8);
    std::vector<Point> sides;
    for (const Point p : outline) sides.push_back(at(middle + p.y, p.x));
    for (std::size_t i = std::size(outline); i--;) sides.push_back(at(middle - outline[i].y, outline[i].x));
    d.part();
    const Shape& wood = d.polygon(sides, body, 9).depth(22);
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 12; ++i)
            if ((i + row) % 2)
                d.box((middle - 9 + i * 1.5) * cell, (30 + row * 1.5) * cell, (middle - 7.5 + i * 1.5) * cell,
                      (31.5 + row * 1.5) * cell, light)
                    .detail()
                    .on(wood);
    for (const double y : {9.4, 42.0})
        d.box((middle - 9) * cell, y * cell, (middle + 9) * cell, (y + 1) * cell, light).detail().on(wood);
    d.part();
    d.circle(at(middle, 18), 66, honey).depth(8);
    d.circle(at(middle, 18), 52, night).flat();
    for (const double side : {-1.0, 1.0}) {  // the crew
        d.circle(at(middle + side * 1.1, 17.6), 10, cream).detail();
        d.circle(at(middle + side * 1.1 - 0.2, 17.8), 4, ink).detail();
    }
    for (int i = 0; i < 5; ++i)  // where the pepper comes out
        d.circle(at(middle - 4 + i * 2, 26), 5, dark).detail();
}

const Table<Motif> pictures{{"spr_crumbling_rocket", rocket, 544, 896}};

}  // namespace

}  // namespace art::half
