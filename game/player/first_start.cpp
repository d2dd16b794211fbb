/*
 * Reads the saved settings into global, applies them to the window and the sound, and builds the
 * sprite fonts. All of it hangs on one flag in global, so later calls return at once. The settings
 * have to be read before they are applied, since applying takes its values from global alone.
 */
#include "game/player/first_start.h"

#include <algorithm>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/player/player_sprites.h"
#include "runtime/files.h"
#include "runtime/window.h"

namespace {

constexpr const char* letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.1234567890:?";
// Not interchangeable with letters: digits and punctuation come in another order, and only this
// one has a comma.
constexpr const char* small_letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.:?1234567890,";

void read_options() {
    const Ini settings = files::read_ini("saveData.ini");
    // A missing entry counts as 1: without saved settings the game starts in full screen, at 960
    // by 540 and at full volume.
    const auto option = [&](const char* name) { return settings.real("Option", name, 1); };
    // A volume outside the range is pulled in: 1.7 becomes 1.
    const auto volume = [&](const char* name) { return std::clamp(option(name), 0.0, 1.0); };
    global.option_fullscreen = option("fullscreen");
    global.option_resolution = option("resolution");
    global.option_master_volume = volume("master_volume");
    global.option_music_volume = volume("music_volume");
    global.option_sfx_volume = volume("sfx_volume");
    global.option_vibration = option("vibration");
}

void apply_options() {
    // Any value but 0 and 1 leaves the window mode as it is, whereas an unknown resolution falls
    // through to the largest size.
    if (global.option_fullscreen == 0) window::set_full_screen(false);
    if (global.option_fullscreen == 1) window::set_full_screen(true);
    if (global.option_resolution == 0)
        window::set_size(480, 270);
    else if (global.option_resolution == 1)
        window::set_size(960, 540);
    else
        window::set_size(1920, 1080);
    set_master_gain(global.option_master_volume);
}

void cut_letters() {
    global.bigfont = SpriteFont(spr_font, letters);
    global.collectfont = SpriteFont(spr_font_collect, "0123456789");
    global.combofont = SpriteFont(spr_font_combo, "0123456789/:");
    global.smallfont = SpriteFont(spr_smallfont, small_letters);
    global.smallnumber_fnt = SpriteFont(spr_smallnumber, "1234567890-");
    global.wartimerfont1 = SpriteFont(spr_wartimer_font1, "1234567890");
    global.wartimerfont2 = SpriteFont(spr_wartimer_font2, "1234567890");
}

}  // namespace

void start_game_once() {
    if (global.started) return;
    global.started = true;
    read_options();
    apply_options();
    cut_letters();
}
