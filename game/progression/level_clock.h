#pragma once

struct obj_camera;

// The minutes and seconds that players read, in the escape and in fights against time. The camera rings it,
// since it is there in every room.

void start_clock(double minutes, double seconds);  // a whole second passes before the first is taken
void give_clock_another_minute();

void tick_clock();                     // once a second
void watch_clock(obj_camera& camera);  // once a frame: notices that it has run out
void eject_players();                  // from a fight that is lost
