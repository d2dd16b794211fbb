/*
 * Checks how background layers move with the camera and by themselves, and how layers and terrain
 * are shown or hidden. The fixture adds a room with layers given as text and enters it; a helper
 * then sets the view, steps the parallax object and measures the layer against the view. That step
 * also moves drifting layers, so the number and order of measurements count. The view is 960 wide,
 * which most of the expected numbers rest on.
 */
#include "game/presentation/backgrounds.h"

#include "game/common/terrain.h"
#include "game/level_objects/blocks.h"
#include "tests/presentation/stage.h"

namespace {

class Backgrounds : public Stage {
  protected:
    // A room 1920 pixels wide with a picture of 1400 × 540
    void enter_room(const std::string& layers, const std::string& size = "1920x540") {
        set_sprite_facts({.name = "test_background", .width = 1400, .height = 540, .mask = {}});
        enter(hall(10, 10));
        room::add(read_room("room background_room\nsize " + size + "\n" + layers +
                            "things\nobj_doorA 1700,300\nobj_parrallax 0,0\nobj_solid 0,500\n"));
        // The frame after it is needed too: the tests look at the room once that frame has run.
        room::go_to(Room("background_room"));
        frames(1);
    }
    // Where a layer lies in the view, when the camera is there
    double across(const char* layer, double camera_x) {
        view().x = camera_x;
        // Stepping this one object instead of a whole frame keeps the view where it was just put.
        first<obj_parrallax>()->step();
        return room::layer(layer)->x - camera_x;
    }
};

TEST_F(Backgrounds, a_still_picture_slides_by_once_and_others_lag_behind) {
    enter_room(
        "background Backgrounds_still1 sprite=test_background x=7\n"
        "background Backgrounds_1 sprite=test_background\n"
        "pictures Assets_BG\ntest_background 1240,100\nend\n");
    EXPECT_DOUBLE_EQ(across("Backgrounds_still1", 0), 7);
    // 960 is the far end of the camera's way, 1920 - 960. The picture is 1400 - 960 = 440 wider
    // than the view and slides by 0.3 of that, 132, so the layer goes from 7 to -125.
    EXPECT_DOUBLE_EQ(across("Backgrounds_still1", 960), 7 - 0.3 * 440);
    // The layer follows a quarter of the camera's way: at 100 it has moved to 25, which is -75 in
    // the view.
    EXPECT_DOUBLE_EQ(across("Backgrounds_1", 100), -75);
    // Single pictures are where the room file has them, once they stand at a quarter of the view.
    const double camera = 1240 - 240;
    EXPECT_DOUBLE_EQ(across("Assets_BG", camera) + camera + room::layer("Assets_BG")->pictures[0].x, 1240);
}

TEST_F(Backgrounds, a_still_picture_trembles_no_more_than_the_view) {
    // The camera has a way of 4 pixels here. Were the slide of 132 spread over them, a tremble of
    // one pixel would shift the picture by 33; instead it must keep its place in the room.
    enter_room("background Backgrounds_still1 sprite=test_background\n", "964x540");
    const double at_rest = across("Backgrounds_still1", 4);
    for (const double trembles : {-3, 3})
        EXPECT_DOUBLE_EQ(across("Backgrounds_still1", 4 + trembles), at_rest - trembles);
}

TEST_F(Backgrounds, stand_in_place_in_a_rooms_first_picture) {
    enter_room("background Backgrounds_sky2 sprite=test_background\n");
    // Makes sure that the next check isn't just zero against zero.
    EXPECT_GT(view().x, 0);
    EXPECT_EQ(room::layer("Backgrounds_sky2")->x, view().x);
}

TEST_F(Backgrounds, layers_drift_by_themselves_and_begin_anew_with_the_room) {
    enter_room(
        "background Backgrounds_scroll sprite=test_background hspeed=2\n"
        "background Backgrounds_stillscroll sprite=test_background hspeed=1\n"
        "background Backgrounds_scroll2 sprite=test_background hspeed=-1\n");
    const double start = across("Backgrounds_scroll", 0), other = across("Backgrounds_scroll2", 0);
    // Two steps have passed since start was taken, one of them in measuring the other layer. Each
    // moves this layer by 2 + 1 = 3.
    EXPECT_EQ(across("Backgrounds_scroll", 0), start + 6);  // the first two move each other
    EXPECT_EQ(across("Backgrounds_scroll2", 0), other - 2);
    // The restart and its frame repeat what entering the room did, so the first measurement must
    // give the first value again.
    room::restart();
    frames(1);
    EXPECT_EQ(across("Backgrounds_scroll", 0), start);
}

TEST_F(Backgrounds, terrain_is_shown_to_who_asks) {
    enter_room("");
    const obj_solid& solid = *first<obj_solid>();
    EXPECT_FALSE(solid.visible);
    auto& snow = instance_create<obj_secretbigblock>(320, 320);
    // Turning the switch off must hide the plain solid again but leave alone what was visible
    // before.
    snow.visible = true;  // as a room draws it
    global.togglecollision = true;
    frames(1);
    EXPECT_TRUE(solid.visible);
    global.togglecollision = false;
    frames(1);
    EXPECT_FALSE(solid.visible);
    EXPECT_TRUE(snow.visible);
}

TEST_F(Backgrounds, a_replaced_one_is_hidden_and_its_chunks_play) {
    enter_room("background Backgrounds_1 depth=300 sprite=test_background\n");
    set_sprite_facts({.name = "test_chunk", .frames = 4, .mask = {}});
    auto& replacement = instance_create<obj_backgroundreplace>(0, 0);
    // The name has to be set before room_start, which finds the layer by it, hides it and takes
    // over its depth.
    replacement.background_name = "Backgrounds_1";
    replacement.chunks = {scr_add_background_chunk(Sprite("test_chunk"), 0, 0, 0.35)};
    replacement.room_start();
    EXPECT_FALSE(room::layer("Backgrounds_1")->visible);
    EXPECT_EQ(replacement.depth, 300);
    for (int i = 0; i < 9; ++i) replacement.end_step();
    // Nine steps of 0.35 make 3.15. Past 3, the number of the last of four frames, the count
    // begins again and keeps its fraction.
    EXPECT_NEAR(replacement.chunks[0].frame, 0.15, 1e-9);
}

}  // namespace
