#pragma once

#include <array>
#include <vector>

#include "game/common/characters.h"
#include "game/common/halted_world.h"
#include "game/front_end/screen.h"

// The menus and the pause

struct obj_option : Screen {
    OBJECT(obj_option, Screen)
    obj_option() { pattern = spr_optionpattern; }
    void create() override;
    void answer() override;
    void show() const override;

    int optionselected = 0;
    bool vibrates = true, locks = false;  // once it is confirmed
};

struct obj_audioconfig : Screen {
    OBJECT(obj_audioconfig, Screen)
    obj_audioconfig() { pattern = spr_audiopattern; }
    void create() override;
    void answer() override;
    void show() const override;

    static constexpr int back = -1;
    int selected = 0;              // or the master, music or sound effects
    std::array<int, 3> volumes{};  // in percent; heard once they are confirmed

  private:
    void set_audio_config() const;

    int key_buffer = 0;  // frames until a held key counts again
};

// Ten keys of each player. A new one counts at once, and is kept when the screen is left.
struct obj_keyconfig : Screen {
    OBJECT(obj_keyconfig, Screen)
    obj_keyconfig() { pattern = spr_keypattern; }
    void answer() override;
    void show() const override;

    static constexpr int back = -1, nothing = -1;
    int key_select = 0;
    int selecting = nothing;  // the row that waits for its key
    int player = 0;           // whose page it is

  private:
    void wait_for_key();

    int old_key = 0;
};

// Who brought the game to this machine
struct obj_vexaquik : Instance {
    OBJECT(obj_vexaquik, Instance)
    obj_vexaquik() { depth = -2000; }
    void create() override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

  private:
    int vexa = 0;  // frames
    double opacity = 0;
};

// Deletes all progress and all settings, if one is sure.
struct obj_erasegame : Screen {
    OBJECT(obj_erasegame, Screen)
    obj_erasegame() { pattern = spr_erasepattern; }
    void step() override;
    void answer() override;
    void show() const override;

    int optionselected = 0;  // 0 no, 1 yes

  private:
    Color bottom() const override { return screen_top; }
    bool obey(const MenuInput& hands);  // true, if they did anything
    bool erase_all() const;
    void leave(Sound noise);

    MenuInput partner;  // may have come in by the door
};

// Player 1 becomes somebody else, or changes clothes.
struct obj_palettechoice : Screen {
    OBJECT(obj_palettechoice, Screen)
    obj_palettechoice() { depth = -9999; }
    void create() override;
    void answer() override;
    void draw_gui() override;

    int selected_char = 0;     // row
    int selected_palette = 1;  // the first is 1
    bool delaying = false;     // chosen, and fading away

  private:
    void change_player();

    std::vector<Sprite> previews;  // of each row one, by chance
    double opacity = 0, preview_index = 0, drifted = 0;
};

// Halts the world while player 1 has a break.
struct obj_pause : Instance {
    OBJECT(obj_pause, Instance)
    obj_pause() {
        persistent = true;
        depth = -998;
    }
    void step() override;
    void end_step() override;
    void draw() override {}
    void draw_gui() override;

    void switch_over();  // in the dark

    bool pause = false;
    int selected = 0;

  private:
    void answer();
    void confirm();
    void restart_level();
    void exit_level();
    void go_on();
    void draw_run() const;

    Character character = Character::P;  // whose portrait it shows, in the colours of player 1
    Sprite spr_palette;
    double paletteselect = 1;

    int leaves_by = 0;  // the item that was chosen to restart or leave the level
    MenuInput input;
    Backdrop backdrop;
    double cursor_index = 0, portrait_index = 0;

    HaltedWorld world;
    Voice music = no_voice;
    double music_volume = 1;  // when the world was halted
};
