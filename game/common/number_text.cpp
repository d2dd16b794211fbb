#include "game/common/number_text.h"

#include <algorithm>

std::string whole(double number) {
    constexpr double most = 9e18;  // a save that somebody has edited can hold any number
    return std::to_string(static_cast<long long>(std::clamp(number, -most, most)));
}

std::string clock_time(double minutes, double seconds) {
    return whole(minutes) + (seconds < 10 ? ":0" : ":") + whole(seconds);
}
