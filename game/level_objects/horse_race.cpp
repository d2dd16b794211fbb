// A race against a horse. Markers tell it where to turn; whoever reaches the finish first has won. If that is
// a player, the blocks that close the way fall. There is one race in a run, unless its start has `again`.

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/level_objects/breaking.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"

using enum actor_state;

namespace {

SPRITE(spr_horsey);
SPRITE(spr_horsey_win);
SPRITE(spr_horsey_lose);
SPRITE(spr_horsey_start);
SPRITE(spr_horsey_starting);
SPRITE(spr_horsey_started);
SPRITE(spr_horsey_end);
SPRITE(spr_horseyblock);
SPRITE(spr_icon_horsey);

SOUND(sfx_racestart);
SOUND(sfx_racewon);
SOUND(sfx_racelost);

// Pictures per frame, so one picture of a flag stays for about three frames.
constexpr double flag_speed = 0.35;

// Sends the horse on its way. The other three are kinds of it, so that a rule for this one holds for all.
struct obj_horseyright : Marker {
    OBJECT(obj_horseyright, Marker)
    explicit obj_horseyright(double hsp = 1, double vsp = 0) : hsp(hsp), vsp(vsp) {}
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("hsp", hsp);
        with.field("vsp", vsp);
    }

    // A direction, which the horse multiplies by its own spd: hsp -1 with a spd of 8 gives -8.
    // Values other than 1 and -1 would also change the pace until the next marker.
    double hsp, vsp;
    // After a turn the horse still overlaps the marker for some frames. Without this flag it would
    // be pulled back to the middle in each of them and never get away.
    bool used = false;
};
struct obj_horseyleft : obj_horseyright {
    OBJECT(obj_horseyleft, obj_horseyright)
    obj_horseyleft() : obj_horseyright(-1, 0) {}
};
struct obj_horseyup : obj_horseyright {
    OBJECT(obj_horseyup, obj_horseyright)
    obj_horseyup() : obj_horseyright(0, -1) {}
};
struct obj_horseydown : obj_horseyright {
    OBJECT(obj_horseydown, obj_horseyright)
    obj_horseydown() : obj_horseyright(0, 1) {}
};

struct obj_horseyblock : obj_solid {
    OBJECT(obj_horseyblock, obj_solid)
    obj_horseyblock() { drawn_as(*this, spr_horseyblock, -8); }
    void room_start() override {
        // destroyed() stored the id when the block fell, so the way stays open when the room is
        // entered again.
        if (remembers(global.saveroom, *this)) instance_destroy_quietly(*this);
    }
    void destroyed() override {
        const Point middle = middle_of(*this);
        create_particle(middle.x, middle.y, particle_genericpoof);
        ds_list_add_unique(global.saveroom, id());
    }
};

// The start of the race and its flag. The instance itself wears spr_marker, while the flag is
// drawn from sprite and start_index. It goes from spr_horsey_start through spr_horsey_starting to
// spr_horsey_started, and hsp, vsp and spd are what the horse sets off with.
struct obj_racestart : Instance {
    OBJECT(obj_racestart, Instance)
    obj_racestart() {
        drawn_as(*this, spr_marker, 50);
        sprite = spr_horsey_start;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("hsp", hsp);
        with.field("vsp", vsp);
        with.field("spd", spd);
        with.field("again", again);
    }
    void room_start() override {
        if (remembers(global.saveroom, *this)) sprite = spr_horsey_started;
    }
    void room_end() override {
        // Leaving in the middle of a race, or after losing one, uses up this start: the touch rule
        // refuses a remembered flag even if again is set.
        if (start) ds_list_add_unique(global.saveroom, id());
        // Cleared here too, because a race that is left unfinished has neither winner to clear it.
        global.horse = false;
    }
    void step() override {
        start_index += flag_speed;
        // Wraps the animation by hand. With four pictures the index passes 4 on the twelfth step,
        // at 4.2, and goes back to 0. That wrap is also what ends spr_horsey_starting, so it plays
        // once while the other two repeat.
        if (start_index < frame_count(sprite)) return;
        start_index = 0;
        if (sprite == spr_horsey_starting) sprite = spr_horsey_started;
    }
    void draw() override {
        const Box box = bbox();
        draw::sprite(sprite, start_index, (box.left + box.right) / 2.0, box.bottom);
    }

    double hsp = 1, vsp = 0, spd = 1;
    bool start = false;
    bool again = false;  // whoever has lost may touch it once more, as long as he stays in the room
    double start_index = 0;
    Sprite sprite;
};

struct obj_raceend : Instance {
    OBJECT(obj_raceend, Instance)
    obj_raceend() { drawn_as(*this, spr_marker, 50); }
    void step() override { flag_index += flag_speed; }
    void draw() override {
        constexpr double above_ground = 50;
        const Box box = bbox();
        draw::sprite(spr_horsey_end, flag_index, (box.left + box.right) / 2.0, box.bottom - above_ground);
    }

    // Where a horse stands that is so high
    Point place(double high) const {
        // y grows downwards, so the height is taken off the bottom edge: a bottom of 400 and a
        // height of 34 give 366.
        const Box box = bbox();
        return {(box.left + box.right) / 2.0, box.bottom - high};
    }

    // start is set while a player can still win, horseyfinish once the horse has arrived first.
    // The touch rule needs the first without the second.
    bool start = false, horseyfinish = false;
    double flag_index = 0;
};

// Its state tells how the race stands: normal before and during it, finishingblow once the horse
// has won, gameover once it has lost. While normal, a spd of 0 means it is still waiting for the
// start. A win is remembered in baddieroom and a defeat in saveroom.
struct obj_horsey : Instance {
    OBJECT(obj_horsey, Instance)
    obj_horsey() { drawn_as(*this, spr_horsey); }

    void room_start() override {
        constexpr double high = 32;
        if (remembers(global.baddieroom, *this))
            win();
        else if (remembers(global.saveroom, *this))
            lose();
        else
            return;
        // Reached only by a horse whose race is over, won or lost; it is put at the finish instead
        // of where the room placed it.
        if (const auto* finish = first<obj_raceend>()) stand_at(finish->place(high));
    }

    void step() override {
        if (state != normal || spd == 0) return;
        // The finish goes before markers, so a marker that overlaps it can't lead the horse away.
        // Both calls may change hsp and vsp, which is why the move comes after them: a turn takes
        // effect in the same frame, and a horse still lining up has a speed of 0 and isn't moved
        // twice.
        if (auto* finish = instance_place<obj_raceend>(*this, x, y))
            finish_race(*finish);
        else if (auto* marker = unused_marker())
            turn_at(*marker);
        x += hsp;
        y += vsp;
        leave_trail();
    }

    void run(const obj_racestart& from) {
        spd = from.spd;
        hsp = from.hsp * spd;
        vsp = from.vsp * spd;
        // On a purely vertical course the horse keeps facing as it did, since a sign of 0 would
        // flatten its picture to nothing.
        if (hsp != 0) image_xscale = sign(hsp);
        auto& tracker = instance_create<obj_objecticontracker>(x, y);
        tracker.sprite_index = spr_icon_horsey;
        tracker.objectID = *this;
        // Kept so that stop() can remove the tracker when the race ends.
        icon = tracker;
    }
    bool has_won() const { return state == finishingblow; }
    // Undoes a win for another try. spd is still 0 from stop(), so the horse waits at its starting
    // place until run() is called.
    void come_back() {
        state = normal;
        drawn_as(*this, spr_horsey);
        stand_at({xstart, ystart});
    }
    void lose() {
        stop();
        state = gameover;
        show(*this, spr_horsey_lose);
    }

  private:
    void win() {
        stop();
        state = finishingblow;
        show(*this, spr_horsey_win);
        image_speed = 0.1;
    }
    void stop() {
        // spd has to go as well as hsp and vsp, since step() takes a spd of 0 as the sign to stand
        // still. The icon may be missing, as it is when a finished race is restored at room start.
        hsp = vsp = spd = 0;
        if (icon) instance_destroy(*icon);
    }
    void stand_at(Point place) {
        x = place.x;
        y = place.y;
    }
    // Takes over the movement until the horse stands exactly on the place, moving each axis by up
    // to spd. With a spd of 8, a marker 20 pixels ahead is reached in three frames, by 8, 8 and 4.
    // The exact comparison works because Approach doesn't overshoot.
    bool reaches(Point place) {
        hsp = vsp = 0;
        stand_at({Approach(x, place.x, spd), Approach(y, place.y, spd)});
        return x == place.x && y == place.y;
    }

    // Keeps the first unused marker that with_met hands over, and returns null if there is none.
    // Used ones are skipped, so two overlapping markers are taken one after the other.
    obj_horseyright* unused_marker() const {
        obj_horseyright* found = nullptr;
        with_met<obj_horseyright>(*this, x, y, [&](obj_horseyright& marker) {
            if (!found && !marker.used) found = &marker;
        });
        return found;
    }
    void turn_at(obj_horseyright& marker) {
        // Until the middle is reached the marker stays unused, so the next frame finds it again
        // and goes on lining up. This way the horse turns at the same point whatever its speed.
        if (!reaches(middle_of(marker))) return;
        hsp = marker.hsp * spd;
        vsp = marker.vsp * spd;
        if (hsp != 0) image_xscale = sign(hsp);
        marker.used = true;
    }
    void finish_race(obj_raceend& finish) {
        constexpr double high = 34;
        if (!reaches(finish.place(high))) return;
        // From here on the touch rule for the finish turns players away, even if one arrives in
        // the same frame afterwards.
        finish.horseyfinish = true;
        scr_soundeffect(sfx_racelost);
        ds_list_add_unique(global.baddieroom, id());
        global.horse = false;
        // Shows the first flag again where another try is allowed. The reset itself waits until a
        // player touches that flag.
        with<obj_racestart>([](obj_racestart& flag) {
            if (flag.again) flag.sprite = spr_horsey_start;
        });
        win();
    }
    void leave_trail() {
        constexpr int pause = 6;
        if (hsp == 0 && vsp == 0) return;
        // Leaves one image in six frames: after one, the counter is 5, and it takes five skipped
        // frames to count down to 0. Frames in which the horse only lines up return earlier and
        // don't count.
        if (blurbuffer-- > 0) return;
        blurbuffer = pause - 1;
        create_blur_afterimage(x, y, sprite_index, image_index, image_xscale);
    }

    actor_state state = normal;
    double hsp = 0, vsp = 0, spd = 0;
    int blurbuffer = 0;
    Ref<Instance> icon;
};

// Sets everything back for another try, but only after the horse has won; during a race it does
// nothing, so touching the flag again can't restart it. Clearing flag.start lets the rule below go
// on, and the markers must be unused again or the horse would run straight past them.
void call_back(obj_racestart& flag) {
    auto* horse = first<obj_horsey>();
    if (!horse || !horse->has_won()) return;
    flag.start = false;
    horse->come_back();
    with<obj_horseyright>([](obj_horseyright& marker) { marker.used = false; });
    with<obj_raceend>([](obj_raceend& finish) { finish.horseyfinish = false; });
}

const OnTouch<obj_racestart, obj_player> started([](obj_racestart& flag, obj_player& player) {
    if (!is_within_reach(player)) return;
    // Opposite directions give a negative product: a flag with hsp 1 and a player with hsp -4 make
    // -4. Standing still gives 0 and is let through, as is a flag whose hsp is 0.
    if (flag.again && player.hsp * flag.hsp < 0) return;  // on his way back to the start
    if (flag.again) call_back(flag);
    // Contact lasts many frames, and flag.start lets only the first of them begin the race.
    if (flag.start || remembers(global.saveroom, flag)) return;
    flag.start = true;
    flag.sprite = spr_horsey_starting;
    flag.start_index = 0;
    scr_soundeffect(sfx_racestart);
    with<obj_horsey>([&](obj_horsey& horse) { horse.run(flag); });
    with<obj_raceend>([](obj_raceend& finish) { finish.start = true; });
    global.horse = true;
});

const OnTouch<obj_raceend, obj_player> won([](obj_raceend& finish, obj_player& player) {
    if (!finish.start || finish.horseyfinish || !is_within_reach(player)) return;
    // Lowered at once so that the next frame of contact doesn't win again.
    finish.start = false;
    scr_soundeffect(sfx_racewon);
    with<obj_horsey>([](obj_horsey& horse) {
        // Stored before anything else happens to the horse, so that it is shown as the loser when
        // the room is entered again.
        ds_list_add_unique(global.saveroom, horse.id());
        horse.lose();
    });
    with<obj_horseyright>([](obj_horseyright& marker) { marker.used = true; });
    // After a player's win no start in the room can be used again, not even one with again.
    with<obj_racestart>([](obj_racestart& flag) { ds_list_add_unique(global.saveroom, flag.id()); });
    global.horse = false;
    // Each block stores its own id in destroyed(), so nothing has to be remembered for them here.
    with<obj_horseyblock>([](obj_horseyblock& block) { instance_destroy(block); });
});

}  // namespace
