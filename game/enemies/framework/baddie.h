#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/sprites.h"

struct obj_player;

// What the enemies' shared states work on: ordinary enemies and bosses. Times are frames.
struct Enemy : Actor {
    OBJECT(Enemy, Actor)
    Enemy() {
        state = actor_state::walk;
        movespeed = 1;
        grounded = true;
    }

    enum Alarm { flight_trail = 1, flash_ends = 2, bang = 3, rage_trail = 4 };

    double hp = 1, maxhp = 1;
    double invtime = 0;       // no hit counts
    bool invincible = false;  // nothing does
    bool destroyable = true;  // hits, throws and weapons may end it
    bool instantkillable = true, killbyenemy = true, parryable = true;
    bool hittable = true;                       // by a lunge
    bool groundpound = true, shakestun = true;  // slams that shake the floor stun it
    bool mach3destroy = false, instakilled = false, killprotection = false;
    bool important = false;  // an extra, for whose end there is no reward
    bool elite = false;
    double elitehit = 0;  // hits that an elite still takes
    bool elitegrab = false;

    double stunned = 0;                       // time left
    bool thrown = false, linethrown = false;  // flies; straight on, through blocks
    double stuntouchbuffer = 0;               // running into it does nothing
    int grabbedby = 0;                        // 1 or 2: the player who last held or hit it

    Sprite idlespr, walkspr, turnspr, landspr, stunfallspr, scaredspr, ragespr, spr_dead = spr_baddie_dead;
};

// The parent of every ordinary enemy. A kind is one file in roster/: its constructor lists what the kind is
// made of, and where it behaves in its own way, it answers one of the virtual functions below. Each has a
// usual answer, and the shared states ask them; see states.h. The draw controller draws all enemies, in their
// colours.
struct obj_baddie : Enemy {
    OBJECT(obj_baddie, Enemy)
    obj_baddie();

    // WHAT A KIND IS MADE OF

    // What is left out looks like walking; the dead look like any dead.
    struct Clothes {
        Sprite walk, idle = {}, turn = {}, land = {}, stun = {}, scared = {}, rage = {}, dead = {};
    };
    void wear(const Clothes& clothes);

    // It attacks a player who stands less than that many pixels to either side, and at most so many above or
    // below.
    struct Attack {
        double across = 0, down = 0;
        Sprite sprite = {};  // shown from its first frame
    } attack;

    // On one frame of the attack it lets go of something: see release().
    struct Throw {
        double throw_frame = -1;
        Sprite throw_sprite = {};  // shown from then on; none: the attack's goes on
        double reset_timer = 0;    // frames until it attacks again
    } throws;

    // An elite's answer to a player who comes near
    struct Rage {
        double across = 0, down = 60;
        bool only_ahead = false;
    } rages;

    // A weapon of this shape that it holds out for as long as it walks: whoever touches it is hurt.
    Sprite weapon;
    actor_state armed_in = actor_state::walk;  // or does something else; a rage counts, too

    bool walks = true;             // else it only stands there, in the state idle
    bool brave = false;            // else fast runners scare it
    bool turner = false;           // turns now and then, not only at walls
    double turnmax = 200;          // frames between those turns
    bool turnstart = false;        // turns round with its very first step
    bool walks_on_air = false;     // else it falls straight down
    bool use_collision = true;     // else it moves itself
    bool is_controllable = false;  // by a ghost
    bool elite_colors = false;     // elites wear the second column of its palette
    bool draws_itself = false;     // not the draw controller

    bool untouchable = false;  // has no contact box: no move and no weapon reaches it
    bool bombproof = false, fireproof = false, spikeproof = false, bulletproof = false, cowproof = false;
    bool swims = false;        // else water is its end
    bool wallproof = false;    // it flies through walls, or hangs in them: none crushes it
    bool crushproof = false;   // nor does a falling block
    bool tauntproof = false;   // a super taunt doesn't reach it
    bool rollproof = false;    // a tumbling player can't kill it
    bool bumpproof = false;    // and a running one can't push it about
    bool keeps_lives = false;  // an elite that no killing move ends at once
    double stars_above = 100;  // it sees stars when it is stunned for longer
    bool sees_stars = true;

    // WHAT IT DOES IN ITS OWN WAY

    virtual void run_state();         // its states; a kind with some of its own asks for those first
    virtual void look_for_trouble();  // begins its attack and its rage; every frame, after the state
    virtual bool dares(const obj_player& /*target*/) const { return true; }  // to attack who is near enough
    virtual void release() {}                                                // makes what it throws

    virtual void stride();      // sets the speed of its walk
    virtual void turn_round();  // at walls
    virtual void turn_at_ledge() { turn_round(); }
    virtual void charging() {}  // each frame of these states
    virtual void chasing() {}
    virtual void raging() {}

    virtual void stomped_by(const obj_player& player);
    virtual void struck_down_by(obj_player& player);  // by a killing move
    virtual bool falls_to_golf_ball() const { return destroyable && !invincible; }
    virtual bool feels_bodies() const { return true; }  // that are thrown into it
    virtual Sprite stunned_look() const { return thrown ? spr_dead : stunfallspr; }
    virtual bool strikes() const;                       // keeps its melee hitbox
    virtual double strikes_ahead() const { return 0; }  // so many pixels before it
    virtual bool spares(const obj_player& /*player*/) const { return false; }

    virtual bool strikes_with_body() const { return false; }  // for a taunt to turn back
    virtual void draw_along(Color /*color*/) const {}  // over it, in the colour that the light leaves it

    void enter_escape() override;
    virtual void leave_body();  // when it dies

    // WHAT ITS FILE MAY USE

    void walk_on();                  // as if nothing had been
    void show_once(Sprite gesture);  // stands until that has played, then walks on
    void recolor(double column);     // of its palette
    Color tint() const;              // over these colours, alive and dead
    bool has_hits_left() const { return elite && elitehit > 0; }
    template <class T>
    T& make(double ahead = 0, double below = 0) {  // so many pixels from it, with its facing
        T& made = instance_create<T>(x + ahead * image_xscale, y + below);
        if (made.image_angle == 0) made.image_xscale = image_xscale;  // else it is turned to where it flies
        return made;
    }

    // What the shared states remember

    double bombreset = 0;  // until it attacks again
    bool provoked = false;
    double ragebuffer = 0;  // until it rages again
    double scaredbuffer = 0;
    double turntimer = 0;
    double railmovespeed = 0;  // from a conveyor
    double momentum = 0, blur_effect = 0, rattime = 0, elitehp = 0;
    double stagger_buffer = -1, stagger_max = 45, stagger_jumpspeed = 4, stagger_movespeed = 1,
           stagger_dir = 1;
    Sprite pose;  // that it shows once
    Ref<Instance> dashcloudid, collisionbox;
    bool birdcreated = false, hitboxcreate = false, ragehitbox = false, boundbox = false;  // are with it
    bool savedsecretinvincible = false, secretjumped = false;
    Ref<obj_player> playerid, ratplayerid;  // who possesses it, whose rat has it in its mouth
    double possess_movespeed = 0;
    bool ministun = false;  // only the oldest kinds look at it

    // What a room file says of it
    bool escape = false;  // comes with the escape
    bool arena = false;   // waits for its wave
    double wave = 0;
    bool timedgate = false;  // exists while a timed gate's clock runs

    void settings(Settings& with) override;
    void create() override { image_xscale *= -1; }  // players come from the left
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void outside_room() override;
    void end_step() override;
    void draw() override {}
    void destroyed() override;
};

// Stands where its enemy stands, in the shape that the enemy had at first, and decides what a touch does to
// either. Touching an enemy never hurts a player: what enemies hit with does.
struct obj_baddiecollisionbox : Instance {
    OBJECT(obj_baddiecollisionbox, Instance)
    obj_baddiecollisionbox() { visible = false; }
    void step() override;

    Ref<obj_baddie> baddieID;
};

void read_setting(std::string_view text, actor_state& state);  // its number
