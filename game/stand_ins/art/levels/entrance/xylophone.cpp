#include "game/stand_ins/art/ground.h"

// A toy in the attic of the guest house. Its bars are planks to whoever escapes over them.
namespace art {

namespace {

constexpr Color bars[] = {rgb(226, 72, 80), rgb(244, 150, 60), rgb(248, 208, 76), rgb(92, 188, 116),
                          rgb(76, 148, 220)};
constexpr Color brass = rgb(236, 226, 214), wool = rgb(226, 72, 80), yarn = rgb(250, 224, 204),
                stick = rgb(216, 168, 112);

void bar(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, 24, bars[m.frame], 7).depth(6);
    for (const double x : {15.0, m.width - 15}) d.circle({x, 12}, 4.5, yarn).detail();
}

// Hangs below its bar; the lower the note, the longer.
void pipe(Drawing& d, const Moment& m) {
    d.box(8, 0, m.width - 8, m.height - 6, brass, 6).depth(10);
    d.box(4, m.height - 30, m.width - 4, m.height - 4, shaded(brass, 0.25), 6).depth(4);
}

// Hangs from the ceiling, its head down
void mallet(Drawing& d, const Moment& m) {
    const Point head{m.width / 2, m.height - 66};
    d.box(head.x - 33, -8, head.x + 33, head.y, stick, 2).depth(12);
    d.part();
    const Shape& ball = d.box(head.x - 66, head.y - 64, head.x + 66, head.y + 64, wool, 8).depth(26);
    for (const double bend : {-44.0, -15.0, 15.0, 44.0})
        d.stroke(curve({head + Point{bend * 0.8, -66}, head + Point{bend, 0}, head + Point{bend * 0.8, 66}}),
                 {5}, yarn)
            .detail()
            .on(ball);
}

const Table<Motif> pictures{
    {"xylophonebar", bar},
    {"xylophonepipe", pipe},
    {"xylophonemallet", mallet},
};

}  // namespace

}  // namespace art
