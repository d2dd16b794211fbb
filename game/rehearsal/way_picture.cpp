/*
 * Saves a picture of the current room with a visit's recorded path drawn over it. The function at
 * the end passes start_try a job that clears what would cover the room, adds a layer in front of
 * everything else, then renders and writes the file. That layer's after_draw calls draw_way, so
 * the path is drawn as part of the room's own picture. The layer has to be added before the
 * picture is taken.
 */
#include "game/rehearsal/way_picture.h"

#include <algorithm>

#include "game/common/global.h"
#include "game/presentation/draw_controller.h"
#include "game/progression/fade.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/window.h"

namespace {

// A dot a second, and a letter for each key that is pressed
void draw_way(const Visit& visit) {
    // As large as it takes when the whole room is looked at on a screen
    const double pixel = std::max({1.0, room::width() / 1600.0, room::height() / 900.0});
    constexpr Color line_color = rgb(255, 30, 90), letter_color = rgb(255, 255, 255);
    const std::vector<Moment>& way = visit.moments;
    // The loops below stop at the first moment in another room, because positions from there mean
    // nothing in this picture. If the player comes back later, that part is left out too.
    const auto is_here = [](const Moment& moment) { return moment.room == room::current(); };
    for (std::size_t i = 1; i < way.size() && is_here(way[i]); ++i)
        draw::line(way[i - 1].x, way[i - 1].y, way[i].x, way[i].y, line_color, 3 * pixel);
    for (std::size_t i = 0; i < way.size() && is_here(way[i]); i += game::frame_rate) {
        // The larger black circle goes first and leaves a dark rim around the white one. In a room
        // of 3200 by 900, pixel is 2, so the radii are 10 and 8.
        draw::circle(way[i].x, way[i].y, 5 * pixel, c_black);
        draw::circle(way[i].x, way[i].y, 4 * pixel, c_white);
    }
    std::string_view held;
    for (const Moment& now : way) {
        if (!is_here(now)) break;
        // The array is read up to its first zero, so at least one of its 12 places has to stay
        // zero.
        const std::string_view keys = now.keys.data();
        std::string pressed;
        // Only keys that were not down a frame earlier get a letter: after "a", the keys "ab" add
        // just "b".
        for (const char key : keys)
            if (held.find(key) == held.npos) pressed += key;
        held = keys;
        const double size = pixel * 20 / global.bigfont.line_height();
        draw::text(global.bigfont, now.x, now.y - 8 * pixel, pressed,
                   {.align = Align::center,
                    .valign = Valign::bottom,
                    .color = letter_color,
                    .xscale = size,
                    .yscale = size});
    }
}

}  // namespace

Try begin_way_picture(const Visit& visit, const std::string& file) {
    return start_try([&](FILE* say) {
        window::open("Vornhald");
        // The dark and the light that rooms begin with
        with<Instance>([](Instance& thing) { thing.visible &= thing.depth > before_everything; });
        with<obj_hungrypillarflash>(instance_destroy);
        Layer& layer = room::layers().emplace_back();
        layer.depth = -1e9;
        layer.after_draw = [&] { draw_way(visit); };
        if (!save_png(game::picture_of_room(), file))
            std::fprintf(say, "%s can't be written\n", file.c_str());
    });
}
