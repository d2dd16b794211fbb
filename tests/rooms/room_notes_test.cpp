/*
 * Builds small rooms from text, with notes above their maps, and checks what the game makes of the
 * notes: which secret portals open, whether a room ends the level, and how backgrounds change in
 * the escape. A test calls begin first, which brings in the secret manager; it is still found in
 * the rooms visited later, though they hold none themselves. Then draw adds a room, visit enters
 * it, and open_portals or the global state shows the outcome. Drawing a room again under the same
 * name gives it new notes.
 */
#include "game/common/global.h"
#include "game/player/reset.h"
#include "game/progression/secret_portals.h"
#include "game/progression/secrets.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr Room here("test_here"), there("test_there"), hub("test_hub");

struct RoomNotes : Play {
    // Each room with a portal of the groups 0 to 3, and a trigger of group 2 and one of 3
    void draw(Room room, const std::string& notes) {
        std::string things = "A obj_doorA\n";
        // The portals stand at 400, 600, 800 and 1000, all shut at first, so whatever is open
        // later was opened by a note.
        for (int group = 0; group < 4; ++group)
            things += "obj_secretportal " + std::to_string(400 + group * 200) +
                      ",100 active=0 trigger=" + std::to_string(group) + "\n";
        things += "obj_secrettrigger 900,32 trigger=2\nobj_secrettrigger 1000,32 trigger=3";
        room::add(
            read_room("room " + std::string(room.name()) + "\n" + notes + "\nmap\n" + hall(40, 9, things)));
    }
    void begin() { enter(hall(10, 9, "obj_secretmanager 0,0")); }
    void visit(Room room) {
        room::go_to(room);
        frames(2);
    }
    // Gives one digit for each open portal, so "12" means that groups 1 and 2 are open and the
    // others shut. The frame before lets changes made by the test take effect.
    std::string open_portals() {
        frames(1);
        std::string open;
        with<obj_secretportal>([&](const obj_secretportal& portal) {
            if (portal.active) open += std::to_string(int(portal.trigger));
        });
        return open;
    }
    void set_trigger(int group, bool active) {
        with<obj_secrettrigger>([&](obj_secrettrigger& trigger) {
            if (trigger.trigger == group) trigger.active = active;
        });
    }
};

TEST_F(RoomNotes, tell_how_the_secrets_of_a_level_open) {
    begin();
    draw(here, "secret 0 after 4\nsecret 1 open\nsecret 2 once\nsecret 3 while");
    visit(here);
    EXPECT_EQ(open_portals(), "1");
    // Just as many as "after 4" asks for, set by hand because the room has no trigger of group 0.
    first<obj_secretmanager>()->touchedtriggers = 4;
    set_trigger(2, true);
    set_trigger(3, true);
    EXPECT_EQ(open_portals(), "0123");
    // With both triggers off again, "once" keeps group 2 open while "while" shuts group 3.
    set_trigger(2, false);
    set_trigger(3, false);
    EXPECT_EQ(open_portals(), "012");
}

TEST_F(RoomNotes, of_the_first_room_count_until_the_run_ends) {
    begin();
    draw(here, "secret 1 open");
    draw(there, "secret 2 open\nsecret 3 open");
    visit(here);
    visit(there);
    EXPECT_EQ(open_portals(), "1");
    // One entry for the one note of the first room; the two notes of the second have added
    // nothing.
    EXPECT_EQ(first<obj_secretmanager>()->secrettriggers.size(), 1u);

    scr_playerreset();
    visit(there);
    EXPECT_EQ(open_portals(), "23");

    scr_playerreset();
    // Even a note that opens nothing counts as that of the first room, so the portals of the next
    // one stay shut.
    draw(hub, "secret none");
    visit(hub);
    visit(there);
    EXPECT_EQ(open_portals(), "");
}

TEST_F(RoomNotes, end_the_level_in_the_hub) {
    struct Case {
        const char *note, *level, *left;
    };
    // The last field is what leveltosave has to be after the visit: empty where the level has
    // ended, and unchanged where the hub spares it or has no such note.
    const Case cases[] = {
        {"ends_level", "entrance", ""},
        {"ends_level", "tower", ""},
        {"ends_level unless tower", "entrance", ""},
        {"ends_level unless tower", "tower", "tower"},
        {"banner HUB", "entrance", "entrance"},
    };
    begin();
    for (const Case& each : cases) {
        SCOPED_TRACE(each.note);
        global.leveltosave = each.level;
        draw(hub, each.note);
        visit(hub);
        EXPECT_EQ(global.leveltosave, each.left);
    }
}

TEST_F(RoomNotes, change_the_background_of_who_enters_in_the_escape) {
    begin();
    draw(hub,
         "background Backgrounds_1 sprite=bg_entrance_far\nbackground Backgrounds_2 sprite=bg_entrance_far\n"
         "background Backgrounds_2 sprite=bg_entrance_far\n"
         "in_escape Backgrounds_1 bg_entrance_near\nin_escape Backgrounds_2 hidden");
    for (bool panic : {false, true}) {
        global.panic = panic;
        visit(hub);
        EXPECT_EQ(room::layer("Backgrounds_1")->sprite,
                  Sprite(panic ? "bg_entrance_near" : "bg_entrance_far"));
        // Two layers share the name Backgrounds_2, and the escape has to hide both, not just the
        // first it finds.
        for (const Layer& layer : room::layers())
            EXPECT_EQ(layer.visible, !panic || layer.name != "Backgrounds_2") << layer.name;
    }
}

}  // namespace
