/*
 * Paints a gorilla in a square in separate pictures: the body without a head, two heads to choose
 * from, a tent and a hotel. Body and heads are laid out in room coordinates from two origins, and
 * the two heads share theirs and their size, so one can take the other's place. Both heads are put
 * together from the same flag and skull, and differ in what is laid over them. The hotel adapts to
 * the width it is given. Small helpers spread fur and place nostrils, and what is drawn later
 * covers what came before.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A gorilla has sat down in the square. It collects trams. Mountaineers have begun to climb it, a hotel sells
// the view, and during the escape it turns out what is between its ears.
namespace art {

namespace {

constexpr Color fur = rgb(62, 56, 92), silver = rgb(158, 156, 188), hide = rgb(128, 104, 130),
                palm = rgb(164, 132, 150), stone = rgb(226, 172, 160), wallpaper = rgb(188, 116, 146);

constexpr half::InRoom in_room{74, 4};

// Hairs at 0.22 to the square unit, rounded down: the thigh's 14 by 12 units make 36. Three salts
// in a row are used for across, down and slant, which is why the callers' salts, 3, 11, 21 and 31,
// keep their distance.
void strands(Drawing& d, const Shape& on, double from, double to, double top, double bottom, Color color,
             int salt) {
    const int many = static_cast<int>((to - from) * (bottom - top) * 0.22);
    for (int i = 0; i < many; ++i) {
        const Point root =
            in_room(from + (to - from) * scatter(i, salt), top + (bottom - top) * scatter(i, salt + 1));
        d.line_to(root, root + Point{-5 - 4 * scatter(i, salt + 2), 12}, 1.6, color).detail().on(on);
    }
}

void tram_holding_arm(Drawing& d) {
    d.part();
    // The shoulder at (136, 44) lies inside the body, which is drawn afterwards and hides it; only
    // the lower part of the arm hangs out beneath.
    d.stroke(curve({in_room(136, 44), in_room(132, 51), in_room(124, 56)}), {52, 40, 26}, shaded(fur, 0.25));
    for (int i = 0; i < 4; ++i)
        d.ellipse(in_room(120.4 + i * 1.6, 56.6), 14, 18, shaded(hide, 0.15), 12).depth(4);
}

void hind_leg(Drawing& d) {
    d.part();
    const Shape& thigh = d.polygon({in_room(82, 47), in_room(92, 42), in_room(100, 46), in_room(99, 53),
                                    in_room(93, 57), in_room(92, 60), in_room(85, 60), in_room(86, 55)},
                                   shaded(fur, 0.1), 30)
                             .depth(12);
    strands(d, thigh, 84, 98, 44, 56, lit(fur, 0.14), 31);
    d.part();  // toes that are run over
    // The foot is flat from 87 to 90 and one unit high, with a slope at either end. The four toes
    // sit on this flat part.
    d.polygon({in_room(85.6, 60), in_room(86, 60), in_room(87, 59), in_room(90, 59), in_room(91, 60)}, hide)
        .depth(3);
    for (int i = 0; i < 4; ++i) d.circle(in_room(87.1 + i * 0.95, 59.5), 6.5, palm).flat();
}

void gorilla(Drawing& d, const Moment&) {
    d.outline = 3;
    tram_holding_arm(d);
    d.part();
    // The back rises 24 units in 48, from (80, 46) to (128, 22).
    const Shape& body = footing(d,
                                {in_room(76, 51), in_room(76, 50), in_room(80, 46), in_room(128, 22),
                                 in_room(160, 22), in_room(160, 51)},
                                fur, 2)
                            .depth(18);
    // The upper edge follows the back exactly: at 82 the slope is at 45, at 122 it is at 25. If
    // the back is changed, these two points have to go with it.
    const Shape& saddle = d.polygon({in_room(82, 45), in_room(122, 25), in_room(124, 30), in_room(119, 34),
                                     in_room(117, 33), in_room(111, 38.5), in_room(108, 37.5),
                                     in_room(101, 43), in_room(98, 42), in_room(90, 47.6), in_room(88, 46.4)},
                                    silver, 12)
                              .detail()
                              .on(body);
    strands(d, body, 78, 160, 22, 51, lit(fur, 0.14), 3);
    strands(d, saddle, 82, 124, 25, 48, lit(silver, 0.4), 11);
    // After the fur of body and saddle, so that the thigh lies in front of both.
    hind_leg(d);
    d.part();  // the arm on which it leans, and who climbs it
    const Shape& arm = footing(d,
                               {in_room(149, 25), in_room(152, 22), in_room(160, 22), in_room(160, 59),
                                in_room(148, 59), in_room(148, 52), in_room(150.4, 45), in_room(147, 36)},
                               lit(fur, 0.07), 6)
                           .depth(14);
    strands(d, arm, 148, 160, 24, 52, lit(fur, 0.2), 21);
    d.part();
    const Shape& fist = in_room.box(d, 147.8, 53, 160, 59, hide, 16).depth(9);
    // Three creases, at 150.8, 153.8 and 156.8, make four fingers.
    for (double x = 150.8; x < 159; x += 3)
        d.stroke(curve({in_room(x, 55), in_room(x + 0.3, 57), in_room(x, 59)}), {2.4, 2.4},
                 shaded(hide, 0.35))
            .detail()
            .on(fist);
}

// Its head, once bored and once in the escape, when both ears are open

constexpr half::InRoom on_head{122, 1};

void summit(Drawing& d, const Moment& m) {
    d.line_to(on_head(139, 8), on_head(139, 3), 2.4, cream);
    // Only the outer corner gets the wave, in pixels; the two on the pole stay put.
    d.polygon({on_head(139, 3), on_head(143, 3.7) + Point{0, m.wave() * 3}, on_head(139, 5)}, red, 1);
}

// Shared by both heads. It spans 128 to 150, so 139 is the middle, and the heads place eyes, ears
// and nostrils at equal distances on either side of that number.
void skull(Drawing& d) {
    d.part();
    const Shape& fell = d.polygon({on_head(128, 23), on_head(128, 8), on_head(150, 8), on_head(150, 23),
                                   on_head(146, 31), on_head(132, 31)},
                                  fur, 4)
                            .depth(12);
    for (int i = 0; i < 40; ++i) {
        const Point root = on_head(128.6 + 20.6 * scatter(i, 5), 8.4 + 2 * scatter(i, 6));
        d.line_to(root, root + Point{0, 12}, 1.6, lit(fur, 0.2)).detail().on(fell);
    }
}

// The height is a room coordinate but the width is in pixels. The side's sign also turns the tilt,
// so the two mirror each other.
void nostrils(Drawing& d, double y, double wide) {
    for (const double side : {-1.0, 1.0})
        d.ellipse(on_head(139 + side * 2.1, y), wide, wide * 0.62, shaded(hide, 0.7), side * 20).detail();
}

void bored_head(Drawing& d, const Moment& m) {
    d.outline = 3;
    summit(d, m);
    for (const double side : {-1.0, 1.0}) {  // ears, and what keeps the traffic out of them
        d.part();
        // The ears are centred on the skull's edges, 128 and 150, and come before it, so their
        // inner halves vanish behind it.
        d.ellipse(on_head(139 + side * 11, 19), 25, 46, hide).depth(6);
        d.ellipse(on_head(139 + side * 11.4, 19), 15, 32, cream).depth(5);
    }
    skull(d);
    d.part();
    const Shape& face =
        footing(d,
                {on_head(130.4, 11), on_head(137, 10.4), on_head(139, 11.6), on_head(141, 10.4),
                 on_head(147.6, 11), on_head(147.4, 17), on_head(149, 26), on_head(145, 32.8),
                 on_head(133, 32.8), on_head(129, 26), on_head(130.6, 17)},
                hide, 18)
            .depth(9);
    // It follows a tram with its eyes, and then the next one.
    const double look = m.wave();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = on_head(139 + side * 4.2, 14.4);
        d.ellipse(eye, 34, 24, cream).flat();
        d.circle(eye + Point{look * 15, 4}, 11, ink).detail();
        // A heavy lid, laid over the eye down to 4 above its middle. The pupil's top reaches 7
        // above, so the lid cuts it off, and that makes the look a bored one. It has to come after
        // both.
        d.box(eye.x - 38, eye.y - 28, eye.x + 38, eye.y - 4, shaded(hide, 0.2), 9).flat();
    }
    d.part();
    d.ellipse(on_head(139, 20.2), 66, 36, lit(hide, 0.12)).depth(7);
    nostrils(d, 20.4, 17);
    // The corners of the mouth are fixed and only the middle goes up and down.
    d.stroke(curve({on_head(132, 26.6), on_head(139, 25.6 + m.wave(2) * 0.3), on_head(146, 26.8)}), {5, 6, 5},
             shaded(hide, 0.6))
        .detail()
        .on(face);
}

void empty_head(Drawing& d, const Moment& m) {
    d.outline = 3;
    // One number shakes the eyes sideways and the tongue up and down. The brows are measured from
    // the eyes and shake with them.
    const double shake = m.wave(2) * 3;
    summit(d, m);
    skull(d);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = on_head(139 + side * 5, 12.4) + Point{shake, 0};
        d.ellipse(eye, 44, 34, cream).flat();
        d.circle(eye + Point{10, 2}, 9, red).detail();
        // The inner ends are lower than the outer ones, so it scowls.
        d.polygon({eye + Point{-side * 58, -12}, eye + Point{-side * 52, -34}, eye + Point{side * 54, -52},
                   eye + Point{side * 54, -34}},
                  shaded(fur, 0.4), 4)
            .flat();
    }
    d.part();  // what was between them all the time: a room to let
    // The room goes from 127 to 151, one unit past the skull on either side, so it is open at both
    // ears. This head therefore gets no ears. It ends at 22, and the muzzle begins at 22.6.
    const Shape& room = on_head.box(d, 127, 16, 151, 22, wallpaper, 0).flat();
    for (double x = 128; x < 151; x += 1.5)
        d.line_to(on_head(x, 16), on_head(x, 22), 3, lit(wallpaper, 0.14)).detail().on(room);
    for (const double x : {132.0, 145.0}) {
        on_head.box(d, x - 1.4, 17.4, x + 1.4, 20, lit(wallpaper, 0.32), 1).detail().on(room);
        d.line_to(on_head(x, 16.6), on_head(x, 17.4), 1.4, shaded(wallpaper)).detail().on(room);
    }
    d.part();
    // The strings end at 17 and the board starts at 16.6, so it hides their ends; it has to come
    // second.
    for (const double x : {137.6, 141.4}) d.line_to(on_head(x, 16), on_head(x, 17), 2, honey);
    on_head.box(d, 137, 16.6, 142, 21, cream, 3).depth(4);
    paint_text(d, "TO", on_head(138.4, 17), 26, red);
    paint_text(d, "LET", on_head(137.7, 19.1), 26, red);
    d.part();  // and what it says to that
    const Shape& muzzle = d.polygon({on_head(130, 22.6), on_head(148, 22.6), on_head(149, 27),
                                     on_head(145, 32.4), on_head(133, 32.4), on_head(129, 27)},
                                    hide, 12)
                              .depth(8);
    d.polygon({on_head(132, 24), on_head(146, 24), on_head(145.4, 29), on_head(142, 31.4), on_head(136, 31.4),
               on_head(132.6, 29)},
              brick, 10)
        .detail()
        .on(muzzle);
    d.ellipse(on_head(139, 30.4) + Point{0, shake}, 46, 20, rose).detail().on(muzzle);
    for (const double x : {133.0, 135.6, 140.4, 143.0})
        d.polygon({on_head(x, 24), on_head(x + 2, 24), on_head(x + 1.6, 25.6), on_head(x + 0.4, 25.6)}, cream,
                  2)
            .flat();
    // The fangs reach 3.4 units down against 1.6 for the other teeth, and are drawn over them.
    for (const double x : {133.0, 143.4})
        d.polygon({on_head(x, 24), on_head(x + 1.8, 24), on_head(x + 0.9, 27.4)}, cream, 2).flat();
}

// The second camp
void tent(Drawing& d, const Moment&) {
    // The lower edge climbs from 124 on the left to 90 on the right, since the tent is pitched on
    // a slope. The entrance leans the same way, from 110 to 102.
    const Shape& cloth =
        d.polygon({{2, 124}, {2, 34}, {10, 26}, {90, 26}, {98, 34}, {98, 90}}, orange, 4).depth(8);
    d.polygon({{32, 110}, {50, 46}, {68, 102}}, ink, 2).detail().on(cloth);
    d.line_to({50, 46}, {76, 98}, 4, lit(orange)).detail().on(cloth);
    d.line_to({50, 4}, {50, 30}, 2, cream);
    d.polygon({{50, 4}, {72, 10}, {50, 17}}, teal, 1);
}

// Rooms with a view. Most guests look at the ape, and one at the guests.
void hotel(Drawing& d, const Moment& m) {
    constexpr half::InRoom at_hotel{168, 20};
    // The width in pixels becomes room units and gives the right wall. A picture more than 32
    // units wide ends beyond 200 and gets the sign, while a narrower one is just a house with
    // guests. The sign itself spans 182 to 226.
    const double end = 168 + m.width / half::cell;
    const bool has_a_name = end > 200;
    d.outline = 2;
    const Shape& front = at_hotel.box(d, 168, 20, end, 46, stone, 0).depth(10);
    // The bands are 8.4 apart, like the two rows of windows below, so each row keeps its place
    // between them.
    for (double y = 21; y < 46; y += 8.4)
        at_hotel.box(d, 168, y - 0.6, end, y, lit(stone, 0.3), 0).detail().on(front);
    int room = 0;
    for (const double y : {30.6, 39.0})
        for (double x = 171; x < end - 2; x += 6, ++room) {
            d.part();
            at_hotel.box(d, x - 0.3, y - 0.3, x + 3.3, y + 5.2, lit(stone, 0.3), 3).flat();
            // Numbers 2, 6, 10 and so on are dark: they get a pane but nobody behind it.
            const bool at_home = room % 4 != 2;
            const Shape& glass =
                at_hotel.box(d, x, y, x + 3, y + 4.9, at_home ? rgb(255, 224, 150) : shaded(stone, 0.45), 2)
                    .flat();
            if (!at_home) continue;
            // The number shifts the wave, so the guests don't nod together. Coat, eyes and
            // binoculars hang on the head's position and move with it.
            const double bob = m.wave(1, room * 0.23) * 2;
            const Point head = at_hotel(x + 1.5, y + 2.6) + Point{0, bob};
            const Color coats[] = {grape, teal, red};
            d.ellipse(head + Point{0, 30}, 19, 22, coats[room % 3]).detail().on(glass);
            d.circle(head, 10, room % 2 ? skin : tan).detail().on(glass);
            // The binoculars take the place of the eyes. They belong to rooms 1, 11, 16 and so on;
            // room 6 would have them too, but it is dark.
            if (room % 5 == 1)  // binoculars
                d.box(head.x - 16, head.y - 5, head.x - 2, head.y + 3, ink, 2).detail().on(glass);
            else
                for (const double side : {-4.0, 3.0})
                    d.circle(head + Point{side - 2, -1}, 1.8, ink).detail().on(glass);
        }
    if (!has_a_name) return;
    d.part();
    at_hotel.box(d, 182, 21.8, 226, 27.6, night, 6).depth(5);
    // Dimmed in each frame whose number divides by six, and bright in the five between.
    paint_text(d, "HOTEL APE VIEW", at_hotel(184.4, 23), 54, m.frame % 6 ? lemon : shaded(lemon, 0.2));
}

// Both heads need the same size here, as they are drawn from one origin. The hotel has none,
// because it takes its width from the Moment.
const Table<Motif> pictures{
    {"city_gorilla", gorilla, 1408, 896},
    {"city_gorilla_bored", bored_head, 544, 528},
    {"city_gorilla_empty", empty_head, 544, 528},
    {"city_tent", tent, 100, 128},
    {"city_hotel", hotel},
};

}  // namespace

}  // namespace art
