/*
 * Paints dust sheets, crates, a label, a rail of coats and a bench of patients, each in fixed
 * coordinates that suit the size given beside its name in the table at the end. A painter fills
 * the Drawing it is handed and takes movement from the Moment alone, so nothing is kept between
 * calls. Later shapes cover earlier ones, so the order of the lines decides what is in front. The
 * three sheets pass their outline to one helper, which adds the creases.
 */
#include "game/stand_ins/art/motif.h"

// What was put away in the side hub, and who still waits there
namespace art {

namespace {

constexpr Color linen = rgb(232, 230, 238), card = rgb(206, 160, 104);

// Hangs creases every 26 from one x up to, but not including, the other. They start 18 below the
// top and stop 6 above the hem. For the sofa, 30 to 212 gives seven, the last at 186, as 212
// itself is left out.
void folds(Drawing& d, const Shape& sheet, double from, double to, double top, double bottom) {
    for (double x = from; x < to; x += 26)
        d.stroke(curve({{x, top + 18}, {x + 5, (top + bottom) / 2}, {x - 2, bottom - 6}}), {2}, smoke)
            .detail()
            .on(sheet);
}

void covered_sofa(Drawing& d, const Moment&) {
    const Shape& sheet =
        d.blob({{10, 94}, {16, 44}, {36, 28}, {62, 22}, {170, 22}, {196, 30}, {214, 46}, {222, 94}}, linen)
            .depth(10);
    folds(d, sheet, 30, 212, 26, 94);
}

void covered_piano(Drawing& d, const Moment&) {
    const Shape& sheet =
        d.blob({{8, 126}, {14, 50}, {60, 40}, {72, 6}, {196, 10}, {236, 52}, {244, 126}}, linen).depth(12);
    folds(d, sheet, 26, 236, 40, 126);
}

void covered_somebody(Drawing& d, const Moment& m) {
    // The feet come first, so that the sheet hides their upper part and they peep out under the
    // hem.
    for (double x : {40.0, 66.0}) d.ellipse({x, 122}, 12, 6, rust);
    d.part();
    // Only the three points of the head follow the wave. Shoulders and hem stay put, so the thing
    // seems to breathe instead of hopping.
    const Shape& sheet = d.blob({{14, 118},
                                 {22, 50},
                                 {38, 14 + m.wave()},
                                 {54, 6 + m.wave()},
                                 {72, 14 + m.wave()},
                                 {86, 50},
                                 {94, 112}},
                                linen)
                             .depth(8);
    folds(d, sheet, 28, 90, 30, 118);
}

void painted_door(Drawing& d, const Moment&) {
    d.box(6, 4, 74, 96, bark, 2).flat();
    d.box(12, 10, 68, 96, cocoa, 2).flat();
    d.circle({58, 56}, 4, honey).flat();
    d.part();
    d.stroke(curve({{20, 90}, {18, 104}, {22, 112}}), {3, 1}, cocoa).flat();  // the paint has run
    d.stroke(curve({{48, 94}, {50, 108}}), {3, 1}, cocoa).flat();
}

void label(Drawing& d, const Moment& m) {
    // Added to every x except the upper end of the string, which stays fixed at {32, 0}. A new
    // detail on the card needs it too, or it will slide about.
    const double sway = m.wave() * 3;
    d.line_to({32, 0}, {32 + sway, 34}, 1.6, cream);
    d.part();
    d.polygon({{14 + sway, 42}, {32 + sway, 28}, {50 + sway, 42}, {50 + sway, 92}, {14 + sway, 92}}, card, 4)
        .depth(3);
    d.circle({32 + sway, 40}, 3.5, ink).detail();
    for (double y : {58.0, 68.0, 78.0}) d.line_to({21 + sway, y}, {43 + sway, y}, 2, bark).detail();
}

void crate(Drawing& d, const Moment&) {
    const Shape& side = d.box(2, 2, 94, 94, card, 3).depth(6);
    for (double y : {24.0, 48.0, 72.0}) d.line_to({2, y}, {94, y}, 2, cocoa).detail().on(side);
    d.part();
    d.polygon({{48, 18}, {62, 36}, {34, 36}}, ink, 1).detail();
    d.line_to({48, 34}, {48, 60}, 4, ink).detail();
}

void gate_crate(Drawing& d, const Moment&) {  // open in front, so that the gate shows
    // The posts fill x 4 to 28 and 212 to 236. Between them nothing is painted but straw along the
    // foot, which leaves the view free.
    for (double x : {4.0, 212.0}) d.box(x, 4, x + 24, 188, card, 2).depth(4);
    d.part();
    d.box(0, 0, 240, 22, card, 2).depth(4);
    d.part();
    for (int straw = 0; straw < 16; ++straw)
        d.stroke(curve({{20.0 + straw * 13, 190}, {26.0 + straw * 13, 178}, {18.0 + straw * 13, 168}}),
                 {3, 1}, honey)
            .flat();
}

void coats(Drawing& d, const Moment&) {
    d.line_to({6, 14}, {218, 14}, 4, bark);
    for (double x : {10.0, 214.0}) d.line_to({x, 14}, {x, 158}, 5, bark);
    constexpr Color wool[] = {moss, brick, slate, rust, grape};
    // One coat for each colour in wool, 38 apart. The last hangs at x 186 and reaches 206, short
    // of the post at 214.
    for (int i = 0; i < 5; ++i) {
        const double x = 34 + i * 38.0;
        d.part();
        d.blob({{x - 8, 24}, {x + 8, 24}, {x + 20, 46}, {x + 18, 128}, {x - 18, 128}, {x - 20, 46}}, wool[i])
            .depth(5);
        d.line_to({x, 30}, {x, 124}, 1.6, ink).detail();
    }
}

void patients(Drawing& d, const Moment& m) {  // all eyes on whoever walks by
    constexpr Color who[] = {leaf, rose, tan, sky};
    d.box(6, 96, 250, 108, steel, 3);
    for (double x : {22.0, 234.0}) d.line_to({x, 106}, {x, 126}, 4, slate);
    for (int i = 0; i < 3; ++i) {
        // Heights go round by three: in frame 1 the seats rise by 6, 12 and 0. Colours go round by
        // four, so the whole row repeats only after 12 frames.
        const double x = 48 + i * 80.0, up = (i + m.frame) % 3 * 6.0;
        d.part();
        // Heads, eyes and the upper bandage rise with up, while the base at y 96 and the lower
        // bandage stay on the bench, so a patient stretches and doesn't float.
        d.blob({{x - 26, 96}, {x - 24, 52 - up}, {x, 34 - up}, {x + 24, 52 - up}, {x + 26, 96}},
               who[(i + m.frame) % 4])
            .depth(6);
        d.part();
        d.stroke({{x - 24, 58 - up}, {x + 22, 46 - up}}, {6}, cream).flat();
        d.stroke({{x - 25, 82}, {x + 25, 76}}, {6}, cream).flat();
        for (double eye : {-9.0, 9.0}) {
            d.circle({x + eye, 64 - up}, 7, cream).detail();
            d.circle({x + eye, 64 - up}, 2.6, ink).detail();
        }
    }
}

const Table<Motif> pictures{{"dustsheet_sofa", covered_sofa, 232, 96},
                            {"dustsheet_piano", covered_piano, 256, 128},
                            {"dustsheet_ghostly", covered_somebody, 108, 128},
                            {"painted_door", painted_door, 80, 112},
                            {"luggage_label", label, 64, 96},
                            {"goods_crate", crate, 96, 96},
                            {"goods_gatecrate", gate_crate, 240, 192},
                            {"cloakroom_rail", coats, 224, 160},
                            {"clinic_patients", patients, 256, 128}};

}  // namespace

}  // namespace art
