/*
 * Paints a billiard table seen from the side, the guest who aims across it, and what he says. The
 * table is in room coordinates and is put together from legs, net, rails, balls, chalk and cue,
 * with later pieces covering the joints of earlier ones. The guest has a picture size of his own
 * and is drawn in its units. His eye and his words change with the Moment, while the table stays
 * still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A guest plays billiards. One runs up his cue, across the balls, and goes into the pocket.
namespace art {

namespace {

using half::InRoom;

constexpr Color baize = rgb(58, 140, 96), mahogany = rgb(134, 70, 52), cue_wood = rgb(226, 178, 116),
                leather = rgb(112, 74, 54), chalk = rgb(84, 150, 206), yellow = rgb(244, 200, 76),
                tweed = rgb(122, 96, 118);
constexpr InRoom in{22, 18};

// X is the middle of the ball in room coordinates; its height is fixed, to suit the rail at 32.
// The number is painted on a sleeping ball only, since an awake one has a face in its place.
void ball(Drawing& d, double x, Color color, char number, bool awake) {
    const Point middle = in(x, 29.6);
    d.part();  // it lies in a case, or it would roll away
    in.box(d, x - 2.5, 28, x + 2.5, 32, mahogany, 3).depth(5);
    d.part();
    d.circle(middle, 41, color).depth(9);
    if (!awake) {
        d.circle(middle, 18, cream).detail();
        paint_letter(d, number, middle - Point{6, 11}, 22, 3.4, ink);
        return;
    }
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 14, -6}, 11, cream).flat();
        // Both pupils sit 4 to the left, toward the cue.
        d.circle(middle + Point{side * 14 - 4, -6}, 4.5, ink).detail();
    }
    // The corners of the mouth are at 20 and its middle at 13, and as y grows downward, this is a
    // worried face.
    d.stroke(curve({middle + Point{-14, 20}, middle + Point{0, 13}, middle + Point{14, 20}}), {3}, cream)
        .detail();
}

void table(Drawing& d, const Moment&) {
    for (const double x : {53.0, 122.0}) {
        d.part();
        footing(d, in({{x, 35}, {x + 5, 35}, {x + 4, 50}, {x + 1, 50}}), mahogany, 4).depth(8);
        d.ellipse(in(x + 2.5, 40), 38, 24, mahogany).depth(6);
    }
    d.part();  // where the balls go
    const Shape& net =
        footing(d, in({{134, 34}, {138, 34}, {138, 36}, {152, 50}, {134, 50}}), leather, 2).depth(8);
    // Two sets of slanting lines cross to make the mesh. They start at 128, left of the net's own
    // edge at 134, and go on past its right edge at 152, so that the corners are filled as well.
    for (int i = 0; i < 12; ++i) {
        d.line_to(in(128 + i * 2, 50), in(138 + i * 2, 36), 1.2, lit(leather, 0.3)).detail().on(net);
        d.line_to(in(128 + i * 2, 36), in(138 + i * 2, 50), 1.2, lit(leather, 0.3)).detail().on(net);
    }
    // The rail is in two pieces, and the gap from 138 to 158 is the pocket. The net must hang
    // below that gap, and the chalk stands at the start of the second piece.
    const double sides[][2] = {{48, 138}, {158, 176}};
    for (const auto& [left, right] : sides) {
        d.part();
        // The left piece ends at 35.4, a little below the top of the legs at 35, and so hides
        // where they join. The right one is deeper and goes down to 38.
        const double foot = left < 100 ? 35.4 : 38;
        const Shape& frame = in.box(d, left, 32, right, foot, mahogany, 5).depth(8);
        in.box(d, left, 32, right, 33, baize, 0).detail().on(frame);
        for (double x = left + 3; x < right; x += 8) d.circle(in(x, 34.3), 5, cream).detail().on(frame);
    }
    ball(d, 72.5, yellow, '1', false);
    ball(d, 106.5, ink, '8', true);
    d.part();  // what has gone in before
    in.box(d, 170, 37.6, 176, 49, mahogany, 6).depth(8);
    for (int i = 0; i < 3; ++i) {
        const Color colors[] = {red, yellow, chalk};
        d.circle(in(173, 40 + i * 3.2), 22, colors[i]).depth(5);
        d.circle(in(173, 40 + i * 3.2), 9, cream).detail();
    }
    d.part();
    in.box(d, 158, 22, 168, 32, chalk, 8).depth(12);
    d.ellipse(in(163, 22.4), 56, 9, lit(chalk, 0.35)).detail();
    paint_centred(d, "CHALK", in(163, 26.4), 26, cream);
    d.part();
    // In all three lines x and y add up to 76, so butt, shaft and tip lie on one straight slope of
    // one for one. Each begins a little before the last one ends. Keep the sum when moving an end,
    // or the cue gets a kink.
    d.line_to(in(24.6, 51.4), in(38, 38), 11, mahogany).depth(5);
    d.line_to(in(37, 39), in(46.6, 29.4), 9, cue_wood).depth(4);
    d.line_to(in(46, 30), in(46.9, 29.1), 9, chalk).flat();
}

// He has been aiming since breakfast.
void player(Drawing& d, const Moment& m) {
    const double look = m.wave() * 7;
    d.blob({{10, 336}, {26, 250}, {110, 214}, {250, 214}, {338, 250}, {352, 336}}, tweed).depth(14);
    d.polygon({{140, 214}, {220, 214}, {180, 280}}, cream, 3).flat();
    d.polygon({{150, 226}, {180, 238}, {210, 226}, {210, 254}, {180, 240}, {150, 254}}, red, 4);
    d.part();
    d.blob({{84, 128}, {96, 44}, {180, 16}, {264, 44}, {276, 128}, {246, 212}, {180, 232}, {114, 212}}, skin)
        .depth(16);
    for (const double side : {-1.0, 1.0}) d.ellipse({180 + side * 98, 130}, 15, 24, skin).depth(4);
    d.part();
    d.circle({138, 110}, 30, cream).flat();
    d.circle({130 + look, 114}, 13, ink).detail();
    // In frame 0 a lid of the same place and size covers white and pupil, so he blinks. It has to
    // come after both.
    if (m.frame == 0) d.circle({138, 110}, 30, shaded(skin, 0.1)).detail();
    d.stroke(curve({{196, 114}, {222, 104}, {248, 116}}), {5}, ink).detail();
    d.stroke(curve({{104, 70}, {138, 58}, {168, 72}}), {6}, smoke).flat();
    d.stroke(curve({{196, 88}, {224, 80}, {254, 92}}), {6}, smoke).flat();
    d.part();
    d.ellipse({178, 148}, 24, 19, rose).depth(5);
    d.stroke(curve({{150, 190}, {178, 184}, {208, 190}}), {4}, brick).detail();
    d.part();
    // Five strands start 8 apart on one side and rise to different heights, but they all end at
    // 250, 36, combed across.
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({{112.0 + i * 8, 34}, {170, 4.0 + i * 5}, {250, 36}}), {3}, smoke).flat();
}

void comment(Drawing& d, const Moment& m) {
    constexpr const char* words[] = {"HUSH! I'M AIMING.", "NICE SHOT."};
    // The frame number is the index, so this picture must have no frames but 0 and 1.
    paint_speech(d, words[m.frame], {12, 12}, 28, {60, 116});
}

const Table<Motif> pictures{{"mansion_billiards", table},
                            {"mansion_billiardguest", player, 360, 336},
                            {"mansion_billiardtalk", comment}};

}  // namespace

}  // namespace art
