/*
 * Draws a weather house and the man and woman who live in it, along with their meetings, the
 * barometer, the weights and a sign. Man and woman are drawn around their own feet at 0,0 and put
 * back the place they changed, so that the scenes can set them anywhere, at full size or small in
 * a doorway. The scenes move the place to the foot of the picture, draw a figure, restore the
 * place and then add the speech in picture coordinates. The table gives no sizes: what depends on
 * the size is measured from the moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He comes out for the rain, and she for the sun: the two have never met. Then somebody breaks the pillar
// that they turn on, and both are out at once.
namespace art {

namespace {

constexpr Color coat = rgb(72, 92, 140), brolly = rgb(54, 62, 96), dress = rgb(250, 190, 74),
                parasol = rgb(240, 112, 138), dial = rgb(250, 240, 214);

// Look runs from -1 for left to 1 for right. Pupils shift by 8, the whites by 5 and the cheeks by
// 3, which makes the head seem to turn. At 1 a pupil is 3 off the middle of its white and reaches
// 5.8 of its 6; a stronger look would push it out.
void face(Drawing& d, Point middle, double look) {
    d.part();
    d.circle(middle, 25, skin).depth(7);
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 8 + look * 5, -3}, 6, cream).flat();
        d.circle(middle + Point{side * 8 + look * 8, -3}, 2.8, ink).detail();
        d.circle(middle + Point{side * 15 + look * 3, 8}, 4.4, rose).detail();
    }
    d.stroke(curve({middle + Point{look * 5 - 6, 9}, middle + Point{look * 5, 12},
                    middle + Point{look * 5 + 6, 9}}),
             {1.8}, bark)
        .detail();
}

// A stick with half a disc on it, in stripes
void shelter(Drawing& d, Point hand, double high, Color color) {
    d.part();
    // The top is found from the hand, so the stick always fits the canopy. It also sticks out 14
    // below the hand.
    const Point top = hand + Point{0, -high};
    d.line_to(hand + Point{0, 14}, top, 3, bark);
    d.part();
    std::vector<Point> rim{top + Point{-58, 12}};
    // Half an ellipse from left to right, 58 to either side and 46 high; at i = 6 it is at the
    // very top. The closing line from the last point to the first is the flat lower edge.
    for (int i = 0; i <= 12; ++i)
        rim.push_back(top + Point{-58 * std::cos(i * pi / 12), 12 - 46 * std::sin(i * pi / 12)});
    const Shape& cloth = d.polygon(rim, color).depth(8);
    for (const double x : {-1.0, 1.0})
        d.polygon({top + Point{0, -34}, top + Point{x * 10, 14}, top + Point{x * 32, 14}}, lit(color, 0.35))
            .detail()
            .on(cloth);
    d.circle(top + Point{0, -36}, 4, bark);
}

// Both are carved, and stand on the disc that turns them. Feet at 0,0; some 210 high.
void man(Drawing& d, double look, double sway) {
    const Placement before = d.place;
    // Turns him about his feet, since these are at 0,0. The brolly is drawn first and so stays
    // behind him.
    d.place = d.place.turned(sway);
    shelter(d, {look * 52, -96}, 108, brolly);
    d.part();
    d.polygon({{-24, -112}, {24, -112}, {34, -10}, {-34, -10}}, coat, 8).depth(14);
    for (int i = 0; i < 3; ++i) d.circle({look * 8, -92.0 + i * 24}, 3.6, honey).detail();
    d.part();
    // The sleeve ends at look * 52, -96, the very point given to shelter as the hand; keep the two
    // equal or he lets go of his brolly.
    d.stroke(curve({{look * 20, -100}, {look * 40, -84}, {look * 52, -96}}), {10, 9, 8}, coat).depth(5);
    face(d, {0, -134}, look);
    d.part();
    d.box(-30, -156, 30, -149, ink, 2);
    d.box(-18, -184, 18, -152, brolly, 3).depth(7);
    d.box(-18, -160, 18, -154, red).detail();
    // Goes back before the disc is drawn, so that the disc lies still while he sways on it.
    d.place = before;
    d.part();
    d.ellipse({0, -6}, 46, 9, tan).depth(5);
}
void woman(Drawing& d, double look, double sway) {
    const Placement before = d.place;
    d.place = d.place.turned(sway);
    // Her hand is 4 lower than his and her stick 4 longer, so both canopies are at the same
    // height, 204 above the feet.
    shelter(d, {look * 52, -92}, 112, parasol);
    d.part();
    const Shape& skirt = d.polygon({{-16, -108}, {16, -108}, {50, -12}, {-50, -12}}, dress, 8).depth(14);
    for (int i = -2; i <= 2; ++i) d.circle({i * 19.0, -26}, 5, cream).detail().on(skirt);
    d.box(-40, -78, 40, -71, red).detail().on(skirt);
    d.part();
    d.stroke(curve({{look * 14, -100}, {look * 36, -82}, {look * 52, -92}}), {9, 8, 7}, dress).depth(5);
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle({side * 25, -126}, 11, rust).depth(4);
    face(d, {0, -134}, look);
    d.part();
    d.ellipse({0, -152}, 38, 8, lemon).depth(4);
    d.ellipse({0, -160}, 20, 13, lemon).depth(5);
    d.place = before;
    d.part();
    d.ellipse({0, -6}, 46, 9, tan).depth(5);
}

// Starts from the current place, so callers restore the earlier one before they place a second
// figure or write speech.
void at_foot(Drawing& d, const Moment& m, double x) { d.place = d.place.at({x, m.height}); }
double swaying(const Moment& m) { return 4 * m.wave(); }

// What is said hangs beside the head: higher up nobody reads it who runs by.
constexpr double speech_up = 178, mouth_up = 126, speech_high = 25;

template <void (*who)(Drawing&, double, double)>
void seeks(Drawing& d, const Moment& m, std::string_view question) {
    // The figure looks to the right and holds its umbrella there, which leaves the left side free
    // for the speech.
    constexpr double x = 330;
    const Placement before = d.place;
    at_foot(d, m, x);
    who(d, 1, swaying(m));
    d.place = before;
    // Subtracting the width lets the words end at x - 64 however long they are. The bubble points
    // to x - 34, just short of the face, whose radius is 25.
    paint_speech(d, question, {x - 64 - text_width(question, speech_high), m.height - speech_up}, speech_high,
                 {x - 34, m.height - mouth_up});
}
void in_rain(Drawing& d, const Moment& m) { seeks<man>(d, m, "IS SHE OUT?"); }
void in_hail(Drawing& d, const Moment& m) { seeks<woman>(d, m, "IS HE OUT?"); }
void in_storm(Drawing& d, const Moment& m) { seeks<man>(d, m, "MISSED HER"); }
void in_snow(Drawing& d, const Moment& m) { seeks<woman>(d, m, "MISSED HIM"); }

void in_fog(Drawing& d, const Moment& m) {  // a step apart, and looking away from each other
    const Placement before = d.place;
    at_foot(d, m, 250);
    // His look of -1 and hers of 1 also send the umbrellas outwards, and the opposite sways keep
    // them from moving in step.
    man(d, -1, swaying(m));
    d.place = before;
    at_foot(d, m, 360);
    woman(d, 1, -swaying(m));
    d.place = before;
    paint_speech(d, "HELLO?", {30, m.height - speech_up}, speech_high, {216, m.height - mouth_up});
    paint_speech(d, "HELLO?", {450, m.height - speech_up}, speech_high, {394, m.height - mouth_up});
}

// Size is half the width, and the relief grows with it: 17 gives a depth of 5.1, and 7 one of 2.1.
void heart(Drawing& d, Point middle, double size) {
    d.part();
    d.polygon({middle + Point{0, size}, middle + Point{-size, -size * 0.1},
               middle + Point{-size * 0.9, -size * 0.7}, middle + Point{-size * 0.4, -size * 0.9},
               middle + Point{0, -size * 0.45}, middle + Point{size * 0.4, -size * 0.9},
               middle + Point{size * 0.9, -size * 0.7}, middle + Point{size, -size * 0.1}},
              red, 3)
        .depth(size * 0.3);
}

void together(Drawing& d, const Moment& m, std::string_view words) {
    const Placement before = d.place;
    at_foot(d, m, 270);
    man(d, 0.6, swaying(m));
    d.place = before;
    at_foot(d, m, 386);
    woman(d, -0.6, -swaying(m));
    d.place = before;
    // Halfway between the two, at 270 and 386, and bobbing by 5 with the wave.
    heart(d, {328, m.height - 150 + 5 * m.wave()}, 17);
    paint_speech(d, words, {206 - text_width(words, speech_high), m.height - speech_up}, speech_high,
                 {236, m.height - mouth_up});
}
void in_rainbow(Drawing& d, const Moment& m) { together(d, m, "IT IS YOU!"); }
void at_gate(Drawing& d, const Moment& m) { together(d, m, "AFTER YOU"); }

// The house of the two, as wide as the square: until the pillar breaks, one of them is at home.
void house(Drawing& d, const Moment& m) {
    // Frame 0 shows the two in their doorways; later frames show empty ones with an OUT sign.
    const bool both_out = m.frame > 0;
    d.outline = 2;
    d.part();
    const Shape& front = d.box(70, 70, 682, 224, rust).depth(6);
    for (int y = 84; y < 224; y += 14)
        d.line_to({70, double(y)}, {682, double(y)}, 1, shaded(rust)).detail().on(front);
    for (const double x : {226.0, 526.0}) {
        d.part();
        d.box(x - 62, 84, x + 62, 224, tan, 40).depth(5);
        d.box(x - 52, 94, x + 52, 224, shaded(bark, 0.5), 36).flat();
        const Placement before = d.place;
        // The feet stand 2 above the doorsill, and 0.62 makes the figures small enough for the
        // house.
        d.place = d.place.at({x, 222}).scaled(0.62);
        const bool his = x < 300;
        if (!both_out && his) man(d, 0.5, 0);
        if (!both_out && !his) woman(d, -0.5, 0);
        d.place = before;
        // A half-transparent night over the left doorway, drawn after the man so that he stands in
        // the dark. The place has been restored by then, as this box is in picture coordinates.
        if (!both_out && his) d.box(x - 52, 94, x + 52, 224, night, 36).detail().see_through(0.6);
        if (!both_out) continue;
        d.part();
        d.box(x - 38, 130, x + 38, 168, cream, 3).depth(3);
        paint_centred(d, "OUT", {x, 138}, 22, red);
    }
    for (int i = 0; i < 3; ++i) {  // between the doors: hearts in the shutters, as such houses have
        d.part();
        d.box(326 + i * 36, 120, 354 + i * 36, 176, moss, 2).depth(4);
        heart(d, {340.0 + i * 36, 146}, 7);
    }
    d.part();
    const Shape& roof =
        d.polygon({{0, 92}, {376, 2}, {752, 92}, {752, 108}, {376, 24}, {0, 108}}, brick).depth(6);
    for (int i = 0; i < 30; ++i)
        d.circle({12 + i * 25.0, 100 - 88 * (1 - std::abs(i * 25.0 - 364) / 376)}, 6, cream)
            .detail()
            .on(roof);
    d.part();
    d.box(296, 56, 456, 98, cream, 4).depth(4);
    paint_centred(d, "APRIL", {376, 64}, 27, brick);
}

// Says what the weather will be, and in which order
void barometer(Drawing& d, const Moment& m) {
    constexpr std::string_view coming[] = {"RAIN", "HAIL", "STORM", "SNOW", "FOG", "GATE"};
    constexpr Color colors[] = {sea, slate, grape, sky, smoke, honey};
    const Point middle{m.width / 2, m.height - 14};
    // Middle and radius both follow the height, so the dial's top stays 20 below the picture's
    // edge and the rim's 4. The height has to be more than 34.
    const double radius = m.height - 34;
    d.outline = 3;
    d.part();
    d.circle(middle, radius + 16, cocoa).depth(14);
    d.part();
    const Shape& face = d.circle(middle, radius, dial).flat();
    for (int i = 0; i < 6; ++i) {
        // Six slices of 30 degrees, from 270 on the left to 90 on the right. Both lists above need
        // six entries in the same order.
        const double from = 270 - i * 30, to = from - 30;
        // The corners lie at 1.1 of the radius because a straight side between points on the
        // circle would cut off the arc. Its middle is still at 1.06, and on ties the slice to the
        // dial.
        d.polygon({middle, middle + towards(from) * radius * 1.1, middle + towards(to) * radius * 1.1},
                  mix(dial, colors[i], i % 2 ? 0.75 : 0.9))
            .detail()
            .on(face);
        const Placement before = d.place;
        // Turns the word to the middle of its slice: -75 for the first, 75 for the last.
        d.place = d.place.at(middle).turned(-75 + i * 30);
        paint_centred(d, coming[i], {0, -radius + 14}, 18, i == 4 || i == 5 ? ink : cream);
        d.place = before;
    }
    // Covers the inner ends of the slices, so only a ring from 0.56 outwards keeps its colours.
    d.circle(middle, radius * 0.56, dial).flat().on(face);
    paint_centred(d, "TODAY", middle + Point{0, -radius * 0.46}, 24, ink);
    // In frame 0 the needle rests at 105, the middle of the GATE slice. Otherwise a wave of -1
    // sends it to 270, before RAIN, 0 straight up to 180, and 1 to 90, past GATE.
    const double points = m.frame == 0 ? 105 : 270 - 180 * (0.5 + 0.5 * m.wave());
    d.part();
    d.polygon({middle + towards(points + 90) * 9, middle + towards(points) * radius * 0.8,
               middle + towards(points - 90) * 9},
              red)
        .depth(4);
    d.circle(middle, 18, honey).depth(5);
}

// What hangs on its chains in the shaft
void weights(Drawing& d, const Moment& m) {
    for (const double x : {0.3, 0.7}) {
        // One weight hangs low and the other about halfway. The cone reaches 56 below low, so the
        // left one ends 4 above the lower edge.
        const double low = x < 0.5 ? m.height - 60 : m.height * 0.55;
        for (double y = 0; y < low; y += 12) d.ellipse({m.width * x, y}, 3.4, 7, honey).flat();
        d.part();
        const Shape& cone = d.ellipse({m.width * x, low + 22}, 18, 34, cocoa).depth(8);
        for (int i = 0; i < 6; ++i)
            d.stroke(curve({{m.width * x - 18, low - 4 + i * 10},
                            {m.width * x, low + 4 + i * 10},
                            {m.width * x + 18, low - 4 + i * 10}}),
                     {1.4}, bark)
                .detail()
                .on(cone);
    }
}

void next_door(Drawing& d, const Moment& m) {
    d.part();
    // An arrow to the left whose head takes the first 40 points; the words are moved 14 to the
    // right to make up for it.
    d.polygon({{4, m.height / 2}, {40, 4}, {m.width - 4, 4}, {m.width - 4, m.height - 4}, {40, m.height - 4}},
              honey, 4)
        .depth(6);
    paint_centred(d, "NEXT DOOR", {m.width / 2 + 14, m.height / 2 - 20}, 40, ink);
}

const Table<Motif> pictures{
    {"weather_rain", in_rain},    {"weather_hail", in_hail},      {"weather_storm", in_storm},
    {"weather_snow", in_snow},    {"weather_fog", in_fog},        {"weather_rainbow", in_rainbow},
    {"weather_gate", at_gate},    {"weather_house", house},       {"weather_barometer", barometer},
    {"weather_weights", weights}, {"weather_nextdoor", next_door}};

}  // namespace

}  // namespace art
