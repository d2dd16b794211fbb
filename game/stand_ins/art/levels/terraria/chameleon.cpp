/*
 * Paints a chameleon as large as a hill, its eye as a picture of its own, and a fly that was
 * caught earlier. Body and eye both ask coat_of() for their colours, so they change together as
 * soon as the moment says "awake". Within a picture, what lies behind is drawn first: the tongue
 * before the head, the body before its legs.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A hill in the jar with an eye on either side. It is as green as its moss, until everybody runs: then it
// forgets to be.
namespace art {

namespace {

// Whatever has to change colour on waking must be taken from here; ink and cream stay the same in
// both moods.
struct Coat {
    Color skin, band, belly, tongue;
};
// Values go by position: skin, band, belly, tongue.
constexpr Coat calm{rgb(104, 178, 104), rgb(52, 130, 104), rgb(190, 226, 140), rgb(236, 122, 150)},
    alarmed{rgb(244, 108, 132), rgb(250, 178, 58), rgb(255, 236, 170), rgb(120, 70, 160)};

// Both coats are constants that outlive the call, so callers can hold on to the reference.
const Coat& coat_of(const Moment& m) { return m.says("awake") ? alarmed : calm; }

void leg(Drawing& d, const Coat& coat, double x) {  // with mittens
    d.part();
    // The leg bends back by 2.4 cells at the knee and thins from 50 to 26 on its way down.
    d.stroke({at(x, 10.6), at(x - 2.4, 14), at(x + 0.4, 16.8)}, {50, 38, 26}, coat.skin).depth(12);
    d.line_to(at(x - 0.5, 17.3), at(x + 2.2, 17.3), 17, coat.band).flat();
    d.line_to(at(x - 0.2, 17.4), at(x - 1.5, 17.4), 14, coat.band).flat();
}

void chameleon(Drawing& d, const Moment& m) {
    const Coat& coat = coat_of(m);
    d.outline = 3;
    // The tongue begins at 57, three cells behind the front of the head at 60, so the body drawn
    // later covers its root.
    footing(d, {at(57, 8.6), at(84, 9), at(84, 9.7), at(57, 9.9)}, coat.tongue, 6).depth(6);
    d.part();
    d.ellipse(at(85.6, 10), 60, 31, coat.tongue).depth(10);
    // The pit is the short floor from 11 to 12 at height 15, two cells below the tail's top at 13.
    d.part();
    // with a pit for spikes
    const Shape& body = footing(d,
                                {at(0, 18.1), at(5, 13), at(9, 13), at(11, 15), at(12, 15), at(21, 6),
                                 at(25, 6), at(25, 7), at(33, 7), at(33, 6), at(38, 6), at(42, 8), at(45, 8),
                                 at(45, 5), at(48, 2), at(50, 2), at(55, 7), at(60, 7), at(60, 18.1)},
                                coat.skin, 4)
                            .depth(26);
    d.polygon({at(17, 18.4), at(22, 15), at(34, 13.8), at(46, 14.6), at(53, 12.6), at(58, 11), at(61, 10),
               at(61, 18.4)},
              coat.belly, 50)
        .detail()
        .on(body);
    for (const double x : {15.0, 19.5, 24.0, 28.5, 33.0, 37.5, 42.0}) {
        // Each band's length is seeded with its own column and not with the moment, so it doesn't
        // depend on the frame.
        const double down = 11.8 + 1.6 * scatter(int(x));
        d.polygon({at(x, 4), at(x + 2.2, 4), at(x + 1.8, down - 2), at(x + 0.6, down), at(x - 0.3, down - 2)},
                  coat.band, 14)
            .detail()
            .on(body);
    }
    // Column, row and size of a speckle use different seeds; with the same one they would rise
    // together and line up.
    for (int i = 0; i < 90; ++i)
        d.circle(at(13 + 45 * scatter(i), 4 + 13 * scatter(i, 2)), 5 + 8 * scatter(i, 3),
                 lit(coat.skin, 0.35))
            .detail()
            .see_through(0.5)
            .on(body);
    std::vector<Point> curl;  // the tail, rolled up
    // Each step turns by 20 degrees and adds 1.75 to the radius, so the curl grows from 8 to 85 in
    // almost two and a half turns.
    for (int i = 0; i <= 44; ++i) curl.push_back(at(7, 15.9) + towards(i * 20 + 100) * (8 + i * 1.75));
    d.stroke(curl, {9}, coat.band).detail().on(body);
    d.stroke(curve({at(45.4, 5.4), at(47.2, 9), at(46.4, 13.4)}), {9}, coat.band)
        .detail()
        .on(body);  // its hood
    d.stroke(curve({at(60, 9.2), at(55.6, 10.6), at(50.6, 10.4), at(49, 9.4)}), {5}, ink).detail().on(body);
    for (const double y : {13.0, 14.6, 16.2})  // what it doesn't need to swallow with
        d.stroke(curve({at(60.4, y), at(57, y + 0.5), at(54, y + 0.2)}), {4, 4, 1}, coat.skin)
            .detail()
            .on(body);
    d.circle(at(58.6, 7.9), 5, ink).detail().on(body);
    // Legs come last because they stand in front of belly and bands.
    leg(d, coat, 22);
    leg(d, coat, 41);
}

// Its eye looks wherever it likes, and a runner is what it likes.
void eye(Drawing& d, const Moment& m) {
    const Coat& coat = coat_of(m);
    const bool awake = m.says("awake");
    d.circle({96, 96}, 76, coat.belly).depth(14);
    d.circle({96, 96}, 56, coat.skin).detail();
    // Awake, it only trembles by a few units. At rest it sweeps from side to side, and the clamp
    // makes it linger there: a wave of 0.5 already gives the full 24.
    const Point looks = awake ? Point{5 * m.wave(6), 4 * m.wave(5)}
                              : Point{24 * std::clamp(2 * m.wave(), -1.0, 1.0), 12 * m.wave(2)};
    d.circle(Point{96, 96} + looks, awake ? 42 : 28, cream).flat();
    // The pupil goes 1.3 times as far as the white, so it leads the gaze. At 24 sideways it is 7.2
    // ahead, and with its radius of 16 it still fits into the white's 28.
    d.circle(Point{96, 96} + looks * 1.3, awake ? 11 : 16, ink).detail();
    d.circle(Point{91, 90} + looks * 1.3, 5, cream).detail();
}

// Somebody was in the way before you.
void caught_fly(Drawing& d, const Moment& m) {
    // Legs start at 70, behind the body that is drawn over them, and end at 95, just inside the
    // picture's 96.
    for (const double x : {34.0, 58.0, 82.0}) d.line_to({x, 70}, {x - 8, 95}, 4, ink).flat();
    d.part();
    d.polygon({{6, 3}, {92, 3}, {90, 92}, {20, 90}, {4, 60}}, slate, 24).depth(12);
    for (const double x : {26.0, 48.0}) d.line_to({x, 8}, {x - 6, 88}, 5, steel).detail();
    d.part();
    d.polygon({{72, 3}, {124, 3}, {126, 80}, {84, 84}}, shaded(slate), 18).depth(8);
    for (const double x : {86.0, 112.0}) {
        d.part();
        d.ellipse({x, 32}, 15, 21, red).flat();
        d.circle({x + 4 * m.wave(), 30}, 5, cream).detail();
    }
    d.stroke(curve({{88, 68}, {100, 61}, {112, 68}}), {3}, ink).detail();
    d.part();
    // The wing comes last, so that the body shows through it.
    d.ellipse({34, 26 + 4 * m.wave(4)}, 33, 10, ice, -14).see_through(0.85);
}

// Fixed coordinates rely on the sizes given here: the eye's centre at {96, 96} is the middle of
// 192 by 192.
const Table<Motif> pictures{{"terraria_catch", caught_fly, 128, 96},
                            {"terraria_chameleon", chameleon},
                            {"terraria_eye", eye, 192, 192}};

}  // namespace

}  // namespace art
