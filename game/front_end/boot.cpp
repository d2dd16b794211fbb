// From the first room to the title, where every game begins anew, and the notice before the levels

#include <algorithm>
#include <cmath>
#include <vector>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/front_end/screen.h"
#include "game/front_end/sprites.h"
#include "game/player/obj_player.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/draw.h"
#include "runtime/window.h"

namespace {

// A new game, also when somebody has played before: what is known of the last one comes from the save slot,
// or not at all.

void forget_last_game() {
    const Globals fresh{};
    global.coop = fresh.coop;
    global.currentsavefile = fresh.currentsavefile;
    global.afterimage_color1 = fresh.afterimage_color1;
    global.afterimage_color2 = fresh.afterimage_color2;
    global.smallnumber_color1 = fresh.smallnumber_color1;
    global.smallnumber_color2 = fresh.smallnumber_color2;
    global.snorvreduction = fresh.snorvreduction;
    global.snorvtotal = fresh.snorvtotal;
}

void begin_game() {
    forget_last_game();
    auto& player = player1();
    player.state = actor_state::normal;
    player.movespeed = 0;  // whoever holds a direction already sets off from a standstill
    gamesave_async_load();
}

const room::Code at_title(Realtitlescreen, begin_game);
const room::Code without_title(Loadiingroom, [] {
    if (first_level != Realtitlescreen) begin_game();
});

// Loading

constexpr int pause_before_loading = 70;
constexpr double percent_a_frame = 7;  // of the bar's picture

struct obj_textureloading : Instance {
    OBJECT(obj_textureloading, Instance)
    obj_textureloading() { drawn_as(*this, spr_pizzahealthbar_load); }

    void create() override {
        // What would hold up the title: its light moves with the cursor.
        textures::set_group("hudgroup", {spr_title, spr_titlesquare, spr_titlelight});
        for (const char* group : {"hudgroup", "playergroup", "smallgroup"})
            std::ranges::copy(textures::group(group), std::back_inserter(tex_list));
        tex_max = tex_list.size();
        alarm[0] = pause_before_loading;
    }

    void alarm_rings(int) override {
        if (tex_list.empty()) return room::go_to(Realtitlescreen);
        trace("Loading texture: ", tex_list.back().name());
        textures::prefetch(tex_list.back());
        tex_list.pop_back();
        alarm[0] = 1;
    }

    void draw() override {
        const double done = tex_max ? 100.0 * double(tex_max - tex_list.size()) / double(tex_max) : 0;
        draw::sprite(sprite_index, std::floor(done / percent_a_frame), x, y);
    }

    std::vector<Sprite> tex_list;  // still to load, from the end
    std::size_t tex_max = 0;
};

// The notice fades in, stays, and fades out.

constexpr double fade_speed = 0.015;  // of the cover's opacity, a frame
constexpr int frames_to_read = 240;

struct obj_quorbeldisclaimer : Instance {
    OBJECT(obj_quorbeldisclaimer, Instance)

    void room_start() override {  // there is no floor to stand on
        with<obj_player>([](obj_player& player) { player.state = actor_state::titlescreen; });
    }
    void step() override {
        input.poll();
        if (input.confirms() || input.leaves()) fadeout = changeroom = true;  // he has read it
        if (!fadeout) {
            fade = Approach(fade, 0, fade_speed);
            if (fade == 0) {
                fadeout = true;
                alarm[0] = frames_to_read;
            }
        } else if (changeroom) {
            fade = Approach(fade, 1, fade_speed);
            if (fade == 1) leave();
        }
    }
    void alarm_rings(int) override { changeroom = true; }
    void draw() override {}
    void draw_gui() override { draw::rectangle(0, 0, window::gui_width, window::gui_height, c_black, fade); }

    void leave() {
        if (instance_exists<obj_fadeout>()) return;
        with<obj_player>([](obj_player& player) {
            player.journey.targetRoom = rm_levelselect;
            player.journey.targetDoor = "A";
        });
        instance_create<obj_fadeout>(x, y);
    }

    double fade = 1;       // opacity of what covers the notice
    bool fadeout = false;  // it has been uncovered
    bool changeroom = false;
    MenuInput input;
};

}  // namespace
