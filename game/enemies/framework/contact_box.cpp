// What happens between a player and an enemy that touch. One rule after another: a later one sees what an
// earlier one has changed.

#include "game/enemies/framework/contact_box.h"

#include <algorithm>
#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hold.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/held.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/progression/combo.h"
#include "game/transformations/rider.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Up is negative. bounce_off_head picks between these two by whether jump is held.
constexpr double bounce = -9, high_bounce = -14;
constexpr double stomp_stun = 100;
constexpr double hauled_up_to = 10;  // pixels a frame; whoever is faster swings it round
constexpr double piledriver_leap = -14, piledriver_hop = -5;

// The safe time outlasts the stop, so the same move can't strike again as soon as both come
// unstuck: kill_or_grab waits until invtime is down to 0.
constexpr double kill_stop = 6, kill_safe = 25;  // frames
constexpr double kill_push = 10, kill_lift = -5;
constexpr double bump_push = 12, bump_safe = 5, bump_pause = 15;

// Not while it is frozen in a blow: whoever lands on it then would save its life.
bool can_be_touched(const obj_baddie& enemy) {
    // touch asks this again before each rule, so a rule that grabs, strikes or ends the enemy
    // shuts out those after it.
    return enemy.alive() && !is_any(enemy.state, grabbed, ghostpossess, hit) && !enemy.invincible;
}

// Onto its head

// Not before the pose of the last bounce is over. The W character has only one for all that falls.
bool still_bounces(const obj_player& player) {
    // Where the bounce and the fall share a sprite, that sprite proves nothing. Without the second
    // test such a character could never stomp while falling.
    return player.sprite_index == player.spr_stompprep && !(player.spr_stompprep == player.spr_fall);
}

// The player must be higher up and falling, and the enemy must not be rising. An enemy that has
// just been stomped goes up at -5, so it can't be stomped again until it comes down.
bool stomps(const obj_player& player, const obj_baddie& enemy) {
    const bool jumps =
        is_any(player.state, boots, jump, mach1, grab) ||
        (player.state == ratmountjump && player.isrozudev && player.ratmount_movespeed < rider_dashes);
    return jumps && player.y < enemy.y && player.vsp > 0 && enemy.vsp >= 0 && !player.attacking &&
           !global.kungfu && player.sprite_index != player.spr_mach2jump && !still_bounces(player);
}

// Comes last in stomp, because it may destroy the enemy. One that keeps its lives only gets the
// stun that stomped_by gave it.
void squash_by_rat(obj_player& player, obj_baddie& enemy) {
    player.jumpAnim = player.jumpstop = true;
    player.state = ratmountjump;
    show(player, player.brick ? spr_player_ratmountmushroombounce : spr_lonerozudev_jumpstart);
    if (!enemy.keeps_lives) instance_destroy(enemy);
}

void stomp(obj_player& player, obj_baddie& enemy) {
    if (!stomps(player, enemy)) return;
    scr_soundeffect(sfx_stomp);
    player.image_index = 0;
    enemy.stomped_by(player);
    bounce_off_head(player);
    // This pose is what still_bounces looks for, so the next stomp has to wait until it has
    // changed.
    if (player.state == jump) player.sprite_index = player.spr_stompprep;
    if (player.state == grab) player.jumpstop = true;  // letting go of jump doesn't cut a bounce
    if (player.isrozudev) squash_by_rat(player, enemy);
}

// Into the player's hands

void take(obj_player& player, obj_baddie& enemy, Sprite sprite) {
    // The way into the hands for dashes, lunges, reaching and picking up alike. The state grabbed
    // ends this touch for the enemy, as can_be_touched then refuses it.
    start_carrying(player, enemy, sprite);
    if (!player.grounded) player.vsp = -6;
    enemy.state = grabbed;
    enemy.grabbedby = number_of(player);
    enemy.mach3destroy = false;  // it has survived that, and can be thrown at others
}

// Call it after take: its sprite and its vsp have to replace those of the ordinary grab, such as
// the -6 of a grab in the air.
void start_piledriver(obj_player& player, double vsp) {
    player.state = piledriver;
    show(player, player.spr_piledriver);
    player.image_speed = 0.35;
    player.vsp = vsp;
}

}  // namespace

void grab_enemy(obj_player& player, obj_baddie& enemy) {
    // At a movespeed of 12 it is swung round, at exactly 10 it is hauled up. W always hauls.
    const bool swings = player.movespeed > hauled_up_to && player.character != W;
    take(player, enemy, swings ? player.spr_swingding : player.spr_haulingstart);
    if (player.key_up) start_piledriver(player, piledriver_leap);
}

namespace {

// The end of a lunge: there is no way out of it.
void finish_lunge(obj_player& player, obj_baddie& enemy) {
    if (player.state != lungegrab) return;
    take(player, enemy, player.spr_haulingstart);
    // Whatever hp it had is gone from here on, before the blow itself is seen.
    enemy.hp = -99;
    // Down turns the lunge into a piledriver with a small hop of -5, where a dash with up held
    // leaps at -14. The finishing blow is then left out.
    if (player.key_down) return start_piledriver(player, piledriver_hop);
    show(player,
         chance.one_of({player.spr_finishingblow1, player.spr_finishingblow2, player.spr_finishingblow3,
                        player.spr_finishingblow4, player.spr_finishingblow5}));
    player.hsp = player.movespeed = 0;
    player.state = finishingblow;
}

// Stands last in touch: a killing move goes first, and what it has struck is no longer there to be
// reached for.
void reach_for(obj_player& player, obj_baddie& enemy) {
    if (player.state != grabbing || enemy.thrown || !is_any(player.character, P, N, Q, TF)) return;
    player.movespeed = 0;
    take(player, enemy, player.spr_haulingstart);
}

void kill_or_grab(obj_player& player, obj_baddie& enemy) {
    const bool rolls = player.state == tumble || player.sprite_index == player.spr_tumble;  // up to the wall
    // Killing goes before grabbing. A dash that may not kill, because the enemy is still safe or
    // can't be killed at once, grabs it instead. A tumble into a rollproof enemy does neither and
    // leaves it to the later rules, such as bump_away.
    if (enemy.invtime <= 0 && enemy.instantkillable && player.instakillmove && enemy.state != grabbed &&
        !(enemy.rollproof && rolls))
        enemy.struck_down_by(player);
    else if (player.state == grabdash)
        grab_enemy(player, enemy);
}

// The heavy characters take what is stunned out of the air.
void pick_up(obj_player& player, obj_baddie& enemy) {
    // The player has to be off the ground with free hands. As stomp runs earlier and leaves the
    // enemy stunned, a heavy character who jumps onto a walking one can take it in the same step;
    // the -6 from take then replaces the bounce.
    if (!is_any(player.character, M, Q) || !is_any(player.state, normal, jump) ||
        !player.videzedad_grabID.names_nobody() || player.sprite_index == spr_videzedad_throw ||
        (player.character == Q && player.sprite_index == player.spr_finishingblow1) || enemy.state != stun ||
        enemy.stuntouchbuffer > 0 || enemy.thrown || player.grounded || has_hands_full(player))
        return;
    take(player, enemy, player.spr_haulingstart);
}

// Off a pogo stick

void bounce_on(obj_player& player, obj_baddie& enemy) {
    // Only on the way down, and not while the pose of the last bounce still shows, or one landing
    // would count on several frames.
    if (player.state != pogo || player.vsp <= 0 || enemy.vsp < 0 ||
        player.sprite_index == spr_playerN_pogobounce)
        return;
    player.pogospeedprev = 0;
    keep_combo();
    // A charged pogo costs the enemy a point of hp and sends it off as thrown. An uncharged one
    // takes no hp and only stuns.
    if (player.pogochargeactive) {
        scr_throwenemy(enemy);
        player.sprite_index = spr_playerN_pogobouncemach;
    } else {
        scr_soundeffect(sfx_stomp);
        enemy.vsp = -3;
        enemy.state = stun;
        // The longer stun wins: 30 frames left become 100, but 140 stay 140.
        enemy.stunned = std::max(enemy.stunned, stomp_stun);
        player.sprite_index = spr_playerN_pogobounce;
    }
    instance_create<obj_stompeffect>(player.x, player.y + 50);
    player.image_index = player.movespeed = player.vsp = 0;
}

// Into the rat's mouth

void bite(obj_player& player, obj_baddie& enemy) {
    // can_be_touched lets the state ratgrabbed through, so it is tested here: otherwise the other
    // player's rat could take what is already in a mouth.
    if (player.state != ratmountattack || enemy.state == ratgrabbed) return;
    enemy.ratplayerid = player;
    enemy.state = ratgrabbed;
    // Each now names the other. Going back to ratmount ends the attack, so one bite takes one
    // enemy.
    player.ratgrabbedID = enemy;
    player.state = ratmount;
}

// A runner shoves it out of the way and hardly slows down.
void bump_away(obj_player& player, obj_baddie& enemy) {
    // The pause in stuntouchbuffer keeps a runner who still overlaps the enemy from shoving it on
    // every frame. One that is thrown, held or being struck is left to what it is doing.
    if (!is_any(player.state, tumble, mach2, machroll) || enemy.bumpproof || enemy.thrown ||
        enemy.stuntouchbuffer > 0 || is_any(enemy.state, punch, hit, grabbed, chainsawbump, hitstop))
        return;
    enemy.grabbedby = number_of(player);
    enemy.stuntouchbuffer = bump_pause;
    enemy.xscale = 0.8;
    enemy.yscale = 1.3;
    instance_create<obj_bangeffect>(enemy.x, enemy.y);
    enemy.state = hit;
    enemy.image_xscale = -player.xscale;
    enemy.hithsp = bump_push * player.xscale;
    // At equal height this gives -180 / 60 = -3; with the player 60 pixels higher it gives -4.
    enemy.hitvsp = (player.y - 180 - enemy.y) / 60;  // higher, if the player comes from above
    // No freeze, unlike a kill: neither the enemy nor the runner is held still for the bump.
    enemy.hitLag = 0;
    enemy.hitX = enemy.x;
    enemy.hitY = enemy.y;
    // Keeps a killing move from following at once, since kill_or_grab asks for an invtime of 0.
    enemy.invtime = bump_safe;
    enemy.flash = 1;

    stop_for_hit(player, 0);
    for (int piece = 0; piece < 2; ++piece)
        create_debris(player.x, player.y, spr_slapstar).vsp = irandom_range(-11, -6);
}

// The order decides who wins: a lunge ends in its hold before kill_or_grab could strike, and
// killing or grabbing comes before bumping. The check is repeated because a rule may have
// destroyed the enemy.
void touch(obj_player& player, obj_baddie& enemy) {
    for (auto* rule : {stomp, finish_lunge, bite, kill_or_grab, bounce_on, pick_up, bump_away, reach_for})
        if (can_be_touched(enemy)) rule(player, enemy);
}

}  // namespace

// The usual answer: a short hop in the player's direction, squashed flat and stunned for at least
// 100 frames. The player's own bounce is not made here but in stomp, so a kind that answers
// differently still gives one.
void obj_baddie::stomped_by(const obj_player& player) {
    face(*this, player);
    hsp = 5 * player.xscale;
    vsp = -5;
    state = stun;
    stunned = std::max(stunned, stomp_stun);
    xscale = 1.4;
    yscale = 0.6;
}

void obj_baddie::struck_down_by(obj_player& player) { Instakill(player, *this); }

void obj_baddiecollisionbox::step() {
    obj_baddie* enemy = baddieID.get();
    if (!enemy) {
        // In a level made in the editor it may only be asleep, far from the camera.
        if (room::current() != custom_lvl_room || !baddieID.get_even_asleep()) instance_destroy(*this);
        return;
    }
    // Follows the enemy before asking about overlap, so that players are tested against where it
    // is in this step.
    x = double(enemy->x);
    y = double(enemy->y);
    image_xscale = double(enemy->image_xscale);
    const auto meet = [&](obj_player* player) {
        if (player && enemy->alive() && !player->cutscene && overlap(bbox(), player->bbox()))
            touch(*player, *enemy);
    };
    // One after the other: the second player meets the enemy as the first has left it, and not at
    // all if it has died. There may be no second player, hence the pointer.
    meet(&player1());
    meet(first<obj_player2>());
}

void reward_hit(const obj_baddie& enemy) {
    scr_soundeffect_randompitch(sfx_hitenemy, 0.9, 1.1);
    if (!enemy.important) baddie_kill_bonus();
}

void bounce_off_head(obj_player& player) {
    instance_create<obj_stompeffect>(player.x, player.y + 50);
    player.stompAnim = true;
    player.vsp = player.key_jump2 ? high_bounce : bounce;
}

// The last test keeps the animation from starting over with each enemy that is rammed while it
// plays.
void show_ramming(obj_player& player) {
    if (player.state == mach3 && !is_any(player.character, N_POGO, M) &&
        player.sprite_index != player.spr_mach3hit)
        show(player, player.spr_mach3hit);
}

void Instakill(obj_player& player, obj_baddie& enemy) {
    // This one turns the blow round: the player is hurt, the enemy is stunned for 40 frames, and
    // there is neither damage nor reward.
    if (enemy.elitegrab) {
        enemy.state = stun;
        enemy.vsp = -4;
        enemy.stunned = 40;
        return scr_hurtplayer(player, enemy);
    }
    enemy.grabbedby = number_of(player);
    enemy.invtime = kill_safe;
    show_ramming(player);
    if (player.state == chainsawbump) show(player, spr_player_chainsawhit);

    // An elite with two hits left loses them here and is marked for its end like any other. If it
    // keeps its lives, it still has both, and the marks stay off.
    if (!enemy.keeps_lives) enemy.elitehit = 0;
    if (!enemy.has_hits_left()) {
        enemy.mach3destroy = true;
        if (!enemy.killprotection && !global.kungfu) enemy.instakilled = true;
    }
    reward_hit(enemy);

    // Jump held, and the kill is a springboard.
    if (!player.grounded && !is_any(player.state, boxxedpepspin, bodyslam) &&
        (player.key_jump2 || jump_is_new(player))) {
        player.vsp = -11;
    }
    if (player.state == boxxedpepspin) {
        if (player.key_jump2) player.vsp = -10;
        player.boxxedpepjump = 10;
    }
    if (player.state == bodyslam && player.character == M) {
        player.vsp = -11;
        player.state = jump;
        player.sprite_index = player.spr_jump;
    }

    // These three describe the move that struck, so they are read before stop_for_hit deals with
    // the player.
    const double push = std::abs(player.movespeed) + 2;  // some moves' speed is signed
    const bool passing = is_any(player.state, mach2, tumble);
    const bool dashes = player.state == grabdash && !player.key_slap;
    stop_for_hit(player, kill_stop);
    if (dashes) {
        player.image_index = irandom_range(0, player.image_number() - 1);
        player.sprite_index = player.character == W ? player.spr_suplexcancel
                              : player.grounded     ? spr_player_groundedattack
                                                    : spr_player_ungroundedattack;
    }

    --enemy.hp;
    // The state hit also closes the enemy to the remaining rules of this touch.
    enemy.state = hit;
    enemy.image_xscale = -player.xscale;
    // As long as the player's own stop, so both are held for the same six frames.
    enemy.hitLag = kill_stop;
    enemy.hitX = enemy.x;
    enemy.hitY = enemy.y;
    // A movespeed of 5 gives 7, which is raised to 10; 12 or -12 gives 14. The sign comes from the
    // player's facing alone.
    enemy.hithsp = player.xscale * std::max(push, kill_push);
    enemy.hitvsp = kill_lift;
    enemy.alarm[Enemy::bang] = 3;
    instance_create<obj_parryeffect>(enemy.x, enemy.y);
    if (!passing) instance_create<obj_parryeffect>(enemy.x, enemy.y).sprite_index = spr_kungfueffect;
    show_hit(player);
}

// A stun of 1000 frames keeps it from coming round in flight, and thrown makes pick_up, bump_away
// and reach_for leave it alone.
void scr_throwenemy(obj_baddie& enemy) {
    constexpr double out_cold = 1000;
    --enemy.hp;
    show_hit(enemy);
    enemy.alarm[Enemy::bang] = 3;
    enemy.alarm[Enemy::flight_trail] = 5;
    keep_combo();
    enemy.stunned = out_cold;
    enemy.thrown = true;
    enemy.state = stun;
}
