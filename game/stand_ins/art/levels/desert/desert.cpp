// Spaghetti western: everybody here is out for the meatballs.

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Sunburnt: whoever runs past is brighter.
constexpr Color pasta = mix(honey, cream, 0.55), sauce = mix(red, tan, 0.35), timber = mix(cocoa, tan, 0.45),
                chalk = mix(cream, tan, 0.2), pewter = mix(steel, cream, 0.25);

// The eyes and the shading are fractions of the radius, so the face keeps its proportions at
// whatever size it is asked for. With a radius of 24 the eyes sit 8.4 to either side and 2.4 above
// the middle.
void meatball(Drawing& d, Point at, double radius) {
    d.circle(at, radius, cocoa).depth(radius / 4);
    for (const double eye : {-0.35, 0.35}) {
        d.circle({at.x + eye * radius, at.y - radius * 0.1}, radius * 0.25, cream).flat();
        d.circle({at.x + eye * radius, at.y - radius * 0.1}, radius * 0.1, ink).detail();
    }
}

// Built upwards from the feet, where a smaller y is higher. Feet at {80, 76} with a lean of 5 put
// the hip at {85, 56}, the neck at {88, 36} and the middle of the head at {89, 28}.
void stick_man(Drawing& d, Point feet, double lean, Color color) {
    const Point hip = feet + Point{lean, -20}, neck = hip + Point{lean * 0.6, -20};
    d.stroke({feet + Point{-12, 0}, hip, feet + Point{14, -6}}, {2.4}, color).detail();
    d.line_to(hip, neck, 2.4, color).detail();
    d.stroke({neck + Point{-16, -4}, neck + Point{0, 5}, neck + Point{16, -8}}, {2.4}, color).detail();
    d.circle(neck + Point{1, -8}, 8, color).detail();
}

// Behind each gate of rats, so that everybody sees what the ball is for
void goal(Drawing& d, const Moment& m) {
    // The net goes first, so that the frame, drawn after it, lies over the ends of its cords:
    // these reach x = 8, and the post is 5 wide around x = 7.
    for (double x = 14; x < m.width - 8; x += 15)
        d.line_to({x, 12}, {x, m.height}, 1, chalk).detail().see_through(0.8);
    for (double y = 26; y < m.height; y += 15)
        d.line_to({8, y}, {m.width - 8, y}, 1, chalk).detail().see_through(0.8);
    d.part();
    d.stroke({{7, m.height + 4}, {7, 9}, {m.width - 7, 9}, {m.width - 7, m.height + 4}}, {5}, cream);
}

void scoreboard(Drawing& d, const Moment& m) {
    for (const double x : {26.0, m.width - 26}) d.line_to({x, 90}, {x, m.height + 4}, 5, timber);
    d.part();
    d.box(4, 6, m.width - 4, 104, shaded(moss, 0.3), 6).depth(6);
    paint_text(d, "RATS", {18, 16}, 26, cream);
    paint_text(d, "0", {m.width - 44, 16}, 26, honey);
    paint_text(d, "YOU", {18, 60}, 26, cream);
    // The rats' count is fixed, while this one flickers between 8 on even frames and 9 on odd
    // ones.
    paint_text(d, m.frame % 2 ? "9" : "8", {m.width - 44, 60}, 26, honey);
}

void sheriff(Drawing& d, const Moment& m) {
    const double x = m.width / 2, bob = m.wave() * 1.2;
    // This only chooses the eyes. The bob below still moves the hat of a dead sheriff.
    const bool dead = m.says("dead");
    d.outline = 1.6;
    d.box(3, 14, m.width - 3, m.height - 2, slate, 14).depth(6);
    d.ellipse({x, 46}, 19, 12, lit(slate, 0.35)).detail();
    for (const double eye : {-10.0, 10.0}) {
        // Two strokes cross at the very point where the open eye would sit, 30 down. At a width of
        // 64 the left cross spans 17 to 27 across and 25 to 35 down. The continue then skips the
        // open eye and its pupil.
        if (dead) {
            d.line_to({x + eye - 5, 25}, {x + eye + 5, 35}, 1.6, cream).detail();
            d.line_to({x + eye + 5, 25}, {x + eye - 5, 35}, 1.6, cream).detail();
            continue;
        }
        d.circle({x + eye, 30}, 6.5, cream).flat();
        // Both pupils are shifted 2 to the left of their eyes, so he looks left, and they share
        // the bob with the hat.
        d.circle({x + eye - 2, 31 + bob}, 2.4, ink).detail();
    }
    d.ellipse({x, 40}, 5, 3.5, rose);
    d.box(x - 5, 46, x + 5, 54, cream, 1).flat();
    d.part();
    d.polygon(
        {{x + 14, 44}, {x + 18, 51}, {x + 26, 51}, {x + 20, 56}, {x + 22, 62}, {x + 14, 58}, {x + 8, 62}},
        honey);
    d.part();
    // Brim, crown and band all add the same bob, so the hat moves as one piece over a head that
    // stays still. It is drawn last and lies over the top of the head.
    d.ellipse({x, 15 + bob}, 30, 5, timber).depth(2);
    d.box(x - 15, 1 + bob, x + 15, 14 + bob, timber, 6).depth(3);
    d.box(x - 15, 10 + bob, x + 15, 14 + bob, red).detail();
}

// One of five, as high as a house. Some bulbs have gone.
void sign_letter(Drawing& d, const Moment& m) {
    // The letter is the last character of the name, made a capital: a name that ends in 'c' gives
    // 2 + 'A', which is 'C'. The name must not be empty and has to end in a small letter from a to
    // z.
    const char letter = char(m.name.back() - 'a' + 'A');
    const double high = m.height - 40, wide = high * 0.62;
    // The dark copy goes first, 10 further right and 10 lower, so that it shows as a shadow behind
    // the bright one. The width is only needed to centre the letter.
    paint_letter(d, letter, {(m.width - wide) / 2 + 10, 26}, high, 42, shaded(pasta, 0.45));
    d.part();
    paint_letter(d, letter, {(m.width - wide) / 2, 16}, high, 38, pasta);
    // Dividing by 25 puts the first of the 26 bulbs on the left edge and the last on the right
    // one; even ones go along the top, odd ones along the bottom. A bulb is dark where i + frame
    // divides by three, so with each new frame the dark places move one bulb to the left.
    for (int i = 0; i < 26; ++i)
        d.circle({m.width * i / 25.0, i % 2 ? m.height - 6 : 6.0}, 5, (i + m.frame) % 3 ? honey : brick)
            .flat();
}

void shop_front(Drawing& d, const Moment& m) {
    d.box(4, 70, m.width - 4, m.height + 4, mix(teal, cream, 0.3), 4).depth(8);
    // The right window begins 104 from the edge because it is 80 wide and leaves the same 24 of
    // wall as the left one.
    for (const double x : {24.0, m.width - 104}) d.box(x, 116, x + 80, 190, ice, 4).flat();
    d.box(m.width / 2 - 34, 112, m.width / 2 + 34, m.height + 4, shaded(teal, 0.4), 3).flat();
    d.part();
    // Neighbouring strips of the awning share an edge, as the right side of one is worked out like
    // the left side of the next. At a width of 400 the third strip runs from 100 to 150, with its
    // tip at 125.
    for (int i = 0; i < 8; ++i) {
        const double left = i * m.width / 8, right = (i + 1) * m.width / 8;
        d.polygon({{left, 66}, {right, 66}, {right, 96}, {(left + right) / 2, 106}, {left, 96}},
                  i % 2 ? cream : red)
            .flat();
    }
    d.part();
    d.box(m.width / 2 - 92, 8, m.width / 2 + 92, 60, brick, 8).depth(5);
    paint_text(d, "MART", {m.width / 2 - 56, 18}, 32, lemon);
}

void till(Drawing& d, const Moment& m) {
    d.box(6, 70, m.width - 6, m.height + 4, timber, 4).depth(6);
    d.box(2, 60, m.width - 2, 74, ink, 3).flat();
    d.part();
    d.box(m.width - 74, 14, m.width - 20, 60, pewter, 5).depth(5);
    paint_text(d, m.frame % 2 ? "99" : "98", {m.width - 64, 24}, 18, leaf);
    d.part();
    // Each is 12 wide in steps of 18, which leaves gaps of 6: 14 to 26, 32 to 44 and 50 to 62.
    for (int i = 0; i < 3; ++i) d.box(14 + i * 18, 34, 26 + i * 18, 60, i == 1 ? sauce : red, 4).depth(2);
}

void noodle_weed(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.2;
    // Five strands start 72 degrees apart, a fifth of a turn each. The beat enters only the angle
    // and adds the same to every point, so the tangle rolls as a whole and makes one full turn as
    // the beat goes from 0 to 1. The 16 steps of 41 degrees wind each strand nearly twice round
    // the middle.
    for (int strand = 0; strand < 5; ++strand) {
        std::vector<Point> line;
        for (int i = 0; i <= 16; ++i)
            line.push_back(middle +
                           towards(360 * m.beat + strand * 72 + i * 41) * (14 + 26 * scatter(i, strand)));
        d.stroke(curve(line), {3}, strand % 2 ? pasta : shaded(pasta, 0.12));
        d.part();
    }
}

void pot(Drawing& d, const Moment& m) {
    // The absolute value keeps the lid from sinking into the pot: it can only rise from its rest
    // at 60 and come back. The knob below subtracts the same lift and stays on it.
    const double x = m.width / 2, lid = 3 * std::abs(m.wave());
    for (const double side : {-1.0, 1.0}) d.ellipse({x + side * 84, 96}, 12, 18, pewter);
    d.part();
    d.box(x - 78, 66, x + 78, m.height + 4, pewter, 12).depth(14);
    d.ellipse({x - 36, 120}, 8, 30, cream).detail().see_through(0.5);
    d.part();
    // Noodles hang over the rim at 66. The remainder by three staggers their ends at 104, 113 and
    // 122, and then again from 104.
    for (int i = 0; i < 6; ++i)
        d.stroke(
            curve({{x - 60 + i * 22, 66}, {x - 70 + i * 24, 86}, {x - 58 + i * 22, 104 + 9.0 * (i % 3)}}),
            {4}, pasta);
    d.part();
    d.ellipse({x, 60 - lid}, 84, 12, lit(pewter, 0.2)).depth(4);
    d.circle({x, 44 - lid}, 9, red);
}

void molar(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    // The points go once round the tooth. The middle of the lower edge lies 17 above its
    // neighbours, which parts the two roots, and a shallower dip does the same for the crown. The
    // width has to be more than 36, or the points at 18 and w - 18 would change places.
    d.blob({{4, 16},
            {18, 4},
            {w / 2, 10},
            {w - 18, 4},
            {w - 4, 16},
            {w - 8, h - 6},
            {w - 18, h - 3},
            {w / 2, h - 20},
            {18, h - 3},
            {8, h - 6}},
           cream)
        .depth(8);
    d.ellipse({w / 2 + 9, 22}, 8, 5, cocoa).detail();
}

// It was sent down to warn everybody of bad air, and found that there is plenty to eat.
void canary(Drawing& d, const Moment& m) {
    // Breath moves only the topmost point of the body, so the bird swells while its eyes, beak and
    // wings keep still.
    const double x = m.width / 2, breath = 3 * m.wave();
    d.blob({{x - 130, 250},
            {x - 96, 120},
            {x, 74 - breath},
            {x + 96, 120},
            {x + 130, 250},
            {x + 80, m.height - 8},
            {x - 80, m.height - 8}},
           mix(lemon, tan, 0.2))
        .depth(26);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        // The eye is 34 from the middle and its pupil 30, so both pupils turn inwards, to the
        // beak.
        d.circle({x + side * 34, 136}, 17, cream);
        d.circle({x + side * 30, 139}, 7, ink).detail();
        d.ellipse({x + side * 112, 238}, 18, 56, mix(honey, tan, 0.2), side * 16);
    }
    d.polygon({{x - 26, 156}, {x + 26, 156}, {x, 190}}, orange, 4);
    d.part();
    // Seven steps make eight bars, from 12 to 12 short of the right edge: at a width of 304 they
    // stand at 12, 52 and so on up to 292. That margin also keeps rounding in the repeated sum
    // from losing the last one. The bars come after the bird, which puts it behind them.
    for (double bar = 12; bar < m.width; bar += (m.width - 24) / 7)
        d.line_to({bar, 20}, {bar, m.height}, 3, slate);
    d.line_to({6, 20}, {m.width - 6, 20}, 6, slate);
}

void wanted(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.box(4, 4, m.width - 4, m.height - 4, chalk, 2).depth(3);
    paint_text(d, "WANTED", {10, 14}, 12, bark);
    // The meatball follows the width of the paper, but the words above and below it start at fixed
    // places. Another width would need those moved too.
    meatball(d, {m.width / 2, 66}, 24);
    paint_text(d, "ALIVE", {19, 102}, 14, sauce);
}

// Somebody did it before, and lived to paint it.
void painting(Drawing& d, const Moment& m) {
    const Color red_earth = mix(brick, tan, 0.25);
    std::vector<Point> line;
    // One bounce takes 12 steps of 9.6, or 115.2, the spacing used for the balls and the men
    // below. The line comes down to 106 at x = 24, 139.2, 254.4 and 369.6, above the four balls,
    // and rises to 84 halfway between.
    for (int i = 0; i <= 36; ++i) line.push_back({24 + i * 9.6, 106 - 22 * std::abs(std::sin(i * pi / 12))});
    // Taking every second point turns the line into dots. The count of points is odd, so both ends
    // get one.
    for (std::size_t i = 0; i < line.size(); i += 2) d.circle(line[i], 2.4, red_earth).detail();
    for (int i = 0; i < 4; ++i) d.circle({24 + i * 115.2, 122}, 13, red_earth).detail();
    // Their feet at 76 are 8 above the top of a bounce, and each man stands almost exactly over
    // one.
    for (int i = 0; i < 3; ++i) stick_man(d, {80 + i * 115.2, 76}, 5, red_earth);
    d.line_to({4, m.height - 4}, {4, 136}, 3, red_earth).detail();
    d.line_to({m.width - 4, m.height - 4}, {m.width - 4, 136}, 3, red_earth).detail();
}

void film_camera(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    for (const double leg : {-52.0, 0.0, 52.0}) d.line_to({x, 104}, {x + leg, m.height + 4}, 4, timber);
    d.part();
    // The reels have a radius of 26 and stand 56 apart, so a gap of 4 stays between them.
    for (const double reel : {-26.0, 30.0}) {
        d.circle({x + reel, 30}, 26, slate).depth(5);
        // Three holes stand 120 degrees apart, and a whole beat turns them by just that. Each then
        // lies where the next one was, so the picture repeats without a jump after only a third of
        // a turn.
        for (int i = 0; i < 3; ++i)
            d.circle(Point{x + reel, 30} + towards(120 * i + 120 * m.beat) * 13, 6, shaded(slate, 0.5))
                .flat();
    }
    d.part();
    d.box(x - 52, 54, x + 52, 110, shaded(slate, 0.2), 6).depth(8);
    d.polygon({{x - 52, 72}, {x - 84, 60}, {x - 84, 104}, {x - 52, 92}}, slate);
    d.circle({x + 36, 68}, 5, m.frame % 2 ? red : brick).flat();
}

void facade(Drawing& d, const Moment& m) {
    // The props are drawn before the front, so only what sticks out from behind it is seen.
    for (const double x : {40.0, m.width - 60}) d.line_to({x, 90}, {x + 70, m.height + 4}, 5, timber);
    d.part();
    // The raised middle runs from 70 to 70 short of the right edge, so the width has to stay above
    // 140.
    d.polygon({{8, m.height + 4},
               {8, 60},
               {70, 60},
               {70, 16},
               {m.width - 70, 16},
               {m.width - 70, 60},
               {m.width - 8, 60},
               {m.width - 8, m.height + 4}},
              mix(timber, slate, 0.3), 3)
        .depth(5);
    for (double y = 78; y < m.height; y += 26)
        d.line_to({12, y}, {m.width - 12, y}, 1, shaded(timber, 0.35)).detail();
    paint_text(d, "BANK", {m.width / 2 - 52, 26}, 30, chalk);
    for (const double x : {34.0, m.width - 94}) d.box(x, 96, x + 60, 150, mix(honey, tan, 0.3), 3).flat();
    d.box(m.width / 2 - 30, 120, m.width / 2 + 30, m.height + 4, shaded(timber, 0.5), 3).flat();
}

void dial(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, m.width / 2 - 8, chalk).depth(10);
    // Ten marks go from 30 to 327 degrees in steps of 33, and the last three, from 261 on, are
    // red. They end 106 from the middle, so the face only holds them at a width above 228.
    for (int i = 0; i < 10; ++i)
        d.line_to(middle + towards(30 + i * 33) * 92, middle + towards(30 + i * 33) * 106, 4,
                  i > 6 ? red : ink)
            .detail();
    // The needle trembles around 38 degrees, just past the first mark, and at a length of 84 it
    // stops short of the marks, which begin at 92.
    d.line_to(middle, middle + towards(38 + 5 * m.wave()) * 84, 6, red);
    d.circle(middle, 14, ink);
}

void one_noodle(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.ellipse({x, m.height - 26}, m.width / 2 - 6, 26, cream).depth(8);
    d.part();
    std::vector<Point> line;
    for (int i = 0; i <= 150; ++i) {
        // Up goes from 0 at the plate to 1 at the top. The square keeps the heap broad low down
        // and narrows it quickly above: at a width of 800 the swing is 350 at the bottom, 297.5
        // halfway and 140 at the top.
        const double up = i / 150.0, wide = 140 + (1 - up * up) * (m.width / 2 - 190);
        // The 1.9 is in radians, about 109 degrees for each point, so the single line keeps
        // crossing from side to side. Its height climbs from 34 above the lower edge to 72 below
        // the upper one, give or take 9.
        line.push_back(
            {x + wide * std::sin(i * 1.9), m.height - 34 - up * (m.height - 106) + 9 * std::cos(i * 2.7)});
    }
    d.stroke(curve(line), {8}, pasta).depth(5);
}

void music(Drawing& d, const Moment& m) {
    // Stem, flag and head all add this lift. Left out of one of them, the note would come apart.
    const double lift = 5 * m.wave();
    d.line_to({48, 16 + lift}, {48, 74 + lift}, 3, pasta);
    d.stroke(curve({{48, 16 + lift}, {64, 30 + lift}, {58, 48 + lift}}), {4, 4, 2}, pasta);
    meatball(d, {36, 76 + lift}, 14);
}

// What films the western. The deck is where players run.
void hull(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.box(2, 2, m.width - 2, 97, shaded(pewter, 0.45), 6).depth(6);
    d.part();
    d.polygon({{0, 2}, {m.width, 2}, {m.width - 60, 62}, {x + 90, 100}, {x - 90, 100}, {60, 62}}, pewter, 10)
        .depth(14);
    // Nine lamps spread evenly between 70 from either edge. Three are lit at a time, and the lit
    // places move one lamp to the left with each frame.
    for (int i = 0; i < 9; ++i)
        d.circle({70 + i * (m.width - 140) / 8, 36}, 10, (i + m.frame) % 3 ? teal : lemon).flat();
}

void beam(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, mint).detail().see_through(0.22 + 0.05 * m.wave());
    for (int i = 0; i < 5; ++i) {
        // The stripes lie a fifth of the height apart and rise by exactly that fifth in one beat,
        // so each ends where the next began and the loop doesn't show. At a height of 500 and a
        // beat of 0.5 the first is at 450 and the last at 50.
        const double y = m.height * (1 - std::fmod(i / 5.0 + m.beat / 5, 1.0));
        d.box(10, y - 5, m.width - 10, y, cream).detail().see_through(0.35);
    }
}

// She has a ticket.
void cow(Drawing& d, const Moment& m) {
    const double y = 44 + 5 * m.wave();
    for (const double leg : {34.0, 50.0, 92.0, 108.0})
        d.line_to({leg, y + 14}, {leg + 4 * m.wave(1, leg), y + 40}, 5, cream);
    d.part();
    const Shape& hide =
        d.blob({{22, y}, {34, y - 20}, {104, y - 20}, {118, y}, {104, y + 22}, {34, y + 22}}, cream).depth(6);
    // The patches refer back to the hide after more shapes were added, so Drawing has to leave
    // earlier shapes where they are.
    d.circle({56, y - 6}, 13, bark).detail().on(hide);
    d.circle({94, y + 8}, 15, bark).detail().on(hide);
    d.part();
    d.ellipse({18, y - 16}, 17, 14, cream).depth(3);
    d.ellipse({8, y - 10}, 9, 7, rose).flat();
    d.circle({20, y - 20}, 3, ink).detail();
}

// Whoever runs past plays a scale.
void valves(Drawing& d, const Moment& m) {
    constexpr Color brass = rgb(176, 128, 56);
    for (int i = 0; i < 3; ++i) {
        // The maximum cuts off the upward half of the wave, so a valve is pressed down from its
        // rest and never lifted above it. The shift by thirds lets the three go one after another.
        const double x = 52 + i * 96, press = 12 * std::max(0.0, m.wave(1, i / 3.0));
        d.line_to({x, 30 + press}, {x, 70}, 5, pewter);
        d.ellipse({x, 26 + press}, 24, 8, cream).depth(2);
        d.part();
        d.box(x - 34, 66, x + 34, m.height - 8, brass, 12).depth(14);
        for (const double y : {96.0, m.height - 40})
            d.box(x - 38, y, x + 38, y + 12, lit(brass, 0.25), 4).flat();
        d.part();
    }
}

// All that is to be seen of the bank's door. It hangs above whoever stands in that.
void padlock(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.stroke({{x - 14, 40}, {x - 14, 18}, {x, 9}, {x + 14, 18}, {x + 14, 40}}, {5}, pewter);
    d.part();
    // The body starts at 36 and comes after the shackle, whose ends reach down to 40, and so
    // covers them.
    d.box(x - 26, 36, x + 26, 84, honey, 8).depth(7);
    d.circle({x, 56}, 6, ink).detail();
    d.line_to({x, 56}, {x, 70}, 3, ink).detail();
}

void toaster(Drawing& d, const Moment& m) {
    d.box(8, 36, m.width - 8, m.height + 2, pewter, 22).depth(14);
    d.box(40, 28, m.width - 40, 42, ink, 4).flat();
    d.ellipse({44, 74}, 8, 20, cream).detail().see_through(0.5);
    d.part();
    d.line_to({m.width - 4, 70}, {m.width - 4, 92}, 6, red);
}

// The functions above are private to this file and are handed out here by name, so a new picture
// also needs a line in this table. The meatball and the stick man have none, as they are only
// parts of other pictures.
const Table<Motif> furniture{
    {"spr_oreganogoal", goal},          {"spr_oreganoscore", scoreboard},  {"ratsheriff", sheriff, 64, 64},
    {"spr_oreganoletter", sign_letter}, {"spr_oreganomart", shop_front},   {"spr_oreganotill", till},
    {"spr_oreganoweed", noodle_weed},   {"spr_oreganopot", pot},           {"spr_oreganomolar", molar},
    {"spr_oreganocanary", canary},      {"spr_oreganowanted", wanted},     {"spr_oreganopainting", painting},
    {"spr_oreganocamera", film_camera}, {"spr_oreganofacade", facade},     {"spr_oreganodial", dial},
    {"spr_oreganonoodle", one_noodle},  {"spr_oreganonote", music},        {"spr_oreganohull", hull},
    {"spr_oreganobeam", beam},          {"spr_oreganocow", cow},           {"spr_oreganovalves", valves},
    {"spr_oreganotoaster", toaster},    {"spr_doorkey_invisible", padlock}};

}  // namespace

}  // namespace art
