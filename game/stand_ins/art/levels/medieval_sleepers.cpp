// Who sleeps in the castle and is as large as a room. Players run over them, so their outlines follow the
// ground; with the escape they have woken up.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color faded_red = mix(rose, steel, 0.35), old_gold = mix(honey, steel, 0.3);
constexpr Color old_wood = mix(cocoa, steel, 0.25), armour = mix(steel, slate, 0.42);
constexpr Color blanket = mix(teal, slate, 0.5), gullet = mix(rose, slate, 0.42);

// Four corners joined in one stroke: along the top, slanting down to the left, along the bottom.
// The width follows the size, so a 90 letter gets a line of about 13 and a 60 letter one of about
// 8.6.
void letter_z(Drawing& d, Point at, double size) {
    d.stroke({at, at + Point{size, 0}, at + Point{0, size}, at + Point{size, size}}, {size / 7}, cream)
        .flat();
}

// The tip points down. Everything is a multiple of size: at 56 the slice is 112 wide and about 106
// high, and its three toppings have a radius of about 9.5.
void slice_of_pizza(Drawing& d, Point top, double size, const Shape& on) {
    d.polygon({top + Point{-size, 0}, top + Point{size, 0}, top + Point{0, size * 1.9}}, old_gold, 8)
        .detail()
        .on(on);
    for (const Point at : {Point{-0.3, 0.5}, Point{0.35, 0.45}, Point{0, 1.1}})
        d.circle(top + at * size, size * 0.17, faded_red).detail().on(on);
}

// The helmet in which somebody's sword is stuck
void sleepers_head(Drawing& d, bool awake) {
    d.part();
    d.polygon({{760, 578}, {1040, 446}, {1120, 520}, {1060, 900}, {760, 900}}, mix(cream, slate, 0.45), 10)
        .depth(26);  // his pillow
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
    for (const double x : {1190.0, 1390.0}) {
        // Open eyes have their pupils 18 to the right of the middle, so he looks along his own
        // body. Closed ones are arcs that sag by 26 in the middle.
        if (awake) {
            d.circle({x, 660}, 52, lemon).detail().on(slot);
            d.circle({x + 18, 656}, 19, ink).detail().on(slot);
        } else {
            d.stroke(curve({{x - 52, 650}, {x, 676}, {x + 52, 650}}), {8, 9, 8}, mix(cream, steel, 0.4))
                .detail()
                .on(slot);
        }
    }
    // The bound is inclusive: 1160 plus five steps of 52 is exactly 1420, which makes six slits.
    // They grow from 60 to 110 long when he wakes.
    for (double x = 1160; x <= 1420; x += 52)  // he breathes through these
        d.line_to({x, 790}, {x, awake ? 900.0 : 850.0}, 11, ink).detail().on(helmet);
    // The two letters of his snoring belong to the sleeping picture alone.
    if (awake) return;
    letter_z(d, {1640, 760}, 90);
    letter_z(d, {1770, 700}, 60);
}

// In bed, in full armour. From his pillow down to his toes it is 120 steps.
void giant_knight(Drawing& d, const Moment& m) {
    // The figures below are written at twice the drawn size and begin near x = 768, y = 416, which
    // is what the offset takes away. Changing either value moves the cover, the limbs and the head
    // together, away from the ground they follow.
    d.place = d.place.scaled(0.5).at({-768, -416});
    d.outline = 1.6;
    d.inner_outline = 1.2;
    d.part();
    const Shape& cover =
        d.polygon({{1500, 448},  {1536, 448},  {2016, 928},  {2176, 928},  {2304, 864},  {2720, 864},
                   {2848, 928},  {2880, 928},  {2880, 1024}, {3264, 1024}, {3264, 928},  {3712, 928},
                   {3904, 736},  {4096, 736},  {4096, 1010}, {3900, 1120}, {3300, 1200}, {2600, 1230},
                   {1700, 1180}, {1300, 1100}, {1300, 800}},
                  blanket, 6)
            .depth(40);
    // Eight slices, from x = 1760 to 3860. The seed is x itself, so a slice's height on the
    // blanket depends on its place and not on the moment.
    for (double x = 1760; x < 4000; x += 300)
        slice_of_pizza(d, {x, 1000 + scatter(static_cast<int>(x)) * 50}, 56, cover);
    for (const double x : {2010.0, 3330.0, 3620.0})  // folds
        d.stroke(curve({{x, 940}, {x + 50, 1040}, {x + 20, 1180}}), {5, 9, 4}, shaded(blanket, 0.2))
            .detail()
            .on(cover);
    // His hands lie on his belly.
    d.part();
    d.stroke(curve({{1700, 860}, {1900, 1040}, {2240, 1010}}), {62, 58, 44}, armour).depth(20);
    // The distance from y = 1000 shortens the outer fingers: they end at 2370, 2388, 2374 and
    // 2356, so the second is the longest.
    for (const double y : {960.0, 996.0, 1032.0, 1068.0})
        d.line_to({2260, y}, {2390 - std::abs(y - 1000) / 2, y + 4}, 17, lit(armour, 0.1)).depth(5);
    // The knee has worn through.
    d.part();
    // This has to come after the cover, or the blanket would hide the knee.
    d.blob({{3890, 760}, {3930, 738}, {4070, 738}, {4094, 770}, {4080, 900}, {3960, 920}}, armour).depth(16);
    d.circle({4000, 820}, 34, lit(armour, 0.15)).depth(7);
    // One foot sticks out.
    d.part();
    d.polygon({{4080, 930},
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
    // The head comes last because the helmet reaches to x = 1600 while the cover already begins at
    // 1300.
    sleepers_head(d, m.frame == 1);
}

// The treasure room's own treasure. Its lid is what players run over, and its front what they run up.
void giant_chest(Drawing& d, const Moment& m) {
    const bool awake = m.frame == 1;
    // The chest's left edge is at 2112, so the shift brings it to 0. The outline keeps the larger
    // numbers, and both have to change together.
    d.place = d.place.at({-2112, -384});
    d.outline = 3;
    d.inner_outline = 2;
    const Shape& box =
        d.polygon({{2112, 640}, {3296, 640}, {3296, 1568}, {2112, 1568}}, old_wood, 4).depth(24);
    // Six seams, at 860 to 1450. The next would be at 1568, which is the bottom edge, and the
    // strict comparison leaves it out.
    for (double y = 860; y < 1568; y += 118)
        d.line_to({2112, y}, {3296, y}, 3, shaded(old_wood, 0.35)).detail().on(box);
    for (const double x : {2180.0, 3228.0}) {
        d.box(x - 38, 640, x + 38, 1568, old_gold).detail().on(box);
        for (double y = 880; y < 1560; y += 110) d.circle({x, y}, 12, shaded(old_gold, 0.3)).detail().on(box);
    }
    d.part();
    // The mouth is 32 high when shut and 236 when open. Its top edge at 744 lies under the lid,
    // which is drawn later and reaches down to 746.
    const Shape& mouth = d.box(2112, 744, 3296, awake ? 980 : 776, awake ? gullet : ink, 6).flat();
    if (awake) {
        // The products with % are whole numbers, worked out before the 2130.0 is added. Coin 6
        // gives 1182 % 1150 = 32 and lies at x = 2162. As 197 and 1150 share no factor, no two of
        // the 60 coins get the same x. The tilt takes five values from -25 to 15, and every third
        // coin is lighter.
        for (int coin = 0; coin < 60; ++coin)  // its last meals
            d.ellipse({2130.0 + coin * 197 % 1150, 930.0 + scatter(coin) * 50}, 26, 13,
                      coin % 3 ? old_gold : lit(old_gold, 0.3), coin * 40 % 50 - 25)
                .detail()
                .on(mouth);
        // The lower teeth are shifted by 41, half of the step of 82, so their tips point into the
        // gaps of the upper row. Between the tips at 834 and 906 a gap of 72 stays open.
        for (double x = 2124; x < 3270; x += 82) {
            d.polygon({{x, 742}, {x + 66, 742}, {x + 33, 834}}, cream, 3).flat();
            d.polygon({{x + 41, 984}, {x + 107, 984}, {x + 74, 906}}, cream, 3).flat().on(mouth);
        }
        d.part();
        // The tongue starts inside the mouth and ends at 1290, well below the mouth's edge at 980,
        // so it hangs over the front. The thin second stroke is its groove.
        d.stroke(curve({{2660, 900}, {2700, 1010}, {2650, 1160}, {2700, 1290}}), {88, 92, 84, 62}, rose)
            .depth(22);
        d.stroke(curve({{2664, 930}, {2700, 1020}, {2656, 1150}, {2692, 1250}}), {5, 6, 5, 3},
                 shaded(rose, 0.25))
            .detail();
    } else {
        // Lock and drool exist only while it sleeps. The lock starts at 720, so the lid drawn
        // afterwards covers its top 26 units.
        d.part();
        d.box(2600, 720, 2808, 960, old_gold, 26).depth(16);  // its lock
        d.circle({2704, 820}, 30, ink).detail();
        d.polygon({{2690, 830}, {2718, 830}, {2734, 910}, {2674, 910}}, ink, 3).detail();
        d.part();
        d.blob({{2470, 776}, {2490, 776}, {2500, 850}, {2480, 876}, {2462, 850}}, lit(sky, 0.3)).flat();
    }
    d.part();
    const Shape& lid = d.polygon({{2112, 640},
                                  {2176, 640},
                                  {2304, 512},
                                  {2496, 416},
                                  {2944, 416},
                                  {3136, 512},
                                  {3264, 640},
                                  {3296, 640},
                                  {3296, 746},
                                  {2112, 746}},
                                 lit(old_wood, 0.1), 4)
                           .depth(18);
    d.box(2112, 706, 3296, 746, old_gold).detail().on(lid);
    for (const double x : {2440.0, 2968.0}) {
        d.part();
        const Shape& eye = d.circle({x, 590}, 76, awake ? lemon : shaded(old_wood, 0.1)).depth(8);
        if (awake) {
            d.circle({x - 26, 602}, 28, ink).detail().on(eye);
            // The brow's lower edge slants towards the middle of the chest: the left eye has 530
            // outside and 570 inside, the right one the mirror image. The 2700 merely tells the
            // two eyes apart.
            d.polygon({{x - 90, 510},
                       {x + 90, 510},
                       {x + 90, x < 2700 ? 570.0 : 530},
                       {x - 90, x < 2700 ? 530.0 : 570}},
                      old_wood, 2)
                .detail()
                .on(eye);
            // An open eye is finished here. What follows draws the closed lid and its lashes.
            continue;
        }
        d.stroke(curve({{x - 74, 596}, {x, 632}, {x + 74, 596}}), {5, 7, 5}, ink).detail();
        // The factor 1.2 spreads the lashes: the outer ones start 40 from the middle and end 48
        // from it.
        for (const double lash : {-40.0, 0.0, 40.0})
            d.line_to({x + lash, 620}, {x + lash * 1.2, 648}, 4, ink).detail();
    }
}

const Table<Motif> sleepers{{"spr_giantknight", giant_knight}, {"spr_giantchest", giant_chest}};

}  // namespace

}  // namespace art
