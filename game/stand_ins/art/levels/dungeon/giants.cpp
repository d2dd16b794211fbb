#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Who is large enough to be run over in the depth of the dungeon.
namespace art {

namespace {

constexpr Color hide = rgb(206, 62, 54), horn = rgb(242, 222, 176), maw = rgb(104, 40, 66);

// A stump of ivory with rings around it
void tooth(Drawing& d, double left, double top, double right, double bottom, double taper) {
    d.part();
    d.polygon({at(left, top), at(right, top), at(right - taper, bottom), at(left + taper, bottom)}, cream, 9)
        .depth(14);
}

// The left half of his face, from the tip of a horn to his upper lip; the other one is its mirror image. It
// goes on beyond the picture where both meet, or there would be a line down his nose.
void devil_face(Drawing& d, const Moment&) {
    const double middle = 46;
    d.outline = 3;
    tooth(d, 21, 27, 25, 37, 0.4);
    d.part();
    const Shape& face = footing(d,
                                {at(0, 11), at(13, 11), at(14, 12), at(20, 12), at(22, 10), at(26, 10),
                                 at(28, 12), at(middle, 12), at(middle, 28), at(0, 28)},
                                hide, 2)
                            .flat();
    d.ellipse(at(8, 22), 150, 110, lit(hide, 0.16)).detail().on(face);
    for (const double y : {14.6, 15.8})  // he frowns
        d.stroke(curve({at(33, y), at(39, y + 0.7), at(middle, y)}), {5}, shaded(hide)).detail().on(face);
    d.box(0, 27 * cell, middle * cell, 28 * cell, shaded(hide, 0.4)).detail().on(face);

    d.part();  // an eyebrow, an eye so far up that he sees who runs over it, and half a nose
    const Shape& eye = d.ellipse(at(29, 17.2), 168, 112, cream).depth(14);
    d.circle(at(31.4, 17), 46, honey).detail().on(eye);
    d.ellipse(at(31.5, 17), 15, 36, ink).detail().on(eye);
    footing(d, {at(21, 12.2), at(36, 14.6), at(35.4, 16), at(21, 14.4)}, ink, 10).flat();
    d.part();
    d.blob({at(40, 19.5), at(38, 24.5), at(41, 26.4), at(middle + 2, 26.4), at(middle + 2, 19)},
           shaded(hide, 0.12))
        .flat();
    d.ellipse(at(41.4, 24.7), 36, 22, ink).detail();

    d.part();
    const Shape& spike = footing(d, {at(0, 0), at(2, 0), at(14, 12), at(0, 16)}, horn, 2).depth(22);
    for (int ring = 0; ring < 5; ++ring)
        d.line_to(at(-1, 4.4 + ring * 2.5), at(4.6 + ring * 2.3, 2.4 + ring * 2.4), 5, shaded(horn))
            .detail()
            .on(spike);
}

// Half of his chin, with a tooth that stands up from it
void devil_jaw(Drawing& d, const Moment&) {
    const double middle = 46;
    d.outline = 3;
    tooth(d, 4, 3.6, 6, 0, 0);
    d.part();
    const Shape& chin =
        footing(d, {at(0, 3), at(middle, 3), at(middle, 12), at(30, 12), at(8, 8)}, hide, 10).flat();
    d.box(0, 3 * cell, middle * cell, 3.7 * cell, shaded(hide, 0.4)).detail().on(chin);
    d.part();
    d.blob({at(13, 3.1), at(middle + 2, 3.1), at(middle + 2, 5.4), at(20, 4.6)}, rose).flat();
    d.part();
    footing(d, {at(36, 7), at(middle, 6.4), at(middle, 13), at(42, 13)}, ink, 16).flat();
}

// Dark enough that whoever runs over his tongue is seen
void devil_maw(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, maw).fade(shaded(maw, 0.5)).flat();
}

// It hangs out of the corner of his mouth, for whoever looks for the way in.
void devil_tongue(Drawing& d, const Moment& m) {
    d.outline = 3;
    const double end = m.width - 60, floor = m.height - 2;
    const Shape& tongue =
        d.polygon({{0, 8}, {end - 90, 34}, {end, 4}, {end + 56, 24}, {end + 20, floor}, {0, floor}}, rose, 22)
            .depth(12);
    d.stroke(curve({{0, 44}, {end - 80, 56}, {end + 10, 32}}), {6}, shaded(rose, 0.25)).detail().on(tongue);
}

constexpr Color bone = rgb(246, 232, 204);

// Half of a tail, from its tip down to the back
void bone_tail(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& fin =
        footing(d, {at(0, 0), at(2, 0), at(10, 8), at(10, 9), at(8, 9), at(0, 3)}, bone, 2).depth(9);
    for (const double y : {0.8, 1.6, 2.4})
        d.line_to(at(0, y), at(9, 7.2 + y * 0.7), 3, shaded(bone, 0.2)).detail().on(fin);
}

// One runs over it, so it is as flat as a floor on top.
void bone_spine(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(-8, 0.1 * cell, 4 * cell + 8, cell, bone, 2).depth(7);
    for (const double x : {1.0, 3.0}) {
        d.part();
        d.polygon({at(x - 0.7, 0), at(x + 0.7, 0), at(x + 0.4, 1.7), at(x - 0.4, 1.7)}, bone, 6).depth(7);
    }
}

void bone_rib(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double middle = m.width / 2;
    d.stroke(curve({{middle - 12, m.height + 8}, {middle + 12, m.height / 2}, {middle, 0}}),
             {13, 13, 12, 12, 11, 11, 10, 10, 10, 9, 9}, bone)
        .depth(7);
}

void bone_knob(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(1, 1, m.width - 1, m.height - 4, bone, 14).depth(8);
}

// It falls off to its nose as steeply as the way does that leads over it.
void bone_skull(Drawing& d, const Moment& m) {
    d.outline = 3;
    footing(d, {at(0, 0), at(13, 0), at(30, 17), at(30, 19), at(29, 19), at(26, 16), at(0, 16)}, bone, 4)
        .depth(20);
    for (int i = 0; i < 9; ++i)
        footing(d, {at(9 + i * 2, 15.6), at(10.6 + i * 2, 15.6), at(9.9 + i * 2, 17.4)}, bone, 2).depth(5);
    d.part();
    d.circle(at(11, 6.4), 112, ink).flat();
    d.circle(at(11 + 0.6 * m.wave(), 6.8), 15, orange).detail();  // somebody still looks out
    d.ellipse(at(23.4, 13.2), 20, 12, ink, 45).detail();
    d.stroke(curve({at(3, 3), at(4.4, 8), at(3, 13)}), {5}, shaded(bone, 0.25)).detail();
}

void bone_chin(Drawing& d, const Moment&) {
    d.outline = 3;
    d.polygon({at(0, 0), at(5, 0.6), at(26, 5.4), at(28, 7), at(24, 7.4), at(3, 4)}, bone, 12).depth(12);
    for (int i = 0; i < 8; ++i)
        d.polygon({at(9 + i * 2, 1.9 + i * 0.45), at(10.4 + i * 2, 2.2 + i * 0.45),
                   at(9.8 + i * 2, 0.4 + i * 0.45)},
                  bone, 2);
}

constexpr Color iron = rgb(74, 76, 96), white = rgb(250, 244, 230);

// What fries in it is laid over its bottom.
void pan(Drawing& d, const Moment&) {
    d.outline = 3;
    footing(d,
            {at(0, 8), at(9, 8), at(17, 0), at(19, 0), at(25, 6), at(101, 6), at(107, 0), at(109, 0),
             at(109, 2.6), at(103, 8), at(23, 8), at(18, 3.4), at(10.6, 10), at(0, 10)},
            iron, 2)
        .depth(12);
    d.stroke({at(18.6, 0.5), at(24.8, 6.5), at(101.2, 6.5), at(107.4, 0.5)}, {4, 4, 4, 4}, lit(iron, 0.3))
        .detail();
    d.part();
    d.box(0.2 * cell, 8 * cell, 8.6 * cell, 10 * cell, cocoa, 6).depth(10);
    d.ellipse(at(1.6, 9), 18, 11, ink).flat();  // by which it hangs on its nail
}

void fried_egg(Drawing& d, const Moment&) {
    d.outline = 3;
    footing(d, {at(0, 2), at(3, 2), at(7, 0), at(10, 0), at(14, 2), at(17, 2), at(17, 2.7), at(0, 2.7)},
            white, 3)
        .depth(8);
    d.part();
    footing(d, {at(4.6, 1.2), at(7, 0), at(10, 0), at(12.4, 1.2), at(11, 1.9), at(6, 1.9)}, honey, 6)
        .depth(9);
    d.ellipse(at(7.4, 0.7), 22, 6, white).detail();
}

void bacon(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Shape& strip = d.box(0, 0, m.width, 1.5 * cell, brick, 3).depth(6);
    for (const double y : {0.45, 1.05}) {
        std::vector<Point> fat;
        for (int i = -1; i < 26; ++i) fat.push_back(at(i * 0.5, y + (i % 2 ? 0.14 : -0.14)));
        d.stroke(curve(fat), {5}, lit(rose, 0.5)).detail().on(strip);
    }
}

// One runs along its flat side. Its handle is as long as that of any other, however long the blade is.
void long_knife(Drawing& d, const Moment& m) {
    const double handle = 5 * cell;
    d.outline = 3;
    const Shape& blade = d.polygon({{handle, 1},
                                    {m.width - 1, 1},
                                    {m.width - 1, m.height - 14},
                                    {m.width - 14, m.height - 2},
                                    {handle, m.height - 2}},
                                   smoke, 3)
                             .depth(10);
    d.line_to({handle, m.height - 16}, {m.width, m.height - 16}, 2, steel).detail().on(blade);
    d.part();
    d.box(1, 1, handle, m.height - 2, cocoa, 12).depth(12);
    for (const double x : {0.2, 0.5, 0.8}) d.circle({handle * x, m.height / 2}, 6, smoke).flat();
}

void crust(Drawing& d, const Shape& bread, double width, double height) {
    for (double x = 50; x < width - 30; x += 96)
        d.stroke(curve({{x, height * 0.2}, {x + 26, height * 0.36}, {x + 38, height * 0.62}}), {7, 9, 5},
                 lit(tan, 0.45))
            .detail()
            .on(bread);
}

void baguette(Drawing& d, const Moment& m) {
    d.outline = 3;
    crust(d, d.box(1, 1, m.width - 1, m.height - 2, tan, 20).depth(16), m.width, m.height);
}

void loaf(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& bread =
        footing(d, {at(0, 0), at(20, 0), at(36, 8), at(39, 8), at(39, 10), at(20, 10), at(20, 9), at(0, 9)},
                tan, 6)
            .depth(24);
    crust(d, bread, 34 * cell, 9 * cell);
}

const Table<Motif> pictures{
    {"kitchenlongknife", long_knife},
    {"kitchenbaguette", baguette},
    {"kitchenloaf", loaf, 1248, 320},
    {"kitchenpan_iron", pan, 3488, 320},
    {"kitchenpan_egg", fried_egg, 544, 96},
    {"kitchenpan_bacon", bacon, 384, 48},
    {"kitchenbone_tail", bone_tail, 320, 288},
    {"kitchenbone_spine", bone_spine, 128, 64},
    {"kitchenbone_rib", bone_rib},
    {"kitchenbone_knob", bone_knob},
    {"kitchenbone_skull", bone_skull, 960, 608},
    {"kitchenbone_chin", bone_chin, 960, 256},
    {"kitchendevil_face", devil_face, 1408, 1184},
    {"kitchendevil_jaw", devil_jaw, 1408, 384},
    {"kitchendevil_maw", devil_maw},
    {"kitchendevil_tongue", devil_tongue},
};

}  // namespace

}  // namespace art
