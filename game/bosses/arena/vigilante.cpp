// Where the Zivivaviz stands, and what he decides to do

#include "game/bosses/arena/vigilante.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/bosses/sprites.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Runs the boss's frame and picks his attacks. run_state hands the current state to three tables,
// for standing, moves and the duel, and falls back on the base class for the rest. In normal the
// attack_cooldown runs down to decide_attack, which chooses by phase and honour and starts an
// attack that the tables carry on in later frames. Meanwhile continue_combo may cut it short with
// a follow-up, using combo_count and cancel_buffer as decide_attack left them.
SPRITE(spr_playerV_idle);
SPRITE(spr_playerV_move);
SPRITE(spr_playerV_bump);
SPRITE(spr_playerV_hurt);
SPRITE(spr_playerV_taunt);
SPRITE(spr_playerV_crouchmove);
SPRITE(spr_playerV_mach2boost);
SPRITE(spr_playerV_palette);

constexpr double follows_within = 480, too_near = 300, too_far = 500;
constexpr double near_a_wall = 0.125;  // of the room's width
constexpr double cornered = 172, slips_by = 10;

// Since he comes close
constexpr int close_from = 4;
constexpr double nearest = 128, in_reach = 180, reach_up = 340, above_him = 24;
constexpr double normalattack_max[] = {180, 120, 60};

// He goes with the player, and keeps out of his reach. On his way he doesn't turn or stop at once, or he
// would tremble.
double way_to_go(const par_boss& boss, double near, double far) {
    // A limit moves by 40 while he is already walking toward it. With limits of 300 and 500 he
    // backs off when the gap is under 300, but if he is coming closer he turns only under 260, and
    // if he is moving away only over 540.
    constexpr double slack = 40;
    const double gap = boss.distance_across(), comes = boss.hsp * boss.side_of_target();
    if (gap < near - (comes > 0 ? slack : 0)) return -boss.side_of_target();
    if (gap > far + (comes < 0 ? slack : 0)) return boss.side_of_target();
    const obj_player& player = boss.target();
    const double sees = follows_within + (comes != 0 ? slack : 0);
    const bool goes = player.state != thrown && player.x != player.xprevious();  // not against a wall
    // Between the limits he copies the player's direction, so the gap holds while both move. A
    // standing boss takes this up under 480, a moving one keeps it up to 520.
    return goes && distance_to(boss, player) < sees ? sign(player.hsp) : 0;
}

void keep_away(obj_vigilantebossOLD& boss) {
    keep_distance(boss, way_to_go(boss, too_near, too_far));
    const double edge = room::width() * near_a_wall;
    // In a room 1600 wide the edge is 200. At x 150 with the player at 250 he slips past; with the
    // player at 100 he stays, as the way to the centre is free.
    const bool is_behind = boss.side_of_target() == -boss.side_of_centre();  // the player is in the corner
    if ((boss.x < edge || boss.x > room::width() - edge) && boss.distance_across() < cornered && !is_behind)
        boss.begin(float_, spr_playerV_crouchmove);
}

void stay_close(obj_vigilantebossOLD& boss) {
    keep_distance(boss, way_to_go(boss, nearest, room::width()), {.toward = 6, .away = 4});
    const double up = boss.y - boss.target().y;
    // The count comes first in the test, so it runs on while the player is out of reach. Once it
    // has run out, he strikes on the first frame in which the player is near enough.
    if (--boss.normalattack_cooldown > 0 || boss.distance_across() > in_reach || std::abs(up) > reach_up)
        return;
    // Phases 4, 5 and 6 read entries 0, 1 and 2, each a shorter wait than the one before. In any
    // other phase the index would leave the table.
    boss.normalattack_cooldown = normalattack_max[boss.phase - close_from];
    start_attack(boss, up >= above_him ? uppunch : grabdash);
}

void boss_vigilante_normal(obj_vigilantebossOLD& boss) {
    if (--boss.attack_cooldown <= 0) return boss.decide_attack();
    if (boss.phase < close_from)
        keep_away(boss);
    else
        stay_close(boss);
}

// Out of a corner, past the player. Later he comes back from the other side at once.
void boss_vigilante_float(obj_vigilantebossOLD& boss) {
    boss.hsp = boss.image_xscale * slips_by;
    boss.movespeed = 0;
    // In phase 3 the skid starts 128 before the wall, ahead of the plain turn at 64. The skid
    // state brakes from these 12, turns him round and dashes back.
    if (boss.phase == 3 && boss.wall_ahead(128)) {
        boss.movespeed = 12;
        boss.begin(skid, spr_playerV_mach2boost);
    } else if (boss.wall_ahead(64)) {
        boss.image_xscale = boss.side_of_centre();
        boss.state = normal;
    }
}

const StateTable<obj_vigilantebossOLD> stands{{normal, boss_vigilante_normal},
                                              {float_, boss_vigilante_float}};

// What he chooses from

void attack_from_afar(obj_vigilantebossOLD& boss, bool gently) {
    const int count = gently ? 1 : 2;
    switch (chance.one_of({mach1, mach1, revolver, revolver, revolver, jump, jump})) {
        case mach1:
            return start_dash(boss, !gently, false);
        case revolver:
            return draw_revolver(boss, count);
        default:
            return jump_with_dynamite(boss, count);
    }
}

void play_tricks(obj_vigilantebossOLD& boss) {
    switch (chance.one_of({mach1, revolver, dynamite})) {
        case mach1:
            // 70 of the 101 values lie above 30, so about seven of these dashes in ten end in a
            // jump.
            return start_dash(boss, true, irandom_range(0, 100) > 30);
        case revolver:
            return draw_revolver(boss, 2, irandom_range(-1, 1));
        default:
            return start_attack(boss, dynamite);
    }
}

void attack_with_fists(obj_vigilantebossOLD& boss) {
    start_attack(boss, chance.one_of({groundpunchstart, punch, millionpunch}));
}

void attack_with_all(obj_vigilantebossOLD& boss) {
    switch (irandom_range(0, boss.phase == 5 ? 1 : 3)) {
        case 0:
            return attack_with_fists(boss);
        case 1:
            return play_tricks(boss);
        case 2:
            return attack_from_afar(boss, false);
        default:
            return attack_from_afar(boss, true);
    }
}

// From the fifth round on, one attack runs into another.

const std::map<actor_state, std::vector<actor_state>> combos = {
    {revolver, {dynamite, punch}},
    {mach1, {revolver, punch}},
    {crouchslide, {groundpunchstart, punch, uppunch}},
    {punch, {groundpunchstart, uppunch}},
    {freefallland, {revolver, uppunch}},
    {millionpunch, {groundpunchstart, uppunch}},
    {uppunch, {grabdash, uppunch}},
    {grabdash, {jump}},
};
const std::map<actor_state, double> cancel_max = {
    {millionpunch, 90}, {groundpunchstart, 10}, {revolver, 30}, {mach1, 120}};

void wait_for_combo(obj_vigilantebossOLD& boss) {
    // While he winds up the state is charge, so the blow tells which attack it will be. An attack
    // without an entry gets 60 frames.
    const auto pause = cancel_max.find(boss.state == charge ? boss.blow : boss.state);
    boss.cancel_buffer = pause == cancel_max.end() ? 60 : pause->second;
}

void continue_combo(obj_vigilantebossOLD& boss) {
    const auto next = combos.find(boss.state);
    // The order matters: the buffer runs down only in a state that has followers, and while combos
    // are left. The 10 of groundpunchstart thus wait through the jump and the fall and are spent
    // in freefallland, where the follow-up starts on the eleventh frame.
    if (next == combos.end() || boss.combo_count <= 0 || --boss.cancel_buffer >= 0) return;
    --boss.combo_count;
    boss.targetstunned = false;
    const auto& attacks = next->second;
    const actor_state attack = attacks[std::size_t(irandom_range(0, int(attacks.size()) - 1))];
    start_attack(boss, attack == revolver && boss.is_honorable() ? grabdash : attack);
    wait_for_combo(boss);
}

void watch_honor(obj_vigilantebossOLD& boss) {
    // A breach clears nexthonor at once, but honor takes it over only in arenaround, so he
    // finishes the current round as he began it.
    if (boss.state == arenaround) boss.honor = boss.nexthonor;
    // Once nexthonor is gone this ends here, so the announcement comes once. duels is tested
    // because the duel itself is fought with an obj_shotgunbullet.
    if (!boss.important || !boss.nexthonor || boss.phase < close_from || boss.duels) return;
    bool cheats = instance_exists<obj_shotgunbullet>();
    with<obj_player>([&](const obj_player& player) { cheats |= player.state == chainsawbump; });
    if (!cheats) return;
    boss.nexthonor = false;
    if (auto* match = first<obj_bosscontrollerOLD>()) match->announce("NO HONOR");
}

}  // namespace

obj_vigilantebossOLD::obj_vigilantebossOLD() {
    set_phases(6);
    attack_max = {120, 80, 70, 70, 80, 80};
    player_hurtstates = {{grabdash, 30}, {chainsawbump, 50}, {mach2, 20}, {mach3, 30}};
    boss_hurtstates = {{punch, 60},    {crouchslide, 30},  {uppunch, 30},
                       {grabdash, 30}, {millionpunch, 20}, {bodyslam, 60}};
    attacks_in = {revolver, mach1,   charge,   punch,       groundpunchstart, millionpunch,
                  bodyslam, uppunch, grabdash, superattack, superattackstart, crouchslide};
    trails_in = {mach1, skid, crouchslide, uppunch, punch, millionpunch, grabdash};

    idlespr = spr_playerV_idle;
    walkspr = spr_playerV_move;
    fallspr = spr_playerV_fall;
    bumpspr = spr_playerV_bump;
    stunfallspr = spr_playerV_hurt;
    spr_dead = spr_playerV_dead;
    parryspr = defeatplayerspr = spr_playerV_taunt;
    vs_picture = spr_vsvigilante;
    spr_palette = spr_playerV_palette;
    story_key = "vigilante2";
}

void obj_vigilantebossOLD::run_state() {
    watch_honor(*this);
    if (is_any(state, normal, walk) && wants_duel(*this)) call_duel(*this);
    // Set before the tables run, so that a move can put its own speed over it, as the dash does
    // with 0.6.
    image_speed = phase == max_phase ? 0.45 : 0.35;  // faster, but he can still be read
    if (!stands.run(*this) && !vigilante_moves.run(*this) && !vigilante_duel.run(*this))
        return parent::run_state();
    continue_combo(*this);
}

void obj_vigilantebossOLD::decide_attack() {
    attack_begins();
    if (phase == close_from) attack_cooldown += irandom_range(-int(attack_pause()), int(attack_pause()) + 20);
    // Before phase 4 the upper end is negative, so the result is held at 0. Phase 5 gives up to 1
    // follow-up, phase 6 up to 2.
    combo_count = std::max(0, irandom_range(0, phase - close_from));
    if (phase < 3)
        attack_from_afar(*this, phase == 1);
    else if (phase == 3)
        play_tricks(*this);
    else if (phase == close_from || is_honorable())
        attack_with_fists(*this);
    else
        attack_with_all(*this);
    // Must come last, since it reads the state and the blow that the chosen attack has just set.
    wait_for_combo(*this);
}

// The fist that goes up is harmless once it comes down.
void obj_vigilantebossOLD::player_hurt(double damage, obj_player& player) {
    if (state != uppunch || vsp < 0) parent::player_hurt(damage, player);
}
