#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody very large lies under the graves, with one sock on. His spine comes apart behind whoever runs on
// it.
namespace art {

namespace {

constexpr Color bone = rgb(238, 226, 196), old_bone = rgb(196, 176, 158), hollow = rgb(66, 44, 62);

void vertebra(Drawing& d, const Moment&) {
    d.part();
    d.polygon({{20, 30}, {44, 30}, {38, 63}, {26, 63}}, old_bone, 4).depth(5);
    d.part();
    d.box(1, 1, 63, 38, bone, 9).depth(8);
    for (const double x : {8.0, 56.0}) d.line_to({x, 9}, {x, 30}, 2, old_bone).detail();
    d.ellipse({32, 46}, 5, 6, hollow).detail();
}

// From the back of his head over brow, nose and teeth to his chin
void skull(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(2, 8), at(8, 2), at(14, 2), at(18, 4), at(22, 8), at(21, 10), at(4, 10)}, bone, 3)
        .depth(22);
    d.part();
    d.ellipse(at(12, 5), 58, 48, hollow, 12);
    d.circle(at(12.4, 4.7), 13, honey).detail();  // he looks who that is
    d.circle(at(12.7, 4.6), 5, ink).detail();
    d.part();
    footing(d, {at(15.4, 4.6), at(17, 5), at(15.2, 6.4)}, hollow, 5);
    for (int i = 0; i < 6; ++i) {
        d.part();
        const Point tooth = at(17.2 + i * 0.62, 6 + i * 0.62);
        d.box(tooth.x - 9, tooth.y - 6, tooth.x + 10, tooth.y + 26, i == 3 ? honey : cream, 4);
    }
    d.part();
    d.stroke(curve({at(4.4, 7.6), at(6, 6.4), at(5.6, 5), at(7.4, 4.2)}), {3}, old_bone).detail();
    d.stroke(curve({at(13, 9), at(16, 8.6), at(19, 9.2)}), {5}, old_bone).detail();
}

// The far half of his chest: what runs through it is nearer
void ribs(Drawing& d, const Moment&) {
    constexpr Color far_bone = rgb(190, 138, 142);
    d.outline = 1.8;
    for (int i = 0; i < 9; ++i) {
        const double x = 12 + i * 4.3;
        d.part();
        d.stroke(curve({at(x + 2, 3), at(x - 1.2, 5), at(x - 2, 9.6), at(x + 0.6, 14.4)}), {11, 15, 15, 10},
                 far_bone)
            .depth(8);
    }
}

// The breastbone, and a near rib that has come off below: one slides through
void breastbone(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(0.9, 1.4), at(4, 0.6), at(38, 0.6), at(40.1, 1.4), at(40.1, 3.1), at(0.9, 3.1)}, bone, 10)
        .depth(16);
    for (int i = 0; i < 9; ++i) d.circle(at(3 + i * 4.3, 1.9), 8, old_bone).detail();
    d.part();
    footing(d, {at(10.9, 2.6), at(14.1, 2.6), at(14.1, 11.4), at(13, 12.05), at(10.9, 12.05)}, bone, 7)
        .depth(16);
    d.stroke({at(11, 7.6), at(12, 8.1), at(12.6, 7.5), at(14, 8)}, {2.6}, hollow).detail();
}

void legs(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(2, 11), at(8, 11), at(12, 11), at(9, 16), at(2, 16)}, bone, 6).depth(24);
    d.ellipse(at(5, 13.6), 34, 26, hollow);
    d.part();
    footing(d, {at(8, 11), at(17, 2), at(21, 2), at(21, 7), at(17, 7), at(8, 16)}, bone, 5).depth(26);
    d.part();  // a shin is two bones
    footing(d, {at(20, 2), at(21, 2), at(53, 34), at(57, 34), at(57, 36), at(50, 36), at(20, 6)}, bone, 5)
        .depth(26);
    d.line_to(at(24.5, 8), at(43, 26.5), 9, hollow).detail();
    d.part();
    d.circle(at(19, 4.4), 62, bone).depth(18);
    d.stroke(curve({at(18, 5.4), at(19, 6), at(20.2, 5.2)}), {4}, old_bone).detail();

    d.part();  // the sock has a hole
    footing(d, {at(39, 20), at(53, 34), at(57, 34), at(57.4, 36), at(50, 36), at(36.6, 22.6)}, red, 5)
        .depth(20);
    for (int i = 0; i < 6; ++i) {
        const double x = 40 + i * 2.2;
        d.polygon({at(x, x - 19), at(x + 1, x - 18), at(x - 1.3, x - 15.7), at(x - 2.3, x - 16.7)}, cream)
            .detail();
    }
    d.part();
    d.ellipse(at(57.6, 34.9), 24, 28, bone).depth(8);
    d.ellipse(at(58, 34.4), 9, 8, old_bone).detail();
}

const Table<Motif> pictures{
    {"spr_crumbling_vertebra", vertebra, 64, 64}, {"spr_crumbling_skull", skull, 768, 352},
    {"spr_crumbling_ribs", ribs, 1728, 480},      {"spr_crumbling_breastbone", breastbone, 1312, 400},
    {"spr_crumbling_legs", legs, 1920, 1184},
};

}  // namespace

}  // namespace art
