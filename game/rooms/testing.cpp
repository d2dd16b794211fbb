// The rooms in which secrets are tried: each portal of rm_testing opens in a way of its own.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/hub/dialog/dialog.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/progression/delivery.h"
#include "game/progression/secrets.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

ROOM(rm_testing);
ROOM(rm_testing2);
SPRITE(spr_totemcheese_pep);

// Measured sideways alone: a totem at x 130 counts for a trigger at x 100, one at x 133 does not,
// however near it is in height.
constexpr double beside_totem = 32;  // pixels

// What opens them. A trigger that somebody has to do something at is active from the first time on.

template <actor_state move>
bool does_it_first(obj_secrettrigger& trigger, const obj_player& player) {
    // Gives true on the one call that switches the trigger on, so that a caller can hang a count
    // on it. A move held for many steps still counts once.
    if (trigger.active || player.state != move) return false;
    return trigger.active = true;
}

struct obj_slamtrigger : obj_secrettrigger {
    OBJECT(obj_slamtrigger, obj_secrettrigger)
    obj_slamtrigger() {
        func = [](obj_secrettrigger& self, obj_player& player) { does_it_first<freefallland>(self, player); };
    }
};

struct obj_grabtrigger : obj_secrettrigger {
    OBJECT(obj_grabtrigger, obj_secrettrigger)
    obj_grabtrigger() {
        func = [](obj_secrettrigger& self, obj_player& player) {
            if (!does_it_first<grabdash>(self, player)) return;
            // The manager is used without a check, so it has to exist before a trigger is touched.
            // Thanks to the return above, hits grows once per trigger, and portal 4 asks for two.
            ++first<obj_secretmanager>()->hits;
            scr_pummel(player);
        };
    }
};

struct obj_taunttrigger : obj_secrettrigger {
    OBJECT(obj_taunttrigger, obj_secrettrigger)
    obj_taunttrigger() {
        func = [](obj_secrettrigger& self, obj_player& player) {
            if (does_it_first<taunting>(self, player)) ++first<obj_secretmanager>()->totems;
        };
        stepfunc = [](obj_secrettrigger& self) {
            const Kind totem = find_kind("obj_totem");
            Instance* below = totem ? instance_nearest(self.x, self.y, totem) : nullptr;
            if (below && std::abs(below->x - self.x) > beside_totem) below = nullptr;
            self.visible = !below;  // the totem itself shows who was there
            if (self.active && below) below->sprite_index = spr_totemcheese_pep;
        };
    }
};

struct obj_pressureplate : obj_secrettrigger {
    OBJECT(obj_pressureplate, obj_secrettrigger)
    obj_pressureplate() {
        stepfunc = [](obj_secrettrigger& self) {
            // Written anew on each step, unlike in does_it_first(), so the plate lets go when the
            // last baddie has left.
            self.active = touches<obj_baddie>(self);
            // This has to be |=, or a player who grabs nothing would clear what a baddie on the
            // plate has just set.
            with_met<obj_player>(self, self.x, self.y,
                                 [&](const obj_player& player) { self.active |= player.state == grabbing; });
        };
    }
};

// Takes followers of one kind off the player. They can't be found again: it counts on later visits, too, also
// if nobody has touched the trigger.
void collect(obj_secrettrigger& trigger, Kind kind, int count) {
    if (following_count(kind) < count) return;
    trigger.active = true;
    ds_list_add_unique(global.saveroom, trigger.id());
    // Each instance of the kind goes, not just count of them: whoever brings five chickens where
    // three are asked for loses all five.
    with(kind, instance_destroy);
}

struct obj_alientrigger : obj_secrettrigger {
    OBJECT(obj_alientrigger, obj_secrettrigger)
    obj_alientrigger() {
        stepfunc = [](obj_secrettrigger& self) { collect(self, find_kind("obj_alienfollow"), 1); };
    }
};

struct obj_chickentrigger : obj_secrettrigger {
    OBJECT(obj_chickentrigger, obj_secrettrigger)
    obj_chickentrigger() {
        stepfunc = [](obj_secrettrigger& self) { collect(self, kind_of<obj_chickenfollow>, 3); };
    }
};

// The group is a template argument because a rule is handed nothing but the manager.
template <int group>
void opens_when_triggered(obj_secretmanager&) {
    if (secret_check_trigger(group)) secret_open_portal(group);
}

const room::Code rules(rm_testing, [] {
    // Stands before the return, so it runs on later visits too, while the rules below are added in
    // the first room of a run alone.
    start_delivering();
    if (!first_room_of_run()) return;
    secret_add([](obj_secretmanager& manager) {
        if (manager.touchedtriggers >= 2) secret_open_portal(0);
    });
    secret_add([](obj_secretmanager& manager) {
        if (manager.hits >= 2) secret_open_portal(4);
    });
    secret_add(opens_when_triggered<1>);
    secret_add([](obj_secretmanager&) { secret_open_portal(2); });
    // The one rule here that also closes: portal 3 follows its triggers both ways, which suits
    // those that can go off again, as a pressure plate does.
    secret_add(
        [](obj_secretmanager&) { secret_check_trigger(3) ? secret_open_portal(3) : secret_close_portal(3); });
    secret_add([](obj_secretmanager& manager) {
        if (manager.totems >= 3) secret_open_portal(5);
    });
    secret_add(opens_when_triggered<6>);
    secret_add(opens_when_triggered<7>);
});

const room::Code behind_them(rm_testing2, start_delivering);

struct obj_testNPC : obj_dialognpc {
    OBJECT(obj_testNPC, obj_dialognpc)
    obj_testNPC() {
        dialog = {dialog_create("This is a test for dialog", spr_dialognpc),
                  dialog_create("This is a really long text to test out how well it separates the text in "
                                "chunks for it to be readable",
                                spr_dialognpc, [this] {
                                    // Replaces both pages, so a later talk has just this line. The
                                    // callback holds this and must not run once the NPC is gone.
                                    dialog = {dialog_create(
                                        "This is a test for new conversation after the end of one")};
                                })};
    }
};

}  // namespace
