// With a chicken in the arms: a feathered second jump, and a beak that breaks blocks and hooks into things

#include "game/transformations/chicken.h"
#include "game/player/memory.h"

#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/forms.h"
#include "game/transformations/rider.h"

using enum actor_state;

namespace {

SPRITE(spr_mortdebris);
SPRITE(spr_morthitbox_up);
SPRITE(spr_morthitbox_down);
SOUND(sfx_mortpeck);
SOUND(sfx_mortpeckup);
SOUND(sfx_mortpeckdown);
SOUND(sfx_morthook);

constexpr double walk_speed = 8, walk_gains = 0.8, steering = 0.5;
constexpr double jump_speed = -11, high_jump = -14;
constexpr double peck_speed = 12, peck_dive = 3;
constexpr double step_pause = 16, trail_pause = 5, feet = 43;

// Having a chicken means being in one of these four states. The flag player.mort, which
// use_chicken sets, isn't asked here.
bool carries_chicken(const obj_player& player) {
    return is_any(player.state, mort, mortjump, mortattack, morthook);
}

bool somebody_carries_chicken() {
    bool somebody = false;
    with<obj_player>([&](const obj_player& player) { somebody |= carries_chicken(player); });
    return somebody;
}

void ruffle_feathers(const obj_player& player, int feathers) {
    for (int feather = 0; feather < feathers; ++feather) create_debris(player.x, player.y, spr_mortdebris);
}

// Each takes off in its own way: from the ground, from a landing, from a hook.
void take_off(obj_player& player, Sprite sprite, double vsp) {
    // The waiting press is used up here, or it could count as a second jump at the next landing.
    forget_jump(player);
    player.vsp = vsp;
    // Lets cut_jump shorten this jump too. Whoever wants a jump of fixed height has to set
    // jumpstop again after this call, as the hook does.
    player.jumpstop = false;
    show(player, sprite);
    player.state = mortjump;
}

// The beak

struct Peck {
    // What the three pecks differ in. mort_attack tells them apart by address, so there must be
    // just one object for each, bound by reference; a copy would match none.
    Sprite sprite, mask;
    double angle;
    Sound sound;
};
const Peck peck_ahead{spr_player_mortattackfront, spr_morthitbox, 0, sfx_mortpeck};
const Peck peck_up{spr_player_mortattackup, spr_morthitbox_up, 90, sfx_mortpeckup};
const Peck peck_down{spr_player_mortattackdown, spr_morthitbox_down, 270, sfx_mortpeckdown};

// Both the ground and the air state call this last, so a peck takes the place of the state they
// have just chosen. A jump begun in the same frame keeps its vsp under a peck ahead or up.
void mort_attack(obj_player& player) {
    if (!player.key_slap2) return;
    if (player.move != 0) player.xscale = player.move;
    // Up goes before down, and down counts only in the air: who holds it on the ground pecks
    // ahead.
    const Peck& peck = player.key_up ? peck_up : player.key_down && !player.grounded ? peck_down : peck_ahead;
    // Signed, so facing left gives -12. The other two pecks leave the speed as it was.
    if (&peck == &peck_ahead) player.movespeed = player.xscale * peck_speed;
    // Set, not added: who was rising at -11 goes down at 3 at once.
    if (&peck == &peck_down) player.vsp = peck_dive;
    show(player, peck.sprite);
    player.state = mortattack;
    if (&peck != &peck_ahead) leave_blue_trail(player, trail_pause);
    scr_soundeffect(peck.sound);

    auto& beak = instance_create<obj_morthitbox>(player.x, player.y);
    // The beak knows its owner by this, and the hook finds the player through it.
    beak.playerid = player;
    beak.mask_index = peck.mask;
    beak.image_angle = peck.angle;
    beak.image_xscale = player.xscale;
}

void leave_trail(obj_player& player) {
    // The count is tested before it goes down. From 5, five calls return and the sixth, at 0,
    // leaves an image and starts again.
    if (player.punch_afterimage-- > 0) return;
    player.punch_afterimage = trail_pause;
    // A runner's own images would be gone at once: a peck is no run.
    create_mach3effect(player.x, player.y, looks_of(player), player.image_index, true).xscale = player.xscale;
}

// There is no steering during a peck: movespeed stays as mort_attack left it until the last frame
// of the animation, and only then is the next state chosen.
void scr_player_mortattack(obj_player& player) {
    player.image_speed = 0.45;
    player.hsp = player.movespeed;
    leave_trail(player);
    if (!player.on_last_frame()) return;
    player.landAnim = false;
    // Being grounded isn't enough. With vsp at 0 or below it goes on as a jump.
    const bool stands = player.grounded && player.vsp > 0;
    player.sprite_index = stands ? spr_player_mortidle : spr_player_mortjump;
    player.state = stands ? mort : mortjump;
}

// On the ground

double pace(const obj_player& player) {  // of the animation
    // movespeed carries a sign in these states, so walking left has to be made positive first.
    const double speed = std::abs(player.movespeed);
    // At a speed of 2 it is 0.35, at 5 it is 0.45 and at 8 it is 0.6. With no direction held it is
    // 0.35, however fast the player still slides.
    return player.move == 0 || speed < 3 ? 0.35 : speed < 6 ? 0.45 : 0.6;
}

void show_walk(obj_player& player) {
    // land() sets landAnim, and the landing sprite then plays to its end before walking or
    // standing may replace it.
    if (player.landAnim && !player.on_last_frame()) return;
    player.landAnim = false;
    player.sprite_index = player.move != 0 ? spr_player_mortwalk : spr_player_mortidle;
}

void raise_dust(obj_player& player) {
    // A cloud sets 16, the next 16 calls count it down, and the 17th makes another cloud. The
    // count also runs while standing still, so after a rest the first step raises dust at once.
    if (player.steppybuffer > 0) {
        --player.steppybuffer;
    } else if (player.move != 0 && player.hsp != 0) {
        player.steppybuffer = step_pause;
        create_particle(player.x, player.y + feet, particle_stepcloud);
    }
}

void scr_player_mort(obj_player& player) {
    // Taken before steer() changes movespeed, so what is held now reaches hsp in the next frame.
    player.hsp = player.movespeed;
    // Cleared in every frame on the ground, so who walks off an edge still has the feathered jump.
    player.doublejump = player.jumpstop = false;
    steer(player, walk_speed, walk_gains, walk_gains);
    halt_at_wall(player);
    player.image_speed = pace(player);
    show_walk(player);
    // Comes before jump_waits is asked, so that a press in this very frame counts.
    remember_jump(player);
    if (!player.grounded) {
        player.sprite_index = spr_player_mortjump;
        player.state = mortjump;
    } else if (jump_waits(player)) {
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
        create_particle(player.x, player.y, particle_jumpcloud);
        take_off(player, spr_player_mortjumpstart, jump_speed);
    } else {
        raise_dust(player);
    }
    mort_attack(player);
}

// In the air

void land(obj_player& player) {
    // Without a waiting press the player lands and walks on with the speed he has. With one he
    // leaves the ground again at once, at -14 instead of the -11 of a jump from standing.
    if (!jump_waits(player)) {
        player.landAnim = true;
        show(player, spr_player_mortland);
        player.state = mort;
        return;
    }
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    create_particle(player.x, player.y, particle_dashcloud);
    // This way never passes through scr_player_mort, which would otherwise give the second jump
    // back.
    player.doublejump = false;
    take_off(player, spr_player_mortjumpstart, high_jump);
}

void scr_player_mortjump(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = player.movespeed;
    remember_jump(player);
    cut_jump(player);
    steer(player, walk_speed, steering, steering);
    halt_at_wall(player);
    if (ended(player, spr_player_mortjumpstart)) player.sprite_index = spr_player_mortjump;
    // The second start sprite comes from leaving a hook; both run on into the same sprite.
    if (ended(player, spr_player_mortdoublejump) || ended(player, player.spr_mortdoublejumpstart))
        player.sprite_index = player.spr_mortdoublejump;

    // Landing is asked first, so a press in the frame of landing makes the high jump and not the
    // feathered one.
    if (has_come_down(player)) {
        land(player);
    } else if (!player.doublejump && player.key_jump) {
        play_own(player, sfx_doublejump, sfx_VIZUZ_jump);
        // take_off leaves this alone, so it stays spent until the ground, a jump from landing or a
        // hook clears it.
        player.doublejump = true;
        ruffle_feathers(player, 4);
        take_off(player, spr_player_mortdoublejump, jump_speed);
    }
    mort_attack(player);
}

// On the way to a hook

Memory<Ref<Instance>> morthookID;

void scr_player_morthook(obj_player& player) {
    player.image_speed = 0.35;
    // The player is moved by setting x and y below, so his own speed must not be added to it.
    player.hsp = player.vsp = 0;
    player.doublejump = false;
    const Instance* hook = morthookID[player].get();
    // The hook may be gone before he gets there. He then falls, still with the chicken, and with a
    // second jump to use.
    if (!hook) {
        player.sprite_index = player.spr_fall;
        player.state = mortjump;
        return;
    }
    // Each axis goes up to 12 pixels a frame by itself: 30 across and 10 down take three frames
    // across (12, 12, 6) but one down. Approach ends exactly on the target, so comparing with !=
    // below is enough.
    player.x = Approach(player.x, hook->x, peck_speed);
    player.y = Approach(player.y, hook->y, peck_speed);
    if (player.x != hook->x || player.y != hook->y) return;
    scr_soundeffect(sfx_morthook);
    ruffle_feathers(player, 4);
    instance_create<obj_speedlinesup>(player.x, player.y).playerid = player;
    // Away in the direction he faces, faster than the 8 he can walk.
    player.movespeed = player.xscale * peck_speed;
    take_off(player, player.spr_mortdoublejumpstart, high_jump);
    player.jumpstop = true;  // it always carries as high
}

// signed_speed goes with the states that use movespeed as hsp, sign and all. On the way to a hook
// movespeed isn't used until the end.
const PlayerState states[] = {{mort, scr_player_mort, other_form | signed_speed},
                              {mortjump, scr_player_mortjump, other_form | signed_speed},
                              {mortattack, scr_player_mortattack, other_form | signed_speed},
                              {morthook, scr_player_morthook, other_form}};

}  // namespace

// Where chickens come from, and what takes them away

namespace {

SPRITE(spr_mortspawn);
SPRITE(spr_mortfall);
SPRITE(spr_mortland);
SPRITE(spr_mortidle);
SPRITE(spr_well);
SPRITE(spr_morthook);
SPRITE(spr_corn);
SPRITE(spr_corneaten);

// The sprite is the chicken's whole state: it springs up, falls, lands and stands, one after the
// other. It can be picked up from landing on.
struct obj_mort : Actor {
    OBJECT(obj_mort, Actor)
    obj_mort() {
        drawn_as(*this, spr_mortspawn);
        mask_index = spr_player_mask;
        vsp = -15;
    }
    void step() override {
        if (ended(*this, spr_mortspawn))
            sprite_index = spr_mortfall;
        else if (sprite_index == spr_mortfall && grounded)
            show(*this, spr_mortland);
        else if (ended(*this, spr_mortland))
            sprite_index = spr_mortidle;
        scr_collide(*this);
    }
};

const OnTouch<obj_mort, obj_player> picked_up([](obj_mort& chicken, obj_player& player) {
    // Besides a chicken still in the air, this leaves out players who already have one and those
    // on the cow.
    if (is_any(chicken.sprite_index, spr_mortspawn, spr_mortfall) || !is_within_reach(player) ||
        carries_chicken(player) || player.state == ridecow)
        return;
    explain_form("This is the mort powerup text csirke porkolt", global.tv_mort, "mort");
    ruffle_feathers(player, 6);
    // The chicken's states want a signed speed. Who runs left at 8 has to come in with -8, and hsp
    // has that sign.
    player.movespeed = player.hsp;
    player.state = mort;
    instance_destroy(chicken);
});

// Gives a chicken to whoever touches it without having one, and not another while its last one is
// still about. Picking that up destroys it, which empties the reference and makes the well ready
// again.
struct obj_well : Instance {
    OBJECT(obj_well, Instance)
    obj_well() { drawn_as(*this, spr_well, 10); }
    void step() override {
        constexpr double above = 50;
        bool wanted = false;
        with_met<obj_player>(*this, x, y,
                             [&](const obj_player& player) { wanted |= !carries_chicken(player); });
        if (chicken || !wanted) return;
        // Goes before the new one is made, or that would be destroyed as well. Chickens of other
        // wells go too, so one loose chicken is left.
        with<obj_mort>([](obj_mort& other) { instance_destroy(other); });
        chicken = instance_create<obj_mort>(x, y - above);
    }

  private:
    Ref<obj_mort> chicken;
};

// The chicken leaves its player for it. It grows again for the next one, or who took another would keep it
// for ever.
struct obj_mortgrain : Instance {
    OBJECT(obj_mortgrain, Instance)
    obj_mortgrain() { drawn_as(*this, spr_corn); }
    void step() override {
        if (sprite_index == spr_corneaten && somebody_carries_chicken()) sprite_index = spr_corn;
    }
};

const OnTouch<obj_mortgrain, obj_player> eaten([](obj_mortgrain& corn, obj_player& player) {
    // Only in the state mort: who jumps or pecks his way through the corn keeps his chicken. The
    // sprite is also the mark that it has been eaten.
    if (player.state != mort || corn.sprite_index == spr_corneaten) return;
    cure(player);
    corn.sprite_index = spr_corneaten;
});

struct obj_morthook : Instance {
    OBJECT(obj_morthook, Instance)
    obj_morthook() { drawn_as(*this, spr_morthook); }
    // Only a hint for the eye; hooked doesn't look at it.
    void step() override { image_alpha = somebody_carries_chicken() ? 1 : 0.5; }
};

const OnTouch<obj_morthook, obj_morthitbox> hooked([](obj_morthook& hook, obj_morthitbox& beak) {
    obj_player* player = beak.playerid.get();
    // A beak outlives the chicken of who was hurt.
    if (!player || !is_within_reach(*player) || !is_any(player->state, mort, mortjump, mortattack)) return;
    // Must be set before scr_player_morthook runs, which reads its target from here. On the way
    // the state is morthook, which the test above turns away, so another hook can't take over.
    morthookID[*player] = hook;
    player->state = morthook;
    instance_destroy(beak);
});

}  // namespace

void use_chicken(obj_player& player) {
    // Works only in the air and doesn't enter the four states above: the jump leaves the player in
    // his own state, the throw puts him into pistol.
    if (!global.mort || player.grounded) return;
    // With jump and slap in one frame the jump wins, unless it is spent.
    if (player.key_jump && !player.doublejump) {
        player.doublejump = true;
        player.mort = true;
        player.vsp = jump_speed;
        show(player, player.spr_mortdoublejumpstart);
        ruffle_feathers(player, 6);
    } else if (player.key_slap2 && player.shoot) {
        // It starts 20 pixels ahead of the facing: from x 100, facing left, at 80.
        auto& thrown = instance_create<obj_shotgunbullet>(player.x + 20 * player.xscale, player.y);
        thrown.image_xscale = player.xscale;
        thrown.sprite_index = spr_mortprojectile;
        player.mort = true;
        show(player, player.spr_mortthrow);
        player.state = pistol;
        camera_shake(3, 3);
    }
}
