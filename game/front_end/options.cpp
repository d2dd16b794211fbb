// The options, the volumes, and the credits of this port

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/front_end/menus.h"
#include "game/front_end/touch.h"
#include "game/presentation/music.h"
#include "runtime/files.h"
#include "runtime/window.h"

namespace {

constexpr double middle = window::gui_width / 2;

enum option_item {
    audio_config,
    key_config,
    vibration,
    credits,
    touch_config,
    shift_lock,
    reset_buttons,
    change_skin,
    item_count
};

struct Line {
    const char* text;
    double y;
};
// Indexed by option_item, so the order has to be that of the enum and not that of the lists in
// items().
constexpr const char* names[item_count] = {
    "AUDIO CONFIG", "KEY CONFIG", "CONTROLLER VIBRATION",       "PORT CREDITS",
    "TOUCH CONFIG", "SHIFT LOCK", "RESET BUTTON CONFIGURATION", "CHANGE SKIN OF BUTTIONS"};
constexpr double on_off_distance = 70;

// Only who plays by thumbs is asked about them.
const std::vector<option_item>& items() {
    // The order here is the order on the screen. optionselected is a place in the list in use, not
    // an option_item: 0 is audio_config in the usual list and touch_config in the other.
    static const std::vector<option_item> usual{audio_config, key_config, vibration, credits},
        by_thumbs{touch_config, audio_config, shift_lock, reset_buttons, change_skin, vibration, credits};
    const auto* touch = first<obj_vexa>();
    return touch && touch->in_use ? by_thumbs : usual;
}
bool is_switch(option_item item) { return item == vibration || item == shift_lock; }

constexpr Line volume_lines[] = {{"MASTER", 200}, {"MUSIC", 270}, {"SFX", 340}};
constexpr double back_y = 110, names_x = 250, values_x = 620;
constexpr int percent = 100, repeat_frames = 5;

void draw_arrows(double x, double y, double half_width) {
    for (int side : {-1, 1}) draw_arrow(x + side * half_width, y, side);
}

void save_options() {
    // Reads the whole file first, because writing replaces it: a fresh Ini would drop the other
    // sections, such as the tasks.
    Ini settings = files::read_ini("saveData.ini");
    settings.set("Option", "master_volume", global.option_master_volume);
    settings.set("Option", "music_volume", global.option_music_volume);
    settings.set("Option", "sfx_volume", global.option_sfx_volume);
    settings.set("Option", "vibration", global.option_vibration);
    files::write_ini("saveData.ini", settings);
}

}  // namespace

void obj_option::create() {
    // Starts on AUDIO CONFIG in both lists: place 0 in the usual one, 1 by thumbs.
    optionselected = int(std::ranges::find(items(), audio_config) - items().begin());
    // The screen works on copies. A switch that is moved but not confirmed is forgotten when the
    // screen closes.
    vibrates = global.option_vibration != 0;
    if (const auto* touch = first<obj_vexa>()) locks = touch->shiftlock;
}

void obj_option::answer() {
    if (instance_exists<obj_vexaquik>()) return;  // nobody chooses what the credits hide
    if (input.leaves()) return close_screen(*this);
    move_cursor(optionselected, input.down(), int(items().size()) - 1);
    const option_item item = items()[std::size_t(optionselected)];
    if (is_switch(item) && input.across() != 0) {
        bool& on = item == vibration ? vibrates : locks;
        const bool was = on;
        // Left is on, since ON is drawn to the left of OFF. Pressing towards the side that is
        // already chosen changes nothing and stays silent.
        on = input.across() < 0;
        if (on != was) scr_soundeffect(sfx_menumove);
    }
    if (!confirms()) return;
    scr_soundeffect(sfx_menuconfirm);
    auto* touch = first<obj_vexa>();
    switch (item) {
        case audio_config:
            return open<obj_audioconfig>();
        case key_config:
            return open<obj_keyconfig>();
        case vibration:
            global.option_vibration = vibrates;
            return save_options();
        case credits:
            instance_create<obj_vexaquik>(0, 0);
            return;
        case touch_config:
            // touch isn't null in this case or the three below: items() offers them just when an
            // obj_vexa was found and is in use.
            return touch->edit();
        case shift_lock:
            return touch->lock_dash(locks);
        case reset_buttons:
            // The copy has to follow, or the switch would go on showing ON.
            locks = false;
            return touch->reset();
        case change_skin:
            return touch->next_skin();
        case item_count:
            return;
    }
}

void obj_option::show() const {
    // The rows share the height, and a switch needs two.
    const double top = 84, bottom = 440;
    double rows = 0;
    // The usual list makes 4.75 rows, and 356 / 4.75 is about 75, so the limit of 70 holds. By
    // thumbs it is 8.5 rows of about 42 each.
    for (const option_item item : items()) rows += is_switch(item) ? 1.75 : 1;
    double y = top;
    for (std::size_t i = 0; i < items().size(); ++i) {
        const option_item item = items()[i];
        const bool chosen = int(i) == optionselected;
        const double row = std::min(70.0, (bottom - top) / rows);
        draw_item(middle, y, names[item], chosen, Align::center);
        y += row;
        if (!is_switch(item)) continue;
        const bool on = item == vibration ? vibrates : locks;
        // y has already moved on by a row, so this is 0.8 rows under the name. With the 0.75 added
        // at the end, a switch takes the 1.75 rows counted above.
        const double below = y - row * 0.2;
        draw_item(middle - on_off_distance, below, "ON", on, Align::center);
        draw_item(middle + on_off_distance, below, "OFF", !on, Align::center);
        if (chosen) draw_arrows(middle, below, 2 * on_off_distance + 10);
        y += row * 0.75;
    }
}

// The volumes

void obj_audioconfig::create() {
    const double now[] = {global.option_master_volume, global.option_music_volume, global.option_sfx_volume};
    // Rounded, because a cast alone cuts off: 0.29 * 100 comes out just below 29 and would show as
    // 28. The order is master, music, effects, as in volume_lines and set_audio_config.
    std::ranges::transform(now, volumes.begin(),
                           [](double volume) { return int(std::lround(volume * percent)); });
}

void obj_audioconfig::answer() {
    if (looks_for_back(selected, back)) return;
    // Shifted by one so that the cursor counts from 0: back, which is -1, becomes row 0, and the
    // three volumes become rows 1 to 3.
    int row = selected + 1;  // the way back is above them
    move_cursor(row, input.down(), int(volumes.size()));
    selected = row - 1;

    if (confirms() || input.leaves()) {
        // Stores all three volumes, whichever row is chosen. On BACK the screen closes as well.
        set_audio_config();
        if (selected == back) {
            scr_soundeffect(sfx_menuleave);
            return instance_destroy(*this);
        }
        scr_soundeffect(sfx_menuconfirm);  // as loud as it is now
    }
    if (key_buffer > 0) {
        --key_buffer;
    } else if (input.held_across() != 0) {
        // After a change five frames count down to 0 and the sixth may change again, so a held key
        // moves the volume every sixth frame.
        key_buffer = repeat_frames;
        // There is no volume behind BACK; its -1 would index far outside the array.
        if (selected == back) return;
        int& volume = volumes[std::size_t(selected)];
        volume = std::clamp(volume + input.held_across(), 0, percent);
    }
}

void obj_audioconfig::set_audio_config() const {
    // Without the cast, 29 / 100 would be a division of integers and give 0.
    global.option_master_volume = double(volumes[0]) / percent;
    global.option_music_volume = double(volumes[1]) / percent;
    global.option_sfx_volume = double(volumes[2]) / percent;
    // Writes what the globals hold, so they have to be set first.
    save_options();
    set_master_gain(global.option_master_volume);
    if (auto* music = first<obj_music>()) music->follow_volume();
}

void obj_audioconfig::show() const {
    draw_item(names_x, back_y, "BACK", selected == back);
    for (int row = 0; row < int(volumes.size()); ++row) {
        const Line& line = volume_lines[row];
        draw_item(names_x, line.y, line.text, row == selected);
        draw_item(values_x, line.y, std::to_string(volumes[std::size_t(row)]), row == selected,
                  Align::center);
        if (row == selected) draw_arrows(values_x, line.y, 60);
    }
}

// The credits

void obj_vexaquik::create() { audio::play(Sound384); }

void obj_vexaquik::step() {
    constexpr int shown = 10, fades = 150, gone = 170;
    ++vexa;
    // Frames 1 to 9 bring the opacity to 0.9, where it stays until frame 150. It is back at 0 by
    // about frame 160, and the object goes at 170; until then obj_option takes no input.
    if (vexa < shown) opacity += 0.1;
    if (vexa > fades) opacity = std::max(0.0, opacity - 0.1);
    if (vexa == gone) instance_destroy(*this);
}

void obj_vexaquik::draw_gui() {
    draw::rectangle(0, 0, window::gui_width, window::gui_height, c_black, opacity);
    draw::sprite(spr_portcredits, 0, 100, 100, {.alpha = opacity});
}
