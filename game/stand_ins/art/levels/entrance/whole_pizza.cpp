#include "game/stand_ins/art/ground.h"

// Somebody has ordered a pizza as large as his room, and fallen asleep after the first slice.
namespace art {

namespace {

using half::InRoom;

constexpr Color cheese = rgb(255, 208, 96), crust = rgb(206, 130, 66), sauce = rgb(214, 74, 52);
constexpr InRoom in{1, 4};
constexpr Point middle{17, 20};

// All of it but the slice that is gone
std::vector<Point> rest_of_disc(double radius) {
    std::vector<Point> outline{{12, 18}, {middle.x + radius, 18}};
    for (double angle = 98; angle < 442; angle += 4) outline.push_back(middle + towards(angle) * radius);
    outline.push_back({middle.x + radius, 23});
    outline.push_back({12, 23});
    return in(outline);
}

void tablecloth(Drawing& d) {
    d.part();
    const Shape& cloth = in.box(d, 0.6, 35.9, 33.4, 38.4, cream, 3).depth(4);
    for (int i = 0; i < 17; ++i)
        in.box(d, 1 + i * 2, 35.9, 2 + i * 2, 38.4, red, 0).detail().on(cloth).see_through(0.7);
    in.box(d, 0.6, 36.9, 33.4, 37.5, red, 0).detail().on(cloth).see_through(0.5);
}

void whole_pizza(Drawing& d, const Moment&) {
    tablecloth(d);
    d.part();
    d.polygon(rest_of_disc(15.9), crust, 3).depth(12);
    const Shape& top = d.polygon(rest_of_disc(14), sauce, 2).detail();
    d.polygon(rest_of_disc(13.3), cheese, 2).detail();
    for (int i = 0; i < 26; ++i) {
        const Point at = middle + towards(i * 137.5) * (3.5 + std::sqrt(i) * 1.85);
        if (at.y > 15.6 && at.y < 25.4 && at.x > 10) continue;  // there one runs
        if (i % 3) {
            d.circle(in(at.x, at.y), 19, red).detail().on(top);
            d.circle(in(at.x - 0.2, at.y - 0.2), 14, lit(red, 0.18)).detail().on(top);
        } else {
            d.ellipse(in(at.x, at.y), 17, 9, moss, i * 40).detail().on(top);
            d.ellipse(in(at.x, at.y), 9, 4, cheese, i * 40).detail().on(top);
        }
    }
    for (int i = 0; i < 7; ++i) {  // threads of cheese, where the slice was
        const double x = 15 + i * 2.7;
        d.line_to(in(x, 17.8), in(x, 18.4 + scatter(i) * 0.9), 5, cheese).flat();
    }
    d.part();
    in.box(d, 30.6, 22.9, 34, 24, cheese, 5).depth(4);
}

const Table<Motif> pictures{{"guesthouse_wholepizza", whole_pizza}};

}  // namespace

}  // namespace art
