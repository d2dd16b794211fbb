// What the screen shows of players and light, looked up in the drawn frame

#include <algorithm>
#include <cstdlib>

#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/contact_box.h"
#include "game/presentation/draw_controller.h"
#include "game/transformations/rider.h"
#include "runtime/game.h"
#include "runtime/window.h"
#include "tests/presentation/stage.h"

namespace {

// Opens a window through SDL before each test and closes it in the destructor, so whole frames can
// be drawn, read back and compared pixel by pixel. The constructor also enters the hall and lets
// one frame pass, so a test body finds the player and the view in place.
class Screen : public Stage {
  protected:
    Screen() {
        // The last argument 0 keeps a driver that the environment already names, so the tests can
        // also be run on another one without a change here.
        setenv("SDL_VIDEODRIVER", "offscreen", 0);
        // GoogleTest's fatal ASSERT macros return from the function and therefore don't compile in
        // a constructor, so this only records the failure.
        if (!window::open("test")) ADD_FAILURE() << "no window to draw on";
        enter_hall();
        frames(1);
    }
    ~Screen() override { window::close(); }

    // Draws without a call to frames(), so two shots can be compared for a change made between
    // them.
    Picture shot() {
        game::draw();
        return window::shot();
    }

    // Pixels around the player for which it holds
    template <class Condition>
    int count(const Picture& picture, Condition holds) {
        const int x = int(player().x - view().x), y = int(player().y - view().y);
        int found = 0;
        for (int down = -50; down < 50; ++down)
            for (int across = -50; across < 50; ++across)
                if (x + across >= 0 && y + down < picture.height)
                    found += holds(picture.at(x + across, y + down));
        return found;
    }
};

// The mask drops the top byte, so that just the three colour channels are compared.
bool is_white(std::uint32_t pixel) { return (pixel & 0xffffff) == c_white; }

TEST_F(Screen, a_player_flashes_without_vanishing) {
    const auto brightness = [&](const Picture& picture) {
        int sum = 0;
        // The condition is called for its side effect: it adds the green channel to the sum, and
        // the comma operator then makes it return true. The count itself is thrown away.
        count(picture, [&](std::uint32_t pixel) { return sum += green_of(pixel), true; });
        return sum;
    };
    const Picture usual = shot();
    player().flash = 1;
    const Picture flashing = shot();
    EXPECT_GT(brightness(flashing), brightness(usual) * 1.05);
    // A shape filled with plain white would pass the check above as well. Allowing fewer than 100
    // additional white pixels makes sure that the player can still be made out during the flash.
    EXPECT_LT(count(flashing, is_white), count(usual, is_white) + 100);
}

TEST_F(Screen, players_change_clothes_but_not_shape) {
    const Picture usual = shot();
    player().paletteselect = 3;
    const Picture dressed = shot();
    int changed = 0;
    for (std::size_t i = 0; i < usual.pixels.size(); ++i) changed += usual.pixels[i] != dressed.pixels[i];
    EXPECT_GT(changed, 300);
    const auto is_painted = [](std::uint32_t pixel) { return (pixel & 0xffffff) != c_black; };
    // Whatever isn't black counts as painted, so the colours may differ as they like while the
    // painted area stays the same within 20 pixels.
    EXPECT_NEAR(count(usual, is_painted), count(dressed, is_painted), 20);
}

TEST_F(Screen, a_rider_keeps_his_own_clothes_also_as_the_pillar_breaks) {
    put_on_rat(player(), true);
    player().state = actor_state::ratmount;
    frames(2);
    instance_create<obj_hungrypillarflash>(0, 0);
    const Picture usual = shot();
    player().paletteselect = 3;
    // The flash object is there in both shots and the palette number is the one thing set between
    // them, so equal frames mean that the number has no effect on a rider.
    EXPECT_EQ(shot().pixels, usual.pixels);
}

TEST_F(Screen, enemies_are_as_large_as_they_are_scaled) {
    // Gives the row of the topmost pixel that the enemy changes. Pixels are stored row by row, so
    // the index of the first difference divided by the width is its row: with a width of 960,
    // index 96500 lies in row 100.
    const auto highest_change = [&](double scale) {
        const Picture without = shot();
        Instance& enemy = instance_create(player().x, player().y, find_kind("obj_snowman"));
        enemy.image_xscale = enemy.image_yscale = scale;
        const Picture with = shot();
        // Otherwise the next call would still have this enemy in its picture without one.
        instance_destroy_quietly(enemy);
        const auto first =
            std::mismatch(with.pixels.begin(), with.pixels.end(), without.pixels.begin()).first;
        return int(first - with.pixels.begin()) / with.width;
    };
    // Rows count from the top down, so the taller enemy has the smaller number.
    EXPECT_LT(highest_change(2), highest_change(1) - 20);
}

TEST_F(Screen, who_is_swung_round_passes_before_the_player_and_behind_him) {
    auto& enemy =
        static_cast<obj_baddie&>(instance_create(player().x, player().y, find_kind("obj_cheeseslime")));
    player().movespeed = 12;
    grab_enemy(player(), enemy);
    // Counts the pixels that change when the player is hidden, which are those where nothing
    // covers him. The frame before the shots lets the enemy take its place for the chosen image.
    const auto seen_of_player = [&](double frame) {
        player().image_index = frame;
        frames(1);
        EXPECT_EQ(enemy.x, player().x);
        const Picture with = shot();
        player().visible = false;
        const Picture without = shot();
        player().visible = true;
        int seen = 0;
        for (std::size_t i = 0; i < with.pixels.size(); ++i) seen += with.pixels[i] != without.pixels[i];
        return seen;
    };
    // At image 1 the enemy covers him and at image 5 he covers the enemy, so at least a fifth
    // fewer of his pixels must show in the first case.
    EXPECT_LT(seen_of_player(1), seen_of_player(5) * 0.8);
}

TEST_F(Screen, a_black_room_is_clear_around_the_players_also_after_the_display_was_lost) {
    const int left = int(player().x), floor = room::height() - 16;
    const auto brightness = [&](const Picture& picture, int at_x) {
        const std::uint32_t pixel = picture.at(at_x - int(view().x), floor - int(view().y));
        return red_of(pixel) + green_of(pixel) + blue_of(pixel);
    };
    const Picture bright = shot();
    first<obj_drawcontroller>()->dark_lightning = true;
    // The first round draws in the fixture's window and the second in one opened anew, for which
    // whatever the light keeps with a window has to be made again. The last window opened is left
    // for the destructor.
    for (int lost = 0; lost < 2; ++lost) {
        // These pictures are thrown away, to let the light settle before the one that is measured.
        for (int settles = 0; settles < 10; ++settles) shot();
        const Picture dark = shot();
        EXPECT_EQ(brightness(dark, left), brightness(bright, left));
        EXPECT_LT(brightness(dark, left + 400), brightness(bright, left + 400) / 3);
        window::close();
        window::open("test");
    }
}

TEST_F(Screen, a_lamp_lights_what_no_guard_sees) {
    first<obj_drawcontroller>()->kidsparty_lightning = true;
    const auto brightness = [&] {
        const Picture picture = shot();
        const std::uint32_t floor =
            picture.at(int(player().x - view().x), room::height() - 16 - int(view().y));
        return red_of(floor) + green_of(floor) + blue_of(floor);
    };
    const int dim = brightness();
    Instance& lamp = instance_create<obj_chateaulight>(player().x, room::height() - 16);
    EXPECT_GT(brightness(), dim * 1.5);
    lamp.x = player().x + 400;
    // The value must be exactly the old one, so a lamp's light has to end somewhere before 400
    // pixels.
    EXPECT_EQ(brightness(), dim);
}

TEST_F(Screen, what_a_guard_sees_is_seen_beside_a_lamp_too) {
    first<obj_drawcontroller>()->kidsparty_lightning = true;
    const double x = player().x + 700, floor = room::height() - 16;
    instance_create<obj_chateaulight>(x, floor);
    Instance& guard = instance_create(x - 150, player().y, find_kind("obj_patroller"));
    ASSERT_GE(frames_until([] { return instance_exists(find_kind("obj_patrolcone")); }), 0);
    // The guard stands 150 pixels left of the lamp and has to face right for the measured spot to
    // lie before him.
    guard.image_xscale = 1;
    frames(1);
    const auto brightness = [&] {
        const std::uint32_t pixel = shot().at(int(x - view().x), int(floor - view().y));
        return red_of(pixel) + green_of(pixel) + blue_of(pixel);
    };
    const int watched = brightness();
    instance_destroy_quietly(guard);
    frames(1);
    EXPECT_GT(watched, brightness() * 1.2);
}

TEST_F(Screen, the_nearest_of_many_lamps_light_the_walls) {
    room::add(read_room("room dungeon_5\nmap\n" + hall(90, 18, "A obj_doorA\nobj_drawcontroller 0,0")));
    room::go_to(Room("dungeon_5"));
    frames(2);
    const auto brightness = [&] {
        const Picture picture = shot();
        const std::uint32_t floor =
            picture.at(int(player().x - view().x), room::height() - 10 - int(view().y));
        return red_of(floor) + green_of(floor) + blue_of(floor);
    };
    // The eight far lights exist before the near one, so a choice by order of creation would
    // prefer them. The ninth must still brighten the floor by 30 percent.
    for (int far = 0; far < 8; ++far) instance_create<obj_lightsource>(4000, 300).distance = 4500;
    const int dim = brightness();
    instance_create<obj_lightsource>(player().x, room::height() - 10);
    EXPECT_GT(brightness(), dim * 1.3);
}

}  // namespace
