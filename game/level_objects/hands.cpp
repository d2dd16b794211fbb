// Hands that take players along, like it or not

#include "game/level_objects/hands.h"

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/hallways.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_grabbiehand_catch);
SPRITE(spr_grabbiehand_fall);
SPRITE(spr_grabbiehand_release);
SPRITE(spr_grabbiehand_hifive);

constexpr double carry_speed = 14, home_speed = 8;

// The distance is taken on each axis, so this is a square and not a circle, with its edge
// included. With near at 0 the place must match exactly.
bool is_at(const Instance& self, double x, double y, double near) {
    return std::abs(self.x - x) <= near && std::abs(self.y - y) <= near;
}

Sprite caught_look(const obj_player& player) {
    return is_any(player.state, boxxedpep, boxxedpepjump, boxxedpepspin) ? player.spr_boxxedpepair
                                                                         : player.spr_catched;
}

// Called after every move of the hand. Clearing the speeds keeps the player's own motion from
// working against the hold, and a hand with no scale leaves his facing as it was.
void hold_at(obj_player& player, const Instance& hand) {
    player.x = double(hand.x);
    player.y = double(hand.y);
    player.hsp = player.vsp = 0;
    if (hand.image_xscale != 0) player.xscale = sign(hand.image_xscale);
}

}  // namespace

void obj_grabbiehand::settings(Settings& with) {
    parent::settings(with);
    with.field("reverse", reverse);
    with.field("state", state);
}

// The hand must be idle and exactly at home, and the player must not be in another hand already.
// The sated flag stops it from seizing again the player it has just dropped while he still touches
// it.
void obj_grabbiehand::seize(obj_player& player) {
    const bool is_free = is_within_reach(player) && !is_in_a_hand(player);
    if (state != normal || sated || captive || !is_free || !is_at(*this, xstart, ystart, 0)) return;
    captive.take(player, bump, caught_look(player));
    state = grabbing;
}

void obj_grabbiehand::seize(Actor& bomb) {
    if (state != normal || !is_at(*this, xstart, ystart, 0)) return;
    load = bomb;
    state = grabbing;
}

// The order matters: when carry() lets go, the state becomes ejected and the first stretch home
// follows in the same step. After a flight, which comes last, the way home starts a step later.
void obj_grabbiehand::step() {
    if (state == grabbing) carry();
    if (state == ejected) go_home();
    if (is_any(state, transitioncutscene, fall, stun)) fly();
    // This can clear the flag but not set it; let_go() does that. The hand is ready again once no
    // player touches it.
    sated = sated && touches<obj_player>(*this);
}

void obj_grabbiehand::carry() {
    obj_player* player = captive.held();
    Actor* bomb = load.get();
    // Either passenger is enough to go on. Both are looked up afresh in each step, because a
    // player can be taken over and a bomb can vanish on the way.
    if (!player && !bomb) return let_go();  // somebody else has taken it
    sprite_index = spr_grabbiehand_catch;
    hsp = 0;
    vsp = reverse ? carry_speed : -carry_speed;
    // The hand moves first and its passenger is put onto it afterwards. The other way round he
    // would trail one step, 14 pixels, behind.
    scr_collide(*this);
    if (player) hold_at(*player, *this);
    if (bomb) {
        bomb->x = double(x);
        bomb->y = double(y);
        bomb->hsp = bomb->vsp = 0;
    }
    const bool stopped = scr_solid(*this, x, y - 1) || (reverse && scr_solid(*this, x, y + 1));
    // The ride also ends at a hallway, when the captive is stuck, or above the top of the room,
    // where there may be no ceiling to stop it.
    if (stopped || touches<obj_hallway>(*this) || touches<obj_verticalhallway>(*this) || captive.is_stuck() ||
        y < 0)
        let_go();
}

// Every ride and every flight ends here, with or without a passenger. The player is looked up
// before give_back() ends the hold, and his state is read after it, so the test below sees the
// state that he is set free with.
void obj_grabbiehand::let_go() {
    obj_player* player = captive.held();
    captive.give_back();
    // A turn lasts until he lands, and the hand waits below.
    if (player && player->state == skid && player->movespeed <= 0) {
        player->state = jump;
        show(*player, player->spr_machfreefall);
    }
    load = {};
    sated = true;
    sprite_index = spr_grabbiehand;
    state = ejected;
    if (fake) instance_destroy(*this);
}

// Through anything in its way
void obj_grabbiehand::go_home() {
    // The 8 pixels are shared out between the axes so that the hand flies in a straight line. From
    // 30 across and 40 down, a distance of 50, it moves 4.8 and 6.4 in the first step.
    const double way = point_direction(x, y, xstart, ystart);
    x = Approach(x, xstart, std::abs(lengthdir_x(home_speed, way)));
    y = Approach(y, ystart, std::abs(lengthdir_y(home_speed, way)));
    // The shares are fractions and seldom end on the spot, while seize() demands the exact home
    // position. So the last stretch is a jump onto it.
    if (!is_at(*this, xstart, ystart, home_speed)) return;
    x = xstart;
    y = ystart;
    state = normal;
}

// A room can send it off with state=8: after a moment it flies at the nearest player, steers a little, and
// lies there for a while where it came down.
void obj_grabbiehand::fly() {
    constexpr double speed = 12, steers = 0.5, dazed = 50;
    const obj_player& target = nearest_player(*this);
    const double way = point_direction(x, y, target.x, target.y);
    if (state == transitioncutscene) {
        // Until the animation ends the hand stays put; the aim is taken from where the player is
        // at that moment.
        if (!on_last_frame()) return;
        shootdir = way;
        sprite_index = spr_grabbiehand_fall;
        state = fall;
    }
    if (state == fall) {
        // The speeds are built anew from the angle in each step, so the hand keeps its pace of 12
        // while turning after the player bit by bit.
        shootdir = angle_rotate(shootdir, way, steers);
        hsp = lengthdir_x(speed, shootdir);
        vsp = lengthdir_y(speed, shootdir);
        if (hsp != 0) image_xscale = sign(hsp);
    }
    scr_collide(*this);
    // It comes down on the ground, or when no sideways speed is left after scr_collide(). This
    // doesn't return, so the landing step already counts as the first of the 50.
    if (state == fall && (grounded || hsp == 0)) {
        stunned = dazed;
        sprite_index = spr_grabbiehand_catch;
        state = stun;
    }
    if (state != stun) return;
    hsp = 0;
    // The count runs on while the hand is still in the air, but it leaves only from the ground or
    // from below the room.
    if (--stunned <= 0 && (grounded || y > room::height())) let_go();
}

namespace {

const OnTouch<obj_grabbiehand, obj_player> seizes([](obj_grabbiehand& hand, obj_player& player) {
    hand.seize(player);
});
const OnTouch<obj_grabbiehand, obj_pizzagoblinbomb> takes_bomb([](obj_grabbiehand& hand,
                                                                  obj_pizzagoblinbomb& bomb) {
    hand.seize(bomb);
});

// The older kind drops onto who walks below it, and takes him to where the room says. Whoever punches gets a
// high five.

constexpr double sees_across = 50, sees_below = 200;
constexpr int hesitates = 5;  // frames
constexpr double drop_speed = 10, drop_gravity = 0.35, rise_speed = 3, float_speed = 4;
constexpr double fastest = 10, slowest = 0.25, gains = 0.8, loses = 0.5, sets_off_within = 78,
                 brakes_within = 70;
constexpr int cheese_pieces = 8, box_pieces = 5;

struct obj_grabbiehandOLD : Actor {
    OBJECT(obj_grabbiehandOLD, Actor)
    obj_grabbiehandOLD() { drawn_as(*this, spr_grabbiehand); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("dropspotx", dropspotx);
        with.field("dropspoty", dropspoty);
    }
    void step() override;

    void meet(obj_player& player) {
        // Touching the hand matters while it drops; one that rises, carries or goes home passes
        // players by.
        if (stage == dropping && !player_held && is_within_reach(player) && !is_in_a_hand(player))
            seize(player);
    }

  private:
    // A catch runs from waiting through dropping, carrying, letting_go and going_home back to
    // waiting. A miss goes from dropping to rising and then home, and high_five leads straight
    // back to waiting.
    enum Stage { waiting, dropping, rising, carrying, letting_go, going_home, high_five };

    void wait();
    void drop();
    void seize(obj_player& player);
    void carry();
    void release(obj_player& player);

    double dropspotx = 0, dropspoty = 0;  // without one it catches nobody
    Stage stage = waiting;
    Captive player_held;
    int delay = hesitates;
    // The place of the catch is kept because carry() gains speed for as long as the hand is near
    // it.
    double accel = 0, grab_xstart = 0, grab_ystart = 0;
};

void obj_grabbiehandOLD::step() {
    switch (stage) {
        case waiting:
            return wait();
        case dropping:
            return drop();
        case rising:
            y = Approach(y, ystart, rise_speed);
            if (y == ystart) stage = going_home;
            return;
        case carrying:
            return carry();
        case letting_go:
            if (!on_last_frame()) return;
            sprite_index = spr_grabbiehand;
            stage = going_home;
            return;
        case going_home:
            x = Approach(x, xstart, float_speed);
            y = Approach(y, ystart, float_speed);
            if (is_at(*this, xstart, ystart, 0)) stage = waiting;
            return;
        case high_five:
            if (!on_last_frame()) return;
            sprite_index = spr_grabbiehand;
            image_xscale = 1;
            stage = waiting;
    }
}

void obj_grabbiehandOLD::wait() {
    // Both being zero stands for no spot at all, and such a hand doesn't give high fives either. A
    // spot with a single zero is valid.
    if (dropspotx == 0 && dropspoty == 0) return;
    bool somebody = false;
    with<obj_player>([&](const obj_player& player) {
        // Once one player has got his high five the stage has changed, and the others are passed
        // over in this step.
        if (stage != waiting || !is_within_reach(player) || player.sprite_index == player.spr_catched) return;
        const bool below =
            std::abs(player.x - x) <= sees_across && player.y >= y && player.y <= y + sees_below;
        if (below && player.state == punch) {
            delay = hesitates;
            image_xscale = -player.xscale;
            instance_create<obj_bangeffect>(x, y);
            show(*this, spr_grabbiehand_hifive);
            stage = high_five;
        }
        somebody |= below;
    });
    // A step with nobody below leaves the count as it is, neither lowered nor reset. From 5 it
    // reaches 0 on the fifth step in which somebody is seen, and the hand drops.
    if (stage != waiting || !somebody || --delay > 0) return;
    delay = hesitates;
    vsp = drop_speed;
    sprite_index = spr_grabbiehand_fall;
    stage = dropping;
}

void obj_grabbiehandOLD::drop() {
    grav = drop_gravity;
    scr_collide(*this);
    if (grounded || y > room::height()) {
        sprite_index = spr_grabbiehand;
        stage = rising;
    }
}

void obj_grabbiehandOLD::seize(obj_player& player) {
    // The pieces depend on the state he is caught in, so they must come before take() puts him
    // into another one.
    if (player.state == boxxedpep)
        for (int i = 0; i < box_pieces; ++i) instance_create<obj_boxxeddebris>(player.x, player.y);
    if (is_any(player.state, cheesepep, cheesepepstick))
        for (int i = 0; i < cheese_pieces; ++i) create_debris(player.x, player.y, spr_slimedebris);
    player_held.take(player, bump, player.spr_catched);
    player.tauntstoredstate = bodyslam;  // whatever it was before
    accel = vsp = 0;
    grab_xstart = x;
    grab_ystart = y;
    sprite_index = spr_grabbiehand_catch;
    stage = carrying;
}

void obj_grabbiehandOLD::carry() {
    obj_player* player = player_held.held();
    if (!player) {
        sprite_index = spr_grabbiehand;
        stage = going_home;
        return;
    }
    // Setting off comes first where the two areas overlap. Gaining 0.8 a step, the hand reaches 10
    // on its 13th step, 72.4 pixels along a straight line and still within the 78. Braking from 10
    // at 70 pixels away, it moves 9.5, 9 and so on down to 5.5, which leaves 2.5 pixels after nine
    // steps.
    if (is_at(*this, grab_xstart, grab_ystart, sets_off_within))
        accel += gains;
    else if (is_at(*this, dropspotx, dropspoty, brakes_within))
        accel -= loses;
    else
        accel = fastest;
    // The lower bound keeps the hand creeping on. Without it braking could bring it to a halt
    // before the spot, and the player would never be released.
    accel = std::clamp(accel, slowest, fastest);
    x = Approach(x, dropspotx, accel);
    y = Approach(y, dropspoty, accel);
    hold_at(*player, *this);
    // Being within 5 pixels is enough, as release() puts the player exactly on the spot.
    if (is_at(*this, dropspotx, dropspoty, 5)) release(*player);
}

void obj_grabbiehandOLD::release(obj_player& player) {
    player.x = dropspotx;
    player.y = dropspoty;
    player_held.put_down(bodyslam);
    show(player, player.spr_fall);
    show(*this, spr_grabbiehand_release);
    // The hand stays here until step() sees the end of the release animation, and then floats
    // home.
    stage = letting_go;
}

const OnTouch<obj_grabbiehandOLD, obj_player> lands_on([](obj_grabbiehandOLD& hand, obj_player& player) {
    hand.meet(player);
});

}  // namespace
