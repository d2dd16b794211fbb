// What is left of a villa, dug up and roped off

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Pale and flat: it stands behind those who run past.
constexpr Color marble = mix(cream, tan, 0.3), old_marble = mix(marble, cocoa, 0.25);

// The grooves stop 8 below the top and 4 above the bottom. The x values are fixed around 48, so it
// suits a picture 96 wide, at whatever height.
void shaft(Drawing& d, double top, double bottom) {
    d.box(20, top, 76, bottom, marble, 2).depth(6);
    for (double x : {32.0, 48.0, 64.0}) d.line_to({x, top + 8}, {x, bottom - 4}, 1.6, old_marble).flat();
}

void column(Drawing& d, const Moment& m) {
    d.outline = 1;
    shaft(d, 22, m.height - 20);
    d.part();
    d.box(8, 2, 88, 14, marble, 2).depth(3);
    d.box(14, 14, 82, 24, old_marble, 2).flat();
    // Reaches 4 below the picture, so that its rounded lower corners aren't seen and it stands
    // flat on the ground.
    d.box(10, m.height - 20, 86, m.height + 4, marble, 2).depth(3);
}

void broken_column(Drawing& d, const Moment& m) {
    d.outline = 1;
    d.polygon({{20, m.height}, {20, 44}, {34, 26}, {46, 40}, {58, 14}, {76, 32}, {76, m.height}}, marble, 1)
        .depth(6);
    // The lowest notch on the break's edge is at y 44. Starting at 50 keeps the grooves inside the
    // stone.
    for (double x : {32.0, 48.0, 64.0}) d.line_to({x, 50}, {x, m.height - 24}, 1.6, old_marble).flat();
    d.part();
    d.box(10, m.height - 20, 86, m.height + 4, marble, 2).depth(3);
    d.part();
    d.ellipse({24, 44}, 14, 5, moss, -20).flat();
}

// A rope between two posts: who wants to see it has to stand behind that.
void rope(Drawing& d, const Moment& m) {
    d.part();
    d.stroke(curve({{14, m.height - 50}, {m.width / 2, m.height - 24}, {m.width - 14, m.height - 50}}), {3},
             rose);
    for (double x : {14.0, m.width - 14}) {
        d.part();
        d.line_to({x, m.height - 54}, {x, m.height}, 2.6, honey);
        d.circle({x, m.height - 56}, 5, honey);
    }
}

void bathtub(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.line_to({178, 60}, {178, 16}, 3, steel);
    d.line_to({178, 16}, {156, 20}, 3, steel);
    d.part();
    for (double x : {66.0, 160.0}) d.circle({x, 116}, 9, honey).flat();
    d.part();
    d.blob({{32, 56}, {192, 56}, {182, 104}, {150, 116}, {74, 116}, {42, 104}}, lit(ice, 0.5)).depth(10);
    d.box(24, 48, 200, 60, cream, 5).depth(3);
    rope(d, m);
}

void bed(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (double x : {26.0, m.width - 26}) d.line_to({x, 14}, {x, m.height}, 4, cocoa);
    d.part();
    // The corners follow the width, but the scallops between them are fixed. The picture has to be
    // wider than 218, or the right corner at width - 28 would fall left of the scallop at 190 and
    // the edge would cross itself.
    d.polygon({{16, 10},
               {m.width - 16, 10},
               {m.width - 28, 40},
               {190, 30},
               {150, 42},
               {110, 30},
               {70, 44},
               {28, 38}},
              shaded(rose, 0.2), 3)
        .depth(6);
    d.part();
    d.box(26, 118, m.width - 26, 164, marble, 5).depth(8);
    d.box(90, 112, m.width - 24, 160, mix(teal, marble, 0.4), 6).depth(8);
    d.part();
    d.ellipse({60, 112}, 28, 12, cream).depth(4);
    rope(d, m);
}

void sign(Drawing& d, const Moment& m) {
    d.line_to({48, 40}, {48, m.height}, 3, bark);
    d.part();
    d.box(8, 8, 88, 56, honey, 4).depth(4);
    d.line_to({20, 24}, {76, 24}, 2, bark).flat();
    d.line_to({20, 38}, {62, 38}, 2, bark).flat();
}

// No words: a hand, and a line through it
void do_not_touch(Drawing& d, const Moment& m) {
    d.line_to({48, 56}, {48, m.height}, 3, bark);
    d.part();
    d.circle({48, 34}, 30, cream).depth(4);
    d.part();
    // The outer two fingers, at x 36 and 60, end at y 22 and the inner two at 16. All start at 36,
    // inside the palm that is drawn over them next.
    for (double x : {36.0, 44.0, 52.0, 60.0})
        d.line_to({x, 36}, {x, x < 40 || x > 56 ? 22.0 : 16.0}, 3.4, bark).flat();
    d.box(33, 32, 63, 50, bark, 5).flat();
    d.part();
    d.line_to({28, 14}, {68, 54}, 3.4, red).flat();
}

// The largest rat that ever lived, as far as it has been found. It looks to the right.
void giant_rat(Drawing& d, const Moment& m) {
    const Color bone = mix(cream, tan, 0.25);
    d.outline = 1.4;
    // Two widths make it taper: 3 at the tip of the tail, 9 where it meets the body.
    d.stroke(curve({{4, 300}, {90, 380}, {200, 330}, {280, 190}}), {3, 9}, bone);
    for (double x : {300.0, 640.0}) {
        d.part();
        d.stroke(curve({{x, 200}, {x - 50, 290}, {x + 26, 340}, {x - 6, m.height - 10}}), {13, 9}, bone);
        d.ellipse({x + 16, m.height - 8}, 34, 8, bone);
    }
    for (int rib = 0; rib < 7; ++rib) {
        // The middle rib hangs lowest: rib 3 ends at 330, the first and the last at 312.
        const double x = 350 + 42 * rib, low = 330 - 6 * std::abs(rib - 3);
        d.part();
        d.stroke(curve({{x, 130}, {x + 44, 190}, {x + 34, low - 40}, {x - 8, low}}), {9, 5}, bone);
    }
    for (int joint = 0; joint < 13; ++joint) {
        d.part();
        // The spine is drawn after the ribs and hides their upper ends. 12.0 keeps the division
        // from being done in whole numbers, which would flatten the arch. The sine runs from 0 to
        // 3, a little short of half a wave: y is 150 at the tail, about 114 in the middle and
        // about 145 at x 696, where the skull takes over. 35.0 makes x a double, as the braces
        // demand.
        d.ellipse({276 + 35.0 * joint, 150 - 36 * std::sin(joint / 12.0 * 3)}, 19, 14, bone).depth(4);
    }
    d.part();
    d.blob({{700, 110},
            {760, 40},
            {850, 30},
            {930, 90},
            {1006, 130},
            {1000, 168},
            {900, 176},
            {800, 190},
            {720, 170}},
           bone)
        .depth(12);
    d.part();
    d.blob({{760, 200}, {850, 196}, {960, 190}, {930, 232}, {820, 240}}, bone).depth(6);
    d.part();
    // The teeth start at y 164, above the skull's lower edge, and come after skull and jaw, so no
    // gap shows at their roots.
    for (double x : {960.0, 982.0}) d.box(x, 164, x + 18, 222, cream, 4);
    d.part();
    d.ellipse({846, 96}, 32, 27, cocoa).flat();
    d.circle({852, 100}, 6, cream).flat();
    d.ellipse({978, 130}, 9, 6, cocoa).flat();
}

void washbasin(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.box(52, 96, 76, m.height, marble, 3).depth(5);
    d.part();
    d.blob({{12, 76}, {116, 76}, {98, 104}, {64, 112}, {30, 104}}, lit(ice, 0.5)).depth(6);
    d.part();
    d.box(30, 4, 98, 58, honey, 12).depth(3);
    d.box(37, 11, 91, 51, mix(ice, steel, 0.3), 8).flat();
    d.line_to({48, 40}, {66, 18}, 2.4, cream).flat();
}

void showerhead(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.line_to({80, 0}, {80, 60}, 6, steel);
    d.part();
    d.blob({{24, 104}, {50, 62}, {110, 62}, {136, 104}}, steel).depth(8);
    for (double x : {40.0, 60.0, 80.0, 100.0, 120.0}) {
        d.part();
        // fmod gives 0 and 20 in turn for these five x values, so the drops hang at y 130, 150,
        // 130, 150 and 130. Another spacing of x would give another pattern.
        d.ellipse({x, 130 + std::fmod(x * 7, 40)}, 4, 8, ice);
    }
}

// A seat on a heap of bombs
void goblin_throne(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.box(88, 8, 168, 170, honey, 14).depth(8);
    d.box(98, 20, 158, 140, mix(rose, cocoa, 0.3), 10).flat();
    d.part();
    d.box(76, 136, 180, 170, honey, 6).depth(6);
    for (const Point& ball : {Point{44, 196}, {96, 198}, {150, 196}, {206, 198}, {70, 160}, {190, 162}}) {
        d.part();
        // The fuse starts in the middle of the ball, which is then drawn over it. It is 36 long
        // and the radius is 25, so about 11 of it stick out.
        d.line_to(ball, {ball.x + 12, ball.y - 34}, 2.4, tan);
        d.circle(ball, 25, mix(slate, ink, 0.25)).depth(8);
        d.ellipse({ball.x - 8, ball.y - 10}, 6, 4, steel).flat();
    }
}

// Whoever lies in there liked cheese.
void sarcophagus(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.box(16, 84, m.width - 16, m.height, marble, 4).depth(8);
    d.part();
    // The lid has fixed ends at 8 and 248, while the box follows the width. In a picture 256 wide
    // it juts out by 8 on both sides.
    d.blob({{8, 84}, {20, 52}, {70, 40}, {200, 44}, {244, 60}, {248, 84}}, honey).depth(8);
    for (double x : {96.0, 126.0, 156.0, 186.0}) d.line_to({x, 46}, {x, 82}, 4, teal).flat();
    d.part();
    d.circle({52, 54}, 24, lemon).depth(4);
    for (const Point& ear : {Point{34, 30}, {72, 30}}) d.circle(ear, 11, lemon);
    d.line_to({42, 54}, {48, 54}, 2, ink).flat();
    d.line_to({58, 54}, {64, 54}, 2, ink).flat();
}

void bench(Drawing& d, const Moment& m) {
    for (double x : {24.0, m.width - 24}) d.line_to({x, 30}, {x, m.height}, 5, bark);
    d.part();
    d.box(6, 18, m.width - 6, 36, tan, 5).depth(5);
}

// A grey square in a frame
void boring_picture(Drawing& d, const Moment& m) {
    d.box(4, 4, m.width - 4, m.height - 4, honey, 4).depth(4);
    d.box(16, 16, m.width - 16, m.height - 16, mix(smoke, cocoa, 0.3), 1).flat();
}

// A wheel as high as a house, and somebody's first bite
void cheese_wheel(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.ellipse({144, m.height - 124}, 132, 122, mix(honey, tan, 0.3)).depth(14);
    for (const Point& hole : {Point{90, 90}, {150, 70}, {80, 170}, {160, 190}, {205, 150}, {125, 130}})
        d.ellipse(hole, 15, 12, mix(cocoa, honey, 0.4), 20).flat();
    d.part();
    // The bite is painted on in a pale colour, not cut out: the wheel underneath stays whole.
    for (const Point& tooth : {Point{232, 52}, {252, 84}, {214, 30}})
        d.circle(tooth, 26, mix(tan, cream, 0.5)).flat();
    rope(d, m);
}

void ropes(Drawing& d, const Moment& m) { rope(d, m); }

// Somebody runs along it, chased by a cheese.
void giant_pot(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (double side : {-1.0, 1.0}) {
        d.part();
        // Mirrored around x 96, as the body is, whose left and right points add up to 192. The
        // handles come first, so that the pot covers their ends. Its foot follows m.height, which
        // has to be above 194 to leave it below the belly.
        d.stroke(curve({{96 + side * 44, 40}, {96 + side * 92, 50}, {96 + side * 74, 104}}), {6}, rust);
    }
    d.part();
    d.blob({{60, 16},
            {132, 16},
            {126, 50},
            {172, 110},
            {150, 190},
            {122, m.height - 4},
            {70, m.height - 4},
            {42, 190},
            {20, 110},
            {66, 50}},
           rust)
        .depth(14);
    d.part();
    d.circle({62, 128}, 17, honey).flat();
    d.circle({122, 108}, 9, ink).flat();
    d.stroke({{122, 118}, {116, 140}, {104, 158}}, {4}, ink).flat();
    d.stroke({{116, 140}, {134, 152}, {130, 164}}, {4}, ink).flat();
    d.stroke({{104, 124}, {122, 122}, {138, 132}}, {3}, ink).flat();
}

// A road sign: three arrows that chase each other
void roundabout(Drawing& d, const Moment& m) {
    d.line_to({48, 90}, {48, m.height}, 4, steel);
    d.part();
    d.circle({48, 48}, 44, sea).depth(5);
    for (double turn : {0.0, 120.0, 240.0}) {
        const Placement third = Placement().turned(turn);
        // Hides the at() that counts in cells: in here the numbers are plain units around the
        // middle of the sign. The point is turned first and moved to 48, 48 afterwards; the other
        // way round, the arrows would swing around the picture's corner.
        const auto at = [&](double x, double y) { return Point{48, 48} + third.of({x, y}); };
        d.stroke({at(-16, -22), at(2, -28), at(18, -20)}, {5}, cream).flat();
        d.polygon({at(12, -32), at(32, -8), at(8, -10)}, cream, 1).flat();
    }
}

// Seen from the side, by who comes flying
void target(Drawing& d, const Moment& m) {
    const Point middle{56, m.height / 2};
    d.box(8, middle.y - 20, 40, middle.y + 20, bark, 4).depth(4);
    d.part();
    d.ellipse(middle, 40, 138, tan).depth(8);
    d.part();
    // The face lies 8 to the right of the board, which leaves a strip of tan as its thickness. All
    // rings are about 0.29 times as wide as they are high; a new one needs the same ratio to look
    // equally turned away.
    d.ellipse({middle.x + 8, middle.y}, 36, 126, cream).flat();
    d.ellipse({middle.x + 8, middle.y}, 29, 100, red).flat();
    d.ellipse({middle.x + 8, middle.y}, 21, 72, cream).flat();
    d.ellipse({middle.x + 8, middle.y}, 13, 44, red).flat();
}

// The breech of something that is loaded with visitors
void exit_cannon(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.blob({{6, 60}, {150, 76}, {232, 56}, {250, 130}, {232, 210}, {150, 186}, {6, 200}},
           mix(honey, cocoa, 0.35))
        .depth(14);
    d.part();
    for (double x : {48.0, 118.0}) d.box(x, 58, x + 18, 202, honey, 5).depth(4);
    d.part();
    d.circle({128, 204}, 48, rust).depth(6);
    d.circle({128, 204}, 12, honey).flat();
}

// A wedge with a long beard and spectacles
void fossil_cheese(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.polygon({{16, 120}, {190, 40}, {212, 120}, {212, m.height - 2}, {16, m.height - 2}},
              mix(honey, tan, 0.35), 6)
        .depth(12);
    for (const Point& hole : {Point{170, 190}, {44, 196}, {186, 92}})
        d.ellipse(hole, 15, 11, mix(cocoa, honey, 0.35)).flat();
    d.part();
    d.blob({{70, 168}, {112, 158}, {156, 168}, {146, 200}, {112, 221}, {80, 200}}, smoke).depth(5);
    for (double x : {86.0, 138.0}) {
        d.part();
        // A rim of 5 is what the smaller circle leaves of this one. The two centres are 52 apart,
        // so there is a gap of 12 between the rims.
        d.circle({x, 140}, 20, bark).flat();
        d.circle({x, 140}, 15, cream).flat();
        d.line_to({x - 6, 142}, {x + 6, 142}, 2, ink).flat();
    }
}

// A cracker, crossed out. Nothing is said about bombs.
void no_crackers(Drawing& d, const Moment& m) {
    d.line_to({48, 90}, {48, m.height}, 4, bark);
    d.part();
    d.circle({48, 48}, 44, cream).depth(5);
    d.part();
    d.box(24, 24, 72, 72, honey, 6).depth(4);
    for (double x : {34.0, 48.0, 62.0})
        for (double y : {34.0, 48.0, 62.0}) d.circle({x, y}, 3, cocoa).flat();
    d.part();
    // Last, to lie over the cracker. Its ends are about 42 from the middle, just inside the disc
    // of 44.
    d.line_to({18, 18}, {78, 78}, 4.4, red).flat();
}

// What a heavy bomb leaves: rays and smoke around a free middle, since somebody is running out of it.
void heavy_blast(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // Starts at 0.6 of half the width and is full grown at a progress of about 0.29; min() holds
    // it there, so the blast doesn't outgrow its picture.
    const double size = m.width / 2 * std::min(1.0, 0.6 + m.progress * 1.4);
    d.outline = 2;
    for (int ray = 0; ray < 14 && m.progress < 0.6; ++ray) {
        // The rays drift outwards and turn by 30 degrees for a whole progress of 1, while width,
        // an angle here, gets narrower. In a picture 100 wide, at progress 0, size is 30 and from
        // is 12.6: even rays reach 27.6, odd ones 21.6. At 0.5 both would pass the edge, and the
        // min() below stops them at 47.
        const double angle = ray * 360 / 14.0 + m.progress * 30, from = size * (0.42 + 0.5 * m.progress);
        const double width = 10 * (1 - m.progress), tip = from + size * (ray % 2 ? 0.3 : 0.5);
        d.polygon({middle + towards(angle - width) * from, middle + towards(angle) * (from * 0.9),
                   middle + towards(angle + width) * from,
                   middle + towards(angle) * std::min(tip, m.width / 2 - 3)},
                  ray % 3 ? orange : red)
            .flat();
    }
    // The puffs shrink as they fly apart, and the loop draws none once the radius is down to 1.
    // Centre and radius together come to at most 0.9 of size, so they stay inside the width. The
    // half added to ball puts them between the rays at the start.
    const double puff = size * 0.15 * (1 - m.progress);
    for (int ball = 0; ball < 14 && puff > 1; ++ball)
        d.circle(middle + towards((ball + 0.5) * 360 / 14.0) * (size * (0.56 + 0.34 * m.progress)),
                 puff * (ball % 2 ? 0.65 : 1), ball % 3 ? cream : honey)
            .depth(puff * 0.3);
}

// No entry gives a size, so a painter has to take what m.width and m.height say; the fixed numbers
// in the painters fit just as long as those do.
const Table<Motif> furniture{{"spr_ruincolumn", column},
                             {"spr_brokencolumn", broken_column},
                             {"spr_bathtub", bathtub},
                             {"spr_ruinbed", bed},
                             {"spr_ruinsign", sign},
                             {"spr_donottouch", do_not_touch},
                             {"spr_giantrat", giant_rat},
                             {"spr_washbasin", washbasin},
                             {"spr_showerhead", showerhead},
                             {"spr_goblinthrone", goblin_throne},
                             {"spr_sarcophagus", sarcophagus},
                             {"spr_bench", bench},
                             {"spr_boringpicture", boring_picture},
                             {"spr_cheesewheel", cheese_wheel},
                             {"spr_roundabout", roundabout},
                             {"spr_target", target},
                             {"spr_exitcannon", exit_cannon},
                             {"spr_fossilcheese", fossil_cheese},
                             {"spr_nocrackers", no_crackers},
                             {"heavyexplosion", heavy_blast},
                             {"spr_ropes", ropes},
                             {"spr_giantpot", giant_pot}};

}  // namespace

}  // namespace art
