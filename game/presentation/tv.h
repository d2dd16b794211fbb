#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "game/common/actor_state.h"
#include "game/presentation/combo_bubble.h"
#include "game/presentation/escape_bar.h"
#include "runtime/draw.h"
#include "runtime/instance.h"

struct obj_player;
struct TvFace;

// The TV in the corner: texts that scroll through its speech bubble, and the faces it makes.

enum tvprompt_type { tvprompt_immediate, tvprompt_hint, tvprompt_transfo };

struct tv_prompt {
    std::string prompt_text;  // "": only the picture
    int prompt_type = tvprompt_hint;
    Sprite prompt_sprite;
    double prompt_speed = 2.5;  // pixels a frame
};

tv_prompt tv_create_prompt(std::string text, int type, Sprite sprite, double speed);
void tv_push_prompt(std::string text, int type, Sprite sprite, double speed);
void tv_push_prompt_array(const std::vector<tv_prompt>& prompts);
bool tv_push_prompt_once(const tv_prompt& prompt, std::string_view key);  // once per save
void tv_do_expression(Sprite sprite);
void tv_set_idle();
void tv_reset();

struct obj_tv : Instance, ComboBubble, EscapeBar {
    OBJECT(obj_tv, Instance)
    obj_tv();

    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void end_step() override;
    void draw() override {}
    void draw_gui() override;

    // normal: resting; transitioncutscene: playing the first prompt; tvexpression: white noise before or
    // after an expression; tvexpressionshow: showing one
    actor_state state = actor_state::normal;
    enum class Power { off, starting, on } power = Power::off;

    std::vector<tv_prompt> tvprompts_list;  // the first is the one that plays
    Sprite tvsprite;                        // its picture
    double prompt_buffer = 0;               // frames for which that is still shown

    std::string prompt;  // the text in the bubble
    double promptx = 0, promptspd = 1;
    Sprite bubblespr;
    double bubbleindex = 0;

    Sprite expressionsprite;
    double expressionbuffer = 0;  // frames for which those that end by themselves are still shown
    double tv_trans = 0;          // the white noise's frame

    int idleanim = 180;   // frames until it fidgets
    double hud_posY = 0;  // slides out of the way of who plays behind it

    std::string message;  // what has just happened in the level; nobody shows it
    bool showtext = false;

  private:
    void show(Sprite picture);
    void switch_on_or_off();
    void animate_bubble();
    void rest();
    void make_face_of_runner(const TvFace& resting);
    void take_prompt();
    void play_prompt();
    void end_noise();
    void show_expression();
    void get_out_of_the_way();
    bool is_drawn() const;

    Sprite last_face;                 // that it would have rested with a frame ago
    Surface promptsurface{290, 102};  // only here the text shows
};

// Its faces

struct TvFace {
    Sprite picture;
    bool transformation = false;  // it shows what the player has turned into
    bool keeps = false;           // however fast the player runs
};

TvFace tv_resting_face();
Sprite scr_tv_get_transfo_sprite();           // none, unless player 1 is transformed
Sprite tv_picture_of_player(Sprite picture);  // the noise and the rider have some of their own
bool tv_expression_is_over(obj_tv& tv);
