// How the fight for the presents begins: a sleigh flies by, and somebody falls out who winds up the clock.

#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/sounds.h"
#include "game/player/moves.h"
#include "game/progression/fade.h"
#include "game/progression/level_clock.h"
#include "game/progression/toppins.h"

namespace {

SPRITE(spr_santasleight);
SPRITE(spr_santasleightempty);
SPRITE(spr_santanoise);
SOUND(sfx_noisewoah);
ROOM(strongcold_miniboss);

// A step adds 8 pixels, so a sleigh that starts at x = 0 is at 1208 after 151 steps and leaves on
// the next.
constexpr double sleigh_speed = 8, sleigh_gone = 1200;
constexpr double speaks = 31, lets_bomb_go = 53;  // frames

// Its animation is the timetable: a cry at frame 31, the clock and the bomb at 53, and at the end
// an explosion that removes it.
struct obj_santanoise : Actor {
    OBJECT(obj_santanoise, Actor)
    obj_santanoise() { drawn_as(*this, spr_santanoise, 1); }
    void step() override {
        // image_index can hold a fraction, and 53.4 has to count as frame 53.
        const double frame = std::floor(image_index);
        // A frame can last several steps; the test for a bomb keeps a second one from coming while
        // the first is there.
        if (frame == lets_bomb_go && !instance_exists<obj_noisebomb>()) begin_fight();
        if (frame == speaks && !audio::playing(sfx_noisewoah)) say_as_n();
        // Noted before scr_collide updates grounded, so that the cloud comes on the step of the
        // landing and not while he stands.
        const bool fell = !grounded;
        scr_collide(*this);
        if (fell && grounded) instance_create<obj_landcloud>(x, y);
    }
    void animation_end() override {
        instance_create<obj_bombexplosion>(x, y);
        instance_destroy(*this);
    }

  private:
    void begin_fight() const {
        start_clock(1, 40);
        if (!audio::playing(sfx_enemyprojectile)) scr_soundeffect(sfx_enemyprojectile);
        global.miniboss = true;
        instance_create<obj_noisebomb>(x + 50, y - 50);
    }
};

struct obj_santasleight2 : Instance {
    OBJECT(obj_santasleight2, Instance)
    obj_santasleight2() { drawn_as(*this, spr_santasleight, 2); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("ok", ok);
    }
    void step() override {
        if (x > sleigh_gone) return leave();
        x += sleigh_speed;
        if (room::current() != strongcold_miniboss) return;
        static const Kind present = find_kind("obj_presentbox");
        if (!first(present)) return instance_destroy(*this);
        // The empty sprite doubles as the note that he has already jumped out. In a room 960 wide
        // that happens from x = 480 on.
        if (sprite_index == spr_santasleightempty || x < room::width() / 2) return;
        sprite_index = spr_santasleightempty;
        instance_create<obj_santanoise>(x, y);
    }

    bool ok = false;  // only flies by

  private:
    void leave() {
        if (ok) return instance_destroy(*this);
        // The target is set on the step that really creates the fade, so one that is already under
        // way keeps its own.
        if (!instance_create_unique<obj_fadeout>(x, y)) return;
        with<obj_player>([](obj_player& player) { player.journey.targetRoom = Titlescreen; });
    }
};

}  // namespace
