/*
 * Feeds presses, releases and moves to the input module, by direct calls and by SDL events, and
 * checks what a game step would read afterwards. The state outlasts a test, so the fixture clears
 * it on both sides. Time moves only with input::frame_done(), which ends the frame in which
 * something reads as pressed or released, so the place of that call matters in each sequence.
 */
#include "runtime/input.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

#include <functional>

#include "runtime/system_events.h"

namespace {

struct Input : testing::Test {
    Input() { input::forget_all(); }
    ~Input() override { input::forget_all(); }
};

// The event goes straight to input::take, past SDL's queue, so its effect can be checked on the
// next line.
void key_event(SDL_EventType type, SDL_Scancode place, int character = 0) {
    SDL_Event event{};
    event.type = type;
    event.key.state = type == SDL_KEYDOWN ? SDL_PRESSED : SDL_RELEASED;
    event.key.keysym.scancode = place;
    event.key.keysym.sym = character;
    input::take(event);
}

TEST_F(Input, a_tap_between_two_steps_is_seen_by_one_step_as_a_press_and_by_the_next_as_a_release) {
    // Four closures per device let one sequence run over calls of different shapes. A finger
    // counts as held while it is listed and not marked released.
    struct Case {
        const char* name;
        std::function<void()> press, release;
        std::function<bool()> held, pressed;
    };
    const Case cases[] = {
        {"key", [] { input::press_key('Z'); }, [] { input::release_key('Z'); },
         [] { return input::held('Z'); }, [] { return input::pressed('Z'); }},
        {"pad", [] { input::press_pad(2, input::pad_face1); },
         [] { input::release_pad(2, input::pad_face1); }, [] { return input::pad_held(2, input::pad_face1); },
         [] { return input::pad_pressed(2, input::pad_face1); }},
        {"mouse", [] { input::press_mouse(input::Mouse::right); },
         [] { input::release_mouse(input::Mouse::right); },
         [] { return input::mouse_held(input::Mouse::right); },
         [] { return input::mouse_pressed(input::Mouse::right); }},
        {"finger", [] { input::press_finger(3, 10, 10); }, [] { input::release_finger(3); },
         [] { return !input::fingers().empty() && !input::fingers()[0].released; },
         [] { return !input::fingers().empty() && input::fingers()[0].pressed; }},
    };
    input::connect_pad(2);
    for (const Case& device : cases) {
        SCOPED_TRACE(device.name);
        // Both calls land in one frame, so the release is put off: held still reads true and turns
        // false only after frame_done. Otherwise a step would miss a short tap.
        device.press();
        device.release();
        EXPECT_TRUE(device.pressed());
        EXPECT_TRUE(device.held());
        input::frame_done();
        EXPECT_FALSE(device.pressed());
        EXPECT_FALSE(device.held());

        device.press();
        input::frame_done();
        EXPECT_FALSE(device.pressed());
        EXPECT_TRUE(device.held());
        device.release();
        EXPECT_FALSE(device.held());
        device.press();  // let go and pressed again within one frame: a new press
        EXPECT_TRUE(device.pressed());
        device.release();
        // The first call carries out the release that was put off, the second ends the frame in
        // which it reads as released, so the next device starts at rest.
        input::frame_done();
        input::frame_done();
    }
    input::press_key('Z');
    input::release_key('Z');
    EXPECT_FALSE(input::released('Z'));
    EXPECT_EQ(input::last_pressed(), 'Z');
    input::frame_done();
    EXPECT_TRUE(input::released('Z'));
    EXPECT_EQ(input::last_pressed(), -1);
    input::frame_done();
    EXPECT_FALSE(input::released('Z'));
}

TEST_F(Input, physical_keys_have_the_codes_of_the_settings_files) {
    struct Case {
        SDL_Scancode place;
        int character, code;
    };
    // Letters follow the layout's character, but the Cyrillic 0x439 falls back to its place, Q. A
    // comma on the M place has its own code, 188, and digits go by place. SDL numbers keypad 0
    // after keypad 9 and leaves a gap between F12 and F13, so one fixed offset could not give 96
    // to 105 or 123 to 126.
    const Case cases[] = {
        {SDL_SCANCODE_Z, 'z', 'Z'},
        {SDL_SCANCODE_Y, 'z', 'Z'},    // a German keyboard
        {SDL_SCANCODE_Q, 0x439, 'Q'},  // a Russian one
        {SDL_SCANCODE_SEMICOLON, 'm', 'M'},
        {SDL_SCANCODE_M, ',', 188},  // a French one,
        {SDL_SCANCODE_1, '&', '1'},
        {SDL_SCANCODE_0, '0', '0'},  // with signs in the row of digits
        {SDL_SCANCODE_UP, SDLK_UP, 38},
        {SDL_SCANCODE_RSHIFT, SDLK_RSHIFT, 161},
        {SDL_SCANCODE_KP_0, SDLK_KP_0, 96},
        {SDL_SCANCODE_KP_9, SDLK_KP_9, 105},
        {SDL_SCANCODE_F12, SDLK_F12, 123},
        {SDL_SCANCODE_F15, SDLK_F15, 126},
        {SDL_SCANCODE_ESCAPE, SDLK_ESCAPE, 27},
    };
    for (const Case& key : cases) {
        SCOPED_TRACE(key.code);
        // The code found here must be remembered for the place: the release below brings character
        // 0, and the place alone would give 'Y' for the second row and leave 'Z' down.
        key_event(SDL_KEYDOWN, key.place, key.character);
        EXPECT_TRUE(input::pressed(key.code));
        key_event(SDL_KEYUP, key.place, 0);  // the layout was switched meanwhile
        input::frame_done();
        EXPECT_TRUE(input::released(key.code));
        input::frame_done();
    }
}

TEST_F(Input, a_key_stays_down_until_the_last_who_holds_it_lets_go) {
    key_event(SDL_KEYDOWN, SDL_SCANCODE_LSHIFT);
    EXPECT_EQ(input::last_pressed(), 16);  // and not 160: either Shift is meant when one is chosen for a move
    key_event(SDL_KEYDOWN, SDL_SCANCODE_RSHIFT);
    input::frame_done();
    key_event(SDL_KEYUP, SDL_SCANCODE_LSHIFT);
    EXPECT_TRUE(input::held(16));
    EXPECT_FALSE(input::held(160));
    input::release_key(16);  // the code held nothing
    EXPECT_TRUE(input::held(16));
    // The code joins the right Shift as a holder of 16. The key was already down, so this is no
    // new press, and the last release below need not wait for frame_done.
    input::press_key(16);
    EXPECT_FALSE(input::pressed(16));
    key_event(SDL_KEYUP, SDL_SCANCODE_RSHIFT);
    EXPECT_TRUE(input::held(16));
    input::release_key(16);
    EXPECT_FALSE(input::held(16));
}

TEST_F(Input, sticks_have_a_dead_zone_and_triggers_are_buttons_past_half) {
    input::connect_pad(1);
    input::set_dead_zone(1, 0.4);
    // Below 0.4 a push reads as 0, above it the value passes unscaled, so 0.45 stays 0.45, and
    // -1.5 is cut to -1.
    for (const auto& [push, reading] : {std::pair{0.39, 0.0}, {-0.39, 0.0}, {0.45, 0.45}, {-1.5, -1.0}}) {
        input::set_pad_axis(1, input::pad_left_x, push);
        EXPECT_EQ(input::pad_axis(1, input::pad_left_x), reading);
    }
    input::set_pad_axis(1, input::pad_trigger_right, 0.5);
    EXPECT_FALSE(input::pad_held(1, input::pad_trigger_right));
    input::set_pad_axis(1, input::pad_trigger_right, 0.6);
    EXPECT_TRUE(input::pad_pressed(1, input::pad_trigger_right));
    EXPECT_EQ(input::pad_trigger(1, input::pad_trigger_right), 0.6);

    // The trigger was pressed in this very frame, yet unplugging clears it at once, unlike an
    // ordinary release.
    input::disconnect_pad(1);
    EXPECT_FALSE(input::pad_held(1, input::pad_trigger_right));
    EXPECT_EQ(input::pad_axis(1, input::pad_left_x), 0);
}

TEST_F(Input, codes_that_do_not_exist_read_as_not_pressed) {
    input::connect_pad(0);
    for (const int code : {-4, -1, 256, 40000}) {
        input::press_key(code);
        input::press_pad(0, code);
        input::press_pad(code, input::pad_face1);
        input::set_pad_axis(0, code, 1);
        EXPECT_FALSE(input::held(code));
        EXPECT_FALSE(input::pad_held(0, code));
        EXPECT_FALSE(input::pad_held(code, input::pad_face1));
        EXPECT_EQ(input::pad_axis(0, code), 0);
    }
    EXPECT_EQ(input::last_pressed(), -1);
}

TEST_F(Input, an_area_of_the_screen_holds_its_key_while_anything_touches_it) {
    const int left = input::add_virtual_key(0, 0, 100, 100, 37);
    input::add_virtual_key(50, 0, 100, 100, 39);
    // The first area ends at x 100 and the second begins at 50, so 20 lies in the first alone, 70
    // in both and 120 past the first.
    input::press_finger(1, 20, 20);
    EXPECT_TRUE(input::pressed(37));
    input::frame_done();
    input::move_finger(1, 70, 20);  // where both areas lie
    EXPECT_TRUE(input::held(37) && input::held(39));
    input::move_finger(1, 120, 20);
    EXPECT_TRUE(input::released(37));
    input::move_mouse(10, 10);
    EXPECT_FALSE(input::held(37));
    input::press_mouse(input::Mouse::left);
    EXPECT_TRUE(input::pressed(37));
    input::frame_done();

    // Laid out anew below the pointer
    input::remove_virtual_key(left);
    // The mouse button is still down, so the new area goes on holding key 37 without a second
    // press, which would set off its action again.
    const int again = input::add_virtual_key(0, 0, 100, 100, 37);
    EXPECT_FALSE(input::pressed(37));
    input::frame_done();
    EXPECT_TRUE(input::held(37));
    EXPECT_FALSE(input::pressed(37));

    input::remove_virtual_key(again);
    input::frame_done();
    EXPECT_FALSE(input::held(37));
}

TEST_F(Input, the_first_finger_and_the_mouse_are_one) {
    input::press_finger(0, 30, 40);
    EXPECT_TRUE(input::mouse_pressed(input::Mouse::left));
    EXPECT_EQ(input::mouse_y(), 40);
    input::frame_done();
    input::release_finger(0);
    EXPECT_TRUE(input::mouse_released(input::Mouse::left));

    input::frame_done();
    input::press_mouse(input::Mouse::left);
    ASSERT_EQ(input::fingers().size(), 1u);
    EXPECT_EQ(input::fingers()[0].id, 0);
}

TEST_F(Input, a_pad_keeps_its_number_and_a_new_one_gets_the_lowest_free) {
    key_event(SDL_KEYDOWN, SDL_SCANCODE_A);  // any message wakes the pads
    const auto plug_in = [] { return SDL_JoystickAttachVirtual(SDL_JOYSTICK_TYPE_GAMECONTROLLER, 6, 15, 0); };
    // SDL_GameControllerUpdate turns the state of the virtual pads into events, so it has to run
    // before the queue is emptied.
    const auto take_all = [] {
        SDL_GameControllerUpdate();
        for (SDL_Event event; SDL_PollEvent(&event);) input::take(event);
    };
    const int first = plug_in();
    if (first < 0) GTEST_SKIP() << "no virtual pads: " << SDL_GetError();
    const int second = plug_in();
    take_all();
    ASSERT_TRUE(input::pad_connected(0) && input::pad_connected(1));

    SDL_Joystick* pad = SDL_JoystickOpen(second);
    SDL_JoystickSetVirtualButton(pad, 0, 1);
    SDL_JoystickSetVirtualAxis(pad, SDL_CONTROLLER_AXIS_LEFTX, -32768);
    take_all();
    EXPECT_TRUE(input::pad_pressed(1, input::pad_face1));
    EXPECT_EQ(input::pad_axis(1, input::pad_left_x), -1);
    EXPECT_FALSE(input::pad_held(0, input::pad_face1));

    // SDL's device indexes move down after this, but the second pad must keep number 1 here, and
    // number 0 becomes free for the next pad.
    SDL_JoystickDetachVirtual(first);
    take_all();
    EXPECT_FALSE(input::pad_connected(0));
    EXPECT_TRUE(input::pad_held(1, input::pad_face1));
    plug_in();
    take_all();
    EXPECT_TRUE(input::pad_connected(0));
    EXPECT_FALSE(input::pad_connected(2));

    SDL_JoystickClose(pad);
    // Each removal moves the remaining devices down to index 0. The loop stops if one can't be
    // detached, and take_all then lets the input module see them go.
    while (SDL_NumJoysticks() > 0 && SDL_JoystickDetachVirtual(0) == 0) {
    }
    take_all();
}

}  // namespace
