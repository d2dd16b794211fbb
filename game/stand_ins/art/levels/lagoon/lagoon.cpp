/*
 * Draws the furniture, passengers and passing oddities of a ship that lies upside down, and two
 * bath ducks large enough to run over. Pictures of things that hang are written upright and turned
 * over by hang, which has to run before their first shape. Some functions are laid out for a fixed
 * size given in the table, while bed, lifeboat and ducks measure from the width or height in the
 * Moment. Small helpers for closed eyes, sleepers, gulls and duck eyes are shared or scaled by
 * their callers.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A ferry that lies on her back. Whatever was screwed to her decks hangs; what wasn't, floats by outside.
namespace art {

namespace {

constexpr Color hull = rgb(31, 92, 107), foam = rgb(156, 229, 220), coral = rgb(255, 140, 105),
                linen = rgb(246, 240, 226);

// Everything below is drawn as it stood before she capsized.
void hang(Drawing& d, const Moment& m) { d.place = d.place.at({0, m.height}).scaled(1, -1); }

// apart is the distance from the middle to each eye, not from eye to eye. The lids sag by 3 in the
// middle.
void eyes_shut(Drawing& d, Point middle, double apart) {
    for (double side : {-1.0, 1.0})
        d.stroke(curve({middle + Point{side * apart - 4, 0}, middle + Point{side * apart, 3},
                        middle + Point{side * apart + 4, 0}}),
                 {1.4}, ink)
            .detail();
}

void gull(Drawing& d, Point at, double size, double flap) {
    // Position and size go into the placement, so the bird itself is drawn round (0, 0). The
    // caller still has shapes to draw and needs the old placement back.
    const Placement before = d.place;
    d.place = d.place.at(at).scaled(size);
    // One wing, mirrored by side. The flap moves only the three outer points, the tip the most:
    // from -20 at a flap of 1 to 20 at -1. The two points at the body stay where they are.
    for (double side : {-1.0, 1.0})
        d.blob({{side * 4, -2},
                {side * 18, -12 * flap - 3},
                {side * 34, -20 * flap},
                {side * 20, 2 - 6 * flap},
                {side * 6, 6}},
               smoke);
    d.part();
    d.ellipse({0, 2}, 9, 8, linen);
    d.polygon({{-3, 1}, {3, 1}, {0, 8}}, orange, 1).detail();
    for (double side : {-1.0, 1.0}) d.circle({side * 3.4, -2}, 1.5, ink).detail();
    d.place = before;
}

void lamp(Drawing& d, const Moment&) {  // a ceiling lamp: it grows out of the floor now
    // The glow comes first, so that shade and bulb lie in front of it.
    d.circle({32, 20}, 28, lemon).detail().see_through(0.25).soft(5);
    d.line_to({32, 40}, {32, 94}, 2.4, slate);
    d.part();
    d.polygon({{12, 22}, {52, 22}, {42, 44}, {22, 44}}, coral, 4).depth(4);
    d.part();
    d.ellipse({32, 20}, 12, 9, lemon).flat();
}

// An exit sign. The man on it runs along the ceiling, and so does his arrow.
void exit_sign(Drawing& d, const Moment& m) {
    hang(d, m);
    d.box(4, 4, 92, 44, moss, 4).depth(4);
    d.circle({34, 13}, 4.5, linen).detail();
    d.stroke({{33, 19}, {30, 28}}, {3.4}, linen).detail();
    d.stroke({{30, 28}, {37, 33}, {34, 40}}, {2.2}, linen).detail();
    d.stroke({{30, 28}, {24, 34}, {15, 34}}, {2.2}, linen).detail();
    d.stroke({{33, 20}, {42, 24}}, {2}, linen).detail();
    d.stroke({{33, 20}, {23, 23}}, {2}, linen).detail();
    d.line_to({54, 24}, {74, 24}, 2.6, linen).detail();
    d.polygon({{72, 15}, {85, 24}, {72, 33}}, linen).detail();
}

void lifebelt(Drawing& d, const Moment&) {
    d.circle({32, 32}, 27, linen).depth(5);
    for (int i = 0; i < 4; ++i) {
        const Placement before = d.place;
        // Each stripe is the same box above the middle, turned to 45, 135, 225 or 315 degrees. It
        // is placed afresh from the saved placement, or the turns would add up.
        d.place = d.place.at({32, 32}).turned(i * 90 + 45);
        d.box(-7, -27, 7, -13, coral, 2).detail();
        d.place = before;
    }
    d.part();
    // The hole is painted, not cut out: it shows the colour of the hull whatever lies behind the
    // belt.
    d.circle({32, 32}, 12, hull).flat();
}

void palm(Drawing& d, const Moment& m) {
    hang(d, m);
    for (int i = 0; i < 7; ++i) {
        // A fan from -66 to 66 degrees, counted from straight up. Frond 3 has angle 0 and its tip
        // at (48, 16).
        const double angle = -66 + i * 22;
        const Point tip =
            Point{48, 62} + Point{std::sin(angle * degrees) * 42, -std::cos(angle * degrees) * 46};
        // Fronds start at y 74, below the rim of the pot at 72, and the pot is drawn over them
        // afterwards.
        d.stroke({{48, 74}, blend({48, 74}, tip, 0.6) + Point{0, -8}, tip}, {2, 6, 1}, i % 2 ? leaf : moss);
    }
    d.part();
    d.polygon({{30, 72}, {66, 72}, {60, 108}, {36, 108}}, rust, 3).depth(6);
}

// Cabins

void sleeper(Drawing& d, double x, double y, const Moment& m, Color hair) {
    // Opens and closes the mouth by 1 in both directions while the wave stays between -1 and 1.
    // The head doesn't move, so the hair needs no share in it.
    const double breath = m.wave() * 2;
    d.circle({x, y - 16}, 15, skin).depth(4);
    d.blob({{x - 16, y - 20}, {x - 8, y - 34}, {x + 10, y - 33}, {x + 14, y - 20}, {x, y - 26}}, hair);
    eyes_shut(d, {x, y - 15}, 6);
    d.ellipse({x + 1, y - 8}, 3 + breath / 2, 2.5 + breath / 2, brick).detail();
}

// The whole family of somebody, in a bed as wide as a lorry
void king_bed(Drawing& d, const Moment& m) {
    // Heights are counted up from the lower edge and the foot of the bed from the right one, so
    // the picture follows the size it is given.
    const double floor = m.height;
    d.box(2, 4, 26, floor - 2, bark, 6).depth(5);
    d.circle({14, 10}, 10, honey);
    d.box(m.width - 24, 44, m.width - 2, floor - 2, bark, 6).depth(5);
    d.part();
    d.box(28, floor - 62, 170, floor - 28, linen, 14).depth(6);
    d.part();
    sleeper(d, 62, floor - 42, m, ink);
    sleeper(d, 104, floor - 42, m, honey);
    d.blob({{130, floor - 44},
            {134, floor - 66},
            {142, floor - 56},
            {152, floor - 56},
            {160, floor - 66},
            {163, floor - 44},
            {146, floor - 36}},
           cocoa);
    eyes_shut(d, {147, floor - 49}, 6);
    d.part();
    // Drawn after the sleepers, to cover them from the chin down. Its middle points have fixed
    // places up to x 700 and the last two follow the width, so the outline keeps its order only
    // while m.width - 40 is greater than 700. The phases 0, 0.3 and 0.6 let the breathing travel
    // along the blanket.
    d.blob({{84, floor - 14},
            {92, floor - 46},
            {220, floor - 62 - m.wave() * 4},
            {460, floor - 52 - m.wave(1, 0.3) * 5},
            {700, floor - 60 - m.wave(1, 0.6) * 4},
            {m.width - 40, floor - 44},
            {m.width - 26, floor - 14}},
           coral)
        .depth(9);
    for (int i = 0; i < 7; ++i)
        d.ellipse({190 + i * 92.0, floor - 34}, 16, 9, linen).detail().see_through(0.7);
    d.part();
    // Two pairs of feet: the first two in one skin colour, the others in tan, with every second
    // one 4 higher.
    for (int i = 0; i < 4; ++i)  // feet
        d.ellipse({m.width - 92 + i * 16.0, floor - 58 - i % 2 * 4}, 7, 11, i < 2 ? skin : tan);
}

// Outside

// Each lifeboat is held by a gull, who begins to wonder why.
void lifeboat(Drawing& d, const Moment& m) {
    const double hull_top = m.height - 64, right = m.width;
    // The ropes come first, so the gull covers their upper ends and the boat, which starts 7
    // higher than their lower ends, covers those.
    for (double x : {20.0, right - 20}) d.line_to({x, hull_top + 8}, {right / 2, 42}, 1.6, cocoa);
    d.part();
    gull(d, {right / 2, 34}, 1, m.wave());
    d.part();
    d.box(1, hull_top + 1, right - 1, m.height - 6, linen, 9).depth(10);
    d.part();
    d.box(1, m.height - 16, right - 1, m.height - 2, coral, 4).depth(4);
    // One seam for each full 40 of width, starting at 20. A boat 320 wide gets 8, the last at 300.
    for (int i = 0; i < int(right / 40); ++i)
        d.line_to({20 + i * 40.0, hull_top + 22}, {20 + i * 40.0, m.height - 18}, 1, smoke).detail();
}

// What one falls past, if one has missed a boat
void sky_fellow(Drawing& d, const Moment& m) {
    const double bob = m.wave() * 3;
    // One function serves four sprite names, and the word asked for is part of the name. The
    // fellow has no test of his own: he is what remains, so a new name without a branch would look
    // like him.
    if (m.says("cow")) {
        // Only the balloon and the upper end of its string bob; the cow stays at her height.
        d.line_to({64, 44 + bob}, {64, 78}, 1.4, ink);
        d.ellipse({64, 29 + bob}, 20, 23, red).depth(6);
        d.part();
        d.ellipse({64, 96}, 34, 18, linen).depth(6);
        for (double x : {44.0, 56.0, 74.0, 86.0}) d.line_to({x, 108}, {x + m.wave() * 3, 120}, 4, linen);
        d.ellipse({54, 92}, 9, 7, ink).detail();
        d.ellipse({78, 98}, 7, 5, ink).detail();
        d.part();
        d.ellipse({104, 84}, 13, 11, linen);
        d.ellipse({112, 88}, 7, 6, rose).flat();
        d.circle({102, 80}, 2, ink).detail();
    } else if (m.says("plane")) {  // for him everything is in order
        // Only this branch turns the picture over.
        hang(d, m);
        d.blob({{6, 60}, {24, 44}, {92, 40}, {120, 56}, {116, 70}, {40, 78}}, foam).depth(8);
        d.polygon({{10, 58}, {4, 30}, {26, 46}}, coral, 2);
        d.part();
        d.polygon({{46, 66}, {84, 66}, {62, 92}, {44, 92}}, coral, 3);
        for (int i = 0; i < 4; ++i) d.circle({50 + i * 13.0, 54}, 4, night).detail();
    } else if (m.says("moon")) {
        d.circle({64, 64}, 56, lemon).depth(16);
        for (int i = 0; i < 5; ++i)
            d.circle({34 + scatter(i) * 60, 30 + scatter(i, 2) * 66}, 5 + scatter(i, 3) * 6, honey).detail();
        d.part();  // somebody has put his towel on it
        d.polygon({{38, 12}, {84, 8}, {92, 34}, {44, 40}}, coral, 3).depth(3);
        for (int i = 0; i < 3; ++i) d.line_to({46 + i * 14.0, 12}, {52 + i * 14.0, 36}, 2.4, linen).detail();
    } else {  // who fell before you
        // Everything in this figure takes the same bob, so he drifts as one piece. The raised hand
        // adds a quicker wave of its own.
        d.circle({64, 64 + bob}, 52, foam).flat().see_through(0.35);
        d.part();
        d.circle({64, 48 + bob}, 15, linen).depth(4);
        for (double side : {-1.0, 1.0}) d.circle({64 + side * 5.5, 47 + bob}, 4, ink).detail();
        d.line_to({64, 62 + bob}, {64, 88 + bob}, 3, linen);
        for (int i = 0; i < 3; ++i) d.line_to({54, 68 + i * 6 + bob}, {74, 68 + i * 6 + bob}, 1.8, linen);
        d.stroke({{64, 66 + bob}, {82, 62 + bob}, {92, 46 + bob + m.wave(2) * 6}}, {2.4}, linen);
        d.stroke({{64, 66 + bob}, {48, 76 + bob}}, {2.4}, linen);
        for (double side : {-1.0, 1.0}) d.line_to({64, 88 + bob}, {64 + side * 12, 106 + bob}, 2.4, linen);
    }
}

void couple(Drawing& d, const Moment& m) {  // at the bow. They have seen this somewhere.
    // Sways heads and hands while the bodies stand still. The last three points of the rust hair
    // leave it out, so the strand stretches instead of moving along.
    const double sway = m.wave() * 2;
    d.blob({{66, 118}, {64, 66}, {80, 60}, {94, 70}, {96, 118}}, night).depth(5);
    d.circle({80 + sway, 46}, 14, skin).depth(4);
    d.blob({{68 + sway, 44}, {70 + sway, 28}, {92 + sway, 30}, {94 + sway, 46}, {82 + sway, 36}}, honey);
    d.part();
    d.blob({{36, 118}, {46, 66}, {58, 62}, {70, 70}, {80, 118}}, coral).depth(5);
    for (double side : {-1.0, 1.0}) d.line_to({57, 72}, {57 + side * 46, 62 + sway}, 4, skin);
    d.part();
    d.circle({56 + sway, 48}, 14, skin).depth(4);
    d.blob({{46 + sway, 40}, {54 + sway, 30}, {70 + sway, 36}, {88, 44}, {84, 60}, {68, 54}}, rust);
    eyes_shut(d, {52 + sway, 50}, 5);
}

void fish_outside(Drawing& d, const Moment& m) {  // through the porthole, and as surprised as you are
    d.circle({48, 48}, 45, honey).depth(8);
    d.part();
    const Shape& pane = d.circle({48, 48}, 35, hull).fade(teal).flat();
    // Swims from x 20 to 76 in one beat. The tail reaches 34 behind and the nose 22 ahead, past
    // the glass, which spans 13 to 83, so each part of the fish is tied to the pane.
    const double x = 20 + m.beat * 56;
    d.blob({{x - 22, 48}, {x, 34}, {x + 22, 46}, {x, 62}}, coral).flat().on(pane);
    d.polygon({{x - 18, 48}, {x - 34, 36}, {x - 34, 60}}, coral).detail().on(pane);
    d.circle({x + 9, 44}, 6, linen).detail().on(pane);
    d.circle({x + 11, 44}, 2.6, ink).detail().on(pane);
}

// Sits in the dark, head down, and won't leave before the end
void viewer(Drawing& d, const Moment& m) {
    hang(d, m);
    d.box(8, 40, 56, 92, brick, 8).depth(5);
    d.part();
    d.blob({{16, 92}, {18, 56}, {46, 56}, {48, 92}}, m.frame % 2 ? teal : grape);
    // Head and eyes share the same nod and have to keep it in common, or the eyes would leave the
    // face.
    d.circle({32, 42 + m.wave()}, 13, skin).depth(4);
    d.blob({{20, 36}, {28, 26}, {44, 30}, {45, 40}, {32, 35}}, bark);
    for (double side : {-1.0, 1.0}) d.circle({33 + side * 5, 42 + m.wave()}, 1.8, ink).detail();
    d.part();
    d.polygon({{36, 62}, {56, 62}, {53, 82}, {39, 82}}, linen, 2);
    for (int i = 0; i < 4; ++i) d.circle({38 + i * 5.0, 60.0 - i % 2 * 3}, 4, lemon).flat();
}

// Bath ducks, from the tail on: they swim to the left, and one runs over them. The outline is that of the
// ground.

constexpr Color rubber = rgb(255, 208, 64), bill = rgb(255, 124, 56);

// Counts x from the right edge to the left in steps of 32, and y downwards. With a width of 736, x
// 23 lands at 0, so the longest x of an outline reaches the left edge only if the width is 32
// times that number.
Point duck_at(const Moment& m, double x, double y) { return {m.width - x * 32, y * 32}; }

void duck_eye(Drawing& d, const Moment& m, Point middle, double size) {
    d.part();
    // Frame 0 is the blink: a drooping line, and then out, before the open eye is drawn.
    if (m.frame == 0) {
        d.stroke(curve({middle + Point{-size, 0}, middle + Point{0, size * 0.5}, middle + Point{size, 0}}),
                 {size * 0.3}, ink)
            .flat();
        return;
    }
    d.ellipse(middle, size, size * 1.2, linen).flat();
    // Pupil set towards the left, the way they swim. Offsets are shares of size, so the small and
    // the big duck look alike.
    d.ellipse(middle + Point{-size * 0.3, size * 0.1}, size * 0.55, size * 0.75, ink).detail();
}

void duckling(Drawing& d, const Moment& m) {
    const Color color = m.says("odd") ? orchid : rubber;
    const auto at = [&](double x, double y) { return duck_at(m, x, y); };
    // From the tail over back and head to the bill. The ledge at 3.1 lies just under the top of
    // the bill at 3, which is drawn over it; the two have to be moved together.
    const Shape& body = footing(d,
                                {at(0, 9), at(0, 5), at(2, 5), at(3, 6), at(8, 6), at(14, 0), at(18, 0),
                                 at(18.2, 3.1), at(21, 3.1), at(21, 6), at(23, 8), at(23, 9)},
                                color, 6)
                            .depth(24);
    d.ellipse(at(15.6, 4.4), 34, 20, coral).detail().see_through(0.35).on(body);
    d.part();
    footing(d, {at(17.2, 3), at(21, 3), at(21, 4.2), at(19.4, 5.2), at(17.2, 4.8)}, bill, 8).depth(10);
    d.part();
    // Only the upper middle point of the wing moves, by 0.2 of a step, or 6.4 in the picture.
    d.blob({at(5, 6.9), at(11, 6.4 + 0.2 * m.wave()), at(12.4, 7.2), at(9, 8.5), at(6, 8.2)},
           shaded(color, 0.12))
        .depth(10);
    duck_eye(d, m, at(16.2, 1.9), 22);
}

void mother_duck(Drawing& d, const Moment& m) {
    const auto at = [&](double x, double y) { return duck_at(m, x, y); };
    const Shape& body =
        footing(d,
                {at(0, 18), at(0, 17), at(5, 12), at(11, 12), at(17, 6), at(23, 6), at(29, 0), at(37, 0),
                 at(37, 3), at(43, 9), at(43, 12.1), at(52, 12.1), at(52, 15), at(54, 17), at(54, 18)},
                rubber, 6)
            .depth(60);
    d.ellipse(at(35, 9), 84, 50, coral).detail().see_through(0.35).on(body);
    d.part();
    footing(d, {at(41.5, 12), at(52, 12), at(52, 14), at(48, 15.6), at(41.5, 15)}, bill, 10).depth(24);
    d.part();
    d.blob({at(12, 13.6), at(24, 12.6 + 0.25 * m.wave()), at(29, 14), at(23, 16.8), at(14, 16.2)},
           shaded(rubber, 0.12))
        .depth(26);
    d.part();
    // The passage through her body. Since x is counted from the right, the greater number gives
    // the left side: with a width of 1728, 43 lands at 352 and 11 at 1376. Swapping them would
    // turn the box inside out.
    d.box(at(43, 10).x, at(0, 10).y, at(11, 12).x, at(0, 12).y, shaded(rubber, 0.45), 8).flat();
    // Ribs from 13.5 to 40.5, inside the ends of the passage at 11 and 43, each bent towards the
    // head by 0.8 of a step.
    for (int rib = 0; rib < 10; ++rib)
        d.stroke(curve({at(13.5 + rib * 3, 10), at(14.3 + rib * 3, 11), at(13.5 + rib * 3, 12)}), {7, 4, 7},
                 linen)
            .detail()
            .see_through(0.5);
    duck_eye(d, m, at(34, 4.6), 62);
}

// A key may hold several names separated by spaces, which then share one function. Entries with
// two numbers are drawn in fixed coordinates that fit this size; those without take their measures
// from the Moment.
const Table<Motif> pictures{
    {"spr_lagoon_viewer", viewer, 64, 96},
    {"spr_lagoon_lamp", lamp, 64, 96},
    {"spr_lagoon_exitsign", exit_sign, 96, 48},
    {"spr_lagoon_lifebelt", lifebelt, 64, 64},
    {"spr_lagoon_palm", palm, 96, 112},
    {"spr_lagoon_kingbed", king_bed},
    {"spr_lagoon_lifeboat", lifeboat},
    {"spr_lagoon_sky_cow spr_lagoon_sky_plane spr_lagoon_sky_moon spr_lagoon_sky_fellow", sky_fellow, 128,
     128},
    {"spr_lagoon_couple", couple, 128, 120},
    {"spr_lagoon_fishoutside", fish_outside, 96, 96},
    {"spr_lagoon_duckling spr_lagoon_oddduckling", duckling},
    {"spr_lagoon_duck", mother_duck},
};

}  // namespace

}  // namespace art
