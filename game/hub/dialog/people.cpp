// Who stands about in the hub and always says the same

#include "game/enemies/roster/enemies.h"
#include "game/hub/dialog/dialog.h"
#include "game/progression/save/save_system.h"

namespace {

SPRITE(spr_videzedad_idle);
SPRITE(spr_chieftain_idle);
SPRITE(spr_holeseller_idle);

// The flag hangs on the third and last line, so its function runs twice: when that line comes up
// and again when the box closes. Whatever is put there has to bear repeating.
struct obj_videzedadNPC : obj_dialognpc {
    OBJECT(obj_videzedadNPC, obj_dialognpc)
    obj_videzedadNPC()
        : parent(spr_videzedad_idle,
                 {
                     dialog_create("They say you run through walls. I carry mine."),
                     dialog_create("I lift a house before breakfast. With the people in it. They wave."),
                     dialog_create("Za Vudud has an arena. Meet me there, and bring a spare nose.", {},
                                   [] { set_story_flag("videzedad1"); }),
                 }) {}
};

// His only line is also the first, whose function is skipped when the box opens. The flag is
// therefore set only as the box closes.
struct obj_chieftainNPC : obj_dialognpc {
    OBJECT(obj_chieftainNPC, obj_dialognpc)
    obj_chieftainNPC()
        : parent(
              spr_chieftain_idle,
              {dialog_create(
                  "Take my motorcycle. It has four wheels, for I never learned the thing with two. It has no "
                  "brakes, for I never stop.",
                  {}, [] { set_story_flag("chieftain"); })}) {}
};

struct obj_spamtonNPC : obj_dialognpc {
    OBJECT(obj_spamtonNPC, obj_dialognpc)
    obj_spamtonNPC()
        : parent(spr_holeseller_idle,
                 {dialog_create("Holes! Fresh holes! Buy two, and I throw in the ground around them!"),
                  dialog_create("No refunds. You'd have to find the hole first.")}) {}
};

// Has hardly said it when the chase is on.
struct obj_necoarc_npc : obj_dialognpc {
    OBJECT(obj_necoarc_npc, obj_dialognpc)
    obj_necoarc_npc()
        : parent(spr_necoarc_hazard,
                 {dialog_create("You want a challenge? I bite. That's all of it. You may run now.")}) {
        // Holds the picture still for as long as he merely stands there.
        image_speed = 0;
    }
    void dialog_func() override {
        parent::dialog_func();
        // With one already about, he just talks and stays where he is.
        if (instance_exists<obj_necoarc_hazard>()) return;
        instance_create<obj_necoarc_hazard>(x, y);
        // He may go while his box is still open: do_dialog took a copy of the lines, and listen_to
        // touches none of his members after this call.
        instance_destroy(*this);
    }
};

}  // namespace
