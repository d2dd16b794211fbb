#include "game/player/running_sounds.h"

#include <array>
#include <iterator>

#include "game/common/sound.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/transformations/rider.h"

using enum Character;
using enum actor_state;

namespace {

using Player = const obj_player&;

// The sound of a move. It isn't a loop: when it ends while the move goes on, it starts again.
struct MoveSound {
    Sound sound, of_w;  // the W character has its own, or shares the others'
    bool (*plays_while)(Player);
    bool (*may_end_while)(Player) = nullptr;  // then it isn't started again, but not cut off either
    Voice obj_player::*begun = nullptr;       // by the move itself
};

bool jogs(Player player) { return player.state == mach1 && player.grounded && player.move != -player.xscale; }
bool runs(Player player) { return player.sprite_index == player.spr_mach || player.state == climbwall; }
bool flies_rocket(Player player) { return player.state == rocket; }
bool runs_crazily(Player player) { return player.sprite_index == player.spr_crazyrun; }
bool runs_fully(Player player) {
    return (player.state == mach3 || player.sprite_index == player.spr_mach3boost) && !runs_crazily(player);
}

bool races_on_rat(Player player) {
    return is_any(player.state, ratmount, ratmountjump) && player.ratmount_movespeed >= rider_dashes &&
           shows(player, {spr_player_ratmountattack, spr_player_ratmountmach3, spr_player_ratmountdashjump,
                          spr_lonerozudev_dash, spr_lonerozudev_mach3, spr_lonerozudev_dashjump});
}
bool races_on_ground(Player player) { return races_on_rat(player) && player.grounded; }
bool races_in_air(Player player) { return races_on_rat(player) && !player.grounded; }

bool slides_in_armour(Player player) { return player.state == knightpepslopes && player.grounded; }
bool carries_lit_bomb(Player player) {
    return shows(player, {player.spr_bombpeprun, player.spr_bombpeprunabouttoexplode});
}

bool rolls(Player player) {
    return player.sprite_index == player.spr_machroll ||
           (player.state == tumble && player.sprite_index == player.spr_tumble);
}
bool dives(Player player) { return player.state == tumble && player.sprite_index == player.spr_dive; }
bool tumbles(Player player) { return player.state == tumble; }

bool charges_super_jump(Player player) { return player.state == sjumpprep; }
bool dashes(Player player) { return player.state == grabdash; }

// A runner keeps its pose in a scene, and wherever it isn't to be seen: behind the picture of a rescue, in a
// police car, or while its partner takes it along.
bool is_held_still(Player player) { return !player.visible || (player.state == actor && player.hsp == 0); }

// Two moves share mach 4's sound: while one of them is heard, the other doesn't start it again.
const MoveSound move_sounds[] = {
    {sfx_mach1, {}, jogs},
    {sfx_mach2, sfx_VIZUZ_mach2, runs},
    {sfx_mach4, sfx_VIZUZ_mach4, flies_rocket},
    {sfx_mach3, sfx_VIZUZ_mach3, runs_fully},
    {sfx_ratmount2, {}, races_on_ground},
    {sfx_ratmount2air, {}, races_in_air},
    {sfx_knightslide, {}, slides_in_armour},
    {sfx_bombpep1, {}, carries_lit_bomb},
    {sfx_mach4, sfx_VIZUZ_mach4, runs_crazily},
    {{}, {}, charges_super_jump, nullptr, &obj_player::superjumpholdsnd},
    {sfx_tumble3, {}, rolls, tumbles},
    {{}, {}, dashes, nullptr, &obj_player::suplexdashsnd},
    {sfx_spin, {}, dives, tumbles},
};

struct Voices {
    Voices() { of_moves.fill(no_voice); }
    std::array<Voice, std::size(move_sounds)> of_moves;
};
Memory<Voices> voices;

}  // namespace

void scr_playersounds(obj_player& player) {
    for (std::size_t i = 0; i < std::size(move_sounds); ++i) {
        const MoveSound& move = move_sounds[i];
        const Sound sound = player.character == W && move.of_w ? move.of_w : move.sound;
        Voice& voice = move.begun ? player.*move.begun : voices[player].of_moves[i];
        if (move.plays_while(player) && !is_held_still(player)) {
            if (!sound || audio::playing(sound)) continue;
            voice = audio::play(sound);
            sfx_gain(voice);
        } else if (voice != no_voice && !(move.may_end_while && move.may_end_while(player))) {
            audio::stop(voice);
            voice = no_voice;
        }
    }
}
