/*
 * Runs a match against a boss: the introduction, the countdown in the corners, the round against
 * the clock and the end. step() first looks for an end, then acts by state: arenaintro leads to
 * arenaround, that to normal, and normal back to arenaround until the last round is over and
 * decide_on_time() compares the health. The boss reports the last blow through beaten and
 * playerdestroyed, and the controller answers with transitioncutscene. From there end() sets an
 * alarm, which either begins a second life or leaves the arena. Drawing reads the same state,
 * timers and health but for the shake changes none of them.
 */
#include "game/bosses/framework/round_controller.h"

#include <algorithm>
#include <cmath>

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/states.h"
#include "game/bosses/sprites.h"
#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/spawners.h"
#include "game/hub/cutscenes/actions.h"
#include "game/player/character.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/player/reset.h"
#include "game/presentation/panels.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/random.h"
#include "runtime/window.h"

using enum actor_state;

namespace {

SOUND(sfx_bossbell);

constexpr int countdown_frames = 3 * game::frame_rate, round_frames = 45 * game::frame_rate;
// The clock wins back 60 frames in each step, so a full 45 seconds take 45 * frame_rate / 60
// steps, three quarters of a second.
constexpr int bell_rings = 70, clock_rewinds = 60;
constexpr int ending = 1, ending_frames = 4 * game::frame_rate;  // an alarm
constexpr int extra_rounds = 3;
constexpr int message_frames = 200;

constexpr double full_super = 1000;
constexpr double freeze_frames = 60;
constexpr double white_fades = 0.05;
constexpr double shaken = 32;  // pixels by which the picture may shake

// On the screen
constexpr double sign_shown = 437, sign_hidden = 641, sign_rises = 7, sign_sinks = 4;
constexpr Box super_bar{64, 240, 200, 252};
constexpr Point players_portrait{113, 104}, boss_portrait{848, 104};
constexpr Point message_at{480, 130};
constexpr double portrait_radius = 64, portrait_scale = 1.2;

// The spawners go first, so that none is left to replace the enemies.
void clear_of_enemies() {
    with<obj_baddiespawner>(instance_destroy_quietly);
    with<obj_baddie>(instance_destroy_quietly);
}

// A boss that is partly inside counts as in the room.
bool is_in_room(const par_boss& boss) { return overlap(boss.bbox(), {0, 0, room::width(), room::height()}); }

// Nor out of a duel that has rules of its own
bool can_be_seized(const par_boss& boss) {
    return is_in_room(boss) && !is_any(boss.state, superattackstart, superattack, fistmatch, fistmatchend);
}

}  // namespace

obj_bosscontrollerOLD::obj_bosscontrollerOLD() {
    depth = -5;  // behind bosses and players
    round_timer = round_timermax = round_frames;
    timer_buffer = countdown_frames;
}

// The cast isn't checked, so bossID may name nothing but a par_boss. If the boss is gone, the
// result is null, and callers have to test it.
par_boss* obj_bosscontrollerOLD::boss() const { return static_cast<par_boss*>(bossID.get()); }

bool obj_bosscontrollerOLD::is_over() const {
    const par_boss* opponent = boss();
    return !opponent || opponent->hp <= 0 || opponent->beaten || opponent->playerdestroyed;
}

void obj_bosscontrollerOLD::step() {
    par_boss* opponent = boss();
    // Won when there was a boss and it is gone; a controller that hasn't been given one yet
    // doesn't win. Without the test for victory the alarm would be set anew in each step and never
    // ring.
    if (!opponent && !bossID.names_nobody() && state != victory) end(victory);
    // is_over() is also true without a boss, so opponent can be used below. Once playerdestroyed
    // is set, it keeps this from happening twice.
    if (player_hp <= 0 && !is_over()) {
        if (endroundfunc) endroundfunc();
        state = transitioncutscene;
        opponent->player_destroy(*opponent->lastplayerid);
    }
    // The boss first comes out of the hit-stop of its last blow. end() then changes the state, so
    // this happens once.
    if (state == transitioncutscene && opponent && opponent->playerdestroyed && opponent->state != hitstop)
        end(gameover);
    // Repeated for as long as beaten is set. That is why begin_second_life() has to clear it, or
    // the new countdown would be cut off here.
    if (opponent && opponent->beaten) state = transitioncutscene;

    switch (state) {
        case arenaintro:
            introduce();
            break;
        case arenaround:
            count_down();
            break;
        case normal:
            fight();
            break;
        default:
            if (state == transitioncutscene) clear_of_enemies();
            with_players([](obj_player& player) {  // the bell had called him to his corner
                if (player.state == actor) let_steer(player);
            });
            // The white stays while anybody still flies from the last blow, then fades from 1 in
            // 20 steps.
            if (!(opponent && opponent->state == hit) && !anybody_is(hit))
                fade = Approach(fade, 0, white_fades);
    }
    move_clock();
    portrait_index += 0.35;
    if (message_buffer > 0) --message_buffer;
}

// Before the match

void obj_bosscontrollerOLD::introduce() {
    // Players and bosses are put back into actor in each step, so nothing they do can carry them
    // off before the picture is over.
    intro.step();
    end_travel();
    with_players([](obj_player& player) {
        player.state = actor;
        player.xscale = player.x > room::width() / 2.0 ? -1 : 1;
        player.image_blend = c_white;
    });
    with<par_boss>([](par_boss& boss) {
        boss.state = actor;
        boss.x = boss.xstart;
        boss.sprite_index = boss.idlespr;
    });
    if (--intro_buffer > 0) return;
    with<obj_roomname>([](obj_roomname& sign) { sign.room_start(); });  // the splash has hidden it
    state = arenaround;
}

// Before a round

void obj_bosscontrollerOLD::count_down() {
    // The sign trembles by a pixel while it rises. From 641 to 437 at 7 a step it takes 30 steps.
    if (round_y > sign_shown) round_x = 480 + irandom_range(-1, 1);
    round_y = Approach(round_y, sign_shown, sign_rises);
    // After a round the bell rings first, and the clock rewinds once bell_buffer has run out. The
    // index is held at the last frame, so the animation doesn't start over.
    if (bell_buffer > 0) {
        bell_index = std::min(bell_index, frame_count(bell_sprite) - 1.0);
        if (--bell_buffer == 0) show_bell(spr_bosstimer_bell);
    } else {
        round_timer = Approach(round_timer, round_timermax, clock_rewinds);
    }
    call_to_corners();
    if (--timer_buffer <= 0) start_round();
}

void obj_bosscontrollerOLD::call_to_corners() {
    end_travel();
    with_players([](obj_player& player) {
        // This runs in each step of the countdown, so whoever is already an actor is left alone,
        // or he would be stopped again on his way. Whoever is hit or comes through a door is
        // fetched in a later step.
        if (!is_any(player.state, actor, comingoutdoor, hit) && !instance_exists<obj_fadeout>()) {
            stop_trembling(player);
            player.movespeed = player.hsp = player.vsp = 0;
            show(player, player.spr_idle);
            player.xscale = player.x > room::width() / 2.0 ? -1 : 1;
            player.image_blend = c_white;
            player.image_alpha = 1;
            player.state = actor;
        }
        // Not an else: whoever was called just now sets out in the same step.
        if (player.state == actor) state_player_arenaround(player);
    });
    with<par_boss>([](par_boss& boss) {
        boss.clear_away();
        stop_trembling(boss);
        // A boss without health that is thrown or in its second life is left to fall, or the call
        // would save it from its end.
        const bool falls_for_good = boss.hp <= 0 && (boss.destroyable || boss.thrown);
        // In a state that passes walls it keeps that state until a later step of the countdown
        // finds it colliding again. What it left about is cleared all the same.
        if (!boss.colliding || falls_for_good) return;
        boss.state = arenaround;
        // Refilled throughout the countdown, so the round begins with a full pause before its
        // first attack.
        boss.attack_cooldown = boss.attack_pause();
    });
}

void obj_bosscontrollerOLD::start_round() {
    if (startroundfunc) startroundfunc();
    // Set outright, so the round has its full time even if the rewinding wasn't done.
    round_timer = round_timermax;
    show_bell(spr_bosstimer_bell);
    scr_soundeffect(sfx_bossbell);
    state = normal;
    with_players(let_steer);
    with<par_boss>([](par_boss& boss) {
        if (is_in_room(boss)) boss.state = normal;  // else it comes back first
    });
}

// A round

void obj_bosscontrollerOLD::fight() {
    round_y = Approach(round_y, sign_hidden, sign_sinks);
    // A super attack stops the clock: the return comes before the timer is counted down. std::fmod
    // keeps the sign, so the offset runs from 0 towards -gui_height and starts again.
    if (anybody_is(playersuperattack)) {
        bg_super_y = std::fmod(bg_super_y - 20, window::gui_height);
        return;
    }
    // Whoever was hit out of his super attack leaves the boss hanging in the air, and may be in a wall
    // himself.
    par_boss* opponent = boss();
    // Reached when no player is in the super attack any more, so a boss still in it has nobody to
    // let it go.
    if (opponent && opponent->state == playersuperattack) {
        opponent->state = normal;
        with_players(push_out_of_wall);
    }
    offer_super_attack();
    if (--round_timer <= 0) end_round();
}

void obj_bosscontrollerOLD::offer_super_attack() {
    par_boss* opponent = boss();
    if (!opponent || super < full_super || !can_be_seized(*opponent) || anybody_is(playersuperattack)) return;
    with_players([&](obj_player& player) {
        // super is asked again for each player. The first to press has set it to 0, so a partner
        // who presses in the same frame can't seize the boss as well.
        if (super < full_super || !player.key_shoot2 || !is_within_reach(player)) return;
        super = 0;
        stop_trembling(player);
        stop_trembling(*opponent);
        player.state = playersuperattack;
        player.superattackstate = transitioncutscene;
        player.bossID = *opponent;
        opponent->lastplayerid = player;
        opponent->state = playersuperattack;
        opponent->thrown = false;
        opponent->sprite_index = opponent->stunfallspr;
        // It may be seized inside a wall. This has to come before hitX and hitY are noted below,
        // or the freeze would hold it at the old place.
        opponent->lift_out_of_wall();
        for (Actor* each : {static_cast<Actor*>(&player), static_cast<Actor*>(opponent)}) {
            each->hitX = each->x;
            each->hitY = each->y;
            each->hitLag = freeze_frames;
        }
        instance_create<obj_finishereffect>(player.x, player.y).playerid = player;
    });
}

void obj_bosscontrollerOLD::end_round() {
    clear_of_enemies();
    if (endroundfunc) endroundfunc();
    // round_count begins at 1 for a second life, so with three rounds the end of the third is
    // decided here and no further countdown begins.
    if (round_count >= round_max) return decide_on_time();
    ++round_count;
    timer_buffer = countdown_frames;
    show_bell(spr_bosstimer_ringbell);
    scr_soundeffect(sfx_bossbell);
    bell_buffer = bell_rings;
    state = arenaround;
    // Before call_to_corners(), which refills the attack pause by phase. Beyond max_phase it stays
    // in its last one.
    with<par_boss>([](par_boss& boss) { boss.phase = std::min(boss.phase + 1, boss.max_phase); });
    call_to_corners();  // at once, or it might still begin an attack
}

// Who has lost less of his health wins, and strikes the last blow.
void obj_bosscontrollerOLD::decide_on_time() {
    par_boss* opponent = boss();
    if (!opponent) return;
    // Shares are compared, not points: a boss with 600 of 1500 has 0.4 and loses to a player with
    // half of his health. If the shares are equal, the player wins.
    if (opponent->hp / opponent->max_hp > player_hp / player_hpmax) {
        player_hp = 0;
        state = transitioncutscene;
        opponent->player_destroy(*opponent->lastplayerid);
        // After player_destroy(), so that this sprite replaces whatever that has set.
        opponent->sprite_index = opponent->defeatplayerspr;
        return;
    }
    obj_player& winner = *opponent->lastplayerid;
    winner.xscale = 1;
    opponent->hp = 0;
    opponent->boss_destroy(winner);
}

// The end

void obj_bosscontrollerOLD::end(actor_state as) {
    // A second call would start the wait from the beginning, so step() calls this only on a change
    // of state.
    state = as;
    alarm[ending] = ending_frames;
}

void obj_bosscontrollerOLD::announce_second_life() {
    // Tells alarm_rings() to go on with the match instead of leaving the arena.
    fakedeath = true;
    end(transitioncutscene);
}

void obj_bosscontrollerOLD::announce(std::string_view words) {
    message = words;
    message_buffer = message_frames;
}

void obj_bosscontrollerOLD::alarm_rings(int) { fakedeath ? begin_second_life() : leave(); }

void obj_bosscontrollerOLD::begin_second_life() {
    fakedeath = false;
    round_count = 1;
    round_max = extra_rounds;
    timer_buffer = countdown_frames;
    fade = 1;
    state = arenaround;
    // With 1500 at first it returns with 750, and since max_hp is halved too, its portrait shows
    // full health. The player's health isn't refilled. destroyable keeps par_boss::step() from
    // dealing the last blow again.
    with<par_boss>([](par_boss& boss) {
        boss.beaten = false;
        boss.destroyable = true;
        boss.hp = boss.max_hp = std::floor(boss.max_hp / 2);
        boss.targetstunned = false;
        boss.phase = std::min(boss.phase + 1, boss.max_phase);
        boss.state = arenaround;
        boss.vsp = -11;
    });
}

// Victory and defeat both end here. The door has to be named before the room changes, as it tells
// where the players come out.
void obj_bosscontrollerOLD::leave() {
    scr_playerreset();
    with_players([](obj_player& player) {
        let_steer(player);
        player.journey.targetDoor = "A";
    });
    gamesave_async_save();
    room::go_to(hub_zavududarena);
}

// What there is to see

void obj_bosscontrollerOLD::draw() {
    // The white reaches 32 pixels beyond the room, so a shaking picture shows no bare edge.
    if (is_any(state, transitioncutscene, victory, gameover))
        draw::rectangle(-shaken, -shaken, room::width() + shaken, room::height() + shaken, c_white, fade);
    bool punches = false;
    with<obj_player>([&](const obj_player& player) {
        punches |= player.state == playersuperattack && player.superattackstate == punch;
    });
    if (punches) draw::sprite_tiled(spr_superattack_bg, 0, view().x, view().y + bg_super_y, true, true);
}

namespace {

// Whoever jumps that high is still seen.
bool hides_anybody(const Box& area) {
    // A boss or player behind a portrait makes it fade to 0.15, whichever of the two portraits it
    // is.
    bool hides = false;
    with<Actor>([&](const Actor& who) {
        hides |= (is_a<par_boss>(who) || is_a<obj_player>(who)) && overlap(who.bbox(), area);
    });
    return hides;
}

// The light behind each is what is left of the health.
void draw_portrait(Point at, Sprite sprite, double frame, double facing, double health) {
    const double left = at.x - portrait_radius, right = at.x + portrait_radius;
    const double top = at.y - portrait_radius, bottom = at.y + portrait_radius;
    // Health fills it from below. At y = 104 the picture reaches from 40 to 168, so a quarter of
    // the health begins at 168 - 128 * 0.25 = 136, and it is red, since the green ends at 0.3. The
    // clamp keeps the light inside the frame.
    const double level = bottom - (bottom - top) * std::clamp(health, 0.0, 1.0);
    const double alpha = hides_anybody({int(left), int(top), int(right), int(bottom)}) ? 0.15 : 1;
    draw::rectangle(left - 4, top - 4, right + 4, bottom + 4, c_black, alpha);
    draw::rectangle(left, top, right, bottom, rgb(64, 64, 64), alpha);
    draw::rectangle(left, level, right, bottom, health > 0.3 ? rgb(88, 200, 96) : rgb(232, 64, 56), alpha);
    draw::sprite(sprite, frame, at.x, at.y + 4,
                 {.xscale = portrait_scale * facing, .yscale = portrait_scale, .alpha = alpha});
}

// Whoever has none stands there himself.
Sprite picture_on_card(const obj_player& player) {
    switch (looks_like(player)) {
        case Character::P:
            return spr_vsrarivid;
        case Character::N:
        case Character::N_POGO:
            return spr_vsnoise;
        case Character::V:
            return spr_vsvigilante;
        case Character::M:
            return spr_vsvidezedad;
        default:
            return player.spr_idle;
    }
}

void draw_super_bar(double filled, bool flashes) {
    // edge widens the box on all sides: with 2 the black one becomes a border around the grey. The
    // bar is 136 wide, so at half it is filled from 64 to 132.
    const auto fill = [](double from, double to, double edge, Color color) {
        draw::rectangle(from - edge, super_bar.top - edge, to + edge, super_bar.bottom + edge, color);
    };
    fill(super_bar.left, super_bar.right, 2, c_black);
    fill(super_bar.left, super_bar.right, 0, rgb(64, 64, 64));
    fill(super_bar.left, super_bar.left + (super_bar.right - super_bar.left) * filled, 0,
         flashes ? c_white : rgb(0, 255, 255));
}

}  // namespace

void obj_bosscontrollerOLD::draw_gui() {
    const par_boss* opponent = boss();
    const obj_player1& player = player1();
    // Gone as soon as the last blow has fallen, so the end is seen without clock and portraits.
    if (!opponent || opponent->beaten || opponent->playerdestroyed) return;
    if (state == arenaintro)
        return intro.draw(picture_on_card(player),
                          opponent->vs_picture ? opponent->vs_picture : opponent->idlespr,
                          opponent->spr_palette, opponent->paletteselect);

    // Round 1 shows frame 0. Rounds beyond the last picture keep that one.
    draw::sprite(spr_bossrounds, std::min(round_count - 1, frame_count(spr_bossrounds) - 1), round_x,
                 round_y);
    draw_clock_above();
    if (message_buffer > 0)
        draw::text(global.bigfont, message_at.x, message_at.y, message, {.align = Align::center});
    // A full bar flashes: portrait_index grows by 0.35 a step, so white and blue take turns about
    // every 6 steps.
    draw_super_bar(std::min(super / full_super, 1.0), super >= full_super && int(portrait_index) % 4 < 2);
    draw_rivals(player, *opponent);
}

void obj_bosscontrollerOLD::draw_rivals(const obj_player1& player, const par_boss& opponent) const {
    // Outside a round both show their idle sprite, even if one is still flying from a blow.
    const bool player_suffers = state == normal && is_any(player.state, hit, thrown);
    const bool boss_suffers = state == normal && is_any(opponent.state, hit, stun);
    // Each portrait needs the palette of its own character, and the reset at the end keeps the
    // boss's colors off whatever is drawn next.
    palette_use(player.spr_palette, player.paletteselect);
    draw_portrait(players_portrait, player_suffers ? player.spr_hurt : player.spr_idle, portrait_index, 1,
                  player_hp / player_hpmax);
    palette_use(opponent.spr_palette, opponent.paletteselect);
    draw_portrait(boss_portrait, boss_suffers ? opponent.stunfallspr : opponent.idlespr, portrait_index, -1,
                  opponent.hp / opponent.max_hp);
    palette_reset();
}
