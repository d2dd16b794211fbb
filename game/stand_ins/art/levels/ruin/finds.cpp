/*
 * Draws what is found in the ruin, one function to a picture, mostly in cells of 32 units counted
 * from the picture's own corner. The table at the end gives names and sizes. Crocodile and
 * tortoise each have a second picture for sleep that holds just a patch and a closed eye, so it
 * needs the first one beneath it, and both take the eye's place from a shared constant. Shapes are
 * drawn from back to front, and details are laid on the body they belong to.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What else was dug up in the ruin and is run over: a ship, a bathtub, the kitchen's food, and animals that
// only sleep
namespace art {

namespace {

constexpr Color fur = rgb(222, 168, 98), scales = rgb(92, 146, 84), clay = rgb(202, 104, 58),
                coat = rgb(112, 72, 96);

// Bend and thickness grow with the size: 18 gives 12.6 and 3.96. It starts no part of its own,
// unlike open_eye, so it stays in the part its caller has begun.
void sleeping_eye(Drawing& d, Point middle, double size) {
    paint_bend(d, middle, size, size * 0.7, size * 0.22);
}

void open_eye(Drawing& d, Point middle, double size, Point look) {
    d.part();
    d.circle(middle, size, cream).flat();
    d.circle(middle + look * (size * 0.4), size * 0.45, ink).detail();
}

// It has carried everybody's luggage here, and chews.
void camel(Drawing& d, const Moment& m) {
    d.part();
    d.stroke(curve({at(28, 5.4), at(29.2, 4.8), at(29.6, 6.4)}), {7, 12}, shaded(fur));  // its tail
    d.part();
    const Shape& body = footing(d,
                                {at(5.4, 6), at(8, 6), at(12, 2), at(14, 2), at(17, 5), at(19, 5), at(22, 2),
                                 at(24, 2), at(29, 7), at(5.4, 7)},
                                fur, 10)
                            .depth(24);
    for (const double x : {12.6, 22.6})  // a tuft on each hump
        for (int i = 0; i < 4; ++i)
            d.line_to(at(x - 0.8 + i * 0.7, 2.1), at(x - 0.4 + i * 0.5, 3), 8, shaded(fur, 0.25))
                .detail()
                .on(body);
    for (const double x : {10.0, 24.0}) {  // folded legs
        d.part();
        d.blob({at(x - 2.4, 6.9), at(x - 2.2, 6.1), at(x, 5.4), at(x + 2, 5.8), at(x + 2.4, 6.9)},
               shaded(fur, 0.12))
            .depth(10);
    }
    d.part();
    // The rug's upper edge follows the dip between the humps: 15.2 and 20.8 lie at 3.2 on their
    // slopes, and 17 to 19 is the body's own floor at 5. Whoever moves a hump has to move these
    // corners too.
    const Shape& rug =
        footing(d, {at(15.2, 3.2), at(17, 5), at(19, 5), at(20.8, 3.2), at(21.4, 6.3), at(14.6, 6.3)}, grape,
                4)
            .depth(6);
    for (const double y : {5.35, 5.8}) d.line_to(at(14.4, y), at(21.6, y), 7, honey).detail().on(rug);
    for (int i = 0; i < 7; ++i) d.circle(at(15 + i, 6.45), 7, honey).flat();
    // Chewing shifts a single corner of the lower jaw. The jaw comes before the head, which covers
    // the seam between them.
    const double chew = m.wave() * 0.16;
    d.part();
    d.blob({at(1.2, 6), at(4.6, 6), at(4.4, 6.9), at(1.5 + chew, 6.9)}, shaded(fur, 0.12)).depth(8);
    d.part();
    footing(d, {at(0, 7), at(0.2, 6.6), at(2, 5), at(5, 5), at(6, 6), at(6.6, 7), at(4, 7), at(3, 6.5)}, fur,
            10)
        .depth(14);
    d.circle(at(0.9, 6.3), 4, ink).detail();
    d.part();
    d.blob({at(4.8, 5.5), at(5.6, 4.5), at(6.1, 4.7), at(5.7, 5.8)}, fur).depth(5);
    d.part();  // it has seen the sun before
    d.box(2.1 * cell, 5.25 * cell, 3.3 * cell, 5.95 * cell, ink, 8).flat();
    d.box(3.6 * cell, 5.25 * cell, 4.8 * cell, 5.95 * cell, ink, 8).flat();
    d.line_to(at(2.1, 5.4), at(5.4, 5.4), 4, ink).flat();
    d.line_to(at(2.4, 5.75), at(2.8, 5.4), 4, sky).detail();
    d.line_to(at(3.9, 5.75), at(4.3, 5.4), 4, sky).detail();
}

// Shared by the waking and the sleeping picture; if they differed, the lid would close beside the
// open eye.
constexpr Point crocodile_eye = at(21, 1.75);

// Two metres longer than its label says
void crocodile(Drawing& d, const Moment&) {
    const Shape& body =
        footing(d, {at(0, 3),  at(4, 1),  at(6, 1),  at(7, 2),  at(8, 2),  at(9, 1),  at(11, 1), at(12, 2),
                    at(13, 2), at(14, 1), at(16, 1), at(17, 2), at(19, 2), at(20, 1), at(22, 1), at(23, 2),
                    at(30, 2), at(31, 1), at(32, 1), at(34, 3), at(34, 4), at(3, 4)},
                scales, 6)
            .depth(20);
    // The remainder by three staggers the scales over three heights, 2.1, 2.46 and 2.82, while x
    // runs on to 18.9, short of the head.
    for (int i = 0; i < 26; ++i)
        d.circle(at(3.4 + i * 0.62, 2.1 + i % 3 * 0.36), 7, shaded(scales, 0.2)).detail().on(body);
    d.polygon({at(2, 3.4), at(18, 3.3), at(34, 3.7), at(34, 4), at(2, 4)}, mix(lemon, scales, 0.35))
        .detail()
        .on(body);
    for (const double x : {7.4, 17.4}) {
        d.part();
        d.blob(
             {at(x - 1, 2.6), at(x + 0.8, 2.5), at(x + 1.2, 3.3), at(x + 2.4, 3.5), at(x + 2.4, 4), at(x, 4)},
             shaded(scales, 0.12))
            .depth(8);
    }
    d.part();
    std::vector<Point> smile{at(21.6, 2.7)};
    // Teeth as a zigzag: even steps go down to 3.25, odd ones back up to 2.75. Since 21 is odd,
    // the row both begins and ends with a tooth. The dark line drawn afterwards runs along its
    // upper edge.
    for (int i = 0; i < 21; ++i) smile.push_back(at(22.4 + i * 0.55, i % 2 ? 2.75 : 3.25));
    smile.push_back(at(33.6, 2.8));
    footing(d, smile, cream, 1).flat();
    d.line_to(at(21.4, 2.72), at(33.7, 2.76), 5, ink).detail();
    d.circle(at(31.8, 1.6), 6, ink).detail();
    open_eye(d, crocodile_eye, 20, {0.6, 0});
    d.line_to(crocodile_eye + Point{0, -14}, crocodile_eye + Point{0, 14}, 5, ink).detail();
}

// The patch has a radius of 22 against the open eye's 20, so it hides that completely before the
// lid is drawn. It must keep the colour of the scales.
void crocodile_sleeps(Drawing& d, const Moment&) {
    d.part();
    d.circle(crocodile_eye, 22, scales).flat();
    sleeping_eye(d, crocodile_eye, 18);
}

// Half of it lies in the ground. Around its belly a cheese runs after somebody, and has for three thousand
// years.
void amphora(Drawing& d, const Moment&) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(18.4, 5 + side * 0.8), at(18, 5 + side * 3.2), at(15.4, 5 + side * 3.7),
                        at(13.4, 5 + side * 2.4)}),
                 {13}, shaded(clay, 0.15));
    }
    d.part();
    const Shape& jar = footing(d,
                               {at(0, 5), at(2, 3), at(6, 1), at(12, 1), at(15, 4), at(19, 4), at(20, 3),
                                at(21, 3), at(22.6, 4.6), at(22.6, 5.4), at(21, 7), at(20, 7), at(19, 6),
                                at(15, 6), at(12, 9), at(6, 9), at(2, 7)},
                               clay, 8)
                           .depth(30);
    // The bands run the full height of the picture and are laid on the jar, which saves working
    // out where its curved edge cuts them.
    for (const double x : {3.2, 12.2, 15.6, 18.6})
        d.box(x * cell, 0, (x + 0.3) * cell, 10 * cell, ink).detail().on(jar);
    // Eight turns, one to a cell, from 1.2 to 8.2. At x 4 the jar reaches just from 2 to 8, so the
    // outermost turns go past its edge and rely on being laid on it.
    for (int i = 0; i < 8; ++i) {  // a meander
        const double y = 1.2 + i;
        d.stroke({at(4, y), at(4.8, y), at(4.8, y + 0.6), at(4.3, y + 0.6), at(4.3, y + 0.35)}, {4}, ink)
            .detail()
            .on(jar);
    }
    // Every limb of the runner is an offset from this point, so he can be moved as a whole; the
    // cheese has its own place, behind him.
    const Point man = at(10, 4);
    d.circle(man + Point{0, -48}, 15, ink).detail().on(jar);
    d.line_to(man + Point{0, -34}, man + Point{-8, 14}, 11, ink).detail().on(jar);
    d.stroke({man + Point{-8, 14}, man + Point{24, 26}, man + Point{18, 56}}, {8}, ink).detail().on(jar);
    d.stroke({man + Point{-8, 14}, man + Point{-20, 40}, man + Point{-48, 40}}, {8}, ink).detail().on(jar);
    d.stroke({man + Point{-30, -8}, man + Point{0, -26}, man + Point{34, -16}}, {6}, ink).detail().on(jar);
    d.circle(at(6.9, 4.6), 38, honey).detail().on(jar);
    // The holes have the jar's own colour, which makes them look cut through the cheese.
    for (const Point hole : {Point{-12, -12}, {14, -4}, {-4, 16}})
        d.circle(at(6.9, 4.6) + hole, 7, clay).detail().on(jar);
    d.stroke({at(13, 2.2), at(13.4, 3), at(13, 3.6), at(13.8, 4.4)}, {3}, ink).detail().on(jar);
}

// One of them always watches.
void hound(Drawing& d, const Moment& m) {
    d.part();
    d.stroke(curve({at(21, 4.6), at(22.6, 3.2), at(23.8, 4), at(24, 5.4)}), {14, 5}, shaded(coat));
    d.part();
    const Shape& body =
        footing(d, {at(3, 4), at(21, 4), at(23, 6), at(23, 7), at(3, 7)}, shaded(coat, 0.15), 10).depth(20);
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({at(17.6 + i, 4.6), at(18 + i, 5.3), at(17.6 + i, 6)}), {5}, shaded(coat, 0.4))
            .detail()
            .on(body);
    // Progress is split into thirds, one for each head: 0.5 gives head 1. Without the limit a
    // progress of 1 would give 3, and no head would be awake.
    const int awake = std::min(2, int(m.progress * 3));
    int head = 0;
    // Left, right, then the middle one, which is highest and comes last to lie in front of the
    // others. The watch follows this order too, since heads are counted as they are drawn.
    for (const Point top : {Point{2, 3}, {14, 3}, {8, 1}}) {
        // Turns a place on the head into one in the picture. Taking top.y off 6.8 undoes the shift
        // for the neck, so all three necks end at 6.8 however high their heads are.
        const auto on = [&](double x, double y) { return at(top.x + x, top.y + y); };
        d.part();
        footing(d,
                {on(-2, 0), on(2, 0), on(2, 2.4), on(1.4, 6.8 - top.y), on(-1.4, 6.8 - top.y), on(-2, 2.4)},
                coat, 14)
            .depth(14);
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.blob({on(side * 1.2, 0.1), on(side * 2, 0.1), on(side * 2.5, 1.8), on(side * 1.8, 2)},
                   shaded(coat, 0.3))
                .depth(6);
            const Point eye = on(side * 0.75, 1.1);
            if (head == awake)
                open_eye(d, eye, 14, {0.3, -0.6});
            else
                sleeping_eye(d, eye, 12);
        }
        d.part();
        d.blob({on(-1.1, 2.2), on(0, 1.8), on(1.1, 2.2), on(1, 3.4), on(-1, 3.4)}, lit(coat, 0.35)).depth(8);
        d.ellipse(on(0, 2.1), 15, 10, ink).flat();
        for (const double tooth : {-0.55, 0.3})
            d.polygon({on(tooth, 2.9), on(tooth + 0.25, 2.9), on(tooth + 0.12, 3.4)}, cream).flat();
        d.line_to(on(-0.8, 2.9), on(0.8, 2.9), 4, ink).detail();
        ++head;
    }
    d.part();
    // Drawn after the heads, and for the middle one alone: 6.6 to 9.4 is its neck, 1.4 to either
    // side of x 8.
    d.box(6.6 * cell, 4.7 * cell, 9.4 * cell, 5.2 * cell, red, 4).flat();  // its collar
    d.circle(at(8, 5.4), 12, honey).depth(4);
}

// It was on its way to the sea. Somebody has painted an eye on it, so that it finds that.
void galley(Drawing& d, const Moment&) {
    const Shape& hull = footing(d,
                                {at(1, 6), at(4, 3), at(6, 3), at(11, 8), at(20, 8), at(22, 6), at(24, 6),
                                 at(30, 3), at(35, 3), at(35, 7.4), at(32, 9.8), at(4, 9.8), at(1, 7.6)},
                                rust, 5)
                            .depth(16);
    for (double y = 4.2; y < 9.6; y += 0.9)
        d.line_to(at(0, y), at(36, y), 3, shaded(rust, 0.25)).detail().on(hull);
    // This rail repeats the first nine corners of the hull. They have to be changed in both
    // places, or the gilding leaves the edge.
    d.stroke({at(1, 6), at(4, 3), at(6, 3), at(11, 8), at(20, 8), at(22, 6), at(24, 6), at(30, 3), at(35, 3)},
             {9}, honey)
        .detail()
        .on(hull);
    for (const Point shield :
         {Point{3.2, 5.6}, {5.2, 5.6}, {7, 7.2}, {24.4, 7.6}, {26.4, 7.2}, {28.4, 6.8}}) {
        d.part();
        d.circle(at(shield.x, shield.y), 26, teal).depth(6);
        d.circle(at(shield.x, shield.y), 10, honey).detail();
    }
    open_eye(d, at(32.6, 5), 30, {0.7, 0.2});
    d.part();
    d.stroke(curve({at(1.4, 5.6), at(0.5, 3.6), at(1.3, 1.6), at(2.8, 1.3), at(2.7, 2.4)}), {13, 7}, honey);
}

// Mast, cloth, yard: the mast passes behind the cloth and the yard lies across its upper edge.
void sail(Drawing& d, const Moment& m) {
    d.line_to(at(5, 0.4), at(5, 13), 10, bark);
    d.part();
    // Both side corners move by the same amount, so the cloth sways without growing wider, while
    // its upper corners stay at the yard.
    const double wind = m.wave() * 0.2;
    const Shape& cloth = d.blob({at(0.8, 1.4), at(5, 1.2), at(9.2, 1.4), at(9.5 + wind, 4), at(9, 7),
                                 at(6.6, 6.4), at(5, 7.3), at(3, 6.5), at(1, 7), at(0.5 + wind, 4)},
                                cream)
                             .depth(10);
    // Stripes of 1.3 with gaps of 1.3, longer than the sail and trimmed by being laid on it.
    for (const double x : {1.6, 4.2, 6.8})
        d.box(x * cell, 0, (x + 1.3) * cell, 8 * cell, mix(rose, cream, 0.3)).detail().on(cloth);
    d.part();
    d.line_to(at(0.3, 1.2), at(9.7, 1.2), 8, bark);
}

constexpr Point tortoise_eye = at(15.4, 3.75);

// The oldest piece of the museum. It has been on its way out since the opening.
void tortoise(Drawing& d, const Moment&) {
    constexpr Color shell = rgb(150, 116, 62), hide = rgb(150, 176, 96);
    for (const double x : {4.0, 9.6}) {
        d.part();
        d.blob({at(x - 1.1, 4), at(x + 1.1, 4), at(x + 1.3, 5.6), at(x - 1.2, 5.6)}, shaded(hide, 0.15))
            .depth(8);
    }
    d.part();
    footing(d, {at(11, 4), at(13, 4), at(14, 3), at(16, 3), at(18, 5), at(17, 5.3), at(11, 5.3)}, hide, 8)
        .depth(12);
    d.part();
    const Shape& dome =
        footing(d, {at(1, 5), at(5, 1), at(9, 1), at(12, 4), at(12.4, 5), at(1, 5.1)}, shell, 9).depth(22);
    for (const Point plate : {Point{4.2, 3.6}, {7, 2.4}, {9.6, 3.7}, {6.9, 4.7}}) {
        std::vector<Point> corners;
        // Corners 60 degrees apart at the same distance make a regular six-sided plate of radius
        // 34.
        for (int i = 0; i < 6; ++i) corners.push_back(at(plate.x, plate.y) + towards(i * 60) * 34);
        d.polygon(corners, lit(shell, 0.2), 3).detail().on(dome);
    }
    d.line_to(at(16.2, 4.5), at(17.3, 4.6), 4, ink).detail();
    open_eye(d, tortoise_eye, 14, {-0.7, 0});
}

void tortoise_sleeps(Drawing& d, const Moment&) {
    d.part();
    // The same colour as hide in the waking picture, written out again; if one changes without the
    // other, the patch shows. Its radius of 17 covers the open eye's 14.
    d.circle(tortoise_eye, 17, rgb(150, 176, 96)).flat();
    sleeping_eye(d, tortoise_eye, 12);
}

// All that is left of the baths: one tub, for a giant
void tub(Drawing& d, const Moment&) {
    constexpr Color enamel = rgb(226, 236, 232);
    // The second number is the ground each foot stands on, 20 or 15.8. Both legs start at 12, and
    // the halves of the tub drawn afterwards cover their upper ends.
    for (const auto& [x, foot] : {std::pair{13.0, 20.0}, {47.0, 15.8}}) {  // one stands in the cellar
        d.part();
        d.blob({at(x - 1.6, 12), at(x + 1.6, 12), at(x + 1.2, foot - 1.8), at(x + 2.4, foot - 0.8),
                at(x + 2, foot), at(x - 2, foot), at(x - 2.4, foot - 0.8), at(x - 1.2, foot - 1.8)},
               honey)
            .depth(12);
    }
    // Between its halves lies what a bomb breaks.
    d.part();
    // The left half ends at 18 and the right one begins at 38; the 20 cells between them stay
    // empty in this picture.
    footing(d, {at(1, 2), at(8, 2), at(17, 11), at(18, 11), at(18, 14), at(12, 14), at(3, 5)}, enamel, 4)
        .depth(18);
    d.part();
    footing(d, {at(38, 12), at(44, 12), at(54, 2), at(60, 2), at(58, 5), at(49, 13.4), at(38, 13.4)}, enamel,
            4)
        .depth(18);
    for (const auto& [from, to] : {std::pair{0.4, 8.2}, {53.8, 60.6}}) {
        d.part();
        d.box(from * cell, 2 * cell, to * cell, 2.8 * cell, lit(enamel, 0.6), 12).depth(6);
    }
}

// The kitchen's shelves: bread, eggs and a banana, for somebody who was larger
void baguette(Drawing& d, const Moment&) {
    constexpr Color crust = rgb(214, 146, 74);
    const Shape& loaf =
        footing(d, {at(0, 3), at(2, 1), at(14, 1), at(16, 3), at(15.4, 3.6), at(0.6, 3.6)}, crust, 12)
            .depth(22);
    // Six cuts, 2.1 cells apart, that widen from 3 to 12 as they run down the crust.
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({at(2 + i * 2.1, 1.2), at(3 + i * 2.1, 1.6), at(3.8 + i * 2.1, 2.6)}), {3, 12},
                 lit(crust, 0.5))
            .detail()
            .on(loaf);
}

// Three eggs, 6 cells apart. The loop leaves early for the first two, so the crack and the eyes
// belong to the third, which blinks in the last fifth of the progress.
void eggs(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        const double x = 2.5 + i * 6;
        d.part();
        const Shape& egg = d.blob({at(x - 2.3, 3), at(x - 1.6, 1.6), at(x, 0.86), at(x + 1.6, 1.6),
                                   at(x + 2.3, 3), at(x + 1.6, 3.9), at(x - 1.6, 3.9)},
                                  i == 1 ? rgb(232, 190, 150) : cream)
                               .depth(18);
        if (i != 2) continue;
        d.stroke({at(x - 1.9, 2.4), at(x - 1.1, 2.1), at(x - 0.5, 2.6), at(x + 0.2, 2), at(x + 0.9, 2.6),
                  at(x + 1.9, 2.2)},
                 {5}, ink)
            .detail()
            .on(egg);  // somebody is in
        for (const double side : {-0.5, 0.5}) {
            d.part();
            d.circle(at(x + side, 2.95), m.progress > 0.8 ? 3 : 9, ink).flat();
        }
    }
    d.part();
    // The box comes after the eggs and begins at 3. As the eyes sit at 2.95, their lower half is
    // behind it and somebody peeks over the rim.
    const Shape& box = d.box(0, 3 * cell, 18 * cell, 3.9 * cell, mix(smoke, tan, 0.4), 8).depth(8);
    for (int i = 1; i < 9; ++i)
        d.line_to(at(i * 2, 3.1), at(i * 2, 3.9), 4, shaded(smoke, 0.3)).detail().on(box);
}

void banana(Drawing& d, const Moment&) {
    // Both tips rise to 1 with a hollow at 2 between them, so the fruit is run over like a shallow
    // bowl.
    const Shape& fruit = footing(d,
                                 {at(0, 4), at(3, 1), at(4, 1), at(5, 2), at(12, 2), at(13, 1), at(14, 1),
                                  at(17, 4), at(15, 4.7), at(2, 4.7)},
                                 lemon, 7)
                             .depth(22);
    d.stroke(curve({at(3.4, 1.6), at(5, 3), at(8.5, 3.5), at(12, 3), at(13.6, 1.6)}), {5},
             shaded(honey, 0.25))
        .detail()
        .on(fruit);
    for (const Point spot : {Point{4, 3.4}, {6.4, 2.7}, {10.6, 3.9}, {14.4, 3.2}})
        d.ellipse(at(spot.x, spot.y), 9, 5, cocoa).detail().on(fruit);
    d.part();
    footing(d, {at(3, 1), at(4, 1), at(3.9, 1.6), at(2.6, 1.5)}, bark, 3).flat();
    d.part();
    d.ellipse(at(8.5, 2.9), 30, 20, sea).flat();
    d.ellipse(at(8.5, 2.9), 16, 8, cream).detail();
}

// What one lands on, of the largest rat that ever lived
void spine(Drawing& d, const Moment& m) {
    constexpr Color bone = mix(cream, tan, 0.25);
    // As many bones as the picture's width allows: 472 holds 14, the last starting at 433. Each is
    // 34 wide but the step is 33, so neighbours overlap by one unit and no gap opens. Measures
    // here are plain units, not cells.
    for (double x = 4; x + 34 < m.width; x += 33) {
        d.part();
        d.line_to({x + 17, 40}, {x + 9, 54}, 6, bone);
        d.box(x, 8, x + 34, 42, bone, 9).depth(8);
    }
}

// In the tower: the god of waiting, and one of those who waited
void stone_toad(Drawing& d, const Moment&) {
    constexpr Color stone = rgb(150, 116, 150);
    const Shape& toad =
        footing(d, {at(0, 3), at(3, 0), at(7, 0), at(10, 3), at(9.6, 3.4), at(0.4, 3.4)}, stone, 8).depth(18);
    d.stroke(curve({at(1.4, 2.3), at(5, 3), at(8.6, 2.3)}), {6}, ink).detail().on(toad);
    // Lids in a lighter stone bulge over the head, each in its own part, and the closed eye is
    // drawn upon them.
    for (const double x : {3.2, 6.8}) {
        d.part();
        d.circle(at(x, 1), 24, lit(stone, 0.15)).depth(6);
        sleeping_eye(d, at(x, 1), 14);
    }
    for (const Point wart : {Point{5, 0.7}, {4.6, 1.6}, {1.8, 1.9}, {8.3, 1.7}})
        d.circle(at(wart.x, wart.y), 5, shaded(stone, 0.2)).detail().on(toad);
}

void totem(Drawing& d, const Moment&) {
    constexpr Color stone = rgb(150, 116, 150);
    const Shape& head = d.box(0, 0, 3 * cell, 3.4 * cell, stone, 8).depth(12);
    for (const double x : {0.8, 2.2}) d.circle(at(x, 1.1), 11, ink).detail();
    d.polygon({at(1.5, 1.1), at(1.9, 1.9), at(1.1, 1.9)}, shaded(stone)).detail();
    d.box(0.6 * cell, 2.2 * cell, 2.4 * cell, 2.8 * cell, ink, 4).detail().on(head);
    // The teeth start at the mouth's upper edge and stay within its 0.6 to 2.4, so they need not
    // be laid on the head.
    for (const double x : {0.9, 1.4, 1.9})
        d.box(x * cell, 2.2 * cell, (x + 0.3) * cell, 2.5 * cell, cream, 1).detail();
}

// It has been rolling a meatball to its god since before there was a temple.
void scarab(Drawing& d, const Moment& m) {
    constexpr Color shell = rgb(44, 128, 136), meat = rgb(168, 92, 62);
    d.part();
    const Shape& ball =
        footing(d, {at(1, 5.3), at(1, 3), at(3, 1), at(6, 1), at(8, 3), at(8, 5.3)}, meat, 16).depth(26);
    for (const Point crumb : {Point{2.4, 3}, {4, 1.9}, {5.6, 3.4}, {3.4, 4.4}, {6.8, 4.4}, {5.8, 1.8}})
        d.circle(at(crumb.x, crumb.y), 7, shaded(meat, 0.25)).detail().on(ball);
    d.polygon({at(2.6, 1.4), at(6.4, 1.4), at(7.4, 2.6), at(6.6, 3.1), at(6, 2.4), at(5, 3.4), at(4.2, 2.4),
               at(3, 2.9)},
              red, 8)
        .detail()
        .on(ball);
    for (const double x : {11.6, 14.4, 17.0}) {
        d.part();
        // The wave moves the foot alone, by a tenth of a cell, so hip and knee stay in place
        // beneath the shell.
        d.stroke({at(x, 4), at(x + 0.6, 4.7), at(x - 0.2 + m.wave() * 0.1, 5.4)}, {8, 5}, ink);
    }
    d.part();
    const Shape& beetle =
        footing(d, {at(9, 5), at(12, 2), at(17, 2), at(20, 5), at(19.4, 5.2), at(9.6, 5.2)}, shell, 12)
            .depth(22);
    d.stroke(curve({at(12.6, 2), at(12, 3.4), at(12.6, 5.2)}), {6}, ink).detail().on(beetle);
    d.stroke(curve({at(12.4, 3.6), at(16, 3.2), at(19.4, 4.9)}), {5}, ink).detail().on(beetle);
    for (const double x : {13.6, 15.4, 17.2}) d.ellipse(at(x, 2.8), 16, 6, honey).detail().on(beetle);
    d.part();
    d.stroke(curve({at(10, 4.2), at(8.9, 3.6), at(8.2, 3.9)}), {8, 5}, ink);
    open_eye(d, at(11, 3.9), 13, {-0.7, -0.2});
}

// Sizes are in units, 32 to a cell: the galley's 1152 by 320 is 36 by 10 cells. An outline that
// grows past its size here would be cut or left outside, so both change together.
const Table<Motif> pictures{
    {"ruin_scarab", scarab, 672, 176},
    {"ruin_stonetoad", stone_toad, 320, 112},
    {"ruin_totem", totem, 96, 112},
    {"ruin_spine", spine, 472, 56},
    {"ruin_baguette", baguette, 512, 120},
    {"ruin_eggs", eggs, 576, 128},
    {"ruin_banana", banana, 544, 152},
    {"ruin_tub", tub, 1984, 656},
    {"ruin_galley", galley, 1152, 320},
    {"ruin_sail", sail, 320, 416},
    {"ruin_tortoise", tortoise, 608, 192},
    {"ruin_tortoisesleeps", tortoise_sleeps, 608, 192},
    {"ruin_camel", camel, 976, 224},
    {"ruin_crocodile", crocodile, 1088, 128},
    {"ruin_crocodilesleeps", crocodile_sleeps, 1088, 128},
    {"ruin_amphora", amphora, 736, 320},
    {"ruin_hound", hound, 800, 224},
};

}  // namespace

}  // namespace art
