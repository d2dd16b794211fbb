// What names the places of the fair: everything there costs something.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// beer_taps() takes its index modulo 6 or 5 and founders() reaches paint[i + 2], which is the last
// of these six for i = 3, so a shorter list would be read past its end.
constexpr Color paint[] = {red, honey, teal, orchid, sky, rose};

void big_wheel(Drawing& d, const Moment& m) {
    const Point hub{208, 196};
    // The legs come before the rim and the spokes, so that the wheel turns in front of them. They
    // end at 448, the height given in the table below.
    for (const double x : {96.0, 320.0}) d.line_to(hub, {x, 448}, 9, mix(grape, night, 0.4)).depth(4);
    d.part();
    constexpr int cabins = 8;
    // A beat of 0.5 turns the wheel by 22.5 degrees and a beat of 1 by 45, which puts each cabin
    // where its neighbour was at 0.
    const double turned = m.beat * 360 / cabins;  // after that far it looks the same, but for its colours
    std::vector<Point> rim;
    // That makes 33 points for 32 steps of 11.25 degrees: the last falls on the first and closes
    // the rim. Dividing by 32.0 keeps the quarter degrees.
    for (int i = 0; i <= 32; ++i) rim.push_back(hub + towards(i * 360 / 32.0) * 158);
    d.stroke(rim, {5}, steel).flat();
    for (int i = 0; i < cabins; ++i) d.line_to(hub, hub + towards(i * 45 + turned) * 158, 2.4, steel).flat();
    d.part();
    d.circle(hub, 20, honey).depth(5);
    for (int i = 0; i < cabins; ++i) {
        // The angle and the radius are those of spoke i. Only this point goes round; the corners
        // keep fixed offsets from it, so the cabin hangs upright wherever it is.
        const Point at = hub + towards(i * 45 + turned) * 158;
        d.part();
        d.blob({at + Point{-24, 8}, at + Point{24, 8}, at + Point{18, 36}, at + Point{-18, 36}}, red)
            .depth(5);
        d.stroke({at + Point{-24, 8}, at, at + Point{24, 8}}, {3}, cream);
    }
}

void queue_ropes(Drawing& d, const Moment&) {
    // Ropes start at 20, 113 and 206, and the last one ends at 299. The next loop sets its posts
    // at the same step but runs once more, and it comes second so that the posts cover the rope
    // ends.
    for (double x = 20; x < 290; x += 93) {
        d.stroke(curve({{x, 20}, {x + 46, 44}, {x + 93, 20}}), {4}, brick).depth(2);
    }
    for (double x = 20; x < 320; x += 93) {
        d.part();
        d.line_to({x, 16}, {x, 76}, 4, honey).depth(2);
        d.circle({x, 12}, 7, honey).depth(2);
        d.box(x - 14, 72, x + 14, 80, shaded(honey), 3);
    }
}

void bulbs(Drawing& d, const Moment& m, Point from, Point to, int count) {
    // Both ends get a bulb, as the fraction runs from 0 to 1; this needs a count of at least 2,
    // since 1 would divide 0 by 0. Every third bulb is lit: 0, 3, 6 in frame 0, then 2, 5, 8 in
    // frame 1, so the light runs back towards the start and repeats after three frames.
    for (int i = 0; i < count; ++i)
        d.circle(blend(from, to, i / (count - 1.0)), 6, (i + m.frame) % 3 ? shaded(honey, 0.45) : lemon)
            .flat();
}

// Eight men high. It takes people, not coins.
void giant_pinball(Drawing& d, const Moment& m) {
    d.box(10, 10, 342, 190, grape, 10).depth(8);
    d.part();
    const Shape& glass = d.box(34, 34, 318, 166, night, 6).flat();
    d.polygon({{70, 180}, {120, 60}, {160, 180}}, teal).detail().on(glass);
    d.circle({240, 96}, 42, orange).flat().on(glass);
    d.ellipse({240, 96}, 66, 12, cream, -18).detail().on(glass);
    d.circle({122, 62}, 15, steel).flat();
    d.part();
    bulbs(d, m, {24, 22}, {328, 22}, 12);
    bulbs(d, m, {24, 178}, {328, 178}, 12);
    d.part();
    d.polygon({{30, 190}, {322, 190}, {346, 356}, {6, 356}}, mix(grape, night, 0.4), 4).depth(8);
    const Shape& table = d.polygon({{56, 202}, {296, 202}, {316, 334}, {36, 334}}, sea).flat();
    // The halved frame is a whole number, so a colour holds for two frames: with an even x, lemon
    // in frames 0 and 1, red in 2 and 3. An odd x would swap them.
    for (Point bumper : {Point{120, 236}, Point{226, 232}, Point{176, 270}}) {
        d.ellipse(bumper, 24, 12, cream).flat().on(table);
        d.ellipse(bumper, 15, 7, (m.frame / 2 + int(bumper.x)) % 2 ? red : lemon).detail();
    }
    d.line_to({106, 300}, {156, 318}, 6, orange).flat();
    d.line_to({246, 300}, {196, 318}, 6, orange).flat();
    d.part();
    for (const double x : {36.0, 316.0}) d.line_to({x, 356}, {x, 416}, 11, slate).depth(4);
}

void bumpers(Drawing& d, const Moment& m) {
    const struct {
        Point at;
        double size;
        Color color;
    } all[] = {{{80, 84}, 54, red}, {{236, 70}, 44, teal}, {{166, 184}, 60, honey}};
    for (const auto& [at, size, color] : all) {
        // The size doubles as an offset in time: 54 and 60 light up in frame 0, 44 in frame 1, and
        // none in frame 2. A hit also widens the cap, for the red one from 19.4 to 27.
        const bool hit = (m.frame + int(size)) % 3 == 0;
        d.part();
        d.circle(at, size, cream).depth(5);
        d.circle(at, size * 0.76, color).flat();
        d.circle(at, size * (hit ? 0.5 : 0.36), hit ? lemon : shaded(color)).flat();
    }
}

// One beam, one bell, and a table of prices that has been added to
void toll_booth(Drawing& d, const Moment&) {
    d.box(46, 96, 178, 288, mix(rose, cream, 0.2), 4).depth(8);
    for (double x = 58; x < 178; x += 32) d.box(x, 98, x + 14, 286, cream).detail();
    d.part();
    d.polygon({{26, 102}, {60, 40}, {164, 40}, {198, 102}}, red, 4).depth(5);
    for (const double x : {62.0, 112.0, 162.0}) d.circle({x, 104}, 13, cream).depth(2);
    d.part();
    d.box(74, 130, 150, 196, night, 4);
    d.box(64, 194, 160, 206, tan, 2).depth(3);
    d.part();
    d.ellipse({136, 190}, 10, 8, honey).depth(2);
    d.part();
    d.box(80, 218, 146, 270, cream, 2).depth(2);
    // Each line ends a little farther right than the one above, from 132.5 to 136.25, and stays on
    // the sheet, which ends at 146.
    for (const double y : {228.0, 238.0, 248.0, 258.0})
        d.line_to({88, y}, {104 + y / 8, y}, 1.6, brick).detail();
    d.part();
    d.circle({112, 22}, 18, honey).depth(4);
    d.line_to({112, 12}, {112, 32}, 2, bark).detail();
}

// Three who play for children, and have been told to smile
void pizza_band(Drawing& d, const Moment& m) {
    d.box(8, 8, 376, 236, mix(grape, night, 0.5), 10).flat();
    // Strips starting at 10, 40 and 70 and from 280 on hang down to the stage; those between stop
    // near 50 and leave the players in view.
    for (double x = 10; x < 376; x += 30)
        d.blob({{x, 10},
                {x + 30, 10},
                {x + 27, x < 90 || x > 270 ? 220.0 : 46.0},
                {x + 4, x < 90 || x > 270 ? 224.0 : 52.0}},
               brick)
            .depth(5);
    const struct {
        double x;
        Color fur;
        double ears, beat;
    } players[] = {{120, cocoa, 9, 1}, {192, mix(smoke, rose, 0.2), 15, 2}, {264, leaf, 7, 1}};
    for (const auto& [x, fur, ears, beat] : players) {
        // The nod goes into ears, head, eyes and mouth alike, but not into the body, so whatever
        // is added to a face needs it too.
        const double nod = 3 * m.wave(beat, x / 90);
        d.part();
        // Half the ear length lifts the centre, so long ears grow mostly upwards. For 15 the
        // centre is 76.5 and the foot 91.5, below the top of the head at 85, which is drawn next
        // and hides it.
        for (const double side : {-1.0, 1.0}) d.ellipse({x + side * 17, 84 + nod - ears / 2}, 8, ears, fur);
        d.ellipse({x, 172}, 28, 42, fur).depth(6);
        d.ellipse({x, 110 + nod}, 27, 25, fur).depth(5);
        d.part();
        for (const double side : {-1.0, 1.0}) {
            d.circle({x + side * 10, 104 + nod}, 7, cream).flat();
            d.circle({x + side * 10 + m.wave(1, 0.3) * 2, 105 + nod}, 3, ink).detail();
        }
        d.ellipse({x, 121 + nod}, 13, 4 + 2 * m.wave(beat * 2), ink).detail();
    }
    d.part();
    d.ellipse({120, 176}, 30, 15, honey, -25).depth(3);  // a guitar, a microphone, a drum
    d.line_to({140, 166}, {176, 146}, 3.5, bark);
    d.part();
    d.line_to({192, 136}, {192, 226}, 2.5, steel);
    d.circle({192, 134}, 7, slate);
    d.part();
    d.box(234, 180, 296, 222, red, 8).depth(4);
    d.ellipse({265, 180}, 31, 8, cream);
    d.part();
    // The edge of the stage comes after the players and instruments and covers what reaches below
    // 220, such as the foot of the microphone stand at 226.
    d.box(0, 220, 384, 256, cocoa, 3).depth(6);
    bulbs(d, m, {20, 238}, {364, 238}, 11);
}

void club_house(Drawing& d, const Moment&) {
    d.box(40, 130, 376, 288, cream, 3).depth(8);
    for (double y = 148; y < 288; y += 16) d.line_to({42, y}, {374, y}, 0.8, tan).detail();
    d.part();
    d.polygon({{14, 138}, {84, 54}, {332, 54}, {402, 138}}, moss, 4).depth(7);
    d.part();
    d.box(172, 26, 244, 62, cream, 2).depth(3);
    d.polygon({{162, 30}, {208, 2}, {254, 30}}, moss, 2);
    d.circle({208, 44}, 11, sky).flat();
    for (const double x : {70.0, 280.0}) {
        d.part();
        d.box(x, 172, x + 66, 230, sea, 2).flat();
        d.line_to({x + 33, 172}, {x + 33, 230}, 2, cream).detail();
        d.line_to({x, 201}, {x + 66, 201}, 2, cream).detail();
    }
    d.part();
    d.box(178, 186, 238, 288, brick, 2).depth(5);
    // The sign mirrors both strokes about x = 208, the middle of the door; the short, thicker one
    // starts where the long one ends.
    for (const double tilt : {-1.0, 1.0}) {  // crossed over the door
        d.line_to({208 + tilt * 26, 142}, {208 - tilt * 22, 178}, 2.6, steel).flat();
        d.line_to({208 - tilt * 22, 178}, {208 - tilt * 32, 174}, 4, steel).flat();
    }
}

void beer_taps(Drawing& d, const Moment&) {
    d.box(20, 8, 396, 150, bark, 4).depth(6);
    for (const double shelf : {72.0, 138.0}) {
        d.part();
        d.box(28, shelf, 388, shelf + 8, tan, 1).depth(2);
        for (int i = 0; i < 13; ++i) {
            // The remainder gives heights from 30 to 46: on the shelf at 72 they begin 34, 41, 31.
            // With its neck of 7 the tallest on the lower shelf ends at 85, just under the upper
            // shelf, whose board reaches down to 80.
            const double x = 46 + i * 27, high = 30 + (i * 7 + int(shelf)) % 17;
            d.part();
            d.box(x - 7, shelf - high, x + 7, shelf, mix(paint[(i + int(shelf)) % 6], bark, 0.25), 3)
                .depth(3);
            d.line_to({x, shelf - high - 7}, {x, shelf - high}, 3,
                      mix(paint[(i + int(shelf)) % 6], bark, 0.25));
        }
    }
    d.part();
    d.box(0, 184, 416, 256, cocoa, 3).depth(8);
    for (double x = 30; x < 400; x += 58) d.box(x, 206, x + 40, 246, bark, 2).flat();
    d.box(-4, 176, 420, 192, tan, 3).depth(4);
    for (const double x : {176.0, 208.0, 240.0}) {
        d.part();
        d.line_to({x, 150}, {x, 178}, 5, honey).depth(2);
        d.line_to({x, 150}, {x + 10, 154}, 3, honey);
        d.line_to({x, 130}, {x, 146}, 4, paint[int(x) % 5]);
    }
}

// The founder, the founder, the founder, and the founder
void founders(Drawing& d, const Moment&) {
    constexpr Color faces[] = {skin, mint, tan, rose};
    for (int i = 0; i < 4; ++i) {
        const double x = 52 + i * 104;
        d.part();
        d.box(x - 44, 8 + i % 2 * 10, x + 44, 128 + i % 2 * 10, honey, 4).depth(5);
        // Odd pictures hang 10 lower. Canvas, body, hair and features are all placed from this
        // point, so they follow their frame by themselves.
        const Point face{x, 74.0 + i % 2 * 10};
        const Shape& canvas =
            d.box(x - 33, face.y - 54, x + 33, face.y + 42, mix(paint[i + 2], bark, 0.5)).flat();
        d.ellipse(face + Point{0, 50}, 30, 26, cream).flat().on(canvas);
        d.circle(face, 19, faces[i]).flat().on(canvas);
        d.blob({face + Point{-20, -12}, face + Point{-22, -32}, face + Point{0, -38}, face + Point{22, -32},
                face + Point{20, -12}},
               cream)
            .flat()
            .on(canvas);
        for (const double side : {-6.0, 6.0}) d.circle(face + Point{side, -3}, 2, ink).detail();
        d.stroke(curve({face + Point{-14, 10}, face + Point{0, 5}, face + Point{14, 10}}), {2.0 + i}, bark)
            .detail();
    }
}

void great_pipe(Drawing& d, const Moment& m) {
    const Color iron = mix(slate, moss, 0.35);
    d.circle({144, 144}, 140, iron).depth(10);
    d.circle({144, 144}, 112, ink).flat();
    const Shape& inside = d.circle({144, 144}, 108, rgb(30, 44, 52)).flat();
    for (const double x : {80.0, 144.0, 208.0}) d.line_to({x, 20}, {x, 280}, 6, iron).depth(3).on(inside);
    d.part();
    // A radius of 126 is halfway between the opening at 112 and the outer edge at 140.
    for (int i = 0; i < 12; ++i) d.circle(Point{144, 144} + towards(i * 30) * 126, 6, lit(iron, 0.2)).flat();
    d.part();
    // One drop falls from 246 to 286 as the beat goes from 0 to 1, the other from 240 to 272, so
    // they drift apart; both end above the lower edge of the spill at 292.
    const double drop = 40 * m.beat;
    d.blob({{98, 236}, {190, 236}, {182, 262}, {172, 292}, {112, 292}, {106, 262}}, teal).depth(4);
    d.circle({128, 246 + drop}, 4, ice).detail();
    d.circle({160, 240 + drop * 0.8}, 3, ice).detail();
}

// A row holds the name, the function and the width and height; two names separated by a space
// share one picture. The functions above use fixed coordinates made for these sizes and never ask
// for the width, so a new size here means new numbers there.
const Table<Motif> pictures{
    {"spr_bigwheel", big_wheel, 416, 448},
    {"spr_queueropes", queue_ropes, 320, 80},
    {"spr_giantpinball spr_superpinballmachine", giant_pinball, 352, 416},
    {"spr_pinballbumpers", bumpers, 320, 256},
    {"spr_tollbooth", toll_booth, 224, 288},
    {"spr_pizzaband", pizza_band, 384, 256},
    {"spr_clubhouse", club_house, 416, 288},
    {"spr_beertaps", beer_taps, 416, 256},
    {"spr_founders", founders, 416, 160},
    {"spr_greatpipe", great_pipe, 288, 288},
};

}  // namespace

}  // namespace art
