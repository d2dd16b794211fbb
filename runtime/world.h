#pragma once

#include <array>
#include <cstdint>
#include <unordered_map>
#include <vector>

#include "runtime/instance.h"

// What lives now, and the lists that spare a frame from looking at everything. Only the runtime's own files
// include this.
struct World {
    std::array<std::vector<Instance*>, static_cast<std::size_t>(Event::count)>
        handlers;                     // who handles an event
    std::vector<Instance*> stirring;  // who has an alarm running or moves by itself
    std::vector<Instance*> animated;  // who shows more than one frame, or wants to know when it ends
    std::vector<Instance*> dead;      // freed when the frame ends
    std::unordered_map<InstanceId, Instance*> by_id;
    InstanceId next_id = 1'000'000'000;  // placed instances have lower ones
    std::uint64_t next_order = 0;
    std::uint64_t frame = 0;

    // What Instance's constructor takes over
    struct Birth {
        Kind kind = nullptr;
        InstanceId id = nobody;
        double x = 0, y = 0;
    } birth;

    Instance& make(Kind kind, InstanceId id, double x, double y);  // without its create
    void create(Instance& instance);
    void end(Instance& instance);  // nobody finds it from now on
    void free_the_dead();
    void sleep(Instance& instance, bool asleep);

    // Runs one event for all who handle it, in creation order. What is created meanwhile joins at the end;
    // what those create waits for the next event.
    template <class Do>
    void run(std::vector<Instance*>& list, Do&& act) {
        std::size_t i = 0;
        for (int generation = 0; generation < 2; ++generation)
            for (const std::size_t end = list.size(); i < end; ++i)
                if (Instance& instance = *list[i]; instance.awake() && instance.born_) act(instance);
    }
    template <class Do>
    void run(Event event, Do&& act) {
        run(handlers[static_cast<std::size_t>(event)], act);
    }

    void ring_alarms();
    void move();
    void animate();
};

World& world();

void run_collision_events();
