// Where cars are buried. Who works here has died on the job, and stayed on.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Dull, so that nobody takes it for something to run into.
constexpr Color mould = mix(moss, night, 0.5), tin = mix(slate, mould, 0.5), rusty = mix(rust, mould, 0.5);
constexpr Color bone = mix(cream, mould, 0.35), glass = mix(ice, mould, 0.6);

// Behind whatever lies underground, in the colour that the room gives it
void back_wall(Drawing& d, const Moment& m) { d.box(-4, -4, m.width + 4, m.height + 4, c_white).detail(); }

// The staff: a ghost for each trade, told by its hat

void haunt(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        const Point hand{50 + side * 36, 50 + 5 * m.wave(1, side * 0.2)};
        d.line_to({50 + side * 20, 58}, hand, 5, mint);
        for (const double spread : {-30.0, 0.0, 30.0})
            d.stroke({hand, hand + towards(side * 110 + spread) * 12}, {3, 0.6}, red);
    }
    d.part();
    std::vector<Point> cloth{{26, 84}, {24, 50}, {30, 30}, {50, 20}, {70, 30}, {76, 50}, {74, 84}};
    // Closes the outline with a ragged hem, from right to left: x runs 64.4, 54.8, 45.2, 35.6
    // between the corners at 74 and 26. Odd points lie near 76 and even ones near 88, and as the
    // wave has opposite signs the folds deepen and flatten together.
    for (int i = 1; i < 5; ++i)
        cloth.push_back({74 - i * 9.6, i % 2 ? 76 + 2 * m.wave() : 88 - 2 * m.wave()});
    d.blob(cloth, mint).depth(7);
    d.part();
    for (const double x : {43.0, 61.0}) {
        d.ellipse({x, 43}, 6, 8, ink).detail();
        d.circle({x + 1, 44}, 2.2, red).detail();
    }
    d.ellipse({53, 63}, 9, 7 + 2 * m.wave(2), ink).detail();
    for (const double x : {47.0, 53.0, 59.0}) d.polygon({{x - 3, 57}, {x + 3, 57}, {x, 63}}, cream).detail();
    // The trades put their hats on right after haunt() returns and don't call part() first, so
    // this call is what parts the hat from the face.
    d.part();
}

void undertaker(Drawing& d, const Moment& m) {
    haunt(d, m);
    d.box(34, 2, 66, 25, ink, 2).depth(4);
    d.box(34, 17, 66, 22, brick).detail();
    d.box(24, 23, 76, 29, ink, 2).flat();
}

void cook(Drawing& d, const Moment& m) {
    haunt(d, m);
    d.blob({{36, 26}, {26, 15}, {34, 5}, {50, 3}, {66, 5}, {74, 15}, {64, 26}}, cream).depth(5);
    d.box(35, 20, 65, 29, cream, 1).flat();
    d.part();
    d.stroke(curve({{38, 54}, {46, 49}, {53, 53}, {60, 49}, {68, 54}}), {2.4}, bark).flat();
}

void attendant(Drawing& d, const Moment& m) {
    haunt(d, m);
    d.blob({{30, 24}, {30, 10}, {50, 4}, {70, 10}, {70, 24}}, sea).depth(4);
    d.box(44, 22, 84, 28, ink, 3).flat();
    d.box(45, 9, 55, 19, honey, 2).flat();
}

void presser(Drawing& d, const Moment& m) {
    haunt(d, m);
    d.blob({{27, 26}, {30, 8}, {50, 2}, {70, 8}, {73, 26}}, honey).depth(5);
    d.box(22, 23, 78, 29, honey, 3).flat();
    d.circle({50, 14}, 6, cream).flat();
}

// Scrap

// What is left of a car is as large as two blocks by three.
void pressed_car(Drawing& d, const Moment& m) {
    const Color paints[] = {rusty, tin, mix(teal, mould, 0.6), mix(honey, mould, 0.6)};
    d.outline = 1.4;
    d.box(3, 3, m.width - 3, m.height - 3, paints[m.frame % 4], 5).depth(7);
    d.part();
    // Moves the window by 0, 9, 18, 7, 16 and so on, always less than 20, so cars of the same
    // paint can differ. Its right corner gets as far as 66 + 19 = 85, and the picture has to be
    // wide enough for that.
    const double shift = m.frame * 9 % 20;
    d.polygon({{12 + shift, 26}, {22 + shift, 10}, {58 + shift, 12}, {66 + shift, 28}}, glass, 2).flat();
    d.stroke({{6, 36}, {30, 32}, {56, 38}, {m.width - 6, 34}}, {1.6}, shaded(paints[m.frame % 4], 0.5))
        .detail();
    d.circle({18, 48}, 6, bone).flat();
    d.circle({m.width - 18, 47}, 4, shaded(bone)).flat();
}

void fridge(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.4;
    // Ends 6 below the picture's height, so no lower edge lies within it and the fridge seems to
    // stand in the ground. Other things here reach past h in the same way.
    d.box(8, 6, w - 8, h + 6, mix(tin, bone, 0.3), 12).depth(12);
    d.line_to({12, h * 0.36}, {w - 20, h * 0.36}, 1.6, night).detail();
    d.line_to({w - 26, h * 0.42}, {w - 26, h * 0.6}, 2.4, night).detail();
    d.part();
    // Both strokes of the cross are centred on w / 2 - 6. Their heights are fixed while the door's
    // gap is at h * 0.36, so the cross stays above the gap only in a picture taller than about
    // 156.
    d.line_to({w / 2 - 6, 20}, {w / 2 - 6, 56}, 3.4, bone).flat();
    d.line_to({w / 2 - 18, 31}, {w / 2 + 6, 31}, 3.4, bone).flat();
}

// A halo from a steering wheel, wings from doors
void angel(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.outline = 1.4;
    for (const double side : {-1.0, 1.0})
        d.blob({{x + side * 14, 92},
                {x + side * 60, 50},
                {x + side * 84, 66},
                {x + side * 74, 128},
                {x + side * 22, 140}},
               rusty)
            .depth(7);
    d.part();
    d.polygon({{x - 22, 84}, {x + 22, 84}, {x + 40, h - 22}, {x - 40, h - 22}}, tin, 8).depth(10);
    d.box(x - 54, h - 26, x + 54, h + 4, mould, 3).depth(6);
    d.part();
    d.circle({x, 62}, 22, bone).depth(7);
    for (const double eye : {-8.0, 8.0}) d.circle({x + eye, 62}, 4, night).detail();
    d.part();
    d.stroke(curve({{x - 30, 24}, {x, 14}, {x + 30, 24}, {x, 34}, {x - 30, 24}}), {3.2}, bone).flat();
}

// Somebody has pressed the button, and sat down.
void lift_out_of_order(Drawing& d, const Moment& m) {
    // max() cuts off the wave below zero: the foot rests, then rises by 4 times the wave, then
    // rests again. At a wave of 0.5 the toes are at h - 6 instead of h - 4.
    const double h = m.height, taps = 4 * std::max(0.0, m.wave(2));
    d.outline = 1.6;
    // The lift has fixed x positions and only its lower edge follows the height, so it needs a
    // picture at least 188 wide.
    d.box(78, 6, 188, h + 6, tin, 4).depth(7);
    for (const double x : {88.0, 135.0}) d.box(x, 20, x + 43, h + 6, mix(tin, bone, 0.35), 2).flat();
    d.part();
    d.polygon({{98, 48}, {170, 40}, {174, 66}, {102, 74}}, lemon, 2).depth(3);
    d.line_to({110, 58}, {164, 52}, 2.4, brick).detail();
    d.line_to({112, 66}, {150, 61}, 2, brick).detail();
    d.part();
    d.line_to({38, h - 62}, {42, h - 16}, 5, bone).flat();
    for (const double y : {h - 52, h - 42, h - 32}) d.line_to({27, y}, {54, y - 2}, 2.6, bone).flat();
    d.stroke({{42, h - 14}, {72, h - 26}, {76, h - 4 - taps}}, {4}, bone).flat();
    d.stroke({{38, h - 56}, {62, h - 44}, {64, h - 30}}, {3}, bone).flat();
    d.part();
    d.circle({38, h - 78}, 19, bone).depth(5);
    for (const double x : {35.0, 50.0}) d.circle({x, h - 80}, 4.6, night).detail();
}

// Somebody wanted his grave to have all the extras.
void headlights(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.4;
    d.box(10, 16, w - 10, h + 8, tin, 26).depth(8);
    d.part();
    // A lamp goes out only when its wave falls to -0.9 or lower, which makes a short flicker. The
    // offset x / w is 0.32 for one and 0.68 for the other, so they don't flicker in step.
    for (const double x : {w * 0.32, w * 0.68})
        d.circle({x, 46}, 12, m.wave(1, x / w) > -0.9 ? lemon : tin).depth(2);
    // The 7.0 keeps the sum a double; a plain int made from a loop variable couldn't go into the
    // braces of a Point without a narrowing error.
    for (int i = 0; i < 4; ++i)
        d.line_to({w * 0.28, 70 + i * 7.0}, {w * 0.72, 70 + i * 7.0}, 1.8, night).detail();
}

void tires(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    const double h = m.height;
    for (int i = 0; i < 4; ++i) {
        // From the ground up, 22 apart but 24 tall, so each further tyre covers the top 2 of the
        // one below it. scatter(i) pushes each a little to the side.
        const double y = h - 14 - i * 22, x = m.width / 2 + 6 * (scatter(i) - 0.5);
        d.part();
        d.box(x - 34, y - 12, x + 34, y + 12, mix(night, mould, 0.4), 11).depth(5);
    }
}

// The kitchen

void stove(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    d.box(6, 6, w - 6, h + 4, tin, 8).depth(12);
    d.part();
    const Shape& door = d.box(26, 60, w - 26, h - 22, night, 10).flat();
    for (int i = 0; i < 7; ++i) {
        // Seven flames spread evenly from 40 to w - 40, each with its own offset into the wave, so
        // they don't rise as one. Their bases are 40 wide, and the outer ones reach over the
        // door's edge at 26, hence on(door).
        const double x = 40 + i * (w - 80) / 6, tall = 34 + 16 * m.wave(1, scatter(i));
        d.polygon({{x - 20, h - 20}, {x, h - 20 - tall}, {x + 20, h - 20}}, mix(orange, mould, 0.3), 4)
            .detail()
            .on(door);
    }
    for (int i = 0; i < 4; ++i) d.circle({40 + i * 26.0, 34}, 8, rusty).flat();
}

// The eyes of the press. They have seen many of us.
void press_eyes(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 2;
    d.part();
    const double looks = 16 * m.wave();
    for (const double x : {w * 0.3, w * 0.7}) {
        d.circle({x, h * 0.46}, 40, bone).depth(7);
        d.circle({x + looks, h * 0.5}, 15, night).flat();
        // The conditions mirror the brows: both drop from 0.12 of the height at the outer end to
        // 0.26 at the inner one, which makes the scowl.
        d.line_to({x - 46, h * (x < w / 2 ? 0.12 : 0.26)}, {x + 46, h * (x < w / 2 ? 0.26 : 0.12)}, 8, night)
            .flat();
    }
}

// The street and the stall

void wanted(Drawing& d, const Moment&) {
    d.outline = 1.2;
    d.line_to({48, 110}, {48, 230}, 6, mix(cocoa, mould, 0.5)).flat();
    d.part();
    d.box(6, 6, 90, 122, bone, 2).depth(4);
    d.circle({48, 58}, 20, mix(skin, mould, 0.3)).flat();
    d.blob({{26, 54}, {30, 34}, {48, 28}, {68, 34}, {70, 54}, {48, 44}}, mix(red, mould, 0.35)).flat();
    for (const double x : {41.0, 56.0}) {  // he doesn't look well
        d.line_to({x - 4, 55}, {x + 4, 63}, 1.6, ink).detail();
        d.line_to({x - 4, 63}, {x + 4, 55}, 1.6, ink).detail();
    }
    d.box(18, 14, 78, 22, brick).detail();
    for (const double y : {92.0, 102.0, 110.0}) d.line_to({22, y}, {74 - y / 6, y}, 2, brick).detail();
}

void coffin_upright(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    d.polygon(
         {{w * 0.3, 4}, {w * 0.7, 4}, {w - 6, h * 0.28}, {w * 0.74, h + 4}, {w * 0.26, h + 4}, {6, h * 0.28}},
         mix(cocoa, mould, 0.5), 3)
        .depth(8);
    d.line_to({w / 2, h * 0.16}, {w / 2, h * 0.5}, 3, bone).flat();
    d.line_to({w * 0.34, h * 0.27}, {w * 0.66, h * 0.27}, 3, bone).flat();
}

// Stands in the way in two halves, and somebody waits behind it.
void coffin_lid(Drawing& d, const Moment& m) {
    // One motif draws two pictures, and the name decides which: one that doesn't say lidhead gets
    // the foot.
    const bool head = m.says("lidhead");
    // Both halves are 64 high, but the head goes down to 70 and the foot begins at -6, with the
    // same corners at 6 and 58. With the foot placed 64 below the head they overlap by 12 and show
    // no gap.
    d.polygon(head ? std::vector<Point>{{18, 2}, {46, 2}, {62, 36}, {58, 70}, {6, 70}, {2, 36}}
                   : std::vector<Point>{{6, -6}, {58, -6}, {48, 62}, {16, 62}},
              tan, 2)
        .depth(7);
    if (head) {
        d.line_to({32, 14}, {32, 62}, 3.4, honey).flat();
        d.line_to({20, 30}, {44, 30}, 3.4, honey).flat();
    }
    for (const double x : {18.0, 46.0}) d.circle({x, head ? 54.0 : 12.0}, 2.4, bark).detail();
}

void awning(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    const double step = 32;
    // Whole strips only: a width of 100 gives strips at 0, 32, 64 and 96, and the last one hangs
    // 28 over the right edge. Even strips are brick, odd ones bone.
    for (double x = 0; x < m.width; x += step) {
        d.part();
        d.blob({{x, -6},
                {x + step, -6},
                {x + step, m.height - 18},
                {x + step / 2, m.height - 2},
                {x, m.height - 18}},
               int(x / step) % 2 ? bone : mix(brick, mould, 0.2))
            .flat();
    }
}

void target(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    d.line_to({x, 60}, {x, m.height + 4}, 4, rusty).flat();
    d.part();
    const Color rings[] = {bone, mix(brick, mould, 0.2), bone, mix(brick, mould, 0.2)};
    // From the largest ring to the smallest, with radii 42, 31, 20 and 9; the other way round the
    // large ones would cover the rest.
    for (int i = 0; i < 4; ++i) d.circle({x, 48}, 42 - i * 11, rings[i]).flat();
    d.circle({x + 14, 36}, 4, night).detail();  // somebody has hit it once
}

// The large picture in the treasure's room isn't ready.
void placeholder(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 2;
    d.box(8, 8, w - 8, h - 8, honey, 4).depth(8);
    const Shape& canvas = d.box(34, 34, w - 34, h - 34, bone).flat();
    d.line_to({34, 34}, {w - 34, h - 34}, 2.4, tin).detail().on(canvas);
    d.line_to({w - 34, 34}, {34, h - 34}, 2.4, tin).detail().on(canvas);
    d.part();
    d.polygon({{w * 0.36, h * 0.36}, {w * 0.66, h * 0.33}, {w * 0.67, h * 0.64}, {w * 0.35, h * 0.66}}, lemon,
              2)
        .depth(4);
    d.stroke(curve({{w * 0.43, h * 0.46},
                    {w * 0.47, h * 0.4},
                    {w * 0.55, h * 0.41},
                    {w * 0.56, h * 0.47},
                    {w * 0.5, h * 0.51},
                    {w * 0.5, h * 0.54}}),
             {6}, brick)
        .detail();
    d.circle({w * 0.5, h * 0.595}, 7, brick).detail();
}

// What flies when a wall turns out to be none: tin of pressed cars, planks, and pieces of gravestones
void debris(Drawing& d, const Moment& m) {
    // Asks for tin first, then for planks; a name that says neither gets gravestone.
    const Color color = m.says("tin")     ? mix(steel, moss, 0.4)
                        : m.says("plank") ? tan
                                          : mix(smoke, grape, 0.4);
    d.outline = 1.3;
    // The corners lie around zero, so moving to (16, 16) and then turning spins the piece about
    // the middle of its 32 by 32 picture. It builds on d.place to keep the placement that was
    // there. Each frame turns it 50 degrees further.
    d.place = d.place.at({16, 16}).turned(m.frame * 50);
    d.polygon({{-11, -3}, {6, -8}, {10, 5}, {-7, 6}}, m.frame % 2 ? shaded(color) : color, 1).depth(2);
}

// The motifs with a size here are those that draw to fixed numbers and never read m.width or
// m.height; a new one of that kind needs its size as well. Two names in one string, parted by a
// space, share a motif.
const Table<Motif> pictures{
    {"spr_scrapyarddebris", debris, 32, 32},
    {"spr_scraphaunt_undertaker", undertaker, 100, 100},
    {"spr_scraphaunt_cook", cook, 100, 100},
    {"spr_scraphaunt_attendant", attendant, 100, 100},
    {"spr_scraphaunt_presser", presser, 100, 100},
    {"spr_scrapyardbackwall", back_wall},
    {"spr_scrapyardcar", pressed_car},
    {"spr_scrapyardfridge", fridge},
    {"spr_scrapyardangel", angel},
    {"spr_scrapyardlift", lift_out_of_order},
    {"spr_scrapyardheadlights", headlights},
    {"spr_scrapyardtires", tires},
    {"spr_scrapyardstove", stove},
    {"spr_scrapyardpress", press_eyes},
    {"spr_scrapyardwanted", wanted, 96, 224},
    {"spr_scrapyardcoffin", coffin_upright},
    {"spr_scrapyardlidhead spr_scrapyardlidfoot", coffin_lid, 64, 64},
    {"spr_scrapyardawning", awning},
    {"spr_scrapyardtarget", target},
    {"spr_scrapyardplaceholder", placeholder},
};

}  // namespace

}  // namespace art
