/*
 * Hands a trigger's prompts to the TV once its condition holds. The trigger then puts its id into
 * global.saveroom and destroys itself; when the room starts again, room_start finds the id and
 * removes it before it can speak twice.
 */
#include "game/presentation/hints.h"

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

bool tv_default_condition(const obj_tvtrigger& trigger) { return touches<obj_player>(trigger); }

// A room file only gives the text: prompt="Press UP".
void obj_tvtrigger::settings(Settings& with) {
    parent::settings(with);
    // Asked before the three fields below, so that a setting found earlier doesn't replace the
    // prompts.
    const bool somebody_elses = with.found();
    tv_prompt said =
        prompt_array.empty() ? tv_create_prompt("", tvprompt_hint, global.tv_exprheat, 2.5) : prompt_array[0];
    bool at_once = said.prompt_type == tvprompt_immediate;
    with.field("prompt", said.prompt_text);
    with.field("picture", said.prompt_sprite);
    with.field("at_once", at_once);
    said.prompt_type = at_once ? tvprompt_immediate : tvprompt_hint;
    if (with.found() && !somebody_elses) prompt_array = {said};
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
