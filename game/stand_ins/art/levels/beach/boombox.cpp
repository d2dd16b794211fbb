/*
 * Paints a boombox, its cassette, its front with dancing level bars, the round openings as
 * speakers or as eyes, and the wreckage. boombox() builds its picture from handle, frame and
 * mouth, which place their shapes through the same room, so their numbers can be compared.
 * speaker() and eye() both begin with rim(), so one can take the other's place without the ring
 * changing. Movement comes from the Moment: beat turns the reels and picks the bars, wave swells
 * the cones.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// On the way in it plays. In the escape it has eyes where its speakers were, and sings itself.
namespace art::half {

namespace {

constexpr Color shell = rgb(70, 74, 120), chrome = rgb(214, 216, 232), dusk = rgb(150, 96, 160),
                front_color = mix(rgb(96, 92, 150), dusk, 0.45), tape_color = rgb(250, 206, 92);
constexpr InRoom room{34, 22};

void frame(Drawing& d) {
    d.part();
    footing(d, room({{34, 36}, {43, 36}, {43, 39}, {36, 39}, {36, 63}, {34, 63}}), shell, 6).depth(8);
    d.part();
    footing(d, room({{53, 36}, {68, 36}, {68, 39}, {62, 39}, {62, 63}, {60, 63}, {60, 39}, {53, 39}}), shell,
            6)
        .depth(8);
    d.part();
    footing(d, room({{107, 36}, {154, 36}, {154, 58}, {152, 58}, {152, 39}, {107, 39}}), shell, 6).depth(8);
    d.part();
    room.box(d, 126, 33, 129, 36.6, tape_color, 8).depth(6);
    d.line_to(room(127.5, 33.5), room(127.5, 35), 3, ink).detail();
    d.part();
    room.box(d, 145, 61, 148, 64.6, chrome, 10).depth(8);
}

void handle(Drawing& d) {
    d.part();
    d.stroke(room(std::vector<Point>{{40, 37}, {40, 26}, {43, 25}, {145, 25}, {148, 26}, {148, 37}}),
             {11, 13, 16, 16, 13, 11}, chrome)
        .depth(8);
    d.part();
    for (double x = 60; x < 130; x += 3) d.line_to(room(x, 24.3), room(x, 25.7), 2.4, slate).detail();
}

// The cassette is its mouth.
void mouth(Drawing& d) {
    d.part();
    room.box(d, 72, 46, 114, 54, rgb(150, 40, 70), 16).depth(10);
    // Teeth stand 4 apart and are 3.8 wide, so the last, at 109, ends at 112.8, just inside the
    // mouth's edge at 114. The rows end at 49 and 51.4 and leave 2.4 open between them.
    for (double x = 73; x < 113; x += 4) {
        d.part();
        d.polygon(room({{x, 46.2}, {x + 3.8, 46.2}, {x + 3.4, 49}, {x + 0.4, 49}}), cream, 5).depth(4);
        d.polygon(room({{x, 53.8}, {x + 3.8, 53.8}, {x + 3.4, 51.4}, {x + 0.4, 51.4}}), cream, 5).depth(4);
    }
}

void boombox(Drawing& d, const Moment&) {
    d.line_to(room(146, 33.6), room(168, 33.6), 4, chrome).depth(2);  // the antenna
    d.circle(room(168.6, 33.6), 9, chrome).depth(4);
    // The handle's feet reach down to 37 and the frame begins at 36, so the frame comes second to
    // cover them.
    handle(d);
    frame(d);
    mouth(d);
}

void cassette(Drawing& d, const Moment& m) {
    d.part();
    d.box(0, 0, m.width, m.height, tape_color, 12).depth(10);
    d.box(60, 10, m.width - 60, 40, cream, 4).detail();
    paint_text(d, "PARTY MIX 4", {150, 14}, 22, brick);
    for (const double x : {m.width * 0.3, m.width * 0.7}) {
        d.part();
        d.circle({x, 82}, 32, cream).depth(5);
        // Three spokes stand 120 degrees apart. While beat goes from 0 to 1 they turn by 120, so
        // each ends where the next one began and the turn can repeat without a jump.
        for (int k = 0; k < 3; ++k)
            d.line_to({x, 82}, Point{x, 82} + towards(k * 120 + m.beat * 120) * 26, 4, ink).detail();
        d.circle({x, 82}, 9, ink).detail();
    }
}

void front(Drawing& d, const Moment& m) {
    d.part();
    // It is 30 taller than the picture, so the lower edge and its corners fall outside.
    d.box(0, 0, m.width, m.height + 30, front_color, 12).depth(10);
    // A column's height hangs on its index and the frame number, so it holds for one frame and
    // then jumps. The condition runs again for each block and counts on scatter giving the same
    // answer for the same arguments.
    for (int i = 0; i < 9; ++i)
        for (int k = 0; k < 3 + int(7 * scatter(i, int(m.beat * m.frames))); ++k) {
            const double x = m.width * 0.33 + i * 74, y = m.height - 30 - k * 17;
            // Blocks 0 to 4 are mint, 5 and 6 honey, and from 7 on rose; mixing with front_color
            // then dulls all three.
            d.box(x, y, x + 60, y + 12,
                  mix(k > 6   ? rose
                      : k > 4 ? honey
                              : mint,
                      front_color, 0.45),
                  3)
                .detail();
        }
}

void rim(Drawing& d, const Moment& m) {
    d.part();
    d.circle({m.width / 2, m.height / 2}, m.width / 2 - 3, mix(chrome, dusk, 0.45)).depth(8);
}

void speaker(Drawing& d, const Moment& m) {
    rim(d, m);
    const Point middle{m.width / 2, m.height / 2};
    // One wave moves all three cones, so they swell together. At a width of 210 they rest at
    // radius 85, 70 and 30, inside the rim's 102.
    d.circle(middle, m.width / 2 - 20 + 5 * m.wave(), mix(slate, dusk, 0.4)).flat();
    d.circle(middle, m.width / 3 + 7 * m.wave(), mix(night, dusk, 0.35)).flat();
    d.circle(middle, m.width / 7 + 6 * m.wave(), mix(steel, dusk, 0.4)).flat();
}

void eye(Drawing& d, const Moment& m) {
    rim(d, m);
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, m.width / 2 - 20, mix(cream, dusk, 0.2)).flat();
    // The offsets are fixed while the radii follow the width. At 210 the pupil, of radius 35, sits
    // about 35 off the middle and stays inside the white of 85.
    d.circle(middle + Point{-34, 10}, m.width / 6, mix(ink, dusk, 0.2)).detail();
    d.circle(middle + Point{-50, -8}, m.width / 22, cream).detail();
}

void piece(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, shell, 2).depth(7);
    for (double y = 12; y < m.height; y += 16) d.line_to({12, y}, {m.width - 12, y}, 3, ink).detail();
}

// It has eaten its tape, and somebody has tried to wind it up. One runs over the heap and below the pencil.
void tape_salad(Drawing& d, const Moment&) {
    constexpr InRoom beach{172, 32};
    constexpr Color tape = rgb(110, 70, 62);
    d.part();
    const Shape& heap =
        footing(d, beach({{174, 46}, {192, 46}, {200, 50}, {200, 51}, {174, 51}}), tape, 4).depth(8);
    for (int i = 0; i < 16; ++i) {
        // The second argument of scatter picks another value for the same i, so x, y and the shade
        // do not move in step.
        const double x = 174 + 25 * scatter(i), y = 47 + 3 * scatter(i, 2);
        d.stroke(curve({beach(x - 3, y + 1), beach(x - 1, y - 1.4), beach(x + 1.6, y + 0.8),
                        beach(x + 4, y - 0.6)}),
                 {2.4}, lit(tape, 0.2 + 0.3 * scatter(i, 5)))
            .detail()
            .on(heap);
    }
    d.part();
    const Shape& pencil = beach.box(d, 181, 34, 184, 44, tape_color, 3).depth(9);
    d.line_to(beach(182.4, 34.6), beach(182.4, 43.6), 2.4, shaded(tape_color, 0.25)).detail().on(pencil);
    d.part();
    beach.box(d, 181, 43.8, 184, 45, cream, 2).depth(4);  // nobody has sharpened it
    beach.box(d, 182.2, 44.3, 182.8, 45, ink, 1).detail();
    d.part();
    beach.box(d, 181, 32.4, 184, 34.4, rgb(236, 120, 140), 8).depth(5);
    d.part();
    beach.box(d, 185.4, 37, 196.4, 42, cream, 6).depth(5);
    paint_text(d, "BE KIND,", beach(186.2, 37.6), 22, brick);
    paint_text(d, "REWIND", beach(186.2, 39.8), 22, brick);
}

const Table<Motif> pictures{{"beach_tapesalad", tape_salad},   {"beach_boombox", boombox},
                            {"beach_boomboxtape", cassette},   {"beach_boomboxfront", front},
                            {"beach_boomboxspeaker", speaker}, {"beach_boomboxeye", eye},
                            {"beach_boomboxpiece", piece}};

}  // namespace

}  // namespace art::half
