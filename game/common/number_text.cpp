#include "game/common/number_text.h"

std::string whole(double number) { return std::to_string(static_cast<long long>(number)); }

std::string clock_time(double minutes, double seconds) {
    return whole(minutes) + (seconds < 10 ? ":0" : ":") + whole(seconds);
}
