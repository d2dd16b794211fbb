// What makes the way back harder: a ghost that comes through the walls, a police car that drives where the
// player ran, and somebody who does all that the player does.

#include <algorithm>
#include <cmath>
#include <deque>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/roster/monsters.h"
#include "game/level_objects/blocks.h"
#include "game/player/followers.h"
#include "game/player/moves.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/doors.h"
#include "game/progression/fade.h"
#include "game/progression/police.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_icon_ghostjohn);
SPRITE(spr_fakerarividspawner);
SPRITE(spr_fakerarivid_idle);
SPRITE(spr_fakerarivid_walk);
SPRITE(spr_fakerarivid_jumpstart);
SPRITE(spr_fakerarivid_jump);
SPRITE(spr_fakerarivid_fall);
SPRITE(spr_fakerarivid_land);
SOUND(sfx_johnghost);

// The farther away, the faster: pixels, pixels a frame
double ghost_speed(double distance) {
    // Each limit belongs to the faster band: 149 pixels give 2, 150 give 3, 300 give 7, and 450 or
    // more give 11.
    return distance < 150 ? 2 : distance < 300 ? 3 : distance < 450 ? 7 : 11;
}
constexpr double ghost_fade = 0.05;
// The counter is tested before it is lowered, so a pause of 2 skips two steps and leaves an image
// on every third.
constexpr int blur_pause = 2;
constexpr double icon_height = 80;

constexpr std::size_t car_lag = 45, double_lag = 50;  // frames

}  // namespace

// The ghost. Whoever it touches is back at the start of the room.

obj_ghostfollow::obj_ghostfollow() {
    drawn_as(*this, spr_ghostfollow, -70);
    image_alpha = start_alpha;
    movespeed = 2;
}

void obj_ghostfollow::settings(Settings& with) {
    parent::settings(with);
    with.field("catches", catches);
}

void obj_ghostfollow::room_start() {
    if (!global.panic) {
        audio::stop(sfx_johnghost);
        return instance_destroy(*this);
    }
    // Taken before anything fades: let_go and step put the ghost back to this value after a catch.
    start_alpha = image_alpha;  // a room may have made it solid
    auto& icon = instance_create<obj_objecticontracker>(x, y);
    icon.objectID = *this;
    icon.sprite_index = spr_icon_ghostjohn;
    icon.image_speed = 0.18;
    if (sprite_index == spr_ghostfollow) return;
    icon.sprite_index = sprite_index;  // a room has dressed it up
    // Scales the icon by the ghost's own height, so a costume 160 pixels high is drawn at 0.5 and
    // any other also ends up 80 high.
    icon.image_xscale = icon.image_yscale = icon_height / sprite_height();
}

void obj_ghostfollow::step() {
    if (!audio::playing(sfx_johnghost) && !room_ends()) scr_soundeffect(sfx_johnghost);
    // The ghost's state actor means that it holds somebody. The hold goes on only while the player
    // is in state actor too; if either side has changed, the ghost gives up without touching the
    // player.
    if (state != actor) return hunt();
    obj_player* player = playerid.get();
    if (player && player->state == actor) return hold(*player);
    state = normal;  // his partner has taken him out of its hands, to a door or home
    image_alpha = start_alpha;
}

void obj_ghostfollow::hunt() {
    if (instance_exists<obj_jumpscare>()) return;  // nobody could run away
    const obj_player& target = nearest_player(*this);
    const double distance = distance_to_point(*this, target.x, target.y);
    movespeed = ghost_speed(distance);
    // With equal x the old facing stays, so the ghost doesn't flicker when it is right above or
    // below its target.
    if (target.x != x) image_xscale = target.x > x ? 1 : -1;
    move_toward(*this, target, movespeed);

    if (blur_effect-- > 0) return;
    blur_effect = blur_pause;
    create_blur_afterimage(xprevious(), yprevious(), sprite_index, image_index - 1, image_xscale).playerid =
        *this;
}

// Starts a catch, which hold then carries on step by step. A ghost that already holds somebody
// ignores further touches, so there is one victim at a time. The place of the touch is kept in
// hitX and hitY, because hold pins the player there while both fade out.
void obj_ghostfollow::grab(obj_player& player) {
    if (state == actor || !is_within_reach(player)) return;
    player.hitX = player.x;
    player.hitY = player.y;
    player.state = actor;
    player.sprite_index = player.spr_hurt;
    player.image_speed = 0.35;
    scr_soundeffect_randompitch(sfx_scream5, 0.8, 1.2);
    state = actor;
    fadein = false;
    playerid = player;
}

// Runs in two halves, told apart by fadein. First both fade out with the player pinned in place;
// at alpha 0, when neither is seen, the player goes to the start of the room and the ghost to its
// own start. Then both fade in, and at full alpha let_go ends the catch. From alpha 1 each half
// takes about 20 steps of 0.05.
void obj_ghostfollow::hold(obj_player& player) {
    image_alpha = Approach(image_alpha, fadein ? 1 : 0, ghost_fade);
    player.image_alpha = image_alpha;
    if (!fadein) {
        player.x = player.hitX;
        player.y = player.hitY;
        player.hsp = player.vsp = player.movespeed = 0;
        if (image_alpha > 0) return;
        player.x = player.journey.roomstartx;
        player.y = player.journey.roomstarty;
        player.ghostdash = false;
        player.ghostpepper = 0;
        x = xstart;
        y = ystart;
        fadein = true;
    } else if (player.image_alpha >= 1) {
        let_go(player);
        // Zero catches means no limit, and the short circuit keeps it from being counted down.
        // With 2, the first catch leaves 1 and the ghost stays; the second leaves 0 and it
        // vanishes.
        if (catches == 0 || --catches > 0) return;
        create_particle(x, y, particle_genericpoof);
        instance_destroy(*this);
    }
}

void obj_ghostfollow::let_go(obj_player& player) {
    // Both states must change together, since step takes a pair in state actor for a running
    // catch.
    player.state = state = normal;
    player.image_alpha = 1;
    image_alpha = start_alpha;
}

void obj_ghostfollow::room_end() {  // it stays behind
    obj_player* player = playerid.get();
    // A player still held is freed here, or they would enter the next room faded and in state
    // actor. One who has already left that state keeps the new one.
    if (state == actor && player && player->state == actor) let_go(*player);
}

namespace {

const OnTouch<obj_ghostfollow, obj_player> haunted([](obj_ghostfollow& ghost, obj_player& player) {
    ghost.grab(player);
});

// Where player 1 was some frames ago, again and again
template <class What>
class Echo {
  public:
    explicit Echo(std::size_t lag) : lag_(lag) {}
    // Call it once a step, as the lag is counted in calls. With a lag of 45, calls 1 to 45 return
    // nullptr, call 46 returns what call 1 was given, and so on. The result points to past_, which
    // the next successful call overwrites, so use it at once.
    const What* after(const What& now) {  // nullptr, as long as it hasn't seen enough
        steps_.push_back(now);
        if (steps_.size() <= lag_) return nullptr;
        past_ = steps_.front();
        steps_.pop_front();
        return &past_;
    }
    // Once true it stays true, because after() takes an entry out only when there are more than
    // lag_.
    bool caught_up() const { return steps_.size() >= lag_; }

  private:
    std::size_t lag_;
    std::deque<What> steps_;
    What past_{};
};

// In the escape, the police drives where the player ran.

struct obj_policecar : PoliceCar {
    OBJECT(obj_policecar, PoliceCar)

    bool has_caught_up() const { return way.caught_up(); }

  protected:
    void hunt() override {
        const obj_player* player = targetplayer.get();
        // Without a target nothing is recorded and the car stays where it is; the queue goes on
        // from there when there is a target again.
        const Place* then = player ? way.after({player->x, player->y, player->xscale}) : nullptr;
        if (!then) return;
        x = then->x;
        y = then->y;
        image_xscale = then->facing;
    }

  private:
    struct Place {
        double x, y, facing;
    };
    Echo<Place> way{car_lag};
};

// A car that is still gathering its first 45 places stands where it came out, and touching it
// there has no effect.
const OnTouch<obj_policecar, obj_player> arrested([](obj_policecar& car, obj_player&) {
    if (car.state != policecar && car.has_caught_up() && !room_ends()) car.arrest();
});

struct obj_policebooth : PoliceBooth {
    OBJECT(obj_policebooth, PoliceBooth)
    void step() override {
        const auto& player = player1();
        if (released)
            let_out(kind_of<obj_policecar>, player.x, player);
        else if (global.panic && player.x > x)
            open();
    }
};

// Whoever carries the level's key has company, and so has everybody in the escape.

struct obj_fakerarivid : Actor {
    // Lives in one of two ways, chosen by touched. Untouched, it replays what player 1 did 50
    // recorded steps ago and only picks sprites to match. Touched, it runs by its own states
    // normal, walk and jump, and collides with the room.
    OBJECT(obj_fakerarivid, Actor)
    obj_fakerarivid() {
        drawn_as(*this, spr_fakerarivid_idle, -1);
        image_blend = rgb(150, 90, 190);  // nobody should take it for the player
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("touched", touched);
    }
    void room_start() override {
        if (!touched) x = y = -100;  // until there is something to repeat
    }
    void step() override {
        if (touched) return run_after(player1());
        repeat(player1());
        if (hurts) look_alive();  // until then it stands where it has come out
        // Measured after look_alive, which therefore sees the floor of the step before. It notices
        // a take-off or a landing one step late.
        grounded = scr_solid(*this, x, y + 1);
    }

    // Set with the first replayed moment, or at once when it runs on its own. Until then
    // hurt_by_double lets players pass through it.
    bool hurts = false;

  private:
    void repeat(const obj_player1& player) {
        moved = false;
        // Whoever stands at the door to look round isn't hit by somebody that he has never seen.
        if (!hurts && player.x == player.xprevious() && player.y == player.yprevious()) return;
        // Before the first replay only steps in which the player has moved get this far, so the
        // lag is 50 steps of movement. Afterwards standing still is recorded as well, and the
        // double pauses wherever the player paused.
        const Moment* then = moves.after({player.x, player.y, player.xscale, player.vsp, player.mask_index});
        if (!then) return;
        // Must come before x is overwritten. Only sideways movement counts, as this chooses
        // between walking and standing on the floor.
        moved = then->x != x;
        x = then->x;
        y = then->y;
        image_xscale = then->facing;
        vsp = then->vsp;
        // The mask is replayed too, so the double has the shape that the player had at that place.
        mask_index = then->mask;
        hurts = true;
    }
    void look_alive();
    void leave_jump_cloud();
    void leave_steps();
    void run_after(const obj_player1& player);

    struct Moment {
        double x, y, facing, vsp;
        Sprite mask;
    };
    Echo<Moment> moves{double_lag};
    bool moved = false;
    double last_frame = 0;
    bool touched = false;  // has a will of its own
};

// Derives the animation from the replayed vsp and from grounded; it never changes the position. In
// the air the sprites follow each other as they end: jumpstart, jump, fall.
void obj_fakerarivid::look_alive() {
    if (state == jump) {
        if (ended(*this, spr_fakerarivid_jumpstart))
            show(*this, spr_fakerarivid_jump);
        else if (ended(*this, spr_fakerarivid_jump))
            show(*this, spr_fakerarivid_fall);
        // Landing needs a floor and a downward vsp, so a floor touched on the way up doesn't end
        // the jump.
        if (!grounded || vsp <= 0) return;
        create_particle(x, y, particle_landcloud);
        show(*this, spr_fakerarivid_land);
        state = normal;
    } else if (!grounded) {
        // Leaving the floor upwards is a jump, with a cloud and the jumpstart sprite. With vsp at
        // 0 or more it has walked off an edge and goes straight to falling.
        if (vsp < 0) leave_jump_cloud();
        show(*this, vsp < 0 ? spr_fakerarivid_jumpstart : spr_fakerarivid_fall);
        state = jump;
    } else if (sprite_index != spr_fakerarivid_land || on_last_frame()) {
        sprite_index = moved ? spr_fakerarivid_walk : spr_fakerarivid_idle;
        leave_steps();
    }
}

// On the floor, which it has left by now
void obj_fakerarivid::leave_jump_cloud() {
    constexpr int deepest = 64;
    // Counts the free pixels below. If the first solid spot is at y + 11, down ends at 10 and the
    // cloud appears at y + 10. With nothing solid within 64 pixels it appears at y itself.
    int down = 0;
    while (down < deepest && !scr_solid(*this, x, y + down + 1)) ++down;
    instance_create<obj_highjumpcloud1>(x, y + (down < deepest ? down : 0));
}

void obj_fakerarivid::leave_steps() {
    constexpr double at_feet = 38;
    const double frame = std::floor(image_index);
    // An animation frame can last several steps; comparing with last_frame gives one cloud for
    // each time that frame 2 or 7 comes up.
    if (sprite_index == spr_fakerarivid_walk && frame != last_frame && is_any(frame, 2, 7))
        create_particle(x, y + at_feet, particle_stepcloud);
    last_frame = frame;
}

// On its own it stops whenever it has run past the player, looks round, and comes back.

void scr_fakerarivid_idle(obj_fakerarivid& self, const obj_player1& player) {
    constexpr double starts = 8;
    self.movespeed = 0;
    self.sprite_index = spr_fakerarivid_idle;
    // Equal x is left out because sign would give 0, and a scale of 0 would make the double
    // vanish.
    if (player.x != self.x) self.image_xscale = sign(player.x - self.x);
    if (!self.on_last_frame()) return;
    self.movespeed = starts;
    self.state = walk;
}

void scr_fakerarivid_walk(obj_fakerarivid& self, const obj_player1& player) {
    constexpr double walks = 6, crawls = 4, jumps = -15;
    // Something solid both 16 and 32 pixels above means a low passage, where it crawls at 4
    // instead of 6.
    const bool low = place_meeting<obj_solid>(self, self.x, self.y - 16) &&
                     place_meeting<obj_solid>(self, self.x, self.y - 32);
    const double ahead = self.x + self.image_xscale;
    self.movespeed = low ? crawls : walks;
    self.sprite_index = low ? player.spr_crawl : spr_fakerarivid_walk;
    // Jumps when the next pixel ahead is solid, unless it can be destroyed or the double is on a
    // slope. Clearing grounded by hand makes the test below switch to jump in this same step.
    if (scr_solid(self, ahead, self.y) && !place_meeting<obj_destructibles>(self, ahead, self.y) &&
        !scr_slope(self)) {
        self.vsp = jumps;
        self.grounded = false;
    }
    if (!self.grounded)
        self.state = jump;
    else if ((player.x - self.x) * self.image_xscale < 0)
        self.state = normal;
}

void scr_fakerarivid_jump(obj_fakerarivid& self) {
    self.sprite_index = self.vsp < 0 ? spr_fakerarivid_jump : spr_fakerarivid_fall;
    if (self.grounded) self.state = normal;
}

// The states are tested one after the other, not as alternatives, so one step can lead from normal
// through walk into jump. The way back to normal takes effect in the next step. In the air
// movespeed keeps its last value, and hsp is set last because the states choose speed and facing.
void obj_fakerarivid::run_after(const obj_player1& player) {
    mask_index = spr_player_mask;
    hurts = true;
    if (state == normal) scr_fakerarivid_idle(*this, player);
    if (state == walk) scr_fakerarivid_walk(*this, player);
    if (state == jump) scr_fakerarivid_jump(*this);
    hsp = movespeed * image_xscale;
    scr_collide(*this);
}

const OnTouch<obj_fakerarivid, obj_player> hurt_by_double([](obj_fakerarivid& self, obj_player& player) {
    if (self.hurts) scr_hurtplayer(player, self);
});

// Lets the double out in stages, each a step after the other: the key or the escape sets
// global.chase, then released starts the animation, then the double is created 18 pixels lower.
// While inst is set no second one comes.
struct obj_fakerarividspawner : Way {
    OBJECT(obj_fakerarividspawner, Way)
    obj_fakerarividspawner() { drawn_as(*this, spr_fakerarividspawner, 0, 0); }
    void create() override {
        global.chase = false;
        targetRoom = room::current();
        targetDoor = player1().journey.targetDoor;
    }
    void step() override {
        if (!inst && released) {
            inst = instance_create<obj_fakerarivid>(x, y + 18);
        } else if (!inst && global.chase) {
            released = true;
            image_speed = 0.35;
        }
        // Waits until player 1 is out of keyget, so the chase doesn't begin while the key is being
        // picked up. Nothing here takes it back later; only create clears it.
        if (global.panic || (global.key_inv && player1().state != keyget)) global.chase = true;
    }
    void animation_end() override {
        released = false;
        image_speed = 0;
    }

    bool released = false;
    Ref<obj_fakerarivid> inst;
};

}  // namespace
