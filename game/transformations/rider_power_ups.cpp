// What the rider could shoot, if anything gave it to him

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/player/obj_player.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_playernoisearrow);
SPRITE(spr_playersmokehitbox);
SPRITE(spr_playerspikecheese);

// The offset ahead is multiplied by xscale, so a shot appears 20 pixels to the side the rider
// faces.
constexpr double pause = 30, ahead = 20;

// shot_by runs once, right after the shot has been created and placed. An override that wants the
// shot mirrored to the player's side has to call the parent's.
struct PowerUpShot : Instance {
    OBJECT(PowerUpShot, Instance)
    virtual void shot_by(const obj_player& player) { image_xscale = player.xscale; }
};

// Turns after the enemy that is the nearest when it is shot
struct obj_playernoisearrow : PowerUpShot {
    OBJECT(obj_playernoisearrow, PowerUpShot)
    obj_playernoisearrow() { drawn_as(*this, spr_playernoisearrow); }
    // The parent's mirroring is left out, since the arrow's direction lies wholly in image_angle:
    // 0 flies right, 180 left.
    void shot_by(const obj_player& player) override {
        baddieID = instance_nearest<obj_baddie>(x, y);
        image_angle = player.xscale > 0 ? 0 : 180;
    }
    void step() override {
        // With no enemy to follow, the arrow keeps its last angle and flies straight on, 8 pixels
        // a step.
        if (baddieID)
            image_angle = angle_rotate(image_angle, point_direction(x, y, baddieID->x, baddieID->y), 6);
        x += lengthdir_x(8, image_angle);
        y += lengthdir_y(8, image_angle);
    }
    void outside_room() override { instance_destroy(*this); }

    Ref<obj_baddie> baddieID;
};

struct obj_playersmokehitbox : PowerUpShot {
    OBJECT(obj_playersmokehitbox, PowerUpShot)
    obj_playersmokehitbox() { drawn_as(*this, spr_playersmokehitbox, -30); }
    void shot_by(const obj_player& player) override {
        parent::shot_by(player);
        y += 20;
        spd += player.movespeed * player.xscale / 2;
    }
    void step() override { x += spd * image_xscale; }
    void animation_end() override { instance_destroy(*this); }

    double spd = 3;
};

struct obj_playerspikecheese : PowerUpShot {
    OBJECT(obj_playerspikecheese, PowerUpShot)
    obj_playerspikecheese() { drawn_as(*this, spr_playerspikecheese, -30); }
    void shot_by(const obj_player& player) override {
        parent::shot_by(player);
        spd += player.movespeed * player.xscale;
    }
    void step() override {
        // From -7 it rises for 13 steps, 45.5 pixels in all, then falls ever faster until vsp
        // reaches 12.
        if (vsp < 12) vsp += 0.5;
        x += spd * image_xscale;
        y += vsp;
        if (touches<obj_solid>(*this)) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }

    double spd = 8, vsp = -7;
};

// Whether the box is still alive can be asked only after weapon_kills. Smoke and cheese are not
// used up by a kill here and end by their own rules.
const OnTouch<obj_baddiecollisionbox, PowerUpShot> hit([](obj_baddiecollisionbox& box, PowerUpShot& shot) {
    weapon_kills(box, shot);
    if (!box.alive() && is_a<obj_playernoisearrow>(shot)) instance_destroy(shot);  // one arrow, one kill
});

}  // namespace

void ratmount_shootpowerup(obj_player& player) {
    if (!player.key_shoot2 || !player.ratpowerup || player.ratshootbuffer > 0) return;
    // The cast is unchecked, so ratpowerup must be a kind derived from PowerUpShot. shot_by has to
    // follow the creation, because the arrow looks for the nearest enemy from its own position.
    static_cast<PowerUpShot&>(instance_create(player.x + ahead * player.xscale, player.y, player.ratpowerup))
        .shot_by(player);
    player.ratshootbuffer = pause;
}
