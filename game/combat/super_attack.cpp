// What a full meter brings in a match against a boss: both freeze, the player flies at the boss, hammers it
// with punches and sends it off. The match begins it; see bosses/framework/round_controller.h.

#include <algorithm>
#include <cmath>

#include "game/bosses/framework/boss.h"
#include "game/combat/attacks.h"
#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double flight_speed = 20, drift = 2, arm = 26;
constexpr double punches = 10, punch_damage = 25, last_damage = 30;
constexpr double sent_off_speed = 12, sent_off_up = -11, last_freeze = 10;
constexpr double hops_on_frame = 7, hop_back = 4;
constexpr double hop_up = -5;  // anything lower is a step, and he would slide along the ground

void hold(Actor& who, double x, double y) {
    who.x = x;
    who.y = y;
    who.hsp = who.vsp = 0;
}

Memory<double> punchcount;  // still to come

// Sets the image back to 0 itself, as randomize_animations changes the sprite and leaves the index
// where the old animation ended.
void punch_anew(obj_player& player) {
    randomize_animations(player, {player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                                  player.spr_suplexmash4, player.spr_suplexmash5, player.spr_suplexmash6,
                                  player.spr_suplexmash7, player.spr_punch});
    player.image_index = 0;
}

void freeze(obj_player& player) {
    player.sprite_index = player.spr_rageidle;
    hold(player, player.hitX, player.hitY);
    // Tested before it is lowered: a hitLag of 3 holds him for three calls, and the fourth lets
    // him go.
    if (player.hitLag-- > 0) return;
    player.superattackstate = jump;
}

// Through whatever is in the way
void fly(obj_player& player, par_boss& boss) {
    player.sprite_index = player.spr_grab;
    player.hsp = player.vsp = 0;
    // Straight above or below the boss, sign would give 0, and an xscale of 0 has no facing for
    // the blows to follow.
    if (boss.x != player.x) player.xscale = sign(boss.x - player.x);
    move_toward(player, boss, flight_speed);
    if (!overlap(player.bbox(), boss.bbox())) return;
    // The flight takes no notice of walls, so he may arrive inside one; he comes out before the
    // blows begin.
    push_out_of_wall(player);
    player.superattackstate = punch;
    punchcount[player] = punches;
    punch_anew(player);
}

void send_off(obj_player& player, par_boss& boss) {
    boss.boss_hurt_noplayer(last_damage);
    boss.hitLag = last_freeze;
    boss.image_xscale = -player.xscale;
    boss.movespeed = sent_off_speed;
    boss.hithsp = player.xscale * sent_off_speed;
    boss.hitvsp = sent_off_up;
    show(player,
         chance.one_of({player.spr_finishingblow1, player.spr_finishingblow2, player.spr_finishingblow3,
                        player.spr_finishingblow4, player.spr_finishingblow5}));
    player.superattackstate = grab;
}

void hammer(obj_player& player, par_boss& boss) {
    player.vsp = 0;
    player.hsp = player.xscale * drift;
    hold(boss, player.x + player.xscale * arm, player.y);
    boss.image_xscale = -player.xscale;
    boss.lift_out_of_wall();  // a blow may hold it there for a moment
    // In a corner it would vanish behind him.
    const double in_front = boss.x - player.xscale * arm;
    // With xscale 1 and the player at 100 the boss is put at 126. If it is lifted out of a wall to
    // 110, in_front is 84, and he steps back there unless that spot is solid.
    if (in_front != player.x && !scr_solid_player(player, in_front, player.y)) player.x = in_front;
    if (!player.on_last_frame()) return;
    scr_soundeffect(sfx_punch);
    // Starts at 10: ten animation ends see 10 down to 1 and strike for 25 each, the eleventh sees
    // 0 and sends the boss off with 30, which makes 280 in all.
    if (punchcount[player]-- <= 0) return send_off(player, boss);
    punch_anew(player);
    boss.boss_hurt_noplayer(punch_damage);
    boss.image_xscale = -player.xscale;
    // Set after the hurt call, so that the boss goes on in this state whatever that call made of
    // it.
    boss.state = playersuperattack;
}

void recover(obj_player& player) {
    player.hsp = player.vsp = 0;
    if (player.image_index < hops_on_frame) return;
    player.hsp = -player.xscale * hop_back;
    player.vsp = hop_up;
    player.superattackstate = land;
}

// The animation is over before he is down again.
void come_down(obj_player& player) {
    if (player.on_last_frame()) player.image_speed = 0;
    // A vsp of 5 means that he falls as fast as he hopped up, so he is about as high as he began.
    // This ends the move even where there is no ground under him.
    if (player.grounded || player.vsp >= -hop_up) player.state = normal;
}

// superattackstate goes from transitioncutscene to jump, punch, grab and land; then the player's
// state becomes normal.
void scr_player_playersuperattack(obj_player& player) {
    player.image_speed = 0.5;
    // The two closing steps come before the look at the boss: the last blow may have beaten it,
    // and he still has to finish his hop.
    if (player.superattackstate == grab) return recover(player);
    if (player.superattackstate == land) return come_down(player);
    // The cast is unchecked, so bossID has to hold a par_boss or nothing.
    auto* boss = static_cast<par_boss*>(player.bossID.get());
    if (!boss || boss->beaten || boss->playerdestroyed) {
        player.state = normal;
        push_out_of_wall(player);
        return;
    }
    if (player.superattackstate != punch) hold(*boss, boss->hitX, boss->hitY);
    if (player.superattackstate == transitioncutscene)
        freeze(player);
    else if (player.superattackstate == jump)
        fly(player, *boss);
    else
        hammer(player, *boss);
}

Memory<std::vector<Sprite>> animlist;  // which of them were shown lately

const PlayerState states[] = {{playersuperattack, scr_player_playersuperattack}};

}  // namespace

// Shows no sprite of the list again until all of them had their turn, for each player apart. The
// list must not be empty.
void randomize_animations(obj_player& player, const std::vector<Sprite>& sprites) {
    std::vector<Sprite>& shown_lately = animlist[player];
    const auto shown = [&](Sprite sprite) {
        return std::ranges::find(shown_lately, sprite) != shown_lately.end();
    };
    // Forgetting here keeps left from being empty. With the eight punches, the ninth draw from a
    // fresh memory begins anew and may repeat the eighth.
    if (std::ranges::all_of(sprites, shown)) shown_lately.clear();
    std::vector<Sprite> left;
    std::ranges::remove_copy_if(sprites, std::back_inserter(left), shown);
    player.sprite_index = left[std::size_t(irandom_range(0, int(left.size()) - 1))];
    shown_lately.push_back(player.sprite_index);
}
