#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// A shell with running water, four rounds high. Whoever lives in it sleeps until the escape.
namespace art::half {

namespace {

constexpr Color shell = rgb(244, 168, 130), band = rgb(222, 112, 100), pearl = rgb(250, 226, 214),
                crab = rgb(214, 84, 66);
constexpr InRoom room{14, 62};
constexpr Point eyes[] = {{23, 80.5}, {29.4, 77}};

void piece(Drawing& d, const std::vector<Point>& cells) {
    d.part();
    const Shape& body = d.polygon(room(cells), shell, 3).depth(9);
    for (double x = 10; x < 150; x += 9)  // its rounds wind up to the right
        d.stroke(curve({room(x, 96), room(x + 9, 78), room(x + 24, 62), room(x + 44, 50)}), {14, 11, 8, 5},
                 band)
            .detail()
            .on(body);
}

void conch(Drawing& d, const Moment&) {
    for (const Point& eye : eyes) {
        d.part();
        d.stroke(curve({room(27, 87), room(eye.x + 1, eye.y + 4), room(eye.x, eye.y)}), {7, 6, 5}, crab)
            .depth(4);
    }
    piece(d, {{24, 90},
              {24, 87},
              {20, 87},
              {20, 86},
              {24, 86},
              {45, 65},
              {86, 65},
              {86, 66},
              {50, 66},
              {50, 78},
              {36, 78},
              {36, 90}});
    piece(d, {{88, 65}, {98, 65}, {98, 94.4}, {96, 94.4}, {96, 84}, {92, 84}, {92, 72}, {88, 72}});
    constexpr double floors[][3] = {{36, 94, 89}, {38, 92, 83}, {50, 90, 77}, {52, 88, 71}};
    for (const auto& [from, to, y] : floors) {
        d.part();
        room.box(d, from, y - 0.1, to, y + 1, band, 3).depth(4);
    }
    d.part();
    room.box(d, 62, 76, 90, 77.2, pearl, 3).depth(3);
    d.part();  // a pearl that has grown from the ceiling
    room.box(d, 70, 71.6, 77, 75, pearl, 22).depth(8);
    d.part();  // a barnacle
    d.polygon(room({{74, 65.4}, {74.6, 62}, {76.4, 62}, {77, 65.4}}), smoke, 4).depth(6);
    d.ellipse(room(75.5, 62.2), 11, 4, slate).flat();
    for (const Point& eye : eyes) {
        d.part();
        d.circle(room(eye.x, eye.y), 26, cream).depth(5);
        d.circle(room(eye.x - 0.6, eye.y + 0.3), 11, ink).detail();
    }
}

void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, 27, crab).depth(5);
    paint_bend(d, middle + Point{0, 2}, 18, 10, 3);
}

// The inside of the shell, and before it a claw that is as large as a door
void inside(Drawing& d, const Moment&) {
    d.part();
    const Shape& body =
        d.polygon(room({{24, 95}, {24, 86}, {45, 65}, {98, 65}, {98, 95}}), mix(pearl, rose, 0.25), 4).flat();
    for (int i = 0; i < 9; ++i)
        d.ellipse(room(70, 78), 60 + i * 52, 30 + i * 34, mix(pearl, i % 2 ? rose : cream, 0.4))
            .detail()
            .on(body)
            .see_through(0.25);
    constexpr Color far = mix(crab, rgb(190, 226, 226), 0.4);
    d.part();
    d.stroke(curve({room(27, 91), room(22, 88), room(20, 91)}), {20, 16, 14}, far).depth(6);
    d.part();
    d.blob(room({{15, 92}, {14.6, 87}, {18, 83.6}, {22, 85}, {19.4, 87.6}, {23, 89}, {21, 93}, {17, 94}}),
           far)
        .depth(8);
}

const Table<Motif> pictures{{"beach_conch", conch}, {"beach_conchlid", lid}, {"beach_conchinside", inside}};

}  // namespace

}  // namespace art::half
