// Four suspects, a witness, and a chart that shows how tall they are

#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Shared by both functions below, so that the suspects and the chart behind them are measured from
// the same corner.
constexpr half::InRoom in{1, 3};

void innocent_look(Drawing& d, Point middle, double sway) {
    // The pupils slide by twice the sway. With a sway of up to 1 they reach 2 + 2 = 4 from the
    // middle of an eye whose radius is 5, and so stay inside it.
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 6, 0}, 5, cream).flat();
        d.circle(middle + Point{side * 6 + 2 * sway, 0}, 2, ink).detail();
    }
    d.ellipse(middle + Point{0, 9}, 3, 2, ink).detail();
}

void suspects(Drawing& d, const Moment& m) {
    // The pan gets this with its sign turned, and looks the other way. The three stand at 12.5,
    // 22.5 and 36.5, which are also places of number plates in parade, so both have to move
    // together.
    const double sway = m.wave();
    d.part();  // a kettle, with one ear
    d.stroke(curve({in(11.6, 16.4), in(10.6, 16.2), in(10.6, 17.6), in(11.6, 17.6)}), {4}, slate);
    d.polygon(in({{13.2, 17.4}, {14.6, 15.9}, {14.2, 17.8}}), teal, 2).depth(3);
    d.circle(in(12.5, 16.9), 17, teal).depth(6);
    innocent_look(d, in(12.5, 16.6), sway);
    d.part();  // a pan, with a long one
    d.line_to(in(23.5, 16.6), in(25.5, 15.8), 5, slate);
    in.box(d, 21.5, 15.9, 23.7, 18, brick, 6).depth(6);
    innocent_look(d, in(22.5, 16.7), -sway);
    d.part();  // a vase, with none
    d.blob(in({{35.7, 15.4}, {37.3, 15.4}, {37.7, 17}, {37.1, 18}, {35.9, 18}, {35.3, 17}}), orchid).depth(6);
    innocent_look(d, in(36.5, 16.8), sway);
}

void parade(Drawing& d, const Moment& m) {
    d.outline = 2;
    in.box(d, 1, 3, 39, 18, mix(smoke, cream, 0.45), 0).flat();
    // The marks are 2 apart and count downwards: 7 is at a height of 5, and 1 at 17, one above the
    // floor.
    for (int i = 0; i < 7; ++i) {
        in.box(d, 1, 5 + i * 2, 39, 5.12 + i * 2, mix(smoke, slate, 0.4), 0).detail();
        paint_text(d, std::to_string(7 - i), in(1.6, 5.2 + i * 2), 10, slate);
    }
    d.part();  // behind glass, so that nobody knows her
    in.box(d, 12, 4, 28, 11, slate, 6).depth(7);
    // The witness is tied to the glass, as her shoulders and hair are larger than what should show
    // of them.
    const Shape& glass = in.box(d, 12.6, 4.6, 27.4, 10.4, mix(sky, night, 0.35), 3).flat();
    d.ellipse(in(17, 9.4), 48, 44, skin).on(glass);
    d.ellipse(in(17, 6.2), 54, 22, smoke).on(glass);
    for (const double x : {15.8, 18.4}) {
        d.circle(in(x, 8), 13, cream).flat().on(glass);
        d.circle(in(x + 0.3 * m.wave(), 8.1), 5, ink).detail().on(glass);
    }
    paint_speech(d, "HE HAD TWO EARS!", in(20, 5), 13, in(18.8, 9.6));
    // The first entry names the type and the others are converted to it, so its place has to be
    // written as a double.
    for (const auto& [number, x] : {std::tuple{"1", 12.5}, {"2", 22.5}, {"3", 30.5}, {"4", 36.5}}) {
        d.part();
        in.box(d, x - 1, 12.4, x + 1, 14.2, cream, 2).depth(3);
        paint_centred(d, number, in(x, 12.7), 18, ink);
    }
    suspects(d, m);
}

const Table<Motif> pictures{{"street_parade", parade}};

}  // namespace

}  // namespace art
