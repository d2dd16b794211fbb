/*
 * Runs the game frame by frame and draws what came of it. step() moves the world on: it hands out
 * file answers, runs the events in a fixed order, frees the dead and then changes the room if that
 * was asked for. draw() shows the current room through its visible views and lays the GUI panels
 * over it. start() has to enter a room before either of them, and quit() merely sets a flag that
 * the main loop must ask for.
 */
#include "runtime/game.h"

#include <algorithm>

#include "runtime/audio.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/input.h"
#include "runtime/log.h"
#include "runtime/memory.h"
#include "runtime/random.h"
#include "runtime/room_change.h"
#include "runtime/window.h"
#include "runtime/world.h"

namespace game {

namespace {

Room first_room;
std::uint64_t frames_since_start = 0, clock_frames = 0;
int clock_stops = 0;
bool quit_asked = false;
double measured_rate = frame_rate;
Room drawn_room;       // to make a room's pictures takes much more memory than to keep them
int drawn_frames = 0;  // in it

// Layers and instances share one order of depth: the farthest first, and of two at the same depth the layer,
// then the one created first.
void draw_room() {
    std::vector<Instance*> shown;
    with(kind_of<Instance>, [&](Instance& instance) {
        if (instance.visible &&
            (instance.sprite_index || instance.kind()->events() >> unsigned(Event::draw) & 1))
            shown.push_back(&instance);
    });
    const auto farther = [](const auto* a, const auto* b) { return a->depth > b->depth; };
    std::stable_sort(shown.begin(), shown.end(), farther);
    std::vector<Layer*> layers;
    for (Layer& layer : room::layers())
        if (layer.visible) layers.push_back(&layer);
    std::stable_sort(layers.begin(), layers.end(), farther);

    auto next = layers.begin();
    for (Instance* instance : shown) {
        // With layers at 100, 50 and 0 and an instance at 50, the layers at 100 and 50 are drawn
        // before it and the one at 0 after it.
        for (; next != layers.end() && (*next)->depth >= instance->depth; ++next) draw_layer(**next);
        if (instance->awake()) instance->draw();
    }
    for (; next != layers.end(); ++next) draw_layer(**next);
    for (Instance* instance : world().handlers[std::size_t(Event::draw_end)])
        if (instance->awake() && instance->visible) instance->draw_end();
}

void draw_onto(Surface& page, const View& shown) {
    page.begin();
    draw::clear(room::plan().color);
    draw::set_area(shown.x, shown.y, shown.width, shown.height, shown.angle);
    draw_room();
    page.end();
}

void draw_view(const View& shown) {
    const bool fills_window = shown.port_x == 0 && shown.port_y == 0 &&
                              shown.port_width == window::gui_width &&
                              shown.port_height == window::gui_height;
    if (fills_window) {
        draw::set_area(shown.x, shown.y, shown.width, shown.height, shown.angle);
        draw_room();
        return;
    }
    // One surface serves all views that don't fill the window; its picture is put on the window
    // before the next view resizes it.
    static Surface port(1, 1);
    port.resize(int(shown.port_width), int(shown.port_height));
    draw_onto(port, shown);
    draw::set_area(0, 0, window::gui_width, window::gui_height);
    port.draw(shown.port_x, shown.port_y);
}

}  // namespace

void start(Room first) {
    // With instances still there this is a restart, and they are sent off before the counters go
    // back to zero.
    if (!kind_of<Instance>->instances.empty()) leave_room(true);
    first_room = first;
    frames_since_start = clock_frames = 0;
    clock_stops = 0;
    quit_asked = false;
    audio::stop_all_and_forget();
    if (!room::exists(first)) {
        log_line(concat("there is no room ", first.name(), " to start in"));
        return quit();
    }
    enter_room(room::number(first),
               [] { with(kind_of<Instance>, [](Instance& instance) { instance.game_start(); }); });
}

void step() {
    World& now = world();
    ++now.frame;
    ++frames_since_start;
    if (clock_stops == 0) ++clock_frames;
    repeated_chance.next_frame();

    for (files::Result result; files::next_result(result);)
        now.run(Event::file_done, [&](Instance& self) { self.file_done(result.request, result.worked); });
    now.run(Event::begin_step, [](Instance& self) { self.begin_step(); });
    now.ring_alarms();
    now.run(Event::step, [](Instance& self) { self.step(); });
    now.move();
    const Box whole_room{0, 0, room::width(), room::height()};
    now.run(Event::outside_room, [&](Instance& self) {
        Box place = self.bbox();
        // Without a box of its own an instance counts as one pixel at its position. At x = -1 that
        // pixel spans -1 to 0 and lies outside; at x = -0.5 the cast gives 0 and it is still
        // inside.
        if (place.empty()) place = Box{0, 0, 1, 1}.moved(int(self.x), int(self.y));
        if (!overlap(place, whole_room)) self.outside_room();
    });
    run_collision_events();
    now.run(Event::end_step, [](Instance& self) { self.end_step(); });
    now.animate();
    move_layers();
    now.free_the_dead();
    if (change_room()) start(first_room);

    input::frame_done();
    audio::frame();
}

void draw() {
    // True for the first picture of a room. The same room entered again, with no other drawn in
    // between, does not count as new.
    const bool is_new = std::exchange(drawn_room, room::current()) != room::current();
    window::begin_frame();
    draw::clear(room::plan().color);
    for (int which = 0; which < view_count; ++which)
        if (view(which).visible) draw_view(view(which));
    window::begin_gui();
    // A copy, since sorting the world's own list would change the order in which its handlers run.
    std::vector<Instance*> panels = world().handlers[std::size_t(Event::draw_gui)];
    std::stable_sort(panels.begin(), panels.end(), [](auto* a, auto* b) { return a->depth > b->depth; });
    for (Instance* instance : panels)
        if (instance->awake() && instance->visible) instance->draw_gui();
    window::end_frame();
    // 0 for a room's first picture, so it reaches frame_rate after 60 more, when memory is given
    // back a second time.
    drawn_frames = is_new ? 0 : drawn_frames + 1;
    if (is_new) textures::forget_old();
    // What the room's pictures were made from, and a moment later that of its animations
    if (is_new || drawn_frames == frame_rate) give_back_freed_memory();
}

Picture picture_of_room() {
    constexpr double largest = 8192;  // that any graphics card draws on
    const double width = room::width(), height = room::height();
    // A room of 16384 by 4096 gives 2 and a page of 8192 by 2048; a small room gives 1 and is not
    // enlarged.
    const double shrink = std::max(1.0, std::max(width, height) / largest);
    const View view_before = std::exchange(view(), View{.visible = true, .width = width, .height = height});
    const std::vector<Layer> layers_before = room::layers();
    for (Layer& layer : room::layers()) {
        const int its_width = layer.sprite ? facts(layer.sprite).width : 0;
        const int its_height = layer.sprite ? facts(layer.sprite).height : 0;
        const bool fills_view = its_width >= window::gui_width && its_height >= window::gui_height;
        if (!layer.tiled_across && fills_view) layer.tiled_across = layer.tiled_down = true;
        // Also passes over layers without a sprite, whose height of 0 would otherwise be divided
        // by below.
        if (!layer.tiled_down || its_height <= window::gui_height) continue;
        // A tiled picture taller than the window is stretched to the room's height rather than
        // stacked: 1000 high in a room of 2500 gives 2.5, while in a lower room it keeps its size.
        layer.xscale = layer.yscale = std::max(1.0, height / its_height);
        layer.y = 0;
    }
    Surface page(int(width / shrink), int(height / shrink));
    window::begin_frame();
    draw_onto(page, view());
    Picture picture = page.pixels();
    window::end_frame();
    room::layers() = layers_before;
    view() = view_before;
    return picture;
}

void end() {
    // Comes first, so that saves started by the last events of the room are waited for as well.
    leave_room(true);
    files::finish_all();
}

void restart() { request_game_restart(); }
void quit() { quit_asked = true; }
bool quitting() { return quit_asked; }

std::uint64_t frames() { return frames_since_start; }
double milliseconds() { return double(clock_frames) * 1000 / frame_rate; }
void stop_clock() { ++clock_stops; }
// Stays at zero when nothing was stopped, so one start too many doesn't cancel a later stop.
void start_clock() { clock_stops = std::max(0, clock_stops - 1); }
double measured_frames_per_second() { return measured_rate; }
void measure_frames_per_second(double measured) { measured_rate = measured; }

}  // namespace game
