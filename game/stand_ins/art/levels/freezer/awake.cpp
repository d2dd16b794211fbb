/*
 * Paints six pictures for the freezer: a dropped ice cream and its complaint, a man hanging his
 * head, a straw, a bottle with a letter in it, and a caterpillar. Each painter stands alone and is
 * reached through the table at the end. Cornet and straw use room coordinates through their own
 * InRoom; the others use the picture's own. Man and caterpillar move with the wave, and the rest
 * keep still.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who is in the way home
namespace art {

namespace {

using half::InRoom;

constexpr Color waffle = rgb(222, 164, 92), berry = rgb(240, 140, 164), sauce = rgb(104, 56, 48),
                grub = rgb(190, 220, 96), felt = rgb(206, 52, 54);

// Somebody has dropped his ice cream, and it fills the corridor. Its cherry froze to the ceiling.
void cornet(Drawing& d, const Moment&) {
    constexpr InRoom in{34, 60};
    const Shape& cone = footing(d, in({{52, 64}, {60, 64}, {72, 76}, {50, 76}}), waffle, 4).depth(12);
    // Both sets of lines lean by 13 on their way from 63 to 76, so they begin at 40, well left of
    // the cone, to fill its lower corner. What sticks out is left to on(cone).
    for (double x = 40; x < 76; x += 2.6) {
        d.line_to(in(x, 63), in(x + 13, 76), 2.4, shaded(waffle, 0.2)).detail().on(cone);
        d.line_to(in(x + 13, 63), in(x, 76), 2.4, shaded(waffle, 0.2)).detail().on(cone);
    }
    d.part();
    const Shape& scoop =
        footing(d, in({{34, 76}, {46, 64}, {54, 64}, {55.4, 66}, {54, 69}, {55.6, 72}, {55, 76}}), berry, 5)
            .depth(14);
    // Places come from scatter, directions from steps of 47 degrees, which repeat none among 22
    // chips.
    for (int i = 0; i < 22; ++i) {
        const Point chip = in(38 + 15 * scatter(i, 1), 65 + 10 * scatter(i, 2));
        d.line_to(chip, chip + towards(i * 47) * 8, 3, sauce).detail().on(scoop);
    }
    // He lies on his side, so the eyes share one x and differ in y, and the mouth stands upright
    // to the left of them.
    for (const double y : {67.6, 71.6}) {
        d.part();
        d.circle(in(49, y), 21, cream).flat();
        d.circle(in(48.2, y), 8, ink).detail();
    }
    d.stroke(curve({in(43.8, 68.4), in(45, 70), in(43.8, 71.8)}), {5}, ink).detail();  // he lies on his ear
    d.part();
    // The cherry ends at 62.6 and the scoop begins at 64, which leaves a gap of 1.4.
    footing(d, in({{47, 60}, {52, 60}, {52, 62.6}, {47, 62.6}}), red, 8).depth(6);
    d.line_to(in(48, 60.8), in(48.8, 60.8), 3, cream).detail();
}

void complaint(Drawing& d, const Moment&) { paint_speech(d, "WHO DROPPED ME?", {3, 8}, 26, {30, 118}); }

// The one from the carton. He hangs his head, and his moustache nearly touches it.
void missing(Drawing& d, const Moment& m) {
    // Added to the lower edge of the hat, its brim, the face and the middle of the moustache. The
    // band he hangs from, the top of the hat and the tips of the moustache stay put, so the shapes
    // stretch a little instead of coming apart.
    const double nod = 2 * m.wave();
    d.line_to({208, 0}, {208, 110}, 60, felt).depth(10);
    d.part();
    d.polygon({{96, 40}, {320, 40}, {356, 230 + nod}, {60, 230 + nod}}, felt, 16).depth(18);
    d.part();
    d.ellipse({208, 330 + nod}, 176, 176, tan).depth(18);
    d.part();
    d.box(44, 212 + nod, 372, 250 + nod, brick, 12).depth(6);
    for (const double x : {140.0, 276.0}) {
        d.part();
        d.circle({x, 326 + nod}, 46, cream).flat();
        // The pupils sit 24 below the middle of the eyes and 6 to the left, which turns his look
        // downwards.
        d.circle({x - 6, 350 + nod}, 19, ink).detail();  // he reads what is said of him
    }
    d.part();
    d.ellipse({208, 420 + nod}, 46, 56, rgb(232, 160, 120)).depth(8);
    d.part();
    d.blob({{24, 552},
            {110, 500},
            {208, 470 + nod},
            {306, 500},
            {392, 552},
            {300, 590},
            {208, 524 + nod},
            {116, 590}},
           bark)
        .depth(8);
    paint_speech(d, "THAT'S ME!", {330, 130}, 30, {350, 300});
}

// It leads down to the floor, and there is no other.
void straw(Drawing& d, const Moment&) {
    constexpr InRoom in{42, 41};
    const std::vector<Point> line = in({{87.6, 43.8}, {81.4, 43.8}, {45, 80.2}});
    const Shape& tube = d.stroke(line, {9, 9, 9}, cream).depth(5);
    // As i grows, x falls and y rises by the same amount, so the stripes follow the slope of the
    // tube, which drops 36.4 over 36.4 across. The level end on the right gets none.
    for (double i = 0; i < 37; i += 1.5)
        d.line_to(in(82 - i, 42.6 + i), in(81 - i, 45.2 + i), 5, felt).detail().on(tube);
    d.part();
    // The thread that holds the label ends on the tube: 73.6 and 51.4 add up to 125, and along the
    // slope x and y add up to 125.2.
    d.line_to(in(70, 48.4), in(73.6, 51.4), 2, bark).detail();
    d.polygon(in({{56, 44.6}, {71, 44}, {71.2, 48.2}, {56.2, 48.8}}), cream, 5).depth(7);
    paint_text(d, "THE LAST STRAW", in(56.9, 45.7), 17, brick);
}

// A bottle has fallen over. Its neck is the way out; somebody else has tried it.
void message(Drawing& d, const Moment&) {
    const Shape& glass =
        d.polygon({{10, 4}, {410, 4}, {480, 120}, {540, 130}, {540, 350}, {10, 350}}, rgb(84, 160, 110), 20)
            .depth(16);
    // The rim overlaps the neck by 6 and stands out above and below it.
    d.box(534, 118, 564, 352, honey, 6).depth(5);
    d.part();
    const Shape& letter = d.polygon({{70, 70}, {380, 54}, {392, 268}, {84, 286}}, cream, 6).depth(6);
    paint_text(d, "HELP!", {104, 88}, 44, brick);
    paint_text(d, "I AM IN", {108, 156}, 32, bark);
    paint_text(d, "A FRIDGE", {110, 208}, 32, bark);
    d.line_to({392, 100}, {392, 240}, 3, shaded(cream)).detail().on(letter);
    // Sheen and base come after the letter, so that it seems to lie inside the glass.
    d.box(30, 20, 400, 34, mint, 6).detail().on(glass).see_through(0.7);
    d.box(12, 350, 560, 384, rgb(40, 86, 70)).detail().see_through(0.55);
}

// A caterpillar lets itself down on its supper.
void caterpillar(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        // Each segment is 0.16 of a phase behind the one above, so the sway travels down the body.
        // The head below doesn't sway.
        const double x = 168 + 10 * m.wave(1, i * 0.16), y = 10 + i * 52;
        d.part();
        // Legs go before their segment, which then covers where they meet.
        for (const double side : {-1.0, 1.0}) d.line_to({x, y + 10}, {x + side * 128, y + 24}, 9, orange);
        d.ellipse({x, y}, 112, 46, i % 2 ? grub : lit(leaf, 0.2)).depth(10);
    }
    d.part();
    d.ellipse({168, 312}, 126, 70, grub).depth(12);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({168 + side * 52, 292}, 30, cream).flat();
        d.circle({168 + side * 48, 304}, 12, ink).detail();
        d.polygon({{168 + side * 10, 350}, {168 + side * 30, 350}, {168 + side * 18, 374}}, cream, 2).flat();
    }
    paint_bend(d, {168, 344}, 46, 8, 5);
}

// Nothing refers to this object by name, so whatever ties the names to the painters happens while
// it is constructed.
const Table<Motif> pictures{{"freezer_cornet", cornet},      {"freezer_complaint", complaint},
                            {"freezer_missingman", missing}, {"freezer_message", message},
                            {"freezer_straw", straw},        {"freezer_caterpillar", caterpillar}};

}  // namespace

}  // namespace art
