#pragma once

#include <algorithm>
#include <cmath>

constexpr double pi = 3.14159265358979323846;
constexpr double degrees = pi / 180;  // 90 * degrees is a right angle in radians

// Whole pixels from left and top up to, but not including, right and bottom.
struct Box {
    int left = 0, top = 0, right = 0, bottom = 0;

    constexpr int width() const { return right - left; }
    constexpr int height() const { return bottom - top; }
    constexpr bool empty() const { return right <= left || bottom <= top; }
    constexpr Box moved(int dx, int dy) const { return {left + dx, top + dy, right + dx, bottom + dy}; }
    constexpr Box grown(int by) const { return {left - by, top - by, right + by, bottom + by}; }
    friend constexpr bool operator==(const Box&, const Box&) = default;
};

constexpr bool overlap(const Box& a, const Box& b) {
    return a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;
}

struct Point {
    double x = 0, y = 0;
};

// The nearest whole number; halves go to the even one.
inline double round_even(double value) { return std::nearbyint(value); }

constexpr double sign(double value) { return value > 0 ? 1 : value < 0 ? -1 : 0; }
