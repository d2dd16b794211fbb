/*
 * Paints the stern of a ship: a rudder blade with hinges and a colony of barnacles, and a
 * three-bladed screw seen from the side. The rudder is laid out in room coordinates, which in_room
 * turns into points of the picture, while the screw counts from its own hub. The barnacles' eyes
 * follow the Moment's wave and the screw follows its beat, so neither motif stores anything
 * between frames.
 */
#include "game/stand_ins/art/ground.h"

// The stern, on top of everything now. The screw hasn't been told, and the barnacles enjoy the view.
namespace art {

namespace {

constexpr Color hull = rgb(176, 78, 70), brass = rgb(246, 190, 86), shell = rgb(238, 226, 206);

constexpr half::InRoom in_room{114, 48};

void barnacle(Drawing& d, const Moment& m, Point foot, double size, int who) {
    d.part();
    d.polygon({foot + Point{-size, 0}, foot + Point{-size * 0.5, -size * 1.1},
               foot + Point{size * 0.5, -size * 1.1}, foot + Point{size, 0}},
              shell, size * 0.2)
        .depth(size * 0.25);
    // The negative half of the wave is cut off, so the eyes rest for a while before they rise
    // again. With size 20 and a wave of 0.5 they come up by 4.
    const double peep = std::max(0.0, m.wave(1, who * 0.37)) * size * 0.4;
    d.ellipse(foot + Point{0, -size * 1.1}, size * 0.45, size * 0.16, bark).flat();
    for (double side : {-1.0, 1.0}) {
        d.line_to(foot + Point{side * size * 0.2, -size * 1.1},
                  foot + Point{side * size * 0.26, -size * 1.2 - peep}, 1.6, rose)
            .detail();
        d.circle(foot + Point{side * size * 0.26, -size * 1.24 - peep}, size * 0.14, cream).flat();
        d.circle(foot + Point{side * size * 0.26 - 1, -size * 1.24 - peep}, size * 0.06, ink).detail();
    }
}

void rudder(Drawing& d, const Moment& m) {
    const Shape& blade =
        d.polygon({in_room(114, 50), in_room(128, 50), in_room(152, 74), in_room(114, 74)}, hull, 4)
            .depth(12);
    // The blade's slanted edge runs one for one from 128, 50 to 152, 74 and so passes x 140 at y
    // 62. That is why the shaded part has its corner there; move the slant and this point must
    // follow.
    d.polygon({in_room(114, 62), in_room(140, 62), in_room(152, 74), in_room(114, 74)}, shaded(hull, 0.18))
        .detail()
        .on(blade);
    for (double y : {54.0, 60.0, 66.0, 72.0}) {  // hinges
        d.part();
        in_room.box(d, 113.6, y - 0.8, 117.6, y + 0.8, brass, 4).depth(4);
        d.circle(in_room(116.6, y), 5, shaded(brass, 0.3)).flat();
    }
    constexpr double colony[][3] = {{122, 58, 19}, {126.5, 61, 26}, {131, 67, 20},   {124, 69, 28},
                                    {136, 71, 24}, {129, 73.4, 17}, {142, 73.6, 21}, {120.6, 73, 18}};
    // Counts through the colony to give each barnacle its own place in the wave. A new entry in
    // the middle changes the timing of those behind it.
    int who = 0;
    for (const auto& [x, y, size] : colony) barnacle(d, m, in_room(x, y), size, who++);
}

void screw(Drawing& d, const Moment& m) {
    const Point hub{m.width / 2, 70};
    for (int blade = 0; blade < 3; ++blade) {
        // A blade turning about a level axis shows its sine as length and its cosine as nearness.
        // At beat 0 the first points straight at us, with reach 0 and nearness 1; the other two
        // reach about 303 to either side at nearness -0.5, and get the darker brass. One whole
        // beat is 120 degrees, which puts each blade where the next one was, so the loop closes
        // without a jump.
        const double turn = m.beat * 120 + blade * 120, reach = std::sin(turn * degrees) * 350,
                     near_ = std::cos(turn * degrees);
        d.part();
        d.polygon({hub + Point{0, -9}, hub + Point{reach * 0.6, -17 + near_ * 12},
                   hub + Point{reach, -7 + near_ * 15}, hub + Point{reach * 0.92, 9 + near_ * 15},
                   hub + Point{reach * 0.5, 15 + near_ * 12}, hub + Point{0, 9}},
                  near_ > 0 ? brass : shaded(brass, 0.2), 7)
            .depth(5);
    }
    // The hub comes after the blades because it has to cover their roots, which all start at its
    // middle.
    d.part();
    d.blob({hub + Point{-30, 34}, hub + Point{-27, -16}, hub + Point{0, -40}, hub + Point{27, -16},
            hub + Point{30, 34}},
           rust)
        .depth(9);
}

const Table<Motif> pictures{
    {"spr_lagoon_rudder", rudder},
    {"spr_lagoon_screw", screw},
};

}  // namespace

}  // namespace art
