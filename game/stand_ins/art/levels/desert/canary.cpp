/*
 * Paints a giant canary in pieces: head, wing and feet, and the hose of its mask. The pieces are
 * separate pictures with sizes of their own in the table, and they share colours and, for head and
 * wing, the scalloped plumage. Frame 0 shows the bare head and later frames the masked one; the
 * wave moves only the masked eye. Wing, feet and hose ignore the frame.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The miners' canary has grown: each gallery of the mine shows another part of it.
namespace art {

namespace {

constexpr Color feathers = rgb(250, 206, 76), beak = rgb(240, 138, 52), rubber = rgb(66, 62, 78);

// Rows are 46 apart, and the remainder by 92 shifts every other one: the row at 20 starts at x 10,
// the row at 66 at x 33, the row at 112 at 10 again. The limits apply to where a scallop starts,
// so it may reach 28 further.
void plumage(Drawing& d, const Shape& on, double wide, double high) {
    for (double y = 20; y < high; y += 46)
        for (double x = std::fmod(y, 92) * 0.5; x < wide; x += 62)
            d.stroke(curve({{x, y}, {x + 14, y + 15}, {x + 28, y}}), {3}, shaded(feathers, 0.2))
                .detail()
                .on(on);
}

// It looks after whoever runs by. As soon as something is wrong with the air, it wears a mask.
void head(Drawing& d, const Moment& m) {
    d.outline = 4;
    const Shape& face =
        d.blob({{130, -60}, {480, -70}, {690, 20}, {742, 150}, {690, 270}, {560, 360}, {130, 360}, {10, 150}},
               feathers)
            .depth(30);
    // The width of 330 keeps feathers off the eye: the last scallop ends at 348, and the masked
    // rim begins at 422. The 288 is the picture's height in the table.
    plumage(d, face, 330, 288);
    d.ellipse({610, 236}, 62, 36, orange).detail().see_through(0.45).on(face);
    d.part();
    d.polygon({{712, 96}, {980, 176}, {724, 214}}, beak, 14).depth(16);
    d.line_to({730, 168}, {930, 176}, 4, shaded(beak, 0.4)).detail();
    const bool masked = m.frame > 0;
    if (masked) {
        d.part();
        d.polygon({{430, 60}, {30, 60}, {16, 100}, {430, 110}}, rubber, 4).depth(6);
        d.part();
        d.blob({{380, 30}, {560, 6}, {740, 60}, {960, 110}, {980, 210}, {760, 262}, {520, 270}, {380, 210}},
               rubber)
            .depth(20);
        d.part();
        d.box(900, 100, 1030, 230, moss, 14).depth(14);
        for (double x = 922; x < 1020; x += 24) d.line_to({x, 112}, {x, 218}, 4, shaded(moss, 0.4)).detail();
    }
    d.part();
    d.circle({520, 132}, masked ? 98 : 84, masked ? steel : cream).depth(masked ? 10 : 0);
    if (masked) d.circle({520, 132}, 80, ice).flat();
    // Without the mask the gaze is fixed at 18. With it the pupil swings: at a wave of 1 its edge
    // is 54 from the middle, well within the glass of 80.
    const double look = masked ? 30 * m.wave() : 18;
    d.circle({520 + look, 138}, masked ? 24 : 40, ink).detail();
    d.circle({532 + look, 124}, masked ? 8 : 13, cream).detail();
    if (masked) paint_speech(d, "SMELLS FUNNY", {16, 108}, 36, {400, 236});
}

void wing(Drawing& d, const Moment& m) {
    d.outline = 4;
    const Shape& body =
        d.ellipse({m.width / 2, m.height / 2}, m.width / 2 - 4, m.height * 1.1, feathers).depth(26);
    plumage(d, body, m.width, m.height);
    // Both loops count down, so the lower rows and the right-hand feathers come first and the
    // upper left ones overlap them like shingles.
    for (int row = 2; row >= 0; --row)
        for (int i = 6; i >= 0; --i) {
            d.part();
            const double x = 180 + i * 120 + row * 40, y = 40 + row * 78;
            d.blob({{x, y}, {x + 150, y - 8}, {x + 250, y + 44}, {x + 150, y + 86}, {x, y + 74}},
                   i % 2 ? shaded(feathers, 0.14 + row * 0.05) : shaded(feathers, 0.05 + row * 0.05))
                .depth(9);
        }
}

void feet(Drawing& d, const Moment& m) {
    d.outline = 4;
    d.blob({{-20, -40}, {m.width + 20, -40}, {m.width - 90, 70}, {m.width / 2, 120}, {90, 70}}, feathers)
        .depth(26);
    for (const double x : {330.0, 830.0}) {
        d.part();
        d.line_to({x, 80}, {x, 250}, 34, beak).depth(12);
        for (double y = 130; y < 240; y += 28)
            d.line_to({x - 30, y}, {x + 30, y + 6}, 4, shaded(beak, 0.3)).detail();
        // One toe points left and two point right. The claw reuses the toe's offset times 1.14, so
        // it carries on in the same direction.
        for (const double toe : {-150.0, 70.0, 170.0}) {
            d.part();
            d.stroke({{x, 256}, {x + toe * 0.6, 262}, {x + toe, 296}}, {30, 28, 20}, beak).depth(10);
            d.part();
            d.stroke({{x + toe, 292}, {x + toe * 1.14, 316}}, {15, 4}, bark);
        }
    }
}

// Its mask has one hose, and the little one in the cage would like some of that, too. Half as large as the
// lift shaft
void hose(Drawing& d, const Moment& m) {
    std::vector<Point> line;
    for (double y = 0; y <= m.height; y += 60) line.push_back({72 + 14 * std::sin(y / 120), y});
    d.stroke(curve(line), {12}, slate).depth(6);
    for (double y = 14; y < m.height; y += 28) {
        // This must stay the same curve as the one that made the hose above, or the rings slip off
        // it. It sways 14 to either side of 72.
        const double x = 72 + 14 * std::sin(y / 120);
        d.line_to({x - 11, y}, {x + 11, y}, 2, shaded(slate, 0.4)).detail();
    }
    // This bubble is measured from the bottom and the other from the top, so they stay at their
    // own ends whatever the height.
    paint_speech(d, "AIR?", {26, m.height - 190}, 22, {72, m.height - 100});
    paint_speech(d, "MINE!", {22, 250}, 22, {72, 170});
}

const Table<Motif> pictures{{"desert_canaryhead", head, 1056, 288},
                            {"desert_hose", hose, 144, 1312},
                            {"desert_canarywing", wing, 1280, 320},
                            {"desert_canaryfeet", feet, 1152, 320}};

}  // namespace

}  // namespace art
