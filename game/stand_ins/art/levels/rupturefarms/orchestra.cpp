// A symphony for a keyboard, three players and a drum

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color hide = rgb(250, 240, 230), lacquer = rgb(48, 38, 62);

// A key to run on, with its half of the black ones beside it. The second octave is pressed, and shines.
void key(Drawing& d, const Moment& m) {
    // The frame carries two things: the remainder by seven is the note, and frames from 7 on are
    // the pressed octave. Frame 9 gives note 2, pressed, so its cap runs from y 8 to 60 in mint,
    // where frame 2 has it from 0 to 52 in cream. The note stays below seven, and shine needs one
    // colour for each.
    constexpr int octave = 7;
    constexpr std::array shine{rose, lemon, mint, sky, orchid, honey, ice};
    const int note = m.frame % octave;
    const bool pressed = m.frame >= octave;
    d.box(0, 0, 64, 64, lacquer).detail();
    d.box(1, pressed ? 8 : 0, 63, pressed ? 60 : 52, pressed ? shine[note] : cream, 4).depth(4);
    d.part();
    // Half a black key, 18 wide, stands at either edge, and its other half belongs to the next
    // tile. So the gaps must agree in pairs: note 2 has none on its right and note 3 none on its
    // left, and likewise 6 and 0, where the octave starts again.
    if (note != 0 && note != 3) d.box(0, 0, 18, 30, ink).detail();
    if (note != 2 && note != 6) d.box(46, 0, 64, 30, ink).detail();
}

// He wants it louder each time, but for once. He hasn't heard a note of it.
void conductor(Drawing& d, const Moment& m) {
    // The frame picks the words, so there are four frames, 0 to 3. Frame 2 is the quiet one and
    // frame 3 the deaf one, and the tests below count on that order.
    constexpr std::array says{"LOUD!", "LOUDER!", "SHHH!", "PARDON?"};
    constexpr Point head{220, 140};
    const bool quiet = m.frame == 2;
    d.part();
    d.blob({{130, 300}, {150, 220}, {220, 196}, {290, 220}, {310, 300}}, lacquer).depth(10);
    d.polygon({{196, 204}, {244, 204}, {220, 262}}, cream, 3).flat();
    d.part();
    // Nine tufts from 100 to 260 degrees, 20 apart. They come before the head, which covers their
    // inner ends.
    for (int i = 0; i < 9; ++i)
        d.circle(head + towards(100 + i * 20) * (56 + 10 * scatter(i)), 28, hide).depth(5);
    d.part();
    d.ellipse(head, 52, 56, tan).depth(9);
    for (const double side : {-1.0, 1.0})
        d.line_to(head + Point{side * 34, -26}, head + Point{side * 8, quiet ? -26.0 : -14.0}, 5, hide)
            .detail();
    paint_eyes(d, head + Point{0, -4}, 19, 12, {-0.8, 0.5});
    d.ellipse(head + Point{0, 18}, 17, 11, rose).depth(3);
    d.ellipse(head + Point{0, 38}, quiet ? 5 : 16, quiet ? 5 : 9, ink).detail();
    d.part();
    // At PARDON? an ear trumpet takes the place of the baton. Otherwise the tip of the baton is up
    // at y 160, or down at 236 when he wants quiet.
    if (m.frame == 3)
        d.polygon({head + Point{-50, 0}, head + Point{-132, -34}, head + Point{-132, 38}}, honey, 6).depth(6);
    else
        d.line_to({120, 250}, {60, quiet ? 236.0 : 160.0}, 4, cream);
    paint_speech(d, says[std::size_t(m.frame)], {8, 8}, 30, head + Point{-30, -50});
}

// A way leads on through it.
void drum(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // Everything is a share of this radius, so the drum fits whatever width it is given. At a
    // width of 100 the radius is 48, the skin ends at 38.4, and the studs sit at 43.2 with a
    // radius of 3.36, which keeps them between skin and edge.
    const double radius = m.width / 2 - 2;
    d.circle(middle, radius, brick).depth(radius * 0.14);
    d.circle(middle, radius * 0.8, cream).flat();
    d.circle(middle, radius * 0.3, mix(cream, honey, 0.6)).detail();
    for (int i = 0; i < 8; ++i)
        d.circle(middle + towards(i * 45 + 22) * (radius * 0.9), radius * 0.07, honey).detail();
}

void kettledrum(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.blob({{4, 8}, {w - 4, 8}, {w * 0.86, h * 0.62}, {w / 2, h - 10}, {w * 0.14, h * 0.62}}, honey).depth(8);
    for (const double x : {w * 0.25, w * 0.75}) d.line_to({x, h - 16}, {x, h - 3}, 4, lacquer);
    d.part();
    // The skin comes last and reaches down to y 14, over the top of the bowl at 8, so that no gap
    // shows between them.
    d.box(1, 2, w - 1, 14, cream, 6).depth(3);
}

// Behind each drum, until somebody has hit it
void noise(Drawing& d, const Moment& m) {
    // Frame 0 is the drum's noise, and any other frame the cry, which stands 36 lower.
    paint_centred(d, m.frame ? "WAH!" : "BOOM!", {m.width / 2, m.frame ? 84.0 : 48.0}, 30,
                  m.frame ? cream : lemon);
}

void sleeper(Drawing& d, const Moment& m) {
    // One breath moves head, closed eyes and the two upper points of the blanket together. The
    // blanket's other corners stay where they are, so it swells instead of floating off the bed.
    const double breath = 3 * m.wave();
    d.box(2, 52, 190, 94, cream, 8).depth(6);
    d.part();
    d.circle({44, 44 - breath}, 26, hide).depth(5);
    for (const double x : {34.0, 52.0}) paint_bend(d, {x, 42 - breath}, 6, 4, 2.4);
    d.part();
    d.blob({{60, 62}, {90, 40 - breath}, {150, 42 - breath}, {186, 64}, {186, 92}, {60, 92}}, grape).depth(7);
    paint_snore(d, m, {70, 30}, 3, 8);
}

// In his bed, as soon as somebody has hit the drum in front of it
void woken_up(Drawing& d, const Moment& m) {
    // Frame 0 leaves the picture empty, since nobody has woken up yet.
    if (!m.frame) return;
    constexpr Point head{92, 104};
    paint_speech(d, "I WAS ASLEEP!", {4, 4}, 26, {236, 60});
    d.part();
    // What follows is moved 160 to the right, but the speech above was painted before and is not.
    // Its tail at x 236 therefore has to aim at a head that ends up at 92 + 160 = 252.
    d.place = Placement{}.at({160, 0});
    d.box(16, 148, 208, 190, cream, 8).depth(6);
    d.part();
    d.blob({{50, 188}, {56, 136}, {92, 124}, {128, 136}, {134, 188}}, grape).depth(8);
    d.part();
    d.circle(head, 44, hide).depth(8);
    paint_eyes(d, head + Point{0, -8}, 18, 13, {-0.6, 0.3});
    d.ellipse(head + Point{0, 22}, 15, 13, ink).flat();
    d.part();
    d.polygon({head + Point{-40, -26}, head + Point{0, -58}, head + Point{82, -34}, head + Point{40, -26}},
              grape, 5)
        .depth(5);
    d.circle(head + Point{84, -30}, 9, cream).flat();
    d.part();
    // The blanket is drawn last, to lie over the bed and his lap.
    d.blob({{94, 160}, {124, 146}, {168, 146}, {202, 160}, {202, 190}, {94, 190}}, grape).depth(7);
}

const Table<Motif> pictures{{"pianokey", key},
                            {"rupture_conductor", conductor},
                            {"rupture_drum", drum},
                            {"rupture_kettledrum", kettledrum},
                            {"rupture_wokenup", woken_up},
                            {"rupture_noise", noise},
                            {"rupture_sleeper", sleeper}};

}  // namespace

}  // namespace art
