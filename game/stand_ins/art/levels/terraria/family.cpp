/*
 * Paints large portraits that fill the whole picture, and one finger. A portrait describes itself
 * in a Head, and the shared helpers turn that into background, face, hair, eyes and nose. Later
 * shapes cover earlier ones, so the order of calls is part of the drawing: face comes first
 * because it paints over the whole picture, and the shine of the glass comes last. Positions are
 * mostly fractions of the picture's size with fixed offsets from the eyes, and y grows downwards.
 * The table at the end ties each painter to its name.
 */
#include "game/stand_ins/art/levels/terraria/jar.h"

// The pillar has woken the whole family. In each room of the way home somebody else has his nose against the
// jar.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255), petal = rgb(244, 154, 193), mask_green = rgb(158, 224, 170),
                cucumber = rgb(206, 240, 168);

// What the helpers need to know of one person. The portraits fill it by position, so a new field
// belongs at the end, with a default. The iris colour also serves for the lashes, and eyes is a
// scale that reaches eye by way of look.
struct Head {
    Color behind, face, hair, iris;
    // Added to both pupils as it is, not scaled by eyes. Small eyes therefore leave less room:
    // grandpa's left pupil goes 50 + 22 = 72 sideways, and with its iris of 62 * 0.8 it ends near
    // 122, just inside the white's 128.
    Point looks;  // where to
    double eyes = 1;
    bool lashes = false;
};

// A side of -1 is the left of the picture and 1 the right, at 0.3 and 0.7 of the width. Brows,
// tears, glasses and slices all hang on this point, so they move along when it changes.
Point eye_of(const Moment& m, double side) { return {m.width * (0.5 + side * 0.2), m.height * 0.36}; }

// Size comes on its own instead of from the head, so that one eye can be larger than the other. It
// scales the white, iris and pupil, while the glint's offset, the gaze and the lashes keep their
// measures.
void eye(Drawing& d, const Head& head, Point at, double side, double size) {
    // Each pupil is drawn 22 towards the nose, which makes both squint a little at something
    // close.
    const Point pupil = at + head.looks + Point{-side * 22, 0};
    d.ellipse(at, 160 * size, 137 * size, white).detail();
    d.circle(pupil, 62 * size, head.iris).detail();
    d.circle(pupil, 30 * size, mix(night, white, 0.1)).detail();
    d.circle(pupil + Point{-20, -24}, 15 * size, white).detail();
    // The lashes fan out and get lower towards the sides: the middle one goes from 116 to 184
    // above the eye, the outer ones from 61 to 107, while their x grows from 110 to 165.
    if (head.lashes)
        for (double x : {-110.0, -60.0, 0.0, 60.0, 110.0})
            d.line_to(at + Point{x, -116 + std::abs(x) * 0.5}, at + Point{x * 1.5, -184 + std::abs(x) * 0.7},
                      12, head.iris)
                .detail();
}

// The tones are mixed from the face, so it suits any skin, even a green one. The lighter ellipse
// is smaller and a little higher, which leaves the shadow widest along the lower rim.
void nose(Drawing& d, const Moment& m, const Head& head) {  // flat against the jar
    const Color shadow = mix(head.face, rose, 0.4);
    d.ellipse({m.width * 0.5, m.height * 0.6}, 112, 84, shadow).detail();
    d.ellipse({m.width * 0.5, m.height * 0.59}, 92, 66, lit(shadow, 0.5)).detail();
    for (double side : {-1.0, 1.0})
        d.ellipse({m.width * 0.5 + side * 46, m.height * 0.64}, 18, 12, mix(brick, white, 0.3)).detail();
}

void face(Drawing& d, const Moment& m, const Head& head) {
    const double w = m.width, h = m.height;
    // Reaches 9 past every edge so that its own border stays out of the picture.
    d.box(-9, -9, w + 9, h + 9, head.behind).detail();
    // Half as wide as 0.52 of the picture, so at its middle the face runs off both sides and the
    // background is left only in the corners.
    d.ellipse({w * 0.5, h * 0.56}, w * 0.52, h * 0.74, head.face).detail();
    // Goes over the head above the upper edge and comes back as the fringe, which hangs lowest at
    // the temples and dips to 0.13 of the height in the middle.
    d.blob({{w * 0.02, h * 0.2},
            {w * 0.2, -20},
            {w * 0.5, -60},
            {w * 0.8, -20},
            {w * 0.98, h * 0.2},
            {w * 0.7, h * 0.08},
            {w * 0.5, h * 0.13},
            {w * 0.3, h * 0.08}},
           head.hair)
        .detail();
}

// For two eyes of the same size. Whoever has unequal or hidden eyes calls eye directly.
void look(Drawing& d, const Moment& m, const Head& head) {
    for (double side : {-1.0, 1.0}) eye(d, head, eye_of(m, side), side, head.eyes);
}

// A positive inner lowers the ends near the nose and lifts the outer ones by half as much. With 60
// they lie 90 and 180 above the eye, a frown; with -50 they lie 200 and 125 above it, which looks
// worried.
void brows(Drawing& d, const Moment& m, Color hair, double thick, double inner) {
    for (double side : {-1.0, 1.0}) {
        const Point at = eye_of(m, side);
        // The side in the middle point makes the right brow arch 20 higher than the left.
        d.stroke(curve({at + Point{-side * 110, -150 + inner}, at + Point{0, -180 - side * 10},
                        at + Point{side * 110, -150 - inner / 2}}),
                 {thick}, hair)
            .detail();
    }
}

// A positive bend puts the corners above the middle, a smile, and a negative one turns it round.
// The difference is twice the bend: 26 gives 52.
void mouth(Drawing& d, const Moment& m, double bend, Color lips = mix(brick, white, 0.25),
           double thick = 12) {
    const Point at{m.width * 0.5, m.height * 0.85};
    d.stroke(curve({at + Point{-130, -bend}, at + Point{0, bend}, at + Point{130, -bend}}), {thick}, lips)
        .detail();
}

void open_mouth(Drawing& d, const Moment& m) {
    d.ellipse({m.width * 0.5, m.height * 0.85}, 84, 58, mix(brick, white, 0.25)).detail();
    d.ellipse({m.width * 0.5, m.height * 0.89}, 54, 28, mix(rose, white, 0.2)).detail();
}

// Mist on the glass, so it has to come after the mouth that it veils. It ends with the
// reflections, so a portrait calls either this or reflections, or the streaks would be laid on
// twice.
void breathe(Drawing& d, const Moment& m) {
    d.ellipse({m.width * 0.5, m.height * 0.84}, m.width * 0.36, m.height * 0.25, white)
        .detail()
        .see_through(0.4)
        .soft(30);
    reflections(d, m);
}

// It is his jar. The last picture comes first: the nearer the gate, the sadder.
void child(Drawing& d, const Moment& m) {
    constexpr Point looks[] = {{0, 20}, {-50, 30}, {50, 26}, {-40, -10}, {-30, 44}, {0, 50}};
    // Frame 0 gives 5, frame 5 gives 0 and frame 6 starts again at 5, so sad always finds its
    // place in looks as long as frames count from 0. At night he is happy whatever the frame.
    const int sad = m.says("night") ? 0 : 5 - m.frame % 6;
    const Color hair = mix(rust, white, 0.2);
    const Head head{mix(petal, white, 0.45), mix(skin, white, 0.4), hair, mix(teal, white, 0.2), looks[sad]};
    face(d, m, head);
    look(d, m, head);
    // The lids are boxes in the colour of the face, laid over finished eyes. They end 45 above the
    // eye's middle, which cuts the iris, whose top is at 72, and spares the pupil, whose top is at
    // 40.
    if (sad == 3)  // narrowed, since he has to think
        for (double side : {-1.0, 1.0}) {
            const Point at = eye_of(m, side);
            d.box(at.x - 175, at.y - 150, at.x + 175, at.y - 45, head.face, 30).detail();
        }
    // A sad of 4 gives one tear under each eye and 5 gives two; below that the loop doesn't start.
    // A tear is 96 long and the next begins 90 lower, so they hang together.
    for (int drop = 0; drop <= sad - 4; ++drop)
        for (double side : {-1.0, 1.0}) {
            const Point tear = eye_of(m, side) + Point{side * 40, 130.0 + drop * 90};
            d.blob({tear, tear + Point{34, 70}, tear + Point{0, 96}, tear + Point{-34, 70}},
                   mix(sky, white, 0.4))
                .detail();
        }
    brows(d, m, hair, 13, sad >= 4 ? -50 : sad == 3 ? 60 : 0);
    nose(d, m, head);
    if (sad == 0)
        open_mouth(d, m);
    else
        mouth(d, m, sad >= 4 ? -44 : 0);
    breathe(d, m);
}

void mum(Drawing& d, const Moment& m) {
    const Head head{
        rgb(206, 226, 250), rgb(255, 226, 200), rgb(232, 132, 92), rgb(96, 110, 206), {30, 30}, 0.9, true};
    face(d, m, head);
    // Eye shadow, painted before the eyes so that only a rim is left: about 47 above the white and
    // 7 below it.
    for (double side : {-1.0, 1.0})
        d.ellipse(eye_of(m, side) + Point{0, -20}, 176, 150, rgb(150, 196, 250)).detail();
    look(d, m, head);
    // Six curlers from 0.1 to 0.9 of the width. The square bends the row along the head: the outer
    // ones sit at 0.1 of the height, the inner ones near 0.02.
    for (double x = 0.1; x < 0.95; x += 0.16) {  // she isn't ready for visitors
        const double y = m.height * (0.02 + 0.5 * (x - 0.5) * (x - 0.5));
        const Shape& curler = d.box(m.width * x - 76, y - 40, m.width * x + 76, y + 40, petal, 30).detail();
        for (double line : {-44.0, 0.0, 44.0})
            d.line_to({m.width * x + line, y - 40}, {m.width * x + line, y + 40}, 9, rose)
                .detail()
                .on(curler);
    }
    nose(d, m, head);
    mouth(d, m, 26, rgb(226, 72, 104), 34);
    breathe(d, m);
}

void grandpa(Drawing& d, const Moment& m) {
    const Head head{rgb(196, 232, 206), rgb(252, 214, 186), rgb(246, 246, 250),
                    rgb(126, 98, 70),   {50, 26},           0.8};
    face(d, m, head);
    const Point lens = eye_of(m, 1);
    // The handle begins inside the rim, 212 from the middle where the rim reaches 262, so the
    // magnifying glass drawn next hides its end.
    d.line_to(lens + Point{150, 150}, lens + Point{330, 380}, 40, cocoa).detail();
    d.circle(lens, 262, honey).detail();
    d.circle(lens, 232, rgb(214, 240, 250)).detail();
    // Both eyes come after the lens, or the glass would cover the right one. At 1.4 that eye is
    // 224 to each side and just fits the glass of 232.
    eye(d, head, eye_of(m, -1), -1, head.eyes);
    eye(d, head, lens, 1, 1.4);
    d.stroke(curve({eye_of(m, -1) + Point{-130, -120}, eye_of(m, -1) + Point{0, -170},
                    eye_of(m, -1) + Point{130, -110}}),
             {54}, head.hair)
        .detail();
    nose(d, m, head);
    // Two mirrored halves that meet under the nose. They take the place of a mouth.
    for (double side : {-1.0, 1.0})
        d.blob({{m.width * 0.5, m.height * 0.72},
                {m.width * 0.5 + side * 250, m.height * 0.74},
                {m.width * 0.5 + side * 380, m.height * 0.92},
                {m.width * 0.5 + side * 160, m.height * 0.9}},
               head.hair)
            .detail();
    breathe(d, m);
}

void dad(Drawing& d, const Moment& m) {
    const Head head{rgb(250, 214, 150), rgb(246, 206, 170), rgb(150, 112, 108),
                    rgb(120, 84, 60),   {-40, 10},          0.85};
    face(d, m, head);
    look(d, m, head);
    // One stroke across both eyes and the middle between them, hence a single brow.
    d.stroke(curve({eye_of(m, -1) + Point{-150, -110},
                    eye_of(m, -1) + Point{40, -160},
                    {m.width * 0.5, m.height * 0.19},
                    eye_of(m, 1) + Point{-40, -160},
                    eye_of(m, 1) + Point{150, -110}}),
             {46}, head.hair)
        .detail();
    // The different second numbers keep x and y from moving together, which would put the stubble
    // on a slanting line. It comes before the nose and moustache so that they cover it.
    for (int i = 0; i < 90; ++i)  // he hasn't shaved, either
        d.circle({m.width * (0.2 + 0.6 * scatter(i, 3)), m.height * (0.72 + 0.28 * scatter(i, 7))}, 6,
                 head.hair)
            .detail()
            .see_through(0.5);
    nose(d, m, head);
    d.blob({{m.width * 0.5, m.height * 0.7},
            {m.width * 0.66, m.height * 0.72},
            {m.width * 0.74, m.height * 0.84},
            {m.width * 0.5, m.height * 0.8},
            {m.width * 0.26, m.height * 0.84},
            {m.width * 0.34, m.height * 0.72}},
           head.hair)
        .detail();
    breathe(d, m);
}

// One slice has slid down, or she would have seen nothing.
void aunt(Drawing& d, const Moment& m) {
    const Head head{rgb(250, 196, 214), mask_green, rgb(250, 130, 160), rgb(60, 150, 120), {20, 30}, 0.8};
    face(d, m, head);
    // Only the right eye is drawn, since the first slice covers the place of the left. The second
    // slice lies 230 below the right one and overlaps its lower edge.
    eye(d, head, eye_of(m, 1), 1, 1);
    for (const Point slice : {eye_of(m, -1), eye_of(m, 1) + Point{70, 230}}) {
        d.circle(slice, 150, rgb(84, 168, 92)).detail();
        d.circle(slice, 134, cucumber).detail();
        // 0.785 is about an eighth of a full turn in radians, so eight seeds close the ring.
        for (int i = 0; i < 8; ++i) {
            const Point seed = slice + Point{70 * std::cos(i * 0.785), 70 * std::sin(i * 0.785)};
            d.ellipse(seed, 17, 12, rgb(240, 252, 214)).detail();
        }
    }
    nose(d, m, head);
    mouth(d, m, 20);
    breathe(d, m);
}

void baby(Drawing& d, const Moment& m) {
    // The hair has the colour of the face, so the fringe from face vanishes and the one curl is
    // all there is.
    const Head head{
        rgb(190, 226, 250), rgb(255, 206, 204), rgb(255, 206, 204), rgb(70, 140, 230), {0, 34}, 1.15};
    face(d, m, head);
    d.stroke(curve({{m.width * 0.5, 0}, {m.width * 0.56, 60}, {m.width * 0.5, 110}, {m.width * 0.46, 60}}),
             {16}, honey)
        .detail();
    look(d, m, head);
    nose(d, m, head);
    // The dummy hides the mouth, so there is neither mouth nor mist here and the reflections are
    // called directly.
    const Point dummy{m.width * 0.5, m.height * 0.86};
    d.ellipse(dummy, 190, 90, rgb(120, 216, 220)).detail();
    d.circle(dummy, 62, lemon).detail();
    d.circle(dummy, 38, rgb(120, 216, 220)).detail();
    reflections(d, m);
}

void granny(Drawing& d, const Moment& m) {
    const Head head{rgb(222, 206, 246), rgb(250, 220, 204), rgb(196, 170, 232),
                    rgb(140, 110, 190), {20, 16},           0.72};
    face(d, m, head);
    // The glasses go under the eyes. Each rim is the ring from 172 to 206, and the bridge starts
    // at 190, in the middle of it.
    for (double side : {-1.0, 1.0}) {
        d.circle(eye_of(m, side), 206, rgb(228, 134, 168)).detail();
        d.circle(eye_of(m, side), 172, rgb(226, 246, 252)).detail();
    }
    d.line_to(eye_of(m, -1) + Point{190, 0}, eye_of(m, 1) + Point{-190, 0}, 30, rgb(228, 134, 168)).detail();
    look(d, m, head);
    nose(d, m, head);
    mouth(d, m, 40);
    breathe(d, m);
}

void sister(Drawing& d, const Moment& m) {
    const Head head{
        rgb(250, 232, 150), rgb(236, 192, 158), rgb(110, 76, 92), rgb(70, 160, 110), {-30, 30}, 1, true};
    face(d, m, head);
    for (double x = 0.02; x < 1; x += 0.12)
        d.circle({m.width * x, m.height * (0.02 + 0.4 * (x - 0.5) * (x - 0.5))}, 78, head.hair).detail();
    look(d, m, head);
    for (double side : {-1.0, 1.0})
        for (const Point freckle : {Point{0, 0}, {46, 26}, {-40, 34}})
            d.circle(Point{m.width * (0.5 + side * 0.22), m.height * 0.62} + freckle, 11,
                     shaded(head.face, 0.25))
                .detail();
    nose(d, m, head);
    const Point grin{m.width * 0.5, m.height * 0.85};
    const Shape& teeth = d.box(grin.x - 170, grin.y - 46, grin.x + 170, grin.y + 46, white, 40).detail();
    d.line_to(grin + Point{-170, 0}, grin + Point{170, 0}, 9, steel).detail().on(teeth);
    // Six brackets from -130 to 130, evenly to both sides of the middle and all on the wire.
    for (double x = -130; x < 160; x += 52)
        d.box(grin.x + x - 13, grin.y - 13, grin.x + x + 13, grin.y + 13, steel, 4).detail();
    reflections(d, m);
}

void dog(Drawing& d, const Moment& m) {
    const Head head{rgb(206, 236, 190), rgb(244, 214, 170), rgb(208, 154, 120),
                    rgb(104, 66, 50),   {-20, 40},          0.8};
    face(d, m, head);
    // The patch round one eye must come before look, or it would cover the eye.
    d.ellipse(eye_of(m, -1), 230, 226, head.hair).detail();
    for (double side : {-1.0, 1.0})
        d.blob({{m.width * (0.5 + side * 0.4), -40},
                {m.width * (0.5 + side * 0.54), 60},
                {m.width * (0.5 + side * 0.5), m.height * 0.7},
                {m.width * (0.5 + side * 0.39), m.height * 0.5}},
               shaded(head.hair, 0.12))
            .detail();
    look(d, m, head);
    // The tongue runs past the lower edge, and the snout drawn after it hides where it begins.
    d.blob({{m.width * 0.42, m.height * 0.74},
            {m.width * 0.58, m.height * 0.74},
            {m.width * 0.66, m.height * 1.1},
            {m.width * 0.34, m.height * 1.1}},
           rose)
        .detail();
    d.line_to({m.width * 0.5, m.height * 0.76}, {m.width * 0.5, m.height}, 8, shaded(rose, 0.2)).detail();
    d.ellipse({m.width * 0.5, m.height * 0.62}, 140, 96, mix(bark, white, 0.3)).detail();
    d.ellipse({m.width * 0.47, m.height * 0.58}, 46, 20, white).detail().see_through(0.6);
    reflections(d, m);
}

// Somebody taps on the jar.
void finger(Drawing& d, const Moment& m) {
    const Color colour = mix(skin, white, 0.3);
    const double w = m.width, h = m.height;
    d.outline = 4;
    // Starts 40 above the picture, so the finger comes in from the top without an end, and its tip
    // with the nail is at the bottom.
    d.box(8, -40, w - 8, h - 4, colour, 62).depth(20);
    for (const double y : {h * 0.3, h * 0.33, h * 0.66, h * 0.69})
        d.stroke(curve({{w * 0.28, y}, {w * 0.5, y + 8}, {w * 0.72, y}}), {4}, shaded(colour, 0.2)).detail();
    d.part();
    d.box(w * 0.24, h - 92, w * 0.76, h - 22, m.says("old") ? cream : petal, 26).depth(5);
}

// Nothing here reads this table, and the painters can't be seen from outside, so the table's
// construction is their one way out. A painter left out of it is never drawn.
const Table<Motif> pictures{
    {"terraria_finger", finger},

    {"terraria_giant", child},   {"terraria_mum", mum},   {"terraria_grandpa", grandpa},
    {"terraria_dad", dad},       {"terraria_aunt", aunt}, {"terraria_baby", baby},
    {"terraria_granny", granny}, {"terraria_dog", dog},   {"terraria_sister", sister}};

}  // namespace

}  // namespace art
