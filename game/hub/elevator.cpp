// From floor to floor of the hub without walking

#include "game/hub/elevator.h"

#include <algorithm>
#include <vector>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/front_end/screen.h"
#include "game/hub/sprites.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/player/used_with_up.h"
#include "game/progression/fade.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

constexpr double edge = 8;  // pixels around the names

// From the lowest up
const std::vector<const WorldFacts*>& floors() {
    // Built once, on the first call: worlds below come first, then the others, each group in the
    // order of all_worlds(). The list keeps pointers, so those entries have to outlive it.
    static const std::vector<const WorldFacts*> all = [] {
        std::vector<const WorldFacts*> found;
        for (const bool below : {true, false})
            for (const WorldFacts& world : all_worlds())
                if (world.below == below) found.push_back(&world);
        return found;
    }();
    return all;
}

// A menu that one player opens by pressing up and steers with his own keys. Until it closes he is
// held in the actor state; leaving that state by other means closes it too.
struct obj_hubelevator : Instance {
    OBJECT(obj_hubelevator, Instance)
    obj_hubelevator() { drawn_as(*this, spr_hubelevator, 103); }

    void open(obj_player& player) {
        if (state != normal || global.panic || !player.grounded || !player.key_up2 || player.state == actor)
            return;
        state = titlescreen;
        playerid = player;
        player.state = actor;
        // Spends the press, so that nothing later in the frame finds it still set.
        player.key_up2 = 0;
        player.hsp = player.movespeed = 0;
        player.sprite_index = player.spr_idle;
        player.image_speed = 0.35;
        const auto here = std::ranges::find(floors(), room::current().name(), &WorldFacts::floor_room);
        // A room that is no world's floor room starts the cursor at 0, the lowest floor.
        selected = here == floors().end() ? 0 : int(here - floors().begin());
        read_keys();  // this press has opened it
    }
    void step() override {
        if (state == normal) return;
        read_keys();
        // go() leaves the menu open, so this keeps a second choice from being made during the
        // fade, and the released player from closing it.
        if (instance_exists<obj_fadeout>()) return;
        if (playerid->state != actor) return close();  // he has left the game
        // The list runs upwards, so pressing down has to lower the index; the last argument is the
        // highest valid one.
        move_cursor(selected, -input.down(), int(floors().size()) - 1);
        if (input.leaves()) return close();
        if (input.confirms()) go();
    }
    void draw_gui() override;
    bool is_open() const { return state != normal; }

  private:
    void read_keys() { input.poll(is_a<obj_player2>(*playerid)); }
    Room chosen() const { return Room(floors()[std::size_t(selected)]->floor_room); }
    void let_go() {
        with_players([](obj_player& player) {
            let_steer(player);
            player.movespeed = 0;
        });
    }
    void close() {
        state = normal;
        if (playerid->state == actor) let_steer(*playerid);  // his partner may be on the run
    }
    void go() {
        if (chosen() == room::current()) return close();
        // Everybody gets the same target, not just the one who chose.
        with<obj_player>([&](obj_player& player) {
            player.journey.targetRoom = chosen();
            player.journey.targetDoor = "A";
        });
        let_go();
        instance_create<obj_fadeout>(x, y);
    }

    actor_state state = normal;  // titlescreen while its menu is open
    int selected = 0;
    Ref<obj_player> playerid;
    MenuInput input;
};

void obj_hubelevator::draw_gui() {
    if (state == normal) return;
    double width = 0;
    const double line = global.smallfont.line_height() + 4;
    for (const WorldFacts* floor : floors())
        width = std::max(width, double(global.smallfont.width(floor->name)));
    const double height = line * double(floors().size());
    // Centred on a 960 by 540 screen: names 200 wide give a left edge of 480 - 100 - 8 = 372 and a
    // right edge of 588.
    const double left = 480 - width / 2 - edge, top = 270 - height / 2 - edge;
    draw::gradient(left, top, 960 - left, 540 - top, c_black, rgb(128, 0, 128));
    for (std::size_t i = 0; i < floors().size(); ++i) {
        // Counts up from the bottom edge, so floor 0 is drawn lowest. With three floors and lines
        // of 20, top is 232 and the rows start at 280, 260 and 240.
        const double y = 540 - top - edge - line * double(i + 1);
        const Color color = int(i) == selected ? c_white : rgb(160, 160, 160);
        draw::text(global.smallfont, 480, y, floors()[i]->name, {.align = Align::center, .color = color});
    }
}

const UsedWithUp elevator(kind_of<obj_hubelevator>, [](const obj_player&) { return !global.panic; });
// Touching alone does nothing; open() itself checks for the press and the player's state.
const OnTouch<obj_hubelevator, obj_player> opened([](obj_hubelevator& self, obj_player& player) {
    self.open(player);
});

}  // namespace

bool has_elevator() { return instance_exists<obj_hubelevator>(); }
// Stays true during the fade after a choice as well, since go() doesn't reset the state.
bool choosing_floor() {
    bool open = false;
    with<obj_hubelevator>([&](const obj_hubelevator& elevator) { open |= elevator.is_open(); });
    return open;
}
