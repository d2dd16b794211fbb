// What thumbs press: each button shows what it does.

#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr std::array skins{smoke, sky, honey, leaf, rose, orchid, orange, steel};

// Frames come in pairs, one pair to a skin, and the low bit tells whether the button is down:
// frame 5 is honey (5 / 2 = 2) and held. After frame 15 the skins start again.
Color skin_of(const Moment& m) { return skins[std::size_t(m.frame / 2) % skins.size()]; }
bool held(const Moment& m) { return m.frame % 2 == 1; }

// A key that sinks in when it is held; returns the middle of its top
Point key(Drawing& d, const Moment& m) {
    // The dark base stays put while the top slides 6 pixels down over it, so the rim below shrinks
    // from 10 pixels to 4.
    const double sunk = held(m) ? 6 : 0;
    d.box(5, 12, m.width - 5, m.height - 5, shaded(skin_of(m), 0.55), 16).flat();
    d.part();
    d.box(5, 5 + sunk, m.width - 5, m.height - 15 + sunk, held(m) ? lit(skin_of(m)) : skin_of(m), 16);
    // Carries the same shift, so whatever a caller draws around this point sinks along with the
    // key.
    return {m.width / 2, (m.height - 10) / 2 + sunk};
}

void jump(Drawing& d, const Moment& m) {  // up and away
    const Point at = key(d, m);
    d.polygon({at + Point{-20, 0}, at + Point{0, -24}, at + Point{20, 0}, at + Point{8, 0}, at + Point{8, 20},
               at + Point{-8, 20}, at + Point{-8, 0}},
              cream, 2);
}

void grab(Drawing& d, const Moment& m) {  // a hand that closes
    const Point at = key(d, m);
    const double open = held(m) ? 0 : 6;
    // Roots stand 8 apart and tips 10, which fans the fingers out; a held key shortens them by 6.
    for (int i = 0; i < 4; ++i)
        d.line_to(at + Point{-12.0 + i * 8, 2}, at + Point{-15.0 + i * 10, -14 - open}, 8, cream);
    d.line_to(at + Point{-12, 10}, at + Point{-24, 0 - open}, 8, cream);
    // The palm comes last to cover the finger roots.
    d.box(at.x - 16, at.y - 4, at.x + 16, at.y + 20, cream, 8);
}

void taunt(Drawing& d, const Moment& m) {  // a face that asks for it
    const Point at = key(d, m);
    d.circle(at, 22, lemon);
    for (const double side : {-1.0, 1.0}) d.circle(at + Point{side * 8, -6}, 3.4, ink).detail();
    d.polygon({at + Point{-12, 4}, at + Point{12, 4}, at + Point{6, 13}, at + Point{-6, 13}}, ink, 3)
        .detail();
    d.box(at.x - 4, at.y + 7, at.x + 6, at.y + 20, red, 5).flat();
}

void dash(Drawing& d, const Moment& m) {  // a shoe in a hurry
    const Point at = key(d, m);
    for (int i = 0; i < 3; ++i)
        d.line_to(at + Point{-26, -10.0 + i * 10}, at + Point{-12.0 + i * 2, -10.0 + i * 10}, 4, cream);
    d.polygon({at + Point{-8, -16}, at + Point{8, -16}, at + Point{10, 0}, at + Point{26, 6},
               at + Point{26, 16}, at + Point{-8, 16}},
              red, 3);
    d.box(at.x - 9, at.y + 13, at.x + 27, at.y + 19, cream, 3).flat();
}

void stick_base(Drawing& d, const Moment& m) {
    // Does without key(): this plate is round and has no held pose, and just its shade follows the
    // frame.
    const Point at{m.width / 2, m.height / 2};
    d.circle(at, m.width / 2 - 5, shaded(skin_of(m), 0.5));
    for (const double way : {0.0, 90.0, 180.0, 270.0}) {
        // Each arrow is 20 long and 28 wide at its back, and its tip keeps 11 pixels inside the
        // rim.
        const Point tip = at + towards(way) * (m.width / 2 - 16),
                    back = at + towards(way) * (m.width / 2 - 36);
        d.polygon({tip, back + towards(way + 90) * 14, back - towards(way + 90) * 14}, cream).detail();
    }
}

void knob(Drawing& d, const Moment& m) {
    const double radius = m.width / 2 - 6;
    d.circle({m.width / 2, m.height / 2}, radius, held(m) ? lit(skin_of(m)) : skin_of(m)).depth(8);
}

void pause(Drawing& d, const Moment& m) {
    const Point at = key(d, m);
    for (const double side : {-1.0, 1.0})
        d.box(at.x + side * 10 - 6, at.y - 18, at.x + side * 10 + 6, at.y + 18, cream, 4);
}

// at is a copy that serves as the pen: a letter moves it by what paint_letter returns plus a gap
// of 0.16 of the height, a space by half the height. At height 24 that is 3.84 and 12. thick is a
// share of the height too.
void write(Drawing& d, std::string_view words, Point at, double height, Color color, double thick = 0.2) {
    for (const char letter : words) {
        if (letter == ' ')
            at.x += height / 2;
        else
            at.x += paint_letter(d, letter, at, height, height * thick, color) + height * 0.16;
    }
}

const Table<Motif> pictures{
    {"spr_z_button", jump},
    {"spr_x_button", grab},
    {"spr_c_button", taunt},
    {"spr_S_button", dash},
    {"spr_joybase", stick_base},
    {"spr_joystick", knob},
    {"spr_esc_button", pause},
    {"spr_vexatextunbroken",
     [](Drawing& d, const Moment& m) {  // on a board, with space for the number: a menu may lie below
         d.box(4, 4, m.width - 4, m.height - 4, cocoa, 12);
         write(d, "DRAG THEM WHERE YOU LIKE", {20, 24}, 24, cream, 0.12);
     }},
    {"spr_vexafont",
     [](Drawing& d, const Moment& m) {
         // Counts down: frame 0 shows 5 and frame 4 shows 1. Frame 5 would give an empty view, and
         // beyond that substr throws.
         write(d, std::string_view("54321").substr(std::size_t(m.frame), 1), {10, 8}, 56, lemon, 0.14);
     }},
};

}  // namespace

}  // namespace art
