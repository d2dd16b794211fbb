#include "game/hub/dialog/dialog.h"

#include <algorithm>
#include <functional>
#include <utility>

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/hub/cutscenes/actions.h"
#include "game/player/coop.h"
#include "game/player/reach.h"
#include "game/player/used_with_up.h"
#include "game/presentation/text_font.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/window.h"

using enum actor_state;

namespace {

const UsedWithUp to_talk(kind_of<obj_dialognpc>);

constexpr double padding = 16, rpadding = 20;  // pixels around the text and around the box
constexpr int textspeed = 1;                   // frames between two letters
constexpr int used_up = 8;                     // a press of jump that nothing waits for any more

// Where a guard sends people back to
constexpr double back_off = 200, walk_speed = 8, near_enough = 12;

void stand_still(obj_player& player) {
    player.hsp = player.vsp = player.movespeed = 0;
    if (player.state == ghostpossess) {
        player.visible = true;
        if (auto* possessed = player.possessID.get(); possessed && is_a<obj_baddie>(*possessed)) {
            static_cast<obj_baddie*>(possessed)->state = stun;
            static_cast<obj_baddie*>(possessed)->stunned = 50;
        }
    }
    player.state = actor;
    player.sprite_index = player.spr_idle;
    player.image_speed = 0.35;
}

// Who talks doesn't jump.
void forget_jump(obj_player& player) {
    player.key_jump = 0;
    player.input_buffer_jump = player.input_buffer_secondjump = player.input_buffer_highjump = used_up;
}

const OnTouch<obj_dialognpc, obj_player> talk([](obj_dialognpc& npc, obj_player& player) {
    npc.listen_to(player);
});

}  // namespace

void obj_dialognpc::listen_to(const obj_player& player) {
    if (!player.key_up2 || !is_any(player.state, normal, ratmount) || instance_exists<obj_dialogcontroller>())
        return;
    const bool played = scene_plays();
    dialog_func();
    // Up also makes him stand on his head, which he would do until the scene's first step.
    if (!played && scene_plays()) with_players(stand_still);
}

dialog_line dialog_create(std::string text, Sprite portrait, std::function<void()> func) {
    return {std::move(text), portrait, std::move(func)};
}

void do_dialog(std::vector<dialog_line> dialog) {
    if (dialog.empty() || room_ends()) return;  // or they would stand still in the next one, too
    auto& box = instance_create<obj_dialogcontroller>(0, 0);
    box.dialog = std::move(dialog);
    box.begin_line(0);
    with_players(stand_still);
}

// Line by line, word by word; what is too long for a line goes on in the next.
std::string scr_separate_text(std::string_view text, const SpriteFont& font, int width) {
    std::string lines;
    std::size_t line = 0;  // where the last one begins
    for (char letter : text) {
        lines += letter;
        if (letter == '\n') line = lines.size();
        if (font.width(std::string_view(lines).substr(line)) <= width) continue;
        const std::size_t gap = lines.rfind(' ');
        if (gap != std::string::npos && gap >= line) {
            lines[gap] = '\n';
            line = gap + 1;
        } else {
            line = lines.size() - 1;
            lines.insert(line++, 1, '\n');
        }
    }
    return lines;
}

std::string scr_calculate_text(std::string_view text) {
    const SpriteFont& font = text_font();
    return scr_separate_text(text, font, int(window::gui_width - 2 * (rpadding + padding)));
}

// The box

void obj_dialogcontroller::begin_line(std::size_t which) {
    currentdialog = which;
    currenttext = scr_calculate_text(line().line_text);
    currentpos = 0;
    textbuffer = which == 0 ? 0 : textspeed;
}

void obj_dialogcontroller::step() {
    bool pressed = false;
    with_players([&](obj_player& player) {  // also whom a boat or a scene has just let go
        if (is_within_reach(player)) stand_still(player);
        pressed |= player.key_jump != 0;
    });
    if (currentpos < currenttext.size()) {
        if (textbuffer-- <= 0) {
            ++currentpos;
            textbuffer = textspeed;
        }
        if (pressed) currentpos = currenttext.size();
        return;
    }
    if (!pressed) return;
    with<obj_player>(forget_jump);
    if (currentdialog + 1 == dialog.size()) return instance_destroy(*this);
    begin_line(currentdialog + 1);
    if (line().line_func) line().line_func();
}

void obj_dialogcontroller::destroyed() {
    with_players(let_steer);
    if (const auto func = line().line_func) func();
}

void obj_dialogcontroller::draw_gui() {
    const Sprite portrait = line().line_portrait;
    const double portrait_height = portrait ? facts(portrait).height : 0;
    const double bottom = window::gui_height - rpadding,
                 top = bottom - text_font().height(currenttext) - 2 * padding - portrait_height;
    draw::rectangle(rpadding, top, window::gui_width - rpadding, bottom, c_black);
    const double left = rpadding + padding;
    if (portrait) {
        const SpriteFacts& picture = facts(portrait);
        draw::sprite(portrait, 0, left + picture.origin_x, top + padding / 2 + picture.origin_y);
    }
    draw::text(text_font(), left, top + padding + portrait_height, currenttext.substr(0, currentpos));
}

// Scenes

scene_entry cutscene_do_dialog(std::vector<dialog_line> dialog) {
    return [dialog = std::move(dialog)] { do_dialog(dialog); };
}

scene_entry cutscene_waitfor_dialog() {
    return [] { return !instance_exists<obj_dialogcontroller>(); };
}

void bar_way(double x, std::vector<dialog_line> refusal, std::string_view until) {
    // Free for a moment, whoever holds up would leave by a door, and a scene behind it would wait for ever.
    refusal.back().line_func = [] { with_players(stand_still); };
    const auto somebody_passes = [x, until = std::string(until)] {
        return any_player([&](const obj_player& player) { return player.x > x; }) && !story_flag(until);
    };
    keep_playing({
        somebody_passes,
        cutscene_set_player_actor(),
        cutscene_do_dialog(std::move(refusal)),
        cutscene_waitfor_dialog(),
        cutscene_set_player_actor(),
        [back = x - back_off] {  // whoever hasn't come so far stays where he is
            bool all_back = true;
            with_players([&](obj_player& player) {
                if (player.x > back) all_back &= walk_player(player, back, walk_speed, near_enough);
            });
            return all_back;
        },
        cutscene_set_player_normal(),
    });
}

// Texts in rooms

void obj_text::settings(Settings& with) {
    parent::settings(with);
    with.field("text", text);
    with.field("font", font);
    with.field("xorigin", xorigin);
    with.field("yorigin", yorigin);
}

void obj_text::draw() {
    draw::text(font == "small" ? global.smallfont : text_font(), x, y, text,
               {.align = Align(xorigin), .valign = Valign(yorigin), .color = textcolor});
}
