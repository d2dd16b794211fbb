#pragma once

#include <cstdint>

#include "runtime/picture.h"
#include "runtime/room.h"

// The frame. Sixty a second, always the same work; design rules for its order stand in ARCHITECTURE.md.
namespace game {

constexpr int frame_rate = 60;

void start(Room first_room);  // everything begins anew: instances, rooms, the clock
void step();                  // one frame of the game, without drawing
void draw();                  // what the frame looks like: the room through its views, then the GUI layer
void end();                   // room_end and clean_up for all

Picture picture_of_room();  // all of it, as it is now; large rooms are shown smaller

void restart();  // at the end of the frame: as if it were started again
void quit();     // the main loop ends after this frame
bool quitting();

std::uint64_t frames();  // since the start
double milliseconds();   // of the game's own clock, which moves on with each frame
void stop_clock();       // until it is started as often as it was stopped
void start_clock();
double measured_frames_per_second();
void measure_frames_per_second(double measured);

}  // namespace game
