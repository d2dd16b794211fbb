// Plays the tutorial as it asks to be played, from its first room to the door that begins the game anew.

#include "game/common/rooms.h"
#include "tests/route.h"

namespace {

struct Tutorial : Route {};

// The rooms stand in the order of play: each way has to end in the room of the next row, as
// PP_room5 leads straight to PP_room7.
constexpr struct {
    const char *room, *way;
} ways[] = {
    {"PP_room1", "R>470 RJ25 R>780 RJ25 R>1110 RJ25 R_ R>1630 J25 R5 R>1700 RJ28 R_ RJ!"},
    {"PP_room2", "RA!"},
    {"PP_room3", "R>420 RD>620 RA>1150 RDA>1540 RA>1800 RDA>2100 RA>2200 RDA>2500 RA!"},
    {"PP_room4", "60 R>470 RG3 R>700 RG3 60 RA!"},
    {"PP_room5", "RA>1900 RAJ25 RA!"},
    {"PP_room7", "60 L<500 20 R>780 20 J16 D90 R30 L30 R30 RA!"},
    {"PP_room8", "RA>1000 RAU20 R60 RA!"},
    {"PP_room9", "R>600 222 T40 60 RA!"},
    {"PP_room10", "RA!"},
    {"PP_room11", "RA>1150 RAJ20 RA^20 RAJ5 LA^13 LAJ5 RA!"},
    {"PP_room12", "RA!"},
    {"PP_room13", "RA>520 RDA>880 RA>1300 RAJ60 RA!"},
    {"PP_room14", "R>960 U!"},
};

TEST_F(Tutorial, can_be_played_to_its_end) {
    play_from(Room("tower_entrancehall"));
    room::go_to(Room("PP_room1"));
    // The door is set before the first frame runs in the new room.
    player().journey.targetDoor = "B";
    frames(3);
    player().state = actor_state::normal;
    for (const auto& [room, way] : ways) {
        SCOPED_TRACE(room);
        ASSERT_EQ(room::current(), Room(room));
        go(way);
        // A failure inside go leaves only go itself, so the test has to stop here, or it would
        // play the next way in the wrong room.
        if (HasFailure()) return;
        frames(2);
    }
}

}  // namespace
