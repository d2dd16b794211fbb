/*
 * Runs the level editor in a room of the game. Each step first moves and zooms the view, then lets
 * the buttons see the mouse, and only a click that meets no button reaches the room, where it
 * selects a placed thing or places the chosen one. Placing goes through commands in a single list,
 * whose last undone entries are those taken back, so Ctrl+Z and Ctrl+Y just move that border.
 * Players are hidden and held while the editor's room lasts, and player 1 gets his state back at
 * its end.
 */
#include "game/devtools/editor.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/devtools/editor_buttons.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/room.h"
#include "runtime/window.h"

namespace {

SPRITE(spr_slimemove);
SPRITE(spr_forknight_walk);

constexpr double tile = 32;
constexpr double camera_speed = 10, drag_speed = 0.6;  // pixels a frame; a share of the mouse's way
constexpr double zoom_step = 0.5, least_zoom = 0.5, most_zoom = 8;

// Rounds down on both sides of zero: 70 becomes 64, and -5 becomes -32.
double snap_tile(double value) { return std::floor(value / tile) * tile; }

// From pixels of the GUI layer to those of the room. With a GUI 960 wide and a view 1920 wide that
// starts at 100, a mouse at 480 points to 100 + 480 * 2 = 1060.
Point mouse_in_room() {
    const View& shown = view();
    return {shown.x + input::mouse_x() * shown.width / window::gui_width,
            shown.y + input::mouse_y() * shown.height / window::gui_height};
}

// The camera

void scr_editor_camera_update(obj_editor& editor) {
    View& shown = view();
    if (input::mouse_held(input::Mouse::middle)) {
        // The view goes against the mouse, so the room seems to be pulled along with it.
        shown.x += (editor.mouse_xprevious - input::mouse_x()) * editor.zoom * drag_speed;
        shown.y += (editor.mouse_yprevious - input::mouse_y()) * editor.zoom * drag_speed;
    }
    editor.mouse_xprevious = input::mouse_x();
    editor.mouse_yprevious = input::mouse_y();
    // Each key counts as 0 or 1, so opposite keys cancel out. The factor zoom keeps the speed on
    // the screen the same at every zoom.
    shown.x += (input::held('D') - input::held('A')) * camera_speed * editor.zoom;
    shown.y += (input::held('S') - input::held('W')) * camera_speed * editor.zoom;

    // The old zoom is needed below. From 1 to 1.5 the view grows by half a GUI width and moves
    // left by a quarter; at the limits the difference is 0 and nothing shifts.
    const double before = std::exchange(
        editor.zoom, std::clamp(editor.zoom - sign(input::mouse_wheel()) * zoom_step, least_zoom, most_zoom));
    shown.width = window::gui_width * editor.zoom;
    shown.height = window::gui_height * editor.zoom;
    shown.x -= window::gui_width * (editor.zoom - before) / 2;  // its middle stays
    shown.y -= window::gui_height * (editor.zoom - before) / 2;
    window::set_surface_size(int(shown.width), int(shown.height));
}

// Placing, and taking it back

struct PlaceCommand : Command {
    // Needs a chosen object. The entry is kept as a reference, so the editor's lists mustn't
    // change while commands exist.
    PlaceCommand(obj_editor& by, Point at) : editor(by), place(at), object(*by.object) {}

    void Do() override {
        // The first time it creates the thing; when done again it wakes the same one, so instance
        // stays valid for the commands' whole life.
        if (instance.names_nobody()) {
            auto& made = instance_create<obj_fakeobject>(snap_tile(place.x), snap_tile(place.y));
            made.sprite_index = object.sprite_index;
            made.object = object.object_index;
            instance = editor.selected = made;
        } else {
            instance_activate(*instance.get_even_asleep());
        }
    }
    // Put to sleep and not destroyed, because Do may want it back.
    void Undo() override { instance_deactivate(*instance); }
    // Called on a command that was taken back, whose thing is asleep: an ordinary look at the Ref
    // isn't enough.
    void OnDelete() override { instance_destroy(*instance.get_even_asleep()); }

    obj_editor& editor;
    const Point place;
    const editor_object_entry& object;
    Ref<obj_fakeobject> instance;
};

// A new command ends what could be redone. With five commands and two undone, the last two are
// deleted and the new one becomes the fourth.
void scr_do_command(obj_editor& editor, std::unique_ptr<Command> command) {
    for (; editor.undone > 0; --editor.undone) {
        editor.commandlist.back()->OnDelete();
        editor.commandlist.pop_back();
    }
    command->Do();
    editor.commandlist.push_back(std::move(command));
}

void scr_undo_command(obj_editor& editor) {
    // Counted from the end: with three commands and one undone, index 1 is the second command, and
    // undone becomes 2.
    if (editor.undone < editor.commandlist.size()) editor.commandlist.rbegin()[editor.undone++]->Undo();
}

void scr_redo_command(obj_editor& editor) {
    // The mirror of undo: it lowers undone first, so it meets the command that was taken back
    // last.
    if (editor.undone > 0) editor.commandlist.rbegin()[--editor.undone]->Do();
}

// Of several under the mouse the one whose origin is nearest
obj_fakeobject* scr_editor_get_object_mouse(Point mouse) {
    std::vector<Instance*> found;
    const int x = int(std::floor(mouse.x)), y = int(std::floor(mouse.y));
    // A box of one pixel. The kind asked for here is what allows the static_cast below.
    instances_in({x, y, x + 1, y + 1}, kind_of<obj_fakeobject>, found);
    const auto distance = [&](const Instance* one) {
        return point_distance(mouse.x, mouse.y, one->x, one->y);
    };
    const auto nearest = std::ranges::min_element(found, {}, distance);
    return nearest == found.end() ? nullptr : static_cast<obj_fakeobject*>(*nearest);
}

void scr_editor_state_objects(obj_editor& editor) {
    const Point mouse = mouse_in_room();
    editor.selected = scr_editor_get_object_mouse(mouse);
    // A click on something that is already there selects it, and nothing is placed on top.
    if (editor.object && !editor.selected)
        scr_do_command(editor, std::make_unique<PlaceCommand>(editor, mouse));
}

// However much of the room is seen, its lines are.
void draw_outline(double left, double top, double right, double bottom, double zoom) {
    const auto edge = [&](double x1, double y1, double x2, double y2) {
        draw::line(x1, y1, x2, y2, c_white, std::max(1.0, zoom));
    };
    edge(left, top, right, top);
    edge(left, bottom, right, bottom);
    edge(left, top, left, bottom);
    edge(right, top, right, bottom);
}

}  // namespace

obj_editor::obj_editor() {
    depth = -100;
    object_list[scenery] = {{"SOLID", spr_solid, kind_of<obj_solid>, 16, 16},
                            {"PLATFORM", spr_platform, kind_of<obj_platform>, 16, 16},
                            {"SLOPE", spr_slope, kind_of<obj_slope>, 16, 16}};
    object_list[enemies] = {{"CHEESESLIME", spr_slimemove, find_kind("obj_cheeseslime"), 32, 32},
                            {"FORKNIGHT", spr_forknight_walk, find_kind("obj_forknight"), 32, 32}};
}

void obj_editor::create() {
    // Starts from where the mouse is, so that a drag in the first step doesn't make the view jump.
    mouse_xprevious = input::mouse_x();
    mouse_yprevious = input::mouse_y();
    scr_editor_init_buttons();
}

void obj_editor::room_start() {
    view().x = view().y = 0;
    global.coop = false;
    with<obj_player>([](obj_player& player) {
        player.state = actor_state::titlescreen;
        hide(player);
    });
}

void obj_editor::step() {
    scr_editor_camera_update(*this);
    // Asked in every step and not just on a click, since it also keeps the hover marks up to date.
    const bool on_button = scr_editor_update_buttons();
    if (input::mouse_pressed(input::Mouse::left) && !on_button) scr_editor_state_objects(*this);
    if (!input::held(input::ctrl_key)) return;
    if (input::pressed('Z')) scr_undo_command(*this);
    if (input::pressed('Y')) scr_redo_command(*this);
}

void obj_editor::draw() {
    draw_outline(0, 0, room::width() - 1, room::height() - 1, zoom);
    if (selected) {
        // The right and bottom of a box lie just outside it, hence the 1 taken off.
        const Box box = selected->bbox();
        draw_outline(box.left, box.top, box.right - 1, box.bottom - 1, zoom);
    }
    if (!object) return;
    const Point mouse = mouse_in_room();
    // Snapped as in PlaceCommand, so the preview shows where a click would put it.
    draw::sprite(object->sprite_index, 0, snap_tile(mouse.x), snap_tile(mouse.y), {.alpha = 0.5});
}

void obj_editor::room_end() {
    // The camera sets the surface to the size of its view in every step; play goes on at the size
    // of the GUI.
    window::set_surface_size(window::gui_width, window::gui_height);
    auto& player = player1();
    player.state = actor_state::normal;
    player.visible = true;
}
