#include "game/presentation/hints.h"

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

bool tv_default_condition(const obj_tvtrigger& trigger) { return touches<obj_player>(trigger); }

// A room file only gives the text: prompt="Press UP".
void obj_tvtrigger::settings(Settings& with) {
    parent::settings(with);
    std::string text;
    with.field("prompt", text);
    if (!text.empty()) prompt_array = {tv_create_prompt(text, tvprompt_hint, global.tv_exprheat, 2.5)};
}

void obj_tvtrigger::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_tvtrigger::step() {
    if (prompt_array.empty() || !prompt_condition || !prompt_condition(*this)) return;
    tv_push_prompt_array(prompt_array);
    global.saveroom.push_back(id());
    instance_destroy(*this);
}
