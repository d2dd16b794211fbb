#include "game/player/running_sounds.h"

#include "game/common/sound.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/transformations/rider.h"

using enum Character;
using enum actor_state;

namespace {

using Player = const obj_player&;

struct Kept {
    Voice obj_player::*voice = nullptr;
    Sound sound;  // none: the move starts it
};

// The sound of a move. It isn't a loop: when it ends while the move goes on, it starts again.
struct MoveSound {
    Kept sound, of_w;  // the W character has its own, or shares the others'
    bool (*plays_while)(Player);
    bool (*may_end_while)(Player) = nullptr;  // then it isn't started again, but not cut off either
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
bool dashes(Player player) { return player.state == handstandjump; }

// Two moves share mach 4's sound: while one of them is heard, the other doesn't start it again.
const MoveSound move_sounds[] = {
    {{&obj_player::mach1snd, sfx_mach1}, {}, jogs},
    {{&obj_player::mach2snd, sfx_mach2}, {&obj_player::VIZUZmach2snd, sfx_VIZUZ_mach2}, runs},
    {{&obj_player::rocketsnd, sfx_mach4}, {&obj_player::VIZUZrocketsnd, sfx_VIZUZ_mach4}, flies_rocket},
    {{&obj_player::mach3snd, sfx_mach3}, {&obj_player::VIZUZmach3snd, sfx_VIZUZ_mach3}, runs_fully},
    {{&obj_player::ratmountmach3snd, sfx_ratmount2}, {}, races_on_ground},
    {{&obj_player::ratmountmach3airsnd, sfx_ratmount2air}, {}, races_in_air},
    {{&obj_player::knightslide, sfx_knightslide}, {}, slides_in_armour},
    {{&obj_player::bombpep1snd, sfx_bombpep1}, {}, carries_lit_bomb},
    {{&obj_player::mach4snd, sfx_mach4}, {&obj_player::VIZUZmach4snd, sfx_VIZUZ_mach4}, runs_crazily},
    {{&obj_player::superjumpprepsnd, {}}, {}, charges_super_jump},
    {{&obj_player::superjumpholdsnd, {}}, {}, charges_super_jump},
    {{&obj_player::tumble3snd, sfx_tumble3}, {}, rolls, tumbles},
    {{&obj_player::suplexdashsnd, {}}, {&obj_player::VIZUZsuplexdashsnd, {}}, dashes},
    {{&obj_player::divesnd, sfx_spin}, {}, dives, tumbles},
};

}  // namespace

void scr_playersounds(obj_player& player) {
    for (const MoveSound& move : move_sounds) {
        const Kept& kept = player.character == W && move.of_w.voice ? move.of_w : move.sound;
        Voice& voice = player.*kept.voice;
        if (move.plays_while(player)) {
            if (!kept.sound || audio::playing(kept.sound)) continue;
            voice = audio::play(kept.sound);
            sfx_gain(voice);
        } else if (voice != no_voice && !(move.may_end_while && move.may_end_while(player))) {
            audio::stop(voice);
            voice = no_voice;
        }
    }
}
