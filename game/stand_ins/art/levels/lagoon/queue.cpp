/*
 * Paints one person from the queue, and the frame says which: frames are people here, not steps of
 * a movement. waiting() takes size and colours from the table of passengers, builds the figure up
 * from the floor and hands the same number to hat(). A row of the table and a case in hat()
 * therefore belong together and must change places together.
 */
#include "game/stand_ins/art/ground.h"

// Seven people, one lifebelt. They have behaved very well so far.
namespace art {

namespace {

constexpr half::InRoom in_room{112, 70};

// The head and hat come on top of tall. The feather of the tallest ends 132 above his chin, so
// with 310 and the 2 below the floor the picture must be at least 444 high.
struct Passenger {
    Color skin, coat, hair;
    double tall, wide;  // in pixels, from the feet to the chin, and across
};
// The frame is the index and nothing checks it, so it must stay between 0 and 6.
constexpr Passenger passengers[] = {
    {skin, teal, cocoa, 290, 74},  {tan, rose, ink, 250, 62},      {skin, moss, smoke, 220, 88},
    {cocoa, honey, ink, 300, 58},  {skin, grape, orange, 200, 70}, {tan, brick, smoke, 268, 84},
    {skin, night, honey, 310, 66},
};

// Crown lies 36 above the middle of a face that is 42 high on either side, so what is put there
// overlaps the head by 6. Hair is used for passengers 1, 4 and 6; the others bring their own
// colours, and changing their hair shows nothing.
void hat(Drawing& d, Point crown, int who, Color hair) {
    d.part();
    switch (who) {
        case 0:  // straw, for a day that was to be sunny
            d.ellipse(crown + Point{0, 6}, 62, 11, honey).depth(4);
            d.blob({crown + Point{-32, 4}, crown + Point{-26, -26}, crown + Point{26, -26},
                    crown + Point{32, 4}},
                   honey)
                .depth(5);
            break;
        case 1:
            d.circle(crown + Point{0, -16}, 26, hair).depth(5);
            break;
        case 2:  // a shower cap
            d.blob({crown + Point{-42, 12}, crown + Point{-36, -22}, crown + Point{0, -34},
                    crown + Point{36, -22}, crown + Point{42, 12}},
                   ice)
                .depth(6);
            for (int dot = 0; dot < 5; ++dot)
                d.circle(crown + Point{dot * 14.0 - 28, -8.0 - dot % 2 * 10}, 5, rose).detail();
            break;
        case 3:
            d.box(crown.x - 28, crown.y - 62, crown.x + 28, crown.y + 4, ink, 4).depth(6);
            d.box(crown.x - 44, crown.y - 4, crown.x + 44, crown.y + 7, ink, 4);
            break;
        case 4:
            // Seven locks with roots 9 apart and tips 15 apart, so they fan out. The middle one
            // rises to 30, the outermost to 15.
            for (int lock = -3; lock <= 3; ++lock)
                d.stroke(
                    {crown + Point{lock * 9.0, 8}, crown + Point{lock * 15.0, -30.0 + std::abs(lock) * 5}},
                    {9, 3}, hair);
            break;
        case 5:
            d.blob({crown + Point{-40, 8}, crown + Point{-20, -20}, crown + Point{30, -18},
                    crown + Point{40, 8}},
                   brick)
                .depth(5);
            d.circle(crown + Point{0, -22}, 9, cream);
            break;
        default:  // the first in the queue has dressed for it
            d.ellipse(crown + Point{0, 2}, 42, 22, hair).depth(5);
            d.stroke(curve({crown + Point{26, -6}, crown + Point{42, -40}, crown + Point{20, -62}}),
                     {3, 7, 3}, red);
    }
}

void waiting(Drawing& d, const Moment& m) {
    const Passenger& who = passengers[m.frame];
    // y grows downwards, so the chin is found by subtracting: at a height of 400 the passenger of
    // 200 has his floor at 398 and his chin at 198.
    const double middle = m.width / 2, floor = m.height - 2, chin = floor - who.tall;
    for (double side : {-1.0, 1.0}) {
        // Legs are equally long for everyone, and the coat takes up the difference in height. They
        // begin 10 above its hem, so no gap shows.
        d.line_to({middle + side * 20, floor - 90}, {middle + side * 22, floor - 12}, 13,
                  shaded(who.coat, 0.5));
        d.ellipse({middle + side * 22 - 8, floor - 8}, 22, 9, ink);
    }
    d.part();
    d.blob({{middle - who.wide * 0.6, chin + 30},
            {middle, chin - 4},
            {middle + who.wide * 0.6, chin + 30},
            {middle + who.wide * 0.72, floor - 80},
            {middle, floor - 66},
            {middle - who.wide * 0.72, floor - 80}},
           who.coat)
        .depth(14);
    // The last button sits at chin + 126. For the shortest passenger the middle of the hem is at
    // chin + 134, so anyone much shorter would lose it.
    for (int button = 0; button < 4; ++button)
        d.circle({middle - 6, chin + 42 + button * 28.0}, 5, cream).detail();
    d.part();  // "Excuse me!"
    d.stroke(curve({{middle + who.wide * 0.5, chin + 40},
                    {middle + who.wide * 0.5 + 24, chin + 62},
                    {middle + who.wide * 0.5 + 22, chin + 6}}),
             {12, 11, 9}, who.coat);
    d.circle({middle + who.wide * 0.5 + 22, chin - 4}, 12, who.skin);
    d.line_to({middle + who.wide * 0.5 + 22, chin - 8}, {middle + who.wide * 0.5 + 26, chin - 30}, 4.5,
              who.skin);
    d.part();
    const Point face{middle, chin - 34};
    d.ellipse(face, 38, 42, who.skin).depth(9);
    for (double side : {-1.0, 1.0}) {
        // Eyes are shifted by 4 and pupils by 4 more, so that everybody looks to the right.
        d.circle(face + Point{side * 14 + 4, -6}, 9, cream).flat();
        d.circle(face + Point{side * 14 + 8, -5}, 4, ink).detail();
        d.line_to(face + Point{side * 24 + 4, -22}, face + Point{side * 6 + 4, -16}, 3, ink).detail();
    }
    // The mouth opens by 8, 11 or 14 in turn: passenger 4 has 4 % 3 = 1 and gets 11.
    d.ellipse(face + Point{5, 20}, 11, 8 + m.frame % 3 * 3, brick).flat();
    d.ellipse(face + Point{6, 6}, 7, 6, shaded(who.skin, 0.16)).detail();
    hat(d, face + Point{0, -36}, m.frame, who.hair);
}

const Table<Motif> pictures{{"spr_lagoon_waiting", waiting}};

}  // namespace

}  // namespace art
