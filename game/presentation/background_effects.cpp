/*
 * Lays shaders over room backgrounds and lets an object stand in for a background layer. The two
 * init functions find layers by name and hang start and end functions on them, to run around the
 * layer's drawing. The panic effect gathers its layers on one surface and draws that once through
 * its shader, while the war effect draws each layer straight through its own.
 * obj_backgroundreplace hides a layer at room start and repeats its sprite across the view, with
 * animated chunks on each copy.
 */
#include <array>
#include <cmath>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/presentation/backgrounds.h"
#include "runtime/game.h"

namespace {

constexpr double tile = 512;  // pixels, of the war's pattern

// All hooked layers are drawn on one surface, which is then drawn through the shader.
Surface& panicbg_surface() {
    // Made on the first call, not at program start; scr_panicbg_start gives it the view's size
    // before each use.
    static Surface surface(1, 1);
    return surface;
}
Shader& shd_panicbg() {
    static Shader shader("shd_panicbg");
    return shader;
}
Shader& shd_war() {
    static Shader shader("shd_war");
    return shader;
}

void scr_panicbg_start() {
    panicbg_surface().resize(int(view().width), int(view().height));
    panicbg_surface().begin();
    draw::clear(c_black, 0);
    draw::set_area(view().x, view().y, view().width, view().height);
}

void scr_panicbg_end() {
    panicbg_surface().end();
    // A maxwave of 0 counts as no panic and avoids a division by zero.
    shd_panicbg().set("panic", global.maxwave > 0 ? global.wave / global.maxwave : 0);
    shd_panicbg().set("time", game::milliseconds() / 1000);
    shd_panicbg().begin();
    panicbg_surface().draw(view().x, view().y);
    shd_panicbg().end();
}

void warbg_start() {
    shd_war().set("time", game::milliseconds() / 1000);
    shd_war().set("size", tile, tile, Wave(0, 0.8, 8, 0));
    shd_war().set("strength", Wave(0, 0.2, 5, 0));
    shd_war().begin();
}

void warbg_end() { shd_war().end(); }

}  // namespace

void scr_panicbg_init() {
    Layer *first_hooked = nullptr, *last_hooked = nullptr;
    for (Layer& layer : room::layers()) {
        if (layer.name != "Backgrounds_1" && layer.name != "Backgrounds_2" && layer.name != "Backgrounds_3")
            continue;
        // With depths 300, 200 and 100, the start goes on 300 and the end on 100. Among equal
        // depths the start takes the first layer found and the end the last. A single layer gets
        // both.
        if (!first_hooked || layer.depth > first_hooked->depth) first_hooked = &layer;
        if (!last_hooked || layer.depth <= last_hooked->depth) last_hooked = &layer;
    }
    if (!first_hooked) return;
    first_hooked->before_draw = scr_panicbg_start;
    last_hooked->after_draw = scr_panicbg_end;
}

void warbg_init() {
    for (Layer& layer : room::layers()) {  // the near distance has one for each floor of a house
        if (layer.name != "Backgrounds_1" && layer.name != "Backgrounds_Ground1" &&
            layer.name != "Backgrounds_still1")
            continue;
        // Assigning replaces a hook, and scr_panicbg_init also hooks Backgrounds_1, so the later
        // call wins there.
        layer.before_draw = warbg_start;
        layer.after_draw = warbg_end;
    }
}

// Just builds the chunk; the caller has to add it to an object's chunks.
background_chunk scr_add_background_chunk(Sprite sprite, double x, double y, double speed) {
    return {sprite, x, y, 0, speed};
}

void obj_backgroundreplace::settings(Settings& with) {
    parent::settings(with);
    with.field("background_name", background_name);
}

// Takes over the layer's sprite and depth before hiding it. Without such a layer the sprite is
// emptied, and draw() then does nothing.
void obj_backgroundreplace::room_start() {
    Layer* layer = room::layer(background_name);
    background_spr = layer ? layer->sprite : Sprite();
    if (!layer) return;
    depth = layer->depth;
    layer->visible = false;
}

void obj_backgroundreplace::end_step() {
    for (background_chunk& chunk : chunks) {
        chunk.frame += chunk.speed;
        if (chunk.frame > frame_count(chunk.sprite) - 1) chunk.frame -= std::floor(chunk.frame);
    }
}

void obj_backgroundreplace::draw() {
    const Layer* layer = room::layer(background_name);
    if (!layer || !background_spr) return;
    const double width = facts(background_spr).width, height = facts(background_spr).height;
    const View& shown = view();
    // The extra column and row cover the gap when the layer is shifted right or down by up to one
    // sprite.
    const int left = int(std::floor(shown.x / width)) - 1, top = int(std::floor(shown.y / height)) - 1;
    const int right = int(round_even((shown.x + shown.width) / width));
    const int bottom = int(round_even((shown.y + shown.height) / height));
    for (int row = top; row <= bottom; ++row)
        for (int column = left; column <= right; ++column) {
            const double x = layer->x + column * width, y = layer->y + row * height;
            draw::sprite(background_spr, 0, x, y);
            // Chunk positions count from the corner of each copy. A chunk that reaches past the
            // right or lower edge can be covered by the next copy.
            for (const background_chunk& chunk : chunks)
                draw::sprite(chunk.sprite, chunk.frame, x + chunk.x, y + chunk.y);
        }
}
