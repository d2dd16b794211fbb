/*
 * Checks which lighting a room gets, how dark things are drawn by their distance from a lamp, and
 * how long two darkening effects last. The draw controller sets its flags when a room is entered,
 * while get_dark works out a colour on the spot from the lamps that exist. Timed effects run in
 * whole frames.
 */
#include "game/effects/effect_objects.h"
#include "game/presentation/draw_controller.h"
#include "runtime/room.h"
#include "tests/presentation/stage.h"

namespace {

using Lighting = Stage;

TEST_F(Lighting, is_chosen_by_the_rooms_name) {
    struct Case {
        const char* room;
        bool lamps, guarded, black;
    };
    enter_hall();
    // The pairs are close on purpose: a name that merely begins like kidsparty doesn't count, nor
    // do all chateau rooms. palace_10 shows that two flags can be set together.
    for (const Case& one : {Case{"kidsparty_floor3_2", false, true, false},
                            Case{"kidspartyunused_entrance1", false, false, false},
                            Case{"chateau_3", false, false, true}, Case{"chateau_5", false, false, false},
                            Case{"dungeon_5", true, false, false}, Case{"palace_10", true, true, false}}) {
        room::add(read_room(std::string("room ") + one.room + "\nsize 960x540\nthings\nobj_doorA 100,100\n"));
        room::go_to(Room(one.room));
        frames(1);
        const obj_drawcontroller& controller = *first<obj_drawcontroller>();
        EXPECT_EQ(controller.use_dark, one.lamps) << one.room;
        EXPECT_EQ(controller.kidsparty_lightning, one.guarded) << one.room;
        EXPECT_EQ(controller.dark_lightning, one.black) << one.room;
    }
}

TEST_F(Lighting, things_are_darker_the_farther_the_lamps) {
    enter_hall();
    Instance& thing = instance_create<obj_slapstar>(600, 300);
    EXPECT_EQ(get_dark(c_white, false, thing), c_white);
    EXPECT_EQ(get_dark(c_white, true, thing), c_black);  // no lamp at all
    instance_create<obj_lightsource>(610, 300);
    // Even ten pixels from the lamp white comes out as 153, which is 0.6 of 255. At 102 pixels it
    // lies between that and black, and at 310 it is black.
    EXPECT_EQ(get_dark(c_white, true, thing), rgb(153, 153, 153));
    thing.x = 600 - 32 - 60;
    const Color dim = get_dark(c_white, true, thing);
    EXPECT_LT(red_of(dim), 153);
    EXPECT_GT(red_of(dim), 0);
    thing.x = 300;
    EXPECT_EQ(get_dark(c_white, true, thing), c_black);
}

TEST_F(Lighting, a_finisher_dims_the_room_quickly_and_clears_it_slowly) {
    enter_hall();
    const auto darkness = [] { return first<obj_drawcontroller>()->finisher_alpha; };
    player().finisher = true;
    frames(3);
    EXPECT_DOUBLE_EQ(darkness(), 0.3);
    player().finisher = false;
    // Three frames of 0.1 made 0.3; 15 frames to clear it mean 0.02 a frame. The value has to
    // arrive at exactly 0 for the wait to end.
    EXPECT_EQ(frames_until([&] { return darkness() == 0; }), 15);
}

TEST_F(Lighting, the_flash_of_the_pillar_is_over_after_twenty_frames) {
    enter_hall();
    // A Ref turns empty when its instance is destroyed, which is what the wait looks for.
    const Ref<obj_hungrypillarflash> flash = instance_create<obj_hungrypillarflash>(0, 0);
    EXPECT_EQ(frames_until([&] { return !flash; }), 20);
}

}  // namespace
