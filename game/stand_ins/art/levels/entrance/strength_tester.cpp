/*
 * Draws three pieces of a fairground game: a striped post with five named marks, a bell that
 * swings, and a poster. The table at the end ties a key to the function that paints it. The post
 * is laid out in cells of its room, the bell around a hook of its own, and the poster by the width
 * and height in its Moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// As at a fair: who jumps high enough rings the bell in heaven.
namespace art {

namespace {

using half::InRoom;

constexpr InRoom in{35, 10};

void strength_tester(Drawing& d, const Moment&) {
    d.part();
    const Shape& post = in.box(d, 36, 14, 46, 56, lemon, 8).depth(8);
    // Starts above the post because the stripes slant: at y = 10 the stripe meets the left edge
    // from 13 to 15.5, which still colors the corner at 14.
    for (double y = 10; y < 62; y += 5)
        d.polygon(in({{36, y + 3}, {46, y - 2}, {46, y + 0.5}, {36, y + 5.5}}), red, 1).detail().on(post);
    constexpr struct {
        double y;
        const char* says;
    } marks[] = {{47.5, "NAPKIN"}, {39.5, "WAITER"}, {31.5, "GRANNY"}, {23.5, "HORSE"}, {15.5, "OOF!"}};
    for (const auto& mark : marks) {
        d.part();
        in.box(d, 36.6, mark.y - 1.5, 45.4, mark.y + 1.5, cream, 8).depth(5);
        paint_centred(d, mark.says, in(41, mark.y - 0.8), 22, ink);
    }
    d.part();
    in.box(d, 36.4, 55.6, 45.6, 59.8, night, 10).depth(6);  // hangs where one still runs
    paint_centred(d, "HOW", in(41, 56), 23, lemon);
    paint_centred(d, "STRONG?", in(41, 57.9), 21, lemon);
}

void bell(Drawing& d, const Moment& m) {
    const double rings = m.wave() * 6;
    // The origin moves before anything is drawn, so hook, bell and clapper share one turn about
    // {0, 0}.
    d.place = d.place.at({80, 10}).turned(rings);
    d.circle({0, 0}, 12, shaded(honey, 0.2)).depth(4);
    d.part();
    const Shape& metal =
        d.blob({{-60, 96}, {-46, 74}, {-40, 30}, {0, 6}, {40, 30}, {46, 74}, {60, 96}}, honey).depth(14);
    d.line_to({-50, 84}, {50, 84}, 4, lit(honey, 0.5)).detail().on(metal);
    d.part();
    // Goes against the turn: rings = 6 puts the clapper at x = -12.
    d.circle({-rings * 2, 104}, 13, shaded(honey, 0.35)).depth(4);
}

// Where one comes in
void poster(Drawing& d, const Moment& m) {
    d.box(4, 4, m.width - 4, m.height - 4, lemon, 8).depth(5);
    d.box(14, 14, m.width - 14, m.height - 16, night, 5).flat();
    paint_centred(d, "RING THE BELL!", {m.width / 2, 36}, 26, lemon);
}

const Table<Motif> pictures{{"guesthouse_strengthtester", strength_tester},
                            {"guesthouse_strengthbell", bell},
                            {"guesthouse_strengthposter", poster}};

}  // namespace

}  // namespace art
