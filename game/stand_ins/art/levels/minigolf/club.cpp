// Who belongs to the club: a champion flat on his belly, somebody on a treadmill, a mower, and those who sit
// behind the players

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color flesh = rgb(240, 186, 146);

// He reads the green with one eye, his cheek on the ground. Then somebody breaks what he has aimed at.
void champion(Drawing& d, const Moment& m) {
    const bool shocked = m.frame > 0;
    // The cap's brim reaches out to x = -1.4 and would start left of the picture. The shift of 1.6
    // brings it to 0.2, and it holds for everything drawn below, the speech included.
    d.place = d.place.at(at(1.6, 0));
    d.part();
    d.blob({at(11, 14), at(12, 8), at(18, 5.4), at(25, 7), at(26, 14)}, mint).depth(24);  // his back
    for (int i = 0; i < 5; ++i)
        for (int k = 0; k < 4; ++k)
            if ((i + k) % 2)
                d.box((15 + i * 2) * cell, (7.4 + k * 1.6) * cell, (17 + i * 2) * cell, (9 + k * 1.6) * cell,
                      mix(mint, teal, 0.3))
                    .detail();
    d.part();
    d.blob(
         {at(1, 10), at(1.6, 5.6), at(5, 2.8), at(10, 3), at(13.4, 6), at(14, 11), at(12, 13.8), at(3, 13.8)},
         flesh)
        .depth(24);
    d.part();
    d.blob({at(1.4, 6.6), at(0.6, 4), at(4, 1.4), at(10, 0.8), at(14, 4), at(13.6, 6), at(9, 3.4)}, rose)
        .depth(14);
    d.blob({at(0.4, 6.8), at(-1.4, 5.6), at(1.2, 4.4), at(3, 5.4)}, shaded(rose, 0.2)).depth(5);
    d.part();
    d.blob({at(1.8, 8.4), at(-0.6, 10.4), at(1.8, 11.2)}, shaded(flesh, 0.12)).depth(6);
    for (const double x : {3.6, 8.2}) {
        d.part();
        const Point eye = at(x, 7.7);
        // While he aims, the eye at 8.2 is pinched shut and the one at 3.6 stays open. Once
        // shocked, both take the path below.
        if (!shocked && x > 5) {
            paint_bend(d, eye, 34, -14, 7);
            continue;
        }
        // Shock makes the white larger, 46 instead of 34, and the pupil smaller, 8 instead of 14.
        // Only then does the pupil tremble with the wave.
        d.circle(eye, shocked ? 46 : 34, cream).flat();
        d.circle(eye + Point{shocked ? -8.0 : -16.0, shocked ? m.wave() * 3 : 4}, shocked ? 8 : 14, ink)
            .detail();
    }
    d.part();
    if (shocked)
        d.ellipse(at(5.6, 11.7), 44, 40, brick).flat();
    else
        d.blob({at(4.4, 11.8), at(5.4, 11.3), at(7, 11.9), at(5.4, 12.4)}, brick).flat();
    paint_speech(d, shocked ? "MY TEE!" : "HUSH!", at(0.4, 11.7), 30, at(4.6, 12.8));
}

// He has run for nine years, and hasn't come any closer to the hole.
void treadmill(Drawing& d, const Moment& m) {
    const double step = m.wave();
    d.stroke({at(19, 12), at(21, 4), at(17.6, 4)}, {12, 9}, steel);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The sign of side sets the legs against each other, and max lifts a foot only while it is
        // in front. With step = 1 one foot is at (12.4, 10.6) and the other at (6.4, 11.6). The
        // shoe below repeats the same terms and has to be changed along with them.
        d.stroke(curve({at(10, 8.4), at(10 + side * step * 2, 10),
                        at(9.4 + side * step * 3, 11.6 - std::max(0.0, side * step))}),
                 {26, 18}, flesh);
        d.ellipse(at(9.8 + side * step * 3, 11.7 - std::max(0.0, side * step)), 30, 12, cream).depth(4);
    }
    d.part();
    // Drawn after the legs, so that it hides where they begin at 8.4.
    d.blob({at(6, 6), at(7, 2.8), at(11, 2.4), at(14, 5), at(13.6, 8.2), at(10, 9.4), at(7, 8.8)}, lemon)
        .depth(22);
    d.box(6.4 * cell, 7.9 * cell, 13.6 * cell, 9 * cell, sky, 12).depth(5);
    d.part();
    d.stroke(curve({at(9.6, 4.4), at(11.6, 5.6 + step * 0.4), at(13.6, 4.6 - step * 0.4)}), {16, 12}, flesh);
    d.part();
    d.circle(at(11, 1.6), 46, flesh).depth(10);
    d.box(9.5 * cell, 0.5 * cell, 12.5 * cell, 1.1 * cell, red, 4).flat();
    d.circle(at(11.8, 1.7), 6, ink).detail();
    d.ellipse(at(12, 2.4), 12, 7, brick).detail();
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Four drops a quarter of a beat apart. During its fall a drop moves one cell to the left
        // and two down, then starts again at his head.
        const double falls = std::fmod(m.beat + i * 0.25, 1);
        d.ellipse(at(8.6 - i * 0.7 - falls, 1 + i * 0.4 + falls * 2), 5, 8, sky).flat();
    }
}

// His cheese brings back whatever comes low enough: balls, and whoever runs after them.
void kennel(Drawing& d, const Moment&) {
    d.part();
    d.box(0.7 * cell, 2.6 * cell, 6.3 * cell, 7 * cell, tan, 6).depth(10);
    d.ellipse(at(3.5, 5.4), 62, 62, ink).flat();
    // The board comes after the round doorway and cuts off its lower edge, which gives the kennel
    // a threshold.
    d.box(0.7 * cell, 6.4 * cell, 6.3 * cell, 7 * cell, shaded(tan, 0.2)).flat();
    d.part();
    d.polygon({at(0.1, 3), at(3.5, 0.3), at(6.9, 3), at(6.9, 3.5), at(0.1, 3.5)}, red, 6).depth(8);
    paint_centred(d, "FIDO", at(3.5, 1.9), 26, cream);
}

void fetch(Drawing& d, const Moment&) { paint_speech(d, "FETCH!", at(0.4, 0.4), 32, at(13, 2.4)); }

// Only what stays low comes out at its other end.
void mower(Drawing& d, const Moment& m) {
    // The width in cells, so the hood fits whatever width the moment gives. It has to be above 8,
    // or the corner at w - 5 would lie left of the one at 3 and the outline would cross itself.
    const double w = m.width / cell;
    for (double x = 1.4; x < w - 1; x += 2.2) {
        d.part();
        // turn scales the blade's width: at 0 it is a line, and below 0 it is mirrored, which
        // looks like spinning. The phase x * 0.1 keeps neighbouring blades out of step. The hood,
        // drawn later, covers their upper ends.
        const double turn = m.wave(1, x * 0.1);
        d.polygon({at(x - 0.9 * turn, 9.6), at(x + 0.9 * turn, 9.6), at(x + 0.5 * turn, 10.5),
                   at(x - 0.5 * turn, 10.5)},
                  smoke, 1)
            .flat();
    }
    d.part();
    const Shape& hood =
        d.polygon({at(0, 9.8), at(0, 6), at(3, 3), at(w - 5, 3), at(w, 7), at(w, 9.8)}, red, 10).depth(26);
    d.box(0, 8.6 * cell, w * cell, 9.2 * cell, brick).detail().on(hood);
    d.part();
    d.stroke({at(3, 3.4), at(0.6, 0.4), at(-2, 0.4)}, {9, 9}, slate);
    d.part();
    d.box(6 * cell, 0.8 * cell, 11 * cell, 3.4 * cell, slate, 8).depth(8);
    for (int i = 0; i < 4; ++i) d.box((6.6 + i) * cell, 1.3 * cell, (7 + i) * cell, 2.9 * cell, ink).detail();
}

// Asleep until somebody comes below him. What comes out isn't what he had hoped for.
void mower_face(Drawing& d, const Moment& m) {
    if (m.frame == 0) {
        for (const double x : {4.2, 7.4}) {
            d.part();
            paint_bend(d, at(x, 5.6), 26, 12, 6);
        }
        paint_bend(d, at(5.8, 7.2), 40, 10, 6);
        paint_snore(d, m, at(9, 5), 3, 40);
        return;
    }
    // Whole-number division: with 5 frames the half is 2, so frames 1 and 2 ask and frames 3 and 4
    // answer.
    const bool tasted = m.frame > m.frames / 2;
    // The first value of the look is below 0 in the first half of the progress and above it in the
    // second, so the eyes wander across.
    paint_eyes(d, at(5.8, 5.2), 1.6 * cell, 34, {m.progress - 0.5, 0.5});
    d.part();
    if (tasted)
        paint_bend(d, at(5.8, 7.8), 30, -12, 7);
    else
        d.ellipse(at(5.8, 7.5), 34, 24, ink).flat();
    paint_speech(d, tasted ? "NOT GRASS." : "GRASS?", at(9, 4.8), 32, at(7.2, 7.4));
}

// The mower takes its measure from m.width, so its row names no size. The champion and the
// treadmill are drawn for the sizes given here.
const Table<Motif> pictures{{"minigolf_champion", champion, 864, 448},
                            {"minigolf_treadmill", treadmill, 704, 400},
                            {"minigolf_kennel", kennel},
                            {"minigolf_fetch", fetch},
                            {"minigolf_mower", mower},
                            {"minigolf_mowerface", mower_face}};

}  // namespace

}  // namespace art
