// Three farmers wait in a level for somebody to go along with. One of them leads, and a taunt passes that on.

#include <algorithm>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_farmer1);
SPRITE(spr_farmer1_walk);
SPRITE(spr_farmer1_jump);
SPRITE(spr_farmer2);
SPRITE(spr_farmer2_walk);
SPRITE(spr_farmer2_jump);
SPRITE(spr_farmer3);
SPRITE(spr_farmer3_walk);
SPRITE(spr_farmer3_jump);

constexpr double flight = 20, tumble = 25;  // pixels and degrees a frame
constexpr double shove = 64;                // pixels

// Where they are found

struct obj_farmerparent : Instance {
    // pos is this farmer's place in global.hasfarmer and the value a player's farmerpos takes when
    // he leads; follower is the kind that trails the players once he has joined.
    OBJECT(obj_farmerparent, Instance)
    explicit obj_farmerparent(Sprite sprite = spr_farmer1, std::size_t pos = 0,
                              Kind follower = kind_of<obj_farmer1follow>)
        : pos(pos), follower(follower) {
        drawn_as(*this, sprite);
    }
    void room_start() override {
        // Whoever has joined is not found a second time when the room is entered again.
        if (global.hasfarmer[pos]) instance_destroy(*this);
    }

    // The farmer touched last becomes the leader for the player who touched him. The follower
    // appears where he stood, and only if none of its kind exists, so a second touch can't double
    // him.
    void join(obj_player& player) {
        global.hasfarmer[pos] = true;
        player.farmerpos = double(pos);
        if (following_count(follower) == 0) instance_create(x, y, follower);
        instance_destroy(*this);
    }

  private:
    std::size_t pos;
    Kind follower;
};
const OnTouch<obj_farmerparent, obj_player> found([](obj_farmerparent& self, obj_player& player) {
    self.join(player);
});

struct obj_farmerpeasanto : obj_farmerparent {
    OBJECT(obj_farmerpeasanto, obj_farmerparent)
};
struct obj_farmer2 : obj_farmerparent {
    OBJECT(obj_farmer2, obj_farmerparent)
    obj_farmer2() : obj_farmerparent(spr_farmer2, 1, kind_of<obj_farmer2follow>) {}
};
struct obj_farmer3 : obj_farmerparent {
    OBJECT(obj_farmer3, obj_farmerparent)
    obj_farmer3() : obj_farmerparent(spr_farmer3, 2, kind_of<obj_farmer3follow>) {}
};

// What they do: each flies straight ahead, up to the first hay that he can do something with.

struct obj_farmerprojectile : Instance {
    OBJECT(obj_farmerprojectile, Instance)
    explicit obj_farmerprojectile(Sprite sprite = {}) { drawn_as(*this, sprite); }
    void step() override {
        const double from = x;
        x += flight * image_xscale;
        image_angle -= tumble * image_xscale;
        // The box covers the whole stretch flown in this step, one pixel high, so hay thinner than
        // 20 pixels isn't jumped over. From 100 to 120 it spans 100 up to 121; flying left, min
        // and max swap the ends.
        const Box way{int(std::min<double>(from, x)), int(y), int(std::max<double>(from, x)) + 1, int(y) + 1};
        std::vector<Instance*> crossed;
        instances_in(way, kind_of<obj_haystack>, crossed);
        for (Instance* each : crossed) {
            auto& hay = static_cast<obj_haystack&>(*each);
            // Hay already on the move is passed by. The flight ends at the first hay for which
            // helps returns true; otherwise it goes on until it leaves the room.
            if (!hay.is_pushed() && helps(hay)) return instance_destroy(*this);
        }
    }
    void outside_room() override { instance_destroy(*this); }

  protected:
    virtual bool helps(obj_haystack& /*hay*/) { return false; }
    // way is the direction, 1 or -1 for an unscaled farmer, and gives both the distance and the
    // side: -1 means 64 pixels to the left. It always reports success, so the farmer is used up by
    // the hay he moves.
    bool shift(obj_haystack& hay, double way) {
        hay.push(shove * way, way);
        return true;
    }
};

struct obj_farmerpeasantoprojectile : obj_farmerprojectile {
    OBJECT(obj_farmerpeasantoprojectile, obj_farmerprojectile)
    obj_farmerpeasantoprojectile() : obj_farmerprojectile(spr_farmer1_jump) {}

  protected:
    // The only one who can fail: if light() returns false he flies on to other hay.
    bool helps(obj_haystack& hay) override { return hay.light(); }
};
struct obj_farmer2projectile : obj_farmerprojectile {
    OBJECT(obj_farmer2projectile, obj_farmerprojectile)
    obj_farmer2projectile() : obj_farmerprojectile(spr_farmer2_jump) {}

  protected:
    // Pushes the hay on in the direction of his flight.
    bool helps(obj_haystack& hay) override { return shift(hay, image_xscale); }
};
struct obj_farmer3projectile : obj_farmerprojectile {
    OBJECT(obj_farmer3projectile, obj_farmerprojectile)
    obj_farmer3projectile() : obj_farmerprojectile(spr_farmer3_jump) {}

  protected:
    // The sign is turned, so the hay comes back towards the side he was thrown from.
    bool helps(obj_haystack& hay) override { return shift(hay, -image_xscale); }
};

}  // namespace

// Behind the player

obj_farmer1follow::obj_farmer1follow()
    : obj_farmer1follow(0, spr_farmer1, spr_farmer1_walk, kind_of<obj_farmerpeasantoprojectile>) {}
obj_farmer2follow::obj_farmer2follow()
    : obj_farmer1follow(1, spr_farmer2, spr_farmer2_walk, kind_of<obj_farmer2projectile>) {}
obj_farmer3follow::obj_farmer3follow()
    : obj_farmer1follow(2, spr_farmer3, spr_farmer3_walk, kind_of<obj_farmer3projectile>) {}

// pos has to match the index with which the waiting farmer sets hasfarmer, or the leader's throw
// and scr_change_farmers would pick the wrong one.
obj_farmer1follow::obj_farmer1follow(int pos, Sprite idle, Sprite walk, Kind shot)
    : farmerpos(pos), idlespr(idle), walkspr(walk), projectile(shot) {
    drawn_as(*this, idle, -6);
    yoffset = 0;
}

void obj_farmer1follow::create() {
    parent::create();
    // Follows the parent's create, so a farmer who has just joined walks nearest to the player.
    following_add_to_front(*this);
}

void obj_farmer1follow::step() {
    // He is hidden as long as his projectile flies, and comes back by himself on the first step
    // after it is gone.
    visible = !instance_exists(projectile);
    with<obj_player>([this](const obj_player& player) {
        // visible doubles as the permission to throw. It is cleared at once after a throw, so a
        // second player with the same farmerpos can't throw him again in the same step.
        if (visible && player.key_shoot2 && player.farmerpos == farmerpos && is_within_reach(player)) {
            instance_create(player.x, player.y, projectile).image_xscale = player.xscale;
            visible = false;
        }
    });
}

void obj_farmer1follow::end_step() {
    // The parent moves him in its end_step, so the old x must be kept before the call to tell
    // walking from standing.
    const double old_x = x;
    parent::end_step();
    sprite_index = x != old_x ? walkspr : idlespr;
}

void scr_change_farmers(obj_player& player) {
    // This check also ends the loop below: the present farmer is owned, so the search finds him
    // again at the latest. With farmers 0 and 2 owned, 0 goes to 1, which is skipped, and on to 2;
    // with only 0 owned it comes round to 0.
    if (!global.hasfarmer[std::size_t(player.farmerpos)]) return;
    do {
        player.farmerpos = cycle(player.farmerpos + 1, 0, 3);
    } while (!global.hasfarmer[std::size_t(player.farmerpos)]);
    // Farmers 2 and 3 derive from this kind, so one pass reaches them all and brings the new
    // leader to the front of the line.
    with<obj_farmer1follow>([&](obj_farmer1follow& farmer) {
        if (farmer.farmerpos == player.farmerpos) following_add_to_front(farmer);
    });
}
