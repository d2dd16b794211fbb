/*
 * Runs a fight in waves behind closed gates. At room start obj_arenaspawn puts the arena's enemies
 * to sleep; once a player has entered, it shuts the gates and goes through arenaround, then
 * spawnwave and waitwave for each wave. Portals wake the sleeping enemies of a wave, and doors
 * create new ones from their lists. The next wave is called when portals and doors are done and no
 * enemy is awake but those of the escape. The controller, doors and clock share global.arenaactive
 * and the wave time, and global.saveroom keeps a finished fight from starting again.
 */
#include "game/enemies/framework/arena.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/time_giver.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/level_objects/gates.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/presentation/panels.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/random.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

SPRITE(spr_arenadoor_open);
SPRITE(spr_arenadoordebris);
SPRITE(spr_pizzaportal_appear);
SPRITE(spr_pizzaportalentrance);
SPRITE(spr_pizzaportal_disappear);

constexpr double before_first_wave = 10;
constexpr int before_next_enemy = 10;
constexpr double lets_out = 4;  // frame of the door's opening
constexpr int second = 60;      // frames

// Open, until the fight begins
struct obj_arenagate : Shutter {
    OBJECT(obj_arenagate, Shutter)
    obj_arenagate() : Shutter(0.5) { depth = 101; }  // behind the walls: some stand deep in the floor

    void close() override {
        parent::close();
        block();
    }
    void open() override {
        parent::open();
        unblock();
    }
};

// Lets an enemy in that has waited for its wave
struct obj_arena_pizzaportal : Instance {
    OBJECT(obj_arena_pizzaportal, Instance)
    obj_arena_pizzaportal() { drawn_as(*this, spr_pizzaportal_appear); }

    // call_wave sets a delay of its own, round_max, on the portals it makes.
    void create() override { alarm[0] = 20; }
    void alarm_rings(int) override {
        // The enemy was deactivated at room start, so the reference is asked for sleepers too. It
        // gives null if the enemy is gone, and the portal then just closes.
        if (obj_baddie* enemy = stored_id.get_even_asleep()) {
            instance_activate(*enemy);
            create_particle(enemy->x, enemy->y, particle_genericpoof);
        }
        sprite_index = spr_pizzaportal_disappear;
        image_index = 0;
    }
    // Appearing leads to the open portal, which has no case here and so repeats until the alarm
    // rings. After the closing picture the portal goes, and wave_is_beaten waits for that.
    void animation_end() override {
        if (sprite_index == spr_pizzaportal_appear) sprite_index = spr_pizzaportalentrance;
        if (sprite_index == spr_pizzaportal_disappear) instance_destroy(*this);
    }

    Ref<obj_baddie> stored_id;
};

// The clock. It only says how long the fight has taken; nothing happens at its end.
struct obj_arenatimer : Instance {
    OBJECT(obj_arenatimer, Instance)
    obj_arenatimer() { visible = true; }

    void create() override { alarm[1] = second; }
    // The alarm is set again first, so the clock keeps ticking while no fight is on. From 1:00 the
    // seconds fall to -1, which becomes 59 with one minute less, so 0:59; at 0:00 it stops.
    void alarm_rings(int) override {
        alarm[1] = second;
        if (!global.arenaactive || (global.wave_minutes <= 0 && global.wave_seconds <= 0)) return;
        if (--global.wave_seconds >= 0) return;
        global.wave_seconds = 59;
        --global.wave_minutes;
    }
    void draw_gui() override {
        // The round is read from a door, so without one nothing is drawn. Waves count from 0: wave
        // 0 is shown as ROUND 1.
        const auto* door = first<obj_arenadoor>();
        if (!global.arenaactive || !door) return;
        const auto write = [](double y, const std::string& text) {
            draw::text(global.bigfont, 480 + chance_looks.real(-1, 1), y + chance_looks.real(-1, 1), text,
                       {.align = Align::center});
        };
        const double top = std::max(25.0, bottom_of_room_name());
        write(top, concat("ROUND ", door->wave + 1));
        write(top + 30,
              concat(global.wave_minutes, global.wave_seconds < 10 ? ":0" : ":", global.wave_seconds));
    }
};

struct obj_arenaspawntimer : TimeGiver {
    OBJECT(obj_arenaspawntimer, TimeGiver)
    obj_arenaspawntimer() : TimeGiver(1, 10) {
        sprite_index = spr_marker;
        visible = false;
    }
    // Writes its own time over the shared one each step, so the full time stands ready until a
    // player touches it.
    void step() override {
        global.wave_minutes = minutes;
        global.wave_seconds = seconds;
    }
    void destroyed() override {}  // it is there again for who turned back before the fight
};

// The marker has to go when the clock comes, or its step would set the time back each frame and
// the countdown would never get on.
const OnTouch<obj_arenaspawntimer, obj_player> clock_starts([](obj_arenaspawntimer& self, obj_player&) {
    instance_create<obj_arenatimer>(self.x, self.y);
    instance_destroy(self);
});

// A gate left of the controller shuts out whoever isn't wholly to its right, and the other way
// round. With a left gate that ends at x = 100, a player whose left edge is at 90 is outside.
// Standing in a gate counts as outside too.
bool is_outside(const obj_arenaspawn& fight, const obj_player& player) {
    bool outside = false;
    with<obj_arenagate>([&](const obj_arenagate& gate) {
        outside |= gate.x < fight.x ? player.bbox_left() < gate.bbox_right()
                                    : player.bbox_right() > gate.bbox_left();
    });
    return outside;
}

// Who has slept behind the fight sees its end: the picture called spr_driver becomes spr_driver_awake.
void wake_onlookers() {
    for (Layer& layer : room::layers())
        for (Layer::Picture& picture : layer.pictures)
            if (const Sprite awake = find_sprite(concat(picture.sprite.name(), "_awake")))
                picture.sprite = awake;
}

}  // namespace

// The controller

void obj_arenaspawn::create() { global.arenaactive = false; }

// Has to run after the enemies' own room_start, in which an elite gains a hit point; otherwise
// maxhp would miss it.
void obj_arenaspawn::room_start() {
    if (remembers(global.saveroom, *this)) {
        wake_onlookers();
        return instance_destroy(*this);
    }
    with<obj_baddie>([&](obj_baddie& enemy) {
        if (!enemy.arena) return;
        baddielist.push_back({int(enemy.wave), enemy});
        maxwave = std::max(maxwave, int(enemy.wave));
        enemy.maxhp = enemy.hp;
        instance_deactivate(enemy);
    });
    with<obj_arenadoor>([&](const obj_arenadoor& door) {
        // The size is made an int before 1 is taken off, so a door without waves gives -1 and not
        // a huge number. Three waves give 2, the last index.
        maxwave = std::max(maxwave, int(door.objectlist.waves.size()) - 1);
    });
}

void obj_arenaspawn::step() {
    visible = state == normal;
    if (state == normal) {
        if (!is_entered()) return;
        global.arenaactive = true;
        state = arenaround;
        round_count = before_first_wave;
        close_gates();
    } else if (state == arenaround) {
        // Counting from 10, the test first holds in the eleventh step, and the wave is called in
        // the step after.
        if (round_count-- <= 0) state = spawnwave;
    } else if (state == spawnwave) {
        call_wave();
        state = waitwave;
    } else if (wave_is_beaten()) {
        // With maxwave 2 the waves 0, 1 and 2 are fought; beating the third makes wave 3 and ends
        // it.
        if (++wave > maxwave) return end();
        state = spawnwave;
    }
}

// Player 2 waits for player 1, who doesn't travel to him, and may also be on a way that leads over the fight.
bool obj_arenaspawn::is_entered() const {
    if (touches<obj_player1>(*this)) return true;
    const obj_player2* partner = first<obj_player2>();
    // The last test refuses while player 1 is wholly above the fight.
    return partner && is_present(*partner) && touches<obj_player2>(*this) && !is_outside(*this, player1()) &&
           player1().bbox_bottom() >= bbox_top();
}

// Player 1 is inside. A partner who would be shut out comes to him.
void obj_arenaspawn::close_gates() {
    with<obj_arenagate>([](obj_arenagate& gate) { gate.close(); });
    obj_player2* partner = first<obj_player2>();
    if (partner && is_present(*partner) && is_outside(*this, *partner)) go_to_partner(*partner);
}

// They stay asleep until their portals open.
void obj_arenaspawn::call_wave() {
    if (wave == maxwave) wake_onlookers();
    for (const Waiting& waiting : baddielist) {
        const obj_baddie* enemy = waiting.enemy.get_even_asleep();
        if (!enemy || waiting.wave != wave) continue;
        auto& portal = instance_create<obj_arena_pizzaportal>(enemy->x, enemy->y);
        portal.stored_id = enemy;
        portal.alarm[0] = int(round_max);
    }
    // Every door is told, also one with nothing for this wave: it reports finish at once and
    // doesn't hold up the others.
    with<obj_arenadoor>([&](obj_arenadoor& door) { door.begin_wave(wave); });
}

// Who has come with the escape may stand behind the gates, where nobody gets at him.
bool obj_arenaspawn::wave_is_beaten() const {
    bool beaten = !instance_exists<obj_arena_pizzaportal>();
    with<obj_arenadoor>([&](const obj_arenadoor& door) { beaten &= door.finish; });
    with<obj_baddie>([&](const obj_baddie& enemy) { beaten &= enemy.escape; });
    return beaten;
}

void obj_arenaspawn::end() {
    // Destroying the doors also clears arenaactive and removes the clock.
    with<obj_arenadoor>([](obj_arenadoor& door) { instance_destroy(door); });
    instance_destroy(*this);
    with<obj_arenagate>([](obj_arenagate& gate) { gate.open(); });
}

void obj_arenaspawn::destroyed() {
    // Destroying a fight that room_start found finished comes through here again; the test keeps
    // its id from being stored twice.
    if (remembers(global.saveroom, *this)) return;
    global.saveroom.push_back(id());
    global.kungfu = false;
}

// During a wave its own enemies stay awake. Before the first wave all go back to sleep.
void obj_arenaspawn::hide_waiting_enemies() {
    const bool fights = is_any(state, spawnwave, waitwave);
    for (const Waiting& waiting : baddielist) {
        obj_baddie* enemy = waiting.enemy.get_even_asleep();
        if (!enemy || (fights && waiting.wave == wave)) continue;
        // Makes the enemy's step see to its collision box again when it wakes.
        enemy->boundbox = false;
        instance_deactivate(*enemy);
    }
}

// Doors

void read_setting(std::string_view text, WaveList& list) {
    // "obj_weenie,obj_weenie/none/obj_tank" gives waves of 2, 0 and 1 kinds. An empty part between
    // two slashes is an empty wave, but a slash at the end adds none: a last wave without enemies
    // needs "none".
    list.waves.clear();
    while (!text.empty()) {
        const std::string_view wave = text.substr(0, text.find('/'));
        // The last part has no slash after it, so size + 1 would reach past the end; the smaller
        // value just empties the text.
        text.remove_prefix(std::min(wave.size() + 1, text.size()));
        std::vector<Kind>& kinds = list.waves.emplace_back();
        for (std::string_view left = wave; !left.empty();) {
            const std::string_view name = left.substr(0, left.find(','));
            left.remove_prefix(std::min(name.size() + 1, left.size()));
            if (const Kind kind = find_kind(name))
                kinds.push_back(kind);
            else if (name != "none")
                log_line(concat("objectlist: no such kind of object as ", name));
        }
    }
}

void obj_arenadoor::settings(Settings& with) {
    parent::settings(with);
    with.field("objectlist", objectlist);
}

void obj_arenadoor::create() { global.wave_minutes = global.wave_seconds = 0; }

void obj_arenadoor::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

// A door may have fewer waves than the fight. Beyond its list it gives a static empty list, so the
// returned reference stays valid.
const std::vector<Kind>& obj_arenadoor::enemies() const {
    static const std::vector<Kind> nobody_comes;
    return std::size_t(wave) < objectlist.waves.size() ? objectlist.waves[std::size_t(wave)] : nobody_comes;
}

void obj_arenadoor::begin_wave(int number) {
    wave = number;
    finish = enemies().empty();
    alarm[0] = finish ? -1 : before_next_enemy;
}

// Rings before each opening and once more after the last. With two enemies it opens at count 0 and
// 1, then finds count 2, reports finish and sets count back to 0 for the next wave.
void obj_arenadoor::alarm_rings(int) {
    shot = false;
    finish = count >= enemies().size();
    if (finish) {
        count = 0;
    } else {
        sprite_index = spr_arenadoor_open;
        image_index = 0;
    }
}

void obj_arenadoor::step() {
    if (sprite_index != spr_arenadoor_open) return;
    // The frame can last several steps, and shot lets only one enemy out in that time.
    if (std::floor(image_index) == lets_out && !shot) {
        instance_create(x, y, enemies()[count]);
        shot = true;
    }
    if (!on_last_frame()) return;
    ++count;
    alarm[0] = before_next_enemy;
    sprite_index = spr_arenadoor;
}

void obj_arenadoor::destroyed() {
    if (remembers(global.saveroom, *this)) return;
    global.saveroom.push_back(id());
    global.arenaactive = false;
    with<obj_arenatimer>([](obj_arenatimer& timer) { instance_destroy(timer); });
    for (int piece = 0; piece < 8; ++piece)
        fling_debris(x + random_range(-25, 25), y + random_range(-25, 25), spr_arenadoordebris);
    instance_create<obj_genericpoofeffect>(x, y);
}
