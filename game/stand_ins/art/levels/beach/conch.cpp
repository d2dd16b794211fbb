/*
 * Draws a shell's walls with the eyes of its tenant, the shell's inner wall with a claw before it,
 * and an eyelid. The first two place everything through the same room, so their numbers agree,
 * while the lid is centred in its own picture. What is drawn later covers what came before: the
 * eye stalks come first, so that the walls hide their roots, and the eyeballs come last.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A shell with running water. Whoever lives in it sleeps until the escape.
namespace art::half {

namespace {

constexpr Color shell = rgb(244, 168, 130), band = rgb(222, 112, 100), pearl = rgb(250, 226, 214),
                crab = rgb(214, 84, 66);
constexpr InRoom room{14, 62};
constexpr Point eyes[] = {{23, 68.5}, {29.4, 65}};

// The bands don't depend on the cells given. Each piece gets the same sixteen strokes, starting at
// 10, 19 and so on up to 145, so the pattern runs on from one piece to the next. The strokes reach
// far past a piece, and on(body) ties them to it.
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
        d.stroke(curve({room(27, 75), room(eye.x + 1, eye.y + 4), room(eye.x, eye.y)}), {7, 6, 5}, crab)
            .depth(4);
    }
    piece(
        d,
        {{24, 78}, {24, 75}, {20, 75}, {20, 74}, {24, 74}, {33, 65}, {74, 65}, {74, 66}, {38, 66}, {38, 78}});
    // The piece before ends at 74 and this one starts at 76, which leaves an opening two cells
    // wide in the roof.
    piece(d, {{76, 65}, {86, 65}, {86, 82.4}, {80, 82.4}, {80, 72}, {76, 72}});
    constexpr double floors[][3] = {{38, 78, 77}, {40, 76, 71}};
    for (const auto& [from, to, y] : floors) {
        d.part();
        room.box(d, from, y - 0.1, to, y + 1, band, 3).depth(4);
    }
    d.part();
    room.box(d, 50, 76, 78, 77.2, pearl, 3).depth(3);
    d.part();  // a pearl that has grown from the ceiling
    room.box(d, 58, 71.6, 65, 75, pearl, 4).depth(8);
    d.part();  // a barnacle
    footing(d, room({{62, 65.4}, {62.6, 62}, {64.4, 62}, {65, 65.4}}), smoke, 4).depth(6);
    d.ellipse(room(63.5, 62.2), 11, 4, slate).flat();
    for (const Point& eye : eyes) {
        d.part();
        d.circle(room(eye.x, eye.y), 26, cream).depth(5);
        d.circle(room(eye.x - 0.6, eye.y + 0.3), 11, ink).detail();
    }
}

void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // One more than the 26 of an eyeball in conch, so a lid centred on an eye covers it.
    d.circle(middle, 27, crab).depth(5);
    paint_bend(d, middle + Point{0, 2}, 18, 10, 3);
}

// The inside of the shell, and before it a claw that is as large as a door
void inside(Drawing& d, const Moment&) {
    d.part();
    const Shape& body =
        d.polygon(room({{24, 83}, {24, 74}, {33, 65}, {86, 65}, {86, 83}}), mix(pearl, rose, 0.25), 4).flat();
    // The smallest ring is drawn first and the larger ones lie over it, so they have to be
    // see-through or the last would hide the others.
    for (int i = 0; i < 9; ++i)
        d.ellipse(room(58, 74), 60 + i * 52, 30 + i * 34, mix(pearl, i % 2 ? rose : cream, 0.4))
            .detail()
            .on(body)
            .see_through(0.25);
    constexpr Color far = mix(crab, rgb(190, 226, 226), 0.4);
    d.part();
    d.stroke(curve({room(27, 79), room(22, 76), room(20, 79)}), {20, 16, 14}, far).depth(6);
    d.part();
    d.blob(room({{15, 80}, {14.6, 75}, {18, 71.6}, {22, 73}, {19.4, 75.6}, {23, 77}, {21, 81}, {17, 82}}),
           far)
        .depth(8);
}

const Table<Motif> pictures{{"beach_conch", conch}, {"beach_conchlid", lid}, {"beach_conchinside", inside}};

}  // namespace

}  // namespace art::half
