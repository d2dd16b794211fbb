/*
 * Paints the metro lines, the paper under them and the pin that names a place. Tracks are written
 * as the edge that feet touch; middle_of_track() moves this edge down to the centre line,
 * metro_map() pulls the ends in and strokes it, and the stations and boards are set over the lines
 * afterwards. Words in the Moment choose what is shown: "east" shifts the map's corner, and the
 * pin looks up its text in whereabouts.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The metro is its own map: its lines are what one runs on, and a pin keeps saying where one is.
namespace art {

namespace {

constexpr Color paper = rgb(244, 232, 204), river = rgb(176, 214, 232), park = rgb(206, 224, 172),
                red_line = rgb(222, 72, 74), green_line = rgb(58, 158, 104), yellow_line = rgb(244, 178, 46),
                violet_line = rgb(148, 92, 188), night_line = rgb(58, 62, 118);

struct Track {
    Color color;
    std::vector<Point> ground;  // where feet are, in cells of the room
};

// A track needs at least two points, no two neighbours alike, listed from left to right and level
// at the start. middle_of_track() divides by the length of a stretch and finds "down" from its
// direction, and metro_map() shortens the start along x alone.
const Track tracks[] = {
    {red_line, {{26, 10}, {44, 10}, {50, 16}, {116, 16}}},
    {green_line, {{12, 36}, {58, 36}, {64, 42}, {82, 42}, {88, 36}, {98, 36}}},
    {yellow_line, {{136, 14}, {150, 14}, {184, 48}, {190, 48}, {196, 42}}},
};

// Lines are two cells thick, and what is run on is their upper edge.
std::vector<Point> middle_of_track(const std::vector<Point>& ground) {
    // A quarter turn of the unit direction. As y grows downward, a stretch to the right, (1, 0),
    // gives (0, 1), one cell below the ground.
    const auto down = [](Point from, Point to) {
        const Point way = (to - from) * (1 / length(to - from));
        return Point{-way.y, way.x};
    };
    std::vector<Point> middle;
    for (size_t i = 0; i < ground.size(); ++i) {
        const Point before = i ? down(ground[i - 1], ground[i]) : down(ground[0], ground[1]),
                    after = i + 1 < ground.size() ? down(ground[i], ground[i + 1]) : before;
        // Moves a corner so that both stretches keep their distance of one cell. At (44, 10) the
        // normals are (0, 1) and (-0.71, 0.71), turn is 0.71 and the shift comes to (-0.41, 1). On
        // a straight run turn is 1 and the shift is the plain normal; a track that doubled back
        // would bring 1 + turn to 0.
        const double turn = before.x * after.x + before.y * after.y;
        middle.push_back(ground[i] + (before + after) * (1 / (1 + turn)));
    }
    return middle;
}

void station(Drawing& d, Point at, std::string_view name, Point beside) {
    d.circle(at, 13, ink).flat();
    d.circle(at, 9, rgb(255, 255, 255)).detail();
    paint_text(d, name, at + beside, 21, rgb(255, 255, 255));
}

void metro_map(Drawing& d, const Moment& m) {
    const half::InRoom on_map{m.says("east") ? 123.0 : 0.0, 0};
    d.outline = 0;
    for (Point green : {Point{60, 26}, {110, 48}, {168, 8}, {222, 24}})
        d.ellipse(on_map(green.x, green.y), 150, 66, park).detail();
    d.stroke(curve(on_map({{-4, 24},
                           {20, 28},
                           {48, 22},
                           {80, 28},
                           {112, 24},
                           {140, 34},
                           {160, 52},
                           {200, 34},
                           {250, 30}})),
             {44}, river)
        .detail();

    d.outline = 2;
    for (const Track& track : tracks) {
        d.part();
        std::vector<Point> middle = middle_of_track(track.ground);
        // Both ends are pulled in by one cell, half the line's thickness, to leave room for the
        // stroke's own end: red's last point goes from 116 to 115. The 1 means a cell, so this has
        // to come before on_map().
        middle.front().x += 1;
        middle.back() = blend(middle.back(), middle[middle.size() - 2],
                              1 / length(middle.back() - middle[middle.size() - 2]));
        d.stroke(on_map(middle), {half::cell}, track.color).flat();
    }
    d.part();  // buffers
    for (const double end : {12.0, 97.0})
        on_map.box(d, end, 36, end + 1, 38, shaded(green_line, 0.3), 2).flat();
    d.part();  // what is run up
    on_map.box(d, 134, 14, 136.4, 59, yellow_line, 8).flat();
    d.polygon(on_map({{132, 58}, {134, 57}, {135, 57}, {135, 58}}), yellow_line).flat();
    on_map.box(d, 134, 14, 140, 16, yellow_line, 3).detail();
    d.part();  // where it ends, whoever would like to go on
    on_map.box(d, 116, 0, 118, 18, red_line, 3).flat();
    d.part();  // what sucks
    d.stroke(on_map({{21, 11}, {21, 35}}), {half::cell}, violet_line).flat();
    on_map.box(d, 18, 10, 27, 12, violet_line, 8).flat();
    d.part();
    for (Point dash : {Point{102, 36}, {110, 33}, {118, 30}})
        on_map.box(d, dash.x, dash.y, dash.x + 6, dash.y + 1, steel, 5).flat();
    d.part();
    // Three cells thick where the tracks are two. The outline follows the upper edge, then comes
    // back along the lower one. At the bends the lower edge lies 1.2 further right, about 3 *
    // 0.41, which keeps the slope as thick as the flat.
    d.polygon(
         on_map({{0, 58}, {206, 58}, {218, 46}, {246, 46}, {246, 49}, {219.2, 49}, {207.2, 61}, {0, 61}}),
         night_line)
        .flat();

    d.part();
    // On level stretches a stop sits on the centre line: one cell under the ground for the tracks
    // (16 + 1 = 17), one and a half for the night bus (58 + 1.5 = 59.5). The last pair shifts the
    // name in pixels.
    station(d, on_map(104, 17), "FLOOR", {-26, 22});
    station(d, on_map(62, 17), "WRONG SIDE", {-60, 22});
    station(d, on_map(34, 11), "DEEP BREATH", {-70, 22});
    station(d, on_map(30, 37), "OTHER WAY", {-56, 22});
    station(d, on_map(70, 43), "PUDDLE", {-40, 22});
    station(d, on_map(95, 37), "END, FOR NOW", {-90, 22});
    station(d, on_map(135.2, 40), "LIFT BROKEN", {26, -12});
    station(d, on_map(143, 15), "VERTIGO", {-40, 22});
    station(d, on_map(168, 33.6), "AAAAAAH", {-150, 12});
    station(d, on_map(187, 49), "BEND KNEES", {-60, 22});
    station(d, on_map(232, 47.4), "SORE FEET", {-50, 22});
    station(d, on_map(60, 59.5), "NIGHT BUS", {24, -9});
    station(d, on_map(150, 59.5), "STILL NIGHT BUS", {24, -9});

    const auto board = [&](double left, double top, double right, double bottom, std::string_view words,
                           double size) {
        d.part();
        on_map.box(d, left, top, right, bottom, rgb(255, 255, 255), 5).depth(4);
        on_map.box(d, left, bottom - 1, right, bottom, red_line, 3).flat();
        paint_text(d, words, on_map(left + 0.5, top + 0.9), size, ink);
    };
    board(72, 11, 80, 15, "DUCK", 25);
    board(40, 31, 47, 35, "LOWER", 18);
    d.part();  // takes no coins, no notes and no jokes
    on_map.box(d, 72, 39, 75, 42, sea, 4).depth(4);
    on_map.box(d, 72.5, 39.5, 74.5, 40.6, lemon, 2).flat();
    d.line_to(on_map(72.8, 41.3), on_map(74.2, 41.3), 2, ink).detail();
}

// What the map is printed on
void map_paper(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(-4, -4, m.width + 4, m.height + 4, paper).detail();
    // Used for x and y alike, so the creases land on all four edges only while the picture is
    // square, as it is at 256 by 256.
    for (const double at : {0.0, m.width}) {
        d.line_to({at, -4}, {at, m.height + 4}, 1.6, shaded(paper, 0.1)).detail();
        d.line_to({-4, at}, {m.width + 4, at}, 1.6, shaded(paper, 0.1)).detail();
    }
}

struct Whereabouts {
    std::string_view word, says;
};
constexpr Whereabouts whereabouts[] = {{"start", "YOU ARE HERE"},
                                       {"then", "NOW HERE"},
                                       {"down", "GOING DOWN"},
                                       {"brief", "NOT FOR LONG"},
                                       {"late", "YOU ARE LATE"}};

void pin(Drawing& d, const Moment& m) {
    const double hop = m.wave() * 5;
    d.part();
    d.polygon({{160, 186 + hop}, {126, 128 + hop}, {194, 128 + hop}}, red, 6).flat();
    d.circle({160, 112 + hop}, 40, red).depth(8);
    d.circle({160, 112 + hop}, 16, cream).flat();
    d.part();
    d.box(6, 6 + hop, 314, 58 + hop, cream, 12).depth(4);
    // The texts share one spot, so a picture should carry just one of these words; with none of
    // them the board stays empty.
    for (const Whereabouts& each : whereabouts)
        if (m.says(each.word)) paint_centred(d, each.says, {160, 18 + hop}, 28, red);
}

const Table<Motif> pictures{
    {"city_metromap", metro_map},
    {"city_mappaper", map_paper, 256, 256},
    {"city_mappin", pin, 320, 192},
};

}  // namespace

}  // namespace art
