// Half a bus, and who would like to sleep in it

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Paints the torn bus: its windows and sleepers, its luggage and driver, the words spoken in it
// and the end where it stops. The table at the bottom ties each name to a function that fills a
// Drawing from a Moment, where beat and wave move things, frame and says choose a variant, and
// width and height stretch some of them. The functions share only these two colours, so they do
// not depend on each other's order; within one, later shapes cover earlier ones.
constexpr Color hide = rgb(250, 240, 230), paint = rgb(236, 170, 58);

// Inside: windows, a pole, and sheep
void bus(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, paint).detail();
    d.box(0, 0, w, 22, shaded(paint, 0.2)).detail();
    d.box(0, h - 34, w, h, shaded(paint, 0.35)).detail();
    constexpr std::array coats{rose, sky, mint, orchid};
    for (int i = 0; i < 4; ++i) {
        const double x = 10 + i * w / 4;
        d.part();
        const Shape& pane = d.box(x, 34, x + w / 4 - 20, h - 52, ice, 10);
        d.box(x, h - 84, x + w / 4 - 20, h - 40, leaf).detail().on(pane);
        // A bush enters 30 to the right of the pane and leaves 30 to its left, a way of w / 4 +
        // 40. With a radius of 18 it is out of the window at both ends, so its jump back is not
        // seen.
        const double field = std::fmod(m.beat + i * 0.3, 1) * (w / 4 + 40);
        d.circle({x + w / 4 + 10 - field, h - 84}, 18, moss).detail().on(pane);
        if (i == 3) continue;  // his was the last one
        d.part();
        const Point head{x + w / 8 - 10, h - 84 + m.wave(1, i * 0.3)};
        d.blob({head + Point{-24, 60}, head + Point{-18, 14}, head + Point{18, 14}, head + Point{24, 60}},
               coats[i])
            .depth(5);
        d.circle(head, 20, hide).depth(5);
        for (const double side : {-1.0, 1.0}) {
            d.ellipse(head + Point{side * 22, -8}, 9, 5, hide, side * 20);
            // Awake opens the eyes of all three, drowsy half opens them but leaves the middle one
            // asleep, and without either word they are shut.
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

void cant_sleep(Drawing& d, const Moment&) { paint_speech(d, "CAN'T SLEEP!", {4, 23}, 25, {70, 4}); }

// They count whoever hops past, but not in the first frame.
void count(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    // The first word that fits wins, and a Moment with none of the four ends up at the lost count.
    const std::string_view word = m.says("one")     ? "ONE..."
                                  : m.says("two")   ? "TWO..."
                                  : m.says("three") ? "THREE..."
                                  : m.says("nine")  ? "NINE..."
                                                    : "LOST COUNT!";
    paint_speech(d, word, {6, 22}, 26, {70, 4});
}

void suitcase(Drawing& d, const Moment& m) {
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
        // Each bag is 2 higher than its tenth of the height, so it overlaps the next one and no
        // gap shows between them.
        d.box(3 + 5 * scatter(i), y, w - 3 - 5 * scatter(i, 2), y + h / 10 + 2, bags[std::size_t(i % 5)], 9)
            .depth(6);
    }
    for (int i = 0; i < 10; ++i) {
        d.line_to({0, h * i / 10}, {w, h * (i + 1) / 10}, 1.5, cream).detail();
        d.line_to({w, h * i / 10}, {0, h * (i + 1) / 10}, 1.5, cream).detail();
    }
}

// He has listened.
void driver(Drawing& d, const Moment& m) {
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
    // Steps of 15 degrees trace a narrow ellipse, 14 to the side and 44 up and down; the 25th
    // point falls on the first and closes the ring.
    for (int i = 0; i <= 24; ++i)
        wheel.push_back(Point{168, 170} + Point{14, 0} * towards(i * 15).x +
                        Point{0, 44} * towards(i * 15).y);
    // The round brackets matter: they make one width of 5 for each point, where braces would mean
    // a list of two numbers.
    d.stroke(wheel, std::vector<double>(wheel.size(), 5), ink);
    paint_snore(d, m, head + Point{34, -30}, 3, 10);
}

// Where the other half was. It has kept its timetable.
void bus_end(Drawing& d, const Moment& m) {
    std::vector<Point> torn{{0, 0}};
    // Odd points reach 64 and even ones stay near 30, from the top to the very bottom. The sign
    // starts at 76, clear of the teeth.
    for (int i = 0; i <= 10; ++i) torn.push_back({i % 2 ? 64.0 : 30.0 + 10 * scatter(i), i * m.height / 10});
    torn.push_back({0, m.height});
    d.polygon(torn, paint, 1).depth(6);
    d.part();
    d.box(76, 40, 250, 108, cream, 4).depth(4);
    paint_text(d, "ON TIME:", {88, 50}, 18, ink);
    paint_text(d, "FRONT HALF", {88, 80}, 15, red);
    d.line_to({160, 108}, {160, m.height}, 4, bark);
}

const Table<Motif> pictures{{"rupture_bus", bus},
                            {"rupture_cantsleep", cant_sleep},
                            {"rupture_count", count},
                            {"rupture_suitcase", suitcase},
                            {"rupture_luggagenet", luggage_net},
                            {"rupture_driver", driver},
                            {"rupture_busend", bus_end, 256, 224}};

}  // namespace

}  // namespace art
