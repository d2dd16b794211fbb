/*
 * Draws a pantomime horse in two halves, the carrot that dangles before it, and a rabbit who waits
 * below with his mouth open and later shuts it. The horse is put together from helpers for legs
 * and patches, with the legs drawn before the bodies that stand on them. The rabbit is spread over
 * several pictures, so that others can come between his parts; those pictures use the same room
 * numbers and have to be changed together. What moves takes its wave or its frame from Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A pantomime horse whose halves have quarrelled: the road leads over both. At half its size
namespace art {

namespace {

constexpr half::InRoom in{25, 2};

constexpr Color wood = rgb(150, 104, 70), cloth = rgb(196, 140, 96), mane = rgb(120, 62, 84),
                patch = rgb(226, 178, 122);

// Two legs in striped trousers, and boots that are far too large
void legs(Drawing& d, double x, double top, double floor, double tap, Color stripes) {
    // Both legs come from one pass, 6 apart. Stripes are 0.8 high at every 1.6, so cream and
    // colour take turns in equal parts.
    for (const double side : {0.0, 6.0}) {
        const Shape& leg = d.polygon({in(x + side, top), in(x + side + 3, top), in(x + side + 3, floor - 1),
                                      in(x + side, floor - 1)},
                                     cream, 2)
                               .depth(4);
        for (double y = top; y < floor - 1; y += 1.6)
            d.polygon(
                 {in(x + side, y), in(x + side + 3, y), in(x + side + 3, y + 0.8), in(x + side, y + 0.8)},
                 stripes)
                .detail()
                .on(leg);
        // Only the boot of the second leg taps; the leg itself stays. The boots reach up to floor
        // - 2 and the trousers down to floor - 1, and this overlap of 1 is more than the tap of
        // 0.7 that a wave of 1 gives.
        const double lift = side > 0 ? tap : 0;
        d.polygon({in(x + side - 0.3, floor - 2 - lift), in(x + side + 3.2, floor - 2 - lift),
                   in(x + side + 4.6, floor - 0.8 - lift), in(x + side + 4.6, floor - lift),
                   in(x + side - 0.3, floor - lift)},
                  bark, 5)
            .depth(4);
        d.part();
    }
}

// The places are room coordinates that merely travel as Points, and are converted here.
void patches(Drawing& d, const Shape& half, std::initializer_list<Point> places) {
    for (const Point place : places) {
        // This box wants four plain numbers in the drawing's own measure, so each corner goes
        // through in() and gives up one coordinate at a time.
        d.box(in(place.x, place.y).x, in(place.x, place.y).y, in(place.x + 2.4, place.y).x,
              in(place.x, place.y + 2).y, patch, 2)
            .flat()
            .on(half);
        // Two stitches hold each patch, at its upper left and lower right corner. They stick out
        // by 0.3 over the edge, so they aren't put on the half as the patch is.
        d.line_to(in(place.x - 0.3, place.y + 0.3), in(place.x + 0.4, place.y + 0.3), 1, ink).detail();
        d.line_to(in(place.x + 2, place.y + 1.7), in(place.x + 2.7, place.y + 1.7), 1, ink).detail();
    }
}

void horse(Drawing& d, const Moment& m) {
    // The 1 added to the wave keeps the tap from going below zero while the wave stays between -1
    // and 1, so the boot leaves the floor but never sinks into it.
    const double tap = 0.35 * (1 + m.wave());
    legs(d, 30, 29, 38, tap, sea);
    legs(d, 66, 27, 38, 0, brick);
    d.stroke(curve({in(27, 26.6), in(25.8, 29), in(26.6 + 0.4 * m.wave(), 33)}), {7, 10, 5}, mane)
        .depth(4);  // a tail
    d.part();
    const Shape& rear =
        footing(d, {in(26, 26), in(34, 22), in(42, 22), in(42, 30.6), in(38, 32), in(29, 32), in(26.4, 29.6)},
                cloth, 2)
            .depth(9);
    patches(d, rear, {{30, 26.6}, {36, 24.4}, {35, 29}});
    d.part();
    const Shape& front = footing(d,
                                 {in(55, 22), in(61, 22), in(71, 12), in(77, 12), in(77, 19), in(75.4, 20.4),
                                  in(73, 20), in(76, 28), in(74, 31), in(65, 31), in(63, 24), in(55, 24)},
                                 cloth, 2)
                             .depth(9);
    patches(d, front, {{66, 24}, {70, 27}, {67, 19}});
    d.part();
    // What once held both together: press studs, and a thread
    for (double y = 23; y < 30; y += 1.6) d.circle(in(41.4, y), 4, honey).flat();
    // The front half is only 2 high at its torn edge, from 22 to 24, so it has room for two studs
    // where the rear has a whole row.
    for (const double y : {22.6, 23.4}) d.circle(in(55.6, y), 4, honey).flat();
    d.stroke(curve({in(42, 26), in(44, 28 + 0.4 * m.wave()), in(46, 27)}), {1.4}, red).detail();
    d.part();
    // Each lock sits 1.6 further right and 1.6 higher than the last, which follows the slope of
    // the neck from 61, 22 to 71, 12.
    for (int lock = 0; lock < 6; ++lock)
        d.blob({in(61.6 + lock * 1.6, 21.6 - lock * 1.6), in(63.4 + lock * 1.6, 20 - lock * 1.6),
                in(65 + lock * 1.5, 22.4 - lock * 1.6)},
               mane)
            .depth(3);
    d.part();
    d.circle(in(73.6, 14.6), 15, cream).depth(3);  // buttons for eyes
    d.circle(in(74, 14.8), 6, ink).detail();
    d.line_to(in(72.6, 13.2), in(74.6, 13.6), 3, mane).flat();
    d.circle(in(76, 16.6), 4, bark).detail();
    for (double x = 73.4; x < 76.4; x += 1.1)
        d.box(in(x, 17.6).x, in(x, 17.6).y, in(x + 1, 17.6).x, in(x, 18.7).y, cream, 2).flat();
    d.part();
    // The carrot's rod, tied to his neck
    d.stroke(curve({in(70, 15), in(76, 9), in(82, 4.6), in(88, 3.6)}), {4, 3, 2}, wood).flat();
    // The string's upper end is the tip of the rod and stays put; only the lower end swings.
    d.line_to(in(88, 3.6), in(88 + 0.2 * m.wave(), 6), 1, cream).detail();
    d.part();
    paint_speech(d, "LEFT!", in(29, 13.6), 22, in(37, 21.6));
    paint_speech(d, "RIGHT!", in(52.4, 13), 22, in(58, 21.4));
}

void carrot(Drawing& d, const Moment&) {
    // No InRoom here: the carrot is given directly in the coordinates of its own drawing.
    for (const double x : {20.0, 32.0, 44.0}) d.line_to({32, 34}, {x, 6}, 5, leaf).depth(3);
    d.part();
    d.blob({{12, 38}, {32, 30}, {52, 38}, {42, 86}, {32, 118}, {22, 86}}, orange).depth(8);
    for (const double y : {54.0, 70.0, 86.0}) d.line_to({22, y}, {34, y + 3}, 2, rust).detail();
}

// He sits below it with his mouth open, and it never comes down. Players run behind his teeth and over his
// jaw.
void rabbit(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{94, 1};
    const Color fur = smoke;
    d.part();
    // One function serves two names. Without "face" it draws the body, the jaw and the words, and
    // stops; with it, the ear, the head and the open mouth. The jaw begins at 13 and the head ends
    // at 14, so the two overlap by 1 when they are put together.
    if (!m.says("face")) {
        d.blob(room({{105, 28.6}, {103.6, 21}, {108, 14}, {119, 14}, {124, 21}, {123, 28.6}}), fur).depth(14);
        d.ellipse(room(113.6, 23), 82, 78, cream).depth(4);
        d.part();
        d.blob(room({{102, 13}, {125, 13}, {123, 16.6}, {113.6, 18}, {104, 16.6}}), fur).depth(10);
        d.part();
        paint_speech(d, "AT LAST!", room(94.4, 10.4), 17, room(103.4, 14.2));
        return;
    }
    // The ear is stroked twice along the same curve, wide in fur and then narrow in rose, so both
    // layers bend alike. Only its last two points sway, the tip more than the other.
    const std::vector<Point> ear = curve(
        {room(106, 4), room(101.4, 1.6), room(98.4 + m.wave() * 0.3, 6), room(98 + m.wave() * 0.5, 10.6)});
    d.stroke(ear, {22, 26, 30, 30, 26, 18}, fur).depth(8);
    d.stroke(ear, {4, 8, 12, 12, 10, 4}, rose).flat();
    d.part();
    d.blob(room({{102, 14}, {102.6, 7}, {107, 2}, {113.6, 1.2}, {120, 2}, {124.6, 7}, {125, 14}}), fur)
        .depth(14);
    paint_eyes(d, room(113.6, 4.2), 50, 20, {-0.8, -0.2});
    d.part();
    d.blob(room({{103.6, 14}, {105, 8.6}, {113.6, 7}, {122, 8.6}, {123.4, 14}}), brick).flat();
    for (const double x : {111.8, 113.8}) room.box(d, x, 7.2, x + 1.8, 9.8, cream, 3).depth(3);
    d.ellipse(room(113.6, 6.8), 12, 8, rose).depth(3);
}

// And then it has been worth it.
void rabbit_shut(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{94, 1};
    // Dividing by 3.0 and not by 3 keeps the steps between: the lip comes down to 9.6, 11.8 and 14
    // in frames 1 to 3. At 14 it has reached the lower edge of the open mouth in rabbit(). Nothing
    // stops it there, so the numbers fit frames up to 3.
    const double shut = m.frame / 3.0, lip = 7.4 + 6.6 * shut;
    // The first frame stays empty, which leaves the open mouth to be seen.
    if (m.frame == 0) return;
    d.part();
    d.blob(room({{103.2, lip}, {105, 8.2}, {113.6, 6.8}, {122, 8.2}, {123.8, lip}, {113.6, lip + 1}}), smoke)
        .depth(6);
    // The same teeth as in rabbit(), at the same x, but hung from the lip so that they come down
    // with it. The nose is drawn again because the lip starts from beneath it.
    for (const double x : {111.8, 113.8}) room.box(d, x, lip, x + 1.8, lip + 2.6, cream, 3).depth(3);
    d.ellipse(room(113.6, 6.8), 12, 8, rose).depth(3);
}

const Table<Motif> pictures{{"gnomewood_pantomimehorse", horse},
                            {"gnomewood_carrot", carrot},
                            {"gnomewood_rabbitshut", rabbit_shut},
                            {"gnomewood_rabbit gnomewood_rabbitface", rabbit}};

}  // namespace

}  // namespace art
