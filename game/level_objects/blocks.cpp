#include "game/level_objects/blocks.h"

#include <algorithm>
#include <cmath>

#include "game/combat/projectiles.h"
#include "game/enemies/framework/explosives.h"
#include "game/global.h"
#include "game/level_objects/sounds.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/player/sound.h"
#include "game/presentation/camera.h"
#include "game/presentation/effect_objects.h"
#include "game/presentation/effects.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr int cell = 32;
constexpr int pieces_a_cell = 2;

constexpr double smash = 10;  // frames of a ground pound that break metal
constexpr double beyond_full_speed = 16;

constexpr std::string_view covering_layers[] = {"Tiles_1", "Tiles_2",           "Tiles_3",
                                                "Tiles_4", "Tiles_Foreground1", "Tiles_Foreground2"};

Pieces pieces_of(const Instance& block, Sprite sprite, bool animated) {
    const Box box = block.bbox();
    return {sprite, std::max(1, pieces_a_cell * box.width() * box.height() / (cell * cell)), animated};
}

void open_passage(const Instance& block, double tile) {
    for (std::string_view layer : covering_layers) scr_destroy_tiles(block, tile, layer);
}

// Whoever is frozen, held or flying to the partner passes blocks without a scratch.
bool breaks_by_touch(const obj_player& player) {
    return !is_any(player.state, chainsaw, grabbed, hit, gotoplayer);
}

template <class Breaks, class Breaker>
void break_by_touch(Breaks& block, Breaker&) {
    instance_destroy(block);
}

}  // namespace

// Breaking

void Block::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void Block::destroyed() {
    if (remembers(global.saveroom, *this)) return;
    broken();
    global.saveroom.push_back(id());
}

void Block::broken() {
    throw_debris(*this, pieces_of(*this, spr_destroyabledebris, true));
    play_break_sound();
}

void throw_debris(const Instance& block, const Pieces& pieces) {
    const Box box = block.bbox();
    for (int piece = 0; piece < pieces.count; ++piece) {
        auto& debris = create_debris(random_range(box.left, box.right), random_range(box.top, box.bottom),
                                     pieces.sprite, pieces.animated);
        debris.hsp = random_range(-5, 5);
        debris.vsp = random_range(-10, 10);
    }
}

void play_break_sound() {
    audio::stop(sfx_breakblock1);
    audio::stop(sfx_breakblock2);
    scr_soundeffect(sfx_breakblock1, sfx_breakblock2);
}

const OnTouch<obj_destructibles, obj_player> broken_by_player([](obj_destructibles& block,
                                                                 obj_player& player) {
    if (breaks_by_touch(player)) instance_destroy(block);
});
const OnTouch<obj_destructibles, obj_bombexplosion> broken_by_bomb(break_by_touch);
const OnTouch<obj_destructibles, obj_canonexplosion> broken_by_canon(break_by_touch);
const OnTouch<obj_destructibles, obj_playerexplosion> broken_by_players_bomb(break_by_touch);

// Secret blocks: the tiles go on every visit, since the room lays them anew.

void scr_destroy_tiles(const Instance& self, double step, std::string_view name, int border) {
    Layer* layer = room::layer(name);
    if (!layer || layer->tiles.empty()) return;
    const double across = sign(self.image_xscale), down = sign(self.image_yscale);
    const double columns = self.sprite_width() / step + (across < 0), rows = self.sprite_height() / step;
    for (int row = -border; row < rows + border; ++row)
        for (int column = -border; column < columns + border; ++column) {
            const double x = std::floor((self.x + column * step * across - layer->x) / layer->tile_size);
            const double y = std::floor((self.y + row * step * down - layer->y) / layer->tile_size);
            if (x >= 0 && y >= 0 && x < layer->columns && y < layer->rows)
                layer->tiles[std::size_t(y) * std::size_t(layer->columns) + std::size_t(x)] = -1;
        }
}

void obj_secretblock::destroyed() {
    parent::destroyed();
    open_passage(*this, cell / 2);
}

void obj_secretbigblock::destroyed() {
    parent::destroyed();
    open_passage(*this, cell);
}

void obj_secretmetalblock::destroyed() {
    parent::destroyed();
    open_passage(*this, cell);
}

// Metal. Player 2 lacks some of player 1's ways through it.

namespace {

bool runs_into(const obj_player& player, const Instance& block) {
    return overlap(player.bbox_at(player.x + player.hsp, player.y), block.bbox()) ||
           overlap(player.bbox_at(player.x + player.xscale, player.y), block.bbox());
}

bool lands_on(const obj_player& player, const Instance& block) {
    return overlap(block.bbox_at(block.x, block.y - 1), player.bbox());
}

bool runs_through_metal(const obj_player& player) {
    if (is_any(player.state, mach3, knightpepslopes, shoulderbash)) return true;
    return is_a<obj_player1>(player) && (player.state == rocket || player.ratmount_movespeed >= 12 ||
                                         (player.state == handstandjump && player.character == "W"));
}

bool lands_through_metal(const obj_player& player) {
    return (player.state == freefall && player.freefallsmash >= smash) ||
           is_any(player.state, knightpep, hookshot) ||
           (player.state == ratmountbounce && is_a<obj_player1>(player));
}

}  // namespace

void obj_metalblock::step() {
    with<obj_player>([&](obj_player& player) {
        if (!alive()) return;
        const bool landed = lands_through_metal(player) && lands_on(player, *this);
        if (!landed && !(runs_through_metal(player) && runs_into(player, *this))) return;
        if (landed && player.state == freefall && player.character == "M" && is_a<obj_player1>(player)) {
            player.state = jump;
            player.vsp = -7;
            player.sprite_index = player.spr_jump;
        }
        playerindex = is_a<obj_player1>(player) ? 0 : 1;
        instance_destroy(*this);
    });
}

void obj_metalblock::broken() {
    throw_debris(*this, pieces_of(*this, spr_metalblockdebris, false));
    const Box box = bbox();
    instance_create<obj_bangeffect>((box.left + box.right) / 2, (box.top + box.bottom) / 2);
    GamepadSetVibration(playerindex, 1, 1, 0.8);
    camera_shake(20, 40);
    scr_soundeffect(sfx_breakmetal);
}

const OnTouch<obj_metalblock, obj_player> metal_broken_by_player([](obj_metalblock& block,
                                                                    obj_player& player) {
    if (breaks_by_touch(player)) instance_destroy(block);
});

void obj_marbleblock::step() {
    with<obj_player>([&](const obj_player& player) {
        if (player.state == mach3 && player.movespeed > beyond_full_speed &&
            overlap(player.bbox_at(player.x + player.hsp, player.y), bbox()))
            instance_destroy(*this);
    });
}
