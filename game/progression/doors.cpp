#include "game/progression/doors.h"

#include "runtime/collision.h"
#include "runtime/log.h"

const Instance* marker_of(std::string_view letter) {
    const Kind kind = find_kind(concat("obj_door", letter));
    return kind && kind->derives_from(kind_of<DoorMarker>) ? first(kind) : nullptr;
}

std::string letter_at(const Instance& self) {
    std::string letter = "A";
    for (char each = 'A'; each <= 'K'; ++each)
        if (place_meeting(self, self.x, self.y, find_kind(concat("obj_door", each)))) letter = each;
    return letter;
}

void Way::settings(Settings& with) {
    parent::settings(with);
    with.field("targetRoom", targetRoom);
    with.field("targetDoor", targetDoor);
}

void obj_verticalhallway::step() { targetDoor = letter_at(*this); }
