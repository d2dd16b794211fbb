/*
 * Covers what two players do to each other and how a stray one gets back to his partner. Touches
 * go through meet_partner, which picks at most one outcome from both states: a shared ball, a
 * grab, a squish or a knock-back. When player 2 is out of the picture, obj_cooppointer puts him
 * into gotoplayer; he flies over unseen by scr_player_gotoplayer until an obj_coopplayerfollow
 * exists, which from then on shows him riding behind player 1. Jumping off ends that state, and
 * the follower then removes itself. The remaining parts place players side by side, match the look
 * of collectibles to the leader, and run the flag that marks him.
 */
#include "game/player/coop.h"

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/key_sign.h"
#include "game/progression/fade.h"
#include "game/progression/hallways.h"
#include "game/progression/pickups.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/forms.h"
#include "game/transformations/rider.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double in_front = -7, behind = -6;  // depths of the one who acts and of the other
constexpr double knocked_back = 15, knocked_up = -6;
constexpr double slowest_ball = 10;  // that of two dashes; an uppercut's would lie still and hold both

// Pixels per frame and pixels. The speed is what the flyer gains on his partner, since the
// partner's own movement is added to it.
constexpr double travel_speed = 16, arrives_within = 16;
constexpr double off_screen = 48;    // pixels: whoever is further out of the picture is left behind
constexpr int longest_unseen = 30;   // frames, if he is nearer
constexpr double rider_margin = 40;  // from the edge of the picture to his middle

// Frames counted from the moment the flag changes: it stands for 150, then switches between hidden
// and shown every 3 frames until 200, when it goes for good.
constexpr int flag_stays = 150, flag_is_gone = 200, blink_frames = 3;

// Collectibles and score blocks look as the leading player's character likes them.

struct Taste {
    // At most one of them is true, as both are read from the same character. With both false,
    // things keep the sprite they have.
    bool hero, noise;
};

// Without a second player neither taste is set, so dress changes no sprites then.
Taste taste_of_leader() {
    const obj_player1& one = player1();
    const obj_player2* two = first<obj_player2>();
    if (!two) return {};
    return {one.character == P, is_any(one.character, N, N_POGO)};
}

// As bacon, for instance, or as a present
bool is_dressed_by_room(const Instance& thing) {
    // The match is exact, by kind and starting position, against the room's plan. A thing that has
    // moved from its place is therefore not found and counts as usual.
    return std::ranges::any_of(room::plan().things, [&](const PlacedThing& placed) {
        return placed.kind == thing.kind() && placed.x == thing.x && placed.y == thing.y &&
               std::ranges::any_of(placed.settings,
                                   [](const auto& setting) { return setting.first == "sprite_index"; });
    });
}

// Gives things of one kind a random sprite from the list that fits the leader, and covers the
// change with clouds. One cloud appears in the middle and the given number of puffs around it,
// spread by across sideways and by 5 pixels up and down.
template <class Thing>
void dress(std::initializer_list<Sprite> hero, std::initializer_list<Sprite> noise, int puffs,
           double across) {
    const Taste taste = taste_of_leader();
    with<Thing>([&](Thing& thing) {
        // What the saveroom list remembers gets neither a sprite nor a puff.
        if (remembers(global.saveroom, thing)) return;
        const bool is_usual = !is_dressed_by_room(thing);
        if (taste.noise && is_usual)
            thing.sprite_index = chance.one_of(noise);
        else if (taste.hero && is_usual)
            thing.sprite_index = chance.one_of(hero);
        // Read after the sprite has been set. Halving by 2.0 keeps half pixels: edges at 100 and
        // 131 give 115.5.
        const Box box = thing.bbox();
        const double x = (box.left + box.right) / 2.0, y = (box.top + box.bottom) / 2.0;
        instance_create<obj_cloudeffect>(x, y);
        for (int i = 0; i < puffs; ++i)
            instance_create<obj_cloudeffect>(x + random_range(-across, across), y + random_range(-5, 5));
    });
}

// Every call picks at random again, so a thing can change its sprite even though the leader's
// character is the same. Kinds with a single sprite in their list, like the blocks, come out alike
// each time.
void scr_changetoppings() {
    const auto& p = small_collectibles(P);
    const auto& n = small_collectibles(N);
    dress<obj_collect>({p[0], p[1], p[2], p[3], p[4]}, {n[0], n[1], n[2], n[3], n[4]}, 3, 5);
    dress<obj_bigcollect>({spr_bigcollect1, spr_bigcollect2, spr_bigcollect3},
                          {spr_bigcollectN1, spr_bigcollectN2, spr_bigcollectN3}, 3, 10);
    dress<obj_giantcollect>({spr_giantpizza}, {spr_giantpizzahalloween}, 5, 15);
    dress<obj_destroyable2>({spr_destroyable2}, {spr_halloweensmallblock}, 3, 5);
    dress<obj_destroyable2_big>({spr_bigbreakable}, {spr_halloweenbigblock}, 3, 10);
}

// What players do to each other when they touch. Each rule runs for both, so whoever dashes, pounds or
// punches acts on the other.

void overlay(obj_player& above, obj_player& below) {
    above.depth = in_front;
    below.depth = behind;
}

// It waits where he was, or two players would soon have used up all sausages of a room.
void fall_off_sausage(obj_player& rider) {
    if (current_move(rider) == rideweenie) leave_sausage(rider);
}

// The player steers the ball in mach3 while the partner is only carried along as grabbed. Both get
// the fightball flag and each shows his own ball sprite.
void roll_into_ball(obj_player& player, obj_player& partner) {
    // Has to come before the minimum speed is applied: a speed of -12 would otherwise become 10
    // and lose its direction. The partner's xscale is copied after it for the same reason.
    face_the_way_it_flies(player);  // an uppercut's speed has a sign
    player.movespeed = std::max(player.movespeed, slowest_ball);
    player.state = mach3;
    partner.state = grabbed;
    partner.xscale = player.xscale;
    for (obj_player* each : {&player, &partner}) {
        show(*each, each->spr_fightball);
        each->fightball = true;
    }
    overlay(player, partner);
}

// Here the partner is the one who acts: he ends up in grab and holds the player, who ends up in
// grabbed.
void be_grabbed(obj_player& player, obj_player& partner) {
    fall_off_sausage(player);
    partner.movespeed = 0;
    show(partner, partner.spr_haulingstart);
    partner.baddiegrabbedID = player;
    partner.state = grab;
    player.state = grabbed;
    overlay(partner, player);
}

// The partner has landed on the player, so it is the player who is stunned and drawn behind.
void be_squished(obj_player& player, obj_player& partner) {
    fall_off_sausage(player);
    player.state = stunned;
    show(player, player.spr_squished);
    overlay(partner, player);
    // Only a squished player 1 sets this off, for the collectibles follow his character and not
    // that of player 2.
    if (is_a<obj_player1>(player)) scr_changetoppings();
}

// The player strikes and the partner flies. The partner leaves his sausage first, while he is
// still in the move in which he was hit; afterwards his state is overwritten with hurt.
void knock_back(obj_player& player, obj_player& partner) {
    fall_off_sausage(partner);
    scr_pummel(player);
    overlay(player, partner);
    for (int i = 0; i < 3; ++i) {
        instance_create<obj_slapstar>(partner.x, partner.y);
        instance_create<obj_baddiegibs>(partner.x, partner.y);
    }
    camera_shake(3, 3);
    // Turned to face whoever struck him, and started from the striker's own position, so that the
    // flight begins at the same spot wherever the two overlapped.
    partner.xscale = -player.xscale;
    partner.thrown = true;
    partner.state = hurt;
    partner.x = player.x;
    partner.y = player.y;
    // The second alarm rings 60 frames after the first, so protection outlasts the hurt.
    partner.alarm[obj_player::hurt_ends] = 60;
    partner.alarm[obj_player::protection_ends] = 120;
    partner.movespeed = knocked_back;
    partner.vsp = knocked_up;
    partner.sprite_index = partner.spr_hurt;
}

bool dashes(const obj_player& player) { return is_any(player.state, grabdash, punch); }

// A living partner goes through a ghost. Struck alive, it could be shut in behind ghost walls for ever.
bool is_busy(const obj_player& player) {  // with what his partner keeps out of
    // The answer must be no for both players before any rule applies, so it does not matter which
    // of the two is the ghost or out of reach.
    return is_any(player.state, gotoplayer, playersuperattack) || current_move(player) == ghost ||
           !is_within_reach(player);
}

// Nobody strikes his partner because the two come out of the same way, or slam down from it side by side.
bool just_arrived() {
    const auto* pointer = first<obj_cooppointer>();
    return (pointer && !pointer->parted) || instance_exists<obj_secretportalstart>();
}

// The rules are tried in order, and each outcome changes the states so that the later ones no
// longer match. A player who punches while his partner slams down on him is squished: he is
// stunned by the time the last rule asks for punch. If both dash, only the one with
// fightballadvantage can start the ball; if neither has it, nothing happens, because the grab and
// the knock-back both need the other not to dash.
void meet_partner(obj_player& player, obj_player& partner) {
    if (just_arrived() || partner.cutscene || is_busy(player) || is_busy(partner) || player.hurted ||
        partner.hurted)
        return;
    if (player.fightballadvantage && dashes(player) && dashes(partner)) roll_into_ball(player, partner);
    if (partner.state == grabdash && !player.cutscene && !dashes(player) && !has(player.state, slips_away))
        be_grabbed(player, partner);
    if (partner.state == bodyslam && !is_any(player.state, stunned, hurt)) be_squished(player, partner);
    if (player.state == punch && !dashes(partner)) knock_back(player, partner);
}

// Both directions are needed, since a rule looks at one role only. When player 1 punches, the
// knock-back comes from this call; when player 1 does a grabdash, the grab comes from the other
// one, where he is the partner.
const OnTouch<obj_player1, obj_player2> one_meets_two([](obj_player1& one, obj_player2& two) {
    meet_partner(one, two);
});
const OnTouch<obj_player2, obj_player1> two_meets_one([](obj_player2& two, obj_player1& one) {
    meet_partner(two, one);
});

// Flies to the partner through everything, and rides along unseen until it jumps off.

double nearer(double from, double start, double length) {
    // Moves a coordinate no further than to the edge of the picture, widened by off_screen. With a
    // view starting at 1000 and 960 wide the range is 952 to 2008, so 200 becomes 952 and 1500
    // stays.
    return std::clamp(from, start - off_screen, start + length + off_screen);
}

// However fast the partner runs, the way gets shorter. What nobody sees of it takes no time.
void fly_to(obj_player& player, obj_player& partner) {
    player.playerid = partner;
    const View& shown = view();
    // Only if the partner himself is in the picture; otherwise its edge would say nothing about
    // where the partner is.
    if (bbox_in_camera(partner, shown)) {
        player.x = nearer(player.x, shown.x, shown.width);
        player.y = nearer(player.y, shown.y, shown.height);
    }
    // With the partner running 12 pixels a frame the speed is 16 + 12 = 28, so the way shrinks by
    // at least 16 even if he runs straight away. The limit by the way itself stops the flyer from
    // shooting past: 10 pixels left give a speed of 10.
    const double way = point_distance(player.x, player.y, partner.x, partner.y),
                 direction = point_direction(player.x, player.y, partner.x, partner.y),
                 gains = point_distance(partner.xprevious(), partner.yprevious(), partner.x, partner.y),
                 speed = std::min(way, travel_speed + gains);
    player.hsp = lengthdir_x(speed, direction);
    player.vsp = lengthdir_y(speed, direction);
    for (int i = 0; i < 8; ++i) create_particle(player.x, player.y, particle_stepcloud, 16);
    // Close to either the partner's position or his outline is enough. Creating the follower is
    // what ends the flight: from the next call on, scr_player_gotoplayer finds it and takes the
    // riding branch.
    if (std::min(way, distance_to_point(partner, player.x, player.y)) < arrives_within) {
        create_particle(player.x, player.y, particle_genericpoof);
        instance_create_unique<obj_coopplayerfollow>(partner.x, partner.y);
    }
}

// The order matters: stand_beside sets place, direction and mask, make_room_for_partner tests for
// walls with that mask, and the jump starts from the place it finds.
void jump_off(obj_player& player, const obj_player& partner) {
    stand_beside(player, partner);
    make_room_for_partner(player);
    ask_for_jump(player);
    // Makes meet_partner return early, so the partner can't strike or grab him as he appears.
    player.hurted = true;
    player.alarm[obj_player::blinks_off] = 2;
    player.alarm[obj_player::protection_ends] = 60;
    create_particle(player.x, player.y, particle_genericpoof);
    if (player.key_jump) global.has_jumped_off = true;  // not whoever still held it from before
}

// Runs while a player is in gotoplayer and has two phases, told apart only by whether a follower
// exists. Without one he flies; with one he is kept exactly on his partner, so he comes out there
// when he jumps. With no partner at all he just stays hidden and still.
void scr_player_gotoplayer(obj_player& player) {
    player.pogochargeactive = false;
    player.movespeed = 0;
    hide(player);
    choose_mask(player);
    obj_player* partner = partner_of(player);
    if (!partner) return;
    if (!instance_exists<obj_coopplayerfollow>()) return fly_to(player, *partner);
    player.hsp = player.vsp = 0;
    player.x = partner->x;
    player.y = partner->y;
    // Not into a scene, nor within a pipe, nor where there is no floor: behind a level's last door, where the
    // rank is shown
    if (player.key_jump2 && !is_any(partner->state, actor, door, victory, tube)) jump_off(player, *partner);
}

// Being marked in_scene also makes go_to_partner return at once for somebody who is already on his
// way.
const PlayerState states[] = {{gotoplayer, scr_player_gotoplayer, other_form | out_of_reach | in_scene}};

// Where a character shows one of these, the partner shows its own.
using S = CharacterSprites;
// clang-format off
constexpr Sprite S::*poses[] = {
    &S::spr_idle, &S::spr_move, &S::spr_crawl, &S::spr_hurt, &S::spr_jump, &S::spr_jump2, &S::spr_fall,
    &S::spr_fall2, &S::spr_crouch, &S::spr_crouchjump, &S::spr_crouchfall, &S::spr_bump, &S::spr_land,
    &S::spr_lookdoor, &S::spr_walkfront, &S::spr_Ladder, &S::spr_laddermove, &S::spr_mach, &S::spr_mach1,
    &S::spr_secondjump1, &S::spr_secondjump2, &S::spr_machslide, &S::spr_machslidestart,
    &S::spr_machslideend, &S::spr_machslideboost, &S::spr_idle1, &S::spr_idle2, &S::spr_idle3,
    &S::spr_idle4, &S::spr_idle5, &S::spr_idle6, &S::spr_land2, &S::spr_punch, &S::spr_backkick,
    &S::spr_shoulder, &S::spr_uppunch, &S::spr_stomp, &S::spr_stompprep, &S::spr_crouchslide,
    &S::spr_victory, &S::spr_climbwall, &S::spr_grab, &S::spr_mach2jump, &S::spr_Timesup,
    &S::spr_deathstart, &S::spr_deathend, &S::spr_machpunch1, &S::spr_machpunch2, &S::spr_hurtjump,
    &S::spr_entergate, &S::spr_gottreasure, &S::spr_bossintro, &S::spr_hurtidle, &S::spr_hurtwalk,
    &S::spr_suplexmash1, &S::spr_suplexmash2, &S::spr_suplexmash3, &S::spr_suplexmash4, &S::spr_tackle,
    &S::spr_airdash1, &S::spr_airdash2, &S::spr_piledriver, &S::spr_piledriverland, &S::spr_charge,
    &S::spr_mach3jump, &S::spr_mach4, &S::spr_machclimbwall, &S::spr_dive, &S::spr_machroll,
    &S::spr_hitwall, &S::spr_superjumpland, &S::spr_walljumpstart, &S::spr_superjumpprep,
    &S::spr_superjump, &S::spr_superjumppreplight, &S::spr_superjumpright, &S::spr_superjumpleft,
    &S::spr_machfreefall, &S::spr_mach3hit, &S::spr_knightpepwalk, &S::spr_knightpepjump,
    &S::spr_knightpepfall, &S::spr_knightpepidle, &S::spr_knightpepjumpstart, &S::spr_knightpepthunder,
    &S::spr_knightpepland, &S::spr_knightpepdownslope, &S::spr_knightpepstart, &S::spr_knightpepcharge,
    &S::spr_bodyslamstart, &S::spr_bodyslamfall, &S::spr_bodyslamland, &S::spr_crazyrun,
    &S::spr_bombpeprun, &S::spr_bombpepintro, &S::spr_bombpeprunabouttoexplode, &S::spr_bombpepend,
    &S::spr_fireass, &S::spr_fireassground, &S::spr_fireassend, &S::spr_tumblestart, &S::spr_tumbleend,
    &S::spr_tumble, &S::spr_stunned, &S::spr_downpizzabox, &S::spr_uppizzabox, &S::spr_slipnslide,
    &S::spr_mach3boost, &S::spr_facehurtup, &S::spr_facehurt, &S::spr_walljumpend, &S::spr_suplexdash,
    &S::spr_suplexdashjumpstart, &S::spr_suplexdashjump, &S::spr_shotgunsuplexdash, &S::spr_rollgetup,
    &S::spr_swingding, &S::spr_swingdingend, &S::spr_haulingjump, &S::spr_haulingidle,
    &S::spr_haulingwalk, &S::spr_haulingfall, &S::spr_haulingland, &S::spr_winding, &S::spr_3hpwalk,
    &S::spr_3hpidle, &S::spr_panic, &S::spr_facestomp, &S::spr_freefall, &S::spr_shotgunland,
    &S::spr_shotgunshoot, &S::spr_shotgunidle, &S::spr_shotgunwalk, &S::spr_shotgunfall,
    &S::spr_shotgunjump, &S::spr_shotgunjump1, &S::spr_shotgunjump2, &S::spr_shotgunjump3,
    &S::spr_shotgunpullout, &S::spr_shotgunduck, &S::spr_shotguncrawl, &S::spr_shotgungoduck,
    &S::spr_fightball, &S::spr_squished, &S::spr_supertaunt1, &S::spr_supertaunt2, &S::spr_supertaunt3,
    &S::spr_supertaunt4, &S::spr_taunt, &S::spr_rideweenie,
};
// clang-format on

// It carries nothing.
constexpr std::pair<Sprite S::*, Sprite S::*> without_load[] = {{&S::spr_haulingjump, &S::spr_jump},
                                                                {&S::spr_haulingidle, &S::spr_idle},
                                                                {&S::spr_haulingwalk, &S::spr_move},
                                                                {&S::spr_haulingfall, &S::spr_fall},
                                                                {&S::spr_haulingland, &S::spr_land}};

// Looks up which pose of the leader has the shown sprite and returns the same pose from the
// partner's set. If the leader uses one sprite for several poses, the first in the list wins; a
// sprite in no listed pose gives idle. Hauling poses are swapped for their plain ones, so a leader
// in spr_haulingwalk is followed by a partner in spr_move.
Sprite pose_in_tow(const S& of, const S& leader, Sprite shown) {
    const auto* pose = std::ranges::find_if(poses, [&](Sprite S::*each) { return leader.*each == shown; });
    if (pose == std::end(poses)) return of.spr_idle;
    const auto* load = std::ranges::find(without_load, *pose, &std::pair<Sprite S::*, Sprite S::*>::first);
    return of.*(load == std::end(without_load) ? *pose : load->second);
}

}  // namespace

// Null only for player 1 while there is no second player. Player 2 gets player 1 without a check.
obj_player* partner_of(const obj_player& player) {
    if (is_a<obj_player1>(player)) return first<obj_player2>();
    return &player1();
}

int number_of(const obj_player& player) { return is_a<obj_player2>(player) ? 2 : 1; }

// Player 1 always counts, player 2 only during a game of two, even if his object exists.
bool check_player_coop(const obj_player& player) { return global.coop || !is_a<obj_player2>(player); }
// Somebody who is flying or riding along still takes part in the game of two but is not present.
bool is_present(const obj_player& player) { return check_player_coop(player) && player.state != gotoplayer; }

bool anybody_is(actor_state state) {
    return any_player([&](const obj_player& player) { return player.state == state; });
}

// Players out of reach keep their state, or one who rides along would be taken out of gotoplayer.
void stand_behind_page() {
    with_players([](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.state = actor;
        player.hsp = player.movespeed = 0;  // or a runner would slide on, out of the room
    });
}

// Only sets the state; the flight itself starts when that state next runs. A refusal here is not
// final, as obj_cooppointer asks again in each step in which he is still too far out.
void go_to_partner(obj_player& player) {
    if (room_ends() || has(player.state, in_scene) || is_any(player.state, titlescreen, taxi, timesup))
        return;
    fall_off_sausage(player);
    player.state = gotoplayer;
}

// The mask has to be chosen before he is pushed out of the wall, since the push has to work with
// the shape he will keep.
void stand_beside(obj_player& player, const obj_player& partner) {
    player.x = partner.x;
    player.y = partner.y;
    player.xscale = partner.xscale;
    let_steer(player);
    choose_mask(player);
    push_out_of_wall(player);  // a tall one fits into fewer places
}

// Moves only player 2, so the two don't both step aside. If neither side will do, he stays where
// he is, on top of his partner.
void make_room_for_partner(obj_player& player) {
    constexpr double step_down = 48, deepest = 960;
    if (!global.coop || is_a<obj_player1>(player)) return;
    // Goes down in steps of 48 until something solid is met: with thick ground 100 pixels below,
    // 48 and 96 are free and 144 is the result. Without ground the search ends at 960, and that
    // depth is tested instead.
    double below = step_down;  // as far as both will fall
    while (below < deepest && !scr_solid(player, player.x, player.y + below)) below += step_down;
    // Behind him first, then in front. A place must be free itself and have ground at the same
    // depth, so that neither of the two lands on a different level or in a gap.
    for (const double x : {player.x - side_by_side * player.xscale, player.x + side_by_side * player.xscale})
        if (!scr_solid(player, x, player.y) && scr_solid(player, x, player.y + below) &&
            !place_meeting<obj_hallway>(player, x, player.y)) {  // which would take both away
            player.x = x;
            return;
        }
}

// Sets down whoever is flying, riding or held, right at the partner's place.
void end_travel() {
    with<obj_player>([](obj_player& player) {
        if (is_any(player.state, gotoplayer, grabbed)) stand_beside(player, *partner_of(player));
    });
}

// Player 2 must exist by now: without him taste_of_leader has no taste and the collectibles would
// keep their sprites.
void join_coop(obj_player& player) {
    scr_changetoppings();
    instance_create_unique<obj_cooppointer>(player.x, player.y);
    instance_create_unique<obj_coopflag>(player.x, player.y);
}

// The flag is persistent, so changing rooms would not remove it.
void leave_coop() {
    with<obj_coopflag>(instance_destroy);
    with<obj_cooppointer>(instance_destroy);
}

// Goes to the head of the list, so he rides ahead of the other followers. The calculation comes
// after that, when the list already contains him.
void obj_coopplayerfollow::create() {
    yoffset = 0;
    dir = player1().xscale;
    if (const auto* partner = first<obj_player2>()) sprite_index = partner->spr_idle;
    global.followerlist.insert(global.followerlist.begin(), Ref<Instance>(*this));
    following_character_calculate();
}

// Records what the leader does now; end_step shows it later. The frame number comes from the
// leader too, which is why the sprite must not animate by itself.
void obj_coopplayerfollow::step() {
    image_speed = 0;
    const obj_player1& leader = player1();
    visible = room::current() != rank_room && leader.visible;
    const obj_player2* partner = first<obj_player2>();
    if (!partner) return;
    const Sprite pose = pose_in_tow(*partner, leader, leader.sprite_index);
    const bool floats = pose == partner->spr_idle && !leader.grounded;  // in a bubble: he would walk on air
    spritequeue.push_back({floats ? partner->spr_fall : pose, leader.image_index});
}

// Lives only as long as player 2 is in gotoplayer. That state is the one thing that decides it, so
// nothing else has to remove the follower when he jumps off.
void obj_coopplayerfollow::end_step() {
    const obj_player2* partner = first<obj_player2>();
    if (!partner || partner->state != gotoplayer) return instance_destroy(*this);
    if (pos > 0) following_add_to_front(*this);  // or he would be far behind those who have joined since
    parent::end_step();
    // At top speed he would lag out of the picture.
    const View& shown = view();
    // Comes after the parent's end_step, whose position it corrects. In a view from 0 to 960 he
    // stays between 40 and 920.
    x = std::clamp<double>(x, shown.x + rider_margin, shown.x + shown.width - rider_margin);
    y = std::clamp<double>(y, shown.y + rider_margin, shown.y + shown.height - rider_margin);
    // Until the queue is longer than LAG_STEPS he keeps the sprite he was created with. After that
    // one pose goes in and one comes out per step: with a lag of 20, the 21st pose recorded lets
    // out the first.
    if (spritequeue.size() <= std::size_t(LAG_STEPS)) return;
    const Pose pose = spritequeue.front();
    spritequeue.pop_front();
    sprite_index = pose.sprite;
    image_index = pose.frame;
    // The recorded pose is an old one, so he may still be catching up while it says idle; without
    // this he would glide along standing.
    const bool moved = x != xprevious() || y != yprevious();
    if (moved && sprite_index == partner->spr_idle) sprite_index = partner->spr_move;
}

// Whoever rides for the first time can't know how to get off.
void obj_coopplayerfollow::draw() {
    // The key floats between 70 and 78 pixels above him.
    constexpr double above = 74, sways = 4;
    const obj_player2* partner = first<obj_player2>();
    if (!partner) return;
    // Colours and looks come from player 2, as the follower has only the sprite and the frame. The
    // palette is reset right after, or whatever is drawn next would be coloured like him.
    palette_use(partner->spr_palette, partner->paletteselect);
    draw::sprite(looks_of(*partner, sprite_index), image_index, x, y + yoffset,
                 {image_xscale, image_yscale, 0, get_dark(c_white, *this), image_alpha});
    palette_reset();
    if (global.has_jumped_off || image_yscale < 1) return;  // nobody gets off inside a portal
    draw_key(1, &Bindings::key_jump, x, y - above + Wave(-sways, sways, 1, 0));
}

// Two jobs: it notes when the players first stop touching, until which just_arrived keeps them
// from striking each other, and it fetches player 2 when he is lost. Far out of the picture he is
// sent at once; within 48 pixels of it he has 30 frames, and coming back into view sets the count
// to 0.
void obj_cooppointer::step() {
    obj_player2* partner = first<obj_player2>();
    if (!partner || !touches<obj_player1>(*partner)) parted = true;
    if (!partner || !is_present(*partner)) return;
    unseen_for = bbox_in_camera(*partner, view()) ? 0 : unseen_for + 1;
    if (unseen_for > longest_unseen || !bbox_in_camera(*partner, view(), off_screen)) go_to_partner(*partner);
}

obj_coopflag::obj_coopflag() {
    drawn_as(*this, {}, -5);
    persistent = true;  // or it would point at him again in every room
}

// Not every way into a room begins in the dark.
void obj_coopflag::room_start() { step(); }

// Stays on the leader in every step, but the timers start only when the flag's sprite changes, for
// instance after a change of character. A character with no flag of his own yields the current
// sprite, so nothing starts anew.
void obj_coopflag::step() {
    const obj_player1& leader = player1();
    x = leader.x;
    y = leader.y;
    image_xscale = leader.xscale * leader.scale_xs;
    image_yscale = leader.scale_ys;
    // Kept apart from visible, which belongs to the blinking: a hidden leader hides the flag
    // without disturbing its timers.
    image_alpha = leader.visible;

    const Sprite flag = leader.character == P                 ? spr_flagrarivid
                        : is_any(leader.character, N, N_POGO) ? spr_flagnoise
                                                              : Sprite(sprite_index);
    if (sprite_index == flag) return;
    sprite_index = flag;
    visible = true;
    alarm[0] = flag_stays;
    // Stops a blink left over from the previous flag, which would otherwise ring within 3 frames
    // and cut the new one's 150 short.
    alarm[1] = -1;
    alarm[2] = flag_is_gone;
}

// It blinks before it goes.
void obj_coopflag::alarm_rings(int which) {
    // Alarms 0 and 1 wind each other up: 0 hides the flag and sets 1, which shows it 3 frames
    // later and sets 0 again. Alarm 2 hides it and stops both, or the one still running would
    // bring it back.
    visible = which == 1;
    if (which == 2)
        alarm[0] = alarm[1] = -1;
    else
        alarm[which == 0 ? 1 : 0] = blink_frames;
}
