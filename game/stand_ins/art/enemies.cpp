/*
 * Paints an enemy for one frame out of a few interchangeable things: a silhouette, four colours,
 * and small painters for what is behind it, over it and in its hand. The name of the sprite picks
 * the row of the enemy table, and the same name, read by Act, decides the pose. paint_enemy turns
 * that pose into lean, stretch and height above the ground, then draws from back to front, with
 * the face and the near arm last. Silhouettes and clothes share one system of coordinates, with
 * the ground at y = 0 and negative numbers upwards. Things that are held have their origin in the
 * hand instead.
 */
#include "game/stand_ins/art/enemies.h"

// Enemies are told apart by their outline first: a drop, a pill, a wedge, ears, a ball, an egg, a box, a
// bell, a fish, a helmet, a saucer. They look to the right. Crosses for eyes mean stunned, red and teeth mean
// run.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

}  // namespace

// Reads the pose from the words in the sprite's name, then corrects it with the frame of the blow
// if the table of blows knows the sprite. The order of the lines matters, since later fields are
// worked out from earlier ones.
Act::Act(const Moment& m) {
    auto says = [&m](std::string_view words) { return !longest_match(m.name, words).empty(); };
    dead = says("dead death gibs");
    // The dead count as stunned as well, which gives them the crossed eyes and stops any winding
    // up.
    stunned = dead || says("stun hurt hit grabbed stomped bump");
    scared = says("scared surprise escape");
    air = says("jump fall fly bounce dance");
    // The second test is needed because "undergroundout" contains "underground", and whoever comes
    // out is awake.
    sleeps = says("sleep hidden underground") && !says("undergroundout");
    winds_up = !stunned && says("start prep");
    // A name that speaks of both a start and an attack is the preparation, so winding up excludes
    // striking and throwing.
    strikes = !winds_up && says("rage charge attack dash kick punch chase knife uppercut mach");
    throws = !winds_up && says("throw shoot cheese_spit shot");
    // How far the action has come, from the progress of the whole sprite, unless a known blow
    // gives a better measure below.
    effort = m.progress;
    const Blow* blow = stunned ? nullptr : match<Blow>(m.name).row;
    // A negative frame in the table says that there is no blow at all: the attack words in the
    // name are then ignored and the enemy just runs.
    const bool only_runs = blow && blow->frame < 0;
    if (only_runs) {
        strikes = throws = false;
    } else if (blow) {
        // Share of the wind-up that is over, 1 from the blow onwards. A blow on frame 0 takes the
        // second branch, so nothing is divided by zero.
        const double before = m.frame < blow->frame ? double(m.frame) / blow->frame : 1;
        // The max avoids a division by zero when the blow is as late as the number of frames.
        const double after = double(m.frame - blow->frame) / std::max(m.frames - blow->frame, 1);
        // A throw puts the release at exactly 0.5, wherever it falls in the sprite. With the blow
        // on frame 11 of 16, frame 5 gives 0.23, frame 11 gives 0.5 and frame 13 gives 0.7. Other
        // blows run up to 1 and then switch from winding up to striking.
        if (throws)
            effort = before < 1 ? before / 2 : 0.5 + after / 2;
        else
            effort = std::min(before, 1.0), winds_up = before < 1, strikes = !winds_up;
    }
    // Comes last, as the blow may have changed both winds_up and strikes. Strikers run while they
    // strike, unless they are stunned.
    walks = !winds_up && (only_runs || says("walk move run turn") || (strikes && !stunned));
}

namespace outline {

// clang-format off
const Silhouette drop{
    .line = {{-24, 0}, {-25, -14}, {-17, -30}, {-5, -40}, {3, -47}, {8, -38}, {19, -27}, {25, -12}, {24, 0}, {12, 2}, {0, 0}, {-12, 2}},
    .face = {8, -22}, .eye = 7, .shoulder = {6, -14}, .arms = false};
// Where hips and legs are given, the outline ends a little above the ground and paint_enemy adds
// two legs below it. Hips is the distance between them, legs the height at which the body leans
// and stretches.
const Silhouette pill{
    .line = {{-12, -5}, {-14, -24}, {-13, -44}, {0, -53}, {13, -44}, {14, -24}, {12, -5}, {0, -3}},
    .face = {5, -38}, .eye = 5.6, .shoulder = {-5, -23}, .hips = 12, .legs = 5};
const Silhouette wedge{
    .line = {{-22, -42}, {-24, -48}, {-8, -52}, {10, -52}, {25, -47}, {23, -41}, {14, -24}, {3, -7}, {-2, -7}, {-13, -24}},
    .face = {5, -36}, .eye = 6, .shoulder = {-6, -24}, .hips = 9, .legs = 7};
const Silhouette imp{
    .line = {{-13, -7}, {-16, -18}, {-12, -30}, {-16, -40}, {-8, -49}, {4, -50}, {14, -42}, {14, -32}, {12, -20}, {13, -7}, {0, -4}},
    .face = {6, -36}, .eye = 5.6, .shoulder = {-5, -20}, .hips = 12, .legs = 6};
// No arms and no hips: the line goes down to y = 0, so the ball lies on the ground by itself.
const Silhouette ball{
    .line = {{0, -46}, {17, -40}, {24, -23}, {17, -6}, {0, 0}, {-17, -6}, {-24, -23}, {-17, -40}},
    .face = {8, -25}, .eye = 7, .shoulder = {6, -16}, .arms = false, .rolls = true};
const Silhouette egg{
    .line = {{-16, -8}, {-21, -20}, {-14, -34}, {-6, -46}, {5, -50}, {13, -43}, {14, -32}, {20, -18}, {15, -8}, {0, -5}},
    .face = {7, -39}, .eye = 5, .shoulder = {-6, -21}, .hips = 10, .legs = 8};
const Silhouette crate{
    .line = {{-18, -6}, {-20, -10}, {-20, -42}, {-17, -46}, {17, -46}, {20, -42}, {20, -10}, {18, -6}},
    .face = {6, -34}, .eye = 6.4, .shoulder = {-8, -18}, .hips = 18, .legs = 6};
const Silhouette bell{
    .line = {{-17, -2}, {-19, -20}, {-15, -40}, {0, -52}, {15, -40}, {19, -20}, {20, -2}, {13, -7}, {7, 0}, {0, -7}, {-7, 0}, {-12, -7}},
    .face = {6, -36}, .eye = 6.4, .shoulder = {-6, -22}, .hovers = true};
// The lowest point is at -9, in the air even before hovering is added. paint_enemy makes up for
// that when the fish is stunned and has to lie down.
const Silhouette fish{
    .line = {{-20, -22}, {-33, -34}, {-31, -22}, {-33, -10}, {-20, -19}, {0, -9}, {20, -12}, {32, -22}, {18, -33}, {0, -35}},
    .face = {18, -26}, .eye = 5.4, .shoulder = {2, -18}, .arms = false, .hovers = true};
const Silhouette saucer{
    .line = {{-30, -17}, {-26, -23}, {-12, -26}, {0, -27}, {12, -26}, {26, -23}, {30, -17}, {18, -9}, {0, -6}, {-18, -9}},
    .face = {3, -33}, .eye = 4.6, .shoulder = {12, -14}, .arms = false};
// clang-format on

}  // namespace outline

namespace outfit {

// The two ears move in opposite directions, as flap is added to one tip and taken from the other.
// They keep the plain skin colour even while the body reddens with anger.
void ears(Drawing& d, const Enemy& e, const Moment& m) {
    double flap = 3 * m.wave();
    d.polygon({{-4, -44}, {-30, -50 + flap}, {-10, -32}}, e.skin, 1.5);
    d.polygon({{8, -46}, {20, -60 - flap}, {13, -40}}, e.skin, 1.5);
}
void nose(Drawing& d, const Enemy& e, const Moment&) {
    d.stroke({{12, -32}, {24, -29}}, {3.4, 1.4}, mix(e.skin, ink, 0.12));
}
void slices(Drawing& d, const Enemy& e, const Moment&) {
    d.stroke({{-21, -47}, {0, -50.5}, {22, -46.5}}, {4.2}, e.accent);
    for (Point topping : {Point{-9, -38}, Point{-1, -19}}) d.circle(topping, 3, e.accent).flat();
}
void drips(Drawing& d, const Enemy& e, const Moment& m) {
    d.ellipse({-12, -24}, 3.4, 4.4, e.belly).detail();
    d.ellipse({-15, -10}, 2.2, 2.6, e.belly).detail();
    d.ellipse({3 + m.wave(), -34}, 2, 2.6, e.belly).detail();
}
void bowler(Drawing& d, const Enemy& e, const Moment&) {
    d.blob({{-9, -47}, {-8, -57}, {0, -60}, {9, -57}, {10, -47}}, e.accent);
    d.line_to({-13, -47}, {14, -47}, 1.8, e.accent);
}
void moustache(Drawing& d, const Enemy& e, const Moment& m) {
    // The hat is part of this outfit, because a row has room for just one painter over the body.
    bowler(d, e, m);
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{7, -29}, {7 + 5 * side, -27.5}, {7 + 9 * side, -31}}), {2.2, 1.8, 1.2, 0.6}, bark)
            .flat();
}
void comb(Drawing& d, const Enemy& e, const Moment&) {
    for (double x : {-3.0, 2.0, 7.0}) d.circle({x, -51}, 3.8, red);
    d.part();
    d.polygon({{12, -38}, {23, -34}, {12, -31}}, e.accent, 1);
    d.ellipse({13, -28}, 2.2, 3.6, red).flat();
}
void tail(Drawing& d, const Enemy& e, const Moment& m) {
    // Three feathers from one root, fanned out: their tips start at heights of -34, -26 and -18
    // and sway together.
    for (int i = 0; i < 3; ++i)
        d.stroke({{-14, -16}, {-28.0 + 2 * i, -34 + 8.0 * i + 2 * m.wave()}}, {4, 1.6},
                 i % 2 ? e.accent : e.skin);
}
void helmet(Drawing& d, const Enemy& e, const Moment& m) {
    d.blob({{-15, -36}, {-13, -50}, {0, -56}, {13, -50}, {16, -40}, {0, -43}}, e.accent);
    d.part();
    d.stroke(curve({{0, -55}, {-9, -64}, {-20, -58 + 2 * m.wave()}}), {2, 3.6, 3.4, 3, 1}, red);
}
void wizard_hat(Drawing& d, const Enemy& e, const Moment& m) {
    d.blob({{-15, -44}, {-4, -60}, {-10, -72 + m.wave()}, {4, -64}, {15, -44}, {0, -46}}, e.accent);
    d.line_to({-19, -43}, {19, -43}, 2.4, e.accent);
    d.circle({0, -55}, 2.4, lemon).detail();
}
void antenna(Drawing& d, const Enemy& e, const Moment& m) {
    d.line_to({-4, -46}, {-8 + m.wave(), -58}, 1.1, slate);
    // Takes the same wave as the tip of the rod, so that the lamp stays on it. The colour follows
    // a faster wave and blinks.
    d.circle({-8 + m.wave(), -59}, 3, m.wave(2) > 0 ? red : lemon);
    d.part();
    for (double y : {-16.0, -12.0}) d.line_to({-12, y}, {10, y}, 0.9, e.belly).detail();
}
void treads(Drawing& d, const Enemy& e, const Moment& m) {
    d.box(-25, -13, 25, 1, e.accent, 7);
    for (int i = -2; i <= 2; ++i) {
        d.circle({i * 9.4, -6}, 3.6, steel).flat();
        // One full turn of the spoke per beat, so the wheel is back where it was when the beat
        // starts again.
        d.line_to({i * 9.4, -6}, Point{i * 9.4, -6} + towards(-m.beat * 360) * 3, 0.7, ink).detail();
    }
}
void fins(Drawing& d, const Enemy& e, const Moment& m) {
    d.polygon({{-6, -33}, {-12, -47 + 2 * m.wave()}, {9, -34}}, e.accent, 1);
    d.part();
    d.polygon({{-4, -18}, {-17, -6 - 5 * m.wave(2)}, {8, -16}}, e.accent, 1);
}
void fuse(Drawing& d, const Enemy&, const Moment& m) {
    // Drawn behind the ball, which hides the lower end of this cap.
    d.box(-7, -52, 7, -44, slate, 1.5);
    d.stroke(curve({{0, -52}, {4, -60}, {12, -60}}), {1.3}, tan);
    d.circle({13, -60}, 3 + m.wave(3), orange).flat();
}
void dome(Drawing& d, const Enemy& e, const Moment&) {
    // Stands behind the saucer, whose hull covers its lower half. The eyes come later and lie at y
    // = -33, which puts them inside the glass.
    d.ellipse({0, -29}, 15, 15, e.belly).see_through(0.85).flat();
}
void lamps(Drawing& d, const Enemy&, const Moment& m) {
    for (int i = -2; i <= 2; ++i)
        d.circle({i * 10.0, -16 + std::abs(i) * 0.8}, 2, (i + 6 + int(m.beat * 4)) % 2 ? lemon : red).flat();
}
void leaves(Drawing& d, const Enemy&, const Moment& m) {
    for (double lean : {-50.0, -18.0, 18.0, 50.0})
        d.stroke({{0, -44}, Point{0, -44} + towards(180 + lean + 4 * m.wave()) * 17}, {3.8, 0.6}, leaf);
}
void bandana(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke({{-14, -42}, {14, -43}}, {2.6}, e.accent).flat();
    for (double y : {-3.0, 3.0}) d.stroke({{-14, -42}, {-27, -42 + y + 2 * m.wave()}}, {2.2, 1}, e.accent);
}
void army(Drawing& d, const Enemy& e, const Moment&) {
    d.blob({{-16, -40}, {-14, -52}, {0, -57}, {14, -52}, {17, -40}, {0, -44}}, e.accent);
    d.line_to({-17, -40.5}, {20, -40.5}, 1.8, e.accent);
}
void horns(Drawing& d, const Enemy&, const Moment&) {
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{10 * side, -45}, {17 * side, -50}, {15 * side, -59}}), {3.4, 3, 2.4, 1.8, 1.2, 0.5},
                 cream);
}

void bomb(Drawing& d, const Enemy&, const Moment& m) {
    // The painter is given the Moment and not the pose, so it works the pose out again. From 0.5
    // on the bomb has left the hand; with the blow on frame 11 that is frame 11 itself. Changing
    // the 0.5 here means changing it in Act and in the throwing arm too.
    if (const Act act(m); act.throws && act.effort >= 0.5) return;
    d.circle({6, -3}, 7, night);
    d.circle({11, -10}, 2, orange).flat();
}
void bow(Drawing& d, const Enemy&, const Moment&) {
    d.stroke(curve({{2, -14}, {9, -7}, {9, 7}, {2, 14}}), {1.6}, rust);
    // String and arrow are drawn around the hand at the origin and point right, so turning the
    // hand aims them.
    d.line_to({2, -14}, {2, 14}, 0.5, cream).detail();
    d.line_to({-4, 0}, {13, 0}, 0.9, smoke);
}
void gun(Drawing& d, const Enemy&, const Moment&) {
    d.stroke({{-4, 2}, {2, -1}, {19, -2}}, {2.6, 2.6, 2}, slate);
}
void bazooka(Drawing& d, const Enemy&, const Moment&) {
    d.line_to({-16, -4}, {18, -4}, 4.4, moss);
    d.line_to({18, -4}, {21, -4}, 5.6, bark);
}
void fork(Drawing& d, const Enemy&, const Moment&) {
    d.line_to({-14, 0}, {18, 0}, 1.5, smoke);
    for (double y : {-5.0, 0.0, 5.0}) d.line_to({18, y}, {28, y}, 1.2, smoke);
    d.line_to({18, -5}, {18, 5}, 1.4, smoke);
}
void wand(Drawing& d, const Enemy&, const Moment& m) {
    d.line_to({0, 0}, {12, -6}, 1.3, bark);
    d.circle({14, -7}, 3.4 + 0.6 * m.wave(2), lemon);
}
void knife(Drawing& d, const Enemy&, const Moment&) {
    d.polygon({{3, -2}, {18, -4}, {20, 0}, {3, 2}}, smoke, 0.6);
}
void torch(Drawing& d, const Enemy&, const Moment& m) {
    d.line_to({0, 4}, {4, -8}, 1.8, bark);
    d.stroke({{5, -11}, {6 + m.wave(2), -21}}, {4.6, 0.8}, orange);
    d.circle({5, -11}, 2, lemon).detail();
}

}  // namespace outfit

namespace {

using namespace outline;
using namespace outfit;

// Sprites whose blow falls on a known frame, counted from 0. Without a row here, the effort is
// simply the progress of the sprite.
const Table<Blow> blows{{"pizzagoblin_throwbomb", 11}};

// clang-format off
const Table<Enemy> enemies{
    // words                                                       outline skin    belly   accent  behind  over        held
    {"cheeseslime slimemove slime giantslime bigcheese goop", drop, honey, orange, rust, nullptr, drips, nullptr},
    {"sausageman sausage cigar",                                    pill,   rust,   tan,    bark,   nullptr, moustache, nullptr},
    {"weenie",                                                      pill,   rose,   skin,   honey,  nullptr, drips,    nullptr},
    {"sausagemannocigar_rolling",                                   ball,   rose,   skin,   honey,  nullptr, nullptr,  nullptr},
    {"pizzice icepizza",                                 wedge,  ice,    sky,    sea,    nullptr, slices,   nullptr},
    {"pizzaboy pizzaslice slice",                         wedge,  honey,  orange, red,    nullptr, slices,   nullptr},
    {"canongoblin",                                                 imp,    teal,   mint,   slate,  ears,   army,      bazooka},
    {"pizzagoblin goblin goblinbot",                      imp,    leaf,   mint,   moss,   ears,   nose,      bomb},
    {"archergoblin noisegoblin",                                    imp,    orchid, rose,   grape,  ears,   nose,      bow},
    {"heavybomb fightball",                                         ball,   night,  slate,  red,    fuse,   nullptr,   nullptr},
    {"meatball boulder lonebrick",                                  ball,   cocoa,  rust,   bark,   nullptr, drips,    nullptr},
    {"pizzaball ball giantball",                                    ball,   honey,  red,    red,    nullptr, drips,    nullptr},
    {"weeniesquire squire",                             pill,   tan,    cream,  steel,  nullptr, helmet,   fork},
    {"tank",                                              crate,  moss,   leaf,   slate,  nullptr, treads,   bazooka},
    {"ancho fish",                        fish,   sky,    ice,    sea,    nullptr, fins,     nullptr},
    {"kentukykenny chicken kenny mort mortprojectile", egg,   cream,  honey,  orange, tail,   comb,      torch},
    {"pizzard wizard sirnose",                                       bell,   grape,  orchid, night,  nullptr, wizard_hat, wand},
    {"ranch rancher cowboy",                                        pill,   honey,  lemon,  cocoa,  nullptr, bowler,   gun},
    {"bazookabaddie bazooka",                      pill,   tan,    skin,   moss,   nullptr, army,     bazooka},
    {"miniufo ufo ufogrounded ufolive alien",                       saucer, steel,  mint,   slate,  dome,   lamps,     nullptr},
    {"canonbot",                           crate,  slate,  cream,  steel,  nullptr, antenna,  nullptr},
    {"ghost kingghost ghostjohn deadjohn",                               bell,   mint,   cream,  teal,   nullptr, nullptr,  nullptr},
    {"john demon teeth",                                            crate,  red,    rose,   brick,  horns,  nullptr,   nullptr},
    {"rat ratbaddie",                                        imp,    slate,  rose,   slate,  ears,   nose,      nullptr},
    {"tomato",                                                      ball,   red,    rose,   leaf,   leaves, nullptr,   nullptr},
    {"shroom mushroom",                                             bell,   cream,  rose,   red,    nullptr, wizard_hat, nullptr},
    {"thwomp crusher",                                              crate,  smoke,  steel,  slate,  nullptr, nullptr,  nullptr},
    {"cheesedragon dragon",                                         egg,    honey,  lemon,  rust,   tail,   horns,     nullptr},
    {"monkey baddie",                                        egg,    cocoa,  tan,    bark,   nullptr, nullptr,  knife},
};
// clang-format on

void paint_eyes(Drawing& d, const Silhouette& shape, const Act& act, const Moment& m) {
    // All measures of the face are multiples of the eye's radius, so one number in the silhouette
    // scales the whole expression.
    double size = shape.eye;
    for (double side : {1.0, -1.0}) {
        // The eyes are 1.84 radii apart and therefore overlap slightly, the left one over the
        // right.
        Point eye = shape.face + Point{side * size * 0.92, 0};
        // Closed lids win over everything else: no eyeball, cross or brow is drawn for a sleeper.
        if (act.sleeps) {
            d.stroke(
                 curve({eye - Point{size * 0.7, 0}, eye + Point{0, size * 0.4}, eye + Point{size * 0.7, 0}}),
                 {1}, ink)
                .detail();
            continue;
        }
        // Fear opens the eyes wider and, further down, makes the pupils smaller. At a radius of 7
        // the pupil shrinks from 3.2 to 2.0.
        double open = act.scared ? 1.4 : 1.12;
        const Shape& ball = d.ellipse(eye, size, size * open, white).flat();
        if (act.stunned) {
            double c = size * 0.5;
            d.line_to(eye + Point{-c, -c}, eye + Point{c, c}, 1.1, ink).detail();
            d.line_to(eye + Point{c, -c}, eye + Point{-c, c}, 1.1, ink).detail();
            // Skips the pupil and the angry lid, which would cover the cross.
            continue;
        }
        double pupil = size * (act.scared ? 0.28 : 0.46);
        // Pushed to the right by 0.4 of the radius, the way the enemy looks. In fear it trembles
        // up and down instead of resting a little below the middle.
        d.ellipse(eye + Point{size * 0.4, act.scared ? m.wave(3) : 0.4}, pupil, pupil * 1.2, ink)
            .flat()
            .on(ball);
        if (act.strikes || act.throws || act.winds_up) {
            // A heavy lid from the outside down to the nose.
            Point outside = eye + Point{side * size * 1.1, -size * 1.15},
                  inside = eye + Point{-side * size * 0.9, -size * 0.42};
            d.line_to(outside, inside, size * 0.26, ink).detail();
        }
    }
}

void paint_mouth(Drawing& d, const Silhouette& shape, const Act& act) {
    double size = shape.eye;
    // Placed from the face by the size of the eye, clear of the eyeballs: for the pill, with its
    // face at (5, -38) and an eye of 5.6, the mouth is at about (7.8, -26.5).
    Point mouth = shape.face + Point{size * 0.5, size * 2.05};
    // Teeth are for striking and winding up. Somebody who throws has the angry lids but keeps the
    // mouth that the cases below give him.
    if (act.strikes || act.winds_up) {
        const Shape& teeth = d.box(mouth.x - size * 1.1, mouth.y - size * 0.45, mouth.x + size * 1.1,
                                   mouth.y + size * 0.5, cream, 2)
                                 .flat();
        for (double x : {-0.5, 0.0, 0.5})
            d.line_to(mouth + Point{x * size, -size}, mouth + Point{x * size, size}, 0.5, ink)
                .flat()
                .on(teeth);
    } else if (act.scared || act.stunned) {
        d.ellipse(mouth, size * 0.5, size * (act.scared ? 0.7 : 0.4), brick).detail();
    } else {
        d.stroke(curve({mouth - Point{size * 0.8, 0}, mouth + Point{0, size * 0.2},
                        mouth + Point{size * 0.8, -size * 0.1}}),
                 {1}, ink)
            .detail();
    }
}

}  // namespace

// Needs a sprite whose name fits a row of an enemy table, since the result of match is used
// without a test. The steps depend on each other: pose, then the placement on the ground for the
// legs, then the one for the body, which everything from the back to the near arm is drawn in.
Picture paint_enemy(const SpriteFacts& sprite, int frame) {
    const Enemy& enemy = *match<Enemy>(sprite.name).row;
    const Silhouette& shape = enemy.shape;
    const Moment m(sprite, frame);
    const Act act(m);
    Drawing d(sprite.width, sprite.height);

    // The body fills what can be touched, so that nobody is hurt by air.
    Box touch = sprite.mask.empty()
                    ? Box{sprite.width / 8, sprite.height / 6, sprite.width * 7 / 8, sprite.height - 3}
                    : sprite.mask;
    // The tightest of three limits: height of the touchable box, width of the sprite, and room
    // above the ground for hats. A sprite of 96 by 96 without a mask has a box from 16 to 93,
    // which allows 1.54, 1.55 and 1.34, so the hat decides.
    double size = std::min({touch.height() / 50.0, sprite.width / 62.0, (touch.bottom - 2) / 68.0});
    double stride = act.walks ? m.wave(1, 0.1) : 0, breath = m.wave(1, 0.1);
    // From here on the poses overwrite each other from top to bottom, and the later line wins.
    // Lean is in degrees, tall is a factor, and hover is in the units of the silhouette.
    double tall = 1 + (act.walks ? 0.05 * stride : 0.03 * breath), lean = 0, hover = 0;
    if (act.strikes) lean = 12;
    // Down and back like a spring, and trembling more and more.
    if (act.winds_up) lean = -10 - 8 * act.effort + 2 * m.wave(3), tall = 0.9 - 0.12 * act.effort;
    // Leans back to -14 by the release, snaps forward to 16 and comes upright again: an effort of
    // 0.25 gives -7, one of 0.75 gives 8. The body stretches while it draws back and is squashed
    // afterwards.
    if (act.throws)
        lean = act.effort < 0.5 ? -14 * act.effort * 2 : 16 * (1 - act.effort) * 2,
        tall = 1 + 0.06 * std::sin(act.effort * pi * 2);
    if (act.stunned) lean = 8 * breath;
    // Has to follow the line for the stunned, as the dead are both.
    if (act.dead) lean = -26, hover = 7;
    if (act.scared) tall = 1.07 + 0.03 * m.wave(3);
    // Multiplies instead of setting, so that somebody who is scared in the air keeps the
    // trembling.
    if (act.air) tall *= m.says("fall") ? 1.06 : 1.1;
    if (m.says("dance")) lean = 15 * m.wave(2), hover = 6 * std::abs(m.wave(2));
    if (act.sleeps) tall = 0.86 + 0.03 * breath;
    // The line after this one replaces the hover for the stunned without legs by the lowest y of
    // the outline. For the fish that is -9, which lowers it by 9 units until its belly touches the
    // ground; for the drop it is 2, which lifts it by as much.
    if (shape.hovers) hover = 3 + 2 * breath;
    // Who has neither feet nor tracks lies on its belly, also if it has fallen out of the air.
    if (m.says("stun") && shape.hips == 0 && enemy.behind != outfit::treads)
        hover = std::ranges::max(shape.line, {}, &Point::y).y;
    // A ball on the move stays level, whatever lean its pose has set above.
    if (shape.rolls && (act.walks || m.says("roll"))) lean = 0;
    // The stunned are drawn lower than they are, and those who are held or struck are not.
    const double raised = m.says("stun") || m.says("hitwall") ? 25 : 0;
    Placement ground =
        Placement{}.at({(touch.left + touch.right) / 2.0, touch.bottom - 2.0 - raised}).scaled(size);
    // The legs are drawn in this placement, without lean and stretch, so the feet stay on the
    // ground while the body moves above them.
    d.place = ground;

    // Whoever winds up flashes red on odd frames, and more strongly the closer the blow is: an
    // effort of 0.5 gives 0 and 0.3 by turns. Striking keeps a steady 0.3.
    const double anger = act.strikes ? 0.3 : act.winds_up ? 0.6 * act.effort * (m.frame % 2) : 0;
    // Used for legs, arms and the common body. The outfit painters get the row itself and so the
    // unchanged colour.
    const Color skin = mix(enemy.skin, red, anger);
    if (shape.hips > 0) {
        for (double side : {-1.0, 1.0}) {
            // In the air both legs swing the same way, otherwise in opposite directions, which the
            // sign of side takes care of.
            double swing = act.air ? 0.5 : stride * side * 1.2;
            // Starts 4 units above the lower end of the body, which is drawn later and covers the
            // joint.
            Point hip{side * shape.hips / 2, -shape.legs - 4};
            // A standing foot ends at y = -3, so that its stroke of 3 rests on the ground. When
            // walking, max lifts just one foot at a time, by up to 5.
            Point foot =
                hip + Point{swing * 6,
                            shape.legs + 1 - (act.walks ? std::max(0.0, m.wave(1, 0.35) * side) * 5 : 0)};
            d.part();
            // The leg on the left is shaded more, as the one further away.
            d.line_to(hip, foot, 3, shaded(skin, side < 0 ? 0.35 : 0.2));
            d.stroke({foot - Point{1, 0}, foot + Point{5, 0}}, {3, 3.2}, enemy.accent);
        }
    }
    // Leans and stretches around the height of the hips, so the body does not slide off its legs.
    // What grows taller gets narrower by the square root: a tall of 0.81 makes it 1.11 times as
    // wide.
    d.place = ground.at({0, -shape.legs - hover}).turned(lean).scaled(1 / std::sqrt(tall), tall).at({0, 0});
    // Moves the origin back down by the length of the legs but keeps the turn and the stretch, so
    // silhouettes and clothes can go on counting from the ground. The point (0, -legs) stays where
    // the lean turns around it.
    Placement body_place = d.place =
        Placement{d.place.xx, d.place.xy, d.place.yx, d.place.yy, d.place.of({0, shape.legs})};
    if (enemy.behind) {
        d.part();
        enemy.behind(d, enemy, m);
    }
    // The far arm, the body, what it wears, its face, the near arm.
    auto arm = [&](bool near) {
        // Angles in degrees, and the first pose that fits decides. A throwing arm goes back from
        // -60 to -110, is at 100 once the effort reaches 0.5, and sinks to 80.
        double angle = act.throws
                           ? (act.effort < 0.5 ? -60 - 100 * act.effort : 100 - 40 * (act.effort - 0.5))
                       : act.scared   ? 160 + 14 * m.wave(3)
                       : act.strikes  ? 84 + 10 * stride
                       : act.winds_up ? -70 - 50 * act.effort
                       : act.stunned  ? 10 + 12 * breath
                       : act.air      ? 130
                                      : 24 + 22 * stride;
        // The far arm has its own place for throwing and fear. Otherwise it swings against the
        // near one, and less far.
        if (!near) angle = act.throws ? 70 : act.scared ? 150 : -angle * 0.7;
        Point shoulder = near ? shape.shoulder : shape.shoulder + Point{13, -2},
              hand = shoulder + towards(angle) * 13;
        d.part();
        // The weapon belongs to the near hand, and the dead have dropped it.
        if (near && enemy.held && !act.dead) {
            Placement before = d.place;
            // The weapon's painter draws around the origin and to the right, so this puts the
            // origin into the hand. In an attack the turn follows the arm: at an angle of 84 it is
            // 6, nearly level. At rest the weapon is tilted by -12.
            d.place = before.at(hand).turned(act.throws || act.strikes ? 90 - angle : -12);
            enemy.held(d, enemy, m);
            // The arm itself, the body and the face are still to be drawn in the body's placement,
            // so it has to be put back.
            d.place = before;
            d.part();
        }
        // After the weapon, so that the hand closes over its grip.
        d.stroke({shoulder, hand}, {3, 3.4}, near ? mix(skin, cream, 0.12) : shaded(skin, 0.25));
    };
    if (shape.arms) arm(false);
    d.part();
    // A row with a body painter of its own gets neither the common outline nor the belly, but its
    // silhouette still places the eyes, arms and legs.
    if (enemy.body) {
        enemy.body(d, enemy, m);
    } else {
        const Shape& body = d.blob(shape.line, skin).depth(6);
        d.ellipse(shape.face + Point{2, 21}, 11, 12, enemy.belly).detail().see_through(0.75).on(body);
    }
    if (enemy.over) {
        d.part();
        enemy.over(d, enemy, m);
    }
    d.part();
    // The painters before may have moved the placement, and the face has to sit on the body in any
    // case.
    d.place = body_place;
    paint_eyes(d, shape, act, m);
    paint_mouth(d, shape, act);
    // Last of all, so that the near arm passes in front of body, clothes and face.
    if (shape.arms) arm(true);
    return d.paint();
}

}  // namespace art
