// What drove past the title in earlier years. Rooms can place them; none does.

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/front_end/title.h"
#include "game/player/obj_player.h"
#include "game/progression/fade.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_santasleight);
SPRITE(spr_santasleightpep);
SPRITE(spr_pepcooter);
SOUND(sfx_santa1);
ROOM(beach_4);

constexpr double take_off = -0.05, sleigh_speed = 10;
constexpr double behind_scooter = 100, out_of_picture = 960;

// Takes along who is in the first picture
struct obj_santasleight : Actor {
    OBJECT(obj_santasleight, Actor)
    obj_santasleight() { drawn_as(*this, spr_santasleight); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("go", go);
    }

    void step() override {
        // Hiding the picture makes this test fail from then on, so the sleigh picks it up once.
        if (auto* picture = instance_place<obj_file1>(*this, x, y); picture && picture->visible) {
            sprite_index = spr_santasleightpep;
            picture->visible = false;
            if (!audio::playing(sfx_santa1)) scr_soundeffect(sfx_santa1);
        }
        // Moves before it looks at go, so the frame in which go is first seen sets the speeds and
        // the next one uses them.
        x += hsp;
        y += vsp;
        if (!go) return;
        hsp = sleigh_speed;
        // Adds up while hsp stays at 10: from rest, the sleigh climbs by 1 a frame after 20
        // frames, in a curve that gets steeper.
        vsp += take_off;
    }

    bool go = false;
};

// Leads to the beach once it has left the picture
struct obj_titlecutscene : Actor {
    OBJECT(obj_titlecutscene, Actor)
    obj_titlecutscene() { drawn_as(*this, spr_pepcooter); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("drop", drop);
        // A setting as well, because step itself never gives the scooter a speed.
        with.field("hsp", hsp);
    }

    void step() override {
        if (!drop) return;
        scr_collide(*this);
        if (sprite_index == spr_pepcooter) instance_create_unique<obj_superdashcloud>(x - behind_scooter, y);
        // At 960 exactly it still waits. The scooter stays past the edge while the picture fades,
        // and without the second test it would start another fade each frame.
        if (x <= out_of_picture || instance_exists<obj_fadeout>()) return;
        with<obj_player>([](obj_player& player) { player.journey.targetRoom = beach_4; });
        instance_create<obj_fadeout>(x, y);
    }

    bool drop = false;
};

}  // namespace
