#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/sprite.h"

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
