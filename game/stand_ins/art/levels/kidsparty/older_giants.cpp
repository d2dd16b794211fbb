// What is run over in the older house. Whoever lived there was large, and the outline of each thing is that
// of the ground in its room.

#include <algorithm>
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The roof of the cuckoo's house, as it is run on
void gable(Drawing& d, const Moment&) {
    // The upper edge falls and rises at 45 degrees between flat stretches: y is 448 - x down to
    // the ridge at 32, then x - 480. The loop below repeats those two formulas, so a moved corner
    // here has to be moved there too.
    const Shape& roof = d.polygon({{0, 384},
                                   {64, 384},
                                   {416, 32},
                                   {512, 32},
                                   {736, 256},
                                   {800, 256},
                                   {800, 352},
                                   {736, 352},
                                   {512, 128},
                                   {416, 128},
                                   {96, 448},
                                   {64, 416},
                                   {0, 416}},
                                  brick)
                            .depth(10);
    for (int i = 0; i < 13; ++i) {
        // Follows the upper edge of the roof, so that each row of shingles starts just below it.
        // At i = 3, x is 228 and y is 220; at i = 7, x is 452 and y is the ridge's 32; at i = 12,
        // x is 732 and y is 252.
        const double x = 60 + i * 56.0, y = x < 416 ? 448 - x : x < 512 ? 32 : x - 480;
        d.line_to({x, y + 6}, {x, y + 90}, 3, night).detail().on(roof);
        d.circle({x + 28, y + 62}, 12, cream).detail().on(roof);
    }
}

void clockcase(Drawing& d, const Moment&) {
    // Its slopes run 16 below those of gable, 464 - x against 448 - x on the left, in a frame of
    // the same 800 by 480. Keep the two in step when either outline changes.
    const Shape& wood = d.polygon({{64, 400}, {416, 48}, {512, 48}, {736, 272}, {736, 480}, {64, 480}},
                                  mix(cocoa, orchid, 0.35))
                            .flat();
    // The planks start at 40, above the highest point of the case at 48, and run straight to the
    // bottom, so they cross the slanted outline and depend on on(wood).
    for (int i = 0; i < 12; ++i)
        d.line_to({90 + i * 56.0, 40}, {90 + i * 56.0, 480}, 3, bark).detail().on(wood);
    d.circle({440, 268}, 104, bark).flat();
    d.circle({440, 268}, 90, mix(cream, orchid, 0.2)).detail();
    // Twelve marks, 30 apart, make the full 360. They lie between 68 and 82 from the middle,
    // within the dial's radius of 90.
    for (int hour = 0; hour < 12; ++hour)
        d.line_to(Point{440, 268} + towards(hour * 30) * 68, Point{440, 268} + towards(hour * 30) * 82, 6,
                  bark)
            .detail();
    // The hands end at fixed points and the Moment goes unused, so the clock stands still. The
    // upright one is 62 long; the other is shorter, about 46, and thicker.
    d.line_to({440, 268}, {440, 206}, 7, ink).detail();
    d.line_to({440, 268}, {480, 290}, 9, ink).detail();
}

// One joint of the arm on which the cuckoo shoots out: its upper bar is run on, the lower one lies behind.
void joint(Drawing& d, Point at) {
    // Both shapes are placed relative to at, which lets arm and lattice share the joint. The slot
    // reaches about 9 from the middle and so stays on the disc of 15.
    d.circle(at, 15, honey).depth(3);
    d.line_to(at + Point{-8, -5}, at + Point{8, 5}, 3, bark).detail();
}

void arm(Drawing& d, const Moment&) {
    // The lower edge is the upper one moved down by 96, which keeps the bar equally deep at each
    // bend: 0 and 96 at x = 128, 128 and 224 at x = 320.
    d.polygon({{0, 128},
               {128, 0},
               {192, 0},
               {320, 128},
               {416, 128},
               {416, 224},
               {320, 224},
               {192, 96},
               {128, 96},
               {0, 224}},
              tan)
        .depth(12);
    // The first joint lies at the middle of the flat top, halfway between x 128 and 192 and
    // between y 0 and 96. The others sit near the two ends.
    for (const Point& at : {Point{160, 48}, Point{24, 152}, Point{368, 176}}) joint(d, at);
}

void lattice(Drawing& d, const Moment&) {
    // Bends the opposite way from arm, down to 224 in the middle, within the same 416 by 224. It
    // is flat where arm has a depth, which sets it back.
    d.polygon({{0, 0},
               {0, 96},
               {128, 224},
               {192, 224},
               {320, 96},
               {416, 96},
               {416, 0},
               {304, 0},
               {176, 136},
               {144, 136}},
              mix(cocoa, orchid, 0.4))
        .flat();
    joint(d, {160, 184});
}

// It has been three o'clock since the party.
void cuckoo(Drawing& d, const Moment& m) {
    // Moves only the tips of the crest. The roots at y = 110 are fixed, and as the head is drawn
    // later and begins at 96, it covers them.
    const double ruffled = 8 * m.wave();
    for (int i = 0; i < 3; ++i)
        d.stroke(
            curve({{610 + i * 24.0, 110}, {590 + i * 26.0, 62}, {560 + i * 30.0 + ruffled, 26 - i * 6.0}}),
            {16, 12, 5}, rose);
    d.part();
    d.polygon({{790, 226}, {930, 300}, {946, 344}, {880, 352}, {740, 300}}, rust, 6).depth(8);
    // The slope from (770, 98) to (896, 224) lies on y = x - 672, the same line as the front of
    // the head from (768, 96) to (806, 134). Head and beak thus make one unbroken slope, and
    // moving one alone would put a step in it.
    d.polygon({{770, 98}, {896, 224}, {1056, 224}, {1056, 280}, {1048, 288}, {770, 288}}, orange).depth(10);
    d.part();
    // Drawn after the crest and both halves of the beak, so that it covers their inner ends; the
    // beak begins at 770, well inside the head's edge at 806.
    const Shape& feathers = d.polygon({{0, 352},
                                       {64, 288},
                                       {384, 288},
                                       {576, 96},
                                       {768, 96},
                                       {806, 134},
                                       {806, 250},
                                       {704, 416},
                                       {128, 416},
                                       {0, 416}},
                                      teal)
                                .depth(16);
    // The belly reaches from 560 to 820 across and down to 510, past the front and the lower edge
    // of the body at 416. It needs on(feathers) to belong to the body.
    d.ellipse({690, 400}, 130, 110, lemon).detail().on(feathers);
    d.ellipse({700, 180}, 44, 50, cream).depth(3);
    d.circle({716, 186}, 20, ink).detail();
    d.circle({722, 178}, 6, cream).detail();
    d.part();
    const Shape& wing =
        d.blob({{130, 330}, {300, 300}, {470, 320}, {520, 370}, {400, 408}, {220, 404}}, shaded(teal, 0.2))
            .depth(6);
    // Five quills, 60 apart, each leaning 30 to the left as it goes down, from x = 190 at the
    // first to 430 at the last.
    for (int i = 0; i < 5; ++i)
        d.line_to({190 + i * 60.0, 326}, {160 + i * 60.0, 400}, 4, shaded(teal, 0.4)).detail().on(wing);
}

// Kitchen scales, on which a sack of flour outweighs a cake

void flour(Drawing& d, const Moment&) {
    // The top is flat from 192 to 450 and both sides slope down to the full width of 640 at the
    // bottom, y = 256.
    const Shape& sack = footing(d, {{0, 256}, {192, 64}, {450, 64}, {640, 256}}, cream, 4).depth(16);
    for (int i = 0; i < 3; ++i)
        d.line_to({0, 196 + i * 16.0}, {640, 196 + i * 16.0}, 5, sky).detail().on(sack);
    d.stroke(curve({{320, 178}, {324, 130}, {316, 84}}), {5}, honey).detail();
    // Sets four pairs of grains along the stalk, at heights 92, 110, 128 and 146. Side mirrors
    // both place and tilt: -1 gives x = 305 tilted by 35, and 1 gives x = 335 tilted by -35.
    for (int i = 0; i < 4; ++i)
        for (const double side : {-1.0, 1.0})
            d.ellipse({320 + side * 15, 92 + i * 18.0}, 13, 6, honey, side * -35).detail();
}

void beam(Drawing& d, const Moment&) {
    // The bar climbs 1 for each 2 across and is 96 deep, measured straight down. Its upper edge is
    // y = 672 - x / 2, which the marks below rely on.
    const Shape& bar = d.polygon({{0, 672}, {1344, 0}, {1344, 96}, {0, 768}}, steel).depth(14);
    for (int i = 0; i < 14; ++i) {
        const double x = 48 + i * 96.0, y = 672 - x / 2;
        // Even marks are 40 long and odd ones 24, as on a ruler. The first starts at (48, 652), 4
        // below the edge of the bar, and the last at (1296, 28).
        d.line_to({x, y + 4}, {x, y + (i % 2 ? 28 : 44)}, 4, bark).detail().on(bar);
    }
    // The pivot is the middle of the bar in both directions: half of 1344 across, and halfway
    // between the edges at 336 and 432 there.
    d.circle({672, 384}, 30, honey).depth(5);
    d.circle({672, 384}, 10, bark).detail();
}

void scalepost(Drawing& d, const Moment&) {
    // The foot of the post goes down to 640, while the base starts at 620 and is drawn later, so
    // the base hides where they meet.
    d.polygon({{196, 180}, {252, 180}, {300, 640}, {148, 640}}, mix(steel, leaf, 0.3), 4).depth(6);
    d.box(60, 620, 388, 704, mix(slate, leaf, 0.3), 16).depth(6);
    d.circle({224, 430}, 128, mix(honey, leaf, 0.25)).depth(6);
    d.circle({224, 430}, 108, mix(cream, leaf, 0.15)).detail();
    for (int hour = 0; hour < 12; ++hour)
        d.line_to(Point{224, 430} + towards(hour * 30) * 84, Point{224, 430} + towards(hour * 30) * 98, 6,
                  bark)
            .detail();
    // The needle is 80 long and stops just short of the marks, which begin at 84. Its angle is a
    // constant, so it never swings.
    d.line_to({224, 430}, Point{224, 430} + towards(200) * 80, 9, red).detail();
}

// Above the pan stands what it weighs.
void chains(Drawing& d, const Moment&) {
    // The three chains hang from one point, (10, 30), and spread to the bottom of the picture.
    // They are drawn first, which puts them behind the cake.
    for (const double x : {70.0, 288.0, 560.0}) d.line_to({10, 30}, {x, 480}, 5, slate);
    d.part();
    d.box(190, 380, 450, 480, mix(tan, leaf, 0.15), 8).depth(8);
    d.box(190, 424, 450, 436, brick).detail();
    // The icing is 4 wider than the cake on either side, and its wavy lower edge hangs over the
    // top of the cake at 380.
    d.blob({{186, 376}, {454, 376}, {450, 404}, {400, 396}, {360, 414}, {300, 394}, {250, 412}, {200, 398}},
           cream)
        .depth(4);
    // A berry of 13 at y = 368 reaches down to 381, past the top of the icing at 376. As it is
    // drawn later, it seems to sit in the icing.
    for (int i = 0; i < 5; ++i) d.circle({216 + i * 52.0, 368}, 13, red).depth(3);
}

void pan(Drawing& d, const Moment&) {
    // The top is level over the full 576, while the lower corners are cut off, about 10 across and
    // 8 up.
    d.polygon({{0, 0}, {576, 0}, {576, 56}, {566, 64}, {10, 64}, {0, 56}}, honey, 3).depth(8);
    d.line_to({10, 6}, {566, 6}, 6, cream).detail();
}

// A gramophone that still plays; nobody has put on a record since the party.

void gramophone(Drawing& d, const Moment& m) {
    const Shape& wood = footing(d, {{0, 128}, {128, 0}, {1216, 0}, {1344, 128}}, rust, 3).depth(14);
    // Panels 170 wide follow each other at 214, leaving gaps of 44. The knob is at the middle of
    // its panel: 255 lies between 170 and 340, and 79 between 46 and 112.
    for (int i = 0; i < 5; ++i) {
        d.box(170 + i * 214.0, 46, 340 + i * 214.0, 112, cocoa, 8).detail().on(wood);
        d.circle({255 + i * 214.0, 79}, 16, honey).detail().on(wood);
    }
    d.part();
    d.box(250, 0, 1030, 26, ink, 8).depth(3);
    for (int i = 0; i < 6; ++i) {
        // Six dashes spaced at 128 fill the 768 after which fmod starts again, so the gaps stay
        // even. A whole beat moves each dash to the place of the next, and the picture repeats
        // without a jump. At beat 0 they start at 262, 390 and so on to 902; at beat 0.5 they
        // start 64 further on.
        const double x = 262 + std::fmod(m.beat * 128 + i * 128, 768);
        // Cuts a dash off at 1024, inside the band that ends at 1030. One that starts at 990 is
        // drawn 34 wide instead of 50.
        d.box(x, 8, std::min(x + 50, 1024.0), 12, slate).detail();
    }
    // Drawn after the dashes, so that they pass beneath it.
    d.box(600, 4, 680, 22, red, 4).detail();
}

void horn(Drawing& d, const Moment&) {
    // The upper edge has two slopes that meet at x = 320: first y = 448 - x / 2, then the steeper
    // 608 - x up to (576, 32).
    const Shape& brass = d.polygon({{0, 416},
                                    {64, 416},
                                    {320, 288},
                                    {576, 32},
                                    {672, 32},
                                    {704, 64},
                                    {692, 108},
                                    {590, 112},
                                    {340, 362},
                                    {140, 464},
                                    {0, 450}},
                                   honey)
                             .depth(14);
    // The bands start 4 below the upper edge and so need the same bend at 320. At x = 150 the
    // start is 377, and at x = 380 it is 232. Both formulas give 292 at 320 itself, so there is no
    // jump.
    for (const double x : {150.0, 260.0, 380.0, 480.0})
        d.line_to({x, x < 320 ? 452 - x / 2 : 612 - x}, {x + 26, x < 320 ? 524 - x / 2 : 684 - x}, 5, rust)
            .detail()
            .on(brass);
}

// What it looks like from within; it opens to the right.
void hornmouth(Drawing& d, const Moment&) {
    d.polygon({{0, 440}, {330, 300}, {600, 60}, {700, 40}, {700, 600}, {420, 600}, {0, 510}},
              mix(brick, rose, 0.4))
        .flat();
    // The ribs spread from one point deep inside, (60, 474), to five heights at the mouth, from 90
    // to 586, which gives the look of depth.
    for (int i = 0; i < 5; ++i)
        d.line_to({60, 474}, {700, 90 + i * 124.0}, 6, mix(brick, rose, 0.65)).detail();
    d.ellipse({704, 322}, 62, 290, mix(honey, rose, 0.4)).depth(8);
    // The dark opening is smaller than the rim and lies 6 further right, so the rim shows 26 wide
    // on the left and only 14 on the right.
    d.ellipse({710, 322}, 42, 262, mix(brick, rose, 0.2)).detail();
}

// A ship in a bottle, which has sprung a leak

void glass(Drawing& d, const Moment&) {
    // The upper edge goes through the same four points as that of bottle, in the same 2656 by 544.
    // This one is the filled pane and bottle the wall around it, so change both together.
    d.polygon({{0, 352}, {512, 352}, {864, 0}, {2656, 0}, {2656, 544}, {0, 544}}, ice).flat();
    // Leaning gleams, 340 apart, which are wide and narrow by turns: 30 for even i, 14 for odd.
    for (int i = 0; i < 5; ++i)
        d.line_to({1000 + i * 340.0, 90}, {860 + i * 340.0, 480}, i % 2 ? 14 : 30, cream).detail();
}

void bottle(Drawing& d, const Moment&) {
    // One outline that goes along the outside to the right and comes back along the inside,
    // leaving the belly of the bottle open. The points between x = 2656 and 2592 jump from 400 to
    // 440 to 408 to 432 and make the broken lower end of the wall.
    const Shape& rim = d.polygon({{0, 352},
                                  {512, 352},
                                  {864, 0},
                                  {2656, 0},
                                  {2656, 400},
                                  {2636, 440},
                                  {2620, 408},
                                  {2604, 432},
                                  {2592, 400},
                                  {2592, 64},
                                  {890, 64},
                                  {530, 424},
                                  {500, 390},
                                  {0, 386}},
                                 mix(ice, teal, 0.35))
                           .depth(8);
    d.box(0, 352, 40, 392, teal).detail().on(rim);
    d.line_to({60, 362}, {512, 362}, 6, cream).detail();
    d.line_to({524, 356}, {872, 10}, 6, cream).detail();
    // Six gleams of 220 with gaps of 70 between them; the last ends at 2570, before the end of the
    // wall.
    for (int i = 0; i < 6; ++i) d.line_to({900 + i * 290.0, 14}, {1120 + i * 290.0, 14}, 6, cream).detail();
}

void cork(Drawing& d, const Moment&) {
    const Shape& bark_of_oak = footing(d, {{0, 96}, {96, 0}, {256, 0}, {256, 96}}, tan, 3).depth(10);
    // With scatter between 0 and 1, the specks lie from 40 to 240 across and from 20 to 86 down.
    // That can fall outside the slanted left corner, hence on(bark_of_oak).
    for (int i = 0; i < 12; ++i)
        d.ellipse({40 + 200 * scatter(i), 20 + 66 * scatter(i, 5)}, 8, 4, rust).detail().on(bark_of_oak);
}

void hull(Drawing& d, const Moment&) {
    // The deck steps up by 64 at the cabin between x = 288 and 480, then slopes up at the bow
    // before it runs down to the bottom at 45 degrees.
    const Shape& wood = d.polygon({{0, 256},
                                   {128, 128},
                                   {288, 128},
                                   {288, 64},
                                   {480, 64},
                                   {480, 128},
                                   {640, 128},
                                   {704, 64},
                                   {768, 64},
                                   {960, 256}},
                                  rust)
                            .depth(14);
    for (int i = 0; i < 3; ++i)
        d.line_to({0, 160 + i * 32.0}, {960, 160 + i * 32.0}, 4, cocoa).detail().on(wood);
    for (int i = 0; i < 5; ++i) {
        d.circle({230 + i * 120.0, 190}, 22, honey).depth(3);
        d.circle({230 + i * 120.0, 190}, 14, night).detail();
    }
    // The plate is centred on the raised cabin, whose middle is x = 384.
    d.box(340, 82, 428, 118, honey, 4).detail();
}

void sails(Drawing& d, const Moment& m) {
    // Added to the bellies of the sails and to the tip of the pennant, so that all of them move
    // together.
    const double filled = 10 * m.wave();
    for (const double x : {230.0, 600.0}) d.box(x - 8, 10, x + 8, 380, cocoa, 3);
    d.part();
    for (const double x : {230.0, 600.0})
        for (int i = 0; i < 2; ++i) {
            // The lower sail hangs 120 below the upper one and is 26 wider on each side. For the
            // left mast the upper one goes from 134 to 326 at its top edge, the lower from 108 to
            // 352.
            const double y = 50 + i * 120.0, wide = 96 + i * 26.0;
            // Both side points are pushed right by the same 26 + filled, so the cloth keeps its
            // width and only bulges. Its corners stay where they are.
            const Shape& cloth = d.blob({{x - wide, y},
                                         {x + wide, y},
                                         {x + wide + 26 + filled, y + 50},
                                         {x + wide, y + 104},
                                         {x - wide, y + 104},
                                         {x - wide + 26 + filled, y + 50}},
                                        cream)
                                     .depth(6);
            // The stripe is 400 wide, more than either sail, and so relies on on(cloth) instead of
            // following the curved sides.
            d.box(x - 200, y + 36, x + 200, y + 62, red).detail().on(cloth);
        }
    // The two points at x = 600 lie on the right mast and hold still; only the tip moves.
    d.polygon({{600, 8}, {690 + filled, 22}, {600, 40}}, ink, 2);
}

// A chandelier that one can run over; its candles have burned since the party.

void chandelier(Drawing& d, const Moment&) {
    for (int i = 0; i < 13; ++i) {  // crystals
        // The middle crystal, i = 6, hangs lowest, at 330, and each step outward raises it by 12,
        // up to 258 at both ends.
        const double x = 60 + i * 123.0, y = 330 - std::abs(i - 6) * 12.0;
        d.line_to({x, y - 90}, {x, y}, 2, cream);
        d.blob({{x, y}, {x + 12, y + 24}, {x, y + 44}, {x - 12, y + 24}}, i % 2 ? ice : rose).depth(3);
    }
    d.part();
    // The first 14 points go along the top from left to right and the rest come back underneath.
    // The outline is its own mirror image about x = 800, so a point moved at x needs its partner
    // at 1600 - x moved as well.
    const Shape& brass =
        footing(d, {{0, 160},    {96, 160},   {192, 256},  {384, 256},  {480, 160},  {576, 160},  {704, 32},
                    {896, 32},   {1024, 160}, {1120, 160}, {1216, 256}, {1408, 256}, {1504, 160}, {1600, 160},
                    {1600, 224}, {1530, 232}, {1420, 336}, {1204, 336}, {1100, 236}, {1000, 236}, {880, 116},
                    {720, 116},  {600, 236},  {500, 236},  {396, 336},  {180, 336},  {70, 232},   {0, 224}},
                honey, 3)
            .depth(14);
    // The ornaments sit in the middle of the flat stretches of the top edge: 288 lies between 192
    // and 384, and 1312 is its mirror.
    for (const double x : {288.0, 1312.0}) d.circle({x, 296}, 20, rose).detail().on(brass);
    d.circle({800, 74}, 24, rose).detail().on(brass);
    for (const double x : {48.0, 528.0, 1072.0, 1552.0}) d.circle({x, 196}, 14, cream).detail().on(brass);
}

void candles(Drawing& d, const Moment& m) {
    for (int i = 0; i < 10; ++i) {
        // Five candles count inward from the left and five from the right, mirrored about 800: i =
        // 1 gives 158 and i = 6 gives 1442.
        const double x = i < 5 ? 30 + i * 128.0 : 1570 - (i - 5) * 128.0;
        // The feet follow the dips of the chandelier, which this frame holds 64 lower: 224 stands
        // for its edge at 160, and 320 for the one at 256. The remaining value, 300, is for the
        // candles on the slopes between them.
        const double foot = i % 5 == 0 || i % 5 == 4 ? 224 : i % 5 == 2 ? 320 : 300;
        d.box(x - 12, foot - 120, x + 12, foot, cream, 3).depth(4);
        // Only the outer flame sways, while the bright core below stays over the candle. The i *
        // 0.3 gives each candle of a side, and each side, its own offset, so they do not all move
        // as one.
        d.ellipse({x + 2 * m.wave(2, i * 0.3), foot - 140}, 11, 22, honey);
        d.ellipse({x, foot - 134}, 5, 10, cream).detail();
    }
}

// One leans on the next, as long as the last one stands.
void pips(Drawing& d, const Shape& on, Point middle, Point along, int count) {
    // Centres the row on middle: one pip gets the offset 0, two get -22 and 22, three get -44, 0
    // and 44. The 2.0 matters, since whole-number division would put two pips at 0 and 44. The
    // spacing of 44 is scaled by the length of along.
    for (int i = 0; i < count; ++i)
        d.circle(middle + along * ((i - (count - 1) / 2.0) * 44), 12, ink).detail().on(on);
}

void dominoes(Drawing& d, const Moment&) {
    constexpr double floor = 672;
    // A dark ground behind the leaning tiles, drawn first so that it shows only in the gaps
    // between them.
    d.polygon({{600, floor}, {1420, 130}, {1440, 130}, {1440, floor}}, shaded(night, 0.2)).flat();
    const Shape& last = d.box(1440, 0, 1568, floor, cream, 8).depth(12);
    d.line_to({1450, 320}, {1558, 320}, 6, ink).detail().on(last);
    for (const double y : {90.0, 160.0, 230.0, 420.0, 520.0}) pips(d, last, {1504, y}, {1, 0}, 2);
    for (int i = 5; i >= 0; --i) {  // the left ones lie above the right ones
        // Each tile to the right is set 224 further on and is 64 taller: the first has its top at
        // 416, the last at 96. With i = 5, x + 64 is 1440, which is exactly the left side of the
        // standing tile.
        const double x = 256 + i * 224.0, y = floor - 256 - i * 64.0;
        // The sides lean at 45 degrees, so a corner's height above the floor is also how far its
        // foot lies to the left. For i = 0 that is 256 - 256 = 0 on the left and 320 - 160 = 160
        // on the right. The corner at (x + 64, y + 96) then touches the next tile's left side: for
        // i = 4, (1216, 256) lies on the edge coming down from (1376, 96).
        const double left = x - (floor - y), right = x + 64 - (floor - y - 96);
        const Shape& tile =
            footing(d, {{left, floor}, {x, y}, {x + 64, y}, {x + 64, y + 96}, {right, floor}}, cream, 3)
                .depth(12);
        pips(d, tile, {x - 6, y + 70}, {0.7, -0.7}, 1);
        // The pips lie across the leaning tile, and their number alternates: one for even i, two
        // for odd.
        pips(d, tile, {x - 76, y + 140}, {0.6, 0.6}, 1 + i % 2);
        d.line_to({x - 170, y + 176}, {x - 100, y + 246}, 5, ink).detail().on(tile);
    }
}

void fallen(Drawing& d, const Moment&) {
    const Shape& tile = d.box(0, 0, 448, 64, cream, 6).depth(8);
    d.line_to({224, 4}, {224, 60}, 5, ink).detail().on(tile);
    // The rows are centred on the two halves, at 112 and 336 on either side of the line at 224.
    pips(d, tile, {112, 32}, {1, 0}, 3);
    pips(d, tile, {336, 32}, {1, 0}, 2);
}

// The telescope in the attic

void telescope(Drawing& d, const Moment&) {
    // The lens comes first, so that the tube ending at 1344 covers most of it and only a sliver up
    // to 1376 shows.
    d.ellipse({1350, 104}, 26, 84, ice).depth(6);
    d.part();
    d.polygon({{768, 288}, {1280, 32}, {1344, 32}, {1344, 178}, {1310, 178}, {768, 449}}, honey, 3).depth(14);
    d.part();
    // Each thinner tube is drawn over the end of the wider one: this one runs to 790, past 768
    // where the wide one starts, and the next runs to 404, past 384. All the top edges have the
    // same slope of 1 in 2, each tube 64 lower than the one before.
    d.polygon({{384, 544}, {790, 341}, {790, 502}, {384, 705}}, brick, 3).depth(12);
    d.part();
    d.polygon({{0, 768}, {64, 768}, {404, 598}, {404, 728}, {256, 802}, {0, 802}}, honey, 3).depth(10);
    d.part();
    // The rings come last, as they hide the places where two tubes overlap.
    d.box(384, 514, 446, 716, rust, 4).depth(3);
    d.box(768, 258, 830, 514, rust, 4).depth(3);
    d.box(1296, 32, 1326, 184, rust, 4).depth(3);
    d.box(0, 764, 34, 804, ink, 6);
}

void tripod(Drawing& d, const Moment&) {
    // All legs start at (210, 90), behind the hub, which is drawn later and covers their meeting
    // ends.
    for (const double foot : {20.0, 210.0, 420.0}) d.line_to({210, 90}, {foot, 540}, 16, rust);
    d.circle({210, 84}, 34, honey).depth(5);
}

// Tea for giants

void sugar(Drawing& d, const Moment&) {
    // Two cubes lie below and the third stands on the right one, which is why it is drawn last.
    // Each is 192 by 96, so together they fill the 384 by 192 picture except for its upper left
    // quarter.
    for (const Point& at : {Point{0, 96}, Point{192, 96}, Point{192, 0}}) {
        const Shape& cube = d.box(at.x, at.y, at.x + 192, at.y + 96, lit(smoke, 0.5), 6).depth(8);
        for (int i = 0; i < 7; ++i)
            d.circle(at + Point{20 + 150 * scatter(i, int(at.x)), 18 + 60 * scatter(i, 3)}, 3, smoke)
                .detail()
                .on(cube);
        d.part();
    }
}

void rose_of(Drawing& d, const Shape& on, Point at) {
    // The leaves come first so that the blossom covers their inner ends; its circles follow from
    // large to small, as a later one hides what is beneath it. Side mirrors the leaves in place
    // and tilt.
    for (const double side : {-1.0, 1.0})
        d.ellipse(at + Point{side * 44, 22}, 26, 11, leaf, side * 25).detail().on(on);
    d.circle(at, 34, rose).detail().on(on);
    d.circle(at, 22, red).detail().on(on);
    d.circle(at, 9, rose).detail().on(on);
}

void teapot(Drawing& d, const Moment&) {
    d.box(0, 256, 260, 530, ice, 30).depth(12);
    // The hole of the handle is a filled box in a fixed colour and not an opening, so whatever is
    // drawn behind the teapot does not show through it.
    d.box(60, 322, 230, 464, mix(grape, rose, 0.5), 20).flat();
    d.part();
    footing(d, {{1000, 288}, {1088, 288}, {1248, 128}, {1312, 128}, {1312, 232}, {1110, 400}, {1000, 430}},
            ice, 3)
        .depth(12);
    d.part();
    // Drawn after handle and spout, whose inner ends it covers: the handle reaches in to 260 and
    // the spout starts at 1000, while the belly spans 192 to 1024.
    const Shape& belly = d.polygon({{192, 256},
                                    {352, 96},
                                    {832, 96},
                                    {1024, 288},
                                    {1024, 534},
                                    {1014, 544},
                                    {256, 544},
                                    {192, 470}},
                                   ice)
                             .depth(18);
    d.line_to({352, 134}, {832, 134}, 8, honey).detail().on(belly);
    // The middle rose is at 608, the centre of the belly, with the others 228 to either side.
    for (const double x : {380.0, 608.0, 836.0}) rose_of(d, belly, {x, 330});
    d.part();
    d.box(480, 32, 576, 100, honey, 8).depth(6);
}

void teacup(Drawing& d, const Moment& m) {
    const Shape& china =
        d.polygon({{0, 32}, {448, 32}, {448, 180}, {436, 192}, {12, 192}, {0, 180}}, ice).depth(10);
    d.box(64, 30, 384, 62, rust).detail();
    // The glints drift sideways, each with an offset of its own from i * 0.3. They start from 110
    // to 338, inside the tea that spans 64 to 384.
    for (int i = 0; i < 4; ++i) d.ellipse({110 + i * 76.0 + 8 * m.wave(1, i * 0.3), 38}, 24, 3, tan).detail();
    rose_of(d, china, {224, 124});
    // The gilding is left out between 64 and 384, where the tea shows.
    d.line_to({0, 36}, {64, 36}, 6, honey).detail();
    d.line_to({384, 36}, {448, 36}, 6, honey).detail();
}

// The gutter of the attic is a bathtub.
void bathtub(Drawing& d, const Moment&) {
    // The feet are drawn before the tub and start at 200, while its underside is at 224, so the
    // tub hides their upper ends.
    for (const double x : {512.0, 2304.0}) {
        d.polygon({{x - 40, 200}, {x + 264, 200}, {x + 224, 290}, {x + 224, 320}, {x, 320}, {x, 290}}, honey,
                  4)
            .depth(10);
        for (int i = 0; i < 3; ++i) d.ellipse({x + 40 + i * 72.0, 306}, 34, 14, rust).depth(4);
        d.part();
    }
    // The two ends stand 128 above the floor of the tub and are 64 wide. In between, the upper
    // edge is level at 128.
    const Shape& enamel = d.polygon({{0, 0},
                                     {64, 0},
                                     {64, 128},
                                     {2752, 128},
                                     {2752, 0},
                                     {2816, 0},
                                     {2816, 214},
                                     {2806, 224},
                                     {10, 224},
                                     {0, 214}},
                                    cream)
                              .depth(16);
    d.line_to({80, 150}, {2736, 150}, 6, ice).detail().on(enamel);
}

// One flight of the stairs that lead up to their own foot
void flight(Drawing& d, const Moment&) {
    const Shape& carpet = d.polygon({{0, 0}, {320, 160}, {320, 216}, {0, 56}}, red, 2).depth(8);
    // The rods follow the slope of 1 in 2, 32 apart and beginning 16 from the side. With the last
    // at 304, another flight put on at 320 continues the same spacing.
    for (int i = 0; i < 10; ++i)
        d.line_to({16 + i * 32.0, 8 + i * 16.0}, {16 + i * 32.0, 60 + i * 16.0}, 5, honey)
            .detail()
            .on(carpet);
}

// The last cheese of the larder, and who has lived in it
void cheese(Drawing& d, const Moment&) {
    // Three slopes of 1 in 2 are parted by two notches, each 192 wide and 96 deep. Both rims of a
    // notch are level, at 480 for the first and 224 for the second.
    const Shape& wedge = d.polygon({{0, 704},
                                    {448, 480},
                                    {448, 576},
                                    {640, 576},
                                    {640, 480},
                                    {1152, 224},
                                    {1152, 320},
                                    {1344, 320},
                                    {1344, 224},
                                    {1792, 0},
                                    {2080, 0},
                                    {2080, 576},
                                    {1312, 576},
                                    {1312, 704}},
                                   lemon, 4)
                             .depth(18);
    for (int i = 0; i < 16; ++i) {
        // The cheese gets higher to the right, so the room for holes grows with x. With scatter
        // between 0 and 1, a hole at x = 500 lies between 560 and 660, and one at x = 1000 between
        // 310 and 660.
        const double x = 500 + 1500 * scatter(i), high = x / 2 - 150;
        const double y = 660 - high * scatter(i, 7), size = 18 + 40 * scatter(i, 3);
        d.ellipse({x, y}, size, size * 0.86, honey).detail().on(wedge);
        // Smaller than the hole and moved by (4, 5), so that the pale rim is widest at the upper
        // left.
        d.ellipse({x + 4, y + 5}, size * 0.8, size * 0.66, tan).detail().on(wedge);
    }
}

// What is shot over in the galleries

void spook(Drawing& d, const Moment& m) {
    const Shape& sheet = d.polygon({{0, 224}, {224, 0}, {480, 0}, {704, 224}}, lit(smoke, 0.4)).depth(14);
    // The folds draw together toward the top: their lower ends are 104 apart, their upper ends
    // only 62.
    for (int i = 0; i < 6; ++i)
        d.line_to({90 + i * 104.0, 220}, {200 + i * 62.0, 90}, 4, mix(smoke, steel, 0.4)).detail().on(sheet);
    // The eyes close to slits for the part of the beat beyond 0.8 and are wide open at 0.8 itself
    // and before.
    const double open = m.beat > 0.8 ? 4 : 26;
    for (const double x : {290.0, 410.0}) d.ellipse({x, 70}, 20, open, ink).detail();
    d.ellipse({350, 136}, 26, 32, ink).detail();
}

void clown(Drawing& d, const Moment&) {
    // The tufts are drawn first, and the face, from 150 to 874, covers the inner 10 of each.
    for (const double x : {0.0, 864.0}) {
        const Shape& hair = d.box(x, 160, x + 160, 256, red, 20).depth(10);
        for (int i = 0; i < 4; ++i) d.circle({x + 24 + i * 38.0, 208}, 20, rose).detail().on(hair);
        d.part();
    }
    const Shape& face =
        d.polygon({{150, 256}, {160, 160}, {320, 0}, {704, 0}, {864, 160}, {874, 256}}, cream).depth(16);
    // The eyes are 112 to either side of 512, the axis about which the whole face is mirrored.
    for (const double x : {400.0, 624.0}) {
        d.polygon({{x - 34, 90}, {x, 20}, {x + 34, 90}, {x, 150}}, sky).detail().on(face);
        d.circle({x, 88}, 22, ink).detail();
    }
    d.circle({512, 130}, 44, red).depth(6);
    d.stroke(curve({{340, 190}, {512, 244}, {684, 190}}), {18}, red).detail();
}

void pizza_carton(Drawing& d, const Moment&) {
    const Shape& carton = d.box(0, 0, 256, 64, tan, 3).depth(8);
    d.line_to({0, 20}, {256, 20}, 3, rust).detail().on(carton);
    d.circle({128, 42}, 13, red).detail();
    d.circle({128, 42}, 8, lemon).detail();
}

// The oven from within; its fire throws people up the chimney.
void embers(Drawing& d, const Moment& m) {
    const Shape& bricks = d.box(0, 0, 1664, 480, rust).fade(orange).flat();
    for (int row = 0; row < 10; ++row) {
        d.line_to({0, row * 48.0}, {1664, row * 48.0}, 3, brick).detail().on(bricks);
        for (int i = 0; i < 17; ++i) {
            // Evaluated from left to right as (row % 2) * 52, which shifts odd rows by half a
            // brick of 104. Row 2 starts at 0, row 3 at 52.
            const double x = i * 104.0 + row % 2 * 52;
            d.line_to({x, row * 48.0}, {x, row * 48.0 + 48}, 3, brick).detail().on(bricks);
        }
    }
    for (int i = 0; i < 26; ++i) {
        // Each flame has a fixed height of its own and flickers by 14 on top of that. Bases are 80
        // wide at a distance of 66, so neighbours overlap by 14 and leave no gap along the bottom.
        const double x = i * 66.0, high = 60 + 90 * scatter(i) + 14 * m.wave(1, scatter(i, 4));
        d.polygon({{x - 40, 480},
                   {x - 6, 480 - high * 0.6},
                   {x + 4 * m.wave(), 480 - high},
                   {x + 16, 480 - high * 0.5},
                   {x + 40, 480}},
                  i % 2 ? honey : lemon, 6)
            .flat();
    }
}

// An armchair, below which ends whatever is lost

void armchair(Drawing& d, const Moment&) {
    // The first two feet vanish beneath the seat, which reaches down to 560 and is drawn later.
    // The third stands at 1180, where the velvet ends far higher; there it is the back in
    // chairback, in the same frame, that goes down to 560.
    for (const double x : {14.0, 530.0, 1180.0})
        footing(d, {{x, 540}, {x + 60, 540}, {x + 42, 704}, {x + 16, 704}}, rust, 3).depth(6);
    d.part();
    const Shape& velvet =
        footing(d,
                {{0, 480}, {576, 480}, {992, 64}, {1248, 64}, {1248, 196}, {1060, 204}, {690, 560}, {0, 560}},
                teal, 6)
            .depth(18);
    // The buttons climb with the armrest, 56 below its edge: at x = 660 the edge is at 396 and the
    // button at 452.
    for (int i = 0; i < 6; ++i) d.circle({660 + i * 60.0, 452 - i * 60.0}, 9, honey).detail().on(velvet);
    for (int i = 0; i < 9; ++i)
        d.line_to({i * 64.0, 544}, {i * 64.0 + 32, 560}, 6, honey).detail().on(velvet);
    d.part();
    footing(d, {{1010, 60}, {1200, 60}, {1200, 130}, {1180, 146}, {1030, 146}, {1010, 130}}, cream, 4)
        .depth(4);
}

void chairback(Drawing& d, const Moment&) {
    const Color shade = mix(teal, brick, 0.4);
    // Fills the space under the armrest that the outline in armchair leaves open, down to the same
    // 560. Flat and tinted toward brick, it recedes behind the velvet.
    d.polygon({{560, 560}, {1000, 150}, {1248, 150}, {1248, 560}}, shade).flat();
    d.polygon({{40, 330}, {90, 290}, {620, 290}, {660, 330}, {620, 480}, {60, 480}}, shade, 20).depth(10);
}

void footstool(Drawing& d, const Moment&) {
    const Shape& velvet = footing(d, {{0, 128}, {128, 0}, {384, 0}, {384, 128}}, teal, 4).depth(10);
    for (int i = 0; i < 5; ++i) d.circle({104 + i * 60.0, 84}, 7, honey).detail().on(velvet);
    // Covers the lowest 20 of the velvet and comes after the buttons, which end above it at 91.
    d.box(0, 108, 384, 128, rust, 3).depth(3);
}

void sidetable(Drawing& d, const Moment&) {
    const Shape& wood = d.box(0, 0, 224, 96, rust, 3).depth(8);
    d.box(20, 26, 204, 80, cocoa, 5).detail().on(wood);
    d.circle({112, 52}, 9, honey).detail();
}

// The largest barrel of the cellar. It has run dry, and one drops in where the bung was.

void keg(Drawing& d, const Moment&) {
    // The upper side of the barrel is two separate shapes. This one ends at 768 and the right one
    // starts at 960, which leaves the opening of 192 between them.
    const Shape& left = footing(d,
                                {{0, 416},
                                 {288, 128},
                                 {544, 0},
                                 {768, 0},
                                 {768, 66},
                                 {566, 72},
                                 {330, 196},
                                 {160, 364},
                                 {160, 416}},
                                rust, 3)
                            .depth(14);
    for (const Point& at : {Point{300, 122}, Point{560, 0}})
        d.box(at.x, at.y, at.x + 34, at.y + 90, slate).detail().on(left);
    d.part();
    const Shape& right =
        footing(
            d,
            {{960, 0}, {1184, 0}, {1440, 128}, {1536, 224}, {1536, 290}, {1420, 206}, {1170, 76}, {960, 66}},
            rust, 3)
            .depth(14);
    for (const Point& at : {Point{1150, 0}, Point{1400, 100}})
        d.box(at.x, at.y, at.x + 34, at.y + 110, slate).detail().on(right);
}

void keginside(Drawing& d, const Moment&) {
    const Shape& staves =
        d.polygon({{100, 416}, {310, 160}, {560, 30}, {1180, 30}, {1430, 160}, {1536, 260}, {1536, 416}},
                  mix(cocoa, night, 0.4))
            .flat();
    for (int i = 1; i < 7; ++i)
        d.line_to({0, i * 62.0}, {1536, i * 62.0}, 4, mix(bark, night, 0.4)).detail().on(staves);
    // These hoops stand at 560 and 1150, where keg has two of its own in a frame of the same 1536
    // by 416. Move them together.
    for (const double x : {560.0, 1150.0}) d.box(x, 0, x + 34, 416, slate).detail().on(staves);
    d.box(0, 392, 1536, 416, mix(grape, night, 0.3)).detail().on(staves);
}

void bucket(Drawing& d, const Moment&) {
    const Shape& tin = d.polygon({{0, 0}, {224, 0}, {206, 96}, {18, 96}}, steel, 3).depth(10);
    // The filling shows as a band at the rim, above the sloping sides that narrow from 224 to 188.
    d.box(0, 0, 224, 14, grape).detail().on(tin);
    d.line_to({10, 50}, {214, 50}, 5, slate).detail().on(tin);
}

// Gives each picture its name, the function that draws it, and its width and height. The drawing
// functions use absolute coordinates, so a size changed here does not scale the outline. They are
// local to this file and reached through these rows, so a new one needs a row of its own; joint,
// pips and rose_of have none because other functions call them.
const Table<Motif> pictures{
    {"spr_older_keg", keg, 1536, 416},
    {"spr_older_keginside", keginside, 1536, 416},
    {"spr_older_bucket", bucket, 224, 96},

    {"spr_older_gable", gable, 800, 480},
    {"spr_older_clockcase", clockcase, 800, 480},
    {"spr_older_arm", arm, 416, 224},
    {"spr_older_lattice", lattice, 416, 224},
    {"spr_older_cuckoo", cuckoo, 1056, 416},
    {"spr_older_flour", flour, 640, 256},
    {"spr_older_beam", beam, 1344, 768},
    {"spr_older_scalepost", scalepost, 448, 704},
    {"spr_older_chains", chains, 576, 480},
    {"spr_older_pan", pan, 576, 64},
    {"spr_older_gramophone", gramophone, 1344, 128},
    {"spr_older_hornmouth", hornmouth, 800, 640},
    {"spr_older_horn", horn, 704, 512},
    {"spr_older_glass", glass, 2656, 544},
    {"spr_older_bottle", bottle, 2656, 544},
    {"spr_older_cork", cork, 256, 96},
    {"spr_older_hull", hull, 960, 256},
    {"spr_older_sails", sails, 960, 480},
    {"spr_older_chandelier", chandelier, 1600, 384},
    {"spr_older_candles", candles, 1600, 320},
    {"spr_older_dominoes", dominoes, 1568, 672},
    {"spr_older_fallen", fallen, 448, 64},
    {"spr_older_telescope", telescope, 1408, 832},
    {"spr_older_tripod", tripod, 448, 544},
    {"spr_older_sugar", sugar, 384, 192},
    {"spr_older_teapot", teapot, 1312, 544},
    {"spr_older_teacup", teacup, 448, 192},
    {"spr_older_bathtub", bathtub, 2816, 320},
    {"spr_older_flight", flight, 320, 224},
    {"spr_older_cheese", cheese, 2080, 704},
    {"spr_older_spook", spook, 704, 224},
    {"spr_older_clown", clown, 1024, 256},
    {"spr_older_pizzabox", pizza_carton, 256, 64},
    {"spr_older_embers", embers, 1664, 480},
    {"spr_older_armchair", armchair, 1248, 704},
    {"spr_older_chairback", chairback, 1248, 704},
    {"spr_older_footstool", footstool, 384, 128},
    {"spr_older_sidetable", sidetable, 224, 96},
};

}  // namespace

}  // namespace art
