/*
 * Paints a frame of the rank screen in layers: rays pixel by pixel, then shadow and weather, the
 * player, and the letter on top. The last three are Drawings of their own because each needs a
 * different outline. The sprite's name yields an index into ranks, which picks the letter, the
 * colours and the player's pair of poses; an index below 2, D or C, gives the gloomy version. A
 * progress from 0 to 1 over the frames drives all motion, so a frame can be painted without those
 * before it.
 */
#include "game/stand_ins/art/rank_screen.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

constexpr double slam_ends = 0.3, calm_from = 0.6;  // of the animation
// These are pixels of a 960 by 540 screen. The layers take their size from the sprite but are not
// scaled to it, so the positions suit a sprite of just that size.
constexpr double width = 960, height = 540, floor_line = 470;
constexpr Point letter_middle{640, 262}, player_feet{270, floor_line};

// spr_rankS, spr_rankNS and spr_rankS_TF: the last letter of the rank's own that is one.
std::size_t rank_of(std::string_view name) {
    // The name has to contain "rank", which is_rank_screen makes sure of. spr_rankNS_TF is cut to
    // NS_TF and then to NS, whose last letter S is at index 4. An empty rest or an unknown letter
    // counts as 0, a D.
    name = name.substr(name.find("rank") + 4);
    name = name.substr(0, name.find('_'));
    const std::size_t rank = name.empty() ? std::string_view::npos : ranks.find(name.back());
    return rank == std::string_view::npos ? 0 : rank;
}

// The suffix _TF goes before any letter. A single letter after "rank" is the rank itself and means
// the usual player, so spr_rankS gives spr_player_, while spr_rankNS gives spr_playerN_. The size
// test also keeps own[0] from being read when nothing is left.
std::string_view player_of(std::string_view name) {
    if (name.ends_with("_TF")) return "spr_playerTF_";
    const std::string_view own = name.substr(name.find("rank") + 4);
    return own.size() < 2  ? "spr_player_"
           : own[0] == 'Q' ? "spr_playerQ_"
           : own[0] == 'N' ? "spr_playerN_"
           : own[0] == 'V' ? "spr_playerV_"
           : own[0] == 'W' ? "spr_playerW_"
           : own[0] == 'M' ? "spr_videzedad_"
           : own[0] == 'G' ? "spr_lonerozudev_"
                           : "spr_player_";
}

// Two poses between which the player moves, from the worst rank to the best
struct Mood {
    Pose one, other;
};
// In the order of the letters in ranks, as rank_colors is too: a new rank needs an entry at the
// same index in all three.
const Mood moods[] = {
    {{-86, 6, -150, 10, -110, 4, 88, 4, 76, -10, 0, 0, 1, 84, dizzy},
     {-86, 12, -144, 16, -116, 4, 88, 10, 76, -16, 0, 0, 1.02, 90, dizzy}},
    {{6, 14, 50, 100, -40, 60, 6, -4, -8, 0, 0, 0, 0.98, 6, strained},
     {8, 20, 44, 96, -44, 54, 6, -4, -8, 0, 0, 0, 0.97, 8, strained}},
    {{0, 0, 130, 40, -40, 90, 12, -6, -10, 0, 0, 0, 1, 20, calm},
     {-2, -6, 150, 20, -40, 90, 12, -6, -10, 0, 0, 0, 1.01, 30, happy}},
    {{-8, -6, 80, 80, -50, 110, 24, -10, -14, 0, 0, 0, 1, 30, smug},
     {-10, -10, 96, 64, -50, 110, 24, -10, -14, 0, 0, 0, 1.02, 40, smug}},
    {{-6, -12, 168, 10, -60, 100, 30, -50, -14, 0, 0, 2, 1.02, 50, happy},
     {-10, -16, 178, 4, -60, 100, 46, -80, -14, 0, 0, 12, 1.06, 80, wild}},
    {{-4, -14, 150, 10, -150, 10, 30, -40, -30, -40, 0, 10, 1.05, 70, wild},
     {-6, -18, 172, 4, -172, 4, 60, -110, -50, -90, 0, 34, 1.1, 120, wild}},
};

// Pixel by pixel: as shapes, these few rays would take longer than all the rest.
Picture paint_rays(int columns, int rows, Color color, double turn, bool bad) {
    // The number of rays must be even. With 28, bright and dark still alternate where the angle
    // jumps from one end of its range to the other; an odd number would put two alike side by side
    // there.
    constexpr double ray = 360.0 / 28 * degrees;
    Picture picture(columns, rows);
    for (int y = 0; y < rows; ++y) {
        const Color dark = mix(shaded(color, bad ? 0.5 : 0.28), shaded(color, 0.1), double(y) / rows);
        const Color bright = mix(dark, color, bad ? 0.35 : 0.8);
        for (int x = 0; x < columns; ++x) {
            const double right = x - letter_middle.x, down = y - letter_middle.y;
            const double rays = (std::atan2(float(right), float(down)) - turn * degrees) / ray;
            // Up to 1 it is in a bright ray, and then in a dark one.
            const double place = rays - 2 * std::floor(rays / 2);
            // How deep the pixel lies in its ray, from 0 at the border to 0.5 in the middle: a
            // place of 0.9 gives 0.1, and so does 1.1.
            const double edge = 0.5 - std::abs(place - (place < 1 ? 0.5 : 1.5));
            // Turned into a distance in pixels along the arc, positive in bright rays and negative
            // in dark ones. Only the pixel-wide band round zero is blended, which keeps the
            // borders smooth at any distance. At the very middle the distance is 0 and both
            // colours mix evenly.
            const double pixels = (place < 1 ? edge : -edge) * ray * std::hypot(right, down);
            picture.at(x, y) = 0xff000000 | (pixels > 0.5    ? bright
                                             : pixels < -0.5 ? dark
                                                             : mix(dark, bright, pixels + 0.5));
        }
    }
    return picture;
}

// What comes down: confetti for the good ranks, rain for the bad ones
void paint_weather(Drawing& d, std::size_t rank, double progress) {
    const bool bad = rank < 2;
    const int pieces = bad ? 50 : int(rank) * 22;
    constexpr Color paper[] = {lemon, rose, mint, sky, orange, cream};
    for (int i = 0; i < pieces; ++i) {
        // Each piece has its own start and speed, and begins again at the top when it has fallen
        // through: from 0.8 at speed 0.75 it would reach 1.1 at progress 0.4, which becomes 0.1.
        // The 60 added to the height and the 30 taken off let it wrap above and below the picture,
        // out of sight.
        const double fall = std::fmod(scatter(i, 2) + progress * (0.5 + 0.5 * scatter(i, 3)), 1.0);
        const Point at{width * scatter(i, 1), (height + 60) * fall - 30};
        if (bad) {
            d.line_to(at, at + Point{-5, 24}, 1.2, ice).detail().see_through(0.55);
        } else {
            const Point side = towards(360 * scatter(i, 4) + 300 * progress) * 9;
            const Point down = Point{-side.y, side.x} * (0.3 + 0.3 * scatter(i, 5));
            d.polygon({at - side - down, at + side - down, at + side + down, at - side + down},
                      paper[i % std::size(paper)])
                .detail();
        }
    }
}

void paint_player(Drawing& d, std::string_view name, std::size_t rank, double progress) {
    // Two full swings over the animation: it begins and ends in the first pose and reaches the
    // other at progress 0.25 and 0.75.
    const double swing = 0.5 - 0.5 * std::cos(progress * 4 * pi);
    const Body body = bend(look_of(player_of(name)), between(moods[rank].one, moods[rank].other, swing));
    constexpr double size = 3.3;
    // A figure stands on {50, 96} in its own coordinates. Taking that point, enlarged, off
    // player_feet first keeps the feet on the floor line whatever the size.
    d.place = Placement{}.at(player_feet - Point{50, 96} * size).scaled(size);
    paint_body(d, body);
    d.place = {};
}

// Far too large at first; it lands, is squashed, and settles.
double letter_size(double progress) {
    // Falls from 4 times the size to 1, fast at first: halfway down, at progress 0.15, it is 1.75.
    if (progress < slam_ends) return 1 + 3 * std::pow(1 - progress / slam_ends, 2);
    if (progress > calm_from) return 1;
    const double after = (progress - slam_ends) / (calm_from - slam_ends);
    // On landing it drops at once to 0.84, swings past its size to about 1.11 and fades out to
    // exactly 1 at calm_from, so there is no jump into the calm part.
    return 1 - 0.16 * std::cos(after * 3 * pi) * (1 - after);
}

}  // namespace

bool is_rank_screen(std::string_view sprite) {
    return sprite.starts_with("spr_rank") && !says(sprite, "ranks_hud") && !says(sprite, "sign");
}

Picture paint_rank_screen(const SpriteFacts& sprite, int frame) {
    // Divided by one less than the frames so that the last one reaches 1. A sprite with a single
    // frame shows the settled end, and nothing is divided by zero.
    const double progress = sprite.frames > 1 ? double(frame) / (sprite.frames - 1) : 1;
    const std::size_t rank = rank_of(sprite.name);

    Picture picture = paint_rays(sprite.width, sprite.height, rank_colors[rank], progress * 26, rank < 2);
    Drawing back(sprite.width, sprite.height);
    back.outline = back.inner_outline = 0;
    back.ellipse({player_feet.x, floor_line + 6}, 190, 26, ink).detail().see_through(0.3);
    paint_weather(back, rank, progress);
    lay_over(picture, back.paint());

    Drawing front(sprite.width, sprite.height);
    front.outline = 5;
    front.inner_outline = 2;
    paint_player(front, sprite.name, rank, progress);
    lay_over(picture, front.paint());

    Drawing letter(sprite.width, sprite.height);
    letter.outline = 9;
    letter.inner_outline = 0;
    const double size = 330 * letter_size(progress);
    letter.place = Placement{}.at(letter_middle).turned(rank < 2 ? -9 : 7);
    // The corner is given as a share of the size, so the letter grows and shrinks round
    // letter_middle instead of out of one corner. Its strokes thicken along with it.
    paint_letter(letter, ranks[rank], {-size * 0.4, -size / 2}, size, size * 0.13, rank < 2 ? smoke : cream);
    lay_over(picture, letter.paint());
    return picture;
}

}  // namespace art
