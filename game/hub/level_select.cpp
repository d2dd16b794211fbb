// All levels on one list, with what was achieved in them

#include <algorithm>
#include <array>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/sprites.h"
#include "game/front_end/menus.h"
#include "game/hub/gates.h"
#include "game/hub/sprites.h"
#include "game/player/obj_player.h"
#include "game/player/reset.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "game/progression/toppins.h"

using enum actor_state;

namespace {

// Until the alarm rings only confirming is ignored; the cursors already move.
constexpr int deaf_at_first = 30;  // frames
constexpr double animation_speed = 0.35;
constexpr double gate_scale = 0.85;
constexpr double middle = 480, gate_foot = 236, title_y = 284, score_y = 342, toppins_y = 380,
                 toppins_x = 355, toppin_apart = 47, secrets_y = 468;
constexpr std::array toppins{spr_toppinshroom, spr_toppincheese, spr_toppintomato, spr_toppinsausage,
                             spr_toppinpineapple};
// With more than nine worlds the colors start over: the world with index 9 gets the first again.
constexpr std::array world_colors{rgb(136, 48, 112), rgb(184, 88, 32), rgb(24, 112, 152),
                                  rgb(72, 88, 112),  rgb(112, 24, 32), rgb(56, 120, 56),
                                  rgb(96, 56, 136),  rgb(24, 80, 96),  rgb(88, 72, 56)};

// step reads the input and moves the two cursors, and draw_gui shows the level they point at.
// Confirming either starts the run and a fade, or shakes the gate if the level's entry room
// doesn't exist.
struct obj_levelselect : Instance {
    OBJECT(obj_levelselect, Instance)
    obj_levelselect() { depth = 2; }  // behind the banner
    void create() override {
        global.leveltorestart = {};
        alarm[0] = deaf_at_first;
    }
    void alarm_rings(int) override { active = true; }
    void step() override;
    void draw() override {}
    void draw_gui() override;

  private:
    const WorldFacts& world() const { return all_worlds()[std::size_t(selected_world)]; }
    // Neither index is checked here: browse keeps both in range, and each world must have at least
    // one level.
    const LevelFacts& level() const { return *world().levels[std::size_t(selected_level)]; }
    bool is_drawn() const { return room::exists(Room(level().entry_room)); }
    void browse();
    void enter() const;
    void draw_gate() const;

    int selected_world = 0, selected_level = 0;
    bool active = false;
    double refused = 0;  // frames that the gate still shakes its head
    double toppin_index = 0;
    MenuInput input;
    Backdrop backdrop;
};

void obj_levelselect::step() {
    backdrop.drift();
    toppin_index += animation_speed;
    if (refused > 0) --refused;
    // Behind the options only the backdrop, the toppings and the shaking go on; the input isn't
    // read and nobody is touched.
    if (instance_exists<obj_option>()) return;
    with<obj_player>([](obj_player& player) { player.movespeed = player.hsp = player.vsp = 0; });
    input.poll();
    // This has to return before the lines below: enter has put him into comingoutdoor, which
    // titlescreen would overwrite, and the choice must not change or be confirmed again during the
    // fade.
    if (instance_exists<obj_fadeout>())  // he comes out of the gate when there is light
        return with<obj_player>([](obj_player& player) { player.image_index = 0; });
    // Whoever comes from a level would fall and land unseen.
    with<obj_player>([](obj_player& player) { player.state = titlescreen; });
    browse();
    if (!active || !input.confirms()) return;
    if (is_drawn()) return enter();
    // Counts down by one a frame in step, so the gate shakes for 20 frames.
    refused = 20;
    scr_soundeffect(sfx_menuleave);
}

void obj_levelselect::browse() {
    // Going back to the first level keeps the index valid, as the new world may have fewer levels
    // than the old one. The line after it already measures the new world.
    if (move_cursor(selected_world, input.down(), int(all_worlds().size()) - 1)) selected_level = 0;
    move_cursor(selected_level, input.across(), int(world().levels.size()) - 1);
}

void obj_levelselect::enter() const {
    // Has to come first: the loop below reads global.leveltorestart, which create had emptied, as
    // the room to go to.
    begin_run(level().key, Room(level().entry_room));
    with<obj_player>([](obj_player& player) {
        player.state = comingoutdoor;
        player.hsp = player.vsp = player.movespeed = 0;
        player.image_index = 0;
        player.xscale = 1;  // he has looked at the menu until now
        player.journey.targetRoom = global.leveltorestart;
        player.journey.targetDoor = "A";
    });
    scr_soundeffect(sfx_menuconfirm);
    // While it exists, step neither browses nor confirms.
    instance_create<obj_fadeout>(x, y);
}

// The level's gate as it stands in the hub, dark if nobody has built what lies behind it
void obj_levelselect::draw_gate() const {
    const double shake = refused > 0 ? Wave(-6, 6, 0.1, 0) : 0;
    const bool open = is_drawn();
    // A level that can't be entered shows a black window in a grey frame.
    const Color view = open ? c_white : c_black, frame = open ? c_white : rgb(96, 96, 112);
    // The gate's origin lies 96 pixels above its foot, so the foot stays at 236 whatever the
    // scale: 236 - 96 * 0.85 puts the origin at 154.4.
    const double gate = gate_foot - 96 * gate_scale;
    const Sprite arch = gate_of(level().key);
    draw::sprite(arch, 1, middle + shake, gate, {gate_scale, gate_scale, 0, view});
    draw::sprite(arch, 0, middle + shake, gate, {gate_scale, gate_scale, 0, frame});
    const double nod = Wave(-3, 3, 1, 0);
    const auto arrow = [&](double at_x, double at_y, double angle) {
        draw::sprite(spr_uparrow, 0, at_x, at_y, {.angle = angle});
    };
    // An arrow appears only where there is something further that way; at either end of a list it
    // is missing. All four are the same upward arrow, turned, and nod outwards.
    if (selected_level > 0) arrow(middle - 170 - nod, gate, 90);
    if (selected_level + 1 < int(world().levels.size())) arrow(middle + 170 + nod, gate, -90);
    if (selected_world > 0) arrow(80, gate - 30 - nod, 0);
    if (selected_world + 1 < int(all_worlds().size())) arrow(80, gate + 30 + nod, 180);
}

void obj_levelselect::draw_gui() {
    const Color sky = world_colors[std::size_t(selected_world) % world_colors.size()];
    backdrop.draw(rgb(24, 16, 40), sky, spr_menupattern);
    draw_gate();
    const TextLook centered{.align = Align::center, .valign = Valign::middle};
    draw::text(global.bigfont, middle, title_y - 20, world().name, centered);
    draw::text(global.bigfont, middle, title_y + 20, concat(selected_level + 1, ". ", level().listed),
               centered);

    const Ini record = slot_ini();
    draw::text(global.bigfont, middle, score_y + 4, concat(record.real("Highscore", level().key, 0)),
               centered);
    // Only as many as the level has toppings, and never more than there are sprites.
    for (std::size_t i = 0; i < toppins.size() && int(i) < level().toppings; ++i) {
        // The same keys that the gates in the hub read: the level's key and a number from 1.
        const bool freed = record.real("Toppin", concat(level().key, i + 1), 0) != 0;
        // One that isn't freed stands still on frame 0 as a black shape.
        draw::sprite(toppins[i], freed ? toppin_index : 0, toppins_x + toppin_apart * double(i) + 30,
                     toppins_y + 18, {.color = freed ? c_white : c_black});
    }
    // Leaves the function, so anything to be drawn for every level must come before it.
    if (level().secrets == 0) return;
    draw::text(global.smallfont, middle, secrets_y,
               concat(record.text("Secret", level().key, "0"), " OUT OF 3 SECRETS"), centered);
}

// Entering the room clears what an earlier run left behind and parks the players off screen in
// titlescreen, so only the menu is seen.
const room::Code choose_level(rm_levelselect, [] {
    global.leveltosave.clear();
    global.leveltorestart = {};
    with<obj_player>([](obj_player& player) {
        player.journey.backtohubroom = {};
        // Outside the room's upper left corner, where they can't be seen.
        player.x = player.y = -100;
        player.state = titlescreen;
    });
});

}  // namespace
