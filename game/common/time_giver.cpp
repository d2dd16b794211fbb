/*
 * Destruction records the id in saveroom before giving time; the test in destroyed keeps
 * room_start's removal of remembered things from giving more.
 */
#include "game/common/time_giver.h"

#include "game/common/global.h"

void TimeGiver::settings(Settings& with) {
    parent::settings(with);
    with.field("minutes", minutes);
    with.field("seconds", seconds);
}

void TimeGiver::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void TimeGiver::destroyed() {
    if (remembers(global.saveroom, *this)) return;
    global.saveroom.push_back(id());
    give_time();
}
