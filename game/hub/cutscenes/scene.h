#pragma once

#include <concepts>
#include <functional>
#include <vector>

#include "game/common/actor.h"

// A scene reads like its story: a list of steps, one after the other.
//
//     play_scene({
//         cutscene_set_player_actor(),
//         cutscene_change_room(hub_port),
//         [] { instance_create<obj_cheeseboat>(1024, -128); },
//         cutscene_wait(150),
//         ...
//
// The usual steps stand in actions.h. Whatever is special about a scene is a function right in its list.

struct obj_cutscene_handler;

// One step. It runs once a frame until it answers true; one that answers nothing is over at once. It may ask
// for the handler.
class scene_entry {
  public:
    template <class Action>
    requires std::invocable<Action&> || std::invocable<Action&, obj_cutscene_handler&> scene_entry(
        Action action)
        : is_over_([action](obj_cutscene_handler& handler) mutable {
              if constexpr (std::invocable<Action&, obj_cutscene_handler&>)
                  return answer([&] { return action(handler); });
              else
                  return answer(action);
          }) {}

    bool run(obj_cutscene_handler& handler) const { return is_over_(handler); }

  private:
    template <class Act>
    static bool answer(Act&& act) {
        if constexpr (std::is_void_v<decltype(act())>)
            return act(), true;
        else
            return act();
    }

    std::function<bool(obj_cutscene_handler&)> is_over_;
};

// Plays a scene, also through several rooms
struct obj_cutscene_handler : Instance {
    OBJECT(obj_cutscene_handler, Instance)
    obj_cutscene_handler() {
        persistent = true;
        visible = false;
    }
    void step() override;
    void cutscene_end_action();  // on to the next step

    std::vector<scene_entry> scene_info;
    std::size_t scene = 0;  // the step that runs
    int timer = 0;          // frames that it has waited
    bool loop = false;      // begins again when it is over
};

// Only one scene plays at a time: nullptr, if there is one already.
obj_cutscene_handler* play_scene(std::vector<scene_entry> scene_info);

// Again and again while the players are in this room, but for the time of other scenes: somebody who lets
// nobody past
void keep_playing(std::vector<scene_entry> scene_info);

bool scene_plays();  // one that will end

// A prop that scenes make, dress and move. The copy of a player wears its colours.
struct obj_actor : Actor {
    OBJECT(obj_actor, Actor)
    obj_actor() { paletteselect = 1; }
    void draw() override;
};
