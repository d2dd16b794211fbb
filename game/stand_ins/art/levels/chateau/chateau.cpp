/*
 * Each motif is painted from back to front in fixed coordinates, made for the size that stands
 * beside its name in the table. What moves takes its motion from the Moment: the wave sways, the
 * beat lifts the bubbles, and the frame number decides when eyes shut and when the gatehouse
 * chews. Two helpers are shared, one for wandering eyes and one for the hero's head, and the king
 * uses both. Nothing is remembered from one drawing to the next, so a frame depends on its Moment
 * alone.
 */
#include "game/stand_ins/art/motif.h"

// A castle at Halloween, in which everything looks back
namespace art {

namespace {

constexpr Color stone = rgb(74, 62, 112), gilt = rgb(196, 148, 74), glow = rgb(170, 236, 110),
                velvet = rgb(122, 38, 78), wood = rgb(92, 58, 72), glass = rgb(120, 176, 200),
                double_skin = rgb(132, 96, 176);

// Eyes that wander to and fro, and shut once in a while
void stare(Drawing& d, const Moment& m, Point at, double size, Color white, double apart = 1.5) {
    // Only the last frame of several shuts the eyes. A picture with a single frame would otherwise
    // have them shut for good.
    const bool blinks = m.frames > 1 && m.frame == m.frames - 1;
    for (const double side : {-1.0, 1.0}) {
        const Point eye = at + Point{side * size * apart, 0};
        if (blinks) {
            d.line_to(eye - Point{size, 0}, eye + Point{size, 0}, size * 0.18, ink).detail();
            continue;
        }
        const Shape& ball = d.ellipse(eye, size, size * 0.85, white).flat();
        // At a wave of 1 the pupil's outer edge comes to 0.5 + 0.38 = 0.88 of the eye's half
        // width, so it stays inside the white.
        d.ellipse(eye + Point{m.wave() * size * 0.5, size * 0.1}, size * 0.38, size * 0.5, ink)
            .detail()
            .on(ball);
    }
}

// The hero's head, as others see it
void double_head(Drawing& d, Point at, double size, Color face, Color hair) {
    // The curls come before the face, which covers their inner halves and leaves a rim of hair.
    // Every offset and radius is multiplied by size, so the head keeps its shape at 0.95 in the
    // mirror and at 3.1 for the king.
    for (const Point curl : {Point{-24, -8}, {-18, -26}, {0, -34}, {19, -26}, {25, -8}, {-25, 10}, {25, 10}})
        d.circle(at + curl * size, 13 * size, hair);
    d.part();
    d.ellipse(at + Point{0, 4} * size, 20 * size, 22 * size, face);
    d.stroke({at + Point{-21, -9} * size, at + Point{21, -9} * size}, {4.5 * size}, gilt).flat();
}

// Who runs into it comes out of it.
void mirror(Drawing& d, const Moment& m) {
    d.outline = 2.6;
    d.blob({{14, 318}, {6, 200}, {8, 60}, {64, 6}, {120, 60}, {122, 200}, {114, 318}}, gilt).depth(8);
    d.part();
    const Shape& pane =
        d.blob({{28, 304}, {22, 200}, {24, 70}, {64, 32}, {104, 70}, {106, 200}, {100, 304}}, glass)
            .fade(shaded(glass, 0.55))
            .flat();
    // Only the elbow and the hand take the lift; the shoulder stays at (78, 206), so the arm does
    // not come off. A wave of 1 brings the hand from 156 up to 142.
    const double lift = m.wave() * 14;  // it waves, whatever its owner does
    d.stroke(curve({{78, 206}, {98, 190 - lift}, {96, 156 - lift}}), {7, 6, 6}, double_skin).flat().on(pane);
    d.blob({{44, 300}, {42, 210}, {64, 196}, {86, 210}, {84, 300}}, grape).flat().on(pane);
    double_head(d, {64, 172}, 0.95, double_skin, brick);
    d.circle({56, 176}, 5, glow).detail();
    d.circle({73, 176}, 5, glow).detail();
    d.stroke(curve({{52, 188}, {64, 194}, {78, 186}}), {1.8}, ink).detail();
    // The gleams come after the double, so that it seems to be behind the glass. The second one
    // leans out to x = 112 at the top, beyond the pane's 106, which is why they are tied to the
    // pane.
    for (const double x : {30.0, 46.0})
        d.polygon({{x, 300}, {x + 9, 300}, {x + 66, 60}, {x + 57, 60}}, cream)
            .detail()
            .on(pane)
            .see_through(0.16);
    d.part();
    d.circle({64, 16}, 13, honey);
    d.circle({59, 15}, 2.6, ink).detail();
    d.circle({69, 15}, 2.6, ink).detail();
}

void portrait(Drawing& d, const Moment& m) {
    d.box(2, 2, 94, 126, gilt, 6).depth(7);
    d.part();
    const Shape& canvas = d.box(12, 12, 84, 116, shaded(velvet, 0.35), 2).flat();
    d.blob({{16, 118}, {26, 88}, {48, 82}, {70, 88}, {80, 118}}, velvet).flat().on(canvas);
    d.ellipse({48, 58}, 21, 27, rgb(190, 178, 196)).flat().on(canvas);
    d.polygon({{28, 36}, {28, 18}, {38, 28}, {48, 14}, {58, 28}, {68, 18}, {68, 36}}, honey, 1)
        .flat()
        .on(canvas);
    stare(d, m, {48, 54}, 7, cream);
    d.line_to({38, 74}, {58, 74}, 1.8, ink).detail();
}

void window(Drawing& d, const Moment& m) {
    d.blob({{4, 188}, {4, 60}, {48, 4}, {92, 60}, {92, 188}}, stone).depth(6);
    d.part();
    const Shape& night_sky =
        d.blob({{16, 178}, {16, 64}, {48, 22}, {80, 64}, {80, 178}}, sea).fade(grape).flat();
    d.circle({62, 62}, 11, lemon).detail().on(night_sky);
    stare(d, m, {48, 122}, 10, glow);
    // The bars are drawn after the eyes, so whatever looks in is outside. The eyes reach from 23
    // to 43 and from 53 to 73, which leaves the upright bar at 48 between them.
    d.line_to({48, 20}, {48, 180}, 2.4, shaded(stone)).detail();
    d.line_to({14, 96}, {82, 96}, 2.4, shaded(stone)).detail();
}

void chandelier(Drawing& d, const Moment& m) {
    d.line_to({64, 0}, {64, 84}, 2.5, gilt).flat();
    d.stroke(curve({{10, 74}, {26, 104}, {64, 88}, {102, 104}, {118, 74}}), {4}, gilt);
    for (const double x : {10.0, 64.0, 118.0}) {
        d.part();
        d.box(x - 5, 52, x + 5, 78, cream, 2);
        // Each flame hands its own x / 90 to the wave, about 0.11, 0.71 and 1.31, so that the
        // three do not sway in step.
        d.ellipse({x + m.wave(1, x / 90) * 1.4, 42}, 5, 10, glow).flat();
    }
}

void dinner(Drawing& d, const Moment&) {
    // The legs begin at 60, under the cloth that is drawn next, so their upper ends do not show.
    for (const double x : {30.0, 322.0}) d.line_to({x, 60}, {x, 124}, 7, wood);
    d.part();
    d.polygon({{2, 46},
               {350, 46},
               {342, 92},
               {318, 76},
               {290, 94},
               {258, 76},
               {224, 92},
               {190, 76},
               {150, 94},
               {112, 76},
               {76, 92},
               {44, 76},
               {12, 92}},
              cream, 3)
        .depth(6);
    d.part();
    d.ellipse({176, 42}, 62, 9, steel);
    d.blob({{128, 40}, {136, 14}, {176, 4}, {214, 16}, {224, 40}}, rust)
        .depth(7);  // it still wears its boots
    for (const double x : {204.0, 222.0}) {
        d.line_to({x, 22}, {x + 14, 6}, 5, tan);
        d.box(x + 8, -2, x + 26, 9, brick, 3);
    }
    for (const double x : {50.0, 300.0}) {
        d.part();
        d.box(x - 5, 14, x + 5, 46, cream, 2);
        d.ellipse({x, 6}, 4.5, 9, glow).flat();
    }
}

// Behind the scenes of the second castle

void stage_moon(Drawing& d, const Moment&) {
    // The rope runs on to 190, behind the moon, whose top is at 174. The clip, drawn last, spans
    // 168 to 184 and so covers the place where they meet.
    d.line_to({80, 0}, {80, 190}, 2, tan).detail();
    d.circle({80, 12}, 11, steel);
    d.part();
    d.circle({80, 244}, 70, lemon).depth(16);
    for (const Point at : {Point{52, 214}, {108, 276}, {60, 280}}) d.circle(at, 10, honey).detail();
    d.line_to({62, 236}, {76, 236}, 2.4, ink).detail();
    d.line_to({96, 236}, {110, 236}, 2.4, ink).detail();
    d.stroke(curve({{74, 262}, {86, 268}, {98, 262}}), {2.4}, ink).detail();
    d.box(70, 168, 90, 184, wood, 2).detail();
}

void stage_cloud(Drawing& d, const Moment&) {
    d.line_to({96, 60}, {96, 158}, 5, wood);
    d.line_to({62, 156}, {130, 156}, 5, wood);
    d.part();
    d.blob({{8, 78}, {20, 44}, {54, 40}, {78, 10}, {120, 16}, {138, 40}, {178, 46}, {186, 78}, {96, 90}},
           smoke)
        .depth(8);
    d.line_to({40, 60}, {66, 70}, 2, slate).detail();  // a crack: it is a board
}

void sandbags(Drawing& d, const Moment&) {
    for (const Point bag : {Point{24, 96}, {68, 132}}) {
        // The rope ends 4 below the top of the bag, and the bag is drawn over it, so no gap opens
        // between them.
        d.line_to({bag.x, 0}, {bag.x, bag.y - 24}, 2, tan).detail();
        d.part();
        d.blob({{bag.x, bag.y - 28},
                {bag.x + 20, bag.y},
                {bag.x + 14, bag.y + 22},
                {bag.x - 14, bag.y + 22},
                {bag.x - 20, bag.y}},
               cocoa)
            .depth(6);
        d.line_to(bag - Point{8, 18}, bag + Point{8, -18}, 2.4, cream).detail();
    }
}

void spotlight(Drawing& d, const Moment&) {
    for (const double x : {30.0, 98.0}) d.line_to({64, 84}, {x, 156}, 4, slate);
    d.part();
    d.polygon({{20, 20}, {92, 34}, {92, 86}, {20, 100}}, slate, 6).depth(7);
    d.ellipse({20, 60}, 11, 40, lemon).flat();
}

// It sweeps by itself, and has done so for a hundred years.
void broom(Drawing& d, const Moment& m) {
    // The top of the stick goes one way and its foot 0.4 times as far the other way, so it tilts
    // about a point near y = 79. A lean of 9 puts the top at 39 and the foot at 51.6.
    const double lean = m.wave() * 9;
    d.line_to({48 - lean, 8}, {48 + lean * 0.4, 108}, 5, tan);
    for (const double side : {-1.0, 1.0}) {
        // The elbows get the lean with opposite signs, one up while the other goes down. The hands
        // stay at 92, where the buckets hang, so the buckets need no motion of their own.
        d.stroke(curve({{48, 62}, {48 + side * 26, 66 + lean * side}, {48 + side * 34, 92}}), {3.4}, tan);
        d.part();
        d.polygon({{48 + side * 34 - 11, 92},
                   {48 + side * 34 + 11, 92},
                   {48 + side * 34 + 8, 116},
                   {48 + side * 34 - 8, 116}},
                  slate, 2);
    }
    d.part();
    d.blob({{40, 102}, {56, 102}, {72, 154}, {24, 154}}, honey).depth(7);
    stare(d, m, {48, 36}, 6, cream, 1.2);
}

void cauldron(Drawing& d, const Moment& m) {
    for (const double x : {52.0, 172.0}) d.line_to({x, 160}, {x, 188}, 8, slate);
    d.part();
    d.blob({{14, 74}, {210, 74}, {216, 130}, {176, 178}, {48, 178}, {8, 130}}, shaded(slate, 0.35)).depth(18);
    d.part();
    d.ellipse({112, 74}, 104, 20, slate);
    const Shape& brew = d.ellipse({112, 73}, 90, 14, glow).flat();
    for (int i = 0; i < 4; ++i) {
        // The part after the point is how far a bubble has climbed, and 0.27 between neighbours
        // spreads them out: at beat 0 they stand at 0, 0.27, 0.54 and 0.81 of the way. A whole
        // beat more gives the same picture, so the loop closes without a jump.
        const double rise = std::fmod(m.beat + i * 0.27, 1.0);
        d.circle({48.0 + i * 42, 70 - rise * 58}, 5 + i % 2 * 4, mint).see_through(1 - rise * 0.8);
    }
    (void)brew;
    stare(d, m, {112, 124}, 15, lemon, 1.8);
    d.polygon({{66, 146},
               {158, 146},
               {146, 160},
               {134, 149},
               {122, 162},
               {110, 149},
               {98, 162},
               {86, 149},
               {76, 160}},
              cream, 1)
        .detail();
}

void throne(Drawing& d, const Moment&) {
    d.blob({{30, 350}, {22, 110}, {60, 60}, {128, 8}, {196, 60}, {234, 110}, {226, 350}}, gilt).depth(14);
    d.part();
    d.blob({{62, 250}, {58, 120}, {128, 56}, {198, 120}, {194, 250}}, velvet).depth(8);
    for (const Point knob : {Point{96, 130}, {160, 130}, {128, 176}, {96, 214}, {160, 214}})
        d.circle(knob, 5, honey).flat();
    d.part();
    d.box(40, 238, 216, 284, velvet, 12).depth(8);
    // These eyes are plain dots and not the shared stare, so the arms of the throne neither look
    // about nor blink.
    for (const double x : {24.0, 232.0}) {
        d.part();
        d.line_to({x, 216}, {x, 346}, 12, gilt);
        d.circle({x, 208}, 20, gilt);
        d.circle({x - 6, 206}, 4, glow).detail();
        d.circle({x + 7, 206}, 4, glow).detail();
    }
}

void gargoyle(Drawing& d, const Moment& m) {
    d.box(30, 112, 98, 158, stone, 3).depth(6);
    d.part();
    d.blob({{8, 40}, {42, 60}, {34, 102}, {12, 84}}, shaded(stone, 0.2));
    d.blob({{120, 40}, {86, 60}, {94, 102}, {116, 84}}, shaded(stone, 0.2));
    // From here each part covers the joint of the one before: the body the roots of the wings, and
    // the head, which reaches down to 66, the top of the body at 52.
    d.part();
    d.blob({{40, 114}, {36, 70}, {64, 52}, {92, 70}, {88, 114}}, stone).depth(8);
    d.part();
    d.polygon({{38, 46}, {30, 14}, {50, 26}, {78, 26}, {98, 14}, {90, 46}, {64, 66}}, lit(stone, 0.15), 5)
        .depth(6);
    stare(d, m, {64, 38}, 6, glow);
}

void grave(Drawing& d, const Moment&) {
    d.blob({{14, 94}, {14, 34}, {48, 6}, {82, 34}, {82, 94}}, stone).depth(8);
    d.line_to({32, 40}, {64, 40}, 2.6, shaded(stone, 0.6)).detail();
    d.line_to({48, 28}, {48, 66}, 2.6, shaded(stone, 0.6)).detail();
    d.blob({{2, 94}, {24, 84}, {70, 86}, {94, 94}}, moss).flat();
}

// The gatehouse. All its windows have eyes, and in the escape it chews.
void face(Drawing& d, const Moment& m) {
    // Frame 1 alone opens the mouth; every other frame, and so a still picture, shows the teeth
    // closed.
    const bool chews = m.frame == 1;
    d.outline = 2.4;
    const Shape& front = d.box(0, 32, 704, 480, stone, 2).flat();
    // Odd rows are shifted by half a stone, 32. Eleven stones of 64 fill the width of 704, and the
    // twelfth is there for the shifted rows, where it starts at 675. The choice of darker stones
    // hangs on row and column only, so the wall does not flicker between frames.
    for (int row = 0; row < 12; ++row)
        for (int column = 0; column < 12; ++column)
            if (scatter(row * 12 + column, 3) > 0.6)
                d.box(column * 64.0 - row % 2 * 32 + 3, 36.0 + row * 38, column * 64.0 - row % 2 * 32 + 58,
                      68.0 + row * 38, shaded(stone, 0.2), 3)
                    .detail()
                    .on(front);
    for (int i = 0; i < 8; ++i) {
        // The last four windows move 12 further to the right, which widens the gap in the middle
        // from 86 to 98.
        const Point at{50.0 + i * 86 + (i > 3 ? 12 : 0), 62.0 + i % 2 * 18};
        d.part();
        const Shape& pane = d.box(at.x - 15, at.y - 17, at.x + 15, at.y + 17, ink, 12).flat();
        for (const double side : {-6.0, 6.0}) d.circle({at.x + side, at.y}, 3.6, glow).detail().on(pane);
    }
    for (const double x : {170.0, 534.0}) {
        d.part();
        const Shape& eye = d.circle({x, 176}, 58, glow).fade(lemon).flat();
        d.ellipse({x + (chews ? 22 : -26), 182}, 13, 30, ink).detail().on(eye);
        // A lid in the colour of the wall, laid over eye and pupil. Its lower edge falls from 130
        // on the outside to 164 towards the middle, and the test against 352, half the width,
        // mirrors it for the other eye. That makes the frown.
        d.polygon({{x - 66, 100},
                   {x + 66, 100},
                   {x + 66, x < 352 ? 164.0 : 130.0},
                   {x - 66, x < 352 ? 130.0 : 164.0}},
                  stone)
            .detail()
            .on(eye);
    }
    d.part();
    d.polygon({{334, 196}, {370, 196}, {388, 262}, {316, 262}}, lit(stone, 0.12), 10).depth(8);
    d.part();
    // The mouth is wider than the sprite, from -10 to 720, and goes below its lower edge, so that
    // only its upper edge can be seen.
    const Shape& mouth = d.box(-10, 288, 720, 500, rgb(54, 18, 44)).flat();
    if (!chews) {
        // Twelve pairs of teeth, the last from 642 to 696. The upper ones end at 398 and the lower
        // ones begin at 404, which leaves a thin dark line between the rows.
        for (double x = 4; x < 700; x += 58) {
            d.polygon({{x, 284}, {x + 54, 284}, {x + 50, 384}, {x + 27, 398}, {x + 4, 384}}, cream, 4)
                .on(mouth);
            d.polygon({{x, 484}, {x + 54, 484}, {x + 50, 404}, {x + 27, 416}, {x + 4, 404}}, lit(tan, 0.6), 4)
                .on(mouth);
        }
        return;
    }
    // With the mouth open only short points remain, down to 330, and the lower row is left out.
    for (double x = 4; x < 700; x += 58)
        d.polygon({{x, 284}, {x + 50, 284}, {x + 25, 330}}, cream, 2).on(mouth);
}

// His Majesty looks like somebody you know.
void king(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(4, 4, 508, 444, gilt, 16).depth(18);
    d.part();
    const Shape& canvas = d.box(44, 44, 468, 404, shaded(velvet, 0.25), 4).fade(shaded(velvet, 0.7)).flat();
    d.blob({{90, 410}, {130, 318}, {256, 290}, {382, 318}, {422, 410}}, velvet).on(canvas);
    d.blob({{150, 330}, {256, 300}, {362, 330}, {330, 356}, {256, 344}, {182, 356}}, cream).on(canvas);
    // The head has to come before the crown and the eyes, since it paints hair and face over
    // whatever is there. At 3.1 the face is 62 to either side, and the eyes reach 27.3 + 21 =
    // 48.3, so they fit in.
    double_head(d, {256, 218}, 3.1, skin, red);
    d.part();
    d.polygon({{166, 116}, {160, 56}, {204, 90}, {256, 46}, {308, 90}, {352, 56}, {346, 116}}, honey, 3)
        .depth(8);
    stare(d, m, {256, 226}, 21, cream, 1.3);
    d.stroke(curve({{216, 266}, {256, 284}, {300, 262}}), {4.5}, ink).detail();
}

// The numbers are width and height. The functions above never ask the Moment for its size, so a
// new size here needs new coordinates there.
const Table<Motif> pictures{
    {"chateau_mirror", mirror, 128, 320},
    {"chateau_portrait", portrait, 96, 128},
    {"chateau_window", window, 96, 192},
    {"chateau_chandelier", chandelier, 128, 128},
    {"chateau_dinner", dinner, 352, 128},
    {"chateau_stagemoon", stage_moon, 160, 320},
    {"chateau_stagecloud", stage_cloud, 192, 160},
    {"chateau_sandbags", sandbags, 96, 160},
    {"chateau_spotlight", spotlight, 128, 160},
    {"chateau_broom", broom, 96, 160},
    {"chateau_cauldron", cauldron, 224, 192},
    {"chateau_throne", throne, 256, 352},
    {"chateau_gargoyle", gargoyle, 128, 160},
    {"chateau_grave", grave, 96, 96},
    {"chateau_face", face, 704, 480},
    {"chateau_king", king, 512, 448},
};

}  // namespace

}  // namespace art
