// What the TV shows of player 1: the face it makes, or what it has turned into.

#include <algorithm>
#include <initializer_list>

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/presentation/tv.h"

using enum actor_state;

namespace {

// While it taunts or is frozen by a hit, the state that it comes back to counts.
actor_state inner_state(const obj_player& player) {
    return is_any(player.state, taunting, hitstop) ? player.tauntstoredstate : player.state;
}

Sprite face_of(const obj_player& player) {
    // The first match decides: isrozudev has a pair of its own, whoever lacks israrivid stays with
    // the idle face here, and for the rest panic goes before heat.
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

// What the player has turned into in these states. In the passing ones, a fast run still makes a face of its
// own.
constexpr struct {
    // Pointers to members let the table be constant while the sprites themselves are read from
    // global at each lookup. The first row that names a state wins.
    Sprite TvSprites::*picture;
    std::initializer_list<actor_state> lasting, passing;
} forms[] = {
    {&TvSprites::tv_knight, {knightpep, knightpepattack, knightpepslopes}, {knightpepbump}},
    {&TvSprites::tv_bombpep, {bombpep}, {bombgrab}},
    {&TvSprites::tv_firemouth, {firemouth}, {}},
    {&TvSprites::tv_ghost, {ghost, ghostpossess}, {}},
    {&TvSprites::tv_mort, {mort}, {mortjump, mortattack, morthook}},
    {&TvSprites::tv_shotgun,
     {shotgun, shotgunjump, shotguncrouch, shotguncrouchjump, shotgundash, shotgunfreefall},
     {shotgunshoot}},
    {&TvSprites::tv_barrel, {barrel, barreljump, barrelclimbwall, barrelslide}, {}},
    {&TvSprites::tv_golf, {golf}, {}},
    {&TvSprites::tv_rocket, {rocket}, {rocketslide}},
    {&TvSprites::tv_cheeseball, {cheeseball}, {}},
    {&TvSprites::tv_cheesepep,
     {cheesepep, cheesepepstickside, cheesepepstickup},
     {cheesepepjump, cheesepepfling}},
    {&TvSprites::tv_boxxedpep, {boxxedpep, boxxedpepspin, boxxedpepjump}, {}},
    {&TvSprites::tv_weenie, {}, {rideweenie}},
};

// Both count as a transformation. The difference is keeps: form holds its picture at any speed,
// move gives way to the face of a fast run.
TvFace form(Sprite picture) { return {picture, true, true}; }
TvFace move(Sprite picture) { return {picture, true, false}; }

// What it carries or wears through ordinary moves
TvFace burden_of(const obj_player& player, actor_state state) {
    const Sprite shown = player.sprite_index;
    const bool has_shotgun = player.shotgunAnim;
    switch (state) {
        case normal:
        case jump:
        case grabdash:
        case crouch:
        case ladder:
            // The shotgun goes before mort wherever both could show.
            if (has_shotgun) return form(global.tv_shotgun);
            if (global.mort) return form(global.tv_mort);
            // Only a picture, without the mark of a transformation: scr_tv_get_transfo_sprite
            // gives none for it, so it doesn't end an expression.
            return {shows_mort(shown) ? global.tv_mort : Sprite()};
        case mach3:
        case skid:
        case bump:
            // These states belong to the fast run, so the burden is a move here and the run's own
            // face may replace it.
            if (has_shotgun) return move(global.tv_shotgun);
            return global.mort ? move(global.tv_mort) : TvFace{};
        case mach2:
        case climbwall:
        case machroll:
        case grind:
            if (player.skateboarding) return form(global.tv_clown);
            return has_shotgun ? form(global.tv_shotgun) : TvFace{};
        case freefallprep:
        case bodyslam:
        case freefallland:
            return has_shotgun ? form(global.tv_shotgun) : TvFace{};
        case pistol:
            return global.mort ? form(global.tv_mort) : TvFace{};
        case tumble:
            // The tumble state alone isn't enough; one of the tumbling sprites must be showing
            // too.
            if (is_any(shown, player.spr_tumble, player.spr_tumblestart, player.spr_tumbleend))
                return form(global.tv_tumble);
            return has_shotgun ? form(global.tv_shotgun) : TvFace{};
        default:
            return {};
    }
}

// No picture: its usual face
TvFace transformation_of(const obj_player& player) {
    const Sprite shown = player.sprite_index;
    const actor_state state = inner_state(player);
    // The table is searched first, then the states that depend on the sprite, and what the player
    // carries comes last.
    for (const auto& [picture, lasting, passing] : forms) {
        if (std::ranges::find(lasting, state) != lasting.end()) return form(global.*picture);
        if (std::ranges::find(passing, state) != passing.end()) return move(global.*picture);
    }
    if (state == fireass)
        return form(is_any(shown, player.spr_scaredjump1, player.spr_scaredjump2) ? global.tv_scaredjump
                                                                                  : global.tv_fireass);
    // Neither flag is set: the picture shows while resting, but any expression may cover it.
    if (state == cheesepepstick) return {global.tv_cheesepep};
    if (state == stunned) return shown == player.spr_squished ? form(global.tv_squished) : TvFace{};
    if (state == actor)
        return player.state == actor && shown == player.spr_tumble ? move(global.tv_tumble) : TvFace{};
    return burden_of(player, state);
}

bool is_frozen_in(const obj_player& player, actor_state state) {
    // Only hitstop counts here, not a taunt: being frozen by a hit in the middle of a run doesn't
    // end the run's face.
    return player.state == hitstop && player.tauntstoredstate == state;
}

}  // namespace

TvFace tv_resting_face() {
    const obj_player1& player = player1();
    TvFace face = transformation_of(player);
    // An empty picture means that nothing special is going on. The character's own version is
    // looked up last, so it applies to usual faces and transformations alike.
    if (!face.picture) face.picture = face_of(player);
    face.picture = tv_picture_of_player(face.picture);
    return face;
}

Sprite scr_tv_get_transfo_sprite() {
    const TvFace face = transformation_of(player1());
    // Goes by the flag, not by the picture, since a face without the flag can have a picture too.
    return face.transformation ? face.picture : Sprite();
}

Sprite tv_picture_of_player(Sprite picture) {
    const obj_player1& player = player1();
    if (player.israrivid && !player.isrozudev) return picture;
    // Looks for a sprite of the same name with G or N at its end and falls back to the given one,
    // so a character needs extra pictures only where it differs.
    const Sprite his = find_sprite(std::string(picture.name()) + (player.isrozudev ? "G" : "N"));
    return his ? his : picture;
}

// Some characters have one picture for several faces. Those of the run come first: they are asked for again
// in every frame, and would flicker under another's rule.
bool tv_expression_is_over(obj_tv& tv) {
    // Not a mere question: it counts expressionbuffer down and may ask for the next face, so it
    // should be called once per frame.
    const obj_player1& player = player1();
    const Sprite face = tv.expressionsprite;
    const bool boosts = player.sprite_index == player.spr_mach3boost;

    if (face == global.tv_exprmach3) {
        // The faster face is asked for here, and the answer below is then no, so one round of
        // noise leads straight from one to the other.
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
        // The countdown starts only once the player has left the hurt state, because && skips it
        // before. The face thus stays for 60 frames after that.
        return player.state != hurts && --tv.expressionbuffer <= 0;
    }
    if (is_any(face, global.tv_exprcollect, global.tv_happyG)) return --tv.expressionbuffer <= 0;

    // For the combo, heat and panic faces below: each gives way as soon as something more telling
    // could be shown.
    const bool has_better_face = scr_tv_get_transfo_sprite() || player.isrozudev || player.mach4mode ||
                                 is_any(player.state, hurt, mach3) || boosts;
    // A combo of 5 keeps its face at a heat of 2, but at 3 it ends and makes room for the heat's.
    if (face == global.tv_exprcombo) return global.combo < 3 || global.stylethreshold >= 3 || has_better_face;
    if (face == global.tv_exprheat) return global.stylethreshold < 3 || has_better_face;
    if (face == global.tv_exprpanic) return !global.panic || has_better_face;
    // A face without a rule stays until a prompt waits, another expression is asked for or the TV
    // is set back.
    return false;
}
