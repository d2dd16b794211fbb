#pragma once

#include <map>
#include <string_view>
#include <vector>

#include "game/common/state_table.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"

// Damage by state; a state that isn't in it does none.
using hurtstate_map = std::map<actor_state, double>;

// The parent of the bosses that are fought in timed rounds. A kind is one file in arena/: its constructor
// lists what it is made of, run_state() asks the table of its own states first, and decide_attack() begins
// one of them. What all do alike is in states.h: the way to their corner, being hit, flying, getting up.
struct par_boss : Enemy {
    OBJECT(par_boss, Enemy)
    par_boss();

    // WHAT A KIND IS MADE OF

    hurtstate_map player_hurtstates;  // what it takes from players who touch it in these states
    hurtstate_map boss_hurtstates;    // what players lose who touch it in these of its own
    std::vector<actor_state> attacks_in, untouchable_in, passes_walls_in, trails_in;  // its states, too
    std::vector<actor_state> boss_unparryablestates;

    int max_phase = 1;                     // it begins a new one with each round
    std::vector<double> attack_max = {0};  // by phase: frames from one attack to the next
    double normal_spd = 6;
    Sprite fallspr, bumpspr, parryspr;
    Sprite defeatplayerspr;      // it has won on time
    Sprite vs_picture;           // before the match, if it has one
    std::string_view story_key;  // for who has beaten it
    using Actor::spr_palette;    // of the character whom it looks like, if it does

    // WHAT IT DOES IN ITS OWN WAY

    virtual void run_state();
    virtual void decide_attack() {}  // as soon as it is on its feet again
    virtual void clear_away() {}     // whatever it has left about: before a round, and when it goes

    // What blows do. Whoever adds something of its own calls these, too.
    virtual void boss_hurt(double damage, obj_player& player);    // a player strikes it
    virtual void boss_hurt_noplayer(double damage);               // something else does
    virtual void player_hurt(double damage, obj_player& player);  // its body strikes a player
    virtual void boss_destroy(obj_player& player);                // the last blow of the match
    virtual void player_destroy(obj_player& player);

    // WHAT ITS FILE MAY USE

    void set_phases(int phases);  // and the health for so many
    void begin(actor_state next, Sprite sprite);
    void attack_begins();  // the next one has to wait
    double attack_pause() const { return attack_max[std::size_t(phase - 1)]; }

    obj_player& target() const { return *targetplayer; }
    double side_of_target() const;             // -1 or 1; 0 right above or below it
    double side_of_centre() const;             // never 0
    double distance_across() const;            // to its target
    void face(double side);                    // 0: as it stands
    bool wall_ahead(double within = 1) const;  // the way it moves
    void lift_out_of_wall();                   // it may have flown into one

    // What the shared states and the match remember

    int phase = 1;
    double max_hp = 0;
    double attack_cooldown = 0;
    bool targetstunned = false;  // it was hit since its last attack: one more, and it strikes back at once
    double targetxscale = 1;     // how it turns when its target is right above or below it
    double inv_timer = -1, jugglecount = 0, taunt_buffer = 0;
    actor_state hitstate = actor_state::normal;  // in which it comes out of a hit-stop
    Ref<obj_player> targetplayer, lastplayerid;  // whom it fights; with whom it had the last blow
    bool attacking = false, colliding = true;
    bool beaten = false, playerdestroyed = false;  // the last blow has fallen

    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void end_step() override;
    void destroyed() override;
    void draw() override;

  protected:
    bool strike(double damage, obj_player& player);  // false: the match is over

  private:
    void count_in_series();
};

bool is_parrying(const obj_player& player);  // in the first frames of a taunt

// What a boss attacks with, beside its body. Hurts one player once.
struct obj_bosshitbox : Actor {
    OBJECT(obj_bosshitbox, Actor)

    virtual void parry();                                    // from now on it is the bosses that it hurts
    virtual double side_of(const obj_player& player) const;  // from which it strikes him

    double dmg = 30;
    bool parryable = false, parried = false;
    bool collisioned = false;  // it has hurt somebody
};

// Hurts whom it reaches, but for bosses
struct obj_dynamiteexplosion_boss : obj_bosshitbox {
    OBJECT(obj_dynamiteexplosion_boss, obj_bosshitbox)
    obj_dynamiteexplosion_boss();
    void create() override;
    void animation_end() override { instance_destroy(*this); }
};
