/*
 * Paints the side attractions of a mountain trail, one function for each name in the table at the
 * end. Two small helpers, singer and squirrel, take a position and the state of their movement, so
 * that one figure can stand in several places. Idle movement comes from m.wave, what opens or
 * rises follows m.progress, and the frame or the spoken word picks a variant. Two painters make
 * overlays for others: off_key repaints faces of the zither's singers and cow_eyes puts eyes on
 * the huge cow, so their room cells have to agree although each picture has its own corner.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is off the hiking trail: a scale to climb, a cow that hasn't noticed, somebody who counts, and a hole
// in the floor
namespace art {

namespace {

using half::InRoom;

constexpr Color spruce = rgb(196, 130, 74), coat = rgb(176, 112, 74), scale_of_cone = rgb(150, 92, 60);

// Hat off
void singer(Drawing& d, const InRoom& in, double x, double floor, double nods, double sings) {
    const double head = floor - 8 + 0.12 * nods;
    d.part();
    d.blob(in({{x - 1.6, floor},
               {x - 1.5, floor - 5},
               {x, floor - 6.4},
               {x + 1.5, floor - 5},
               {x + 1.6, floor}}),
           cream)
        .depth(6);
    d.blob(in({{x - 0.4, floor - 3}, {x + 1, floor - 4.6}, {x + 1.3, floor - 1.6}}), ink).detail();
    d.part();
    d.ellipse(in(x, head), 22, 24, cream).depth(5);
    d.ellipse(in(x, head + 1), 17, 10, rose).flat();
    for (const double side : {-0.6, 0.6}) paint_bend(d, in(x + side, head - 0.6), 5, -3, 2.4);
    d.ellipse(in(x, head + 1.4), 6, 4 + 2 * sings, brick).detail();
    d.part();
}

// Its strings are the steps. The cows get up for it, and one has a seat in the gallery.
void zither(Drawing& d, const Moment& m) {
    constexpr InRoom in{3, 3};
    const Shape& body =
        d.polygon(in({{7, 3}, {21, 3}, {21, 38}, {7, 38}, {5.4, 30}, {7.4, 22}, {5.4, 12}}), spruce, 14)
            .depth(10);
    d.circle(in(14, 31), 40, shaded(spruce, 0.55)).on(body);
    d.circle(in(14, 31), 46, honey).detail().on(body).see_through(0.35);
    // Eight strings, on the rows 35, 32 and so on up to 14. Each is drawn as two halves that meet
    // at 13.6, and both use the same ring there, or the string would look torn when it swings.
    for (int i = 0; i < 8; ++i) {
        const double y = 35 - i * 3, ring = 0.1 * m.wave(3, i * 0.13);
        d.line_to(in(6.4, y), in(13.6, y + ring), 1.4, cream).detail();
        d.line_to(in(13.6, y + ring), in(21, y), 1.4, cream).detail();
    }
    // From the lowest string upwards, one pair for each of the eight.
    constexpr struct {
        std::string_view left, right;
    } strings[] = {{"DO", ""},      {"MOO", "RE"}, {"ME", "MI"},  {"FA", "FAR"},
                   {"SO", "SO SO"}, {"BLA", "LA"}, {"TI", "TEA"}, {"DON'T", "DO"}};
    // The words sit 1.6 cells above their string, 33.4 against 35, and climb by the same 3 cells.
    // Change one step and the other has to follow.
    double y = 33.4;
    for (const auto& [left, right] : strings) {
        paint_centred(d, left, in(10.5, y), 14, cream);
        paint_centred(d, right, in(16.5, y), 14, cream);
        y -= 3;
    }
    // Their columns, and the head row 41.6 - 8 = 33.6, are repeated in off_key.
    for (const double x : {24.4, 28.4}) singer(d, in, x, 41.6, m.wave(1, x), m.wave(2));  // in the pit
    singer(d, in, 23.4, 12, m.wave(2), m.wave(4));
    paint_speech(d, "ENCORE!", in(11.6, 4.6), 20, in(22, 5.4));
}

// They have ears. It lies over their faces, from the cell 10,30 of the room.
void off_key(Drawing& d, const Moment& m) {
    // The first frame stays empty, so the singers' own faces show.
    if (m.frame == 0) return;
    constexpr InRoom in{10, 30};
    for (const double x : {24.4, 28.4}) {
        // Counts from the middle of a pit singer's head, and upwards, unlike the rows of the room.
        // The new head is 26 by 27 against 22 by 24, so it covers the old one even when that nods
        // a little.
        const auto at = [&](double across, double up) { return in(x + across, 33.6 - up); };
        d.part();
        d.ellipse(at(0, 0), 26, 27, cream).depth(5);
        d.ellipse(at(0, -1), 20, 12, rose).flat();
        for (const double side : {-1.0, 1.0})
            d.stroke({at(side * 1.1, 1.1), at(side * 0.3, 0.6), at(side * 1.1, 0.1)}, {2.4, 2.4, 2.4}, ink)
                .detail();
        d.stroke({at(-0.9, -1.4), at(-0.4, -1), at(0, -1.4), at(0.4, -1), at(0.9, -1.4)}, {2, 2, 2, 2, 2},
                 brick)
            .detail();
    }
    d.part();
    paint_speech(d, "FROM THE TOP!", in(12.4, 33.7), 13, in(23.4, 34));
}

// Somebody hangs up his washing between her horns, every Monday.
void huge_cow(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 9};
    // Horns and ears come in mirrored pairs around column 56 and before the head: they start 9
    // cells from the middle, and the head, 11 cells to each side, covers their roots.
    for (const double side : {-1.0, 1.0}) {
        const auto at_side = [&](double x, double y) { return in(56 + side * x, y); };
        d.part();
        d.stroke(curve({at_side(9, 16), at_side(22, 18.6), at_side(34, 18), at_side(41, 13)}),
                 {44, 38, 24, 9}, cream)
            .depth(12);
        d.part();
        d.stroke(curve({at_side(9, 19.6), at_side(16, 20.6), at_side(20, 23)}), {16, 26, 10}, coat).depth(8);
    }
    d.part();
    d.blob(in({{45, 27.6}, {45, 16}, {49, 12.4}, {56, 11.4}, {63, 12.4}, {67, 16}, {67, 27.6}}), coat)
        .depth(20);
    d.blob(in({{53.6, 27}, {53, 16}, {56, 11.8}, {59, 16}, {58.4, 27}}), cream).detail();
    d.part();
    d.ellipse(in(56, 22.8), 110, 36, rose).depth(8);
    for (const double side : {-1.0, 1.0}) d.ellipse(in(56 + side * 3.4, 22.2), 12, 8, brick).detail();
    // Stem and blossom move by the same amount, so the flower stays on its stalk.
    d.line_to(in(61, 23.4), in(66 + 0.3 * m.wave(), 21.8), 3, leaf);
    d.circle(in(66.4 + 0.3 * m.wave(), 21.6), 9, lemon);
}

// She looks for flowers, until somebody hops about between her horns.
void cow_eyes(Drawing& d, const Moment& m) {
    constexpr InRoom in{47, 14};
    // How far the lids are raised. At 0 their lower edge is 4 above the middle of the eye, and
    // half of it is shut. At 1 it is 32 above, past the radius of 30, and the eye is wide open.
    const double open = 28 * m.progress;
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(56 + side * 6, 17);
        d.part();
        d.circle(eye, 30, cream).flat();
        // The pupil climbs along, from 10 below the middle to 15.2 above it.
        d.circle(eye + Point{0, 10 - 0.9 * open}, 13, ink).detail();
        // Drawn after the pupil, so that the lid can cover it. It is 34 to each side, wider than
        // the eye.
        d.polygon({eye + Point{-34, -34}, eye + Point{34, -34}, eye + Point{34, -4 - open},
                   eye + Point{-34, -4 - open}},
                  shaded(coat, 0.12), 4)
            .flat();
    }
}

// As one leaves
void cow_did(Drawing& d, const Moment& m) {
    if (m.progress > 0.3) paint_speech(d, "OH YES, SHE DID!", {10, 8}, 30, {-20, 90});
}

// They had the same idea.
void marmots(Drawing& d, const Moment& m) {
    d.box(1, 1, 95, 95, bark, 4).depth(5);  // the box that they came in
    for (const double x : {22.0, 70.0}) {
        // The column serves as the phase, 0.24 and 0.78, so the two don't nod together. The bodies
        // stay still; what belongs to the head adds nod.
        const double nod = 2 * m.wave(1, x / 90);
        d.part();
        d.blob({{x - 20, 95}, {x - 19, 50}, {x, 34}, {x + 19, 50}, {x + 20, 95}}, cocoa).depth(5);
        d.ellipse({x, 74}, 12, 17, tan).detail();
        d.part();
        d.ellipse({x, 36 + nod}, 19, 17, cocoa).depth(4);
        for (const double side : {-1.0, 1.0}) {
            d.circle({x + side * 15, 22 + nod}, 6, cocoa).flat();
            d.circle({x + side * 7, 34 + nod}, 5, cream).flat();
            d.circle({x + side * 7 - 1, 35 + nod}, 2, ink).detail();
        }
        d.box(x - 4, 44 + nod, x + 4, 51 + nod, cream, 1).flat();
    }
}

void nest(Drawing& d, const Moment& m) {
    d.line_to({80, 0}, {80, 100}, 5, bark);
    d.part();
    d.blob({{6, 120}, {80, 104}, {154, 120}, {132, 186}, {80, 190}, {28, 186}}, tan).depth(9);
    // The places depend on i and not on the moment, so the straws lie still while the birds hop.
    // The second argument gives one straw different values for x and y.
    for (int i = 0; i < 14; ++i) {
        const Point from{22 + 116 * scatter(i, 1), 126 + 50 * scatter(i, 2)};
        d.line_to(from, from + Point{22, -6}, 2, shaded(tan, 0.3)).detail();
    }
    for (int i = 0; i < 3; ++i) {
        // The lower half of the wave is cut off: each bird sits at 100 for a while and then hops
        // up by 5 at most, a third of a turn after its neighbour. It has to be 0.0, as std::max
        // wants both values of one type.
        const double x = 44 + i * 36, y = 100 - 5 * std::max(0.0, m.wave(1, i * 0.33));
        d.part();
        d.circle({x, y}, 16, sky).depth(3);
        d.polygon({{x - 6, y + 2}, {x + 6, y + 2}, {x, y - 16}}, honey, 1).flat();
        for (const double side : {-1.0, 1.0}) d.circle({x + side * 9, y + 3}, 3, ink).detail();
    }
}

void squirrel(Drawing& d, Point feet, double nod) {
    // Cells from the feet, with up negative, turned into drawing units. That way feet can be any
    // point, whether it comes from an InRoom or not. The nod is in cells too and moves just the
    // head.
    const auto at = [&](double x, double y) { return feet + Point{x, y} * half::cell; };
    d.part();
    d.stroke(curve({at(1.6, -0.4), at(3.4, -3.4), at(1.8, -6)}), {9, 14, 10}, rust);
    d.blob({at(-1.4, 0), at(-1.2, -3), at(0, -4.4), at(1.2, -3), at(1.4, 0)}, rust).depth(5);
    d.part();
    d.circle(at(-0.2, -5.2 + nod), 15, rust).depth(4);
    d.polygon({at(-1, -5.8 + nod), at(-0.8, -7.1 + nod), at(-0.2, -6 + nod)}, rust, 1);
    d.circle(at(-0.6, -5.4 + nod), 4.4, cream).flat();
    d.circle(at(-0.7, -5.3 + nod), 2, ink).detail();
}

// Whoever hangs on a balloon may pass. The nuts have to stay.
void pine_cone(Drawing& d, const Moment& m) {
    constexpr InRoom in{6, 3};
    const Shape& cone =
        d.polygon(in({{6, 3}, {22, 3}, {22, 42}, {6, 42}}), shaded(scale_of_cone, 0.25)).flat();
    // Rows go from top to bottom, 3 cells apart, and each lies over the tips of the one above. Odd
    // rows are shifted by half a scale, to 8 up to 24, so scales stick out past the cone's edge at
    // 22 and need on(cone).
    for (int row = 0; row < 13; ++row)
        for (int i = 0; i < 5; ++i) {
            const double x = 6 + i * 4 + row % 2 * 2, y = 3.6 + row * 3;
            d.blob(in({{x - 2, y}, {x, y - 1}, {x + 2, y}, {x + 1, y + 2.4}, {x, y + 3}, {x - 1, y + 2.4}}),
                   mix(scale_of_cone, tan, 0.14 + 0.1 * scatter(i, row)))
                .detail()
                .on(cone);
        }
    squirrel(d, in(18, 42), 0.1 * m.wave());
    paint_speech(d, "TWELVE!", in(7.4, 32.7), 16, in(17, 36.4));
}

// Wherever one gets, she is there already, and counts what is left.
void recount(Drawing& d, const Moment& m) {
    const bool left = m.says("eight");
    const double comes = 1 - m.progress;
    // With neither word spoken it is THIEF!, and she appears on the right, as for four.
    const std::string_view says = left ? "EIGHT?" : m.says("four") ? "FOUR?!" : "THIEF!";
    d.place = Placement{}.scaled(1.25);
    // Comes up from below: at progress 0 she is 55 lower than at 1. These numbers are scaled by
    // 1.25, so her feet end at 237.5 and not at 190.
    squirrel(d, {left ? 48.0 : 131.0, 190 + 55 * comes}, 0.1 * m.wave());
    // Starts from a fresh Placement, so the speech is scaled by 2 and not by 2.5. It waits until
    // she is more than half way up.
    d.place = Placement{}.scaled(2);
    if (m.progress > 0.5) paint_speech(d, says, {left ? 34.0 : 4.0, 4}, 15, {left ? 36.0 : 70.0, 57});
}

// Four on a string across the only way up, so that she can't be mistaken
void nuts(Drawing& d, const Moment& m) {
    d.line_to({0, 8}, {224, 8}, 2, cream);
    for (int i = 0; i < 4; ++i) {
        // The middles of four equal columns of 56, which fill the string's 224. Nut and cap share
        // one sway.
        const double x = 28 + i * 56, sways = 1.5 * m.wave(1, i * 0.3);
        d.part();
        d.ellipse({x + sways, 26}, 13, 14, honey).depth(4);
        d.ellipse({x + sways, 14}, 14, 6, cocoa).depth(2);
    }
}

// A floor, until the alarm
void trapdoor(Drawing& d, const Moment&) {
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Boards of 16 rows that leave a gap of 1: 1 to 16, 17 to 32 and so on, down to 64, the
        // height given in the table.
        d.box(1, 1 + i * 16, 63, 16 + i * 16, i % 2 ? spruce : shaded(spruce, 0.15), 2).depth(2);
        for (const double x : {7.0, 57.0}) d.circle({x, 8.5 + i * 16}, 2, bark).detail();
    }
}

const Table<Motif> pictures{{"alp_trapdoor", trapdoor, 64, 64},
                            {"alp_zither", zither},
                            {"alp_offkey", off_key},
                            {"alp_hugecow", huge_cow},
                            {"alp_marmots", marmots, 96, 96},
                            {"alp_nest", nest, 160, 192},
                            {"alp_pinecone", pine_cone},
                            {"alp_coweyes", cow_eyes},
                            {"alp_cowdid", cow_did},
                            {"alp_recount", recount},
                            {"alp_nuts", nuts}};

}  // namespace

}  // namespace art
