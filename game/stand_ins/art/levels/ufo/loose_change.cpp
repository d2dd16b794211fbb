/*
 * Paints what ends up in the coin slot, and the toss and the refusal that go with it. The table at
 * the end ties a sprite name to a painter and a size in pixels; a painter draws from the Moment it
 * is given and keeps nothing between calls. The three widest pictures write their points in cells
 * of the room and let an InRoom turn them into points of the picture. Heads and tails both begin
 * with mint, which lays down the metal and its rim before the portrait goes on top.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What has been thrown into the slot before: a coin with a king on it, and a slice of salami. Home leads over
// the other side of the coin. All of it is painted at half its size.
namespace art {

namespace {

constexpr Color gold = rgb(248, 198, 72), pale = rgb(255, 232, 150), dark = rgb(176, 118, 36),
                meat = rgb(214, 84, 92), fat = rgb(255, 216, 206), white = rgb(255, 255, 255);

// A rim as wide as the hill is long
void mint(Drawing& d, const std::vector<Point>& outline) {
    const Shape& coin = d.polygon(outline, gold).depth(16);
    // The outline has to go over the hill from left to right, with a low corner at either end.
    // Those two corners only close the polygon at the bottom, so they are cut off here and the
    // dark edge follows the road alone. This needs at least two points.
    std::vector<Point> ridge(outline.begin() + 1, outline.end() - 1);
    d.stroke(ridge, std::vector<double>(ridge.size(), 12), dark).detail().on(coin);
    // Twelve notches go to each stretch, whatever its length. k / 12.0 stops at 11/12, so a joint
    // is notched once, by the stretch that follows. The eight points of heads leave a ridge of
    // six, which makes five stretches and 60 notches.
    for (std::size_t i = 1; i < ridge.size(); ++i)
        for (int k = 0; k < 12; ++k) {
            const Point place = blend(ridge[i - 1], ridge[i], k / 12.0);
            d.line_to(place, place + Point{0, 10}, 1.5, pale).detail().on(coin);
        }
}

void heads(Drawing& d, const Moment& m) {
    // Leftmost column and top row of the picture. The outline spans columns 45 to 97, which is 52
    // cells, and the table gives 832 pixels: 16 to a cell. Origin, outline and table size have to
    // change together.
    constexpr half::InRoom room{45, 27};
    d.outline = 3;
    mint(d, room({{45, 42.3}, {45, 42}, {52, 35}, {60, 31}, {82, 31}, {90, 35}, {97, 42}, {97, 42.3}}));
    d.part();
    d.ellipse(room(72, 37.2), 108, 80, gold).depth(16);
    for (const double side : {-1.0, 1.0})  // his curls
        for (int i = 0; i < 4; ++i)
            d.circle(room(72 + side * (7 - i * 0.1), 34.6 + i * 2.2), 19, dark).depth(6);
    d.part();
    const Shape& crown =
        footing(
            d,
            room(
                {{66, 33.4}, {65, 30.9}, {70, 31.2}, {70, 28}, {74, 28}, {74, 31.2}, {79, 30.9}, {78, 33.4}}),
            pale, 2)
            .depth(8);
    d.line_to(room(66, 32.8), room(78, 32.8), 6, red).detail().on(crown);
    d.circle(room(72, 29.8), 12, red).depth(4);
    d.part();
    paint_eyes(d, room(72, 35.4), 62, 42, {1.2 * m.wave(), -0.7});
    d.ellipse(room(72, 37.6), 22, 18, pale).depth(6);
    for (const double side : {-1.0, 1.0})
        d.stroke(curve(room({{72, 39.2}, {72 + side * 3, 39.2}, {72 + side * 5, 37.8}})), {9, 8, 3}, dark);
    d.ellipse(room(72, 40.8), 22, 6, brick).flat();
    paint_text(d, "HEADS", room(51.4, 37.6), 40, dark);
    paint_text(d, "HEADS", room(81.6, 37.6), 40, dark);
}

void tails(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{118, 9};
    d.outline = 3;
    mint(d, room({{118, 18.3},
                  {118, 18},
                  {123, 13},
                  {129, 10},
                  {133, 10},
                  {139, 13},
                  {141, 15},
                  {144, 15},
                  {146, 13},
                  {152, 10},
                  {156, 10},
                  {162, 13},
                  {167, 18},
                  {167, 18.3}}));
    const Shape& pants = footing(d,
                                 room({{124, 18.3},
                                       {124.6, 13.2},
                                       {129.4, 10.8},
                                       {132.6, 10.8},
                                       {138.4, 13.8},
                                       {140.6, 15.9},
                                       {144.4, 15.9},
                                       {146.6, 13.8},
                                       {152.4, 10.8},
                                       {155.6, 10.8},
                                       {160.4, 13.2},
                                       {161, 18.3}}),
                                 white, 4)
                             .depth(12);
    // Three hearts to a leg, mirrored about column 142.5, the middle of the coin. The two circles
    // overlap, and the triangle under them ends in a point 15 below.
    for (const double x : {128.0, 131.0, 134.0, 151.0, 154.0, 157.0}) {
        const Point heart = room(x, 15);
        for (const double side : {-1.0, 1.0}) d.circle(heart + Point{side * 5, 0}, 7, red).detail().on(pants);
        d.polygon({heart + Point{-11, 3}, heart + Point{11, 3}, heart + Point{0, 15}}, red)
            .detail()
            .on(pants);
    }
    d.line_to(room(142.5, 15.4), room(142.5, 18.2), 3, slate).detail();
    for (const double x : {131.0, 154.0}) paint_centred(d, "TAILS", room(x, 11.5), 30, dark);
    d.part();
    if (m.frame % 2) d.circle(room(148, 12.6), 3, white).detail();
}

void not_a_coin(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{119, 33};
    d.outline = 3;
    const Shape& slice = footing(d,
                                 room({{119, 42.3},
                                       {119, 42},
                                       {124, 37},
                                       {130, 34},
                                       {142, 34},
                                       {142, 40},
                                       {154, 40},
                                       {154, 34},
                                       {163, 34},
                                       {169, 37},
                                       {174, 42},
                                       {174, 42.3}}),
                                 meat, 2)
                             .depth(14);
    // The spots are strewn over the whole width, the bite from 142 to 154 included, and on(slice)
    // ties them to the meat. Their places come from i and not from the moment, so they keep still.
    for (int i = 0; i < 34; ++i)
        d.ellipse(room(121 + i * 1.6, 35 + scatter(i) * 7), 9 + 8 * scatter(i, 1), 7 + 5 * scatter(i, 2), fat)
            .detail()
            .on(slice);
    d.part();
    paint_eyes(d, room(133.4, 37), 40, 30, {0.9, -0.6 + 0.3 * m.wave()});
    for (const double side : {-1.0, 1.0}) d.ellipse(room(133.4 + side * 4.6, 39), 13, 8, rose).flat();
    d.stroke(curve(room({{132, 39.6}, {133.4, 39.1}, {134.8, 39.6}})), {3}, ink);
    d.part();
    d.box(room(156.4, 36.6).x, room(156.4, 36.6).y, room(168, 40.4).x, room(168, 40.4).y, white, 4).depth(4);
    paint_centred(d, "NICE TRY", room(162.2, 37.8), 24, brick);
}

void refund(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(0, 0, 320, 96, slate, 6).depth(12);
    d.box(14, 14, 306, 70, ink, 5).flat();
    paint_centred(d, "NO REFUND", {160, 28}, 32, gold);
}

// Tossed while somebody runs home past it, and it lands on its rim: there has to be a second lap.
void toss(Drawing& d, const Moment& m) {
    constexpr double radius = 50, turns = 3.25;
    // The toss starts at progress 1 and is over when progress has come down to about 0.26; from
    // then on gone stays at 1. The cosine is 1 at the start, a full face, and 0 after 3.25 turns,
    // a coin seen edge on.
    const double gone = std::min((1 - m.progress) * 1.35, 1.0), turned = std::cos(gone * turns * 2 * pi);
    // The sine lifts the coin by up to 170 and sets it down again: in a picture 288 high its
    // middle goes from 235 up to 65 and back.
    const Point middle{64, m.height - radius - 3 - std::sin(gone * pi) * 170};
    const double width = std::max(std::abs(turned) * radius, 9.0);
    d.outline = 3;
    d.ellipse(middle, width, radius, gold).depth(6);
    // The letter keeps its size however narrow the coin gets, so it is left out when the coin is
    // nearly edge on.
    if (width > 24) {
        d.ellipse(middle, width - 8, radius - 8, pale).flat();
        paint_centred(d, turned > 0 ? "H" : "T", middle - Point{0, 21}, 42, dark);
    }
    // std::min makes gone exactly 1 at the end, so the ridges show only on the coin at rest. They
    // reach 5 to each side, inside its smallest half width of 9.
    if (gone < 1) return;
    for (int ridge = 0; ridge < 7; ++ridge)
        d.line_to(middle + Point{-5, ridge * 12.0 - 36}, middle + Point{5, ridge * 12.0 - 36}, 1.2, dark)
            .detail();
}

void toss_again(Drawing& d, const Moment&) { paint_speech(d, "TOSS AGAIN!", {6, 6}, 18, {186, 70}); }

const Table<Motif> pictures{{"spr_ufo_heads", heads, 832, 248},         {"spr_ufo_tails", tails, 784, 152},
                            {"spr_ufo_notacoin", not_a_coin, 880, 152}, {"spr_ufo_refund", refund, 320, 96},
                            {"spr_ufo_tossagain", toss_again, 192, 80}, {"spr_ufo_toss", toss, 128, 288}};

}  // namespace

}  // namespace art
