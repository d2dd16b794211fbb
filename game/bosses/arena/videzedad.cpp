// Videzedad knows one way, and that is ahead. He dashes until there is a wall, or comes down on whoever runs
// from him. From the fifth round on bricks fall where he crashes. Badly hurt in the sixth, he gathers all his
// strength at a wall: a taunt in time stops him, and then they box.

#include <algorithm>
#include <cmath>

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/bosses/sprites.h"
#include "game/combat/hit_stop.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_videzedad_move);
SPRITE(spr_videzedad_jump);
SPRITE(spr_videzedad_hurt);
SPRITE(spr_videzedad_taunt);
SPRITE(spr_videzedad_windup);
SPRITE(spr_videzedad_aim);
SPRITE(spr_videzedad_groundpound);
SPRITE(spr_videzedad_heavyland);
SPRITE(spr_videzedad_jab);
SPRITE(spr_videzedadbrick);

constexpr double corner = 0.2;  // of the room's width
constexpr double dash_speed = 12, super_dash_speed = 24;
constexpr double jump_up = -18, hop_up = -11, pound_speed = 20;
constexpr double near_player = 180, above_player = 24;
constexpr double leaps_after = 60;
constexpr double clear_below = 96, clear_to_hover = 148;  // or he doesn't come down

constexpr double hover_speed = 8, hover_pause = 20;

constexpr double desperate_below = 500;  // health
constexpr double before_wall = 64, to_wall_speed = 8, up_and_down_speed = 12, slam_speed = 16;
constexpr double gathers_for = 360, seen_coming = 45;
constexpr int heat_pause = 40;  // from one gust to the next

constexpr double arm = 40;
constexpr double match_frames = 360, punch_pause = 20, put_off_by_punch = 8;
constexpr double punch_damage = 10, punch_damage_to_him = 20;

// A brick moves itself without asking for solids, so it falls through the floor and is gone only
// below the room.
struct obj_videzedadbrick : obj_bosshitbox {
    OBJECT(obj_videzedadbrick, obj_bosshitbox)
    obj_videzedadbrick() { drawn_as(*this, spr_videzedadbrick, -10); }
    void step() override {
        // Gains grav in each frame until it falls 20 pixels a frame.
        vsp = Approach(vsp, 20, grav);
        y += vsp;
        if (y > room::height() + sprite_width()) instance_destroy(*this);
    }
};

// decide_attack() picks the feints below once for each attack, and the functions in the moves
// table read them frame after frame. A feint that is left set therefore changes every later step
// of the same attack.
struct obj_videzedadOLD : par_boss {
    OBJECT(obj_videzedadOLD, par_boss)
    obj_videzedadOLD();
    void run_state() override;
    void decide_attack() override;
    void player_hurt(double damage, obj_player& player) override;
    void clear_away() override { with<obj_videzedadbrick>(instance_destroy); }

    // What comes after the wind-up
    actor_state blow = shoulderbash;
    // wind_up() fills it up to 3, and only the dash to and fro uses it.
    double turns_left = 0;

    // Feints
    bool crosses = false;      // jumps to the far side,
    bool then_dashes = false;  // and comes back from there at once
    bool hops = false;         // in his dash, over who stands in wait
    bool leaps = false;        // out of his dash
    bool hovers = false;       // takes aim again in the air
    double target_x = 0;       // where he comes down
    // How many more times he picks a new spot in the air after the first.
    int aims_left = 0;
    // buffer is shared by the pause in the air, the gathering of strength and the boxing match, so
    // whoever begins one of them sets it first.
    double leap_buffer = 0, buffer = 0, fist_buffer = 0;  // frames
};

// Out of so many in a hundred
bool feels_like(int percent) { return irandom_range(0, 100) > 100 - percent; }

// What begins a move

void show_heat(obj_videzedadOLD& boss) {
    instance_create<obj_crazyrunothereffect>(boss.x, boss.y).playerid = boss;
}

// The blow is only stored here: it begins when the wind-up's animation is over. A dash in which he
// may hop shows heat, which tells it from a plain one.
void wind_up(obj_videzedadOLD& boss, actor_state blow) {
    boss.blow = blow;
    boss.turns_left = 3;
    boss.face(boss.side_of_target());
    boss.begin(charge, spr_videzedad_windup);
    if (blow == shoulderbash && boss.hops) show_heat(boss);
}

void leave_jump_cloud(const par_boss& boss) {
    instance_create<obj_highjumpcloud2>(boss.x, boss.y - 5).image_xscale = boss.image_xscale;
}

// He has to face the goal before his speed is set, because the speed takes its sign from
// image_xscale.
void jump_to(obj_videzedadOLD& boss, double there, double speed) {
    const double side = sign(there - boss.x);
    boss.target_x = there;
    boss.face(side);
    boss.begin(jump, spr_videzedad_jump);
    boss.hsp = boss.image_xscale * speed;
    boss.vsp = jump_up;
    boss.grounded = false;
    leave_jump_cloud(boss);
}

void jump_at_target(obj_videzedadOLD& boss) {
    // With crosses set, the jump would never turn into the aim above the player.
    boss.crosses = false;
    // The farther the player, the faster the jump, in steps of 3: 300 pixels are 2.5 times 120,
    // rounded up to 3, so 9 pixels a frame.
    jump_to(boss, boss.target().x, std::ceil(boss.distance_across() / 120) * 3);
}

void jump_across(obj_videzedadOLD& boss) {
    // side_of_centre() points from him to the centre. At 192 in a room 960 wide it is positive, so
    // he jumps to 768, and 576 / 72 makes 8 pixels a frame.
    const double there = room::width() * (boss.side_of_centre() > 0 ? 1 - corner : corner);
    jump_to(boss, there, std::ceil(std::abs(there - boss.x) / 72));
}

// What ends one

void summon_bricks(const par_boss& boss) {
    if (boss.phase < 5) return;
    // Above the middle and both corners: at 480, 192 and 768 in a room 960 wide. They start out of
    // sight, 64 above the top.
    for (const double share : {0.5, corner, 1 - corner})
        instance_create<obj_videzedadbrick>(room::width() * share, -64);
}

void crash(par_boss& boss) {
    boss.begin(stun, boss.stunfallspr);
    // Thrown back from the wall, against the way he faces.
    boss.hsp = -8 * boss.image_xscale;
    boss.vsp = -4;
    camera_shake(3, 3);
    summon_bricks(boss);
}

// Standing. In the first rounds he likes the corner that is far from the player, and rests there between
// attacks.

void boss_videzedad_normal(obj_videzedadOLD& boss) {
    const double edge = room::width() * corner;
    // In a room 960 wide, between 192 and 768.
    const bool in_the_open = boss.x > edge && boss.x < room::width() - edge;
    if (boss.phase <= 2 && (in_the_open || boss.target().state == thrown)) {
        state_boss_arenaround(boss);
    } else {
        boss.hsp = 0;
        boss.face(boss.side_of_target());
        step_in_time(boss, false);
    }
    // From the second round on, whoever comes within 180 pixels cuts his rest short, and the next
    // line can attack in this same frame.
    if (boss.phase >= 2 && boss.distance_across() < near_player) boss.attack_cooldown = 0;
    // The order of the tests matters: the cooldown runs down only in frames in which he stands
    // still on the ground.
    if (boss.hsp == 0 && boss.grounded && --boss.attack_cooldown <= 0) boss.decide_attack();
}

void boss_videzedad_charge(obj_videzedadOLD& boss) {
    boss.hsp = 0;
    // Begins what wind_up() stored; all blows share the one picture.
    if (boss.on_last_frame()) boss.begin(boss.blow, spr_videzedad_shoulderloop);
}

// Dashes

void boss_videzedad_shoulderbash(obj_videzedadOLD& boss) {
    boss.hsp = boss.image_xscale * dash_speed;
    // Asked before the crash, so that a leap saves him from the wall. Without a wall he leaps
    // after 60 frames, which are 720 pixels at 12 a frame.
    if (boss.leaps && (--boss.leap_buffer <= 0 || boss.wall_ahead(32))) return jump_at_target(boss);
    if (boss.wall_ahead()) return crash(boss);
    // The hop isn't used up: once he is down again and the player is still within 180 pixels, he
    // hops again.
    if (!boss.hops || boss.leaps || !boss.grounded || boss.distance_across() > near_player) return;
    boss.vsp = hop_up;
    leave_jump_cloud(boss);
}

void boss_videzedad_supershoulderbash(obj_videzedadOLD& boss) {
    boss.hsp = boss.image_xscale * super_dash_speed;
    if (boss.wall_ahead()) crash(boss);
}

// To and fro, until he misses a turn
void boss_videzedad_shoulder(obj_videzedadOLD& boss) {
    boss.hsp = boss.image_xscale * dash_speed;
    if (boss.wall_ahead()) return crash(boss);
    // With three turns he swings round 96 pixels before each of three walls, then runs into the
    // fourth.
    if (boss.turns_left <= 0 || !boss.wall_ahead(96)) return;
    --boss.turns_left;
    boss.begin(shoulderturn, spr_videzedad_windup);
}

void boss_videzedad_shoulderturn(obj_videzedadOLD& boss) {
    // He slides on while he turns, slower by 0.5 each frame. The end of the animation decides when
    // he dashes back, not his speed.
    boss.hsp = Approach(boss.hsp, 0, 0.5);
    if (!boss.on_last_frame()) return;
    boss.image_xscale *= -1;
    boss.begin(shoulder, spr_videzedad_shoulderloop);
}

// Jumps, and down on somebody's head

// From near the ground, a look that far down would go through the floor.
bool is_high_enough(const obj_videzedadOLD& boss) {
    return !scr_solid(boss, boss.x, boss.y + clear_below) &&
           (!boss.hovers || !scr_solid(boss, boss.x, boss.y + clear_to_hover));
}

void boss_videzedad_jump(obj_videzedadOLD& boss) {
    if (ended(boss, spr_videzedad_jump)) show(boss, boss.fallspr);
    // Near his goal, above the player, or already falling faster than 3. Whoever hovers ignores
    // the player's place here, as he follows him later anyway.
    const bool arrives = std::abs(boss.x - boss.target_x) < above_player ||
                         (!boss.hovers && boss.distance_across() < above_player) || boss.vsp > 3;
    // A jump to the far side never aims and ends on the floor below.
    if (!boss.crosses && arrives && is_high_enough(boss)) {
        boss.target_x = boss.target().x;
        boss.buffer = hover_pause;
        return boss.begin(freefallprep, spr_videzedad_aim);
    }
    // The test of vsp keeps the start of the jump from passing for a landing.
    if (!boss.grounded || boss.vsp < 0) return;
    boss.hsp = 0;
    boss.begin(freefallland, spr_videzedad_heavyland);
}

// Whoever hovers follows the player, and stops above him before he falls.
bool still_aims(obj_videzedadOLD& boss) {
    if (!boss.hovers) return !boss.on_last_frame();
    boss.x = Approach(boss.x, boss.target_x, hover_speed);
    // The pause runs only while he is exactly at target_x, which Approach can reach without
    // overshooting. For 19 frames he waits, and the 20th goes on.
    if (boss.x != boss.target_x || --boss.buffer > 0) return true;
    boss.target_x = boss.target().x;
    boss.buffer = hover_pause;
    // Compared before it is lowered: with 1 left he picks one more spot, and at the next the
    // answer is no. So 2 give three stops in all.
    return boss.aims_left-- > 0;
}

void boss_videzedad_freefallprep(obj_videzedadOLD& boss) {
    // Without grav at zero he would sink while he aims.
    boss.hsp = boss.vsp = boss.grav = 0;
    if (!still_aims(boss)) boss.begin(bodyslam, spr_videzedad_groundpound);
}

void boss_videzedad_freefall(obj_videzedadOLD& boss) {
    // Read before vsp is overwritten. Afterwards it would be above 0 in every frame, and a frame
    // in which he hasn't begun to fall could count as a landing.
    const bool lands = boss.grounded && boss.vsp > 0;
    boss.vsp = pound_speed;
    if (!lands) return;
    camera_shake(3, 3);
    summon_bricks(boss);
    boss.begin(freefallland, spr_videzedad_heavyland);
}

void boss_videzedad_freefallland(obj_videzedadOLD& boss) {
    boss.hsp = 0;
    if (!boss.on_last_frame()) return;
    // crosses is still set only after a jump to the far side, since a jump at the player clears
    // it.
    if (boss.crosses && boss.then_dashes)
        wind_up(boss, shoulderbash);
    else
        rest(boss);
}

// With all his strength

void boss_videzedad_superattackstart(obj_videzedadOLD& boss) {
    // The wall on his own side: when the centre lies to the right, he goes to 64 pixels from the
    // left edge.
    const double there = boss.side_of_centre() > 0 ? before_wall : room::width() - before_wall;
    boss.hsp = boss.vsp = 0;
    boss.face(-boss.side_of_centre());
    boss.x = Approach(boss.x, there, to_wall_speed);
    boss.y = Approach(boss.y, boss.target().y, up_and_down_speed);
    // An exact comparison is enough, as Approach ends on the goal itself. Then he turns from the
    // wall to the centre.
    if (boss.x != there) return;
    boss.image_xscale = boss.side_of_centre();
    boss.buffer = gathers_for;
    boss.begin(superattackcharge, spr_videzedad_taunt);
}

void boss_videzedad_superattackcharge(obj_videzedadOLD& boss) {
    boss.hsp = boss.vsp = 0;
    boss.y = Approach(boss.y, boss.target().y, up_and_down_speed);
    // The picture changes 45 frames before he flies, and that is the player's sign to get the
    // taunt ready.
    if (--boss.buffer == seen_coming) show(boss, spr_videzedad_windup);
    // Counted down from 360, the gusts come at 320, 280 and so on to 0, the last as he starts.
    if (int(boss.buffer) % heat_pause == 0) show_heat(boss);
    if (boss.buffer <= 0) boss.begin(piledriver, spr_videzedad_shoulderloop);
}

void boss_videzedad_superslam(obj_videzedadOLD& boss) {
    boss.hsp = boss.vsp = 0;
    boss.face(boss.side_of_target());
    // Aims anew in each frame, so he can't be outrun by a change of direction. The move has no end
    // of its own here; a parry in player_hurt() leads from it to the match.
    move_toward(boss, boss.target(), slam_speed);
}

// The boxing match. Each of the two runs his own half of it.

void pin(Actor& who, double x, double y) {
    // The place is kept in hitX and hitY as well. During the match both are set back to it in each
    // frame, so nothing can push them apart.
    who.x = who.hitX = x;
    who.y = who.hitY = y;
    who.hsp = who.vsp = 0;
}

void start_fistmatch(obj_videzedadOLD& boss, obj_player& player) {
    player.state = fistmatch;
    show(player, player.spr_idle);
    pin(player, player.x, player.y);
    // 40 pixels in front of the player. If that is inside a wall, the player is turned round and
    // the boss goes to his other side.
    pin(boss, player.x + arm * player.xscale, player.y);
    if (scr_solid(boss, boss.x, boss.y)) {  // the player had turned to the wall
        player.xscale *= -1;
        pin(boss, player.x + arm * player.xscale, player.y);
    }
    boss.begin(fistmatch, boss.idlespr);
    // After a possible turn of the player, so that the two face each other either way.
    boss.image_xscale = -player.xscale;
    boss.buffer = match_frames;
}

void boss_videzedad_fistmatch(obj_videzedadOLD& boss) {
    obj_player& rival = *boss.lastplayerid;
    if (rival.state != fistmatch) return rest(boss);  // struck out of it
    pin(boss, boss.hitX, boss.hitY);
    if (ended(boss, spr_videzedad_jab)) show(boss, boss.idlespr);
    // Punches when the count falls below 0, so 21 frames lie between two blows. Each punch of the
    // player adds 8, and two of them make it 37.
    if (--boss.fist_buffer < 0) {
        boss.fist_buffer = punch_pause;
        // The player's health in a boss fight is kept by the controller, so the blow is taken off
        // there.
        if (auto* match = first<obj_bosscontrollerOLD>()) match->player_hp -= punch_damage;
        show(boss, spr_videzedad_jab);
        scr_soundeffect(sfx_punch);
        instance_create<obj_parryeffect>(rival.x, rival.y);
        show_hit(rival);
    }
    if (--boss.buffer > 0) return;
    // Both change together: each half gives up as soon as it finds the other in a different state.
    boss.state = rival.state = fistmatchend;
}

void boss_videzedad_fistmatchend(obj_videzedadOLD& boss) {
    obj_player& rival = *boss.lastplayerid;
    if (rival.state != fistmatchend) return rest(boss);
    state_boss_arenaround(boss);
    // Neither is let go until both stand still on the ground.
    if (boss.hsp == 0 && rival.hsp == 0 && boss.grounded && rival.grounded) boss.state = rival.state = normal;
}

// Should he be gone, or struck out of it, the player goes on.
obj_videzedadOLD* opponent_of(obj_player& player) {
    obj_videzedadOLD* opponent = nullptr;
    with<obj_videzedadOLD>([&](obj_videzedadOLD& boss) {
        // Comparing the two states lets this serve the match and its end alike.
        if (boss.state == player.state && boss.lastplayerid.get() == &player) opponent = &boss;
    });
    if (!opponent) player.state = normal;
    return opponent;
}

void scr_player_fistmatch(obj_player& player) {
    obj_videzedadOLD* boss = opponent_of(player);
    if (!boss) return;
    pin(player, player.hitX, player.hitY);
    player.image_speed = 0.5;
    // One punch at a time: the key counts only once he is back in his idle picture, and not yet in
    // the frame that brings it back.
    if (player.sprite_index != player.spr_idle) {
        if (player.on_last_frame()) show(player, player.spr_idle);
        return;
    }
    if (!player.key_slap2) return;
    show(player, chance.one_of({player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                                player.spr_suplexmash4}));
    scr_soundeffect(sfx_punch);
    instance_create<obj_parryeffect>(boss->x, boss->y);
    show_hit(*boss, 2);
    boss->fist_buffer += put_off_by_punch;
    boss->hp -= punch_damage_to_him;
    // The punch takes health off directly, so his defeat has to be looked for here.
    if (boss->hp <= 0) boss->boss_destroy(player);
}

void scr_player_fistmatchend(obj_player& player) {
    if (opponent_of(player)) state_player_arenaround(player);
}

// The player's halves of the match. The boss has his own under the same two states in the table
// below.
const PlayerState players[] = {{fistmatch, scr_player_fistmatch, out_of_reach},
                               {fistmatchend, scr_player_fistmatchend, out_of_reach}};

const StateTable<obj_videzedadOLD> moves{
    {normal, boss_videzedad_normal},
    {charge, boss_videzedad_charge},
    {shoulderbash, boss_videzedad_shoulderbash},
    {supershoulderbash, boss_videzedad_supershoulderbash},
    {shoulder, boss_videzedad_shoulder},
    {shoulderturn, boss_videzedad_shoulderturn},
    {jump, boss_videzedad_jump},
    {freefallprep, boss_videzedad_freefallprep},
    {bodyslam, boss_videzedad_freefall},
    {freefallland, boss_videzedad_freefallland},
    {superattackstart, boss_videzedad_superattackstart},
    {superattackcharge, boss_videzedad_superattackcharge},
    {piledriver, boss_videzedad_superslam},
    {fistmatch, boss_videzedad_fistmatch},
    {fistmatchend, boss_videzedad_fistmatchend},
};

}  // namespace

obj_videzedadOLD::obj_videzedadOLD() {
    set_phases(6);
    // One entry for each of the six rounds: from the third on there is no pause.
    attack_max = {120, 80, 0, 0, 0, 0};
    player_hurtstates = {{grabdash, 30}, {chainsawbump, 50}, {mach2, 20},  {mach3, 30},
                         {bodyslam, 20}, {punch, 20},        {tumble, 20}, {sjump, 20}};
    boss_hurtstates = {
        {shoulder, 60}, {shoulderbash, 60}, {supershoulderbash, 90}, {piledriver, 200}, {bodyslam, 70}};
    boss_unparryablestates = {piledriver};  // that begins the boxing match
    attacks_in = {shoulderbash, bodyslam,  freefallprep,     supershoulderbash, shoulder,
                  piledriver,   fistmatch, superattackstart, superattackcharge, walk};
    // He flies straight to his goal in these, or is pinned beside the player, so solids must not
    // hold him.
    passes_walls_in = {piledriver, fistmatch, superattackstart, superattackcharge};
    // Added to the states that are already in the list, where the others are set anew.
    untouchable_in.insert(untouchable_in.end(), {jump, charge});

    idlespr = spr_videzedad_idle;
    walkspr = spr_videzedad_move;
    fallspr = spr_videzedad_fall;
    bumpspr = stunfallspr = spr_dead = spr_videzedad_hurt;
    parryspr = defeatplayerspr = spr_videzedad_taunt;
    vs_picture = spr_vsvidezedad;
    story_key = "videzedad2";
}

void obj_videzedadOLD::run_state() {
    image_speed = 0.35;
    // A state that isn't in the table, such as stun, is left to par_boss.
    if (!moves.run(*this)) parent::run_state();
}

// Each round he learns something: first to jump away and over players, then to leap out of a dash, then to
// hover.
void obj_videzedadOLD::decide_attack() {
    attack_begins();
    // Asked before all feints: in the last round, at 500 health or less, he does nothing else.
    if (phase == 6 && hp <= desperate_below) return begin(superattackstart, spr_videzedad_shoulderloop);

    // feels_like(40) is true for 61 to 100 out of 0 to 100, so for 40 of 101 numbers.
    hovers = phase == 5 || (phase == 6 && feels_like(40));
    if (hovers) {
        // Feints of the last attack would otherwise live on in this one.
        crosses = hops = leaps = false;
        if (feels_like(50))
            return wind_up(*this, chance.one_of({supershoulderbash, supershoulderbash, shoulder}));
        aims_left = irandom_range(1, 2);
        return jump_at_target(*this);
    }
    crosses = phase >= 2 && feels_like(phase == 2 ? 50 : 65);
    then_dashes = phase == 4 || (phase == 6 && feels_like(50));
    hops = phase >= 2 && feels_like(phase == 2 ? 40 : 50);
    // Never both: a dash either hops over the player or ends in a leap at him.
    leaps = !hops && (phase == 4 || (phase == 6 && feels_like(40)));
    // He dashes more from round to round: 59 in a hundred in the first, 74 in the fourth, 84 in
    // the sixth. The fifth never gets here, as he hovers in it.
    if (feels_like(54 + 5 * phase)) {
        leap_buffer = leaps_after;
        wind_up(*this, shoulderbash);
    } else if (crosses) {
        jump_across(*this);
    } else {
        jump_at_target(*this);
    }
}

// A blow that lands stops him, too.
void obj_videzedadOLD::player_hurt(double damage, obj_player& player) {
    // A parry makes the blow void. Only the flight with all his strength, parried within reach,
    // goes on to the boxing match.
    if (is_parrying(player)) {
        if (state == piledriver && is_within_reach(player)) start_fistmatch(*this, player);
        return;
    }
    // Noted before strike(), so that the choice below rests on the move that hit.
    const bool dashes = state != bodyslam;
    if (!strike(damage, player)) return;
    // After a dash he is thrown back and stunned; after a fall he only bounces straight up and is
    // ready again.
    hitstate = dashes ? stun : normal;
    hithsp = dashes ? -8 * image_xscale : 0;
    hitvsp = -4;
}
