// What the TV shows of player 1: the face it makes, or what it has turned into.

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/presentation/tv.h"

using enum actor_state;

namespace {

// While it taunts or is frozen by a hit, the state that it comes back to counts.
actor_state inner_state(const obj_player& player) {
    return is_any(player.state, backbreaker, chainsaw) ? player.tauntstoredstate : player.state;
}

Sprite face_of(const obj_player& player) {
    if (player.isrozudev) return global.panic ? global.tv_escapeG : global.tv_idleG;
    if (!player.israrivid) return global.tv_idle;
    if (global.panic) return global.tv_exprpanic;
    return global.stylethreshold >= 3 ? global.tv_exprheat : global.tv_idle;
}

bool shows_mort(Sprite shown) {
    return is_any(shown, spr_player_mortattack, spr_player_mortattackdown, spr_player_mortattackfront,
                  spr_player_mortattackup, spr_player_morthook, spr_player_mortjumpstart, spr_player_mortjump,
                  spr_player_mortland, spr_player_mortrun, spr_player_mortdoublejump);
}

// No picture: its usual face
TvFace transformation_of(const obj_player& player) {
    const Sprite shown = player.sprite_index;
    const auto form = [](Sprite picture) { return TvFace{picture, true, true}; };
    const auto move = [](Sprite picture) { return TvFace{picture, true, false}; };
    const bool shotgun = player.shotgunAnim;

    switch (inner_state(player)) {
        case knightpep:
        case knightpepattack:
        case knightpepslopes:
            return form(global.tv_knight);
        case knightpepbump:
            return move(global.tv_knight);
        case bombpep:
            return form(global.tv_bombpep);
        case bombgrab:
            return move(global.tv_bombpep);
        case fireass:
            return form(is_any(shown, player.spr_scaredjump1, player.spr_scaredjump2) ? global.tv_scaredjump
                                                                                      : global.tv_fireass);
        case firemouth:
            return form(global.tv_firemouth);
        case ghost:
        case ghostpossess:
            return form(global.tv_ghost);
        case mort:
            return form(global.tv_mort);
        case mortjump:
        case mortattack:
        case morthook:
            return move(global.tv_mort);
        case actor_state::shotgun:
        case shotgunjump:
        case shotguncrouch:
        case shotguncrouchjump:
        case shotgundash:
        case shotgunfreefall:
            return form(global.tv_shotgun);
        case shotgunshoot:
            return move(global.tv_shotgun);
        case barrel:
        case barreljump:
        case barrelclimbwall:
        case barrelslide:
            return form(global.tv_barrel);
        case golf:
            return form(global.tv_golf);
        case rocket:
            return form(global.tv_rocket);
        case rocketslide:
            return move(global.tv_rocket);
        case cheeseball:
            return form(global.tv_cheeseball);
        case cheesepep:
        case cheesepepstickside:
        case cheesepepstickup:
            return form(global.tv_cheesepep);
        case cheesepepjump:
        case cheesepepfling:
            return move(global.tv_cheesepep);
        case cheesepepstick:
            return {global.tv_cheesepep};
        case boxxedpep:
        case boxxedpepspin:
        case boxxedpepjump:
            return form(global.tv_boxxedpep);
        case rideweenie:
            return move(global.tv_weenie);

        // What it carries or wears through ordinary moves
        case normal:
        case jump:
        case handstandjump:
        case crouch:
        case ladder:
            if (shotgun) return form(global.tv_shotgun);
            if (global.mort) return form(global.tv_mort);
            return {shows_mort(shown) ? global.tv_mort : Sprite()};
        case mach3:
        case machslide:
        case bump:
            if (shotgun) return move(global.tv_shotgun);
            return global.mort ? move(global.tv_mort) : TvFace{};
        case mach2:
        case climbwall:
        case machroll:
        case grind:
            if (player.skateboarding) return form(global.tv_clown);
            return shotgun ? form(global.tv_shotgun) : TvFace{};
        case freefallprep:
        case freefall:
        case freefallland:
            return shotgun ? form(global.tv_shotgun) : TvFace{};
        case pistol:
            return global.mort ? form(global.tv_mort) : TvFace{};

        case tumble:
            if (is_any(shown, player.spr_tumble, player.spr_tumblestart, player.spr_tumbleend))
                return form(global.tv_tumble);
            return shotgun ? form(global.tv_shotgun) : TvFace{};
        case stunned:
            return shown == player.spr_squished ? form(global.tv_squished) : TvFace{};
        case actor:
            return player.state == actor && shown == player.spr_tumble ? move(global.tv_tumble) : TvFace{};
        default:
            return {};
    }
}

bool is_frozen_in(const obj_player& player, actor_state state) {
    return player.state == chainsaw && player.tauntstoredstate == state;
}

}  // namespace

TvFace tv_resting_face() {
    const obj_player1& player = player1();
    TvFace face = transformation_of(player);
    if (!face.picture) face.picture = face_of(player);
    face.picture = tv_picture_of_player(face.picture);
    return face;
}

Sprite scr_tv_get_transfo_sprite() {
    const TvFace face = transformation_of(player1());
    return face.transformation ? face.picture : Sprite();
}

Sprite tv_picture_of_player(Sprite picture) {
    const obj_player1& player = player1();
    if (player.israrivid && !player.isrozudev) return picture;
    const Sprite his = find_sprite(std::string(picture.name()) + (player.isrozudev ? "G" : "N"));
    return his ? his : picture;
}

// Some characters have one picture for several faces. Those of the run come first: they are asked for again
// in every frame, and would flicker under another's rule.
bool tv_expression_is_over(obj_tv& tv) {
    const obj_player1& player = player1();
    const Sprite face = tv.expressionsprite;
    const bool boosts = player.sprite_index == player.spr_mach3boost;

    if (face == global.tv_exprmach3) {
        if (player.mach4mode) tv_do_expression(global.tv_exprmach4);
        return !player.mach4mode && player.state != mach3 && !is_frozen_in(player, mach3) && !boosts;
    }
    if (face == global.tv_exprmach4) {
        // Whoever has hit somebody is as fast again right after.
        const bool has_hit = player.sprite_index == player.spr_mach3hit;
        return !player.mach4mode && !has_hit && !is_frozen_in(player, mach3) &&
               !is_frozen_in(player, climbwall);
    }

    if (is_any(face, global.tv_exprhurt, global.tv_hurtG)) {
        const actor_state hurts = face == global.tv_exprhurt ? hurt : ratmounthurt;
        return player.state != hurts && --tv.expressionbuffer <= 0;
    }
    if (is_any(face, global.tv_exprcollect, global.tv_happyG)) return --tv.expressionbuffer <= 0;

    const bool has_better_face = scr_tv_get_transfo_sprite() || player.isrozudev || player.mach4mode ||
                                 is_any(player.state, hurt, mach3) || boosts;
    if (face == global.tv_exprcombo) return global.combo < 3 || global.stylethreshold >= 3 || has_better_face;
    if (face == global.tv_exprheat) return global.stylethreshold < 3 || has_better_face;
    if (face == global.tv_exprpanic) return !global.panic || has_better_face;
    return false;
}
