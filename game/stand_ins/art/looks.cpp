/*
 * Holds how each figure looks and picks the look for a sprite name. A Look row gives the
 * proportions, the colours and up to two painters, one for what trails behind the body and one for
 * what sits on the head. The first kind starts from body.neck or body.head; the second draws
 * around the origin as the middle of a head that faces right, so the Drawing must already be
 * placed on the head when it is called. The painters keep no state and take their movement from
 * the Body they are given. look_of ties it together and finds a row for any name.
 */
#include <numeric>

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

// The cast. Each can be told from the others by the outline alone:
//   the runner      a messenger with a breaking wave of red hair, goggles and a long scarf
//   the noise       a small busker who wears the horn of a gramophone
//   V               a tall outlaw under a hat as wide as a door, with a plait and a poncho
//   W               a diver who never takes the copper helmet off
//   Q               a short-tempered queen, crown too large, ruff larger
//   TF              a boy in a striped jumper whose beanie has a propeller
//   M               a strongman: all shoulders and beard, and a tiny bowler
namespace art {

namespace {

// A ribbon that is narrow at the knot and ends in a point.
void ribbon(Drawing& d, const Body& body, Point from, double length, double width, Color color,
            double phase = 0) {
    // At least two points are needed here, as the loop below divides by their number less one.
    std::vector<Point> points = streamer(body, from, length, 24, phase);
    std::vector<double> radii;
    for (std::size_t i = 0; i < points.size(); ++i) {
        double along = double(i) / double(points.size() - 1);
        // The sine swells the ribbon from 0.55 of the width at the knot to the full width at about
        // 0.6 of its length. Past 0.85 the second factor falls from 1 to 0.35, and since it starts
        // at exactly 1 there is no step. A width of 4.2 gives 2.3 at the knot and 1.1 at the tip.
        radii.push_back(width * (0.55 + 0.45 * std::sin(along * 2.6)) *
                        (along > 0.85 ? (1.08 - along) / 0.23 : 1));
    }
    d.stroke(std::move(points), std::move(radii), color);
}

void messenger_behind(Drawing& d, const Body& body) {
    Point knot = body.neck + Point{-3, 2};
    // The darker, shorter tail goes first so that it lies underneath, and its phase of 0.3 keeps
    // the two from swinging as one.
    ribbon(d, body, knot, 36, 3.6, shaded(honey, 0.25), 0.3);
    d.part();
    ribbon(d, body, knot, 46, 4.2, honey);
}

// The wind is read from body.pose.stream: up to 20 the hair stands, at 60 it is blown half way,
// and from 100 on it lies fully back.
void messenger_headgear(Drawing& d, const Body& body) {
    // A wave that breaks over the brow; the faster she runs, the further the wind lays it back.
    double blown = std::clamp((body.pose.stream - 20) / 80, 0.0, 1.0);
    // Two full swings to a beat, so the motion closes on every whole beat. The other headgear
    // painters that use this sine loop for the same reason.
    double wave = std::sin(body.beat * 4 * pi) * 1.5;
    // The tip slides from its still place to its windy one and sways with the wave; the middle is
    // worked out from the moved tip, so the whole lock bends along. The nine radii fit three
    // points with 4 steps between each pair, 2 * 4 + 1, so changing the steps means changing the
    // list.
    auto lock = [&](Point root, Point still, Point windy, double thick) {
        Point tip = blend(still, windy, blown) + Point{0, wave};
        Point middle = blend(root, tip, 0.55) + Point{-2.5, -3.5};
        d.stroke(curve({root, middle, tip}, 4),
                 {thick, thick, thick * 0.95, thick * 0.9, thick * 0.8, thick * 0.65, thick * 0.5,
                  thick * 0.3, 0.5},
                 body.look.hair);
    };
    // The locks go from the nape to the brow, each over the one before. The last is the breaking
    // crest: its tip travels from x = 14 in front of the brow to -9 behind it.
    lock({-8, 1}, {-17, 8}, {-25, 4}, 5);
    lock({-8, -5}, {-20, -4}, {-29, -5}, 6);
    lock({-5, -9}, {-15, -18}, {-27, -15}, 6.5);
    lock({1, -12}, {-3, -27}, {-21, -23}, 7);
    lock({5, -12}, {14, -25}, {-9, -25}, 6.5);
    // The highlights follow the wind by the same amount as the locks, but not their sway.
    d.stroke(curve({{7, -12}, blend({7, -18}, {0, -18}, blown), blend({9, -22}, {-7, -22}, blown)}),
             {0.9, 0.5}, lit(body.look.hair, 0.3))
        .detail();
    d.stroke(curve({{-4, -12}, blend({-5, -17}, {-12, -16}, blown), blend({-4, -22}, {-19, -19}, blown)}),
             {0.9, 0.5}, lit(body.look.hair, 0.3))
        .detail();
    d.part();
    d.stroke({{-12.5, -6}, {10, -11}}, {1.5, 1.5}, night).flat();
    d.ellipse({6, -12.5}, 5.2, 4, honey, -10);
    d.ellipse({6.2, -12.5}, 3.3, 2.3, ice, -10).detail();
    d.part();
    d.ellipse({-4.5, 2}, 2.4, 3.2, body.look.skin).depth(1);
}

void horn_behind(Drawing& d, const Body& body) {
    // The value is both the phase of the streamer and the choice of colour: brick first, then red
    // half a phase later and on top.
    for (double side : {0.0, 0.5})
        d.stroke(streamer(body, body.neck + Point{-3, 12}, 17, 20, side),
                 {3, 3, 3, 3, 3, 3, 2.6, 2.2, 1.8, 1.4, 1}, side > 0 ? red : brick);
}

void horn_headgear(Drawing& d, const Body& body) {
    double ring = std::sin(body.beat * 4 * pi);
    d.blob({{-12, -3}, {-8, -10}, {2, -13}, {11, -8}, {12, -5}, {0, -8}}, bark);
    d.part();
    // A horn widens more and more towards its mouth.
    Point mouth{-13 - ring, -27};
    // Thirteen radii fit four points with 4 steps between each pair, 3 * 4 + 1. The curve ends in
    // mouth and the two ellipses below are placed from it, so the opening stays on the horn while
    // it shakes.
    d.stroke(curve({{2, -11}, {2, -18}, {-4, -22}, mouth}, 4),
             {2.2, 2.2, 2.4, 2.6, 2.8, 3.2, 3.6, 4.2, 5, 6, 7.4, 8.6, 10}, body.look.hair);
    d.part();
    d.ellipse(mouth + Point{-3, -1}, 5.6, 10.4 + ring * 0.6, mix(body.look.hair, red, 0.3), 14);
    d.ellipse(mouth + Point{-3.6, -1}, 3.4, 7.4, brick, 14).detail();
    d.part();
    d.ellipse({-3, 2}, 2.6, 3.4, body.look.skin).depth(1);
}

void outlaw_behind(Drawing& d, const Body& body) {
    // Thick and thin radii take turns to give the plait its knots, and both shrink towards the
    // end.
    d.stroke(streamer(body, body.head + Point{-9, 4}, 28, 18),
             {3.4, 2.6, 3.4, 2.6, 3.4, 2.6, 3.4, 2.6, 3.2, 2.4, 3, 2.2, 2.8, 1.6, 2.4, 1}, bark);
}

void outlaw_headgear(Drawing& d, const Body& body) {
    d.blob({{-11, -6}, {-12, 4}, {-9, 8}, {-6, 1}, {-4, -6}}, bark);
    d.part();
    double flap = std::sin(body.beat * 4 * pi) * 1.2;
    // The crown takes the hair colour of the row while the brim below is fixed to night. They
    // match because the row also says night; a new hair colour would split the hat in two.
    d.blob({{-8, -8}, {-8, -19}, {-3, -23}, {1, -20}, {6, -22}, {9, -17}, {10, -9}}, body.look.hair);
    d.line_to({-8, -10}, {10, -10.5}, 1.6, red).detail();
    d.part();
    // The flap is taken from one end of the brim and added to the other, so the hat rocks about
    // its middle.
    d.blob({{-23, -11 - flap},
            {-12, -8.5},
            {0, -8},
            {13, -9.5},
            {23, -14 + flap},
            {16, -6},
            {0, -4.5},
            {-14, -5}},
           night);
}

void diver_headgear(Drawing& d, const Body& body) {
    // The helmet hides the head; the face looks out of its window.
    d.ellipse({-1, -1}, 18, 18, body.look.hair).depth(6);
    d.ellipse({-9, -11}, 3.4, 2, lit(body.look.hair, 0.6), -40).detail();
    d.part();
    d.box(-5, -23, 3, -17, honey, 1.5);
    d.part();
    d.ellipse({7, 0}, 12.4, 12.6, honey);
    d.ellipse({7.6, 0.2}, 9.8, 10, mix(ice, sky, 0.35)).fade(sky).flat();
    // A face painted before the helmet would be covered by it, so it is painted here, after the
    // glass, a little smaller and moved to the window. The old place has to come back afterwards,
    // or the glint and the bolts would be shrunk and shifted too.
    Placement before = d.place;
    d.place = before.at({1, 0}).scaled(0.95);
    paint_face(d, body);
    d.place = before;
    d.line_to({2, -7}, {5, -8}, 0.9, cream).detail();
    for (Point bolt : {Point{-6, 12}, Point{-14, 6}, Point{-16, -4}}) d.circle(bolt, 1.3, honey).detail();
}

void diver_behind(Drawing& d, const Body& body) {
    d.stroke(streamer(body, body.head + Point{-14, 0}, 30, 20), {1.8}, slate);
}

void queen_behind(Drawing& d, const Body& body) {
    std::vector<Point> edge = streamer(body, body.neck + Point{-4, 3}, 34, 12);
    std::vector<double> radii;
    // Unlike the ribbon, the train widens from 3 at the neck to just under 9 at the hem.
    for (std::size_t i = 0; i < edge.size(); ++i) radii.push_back(3 + 6.0 * double(i) / double(edge.size()));
    d.stroke(edge, radii, brick);
}

void queen_headgear(Drawing& d, const Body& body) {
    // Crown, band and jewels all rise by this same amount and so move as one piece; the hair and
    // the ruff stay where they are.
    double bounce = std::sin(body.beat * 4 * pi);
    d.blob({{11, -9}, {5, -14}, {-8, -13}, {-15, -5}, {-15, 6}, {-10, 9}, {-8, 0}, {-3, -7}}, orange);
    d.part();
    d.polygon({{-11, -9 - bounce},
               {-15, -26 - bounce},
               {-7, -18 - bounce},
               {-2, -29 - bounce},
               {3, -18 - bounce},
               {12, -26 - bounce},
               {10, -9 - bounce}},
              body.look.hair, 1);
    d.line_to({-10, -10 - bounce}, {9, -10 - bounce}, 1.7, orange).detail();
    for (Point jewel : {Point{-15, -27}, Point{-2, -30}, Point{12, -27}})
        d.circle(jewel - Point{0, bounce}, 2.3, red).depth(1);
    d.part();
    // Seven puffs hang in an arc: the middle one at y = 13.5, the outer ones at 13.5 - 9 * 0.35 =
    // 10.35.
    for (int i = -3; i <= 3; ++i) d.ellipse({i * 4.2, 13.5 - i * i * 0.35}, 3.4, 3, cream).depth(1.4);
}

void beanie_headgear(Drawing& d, const Body& body) {
    d.blob({{-13, -3}, {-11, -12}, {0, -16}, {10, -12}, {13, -5}, {0, -7}}, body.look.hair);
    d.blob({{-4, -7}, {-4, -14}, {0, -16}, {4, -14}, {5, -7}}, lemon).detail();
    d.part();
    d.line_to({0, -15}, {0, -21}, 1, slate);
    // A propeller seen from the side: the cosine is the visible length of a blade, three turns to
    // a beat. Its sign decides which side each colour is on, so they swap every half turn, while
    // the radius needs the absolute value. The extra 1.5 keeps a blade visible when it points
    // straight at the viewer.
    double blade = std::cos(body.beat * 6 * pi) * 14;
    d.part();
    d.ellipse({blade / 2, -22}, std::abs(blade) / 2 + 1.5, 2.4, red).depth(1);
    d.ellipse({-blade / 2, -22}, std::abs(blade) / 2 + 1.5, 2.4, honey).depth(1);
    d.circle({0, -22}, 1.8, slate).detail();
    d.part();
    d.blob({{-13, -3}, {-15, 4}, {-9, 8}, {-8, 0}}, rust);
}

void strongman_headgear(Drawing& d, const Body& body) {
    double sway = std::sin(body.beat * 4 * pi);
    d.blob({{-11, -2},
            {-13, 8},
            {-6, 17},
            {4 + sway, 21},
            {12, 15},
            {14, 7},
            {9, 4.5},
            {2, 5},
            {-5, 1},
            {-6, -5}},
           orange);
    d.stroke(curve({{2, 9}, {7, 11.5}, {12, 8.5}}), {1, 1.2, 1}, brick).detail();
    d.part();
    d.blob({{-5, -10}, {-4, -19}, {2, -21}, {8, -19}, {9, -10}}, bark);
    d.line_to({-4, -11.5}, {8, -11.5}, 1.3, red).detail();
    d.part();
    d.line_to({-9, -9.5}, {12, -10}, 1.7, bark);
}

void keeper_headgear(Drawing& d, const Body& body) {
    // A sou'wester: short in front, long over the neck.
    d.blob({{-12, -3}, {-14, 5}, {-8, 8}, {-6, 0}}, smoke);
    d.part();
    d.blob({{-13, -6}, {-10, -17}, {0, -21}, {9, -17}, {13, -8}, {0, -9}}, body.look.hair);
    d.stroke({{16, -7.5}, {0, -8}, {-14, -4}, {-20, 3}}, {1.6, 1.8, 2.4, 1.4}, body.look.hair);
    d.part();
    d.blob({{1, 6}, {14, 5}, {13, 13}, {5, 17}, {-3, 12}}, smoke);
}

void gnome_headgear(Drawing& d, const Body& body) {
    // The tip of the hat goes back and the beard goes down by the same amount.
    double nod = std::sin(body.beat * 4 * pi) * 2;
    d.blob({{-13, -6}, {-6, -22}, {-12 - nod, -36}, {3, -24}, {13, -8}, {0, -8}}, body.look.hair);
    d.part();
    d.blob({{-3, 5}, {13, 4}, {13, 13}, {5, 24 + nod}, {-3, 13}}, cream);
}

void cap_headgear(Drawing& d, const Body& body) {
    d.blob({{-12, -1}, {-13, 6}, {-8, 7}, {-7, -3}}, bark);
    d.part();
    d.blob({{-13, -5}, {-11, -14}, {0, -17}, {10, -13}, {11, -7}, {0, -7}}, body.look.hair);
    d.stroke({{4, -7.5}, {20, -6.5}}, {2, 1.4}, shaded(body.look.hair, 0.2));
    d.circle({0, -17}, 1.6, body.look.accent).flat();
}

void bald_headgear(Drawing& d, const Body&) {
    d.blob({{-12, -4}, {-16, 2}, {-12, 9}, {-7, 5}, {-7, -2}}, smoke);
    // Each lens is a closed curve, its first point repeated at the end. They reach 4 to either
    // side, so the rims touch at x = 6.
    for (double x : {10.0, 2.0})
        d.stroke(curve({{x - 4, 0}, {x, 4.4}, {x + 4, 0}, {x, -5}, {x - 4, 0}}), {0.7}, honey).detail();
}

// clang-format off
const Table<Look> players{
    // words                 trunk waist chest thigh shin arm limb  head     crown  skin  hair    coat    sleeve  trousers shoes  gloves accent
    {"spr_player_ rarivid pepclone pepanimatronic meteorpep knightpep boxxedpep bombpep",
                                19,  7.2, 7.6,  12,  12,  10, 3.9, 12.5, 12.5, 30,  skin,  red,    teal,   teal,   night,   orange, skin,  honey, messenger_behind, messenger_headgear},
    {"spr_playerN_ noise santanoise spr_playerN_noisebombthrow spr_playerN_noisebombkick spr_playerN_noisebombspinjump noisetrap_rock",
                                    15,  9.0, 7.0,   9,   9,   9, 3.7, 12.5, 11.5, 40,  mint,  honey,  grape,  orchid, grape,   red,    cream, lemon, horn_behind,      horn_headgear},
    {"spr_playerV_ vexa vsvigilante", 22,  6.2, 8.4,  13,  14,  11, 3.6, 11.0, 12.0, 22,  tan,   night,  orange, rust,   slate,   brick,  tan,   lemon, outlaw_behind,    outlaw_headgear},
    {"spr_playerW_",            17,  9.2, 9.4,  10,  10,  10, 4.8, 13.0, 13.0, 22,  skin,  rust,   slate,  steel,  slate,   rust,   honey, honey, diver_behind,     diver_headgear},
    {"spr_playerQ_",            18, 10.5, 6.6,   9,   9,   9, 3.4, 12.0, 12.0, 34,  cream, honey,  rose,   rose,   brick,   honey,  cream, honey, queen_behind,     queen_headgear},
    {"spr_playerTF_",           17,  8.0, 7.2,  10,  10,  10, 3.8, 13.5, 12.5, 24,  skin,  sky,    leaf,   lemon,  night,   red,    skin,  lemon, nullptr,          beanie_headgear},
    {"spr_videzedad_ vsvidezedad", 20,  7.5,13.5,   9,   9,  12, 5.6, 10.5, 11.0, 21,  tan,   orange, cream,  tan,    red,     bark,   tan,   bark,  nullptr,          strongman_headgear},
};

// Who is nobody in particular is one of these.
const Look bystanders[] = {
    {"player_ratmount spr_ratmount lonerozudev rozudev spr_rozudev_",
                                13,  9.0, 9.0,   8,   8,   9, 4.2, 12.0, 11.5, 21,  skin,  honey,  honey,  honey,  sea,     moss,   skin,  orange, nullptr,         keeper_headgear},
    {"gnome santa",             11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  red,    sea,    sea,    bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
    {"zavozo zavozo_collected zavudud janitor guard pizzacar motocycle policecar", 20, 7.0, 7.4, 11, 11, 10, 3.8, 12.0, 12.0, 18, tan,   sea,    sea,    sea,    slate,   bark,   tan,   honey, nullptr,          cap_headgear},
    {"grandpa old",             15,  8.0, 7.0,  10,  10,  10, 3.4, 12.0, 12.5, 14,  skin,  smoke,  moss,   moss,   cocoa,   bark,   skin,  lemon, nullptr,          bald_headgear},
};
// The columns are those of the players. The gnomes share one build and differ only in the colours
// of hair, coat and sleeve; their headgear paints the hat in the hair colour.
const Table<Look> customers{
    {"costumer",                15,  9.5, 7.6,   9,   9,  10, 3.6, 12.0, 12.5, 14,  tan,   bark,   rose,   rose,   ice,     cream,  tan,   cream, nullptr,          bald_headgear},
    {"gnomecustomer",           11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  lemon,  moss,   moss,   bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
    {"gnomecustomer1",          11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  orchid, cocoa,  cocoa,  bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
    {"gnomecustomer2",          11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  orange, grape,  grape,  bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
    {"gnomecustomer3",          11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  leaf,   brick,  brick,  bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
    {"gnomecustomer4",          11,  9.0, 8.0,   6,   6,   8, 3.8, 12.0, 11.0, 34,  skin,  sky,    rust,   rust,   bark,    bark,   skin,  honey, nullptr,          gnome_headgear},
};
// clang-format on
const Table<Look> others(bystanders);

}  // namespace

// A row that matches the name wins. Otherwise the person's part of the name picks a bystander, so
// somebody unknown looks the same in every pose. The search for the underscore starts at 4 to step
// over the one in "spr_": "spr_ab_run" gives "spr_ab". Without a later underscore the whole name
// counts.
const Look& look_of(std::string_view sprite) {
    if (const Look* known = match<Look>(sprite).row) return *known;
    // The first word of the name is the person, the others are poses.
    std::string_view person = sprite.substr(0, sprite.find('_', 4));
    // The characters of "spr_ab" add up to 631, and 631 % 4 = 3 picks the last row. An empty name
    // adds up to 0, the first row.
    std::size_t sum = std::accumulate(person.begin(), person.end(), std::size_t(0));
    // Adding or moving a bystander changes this result, and with it the look of people who have no
    // row of their own.
    return bystanders[sum % std::size(bystanders)];
}

}  // namespace art
