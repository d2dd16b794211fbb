// A shell game. The Zevod sits in one of five presents, and changes places when he is hit and when they close
// again. Out of the others spring friends of his, who join one after the other.

#include <algorithm>
#include <array>
#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/spawners.h"
#include "game/level_objects/breaking.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/doors.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_present);
SPRITE(spr_iceblockminiboss);
SPRITE(spr_iceblockdebris);

// The pictures of one occupant: springing up, being out, going down again, and the body left by a
// hit.
struct Guest {
    Sprite up, out, down, dead;
    double from;  // comes once there are so few hits left
};
// GUEST("bear", 16) names spr_presentbear_up, spr_presentbear, spr_presentbear_down and
// spr_presentbear_dead.
#define GUEST(name, from)                                                                                 \
    {                                                                                                     \
        Sprite("spr_present" name "_up"), Sprite("spr_present" name), Sprite("spr_present" name "_down"), \
            Sprite("spr_present" name "_dead"), from                                                      \
    }
// The first entry has to stay the Zevod: holds_boss recognises him by this place, and his number
// is also the hits at the start and the count of lamps.
constexpr Guest guests[] = {GUEST("noise", 20),  // the Zevod himself
                            GUEST("snowman", 17), GUEST("bear", 16), GUEST("cookie", 15), GUEST("clown", 14)};

constexpr double first_pause = 400, first_look = 200;             // frames
constexpr double helpers_from = 10, ice_from = 5, bomb_from = 2;  // hits left
constexpr Point helpers{480, 288};
constexpr double slides = 12;

// The fight, as all of them know it. Each room start begins it anew.
double boxhp = 20;                  // hits left
// The index is the guest and the value is the box: {3, 1, 5, 2, 4} puts the Zevod in box 3 and the
// bear in box 5. It has to stay an arrangement of 1 to 5.
std::array boxlist{1, 2, 3, 4, 5};  // in which box each guest sits

// With 20 to 18 hits left this gives 130 frames, with 17 it gives 100, with 16 to 2 it gives 80,
// and for the last hit only 5.
double pause() {  // as long as a box stays closed, and then open
    return boxhp >= 18 ? 130 : boxhp == 17 ? 100 : boxhp >= 2 ? 80 : 5;
}

// For the last hits the floor freezes, and nobody can stand on it.
struct obj_iceblockminiboss : Instance {
    OBJECT(obj_iceblockminiboss, Instance)
    obj_iceblockminiboss() {
        drawn_as(*this, spr_iceblockminiboss, 99);
        visible = false;
    }
    void step() override {
        // visible doubles as the mark that the floor has frozen, so the debris and the sound come
        // once.
        if (!visible && boxhp <= ice_from) freeze();
        if (visible)
            with<obj_player>([&](obj_player& player) {
                // The player's box is tested one pixel lower, because whoever stands on the block
                // only touches it and doesn't overlap it.
                if (is_within_reach(player) && overlap(player.bbox_at(player.x, player.y + 1), bbox()))
                    carry_off(player);
            });
    }

  private:
    void freeze() {
        visible = true;
        drop_debris(*this, 4, spr_iceblockdebris);
        play_break_sound();
    }
    static void carry_off(obj_player& player) {
        if (is_any(player.state, knightpep, knightpepslopes)) {
            player.state = knightpepslopes;
        } else {
            player.state = slipnslide;
            player.sprite_index = player.spr_slipnslide;
        }
        // Raises a slower player to 12 and leaves a faster one his speed.
        player.movespeed = std::max(player.movespeed, slides);
    }
};

struct obj_presentbox : Instance {
    OBJECT(obj_presentbox, Instance)
    obj_presentbox() { drawn_as(*this, spr_present, 10); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("box", box);
    }
    void create() override {
        // Each box sets the shared fight back to the same start, so it doesn't matter which is
        // created last.
        boxhp = guests[0].from;
        boxlist = {1, 2, 3, 4, 5};
    }
    void room_start() override {
        if (!remembers(global.baddieroom, *this)) return;
        with<obj_baddiespawner>(instance_destroy_quietly);  // nobody fights here any more
        // This box is already remembered, so destroyed() returns at once, without explosion or
        // other effects.
        instance_destroy(*this);
    }
    void step() override;
    void room_end() override { global.miniboss = false; }  // or its clock would throw players out elsewhere
    void destroyed() override;

    int box = 1;

  private:
    const Guest& guest() const {
        // The search stops one short of the end: if the first four places don't match, the last
        // one is taken, and the index can't run past the guests.
        const auto place = std::find(boxlist.begin(), boxlist.end() - 1, box);
        return guests[place - boxlist.begin()];
    }
    bool holds_boss() const { return &guest() == guests; }
    bool is_closed() const { return sprite_index == spr_present; }
    static void change_places();

    void look_for_hits();
    void take_hit();
    static void call_helpers();
    void throw_bomb();

    // Frames left until this box opens, and then until its guest goes down again.
    double getout = first_pause, outtime = first_look;
};

void obj_presentbox::step() {
    if (boxhp <= 0) return with<obj_presentbox>(instance_destroy);
    // Comes before the guest is looked up, since a hit may rearrange them and close the boxes.
    look_for_hits();
    const Guest& inside = guest();
    if (is_closed()) {
        // True in a single frame. A guest whose turn hasn't come leaves the box shut, with getout
        // running below zero until the next change of places sets it anew.
        if (--getout == 0 && boxhp <= inside.from) show(*this, inside.up);
    } else if (ended(*this, inside.up)) {
        if (holds_boss() && boxhp == bomb_from) throw_bomb();
        show(*this, inside.out);
    } else if (sprite_index == inside.out) {
        if (--outtime == 0) show(*this, inside.down);
    } else if (ended(*this, inside.down)) {
        // The first box to finish closing does this for all of them, whatever the others are
        // showing.
        change_places();
    }
}

void obj_presentbox::change_places() {
    // Swaps each place, from the last down, with a random one up to and including itself, so every
    // order is equally likely and the Zevod may also stay where he was.
    for (int last = 4; last > 0; --last) std::swap(boxlist[last], boxlist[irandom_range(0, last)]);
    with<obj_presentbox>([](obj_presentbox& each) {
        each.getout = each.outtime = pause();
        show(each, spr_present);
    });
}

void obj_presentbox::look_for_hits() {
    with_met<obj_player>(*this, x, y, [&](obj_player& player) {
        // Asked anew for each player, because a hit by the first may just have closed the box.
        if (is_closed()) return;
        // M, Q and who rides the rat have no other blow, and it carries them on.
        const bool rams = player.character == Character::Q && is_any(player.state, mach2, mach3);
        // Returns without changing the player's state or speed here. The attacks below turn into a
        // short rebound with a blow.
        if (rams || is_any(player.state, shoulderbash, ratmountpunch)) return take_hit();
        if (!is_any(player.state, grabdash, punch, lungeattack)) return;
        show(player, choose(player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                            player.spr_suplexmash4, player.spr_punch));
        player.state = tackle;
        player.movespeed = 3;
        player.vsp = -3;
        take_hit();
    });
    with_met<obj_baddie>(*this, x, y, [&](const obj_baddie& enemy) {
        if (enemy.thrown) take_hit();
    });
    if (touches<obj_shotgunbullet>(*this) || touches<obj_dynamiteexplosion>(*this)) take_hit();
}

void obj_presentbox::take_hit() {
    // A player, a thrown enemy and a bullet can all arrive in one frame. The first hit closes the
    // box, so the rest don't count.
    if (is_closed()) return;
    keep_combo();
    camera_shake(20, 40);
    scr_soundeffect(sfx_killingblow);
    for (int piece = 0; piece < 3; ++piece) {
        instance_create<obj_slapstar>(x, y);
        instance_create<obj_baddiegibs>(x, y);
    }
    // The dead picture has to be picked before change_places, after which this box may hold
    // somebody else.
    instance_create<obj_sausageman_dead>(x, y).sprite_index = guest().dead;
    if (!holds_boss()) return show(*this, spr_present);  // and stays shut until they all change places
    // Counted before the change of places, which takes the new times from it: the hit from 18 to
    // 17 already shortens them to 100 frames.
    --boxhp;
    change_places();
    // Hits are taken off one at a time, so 10 is met exactly once in a fight.
    if (boxhp == helpers_from) call_helpers();
}

// A string of lamps across the room: each blow that counts puts one out.
struct obj_presentlamps : Instance {
    OBJECT(obj_presentlamps, Instance)
    obj_presentlamps() {
        visible = true;
        depth = 20;
    }
    void draw() override {
        if (!instance_exists<obj_presentbox>()) return;
        constexpr double apart = 28, sag = 14, size = 8;
        constexpr Color colors[] = {rgb(248, 88, 80), rgb(255, 208, 72), rgb(120, 216, 104),
                                    rgb(104, 184, 248)};
        const auto hangs = [&](int lamp) {
            // The string touches the top at every fourth lamp and hangs lowest halfway: lamp 0 has
            // no sag, lamp 2 the full 14 pixels, lamp 4 none again.
            return Point{x + lamp * apart, y + sag * std::abs(std::sin(lamp * 3.14159 / 4))};
        };
        for (int lamp = 0; lamp < guests[0].from; ++lamp) {
            const Point at = hangs(lamp), next = hangs(lamp + 1);
            draw::line(at.x, at.y, next.x, next.y, unlit, 3);
            // With 17 hits left, lamps 0 to 16 burn and 17 to 19 are out, so they go dark from the
            // right end.
            const bool lit = lamp < boxhp;
            if (lit) draw::circle(at.x, at.y + size, size * 2, colors[lamp % 4], 0.3);
            draw::circle(at.x, at.y + size, size + 2, unlit);
            draw::circle(at.x, at.y + size, size, lit ? colors[lamp % 4] : dim);
        }
    }

  private:
    static constexpr Color unlit = rgb(28, 20, 44), dim = rgb(74, 66, 100);
};

void obj_presentbox::call_helpers() {
    instance_create<obj_baddiespawner>(helpers.x, helpers.y).content = find_kind("obj_noisey");
    for (int cloud = 0; cloud < 6; ++cloud)
        instance_create<obj_cloudeffect>(helpers.x + irandom_range(-25, 25),
                                         helpers.y + irandom_range(-25, 25));
}

void obj_presentbox::throw_bomb() {
    auto& bomb = instance_create<obj_pizzagoblinbomb>(x, y);
    // Thrown toward player 1: to the left if he stands left of the box, otherwise to the right.
    bomb.image_xscale = player1().x < x ? -1 : 1;
    bomb.movespeed = 10;
    bomb.vsp = -8;
    bomb.lit = true;
}

void obj_presentbox::destroyed() {
    // Keeps a box already beaten on an earlier visit from exploding again. In the fight each box
    // has its own id, so all five pass, and repeating the clean-up below does no harm.
    if (remembers(global.baddieroom, *this)) return;
    global.baddieroom.push_back(id());
    instance_create<obj_bombexplosion>(x, y);
    global.miniboss = false;
    with<obj_baddiespawner>(instance_destroy);
    with<obj_doorblocked>(instance_destroy);
    with<obj_iceblockminiboss>(instance_destroy);
}

}  // namespace
