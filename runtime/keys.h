#pragma once

// Keys that have no letter. The others have the code of theirs: 'Z'.
namespace input {

constexpr int key_enter = 13, key_shift = 16, key_ctrl = 17, key_escape = 27;
constexpr int key_left_arrow = 37, key_up_arrow = 38, key_right_arrow = 39, key_down_arrow = 40;
constexpr int key_f5 = 116;

}  // namespace input
