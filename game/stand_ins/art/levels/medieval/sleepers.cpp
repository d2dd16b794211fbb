// What is as large as a room. Players run over it, so its outline follows the ground. Who sleeps has woken up
// in the escape.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Shared by several drawings below: old_gold, for one, colours the pizza, the chest's fittings and
// the corkscrew handle's bands, so a change here shows in all three.
constexpr Color faded_red = mix(rose, steel, 0.35), old_gold = mix(honey, steel, 0.3);
constexpr Color old_wood = mix(cocoa, steel, 0.25), armour = mix(steel, slate, 0.42);
constexpr Color blanket = mix(teal, slate, 0.5), gullet = mix(rose, slate, 0.42);

// One stroke through four corners, top left, top right, bottom left, bottom right, with y growing
// downwards. Its width follows the size: 90 gives about 13.
void letter_z(Drawing& d, Point at, double size) {
    d.stroke({at, at + Point{size, 0}, at + Point{0, size}, at + Point{size, size}}, {size / 7}, cream)
        .flat();
}

// The tip points down, 1.9 sizes below the top edge, and size is half the width: 56 gives a slice
// 112 wide and about 106 tall.
void slice_of_pizza(Drawing& d, Point top, double size, const Shape& on) {
    d.polygon({top + Point{-size, 0}, top + Point{size, 0}, top + Point{0, size * 1.9}}, old_gold, 8)
        .detail()
        .on(on);
    // Offsets and radius are fractions of size, so the topping scales with the slice. The lowest
    // lies at 1.1 of 1.9, where the slice is still 0.42 wide to either side, enough for a radius
    // of 0.17.
    for (const Point at : {Point{-0.3, 0.5}, Point{0.35, 0.45}, Point{0, 1.1}})
        d.circle(top + at * size, size * 0.17, faded_red).detail().on(on);
}

// The helmet in which somebody's sword is stuck
void sleepers_head(Drawing& d, bool awake) {
    // Sets no place of its own. It draws in the halved coordinates that giant_knight has set up,
    // and comes after the blanket, which the helmet overlaps between x 1300 and 1600.
    d.part();
    const Color linen = mix(cream, slate, 0.45);
    const Shape& pillow =
        d.polygon({{780, 568}, {1040, 446}, {1120, 520}, {1060, 900}, {780, 900}}, linen, 10).depth(26);
    // Four stripes, at 820, 880, 940 and 1000. They start at 440, above the pillow's slanting top
    // edge, and count on being tied to the pillow.
    for (double x = 820; x < 1040; x += 60)
        d.line_to({x, 440}, {x, 900}, 9, mix(linen, teal, 0.4)).detail().on(pillow);
    d.part();
    const Shape& helmet = d.polygon({{1020, 448},
                                     {1536, 448},
                                     {1590, 502},
                                     {1600, 760},
                                     {1500, 930},
                                     {1280, 990},
                                     {1080, 930},
                                     {1000, 760}},
                                    armour, 8)
                              .depth(34);
    d.box(1276, 448, 1304, 640, lit(armour, 0.2)).detail().on(helmet);
    for (const double x : {1060.0, 1540.0})
        for (double y = 560; y < 880; y += 80) d.circle({x, y}, 9, lit(armour, 0.3)).detail().on(helmet);
    d.part();
    const Shape& slot = d.box(1090, 600, 1490, 716, ink, 40).flat();
    // The open eye reaches from 608 to 712 and so just fits the slot, which runs from 600 to 716.
    // Its pupil sits 18 to the right, towards his toes. Closed, the eye is a line that sags in the
    // middle.
    for (const double x : {1190.0, 1390.0}) {
        if (awake) {
            d.circle({x, 660}, 52, lemon).detail().on(slot);
            d.circle({x + 18, 656}, 19, ink).detail().on(slot);
        } else {
            d.stroke(curve({{x - 52, 650}, {x, 676}, {x + 52, 650}}), {8, 9, 8}, mix(cream, steel, 0.4))
                .detail()
                .on(slot);
        }
    }
    // Six slits, since 1420 is exactly 1160 plus five times 52 and the loop includes it. They grow
    // by 50 when he wakes.
    for (double x = 1160; x <= 1420; x += 52)  // he breathes through these
        d.line_to({x, 790}, {x, awake ? 900.0 : 850.0}, 11, ink).detail().on(helmet);
    // Only the sleeper gets the letters, so whatever both states share has to be drawn before this
    // return.
    if (awake) return;
    letter_z(d, {1640, 760}, 90);
    letter_z(d, {1770, 700}, 60);
}

// In bed, in full armour. From his pillow down to his toes it is 120 steps.
void giant_knight(Drawing& d, const Moment& m) {
    // Brings the point 768, 416 to the corner and halves the rest. The pillow, which begins
    // furthest left at 780, ends up 6 units in. New shapes for him, the head's included, belong in
    // the same large coordinates.
    d.place = d.place.scaled(0.5).at({-768, -416});
    // The two drawings at half scale, this and the corkscrew, take 1.6, where the others take 2 to
    // 3.
    d.outline = 1.6;
    d.inner_outline = 1.2;
    d.part();
    // The points up to {4096, 736} are the edge he is run over on: level stretches, slopes of 45
    // degrees or one in two, and two upright steps around the hollow at 1024. Moving one of them
    // parts the picture from the ground. The points after them are only the underside.
    const Shape& cover =
        footing(d, {{1500, 448},  {1536, 448},  {2016, 928},  {2176, 928},  {2304, 864},  {2720, 864},
                    {2848, 928},  {2880, 928},  {2880, 1024}, {3264, 1024}, {3264, 928},  {3712, 928},
                    {3904, 736},  {4096, 736},  {4096, 1010}, {3900, 1120}, {3300, 1200}, {2600, 1230},
                    {1700, 1180}, {1300, 1100}, {1300, 800}},
                blanket, 6)
            .depth(40);
    // Eight slices, from 1760 to 3860. The height is scattered by the position and not by the
    // frame, so both frames ask for the same slices.
    for (double x = 1760; x < 4000; x += 300)
        slice_of_pizza(d, {x, 1000 + scatter(static_cast<int>(x)) * 50}, 56, cover);
    // These places are chosen where the blanket's top edge lies at 922 or 928, so that a fold
    // starting at 940 begins just below it. At 3000, in the hollow, it would start above the
    // blanket.
    for (const double x : {2010.0, 3330.0, 3620.0})  // folds
        d.stroke(curve({{x, 940}, {x + 50, 1040}, {x + 20, 1180}}), {5, 9, 4}, shaded(blanket, 0.2))
            .detail()
            .on(cover);
    // His hands lie on his belly.
    d.part();
    // One width for each point: the arm narrows from 62 at the shoulder to 44 at the wrist.
    d.stroke(curve({{1700, 860}, {1900, 1040}, {2240, 1010}}), {62, 58, 44}, armour).depth(20);
    // Four fingers, longest near y 1000: they end at 2370, 2388, 2374 and 2356.
    for (const double y : {960.0, 996.0, 1032.0, 1068.0})
        d.line_to({2260, y}, {2390 - std::abs(y - 1000) / 2, y + 4}, 17, lit(armour, 0.1)).depth(5);
    // The knee has worn through.
    d.part();
    // Its top at 738 stays 2 below the blanket's edge at 736, so the outline underfoot is still
    // the blanket's.
    d.blob({{3890, 760}, {3930, 738}, {4070, 738}, {4094, 770}, {4080, 900}, {3960, 920}}, armour).depth(16);
    d.circle({4000, 820}, 34, lit(armour, 0.15)).depth(7);
    // One foot sticks out.
    d.part();
    // Starts at 4080, 16 before the blanket ends, so no gap opens at the ankle. The step up from
    // 930 to 834 is the toes.
    footing(d,
            {{4080, 930},
             {4544, 930},
             {4544, 834},
             {4690, 834},
             {4716, 900},
             {4700, 1080},
             {4620, 1130},
             {4080, 1090}},
            armour, 10)
        .depth(24);
    for (double x = 4200; x < 4600; x += 90)
        d.stroke(curve({{x, 934}, {x + 30, 1010}, {x, 1100}}), {5, 5, 5}, shaded(armour, 0.3)).detail();
    // The head is the one part of him that depends on the frame: 1 is awake, any other number
    // asleep.
    sleepers_head(d, m.frame == 1);
}

// The treasure room's own treasure. Its lid is what players run over, and its front what they run up.
void giant_chest(Drawing& d, const Moment& m) {
    const bool awake = m.frame == 1;
    // Puts the chest's left side at 0 and the top of its lid, at 416, 32 below the corner.
    d.place = d.place.at({-2112, -384});
    d.outline = 3;
    d.inner_outline = 2;
    const Shape& box =
        footing(d, {{2112, 640}, {3296, 640}, {3296, 1568}, {2112, 1568}}, old_wood, 4).depth(24);
    // Six grooves, from 860 to 1450. The next would fall on 1568, the bottom edge itself, and the
    // comparison leaves it out.
    for (double y = 860; y < 1568; y += 118)
        d.line_to({2112, y}, {3296, y}, 3, shaded(old_wood, 0.35)).detail().on(box);
    for (const double x : {2180.0, 3228.0}) {
        d.box(x - 38, 640, x + 38, 1568, old_gold).detail().on(box);
        for (double y = 880; y < 1560; y += 110) d.circle({x, y}, 12, shaded(old_gold, 0.3)).detail().on(box);
    }
    d.part();
    // The chest opens by its mouth growing downwards, from 34 high to 236, and not by lifting the
    // lid, which has to stay put under the players. It starts at 658 so that the lid, down to 660,
    // covers the seam.
    const Shape& mouth = d.box(2112, 658, 3296, awake ? 894 : 692, awake ? gullet : ink, 6).flat();
    if (awake) {
        // The remainder strews the coins without chance: coin 5 lies 985 along, coin 6 at 1182 -
        // 1150 = 32. As 197 and 1150 share no factor, no two of the 60 get the same x. The tilt
        // runs through -25, 15, 5, -5 and -15, and each third coin is brighter.
        for (int coin = 0; coin < 60; ++coin)  // its last meals
            d.ellipse({2130.0 + coin * 197 % 1150, 844.0 + scatter(coin) * 50}, 26, 13,
                      coin % 3 ? old_gold : lit(old_gold, 0.3), coin * 40 % 50 - 25)
                .detail()
                .on(mouth);
        // Fourteen pairs. The lower tooth is shifted by 41, half the step of 82, so that it points
        // between two upper ones. Its root at 898 passes the mouth's edge at 894, which is why it
        // is tied to the mouth.
        for (double x = 2124; x < 3270; x += 82) {
            footing(d, {{x, 656}, {x + 66, 656}, {x + 33, 748}}, cream, 3).flat();
            d.polygon({{x + 41, 898}, {x + 107, 898}, {x + 74, 820}}, cream, 3).flat().on(mouth);
        }
        d.part();
        // The tongue isn't tied to the mouth, because it hangs out of it over the front, down to
        // 1204.
        d.stroke(curve({{2660, 814}, {2700, 924}, {2650, 1074}, {2700, 1204}}), {88, 92, 84, 62}, rose)
            .depth(22);
        // The furrow keeps to the tongue's bends but starts 30 lower and ends 40 higher, so it
        // stays within it.
        d.stroke(curve({{2664, 844}, {2700, 934}, {2656, 1064}, {2692, 1164}}), {5, 6, 5, 3},
                 shaded(rose, 0.25))
            .detail();
    } else {
        // The lock takes the place where the tongue hangs when the chest is awake, so only one of
        // them is drawn.
        d.part();
        d.box(2600, 634, 2808, 874, old_gold, 26).depth(16);  // its lock
        d.circle({2704, 734}, 30, ink).detail();
        d.polygon({{2690, 744}, {2718, 744}, {2734, 824}, {2674, 824}}, ink, 3).detail();
        d.part();
        // A drop that starts at 692, the lower edge of the closed mouth.
        d.blob({{2470, 692}, {2490, 692}, {2500, 766}, {2480, 792}, {2462, 766}}, lit(sky, 0.3)).flat();
    }
    // The lid comes after mouth, teeth and lock, since its golden rim, from 624 to 660, has to
    // cover their upper edges at 658, 656 and 634.
    d.part();
    // The same in both frames, and symmetric about x 2704, as are the keyhole and the eyes at 2440
    // and 2968. Keep that middle when you move one of them.
    const Shape& lid = footing(d,
                               {{2112, 640},
                                {2176, 640},
                                {2304, 512},
                                {2496, 416},
                                {2944, 416},
                                {3136, 512},
                                {3264, 640},
                                {3296, 640},
                                {3296, 660},
                                {2112, 660}},
                               lit(old_wood, 0.1), 4)
                           .depth(18);
    d.box(2112, 624, 3296, 660, old_gold).detail().on(lid);
    for (const double x : {2440.0, 2968.0}) {
        d.part();
        const Shape& eye = d.circle({x, 520}, 64, awake ? lemon : shaded(old_wood, 0.1)).depth(8);
        if (awake) {
            d.circle({x - 22, 530}, 24, ink).detail().on(eye);
            // A lid in the colour of the wood, lower on the side towards the middle: the left eye
            // has 506 at its right and 470 at its left, the right eye the reverse, which makes a
            // frown. One branch of each choice needs its decimal point, since braces don't let an
            // int that isn't constant turn into a double.
            d.polygon({{x - 80, 440},
                       {x + 80, 440},
                       {x + 80, x < 2700 ? 506.0 : 470},
                       {x - 80, x < 2700 ? 470.0 : 506}},
                      old_wood, 2)
                .detail()
                .on(eye);
            // What follows in the loop is the closed eye.
            continue;
        }
        d.stroke(curve({{x - 62, 526}, {x, 558}, {x + 62, 526}}), {5, 7, 5}, ink).detail();
        // The lashes fan out: one that starts 40 from the middle ends 48 from it.
        for (const double lash : {-40.0, 0.0, 40.0})
            d.line_to({x + lash, 546}, {x + lash * 1.2, 572}, 4, ink).detail();
    }
}

// What the lightning is good for
void giant_anvil(Drawing& d, const Moment&) {
    // The hammer below repeats this mixture. Change both, or the two no longer match.
    constexpr Color iron = mix(slate, smoke, 0.35);
    d.place = d.place.at({-3136, -1760});
    d.outline = 3;
    // The upper edge rises one in two at both ends to a level face from 3328 to 3872. Waist and
    // foot are centred on 3625, to the right of the face's middle at 3600.
    const Shape& anvil = footing(d,
                                 {{3136, 1856},
                                  {3328, 1760},
                                  {3872, 1760},
                                  {3968, 1856},
                                  {3968, 1870},
                                  {3850, 1890},
                                  {3780, 1950},
                                  {3800, 2030},
                                  {3900, 2060},
                                  {3900, 2108},
                                  {3350, 2108},
                                  {3350, 2060},
                                  {3450, 2030},
                                  {3470, 1950},
                                  {3400, 1890}},
                                 iron, 5)
                             .depth(22);
    d.box(3328, 1760, 3872, 1774, lit(iron, 0.35)).detail().on(anvil);
    // Has to follow the bright strip along the face, which it partly covers.
    d.box(3520, 1760, 3744, 1782, lit(orange, 0.3), 6).detail().on(anvil);  // still hot
    for (const double x : {3460.0, 3800.0}) d.circle({x, 2084}, 10, lit(iron, 0.25)).detail();
    d.polygon(
         {{3650, 1806}, {3580, 1880}, {3626, 1880}, {3596, 1960}, {3690, 1862}, {3642, 1862}, {3684, 1806}},
         lemon, 2)
        .detail()
        .on(anvil);
}

void giant_hammer(Drawing& d, const Moment&) {
    constexpr Color iron = mix(slate, smoke, 0.35);
    d.outline = 3;
    // The handle reaches 10 into the head, which begins at 256 and is drawn after it, so the joint
    // is hidden.
    d.box(112, 0, 144, 266, old_wood, 4).depth(10);
    for (double y = 30; y < 150; y += 24) d.line_to({112, y}, {144, y + 12}, 4, faded_red).flat();
    d.part();
    d.box(16, 256, 240, 320, iron, 6).depth(14);
    // The lowest 20 of the head glow, the side that meets the anvil.
    d.box(16, 300, 240, 320, lit(orange, 0.1), 4).detail();
}

// It stands on its head: its rock above, its battlements below. Nobody in it has noticed.
void hanging_castle(Drawing& d, const Moment&) {
    constexpr Color stone = mix(steel, slate, 0.32), rock = mix(cocoa, slate, 0.55);
    d.place = d.place.at({-960, -288});
    d.outline = 3;
    d.inner_outline = 2;
    // One outline, clockwise: along the top, down the right side, back along the battlements, and
    // closed on the left.
    std::vector<Point> wall{{960, 470}, {2624, 470}, {2624, 768}};
    // Twelve merlons, from x 2432 down to 1024, each 64 wide with gaps of 64. They are added from
    // right to left, and each from its right corner to its left, because the outline is going that
    // way. In the other order it would cross itself. They reach down from 768 to 800.
    for (double x = 2432; x >= 1024; x -= 128) {
        const std::vector<Point> merlon{{x + 64, 768}, {x + 64, 800}, {x, 800}, {x, 768}};
        wall.insert(wall.end(), merlon.begin(), merlon.end());
    }
    wall.push_back({960, 768});
    const Shape& front = footing(d, wall, stone, 1).depth(14);
    // Of 208 places only those with a high enough scatter get a brick, 56 by 28 in a grid of 64 by
    // 36. Odd rows are shifted by half a brick, so their last one, from 2592 to 2648, passes the
    // wall's end at 2624 and has to be tied to the front.
    for (int row = 0; row < 8; ++row)
        for (int column = 0; column < 26; ++column)
            if (scatter(row * 26 + column) > 0.62)
                d.box(960 + column * 64.0 + row % 2 * 32, 484 + row * 36.0,
                      1016 + column * 64.0 + row % 2 * 32, 512 + row * 36.0, shaded(stone, 0.12), 3)
                    .detail()
                    .on(front);
    // Three on either side of x 1795, the middle of the gate, 210 apart. Their pointed arches are
    // at the bottom, as is the gate's.
    for (const double x : {1120.0, 1330.0, 1540.0, 2050.0, 2260.0, 2470.0}) {
        d.part();
        const Shape& window =
            footing(d, {{x - 34, 560}, {x + 34, 560}, {x + 34, 660}, {x, 704}, {x - 34, 660}},
                    lit(honey, 0.25), 4)
                .flat();
        d.line_to({x, 560}, {x, 704}, 3, slate).detail().on(window);
        d.line_to({x - 34, 612}, {x + 34, 612}, 3, slate).detail().on(window);
    }
    d.part();
    const Shape& gate =
        d.blob({{1690, 470}, {1690, 640}, {1795, 720}, {1900, 640}, {1900, 470}}, old_wood).depth(10);
    for (double x = 1710; x < 1900; x += 36)
        d.line_to({x, 470}, {x, 720}, 3, shaded(old_wood, 0.4)).detail().on(gate);
    d.part();
    // Drawn after the wall so that its ragged underside, between 476 and 508, hides the wall's
    // straight top at 470. The edge from 384 to 288 and back is the one to run on.
    const Shape& hill = footing(d,
                                {{960, 384},
                                 {1536, 384},
                                 {1632, 288},
                                 {1824, 288},
                                 {1824, 384},
                                 {2016, 384},
                                 {2016, 288},
                                 {2144, 288},
                                 {2240, 384},
                                 {2624, 384},
                                 {2624, 480},
                                 {2440, 506},
                                 {2180, 478},
                                 {1960, 500},
                                 {1640, 476},
                                 {1400, 508},
                                 {1160, 480},
                                 {960, 500}},
                                rock, 5)
                            .depth(16);
    for (int stone_at = 0; stone_at < 18; ++stone_at)
        d.ellipse({1000 + stone_at * 91.0, 425 + scatter(stone_at) * 40}, 20, 11, lit(rock, 0.16))
            .detail()
            .on(hill);
    for (double x = 980; x < 2610; x += 37)  // its grass hangs down
        d.polygon({{x, 480}, {x + 22, 480}, {x + 11, 520 + scatter(static_cast<int>(x)) * 14}},
                  mix(moss, slate, 0.3), 1)
            .detail();
}

// He hasn't shaved since he sat down. His beard is the stairs on which players slide home.
void kings_beard(Drawing& d, const Moment& m) {
    constexpr Color beard = mix(cream, steel, 0.4);
    d.place = d.place.at({-2016, -256});
    d.outline = 2.4;
    d.inner_outline = 1.8;
    d.blob({{3330, 400}, {3392, 380}, {3454, 400}, {3480, 500}, {3304, 500}}, faded_red).depth(14);
    d.part();
    // The outline goes down the front, round the tip and back up the underside. From {3136, 608}
    // to {2080, 1664} it falls at exactly 45 degrees, and this is the slide.
    std::vector<Point> hair{{3356, 350}, {3296, 440}, {3262, 512}, {3168, 608}, {3136, 608}, {2080, 1664}};
    for (const Point at : {Point{2040, 1716}, Point{2062, 1770}, Point{2100, 1744}, Point{2096, 1716}})
        hair.push_back(at);
    // Climbs back parallel to the slide, which is at 1584 where x is 2160. Each lock adds a notch
    // 62 below that and a tip 30 further right: lock 0 gives {2160, 1646} and {2190, 1688}, lock 1
    // the same 62 further right and higher.
    for (int lock = 0; lock < 16; ++lock)  // ragged below
        for (const double deep : {62.0, 104.0})
            hair.push_back({2160.0 + lock * 62 + (deep > 80 ? 30 : 0), 1584.0 - lock * 62 + deep});
    for (const Point at : {Point{3240, 660}, Point{3350, 560}, Point{3430, 480}, Point{3434, 350}})
        hair.push_back(at);
    const Shape& all = footing(d, hair, beard, 5).depth(18);
    // Three strands, 24 apart, follow the slide in steps of 44 by 44. Odd points lie 9 lower and
    // even ones 5 higher, which makes the ripple. The widths are counted from the strand, so they
    // still fit if the number of waves changes.
    for (const double deep : {20.0, 44.0, 68.0}) {
        std::vector<Point> strand{{3380 + deep / 3, 380}, {3300 + deep, 500}};
        for (int wave = 0; wave <= 24; ++wave)
            strand.push_back({3140.0 - wave * 44, 612.0 + wave * 44 + deep + (wave % 2 ? 9 : -5)});
        d.stroke(curve(strand), std::vector<double>(strand.size(), 2.4), shaded(beard, 0.22))
            .detail()
            .on(all);
    }
    d.part();
    footing(d, {{2098, 1690}, {2040, 1640}, {2034, 1706}}, faded_red, 5).depth(5);  // somebody has tied a bow
    footing(d, {{2098, 1690}, {2156, 1688}, {2140, 1744}}, faded_red, 5).depth(5);
    d.circle({2098, 1692}, 13, faded_red);
    d.part();
    const bool awake = m.frame == 1;
    // The face covers the top of the beard, and moustache and open mouth come after the face. His
    // pupils are set left and down, along the beard.
    d.circle({3392, 332}, 46, mix(skin, steel, 0.2)).depth(8);
    footing(d, {{3346, 306}, {3340, 262}, {3368, 280}, {3392, 258}, {3416, 280}, {3444, 262}, {3438, 306}},
            honey, 3)
        .depth(5);
    for (const double x : {3374.0, 3410.0}) {
        if (awake) {
            d.circle({x, 326}, 12, cream).flat();
            d.circle({x - 4, 328}, 5, ink).detail();
        } else {
            d.line_to({x - 10, 328}, {x + 10, 328}, 2.4, ink).detail();
        }
    }
    d.blob({{3352, 356}, {3392, 342}, {3432, 356}, {3412, 366}, {3392, 358}, {3372, 366}}, beard).depth(3);
    if (awake) d.ellipse({3392, 378}, 13, 17, brick).flat();
}

// What one rolls up and down in a wine cellar. Its wire is every floor of it, down to the point in the cork.
void corkscrew(Drawing& d, const Moment&) {
    constexpr Color wire = mix(steel, slate, 0.28);
    d.place = d.place.scaled(0.5);
    d.outline = 1.6;
    // Each turn is a closed outline, the upper edge from left to right and then the lower one
    // back. In the first four the metal is 64 thick where level. On the slopes the lower corners
    // are moved 28 sideways, which keeps it at about 65. Straight down, it would thin to 45.
    const std::vector<std::vector<Point>> turns{{{256, 576},
                                                 {1024, 576},
                                                 {1152, 448},
                                                 {1344, 448},
                                                 {1344, 512},
                                                 {1180, 512},
                                                 {1052, 640},
                                                 {256, 640}},
                                                {{1728, 448},
                                                 {1952, 448},
                                                 {2112, 288},
                                                 {2688, 288},
                                                 {2688, 352},
                                                 {2140, 352},
                                                 {1980, 512},
                                                 {1728, 512}},
                                                {{32, 672},
                                                 {256, 896},
                                                 {928, 896},
                                                 {1056, 1024},
                                                 {1088, 1024},
                                                 {1088, 1088},
                                                 {1028, 1088},
                                                 {900, 960},
                                                 {228, 960},
                                                 {32, 764}},
                                                {{1344, 1024},
                                                 {1760, 1024},
                                                 {1888, 1152},
                                                 {2464, 1152},
                                                 {2464, 1216},
                                                 {1860, 1216},
                                                 {1732, 1088},
                                                 {1344, 1088}},
                                                {{1664, 1600},
                                                 {1792, 1472},
                                                 {2432, 1472},
                                                 {2656, 1248},
                                                 {2656, 1344},
                                                 {2464, 1540},
                                                 {1824, 1540},
                                                 {1690, 1676},
                                                 {1300, 1790},
                                                 {1600, 1664}}};
    for (const std::vector<Point>& turn : turns) {
        d.part();
        const Shape& metal = footing(d, turn, wire, 4).depth(18);
        // The slanting stripes run from 200 to 1800, past the top and bottom of all the turns, and
        // are the same for each turn, so the shine lines up from one to the next. Only the tie to
        // the metal keeps them off the gaps.
        for (double x = 80; x < 2688; x += 210)  // it shines
            d.polygon({{x, 200}, {x + 46, 200}, {x - 500, 1800}, {x - 546, 1800}}, lit(wire, 0.22))
                .detail()
                .on(metal);
    }
}

void corkscrew_handle(Drawing& d, const Moment&) {
    d.outline = 2;
    // The shaft comes first, so that the grip covers its upper end. The two bands lie 280 to
    // either side of its middle at x 400.
    d.box(370, 70, 430, 416, mix(steel, slate, 0.45), 6).depth(14);
    d.part();
    d.blob({{10, 60},
            {90, 14},
            {250, 30},
            {400, 8},
            {550, 30},
            {710, 14},
            {790, 60},
            {710, 108},
            {550, 96},
            {400, 120},
            {250, 96},
            {90, 108}},
           mix(old_wood, slate, 0.3))
        .depth(16);
    for (const double x : {120.0, 680.0})
        d.stroke(curve({{x, 20}, {x + 12, 60}, {x, 102}}), {6, 6, 6}, mix(old_gold, slate, 0.3)).flat();
}

// What players leap along in the thunderstorm: the low one, the high one and the flat one, each asleep and
// awake
void thundercloud(Drawing& d, const Moment& m) {
    // Frames come in pairs, asleep and then awake: 0 and 1 are 224 thick, 2 and 3 are 320, 4 and 5
    // are 192. A frame above 5 would read past the array.
    constexpr double thick[] = {224, 320, 192};
    const double low = thick[m.frame / 2];
    const bool awake = m.frame % 2 == 1;
    constexpr Color vapour = mix(steel, slate, 0.5);
    d.outline = 2.4;
    // The bolts start 4 above the cloud's lower edge and are drawn before it, so that they seem to
    // come out from behind.
    if (awake)
        for (const double x : {110.0, 300.0})
            footing(d,
                    {{x, low - 10},
                     {x - 26, low + 26},
                     {x + 2, low + 24},
                     {x - 20, low + 58},
                     {x + 42, low + 26},
                     {x + 14, low + 28},
                     {x + 40, low - 10}},
                    lemon, 1)
                .flat();
    d.part();
    for (const double x : {60.0, 150.0, 245.0, 350.0})
        d.ellipse({x, low - 16}, 56, 34, shaded(vapour, 0.2)).flat();
    // Only the lower edge depends on the thickness. The top that players land on is the same for
    // all three, level up to 320 and then falling at 45 degrees.
    const Shape& cloud =
        footing(d, {{2, 2}, {320, 2}, {414, 98}, {414, low - 6}, {2, low - 6}}, vapour, 12).depth(14);
    for (const Point at : {Point{54, 44}, Point{128, 30}, Point{290, 40}, Point{352, 92}})
        d.ellipse(at, 44, 22, lit(vapour, 0.14)).detail().on(cloud);
    // Half the thickness keeps the face in the middle: 116, 164 or 100.
    const double eyes = low / 2 + 4;
    for (const double x : {150.0, 260.0}) {
        if (awake) {
            const Shape& eye = d.circle({x, eyes}, 27, lemon).flat();
            d.circle({x, eyes + 6}, 10, ink).detail().on(eye);
            // Lowers the lid by 9 on the side towards the other eye and raises it by as much on
            // the outer side, for a frown.
            const double tilt = x < 200 ? 9 : -9;
            d.polygon({{x - 34, eyes - 34},
                       {x + 34, eyes - 34},
                       {x + 34, eyes - 8 + tilt},
                       {x - 34, eyes - 8 - tilt}},
                      vapour, 1)
                .detail()
                .on(eye);
        } else {
            d.stroke(curve({{x - 26, eyes}, {x, eyes + 13}, {x + 26, eyes}}), {3, 4, 3}, ink).detail();
        }
    }
    d.ellipse({205, eyes + 44}, awake ? 22 : 9, awake ? 6 : 11, ink).detail();
}

// The drawings are local to this file, so a new one needs its line here to be tied to a name.
const Table<Motif> sleepers{{"spr_thundercloud", thundercloud},        {"spr_corkscrew", corkscrew},
                            {"spr_corkscrewhandle", corkscrew_handle}, {"spr_kingsbeard", kings_beard},
                            {"spr_giantknight", giant_knight},         {"spr_giantchest", giant_chest},
                            {"spr_giantanvil", giant_anvil},           {"spr_gianthammer", giant_hammer},
                            {"spr_hangingcastle", hanging_castle}};

}  // namespace

}  // namespace art
