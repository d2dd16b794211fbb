/*
 * Describes flying and swimming enemies as data, and paints the extras and loose objects that
 * belong to them. A row of the enemy table joins a silhouette, its colours and up to three drawing
 * functions, with nullptr where there is nothing to add. Those functions use the silhouette's
 * coordinates, where negative y is up, so changing an outline means checking its extras too. The
 * objects in the last table are independent pictures with their own sizes and take their animation
 * from the Moment alone.
 */
#include "game/stand_ins/art/enemies.h"

// Who comes through the air, or out of the water
namespace art {

namespace {

// clang-format off
const Silhouette bat{
    .line = {{-11, -14}, {-14, -26}, {-10, -36}, {-11, -46}, {-4, -38}, {5, -38}, {12, -46}, {12, -34}, {14, -24}, {10, -14}, {0, -11}},
    .face = {3, -27}, .eye = 5, .shoulder = {-6, -22}, .hips = 10, .legs = 8, .arms = false};
const Silhouette hood{
    .line = {{-16, 0}, {-20, -18}, {-16, -36}, {-14, -50}, {-4, -58}, {10, -50}, {17, -36}, {20, -20}, {24, -2}, {14, -9}, {5, 0}, {-5, -9}},
    .face = {7, -37}, .eye = 5, .shoulder = {-8, -24}, .hovers = true};
const Silhouette jaws{
    .line = {{-22, -18}, {-16, -36}, {2, -45}, {22, -38}, {31, -25}, {22, -20}, {31, -12}, {18, -4}, {-4, -3}, {-18, -10}},
    .face = {8, -32}, .eye = 5.6, .shoulder = {0, -14}, .arms = false};
const Silhouette ham{
    .line = {{-20, -3}, {-25, -16}, {-18, -31}, {0, -38}, {16, -33}, {23, -18}, {18, -3}, {0, 0}},
    .face = {0, -22}, .eye = 5.4, .shoulder = {8, -12}, .arms = false};
const Silhouette sack{
    .line = {{-17, -8}, {-23, -20}, {-16, -34}, {0, -39}, {15, -34}, {22, -20}, {17, -8}, {0, -4}},
    .face = {6, -40}, .eye = 4, .shoulder = {-12, -28}, .hips = 12, .legs = 6, .hovers = true};
const Silhouette flame{
    .line = {{-16, -4}, {-22, -20}, {-17, -34}, {-20, -48}, {-8, -42}, {0, -58}, {8, -42}, {20, -48}, {17, -34}, {22, -20}, {16, -4}, {8, -11}, {0, -2}, {-8, -11}},
    .face = {4, -27}, .eye = 7, .shoulder = {0, -14}, .arms = false, .hovers = true};
// clang-format on

void wings(Drawing& d, const Enemy& e, const Moment& m) {
    // Idle means hanging with folded wings: the beat is held at 0 and a narrower outline close to
    // the body is used.
    const bool hangs = m.says("idle");
    const double beat = hangs ? 0 : 12 * m.wave(2);
    // A side of -1 or 1 mirrors each x, so one list of points serves both wings. In flight the
    // outer tips move by the full beat, the trailing corner by half and the points at the body not
    // at all, which bends the wing instead of shifting it.
    for (double side : {-1.0, 1.0}) {
        if (hangs)
            d.polygon({{6 * side, -40}, {19 * side, -34}, {17 * side, -12}, {10 * side, -4}, {3 * side, -14}},
                      e.accent, 1.5);
        else
            d.polygon({{8 * side, -32},
                       {26 * side, -46 - beat},
                       {40 * side, -34 - beat},
                       {30 * side, -26 - beat / 2},
                       {22 * side, -16},
                       {10 * side, -18}},
                      e.accent, 1.5);
    }
}
void bat_foot(Drawing& d, const Enemy& e, const Moment& m) {
    // The kicking leg exists only while the act strikes; at other times nothing is added.
    if (!Act(m).strikes) return;
    d.line_to({4, -14}, {40, -18}, 3, e.skin);
    d.stroke({{40, -14}, {42, -26}}, {4.4, 4.4}, red);
}

// This darkness is centred at (7, -36), almost on the hood's face point (7, -37); moving one calls
// for moving the other.
void shadow_in_hood(Drawing& d, const Enemy&, const Moment&) { d.ellipse({7, -36}, 10.5, 12, ink).flat(); }
void claws(Drawing& d, const Enemy&, const Moment&) {
    // The claws start 2.4 apart and end 5.2 apart, so they spread like a fan. They are drawn
    // around their own origin and not at a place on the body.
    for (double y : {-4.0, 0.0, 4.0}) d.stroke({{0, y * 0.6}, {9, y * 1.3}}, {1.8, 0.4}, cream);
}

void scales_and_teeth(Drawing& d, const Enemy& e, const Moment& m) {
    // Rows hold 4, 3 and 2 scales, each row 8 higher and 3 further right, so they narrow towards
    // the back.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 4 - row; ++i)
            d.circle({-14.0 + 7 * i + 3 * row, -12.0 - 8 * row}, 1.4, e.accent).detail();
    // Upper and lower tips move against each other on the same wave. At 0 they overlap by 1, from
    // -15 to -16; at 1 the overlap grows to 3, and below -0.5 the bite opens.
    for (double x : {14.0, 20.0, 26.0}) {
        d.polygon({{x - 2.6, -22}, {x + 2.6, -22}, {x, -15 + m.wave(2)}}, cream, 0.3);
        d.polygon({{x - 2.6, -9}, {x + 2.6, -9}, {x, -16 - m.wave(2)}}, cream, 0.3);
    }
}
void leaf_tail(Drawing& d, const Enemy&, const Moment& m) {
    // The three leaves share one root and end at y -38, -26 and -14 before the common sway is
    // added.
    for (double up : {-16.0, -4.0, 8.0})
        d.stroke({{-18, -20}, {-40, -22 + up + 3 * m.wave(2)}}, {4, 0.8}, leaf);
}

void bone(Drawing& d, const Enemy& e, const Moment&) {
    d.line_to({12, -32}, {22, -46}, 3, cream);
    // The knobs lie on either side of the shaft's end at (22, -46), so moving that end means
    // moving both.
    for (Point knob : {Point{19, -49}, Point{25, -46}}) d.circle(knob, 3.6, cream);
    d.part();
    d.ellipse({-1, -8}, 24, 5, e.accent).flat();
    d.ellipse({-1, -9}, 21, 2.6, shaded(e.accent, 0.5)).detail();
    d.circle({23, -8}, 4, e.accent);  // the ring that the chain hangs on
}

void coat_and_beard(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke({{-20, -14}, {20, -14}}, {2.6}, cream).flat();
    d.line_to({3, -38}, {3, -8}, 1.8, cream).detail();
    d.part();
    // The face goes in before the beard, which covers its lower half.
    d.ellipse({4, -42}, 12, 10, e.belly);
    d.blob({{-7, -40}, {-6, -28}, {5, -22}, {16, -30}, {16, -40}, {5, -35}}, cream);
    d.part();
    // The tip of the cap and the bobble below use the same wave; a different one would tear them
    // apart.
    d.blob({{-10, -47}, {-4, -60}, {-18, -62 + 2 * m.wave()}, {6, -66}, {17, -48}}, e.skin);
    d.stroke({{-10, -48}, {17, -49}}, {3}, cream);
    d.circle({-19, -61 + 2 * m.wave()}, 3.6, cream);
}
void gifts(Drawing& d, const Enemy&, const Moment&) {
    d.blob({{-14, -10}, {-34, -14}, {-38, -32}, {-26, -46}, {-14, -36}}, cocoa);
    d.line_to({-26, -46}, {-22, -40}, 1.4, honey);
}

void skull(Drawing& d, const Enemy&, const Moment&) {
    d.ellipse({4, -24}, 16, 15, cream);
    // The strokes cross the lower rim of the skull and part it into teeth.
    for (double x : {-3.0, 4.0, 11.0}) d.line_to({x, -12}, {x, -7}, 0.8, ink).detail();
}

const Table<Enemy> enemies{
    {"pepbat", bat, mint, cream, teal, wings, bat_foot, nullptr},
    {"ghoul", hood, grape, night, orchid, nullptr, shadow_in_hood, claws},
    {"piraneapple", jaws, honey, lemon, rust, leaf_tail, scales_and_teeth, nullptr},
    {"spr_hamkuff", ham, rose, skin, steel, nullptr, bone, nullptr},
    {"fakesanta", sack, red, skin, night, gifts, coat_and_beard, nullptr},
    {"hardmode_ghost", flame, red, orange, brick, nullptr, skull, nullptr},
};

const Table<Blow> blows{{"pepbat_kick", 8}, {"fakesanta_dropenemy", 8}, {"hamkuff_chain", 0}};

// The chain is a row of small sausages.
void link(Drawing& d, const Moment&) { d.stroke({{4, 8}, {20, 8}}, {4.4, 4.4}, brick); }

void present(Drawing& d, const Moment&) {
    d.box(4, 12, 36, 38, red, 1);
    // The lid reaches 2 beyond the box on both sides and overlaps its top by 4.
    d.box(2, 8, 38, 16, shaded(red, 0.2), 1);
    d.line_to({20, 8}, {20, 38}, 2, lemon).detail();
    d.part();
    // The sign of side goes into the tilt as well as the position, so the loops of the bow mirror
    // each other.
    for (double side : {-1.0, 1.0}) d.ellipse({20 + 6 * side, 5}, 5, 3, lemon, 20 * side);
}

void warning_sign(Drawing& d, const Moment& m) {
    d.line_to({32, 34}, {32, 64}, 3, bark);
    d.part();
    const Shape& board = d.box(6, 6, 58, 40, tan, 3);
    d.ellipse({28, 23}, 13, 8, red).detail().on(board);
    d.polygon({{40, 23}, {50, 15}, {50, 31}}, red).detail().on(board);
    for (double x : {17.0, 21.0, 25.0})
        d.polygon({{x - 2, 24}, {x + 2, 24}, {x, 29 + m.wave()}}, cream).detail();
    d.circle({21, 20}, 2, cream).detail();
}

void bait(Drawing& d, const Moment&) {
    d.line_to({10, 52}, {26, 38}, 6, cream);
    for (const Point knob : {Point{7, 50}, Point{12, 56}}) d.circle(knob, 4, cream);
    d.part();
    // The meat, the fat and the bone in the cut share the tilt of -40, and the last two share a
    // centre as well; keep them equal or the rings no longer lie inside each other.
    const Shape& meat = d.ellipse({38, 27}, 21, 16, rose, -40).depth(5);
    d.ellipse({45, 20}, 9, 7, skin, -40).detail().on(meat);
    d.ellipse({45, 20}, 3, 2.4, cream, -40).detail().on(meat);
}

void rag(Drawing& d, const Moment& m) {
    d.polygon({{10, 14}, {34.0 + m.frame, 10}, {38, 26}, {28, 24}, {26, 38}, {18, 28}, {12, 34}},
              m.frame % 2 ? grape : orchid, 1);
}

// Thirteen masks of a cat: each has a fur and a mood of its own.
void cat(Drawing& d, const Moment& m) {
    constexpr Color furs[] = {honey, rose,  sky,  mint,  orchid, cream, orange,
                              steel, lemon, teal, smoke, tan,    leaf};
    // The remainder keeps the index inside the list for high frames too: frame 13 is honey again.
    const Color fur = furs[m.frame % std::size(furs)];
    for (double side : {-1.0, 1.0})
        d.polygon({{32 + 8 * side, 18}, {32 + 24 * side, 4}, {32 + 25 * side, 30}}, fur, 2);
    d.ellipse({32, 36}, 26, 22, fur);
    d.part();
    for (double side : {-1.0, 1.0}) {
        // The eyes' half height runs 3, 8, 6, 4 for frames 0 to 3 and stays between 3 and 9. Since
        // 5 and 7 share no factor, seven frames pass before the sequence repeats, out of step with
        // the furs.
        const double open = 3 + m.frame * 5 % 7;
        d.ellipse({32 + 11 * side, 33}, 7, open, red).flat();
        d.ellipse({32 + 11 * side, 33}, 1.6, open * 0.9, ink).detail();
    }
    // The mouth cycles through three moods: its inner points lie at y 50, 47 or 44 while the
    // corners stay at 46, so it goes from two deep sags to two raised arches.
    d.stroke(
         curve({{20, 46}, {26, 50.0 - m.frame % 3 * 3}, {32, 46}, {38, 50.0 - m.frame % 3 * 3}, {44, 46}}),
         {1.2}, ink)
        .detail();
}

void grasping_hand(Drawing& d, const Moment& m) {
    d.circle({32, 40}, 16, night);
    // The fingers are 26 degrees apart around 180, from 128 to 232. All get the same wave term, so
    // the hand sways as a whole and the spacing holds.
    for (int finger = -2; finger <= 2; ++finger)
        d.stroke({Point{32, 36}, Point{32, 36} + towards(180 + finger * 26 + 6 * m.wave()) * 30}, {6, 2},
                 night);
    d.part();
    d.ellipse({32, 41}, 8, 5, lemon).flat();
    d.circle({32, 41}, 2.4, red).detail();
}

// The functions draw in fixed coordinates, so a size given here has to fit the numbers inside its
// function.
const Table<Motif> things{{"hamkuff_sausage", link, 24, 16},
                          {"fakesantapresent", present, 40, 40},
                          {"piraneapple_sign", warning_sign, 64, 64},
                          {"spr_ham", bait, 64, 64},
                          {"ghoul_gibs", rag, 48, 48},
                          {"necoarc", cat, 64, 64},
                          {"spr_TAKER", grasping_hand, 64, 64}};

}  // namespace

}  // namespace art
