#include <array>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has found out about the jar: a cat who leaves prints on it, and what lives on it and tests eyes.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255), coat = rgb(112, 108, 140), pads = rgb(236, 150, 168),
                iris = rgb(244, 214, 84);

// It lives on the panes.
void germ(Drawing& d, const Moment& m, Point at, double size, Color color) {
    d.part();
    for (int i = 0; i < 7; ++i)
        d.line_to(at, at + towards(i * 51.4 + 20 * m.wave()) * (size * 1.35), size * 0.16, color);
    d.circle(at, size, color).depth(size * 0.25);
    paint_eyes(d, at, size * 0.4, size * 0.27, {m.wave() * 0.6, -0.5});
    d.stroke(curve({at + Point{-size * 0.3, size * 0.5}, at + Point{0, size * 0.66},
                    at + Point{size * 0.3, size * 0.5}}),
             {4}, ink)
        .detail();
}

// Her nose is flat against the glass, and her eyes follow whoever is behind it.
void prowler(Drawing& d, const Moment& m) {
    const Color stripe = shaded(coat, 0.22);
    d.part();
    d.stroke(curve({{610, 380}, {680, 330}, {670, 230}, {620, 190}}), {26, 24, 20, 12}, coat).depth(8);
    d.part();
    const Shape& body =
        d.blob({{150, 430}, {170, 260}, {300, 190}, {480, 200}, {600, 290}, {630, 430}}, coat).depth(26);
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({{420.0 + i * 44, 200.0 + i * 14}, {404.0 + i * 44, 270}, {428.0 + i * 44, 320}}),
                 {14, 12, 3}, stripe)
            .detail()
            .on(body);
    for (const double side : {-1.0, 1.0}) {
        const Point ear{240 + side * 92, 96};
        d.part();
        d.polygon({ear + Point{-50, 46}, ear + Point{side * 22, -84}, ear + Point{50, 46}}, coat, 8).depth(9);
        d.polygon({ear + Point{-24, 34}, ear + Point{side * 16, -46}, ear + Point{24, 34}}, pads, 5).detail();
    }
    d.part();
    const Shape& face = d.ellipse({240, 180}, 158, 122, coat).depth(20);
    for (const double x : {214.0, 240.0, 266.0})
        d.line_to({x, 62}, {240 + (x - 240) * 0.7, 108}, 9, stripe).detail().on(face);
    for (const double side : {-1.0, 1.0}) {
        const Point eye{240 + side * 66, 160};
        d.part();
        const Shape& round = d.circle(eye, 42, iris).depth(5);
        d.ellipse(eye + Point{(2 * m.progress - 1) * 20, 0}, 14, 33, ink).flat().on(round);
        for (const double y : {-12.0, 4.0, 20.0})
            d.line_to({240 + side * 60, 222 + y * 0.4}, {240 + side * 200, 218 + y * 1.6}, 3, cream).detail();
    }
    d.part();
    d.ellipse({240, 214}, 26, 17, pads).depth(4);  // pressed flat
    d.stroke(curve({{196, 240}, {218, 256}, {240, 236}, {262, 256}, {284, 240}}), {4}, ink).detail();
}

// To who has fallen at her feet, and to who gets away; to nobody in the first frame
void meows(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, m.says("bye") ? "BYE, MOUSE!" : "HELLO, MOUSE!", {6, 6}, 26, {40, 84});
}

// Whoever has chosen the blurred one meets it nose to nose.
void behind_glass(Drawing& d, const Moment& m) {
    if (!m.frame) return;
    germ(d, m, {52, 84}, 32, mix(rose, white, 0.2));
    paint_speech(d, "GLASS!", {34, 8}, 18, {64, 54});
}

// She lifts it, and whoever stands on it.
void paw(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    const Color fur = shaded(coat, 0.12);
    d.line_to({middle, 60}, {middle, m.height - 60}, 100, fur).depth(14);
    d.part();
    d.box(2, 2, m.width - 2, 112, fur, 44).depth(12);
    d.ellipse({middle, 78}, 30, 22, pads).detail();
    for (const double x : {-40.0, -14.0, 14.0, 40.0})
        d.circle({middle + x, 38 + std::abs(x) * 0.3}, 11, pads).detail();
}

// Up goes whoever runs about on the floor.
void swat(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const Color fur = shaded(coat, 0.12);
    const Point paw{m.width - 150 - 90 * m.progress, m.height - 58 - 50 * m.progress};
    d.line_to({m.width - 46, m.height - 56}, paw + Point{20, 0}, 38, fur).depth(12);
    d.part();
    d.circle(paw, 50, fur).depth(12);
    d.ellipse(paw + Point{-8, 8}, 18, 22, pads).detail();
    for (const double y : {-34.0, -12.0, 12.0, 34.0})
        d.circle(paw + Point{-40 + std::abs(y) * 0.3, y}, 9, pads).detail();
}

// Where she touched the jar, there is something to stand on, for a while.
void print(Drawing& d, const Moment& m) {
    d.box(2, 0, m.width - 2, 9, mix(ice, white, 0.5), 4).depth(2);
    const double middle = m.width / 2;
    for (const double x : {-30.0, -10.0, 10.0, 30.0}) d.ellipse({middle + x, 14}, 9, 5, pads).flat();
    d.ellipse({middle, 25}, 27, 7, pads).flat();
}

// One of the two lenses is blurred, and so is whoever looks through it. The last pair is as good as the
// other.
void eye_test(Drawing& d, const Moment& m) {
    constexpr std::array asks{"1 OR 2?", "3 OR 4?", "AND NOW?"};
    constexpr double across = 320, radius = 78;
    for (const bool lower : {false, true}) {
        const Point lens{across, lower ? 322.0 : 142.0};
        const bool blurred = m.frame == int(!lower);
        d.part();
        d.circle(lens, radius + 12, slate).depth(8);
        const Shape& glass = d.circle(lens, radius, mix(ice, white, blurred ? 0 : 0.6)).flat();
        for (const auto& [left, top, right, bottom] :
             {std::array{-34, -48, -12, 48}, {-34, -48, 34, -28}, {-34, -10, 24, 10}, {-34, 28, 34, 48}}) {
            Shape& stroke =
                d.box(lens.x + left, lens.y + top, lens.x + right, lens.y + bottom, ink).detail().on(glass);
            if (blurred) stroke.soft(12).see_through(0.7);
        }
        const char number[] = {char('1' + m.frame * 2 + lower), 0};
        d.part();
        d.circle(lens + Point{-76, -62}, 21, lemon).depth(3);
        paint_centred(d, number, lens + Point{-76, -74}, 24, ink);
    }
    germ(d, m, {96, 158}, 40, mix(leaf, white, 0.3));
    paint_speech(d, asks[std::size_t(m.frame)], {20, 34}, 24, {96, 120});
}

void eye_chart(Drawing& d, const Moment& m) {
    d.box(4, 4, m.width - 4, m.height - 4, white, 8).depth(7);
    paint_centred(d, "PAY", {m.width / 2, 26}, 66, ink);
    paint_centred(d, "HERE", {m.width / 2, 116}, 38, ink);
    paint_centred(d, "PLEASE", {m.width / 2, 174}, 18, ink);
    paint_centred(d, "9999 FOR EACH EYE", {m.width / 2, 206}, 6, ink);
}

const Table<Motif> pictures{{"terraria_prowler", prowler},    {"terraria_paw", paw},
                            {"terraria_meow", meows},         {"terraria_pawprint", print},
                            {"terraria_eyetest", eye_test},   {"terraria_behindglass", behind_glass},
                            {"terraria_eyechart", eye_chart}, {"terraria_swat", swat}};

}  // namespace

}  // namespace art
