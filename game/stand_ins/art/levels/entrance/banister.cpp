#include "game/stand_ins/art/ground.h"

// The stairs of the guest house, for guests who won't wait for the lift: one slides down their handrail.
namespace art {

namespace {

constexpr Color rail = rgb(206, 112, 66), shade = rgb(74, 46, 78), post = rgb(244, 226, 200),
                carpet = rgb(190, 62, 82), wood = rgb(146, 82, 70);
constexpr double foot = 38;  // cells down, and as many to the right

// From so far below the rail to the next line, cut off at the floor
std::vector<Point> band(double from, double to) {
    return {at(0, from), at(foot - from, foot), at(foot - to, foot), at(0, to)};
}

void banister(Drawing& d, const Moment&) {
    const Shape& wall = d.polygon(band(0, 11), shade).flat();
    for (double x = 0.8; x < foot; x += 1.6) {
        d.box((x - 0.22) * cell, (x + 1) * cell, (x + 0.22) * cell, (x + 6.4) * cell, post, 4)
            .detail()
            .on(wall);
        d.circle(at(x, x + 3.4), 13, post).detail().on(wall);
    }
    std::vector<Point> steps{at(0, 11), at(0, 5.4)};
    for (double x = 0; x + 7.4 <= foot; x += 2) {
        steps.push_back(at(x + 2, x + 5.4));
        steps.push_back(at(x + 2, x + 7.4));
    }
    steps.push_back(at(foot - 5.4, foot));
    steps.push_back(at(foot - 11, foot));
    const Shape& stairs = d.polygon(steps, wood).depth(6).on(wall);
    for (double x = 0; x + 5.4 < foot; x += 2)
        d.box(x * cell, (x + 5.4) * cell, (x + 2) * cell, (x + 6.1) * cell, carpet).detail().on(stairs);
    d.part();
    d.polygon(band(0, 1.5), rail).depth(16);
}

const Table<Motif> pictures{{"guesthouse_banister", banister, 1216, 1216}};

}  // namespace

}  // namespace art
