/*
 * Paints one framed portrait whose eyes follow a passer-by. The name of the picture picks a
 * Sitter, which brings the wall colour, the function that paints the figure and the numbers for
 * its eyes. portrait() builds from back to front: strings, frame, canvas, figure, eyes, and last a
 * mouth that shows only near the end of the progress. The figures are bound to the canvas, as some
 * of them are larger than it.
 */
#include "game/stand_ins/art/motif.h"

// The portraits in the tower's hall. Who walks past them is looked at, and who has passed had better not turn
// round.
namespace art {

namespace {

constexpr double width = 192, height = 224;
// The canvas reaches from 36 to 202, so 118 is close to its middle, not to that of the whole
// picture.
constexpr Point middle{width / 2, 118};

// What differs between the portraits. The word is looked for in the picture's name, and sit paints
// the figure without eyes, since portrait() adds those itself.
struct Sitter {
    std::string_view word;
    Color wall;
    void (*sit)(Drawing&, const Shape& canvas);
    double eyes, apart, size;  // how far the eyes are above the middle, from each other, and how large
};

void pizza(Drawing& d, const Shape& canvas) {
    d.circle(middle, 60, tan).depth(6).on(canvas);
    // Each disc leaves a rim of the one below: 10 of the crust, then 4 of the sauce.
    d.circle(middle, 50, red).detail().on(canvas);
    d.circle(middle, 46, honey).detail().on(canvas);
    for (const double angle : {20.0, 95.0, 160.0, 215.0, 300.0})
        d.circle(middle + towards(angle) * 34, 8, red).detail().on(canvas);
    d.polygon({middle + Point{-22, -56}, middle + Point{22, -56}, middle + Point{15, -86},
               middle + Point{-15, -86}},
              ink, 3)
        .flat()
        .on(canvas);  // it wore a hat for the occasion
    d.box(middle.x - 34, middle.y - 60, middle.x + 34, middle.y - 52, ink, 4).flat().on(canvas);
}

void mouse(Drawing& d, const Shape& canvas) {
    // The body reaches down to 262, far below the canvas, and has to be bound to it so as not to
    // cover the frame.
    d.ellipse(middle + Point{0, 92}, 58, 52, brick).depth(6).on(canvas);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 44, -44}, 29, steel).depth(4).on(canvas);
        d.circle(middle + Point{side * 44, -42}, 17, rose).detail().on(canvas);
    }
    d.ellipse(middle, 47, 54, steel).depth(7).on(canvas);
    d.circle(middle + Point{0, 24}, 8, rose).flat().on(canvas);
    for (const double side : {-1.0, 1.0})
        for (const double y : {18.0, 28.0})
            d.line_to(middle + Point{side * 14, 26}, middle + Point{side * 50, y}, 1.1, ink)
                .detail()
                .on(canvas);
}

void cheese(Drawing& d, const Shape& canvas) {
    d.blob({middle + Point{0, -68}, middle + Point{34, -8}, middle + Point{62, 70}, middle + Point{0, 86},
            middle + Point{-62, 70}, middle + Point{-34, -8}},
           honey)
        .depth(8)
        .on(canvas);
    for (const Point& hole : {Point{-26, 46}, Point{30, 34}, Point{8, 62}})
        d.circle(middle + hole, 8, orange).detail().on(canvas);
    // The chain hangs: its ends lie 12 below the middle, the fourth pearl 24.
    for (int i = 0; i < 7; ++i)  // pearls
        d.circle(middle + Point{-36.0 + i * 12, 24 - std::abs(i - 3) * 4.0}, 5, cream).flat().on(canvas);
}

void olive(Drawing& d, const Shape& canvas) {
    // The stick comes first, so the olive hides its middle and seems to be pierced.
    d.line_to(middle + Point{34, -90}, middle + Point{-40, 92}, 3, tan).flat().on(canvas);
    d.part();
    d.ellipse(middle, 46, 58, leaf).depth(8).on(canvas);
    d.circle(middle + Point{16, -44}, 11, red).flat().on(canvas);
    d.part();
    for (const double side : {-1.0, 1.0})  // moustache
        d.stroke(curve({middle + Point{0, 18}, middle + Point{side * 20, 24}, middle + Point{side * 40, 8}}),
                 {6, 6, 2}, bark)
            .flat()
            .on(canvas);
}

constexpr Sitter sitters[] = {{"pizza", sea, pizza, 6, 34, 13},
                              {"mouse", moss, mouse, 10, 30, 12},
                              {"cheese", grape, cheese, 18, 28, 12},
                              {"olive", brick, olive, 12, 32, 13}};

void portrait(Drawing& d, const Moment& m) {
    // Without a matching word the first sitter stays, so the table must not be empty. If several
    // words match, the last one wins.
    const Sitter* sitter = sitters;
    for (const Sitter& each : sitters)
        if (m.says(each.word)) sitter = &each;
    d.outline = 3;
    d.inner_outline = 2;
    // The strings end at 22, below the frame's upper rim at 18, and the frame painted later covers
    // their ends.
    d.line_to({width / 2 - 40, 22}, {width / 2, 4}, 1.4, honey).flat();
    d.line_to({width / 2 + 40, 22}, {width / 2, 4}, 1.4, honey).flat();
    d.part();
    d.box(6, 18, width - 6, height - 4, honey, 8).depth(7);
    for (const Point& corner :
         {Point{17, 29}, Point{width - 17, 29}, Point{17, height - 15}, Point{width - 17, height - 15}})
        d.circle(corner, 7, lemon).flat();
    d.part();
    const Shape& canvas =
        d.box(24, 36, width - 24, height - 22, shaded(sitter->wall, 0.2), 2).fade(shaded(sitter->wall, 0.6));
    d.part();
    sitter->sit(d, canvas);
    // Progress 0 to 1 becomes a look from -1 to 1: at 0.5 the eyes are level with the visitor and
    // look neither left nor right.
    const double gaze = m.progress * 2 - 1;
    const Point eyes = middle - Point{0, sitter->eyes};
    d.part();
    paint_eyes(d, eyes, sitter->apart, sitter->size, {gaze * 0.55, 0.3});
    // The mouth belongs to the last quarter only, so whatever is to show all the time must come
    // before this line.
    if (m.progress < 0.75) return;
    const Point mouth = middle + Point{0, 34};
    d.part();
    d.ellipse(mouth, 13, 5, ink).flat();
    // The tongue grows from 4 to 14 over that quarter; at 0.875 it is 9.
    d.ellipse(mouth + Point{2, 8}, 8, 4 + 10 * (m.progress - 0.75) * 4, rose).flat();
}

const Table<Motif> pictures{{"hall_portrait", portrait, width, height}};

}  // namespace

}  // namespace art
