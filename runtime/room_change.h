#pragma once

#include <functional>

// Between game.cpp, which runs the frame, and room.cpp, which knows the rooms
void leave_room(bool everybody);
void enter_room(int number, const std::function<void()>& before_room_start);
bool change_room();  // does what was requested; true, if the whole game is to start again
void request_game_restart();
void move_layers();

struct Layer;
void draw_layer(const Layer& layer);
