#pragma once

#include "game/bosses/framework/timer_controller.h"
#include "game/bosses/framework/versus.h"
#include "game/common/actor_state.h"

struct par_boss;
struct obj_player1;

// A match against a boss: who fights whom, then rounds of 45 seconds with a bell, a countdown and a way back
// to the corners before each, and at the end the last blow. Both players have one health and fill one super
// meter. Whoever wins or loses, it ends where the four doors are.
struct obj_bosscontrollerOLD : obj_bosscontroller {
    OBJECT(obj_bosscontrollerOLD, obj_bosscontroller)
    obj_bosscontrollerOLD();

    void create() override {}
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;
    void draw_gui() override;

    bool is_over() const;         // the last blow has fallen: nobody hurts anybody any more
    void announce_second_life();  // the boss only seems to be beaten
    void announce(std::string_view words);
    double frames_left() const { return round_timer; }

    // Of the match:
    //     arenaintro          who fights whom
    //     arenaround          the countdown before a round
    //     normal              the fight
    //     transitioncutscene  the last blow
    //     victory, gameover   a moment later
    actor_state state = actor_state::arenaintro;
    int round_count = 1, round_max = 6;
    void (*startroundfunc)() = nullptr;  // what a room adds to its rounds
    void (*endroundfunc)() = nullptr;

    double player_hpmax = 1500, player_hp = player_hpmax;
    double super = 0;  // at 1000, shoot begins the super attack

  private:
    par_boss* boss() const;
    void introduce();
    void count_down();
    void call_to_corners();
    void start_round();
    void fight();
    void offer_super_attack();
    void end_round();
    void decide_on_time();
    void end(actor_state as);
    void begin_second_life();
    void leave();
    void draw_rivals(const obj_player1& player, const par_boss& opponent) const;

    VersusIntro intro;
    int intro_buffer = VersusIntro::frames;
    int timer_buffer = 0;  // frames of the countdown left
    int bell_buffer = 0;
    bool fakedeath = false;
    double fade = 1;  // the white of the end
    double round_x = 480, round_y = 641, bg_super_y = 0;
    double portrait_index = 0;
    std::string_view message;
    int message_buffer = 0;  // frames for which it is still shown
};
