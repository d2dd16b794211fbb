#pragma once

#include "game/actor.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/sprites.h"
#include "game/placed.h"

struct obj_player;

// What the enemies' shared states work on: ordinary enemies and bosses. Times are frames.
struct Enemy : Actor {
    OBJECT(Enemy, Actor)
    Enemy() {
        state = actor_state::walk;
        movespeed = 1;
        grounded = true;
    }

    double hp = 1, maxhp = 1;
    double invtime = 0;       // no hit counts
    bool invincible = false;  // nothing does
    bool destroyable = true;  // hits, throws and weapons may end it
    bool instantkillable = true, killbyenemy = true, hittable = true, parryable = true;
    bool groundpound = true, shakestun = true;  // slams that shake the floor stun it
    bool mach3destroy = false, instakilled = false, killprotection = false;
    bool important = false;  // an extra, for whose end there is no reward
    bool heavy = false;      // to carry
    bool elite = false;
    double elitehit = 0;  // hits that an elite still takes
    bool elitegrab = false;

    double stunned = 0;                       // time left
    bool thrown = false, linethrown = false;  // flies; straight on, through blocks
    double stuntouchbuffer = 0;               // running into it does nothing
    int grabbedby = 0;                        // 1 or 2: the player who last held or hit it

    Sprite idlespr, walkspr, turnspr, landspr, stunfallspr, scaredspr, ragespr, spr_dead = spr_baddie_dead;
};

// The parent of every ordinary enemy. A kind is one file in roster/. Its constructor lists what the kind is
// made of; what a room file sets comes after that. Where a kind behaves in its own way, it answers one of the
// virtual functions below: each has a usual answer, and the shared states ask them. The draw controller draws
// all enemies, in their colours.
struct obj_baddie : Enemy {
    OBJECT(obj_baddie, Enemy)
    obj_baddie();
    void settings(Settings& with) override;
    void create() override { image_xscale *= -1; }  // players come from the left
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void outside_room() override;
    void end_step() override;
    void draw() override {}
    void destroyed() override;

    // PARTS

    // What it wears in each role. It walks in what is left out.
    struct Clothes {
        Sprite walk, idle = {}, turn = {}, land = {}, stun = {}, scared = {}, rage = {}, dead = {};
    };
    void wear(const Clothes& clothes);
    void recolor(double column) {  // of its palette
        usepalette = true;
        paletteselect = column;
    }

    // Its attack begins when the player whom it is after stands beside it, up to so many pixels away.
    struct Attack {
        double across = 0, down = 0;
        Sprite sprite = {};  // shown from its first frame
    } attack;

    // What it throws or shoots leaves it on one frame of the attack: see release().
    struct Throw {
        double throw_frame = -1;
        Sprite throw_sprite = {};  // shown from then on; none: the attack's goes on
        double reset_timer = 0;    // until it attacks again
    } throws;

    // An elite's rage begins like an attack, but it is after the nearest player.
    struct Rage {
        double across = 0, down = 60;
        bool only_ahead = false;
        double image_speed = 0.5;
    } rages;

    bool brave = false;      // no runner scares it
    bool bombproof = false;  // explosions of bombs do nothing to it
    bool spikeproof = false;
    bool rollproof = false;         // a tumbling player doesn't kill it
    bool bumpproof = false;         // nor does a running one push it about
    bool keeps_lives = false;       // an elite that no killing move ends at once
    bool walks_on_air = false;      // else it falls straight down
    bool use_collision = true;      // else it moves itself
    bool has_elite_colors = false;  // an elite wears the second column of its palette
    bool sees_stars = true;         // while it is stunned for longer than stars_above
    double stars_above = 100;
    double ventilator_vsp = -5;
    bool is_controllable = false;  // by a ghost
    bool turner = false;           // turns every so often
    double turnmax = 200;          // that often
    bool turnstart = false;        // may turn; else the first occasion passes

    // BEHAVIOUR

    virtual void run_state();         // what it does now. A kind with states of its own asks for them first
    virtual void look_for_trouble();  // whether to attack or to rage, once a frame after its state
    virtual bool dares(const obj_player& /*target*/) const { return true; }  // to attack whom it could
    virtual void release() {}                                                // makes what it throws

    virtual void stride();      // the speed of a step
    virtual void turn_round();  // at walls and when it is time to
    virtual void turn_at_ledge() { turn_round(); }
    virtual void charging() {}  // what it does in these states
    virtual void chasing() {}
    virtual void raging() {}

    virtual void stomped_by(const obj_player& player);
    virtual bool feels_bodies() const { return true; }  // that are thrown into it
    virtual void count_hit();
    virtual bool strikes() const { return true; }       // its fork hitbox stays
    virtual double strikes_ahead() const { return 0; }  // so many pixels before it
    virtual void leave_body();                          // when it dies
    virtual void enter_escape();                        // when its spawn point lets it in
    virtual Sprite stunned_look() const { return thrown ? spr_dead : stunfallspr; }

    // For a kind's own file

    void walk_on();               // as if nothing had been
    void show_once(Sprite pose);  // stands still for as long as that takes, then walks on
    bool has_hits_left() const { return elite && elitehit > 0; }
    template <class T>
    T& make(double ahead = 0, double below = 0) {  // before it, with its facing
        T& made = instance_create<T>(x + ahead * image_xscale, y + below);
        made.image_xscale = image_xscale;
        return made;
    }

    // NOTES

    double railmovespeed = 0;  // from a conveyor
    double momentum = 0;
    double possess_movespeed = 0;
    double rattime = 0, blur_effect = 0;
    double dodgebuffer = 0;
    Ref<Instance> dashcloudid;
    Ref<obj_player> playerid, ratplayerid;  // who possesses it, whose rat has it in its mouth
    bool birdcreated = false, hitboxcreate = false, boundbox = false;  // its companions have been made
    bool ragehitbox = false;
    double stagger_buffer = -1, stagger_max = 45, stagger_jumpspeed = 4, stagger_movespeed = 1,
           stagger_dir = 1;
    double bombreset = 0;  // until it attacks again
    bool shot = false, provoked = false;
    bool stun_ = false,
         ministun = false;  // runners who crash into a wall set them; only the oldest kinds look
    double scaredbuffer = 0, ragebuffer = 0, ragedash = 0, ragecooldown = 0;
    double turntimer = 0;
    double steppy = 20;
    double elitehp = 0;
    Sprite pose;  // that it shows once
    bool savedsecretinvincible = false, secretjumped = false;
    Ref<Instance> santaID;

    bool escape = false;  // comes with the escape
    bool arena = false;   // waits for its wave
    double wave = 0;
    bool timedgate = false;  // exists while a timed gate's clock runs
};

void read_setting(std::string_view text, actor_state& state);  // its number
