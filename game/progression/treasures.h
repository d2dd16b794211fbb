#pragma once

#include <string_view>
#include <vector>

#include "game/common/placed.h"
#include "game/progression/sprites.h"

struct obj_player;

// One lies in every level, and some in the hub.

struct obj_treasure : Instance {
    OBJECT(obj_treasure, Instance)
    obj_treasure() { drawn_as(*this, spr_treasure, -6); }
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void room_end() override;
    void destroyed() override;

    bool got = false;
    int player = 0;  // 1 or 2, who took it

  private:
    void take(obj_player& taker);

    Ref<Instance> effectid;
    Ref<obj_player> holder;
};

struct obj_treasureeffect : Instance {
    OBJECT(obj_treasureeffect, Instance)
    obj_treasureeffect() { drawn_as(*this, spr_treasureeffect, -5); }
};

struct TreasureStory {
    std::string_view found;       // the flag that it sets
    std::string_view after = {};  // the flag that it waits for
    std::string_view level = {};  // the level that has to be beaten first
};

// Part of a story: there until it is found, and only after what it follows on
struct obj_hubtreasure : Instance {
    OBJECT(obj_hubtreasure, Instance)
    explicit obj_hubtreasure(Sprite sprite = spr_treasure, const TreasureStory& story = {});
    void create() override;
    void alarm_rings(int which) override;
    void step() override;

    bool got = false;
    Ref<obj_player> playerid;  // who holds it

  private:
    void take(obj_player& taker);

    TreasureStory story;
};

struct obj_bottletreasure : obj_hubtreasure {
    OBJECT(obj_bottletreasure, obj_hubtreasure)
    obj_bottletreasure() : obj_hubtreasure(spr_bottletreasure, {"bottle"}) {}
};
struct obj_papertreasure : obj_hubtreasure {
    OBJECT(obj_papertreasure, obj_hubtreasure)
    obj_papertreasure() : obj_hubtreasure(spr_papertreasure, {"paper"}) {}
};
struct obj_hattreasure : obj_hubtreasure {
    OBJECT(obj_hattreasure, obj_hubtreasure)
    obj_hattreasure() : obj_hubtreasure(spr_hattreasure, {"hat2", "hat1"}) {}
};
struct obj_graffititreasure : obj_hubtreasure {
    OBJECT(obj_graffititreasure, obj_hubtreasure)
    obj_graffititreasure() : obj_hubtreasure(spr_graffititreasure, {"graffiti", "", "street"}) {}
};
struct obj_beertreasure : obj_hubtreasure {
    OBJECT(obj_beertreasure, obj_hubtreasure)
    obj_beertreasure() : obj_hubtreasure(spr_beertreasure, {"beer", "", "ufo"}) {}
};
struct obj_gasolinetreasure : obj_hubtreasure {
    OBJECT(obj_gasolinetreasure, obj_hubtreasure)
    obj_gasolinetreasure() : obj_hubtreasure(spr_gasolinetreasure, {"gasoline", "", "mansion"}) {}
};
struct obj_burgertreasure : obj_hubtreasure {
    OBJECT(obj_burgertreasure, obj_hubtreasure)
    obj_burgertreasure() : obj_hubtreasure(spr_burgertreasure, {"burger", "", "minigolf"}) {}
};

// All treasures of the slot on one shelf. The first flies to its place there.
struct obj_treasureviewer : Instance {
    OBJECT(obj_treasureviewer, Instance)
    obj_treasureviewer();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void end_step() override;
    void draw() override;

  private:
    std::vector<bool> treasure_arr;  // by slot: was it found?
    int treasure_pos = 0;
    double treasure_posX = x, treasure_posY = y;
    bool flies = false;
};
