// Who has gone down with the ship and stayed as he was: bathers, cinemagoers, and the dentist's last patient

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color enamel = rgb(232, 240, 238), foam = rgb(246, 252, 255), flesh = rgb(244, 190, 150),
                hide = rgb(98, 122, 146), gum = rgb(226, 96, 116);

// Three tubs that hang from the ceiling, full, and a towel before each. Painted at half its size.
void bathroom(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{1, 6};
    // Everything is measured from this line. The tubs lie above it with their feet up at 6.8 and
    // their rims at 13, and the towels hang below.
    constexpr double ceiling = 13;
    // x * 5 grows by 4 with each bubble, so each gets a number of its own for its size and keeps
    // it in every frame, while the wave only lifts it a little.
    for (double x = 1.4; x < 59; x += 0.8)
        d.circle(in(x, ceiling - 0.1 + m.wave(1, x * 0.2) * 0.05), 8 + 5 * scatter(int(x * 5), 3), foam)
            .depth(3);
    struct Bath {
        double left;
        const char* whose;
        Color towel;
    };
    // The first entry has to name its type; the list takes it from there for the other two.
    for (const auto& [left, whose, towel] :
         {Bath{23, "HIS", sky}, {36, "HERS", rose}, {47, "YOURS", honey}}) {
        const double right = left + 4;
        for (const double foot : {left - 0.8, right + 0.8}) {
            d.part();
            d.circle(in(foot, 6.8), 11, honey).depth(4);
        }
        d.part();
        // Runs around the outside and back along the inside, which leaves a hollow 4 wide, open
        // towards the ceiling.
        d.polygon(in({{left - 1.6, ceiling + 0.2},
                      {left - 1.4, 7},
                      {right + 1.4, 7},
                      {right + 1.6, ceiling + 0.2},
                      {right, ceiling + 0.2},
                      {right, 8},
                      {left, 8},
                      {left, ceiling + 0.2}}),
                  enamel, 5)
            .depth(7);
        for (const double rim : {left - 1, right + 1}) {
            d.part();
            in.box(d, rim - 1, ceiling - 0.4, rim + 1, ceiling + 0.4, lit(enamel), 6).depth(3);
        }
        d.part();
        // The towel's right edge is at left - 1.7 and the tub's outer edge at left - 1.6, so there
        // is just 0.1 between them.
        const double middle = left - 4.4;
        const Shape& cloth =
            in.box(d, middle - 2.7, ceiling + 0.2, middle + 2.7, ceiling + 3, towel, 4).depth(6);
        // The stripe is 0.3 wider than the cloth on both sides and needs on(cloth) to end at its
        // edge.
        in.box(d, middle - 3, ceiling + 2.3, middle + 3, ceiling + 2.6, cream, 0).detail().on(cloth);
        paint_centred(d, whose, in(middle, ceiling + 0.8), 17, ink);
    }
}

// Who sits in one of them, head down, and would rather be alone
void bather(Drawing& d, const Moment& m) {
    const bool she = m.says("lady");
    // Shock drives it all: the blush, the eyes, the mouth and the cry.
    const double shock = m.progress;
    d.part();
    d.blob({{14, 0}, {22, 34}, {64, 46}, {106, 34}, {114, 0}}, mix(flesh, red, shock * 0.3)).depth(8);
    d.part();
    // The figure is upside down: the body comes from the top edge, the head hangs below it, the
    // mouth lies above the eyes and the cap is lowest.
    const Point head{64, 74};
    const Shape& face = d.circle(head, 42, mix(flesh, red, shock * 0.6)).depth(9);
    // Wider than the face, 50 against a radius of 42, so it is on(face) that gives the cap its
    // round edge.
    d.box(head.x - 50, head.y + 12, head.x + 50, head.y + 60, she ? rose : sky)
        .flat()
        .on(face);  // a bathing cap
    for (const double x : {-22.0, 0.0, 22.0}) d.circle(head + Point{x, 26}, 5, cream).detail().on(face);
    for (const double side : {-15.0, 15.0}) {
        // Below 0.3 the eyes are closed and the rest of the loop is skipped. At exactly 0.3 they
        // are open already, but the cry waits until shock is greater.
        if (shock < 0.3) {
            paint_bend(d, head + Point{side, -2}, 8, -4, 3);
            continue;
        }
        d.circle(head + Point{side, -2}, 8 + 5 * shock, cream).flat();
        d.circle(head + Point{side, -1}, 4, ink).detail();
    }
    d.ellipse(head + Point{0, -24}, 8 + 7 * shock, 3 + 9 * shock, brick).detail();
    if (shock > 0.3) paint_speech(d, she ? "EEK!" : "OCCUPIED!", {she ? 20.0 : 140.0, 146}, 26, {104, 84});
}

// Whoever sits in the third doesn't mind.
void bathing_penguin(Drawing& d, const Moment& m) {
    const double x = m.width - 64;
    // Eight icicles, 16 apart, fill x - 64 to x + 63, which is the right end of the picture. i
    // starts at -4, so scatter() gets negative numbers too.
    for (int i = -4; i < 4; ++i)
        d.polygon({{x + i * 16, 0}, {x + i * 16 + 15, 0}, {x + i * 16 + 8, 20 + 22 * scatter(i, 4)}}, ice, 1)
            .depth(3);
    d.part();
    d.blob({{x - 30, 0}, {x - 34, 50}, {x, 88}, {x + 34, 50}, {x + 30, 0}}, night).depth(8);
    d.blob({{x - 18, 4}, {x - 20, 48}, {x, 74}, {x + 20, 48}, {x + 18, 4}}, cream).detail();
    for (const double side : {-12.0, 12.0}) d.circle({x + side, 56}, 5, ink).detail();
    // The beak points up, because he hangs head down as well.
    d.polygon({{x - 10, 46}, {x + 10, 46}, {x, 28 + m.wave() * 3}}, orange, 2).flat();
    paint_speech(d, "IT'S FRESH!", {4, 146}, 26, {x - 30, 64});
}

// Before each free seat, so that only the ticket helps. The seat's number ends its name.
void curtain(Drawing& d, const Moment& m) {
    // Even fully open, each half keeps 12 to be seen: at a width of 200, open is 88 and the left
    // half covers 0 to 12, the right one 188 to 200.
    const double half = m.width / 2, open = m.progress * (half - 12);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const double inner = half + side * open, outer = half + side * half;
        // The outer edge is the left one for one half and the right one for the other, so they are
        // sorted before the box is drawn.
        const double left = std::min(inner, outer), right = std::max(inner, outer);
        const Shape& cloth = d.box(left, 0, right, m.height - 4, red).depth(4);
        for (double x = left + 8; x < right; x += 22) d.box(x, 0, x + 8, m.height, brick).detail().on(cloth);
    }
    // The sign goes with the frame and not with the progress: it hangs in frame 0 only, however
    // far the curtain is open.
    if (m.frame > 0) return;
    d.part();
    d.box(half - 30, 84, half + 30, 128, honey, 8).depth(4);
    // Takes just the last character, so seat numbers must have one digit: a name ending in 12
    // would show 2. The name must not be empty, or substr() throws.
    paint_centred(d, m.name.substr(m.name.size() - 1), {half, 91}, 30, ink);
}

void cinema_ticket(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 140, cream, 6).depth(6);
    // Centred on the ticket's edges, so half of each circle bites into the card, seven on either
    // side.
    for (double y = 16; y < 140; y += 20)
        for (const double x : {4.0, 316.0}) d.circle({x, y}, 6, brick).detail();
    paint_centred(d, "JAWS AND OTHERS", {160, 22}, 22, ink);
    paint_centred(d, "SEAT 4", {160, 66}, 48, red);
}

// What one sees of it, once one has found his seat
void the_end(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    d.box(4, 4, m.width - 4, m.height - 4, ink, 4).depth(5);
    d.box(14, 14, m.width - 14, m.height - 14, cream, 4).flat();
    paint_centred(d, "THE END", {m.width / 2, 36}, 48, ink);
}

// A shark from either side, who snaps as soon as one is through. The rest of his teeth are on the way up.
void shark_jaw(Drawing& d, const Moment& m) {
    // Comes before the slide and all the shapes, since those are written for one side only, with
    // the teeth at the right.
    if (m.says("right")) to_the_left(d, m);
    const double w = 320, h = m.height;
    // The shark himself is 320 wide and slides through what the picture has beyond that. At a
    // width of 500 and half the progress he has moved by 90; at the end his teeth reach the right
    // edge.
    d.place = d.place.at({m.progress * (m.width - w), 0});
    d.blob(
         {{w, h * 0.9}, {w * 0.5, h}, {w * 0.08, h * 0.84}, {w * 0.02, h * 0.4}, {w * 0.4, h * 0.06}, {w, 0}},
         hide)
        .depth(20);
    d.part();
    d.box(w - 30, 0, w, h * 0.92, gum, 8).depth(8);
    // Teeth are 30 high with gaps of 4. At a height of 200 they start at 10, 44, 78, 112 and 146,
    // and the last ends at 176, still on the gum, which goes to 184.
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
    // The mask comes after the head to cover its lower half; the eyes at y 44 stay free above it.
    d.box(52, 56, 108, 84, mint, 8).depth(3);
    for (const double x : {68.0, 94.0}) d.circle({x, 44}, 5, ink).detail();
    d.circle({80, 20}, 15, smoke).depth(3);
    d.part();
    d.stroke(curve({{124, 108}, {150, 120}, {160, 96 + m.wave() * 4}}), {9}, cream);
    // Uses the same wave as the end of the arm, so that it stays in the hand.
    d.ellipse({162, 88 + m.wave() * 4}, 14, 9, honey).flat();
}

// The ticket and the dentist are painted in fixed numbers that fit the sizes given here: the
// ticket ends at 316 by 140, which leaves a margin of 4 in 320 by 144. Change one and the other
// has to follow.
const Table<Motif> pictures{{"lagoon_bathroom", bathroom},
                            {"lagoon_bather", bather, 400, 208},
                            {"lagoon_bathingpenguin", bathing_penguin},

                            {"lagoon_curtain", curtain},
                            {"lagoon_theend", the_end},
                            {"lagoon_cinematicket", cinema_ticket, 320, 144},
                            {"lagoon_sharkjaw", shark_jaw},
                            {"lagoon_dentist", dentist, 256, 192}};

}  // namespace

}  // namespace art
