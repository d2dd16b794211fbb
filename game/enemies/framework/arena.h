#pragma once

#include <string_view>
#include <vector>

#include "game/common/actor_state.h"
#include "game/common/placed.h"
#include "game/enemies/framework/baddie.h"

SPRITE(spr_arenaspawn);
SPRITE(spr_arenadoor);

// A stretch of a room that closes around the players until they have beaten all its waves. The enemies of a
// wave stand in the room, with arena=1 and wave=N, or come out of doors. Whoever walks into this one starts
// it.
struct obj_arenaspawn : Instance {
    OBJECT(obj_arenaspawn, Instance)
    obj_arenaspawn() { drawn_as(*this, spr_arenaspawn, 5); }
    double room_start_turn() const override { return after_enemies; }
    void create() override;
    void room_start() override;
    void step() override;
    void destroyed() override;

    // Whoever wakes all that sleeps in the room, as the end of a pause does, calls this afterwards.
    void hide_waiting_enemies();

    actor_state state = actor_state::normal;
    int wave = 0, maxwave = 0;
    double round_count = 0, round_max = 60;

  private:
    struct Waiting {
        int wave;
        Ref<obj_baddie> enemy;
    };
    bool is_entered() const;
    void close_gates();
    void call_wave();
    bool wave_is_beaten() const;
    void end();

    std::vector<Waiting> baddielist;
};

// For each wave the kinds that come out, in order. In a room file:
// objectlist=obj_weenie,obj_weenie/none/obj_tank
struct WaveList {
    std::vector<std::vector<Kind>> waves;
};
void read_setting(std::string_view text, WaveList& list);

struct obj_arenadoor : Instance {
    OBJECT(obj_arenadoor, Instance)
    obj_arenadoor() { drawn_as(*this, spr_arenadoor, 100); }
    void settings(Settings& with) override;
    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void destroyed() override;

    void begin_wave(int number);

    WaveList objectlist;
    int wave = 0;
    bool finish = false;  // all of the wave are out

  private:
    const std::vector<Kind>& enemies() const;

    std::size_t count = 0;  // how many are out
    bool shot = false;      // this opening has let its one out
};
