// What somebody sees who has been caught

#include <algorithm>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/coop.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_jumpscare);
SPRITE(spr_monsterjumpscarebg);
SPRITE(spr_monsterjumpscare);
SPRITE(spr_oktoberfestbg);
SPRITE(spr_oktoberfest);

SOUND(sfx_jumpscare1);
SOUND(sfx_jumpscare2);
SOUND(sfx_jumpscare3);

constexpr int stares = 20, screams = 100, fades = 30;  // frames
constexpr double rises = 32, rests_at = 4;
constexpr int trembles = 4;

enum Alarm { next_picture, over };

}  // namespace

obj_jumpscare::obj_jumpscare() { drawn_as(*this, spr_jumpscare, -100); }

void obj_jumpscare::create() {
    alarm[next_picture] = stares;
    seize_players();
}

// Not who rides along. Who is still coming out of a door is seized as soon as he has.
void obj_jumpscare::seize_players() {
    with_players([&](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.state = actor;
        victims.push_back(player);
    });
}

void obj_jumpscare::alarm_rings(int which) {
    if (which == over) return let_go();
    if (state == before) {
        state = shows_face;
        scr_soundeffect(sfx_jumpscare1, sfx_jumpscare2, sfx_jumpscare3);
        alarm[next_picture] = screams;
    } else {
        state = after;
        alarm[over] = fades;
    }
}

// Whom something else has taken is no longer its victim: the clock of the escape runs on.
void obj_jumpscare::step() {
    std::erase_if(victims, [](const Ref<obj_player>& player) { return !player || player->state != actor; });
    seize_players();
    if (victims.empty()) return instance_destroy(*this);
    for (const Ref<obj_player>& player : victims) player->hsp = player->vsp = 0;
    global.combotime = 0;
    with<obj_comboend>(instance_destroy);
    if (state == shows_face) {
        yy = std::max(yy - rises, rests_at);
    } else if (state == before) {
        textures::prepare(spr_monsterjumpscarebg, 0);
        textures::prepare(spr_monsterjumpscare, int(monsterid));
    }
}

void obj_jumpscare::let_go() {
    instance_destroy(*this);
    if (global.panic) {
        for (const Ref<obj_player>& player : victims) player->state = animatronic;
        return;
    }
    // After a secret, back to the door by which they had come before it
    with<obj_player>([](obj_player& player) {
        Journey& journey = player.journey;
        if (journey.targetDoor == "S") std::swap(journey.targetDoor, journey.lastTargetDoor);
    });
    room::go_to(player1().journey.targetRoom);
}

void obj_jumpscare::draw_gui() {
    if (state != shows_face) return draw::sprite(sprite_index, image_index, 0, 0);
    const int off = yy == rests_at ? trembles : 0;
    draw::sprite(spr_monsterjumpscarebg, 0, 0, 0);
    draw::sprite(spr_monsterjumpscare, double(monsterid), chance_looks.whole(-off, off),
                 yy + chance_looks.whole(-off, off));
    if (!oktoberfest) return;
    draw::sprite(spr_oktoberfestbg, 0, 0, 0);
    draw::sprite(spr_oktoberfest, 0, 0, 0);
}
