// A lump of cheese: slow on its feet, but it clings to every wall and jumps off again.

#include "game/transformations/cheese.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/forms.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SOUND(sfx_cheesejump1);
SOUND(sfx_cheesejump2);
SOUND(sfx_cheesejump3);
SOUND(sfx_cheesejump4);
SOUND(sfx_cheesesplat1);
SOUND(sfx_cheesesplat2);
SOUND(sfx_cheesesplat3);
SOUND(sfx_cheesesplat4);

constexpr double jump_speed = -11;
// Speeds on the ground are sizes without a sign; turns_at is what it has left, or starts with,
// after turning round.
constexpr double walk_speed = 6, walk_gains = 0.25, turns_at = 2, friction = 1;
constexpr double flight_speed = 3, steering = 0.5, drift = 0.25;
constexpr double short_hop = 10;          // a jump that is let go keeps a tenth
constexpr double feet = 43, beside = 30;  // pixels from a player's middle
constexpr double spread = 8;

void splat_below(const obj_player& player) {
    play_cheese_splat();
    splat_cheese(player.x, player.y + feet, 3);
}

// It jumps for as long as the key is held, but never in the frame of the press.
bool holds_jump(const obj_player& player) { return player.key_jump2 && !jump_is_new(player); }

// Shared by the ground and the air state. It leaves movespeed alone, so whoever calls it from the
// ground still relies on the next state to read that speed as signed.
void leap(obj_player& player) {
    create_particle(player.x, player.y, particle_jumpdust);
    play_cheese_jump();
    player.vsp = jump_speed;
    player.coyote_time = 0;  // right below a ceiling it would leap again and again
    player.jumpstop = false;
    show(player, player.spr_cheesepepjump);
    player.state = cheesepepjump;
}

// On the ground

void wind_up(obj_player& player) {
    // Checked before the key, so once the wind-up has begun it ends in a leap even if the key is
    // let go. Otherwise a held key starts the wind-up, except during the landing animation, when
    // the wish to jump is dropped.
    if (ended(player, player.spr_cheesepepjumpstart)) return leap(player);
    if (!holds_jump(player) || player.sprite_index == player.spr_cheesepepjumpstart) return;
    if (player.sprite_index == player.spr_cheesepepland) return forget_jump(player);  // waits for the landing
    ask_for_jump(player);
    show(player, player.spr_cheesepepjumpstart);
}

void scr_player_cheesepep(obj_player& player) {
    protect_form(player);
    player.key_particles = false;
    player.mach2 = 0;
    player.momemtum = false;
    player.image_speed = 0.35;
    player.move = held_direction(player);
    // This moves it by the speed left from the frame before, as movespeed changes further down.
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    remember_jump(player);
    trail_cheese(player);

    if (player.move == -player.xscale) {
        // Set, not capped: it turns at 2 whether it ran at 6 or stood still. With no key held move
        // is 0, which never equals a facing of 1 or -1.
        player.movespeed = turns_at;
        player.xscale = player.move;
    }
    // From rest it takes 24 frames to reach 6, and 6 frames to stop again. During the wind-up it
    // brakes even with a direction held.
    if (player.move != 0 && player.sprite_index != player.spr_cheesepepjumpstart)
        player.movespeed = Approach(player.movespeed, walk_speed, walk_gains);
    else
        player.movespeed = Approach(player.movespeed, 0, friction);

    if (!player.grounded) {
        // In the air the speed carries its own sign: 6 while looking left becomes -6. Without this
        // it would leave a ledge on its left and fly to the right.
        player.movespeed *= player.xscale;
        player.jumpstop = true;
        player.sprite_index = player.spr_cheesepepfall;
        player.state = cheesepepjump;
        return;
    }
    // Landing and intro play to their end before it walks or idles. The wind-up sprite isn't among
    // these, so it is left for wind_up to finish.
    if (ended(player, player.spr_cheesepepland) || ended(player, player.spr_cheesepepintro) ||
        shows(player, {player.spr_cheesepepidle, player.spr_cheesepepwalk}))
        player.sprite_index = player.move != 0 ? player.spr_cheesepepwalk : player.spr_cheesepepidle;
    wind_up(player);
}

// In the air, where its speed has a sign

void land(obj_player& player) {
    splat_below(player);
    // The ground state multiplies by xscale again, so a signed speed can't be handed over as it
    // is: -3 while looking left would come out as 3, to the right. This has to come before the
    // change of state.
    face_the_way_it_flies(player);
    show(player, player.spr_cheesepepland);
    player.state = cheesepep;
}

// wall is -1 or 1, the side it clings to. It ends up facing the wall, which the jump off relies on
// when it turns xscale round.
void stick(obj_player& player, double wall) {
    play_cheese_splat();
    splat_cheese(player.x + beside * wall, player.y, 3);
    player.xscale = wall;
    player.hsp = player.vsp = player.movespeed = 0;
    player.sprite_index = player.spr_cheesepepstickside;
    player.state = cheesepepstick;
}

void scr_player_cheesepepjump(obj_player& player) {
    player.image_speed = 0.35;
    if (player.on_last_frame()) {
        if (shows(player, {player.spr_cheesepepjumpstart, player.spr_cheesepepwalljump}))
            player.sprite_index = player.spr_cheesepepjump;
        else if (player.sprite_index == player.spr_cheesepepjump && player.vsp > 0)
            player.sprite_index = player.spr_cheesepepfall;
    }
    player.hsp = player.movespeed;
    player.move = held_direction(player);
    cut_jump(player, short_hop, 0);
    remember_jump(player);
    // Holding a direction pulls it towards 3 that way by 0.5 a frame, letting go slows it by 0.25.
    // This also brakes: coming off the ground at 6 and holding on, it is down to 3 after 6 frames.
    player.movespeed =
        Approach(player.movespeed, player.move * flight_speed, player.move != 0 ? steering : drift);

    // Without sideways speed it doesn't stick, so it can fall straight down along a wall. Rat
    // blocks don't hold it, nor does anything while there is a slope under it.
    const double ahead = sign(player.movespeed);
    if (ahead != 0 && meets<obj_solid>(player, ahead) && !meets<obj_ratblock>(player, ahead) &&
        !meets<obj_slope>(player, 0, 1))
        return stick(player, ahead);
    // Comes after the wall test, so a frame that meets both ends in sticking. A held key can leap
    // from here without going through the wind-up, as long as can_jump allows it.
    if (holds_jump(player) && player.can_jump && !player.grounded) leap(player);
    // Only a falling lump lands; one that has just leapt may still count as grounded while vsp is
    // -11.
    if (player.grounded && player.vsp > 0) land(player);
}

// On a wall

void scr_player_cheesepepstick(obj_player& player) {
    // Cleared in each frame, so that no fall speed builds up while it clings.
    player.hsp = player.vsp = 0;
    player.image_speed = 0.35;
    remember_jump(player);
    if (player.grounded && !holds_jump(player)) return land(player);
    // The wall may be gone, broken for instance; then it falls with the movespeed of 0 that stick
    // gave it.
    if (!meets<obj_solid>(player, -1) && !meets<obj_solid>(player, 1)) {
        player.sprite_index = player.spr_cheesepepfall;
        player.state = cheesepepjump;
    } else if (holds_jump(player)) {
        ask_for_jump(player);
        play_cheese_splat();
        // Stuck to a wall on its right it turns to -1 and flies at -3. Held back towards the wall
        // it needs seven frames at 0.5 before its speed points there again and it can stick once
        // more.
        player.xscale = player.dir = -player.xscale;
        player.movespeed = player.xscale * flight_speed;
        // With down held it only lets go of the wall and gets no lift.
        if (!player.key_down) player.vsp = jump_speed;
        show(player, player.spr_cheesepepwalljump);
        player.state = cheesepepjump;
    }
}

// Only the air state is marked signed_speed, to match how the three of them read movespeed; a
// state added here has to keep to one reading or the other.
const PlayerState states[] = {{cheesepep, scr_player_cheesepep, other_form | kills | attacks | handless},
                              {cheesepepjump, scr_player_cheesepepjump, keeps_momentum | signed_speed},
                              {cheesepepstick, scr_player_cheesepepstick, other_form}};

}  // namespace

void drip_cheese(double x, double y, int pieces) {
    for (int piece = 0; piece < pieces; ++piece) {
        auto& drip = create_debris(x, y, spr_slimedebris);
        // Replaces the speed the debris came with: up to 3 to either side and up to 5 upwards.
        // splat_cheese leaves that speed alone and scatters the places instead, by up to 8 pixels
        // each way.
        drip.hsp = random_range(-3, 3);
        drip.vsp = random_range(-5, 0);
    }
}

void splat_cheese(double x, double y, int pieces) {
    for (int piece = 0; piece < pieces; ++piece)
        create_debris(x + random_range(-spread, spread), y + random_range(-spread, spread), spr_slimedebris);
}

void play_cheese_jump() {
    scr_soundeffect(sfx_cheesejump1, sfx_cheesejump2, sfx_cheesejump3, sfx_cheesejump4);
}

void play_cheese_splat() {
    scr_soundeffect(sfx_cheesesplat1, sfx_cheesesplat2, sfx_cheesesplat3, sfx_cheesesplat4);
}

void trail_cheese(const obj_player& player) {
    // Whole animation frames 0, 4, 8 and so on drop cheese. A frame that lasts several steps drops
    // a piece in each of them.
    if (player.grounded && player.hsp != 0 && int(player.image_index) % 4 == 0)
        create_debris(player.x, player.y + feet, spr_slimedebris);
}

void drop_as_cheese(obj_player& player) {
    // The ball's speed has no sign but the air state's has one, so it starts again from 0. vsp
    // isn't touched, and a rise or fall goes on.
    player.movespeed = 0;
    show(player, player.spr_cheesepepfall);
    player.state = cheesepepjump;
    splat_cheese(player.x, player.y, 8);
}

// Where the cheese comes from

void obj_cheeseblob::step() {
    // It bursts on the ground or with something solid one pixel to either side; a ceiling alone
    // doesn't do it.
    if (grounded || scr_solid(*this, x - 1, y) || scr_solid(*this, x + 1, y)) {
        drip_cheese(x, y + 20);
        instance_destroy(*this);
    }
    scr_collide(*this);
}

namespace {

SPRITE(spr_cheesemaker);

struct obj_cheesemaker : Instance {
    OBJECT(obj_cheesemaker, Instance)
    obj_cheesemaker() { drawn_as(*this, spr_cheesemaker); }
    void step() override {
        constexpr double drops = 3;  // frame of its animation
        // The animation can stay on frame 3 for several steps. madecheese lets only the first of
        // them make a blob, and the last frame readies it for the next round.
        if (std::floor(image_index) == drops && !madecheese) {
            instance_create<obj_cheeseblob>(x + 32, y - 64);
            madecheese = true;
        }
        if (on_last_frame()) madecheese = false;
    }

  private:
    bool madecheese = false;
};

const OnTouch<obj_cheeseblob, obj_player> covers([](obj_cheeseblob& blob, obj_player& player) {
    // Out of reach or in hitstop the touch is ignored and the blob stays whole.
    if (!is_within_reach(player) || player.state == hitstop) return;
    drip_cheese(blob.x, blob.y);
    instance_destroy(blob);
    // Only the ground state skips the text; a player already in the air or on a wall as cheese
    // still passes this test.
    if (player.state != cheesepep)
        explain_form("This is the cheese transformation text macko sajt", global.tv_cheesepep, "cheesepep");
    player.movespeed = 0;
    show(player, player.spr_cheesepepintro);
    player.state = cheesepep;
});

}  // namespace
