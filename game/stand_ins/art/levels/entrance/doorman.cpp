/*
 * Paints a doorman in four pictures: the man himself, his outstretched hand, the bill he gives and
 * the mat before his door. The table at the end ties a name and a size to each painter. The
 * painters share nothing but colours, and what moves comes from the Moment: the man follows
 * m.progress, the bill m.wave() and the mat m.says, while the hand holds still. Within a picture
 * the order of calls matters, since later shapes cover earlier ones.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He stands in the street before the guest house, up to his chest in the cellar stairs, and holds out his
// hand.
namespace art {

namespace {

constexpr Color livery = rgb(150, 48, 74), glove = rgb(246, 238, 222), gilt = rgb(232, 184, 80),
                face = rgb(236, 176, 144);

// What lives under his cap
void lodger(Drawing& d, Point feet) {
    d.part();
    // All is measured from the feet, y growing downward: the ears reach 65 above them and the body
    // 6 below. The ears come first so that the body covers their lower edge.
    for (const double side : {-1.0, 1.0}) d.circle(feet + Point{side * 17, -52}, 13, lit(steel, 0.2));
    d.ellipse(feet + Point{0, -24}, 25, 30, steel).depth(8);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.circle(feet + Point{side * 10, -34}, 8, cream).flat();
        d.circle(feet + Point{side * 10 + 2, -33}, 3.5, ink).detail();
    }
    d.circle(feet + Point{0, -21}, 5, rose).flat();
}

// He raises his cap to whoever comes, and finds nothing in his hand when they have gone.
void doorman(Drawing& d, const Moment& m) {
    // Runs from -1 to 1 as progress goes from 0 to 1, and moves both head and pupils.
    const double gaze = m.progress * 2 - 1;
    // A peak at progress 0.36 that falls to 0 at 0.10 and 0.62; at 0.49 it is 1 - 0.13 / 0.26 =
    // 0.5.
    const double greets = std::max(0.0, 1 - std::abs(m.progress - 0.36) / 0.26);
    // Starts at 0.62, where the greeting ends, and is full at 0.90, so the two moods never mix.
    // Whoever shifts one span must shift the other.
    const double cross = std::clamp((m.progress - 0.62) / 0.28, 0.0, 1.0);
    const Color complexion = mix(face, red, cross * 0.45);
    d.place = d.place.at(at(0, 4));  // room for the cap to rise
    d.part();
    d.blob({at(0, 16), at(0.6, 12.6), at(3, 11.4), at(10, 11.4), at(13, 12.2), at(16, 14), at(16, 16)},
           livery)
        .depth(18);
    // Comes before the head and the cap, which hide it until the cap is up. It also comes before
    // the head's own shift, so it doesn't sway along.
    if (greets > 0) lodger(d, at(6.2, 6.3));
    d.place = d.place.at({gaze * 5, cross * 5});
    d.part();
    d.blob({at(2.2, 7), at(2, 10), at(3.6, 12.6), at(6.6, 13.4), at(9.6, 12.6), at(11.2, 10), at(11, 7),
            at(8.6, 5.9), at(4.6, 5.9)},
           complexion)
        .depth(16);
    for (const double x : {2.0, 11.2}) d.circle(at(x, 8.4), 20, complexion);

    const Placement head = d.place;
    // Turns the cap about its right end: go to (11, 6.6), turn, go back. The lift sits in the way
    // back, so it follows the tilt; a full greeting gives 16 degrees and 2.4 cells, none at all
    // leaves the cap on the head.
    d.place = head.at(at(11, 6.6)).turned(greets * 16).at(at(-11, -6.6 - greets * 2.4));
    d.part();
    d.polygon({at(2, 2.2), at(11.2, 2.2), at(11, 6.8), at(2.2, 6.8)}, livery, 14).depth(14);
    d.box(2 * cell, 4.7 * cell, 11.2 * cell, 6 * cell, gilt, 3).detail();
    paint_text(d, "HOTEL", at(3.9, 2.9), 40, gilt);
    d.part();
    d.blob({at(1.4, 7.2), at(2.2, 6.2), at(6.6, 5.9), at(11, 6.2), at(11.8, 7.2), at(6.6, 7)}, ink).flat();
    // Without this the eyes, brows and mouth would tilt along with the cap.
    d.place = head;

    for (const double x : {4.6, 8.6}) {
        d.part();
        d.circle(at(x, 8.5), 27, cream).flat();
        d.circle(at(x, 8.5) + Point{gaze * 14, 9}, 11, ink).detail();
    }
    for (const double side : {-1.0, 1.0}) {
        const Point brow = at(6.6 + side * 2.1, 7.5 - greets * 0.4 + cross * 0.1);
        // The sign of side mirrors the slant. When he greets, the inner ends rise by 5; when he is
        // cross, they drop by 15 into a frown.
        const Point slant{22, side * (greets * 5 - cross * 15)};
        d.part();
        d.line_to(brow - slant, brow + slant, 6, bark).flat();
    }
    d.part();
    d.blob({at(6, 8.8), at(7.2, 8.8), at(8, 10.2), at(6.6, 10.8), at(5.4, 10.2)}, lit(rose, 0.3)).depth(8);
    if (greets > 0) {
        d.part();
        d.ellipse(at(6.6, 11.9), 30, 4 + greets * 14, brick).flat();
    }
    // The tips are at 11.6 at rest, at 10.1 in full greeting and at 12.5 when he is quite cross.
    const double tips = 11.6 - greets * 1.5 + cross * 0.9;  // of his moustache
    d.part();
    d.blob({at(2.4, tips), at(4.4, 10.6), at(6.6, 10.9), at(8.8, 10.6), at(10.8, tips), at(8.4, 11.8),
            at(6.6, 11.5), at(4.8, 11.8)},
           bark)
        .depth(8);
}

// From the sleeve to the fingertips; the thumb stands up, and is in the way.
void hand(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(2, 6), at(4, 4), at(11, 4), at(11, 7), at(2, 7)}, livery, 4).depth(12);
    for (int i = 0; i < 3; ++i) d.circle(at(9.6 - i * 1.6, 5), 10, gilt).detail();
    // Subtracting lower moves a finger up: the farthest one by 1.5 cells at its root but only 0.6
    // at its tip, so the fingers draw together toward their ends.
    for (int finger = 3; finger >= 0; --finger) {  // the nearest comes last
        const double lower = finger * 0.5;
        d.part();
        d.stroke(curve({at(22, 6.6 - lower), at(25.6, 6.2 - lower), at(28.6, 3.9 - lower * 0.8),
                        at(30.2, 3 - lower * 0.4), at(32, 2.9 - lower * 0.4)}),
                 {26, 25, 24, 23, 22}, finger % 2 ? shaded(glove, 0.08) : glove)
            .depth(7);
    }
    d.part();
    d.blob({at(13, 7), at(13.6, 4.2), at(18, 4), at(25.4, 4.1), at(26, 5.4), at(23, 7)}, glove).depth(14);
    paint_text(d, "TIPS", at(19.6, 4.6), 44, shaded(glove, 0.4));
    d.part();
    d.blob({at(13.2, 6.4), at(14, 3.4), at(14.9, 1.4), at(16, 0.9), at(17.2, 1.2), at(19.4, 3.6),
            at(18.6, 5.6), at(16, 6.6)},
           glove)
        .depth(14);
    d.part();
    // The cuff comes last to cover the gap between the sleeve, which ends at 11, and the glove,
    // which begins at 13.
    d.box(10.4 * cell, 4 * cell, 13.6 * cell, 7 * cell, cream, 6).depth(8);
    d.circle(at(12, 5.5), 9, gilt).detail();
}

// Whoever leaves gets it, as long as the way from his thumb to his fingertips.
void bill(Drawing& d, const Moment& m) {
    // Only the middle of the upper edge moves; corners and writing stay where they are.
    const double sag = 8 + m.wave() * 3;
    d.blob({{6, 8}, {200, 8 + sag}, {420, 8}, {424, 44}, {416, 178}, {210, 186}, {8, 174}}, cream).depth(10);
    paint_text(d, "THE BILL", {106, 40}, 44, livery);
    paint_text(d, "ONE HELLO  999", {46, 104}, 24, ink);
    paint_text(d, "ONE BYE    999", {46, 138}, 24, ink);
}

// It lies over the first hill, and the gate stands on it. From the street one reads what it has to say.
void doormat(Drawing& d, const Moment& m) {
    const Color coir = rgb(206, 152, 92), rim = shaded(coir, 0.35);
    const std::vector<Point> ground{at(0, 1), at(13, 1), at(29, 9), at(33.4, 9)};
    // The same line as the upper edge in ground: level at 1 up to x = 13, then half a cell down
    // for each cell across, until it reaches 9 at x = 29. Change both together.
    auto surface = [&](double x) { return x < 13 ? 1 : std::min(1 + (x - 13) / 2, 9.0); };
    d.part();
    const Shape& mat = d.polygon({ground[0], ground[1], ground[2], ground[3], at(33.4, 9.6), at(23, 9.9),
                                  at(13, 5.4), at(0, 5.4)},
                                 coir, 3)
                           .flat();
    for (int i = 0; i < 160; ++i) {  // bristles
        const double x = scatter(i, 1) * 33, y = surface(x) + 0.1 + scatter(i, 2) * 4.2;
        d.line_to(at(x, y), at(x + 0.1, y + 0.3), 1.6, i % 3 ? shaded(coir, 0.12) : lit(coir, 0.2))
            .detail()
            .on(mat);
    }
    const std::vector<Point> hem{at(0, 5), at(13, 5), at(23, 9.7)};
    d.stroke(hem, {9, 9, 9}, rim).detail().on(mat);
    for (double x = 0.2; x < 33.4; x += 0.3)
        d.line_to(at(x, surface(x) + 0.12), at(x + scatter(int(x * 10)) * 0.2 - 0.1, surface(x) - 0.06), 2.4,
                  int(x * 10) % 2 ? coir : rim)
            .detail();
    const Placement flat = d.place;
    double x = m.says("leave") ? 5.8 : 3.6;
    for (const char letter : std::string_view(m.says("leave") ? "GOODBYE" : "WELCOME")) {
        // A fall of one in two is 26.6 degrees. The first letter to start at 12.2 or later is
        // moved to 14.6 at least, clear of the bend at 13; there the surface is at 1.8.
        const double tilt = x < 12.2 ? 0 : 26.6;
        if (tilt > 0) x = std::max(x, 14.6);
        d.part();
        // Each letter starts from flat, so that neither shift nor turn adds up from one to the
        // next.
        d.place = flat.at(at(x, surface(x) + 0.75)).turned(tilt);
        x += (paint_letter(d, letter, {}, 88, 11, m.says("leave") ? brick : ink) / cell + 0.45);
    }
    d.place = flat;
}

// None of the four painters reads m.width or m.height, so a new size here needs new coordinates
// there.
const Table<Motif> pictures{
    {"doorman_himself", doorman, 512, 640},
    {"doorman_mat", doormat, 1088, 352},
    {"doorman_hand", hand, 1088, 224},
    {"doorman_bill", bill, 432, 192},
};

}  // namespace

}  // namespace art
