// It stands at the end of its lair and can't be reached by any blow, only by what is thrown or carried into
// it. It can't reach anybody either, so it sends bowling balls and fire.

#include <cmath>
#include <utility>

#include "game/combat/attacks.h"
#include "game/combat/junk.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/sounds.h"
#include "game/transformations/fire.h"
#include "game/transformations/forms.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_cheesedragon_idle);
SPRITE(spr_cheesedragon_stomp);
SPRITE(spr_cheesedragon_flames);
SPRITE(spr_cheesedragon_hurt);
SPRITE(spr_cheesedragon_goingup);
SPRITE(spr_cheesedragonfire);
SPRITE(spr_bowlingballfalling);
SPRITE(spr_giantkey);
SOUND(sfx_dragonwhoosh);

constexpr int attack_pause = 400;
constexpr double foot_down = 13, breathes_from = 14, breathes_to = 20;  // frames of the animations
constexpr int flame_pause = 30;
constexpr double balls_apart = 125, hop = -11;
constexpr double rises = 4, gone = -1000;
constexpr double push = 6, lift = 4;

constexpr double flame_speed = 4, flames_throw_up = -25;
constexpr double slow_fall = 5, fast_fall = 10, lost = 50;  // pixels below the room

constexpr int pose_frames = 150;
constexpr double overhead = 50;

// They fall through everything.
struct obj_bowlingball : Actor {
    OBJECT(obj_bowlingball, Actor)
    obj_bowlingball() { drawn_as(*this, spr_bowlingballfalling, 0, 0); }
    void step() override {
        // The limit is looser once the ball has hit somebody, so it then drops out of the way at
        // up to about twice the speed.
        if (vsp < (drop ? fast_fall : slow_fall)) vsp += grav;
        x += hsp;
        y += std::floor(vsp);
        if (y > room::height() + lost) instance_destroy(*this);
    }

    bool drop = false;  // it has hit somebody
};

// drop lets each ball strike only once. After that it hops aside and falls on without touching
// anybody again.
const OnTouch<obj_bowlingball, obj_player> bowls_over([](obj_bowlingball& ball, obj_player& player) {
    if (ball.drop || !is_within_reach(player)) return;
    ball.drop = true;
    ball.hsp = 3;
    ball.vsp = -5;
    cry_out(player);
    instance_create<obj_stompeffect>(ball.x, ball.y);
    camera_shake(10, 30);
    player.state = stunned;
    show(player, player.spr_stunned);
});

struct obj_cheesedragonflames : Instance {
    OBJECT(obj_cheesedragonflames, Instance)
    obj_cheesedragonflames() {
        drawn_as(*this, spr_cheesedragonfire, -7);
        image_xscale = -1;
    }
    void step() override { x -= flame_speed; }
    void outside_room() override { instance_destroy(*this); }
};

const OnTouch<obj_cheesedragonflames, obj_player> burn([](obj_cheesedragonflames&, obj_player& player) {
    if (scr_transformationcheck(player)) scald(player, flames_throw_up);
});

// Only the dragon asks who has it.
struct obj_giantkey : Actor {
    OBJECT(obj_giantkey, Actor)
    obj_giantkey() {
        drawn_as(*this, spr_giantkey, -8);
        // Touch is judged by the player's mask, not by the outline of the key's own picture.
        mask_index = spr_player_mask;
        vsp = -10;
    }
    void step() override {
        if (!picked) return scr_collide(*this);
        // If the holder disappears or is put into another state, the key goes at once and leaves
        // his new state alone. Nothing is lost, since meet has already recorded the key.
        if (!playerid || playerid->state != gottreasure) instance_destroy(*this);
    }
    void alarm_rings(int) override {
        playerid->state = normal;
        instance_destroy(*this);
    }

    // Touching goes on while the key is held up, so picked keeps later frames, or a second player,
    // from restarting the pose.
    void meet(obj_player& player) {
        if (picked || !is_within_reach(player)) return;
        picked = true;
        playerid = player;
        x = double(player.x);
        y = player.y - overhead;
        alarm[0] = pose_frames;
        player.state = gottreasure;
        scr_soundeffect(sfx_treasure);
        global.giantkey = 1;
        global.heattime = full_time;
    }

  private:
    bool picked = false;
    Ref<obj_player> playerid;  // who holds it up
};

const OnTouch<obj_giantkey, obj_player> found([](obj_giantkey& key, obj_player& player) {
    key.meet(player);
});

// An alarm starts an attack, step watches its animation for the frames at which something happens,
// and its end leads back to idle and the choice of the next one. A hit by junk breaks this cycle:
// either the dragon flies off upward, or, in its last form, it leaves a body and the key.
struct obj_cheesedragon : Instance {
    OBJECT(obj_cheesedragon, Instance)
    obj_cheesedragon() {
        drawn_as(*this, spr_cheesedragon_idle);
        mask_index = spr_cheesedragon_idle;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("lastform", lastform);
    }

    void create() override {
        image_xscale *= -1;  // players come from the left
        alarm[next_attack] = attack_pause;
    }
    void room_start() override {
        // Goes through destroyed(), which decides about the key, so a quiet removal wouldn't do
        // here.
        if (remembers(global.baddieroom, *this)) instance_destroy(*this);
    }
    void alarm_rings(int which) override {
        if (which == next_flame) return breathe();
        show(*this, attackcycle);
        // Set as the attack begins, so the 400 frames run from one start to the next and include
        // the animation.
        alarm[next_attack] = attack_pause;
    }
    void step() override;
    void destroyed() override;

    void be_struck_by(obj_junk& junk);

    bool lastform = false;  // it has nowhere left to fly, and the key

  private:
    enum Alarm { next_attack, next_flame };

    // Rounds the frame down, so the whole of frame 20 still belongs to the breath.
    bool breathes() const {
        const double frame = std::floor(image_index);
        return sprite_index == spr_cheesedragon_flames && frame >= breathes_from && frame <= breathes_to;
    }
    void breathe();
    void stomp();

    Sprite attackcycle = spr_cheesedragon_flames;
    bool attacked = false;  // its foot has come down
};

void obj_cheesedragon::step() {
    if (ended(*this, attackcycle)) {
        sprite_index = spr_cheesedragon_idle;
        attacked = false;
        // Chosen only after the finished attack has been recognised by this same field. The first
        // attack is always the flames, later ones are random.
        attackcycle = choose(spr_cheesedragon_stomp, spr_cheesedragon_flames);
    }
    // The animation can stay on frame 13 for several steps, and attacked keeps that from becoming
    // several stomps. It is cleared when the attack ends.
    if (sprite_index == spr_cheesedragon_stomp && std::floor(image_index) == foot_down && !attacked) stomp();
    // Starts the flames only while their alarm is idle. From then on breathe sets it again itself.
    if (breathes() && std::as_const(alarm)[next_flame] < 0) alarm[next_flame] = 1;

    if (ended(*this, spr_cheesedragon_hurt)) sprite_index = spr_cheesedragon_goingup;
    // At 4 pixels a frame, a dragon at y = 200 needs 300 frames to reach -1000, where it is
    // destroyed.
    if (sprite_index == spr_cheesedragon_goingup) y -= rises;
    if (y <= gone) instance_destroy(*this);
}

void obj_cheesedragon::stomp() {
    attacked = true;
    // Enemies in the air are left out, so a stomp can't lift them a second time.
    with<obj_baddie>([](obj_baddie& enemy) {
        if (!enemy.grounded) return;
        enemy.vsp = hop;
        enemy.hsp = 0;
    });
    scr_soundeffect(sfx_groundpound);
    camera_shake(20, 60);
    // Five balls start just above the room, around player 1: with him at x = 500 they fall at 250,
    // 375, 500, 625 and 750.
    for (int ball = -2; ball <= 2; ++ball)
        instance_create<obj_bowlingball>(player1().x + ball * balls_apart, -10);
}

void obj_cheesedragon::breathe() {
    instance_create<obj_cheesedragonflames>(x - 50, y + random_range(0, 100));
    scr_soundeffect(sfx_dragonwhoosh);
    // The flame comes before this question, so an alarm set near the end of the breath still sends
    // one last flame, and then the series stops.
    if (breathes()) alarm[next_flame] = flame_pause;
}

void obj_cheesedragon::be_struck_by(obj_junk& junk) {
    for (int piece = 0; piece < 5; ++piece) {
        instance_create<obj_baddiegibs>(x, y);
        instance_create<obj_slapstar>(x, y);
    }
    camera_shake(10, 30);
    scr_soundeffect(sfx_hitenemy);
    if (!lastform) {
        // Remembered as soon as it is struck, not when it is out of sight, so leaving the room
        // during its flight doesn't bring it back.
        ds_list_add_unique(global.baddieroom, id());
        // Gone with the first hit, or it would strike again while it overlaps the dragon.
        instance_destroy(junk);
        show(*this, spr_cheesedragon_hurt);
        // An attack starting now would replace the hurt animation, which has to end for the flight
        // to begin.
        alarm[next_attack] = -1;
        return;
    }
    auto& body = instance_create<obj_sausageman_dead>(x, y);
    body.sprite_index = spr_cheesedragon_hurt;
    // The body shows the last picture of the animation: with 8 frames that is index 7.
    body.image_index = frame_count(spr_cheesedragon_hurt) - 1;
    instance_destroy(*this);
}

// On later visits it dies again, so the key is still there for whoever has left it.
void obj_cheesedragon::destroyed() {
    // A dragon that flew off is already in the list, hence the unique add.
    ds_list_add_unique(global.baddieroom, id());
    if (lastform && !global.giantkey) instance_create<obj_giantkey>(x, y);
}

const OnTouch<obj_cheesedragon, obj_junk> struck([](obj_cheesedragon& dragon, obj_junk& junk) {
    dragon.be_struck_by(junk);
});

const OnTouch<obj_cheesedragon, obj_player> pushes_back([](obj_cheesedragon&, obj_player& player) {
    if (!is_within_reach(player)) return;
    // He is turned to the right, toward the dragon, before the bounce, whichever way he was
    // looking.
    player.xscale = 1;
    bounce_off(player, push, lift);
    player.sprite_index = player.spr_bump;
});

}  // namespace
