/*
 * Keeps things out of sight until a player finds them, in two separate ways. A hidden object puts
 * the enemies and pickups it overlaps to sleep at room start; a touched trigger with the same
 * number wakes them, step fades them in, and the end of the room records the find. A secret tile
 * takes tiles out of the room's layers, or works out how the walls would look if they went on over
 * it, and paints these itself. Covers that touch each other form one group and fade together as
 * soon as a player is under one of them.
 */
#include "game/progression/hidden.h"

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/progression/pickups.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/wall_tiles.h"

namespace {

constexpr double reveal_speed = 0.025, cover_speed = 0.05;
constexpr double cell = 32;

// What waits for the escape does so wherever it was found.
double full_alpha(const Instance& found) {
    // Outside the escape these two kinds stop at the faint alpha instead of 1, so being revealed
    // doesn't make them look ready to collect.
    const bool waits = is_a<obj_escapecollect>(found) || is_a<obj_escapecollectbig>(found);
    return waits && !global.panic ? faint : 1;
}

}  // namespace

// What sleeps

void obj_hiddenobject::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_hiddenobject::room_start() {
    // Once found in an earlier visit, nothing is gathered or put to sleep, and with an empty list
    // step has nothing to fade.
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
        // An entry that is gone gives nothing here and is left out.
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
        if (Instance* each = hidden.get_even_asleep()) {
            instance_activate(*each);
            each->image_alpha = 0;  // or it is there for a frame before it fades in
        }
}

void obj_hiddenobject::step() {
    if (!activated || deactivatedlist.empty()) return;
    // Read before fade grows, so the list is cleared only after a pass that used a fade of at
    // least 1. Asked afterwards, it would leave the things at the alpha of the step before.
    const bool done = fade >= 1;
    for (const Ref<Instance>& revealed : deactivatedlist)
        if (revealed) revealed->image_alpha = std::min(fade, full_alpha(*revealed));
    fade += reveal_speed;
    if (done) deactivatedlist.clear();
}

void obj_hiddenobject::room_end() {
    // The find enters saveroom only when the room ends; until then activated alone stands for it.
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
        // Skipping what is already awake keeps a player who stays on the trigger from restarting
        // the fade, and found keeps the sound to the step that revealed something.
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

// Tiles drawn for the cover take precedence; the walls are continued only where there are none. A
// cover left without any cells has nothing to show and removes itself.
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
                // Left and top edges count, right and bottom ones don't, so neighbouring covers
                // never claim the same tile. An area from 64 to 128 takes tiles of 32 at 64 and
                // 96.
                if (tile < 0 || left < area.left || left >= area.right || top < area.top ||
                    top >= area.bottom)
                    continue;
                cells.push_back({layer->tile_set, tile, left, top});
                // Emptied in the layer itself, or the tile would still be drawn there after the
                // cover has faded.
                tile = -1;
            }
    }
}

// The walls around it lose their edges, too.
void obj_secrettile::continue_walls() {
    const Layer* walls = room::layer("Tiles_1");
    if (!walls || walls->tiles.empty()) return;
    WallLayer filled(*walls);
    // Every cover is filled in, not just this one, so no wall edge appears where two of them meet.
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
    // Looks one tile beyond the area, because filling it changes the edges of the walls around. An
    // area from 64 to 128 with tiles of 32 checks columns 1 to 4, within the layer's bounds. Only
    // tiles that differ from the real walls are kept.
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
    // The list grows while it is walked, so neighbours of neighbours are found too, and adding
    // each only once makes it end. One pixel of margin lets covers that merely touch count as
    // overlapping.
    for (std::size_t i = 0; i < joined.size(); ++i) {
        const Box here = joined[i]->bbox(),
                  around{here.left - 1, here.top - 1, here.right + 1, here.bottom + 1};
        with<obj_secrettile>([&](obj_secrettile& other) {
            if (overlap(around, other.bbox())) ds_list_add_unique(joined, Ref<obj_secrettile>(other));
        });
    }
}

void obj_secrettile::step() {
    // Reading the flag also clears it. Only a cover made from the walls has cells without a tile
    // set, and only that one is worked out again.
    if (std::exchange(wall_has_broken, false) && !cells.front().set) {  // or it would close the hole again
        cells.clear();
        continue_walls();
    }
    const bool found =
        std::ranges::any_of(joined, [](const auto& cover) { return cover && touches<obj_player>(*cover); });
    // At 0.05 a step, a full change takes about 20 steps, and the cover closes again once nobody
    // is under the group.
    alpha = Approach(alpha, found ? 0 : 1, cover_speed);
}

void obj_secrettile::draw() {
    // The margin of 64 pixels allows for cells that lie outside the cover's own box, on the walls
    // around it.
    if (alpha == 0 || !bbox_in_camera(*this, view(), 2 * cell)) return;
    const Layer* walls = room::layer("Tiles_1");
    if (walls && walls->before_draw) walls->before_draw();  // as dark as they are
    for (const Cell& each : cells)
        if (each.set || walls)
            draw::sprite(each.set ? each.set : walls->tile_set, each.frame, each.x, each.y, {.alpha = alpha});
    if (walls && walls->after_draw) walls->after_draw();
}
