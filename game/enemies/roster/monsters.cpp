// What all monsters have in common: they lie in wait, catch and end. How each of them hunts stands in
// hunters.cpp.

#include "game/enemies/roster/monsters.h"

#include <algorithm>
#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/corpse.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/escape_spawn.h"
#include "game/progression/fade.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

ROOM(exit_7);

constexpr double lost = 100;           // pixels above or below the room
constexpr double second_picture = 10;  // times in a hundred, where somebody has been caught before

}  // namespace

obj_monster::obj_monster() {
    state = introidle;
    depth = 7;
    fake = room::current() == exit_7;
}

void obj_monster::settings(Settings& with) {
    parent::settings(with);
    with.field("escape", escape);
}

void obj_monster::wear(const Clothes& clothes) {
    wears = clothes;
    drawn_as(*this, clothes.introidle, depth);
}

void obj_monster::room_start() {
    if (escape) wait_for_escape(*this);
}

void obj_monster::lie_in_wait() {
    if (state == introidle)
        sprite_index = wears.introidle;
    else if (on_last_frame())
        hunt();
}

// Not while somebody is held, or he would be let go in front of it. The escape lets him go where he was
// caught: while somebody stands in its place it sleeps on, or it would catch him again and again.
void obj_monster::wake() {
    if (state != introidle || instance_exists<obj_jumpscare>()) return;
    if (global.panic && touches<obj_player>(*this)) return;
    state = intro;
    show(*this, wears.intro);
}

void obj_monster::hunt() {
    state = monsterchase;
    sprite_index = wears.chase;
}

void obj_monster::wait_again() {
    state = introidle;
    x = xstart;
    y = ystart;
    hsp = vsp = 0;
    grav = std::abs(grav);  // it may have hung from the ceiling
    yscale = 1;
}

void obj_monster::outside_room() {
    if (y < -lost || y > room::height() + lost) instance_destroy_quietly(*this);
}

// In the gloom of its level all is dim but what is bright about it: its eyes and its teeth.
// Not on the way to another room, or they would still hang there when all else is black.
void obj_monster::draw_end() {
    if (!facts_of(room::current()).guards || instance_exists<obj_fadeout>()) return;
    draw::set_blend(Blend::add);
    draw();
    draw::set_blend(Blend::normal);
}

void obj_monster::draw() {
    draw::sprite(sprite_index, image_index, x, y,
                 {image_xscale * xscale, image_yscale * yscale, image_angle, image_blend, image_alpha});
}

// It catches somebody.

namespace {

// Back out by the way they came in. Whoever came from nowhere comes in once more.
void turn_players_back() {
    const Room here = room::current(), last = player1().journey.lastroom;
    const bool stays = !room::exists(last) || last == here;
    const double way = stays ? 1 : -1;
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = stays ? here : last;
        player.journey.lastroom = here;
        player.journey.hallway = player.journey.savedhallway;
        player.journey.hallwaydirection = way * player.journey.savedhallwaydirection;
        player.journey.verticalhallway = player.journey.savedverticalhallway;
        player.journey.vhallwaydirection = way * player.journey.savedvhallwaydirection;
        player.journey.verticalhall_vsp *= way;
    });
}

}  // namespace

void obj_monster::touch(const obj_player& player) {
    if (!catches() || !is_within_reach(player) || player.cutscene || instance_exists<obj_jumpscare>()) return;
    auto& face = instance_create<obj_jumpscare>(x, y);
    if (global.panic) {
        face.monsterid = monster_kind::pineapple;
        with<obj_monster>([](obj_monster& each) { each.wait_again(); });
        return;
    }
    face.monsterid = monsterid;
    const bool not_the_first = std::ranges::find(global.usedrooms, room::current()) != global.usedrooms.end();
    face.oktoberfest = not_the_first && random_range(0, 100) <= second_picture;
    ds_list_add_unique(global.usedrooms, room::current());
    turn_players_back();
}

namespace {

const OnTouch<obj_monster, obj_player> caught([](obj_monster& monster, obj_player& player) {
    monster.touch(player);
});

// Only a shotgun ends one, and only until somebody comes back.

const OnTouch<obj_monster, obj_shotgunbullet> shot([](obj_monster& monster, obj_shotgunbullet&) {
    instance_destroy(monster);
});
const OnTouch<obj_monster, obj_shotgunblast> blasted([](obj_monster& monster, obj_shotgunblast&) {
    instance_destroy(monster);
});

}  // namespace

void obj_monster::destroyed() {
    for (int piece = 0; piece < 3; ++piece) fling_debris(x, y, spr_debris);
    scr_soundeffect(sfx_killingblow);
    instance_create<obj_bangeffect>(x, y);
    camera_shake(3, 3);
    reward_kill();
    instance_create<obj_sausageman_dead>(x, y).sprite_index = wears.dead;
}

// What they walk on

void lay_monster_floors() {
    static const Kind barricade = find_kind("obj_solid_goblinraid");
    with<obj_solid>([](const obj_solid& wall) {  // blocks break; barricades stand until the escape
        if (is_exactly<obj_solid>(wall) || (wall.kind() == barricade && !global.panic))
            create_over<obj_monstersolid>(wall);
    });
    with<obj_slope>([](const obj_slope& slope) { create_over<obj_monsterslope>(slope); });

    // A monster turns only at walls: it would walk out where the room is open.
    const double cell = 32, across = room::width() / cell, down = room::height() / cell;
    const auto fence = [](double left, double top, double xscale, double yscale) {
        auto& wall = instance_create<obj_monstersolid>(left, top);
        wall.image_xscale = xscale;
        wall.image_yscale = yscale;
    };
    for (const double top : {-cell, down * cell}) fence(0, top, across, 1);
    for (const double left : {-cell, across * cell}) fence(left, 0, 1, down);
}
