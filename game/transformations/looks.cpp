// Moves and levels put all characters into the same poses, in which sprites show the hero. The others strike
// them in their own way, wherever they have a sprite for it, and players see in most of the rider's whether
// his rat is along.

#include <algorithm>
#include <string_view>
#include <utility>

#include "game/player/character.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/transformations/rider.h"

namespace {

SPRITE(spr_ratmount_victory);
SPRITE(spr_lonerozudev_victory);
SPRITE(spr_ratmount_levelcomplete);
SPRITE(spr_lonerozudev_levelcomplete);
SPRITE(spr_ratmount_superjump);
SPRITE(spr_lonerozudev_superjump);
SPRITE(spr_ratmount_fireass);
SPRITE(spr_lonerozudev_fireass);
SPRITE(spr_ratmount_downpizzabox);
SPRITE(spr_lonerozudev_downpizzabox);
SPRITE(spr_ratmount_uppizzabox);
SPRITE(spr_lonerozudev_uppizzabox);
SPRITE(spr_videzedad_groundpound);
SPRITE(spr_videzedad_bodyslamland);

struct {
    std::string_view poses;  // the endings of the other characters' sprites, each between blanks
    Sprite riding, alone;
} constexpr looks[] = {
    {" idle knock givepizza ", spr_player_ratmountidle, spr_lonerozudev_idle},
    {" move ", spr_player_ratmountmove, spr_lonerozudev_walk},
    {" walkfront ", spr_ratmount_exitdoor, spr_lonerozudev_walk},
    {" keyget gottreasure victory entergate ", spr_ratmount_victory, spr_lonerozudev_victory},
    {" levelcomplete ", spr_ratmount_levelcomplete, spr_lonerozudev_levelcomplete},
    {" lookdoor ", spr_ratmount_enterdoor, spr_lonerozudev_walk},
    {" superjump superspringplayer ", spr_ratmount_superjump, spr_lonerozudev_superjump},
    {" fireass scaredjump1 scaredjump2 ", spr_ratmount_fireass, spr_lonerozudev_fireass},
    {" downpizzabox ", spr_ratmount_downpizzabox, spr_lonerozudev_downpizzabox},
    {" uppizzabox ", spr_ratmount_uppizzabox, spr_lonerozudev_uppizzabox},
    {" bodyslamland fireassground slipbanan2 squished ", spr_player_ratmountland,
     spr_lonerozudev_groundpoundland},
    {" slipnslide trashslide corpsestart corpsesurf ", spr_ratmount_skid, spr_lonerozudev_skid},
    {" hurt hurtjump bump hitwall stunned catched rockethitwall superjumpland slipbanan1 timesup deathstart "
     "deathend ",
     spr_player_ratmounthurt, spr_lonerozudev_hurt},
};

bool is_his(std::string_view sprite) {
    return sprite.find("ratmount") != sprite.npos || sprite.find("lonerozudev") != sprite.npos;
}

std::string pose_of(std::string_view sprite) {  // without whose it is
    const bool of_somebody = sprite.starts_with("spr_player") || sprite.starts_with("spr_videzedad");
    return std::string(sprite.substr(sprite.find('_', of_somebody ? 4 : 0) + 1));
}

Sprite rider_in(const std::string& pose, bool rides) {
    // First, for the cook has his name, and stands idle, too.
    for (const auto& [poses, riding, alone] : looks)
        if (poses.find(" " + pose + " ") != poses.npos) return rides ? riding : alone;
    if (const Sprite own = find_sprite("spr_rozudev_" + pose)) return own;
    return rides ? spr_player_ratmountfall : spr_player_ratmountgroundpoundfall;
}

// Some stand and walk with a shotgun as they do without it. It is in their hands nevertheless.
constexpr std::pair<Sprite CharacterSprites::*, std::string_view> armed_poses[] = {
    {&CharacterSprites::spr_shotgunidle, "shotgunidle"},
    {&CharacterSprites::spr_shotgunwalk, "shotgunwalk"},
    {&CharacterSprites::spr_shotgunjump, "shotgunjump"},
    {&CharacterSprites::spr_shotgunfall, "shotgunfall"},
    {&CharacterSprites::spr_shotgunland, "shotgunland"},
    {&CharacterSprites::spr_shotgungoduck, "shotgungoduck"},
    {&CharacterSprites::spr_shotgunduck, "shotgunduck"},
    {&CharacterSprites::spr_shotguncrawl, "shotguncrawl"},
};

Sprite armed(const obj_player& player) {
    for (const auto& [shown, pose] : armed_poses)
        if (player.sprite_index == player.*shown) return find_sprite(name_of_pose(looks_like(player), pose));
    return {};
}

}  // namespace

Sprite looks_of(const obj_player& player) {
    if (player.shotgunAnim && !player.isrozudev)
        if (const Sprite with_gun = armed(player)) return with_gun;
    // M has one sprite for the fall and the landing.
    if (player.state == actor_state::freefallland && player.sprite_index == spr_videzedad_groundpound)
        return spr_videzedad_bodyslamland;
    // Weapons are used below low ceilings, too.
    const bool ducks = player.mask_index == spr_crouchmask;
    if (ducks && player.state == actor_state::revolver) return looks_of(player, spr_player_crouchshoot);
    if (ducks && player.state == actor_state::dynamite) return player.spr_crouch;
    return looks_of(player, player.sprite_index);
}

Sprite looks_of(const obj_player& player, Sprite shown) {
    if (is_his(shown.name())) return shown;
    const std::string pose = pose_of(shown.name());
    if (player.isrozudev) return rider_in(pose, player.brick);
    const Sprite own = find_sprite(name_of_pose(looks_like(player), pose));
    return own ? own : shown;
}
