/*
 * Paints a heron in waders, the claim he makes, a false bill and the fish he is after. The heron
 * has two beaks, and the Moment's state decides which one he wears. His points go through in,
 * while the bill and the fish are measured in pixels from the size of their own pictures. His beak
 * goes in before the body, and the body before the waders, so that each covers the root of the one
 * before.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A heron in waders. One runs up him and off his beak, and he looks after his fish. At half his size
namespace art {

namespace {

constexpr half::InRoom in{44, 4};

constexpr Color plumage = rgb(146, 170, 194), rubber = rgb(232, 178, 62), bill = rgb(244, 148, 62);

void heron(Drawing& d, const Moment& m) {
    // The three feathers share a root at (49, 9.8) and end one below the other. Their waves are
    // shifted by 0.2 from one to the next, so a ripple runs through the crest.
    for (const double feather : {0.0, 1.0, 2.0})  // a crest, blown back
        d.stroke(curve({in(49, 9.8), in(47, 9.2 + feather * 0.7),
                        in(45 - feather * 0.2 + 0.3 * m.wave(1, feather * 0.2), 10.6 + feather)}),
                 {4, 3, 1}, night)
            .flat();
    d.part();
    // Both beaks start at 51, under the body's edge at 52. The long one reaches 65 and the lemon
    // one just 54, so whatever is run on in front of him has to change with this state.
    if (m.says("duck")) {
        d.blob({in(51, 9.8), in(53.6, 10.2), in(54, 11), in(51, 11.6)}, lemon).depth(5);
    } else {
        footing(d, {in(51, 9), in(64.6, 9), in(65, 9.3), in(51, 11.4)}, bill, 2).depth(5);
        d.line_to(in(51, 10.3), in(63, 9.6), 1.4, shaded(bill, 0.5)).detail();
    }
    d.part();
    const Shape& body = footing(d, {in(48, 9), in(52, 9), in(52, 25), in(48, 25)}, plumage, 3).depth(9);
    d.polygon({in(48, 12), in(49.4, 12), in(49.8, 25), in(48, 25)}, cream).detail().on(body);
    for (double y = 12.6; y < 18; y += 1.1) d.line_to(in(48.6, y), in(48.9, y + 0.6), 2, night).detail();
    d.part();
    d.blob({in(50, 16), in(52, 17), in(52, 23), in(50.8, 24.4), in(49.8, 20)}, shaded(plumage, 0.25))
        .depth(5);
    for (double y = 18; y < 23; y += 1.3)
        d.stroke(curve({in(50.4, y), in(51, y + 0.7), in(51.7, y)}), {1.6}, shaded(plumage, 0.5)).detail();
    d.part();
    footing(d, {in(48, 22), in(52, 22), in(52, 34), in(48, 34)}, rubber, 2).depth(9);
    d.line_to(in(50, 25.6), in(50, 34), 2, shaded(rubber, 0.4)).detail();
    for (const double x : {48.5, 51.5})
        d.line_to(in(x, 22.2), in(50 + (x - 50) * 0.7, 15), 2.6, brick).flat();
    footing(d, {in(48.6, 24), in(50.6, 24), in(50.6, 26), in(48.6, 26)}, shaded(rubber, 0.15), 3).depth(3);
    d.part();
    d.circle(in(50.8, 10.4), 12, lemon).depth(3);
    d.circle(in(51.1 + 0.12 * m.wave(), 10.2), 5, ink).detail();
    d.line_to(in(49.9, 9.5), in(51.7, 9.8), 3, night).flat();
}

void claim(Drawing& d, const Moment&) { paint_speech(d, "I'M A HERON.", {6, 44}, 30, {388, 6}); }

// Of cardboard, on a rubber band that has had enough
void false_bill(Drawing& d, const Moment& m) {
    d.polygon({{m.width - 2, 2}, {10, 2}, {2, 10}, {m.width - 2, 74}}, bill, 3).depth(8);
    d.line_to({40, 16}, {m.width - 4, 40}, 3, shaded(bill, 0.5)).detail();
    for (const double y : {14.0, 60.0}) d.circle({m.width - 14, y}, 6, brick).flat();
}

// He has seen both beaks.
void fish(Drawing& d, const Moment& m) {
    const double x = m.width / 2, y = m.height / 2, flap = 8 * m.wave(2);
    // The flap moves the two tail tips together, while root and notch stay level. The root at x -
    // 74 lies under the body, which reaches to x - 84, so no gap opens.
    d.polygon({{x - 74, y}, {x - 112, y - 30 + flap}, {x - 104, y}, {x - 112, y + 30 + flap}}, rose, 6)
        .depth(5);
    d.part();
    const Shape& body = d.ellipse({x, y}, 84, 40, rose).depth(10);
    for (double at = -50; at < 30; at += 20)
        d.stroke(curve({{x + at, y - 16}, {x + at + 8, y}, {x + at, y + 16}}), {2}, shaded(rose, 0.25))
            .detail()
            .on(body);
    d.part();
    // Here at is a number, the distance from the fish's middle, and hides the function of that
    // name. The pupils look apart: 36 isn't above 50 and gets -6, while 64 gets 6.
    for (const double at : {36.0, 64.0}) {
        d.circle({x + at, y - 14}, 15, cream).depth(3);
        d.circle({x + at + (at > 50 ? 6.0 : -6.0), y - 14}, 6, ink).detail();
    }
    d.ellipse({x + 54, y + 14}, 9, 7, brick).flat();
}

const Table<Motif> pictures{{"gnomewood_heron", heron},
                            {"gnomewood_falsebill", false_bill},
                            {"gnomewood_heronsclaim", claim},
                            {"gnomewood_wantedfish", fish}};

}  // namespace

}  // namespace art
