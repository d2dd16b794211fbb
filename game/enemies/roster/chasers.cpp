// What comes after player 1 through walls

#include "game/combat/attacks.h"
#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/roster/enemies.h"
#include "game/enemies/sounds.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Moves two pursuers straight at player 1 with close_in, which asks about no walls, and settles in
// touch handlers what a meeting does. The hazard hurts whom it catches or is knocked away;
// obj_TAKER, called by touching its spawn, quits the game.
SPRITE(spr_shotgunimpact);
SPRITE(spr_TAKER);
SOUND(sfx_necoarc1);
SOUND(sfx_necoarc2);
SOUND(sfx_necoarc3);
SOUND(sfx_necoarc4);
SOUND(sfx_necoarc5);
SOUND(sfx_necoarc6);
SOUND(sfx_necoarc7);

// Both axes approach by up to speed, so a diagonal chase is faster: at 30, with the target 100
// right and 100 down, it moves 30 along each. At equal x the facing stays, as a sign of 0 would
// flatten the sprite.
void close_in(Instance& self, const Instance& target, double speed) {
    if (target.x != self.x) self.image_xscale = sign(target.x - self.x);
    self.x = Approach(self.x, target.x, speed);
    self.y = Approach(self.y, target.y, speed);
}

constexpr double above = 600;
constexpr int puffs = 6;

// The puffs come before the move, because they are scattered round the old place.
void knock_away(obj_necoarc_hazard& self, const Instance& by) {
    for (int puff = 0; puff < puffs; ++puff)
        instance_create<obj_balloonpop>(self.x + random_range(-100, 100), self.y + random_range(-100, 100))
            .sprite_index = spr_shotgunimpact;
    self.x = double(by.x);
    self.y = by.y - above;
}

}  // namespace

// As fast as the player who runs from it

void obj_necoarc_hazard::room_start() {
    // Being persistent, it brings its place from the last room, so it is set anew above player 1.
    image_index = irandom_range(0, image_number() - 1);
    const auto& player = player1();
    x = double(player.x);
    y = player.y - above;
    play_if_silent(
        {sfx_necoarc1, sfx_necoarc2, sfx_necoarc3, sfx_necoarc4, sfx_necoarc5, sfx_necoarc6, sfx_necoarc7});
}

// At movespeed 12 this is 2 + 8 = 10 pixels a step; the 2 keeps it coming at movespeed 0.
void obj_necoarc_hazard::step() { close_in(*this, player1(), 2 + player1().movespeed / 1.5); }

namespace {

const OnTouch<obj_necoarc_hazard, obj_player> caught([](obj_necoarc_hazard& hazard, obj_player& player) {
    if (player.instakillmove || is_any(player.state, grabdash, climbwall))
        knock_away(hazard, player);
    else
        scr_hurtplayer(player, hazard);
});
const OnTouch<obj_necoarc_hazard, obj_baddie> hit_by_body([](obj_necoarc_hazard& hazard, obj_baddie& enemy) {
    // It goes back above player 1 here, not above the body that hit it.
    if (enemy.thrown) knock_away(hazard, player1());
});
template <class Weapon>
void hit(obj_necoarc_hazard& hazard, Weapon& weapon) {
    knock_away(hazard, weapon);
}
const OnTouch<obj_necoarc_hazard, obj_shotgunbullet> shot(hit);
const OnTouch<obj_necoarc_hazard, obj_heavyexplosion> blown_away(hit);

// Whoever it catches has played enough.
struct obj_TAKER : Instance {
    OBJECT(obj_TAKER, Instance)
    obj_TAKER() { drawn_as(*this, spr_TAKER, -33); }
    void step() override { close_in(*this, player1(), 30); }
};
const OnTouch<obj_TAKER, obj_player> taken([](obj_TAKER&, obj_player&) { game::quit(); });

struct obj_TAKERspawn : Marker {
    OBJECT(obj_TAKERspawn, Marker)
};
const OnTouch<obj_TAKERspawn, obj_player> called([](obj_TAKERspawn& spawn, obj_player&) {
    instance_create<obj_TAKER>(-1000, -285);
    instance_destroy(spawn);
});

}  // namespace
