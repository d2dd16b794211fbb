#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What the city keeps to itself: a bank, a telephone, and three lifts
namespace art {

namespace {

void cash_desk(Drawing& d, const Moment&) {
    d.box(6, 96, 314, 254, cocoa, 8).depth(10);
    d.box(24, 132, 296, 142, honey, 3).flat();
    d.part();
    d.box(30, 8, 290, 74, night, 10).depth(5);
    paint_centred(d, "CASHIER", {160, 18}, 24, lemon);
    paint_centred(d, "HIT HIM FOR SERVICE", {160, 50}, 13, cream);
    d.part();
    for (double x : {40.0, 280.0}) d.line_to({x, 74}, {x, 98}, 4, slate);
}

void iou(Drawing& d, const Moment&) {
    d.place = Placement{}.at({10, 24}).turned(-5);
    d.box(0, 0, 230, 150, cream, 4).depth(6);
    paint_centred(d, "I O U", {115, 20}, 46, brick);
    paint_centred(d, "ONE TREASURE", {115, 86}, 18, ink);
    paint_centred(d, "THE MAYOR", {115, 116}, 13, slate);
    d.place = {};
}

void call_card(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 156, honey, 12).depth(8);
    paint_text(d, "TAXI?", {26, 26}, 34, ink);
    paint_text(d, "DIAL", {26, 92}, 34, ink);
    d.part();
    d.circle({244, 84}, 58, cream).depth(6);
    paint_centred(d, "7", {244, 48}, 72, brick);
}

void digit(Drawing& d, const Moment& m) {
    d.circle({44, 44}, 38, cream).depth(6);
    const char words[] = {static_cast<char>('0' + m.frame), 0};
    paint_centred(d, words, {44, 22}, 44, m.frame == 7 ? brick : ink);
}

void voice(Drawing& d, const Moment& m) {
    constexpr std::array says{"ZZZ", "NO.", "WHO?", "WRONG!", "MUM?", "BUSY", "SOLD", "", "NEIN", "SHHH"};
    paint_speech(d, says[static_cast<std::size_t>(m.frame)], {18, 20}, 17, {80, 120});
}

// Half its size
void receiver(Drawing& d, const Moment&) {
    d.outline = 4;
    d.stroke({{110, 110}, {300, 62}, {1300, 62}, {1490, 110}}, {46, 34, 34, 46}, red).depth(16);
    for (double x : {110.0, 1490.0}) {
        d.part();
        d.ellipse({x, 148}, 96, 52, red).depth(14);
        for (int i = -2; i < 3; ++i) d.circle({x + i * 26, 160}, 7, ink).detail();
    }
    d.part();
    paint_eyes(d, {800, 58}, 36, 24, {0, 1});
}

void liftman(Drawing& d, const Moment& m) {
    constexpr std::array says{"UP?", "DOWN!", "TIP?"};
    d.line_to({128, 0}, {128, 300}, 4, bark);
    d.part();
    d.box(78, 150, 178, 292, red, 26).depth(10);
    for (double y : {180.0, 214.0, 248.0}) d.circle({128, y}, 7, honey).flat();
    d.part();
    d.circle({128, 104}, 46, skin).depth(8);
    paint_eyes(d, {128, 98}, 17, 12, {0, m.frame == 1 ? 1.0 : -1.0});
    d.ellipse({128, 126}, 12, 5, ink).flat();
    d.part();
    d.box(90, 40, 166, 74, red, 5).depth(4);
    d.box(88, 66, 168, 76, honey, 3).flat();
    d.part();
    d.box(186, 60, 256, 92, cream, 8).flat();
    paint_centred(d, says[static_cast<std::size_t>(m.frame)], {221, 69}, 14, ink);
}

const Table<Motif> pictures{
    {"city_cashdesk", cash_desk, 320, 256}, {"city_iou", iou, 256, 192},
    {"city_callcard", call_card, 320, 160}, {"city_digit", digit, 88, 88},
    {"city_voice", voice, 160, 128},        {"city_receiver", receiver, 1600, 208},
    {"city_liftman", liftman, 256, 300},
};

}  // namespace

}  // namespace art
