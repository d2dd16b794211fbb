/*
 * Decides when portals to secret rooms open, by rules that a persistent manager runs every frame.
 * Triggers and markers note a player's touch in the manager and in saveroom, the rules ask for it
 * with the secret_check functions, and then open or close the portals of the same trigger number.
 * first_room_of_run() has to say yes before rules are added, or they would be added again in later
 * rooms. Without a manager, adding does nothing and secret_check_touchall() is false.
 */
#include "game/progression/secrets.h"

#include <algorithm>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/player/obj_player.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

template <class... Covers>
bool touches_any(const Instance& self) {
    return (touches<Covers>(self) || ...);
}

template <class Do>
void with_portals(int trigger, Do&& act) {
    with<obj_secretportal>([&](obj_secretportal& portal) {
        if (portal.trigger == trigger) act(portal);
    });
}

}  // namespace

void obj_secretmanager::create() {
    // The count includes this one. So the newcomer of a later room goes, and the manager that came
    // along keeps its rules and counts.
    if (instance_number<obj_secretmanager>() > 1) instance_destroy(*this);
}

void obj_secretmanager::step() {
    // By index, since a rule may call secret_add: push_back can move the vector's contents, which
    // would break an iterator. A rule added that way runs in the same frame.
    for (std::size_t i = 0; i < secrettriggers.size(); ++i) secrettriggers[i](*this);
}

bool first_room_of_run() {
    auto* manager = first<obj_secretmanager>();
    if (!manager || manager->init) return false;
    manager->touchedtriggers = manager->hits = manager->totems = 0;
    return manager->init = true;
}

void secret_add(obj_secretmanager::Rule check) {
    if (auto* manager = first<obj_secretmanager>()) manager->secrettriggers.push_back(check);
}

void secret_open_portal(int trigger) {
    with_portals(trigger, [](obj_secretportal& portal) {
        if (!remembers(global.saveroom, portal) &&
            !touches_any<obj_marbleblock, obj_secretblock, obj_secretbigblock, obj_secretmetalblock,
                         obj_secretdestroyable>(portal))
            portal.active = true;
    });
}

void secret_close_portal(int trigger, bool instant) {
    with_portals(trigger, [&](obj_secretportal& portal) {
        // A rule may ask for this every frame, and close() would start the animation anew each
        // time.
        if (portal.sprite_index != spr_secretportal_close) portal.close(instant);
        portal.active = false;
    });
}

void secret_close_portalID(obj_secretportal& portal) { portal.close(true); }

bool secret_check_trigger(int trigger) {
    bool active = false;
    with<obj_secrettrigger>(
        [&](const obj_secrettrigger& each) { active |= each.trigger == trigger && each.active; });
    return active;
}

void secret_add_touchall_requirement(int group, int need) {
    auto* manager = first<obj_secretmanager>();
    if (!manager || group < 0) return;
    auto& groups = manager->touchrequirement;
    // Only ever grows. Group 2 in an empty list makes three entries, and the unnamed groups 0 and
    // 1 need 0 touches, so they count as met while none of their markers is touched.
    groups.resize(std::max(groups.size(), std::size_t(group) + 1));
    groups[std::size_t(group)] = {need, false};
}

void secret_add_touchall(Room room, int group, InstanceId marker) {
    if (auto* manager = first<obj_secretmanager>()) manager->touchall.push_back({room, group, marker});
}

bool secret_check_touchall() {
    auto* manager = first<obj_secretmanager>();
    if (!manager || manager->touchrequirement.empty()) return false;
    bool all = true;
    for (int group = 0; auto& requirement : manager->touchrequirement) {
        // The number has to be hit exactly, but met then stays: with a need of 3, a fourth touch
        // doesn't undo it.
        if (std::ranges::count(manager->touchall, group, &obj_secretmanager::Touched::trigger) ==
            requirement.count)
            requirement.met = true;
        // No early return at an unmet group, so that the ones after it are still brought up to
        // date.
        all &= requirement.met;
        ++group;
    }
    return all;
}

// What has to be touched

namespace {

void draw_with_number(const Instance& self, int number) {
    self.draw_self();
    draw::text(global.smallnumber_fnt, self.x, self.y, std::to_string(number), {});
}

}  // namespace

void obj_secrettrigger::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
    with.field("counts", counts);
}

void obj_secrettrigger::room_start() { active |= remembers(global.saveroom, *this); }

void obj_secrettrigger::step() {
    if (stepfunc) stepfunc(*this);
}

void obj_secrettrigger::draw() { draw_with_number(*this, active); }

const OnTouch<obj_secrettrigger, obj_player> trigger_touched([](obj_secrettrigger& self, obj_player& player) {
    if (self.func) {
        self.func(self, player);
    } else if (!self.stepfunc && !self.active) {
        self.active = true;
        if (auto* manager = first<obj_secretmanager>(); manager && self.counts) ++manager->touchedtriggers;
    }
    // After both branches, so that what func has activated is remembered as well.
    if (self.active) ds_list_add_unique(global.saveroom, self.id());
});

void obj_touchall::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_touchall::room_start() { touched |= remembers(global.saveroom, *this); }

void obj_touchall::draw() { draw_with_number(*this, touched); }

const OnTouch<obj_touchall, obj_player> marker_touched([](obj_touchall& self, obj_player&) {
    // A player standing on the marker touches it again and again. Each further entry would push
    // the group past the exact number that secret_check_touchall() compares with.
    if (self.touched) return;
    self.touched = true;
    secret_add_touchall(room::current(), self.trigger, self.id());
    ds_list_add_unique(global.saveroom, self.id());
});
