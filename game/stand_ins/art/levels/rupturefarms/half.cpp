// What the farm has only half of: a bus, an orchestra, and pizza enough for a family

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Paints three halves of things, a bus with its sleepers, a family at its pizza and an orchestra
// with keys, drums and a conductor, along with what they all say. Names lead through the table at
// the bottom to functions that each fill a Drawing from a Moment. There frame picks a pose or a
// text, says picks a mood or a word, and beat and wave keep things moving. Nothing is kept between
// calls and only these colours are shared, so each picture stands alone; inside one, what is
// painted later lies in front.
constexpr Color hide = rgb(250, 240, 230), paint = rgb(236, 170, 58), lacquer = rgb(48, 38, 62);

// Inside: windows, a pole, and who would like to sleep
void bus(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, paint).detail();
    d.box(0, 0, w, 22, shaded(paint, 0.2)).detail();
    d.box(0, h - 34, w, h, shaded(paint, 0.35)).detail();
    constexpr std::array coats{rose, sky, mint, orchid};
    for (int i = 0; i < 4; ++i) {
        const double x = 10 + i * w / 4;
        d.part();
        // Panes are 20 narrower than a quarter of the bus and start 10 in: with w = 640 they run
        // from 10 to 150, 170 to 310 and so on. The reference is kept because field and bush are
        // tied to their own pane.
        const Shape& pane = d.box(x, 34, x + w / 4 - 20, h - 52, ice, 10);
        d.box(x, h - 84, x + w / 4 - 20, h - 40, leaf).detail().on(pane);
        // The 0.3 sets each window's bush off from its neighbour's, and fmod brings it back to the
        // start after one whole beat.
        const double field = std::fmod(m.beat + i * 0.3, 1) * (w / 4 + 40);
        d.circle({x + w / 4 + 10 - field, h - 84}, 18, moss).detail().on(pane);
        if (i == 3) continue;  // his was the last one
        d.part();
        // w / 8 - 10 is half the width of a pane, so the head sits in its middle. Ears, eyes and
        // snout are all placed from head and nod with it.
        const Point head{x + w / 8 - 10, h - 84 + m.wave(1, i * 0.3)};
        d.blob({head + Point{-24, 60}, head + Point{-18, 14}, head + Point{18, 14}, head + Point{24, 60}},
               coats[i])
            .depth(5);
        d.circle(head, 20, hide).depth(5);
        for (const double side : {-1.0, 1.0}) {
            d.ellipse(head + Point{side * 22, -8}, 9, 5, hide, side * 20);
            if (m.says("awake")) {
                d.circle(head + Point{side * 8, -4}, 6, cream).flat();
                d.circle(head + Point{side * 8, -2}, 2.6, ink).detail();
            } else if (m.says("drowsy") && i != 1) {
                d.ellipse(head + Point{side * 8, -2}, 6, 2.6, cream).flat();
            } else {
                paint_bend(d, head + Point{side * 8, -2}, 5, 3, 1.6);
            }
        }
        d.ellipse(head + Point{0, 9}, 12, 8, rose).flat();
    }
    d.part();
    d.line_to({w - 8, 10}, {w - 8, h}, 4, steel);
}

void cant_sleep(Drawing& d, const Moment&) { paint_speech(d, "CAN'T SLEEP!", {6, 22}, 26, {70, 4}); }

// They count whoever hops past, but not in the first frame.
void count_one(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const std::string_view word = m.says("one")     ? "ONE..."
                                  : m.says("two")   ? "TWO..."
                                  : m.says("three") ? "THREE..."
                                  : m.says("nine")  ? "NINE..."
                                                    : "LOST COUNT!";
    paint_speech(d, word, {6, 22}, 26, {70, 4});
}

void suitcase(Drawing& d, const Moment& m) {
    // The handle comes first, so that the case, which starts at 3, hides its lower part.
    d.box(m.width / 2 - 12, -6, m.width / 2 + 12, 12, ink, 6).flat();
    d.box(1, 3, m.width - 1, m.height, brick, 8).depth(7);
    for (const double x : {14.0, m.width - 14}) d.box(x - 4, 3, x + 4, m.height, honey).detail();
}

// Whoever is in a hurry has to go below it.
void luggage_net(Drawing& d, const Moment& m) {
    constexpr std::array bags{sky, rose, moss, honey, orchid};
    const double w = m.width, h = m.height;
    for (int i = 0; i < 10; ++i) {
        d.part();
        const double y = h * i / 10;
        d.box(3 + 5 * scatter(i), y, w - 3 - 5 * scatter(i, 2), y + h / 10 + 2, bags[std::size_t(i % 5)], 9)
            .depth(6);
    }
    // One cross for each tenth of the height, drawn in a loop of its own so that the net lies over
    // all the bags.
    for (int i = 0; i < 10; ++i) {
        d.line_to({0, h * i / 10}, {w, h * (i + 1) / 10}, 1.5, cream).detail();
        d.line_to({w, h * i / 10}, {0, h * (i + 1) / 10}, 1.5, cream).detail();
    }
}

// He has listened.
void driver(Drawing& d, const Moment& m) {
    // Only what is placed from head nods: ears, eyes, snout, cap and snore. Body and steering
    // wheel keep still.
    const Point head{90, 96 + 3 * m.wave()};
    d.part();
    d.blob({{40, 224}, {50, 140}, {90, 118}, {130, 140}, {140, 224}}, night).depth(9);
    d.part();
    d.circle(head, 40, hide).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(head + Point{side * 44, -8}, 16, 9, hide, side * 20);
        paint_bend(d, head + Point{side * 15, -4}, 9, 5, 3);
    }
    d.ellipse(head + Point{0, 18}, 22, 14, rose).flat();
    d.part();
    d.box(head.x - 40, head.y - 50, head.x + 40, head.y - 24, night, 7).depth(4);
    d.part();
    std::vector<Point> wheel;
    for (int i = 0; i <= 24; ++i)
        wheel.push_back(Point{168, 170} + Point{14, 0} * towards(i * 15).x +
                        Point{0, 44} * towards(i * 15).y);
    d.stroke(wheel, std::vector<double>(wheel.size(), 5), ink);
    paint_snore(d, m, head + Point{34, -30}, 3, 10);
}

// Where the other half was. It has kept its timetable.
void bus_end(Drawing& d, const Moment& m) {
    std::vector<Point> torn{{0, 0}};
    // Eleven points, a tenth of the height apart: at 224 that is 22.4. The corners at x = 0, added
    // before and after, close the shape along its straight side.
    for (int i = 0; i <= 10; ++i) torn.push_back({i % 2 ? 64.0 : 30.0 + 10 * scatter(i), i * m.height / 10});
    torn.push_back({0, m.height});
    d.polygon(torn, paint, 1).depth(6);
    d.part();
    d.box(76, 40, 250, 108, cream, 4).depth(4);
    paint_text(d, "ON TIME:", {88, 50}, 18, ink);
    paint_text(d, "FRONT HALF", {88, 80}, 15, red);
    d.line_to({160, 108}, {160, m.height}, 4, bark);
}

// The family at table. It eats, until there is only one slice left.
void family(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Frame 1 alone has open eyes and small round mouths; in the others they eat with their eyes
    // shut.
    const bool stares = m.frame == 1;
    constexpr std::array coats{grape, moss, brick};
    constexpr std::array faces{hide, rose, tan};
    for (int i = 0; i < 3; ++i) {
        // Each sits in the middle of a third: with a width of 416 the heads are at about 69, 208
        // and 347. Bodies are 112 wide, so they do not touch.
        const Point head{w * (i + 0.5) / 3, 62};
        d.part();
        d.blob({{head.x - 56, h}, {head.x - 44, 104}, {head.x + 44, 104}, {head.x + 56, h}}, coats[i])
            .depth(8);
        d.part();
        d.circle(head, 42, faces[i]).depth(9);
        for (const double side : {-1.0, 1.0})
            d.ellipse(head + Point{side * 44, -14}, 15, 8, faces[i], side * 20);
        if (stares)
            paint_eyes(d, head + Point{0, -10}, 20, 17, {0, 1});
        else
            for (const double side : {-1.0, 1.0}) paint_bend(d, head + Point{side * 18, -10}, 9, -6, 3);
        const Point snout = head + Point{0, 20};
        d.ellipse(snout, 27, 16, lit(faces[i], 0.4)).depth(3);
        if (stares)
            d.ellipse(snout + Point{0, 5}, 5, 6, ink).detail();
        else
            d.ellipse(snout + Point{0, 4}, 15, 8, brick).detail();
        d.part();
        d.polygon({head + Point{-24, 40}, head + Point{24, 40}, head + Point{0, 80}}, cream, 4).depth(4);
    }
    d.part();
    d.box(0, h - 18, w, h, cream).detail();
}

void family_says(Drawing& d, const Moment& m) {
    constexpr std::array says{"HELP YOURSELF!", "THE LAST ONE...", "WHO TOOK IT?", "GO ON, TAKE IT!",
                              "GREEDY!"};
    // The frame is the index, and [] does not check it, so it has to be 0 to 4. A sixth text needs
    // a sixth frame.
    paint_speech(d, says[std::size_t(m.frame)], {6, 26}, 24, {150, 10});
}

// Whoever hops over the very last one is held back by a hand.
void insists(Drawing& d, const Moment& m) {
    // Wrist, hand and fingers all take the same push, while the arm's upper end stays at the top
    // edge; leave one out and the hand comes apart.
    const double push = m.wave() * 4;
    d.stroke({{110, 0}, {96, 90}, {64 + push, 150}}, {26, 24, 20}, moss).depth(8);
    d.part();
    d.blob({{30 + push, 140}, {70 + push, 126}, {96 + push, 160}, {80 + push, 206}, {40 + push, 212}}, hide)
        .depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to({46 + push, 150.0 + i * 17}, {14 + push, 146.0 + i * 18}, 8, hide).depth(2);
}

// A key to run on, with its half of the black ones beside it. The second octave is pressed, and shines.
void key(Drawing& d, const Moment& m) {
    constexpr int octave = 7;
    constexpr std::array shine{rose, lemon, mint, sky, orchid, honey, ice};
    // Frames 0 to 6 are the keys at rest and 7 to 13 the same keys pressed: frame 9 is note 2,
    // pressed, and shines mint. A pressed key sits 8 lower.
    const int note = m.frame % octave;
    const bool pressed = m.frame >= octave;
    d.box(0, 0, 64, 64, lacquer).detail();
    d.box(1, pressed ? 8 : 0, 63, pressed ? 60 : 52, pressed ? shine[note] : cream, 4).depth(4);
    d.part();
    // Each key paints the halves of the black ones at its edges, 18 wide, and two neighbours make
    // a whole one. Counted from C, there is none between 2 and 3 or between 6 and the next 0, so
    // both sides of those joints are left out.
    if (note != 0 && note != 3) d.box(0, 0, 18, 30, ink).detail();
    if (note != 2 && note != 6) d.box(46, 0, 64, 30, ink).detail();
}

// He wants it louder each time, but for once. He hasn't heard a note of it.
void conductor(Drawing& d, const Moment& m) {
    constexpr std::array says{"LOUD!", "LOUDER!", "SHHH!", "PARDON?"};
    constexpr Point head{220, 140};
    // The third frame is the hush: level brows, a small mouth and a lowered baton, to go with the
    // third text. The frame has to be 0 to 3, as it also picks the text.
    const bool quiet = m.frame == 2;
    d.part();
    d.blob({{130, 300}, {150, 220}, {220, 196}, {290, 220}, {310, 300}}, lacquer).depth(10);
    d.polygon({{196, 204}, {244, 204}, {220, 262}}, cream, 3).flat();
    d.part();
    // Nine curls from 100 to 260 degrees, so only one side of the head has hair. The face comes
    // later and covers their inner parts.
    for (int i = 0; i < 9; ++i)
        d.circle(head + towards(100 + i * 20) * (56 + 10 * scatter(i)), 28, hide).depth(5);
    d.part();
    d.ellipse(head, 52, 56, tan).depth(9);
    for (const double side : {-1.0, 1.0})
        d.line_to(head + Point{side * 34, -26}, head + Point{side * 8, quiet ? -26.0 : -14.0}, 5, hide)
            .detail();
    paint_eyes(d, head + Point{0, -4}, 19, 12, {-0.8, 0.5});
    d.ellipse(head + Point{0, 18}, 17, 11, rose).depth(3);
    d.ellipse(head + Point{0, 38}, quiet ? 5 : 16, quiet ? 5 : 9, ink).detail();
    d.part();
    // In the last frame the ear trumpet takes the place of the baton, so he never has both.
    if (m.frame == 3)
        d.polygon({head + Point{-50, 0}, head + Point{-132, -34}, head + Point{-132, 38}}, honey, 6).depth(6);
    else
        d.line_to({120, 250}, {60, quiet ? 236.0 : 160.0}, 4, cream);
    paint_speech(d, says[std::size_t(m.frame)], {8, 8}, 30, head + Point{-30, -50});
}

// A way leads on through it.
void drum(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // Everything is measured from the width alone, so the height should not be less than the
    // width.
    const double radius = m.width / 2 - 2;
    d.circle(middle, radius, brick).depth(radius * 0.14);
    d.circle(middle, radius * 0.8, cream).flat();
    d.circle(middle, radius * 0.3, mix(cream, honey, 0.6)).detail();
    // At 0.9 of the radius and 0.07 in size, the studs cover 0.83 to 0.97 and stay on the rim,
    // outside the skin that ends at 0.8.
    for (int i = 0; i < 8; ++i)
        d.circle(middle + towards(i * 45 + 22) * (radius * 0.9), radius * 0.07, honey).detail();
}

void kettledrum(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // The bowl is a share of the width and height, but the rim drawn last is always 2 to 14 and
    // covers the bowl's upper edge at 8.
    d.blob({{4, 8}, {w - 4, 8}, {w * 0.86, h * 0.62}, {w / 2, h - 10}, {w * 0.14, h * 0.62}}, honey).depth(8);
    for (const double x : {w * 0.25, w * 0.75}) d.line_to({x, h - 16}, {x, h - 3}, 4, lacquer);
    d.part();
    d.box(1, 2, w - 1, 14, cream, 6).depth(3);
}

// Behind each drum, until somebody has hit it
void noise(Drawing& d, const Moment& m) {
    // One test on the frame picks word, height and colour together, so the three have to be
    // changed alike.
    paint_centred(d, m.frame ? "WAH!" : "BOOM!", {m.width / 2, m.frame ? 84.0 : 48.0}, 30,
                  m.frame ? cream : lemon);
}

void sleeper(Drawing& d, const Moment& m) {
    // Taken away from y, so a positive breath lifts head, eyes and the top of the blanket
    // together, while its ends stay on the bed.
    const double breath = 3 * m.wave();
    d.box(2, 52, 190, 94, cream, 8).depth(6);
    d.part();
    d.circle({44, 44 - breath}, 26, hide).depth(5);
    for (const double x : {34.0, 52.0}) paint_bend(d, {x, 42 - breath}, 6, 4, 2.4);
    d.part();
    d.blob({{60, 62}, {90, 40 - breath}, {150, 42 - breath}, {186, 64}, {186, 92}, {60, 92}}, grape).depth(7);
    paint_snore(d, m, {70, 30}, 3, 8);
}

// Only three entries bring a size of their own. The keys are found under pianokey, without the
// prefix that the other names share.
const Table<Motif> pictures{{"rupture_bus", bus},
                            {"rupture_cantsleep", cant_sleep},
                            {"rupture_count", count_one},
                            {"rupture_suitcase", suitcase},
                            {"rupture_luggagenet", luggage_net},
                            {"rupture_driver", driver},
                            {"rupture_busend", bus_end, 256, 224},
                            {"rupture_family", family, 416, 176},
                            {"rupture_familysays", family_says},
                            {"rupture_insists", insists, 128, 224},
                            {"pianokey", key},
                            {"rupture_conductor", conductor},
                            {"rupture_drum", drum},
                            {"rupture_kettledrum", kettledrum},
                            {"rupture_sleeper", sleeper},
                            {"rupture_noise", noise}};

}  // namespace

}  // namespace art
