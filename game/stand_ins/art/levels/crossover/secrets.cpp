/*
 * Draws a football table with its skewered players and referee, a keeper, two masks that swap
 * their moods, a critic who wakes up, and the inside of a head with rooms and ways between them.
 * Large scenes are laid out in room coordinates through an InRoom, which turns them into points,
 * while keeper, critic and the body of a footballer use plain drawing units. Swaying and blinking
 * come from the wave of the Moment; masks and critic follow its progress instead. Within a scene
 * the order matters, since later shapes cover the joins of earlier ones.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The games behind the arcade that need no plug: table football, and two masks in bad moods
namespace art {

namespace {

constexpr Color wood = rgb(226, 178, 120);

// From the cell 1,11 of its room
constexpr half::InRoom table{1, 11};

void goal(Drawing& d, double left, double top, double right, double bottom, std::string_view says) {
    for (double x = left + 1; x < right; x += 1)
        d.line_to(table(x, top), table(x, bottom), 0.9, cream).detail().see_through(0.5);
    for (double y = top + 1; y < bottom; y += 1)
        d.line_to(table(left, y), table(right, y), 0.9, cream).detail().see_through(0.5);
    // Three sides make the frame, and the goal stays open at the bottom. The widths go one to a
    // point, hence four of them.
    d.stroke({table(left, bottom), table(left, top), table(right, top), table(right, bottom)}, {5, 5, 5, 5},
             cream);
    d.part();
    // text_width is in drawing units and the board in those of the table. So half the text is
    // divided by half::cell before 0.8 is added as a margin on either side.
    const double middle = (left + right) / 2, half_width = text_width(says, 20) / 2 / half::cell + 0.8;
    table.box(d, middle - half_width, top - 2.2, middle + half_width, top - 0.2, brick, 5).depth(4);
    paint_centred(d, says, table(middle, top - 1.8), 20, cream);
    d.part();
}

// Skewered through his chest, and used to it
void footballer(Drawing& d, const Moment& m, double x, Color shirt) {
    // From here to where place is put back, coordinates count from the chest: the head is 52 above
    // it, the feet 104 below. Without the way back, the knob of the rod would be set off by the
    // chest a second time, and the next player would hang on this one.
    const Placement before = d.place;
    const Point chest = table(x, 18.2);
    const bool ours = shirt == sky;
    // The teams swing against each other, and x shifts the wave so that players of one team
    // differ. The 0.4 keeps the swing off centre: at a wave of 0 the turn is still 6.4 one way or
    // the other.
    d.place = d.place.at(chest).turned((ours ? -16 : 16) * (m.wave(1, x / 50) + 0.4));
    d.polygon({{-20, 34}, {20, 34}, {15, 92}, {24, 104}, {-24, 104}, {-15, 92}}, shaded(shirt, 0.3), 4)
        .depth(6);
    d.part();
    d.box(-32, -26, 32, 40, shirt, 12).depth(9);
    paint_centred(d, ours ? "PASS" : "BACK", {0, 14}, 17, cream);
    d.part();
    d.circle({0, -52}, 27, wood).depth(7);
    d.polygon({{-26, -58}, {-20, -80}, {20, -80}, {26, -58}, {0, -66}}, bark, 5).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle({side * 10, -53}, 6.5, cream).flat();
        d.circle({side * 10 - 2.5, -51}, 3, ink).detail();
    }
    paint_bend(d, {0, -37}, 9, ours ? 5 : -4, 2);
    d.part();
    d.place = before;
    d.circle(chest, 11, steel).depth(4);
    d.part();
}

// One slides through between his feet.
void keeper(Drawing& d, const Moment& m) {
    constexpr double middle = 160, ground = 448;
    const double leans = 6 * m.wave();
    for (const double side : {-1.0, 1.0}) {
        d.stroke({{middle + side * 50, 190}, {middle + side * 128, 120 + side * leans}}, {26, 22}, honey)
            .depth(7);
        d.circle({middle + side * 136, 104 + side * leans}, 24, cream).depth(7);
        d.part();
        d.box(middle + side * 74 - 18, 340, middle + side * 74 + 18, ground, ink, 8).depth(6);
        d.part();
    }
    // The body covers the upper ends of the legs and stops 32 above the ground. Below it, the way
    // between the feet is free from 104 to 216.
    d.box(middle - 78, 134, middle + 78, ground - 32, honey, 26).depth(20);
    paint_centred(d, "1", {middle, 210}, 90, ink);
    d.part();
    d.circle({middle, 74}, 66, wood).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.circle({middle + side * 24, 66}, 17, cream).flat();
        // The pupils go half as far as the lean and against it, while one arm rises as the other
        // sinks.
        d.circle({middle + side * 24 - 6, 70 - leans * 0.5}, 8, ink).detail();
    }
    paint_bend(d, {middle, 106}, 18, -8, 4);
}

// Has seen it all, and sees it once more on his little screen
void referee(Drawing& d, const Moment& m) {
    d.polygon({table(97, 25), table(96.6, 18.6), table(101, 18.6), table(100.6, 25)}, ink, 8).depth(8);
    d.part();
    d.circle(table(98.4, 16.6), 27, wood).depth(7);
    d.circle(table(97.4, 16.4), 7, cream).flat();
    d.circle(table(97, 16.7), 3.5, ink).detail();
    paint_bend(d, table(97.6, 17.6), 6, -3, 2);
    d.part();
    table.box(d, 93.6, 19, 96.8, 21.4, slate, 4).depth(4);
    table.box(d, 93.9, 19.3, 96.5, 21.1, m.wave() > 0 ? moss : leaf, 2).detail();
    d.part();
    paint_speech(d, "OFFSIDE?", table(85.8, 17.6), 17, table(96.6, 17.6));
}

void football(Drawing& d, const Moment& m) {
    goal(d, 1.4, 18.5, 10.6, 25, "OWN GOAL");
    goal(d, 84, 17, 93.4, 25, "GOAL!");
    for (const double x : {26.0, 52.0, 60.0}) footballer(d, m, x, red);
    footballer(d, m, 38, sky);
    referee(d, m);
}

// From the cell 9,5 of its room. The road is their lower lips.
constexpr half::InRoom stage{9, 5};

// From how it is to how it turns
std::vector<Point> between(const std::vector<Point>& from, const std::vector<Point>& to, double share) {
    // A share of 0 gives from, 1 gives to, and 0.5 turns 11.8 and 10.8 into 11.3. Points are
    // paired by their index, so both lists must run round the shape in the same order, and to
    // needs at least as many points as from.
    std::vector<Point> line;
    for (std::size_t i = 0; i < from.size(); ++i) line.push_back(from[i] + (to[i] - from[i]) * share);
    return line;
}

// sorrow runs from 0, laughing and honey, to 1, crying and sky. It blends the colour of the face,
// the eyes, the brows and the mouth alike.
void mask(Drawing& d, double middle, double sorrow, bool in_valley) {
    const auto in = [&](double x, double y) { return stage(middle + x, y); };
    const Color face = mix(honey, sky, sorrow);
    d.polygon({in(-15, 6), in(-8, 7), in(0, 6.6), in(8, 7), in(15, 6), in(15.4, 18), in(12, 28), in(-12, 28),
               in(-15.4, 18)},
              face, 14)
        .depth(12);
    d.part();
    const auto eye = [&](double x, double y) {
        return in(x, in_valley ? y + 2.4 : y);
    };  // both are seen from the road
    for (const double side : {-1.0, 1.0}) {
        d.blob(
             between({eye(side * 3.4, 11.8), eye(side * 7, 9.6), eye(side * 11, 12.4), eye(side * 7, 11.6)},
                     {eye(side * 3.6, 10.8), eye(side * 8, 11), eye(side * 11.4, 13.4), eye(side * 7, 13.4)},
                     sorrow),
             ink)
            .flat();
        d.stroke(curve(between({eye(side * 3, 9), eye(side * 7, 7.8), eye(side * 12, 9.4)},
                               {eye(side * 3, 7.8), eye(side * 7, 8.6), eye(side * 12, 10.4)}, sorrow)),
                 {4}, shaded(face, 0.5))
            .detail();
    }
    // Tears can't be blended in from nothing, so they appear at once when sorrow is past the half.
    if (sorrow > 0.5)
        for (const double side : {-1.0, 1.0}) d.ellipse(eye(side * 9.4, 15.4), 7, 11, cream).flat();
    d.part();
    // The road runs along the lower lip of the mouth that it has at first.
    const auto mouth = [&](double corner, double upper, double low_corner, double lower) {
        // The lower lip runs from left to right, then the upper one back. Corners above the upper
        // lip make a laugh, as 16.6 over 18.6, and corners below it a cry, as 22 under 17.4. In
        // the valley both moods share 22 and 25 for the lower lip, so that edge stays where it is
        // while the rest turns.
        return std::vector{in(-9.5, low_corner), in(-3.5, lower), in(3.5, lower), in(9.5, low_corner),
                           in(11.5, corner),     in(4, upper),    in(-4, upper),  in(-11.5, corner)};
    };
    d.polygon(in_valley ? between(mouth(16.6, 18.6, 22, 25), mouth(22, 17.4, 22, 25), sorrow)
                        : between(mouth(13.6, 16, 17.4, 19), mouth(21.4, 14.6, 22, 19), sorrow),
              brick, 6)
        .flat();
    d.part();
}

// One laughs at what the other cries about, until a box turns that round.
void masks(Drawing& d, const Moment& m) {
    // The two shares add up to 1: at a progress of 0.25 the left mask has 0.25 of sorrow and the
    // right one 0.75.
    mask(d, 25.5, m.progress, true);
    mask(d, 57.5, 1 - m.progress, false);
}

// Has a box of his own, and wakes when the others clap.
void critic(Drawing& d, const Moment& m) {
    const Point head{180, 150 - 12 * m.progress};
    const bool awake = m.progress > 0.5;
    d.circle(head, 62, wood).depth(14);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = head + Point{side * 24, -8};
        if (awake) {
            d.circle(eye, 15, cream).flat();
            d.circle(eye + Point{-3, 3}, 7, ink).detail();
        } else {
            paint_bend(d, eye, 14, 7, 4);
        }
    }
    paint_bend(d, head + Point{0, 26}, 18, awake ? 10 : -5, 4);
    d.part();
    // The box comes after the head and hides the chin. Asleep at a progress of 0, the head reaches
    // down to 212, which is 16 behind the edge at 196; fully awake it is 4.
    d.box(40, 196, 320, 340, brick, 14).depth(14);
    paint_centred(d, "CRITIC", {180, 236}, 48, honey);
    d.part();
    if (awake)
        paint_speech(d, "I SLEPT WELL!", {8, 4}, 28, head + Point{-10, -40});
    else
        paint_text(d, "ZZZ", {250, 40}, 40, smoke);
}

// The whole of its room, walls and all
constexpr half::InRoom skull{0, 0};

void thought(Drawing& d, const std::vector<Point>& way, Color color) {
    d.stroke(skull(way), std::vector<double>(way.size(), 9), color).depth(5);
    d.stroke(skull(way), std::vector<double>(way.size(), 2), lit(color, 0.4)).detail();
    d.part();
}

void open_head(Drawing& d, const Moment& m) {
    constexpr Color skin = rgb(232, 176, 140), brain = rgb(214, 120, 146), hollow = rgb(84, 40, 76);
    d.box(0, 0, m.width, m.height, skin).detail();
    skull.box(d, 0.6, 0.6, 99.4, 26.4, cream, 60).flat();
    const Shape& inside = skull.box(d, 1.2, 1.2, 98.8, 25.8, brain, 52).flat();
    for (int i = 0; i < 100; ++i) {
        // Five rows of twenty folds, with odd rows moved by half a step of 2.4. The divisions are
        // of whole numbers: i = 27 is column 7 of row 1, which gives x = 2 + 33.6 + 2.4 = 38 and y
        // = 8.
        const double x = 2 + i % 20 * 4.8 + i / 20 % 2 * 2.4, y = 3.4 + i / 20 * 4.6;
        d.stroke(curve({skull(x, y), skull(x + 0.9, y - 1.1), skull(x + 1.8, y), skull(x + 2.7, y + 1.1),
                        skull(x + 3.6, y)}),
                 {3}, shaded(brain, 0.2))
            .detail()
            .on(inside);
    }
    d.part();
    // What leads back is yellow, to where one was; what leads on is green.
    thought(d, {{14, 18}, {14, 24}}, lemon);
    thought(d, {{24, 18}, {24, 24}, {2, 24}, {2, 6}, {7, 6}, {7, 8}}, lemon);
    thought(d, {{54, 18}, {54, 24}, {29, 24}, {29, 21}}, lemon);
    thought(d, {{67, 18}, {67, 24}}, lemon);
    thought(d, {{84, 18}, {84, 24}, {58, 24}, {58, 12}}, lemon);
    thought(d, {{19, 18}, {19, 21}, {29, 21}, {29, 12}, {32, 12}}, mint);
    thought(d, {{38, 18}, {38, 21}, {58, 21}, {58, 12}, {61, 12}}, mint);
    thought(d, {{75, 11}, {75, 6}, {88, 6}}, sky);
    skull.box(d, 4, 9, 26, 17, hollow, 2).flat();
    d.part();
    skull.box(d, 33, 11, 55, 17, hollow, 2).flat();
    d.part();
    skull.box(d, 62, 11, 86, 17, hollow, 2).flat();
    d.part();
    skull.box(d, 89, 2, 99, 7, hollow, 2).flat();
    d.part();
    for (const Point ear : {Point{7, 13.4}, Point{94, 4.6}}) {
        d.ellipse(skull(ear.x, ear.y), 40, 36, skin).depth(6).on(inside);
        d.ellipse(skull(ear.x, ear.y), 28, 25, shaded(skin, 0.3)).detail();
        d.part();
    }
    // What he thinks of, and with
    for (const double left : {16.0, 44.0, 67.0}) {
        // The first room begins at 9 and the next two at 11, so the eyes stay 2.4 above the
        // ceiling in either case.
        const double top = left < 30 ? 6.6 : 8.6;
        for (const double side : {-1.0, 1.0}) {
            d.ellipse(skull(left + side * 2.6, top), 30, 27, cream).depth(5);
            d.circle(skull(left + side * 2.6 + m.wave() * 0.5, top + 0.6), 11, ink).detail();
        }
        d.part();
    }
    const auto says = [&](std::string_view words, double x, double y, double height, Color color) {
        paint_centred(d, words, skull(x, y), height, color);
    };
    says("LUNCH?", 17, 10 + 0.2 * m.wave(), 28, rose);
    says("MORE?", 44, 11.4 + 0.2 * m.wave(), 28, rose);
    says("DIET?", 67, 11.4 + 0.2 * m.wave(), 28, rose);
    says("TOMORROW", 79.6, 11.4, 15, cream);
    // An answer stands over the start of its way: PIZZA at 19 and YES! at 38 over the green ones,
    // GYM, WORK, NO and NOW over yellow ones. TODAY is set 0.6 left of its way at 84. Move a way,
    // and its word has to move along.
    constexpr struct {
        std::string_view words;
        double x;
    } answers[] = {{"GYM", 14}, {"PIZZA", 19}, {"WORK", 24},   {"YES!", 38},
                   {"NO", 54},  {"NOW", 67},   {"TODAY", 83.4}};
    for (const auto& answer : answers) says(answer.words, answer.x, 15.6, 15, cream);
}

// Entries without numbers leave the size to the defaults of Motif. The critic gives his own, as
// his drawing is centred on 180 of 360.
const Table<Motif> pictures{{"spr_crossover_football", football},
                            {"spr_crossover_keeper", keeper},
                            {"spr_crossover_masks", masks},
                            {"spr_crossover_critic", critic, 360, 340},
                            {"spr_crossover_openhead", open_head}};

}  // namespace

}  // namespace art
