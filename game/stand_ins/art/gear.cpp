/*
 * Paints what a character wears, holds or rides, and lists in one table which words call for which
 * piece. Functions that take a Look only change its colours; the others add shapes, led by the
 * points and the beat of a Body. Things for the head, the trunk and the hand are drawn around a
 * 0,0 of their own, those on the back start from the body's joints, and rides use the coordinates
 * of the whole picture, with the ground a little below y 90. The sines written here run through
 * whole cycles while beat goes from 0 to 1, so that a loop closes without a jump; new ones should
 * do so too.
 */
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

// Transformations, weapons and rides. They go over any character and any pose.
namespace art {

// Rocks four times in a beat, by 0.8 at most, and its two ends move against each other: at beat
// 1/16 the shake is 0.8, which puts one end at y 74.8 and the other at 71.2. The wheels make two
// full turns in the same time, and the spoke across each is what shows it.
void paint_car(Drawing& d, double beat) {
    double shake = std::sin(beat * 8 * pi) * 0.8;
    d.blob({{10, 88}, {12, 74 + shake}, {34, 70}, {66, 72 - shake}, {90, 78}, {92, 88}}, red).depth(6);
    d.circle({88, 80}, 3, lemon);
    d.part();
    for (double x : {28.0, 74.0}) {
        d.circle({x, 88}, 7, night).flat();
        d.line_to(Point{x, 88} - towards(beat * -720) * 3.4, Point{x, 88} + towards(beat * -720) * 3.4, 1.2,
                  smoke)
            .detail();
    }
}

// Everything but the knobs' margins and the line widths scales with half. With 24 the door has a
// radius of 14.9, its window one of 11, and both lie 4.8 below the middle.
void paint_washing_machine(Drawing& d, Point middle, double half, double beat) {
    d.box(middle.x - half, middle.y - half, middle.x + half, middle.y + half, smoke, 4).depth(7);
    d.line_to(middle + Point{-half + 5, -half + 6}, middle + Point{0, -half + 6}, 1.6, slate).detail();
    d.circle(middle + Point{half - 8, -half + 6}, 2.6, red).detail();
    d.part();
    const Point door = middle + Point{0, half * 0.2};
    d.circle(door, half * 0.62, steel).flat();
    const Shape& window = d.circle(door, half * 0.46, sea).flat();
    const Point across = towards(beat * 360) * half * 0.5;
    // The line through the window turns once in a beat. At half * 0.5 it reaches past the window's
    // radius of half * 0.46, and on(window) keeps it within the glass.
    d.stroke({door - across, door + across}, {3.4}, ice).detail().on(window);
}

namespace {

constexpr Color white = rgb(255, 255, 255);

// Dyes the whole figure in shades of one colour, so that its parts can still be told apart. The
// accent is left as it was; tin sets that by itself afterwards.
void all_in(Look& look, Color color) {
    look.coat = look.sleeve = look.trousers = color;
    look.skin = lit(color, 0.35), look.gloves = lit(color, 0.2), look.shoes = shaded(color, 0.15),
    look.hair = lit(color, 0.15);
}

void armour(Look& look) {
    look.coat = steel, look.sleeve = smoke, look.trousers = slate, look.shoes = steel, look.gloves = smoke;
}
// Gold, and a cape: knights are steel, and he runs through crowds of them.
void visor(Drawing& d, const Body& body) {
    d.blob({{-14, 3}, {-14, -9}, {-7, -16}, {4, -17}, {13, -10}, {13, -7}, {0, -8}, {-6, 0}, {-8, 8}}, honey);
    d.line_to({-9, -7}, {13, -8.5}, 1.2, cream).detail();
    d.part();
    double blow = std::sin(body.beat * 4 * pi) * 2;
    d.stroke(curve({{-1, -17}, {-8, -26}, {-20, -23 + blow}}), {2.4, 4, 4.4, 4.4, 4, 3.6, 3, 2, 1}, red);
}
// The widths grow from 4 at the neck to 8 and shrink again towards the hem.
void cape(Drawing& d, const Body& body) {
    d.stroke(streamer(body, body.neck + Point{-4, 4}, 36, 20),
             {4, 5, 5.8, 6.4, 7, 7.4, 7.8, 8, 8, 8, 7.8, 7.4, 7, 6}, red);
}
// The hand is at 0,0 and the blade points along x, away from the body. The other things to hold
// keep to this too, with their grips at or near 0,0.
void sword(Drawing& d, const Body&) {
    d.polygon({{5, -2.4}, {29, -2.2}, {34, 0}, {29, 2.2}, {5, 2.4}}, smoke, 0.4).depth(1.4);
    d.line_to({5, -5.5}, {5, 5.5}, 1.7, honey);
}

void bomb_suit(Drawing& d, const Body& body) {
    // The fraction of beat * 8 is below a half for the first half of each eighth, so the bomb
    // glows red eight times in a beat.
    bool about = body.beat * 8 - std::floor(body.beat * 8) < 0.5;
    d.circle({0, 1}, 16, about ? mix(night, red, 0.45) : night).depth(6);
    d.ellipse({-7, -7}, 3, 5, lit(night, 0.6), 40).detail();
    d.part();
    d.stroke(curve({{-12, -10}, {-20, -16}, {-24, -10}}), {1.4}, tan);
    d.circle({-24, -9}, 3.6 + std::sin(body.beat * 12 * pi), orange).flat();
    d.circle({-24, -9}, 1.6, lemon).detail();
}

void fire_at(Drawing& d, const Body& body, Point root, double size, double angle) {
    for (int i = -1; i <= 1; ++i) {
        double lick = size * (0.9 + 0.25 * std::sin((body.beat * 3 + i * 0.31) * 2 * pi));
        Point tip = root + towards(angle + i * 26) * lick;
        d.stroke({root, tip}, {size * 0.3, 0.6}, red).flat();
        d.stroke({root, blend(root, tip, 0.72)}, {size * 0.2, 0.5}, orange).detail();
        d.stroke({root, blend(root, tip, 0.45)}, {size * 0.11, 0.4}, lemon).detail();
    }
}
void burning(Drawing& d, const Body& body) { fire_at(d, body, body.hip + Point{-6, 2}, 24, -128); }
void dragon(Look& look) {
    look.coat = red, look.sleeve = orange, look.skin = mix(look.skin, red, 0.35), look.hair = orange;
}
void fire_breath(Drawing& d, const Body& body) {
    // The head piece calls the character's own headgear itself, so that it is kept under the fire;
    // visor doesn't, and the helmet stands alone. Look may hold no headgear, hence the test.
    if (body.look.headgear) body.look.headgear(d, body);
    d.part();
    fire_at(d, body, {14, 8}, 16, 96);
}

void ghostly(Look& look) { all_in(look, mix(ice, white, 0.4)); }
// Goes with the legless rows of the table and takes the place of the legs. It starts at the hip in
// the coat's colour, which ghostly sets, and thins out from 9 to 0.8.
void ghost_tail(Drawing& d, const Body& body) {
    d.stroke(streamer(body, body.hip, 34, 26),
             {9, 9, 9, 8.6, 8.2, 7.6, 7, 6.4, 5.6, 4.8, 4, 3.2, 2.6, 2, 1.4, 0.8}, body.look.coat);
}

// Sits on top of the character's own headgear, if there is one. Only its wing moves, up and down
// by 1, twice in a beat.
void hen(Drawing& d, const Body& body) {
    if (body.look.headgear) body.look.headgear(d, body);
    double flap = std::sin(body.beat * 4 * pi);
    d.part();
    d.blob({{-13, -20}, {-14, -29}, {-4, -27}, {3, -34}, {8, -30}, {8, -21}, {0, -16}}, cream);
    d.polygon({{8, -30}, {14, -28}, {8, -26}}, orange, 0.4);
    d.circle({4, -35.5}, 2.2, red).flat();
    d.circle({5, -30}, 1.1, ink).detail();
    d.ellipse({-4, -23 - flap}, 5, 3, smoke, -20).flat();
}

void box_suit(Drawing& d, const Body& body) {
    d.box(-17, -12, 17, 17, tan, 2).depth(6);
    d.box(-3, -12, 3, 17, honey).detail().see_through(0.7);
    d.part();
    double flap = std::sin(body.beat * 4 * pi) * 5;
    // The flaps take the swing with opposite signs, so one rises by up to 5 while the other sinks.
    d.polygon({{-17, -11}, {-28, -17 - flap}, {-25, -8 - flap}, {-17, -6}}, tan, 1);
    d.polygon({{17, -11}, {28, -17 + flap}, {25, -8 + flap}, {17, -6}}, tan, 1);
}

void cheesy(Look& look) { all_in(look, honey); }
void cheese_drips(Drawing& d, const Body& body) {
    for (double x : {-8.0, 0.0, 7.0}) {
        // Adding x to the angle puts the three drips out of step. Each hangs between 2 and 8 lower
        // than y 12.
        double drop = 5 + 3 * std::sin(body.beat * 2 * pi + x);
        d.stroke({{x, 8}, {x, 12 + drop}}, {2.8, 2.2}, honey);
    }
    for (Point hole : {Point{-4, -4}, Point{4, 2}}) d.circle(hole, 1.9, orange).detail();
}

void barrel_suit(Drawing& d, const Body&) {
    const Shape& side =
        d.blob({{-13, -13}, {13, -13}, {18, 2}, {13, 17}, {-13, 17}, {-18, 2}}, rust).depth(6);
    // Staves and hoops are longer than the barrel, which spans -18 to 18 and -13 to 17. With
    // on(side) they end at its curved edge, so they needn't be fitted to it.
    for (double x : {-7.0, 0.0, 7.0}) d.line_to({x, -15}, {x, 20}, 0.6, bark).flat().on(side);
    for (double y : {-7.0, 11.0}) d.line_to({-20, y}, {20, y}, 1.8, steel).flat().on(side);
}

void machine_around(Drawing& d, const Body& body) {  // as low as its feet, however small it is
    constexpr double half = 24;
    // The lower foot is the one with the greater y. The middle is counted from a point 0.4 of the
    // way from hip to neck: with the feet at 88 and that point at 60 it is 88 - 24 - 60 = 4, and
    // the lower edge lands on 60 + 4 + 24 = 88, level with the feet.
    const double feet = std::max(body.ankle.y, body.far_ankle.y);
    paint_washing_machine(d, {0, feet - half - blend(body.hip, body.neck, 0.4).y}, half, body.beat);
}

// A tin copy on wheels, with a key in its back
void tin(Look& look) { all_in(look, smoke), look.accent = red; }
void wind_up_key(Drawing& d, const Body& body) {
    const Point back = blend(body.hip, body.neck, 0.5), grip = back + Point{-22, 0};
    // Swings between 3 and 7, and the absolute value keeps it from turning negative, so the key
    // opens twice in a beat. Each wing is moved off the grip by its own radius and so touches the
    // shaft at any width.
    const double open = 3 + 4 * std::abs(std::sin(body.beat * 2 * pi));  // seen from the side as it turns
    d.line_to(back, grip, 1.8, honey);
    for (const double side : {-1.0, 1.0}) d.ellipse(grip + Point{0, side * open}, 3.4, open, honey);
}

void skateboard(Drawing& d, const Body&) {
    d.stroke({{20, 85}, {28, 88}, {72, 88}, {80, 85}}, {2.4}, orchid);
    d.part();
    for (double x : {32.0, 68.0}) d.circle({x, 92.5}, 3.2, honey);
}

void rocket(Drawing& d, const Body& body) {
    // Moves the origin to 50,84 so that the rocket can be drawn around its own middle. The last
    // line moves it back by the same amount; the two must stay a pair, or whatever is drawn next
    // lands in the wrong place.
    d.place = d.place.at({50, 84});
    fire_at(d, body, {-30, 0}, 18, -90);
    d.part();
    d.blob({{-32, -8}, {18, -10}, {38, 0}, {18, 10}, {-32, 8}}, red).depth(6);
    d.blob({{20, -9}, {38, 0}, {20, 9}}, cream).flat();
    d.part();
    d.polygon({{-32, -6}, {-42, -15}, {-16, -8}}, honey, 1);
    d.polygon({{-32, 6}, {-42, 13}, {-16, 8}}, honey, 1);
    d.place = d.place.at({-50, -84});
}

// The rows of the table that put a rider on the rat use this for their height, and leaving_rat
// counts from it.
constexpr double saddle = 20;  // of the rat, above the ground
void rat(Drawing& d, const Body& body) { paint_beast(d, body.beat, slate, Beast::rat); }
// A fixed beat holds the legs in one pose, whatever the body's own beat is.
void standing_rat(Drawing& d, const Body&) { paint_beast(d, 0.22, slate, Beast::rat); }
void leaving_rat(Drawing& d, const Body& body) {  // out of the picture with its rider
    // Follows the rider's lift: at a lift of 20 the shift is 0 and the rat stands in its usual
    // place, at 50 it is 30 higher.
    d.place = d.place.at({0, saddle - body.pose.lift});
    rat(d, body);
}
void sausage_dog(Drawing& d, const Body& body) { paint_beast(d, body.beat, rust, Beast::sausage); }

void car(Drawing& d, const Body& body) { paint_car(d, body.beat); }

void board(Drawing& d, const Body&) {
    d.stroke({{18, 86}, {30, 91}, {70, 91}, {84, 84}}, {3, 3.6, 3.6, 2.4}, steel);
}
void lid(Drawing& d, const Body&) {
    d.ellipse({50, 90}, 32, 5, steel);
    d.ellipse({50, 88.6}, 25, 2.6, smoke).detail();
}
void pogo(Drawing& d, const Body& body) {
    // The foot rest and the spring move together. With dip at 2 the coil's seven points are 3
    // apart and end at y 75, with the rest at 76; with dip at -2 they are 2.2 apart and end at
    // 79.8, with the rest at 80.
    double dip = std::sin(body.beat * 2 * pi) * 2;
    std::vector<Point> coil;
    for (int i = 0; i <= 6; ++i) coil.push_back({i % 2 ? 54.0 : 46.0, 93 - (i * (2.6 + dip * 0.2))});
    d.line_to({50, 44}, {50, 82}, 2, steel);
    d.stroke(coil, {1.5}, smoke);
    d.part();
    d.line_to({42, 78 - dip}, {58, 78 - dip}, 2.2, red);
}

void balloon(Drawing& d, const Body& body) {
    // The balloon's lower edge is 5 above the knot (34 less its radius of 29). The small triangle
    // reaches up 7, so its tip is hidden under the balloon and the two hold together.
    const Point knot = body.hand + Point{0, -14}, middle = knot + Point{0, -34};
    d.line_to(body.hand, knot, 0.9, cream).flat();
    d.part();
    d.polygon({knot + Point{-5, 2}, knot + Point{0, -7}, knot + Point{5, 2}}, sea);
    d.ellipse(middle, 27, 29, sky).depth(8);
    d.ellipse(middle + Point{-11, -12}, 4, 7, white, 35).detail();
}

void jetpack(Drawing& d, const Body& body) {
    Point back = blend(body.hip, body.neck, 0.55) + Point{-10, 0};
    // The flame starts 2 below the end of the tank and comes first, so that the tank covers its
    // root.
    fire_at(d, body, back + Point{-1, 10}, 20, -20);
    d.part();
    d.stroke({back + Point{0, -7}, back + Point{0, 8}}, {5.4, 5.4}, smoke);
    d.line_to(back + Point{-5, 0}, back + Point{5, 0}, 1.5, red).detail();
}

void shotgun(Drawing& d, const Body&) {
    d.stroke({{-11, 4}, {0, 1}}, {3.4, 2.6}, rust);
    d.part();
    d.line_to({0, -0.6}, {26, -2}, 2.2, slate);
    d.line_to({8, 2.4}, {16, 2}, 2, rust);
}
void pistol(Drawing& d, const Body&) {
    d.line_to({3, 2}, {2, -3}, 2.2, rust);
    d.line_to({2, -4}, {15, -4}, 2, steel);
}
void minigun(Drawing& d, const Body& body) {
    d.line_to({-4, 0}, {8, 0}, 5.4, slate);
    // Three barrels on a drum seen from the side: 2.1 is about a third of a full turn in radians,
    // so they stay evenly spread while they go round four times in a beat.
    for (int i = 0; i < 3; ++i) {
        double y = 3.6 * std::sin(body.beat * 8 * pi + i * 2.1);
        d.line_to({8, y}, {28, y}, 1.4, steel);
    }
}
void chainsaw(Drawing& d, const Body& body) {
    d.box(-5, -6, 9, 6, red, 2);
    d.part();
    d.line_to({10, 0}, {32, 0}, 3.4, smoke).flat();
    for (int i = 0; i < 5; ++i) {
        // Five teeth, 4.6 apart, fill the 23 of the bar exactly, and 46 in a beat is two rounds,
        // so neither the wrap nor the loop shows. At beat 0.25 the last tooth is at 18.4 + 11.5 =
        // 29.9, which wraps to 6.9 and gives x 16.9.
        double x = 10 + std::fmod(i * 4.6 + body.beat * 46, 23);
        for (double y : {-4.2, 4.2}) d.circle({x, y}, 1.2, ink).detail();
    }
}
void club(Drawing& d, const Body&) {
    d.line_to({-6, 0}, {31, 0}, 1.2, smoke);
    d.stroke({{31, 0}, {33, 6}}, {2.2, 3}, slate);
}
void round_bomb(Drawing& d, const Body& body) {
    d.circle({9, 0}, 7.6, night);
    d.circle({14, -8}, 2.6 + std::sin(body.beat * 8 * pi), orange).flat();
}
void bomb_to_throw(Drawing& d, const Body& body) {  // he lets go halfway
    if (body.beat < 0.5) round_bomb(d, body);
}
void door_key(Drawing& d, const Body&) {
    d.line_to({4, 0}, {20, 0}, 1.8, honey);
    for (const double x : {16.0, 20.0}) d.line_to({x, 0}, {x, 5}, 1.5, honey);
    d.circle({3, 0}, 5.5, honey);
}
void parcel(Drawing& d, const Body&) {
    d.box(1, -4, 27, 3, tan, 1);
    d.line_to({14, -4}, {14, 3}, 1, red).detail();
}
void receiver(Drawing& d, const Body&) { d.stroke(curve({{-3, -7}, {5, -3}, {5, 3}, {-3, 7}}), {2.6}, red); }

// One row for each kind of gear, with its words parted by spaces. The named fields have to stay in
// the order in which Gear declares them, or it won't compile; those left out keep their defaults.
// A row with words alone therefore means no gear at all. The ghost's rows show how turned counts:
// -90 points up, 0 ahead and 90 down. A ride needs raised as well, so that the rider sits or
// stands on it and not in it.
const Table<Gear> gears{
    {.words = "knightpep knight", .dress = armour, .back = cape, .head = visor, .hand = sword, .tall = 8},
    {.words = "bombpep", .trunk = bomb_suit},
    {.words = "fireass", .back = burning},
    {.words = "firemouth", .dress = dragon, .head = fire_breath},
    {.words = "ghostidle ghostdash ghostjump ghostend tv_ghost",
     .dress = ghostly,
     .back = ghost_tail,
     .legless = true},
    {.words = "ghostdashup", .dress = ghostly, .back = ghost_tail, .legless = true, .turned = -90},
    {.words = "ghostdashupright", .dress = ghostly, .back = ghost_tail, .legless = true, .turned = -45},
    {.words = "ghostdashdownright", .dress = ghostly, .back = ghost_tail, .legless = true, .turned = 45},
    {.words = "ghostdashdown", .dress = ghostly, .back = ghost_tail, .legless = true, .turned = 90},
    {.words = "mort", .head = hen, .tall = 10},
    {.words = "boxxedpep", .trunk = box_suit},
    {.words = "cheesepep", .dress = cheesy, .trunk = cheese_drips},
    {.words = "player_barrel playerN_barrel playerV_barrel playerW_barrel playerQ_barrel playerTF_barrel "
              "videzedad_barrel rozudev_barrel barrelroll tv_barrel",
     .trunk = barrel_suit},
    {.words = "hookshot", .trunk = machine_around, .legless = true},  // in the washing machine
    {.words = "clown skateboard", .ride = skateboard, .raised = 9},
    {.words = "clownwallclimb", .ride = skateboard, .raised = 9, .turned = -90, .middle = {45.5, 69.5}},
    {.words = "pepanimatronic", .dress = tin, .ride = skateboard, .back = wind_up_key, .raised = 9},
    {.words = "rockethitwall"},  // has come off it
    {.words = "rocket", .ride = rocket, .raised = 17, .seated = true},
    {.words = "rideweenie weenieturn weenie", .ride = sausage_dog, .raised = 20, .seated = true},
    {.words = "ratmount", .ride = rat, .raised = saddle, .seated = true},
    {.words = "ratmountidle ratmounttaunt ratmountsupertaunt ratmountland ratmount_victory "
              "ratmount_levelcomplete ratmount_enterdoor",
     .ride = standing_rat,
     .raised = saddle,
     .seated = true},
    {.words = "ratmount_downpizzabox ratmount_uppizzabox",
     .ride = leaving_rat,
     .raised = saddle,
     .seated = true},
    {.words = "ratmountwalljump", .ride = rat, .raised = saddle, .seated = true, .spins = true},
    {.words = "ratmountbounceside", .ride = standing_rat, .raised = saddle, .seated = true, .turned = -90},
    {.words = "ratmountballoon", .ride = standing_rat, .back = balloon, .raised = saddle, .seated = true},
    {.words = "ratmountballoonend", .ride = rat, .raised = saddle, .seated = true},
    {.words = "ratmount_fireass", .ride = rat, .back = burning, .raised = saddle, .seated = true},
    {.words = "player_ratmountgroundpound"},  // leaves it behind
    {.words = "pizzacar motocycle policecar", .ride = car, .raised = 14, .seated = true},
    {.words = "corpsesurf corpsestart", .ride = board, .raised = 8},
    {.words = "trash", .ride = lid, .raised = 9},
    {.words = "pogo", .ride = pogo, .raised = 15},
    {.words = "jetpack", .back = jetpack},
    {.words = "ratballoon", .back = balloon},
    {.words = "shotgun", .hand = shotgun},
    {.words = "pistol revolver aimup aimdiagonal shootup shootdiagonal crouchshoot", .hand = pistol},
    {.words = "minigun", .hand = minigun},
    {.words = "chainsaw", .hand = chainsaw},
    {.words = "golf", .hand = club},
    {.words = "noisebomb", .hand = round_bomb},
    {.words = "noisebombthrow noisebombkick", .hand = bomb_to_throw},
    {.words = "givepizza gnomepizza eatspaghetti showpizza", .hand = parcel},
    {.words = "phone", .hand = receiver},
    {.words = "keyget zavozo_key zavozo_opendoor", .hand = door_key},
};

}  // namespace

// Draws the rat, the dog or the horse from one build, facing right, with its feet at y 92.6. The
// horse's back is at 62 and the others' at 78, which alone makes its legs longer. The gallop has
// two strides in a beat and also drives the tail, and the horse's head.
void paint_beast(Drawing& d, double beat, Color fur, Beast beast) {
    double gallop = beat * 4 * pi;
    bool horse = beast == Beast::horse;
    double back = horse ? 62 : 78;
    // The far legs come first and darker, so that the near pair covers them. The 2.2 between front
    // and hind legs and the 0.8 between far and near keep all four from moving as one. The knee
    // takes 0.4 of the foot's swing, halfway down, which bends the leg.
    for (int far = 1; far >= 0; --far) {
        for (int i = 0; i < 2; ++i) {
            double swing = std::sin(gallop + i * 2.2 + far * 0.8) * 7, x = i ? 68 : 34;
            d.part();
            d.stroke({{x, back + 4}, {x + swing * 0.4, (back + 4 + 92) / 2}, {x + swing, 92.6}},
                     {4.6, 3.6, 3}, far ? shaded(fur) : fur);
        }
    }
    d.part();
    d.stroke(curve({{24, back + 2}, {12, back}, {5, back - 10 + 3 * std::sin(gallop)}}),
             {2.4, 2, 1.8, 1.5, 1.2, 0.8}, beast == Beast::rat ? rose : shaded(fur, 0.2));
    d.part();
    d.stroke(curve({{30, back}, {50, back + 1}, {72, back - 2}}), {12, 12, 12, 11.5, 11, 11, 11, 10.5, 10},
             fur)
        .depth(7);
    d.part();
    // What follows is placed from this point, so the horse's ear, snout, nose and eye nod along
    // with it. The others hold their heads still, low and in front of the back.
    Point head = horse ? Point{80, 36 + 2 * std::sin(gallop)} : Point{78, 72};
    if (horse) {
        d.stroke({{66, 40}, {58, 54}}, {5, 4}, bark);
        d.part();
        d.stroke({{70, 60}, head}, {9, 7}, fur);
        d.polygon({head + Point{-6, -4}, head + Point{-5, -15}, head + Point{1, -6}}, fur, 1);
    }
    if (beast == Beast::rat) d.circle({72, 62}, 6.6, fur), d.circle({72, 62}, 3.6, rose).detail();
    d.stroke({head, head + Point{14, horse ? 8.0 : 5.0}}, {horse ? 7.5 : 9.5, horse ? 5.5 : 4.0}, fur);
    d.circle(head + Point{18, horse ? 7.0 : 4.0}, horse ? 1.4 : 2.6, beast == Beast::rat ? rose : ink).flat();
    d.ellipse(head + Point{5, -4}, 3.4, 4.2, white).flat();
    d.circle(head + Point{6.4, -3.6}, 1.6, ink).detail();
}

}  // namespace art
