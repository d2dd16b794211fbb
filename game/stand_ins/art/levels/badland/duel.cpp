/*
 * Paints the two duellists and the pencils between them. Both men come from one shared figure,
 * told apart by a small record of colours, moustache and crouch, and their painters then add arms,
 * props and speech. The figure moves the drawing's placement and leaves it moved, so what is
 * painted afterwards is shifted along with it. The pencils are separate and stand in room
 * coordinates of their own.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// High noon. One of them has said "draw", and the other one has drawn a donkey. Between them lie the pencils,
// and those are the road.
namespace art {

namespace {

constexpr Color coat = rgb(88, 74, 110), vest = rgb(196, 84, 66), leather = rgb(120, 74, 56),
                pale = rgb(250, 210, 172);

// What sets the two men apart. The crouch may be left out, and the artist does so: he stands
// upright.
struct Gunman {
    Color coat, hat;
    // How far each half reaches from the middle of the face, in the same units as the positions.
    double moustache;
    double crouch = 0;  // that much lower is all but his shoes
};

void gunman(Drawing& d, const Gunman& who, double x, double sway) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The legs come before the shift below, so the hips have to add the crouch themselves
        // while the feet stay at 16. A crouch of 4 puts the hips at 14 and the knees at 14.2, and
        // spreads the knees from 2.2 to 3.8 on each side.
        d.stroke({at(x + side * 0.8, 10 + who.crouch),
                  at(x + side * (2.2 + who.crouch * 0.4), 13 + who.crouch * 0.3), at(x + side * 2, 16)},
                 {26, 24, 20}, slate)
            .depth(8);
        d.part();
        d.polygon({at(x + side * 1.2, 15.2), at(x + side * 3, 15.2), at(x + side * 3.9, 17.1),
                   at(x + side * 1.2, 17.1)},
                  leather, 8)
            .depth(7);
    }
    // From here on all is lowered by the crouch, turned from cells into drawing units. It builds
    // on the placement already there, which keeps the artist's own shift to the right, and it
    // isn't undone, so the caller's arms follow the shoulders.
    d.place = d.place.at({0, who.crouch * cell});
    d.part();
    d.polygon({at(x - 2.6, 5.8), at(x + 2.6, 5.8), at(x + 3, 11.4), at(x - 3, 11.4)}, who.coat, 16).depth(16);
    d.polygon({at(x - 0.9, 5.8), at(x + 0.9, 5.8), at(x + 0.7, 11), at(x - 0.7, 11)}, cream, 4).detail();
    d.line_to(at(x - 3, 10.7), at(x + 3, 10.7), 9, leather);
    d.part();
    d.circle(at(x, 10.7), 12, honey).depth(3);
    d.part();
    d.blob({at(x - 2, 3.4), at(x, 2), at(x + 2, 3.4), at(x + 1.7, 5.8), at(x, 6.6), at(x - 1.7, 5.8)}, pale)
        .depth(10);
    // Sway goes nowhere but here: it turns the eyes towards the other man, to the right at 0.9 and
    // to the left at -0.9.
    paint_eyes(d, at(x, 3.9), 22, 9, {sway, 0.2});
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({at(x, 5), at(x + side * 1.2, 4.9), at(x + side * who.moustache, 5.7)}), {7, 8, 3},
                 bark);
    d.part();
    d.polygon({at(x - 3.4, 2.9), at(x - 2.6, 2.3), at(x + 2.6, 2.3), at(x + 3.4, 2.9)}, who.hat, 7).depth(5);
    d.polygon({at(x - 1.8, 2.5), at(x - 1.4, 0.5), at(x, 0.9), at(x + 1.4, 0.5), at(x + 1.8, 2.5)}, who.hat,
              9)
        .depth(7);
}

void arm(Drawing& d, Color sleeve, Point shoulder, Point elbow, Point hand) {
    d.part();
    d.stroke({shoulder, elbow, hand}, {18, 17, 14}, sleeve).depth(7);
    d.part();
    // The hand comes after the sleeve and covers its end.
    d.circle(hand, 17, pale).depth(5);
}

// His knees are bent, and his fingers twitch above the holster, in which a pencil sticks.
void challenger(Drawing& d, const Moment& m) {
    // This has to come first, as the holster, arms and speech below are given for a standing man
    // and need the lowering by 4 that it leaves behind.
    gunman(d, {coat, night, 2.4, 4}, 5, 0.9);
    d.part();
    d.polygon({at(8, 10.6), at(9, 10.6), at(8.9, 13), at(8.1, 13)}, leather, 5).depth(5);
    d.line_to(at(8.5, 10.8), at(8.6, 9.4), 8, honey);
    d.line_to(at(8.6, 9.6), at(8.6, 9), 6, rose);
    // Just the hand takes the wave; shoulder and elbow are still, so it twitches from the elbow
    // down.
    arm(d, coat, at(7.2, 6.6), at(9.8, 8.2), at(9.4 + m.wave(3) * 0.12, 9.6));
    arm(d, coat, at(2.8, 6.6), at(0.9, 8.4), at(1.4, 10.2));
    paint_speech(d, "DRAW!", at(8.2, 2.8), 44, at(6.9, 5.4));
}

void sketch(Drawing& d, Point corner) {
    // Places a point on the sheet. What is drawn there goes through this or through crayon, so the
    // whole sketch moves when the corner does.
    const auto on = [&](double x, double y) { return corner + Point{x, y}; };
    d.part();
    d.box(corner.x, corner.y, corner.x + 250, corner.y + 190, cream, 5).depth(6);
    for (double x = 14; x < 244; x += 18) d.circle(on(x, 6), 4, slate).detail();
    const auto crayon = [&](std::vector<Point> line, Color color) {
        // The list is taken by value, so it can be shifted in place here and then moved into the
        // stroke.
        for (Point& corner_of_line : line) corner_of_line = corner_of_line + corner;
        d.stroke(std::move(line), {5}, color).detail();
    };
    crayon({{60, 90}, {150, 86}, {154, 128}, {64, 130}, {60, 90}}, sea);
    for (const double x : {72.0, 92.0, 126.0, 146.0}) crayon({{x, 130}, {x + 4, 166}}, sea);
    crayon({{150, 90}, {176, 54}, {208, 62}, {206, 82}, {174, 88}}, sea);
    crayon({{176, 54}, {170, 28}, {184, 50}, {190, 26}, {194, 54}}, sea);
    crayon({{60, 94}, {40, 116}, {46, 132}}, sea);
    crayon({{186, 80}, {200, 78}}, red);
    d.circle(on(188, 64), 4, ink).detail();
    d.circle(on(36, 40), 15, honey).detail();
    // Eight rays, 45 degrees apart. They run from 20 to 28 around a sun of radius 15, which leaves
    // a gap of 5.
    for (int i = 0; i < 8; ++i)
        d.line_to(on(36, 40) + towards(i * 45) * 20, on(36, 40) + towards(i * 45) * 28, 3, honey).detail();
    crayon({{14, 168}, {120, 172}, {236, 167}}, leaf);
}

void artist(Drawing& d, const Moment& m) {
    // He is drawn about 12 but stands 8 cells further right. That is why points left of zero are
    // usable here: the speech at -6.6 lands at 1.4.
    d.place = d.place.at({8 * cell, 0});
    paint_speech(d, "DONE.", at(-6.6, 8.7), 40, at(10.4, 5.4));  // behind his sheet, below the score
    gunman(d, {vest, cocoa, 1.7}, 12, -0.9);
    arm(d, vest, at(14.2, 6.6), at(16, 8.2), at(15.2, 10));
    d.line_to(at(15.2, 10), at(15.9, 8.2), 6, red);
    // The sheet covers the coat and the other arm, and the arm after it lies in front, as if
    // holding it. Both add the same wave, so the hand doesn't slip along the paper.
    sketch(d, at(1, 5.4 + m.wave() * 0.15));
    arm(d, vest, at(9.8, 6.6), at(9.6, 8.6), at(8.6, 9.4 + m.wave() * 0.15));
}

// Upright pencils, two rubbers and a sharpener, all as large as the ground wants them
void pencil(Drawing& d, half::InRoom in, double left, double right, Color paint) {
    // The point is centred on this: a pencil from 117 to 120 gets its tip at 118.5.
    const double middle = (left + right) / 2;
    d.part();
    const Shape& wood =
        d.polygon(in({{left, 47}, {right, 47}, {middle + 0.3, 51.4}, {middle - 0.3, 51.4}}), pale, 3)
            .depth(5);
    d.polygon(in({{middle - 0.6, 50}, {middle + 0.6, 50}, {middle, 51.6}}), ink).detail().on(wood);
    d.part();
    // The paint reaches down to 48 and so covers the top of the wood, which starts at 47.
    const Shape& body = in.box(d, left, 41.4, right, 48, paint, 3);
    for (const double share : {0.33, 0.67})
        d.line_to(in(left + (right - left) * share, 41), in(left + (right - left) * share, 48), 1.6,
                  shaded(paint))
            .detail()
            .on(body);
    d.part();
    in.box(d, left, 40, right, 41.2, rose, 5).depth(4);
    // The metal band comes last because it hides two seams: the rubber ends at 41.2 and the paint
    // starts at 41.4, both between 41 and 41.9.
    in.box(d, left, 41, right, 41.9, steel, 1).depth(2);
}

void pencils(Drawing& d, const Moment&) {
    constexpr half::InRoom in{106, 39};
    // The pencils stand 26 apart, each 3 wide. The rubber, from 124 to 140, fits the first gap and
    // the sharpener, from 155 to 168, the second, so moving a pencil means checking its
    // neighbours.
    pencil(d, in, 117, 120, honey);
    pencil(d, in, 143, 146, teal);
    pencil(d, in, 169, 172, red);
    d.part();
    in.box(d, 130, 46, 131, 48, rose, 3).depth(3);  // a crumb of it
    d.part();
    const Shape& rubber = in.box(d, 124, 40, 140, 47.4, rose, 12).depth(12);
    in.box(d, 124, 40, 131, 48, sea, 0).detail().on(rubber);
    // This strip straddles the edge of the sleeve at 131 and trims it.
    in.box(d, 130.6, 40, 131.2, 48, cream, 0).detail().on(rubber);
    d.part();
    const Shape& sharpener = in.box(d, 155, 40, 168, 47.4, steel, 8).depth(12);
    d.ellipse(in(157.4, 43.8), 20, 44, ink).detail().on(sharpener);
    d.polygon(in({{159.6, 41}, {166.6, 41.6}, {166.6, 45.4}, {159.6, 44.2}}), smoke, 2).on(sharpener).flat();
    d.circle(in(163.2, 43), 10, slate).detail();
}

const Table<Motif> pictures{
    {"badland_challenger", challenger}, {"badland_artist", artist}, {"badland_pencils", pencils}};

}  // namespace

}  // namespace art
