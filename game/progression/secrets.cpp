#include "game/progression/secrets.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/roster/monsters.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/memory.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/presentation/music.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "game/progression/pickups.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/wall_tiles.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double portal_speed = 0.35;  // of its animations
constexpr double swallowing = 0.05;    // of a player's size, a frame
constexpr double held_above = 30, drops_from = 10;
constexpr double drop_speed = -5, heavy_drop_speed = -7;
constexpr double reveal_speed = 0.025, cover_speed = 0.05;
constexpr double cell = 32;

void show(Instance& portal, Sprite sprite) {
    portal.sprite_index = sprite;
    portal.image_index = 0;
    portal.image_speed = portal_speed;
}

void stay_on_last_frame(Instance& portal) {
    portal.image_index = portal.image_number() - 1;
    portal.image_speed = 0;
}

Memory<Ref<Instance>> secretportalID;  // through which each of them went

// They come through a portal as they are.
bool keeps_state(const obj_player& player) {
    return player.isrozudev || is_any(player.state, knightpep, knightpepslopes, knightpepbump);
}

template <class... Covers>
bool touches_any(const Instance& self) {
    return (touches<Covers>(self) || ...);
}

template <class Do>
void with_portals(int trigger, Do&& act) {
    with<obj_secretportal>([&](obj_secretportal& portal) {
        if (portal.trigger == trigger) act(portal);
    });
}

// The next room takes the level's music up again.
void end_secret_music(obj_music& music) {
    music.secretend = true;
    music.secret = false;
}

}  // namespace

// The rules

void obj_secretmanager::create() {
    if (instance_number<obj_secretmanager>() > 1) instance_destroy(*this);
}

void obj_secretmanager::step() {
    for (std::size_t i = 0; i < secrettriggers.size(); ++i) secrettriggers[i](*this);
}

bool first_room_of_run() {
    auto* manager = first<obj_secretmanager>();
    if (!manager || manager->init) return false;
    manager->touchedtriggers = manager->hits = manager->totems = 0;
    return manager->init = true;
}

void secret_add(obj_secretmanager::Rule check) {
    if (auto* manager = first<obj_secretmanager>()) manager->secrettriggers.push_back(check);
}

void secret_open_portal(int trigger) {
    with_portals(trigger, [](obj_secretportal& portal) {
        if (!remembers(global.saveroom, portal) &&
            !touches_any<obj_marbleblock, obj_secretblock, obj_secretbigblock, obj_secretmetalblock,
                         obj_secretdestroyable>(portal))
            portal.active = true;
    });
}

void secret_close_portal(int trigger, bool instant) {
    with_portals(trigger, [&](obj_secretportal& portal) {
        if (portal.sprite_index != spr_secretportal_close) portal.close(instant);
        portal.active = false;
    });
}

void secret_close_portalID(obj_secretportal& portal) { portal.close(true); }

bool secret_check_trigger(int trigger) {
    bool active = false;
    with<obj_secrettrigger>(
        [&](const obj_secrettrigger& each) { active |= each.trigger == trigger && each.active; });
    return active;
}

void secret_add_touchall_requirement(int group, int need) {
    auto* manager = first<obj_secretmanager>();
    if (!manager || group < 0) return;
    auto& groups = manager->touchrequirement;
    groups.resize(std::max(groups.size(), std::size_t(group) + 1));
    groups[std::size_t(group)] = {need, false};
}

void secret_add_touchall(Room room, int group, InstanceId marker) {
    if (auto* manager = first<obj_secretmanager>()) manager->touchall.push_back({room, group, marker});
}

bool secret_check_touchall() {
    auto* manager = first<obj_secretmanager>();
    if (!manager || manager->touchrequirement.empty()) return false;
    bool all = true;
    for (int group = 0; auto& requirement : manager->touchrequirement) {
        if (std::ranges::count(manager->touchall, group, &obj_secretmanager::Touched::trigger) ==
            requirement.count)
            requirement.met = true;
        all &= requirement.met;
        ++group;
    }
    return all;
}

// The way into a secret room

namespace {

// Who began in the secret room, as whoever draws it does, comes back to it.
Room way_back(const obj_player& player) {
    return player.journey.lastroom ? player.journey.lastroom : room::current();
}

}  // namespace

void obj_secretportal::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
    with.field("secret", secret);
    with.field("active", active);
}

void obj_secretportal::room_start() {
    bool back = false;
    with<obj_player>([&](const obj_player& player) {
        back |= check_player_coop(player) && secretportalID[player] == Ref<Instance>(*this) &&
                player.journey.targetDoor == "S";
    });
    if (back) return let_players_out();
    if (remembers(global.saveroom, *this))
        close(false);
    else if (!active)
        close(true);
}

void obj_secretportal::let_players_out() {
    with<obj_player>([&](obj_player& player) {
        secretportalID[player] = {};  // another start of this room is no other secret
        if (!check_player_coop(player) || player.journey.targetDoor != "S") return;
        player.x = player.journey.roomstartx = x;
        player.y = player.journey.roomstarty = y;
    });
    const auto bring = [&](Instance& companion) {
        companion.x = double(x);
        companion.y = double(y);
    };
    with<obj_followcharacter>(bring);
    with<obj_pizzaface>(bring);
    ++global.secretfound;
    instance_create<obj_secretportalstart>(x, y);
    instance_destroy(*this);
}

void obj_secretportal::close(bool at_once) {
    active = false;
    show(*this, spr_secretportal_close);
    if (at_once) stay_on_last_frame(*this);
}

void obj_secretportal::step() {
    if (touched) return swallow();
    if (active && sprite_index == spr_secretportal_close) show(*this, spr_secretportal_open);
    if (!on_last_frame()) return;
    if (sprite_index == spr_secretportal_open)
        show(*this, spr_secretportal_idle);
    else if (sprite_index == spr_secretportal_close)
        stay_on_last_frame(*this);
}

void obj_secretportal::touch(obj_player& player) {
    with<obj_superslameffect>(instance_destroy);
    if (!active || sprite_index == spr_secretportal_open || instance_exists<obj_jumpscare>() ||
        remembers(global.saveroom, *this))
        return;
    if (sprite_index != spr_secretportal_close) {
        show(*this, spr_secretportal_close);
        scr_soundeffect_randompitch(sfx_secretportal, 0.8, 1.2);
    }
    if (auto* music = first<obj_music>(); music && !touched) {
        if (music->secret) {
            end_secret_music(*music);
        } else {
            music->secret = true;
            music->secretend = false;
        }
    }
    touched = true;
    playerid = player;
    player.x = double(x);
    player.y = y - held_above;
    player.hsp = player.vsp = 0;
    player.cutscene = true;
}

const OnTouch<obj_secretportal, obj_player> portal_touched([](obj_secretportal& self, obj_player& player) {
    self.touch(player);
});

void obj_secretportal::swallow() {
    if (playerid) {
        playerid->x = double(x);
        playerid->y = double(y);
        playerid->hsp = playerid->vsp = playerid->fallinganimation = 0;
        playerid->scale_xs = Approach(playerid->scale_xs, 0, swallowing);
        playerid->scale_ys = Approach(playerid->scale_ys, 0, swallowing);
        if (is_any(playerid->state, mach2, mach3)) playerid->state = normal;
    }
    if (!on_last_frame()) return;
    stay_on_last_frame(*this);
    if (!instance_exists<obj_fadeout>()) send_players();
}

void obj_secretportal::send_players() {
    with<obj_player>([&](obj_player& player) {
        player.journey.lastTargetDoor = player.journey.targetDoor;
        player.journey.targetDoor = "S";
        if (secret) {
            player.journey.targetRoom = way_back(player);
        } else {
            player.journey.lastroom = room::current();
            player.journey.targetRoom = targetRoom ? targetRoom : room::current();
            secretportalID[player] = *this;
        }
    });
    if (!secret) ds_list_add_unique(global.saveroom, id());
    instance_create<obj_fadeout>(x, y).roomreset = true;
}

void leave_secret_room(double x, double y) {
    if (instance_exists<obj_fadeout>()) return;
    with<obj_player>([](obj_player& player) {
        player.journey.targetRoom = way_back(player);
        player.journey.targetDoor = "S";
    });
    if (auto* music = first<obj_music>(); music && music->secret) end_secret_music(*music);
    instance_create<obj_fadeout>(x, y).roomreset = true;
}

// The way out of a portal

void obj_secretportalstart::step() {
    const auto each_player = [&](void (obj_secretportalstart::*act)(obj_player&)) {
        with<obj_player>([&](obj_player& player) {
            if (check_player_coop(player)) (this->*act)(player);
        });
    };
    if (sprite_index == spr_secretportal_spawnopen) {
        with<obj_coopplayerfollow>(instance_destroy);  // both come out on their own feet
        each_player(&obj_secretportalstart::hold);
        if (!on_last_frame()) return;
        scr_soundeffect_randompitch(sfx_secretportalspawn, 0.8, 1.2);
        show(*this, spr_secretportal_spawnidle);
        each_player(&obj_secretportalstart::drop_out);
    } else if (sprite_index == spr_secretportal_spawnidle) {
        if (!drop)
            each_player(&obj_secretportalstart::let_grow);
        else if (--waitbuffer <= 0)
            show(*this, spr_secretportal_spawnclose);
    } else if (on_last_frame()) {
        instance_destroy(*this);
    }
}

void obj_secretportalstart::hold(obj_player& player) {
    player.x = player.journey.roomstartx = x;
    player.y = player.journey.roomstarty = y;
    player.hsp = player.vsp = 0;
    player.cutscene = true;
    player.visible = false;
    if (!keeps_state(player)) player.state = normal;
}

void obj_secretportalstart::drop_out(obj_player& player) {
    if (keeps_state(player)) return;
    player.visible = true;
    player.cutscene = false;
    player.sprite_index = player.spr_bodyslamstart;
    player.image_index = 0;
    player.state = freefallprep;
    player.vsp = is_any(player.character, P, N, Q, V, W) ? drop_speed : heavy_drop_speed;
}

void obj_secretportalstart::let_grow(obj_player& player) {
    player.x = double(x);
    player.y = y - drops_from;
    player.visible = true;
    player.hsp = 0;
    player.vsp = 10;
    player.fallinganimation = 0;
    player.scale_xs = Approach(player.scale_xs, 1, swallowing);
    player.scale_ys = Approach(player.scale_ys, 1, swallowing);
    drop |= player.scale_xs == 1;
}

// Ghosts

void scr_ghostcollectible(const Instance& collectible) {
    if (auto* ghosts = first<obj_ghostcollectibles>())
        ghosts->collectiblelist.push_back({.x = collectible.xstart,
                                           .y = collectible.ystart,
                                           .sprite = collectible.sprite_index,
                                           .frame_speed = collectible.image_speed});
}

void obj_ghostcollectibles::step() {
    for (Ghost& ghost : collectiblelist)
        ghost.frame = std::fmod(ghost.frame + ghost.frame_speed, frame_count(ghost.sprite));
}

void obj_ghostcollectibles::draw() {
    for (const Ghost& ghost : collectiblelist)
        draw::sprite(ghost.sprite, ghost.frame, ghost.x, ghost.y, {.alpha = ghost.alpha});
}

// What has to be touched

namespace {

void draw_with_number(const Instance& self, int number) {
    self.draw_self();
    draw::text(global.smallnumber_fnt, self.x, self.y, std::to_string(number), {});
}

}  // namespace

void obj_secrettrigger::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
    with.field("counts", counts);
}

void obj_secrettrigger::room_start() { active |= remembers(global.saveroom, *this); }

void obj_secrettrigger::step() {
    if (stepfunc) stepfunc(*this);
}

void obj_secrettrigger::draw() { draw_with_number(*this, active); }

const OnTouch<obj_secrettrigger, obj_player> trigger_touched([](obj_secrettrigger& self, obj_player& player) {
    if (self.func) {
        self.func(self, player);
    } else if (!self.stepfunc && !self.active) {
        self.active = true;
        if (auto* manager = first<obj_secretmanager>(); manager && self.counts) ++manager->touchedtriggers;
    }
    if (self.active) ds_list_add_unique(global.saveroom, self.id());
});

void obj_touchall::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_touchall::room_start() { touched |= remembers(global.saveroom, *this); }

void obj_touchall::draw() { draw_with_number(*this, touched); }

const OnTouch<obj_touchall, obj_player> marker_touched([](obj_touchall& self, obj_player&) {
    if (self.touched) return;
    self.touched = true;
    secret_add_touchall(room::current(), self.trigger, self.id());
    ds_list_add_unique(global.saveroom, self.id());
});

// What sleeps until it is found

void obj_hiddenobject::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_hiddenobject::room_start() {
    activated = remembers(global.saveroom, *this);
    if (activated) return;
    const auto remember = [&](Instance& covered) {
        ds_list_add_unique(deactivatedlist, Ref<Instance>(covered));
    };
    with_met<obj_baddie>(*this, x, y, remember);
    with_met<Pickup>(*this, x, y, remember);
    hide();
}

void obj_hiddenobject::hide() {
    if (activated) return;
    for (const Ref<Instance>& hidden : deactivatedlist) {
        if (!hidden) continue;
        if (is_a<obj_baddie>(*hidden)) {  // its companions don't outlive its sleep: it makes new ones
            auto& enemy = static_cast<obj_baddie&>(*hidden);
            enemy.boundbox = enemy.hitboxcreate = false;
        }
        instance_deactivate(*hidden);
    }
}

void obj_hiddenobject::reveal() {
    if (remembers(global.saveroom, *this)) return;
    activated = true;
    for (const Ref<Instance>& hidden : deactivatedlist)
        if (Instance* each = hidden.get_even_asleep()) instance_activate(*each);
}

void obj_hiddenobject::step() {
    if (!activated || deactivatedlist.empty()) return;
    const bool done = fade >= 1;
    for (const Ref<Instance>& revealed : deactivatedlist)
        if (revealed) revealed->image_alpha = std::min(fade, 1.0);
    fade += reveal_speed;
    if (done) deactivatedlist.clear();
}

void obj_hiddenobject::room_end() {
    if (activated) ds_list_add_unique(global.saveroom, id());
}

void obj_hiddenobjecttrigger::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_hiddenobjecttrigger::step() {
    if (!touches<obj_player>(*this)) return;
    bool found = false;
    with<obj_hiddenobject>([&](obj_hiddenobject& hidden) {
        if (hidden.trigger != trigger || hidden.activated) return;
        hidden.reveal();
        found = true;
    });
    if (found) scr_soundeffect(sfx_collectgiantpizza);
}

// Covers

obj_secrettile::obj_secrettile() {
    sprite_index = spr_secrettile;
    depth = -8;
}

void obj_secrettile::settings(Settings& with) {
    parent::settings(with);
    with.field("desireddepth", depth);
}

void obj_secrettile::create() {
    lift_tiles();
    if (cells.empty()) continue_walls();
    if (cells.empty()) return instance_destroy(*this);
    find_joined();
}

void obj_secrettile::lift_tiles() {
    const Box area = bbox();
    for (const char* name : {"Tiles_Secret1", "Tiles_Secret2", "Tiles_Secret3"}) {
        Layer* layer = room::layer(name);
        if (!layer) continue;
        for (int row = 0; row < layer->rows; ++row)
            for (int column = 0; column < layer->columns; ++column) {
                const double left = layer->x + column * layer->tile_size,
                             top = layer->y + row * layer->tile_size;
                int& tile = layer->tiles[std::size_t(row * layer->columns + column)];
                if (tile < 0 || left < area.left || left >= area.right || top < area.top ||
                    top >= area.bottom)
                    continue;
                cells.push_back({layer->tile_set, tile, left, top});
                tile = -1;
            }
    }
}

// The walls around it lose their edges, too.
void obj_secrettile::continue_walls() {
    const Layer* walls = room::layer("Tiles_1");
    if (!walls || walls->tiles.empty()) return;
    WallLayer filled(*walls);
    with<obj_secrettile>([&](const obj_secrettile& cover) {
        const Box area = cover.bbox();
        filled.cover({kind_of<obj_solid>,
                      double(area.left),
                      double(area.top),
                      area.width() / cell,
                      area.height() / cell,
                      {}},
                     cell, cell);
    });
    const std::vector<int> tiles = filled.layer().tiles;
    const Box area = bbox();
    const int size = walls->tile_size;
    for (int row = std::max(area.top / size - 1, 0); row <= std::min(area.bottom / size, walls->rows - 1);
         ++row)
        for (int column = std::max(area.left / size - 1, 0);
             column <= std::min(area.right / size, walls->columns - 1); ++column) {
            const auto at = std::size_t(row * walls->columns + column);
            if (tiles[at] != walls->tiles[at])
                cells.push_back({Sprite(), tiles[at], double(column * size), double(row * size)});
        }
}

void obj_secrettile::find_joined() {
    joined = {Ref<obj_secrettile>(*this)};
    for (std::size_t i = 0; i < joined.size(); ++i) {
        const Box here = joined[i]->bbox(),
                  around{here.left - 1, here.top - 1, here.right + 1, here.bottom + 1};
        with<obj_secrettile>([&](obj_secrettile& other) {
            if (overlap(around, other.bbox())) ds_list_add_unique(joined, Ref<obj_secrettile>(other));
        });
    }
}

void obj_secrettile::step() {
    const bool found =
        std::ranges::any_of(joined, [](const auto& cover) { return cover && touches<obj_player>(*cover); });
    alpha = Approach(alpha, found ? 0 : 1, cover_speed);
}

void obj_secrettile::draw() {
    if (alpha == 0 || !bbox_in_camera(*this, view(), 2 * cell)) return;
    const Layer* walls = room::layer("Tiles_1");
    if (walls && walls->before_draw) walls->before_draw();  // as dark as they are
    for (const Cell& each : cells)
        if (each.set || walls)
            draw::sprite(each.set ? each.set : walls->tile_set, each.frame, each.x, each.y, {.alpha = alpha});
    if (walls && walls->after_draw) walls->after_draw();
}
