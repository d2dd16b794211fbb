/*
 * Draws a stage trick as separate pictures: the open box with the lady and the saw, her face, the
 * front that closes the box, a gloved hand with a wand, and a line of speech. The open box and its
 * front are set out in the same room coordinates, so their edges have to agree. On frame 0 the
 * front hides the inside; on later frames it gives way to two crouching helpers. The face and the
 * hand use plain picture coordinates instead.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three wizards rehearse with a lady and a saw. One runs over the trick on the way in, and through it on the
// way home.
namespace art {

namespace {

using half::InRoom;

constexpr Color hair = rgb(226, 132, 62), box_blue = rgb(66, 66, 134), gilt = rgb(238, 192, 84),
                lining = rgb(122, 46, 70), blade = rgb(196, 206, 216), nails = rgb(210, 60, 88),
                sleeve = rgb(46, 40, 62), drape = rgb(150, 52, 74);
// Shared by the box, the feet, the helpers and the front. Changing it shifts them together, so
// they keep fitting each other.
constexpr InRoom in{28, 26};

// Walks once round the middle in ten steps of 36 degrees, taking the full size on even steps and
// 0.42 of it on odd ones. A size of 10 gives five tips at 10 and five notches at 4.2.
void star(Drawing& d, Point middle, double size, const Shape& on) {
    std::vector<Point> corners;
    for (int i = 0; i < 10; ++i)
        corners.push_back(middle + towards(180 + i * 36) * (i % 2 ? size * 0.42 : size));
    d.polygon(corners, gilt).detail().on(on);
}

void foot(Drawing& d, double left) {
    d.part();
    in.box(d, left, 35.6, left + 3.9, 43, skin, 20).depth(8);
    // The toes shrink as they go along the foot, with radii of 9.5, 8.7, 7.9 and 7.1, and the last
    // sits at left + 3.36, still within the foot's width of 3.9.
    for (int toe = 0; toe < 4; ++toe) {
        const Point at = in(left + 0.6 + toe * 0.92, 35.3 + toe * 0.12);
        d.circle(at, 9.5 - toe * 0.8, skin).depth(3);
        d.circle(at - Point{0, 4}, 4, nails).detail();
    }
    d.stroke(curve({in(left + 1, 40.6), in(left + 2, 41.4), in(left + 3, 40.6)}), {2}, shaded(skin, 0.3))
        .detail();
}

void lady(Drawing& d, const Moment&) {
    const Shape& locks = footing(d, in({{32, 46}, {50, 37}, {50.4, 37}, {50.4, 46}}), hair, 3).depth(10);
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({in(32 + i * 2.2, 46), in(39 + i * 1.6, 43 - i * 0.2), in(47, 39 + i * 0.5)}), {2},
                 shaded(hair, 0.25))
            .detail()
            .on(locks);
    d.part();
    // Left blank here, because the eyes and mouth come from lady_face, which changes with the
    // frame while this picture does not.
    d.ellipse(in(46.6, 42.4), 50, 47, skin).depth(9);
    d.part();
    in.box(d, 50, 34, 98, 46, lining, 0).flat();
    in.box(d, 114, 34, 150, 46, lining, 0).flat();
    in.box(d, 148, 42, 158, 46, shaded(lining, 0.3), 0).flat();
    d.part();
    in.box(d, 50, 34, 52, 46, box_blue, 3);
    in.box(d, 50, 34, 98, 36, box_blue, 4).depth(6);
    in.box(d, 114, 34, 150, 36, box_blue, 4).depth(6);
    in.box(d, 138, 42, 150, 43, box_blue, 2);
    foot(d, 150);
    // The first foot ends at 153.9, so this start leaves a gap of 0.2 between the two.
    foot(d, 154.1);
    d.part();
    // The straight back comes first, then the teeth from the bottom up, each a tip at 103.4 and a
    // notch at 104. The last notch, at 33.6, leads back to the first corner at 33. The blade
    // stands in the gap between the halves of the box, which runs from 98 to 114.
    std::vector<Point> saw{{104, 33}, {107, 33}, {107, 45}};
    for (int i = 0; i < 10; ++i) {
        saw.push_back({103.4, 45 - i * 1.2});
        saw.push_back({104, 44.4 - i * 1.2});
    }
    footing(d, in(saw), blade, 1).depth(6);
    in.box(d, 104.4, 33, 107, 35.4, rgb(150, 92, 56), 8).depth(5);
    d.part();  // under which of them is the ball?
    footing(d, in({{126.1, 31}, {129.9, 31}, {130.4, 34}, {125.6, 34}}), red, 4).depth(6);
    d.line_to(in(126, 33.4), in(130, 33.4), 2, gilt).detail();
}

void lady_face(Drawing& d, const Moment& m) {
    // Frames 0 and 1 of each twelve are a blink: the eyes flatten from 11 to 2 and lose their
    // pupils. The mouth is the same either way.
    const bool smiles = m.frame % 12 > 1;
    for (const double x : {30.0, 64.0}) {
        d.ellipse({x, 38}, 9, smiles ? 11 : 2, cream).flat();
        if (smiles) d.circle({x + 3 * m.wave(), 38}, 5, sea).detail();
        d.line_to({x - 10, 22}, {x + 10, 20}, 2.5, rust).detail();
    }
    d.part();
    d.stroke(curve({{32, 64}, {47, 72}, {64, 62}}), {5}, nails).flat();
}

// Whoever lends the feet. He has been crouching there since noon.
void helper(Drawing& d, const Moment& m, double left, double right) {
    const double blink = m.frame == 2 ? 2 : 9;
    d.part();
    in.box(d, left, 43, right, 46, leaf, 16).depth(8);
    d.part();
    const Point head = in((left + right) / 2, 44.4);
    d.circle(head, 22, skin).depth(4);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(head + Point{side * 9, -3}, 6, blink * 0.7, cream).flat();
        d.circle(head + Point{side * 9 + 2, -3}, 2, ink).detail();
    }
    d.ellipse(head + Point{0, 9}, 5, 3, brick).detail();
    d.line_to(head + Point{0, 20}, head + Point{0, 5}, 2.6, shaded(skin, 0.25)).detail();
}

// The front of the box, until the pillar breaks
void front(Drawing& d, const Moment& m) {
    // The bubbles end beside the helpers' heads by fixed numbers, so a helper who is moved needs
    // his bubble moved too.
    if (m.frame > 0) {
        helper(d, m, 74, 77);
        helper(d, m, 126, 130);
        paint_speech(d, "SHH!", in(80, 38), 24, in(77, 43.6));
        paint_speech(d, "DON'T TELL!", in(116, 37), 24, in(126.6, 43));
        return;
    }
    // These are the same edges as the two halves in lady, and must be changed together with them.
    const double sides[][2] = {{50, 98}, {114, 150}};
    const char* const words[] = {"ABRA", "CADABRA"};
    for (int i = 0; i < 2; ++i) {
        d.part();
        const auto [left, right] = sides[i];
        const Shape& panel = in.box(d, left, 34, right, 46, box_blue, 5).depth(10);
        in.box(d, left, 35.6, right, 36.2, gilt, 0).detail().on(panel);
        in.box(d, left, 44.8, right, 45.4, gilt, 0).detail().on(panel);
        // Nine stars run from 2.4 inside one edge to 2.4 inside the other, 5.4 apart on the long
        // half and 3.9 on the short one. They alternate between a low and a high row, leaving the
        // middle for the word.
        for (int s = 0; s < 9; ++s)
            star(d, in(left + 2.4 + s * (right - left - 4.8) / 8, s % 2 ? 37.6 : 43.6), 10, panel);
        const double size = i ? 62 : 74;
        // Raising the point by half the letter size puts the middle of the word, not its top, at
        // 40.6. The longer word gets smaller letters because its half is narrower, 36 against 48.
        paint_centred(d, words[i], in((left + right) / 2, 40.6) - Point{0, size / 2}, size, cream);
    }
    d.part();
    // Wide enough to cover both feet, which reach from 150 to 158.
    const Shape& cloth = in.box(d, 149.6, 41.8, 158.2, 46, drape, 4).depth(6);
    for (double x = 151; x < 158; x += 1.6)
        d.line_to(in(x, 42), in(x, 46), 2, shaded(drape, 0.25)).detail().on(cloth);
}

void sleeve_and_glove(Drawing& d, const Moment&) {
    d.polygon({{70, 0}, {170, 0}, {150, 300}, {62, 300}}, sleeve, 4).depth(16);
    d.part();
    d.box(54, 290, 156, 326, cream, 8).depth(6);
    d.part();
    d.line_to({4, 372}, {220, 372}, 9, ink);  // the wand
    for (const double x : {10.0, 214.0}) d.line_to({x - 6, 372}, {x + 6, 372}, 9.5, cream).flat();
    d.part();
    // Drawn after the wand, so that the fist closes over it and only the ends stick out. The three
    // lines below divide the fist into four fingers.
    d.box(64, 322, 160, 416, cream, 22).depth(10);
    for (const double y : {346.0, 369.0, 392.0}) d.line_to({72, y}, {124, y}, 2, smoke).detail();
}

void is_it_over(Drawing& d, const Moment&) { paint_speech(d, "IS IT OVER YET?", {12, 12}, 28, {60, 116}); }

const Table<Motif> pictures{{"mansion_sawnlady", lady},
                            {"mansion_sawnface", lady_face},
                            {"mansion_sawnfront", front},
                            {"mansion_wizardhand", sleeve_and_glove},
                            {"mansion_isitover", is_it_over}};

}  // namespace

}  // namespace art
