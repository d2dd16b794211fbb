// The TV from one frame to the next: it switches itself on, shows the player's face, and plays the prompts
// that wait, one after the other. Whatever comes in between, a prompt plays again from its beginning.

#include "game/presentation/tv.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <utility>

#include "game/bosses/rooms.h"
#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/presentation/panels.h"
#include "game/presentation/ranks.h"
#include "game/presentation/sprites.h"
#include "game/presentation/text_font.h"
#include "game/progression/save/save_system.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double tv_x = 845, tv_y = 80;

constexpr double animation_speed = 0.35;
constexpr double picture_frames = 150;  // of a prompt without a text
// animate_bubble keeps setting the buffer back to this while a text is in its bubble, so the
// prompt ends just after the bubble has shut.
constexpr double frames_after_text = 2;
constexpr double hurt_frames = 60, happy_frames = 150;

// The text comes in at the right end of the bubble and has left when its end passes the left one.
constexpr double text_left = 350, text_start = 641;

enum Alarm { message_over, custom_ranks };

template <class Names>
bool is_one_of(Room room, const Names& names) {
    return std::ranges::find(names, room.name()) != std::end(names);
}

constexpr std::array<std::string_view, 9> rooms_without_tv{
    "Loadiingroom", "Realtitlescreen", "rm_quorbeldisclaimer", "rank_room",         "rm_levelselect",
    "timesuproom",  "boss_room1",      "characterselect",      "hub_loadingscreen",
};

// What is explained once per save
constexpr std::array<std::string_view, 12> prompt_keys{
    "knight",  "boxxedpep", "mort",      "squished", "skateboard", "cheeseball",
    "shotgun", "ghost",     "firemouth", "fireass",  "bombpep",    "rocket",
};

// Even with a save system there, these rooms come before play, so prompts are neither looked up
// nor marked in them.
bool save_is_loaded() {
    constexpr std::array<std::string_view, 3> before_play{"Realtitlescreen", "characterselect",
                                                          "hub_loadingscreen"};
    return first<obj_savesystem>() && !is_one_of(room::current(), before_play);
}

// Letters with an accent are one letter of the font, but two bytes of the text.
std::string one_byte_a_letter(const std::string& text) {
    // In UTF-8 the letters from C3 80 to C3 BF differ from their one-byte Latin-1 code by 64 in
    // the second byte: C3 A1 becomes E1. The ++i skips that second byte. A lone C3 at the end of
    // the text is copied as it is.
    std::string letters;
    for (std::size_t i = 0; i < text.size(); ++i)
        letters += text[i] == '\xC3' && i + 1 < text.size() ? char(text[++i] + 64) : text[i];
    return letters;
}

}  // namespace

// What others ask of it

tv_prompt tv_create_prompt(std::string text, int type, Sprite sprite, double speed) {
    return {std::move(text), type, sprite, speed};
}

// What must be said now comes first, then hints, then what explains a transformation.
void tv_push_prompt(std::string text, int type, Sprite sprite, double speed) {
    // Without a TV, or with an unknown type, the prompt is dropped silently.
    obj_tv* tv = first<obj_tv>();
    if (!tv || type < tvprompt_immediate || type > tvprompt_transfo) return;
    auto& list = tv->tvprompts_list;
    auto place = list.end();
    // With a hint A and a transformation B waiting, another hint C makes the list A, C, B: it goes
    // before the first transformation, or to the end if there is none.
    if (type == tvprompt_immediate) place = list.begin();
    if (type == tvprompt_hint)
        place = std::ranges::find(list, int(tvprompt_transfo), &tv_prompt::prompt_type);
    // The front of the list is the prompt that plays. When something is put before it, the state
    // goes back to normal, so that rest takes the new front; the one cut short stays in the list
    // and plays again later. With an empty list, a hint or a transformation has nothing to
    // interrupt.
    if (type == tvprompt_immediate || (place == list.begin() && place != list.end())) tv->state = normal;
    list.insert(place, tv_create_prompt(std::move(text), type, sprite, speed));
}

// Immediate prompts each go to the front, so several of them in one array play last to first.
void tv_push_prompt_array(const std::vector<tv_prompt>& prompts) {
    for (const tv_prompt& each : prompts)
        tv_push_prompt(each.prompt_text, each.prompt_type, each.prompt_sprite, each.prompt_speed);
}

bool tv_push_prompt_once(const tv_prompt& prompt, std::string_view key) {
    const bool known = std::ranges::find(prompt_keys, key) != prompt_keys.end();
    // All of this is checked before the key is written, so a prompt that can't be shown now isn't
    // used up. False means that nothing was pushed.
    if (!first<obj_tv>() || !known || !save_is_loaded() || quick_ini_read_real("Prompts", key, 0) != 0)
        return false;
    tv_push_prompt(prompt.prompt_text, prompt.prompt_type, prompt.prompt_sprite, prompt.prompt_speed);
    quick_ini_write_real("Prompts", key, 1);
    return true;
}

void tv_do_expression(Sprite sprite) {
    obj_tv* tv = first<obj_tv>();
    // Swapped before the comparison below, which must see the picture that would really be stored.
    if (sprite == global.tv_exprcollect && player1().isrozudev) sprite = global.tv_happyG;
    // The same face again changes nothing, so callers may ask in each frame. While a bubble is
    // there, the text goes first and the wish is lost.
    if (!tv || tv->expressionsprite == sprite || tv->bubblespr) return;
    tv->state = tvexpression;
    tv->expressionsprite = sprite;
    // Only these faces run on a clock; the others end by the rules in tv_expression_is_over.
    if (is_any(sprite, global.tv_exprhurt, global.tv_hurtG)) tv->expressionbuffer = hurt_frames;
    if (is_any(sprite, global.tv_exprcollect, global.tv_happyG)) tv->expressionbuffer = happy_frames;
}

void tv_set_idle() {
    obj_tv* tv = first<obj_tv>();
    if (!tv) return;
    tv->state = normal;
    tv->sprite_index = global.tv_idle;
    tv->expressionsprite = {};
}

// Goes further than tv_set_idle: waiting prompts are dropped and the bubble vanishes at once,
// without its closing animation.
void tv_reset() {
    tv_set_idle();
    obj_tv* tv = first<obj_tv>();
    if (!tv) return;
    tv->tvprompts_list.clear();
    tv->prompt.clear();
    tv->bubblespr = {};
    tv->promptx = text_start;
}

// Its life

obj_tv::obj_tv() {
    persistent = true;
    promptx = text_start;
}

void obj_tv::create() {
    sprite_index = global.tv_off;
    global.hurtcounter = 0;
    // An S rank of 0 tells the score panel that there are no ranks, until room_start sets the
    // thresholds.
    global.srank = global.arank = global.brank = global.crank = 0;
}

void obj_tv::room_start() {
    switch_on_or_off();
    set_rank_thresholds();
    if (room::current() == custom_lvl_room) alarm[custom_ranks] = 4;  // its things aren't all there yet
}

void obj_tv::alarm_rings(int which) {
    if (which == message_over) showtext = false;
    if (which == custom_ranks) set_custom_rank_thresholds();
}

// The order matters: animate_bubble refreshes prompt_buffer before play_prompt counts it down, and
// the noise's frame is moved on after the state has had its say. The states stand still until the
// TV is fully on, so a prompt waits for the opening to end.
void obj_tv::step() {
    image_speed = animation_speed;
    switch_on_or_off();
    animate_bubble();
    if (power == Power::on) {
        if (state == normal)
            rest();
        else if (state == transitioncutscene)
            play_prompt();
        else if (state == tvexpression)
            end_noise();
        else if (state == tvexpressionshow)
            show_expression();
    }
    tv_trans = state == tvexpression ? tv_trans + animation_speed : 0;
    get_out_of_the_way();
    move_escape_bar();
    move_combo();
}

// Starts the picture at its first frame. Setting sprite_index alone keeps the frame that was
// reached.
void obj_tv::show(Sprite picture) {
    sprite_index = picture;
    image_index = 0;
}

// Goes from off through starting to on, where starting lasts as long as the opening animation. A
// room without a TV turns it off at once, and it opens anew in the next room that has one.
void obj_tv::switch_on_or_off() {
    visible = !is_one_of(room::current(), rooms_without_tv);
    if (!visible) {
        power = Power::off;
        sprite_index = global.tv_off;
    } else if (power == Power::off) {
        power = Power::starting;
        show(global.tv_open);
    } else if (power == Power::starting && on_last_frame()) {
        power = Power::on;
        show(tv_resting_face().picture);
    }
}

void obj_tv::animate_bubble() {
    if (!bubblespr || bubblespr == spr_tvbubble_shut) return;
    if (!prompt.empty()) prompt_buffer = frames_after_text;
    bubbleindex += animation_speed;
    if (bubbleindex < frame_count(bubblespr)) return;
    // An opened bubble loops until end_step finds that its text has passed, then closes and stays
    // shut until the next prompt. If a prompt without a text has taken over meanwhile, the bubble
    // goes away entirely.
    bubbleindex = 0;
    if (bubblespr == spr_tvbubble_opens)
        bubblespr = spr_tvbubble;
    else if (bubblespr == spr_tvbubble_closes)
        bubblespr = prompt.empty() ? Sprite() : spr_tvbubble_shut;
}

void obj_tv::rest() {
    const TvFace face = tv_resting_face();
    make_face_of_runner(face);

    // Whoever burns lands for one frame between two leaps: that isn't worth a face.
    const bool lasts = std::exchange(last_face, face.picture) == face.picture;
    const bool idles = face.picture == global.tv_idle;
    if (idles && sprite_index == global.tv_idle) {
        // The countdown comes first, then the wait for the last frame, so that the idle animation
        // isn't cut off halfway.
        if (idleanim > 0)
            --idleanim;
        else if (on_last_frame())
            show(choose(global.tv_idleanim1, global.tv_idleanim2));
    } else if (idles && is_any(Sprite(sprite_index), global.tv_idleanim1, global.tv_idleanim2)) {
        if (on_last_frame()) {
            show(face.picture);
            // The next fidget comes after 180, 240, 300 or 360 frames.
            idleanim = 240 + 60 * irandom_range(-1, 2);
        }
    } else if (lasts) {
        sprite_index = face.picture;
    }

    if (tvprompts_list.empty())
        bubblespr = {};
    else
        take_prompt();
}

void obj_tv::make_face_of_runner(const TvFace& resting) {
    const obj_player1& player = player1();
    // A transformation that keeps its picture isn't covered by the face of a fast run.
    if (resting.keeps) return;
    if (player.mach4mode)
        tv_do_expression(global.tv_exprmach4);
    else if (player.state == mach3 || player.sprite_index == player.spr_mach3boost)
        tv_do_expression(global.tv_exprmach3);
}

// The prompt stays in the list while it plays; play_prompt removes it at the end. That is why one
// that was interrupted starts over.
void obj_tv::take_prompt() {
    const tv_prompt& next = tvprompts_list.front();
    prompt = next.prompt_text;
    prompt_buffer = picture_frames;
    promptx = text_start;
    bubbleindex = 0;
    if (!prompt.empty()) {
        bubblespr = spr_tvbubble_opens;
        promptspd = next.prompt_speed;
    } else if (bubblespr) {
        // An animated bubble still closes properly, but one already shut is simply taken away.
        bubblespr = bubblespr == spr_tvbubble_shut ? Sprite() : spr_tvbubble_closes;
    }

    tvsprite = tv_picture_of_player(next.prompt_sprite);
    if (next.prompt_type == tvprompt_immediate) {
        // The TV opens again for what is urgent. The state is set below, but play_prompt doesn't
        // run before the opening is over.
        power = Power::starting;
        show(global.tv_open);
    } else {
        show(tvsprite);
    }
    state = transitioncutscene;
    expressionsprite = {};  // a face that had to wait may be asked for again
}

void obj_tv::play_prompt() {
    // After an opening the resting face has just been set; this puts the prompt's picture back in
    // the same frame.
    if (sprite_index != tvsprite) show(tvsprite);
    if (--prompt_buffer > 0) return;
    promptx = text_start;
    if (!tvprompts_list.empty()) tvprompts_list.erase(tvprompts_list.begin());
    state = normal;
}

// Every expression comes and goes through white noise. From one to the next, once is enough.
void obj_tv::end_noise() {
    if (tv_trans < frame_count(global.tv_whitenoise)) return;
    const TvFace face = tv_resting_face();
    // The player may have reached a higher speed during the noise. Asking again here lets the
    // faster face follow without a second round of noise.
    if (tvprompts_list.empty() && is_any(expressionsprite, Sprite(), global.tv_exprmach3))
        make_face_of_runner(face);
    // Overrides the state that a new face may just have set, as the noise has already played.
    state = expressionsprite ? tvexpressionshow : normal;
    show(expressionsprite ? tv_picture_of_player(expressionsprite) : face.picture);
}

void obj_tv::show_expression() {
    const Sprite his = tv_picture_of_player(expressionsprite);
    if (sprite_index != his) show(his);
    // A waiting prompt ends any face. tv_expression_is_over isn't called then, so its countdown
    // doesn't run either.
    if (tvprompts_list.empty() && !tv_expression_is_over(*this)) return;
    // Must be read before expressionsprite is cleared below. The hurt face then follows through
    // the noise that ends the combo's.
    const bool combo_hurt = expressionsprite == global.tv_exprcombo && player1().state == hurt;
    state = tvexpression;
    tv_trans = 0;
    expressionsprite = {};
    if (combo_hurt && tvprompts_list.empty()) tv_do_expression(global.tv_exprhurt);
}

void obj_tv::get_out_of_the_way() {
    constexpr double half_player = 32;
    const SpriteFacts& picture = facts(sprite_index);  // W's stands lower than the others'
    // The lower edge of the picture: with its origin at 60 and a height of 120 it is 80 - 60 + 120
    // = 140. The combo may hang lower, and half a player is added because positions are taken at
    // the middle.
    const double foot = tv_y - picture.origin_y + picture.height;
    const double below = std::max(foot, foot_of_combo()) + half_player;
    const bool hides = hides_player([&](const obj_player& player, Point at) {
        const bool behind_tv = at.x > view().width - 224 && at.y < below;
        const bool behind_bubble = bubblespr && at.x > 316 && at.y < 101;
        const bool lifts_treasure = player.state == gottreasure && at.x > 690 && at.y < 350;
        return behind_tv || behind_bubble || lifts_treasure;
    });
    hud_posY = Approach(hud_posY, hides ? -300 : 0, 15);
}

// What it looks like

bool obj_tv::is_drawn() const { return visible && room::current() != editor_room && !is_bossroom(); }

void obj_tv::end_step() {
    if (!is_drawn()) return;
    burn_fuse();
    if (bubblespr != spr_tvbubble) return;
    promptx -= promptspd;
    // A text 200 wide is through once promptx falls below 150. From 641 at 2.5 pixels a frame,
    // that takes 197 frames.
    if (promptx >= text_left - text_font().width(one_byte_a_letter(prompt))) return;
    bubblespr = spr_tvbubble_closes;
    bubbleindex = 0;
}

void obj_tv::draw_gui() {
    if (!is_drawn()) return;
    const bool has_text = bubblespr == spr_tvbubble;
    if (has_text) {
        promptsurface.begin();
        // Without this the letters of earlier frames would stay on the surface and smear.
        draw::clear(c_black, 0);
        // The surface begins at text_left, hence the subtraction. A text starts at 291 on a
        // surface 290 wide, just out of sight, and its edges cut off whatever lies beyond the
        // bubble.
        draw::text(text_font(), promptx - text_left, 50, one_byte_a_letter(prompt),
                   {.valign = Valign::middle, .color = c_black});
        promptsurface.end();
    }

    const obj_player1& player = player1();
    // Lasts until palette_reset, so combo, face and noise are drawn in the player's colours; the
    // escape bar comes after it and keeps its own.
    if (!player.isrozudev) palette_use(player.spr_palette, player.paletteselect);
    const double y = tv_y + hud_posY;
    draw_combo(hud_posY, image_index);
    if (player.character == TF) draw::sprite(spr_tv_propeller, image_index, tv_x, y);
    if (player.shotgunAnim) draw::sprite(spr_shotgunbackup, 0, tv_x - 133, y - 52);
    // Propeller and shotgun are drawn before this and lie behind the TV; the noise comes after and
    // covers the face.
    draw::sprite(sprite_index, image_index, tv_x, y);
    if (state == tvexpression) draw::sprite(global.tv_whitenoise, tv_trans, tv_x, y);
    if (bubblespr) draw::sprite(bubblespr, bubbleindex, 512, 53);
    if (has_text) promptsurface.draw(text_left, 0);
    palette_reset();

    draw_escape_bar();
}
