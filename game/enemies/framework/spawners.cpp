// What brings enemies into a room while it is played. None of them is placed in it, so none is remembered:
// what works only once remembers itself.

#include "game/enemies/framework/spawners.h"

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/roster/enemies.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/spikes.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/random.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

SPRITE(spr_giantslime);
SPRITE(spr_giantslimethrow);
SOUND(sfx_collectpizza);
SOUND(sfx_ambush);
SOUND(sfx_slimethrow1);
SOUND(sfx_slimethrow2);

constexpr double lets_out = 5;     // frame of its animation
constexpr double refreshes = 100;  // frames, once the last is gone
constexpr double dazed = 50, thrown_up = -5;
constexpr double above_spawner = 20, above_aggressive = 35;

void light(Instance& newcomer) {
    if (is_a<obj_pizzagoblinbomb>(newcomer)) static_cast<obj_pizzagoblinbomb&>(newcomer).lit = true;
}

Kind slime() { return find_kind("obj_cheeseslime"); }

}  // namespace

// Spawners

void obj_baddiespawner::settings(Settings& with) {
    parent::settings(with);
    with.field("content", content);
    with.field("countdown", countdown);
    with.field("refresh", refresh);
}

// Has to be asked step after step, since it also starts the animation: once refresh has run out it
// sets the speed, and it answers true on frame 5. At 0.35 a frame the index can stay there for
// more than one step; resetting refresh keeps a second newcomer from following at once.
bool obj_baddiespawner::opens() {
    if (refresh > 0 || !content) return false;
    image_speed = 0.35;
    if (std::floor(image_index) != lets_out) return false;
    refresh = refreshes;
    return true;
}

// Needs a content that isn't null, which opens() has checked. Each value is set only on a newcomer
// of the type that has it; a bomb gets its countdown but isn't lit.
Instance& obj_baddiespawner::let_out(double above) {
    Instance& newcomer = instance_create(x, y - above, content);
    if (is_a<Enemy>(newcomer)) static_cast<Enemy&>(newcomer).important = true;
    if (is_a<obj_movingspike>(newcomer)) static_cast<obj_movingspike&>(newcomer).important = true;
    if (is_a<Actor>(newcomer) && !platformid.names_nobody())
        static_cast<Actor&>(newcomer).platformid = platformid;
    if (is_a<obj_pizzagoblinbomb>(newcomer))
        static_cast<obj_pizzagoblinbomb&>(newcomer).countdown = countdown;
    return newcomer;
}

// A bomb is only thrown up: in any state but its own nobody could pick it up.
void obj_baddiespawner::daze(Instance& newcomer) const {
    if (!is_a<Actor>(newcomer)) return;
    static_cast<Actor&>(newcomer).vsp = thrown_up;
    if (!is_a<Enemy>(newcomer)) return;
    static_cast<Enemy&>(newcomer).state = stun;
    // scr_enemy_stun takes 0.5 to 1 off this in a frame, by the heat: 50 lasts 100 frames at the
    // lowest and 50 at the highest, less for an elite on the ground.
    static_cast<Enemy&>(newcomer).stunned = dazed;
}

// Back to the first frame and at rest, so that the next opening has to run up to frame 5 again.
void obj_baddiespawner::animation_end() { image_index = image_speed = 0; }

void obj_baddiespawner::step() {
    if (!baddieid) --refresh;
    if (opens()) {
        Instance& newcomer = let_out(above_spawner);
        newcomer.image_xscale = double(image_xscale);
        daze(newcomer);
        baddieid = newcomer;
    }
    scr_collide(*this);
}

void obj_baddiespawnernograv::step() {
    if (!baddieid) --refresh;
    if (!opens()) return;
    Instance& newcomer = let_out(above_spawner);
    newcomer.image_xscale = double(image_xscale);
    baddieid = newcomer;
}

void obj_agressivebaddiespawner::step() {
    const auto is_free = [](const Ref<Instance>& slot) { return !slot; };
    // Each free slot takes one off: with four free, 100 is gone in 25 frames, with one free in
    // 100. Only this countdown depends on the camera; an opening already due goes on out of sight.
    if (point_in_camera(x, y, view())) refresh -= double(std::ranges::count_if(made, is_free));
    const auto slot = std::ranges::find_if(made, is_free);
    // The slot is tested first because opens() resets refresh when it answers true: with four
    // about, an opening would be spent on nobody.
    if (slot == made.end() || !opens()) return;
    Instance& newcomer = let_out(above_aggressive);
    daze(newcomer);
    *slot = newcomer;
}

namespace {

// One lit bomb after the other
struct obj_spawner_goblinraid : Instance {
    OBJECT(obj_spawner_goblinraid, Instance)
    obj_spawner_goblinraid() { drawn_as(*this, spr_baddiespawner, 1, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }

    // There is no opening animation here: the newcomer appears in the step in which refresh
    // reaches 0, at the spawner's own spot. A content that is no bomb comes too, without fuse or
    // light.
    void step() override {
        if (!baddieid) --refresh;
        if (refresh > 0 || !content) return;
        Instance& newcomer = instance_create(x, y, content);
        newcomer.image_xscale = double(image_xscale);
        if (is_a<obj_pizzagoblinbomb>(newcomer)) static_cast<obj_pizzagoblinbomb&>(newcomer).countdown = fuse;
        light(newcomer);
        baddieid = newcomer;
        refresh = pause;
    }

  private:
    static constexpr double fuse = 50, pause = 20;

    Kind content = kind_of<obj_pizzagoblinbomb>;
    Ref<Instance> baddieid;
    double refresh = pause;
};

// A slime as large as a house throws cheese at who comes near.
struct obj_cheeseballspawner : Instance {
    OBJECT(obj_cheeseballspawner, Instance)
    obj_cheeseballspawner() {
        drawn_as(*this, spr_giantslime, 1);
        mask_index = spr_baddiespawner;
    }

    // The sprite serves as its state: at rest it waits for refresh and a player; throwing, it lets
    // go one ball on frame 1 and rests again after the last frame. refresh also falls while nobody
    // is near, so after a long wait the throw starts as soon as somebody comes.
    void step() override {
        --refresh;
        if (sprite_index == spr_giantslime) {
            if (refresh > 0 || !sees_somebody()) return;
            sprite_index = spr_giantslimethrow;
            image_index = 0;
            shot = false;
        } else if (std::floor(image_index) == 1 && !shot) {
            throw_ball();
        } else if (on_last_frame()) {
            sprite_index = spr_giantslime;
            refresh = refreshes;
        }
    }

  private:
    bool sees_somebody() const {
        return any_player(
            [&](const obj_player& player) { return distance_to_pos(x, y, player.x, player.y, 400, 400); });
    }

    void throw_ball() {
        // Set before the return below, or each further step on frame 1 would throw again, or
        // repeat the sounds when the kind isn't found.
        shot = true;
        scr_soundeffect_randompitch(sfx_slimethrow1, 0.8, 1.2);
        scr_soundeffect_randompitch(sfx_slimethrow2, 0.8, 1.2);
        const Kind ball = find_kind("obj_cheeseball");
        if (!ball) return;
        Instance& thrown = instance_create(x + 10 * image_xscale, y - 6, ball);
        thrown.image_xscale = double(image_xscale);
        if (is_a<Actor>(thrown)) static_cast<Actor&>(thrown).vsp = -5;
    }

    double refresh = 100;
    bool shot = false;
};

struct obj_boulderspawner : Instance {
    OBJECT(obj_boulderspawner, Instance)
    obj_boulderspawner() { drawn_as(*this, spr_baddiespawner, 1, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }

    // Unless the room sets a cooldown, the first boulder comes in the first step. The count runs
    // while the boulder exists: one that lasts 200 frames is followed about 300 later, one that
    // outlasts the 500 is replaced as soon as it is gone.
    void step() override {
        if (cooldown <= 0 && !boulderID) {
            auto& boulder = instance_create<obj_boulder>(x, y);
            boulder.image_xscale = double(image_xscale);
            boulderID = boulder;
            create_particle(x, y, particle_genericpoof);
            cooldown = 500;
        }
        if (cooldown > 0) --cooldown;
    }

  private:
    Ref<obj_boulder> boulderID;
    double cooldown = 0;
};

// Points from which one enemy comes, once in a run: out of an ambush, or with the escape

struct SpawnPoint : Marker {
    OBJECT(SpawnPoint, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }
    void room_start() override {
        if (remembers(global.baddieroom, *this)) instance_destroy(*this);
    }
    // Whichever alarm rings, it brings the enemy. The point is used up even without a content, and
    // it is remembered at the spawn, not at the enemy's death.
    void alarm_rings(int) override {
        global.baddieroom.push_back(id());
        if (content) {
            Instance& newcomer = instance_create(x, y, content);
            newcomer.image_speed = 0.35;
            newcomer.image_xscale = double(image_xscale);
            if (is_a<obj_baddie>(newcomer)) newcomer.room_start();  // it finds its feet
            light(newcomer);
            instance_create<obj_pizzaportalfade>(newcomer.x, newcomer.y);
        }
        instance_destroy(*this);
    }

    Kind content = slime();
};

struct obj_supriseenemy : SpawnPoint {
    OBJECT(obj_supriseenemy, SpawnPoint)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }

    int trigger = 0;
};

// Who walks into it calls everybody who has the same number.
struct obj_supriseenemyarea : Marker {
    OBJECT(obj_supriseenemyarea, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }
    void room_start() override {
        if (remembers(global.baddieroom, *this)) instance_destroy(*this);
    }

    int trigger = 0;
};

// Nothing is spawned inside the loop: an alarm of 1 leaves that to alarm_rings(), where each point
// remembers itself. The area is remembered separately and then goes, so it calls only once.
const OnTouch<obj_supriseenemyarea, obj_player> ambush([](obj_supriseenemyarea& area, obj_player&) {
    global.baddieroom.push_back(area.id());
    if (!audio::playing(sfx_collectpizza)) scr_soundeffect(sfx_ambush);
    with<obj_supriseenemy>([&](obj_supriseenemy& point) {
        if (point.trigger == area.trigger) point.alarm[0] = 1;
    });
    instance_destroy(area);
});

struct obj_escapeenemy : SpawnPoint {
    OBJECT(obj_escapeenemy, SpawnPoint)
    void room_start() override {
        parent::room_start();
        // The parent may just have destroyed this point, hence alive(). panic is read only here:
        // an escape that begins while the room is being played doesn't by itself set off the
        // points in it.
        if (alive() && global.panic) alarm[0] = 5;
    }
};

// Enemies fall out of the sky around the leading player.
struct obj_enemyrain : Marker {
    OBJECT(obj_enemyrain, Marker)
    void create() override { alarm[2] = pause; }
    // The alarm is set again first, so the rain goes on after a pass that drops nobody. The limit
    // counts every obj_baddie, not just those from the sky: at 19 one more falls, at 20 none.
    void alarm_rings(int) override {
        alarm[2] = pause;
        if (instance_number<obj_baddie>() < most) drop_near(player1());
    }

  private:
    static constexpr int pause = 150, most = 20;
    static constexpr int patience = 1000;  // steps of a search for free air
    static constexpr double spread = 500, above = 200, off_walls = 200;

    // Starts up to 500 to either side of the player and 200 above, then for each kind of obstacle
    // moves down from what is overhead and up from what is below.
    static void drop_near(const obj_player& player) {
        Point at{player.x + random_range(-spread, spread), player.y - above};
        for (Kind kind : {kind_of<obj_solid>, kind_of<obj_slope>, kind_of<obj_destructibles>}) {
            search(at, kind, -50, 1, player.x);
            search(at, kind, 50, -1, player.x);
        }
        // The cast below needs each of these names to be a kind of obj_baddie.
        const Kind kind =
            find_kind(chance.one_of({"obj_cheeseslime", "obj_sausageman", "obj_pizzagoblin", "obj_pizzaboy",
                                     "obj_weenie", "obj_rancher", "obj_noisegoblin"}));
        if (!kind) return;
        // std::max keeps the upper bound from falling below the lower, which std::clamp requires:
        // a room 300 wide would give 100, and gets 200. At 960 the range is 200 to 760.
        auto& enemy = static_cast<obj_baddie&>(instance_create(
            std::clamp(at.x, off_walls, std::max(off_walls, room::width() - off_walls)), at.y, kind));
        instance_create<obj_pizzaportalfade>(enemy.x, enemy.y);
        enemy.important = true;
        enemy.state = stun;
        enemy.stunned = dazed;
    }

    // Away from what it is stuck in, and toward the player
    static void search(Point& at, Kind kind, double edge, double down, double player_x) {
        // Looks 50 to either side at the given height, and with each try moves one pixel down or
        // up and one toward the player's x. After 1000 tries the point stays where it has got to,
        // so the loop ends even where everything is solid.
        for (int left = patience; left > 0 && (collision_point(at.x + 50, at.y + edge, kind) ||
                                               collision_point(at.x - 50, at.y + edge, kind));
             --left) {
            at.y += down;
            at.x += at.x > player_x ? -1 : 1;
        }
    }
};

}  // namespace
