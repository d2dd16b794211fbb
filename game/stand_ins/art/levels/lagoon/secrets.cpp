// Who has gone down with the ship and stayed as he was: bathers, cinemagoers, and the dentist's last patient

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color enamel = rgb(232, 240, 238), foam = rgb(246, 252, 255), flesh = rgb(244, 190, 150),
                hide = rgb(98, 122, 146), gum = rgb(226, 96, 116);

// Half of a tub that hangs from the ceiling, full. At its open end sits somebody who has left room for one
// more.
void hanging_tub(Drawing& d, const Moment& m) {
    if (m.says("right")) to_the_left(d, m);
    const double w = m.width, h = m.height - 64;  // below it hang heads and foam
    d.polygon({{0, 0}, {w, 0}, {w, h - 40}, {0, h - 40}}, enamel, 10).depth(16);
    d.box(0, h - 74, w, h - 44, lit(enamel), 8).depth(6);
    d.part();
    const Point head{w - 62, h + 16};
    const Shape& face = d.circle(head, 44, flesh).depth(10);
    d.box(head.x - 50, head.y + 9, head.x + 50, head.y + 60, rose).flat().on(face);  // his bathing cap
    for (const double x : {-22.0, 0.0, 22.0}) d.circle(head + Point{x, 24}, 5, cream).detail().on(face);
    for (const double side : {-15.0, 15.0}) {
        d.circle(head + Point{side, -4}, 9, cream).flat();
        d.circle(head + Point{side + 3, -2 + m.wave() * 2}, 4, ink).detail();
    }
    d.ellipse(head + Point{0, -24}, 11, 6, brick).detail();
    d.part();
    for (double x = 6; x < w - 8; x += 23) {
        const double size = 20 + 13 * scatter(int(x), 3);
        d.circle({x, h - 34 + 13 * scatter(int(x), 5) + m.wave(1, x * 0.01) * 2}, size, foam).depth(5);
    }
}

// The free seats, and what stands on one's ticket
void seat_number(Drawing& d, const Moment& m) {
    d.box(2, 2, 62, 46, honey, 8).depth(4);
    paint_centred(d, std::to_string(m.frame + 1), {32, 9}, 30, ink);
}

void cinema_ticket(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 140, cream, 6).depth(6);
    for (double y = 16; y < 140; y += 20)
        for (const double x : {4.0, 316.0}) d.circle({x, y}, 6, brick).detail();
    paint_centred(d, "JAWS AND OTHERS", {160, 22}, 22, ink);
    paint_centred(d, "SEAT 4", {160, 66}, 48, red);
}

// A shark with his mouth open. The rest of his teeth are on the way up.
void shark_jaw(Drawing& d, const Moment& m) {
    if (m.says("right")) to_the_left(d, m);
    const double w = m.width, h = m.height;
    d.blob(
         {{w, h * 0.9}, {w * 0.5, h}, {w * 0.08, h * 0.84}, {w * 0.02, h * 0.4}, {w * 0.4, h * 0.06}, {w, 0}},
         hide)
        .depth(20);
    d.part();
    d.box(w - 30, 0, w, h * 0.92, gum, 8).depth(8);
    for (double y = 10; y < h * 0.86; y += 34) {
        d.part();
        d.polygon({{w - 26, y}, {w - 26, y + 30}, {w - 1, y + 15}}, cream, 2).depth(3);
    }
    d.part();
    const Point eye{w * 0.46, h * 0.42};
    d.circle(eye, 34, cream).flat();
    d.circle(eye + Point{10, 6 + m.wave() * 3}, 13, ink).detail();
    d.line_to(eye + Point{-34, -34}, eye + Point{30, -46}, 8, shaded(hide)).flat();
    for (int i = 0; i < 3; ++i)
        d.stroke(
             curve(
                 {{w * 0.2 + i * 18, h * 0.62}, {w * 0.16 + i * 18, h * 0.7}, {w * 0.2 + i * 18, h * 0.78}}),
             {4}, shaded(hide))
            .detail();
}

// Who went up there before
void dentist(Drawing& d, const Moment& m) {
    d.blob({{30, 190}, {36, 100}, {64, 84}, {98, 84}, {126, 100}, {132, 190}}, cream).depth(10);
    d.part();
    d.circle({80, 54}, 36, flesh).depth(8);
    d.box(52, 56, 108, 84, mint, 8).depth(3);
    for (const double x : {68.0, 94.0}) d.circle({x, 44}, 5, ink).detail();
    d.circle({80, 20}, 15, smoke).depth(3);
    d.part();
    d.stroke(curve({{124, 108}, {150, 120}, {160, 96 + m.wave() * 4}}), {9}, cream);
    d.ellipse({162, 88 + m.wave() * 4}, 14, 9, honey).flat();
    paint_speech(d, "TIP?", {150, 10}, 26, {112, 60});
}

const Table<Motif> pictures{{"lagoon_foamytub", hanging_tub},
                            {"lagoon_seatnumber", seat_number, 64, 48},
                            {"lagoon_cinematicket", cinema_ticket, 320, 144},
                            {"lagoon_sharkjaw", shark_jaw},
                            {"lagoon_dentist", dentist, 256, 192}};

}  // namespace

}  // namespace art
