// Monsters of an older make. They look for players by themselves, and find whoever has been fast. Only rooms
// place them.

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/state_table.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/monsters.h"
#include "game/enemies/sprites.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/progression/hallways.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Drives three monsters by one pattern: waits() takes the step while a monster hasn't been woken,
// otherwise its StateTable runs the function for its state, and scr_collide comes last in either
// case. Those functions set speed, sprite and the next state, and they share the senses of
// OlderMonster, which the distances below tune. The robot also works with a second object, its
// hand, and they know each other through Refs. The robot stays in its throwing state until the
// hand comes home and sends it back to the chase.
SPRITE(spr_robotmonsterhand);

constexpr double walk_speed = 2, chase_speed = 6, speeds_up = 0.2, brakes = 0.4, beside = 16;
constexpr double looks_back_every = 200;  // frames
constexpr double sees_across = 400, sees_down = 100, knows_across = 480, knows_down = 270;
constexpr double loses_across = 700, loses_down = 400;
constexpr double reach_across = 150, reach_up = 60, slides_within = 200;
constexpr double highest_ceiling = 12 * 32, over_wall = 8, ahead = 16, stays_over = 20;

struct OlderMonster : obj_monster {
    OBJECT(OlderMonster, obj_monster)
    OlderMonster() { state = normal; }
    using obj_monster::wears;

    const obj_player& target() const { return nearest_player(*this); }
    bool is_near(double across, double down) const {
        return std::abs(target().x - x) < across && std::abs(target().y - y) < down;
    }
    void face_target() { face(*this, target()); }
    void walk_on() {
        state = normal;
        show(*this, wears.walk);
    }
    // The escape puts it back to where it came in. There it waits until something wakes it, as others do.
    bool waits() {
        // True means that this step is used up, even if the monster has just been woken; its table
        // starts on the next one.
        if (!is_any(state, introidle, intro)) return false;
        hsp = 0;
        lie_in_wait();
        // The tables here know chase but not monsterchase, so the common state is translated.
        if (state == monsterchase) state = chase;
        return true;
    }
    void run(double speed) {
        sprite_index = speed != 0 ? wears.chase : wears.idle;
        hsp = image_xscale * speed;
    }
    // Somebody fast is heard on the whole screen; others have to be seen, ahead of it.
    bool hears_runner() const { return global.monsterspeed >= 1 && bbox_in_camera(*this, view()); }
    bool notices() const {
        // A monster at 100 that looks left has a target at 60 ahead of it (-40 times -1 is 40) and
        // one at 140 behind it.
        const bool is_ahead = (target().x - x) * image_xscale > 0;
        return hears_runner() || (is_ahead && is_near(sees_across, sees_down) &&
                                  !collision_line(x, y, target().x, target().y, kind_of<obj_solid>));
    }
    bool is_at_end() const {
        // Looks one step ahead by means of hsp, so callers have to set hsp first. The line runs
        // down to the bottom of the room, so only a bottomless gap counts as an end; a ledge with
        // ground somewhere below it doesn't.
        const bool could_land = collision_line(x + hsp, y, x + hsp, room::height(), kind_of<Terrain>);
        return !could_land || scr_solid(*this, x + hsp, y) ||
               (place_meeting<obj_hallway>(*this, x + hsp, y) && !touches<obj_hallway>(*this));
    }

    double turnbuffer = looks_back_every;
};

// The robot looks back now and then, and throws its hand up to who is above it.

struct obj_robotmonsterOLD : OlderMonster {
    OBJECT(obj_robotmonsterOLD, OlderMonster)
    obj_robotmonsterOLD() {
        wear({.introidle = spr_monstershroom_idle,
              .intro = spr_monstershroom_idle,
              .idle = spr_monstershroom_idle,
              .walk = spr_monstershroom_walk,
              .chase = spr_monstershroom_chase,
              .dead = spr_monstershroom_dead});
    }
    void step() override;

    Ref<Instance> throw_inst;
};

struct obj_robotmonsterhand : obj_monster {
    OBJECT(obj_robotmonsterhand, obj_monster)
    obj_robotmonsterhand() {
        wear({.introidle = spr_robotmonsterhand, .dead = spr_robotmonsterhand});
        state = throwing;
    }
    void step() override;
    // Runs for a plain destroy, and ends every robot in the room. The hand's own ways out in step
    // are the quiet ones, so that coming home doesn't do this.
    void destroyed() override { with<obj_robotmonsterOLD>(instance_destroy); }  // shot

    static constexpr double length = 256, speed = 8;
    Ref<obj_robotmonsterOLD> baddieID;

  private:
    bool returns = false;
};

void obj_robotmonsterhand::step() {
    auto* robot = baddieID.get();
    if (!robot) return instance_destroy_quietly(*this);
    // Aimed anew on each step of the way back, so the hand also finds a robot that has moved.
    if (returns) angle = point_direction(x, y, robot->x, robot->y);
    x += lengthdir_x(speed, angle);
    y += lengthdir_y(speed, angle);
    // Flying straight, it has gone 256 after 32 steps, which isn't yet more than length; the 33rd
    // makes it 264 and turns it round.
    returns = returns || point_distance(x, y, xstart, ystart) > length;
    // The robot is looked for only on the way back, because the hand starts out on top of it.
    if (!returns || !place_meeting<obj_robotmonsterOLD>(*this, x, y)) return;
    // Only a robot that still waits for its hand is sent on; any other state is left alone.
    if (robot->state == throwing) robot->state = chase;
    instance_destroy_quietly(*this);
}

void scr_robot_detect(OlderMonster& robot) {
    if (!robot.notices()) return;
    robot.state = chase;
    show(robot, robot.wears.chase);
}

void scr_robot_normal(obj_robotmonsterOLD& robot) {
    robot.sprite_index = robot.wears.walk;
    robot.hsp = robot.image_xscale * walk_speed;
    if (robot.is_at_end()) robot.image_xscale *= -1;
    if (--robot.turnbuffer <= 0) {
        robot.turnbuffer = looks_back_every;
        robot.state = turn;
        show(robot, robot.wears.idle);
        // It looks back for the length of the idle animation. scr_robot_turn then turns it once
        // more, so it goes on the way it went before.
        robot.image_xscale *= -1;
    }
    // Comes last, so that noticing a player overrides a turn begun on this same step.
    scr_robot_detect(robot);
}

void scr_robot_turn(obj_robotmonsterOLD& robot) {
    robot.hsp = 0;
    scr_robot_detect(robot);
    // The detection above may already have started a chase, and that mustn't be undone by walk_on.
    if (robot.state != turn || !robot.on_last_frame()) return;
    robot.image_xscale *= -1;
    robot.walk_on();
}

void scr_robot_chase(obj_robotmonsterOLD& robot) {
    const obj_player& target = robot.target();
    robot.face_target();
    // The room's height as the second distance leaves only the horizontal one to count. It stops
    // within 16 of the target rather than shake to and fro beneath it.
    robot.run(robot.is_near(beside, room::height()) ? 0 : chase_speed);
    // A robot at y 300 throws at a target above 240 that is less than 150 to either side, with
    // nothing solid in between.
    if (target.y < robot.y - reach_up && robot.is_near(reach_across, room::height()) &&
        !collision_line(robot.x, robot.y, target.x, target.y, kind_of<obj_solid>))
        robot.state = throwing;
    else if (!robot.is_near(loses_across, loses_down))
        robot.walk_on();
}

void scr_robot_attack(obj_robotmonsterOLD& robot) {
    robot.run(0);
    // One hand at a time: until it is gone, the robot stands and waits.
    if (robot.throw_inst) return;
    auto& hand = instance_create<obj_robotmonsterhand>(robot.x, robot.y);
    hand.angle = point_direction(robot.x, robot.y, robot.target().x, robot.target().y);
    // Has to be set before the hand's first step, as a hand without a robot removes itself.
    hand.baddieID = robot;
    robot.throw_inst = hand;
}

const StateTable<obj_robotmonsterOLD> robot_states{{normal, scr_robot_normal},
                                                   {turn, scr_robot_turn},
                                                   {chase, scr_robot_chase},
                                                   {throwing, scr_robot_attack}};

void obj_robotmonsterOLD::step() {
    if (!waits()) robot_states.run(*this);
    scr_collide(*this);
}

// The blob turns over at a wall, if it gets past it on the other side.

struct obj_blobmonsterOLD : OlderMonster {
    OBJECT(obj_blobmonsterOLD, OlderMonster)
    obj_blobmonsterOLD() {
        wear({.introidle = spr_monstercheese_idle,
              .intro = spr_monstercheese_idle,
              .idle = spr_monstercheese_idle,
              .walk = spr_monstercheese_walk,
              .chase = spr_monstercheese_chase,
              .dead = spr_monstercheese_dead});
        monsterid = monster_kind::blob;
    }
    void step() override;

    double changeside_buffer = 0;
};

void scr_blob_normal(obj_blobmonsterOLD& blob) {
    // On the floor yscale is 1 and up is -1; on the ceiling both are the other way round. The rest
    // holds for either side.
    const double up = -blob.yscale;
    blob.sprite_index = blob.wears.walk;
    blob.hsp = blob.image_xscale * walk_speed;
    if (blob.changeside_buffer > 0) --blob.changeside_buffer;
    if (blob.is_at_end()) {
        const Instance* ceiling =
            collision_line(blob.x, blob.y, blob.x, blob.y + up * highest_ceiling, kind_of<obj_solid>);
        // A height 8 clear of the surface it would land on: under a ceiling whose lower edge is at
        // 96, that is 104.
        const double there = !ceiling ? blob.y
                             : up < 0 ? ceiling->bbox().bottom + over_wall
                                      : ceiling->bbox().top - over_wall;
        // True if the end isn't a wall but a gap or a hallway. Changing sides would be no help
        // there, so it turns round.
        const bool at_way_out = !scr_solid(blob, blob.x + blob.hsp, blob.y);
        // Something solid 16 ahead at that height means the wall goes up all the way, so there is
        // no getting past it over there.
        const bool blocked = collision_point(blob.x + ahead * blob.image_xscale, there, kind_of<obj_solid>);
        if (!ceiling || at_way_out || blocked || blob.changeside_buffer > 0) {
            blob.image_xscale *= -1;
        } else {
            blob.yscale *= -1;
            // Gravity has to turn together with yscale, or it would drop back to the side it came
            // from.
            blob.grav = -blob.grav;
            blob.state = fall;
            show(blob, spr_monstercheese_jump);
        }
    }
    // A blob that has just let go is left to fall; a chase would break that off halfway.
    if (blob.state == normal) scr_robot_detect(blob);
}

void scr_blob_fall(obj_blobmonsterOLD& blob) {
    blob.hsp = 0;
    // Looks one pixel towards the side its feet now point to, so the same test finds floor and
    // ceiling.
    if (!scr_solid(blob, blob.x, blob.y + blob.yscale)) return;
    // For the next 20 steps of walking it turns round at an end instead of changing sides again at
    // once.
    blob.changeside_buffer = stays_over;
    blob.walk_on();
}

void scr_blob_chase(obj_blobmonsterOLD& blob) {
    blob.face_target();
    blob.run(blob.is_near(beside, room::height()) ? 0 : chase_speed);
    // A slope also reads as solid ahead, but can be climbed, so only a real wall ends the chase.
    // Distance isn't looked at here.
    if (!scr_solid(blob, blob.x + blob.hsp, blob.y) || scr_slope(blob)) return;
    blob.image_xscale *= -1;
    blob.walk_on();
}

const StateTable<obj_blobmonsterOLD> blob_states{
    {normal, scr_blob_normal}, {fall, scr_blob_fall}, {chase, scr_blob_chase}};

void obj_blobmonsterOLD::step() {
    if (!waits()) blob_states.run(*this);
    scr_collide(*this);
}

// The hillbilly waits for somebody to come near. He can't turn at once, and breaks all that can be broken.

struct obj_hillbillymonsterOLD : OlderMonster {
    OBJECT(obj_hillbillymonsterOLD, OlderMonster)
    obj_hillbillymonsterOLD() {
        wear({.introidle = spr_monstersausage_idle,
              .intro = spr_monstersausage_idle,
              .idle = spr_monstersausage_idle,
              .walk = spr_monstersausage_walk,
              .chase = spr_monstersausage_walk,
              .dead = spr_monstersausage_dead});
        monsterid = monster_kind::hillbilly;
    }
    void step() override;
};

void scr_hillbilly_idle(obj_hillbillymonsterOLD& hillbilly) {
    hillbilly.run(0);
    // Being within 480 across and 270 down is enough, even behind his back or behind a wall.
    if (!hillbilly.notices() && !hillbilly.is_near(knows_across, knows_down)) return;
    hillbilly.state = chase;
    hillbilly.face_target();
}

void scr_hillbilly_chase(obj_hillbillymonsterOLD& hillbilly) {
    const double way = hillbilly.target().x - hillbilly.x;
    // Looking right at 500 with a target at 400, way is -100: behind him and within 200, so he
    // skids. With the target at 250 he turns on the spot and keeps his speed.
    if (way * hillbilly.image_xscale < 0 && std::abs(way) < slides_within) {
        hillbilly.state = skid;
        return;
    }
    hillbilly.face_target();
    // It takes 30 steps from rest to the full 6, but he stops at once when he is within 16.
    hillbilly.movespeed = std::abs(way) < beside ? 0 : Approach(hillbilly.movespeed, chase_speed, speeds_up);
    hillbilly.run(hillbilly.movespeed);
    if (!hillbilly.is_near(loses_across, loses_down)) hillbilly.state = normal;
}

void scr_hillbilly_machslide(obj_hillbillymonsterOLD& hillbilly) {
    // From 6 the skid lasts 15 steps. The comparison below needs Approach to end on exactly 0.
    hillbilly.hsp = Approach(hillbilly.hsp, 0, brakes);
    if (hillbilly.hsp != 0) return;
    hillbilly.face_target();
    // After the skid he has to gather speed from nothing again.
    hillbilly.movespeed = 0;
    hillbilly.state = chase;
}

// Each direction is tried by itself, so he breaks what he runs into as well as what he falls onto.
void scr_hillbilly_destroyables(const obj_hillbillymonsterOLD& hillbilly) {
    scr_destroy_destructibles(hillbilly, hillbilly.hsp, 0);
    scr_destroy_destructibles(hillbilly, 0, hillbilly.vsp);
}

const StateTable<obj_hillbillymonsterOLD> hillbilly_states{
    {normal, scr_hillbilly_idle}, {chase, scr_hillbilly_chase}, {skid, scr_hillbilly_machslide}};

void obj_hillbillymonsterOLD::step() {
    if (!waits()) hillbilly_states.run(*this);
    // Before scr_collide, so that what he can break is gone before it could stop him. This also
    // runs while he waits.
    scr_hillbilly_destroyables(*this);
    scr_collide(*this);
}

}  // namespace
