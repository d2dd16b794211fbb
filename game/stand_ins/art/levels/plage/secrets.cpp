/*
 * Draws the pictures for the secrets of a level and lists them by name in the table at the end. A
 * painter gets a Drawing and a Moment, adds shapes from back to front, and reads the wave, beat,
 * progress or frame of the Moment for whatever moves or changes. The court and the spectator share
 * one helper for crabs, which moves the origin of the Drawing and puts it back. Otherwise the
 * painters do not depend on each other, and none keeps anything from one call to the next.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What hides in the cove: fish to bounce on, a periscope to shoot out of, and a tennis court
namespace art {

namespace {

constexpr Color brass = rgb(222, 170, 84), clay = rgb(206, 108, 72), shell = rgb(224, 84, 70);

// The same fish in two moods: when the Moment says pin, he looks aside, lowers his brows, smiles
// and has a pin beside him. Otherwise he looks up with a round mouth that opens and closes as he
// swells.
void puffer(Drawing& d, const Moment& m) {
    const double x = m.width / 2, puff = 2 * m.wave();
    for (const double side : {-1.0, 1.0}) {
        d.blob(
             {{x + side * 74, 70}, {x + side * 92, 58 + 6 * m.wave(2)}, {x + side * 92, 84 + 6 * m.wave(2)}},
             orange)
            .depth(4);
        d.part();
    }
    // Nine bumps at steps of 22.5 degrees make exactly half a turn, from 180 to 360. They use the
    // same two radii as the body, puff included, so they stay on its edge while it swells.
    for (int bump = 0; bump < 9; ++bump)
        d.circle(Point{x, 84} + Point{towards(180 + bump * 22.5).x * (80 + puff),
                                      towards(180 + bump * 22.5).y * (62 + puff)},
                 7, honey)
            .flat();
    const Shape& body = d.ellipse({x, 84}, 80 + puff, 62 + puff, honey).depth(12);
    // The belly reaches down to y = 172 while the body ends near 146, so it needs to be laid on
    // the body and not just drawn over it.
    d.ellipse({x, 128}, 70, 44, cream).detail().on(body);
    for (const double spot : {-44.0, -16.0, 14.0, 40.0})
        d.circle({x + spot, 36 + std::abs(spot) * 0.3}, 6, orange).detail().on(body);
    d.part();
    const bool sly = m.says("pin");
    for (const double side : {-1.0, 1.0}) {
        d.circle({x + side * 32, 66}, 17, cream).depth(3);
        d.circle({x + side * 32 + (sly ? 6.0 : 0.0), 62 + (sly ? 4.0 : -4.0)}, 7, ink).detail();
        if (sly) d.line_to({x + side * 50, 48}, {x + side * 16, 54}, 4, orange).flat();
        d.circle({x + side * 54, 90}, 9, rose).detail();
    }
    if (sly)
        paint_bend(d, {x, 98}, 16, 9, 3);
    else
        d.ellipse({x, 100}, 9, 11 + puff, brick).flat();
    d.part();
    if (!sly) return;
    d.line_to({x + 84, 76}, {x + 84, 22}, 2, steel);
    d.circle({x + 84, 20}, 8, red).flat();
}

// She has counted them. At half her size; the way out is in her mouth.
void puffer_mother(Drawing& d, const Moment& m) {
    const Point middle{268, 136};
    const double puff = 4 * m.wave();
    // Eighteen spikes, 20 degrees apart, close the circle. The tips move with the puff but the
    // bases do not: they sit at 128 by 112, which is what the body measures when puff is -4, so
    // even then no gap opens below a spike.
    for (int spike = 0; spike < 18; ++spike) {
        const Point out = towards(spike * 20);
        // The two outer points are the direction turned by a quarter and taken 9 to either side,
        // which gives the spike its width.
        d.polygon({middle + Point{out.x * 128 - out.y * 9, out.y * 112 + out.x * 9},
                   middle + Point{out.x * (150 + puff), out.y * (132 + puff)},
                   middle + Point{out.x * 128 + out.y * 9, out.y * 112 - out.x * 9}},
                  honey, 2)
            .depth(3);
    }
    d.part();
    const Shape& body = d.ellipse(middle, 132 + puff, 116 + puff, orange).depth(16);
    d.ellipse(middle + Point{0, 84}, 112, 70, cream).detail().on(body);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * 52, -46};
        d.circle(eye, 25, cream).depth(3);
        // The offset is not mirrored, so both pupils look the same way. The brows below are
        // mirrored, with their inner ends lower.
        d.circle(eye + Point{-9, 7}, 9, ink).detail();
        d.line_to(eye + Point{side * 28, -30}, eye + Point{side * -22, -14}, 7, brick).flat();
    }
    d.part();
    d.ellipse(middle + Point{0, 52}, 62, 54, brick).depth(5);
    d.part();
    paint_speech(d, "MY BABIES!", {4, 52}, 18, {150, 150});
}

// At half its size, from the cell 19,4 of its room
void periscope(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{19, 4};
    // A length of pipe in room cells, with a rivet every 2.5 cells. They start one cell below the
    // top and stop half a cell before the end: from 7 to 18 that gives rivets at 8, 10.5, 13 and
    // 15.5.
    const auto pipe = [&](double left, double top, double right, double bottom) {
        in.box(d, left, top, right, bottom, brass, 3).depth(6);
        for (double y = top + 1; y < bottom - 0.5; y += 2.5)
            d.circle(in((left + right) / 2, y), 3.4, shaded(brass, 0.4)).detail();
    };
    const bool both = m.says("both");  // it looks out to either side
    pipe(20, 7, 22, both ? 26 : 46);
    // The second piece leaves an opening from 26 to 32. It is six cells high, as is the one on the
    // right between the two collars, from 20 to 26.
    if (both) pipe(20, 32, 22, 46);
    pipe(30, 7, 32, 18);
    pipe(30, 28, 32, 46);
    d.part();
    in.box(d, 19.4, 4.6, 32.6, 7, shaded(brass, 0.15), 8)
        .depth(6);  // the lid, with a dent for each who was late
    for (const double x : {23.5, 26.0, 28.5})
        d.blob({in(x - 0.8, 7.1), in(x, 6), in(x + 0.8, 7.1)}, shaded(brass, 0.55)).detail();
    d.part();
    for (const double y : {18.0, 26.0}) {  // a collar around its eye
        in.box(d, 28, y, 34, y + 2, shaded(brass, 0.1), 4).depth(5);
        for (double x = 29; x < 34; x += 1.3) d.circle(in(x, y + 1), 3, shaded(brass, 0.45)).detail();
    }
    d.part();
    for (const double y : {12.0, 36.0}) {
        d.line_to(in(20.6, y), in(19.4, y + 2 + 0.3 * m.wave()), 4, bark);  // handles
        d.circle(in(19.4, y + 2 + 0.3 * m.wave()), 7, brick).flat();
    }
}

// Whoever looks at who it is knows which of his eyes he looks with.
void wanted(Drawing& d, const Moment& m) {
    d.box(2, 2, 158, 190, tan, 4).depth(5);
    paint_centred(d, "WANTED", {80, 14}, 24, bark);
    d.part();
    d.ellipse({80, 118}, 50, 48, skin).depth(8);
    d.part();
    d.blob({{22, 92}, {34, 62}, {80, 46}, {126, 62}, {138, 92}, {80, 78}}, ink).depth(5);
    d.line_to({34, 92}, {124, 124}, 4, ink).flat();
    d.ellipse({102, 114}, 18, 16, ink).flat();
    d.circle({60, 112}, 15, cream).flat();
    // The pupil goes from 52 to 68 as progress goes from 0 to 1. With its radius of 6 it covers 46
    // to 74 at most, inside the white, which spans 45 to 75.
    d.circle({52 + 16 * m.progress, 113}, 6, ink).detail();
    paint_bend(d, {80, 142}, 20, 10, 4);
    paint_centred(d, "ONE GOOD EYE", {80, 173}, 12, bark);
}

void eyepatch(Drawing& d, const Moment&) {
    d.box(0, 0, 384, 192, skin).flat();
    d.line_to({0, 20}, {384, 60}, 12, ink).flat();
    d.part();
    d.blob({{70, 34}, {200, 12}, {340, 44}, {322, 140}, {210, 184}, {92, 146}}, ink).depth(14);
}

// The first frame protests and any other frame gives the eye away, so the frame has to be chosen
// by what was hit.
void one_eyed(Drawing& d, const Moment& m) {
    paint_speech(d, m.frame == 0 ? "NOT THIS ONE!" : "MY GOOD EYE!", {34, 8}, 26, {4, 84});
}

// It looks out of the tube at who comes.
void spying_eye(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const Shape& ball = d.circle(middle, 84, lemon).depth(12);
    // At either end the pupil is 44 across and 26 down from the middle, about 51 away. With its
    // radius of 30 it just stays within the ball of 84.
    const Point pupil = middle + Point{-44 + 88 * m.progress, 26};
    d.circle(pupil, 30, ink).detail().on(ball);
    d.circle(pupil + Point{-10, -10}, 8, cream).detail();
}

void eyelid(Drawing& d, const Moment& m) {
    // Frame 0 is the open eye: nothing is drawn, and whatever lies below shows.
    if (m.frame == 0) return;
    const Point middle{m.width / 2, m.height / 2};
    // Centred as the eye is and 6 wider, so that it covers the whole ball when the two pictures
    // have the same middle. The value rises from 0.4 to 1 with the progress.
    const Shape& lid = d.circle(middle, 90, skin).see_through(0.4 + 0.6 * m.progress).depth(8);
    for (const double side : {-50.0, -25.0, 0.0, 25.0, 50.0})
        d.line_to(middle + Point{side, 30}, middle + Point{side * 1.3, 54}, 6, ink).detail().on(lid);
    paint_bend(d, middle + Point{0, 18}, 70, 20, 7);
}

// Drawn around its seat, which lies at the underside of the body. A look of -1 is to the left and
// 1 to the right. The pupils shift by 7 and the whites by 4, so at a full look a pupil of radius 3
// just touches the rim of its white of radius 6; a larger look would push it out.
void crab(Drawing& d, Point seat, double look, Color color) {
    const Placement before = d.place;
    d.place = d.place.at(seat);
    for (const double side : {-1.0, 1.0}) {
        d.line_to({side * 9, -20}, {side * 10 + look * 3, -36}, 2.4, color);
        d.circle({side * 10 + look * 4, -38}, 6, cream).flat();
        d.circle({side * 10 + look * 7, -38}, 3, ink).detail();
        d.stroke({{side * 18, -10}, {side * 28, -16}, {side * 26, -26}}, {3, 3, 6}, color).flat();
    }
    d.ellipse({0, -12}, 22, 13, color).depth(5);
    paint_bend(d, {0, -10}, 6, 3, 1.6);
    d.part();
    // Callers go on drawing in their own coordinates, so the move must not outlast the crab.
    d.place = before;
}

void court(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, look = m.wave();  // all heads follow the ball
    for (int row = 0; row < 2; ++row) {
        const double y = h - 126 + row * 62;
        for (int seat = 0; seat < 16; ++seat) {
            const double x = 60 + row * 40 + seat * (w - 120) / 15.5;
            // Seats within 90 of the chair stay empty, so that no crab sits behind its posts. The
            // chair below uses the same 0.55 of the width; the two must change together.
            if (std::abs(x - w * 0.55) < 90) continue;
            // Adding the row shifts the colours by one, so a crab never has the colour of the one
            // with the same seat number in the other row.
            crab(d, {x, y}, look, std::array{shell, orange, orchid, teal}[std::size_t(seat + row) % 4]);
        }
        // The bench comes after its crabs and before the next row, so it covers their undersides
        // and is itself covered by those in front.
        d.box(0, y, w, y + 14, shaded(clay, 0.3 - row * 0.1), 2).depth(4);
        d.part();
    }
    // The umpire's chair
    const double x = w * 0.55;
    for (const double side : {-1.0, 1.0}) d.line_to({x + side * 30, h - 130}, {x + side * 48, h}, 5, cream);
    for (double y = h - 104; y < h - 10; y += 28) d.line_to({x - 34, y}, {x + 34, y}, 3, cream);
    d.box(x - 42, h - 136, x + 42, h - 124, cream, 3).depth(3);
    d.part();
    crab(d, {x, h - 134}, look, shell);
    d.box(x - 15, h - 164, x + 15, h - 157, cream, 3).flat();
}

// In a cave, it has to be low.
void net(Drawing& d, const Moment& m) {
    for (double x = 10; x < m.width; x += 11) d.line_to({x, 26}, {x, 64}, 1.6, cream);
    for (double y = 34; y < 64; y += 9) d.line_to({8, y}, {56, y}, 1.6, cream);
    d.part();
    // The tape goes over the upper ends of the strings, which start at 26, and the posts go over
    // the ends of the tape.
    d.box(6, 18, 58, 28, cream, 3).depth(3);
    for (const double x : {6.0, 58.0}) d.line_to({x, 14}, {x, 64}, 5, bark);
}

// Sat behind the court. What was sent back has reached him.
void spectator(Drawing& d, const Moment& m) {
    const Point head{370, 152};
    const Placement before = d.place;
    // The crab is enlarged, so its seat is given in enlarged units: dividing by 5.2 brings it back
    // under the head's x, and 49 comes out near y = 255. The old placement returns before the
    // ball, which is in plain picture units.
    d.place = d.place.scaled(5.2, 5.2);
    crab(d, {head.x / 5.2, 49}, -0.6, shell);
    d.place = before;
    d.circle(head, 34, night).depth(8);
    d.circle(head + Point{-11, -12}, 7, steel).flat();
    d.part();
    for (int star = 0; star < 3; ++star) {
        // Three stars a third of a turn apart go round once per beat. The flat ellipse, 74 by 14,
        // makes the ring look tilted.
        const Point around = towards(star * 120 + m.beat * 360);
        d.circle(head + Point{around.x * 74, -48 + around.y * 14}, 9, lemon).depth(3);
    }
    d.part();
    paint_speech(d, "NICE SHOT.", {4, 24}, 22, {292, 200});
}

const Table<Motif> pictures{
    {"spr_plagepuffer", puffer}, {"spr_plagemother", puffer_mother}, {"spr_plageperiscope", periscope},
    {"spr_plagewanted", wanted}, {"spr_plagespyeye", spying_eye},    {"spr_plageeyelid", eyelid},
    {"spr_plagenet", net},       {"spr_plageeyepatch", eyepatch},    {"spr_plageoneeyed", one_eyed},
    {"spr_plagecourt", court},   {"spr_plagespectator", spectator}};

}  // namespace

}  // namespace art
