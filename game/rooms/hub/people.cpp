// Who lives in the hub, what they say, and what comes of it. Room files say from when on and until when each
// is there.

#include <functional>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/spawners.h"
#include "game/hub/cutscenes/actions.h"
#include "game/hub/dialog/dialog.h"
#include "game/hub/story_pieces.h"
#include "game/level_objects/platforms.h"
#include "game/player/coop.h"
#include "game/presentation/camera.h"
#include "game/progression/bonuses.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "game/progression/treasures.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

using Lines = std::vector<dialog_line>;

// Wraps a single line of dialog in the list that do_dialog, bar_way and the NPC constructors take.
// What is to come of the line travels with it as then; left empty, the line has no consequence.
Lines says(std::string text, std::function<void()> then = {}) {
    return {dialog_create(std::move(text), {}, std::move(then))};
}

// The callback keeps only a view of the name, not its letters, so flag must outlive the dialog.
// String literals do; a name put together at run time would not.
std::function<void()> sets(std::string_view flag) {
    return [flag] { set_story_flag(flag); };
}

// The old kingdom

SPRITE(spr_pizzagoblin_idle);
// The shop hangs on the last of the three lines, so the first two change nothing.
struct obj_bombsellerNPC : obj_dialognpc {
    OBJECT(obj_bombsellerNPC, obj_dialognpc)
    obj_bombsellerNPC()
        : parent(spr_pizzagoblin_idle,
                 {dialog_create("Welcome to the bomb store! Mind the stock."),
                  dialog_create("Today we have: a bomb. Yesterday we had a roof."),
                  dialog_create("Take as many as you like. Whatever is under that lid was here before me.",
                                {}, open_shop)}) {}

    // The flag is set before the early return, so it is kept even when a spawner is already there.
    // Talking again then adds no second one.
    static void open_shop() {
        set_story_flag("ruin2");
        if (instance_exists<obj_baddiespawner>()) return;
        instance_create<obj_baddiespawner>(864, 946).content = kind_of<obj_pizzagoblinbomb>;
    }
};

SPRITE(spr_zavudud_idle);
// His flag moves obj_ghostsoldierNPC on: until zavudud2 is set, the soldier sends players to the
// complex, and afterwards to the arena.
struct obj_zavududNPC : obj_dialognpc {
    OBJECT(obj_zavududNPC, obj_dialognpc)
    obj_zavududNPC()
        : parent(
              spr_zavudud_idle,
              says(
                  "So it was you who broke my robot's heart. My arena. Now. Bring everybody you have beaten.",
                  sets("zavudud2"))) {}
};

SPRITE(spr_gnome4_idle);
struct obj_gnomeNPC : obj_dialognpc {
    OBJECT(obj_gnomeNPC, obj_dialognpc)
    obj_gnomeNPC()
        : parent(spr_gnome4_idle,
                 says("Pizzascape is out. Chateaux are in! Or was it the other way round? There, swapped.",
                      swap)) {}

    // Writes the opposite of what the flag holds, so that each talk turns it over: the first makes
    // it 1, the next 0 again.
    static void swap() { quick_ini_write_real("cutscene", "chateauswap", !story_flag("chateauswap")); }
};

// The coast

struct obj_fishermanNPC : obj_dialognpc {
    OBJECT(obj_fishermanNPC, obj_dialognpc)
    void dialog_func() override {
        // The flag is looked up at each talk, not when he is created, so his answer follows the
        // story even while players stay in the room.
        do_dialog(story_flag("space")
                      ? says("That's what I call a catch. It goes to the island.")
                      : says("No boat today. The last one went up, not out. Ask the rocket on the farm."));
    }
};

SPRITE(spr_videzedad_idle);
struct obj_boatmanNPC : obj_dialognpc {
    OBJECT(obj_boatmanNPC, obj_dialognpc)
    obj_boatmanNPC() : parent(spr_videzedad_idle) {}

    // Runners would be over the water before it has noticed.
    void room_start() override {
        // The bar is 96 pixels to his right and is tied to beachboat, the flag that dialog_func
        // sets once he has been given bottle and paper.
        bar_way(x + 96, says("Nobody runs to my beach! One SAILS to my beach. With me. When I feel like it."),
                "beachboat");
    }

    void dialog_func() override {
        // This has to be asked first. Bottle and paper still count after the boat has been given,
        // so without it the scene would play again at the next talk.
        if (story_flag("beachboat")) return do_dialog(says("Off you go. Wave when you sink."));
        if (!story_flag("bottle") || !story_flag("paper"))
            return do_dialog(says("I want to write to my muscles. No bottle, no paper: no boat."));
        // Set before the scene starts and not at its end, so that talking to him again leads to
        // the farewell, however far the scene has come.
        set_story_flag("beachboat");
        // The steps run in this order. The first wait keeps the boat from appearing while he is
        // still speaking, and his second line can then speak of a boat that is there.
        play_scene({
            cutscene_do_dialog(says("A bottle! And paper! Now I only need to learn to write.")),
            cutscene_waitfor_dialog(),
            cutscene_set_player_actor(),
            [] { instance_create<obj_motorboat>(boat_x, boat_y); },
            cutscene_do_dialog(says("The boat is yours. Stand on it and look up, as if you prayed.")),
            cutscene_waitfor_dialog(),
        });
    }

  private:
    static constexpr double boat_x = 1600, boat_y = 544;
};

// The waste

// Whoever comes too close has a fight to look forward to.
SPRITE(spr_playerV_idle);
// He is no obj_dialognpc, since nobody has to talk to him: step watches the distance by itself.
// First comes a warning, then a blow, and when the players have recovered from it, the challenge.
struct obj_vigilanteNPC : Actor {
    OBJECT(obj_vigilanteNPC, Actor)
    obj_vigilanteNPC() { drawn_as(*this, spr_playerV_idle); }

    void step() override {
        // Nothing is measured while a dialog is open, so nobody is struck while the warning is
        // still being read.
        if (instance_exists<obj_dialogcontroller>()) return;
        bool anybody_hurt = false;
        with_players([&](obj_player& player) {
            // Only the distance across counts. A player far above or below him is as close as one
            // who stands beside him.
            const double distance = std::abs(player.x - x);
            if (!warned && distance < warns_within) {
                // One warning does for all players and is not taken back. Whoever triggers it at
                // 250 pixels is struck on coming within 200, and so is a partner who was never
                // addressed.
                warned = true;
                do_dialog(says("Not one step closer!", sets("vigilante1")));
            } else if (warned && distance < strikes_within && player.state != actor) {
                // The blow may have no effect, so the state before and after tells whether it
                // landed. Only then is there a recovery to wait for; otherwise he tries again in a
                // later step.
                const actor_state before = player.state;
                scr_hurtplayer(player, *this);
                waitforhurt |= player.state != before;  // not yet safe from the last blow
            }
            // Read after the blow, so that a player who was hurt just now already counts and the
            // challenge can't come in the same frame.
            anybody_hurt |= is_any(player.state, hurt, ratmounthurt);
        });
        // With two players the challenge waits until neither is hurt, even if only one of them was
        // struck by him.
        if (!waitforhurt || anybody_hurt) return;
        // Cleared before he speaks, so one blow leads to one challenge. Another blow sets it
        // again.
        waitforhurt = false;
        do_dialog(says("You gotta fight me!", sets("vigilante1")));
    }

  private:
    static constexpr double warns_within = 300, strikes_within = 200;
    bool warned = false, waitforhurt = false;
};

SPRITE(spr_soldier_walk);
struct obj_ghostsoldierNPC : obj_dialognpc {
    OBJECT(obj_ghostsoldierNPC, obj_dialognpc)
    obj_ghostsoldierNPC() : parent(spr_soldier_walk) {
        image_blend = rgb(150, 220, 255);
        image_index = 5;  // with both feet on the ground
        image_speed = 0;
    }

    // Finds the first thing that is still missing, in the order of the story, and speaks of that.
    // With kidsparty and zavudud2 set but not zavudud3, he talks of the arena, even if the
    // gasoline has been found already. A new stage has to be put in at its place in the chain.
    void dialog_func() override {
        const auto done = [](std::initializer_list<std::string_view> flags) {
            return std::ranges::all_of(flags, story_flag);
        };
        if (!done({"kidsparty"}))
            do_dialog(says("A war, and nothing to ride to it. I have been bored to death."));
        else if (!done({"zavudud2"}))
            do_dialog(
                says("The robot is broken. Za Vudud has its heart, and warms himself with it in his complex.",
                     sets("zavudud1")));
        else if (!done({"zavudud3"}))
            do_dialog(says("The robot is broken. Za Vudud has taken its heart along to his arena."));
        else if (!done({"gasoline"}))
            do_dialog(
                says("It has a heart again, but no gasoline. They used to keep some behind the mansion."));
        else
            do_dialog(says("Gasoline! Climb on. I'd come along, but I have died there once.", power_on));
    }

    // The flag records that it has happened, while the loop starts the machine that is in the room
    // now, so players needn't come back for it.
    static void power_on() {
        set_story_flag("ghostsoldier");
        with<obj_pizzamech>([](obj_pizzamech& mech) { mech.poweredon = true; });
    }
};

// The fair

SPRITE(spr_canongoblin_idle);
SPRITE(spr_canongoblin_walk);
struct obj_hungrygoblinNPC : obj_dialognpc {
    OBJECT(obj_hungrygoblinNPC, obj_dialognpc)
    obj_hungrygoblinNPC() : parent(spr_canongoblin_idle) {}
    void dialog_func() override {
        // The invitation sets anarchist1, but the refusal sets nothing, so he can be asked again
        // and again until burger is set.
        do_dialog(story_flag("burger")
                      ? says("Is that a BURGER? Meet me at the factory wall. Bring ears you don't need.",
                             sets("anarchist1"))
                      : says("I could blow up that factory wall. On an empty stomach? Never. They have "
                             "burgers at the golf club."));
    }
};

SPRITE(spr_ufogrounded_walk);
struct obj_pinballNPC : obj_dialognpc {
    OBJECT(obj_pinballNPC, obj_dialognpc)
    obj_pinballNPC()
        : parent(spr_ufogrounded_walk,
                 says("You waited in line? Nobody ever has. Go ahead, the machine doesn't bite. It throws.",
                      unlock)) {}

    static void unlock() {
        set_story_flag("superpinball");
        // Every obj_door in the room is unlocked, not just the one to the machine. Another locked
        // door placed here would open as well.
        with<obj_door>([](obj_door& door) { door.locked = false; });
    }
};

SPRITE(spr_pizzaslug_idle);
struct obj_feeslugNPC : obj_dialognpc {
    OBJECT(obj_feeslugNPC, obj_dialognpc)
    obj_feeslugNPC() : parent(spr_pizzaslug_idle) {}
    void dialog_func() override {
        // The later stage is asked for first, because the beer still counts once the fee is paid.
        // The flag set here is the same one that obj_feebarrier waits for.
        do_dialog(story_flag("exitfee")
                      ? says("Go on. I never saw you. I never see anybody, after that beer.")
                  : story_flag("beer")
                      ? says("The exit fee is... is that a beer? The exit fee is a beer.", sets("exitfee"))
                      : says("The exit fee is nine hundred thousand million. Or a beer. The pub has some, if "
                             "you beat its pinball."));
    }
};

// The town behind it

SPRITE(spr_playerN_idle);
struct obj_zevodNPC : obj_dialognpc {
    OBJECT(obj_zevodNPC, obj_dialognpc)
    obj_zevodNPC() : parent(spr_playerN_idle) {}
    void dialog_func() override {
        // Talking to him only sets noise1. What changes his answer is noise2, the flag that
        // obj_zevodbarrier is tied to as well.
        do_dialog(
            story_flag("noise2")
                ? says("Fine. You fought me. Don't tell my viewers.")
                : says("This balcony is reserved for people who have beaten ME. On TV. In the arena. As if!",
                       sets("noise1")));
    }
};

struct obj_hatNPC : obj_dialognpc {
    OBJECT(obj_hatNPC, obj_dialognpc)
    obj_hatNPC() : parent(spr_playerV_idle) {}
    void dialog_func() override {
        // Both flags are needed: hat1 comes from talking to him, so a player who has hat3 without
        // it still gets this dialog first. The flag hat2 only chooses the words.
        if (!story_flag("hat1") || !story_flag("hat3"))
            return do_dialog(says(
                story_flag("hat2")
                    ? "You have caught it! Now wash it, before it runs. The laundry is below the party."
                    : "My hat has seen things. Wash it. It's somewhere up there, too ashamed to come down.",
                show_hat));
        // No flag closes this scene, so it plays at each further talk. The jetpack is therefore
        // created as unique, and it appears while he is still speaking.
        play_scene({
            cutscene_do_dialog(says("It smells of lemons. I don't know who I am any more. Take my jetpack.")),
            [] { instance_create_unique<obj_noisejetpack>(498, 952); },
            cutscene_waitfor_dialog(),
        });
    }

    // Whoever looks up at once sees it.
    static void show_hat() {
        // The flag alone would show nothing at this moment, so the hat is also created right away.
        set_story_flag("hat1");
        instance_create_unique<obj_hattreasure>(752, 754);
    }
};

struct obj_anarchistNPC : obj_dialognpc {
    OBJECT(obj_anarchistNPC, obj_dialognpc)
    obj_anarchistNPC() : parent(spr_canongoblin_idle) {}

    void dialog_func() override {
        // The steps below run in later frames, long after this function has returned. They hold
        // him by a Ref of their own instead of through this.
        const Ref<obj_anarchistNPC> self(*this);
        // A step that returns a bool is repeated until it is true: the scene waits while any bomb
        // exists, and later while walks_off returns false. The other lambda here, which throws the
        // bomb, runs once. The bomb must exist before the wait for its end, or that wait would be
        // over at once.
        auto* scene = play_scene({
            cutscene_do_dialog(says("Nice wall. Want to see it from the other side?")),
            cutscene_waitfor_dialog(),
            cutscene_set_player_actor(),
            cutscene_wait(20),
            [=] { self->throw_bomb(); },
            [] { return !instance_exists<obj_pizzagoblinbomb>(); },
            cutscene_wait(10),
            cutscene_do_dialog(
                says("That's what I call a door! I'm off, before somebody wants to see my papers.",
                     sets("anarchist2"))),
            cutscene_waitfor_dialog(),
            cutscene_set_player_actor(),
            [=] { return self->walks_off(); },
            cutscene_set_player_normal(),
        });
        // There may be no scene to change, so the pointer is checked first.
        if (scene) scene->persistent = false;  // whoever leads players away leaves it behind
    }

  private:
    void throw_bomb() {
        auto& bomb = instance_create<obj_pizzagoblinbomb>(x, y);
        bomb.lit = true;
        bomb.movespeed = 7;
        // Up is negative, so the bomb is thrown in an arc and does not just roll off.
        bomb.vsp = -8;
    }
    // Down through the hole that he has blown. Nobody waits for who is out of sight, or can't go on.
    bool walks_off() {
        // Kept from before the collision step, to see whether he has moved at all in this frame.
        const double before = x;
        sprite_index = spr_canongoblin_walk;
        hsp = 8;
        scr_collide(*this);
        // Standing still counts only on the ground. While he falls through the hole, x may stay
        // the same against its side, and he must be allowed to fall on.
        const bool stuck = grounded && x == before;
        // He goes on only while he moves, is left of the room's right edge and is in view. If he
        // were blocked in view and this did not end, the scene would never reach the step that
        // gives players back their control.
        if (!stuck && x < room::width() && bbox_in_camera(*this, view())) return false;
        // Nothing may use him after this; the one step that follows concerns only the players.
        instance_destroy(*this);
        return true;
    }
};

// Who lets nobody past

struct Barrier : Instance {
    // Holds a passage at its own x with a refusal, tied to one story flag. The kinds below differ
    // only in flag and words. Since until is a view, the flag's name has to be a literal or
    // something else that lasts as long as the barrier.
    OBJECT(Barrier, Instance)
    explicit Barrier(std::string_view until = {}, std::string refusal = {})
        : until(until), refusal(std::move(refusal)) {}
    // The refusal is copied into the line, not moved, so the barrier still has its words if the
    // room starts again.
    void room_start() override { bar_way(x, says(refusal), until); }

  private:
    std::string_view until;
    std::string refusal;
};
// Its flag is set by obj_feeslugNPC, when he is talked to after the beer has been found.
struct obj_feebarrier : Barrier {
    OBJECT(obj_feebarrier, Barrier)
    obj_feebarrier() : Barrier("exitfee", "Halt! Nobody leaves without the exit fee.") {}
};
struct obj_zevodbarrier : Barrier {
    OBJECT(obj_zevodbarrier, Barrier)
    obj_zevodbarrier() : Barrier("noise2", "Ah-ah-ah! VIPs only. And you're barely an IP.") {}
};

}  // namespace
