// Two players rolled into one cloud of dust. Each has a sprite of his own, and the one behind sticks out
// where the other doesn't.

#include <cmath>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The two brawlers roll at the same speed, so turned is a fixed lead that keeps their limbs apart:
// 0 for hero and 50 for noise.
struct Brawler {
    double turned;  // degrees
    Color hair, sleeve, hand, boot;
};

// Ten corners, 36 degrees apart, lie by turns 7 and 3 from the middle, which makes five spikes.
std::vector<Point> star_at(Point middle) {
    std::vector<Point> points;
    for (int i = 0; i < 10; ++i) points.push_back(middle + towards(i * 36 - 90) * (i % 2 ? 3 : 7));
    return points;
}

void brawl(Drawing& d, const Moment& m, const Brawler& who) {
    const Point middle{50, 52};
    // One whole beat is one full turn. Whatever is placed with out rolls along.
    const double roll = who.turned - m.beat * 360;
    const auto out = [&](double angle, double far) { return middle + towards(roll + angle) * far; };

    d.line_to(out(0, 20), out(6, 40), 5, who.sleeve);  // a fist
    d.circle(out(6, 42), 6.5, who.hand);
    d.part();
    d.line_to(out(190, 20), out(196, 36), 5, who.sleeve);  // a leg
    d.ellipse(out(200, 41), 9, 5.5, who.boot, -(roll + 200));
    d.part();
    for (const double lock : {-16.0, 0.0, 16.0}) d.circle(out(95 + lock, 33), 8, who.hair);
    d.part();

    std::vector<Point> cloud;
    // The sine comes back to its start after a whole beat, so the wobble loops without a jump.
    // Radii stay between 23 and 34.
    for (int i = 0; i < 12; ++i)
        cloud.push_back(out(i * 30, (i % 2 ? 25 : 32) + 2 * std::sin(m.beat * 2 * pi + i)));
    // The reference stays good while more shapes are added, as the drawing keeps them in a deque.
    const Shape& dust = d.blob(cloud, cream).depth(9);
    for (const double swirl : {40.0, 160.0, 280.0})
        d.stroke(curve({out(swirl, 8), out(swirl + 40, 16), out(swirl + 80, 17)}), {1.8}, tan)
            .detail()
            .on(dust);
    for (const double star : {20.0, 140.0, 255.0})
        d.polygon(star_at(out(star, 24)), star > 100 ? lemon : orange).flat();
}

void hero(Drawing& d, const Moment& m) { brawl(d, m, {0, red, teal, skin, honey}); }
void noise(Drawing& d, const Moment& m) { brawl(d, m, {50, grape, mint, mint, honey}); }

const Table<Motif> pictures{{"spr_player_fightball", hero, 100, 100},
                            {"spr_playerN_fightball", noise, 100, 100}};

}  // namespace

}  // namespace art
