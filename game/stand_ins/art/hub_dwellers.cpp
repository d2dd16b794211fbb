// Who lives in the waste

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/table.h"

namespace art {

namespace {

// His first handlebars, and a beard that has seen every fly of the waste
void handlebars(Drawing& d, const Body& body) {
    const double sway = std::sin(body.beat * 4 * pi);
    d.blob({{-9, 2}, {10, 2}, {13, 12}, {6, 30 + sway}, {0, 22}, {-6, 28 - sway}, {-12, 10}}, smoke);
    d.part();
    d.blob({{-13, -4}, {-11, -15}, {0, -19}, {11, -14}, {12, -5}, {0, -7}}, body.look.hair);
    d.part();
    d.stroke({{-26, -24}, {-16, -30}, {-4, -18}, {6, -18}, {18, -30}, {28, -24}}, {2.6}, steel);
    for (const double x : {-27.0, 29.0}) d.line_to({x - 3, -23}, {x + 3, -22}, 3.8, red);
}

// Whatever fell into a hole is on his head.
void stacked_hats(Drawing& d, const Body& body) {
    const double lean = std::sin(body.beat * 4 * pi) * 1.5;
    const struct {
        double y, wide;
        Color color;
    } hats[] = {{-10, 15, night}, {-21, 13, teal}, {-32, 11, rose}};
    for (const auto& [y, wide, color] : hats) {
        const double off = lean * (-y - 10) / 12;
        d.part();
        d.blob({{-wide * 0.6 + off, y},
                {-wide * 0.5 + off, y - 11},
                {wide * 0.5 + off, y - 11},
                {wide * 0.6 + off, y}},
               color);
        d.line_to({-wide + off, y}, {wide + off, y}, 1.8, color);
    }
    d.part();
    d.ellipse({13, 3}, 8, 3.4, rose, 8);  // a nose for business
}

// clang-format off
const Table<Look> dwellers{
    // words      trunk waist chest thigh shin arm limb  head     crown  skin  hair   coat   sleeve  trousers shoes  gloves accent
    {"chieftain",   17, 11.0, 10.0,  8,  8,  10, 4.6, 12.5, 12.0, 34,  tan,  cocoa, night, tan,    sea,     bark,  tan,   honey, nullptr, handlebars},
    {"holeseller",  18,  6.6,  7.0, 12, 12,  11, 3.4, 11.0, 12.0, 46,  skin, night, leaf,  leaf,   cocoa,   night, cream, lemon, nullptr, stacked_hats},
};
// clang-format on

}  // namespace

}  // namespace art
