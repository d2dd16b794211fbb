/*
 * Turns a sprite's name into a choice and its frame number into a position in time, then draws
 * eyes and snores that several painters can share. Names are searched for words without regard to
 * case, and where several fit, the longest is taken. A painter gets the result as a Moment and
 * computes all movement from it, so the same frame gives the same picture.
 */
#include "game/stand_ins/art/motif.h"

namespace art {

bool says(std::string_view text, std::string_view word) {
    auto same = [](char a, char b) { return (a | 32) == (b | 32); };
    return std::search(text.begin(), text.end(), word.begin(), word.end(), same) != text.end();
}

// The words are separated by spaces. Of equally long ones the first wins, and the result is empty
// if none fits.
std::string_view longest_match(std::string_view text, std::string_view words) {
    std::string_view longest;
    for (std::size_t from = 0; from < words.size();) {
        const std::size_t to = std::min(words.find(' ', from), words.size());
        const std::string_view word = words.substr(from, to - from);
        if (word.size() > longest.size() && says(text, word)) longest = word;
        from = to + 1;
    }
    return longest;
}

// At least one frame is assumed for the division. A single frame counts as finished, with progress
// 1.
Moment::Moment(const SpriteFacts& sprite, int frame)
    : name(sprite.name),
      frame(frame),
      frames(sprite.frames),
      width(sprite.width),
      height(sprite.height),
      beat(double(frame) / std::max(frames, 1)),
      progress(frames > 1 ? double(frame) / (frames - 1) : 1) {}

void paint_eyes(Drawing& drawing, Point middle, double apart, double size, Point look) {
    for (double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * apart, 0};
        drawing.ellipse(eye, size, size * 1.2, rgb(255, 255, 255)).flat();
        drawing.circle(eye + look * size, size * 0.45, ink).detail();
    }
}

void paint_snore(Drawing& drawing, const Moment& moment, Point from, int letters, double size) {
    drawing.part();
    for (int z = 0; z < letters; ++z) {
        // Spreads the letters evenly over the rise: three of them start at 0, 0.33 and 0.67. fmod
        // sends each back to the bottom after the top.
        const double up = std::fmod(moment.beat + z / double(letters), 1.0), wide = size * (0.6 + up);
        const Point at = from + Point{up * 4, -up * 3} * size;
        drawing
            .stroke({at, at + Point{wide, 0}, at + Point{0, wide}, at + Point{wide, wide}},
                    {size * 0.2 + 0.4}, cream)
            .detail();
    }
}

}  // namespace art
