// What stands about in the house of the party that nobody was asked to leave

#include <cmath>
#include <vector>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// A teddy on a poster holds a paw to its mouth: quiet!
void hush(Drawing& d, const Moment&) {
    // The cord runs from the frame's left side over a nail at x 48 and down to the right. It comes
    // before the first part(), as the hanging of a picture does in the other motifs too.
    d.line_to({20, 8}, {48, 0}, 1.2, bark);
    d.line_to({48, 0}, {76, 8}, 1.2, bark);
    d.part();
    d.box(6, 8, 90, 112, honey, 3).depth(4);
    // The paper lies 7 inside the frame on each side, so 6 to 90 becomes 13 to 83. It is kept by
    // name because the ears, face and arm are put on it later.
    const Shape& paper = d.box(13, 15, 83, 105, cream, 1).flat();
    for (const double x : {28.0, 68.0}) d.circle({x, 34}, 9, tan).detail().on(paper);
    d.ellipse({48, 54}, 28, 25, tan).detail().on(paper);
    d.ellipse({48, 64}, 12, 9, cream).detail().on(paper);
    for (const double x : {37.0, 59.0}) d.circle({x, 48}, 3, ink).detail();
    d.ellipse({48, 59}, 4, 3, ink).detail();
    // The arm stops at y 70 and the paw starts at 72, so the two overlap by 2 and leave no gap.
    // The paw ends at 65, across the muzzle (55 to 73) and just under the nose, which ends at 62.
    d.line_to({48, 104}, {48, 70}, 6, cocoa).detail().on(paper);
    d.line_to({48, 72}, {48, 65}, 3.4, cocoa).detail();
}

void sofa(Drawing& d, const Moment&) {
    for (const double x : {30.0, 290.0}) d.line_to({x, 84}, {x, 95}, 4, bark);
    d.part();
    d.box(18, 12, 302, 82, rose, 14).depth(8);
    for (const double x : {112.0, 208.0}) d.line_to({x, 18}, {x, 60}, 1.2, shaded(rose)).detail();
    // The second row is shifted by 10, so the buttons stand at 44, 90 and so on above, and at 54,
    // 100 and so on below. The shift is smaller than half the pitch of 46, so this is no even
    // diamond pattern.
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 6; ++i)
            d.circle({44 + i * 46.0 + row * 10, 30 + row * 20.0}, 2.6, brick).detail();
    d.part();
    for (const double x : {4.0, 276.0}) d.box(x, 34, x + 40, 90, lit(rose, 0.15), 12).depth(5);
    d.part();
    // The seat reaches from 40 to 280, while the arms end at 44 and begin at 276. These 4 units of
    // overlap close the joints, so a narrower seat needs arms moved inwards.
    d.box(40, 62, 280, 88, lit(rose, 0.25), 6).depth(4);
}

void floor_lamp(Drawing& d, const Moment& m) {
    // The cone of light starts at y 44, 2 above the lower edge of the shade that is added later,
    // so no bare strip shows between them. Only how strongly it shows changes with the wave, by
    // 0.02 around 0.14; its outline stays put.
    d.polygon({{18, 44}, {2, 150}, {94, 150}, {78, 44}}, lemon).detail().see_through(0.14 + 0.02 * m.wave());
    d.line_to({48, 40}, {48, 152}, 2.4, bark);
    d.ellipse({48, 154}, 18, 5, bark);
    d.part();
    d.polygon({{28, 8}, {68, 8}, {84, 46}, {12, 46}}, honey, 3).fade(lemon).depth(3);
    // The fringe hangs from the shade's lower edge, which spans 12 to 84. Steps of 8 from 16 give
    // nine threads, the last at 80.
    for (double x = 16; x < 84; x += 8) d.line_to({x, 46}, {x, 52}, 1, orange).detail();
}

void disco_ball(Drawing& d, const Moment& m) {
    d.line_to({64, 0}, {64, 62}, 1.6, slate);
    d.part();
    const Shape& ball = d.circle({64, 92}, 32, steel).depth(8);
    for (int row = 0; row < 7; ++row)
        for (int i = 0; i < 7; ++i) {
            // Seven columns slide left by 4 times the beat. At beat 0 the tiles span 36 to 99.4
            // across and 66 to 127 down, while the ball ends at 96 and 124, and the corners of the
            // grid lie outside the circle as well. That is why each tile is put on the ball.
            const double x = 36 + i * 9.4 - 4 * m.beat, y = 66 + row * 9.0;
            // The frame counts only in the first test, so the lemon glints move while the ice and
            // sky beneath them keep their places. As i + row * 7 numbers the tiles 0 to 48, a
            // glint on tile 17 in one frame has the same sum on tile 16 in the next: it wanders
            // one tile to the left, and from the start of a row to the end of the row above.
            const Color glass = scatter(i + row * 7 + m.frame) > 0.72 ? lemon
                                : scatter(i, row) > 0.5               ? ice
                                                                      : sky;
            d.box(x, y, x + 7, y + 7, glass, 1).detail().on(ball);
        }
    // Three sparks stand 120 degrees apart at 46 from the ball's centre, 14 outside its edge. They
    // share the beat as their angle, so they turn together and keep their distances.
    for (int i = 0; i < 3; ++i) {
        const Point at = Point{64, 92} + towards(m.beat * 90 + i * 120) * 46;
        d.polygon({at + Point{0, -6}, at + Point{2, 0}, at + Point{0, 6}, at + Point{-2, 0}}, cream).detail();
    }
}

void candle(Drawing& d, const Moment& m) {
    d.box(22, 58, 58, 192, cream, 3).depth(6);
    // Each stripe climbs 12 from left to right and is 10 thick. With a pitch of 26 that leaves 16
    // of bare wax between two. The first touches the top of the candle at 58 on the right, and the
    // fifth ends at 184 on the left, still above the foot at 192.
    for (int i = 0; i < 5; ++i)
        d.polygon({{22, 70.0 + i * 26}, {58, 58.0 + i * 26}, {58, 68.0 + i * 26}, {22, 80.0 + i * 26}}, rose)
            .detail();
    d.line_to({40, 58}, {40, 48}, 1.6, ink);
    d.part();
    // Only the tips of the flame take the lean, the inner one 0.6 of it, while their lower points
    // stay at the wick. So the flame bends instead of sliding off: a lean of 3 puts the tips at 43
    // and 41.8.
    const double lean = 3 * m.wave(1);
    d.blob({{40 + lean, 6}, {54, 34}, {40, 52}, {26, 34}}, orange).flat();
    d.blob({{40 + lean * 0.6, 22}, {47, 38}, {40, 48}, {33, 38}}, lemon).detail();
}

void teddy(Drawing& d, const Moment&) {
    // Pairs are mirrored about x 80 by a side of -1 or 1. Offsets are multiplied by it, which puts
    // the feet at 34 and 126; where a limb is tilted, as the arms are below, the angle has to be
    // multiplied as well or both would lean the same way.
    for (const double side : {-1.0, 1.0}) {
        d.ellipse({80 + side * 46, 168}, 26, 20, cocoa).depth(4);
        d.ellipse({80 + side * 52, 172}, 11, 9, tan).detail();
    }
    d.part();
    d.ellipse({80, 132}, 46, 52, tan).depth(8);
    d.ellipse({80, 138}, 26, 32, cream).detail();
    for (int i = 0; i < 5; ++i) d.line_to({76, 112.0 + i * 11}, {84, 115.0 + i * 11}, 1.2, cocoa).detail();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.ellipse({80 + side * 46, 118}, 13, 28, cocoa, side * -24).depth(4);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.circle({80 + side * 36, 24}, 16, tan).depth(3);
        d.circle({80 + side * 36, 24}, 8, rose).detail();
    }
    d.ellipse({80, 54}, 48, 42, tan).depth(7);
    d.ellipse({80, 70}, 20, 15, cream).detail();
    d.ellipse({80, 62}, 7, 5, ink).detail();
    d.circle({60, 48}, 5, ink).detail();
    // The two strokes run from (94, 53) to (104, 43) and from (94, 43) to (104, 53), a cross
    // around (99, 48), level with the eye that is left.
    for (const double turn : {-1.0, 1.0})  // the other eye has come off
        d.line_to({94, 48 - 5 * turn}, {104, 48 + 5 * turn}, 1.6, ink).detail();
}

// Coats on a rail. Not all of them are empty.
void coats(Drawing& d, const Moment&) {
    d.line_to({4, 10}, {252, 10}, 3, honey);
    for (const double x : {10.0, 246.0}) d.line_to({x, 10}, {x, 0}, 2, honey);
    const Color cloth[] = {moss, brick, sea, grape, rust, teal};
    // Coats hang 39 apart and are 38 wide at the shoulders, so neighbours leave a gap of 1. The
    // sixth reaches 244, short of the bracket at 246. The loop runs once for each entry of cloth;
    // one more coat needs a colour and a longer rail.
    for (int i = 0; i < 6; ++i) {
        const double x = 30 + i * 39;
        // The hem differs from coat to coat but not from frame to frame, because it depends on i
        // alone. With scatter between 0 and 1 it lies between 92 and 110, inside the picture's
        // height of 112.
        const double foot = 92 + 18 * scatter(i, 5);
        d.part();
        d.line_to({x, 10}, {x, 18}, 1.2, steel);
        d.polygon({{x - 7, 18}, {x + 7, 18}, {x + 19, 34}, {x + 16, foot}, {x - 16, foot}, {x - 19, 34}},
                  cloth[i], 4)
            .depth(5);
        d.line_to({x, 24}, {x, foot - 4}, 1, shaded(cloth[i])).detail();
        for (const double y : {42.0, 58.0}) d.circle({x + 4, y}, 1.6, lemon).detail();
    }
    // The eyes sit at the collar of the third coat, on either side of its seam at x 108. They come
    // after the loop, so that no coat is added over them.
    for (const double x : {104.0, 113.0}) d.circle({x, 27}, 2.2, cream).detail();
}

void washing(Drawing& d, const Moment& m) {
    // The sway goes only into the lower points of each garment. Its upper points stay where the
    // pegs hold it, so the cloth swings from the line and doesn't slide along it.
    const double sway = 3 * m.wave();
    d.stroke(curve({{0, 8}, {80, 16}, {160, 17}, {256, 8}}), {1.2}, cream);
    const auto peg = [&](double x) { d.line_to({x, 10}, {x, 21}, 1.8, honey); };
    d.part();
    d.polygon({{22, 18},
               {40, 24},
               {58, 18},
               {82, 36},
               {70, 48},
               {62, 42},
               {62 + sway, 94},
               {20 + sway, 94},
               {20, 42},
               {10, 48},
               {0, 36}},
              rose, 3)
        .depth(4);
    // Pegs follow the garment they hold, so that they lie over its edge. Each runs from y 10 to
    // 21, long enough to cross both the sagging line and the cloth below it.
    peg(26), peg(56);
    d.part();
    d.polygon({{104, 18},
               {148, 18},
               {152 + sway, 80},
               {133 + sway, 80},
               {126, 42},
               {119 + sway, 80},
               {100 + sway, 80}},
              sea, 3)
        .depth(4);
    for (const double x : {112.0, 126.0, 140.0}) d.circle({x, 32}, 3, cream).detail();
    peg(108), peg(144);
    d.part();
    // These two pieces hang from one peg each, at the middle of their upper edges: 181 for 172 to
    // 190 and 223 for 214 to 232. The second is hung 2 to 3 higher because the line climbs again
    // towards its right end.
    d.polygon({{172, 16}, {190, 16}, {190 + sway, 52}, {206 + sway, 62}, {200 + sway, 72}, {172 + sway, 62}},
              mint, 3)
        .depth(3);
    d.polygon({{214, 14}, {232, 13}, {232 + sway, 50}, {248 + sway, 60}, {242 + sway, 70}, {214 + sway, 60}},
              mint, 3)
        .depth(3);
    peg(181), peg(223);
}

void stove(Drawing& d, const Moment& m) {
    d.box(4, 60, 188, 160, cream, 4).depth(6);
    const Shape& oven = d.box(22, 92, 112, 148, night, 4);
    // The fire is centred on y 142 and is 12 high to either side, give or take 2, so it reaches
    // below the oven's floor at 148. It is put on the oven for that reason, and only its upper
    // edge appears to flicker.
    d.ellipse({67, 142}, 38, 12 + 2 * m.wave(2), orange).detail().on(oven);
    d.box(28, 84, 106, 89, steel, 2).detail();
    for (const double x : {130.0, 150.0, 170.0}) d.circle({x, 78}, 5, brick).detail();
    d.part();
    d.box(30, 24, 92, 58, steel, 5).depth(6);
    d.box(24, 20, 98, 27, lit(steel), 3);
    d.circle({61, 17}, 4, ink);
    d.part();
    d.line_to({158, 48}, {190, 44}, 3, ink);
    d.box(112, 44, 162, 58, slate, 6).depth(4);
    for (int i = 0; i < 3; ++i) {
        // Three puffs are a third of a round apart; i / 3.0 has to be a division of doubles, or
        // they would rise as one. Each shrinks to nothing as it reaches the top, which hides its
        // jump back down. At beat 0.5 the rises are 0.5, 0.83 and 0.17, so the radii are 2.5, 0.83
        // and 4.17.
        const double up = std::fmod(m.beat + i / 3.0, 1.0);
        d.circle({48 + i * 14 + 4 * m.wave(1, i * 0.3), 14 - up * 14}, 5 * (1 - up), cream)
            .detail()
            .see_through(0.5);
    }
}

void pans(Drawing& d, const Moment& m) {
    d.line_to({0, 6}, {192, 6}, 3, rust);
    for (int i = 0; i < 5; ++i) {
        const double x = 22 + i * 37, size = 11 + 7 * scatter(i, 3);
        // The origin moves to the point on the rail from which the pan hangs, so the turn swings
        // it about that point. Each pan starts from a fresh Placement, so shifts and turns don't
        // add up. The rail itself has to be drawn before this, in the picture's own coordinates.
        d.place = Placement{}.at({x, 6}).turned(3 * m.wave(1, i * 0.2));
        d.part();
        d.line_to({0, 0}, {0, 30}, 2, bark);
        // The centre is lowered by the radius, so the upper edge of a pan lies at 34 whatever its
        // size, and larger ones only reach further down.
        d.circle({0, 34 + size}, size, i % 2 ? rust : steel).depth(4);
    }
}

// The largest of all presents. It breathes.
void breathing_present(Drawing& d, const Moment& m) {
    // One breath drives everything: the lid rises by it, each side bulges by half of it, and the
    // bottom stays at 222. At 5 the lid is at 53 and the sides at 11.5 and 244.5. What sits on the
    // lid is measured from lid and so rides along.
    const double breath = 5 * m.wave(), lid = 58 - breath;
    d.box(14 - breath / 2, lid, 242 + breath / 2, 222, grape, 6).depth(12);
    d.box(112, lid, 144, 222, honey).detail();
    // Integer division puts four dots in each row: i / 4 is the row and i % 4 the column. The
    // second row is 64 lower and 8 further left, so dot 5 lands at (89, 174).
    for (int i = 0; i < 8; ++i)
        d.circle({36 + i % 4 * 61.0 - (i / 4) * 8, 110 + (i / 4) * 64.0}, 8, orchid).detail();
    d.part();
    d.box(6, lid - 18, 250, lid + 10, lit(grape, 0.15), 5).depth(6);
    // As lid is 58 - breath, the lower edge of the slit comes out at 74 at each breath, and only
    // the upper edge moves. A breath of 5 opens it to 13, one of -5 leaves 3. The eyes are 10
    // high, so they have to be put on the slit to be narrowed by it.
    const Shape& slit = d.box(30, lid + 8, 226, lid + 16 + breath, ink, 3).flat();
    for (const double x : {82.0, 166.0}) {
        d.ellipse({x, lid + 12}, 9, 5, lemon).detail().on(slit);
        d.circle({x + 3 * m.wave(1, 0.25), lid + 12}, 2.5, ink).detail().on(slit);
    }
    d.part();
    for (const double side : {-1.0, 1.0})
        d.ellipse({128 + side * 30, lid - 32}, 30, 14, honey, side * -18).depth(4);
    d.circle({128, lid - 24}, 11, orange);
}

// The table at which four are still waiting for the cake
void banquet(Drawing& d, const Moment&) {
    for (const double x : {26.0, 192.0, 358.0}) d.line_to({x, 50}, {x, 96}, 4, bark);
    d.part();
    d.box(2, 40, 382, 50, cream, 3).depth(3);
    // The folds are 23 wide at a pitch of 23.4, which covers the table from 4 to 378. Their hems
    // depend on fold % 3 and fold % 2, so the pattern of lengths repeats only after six folds.
    for (int fold = 0; fold < 16; ++fold) {
        const double x = 4 + fold * 23.4;
        d.blob({{x, 48},
                {x + 23, 48},
                {x + 21, 70.0 + fold % 3 * 5},
                {x + 11, 78.0 + fold % 2 * 5},
                {x + 2, 70}},
               mix(cream, orchid, 0.3))
            .depth(2);
    }
    for (int i = 0; i < 5; ++i) {
        const double x = 46 + i * 73;
        d.part();
        d.ellipse({x, 38}, 18, 4, smoke).depth(2);
        // Odd places get a hat, even ones a glass. Of five places only 1 and 3 are odd, so the
        // test for 1 is enough to tell the two hat colours apart; a longer table would repeat
        // teal.
        if (i % 2) {
            d.polygon({{x - 9, 36}, {x, 8}, {x + 9, 36}}, i == 1 ? rose : teal, 1).depth(3);  // a hat
            d.circle({x, 8}, 4, lemon).detail();
        } else {
            d.line_to({x + 26, 40}, {x + 26, 22}, 1.4, ice);
            d.polygon({{x + 19, 8}, {x + 33, 8}, {x + 29, 23}, {x + 23, 23}}, ice, 1);
        }
    }
}

void spotlight(Drawing& d, const Moment& m) {
    const double turn = 10 * m.wave();
    d.line_to({64, 0}, {64, 18}, 3, slate);
    // From here on (0, 0) is the hinge just below the rod, and lamp and beam turn about it
    // together. The beam starts at y 22 and the housing, added after it, ends at 24, which covers
    // the place where the light begins.
    d.place = Placement{}.at({64, 20}).turned(turn);
    d.polygon({{-12, 22}, {12, 22}, {52, 170}, {-52, 170}}, lemon).fade(cream).detail().see_through(0.16);
    d.box(-14, 0, 14, 24, night, 4).depth(4);
    d.ellipse({0, 24}, 13, 4, lemon).detail();
}

// Who holds these strings?
void strings(Drawing& d, const Moment& m) {
    // One pull moves the four limbs in opposite pairs. At 5 the left hand sinks to 97 while the
    // right one rises to 87, and the left foot rises to 133 while the right one sinks to 143.
    const double pull = 5 * m.wave();
    for (const double x : {24.0, 64.0, 104.0}) d.line_to({64, 6}, {x, 14}, 1.2, cream);
    d.line_to({20, 14}, {108, 14}, 4, rust);
    d.line_to({64, 2}, {64, 28}, 4, rust);
    const Point hands[] = {{32, 92 + pull}, {96, 92 - pull}}, feet[] = {{50, 138 - pull}, {78, 138 + pull}};
    // The end of the crossbar is chosen by the side of the hand, left of x 64 or not, so each
    // string follows its own hand as it moves. The feet have no strings.
    for (const Point& at : {hands[0], hands[1]}) d.line_to({at.x < 64 ? 24.0 : 104.0, 14}, at, 0.7, cream);
    d.line_to({64, 28}, {64, 60}, 0.7, cream);
    d.part();
    // Legs and arms start at x 64, inside the body, which spans 52 to 76 and 80 to 116. The body
    // is added after them and covers the joints.
    for (const Point& at : feet) d.line_to({64, 112}, at, 4, sea);
    for (const Point& at : hands) d.line_to({64, 88}, at, 3.4, red);
    d.box(52, 80, 76, 116, red, 6).depth(3);
    d.part();
    d.circle({64, 68}, 15, skin).depth(3);
    for (const double x : {58.0, 70.0}) d.circle({x, 66}, 2, ink).detail();
    for (const double x : {57.0, 71.0}) d.line_to({x, 73}, {x, 81}, 0.8, brick).detail();
    d.polygon({{50, 60}, {64, 36}, {78, 60}}, honey, 2).depth(2);
}

// Measured upwards from the floor. The dark behind the legs begins 8 higher still, so that
// whatever lies on top of them can overlap it.
constexpr double leg_height = 64;
constexpr Color lacquer = mix(red, brick, 0.4);

// Legs with a castor each, and the dark between them
void piano_legs(Drawing& d, double width, double foot, std::initializer_list<double> legs) {
    d.box(0, foot - leg_height - 8, width, foot, shaded(night, 0.4)).flat();
    // A leg narrows from 52 to 26 and stops 12 above the floor. Its castor has a radius of 9
    // around a point 9 above the floor, so it touches the floor exactly and covers the last 6 of
    // the leg.
    for (const double x : legs) {
        d.part();
        d.polygon({{x - 26, foot - leg_height},
                   {x + 26, foot - leg_height},
                   {x + 13, foot - 12},
                   {x - 13, foot - 12}},
                  lacquer)
            .depth(6);
        d.circle({x, foot - 9}, 9, honey).depth(3);
    }
}

// The black keys are walls, in groups of two and three. Between them a wrong note waits.
void piano_keys(Drawing& d, const Moment& m) {
    const double cell = 32, white = 64, rail = 124;
    piano_legs(d, m.width, m.height, {120, 790, 1500});
    d.part();
    // Seams are counted in cells of 32. Eleven seams bound ten white keys, hence the i + 1 in the
    // loop, which keeps the last seam from being read as the start of a key. Each key stays 1
    // inside its seams, which leaves a dark gap of 2.
    const double seams[] = {0, 4, 9, 14, 18.5, 23, 28, 33, 37.5, 42, 46.5};
    for (std::size_t i = 0; i + 1 < std::size(seams); ++i)
        d.box(seams[i] * cell + 1, white - 2, seams[i + 1] * cell - 1, rail, cream, 5).depth(5);
    d.part();
    d.box(0, rail, m.width, rail + 38, lacquer, 3).depth(6);
    d.line_to({8, rail + 9}, {m.width - 8, rail + 9}, 2, orchid).detail();
    d.part();
    d.box(46.5 * cell, white - 2, m.width, rail + 10, lacquer, 5).depth(6);
    // A black key is two cells wide and stands over a seam: 8 is centred on seam 9, 13 on 14, and
    // 22, 27 and 32 on 23, 28 and 33. Whoever moves a seam has to move its black key too. They
    // reach 22 below the top of the white keys and come after them.
    for (const double x : {8.0, 13.0, 22.0, 27.0, 32.0}) {
        d.part();
        d.box(x * cell, 0, (x + 2) * cell, white + 22, night, 7).depth(7);
        d.box(x * cell + 10, 8, x * cell + 16, white, orchid, 3).detail().see_through(0.7);
    }
}

// A grand piano with its lid up, from its hinge to its tail
void grand_piano(Drawing& d, const Moment& m) {
    const double deck = 576;
    d.polygon({{0, 540}, {320, 540}, {764, 96}, {860, 96}, {860, deck}, {0, deck}}, cocoa)
        .flat()
        .see_through(0.4);
    // At the upper end of each string x + y is 870. The lid's lower edge, drawn later, runs along
    // 866, so the strings seem to come out from right under it. They spread downwards, as their
    // feet are 21 apart and their heads 19.
    for (int i = 0; i < 22; ++i)
        d.line_to({350 + i * 19.0, 520 - i * 19.0}, {390 + i * 21.0, deck}, 1.3, honey)
            .detail()
            .see_through(0.7);
    piano_legs(d, m.width - 320, m.height, {90, 900, 1640});
    d.part();
    footing(d,
            {{0, deck - 2},
             {1792, deck - 2},
             {m.width, m.height - 2},
             {1792, m.height - 30},
             {1700, 676},
             {0, 676}},
            lacquer, 4)
        .depth(9);
    d.line_to({14, deck + 16}, {1784, deck + 16}, 5, honey).detail();
    d.line_to({14, deck + 42}, {1700, deck + 42}, 3, orchid).detail().see_through(0.6);
    d.part();
    // The lid's slope falls at 45 degrees: x + y is 766 along its upper edge and 866 along its
    // lower one. The trims keep to the same slope with 779 and 822, so moving the lid means moving
    // them by the same sum.
    footing(d, {{0, 510}, {256, 510}, {736, 30}, {864, 30}, {864, 98}, {768, 98}, {320, 546}, {0, 546}},
            lacquer, 4)
        .depth(9);
    d.line_to({10, 519}, {260, 519}, 4, honey).detail();
    d.line_to({260, 519}, {740, 39}, 4, honey).detail();
    d.line_to({740, 39}, {856, 39}, 4, honey).detail();
    d.line_to({330, 492}, {730, 92}, 6, orchid).detail().see_through(0.5);
}

// A turn of the spring, as long as a ramp
void coil(Drawing& d, const Moment& m) {
    // The band goes on 30 beyond both sides, so its ends lie outside the picture. The 15 added on
    // the left and taken off on the right keep the slope at exactly one half: at x 0 the band's
    // top is at width / 2, at x width it is at 0, and so one turn continues the next.
    const double over = 30, foot = m.width / 2;
    const auto along = [&](double from_top, double thick, Color color) {
        d.polygon({{-over, foot + over / 2 + from_top},
                   {m.width + over, -over / 2 + from_top},
                   {m.width + over, -over / 2 + from_top + thick},
                   {-over, foot + over / 2 + from_top + thick}},
                  color)
            .flat();
    };
    along(0, 130, sky);
    along(0, 16, ice);
    along(44, 18, lit(sky, 0.35));
    along(92, 38, sea);
}

void jack_box(Drawing& d, const Moment& m) {
    // The three nested boxes run 40 below the picture, so only their tops and sides show a border
    // and the box seems to go on downwards.
    d.box(4, 4, m.width - 4, m.height + 40, grape, 10).depth(10);
    d.box(30, 34, m.width - 30, m.height + 40, lemon, 6).depth(5);
    d.box(54, 58, m.width - 54, m.height + 40, rose, 4).depth(5);
    for (int i = 0; i < 5; ++i) {
        const Point middle{150 + i * 166.0, 220};
        std::vector<Point> star;
        // Ten corners, 36 degrees apart, go once round; even ones lie 62 from the middle and odd
        // ones 27, which makes five points. The number has to stay even, or two corners of the
        // same kind would meet where the outline closes.
        for (int k = 0; k < 10; ++k) star.push_back(middle + towards(k * 36 + 90) * (k % 2 ? 27 : 62));
        d.polygon(star, i % 2 ? lemon : ice, 4).depth(4);
    }
}

// Who jumped out of the box, and hasn't stopped smiling since
void jack(Drawing& d, const Moment& m) {
    const double nod = 6 * m.wave();
    // Everything below is drawn around the neck at (224, 470), with negative y going up, so one
    // nod tilts the whole figure from there.
    d.place = Placement{}.at({224, 470}).turned(nod);
    // The seven points of the collar are 52 wide at a pitch of 50 and so overlap slightly. Their
    // feet form an arch turned down: 14 for the middle one, -34 for the outermost.
    for (int i = 0; i < 7; ++i)
        d.polygon({{0, -60},
                   {-150.0 + i * 50 - 26, 14.0 - 16 * std::abs(i - 3)},
                   {-150.0 + i * 50 + 26, 14.0 - 16 * std::abs(i - 3)}},
                  i % 2 ? lemon : rose, 6)
            .depth(5);
    d.part();
    d.ellipse({0, -186}, 126, 132, mint).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.polygon({{side * 54 - 12, -270},
                   {side * 54, -300},
                   {side * 54 + 12, -270},
                   {side * 54 + 12, -190},
                   {side * 54, -160},
                   {side * 54 - 12, -190}},
                  sea, 4)
            .detail();
        d.ellipse({side * 54, -230}, 27, 32, lit(lemon)).depth(3);
        // The pupils' shift isn't multiplied by side, so both eyes look the same way at once.
        d.circle({side * 54 + 8 * m.wave(1, 0.2), -226}, 10, ink).detail();
    }
    const Shape& mouth = d.blob(
        {{-100, -160}, {-50, -128}, {0, -120}, {50, -128}, {100, -160}, {62, -82}, {0, -62}, {-62, -82}},
        brick);
    // The teeth start at y -150, above the upper lip, which dips to about -120 in the middle.
    // Being put on the mouth is what lets straight rows of triangles follow its curve.
    for (int i = 0; i < 7; ++i)
        d.polygon({{-78.0 + i * 23, -150}, {-54.0 + i * 23, -150}, {-66.0 + i * 23, -100}}, cream, 2)
            .detail()
            .on(mouth);
    d.part();
    d.circle({0, -180}, 30, red).depth(8);
    for (const auto& [tip, color] : {std::pair{Point{-196, -300 + nod}, red},
                                     {Point{196, -300 - nod}, grape},
                                     {Point{0, -452}, honey}}) {
        d.part();
        // The middle horn has side 0, which centres its root from -70 to 70; the outer roots move
        // 46 outwards. The outer tips also get the nod with opposite signs, so they flap in
        // addition to the tilt of the head. The cream band comes last and covers the roots.
        const double side = tip.x > 0 ? 1 : tip.x < 0 ? -1 : 0;
        d.blob({{-70 + side * 46, -268}, tip + Point{-side * 70 - 34, -34}, tip, {70 + side * 46, -262}},
               color)
            .depth(9);
        d.circle(tip, 20, lemon).depth(6);
    }
    d.part();
    d.stroke(curve({{-122, -258}, {-60, -284}, {0, -292}, {60, -284}, {122, -258}}), {13}, cream).depth(4);
}

// Most entries give the size for which their function's fixed coordinates were laid out. The
// keyboard, the piano, the coil and the box give none: those functions read width and height from
// the Moment instead.
const Table<Motif> pictures{
    {"spr_kidsparty_hush", hush, 96, 112},
    {"spr_kidsparty_sofa", sofa, 320, 96},
    {"spr_kidsparty_lamp", floor_lamp, 96, 160},
    {"spr_kidsparty_disco", disco_ball, 128, 128},
    {"spr_kidsparty_candle", candle, 80, 192},
    {"spr_kidsparty_teddy", teddy, 160, 192},
    {"spr_kidsparty_coats", coats, 256, 112},
    {"spr_kidsparty_washing", washing, 256, 96},
    {"spr_kidsparty_stove", stove, 192, 160},
    {"spr_kidsparty_pans", pans, 192, 80},
    {"spr_kidsparty_present", breathing_present, 256, 224},
    {"spr_kidsparty_banquet", banquet, 384, 96},
    {"spr_kidsparty_spotlight", spotlight, 128, 176},
    {"spr_kidsparty_strings", strings, 128, 144},
    {"spr_kidsparty_keyboard", piano_keys},
    {"spr_kidsparty_piano", grand_piano},
    {"spr_kidsparty_coil", coil},
    {"spr_kidsparty_jackbox", jack_box},
    {"spr_kidsparty_jack", jack, 448, 512},
};

}  // namespace

}  // namespace art
