/*
 * Sleepers are kept by id, not by pointer, so one that is gone by the time wake runs is skipped;
 * the list is emptied once they are awake.
 */
#include "game/common/halted_world.h"

#include <algorithm>

#include "runtime/game.h"

void HaltedWorld::halt(std::initializer_list<Kind> but_these) {
    game::stop_clock();
    with<Instance>([&](Instance& each) {
        if (std::ranges::any_of(but_these, [&](Kind kind) { return is_a(each, kind); })) return;
        asleep.push_back(each.id());
        instance_deactivate(each);
    });
}

void HaltedWorld::wake() {
    for (InstanceId id : asleep)
        if (Instance* each = instance_with_id_even_asleep(id)) instance_activate(*each);
    asleep.clear();
    game::start_clock();
}
