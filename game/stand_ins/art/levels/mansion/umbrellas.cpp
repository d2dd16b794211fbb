/*
 * Draws a whole and a turned-out umbrella, three people waiting under theirs, their bags and a
 * line of speech. The people are put together from handle, head and arm, which share one layout:
 * the stick stands at x = 224 and the fist closes round it there. The handle therefore comes first
 * and the arm last. In between, each figure adds its own clothes and hair.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// They have waited in the rain for so long that one can run across their umbrellas.
namespace art {

namespace {

constexpr Color coat = rgb(96, 104, 140), shawl = rgb(176, 96, 124);

void umbrella(Drawing& d, const Moment& m) {
    const Color color = m.says("red") ? rgb(214, 70, 66) : rgb(72, 130, 190);
    // The list gives the top edge from left to right; the loop then adds the lower edge from right
    // to left, which closes the shape without crossing itself.
    std::vector<Point> outline{at(0, 8),  at(4, 6),  at(7, 3),  at(13, 0), at(17, 0),
                               at(23, 3), at(26, 6), at(30, 8), at(30, 10)};
    // Five arches, each 6 wide. The term along * (1 - along) is 0 at both ends and 0.25 in the
    // middle, so the inner arches rise from 10 to 9.4 and the first and last, where i % 4 is 0,
    // only to 9.85.
    for (int i = 4; i >= 0; --i)
        for (const double along : {0.75, 0.5, 0.25, 0.0})
            outline.push_back(at((i + along) * 6, 10 - (i % 4 ? 2.4 : 0.6) * along * (1 - along)));
    const Shape& canopy = d.polygon(outline, color, 2).depth(16);
    // The factor 0.7 and the 4.5 squeeze x towards the middle line: 15 stays 15, while 6 becomes
    // 8.7 and 24 becomes 21.3. That narrows the panel as it rises. The ribs below use the same
    // formula, so they follow the panels' edges, and both must change together.
    const auto panel = [&](double left, double right, Color of) {
        d.polygon({at(15, -0.4), at(left * 0.7 + 4.5, 3.4), at(left, 10.2), at(right, 10.2),
                   at(right * 0.7 + 4.5, 3.4)},
                  of)
            .detail()
            .on(canopy);
    };
    panel(6, 12, cream);
    panel(18, 24, cream);
    for (const double x : {6.0, 12.0, 18.0, 24.0})
        d.stroke(curve({at(15, 0), at(x * 0.7 + 4.5, 3.4), at(x, 10)}), {2.2}, shaded(color, 0.4))
            .detail()
            .on(canopy);
}

void inside_out(Drawing& d, const Moment&) {
    for (const double side : {-1.0, 1.0}) d.line_to(at(10 + side * 4, 8), at(10 + side * 9, 3.4), 4, steel);
    d.part();
    // Symmetrical about x = 10: the rim runs from the left tip to the right one, and the underside
    // leads back.
    const Shape& bowl = footing(d,
                                {at(0, 0), at(4, 4), at(8, 6), at(12, 6), at(16, 4), at(20, 0), at(19.8, 3.2),
                                 at(16.4, 7.2), at(12.4, 9), at(7.6, 9), at(3.6, 7.2), at(0.2, 3.2)},
                                rgb(236, 188, 70), 3)
                            .depth(14);
    for (const double x : {5.0, 15.0})
        d.polygon({at(x - 1.6, 3), at(x + 1.6, 3), at(10 + (x - 10) * 0.5, 9.4)}, cream).detail().on(bowl);
}

void handle(Drawing& d) {
    d.line_to({224, 0}, {224, 470}, 6, steel).flat();
    d.part();
    d.stroke(curve({{224, 462}, {224, 512}, {206, 522}, {194, 506}}), {8}, bark);
}

// The eyes are placed from y, so a caller can set the head at any height. On frame 0 they are
// narrow slits without pupils; on later frames they open, with the pupils 5 above their middle.
void head(Drawing& d, const Moment& m, double y) {
    d.circle({150, y}, 46, skin).depth(8);
    for (const double x : {142.0, 174.0}) {
        d.ellipse({x, y - 6}, 9, m.frame == 0 ? 2 : 11, cream).flat();
        if (m.frame > 0) d.circle({x + 2 * m.wave(), y - 11}, 4, ink).detail();  // somebody runs up there
    }
}

// Call it after the handle and the clothes, so that sleeve and fist lie over them. The fist's
// middle is exactly on the stick.
void arm(Drawing& d, Color color) {
    d.part();
    d.stroke(curve({{120, 420}, {160, 470}, {218, 452}}), {20, 17, 14}, color);
    d.circle({224, 450}, 15, skin);
}

void gentleman(Drawing& d, const Moment& m) {
    handle(d);
    d.part();
    for (const double x : {112.0, 168.0}) d.box(x, 590, x + 34, 640, ink, 6);
    d.polygon({{104, 372}, {186, 372}, {214, 604}, {82, 604}}, coat, 14).depth(14);
    for (const double y : {420.0, 470.0, 520.0}) d.circle({150, y}, 6, honey).detail();
    d.part();
    head(d, m, 330);
    d.stroke(curve({{128, 350}, {152, 342}, {190, 352}}), {4, 9, 3}, cocoa).flat();
    d.part();
    // The hat comes after the head because it covers the top of it: the head begins at 284 and the
    // brim lies at 306.
    d.polygon({{108, 306}, {112, 262}, {150, 248}, {190, 262}, {194, 306}}, ink, 12);
    d.line_to({94, 306}, {208, 306}, 6, ink);
    arm(d, coat);
}

// The hair goes before the head, so that only its rim shows round the face.
void lady(Drawing& d, const Moment& m) {
    handle(d);
    d.part();
    for (const double x : {118.0, 160.0}) d.box(x, 600, x + 30, 640, bark, 6);
    d.polygon({{112, 390}, {182, 390}, {226, 612}, {70, 612}}, shawl, 18).depth(14);
    d.part();
    d.circle({150, 296}, 26, smoke);
    d.circle({148, 336}, 52, smoke);
    d.part();
    head(d, m, 346);
    d.line_to({146, 370}, {172, 366}, 2.5, brick).detail();
    d.part();
    d.box(60, 500, 118, 548, honey, 8).depth(6);  // her handbag
    arm(d, shawl);
}

// His umbrella was cheap.
void soaked(Drawing& d, const Moment& m) {
    handle(d);
    d.part();
    for (const double x : {114.0, 164.0}) d.box(x, 590, x + 32, 640, cocoa, 6);
    d.polygon({{108, 376}, {184, 376}, {200, 600}, {92, 600}}, teal, 14).depth(14);
    d.part();
    head(d, m, 334);
    d.stroke(curve({{140, 362}, {156, 354}, {176, 362}}), {3}, ink).detail();
    d.part();
    for (int i = 0; i < 6; ++i) d.line_to({110.0 + i * 15, 300}, {102.0 + i * 18, 330}, 7, bark);
    for (int i = 0; i < 4; ++i) {
        // The remainder brings a drop back to the top once it has fallen 200, and 0.27 keeps the
        // four apart. At beat 0.5 they are at 450, 504, 358 and 412.
        const double fall = std::fmod(m.beat + i * 0.27, 1.0);
        d.ellipse({96.0 + i * 38, 350 + fall * 200}, 4, 8, ice).flat();
    }
    arm(d, teal);
}

void bags(Drawing& d, const Moment&) {
    const Color colors[] = {cocoa, rgb(64, 112, 130), rgb(188, 120, 60)};
    // Three bags, each 32 high, fill the 96 by 96 of the table. Another bag needs a colour in the
    // list and a taller picture.
    for (int i = 0; i < 3; ++i) {
        const double top = i * 32.0;
        d.part();
        d.box(0, top, 96, top + 32, colors[i], 5).depth(6);
        for (const double x : {18.0, 70.0}) d.box(x, top, x + 8, top + 32, shaded(colors[i], 0.4)).detail();
        d.box(40, top + 6, 56, top + 12, honey, 2).detail();
    }
}

void about_the_bus(Drawing& d, const Moment&) {
    paint_speech(d, "WAS THAT THE BUS?", {12, 12}, 30, {545, 112});
}

const Table<Motif> pictures{
    {"spr_mansion_thebus", about_the_bus},
    {"spr_mansion_bags", bags, 96, 96},
    {"spr_mansion_umbrella", umbrella, 960, 336},
    {"spr_mansion_umbrella_torn", inside_out, 640, 304},
    {"spr_mansion_waiting_gent", gentleman, 320, 640},
    {"spr_mansion_waiting_lady", lady, 320, 640},
    {"spr_mansion_waiting_soaked", soaked, 320, 640},
};

}  // namespace

}  // namespace art
