#pragma once

// Keys that have no letter. The others have the code of theirs: 'Z'.
namespace input {

constexpr int enter_key = 13, shift_key = 16, ctrl_key = 17, escape_key = 27;
constexpr int left_arrow = 37, up_arrow = 38, right_arrow = 39, down_arrow = 40;
constexpr int f5_key = 116;

}  // namespace input
