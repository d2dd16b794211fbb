// What the town has saved up for midnight. All of it is as large as the house of whoever paid for it.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color paper = rgb(226, 62, 92), wood = rgb(124, 84, 96);

// Opens a part of its own before painting, so callers leave d.part() out. What a caller draws next
// without another d.part() joins the eyes, as the wheel's mouth does.
void eyes(Drawing& d, Point between, double apart, double size, Point look) {
    d.part();
    paint_eyes(d, between, apart, size, look);
}

void skyrocket(Drawing& d, const Moment&) {
    constexpr half::InRoom in{25, 24};
    // The reference is used again after further lines have been added to d, so it has to stay
    // valid while the drawing grows. The other pictures lean on this as well.
    const Shape& ramp = footing(d, in({{26, 38.3}, {38, 26}, {42, 26}, {42, 38.3}}), wood, 2).depth(6);
    // The slope passes x 34 at about y 30, so the first line, which starts at y 28, begins above
    // the ramp. on(ramp) is what ties the lines to it.
    for (int i = 0; i < 5; ++i)
        d.line_to(in(34 + i * 1.8, 38), in(34 + i * 1.8, 28), 2, shaded(wood)).detail().on(ramp);
    d.part();
    const Shape& tube =
        footing(d, in({{27, 37}, {38, 26}, {42, 26}, {42, 31}, {35, 38}, {28, 38}}), paper, 3).depth(12);
    for (int i = 0; i < 3; ++i) {
        const double x = 29 + i * 2.6, y = 35 - i * 2.6;
        d.line_to(in(x, y - 1), in(x + 6, y + 5), 7, cream).detail().on(tube);
    }
    d.part();
    // The cap reuses the tube's corners at 38, 42 and 31, so both have to move together. It comes
    // after the tube to lie over its end.
    footing(d, in({{36.4, 27.6}, {38, 26}, {42, 26}, {42, 31}, {41, 32.2}}), honey, 3).depth(8);
    eyes(d, in(39.6, 28.2), 9, 8, {0.8, -0.8});
}

// It turns as long as there is somebody in it.
void catherine_wheel(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{50, 1};
    d.line_to(in(69.5, 10), in(69.5, 23), 3, wood);
    d.part();
    in.box(d, 68, 0.6, 71, 9, wood, 2).depth(8);

    d.part();
    const Shape& upper =
        footing(d, in({{53, 8}, {85, 8}, {85, 11}, {56, 11}, {56, 16}, {53, 16}}), paper, 7).depth(7);
    d.part();
    const Shape& lower = footing(d,
                                 in({{53, 28},
                                     {56, 28},
                                     {64, 36},
                                     {76, 36},
                                     {82, 30},
                                     {82, 18},
                                     {85, 18},
                                     {85, 38.4},
                                     {53, 38.4}}),
                                 paper, 3)
                             .depth(9);
    for (int i = 0; i < 9; ++i) {
        // Nine bands, four apart, fill exactly 36, so the spacing holds when one wraps. In frame 4
        // the ninth gives (32 + 4) % 36 = 0 and starts again at x 53. The bands look the same
        // again after four frames.
        const double x = 53 + (i * 4 + m.frame) % 36;
        // The two halves of a band meet at y 17, just below the upper piece, and slant in opposite
        // directions from there.
        d.polygon(in({{x, 7}, {x + 2, 7}, {x + 1, 17}, {x - 1, 17}}), honey).detail().on(upper);
        d.polygon(in({{x, 17}, {x + 2, 17}, {x + 5, 39}, {x + 3, 39}}), honey).detail().on(lower);
    }
    d.part();
    const Shape& hub = in.box(d, 67, 22, 72, 35, teal, 4).depth(12);
    for (const double y : {30.0, 32.4}) in.box(d, 66, y, 73, y + 1, cream, 0).detail().on(hub);
    eyes(d, in(69.5, 25.6), 15, 13, {m.wave(), m.wave(1, 0.25)});
    d.stroke(curve({in(68.2, 28), in(69.5, 28.8), in(70.8, 28)}), {3}, ink).detail();

    // Stays set for whatever is drawn afterwards, so the sparks have to come after all that needs
    // an outline.
    d.outline = 0;
    for (const Point end : {Point{54.5, 16.4}, Point{83.5, 17.4}, Point{54.5, 27.4}, Point{83.5, 11.4}})
        for (int i = 0; i < 7; ++i) {
            // The end is in neither seed, so all four ends throw the same seven sparks within a
            // frame. Multiplying the frame by 9, which is more than the seven sparks, keeps one
            // frame from reusing the direction seeds of another.
            const double far = 14 + 26 * scatter(i * 4 + m.frame, 3);
            const Point tip = in(end.x, end.y) + towards(scatter(i + m.frame * 9, 5) * 360) * far;
            d.line_to(in(end.x, end.y), tip, 2, i % 2 ? lemon : orange).detail();
        }
}

// The tube that is wound up behind it, and burns from its end
void spiral(Drawing& d, const Moment& m) {
    // The height is not read: half the width gives both the centre and the radius, so the drawing
    // has to be square for the disc to sit in its middle.
    const double size = m.width / 2;
    const Point middle{size, size};
    d.outline = 0;
    d.circle(middle, size - 4, rgb(58, 44, 106)).detail();
    constexpr double turns = 4;
    constexpr int steps = 72;
    // Each step is a short line at one radius, 5 degrees long, and the next lies slightly farther
    // out. The radius grows from 0.2 to nearly 1 times size - 22, and the whole spiral turns once
    // while beat goes from 0 to 1.
    for (int i = 0; i < steps * int(turns); ++i) {
        const double far = (size - 22) * (0.2 + 0.8 * i / (steps * turns));
        const double angle = 360.0 * i / steps + m.beat * 360;
        // The colour changes after six steps, or 30 degrees. Twelve changes fit into one turn, an
        // even number, so neighbouring windings have the same colour side by side and the stripes
        // line up like spokes.
        const Color tube = i / 6 % 2 ? rgb(150, 66, 116) : rgb(178, 128, 98);
        d.line_to(middle + towards(angle) * far, middle + towards(angle + 360.0 / steps) * far, 11, tube)
            .detail();
    }
    for (int i = 0; i < 9; ++i) {
        // 288 steps of 5 degrees are four whole turns, so the tube ends at beat * 360 again, and
        // there the sparks begin. They fan out over 40 degrees, beyond the size - 22 where the
        // tube stops. With a fraction in turns they would come away from its end.
        const double far = size - 14 + 12 * scatter(i + m.frame, 4), angle = m.beat * 360 + i * 5;
        d.circle(middle + towards(angle) * far, 5, i % 2 ? lemon : orange).detail();
    }
}

void firecracker(Drawing& d, const Moment&) {
    constexpr half::InRoom in{125, 19};
    // The fuse starts at y 24.4, below the tube's upper edge at 24, so the tube has to be drawn
    // later to hide where it begins.
    d.stroke(curve({in(128.5, 24.4), in(128.2, 22), in(126.4, 21.6), in(126, 20)}), {3}, cream);
    d.part();
    const Shape& tube = in.box(d, 127, 24, 130, 38.3, paper, 4).depth(10);
    for (const double y : {25.0, 36.4}) in.box(d, 126, y, 131, y + 0.8, honey, 0).detail().on(tube);
    eyes(d, in(128.5, 28), 11, 10, {-0.8, 0});
    d.part();
    in.box(d, 127.8, 30.2, 129.2, 31.4, ink, 7).flat();
}

void matchbox(Drawing& d, const Moment&) {
    constexpr half::InRoom in{204, 14};
    for (int i = 0; i < 5; ++i) {
        // scatter gets nothing but the index and a constant, so the matches stand unevenly but
        // keep their heights from frame to frame.
        const double x = 208.5 + i * 3, top = 17 + 2 * scatter(i, 4);
        d.part();
        // The sticks reach down to y 23 while the sleeve starts at 22, so the sleeve must follow
        // to cover their ends.
        d.line_to(in(x, top), in(x + 0.4, 23), 6, tan).depth(2);
        d.ellipse(in(x, top), 10, 13, i == 2 ? ink : paper).depth(4);
    }
    d.part();
    const Shape& sleeve = in.box(d, 206, 22, 224, 30, sea, 3).depth(10);
    in.box(d, 206, 28, 224, 30, bark, 0).detail().on(sleeve);
    d.part();
    d.blob({in(213, 27.6), in(212.6, 25), in(214, 23.8), in(214.8, 22.7), in(216.6, 25), in(216, 27.6)},
           orange)
        .depth(4);
    eyes(d, in(214.5, 26), 7, 6, {-0.6, 0.6});
}

// Everybody has come, and nobody looks at the road.
void crowd(Drawing& d, const Moment& m) {
    constexpr Color coats[] = {grape, sea, brick, teal, moss};
    d.line = night;
    // Coats are 38 wide and 38 apart, so the row is closed but for the scatter. A width of 640
    // gives 17 people, since 16 * 38 = 608 is still below 610.
    for (int i = 0; i * 38 < m.width - 30; ++i) {
        const double x = 22 + i * 38 + 8 * scatter(i, 2), y = 34 + 26 * scatter(i, 3);
        const Color coat = mix(coats[i % 5], night, 0.45), face = mix(i % 3 ? skin : tan, night, 0.35);
        d.part();
        // Goes 8 past the lower edge of the drawing, so that the bottom of the coat is not seen.
        d.box(x - 19, y + 14, x + 19, m.height + 8, coat, 12).flat();
        d.circle({x, y}, 14, face).flat();
        d.ellipse({x + 2, y - 1}, 4, 5, ink).detail();
        for (const double side : {-5.0, 6.0}) d.circle({x + side, y - 8}, 2, ink).detail();
    }
}

// Nothing, until somebody has lit it
void burst(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    constexpr Color lights[] = {lemon, rose, mint, sky, orange};
    // At progress 1 the outer ring lies at 0.97 * 0.98, about 0.95 of half the width, and so stays
    // inside the picture.
    const double size = m.width / 2, grown = 0.25 + 0.72 * m.progress;
    d.outline = 0;
    for (int i = 0; i < 48; ++i) {
        const double far = size * grown * (i % 3 == 0 ? 0.5 : i % 3 == 1 ? 0.78 : 0.98);
        const Point way = towards(i * 7.5), middle{size, size};
        // The last character of the name picks the colours, so the name must not be empty: back()
        // needs a character. With '1', which is 49 in ASCII, the three rings get 49, 50 and 51 %
        // 5, that is orange, lemon and rose.
        const Color light = lights[(i % 3 + int(m.name.back())) % 5];
        // The inner end moves from 0.5 to 0.9 of the way out, so a streak shrinks towards its tip
        // as it flies.
        d.line_to(middle + way * (far * (0.5 + 0.4 * m.progress)), middle + way * far, 2.6, light)
            .detail()
            .see_through(1.1 - m.progress * 0.8);
        d.circle(middle + way * far, 3.4, cream).detail().see_through(1.1 - m.progress * 0.8);
    }
}

// The smallest of all. It can't wait.
void battery(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{16, 28};
    const bool goes_off = m.frame > 0;
    // The else further down belongs to this if and not to the loop: there are either sparks or an
    // unlit fuse.
    if (goes_off)
        for (int i = 0; i < 22; ++i) {
            constexpr Color sparks[] = {lemon, orange, cream, rose};
            // Each spark adds its own offset to the beat and wraps at 1, so they don't all leave
            // the box together.
            const double flown = std::fmod(m.beat + scatter(i, 2), 1), side = 2 * scatter(i, 7) - 1;
            // The climb slows down on its way: 14 * flown * (1 - 0.55 * flown) is highest at about
            // 6.4, when flown is 0.91, and has sunk to 6.3 at 1. The sparks shrink from 5 to 1.6
            // meanwhile.
            d.circle(in(19 + 2.6 * side * flown, 36 - 14 * flown * (1 - 0.55 * flown)), 5 - 3.4 * flown,
                     sparks[i % 4])
                .detail();
        }
    else
        d.stroke(curve({in(19, 36), in(19.2, 35.2), in(20, 35.4), in(20.2, 34.6)}), {2}, cream);
    d.part();
    const Shape& box = in.box(d, 18, 36, 20, 38.2, goes_off ? shaded(paper, 0.45) : paper, 3).depth(6);
    in.box(d, 18, 37.5, 20, 37.8, honey, 0).detail().on(box);
    eyes(d, in(19, 36.9), 7, goes_off ? 7 : 6, {-0.4, goes_off ? -0.8 : 0.2});
}

// The functions above are local to this file, so the table is the way to reach them, and a new
// picture needs its entry here.
const Table<Motif> pictures{{"street_skyrocket", skyrocket},
                            {"street_catherine", catherine_wheel},
                            {"street_firecracker", firecracker},
                            {"street_spiral", spiral},
                            {"street_matchbox", matchbox},
                            {"street_crowd", crowd},
                            {"street_burst", burst},
                            {"street_battery", battery}};

}  // namespace

}  // namespace art
