#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// Above the xylophone stands the rest of the band: drums to bounce on, and a trombone to slide along.
namespace art {

namespace {

constexpr Color brass = rgb(238, 184, 78), hide = rgb(250, 240, 218);

void drum(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Color shell = m.frame % 2 ? teal : rgb(206, 66, 78);
    d.box(8, 14, w - 8, h, shell, 6).depth(16);
    for (int i = 0; i < 5; ++i)
        d.stroke({{14 + i * (w - 28) / 5, 30},
                  {14 + (i + 0.5) * (w - 28) / 5, h - 16},
                  {14 + (i + 1) * (w - 28) / 5, 30}},
                 {2.6}, cream)
            .detail();
    d.box(2, h - 20, w - 2, h - 2, brass, 5).depth(4);
    d.part();
    d.box(0, 0, w, 26, brass, 8).depth(4);
    d.box(8, 0, w - 8, 11, hide, 5).flat();
    d.part();
    for (const double side : {-1.0, 1.0}) paint_bend(d, {w / 2 + side * 44, h * 0.5}, 16, -9, 4);
    d.ellipse({w / 2, h * 0.66}, 20, 13, ink).flat();
}

// Its slide is what one slides on. It points to where home is.
void trombone(Drawing& d, const Moment& m) {
    const double w = m.width;
    for (const double y : {14.0, 74.0}) {
        d.part();
        d.line_to({110, y}, {w - 40, y}, 9, brass);
        for (double x = 300; x < w - 60; x += 280) d.box(x, y - 13, x + 40, y + 13, lit(brass), 4).depth(4);
    }
    d.part();
    d.stroke(curve({{w - 44, 14}, {w - 8, 24}, {w - 8, 64}, {w - 44, 74}}), {9}, brass);
    d.part();
    d.blob({{4, 14}, {60, 54}, {150, 66}, {150, 82}, {60, 96}, {4, 140}}, brass).depth(12);
    d.ellipse({8, 77}, 9, 62, shaded(brass, 0.5)).flat();
}

const Table<Motif> pictures{{"bigbanddrum", drum, 256, 192}, {"bigbandtrombone", trombone}};

}  // namespace

}  // namespace art
