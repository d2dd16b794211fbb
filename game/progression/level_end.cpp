/*
 * Takes a run from the exit gate to the hub. go_to_rank fixes the players' places on the screen,
 * has scr_savescore rate and record the run, and starts an obj_endlevelfade. That fade turns the
 * screen white, changes to rank_room and clears again, while its alarm creates the obj_rank. When
 * the alarm of obj_rank rings, the players are reset and go_back_to_hub chooses their room. The
 * letter travels in global.rank, so it must be set before a picture or a record asks for it.
 */
#include "game/progression/level_end.h"

#include <algorithm>
#include <cmath>
#include <string_view>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/sprites.h"
#include "game/player/character.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/player/reset.h"
#include "game/presentation/camera.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/pickups.h"
#include "game/progression/save/save_system.h"
#include "game/progression/treasures.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

// The ranks, from the best to the worst
constexpr std::string_view letters = "psabcd";

SOUND(sfx_rankP);
SOUND(sfx_rankS);
SOUND(sfx_rankA);
SOUND(sfx_rankB);
SOUND(sfx_rankC);
SOUND(sfx_rankD);
SOUND(sfx_rankS_TF);
SOUND(sfx_rankA_TF);
SOUND(sfx_rankB_TF);
SOUND(sfx_rankC_TF);
SOUND(sfx_rankD_TF);

SOUND(mu_pizzatime);
SOUND(mu_pizzatimeN);
SOUND(mu_pizzatimeV);
SOUND(mu_pizzatimeW);
SOUND(mu_noiseescape);
SOUND(mu_dragonlair);
SOUND(mu_varnchallenge);
SOUND(mu_varnchallengeend);

// Serves both as what a P rank asks for and as the cap on the count that is recorded.
constexpr double most_secrets = 3;

constexpr double fade_speed = 0.1;  // of its alpha, a frame
constexpr double glide = 2;         // pixels a frame, of the players to their places
// Indexed by whether the player is the second one: false is place 0, true is place 1.
constexpr Point places[] = {{480, 270}, {580, 270}};
constexpr int rank_shown = 500;  // frames
constexpr int burst_pieces = 6;

// Adds both players' scores and tests from the top down, so the first limit that is passed
// decides. A score must be above the limit: with srank at 1000, a score of 1000 is no "s" yet, but
// 1001 is.
std::string_view letter_of_run() {
    const double score = global.collect + global.collectN;
    return scr_is_p_rank()        ? "p"
           : global.srank == 0    ? "d"  // nobody has said yet what this level is worth
           : score > global.srank ? "s"
           : score > global.arank ? "a"
           : score > global.brank ? "b"
           : score > global.crank ? "c"
                                  : "d";
}

// Both tables keep the order of letters, so the position of the letter is the index: 'a' is at 2.
// A letter that isn't in there would read past the end.
void play_rank_sound(char letter, bool tf) {
    constexpr Sound usual[] = {sfx_rankP, sfx_rankS, sfx_rankA, sfx_rankB, sfx_rankC, sfx_rankD};
    constexpr Sound of_tf[] = {sfx_rankP,    sfx_rankS_TF, sfx_rankA_TF,
                               sfx_rankB_TF, sfx_rankC_TF, sfx_rankD_TF};
    scr_soundeffect((tf ? of_tf : usual)[letters.find(letter)]);
}

// A missing entry reads as 0, so a first result of 0 isn't written at all.
void keep_best(Ini& record, std::string_view section, const std::string& level, double value) {
    if (record.real(section, level, 0) < value) record.set(section, level, value);
}
// Writes only over a 0. Once a 1 is stored, a later run without the find leaves it there.
void keep_found(Ini& record, std::string_view section, const std::string& key, bool found) {
    if (record.real(section, key, 0) == 0) record.set(section, key, double(found));
}

void add_to_record(const std::string& level) {
    Ini record = slot_ini();
    keep_best(record, "Highscore", level, global.collect);
    keep_found(record, "Treasure", level, global.treasure);
    keep_best(record, "Secret", level, global.secretfound);
    keep_best(record, "Laps", level, global.laps);
    // The order of this list is part of the save format: the keys are the level's name with 1 to 5
    // behind it, so shroomfollow is 1 and pineapplefollow is 5. Moving an entry would give old
    // records to the wrong toppin.
    int toppin = 0;
    for (const bool freed : {global.shroomfollow, global.cheesefollow, global.tomatofollow,
                             global.sausagefollow, global.pineapplefollow})
        keep_found(record, "Toppin", level + std::to_string(++toppin), freed);
    // What is no rank is worse than all of them.
    const std::string stored = record.text("Ranks", level, "none");
    // A lower index is a better rank, and npos is above every index, so any letter beats "none".
    // The size is tested because searching for an empty text would give 0, the index of the best
    // rank.
    const std::size_t best = stored.size() == 1 ? letters.find(stored) : std::string_view::npos;
    // With "b" stored (3), an "a" (2) is written and a "c" (4) is not.
    if (letters.find(global.rank) <= best) record.set("Ranks", level, global.rank);
    set_slot_ini(record);
}

}  // namespace

bool scr_is_p_rank() {
    // In the level called "exit" an unbroken combo is enough; laps, secrets and treasure don't
    // count there.
    if (global.leveltosave == "exit") return !global.combodropped;
    return global.lap && global.secretfound >= most_secrets && global.treasure && !global.combodropped;
}

void scr_savescore(const std::string& level, const obj_player& finisher) {
    // First of all, since both the sound and the record read global.rank.
    global.rank = letter_of_run();
    play_rank_sound(global.rank[0], finisher.character == TF);
    if (finisher.character == W) say_as_w();
    for (Sound track : {mu_pizzatime, mu_pizzatimeN, mu_pizzatimeV, mu_pizzatimeW, mu_noiseescape,
                        mu_dragonlair, mu_varnchallenge, mu_varnchallengeend})
        audio::stop(track);
    // Comes after the rank has been worked out, and can't change it: 5 secrets become 3, which
    // still meets the condition for P.
    global.secretfound = std::min(global.secretfound, most_secrets);
    // Without a name the run still gets its letter and sound, but leaves no record.
    if (!level.empty()) add_to_record(level);
}

void go_to_rank(obj_player& finisher, int frames) {
    with<obj_player>([&](obj_player& player) {  // side by side, as they will stand on the stage
        const Point from = places[is_a<obj_player2>(finisher)], place = places[is_a<obj_player2>(player)];
        // Subtracting the view turns a place in the room into one on the screen. The finisher
        // stays where he is seen, and the other is set off by the distance between the two places:
        // if player 1 finishes at 300 on the screen, player 2 gets 400.
        player.journey.rankpos_x = finisher.x - view().x + place.x - from.x;
        player.journey.rankpos_y = finisher.y - view().y + place.y - from.y;
    });
    scr_savescore(global.leveltosave, finisher);
    close_combo();
    instance_create_unique<obj_endlevelfade>(finisher.x, finisher.y);
    first<obj_endlevelfade>()->alarm[0] = frames;
    // Has to follow scr_savescore, which has only put the new record into the slot's text.
    gamesave_async_save();
}

// Whoever went in at a gate of the story's hub comes out there. All others stand at the level's gate in the
// tower, or choose a level if nobody has built that yet.
void go_back_to_hub() {
    // May be null for a level without facts. The tests below ask for that before they use the
    // gate.
    const LevelFacts* level = level_named(global.leveltosave);
    const bool in_tower = level && room::exists(Room(level->gate_room));
    const Room began = player1().journey.backtohubroom;
    // A remembered room that is just the level's own gate room doesn't count as the story's hub,
    // so its door is used instead of the remembered coordinates.
    const bool in_story = room::exists(began) && !(level && began == Room(level->gate_room));
    const Room hub = in_story ? began : in_tower ? Room(level->gate_room) : rm_levelselect;
    with<obj_player>([&](obj_player& player) {
        // In the story the coordinates say where the players come out, so the door has no name.
        // Otherwise the door is named and the players wait at -100, -100, outside the room.
        player.journey.targetDoor = in_story ? "" : in_tower ? level->gate_door : "A";
        player.journey.targetRoom = hub;
        player.x = in_story ? player.journey.backtohubstartx : -100;
        player.y = in_story ? player.journey.backtohubstarty : -100;
        player.state = hub == rm_levelselect ? titlescreen : normal;
        player.image_blend = c_white;
        player.journey.backtohubroom = {};  // or whoever leaves the hub itself would come back to it for ever
    });
    room::go_to(hub);
    global.leveltorestart = {};
}

// The way to the rank

// The pictures of a rank fill the screen: one at a time is ready long before it is shown.
void obj_endlevelfade::prepare_rank() {
    constexpr int pause = 8;
    // Asks for one picture in every 8 frames. waited has already been raised when it is divided,
    // which doesn't matter for the result: 1 / 8 is 0, 9 / 8 is 1, 17 / 8 is 2.
    if (waited++ % pause == 0) textures::prepare(rank_picture(player1(), global.rank), waited / pause);
}

obj_endlevelfade::obj_endlevelfade() {
    // It has to survive the change to rank_room, where it still clears the white and rings the
    // alarm that shows the rank.
    persistent = true;
    depth = -10000;
}

void obj_endlevelfade::step() {
    if (room::current() == rank_room) {
        prepare_rank();
        with<obj_player>([](obj_player& player) {
            const bool second = is_a<obj_player2>(player);
            // Without co-op the second player stays where he is and isn't led onto the stage.
            if (second && !global.coop) return;
            const Point place = places[second];
            const double way = point_direction(player.x, player.y, place.x, place.y);
            // The 2 pixels are split along the straight way to the place: with 30 to go across and
            // 40 down, that is 1.2 and 1.6 a frame. Approach needs a positive step and stops at
            // the target.
            player.x = Approach(player.x, place.x, std::abs(lengthdir_x(glide, way)));
            player.y = Approach(player.y, place.y, std::abs(lengthdir_y(glide, way)));
        });
    }
    if (auto* camera = first<obj_camera>()) camera->visible = false;
    // Tested before alpha changes in this frame, so the room is changed only when a fully white
    // picture has already been reached.
    if (fadealpha > 1) {
        fadein = false;
        if (room::current() != rank_room) room::go_to(rank_room);
    }
    fadealpha = fadein ? fadealpha + fade_speed : std::max(fadealpha - fade_speed, 0.0);
}

void obj_endlevelfade::draw() {
    const View& shown = view();
    // Alpha goes a step beyond 1 before the fade turns round, hence the limit.
    draw::rectangle(shown.x, shown.y, shown.x + shown.width, shown.y + shown.height, c_white,
                    std::min(fadealpha, 1.0));
}

// Rings as many frames after the gate as go_to_rank was told. If there is an obj_treasureviewer,
// the players stay visible and nobody bursts.
void obj_endlevelfade::alarm_rings(int) {
    instance_create<obj_rank>(room::width() / 2.0, room::height() / 2.0);
    if (instance_exists<obj_treasureviewer>()) return;
    with<obj_player>([](obj_player& player) { hide(player); });

    // On equal scores player 2 loses. If there is no second player, the pointer is null and
    // nothing bursts.
    const bool second_lost = global.collect >= global.collectN;
    const Instance* loser = second_lost ? static_cast<Instance*>(first<obj_player2>()) : &player1();
    if (!loser) return;
    instance_create<obj_dashcloud>(loser->x, loser->y).sprite_index = spr_bombexplosion;
    for (int i = 0; i < burst_pieces; ++i) instance_create<obj_baddiegibs>(loser->x, loser->y);
    if (!second_lost) scr_soundeffect(sfx_explosion);
}

// The rank

Sprite rank_picture(const obj_player& player, const std::string& rank) {
    struct Row {
        Character character;
        Sprite pictures[letters.size()];
    };
// Builds each name from adjacent literals: ROW("N", "") gives spr_rankNP first, ROW("", "_TF")
// gives spr_rankP_TF. The order must stay that of letters, since the same index is used for both.
#define ROW(before, after)                                                            \
    {                                                                                 \
        Sprite("spr_rank" before "P" after), Sprite("spr_rank" before "S" after),     \
            Sprite("spr_rank" before "A" after), Sprite("spr_rank" before "B" after), \
            Sprite("spr_rank" before "C" after), Sprite("spr_rank" before "D" after)  \
    }
    static constexpr Row rows[] = {
        {P, ROW("", "")},  {N, ROW("N", "")}, {N_POGO, ROW("N", "")}, {Q, ROW("Q", "")},
        {V, ROW("V", "")}, {W, ROW("W", "")}, {M, ROW("M", "")},      {TF, ROW("", "_TF")},
    };
    // Not in the table, because it is chosen by the flag isrozudev and not by a character.
    static constexpr Row rider{P, ROW("G", "")};
#undef ROW
    const auto* row =
        player.isrozudev ? &rider : std::ranges::find(rows, looks_like(player), &Row::character);
    // An empty rank would be found at 0 and shown as P. As npos it is cut down to the last index
    // below, like an unknown letter, and shows D.
    const std::size_t letter = rank.empty() ? std::string_view::npos : letters.find(rank);
    return (row == std::end(rows) ? rows[0] : *row).pictures[std::min(letter, letters.size() - 1)];
}

obj_rank::obj_rank() {
    depth = -8;
    image_speed = 0.5;
}

void obj_rank::create() {
    alarm[0] = rank_shown;
    // Sets the picture at once, so that the object isn't drawn without one before its first step.
    step();
}

void obj_rank::step() {
    sprite_index = rank_picture(player1(), global.rank);
    if (instance_exists<obj_treasureviewer>()) visible = false;
    // Until the animation has reached its end, the jump key does nothing. After that it shortens
    // the wait to one frame.
    if (!on_last_frame()) return;
    image_speed = 0;
    with_players([this](const obj_player& player) {  // whoever has seen enough goes on
        if (visible && player.key_jump) alarm[0] = 1;
    });
}

// Player 1's, in the colours of whoever has brought home more. Player 2 stands beside it.
void obj_rank::draw() {
    constexpr Point beside{880, 440};
    constexpr double size = 2;
    const obj_player* second = first<obj_player2>();
    // On equal scores, or without a second player, the colours are those of player 1.
    const obj_player& winner = second && global.collect < global.collectN ? *second : player1();
    palette_use(winner.spr_palette, player1().isrozudev ? 1 : winner.paletteselect);
    draw_self();
    if (second && global.coop) {
        palette_use(second->spr_palette, second->paletteselect);
        const Sprite cheers = looks_of(*second, second->spr_victory);
        // The last frame of the victory animation, held still; the negative width turns the player
        // round.
        draw::sprite(cheers, frame_count(cheers) - 1, beside.x, beside.y, {-size, size});
    }
    palette_reset();
}

void obj_rank::alarm_rings(int) {
    // The reset goes first, so that the door, place and state set by go_back_to_hub are the ones
    // that last. It must leave global.leveltosave and journey.backtohubroom alone, which are read
    // after it.
    scr_playerreset();
    go_back_to_hub();
}
