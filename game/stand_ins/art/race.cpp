/*
 * Draws the sprites of a horse race, a few booths and assorted props, each by a free function that
 * adds shapes to a Drawing, from what lies at the back to the details in front. The table at the
 * end ties lists of sprite names to these functions, mostly with a size. Where several names share
 * one function, it asks the Moment with says() which of them is shown, and takes its motion from
 * wave(), frame or progress. Nothing is remembered between calls, so a frame depends on its Moment
 * alone.
 */
#include "game/stand_ins/art/motif.h"

// The horse race, the booths, and small gadgets
namespace art {

namespace {

// The cloth is held at the pole and free at the other side: just the two right corners take the
// wave. Its free edge is measured from the sprite's width, so at 64 wide it runs from x 10 to 59.
void cloth(Drawing& d, const Moment& m, bool checkered, Color color) {
    const double w = m.width, h = m.height, wave = m.wave() * 3;
    d.line_to({8, 6}, {8, h + 2}, 3, cream);
    d.part();
    const Shape& flag = d.polygon({{10, 8}, {w - 5, 10 + wave}, {w - 5, 44 + wave}, {10, 42}}, color, 2);
    if (!checkered) return;
    // Odd rows begin one column later, which makes the chequers: rows 0 and 2 fill columns 0 and
    // 2, row 1 fills columns 1 and 3. The squares move by half the wave, a middle way between the
    // still edge at the pole and the free one.
    for (int row = 0; row < 3; ++row)
        for (int column = row % 2; column < 4; column += 2)
            d.box(10 + column * 12, 8 + row * 12 + wave / 2, 22 + column * 12, 20 + row * 12 + wave / 2, ink)
                .detail()
                .on(flag);
}

void start_flag(Drawing& d, const Moment& m) {
    // The second condition groups as "starting" and an odd frame, so the flag blinks between lemon
    // and leaf until it has started. The plain start sprite matches neither word and stays leaf.
    cloth(d, m, false, m.says("started") ? steel : m.says("starting") && m.frame % 2 ? lemon : leaf);
}
void finish_flag(Drawing& d, const Moment& m) { cloth(d, m, true, cream); }

void racer(Drawing& d, const Moment& m) {
    const bool wins = m.says("win"), loses = m.says("lose");
    // Both endings stop the legs. A loser's head hangs 14 lower, since y grows downwards, and a
    // winner's is held 4 higher and bobs.
    const double stride = wins || loses ? 0 : m.wave() * 11, nod = loses ? 14 : wins ? -4 + m.wave() * 3 : 0;
    // The sign of side moves a leg off its hip and also gives its swing, so the two legs of a pair
    // go opposite ways. With a stride of 11 the feet at hip 28 stand at x 12 and 44.
    for (double hip : {28.0, 62.0})
        for (double side : {-1.0, 1.0})
            d.line_to({hip + side * 4, 50}, {hip + side * 5 + side * stride, 77}, 3.6,
                      side < 0 ? bark : cocoa);
    d.stroke(curve({{18, 40}, {6, 44 + m.wave() * 4}, {4, 60}}), {4, 2}, honey);
    d.part();
    d.ellipse({45, 44}, 30, 13, cocoa);
    // The neck begins at a fixed point on the body and only its far end nods. Muzzle, mane and eye
    // add the same nod; a new part of the head has to do so too, or it stays behind.
    d.stroke({{66, 40}, {78, 20 + nod}}, {9, 7}, cocoa);
    d.stroke({{78, 18 + nod}, {90, 24 + nod}}, {7, 5}, tan);
    d.stroke(curve({{62, 32}, {68, 18 + nod}, {76, 8 + nod}}), {4, 4}, honey);
    d.part();
    const Shape& number = d.box(34, 32, 54, 52, red, 3);
    d.line_to({44, 36}, {44, 48}, 1.8, cream).detail().on(number);
    d.circle({80, 16 + nod}, 2.4, ink).detail();
}

void head(Drawing& d, const Moment& m) {
    d.circle({32, 32}, 28, m.frame ? lemon : honey);
    d.part();
    d.stroke({{26, 46}, {30, 24}}, {10, 8}, cocoa);
    d.stroke({{30, 22}, {46, 30}}, {8, 6}, tan);
    d.circle({32, 20}, 2.4, ink).detail();
}

void fence(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, honey, 3);
    d.part();
    const Shape& board = d.box(7, 7, 57, 57, cocoa, 2);
    d.stroke(curve({{20, 18}, {19, 40}, {32, 50}, {45, 40}, {44, 18}}), {5}, smoke)
        .flat()
        .on(board);  // a horseshoe
}

// Everything is measured from the given point, so that rat_stop and booth can share the rat. It
// reaches about 22 to the left of that point and 17 to the right.
void small_rat(Drawing& d, Point at) {
    d.ellipse(at, 14, 7, steel).flat();
    d.circle(at + Point{12, -8}, 4, rose).flat();
    d.circle(at + Point{16, -2}, 1.5, ink).detail();
    d.stroke(curve({at + Point{-13, 0}, at + Point{-19, 4}, at + Point{-22, -4}}), {1.5}, rose).flat();
}

// A rat that waits for its rider, who presses up
void rat_stop(Drawing& d, const Moment&) {
    d.box(4, 52, 60, 66, brick, 2);
    d.part();
    // The shift makes up for the scaling: x 30 becomes -12 + 1.4 * 30 = 30, so the rat grows
    // without moving sideways. Its middle comes to y 42, and its belly just above the bricks at
    // 52, which were drawn before and keep their size.
    d.place = d.place.at({-12, 0}).scaled(1.4);
    small_rat(d, {30, 30});
    d.box(22, 20, 36, 26, red, 2).flat();
}

// The booths: a curtain that somebody changes behind, and above it what comes out of the other one
void booth(Drawing& d, const Moment& m) {
    // Curtain, shaking and sign are chosen apart from each other. So rozudevswitch1 has the grape
    // curtain but the hat above it, and rozudevsign the teal one with the rat.
    const bool riders = m.says("rozudevswitch1") || m.says("rozudevswitch2") || m.says("pepsign");
    const bool shakes = m.says("rarividswitch2") || m.says("rozudevswitch2");
    const double sway = shakes ? m.wave(4) * 3 : 0;
    d.box(5 + sway, 30, 59 + sway, 98, riders ? grape : teal, 3);
    const Shape& curtain = d.box(12 + sway, 38, 52 + sway, 98, riders ? orchid : mint, 2);
    // The upper end of a fold goes with the booth and the lower end against it, so the cloth seems
    // to swing. Without sway the folds hang straight.
    for (double fold : {22.0, 32.0, 42.0})
        d.line_to({fold + sway, 40}, {fold - sway, 96}, 1, riders ? grape : teal).detail().on(curtain);
    d.part();
    d.box(2, 2, 62, 30, cream, 4);
    const bool rat = m.says("rozudevsign") || m.says("rozudevswitch2");
    if (rat) {
        small_rat(d, {30, 18});
    } else {
        d.circle({32, 18}, 8, skin).flat();
        d.box(23, 7, 41, 13, red, 2).flat();
    }
}

void cow(Drawing& d, const Moment& m) {
    const double stride = m.says("run") ? m.wave() * 9 : 0;
    for (double hip : {24.0, 62.0})
        for (double side : {-1.0, 1.0})
            d.line_to({hip + side * 5, 44}, {hip + side * 5 + side * stride, 61}, 4,
                      side < 0 ? smoke : cream);
    d.part();
    const Shape& body = d.box(10, 14, 72, 48, cream, 10);  // flat on top: to stand on
    d.ellipse({26, 24}, 11, 8, night).detail().on(body);
    d.ellipse({52, 38}, 13, 8, night).detail().on(body);
    d.ellipse({40, 50}, 8, 5, rose).flat();
    d.part();
    d.line_to({72, 15}, {69, 7}, 2, honey);
    d.line_to({86, 15}, {89, 7}, 2, honey);
    d.box(68, 14, 90, 36, cream, 6);
    d.box(72, 28, 95, 42, rose, 6);
    d.circle({81, 21}, 2.2, ink).detail();
}

// Two hats and arrows between them
void toggle(Drawing& d, const Moment&) {
    d.circle({32, 32}, 29, cream);
    d.part();
    d.box(12, 26, 28, 38, red, 3);
    d.box(36, 26, 52, 38, honey, 3);
    d.stroke(curve({{18, 20}, {32, 12}, {46, 20}}), {2.5}, ink).detail();
    d.stroke(curve({{46, 44}, {32, 52}, {18, 44}}), {2.5}, ink).detail();
}

// A flag on a pole that goes up once somebody has come so far
void checkpoint(Drawing& d, const Moment& m) {
    // The flag's upper edge goes from y 66 at the foot of the pole to y 8 at the top; at half
    // progress it is at 37. The plain checkpoint matches neither word and stays down.
    const double up = m.says("activated") ? 1 : m.says("activating") ? m.progress : 0, top = 66 - 58 * up;
    d.box(18, 86, 46, 98, slate, 3);
    d.line_to({32, 6}, {32, 88}, 3, cream);
    d.part();
    // The flutter is multiplied by the height, so a flag that is down hangs still. It turns from
    // steel to leaf as soon as it has left the ground.
    d.polygon({{34, top}, {60, top + 11 + m.wave() * up * 2}, {34, top + 22}}, up > 0 ? leaf : steel, 2);
}

void plane(Drawing& d, const Moment& m) {
    d.stroke({{130, 20}, {60, 52}, {24, 70}}, {10, 19, 12}, smoke);
    d.polygon({{120, 20}, {146, 2}, {142, 30}}, red, 3);
    d.part();
    d.polygon({{90, 46}, {66, 62}, {104, 90}, {120, 84}}, steel, 3);
    d.circle({46, 52}, 7, sky).flat();
    // The propeller's ends trade heights as the frames go on: frame 0 draws it steeply from y 58
    // to 86, and frame 1 level at 72.
    d.line_to({14, 58 + m.frame * 14.0}, {20, 86 - m.frame * 14.0}, 3, ink);
    d.part();
    d.circle({138, 44 - m.frame * 6.0}, 10, slate);
}

void alien(Drawing& d, const Moment& m) {
    d.line_to({32, 16}, {32 + m.wave() * 4, 4}, 2, leaf);
    d.stroke({{32, 44}, {32, 51}}, {8, 10}, leaf);
    d.part();
    d.ellipse({32, 28}, 20, 16, mint);
    d.ellipse({24, 29}, 5, 7, ink, 15).detail();
    d.ellipse({40, 29}, 5, 7, ink, -15).detail();
}

void bullet(Drawing& d, const Moment& m) {
    const double nod = m.wave() * 1.5;
    d.stroke({{16, 9 + nod}, {16, 14 + nod}}, {3, 6}, rust);
    d.part();
    d.box(9, 13 + nod, 23, 28 + nod, honey, 1);
}

void lamp(Drawing& d, const Moment& m) {
    // The table gives no size for lamps, so the post is centred by the sprite's own width and runs
    // down past its lower edge, however tall it is.
    const double w = m.width, h = m.height;
    d.line_to({w / 2, 30}, {w / 2, h + 2}, 3.5, slate);
    d.part();
    d.circle({w / 2, 22}, 16, m.frame % 2 ? lemon : honey);
    d.box(w / 2 - 12, 3, w / 2 + 12, 9, slate, 2);
}

const Table<Motif> pictures{
    {"spr_rarividswitch1 spr_rarividswitch2 spr_rozudevsign spr_rozudevswitch1 spr_rozudevswitch2 "
     "spr_pepsign",
     booth, 64, 96},
    {"spr_cow spr_cow_run", cow, 96, 64},
    {"spr_brickrozudev", rat_stop, 64, 64},
    {"spr_characterswitch", toggle, 64, 64},
    {"spr_checkpoint spr_checkpoint_activating spr_checkpoint_activated", checkpoint, 64, 96},
    {"spr_crashingplane", plane, 160, 96},
    {"spr_alienfollow", alien, 64, 64},
    {"spr_bulletcollectible", bullet, 32, 32},
    {"spr_lampost spr_lightlamp", lamp},
    {"spr_horsey_start spr_horsey_starting spr_horsey_started", start_flag, 64, 96},
    {"spr_horsey_end", finish_flag, 64, 96},
    {"spr_horsey spr_horsey_win spr_horsey_lose", racer, 96, 80},
    {"spr_icon_horsey", head, 64, 64},
    {"spr_horseyblock", fence, 64, 64},
};

}  // namespace

}  // namespace art
