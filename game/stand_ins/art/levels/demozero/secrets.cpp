/*
 * Draws the characters and props of three spoof programmes, from crying actors to a wedding party
 * and its car. Each function builds a figure from back to front, and the Moment varies it: wave
 * and beat move it, frame picks a second pose, and says picks the words or the mood. The soap
 * opera passes each entry of its cast through one shared function, while the other figures have a
 * function of their own. Some functions serve two names in the closing table and tell them apart
 * through says.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What else is on: a soap opera, breakfast television and a wedding, all of them baked
namespace art {

namespace {

using half::InRoom;

// These are shared: gown dresses the women of act, cliffhanger and mother_in_law, and crust is
// both Simon's and the priest's. A change shows in all of them.
constexpr Color toast = rgb(246, 204, 128), crust = rgb(190, 118, 58), gown = rgb(196, 62, 110);

// Filled by position in the cast, so the order of the fields matters. x is the middle of the
// figure in room units, and says points at a string literal, which is not owned here.
struct Star {
    double x;
    Color hair;
    bool woman;
    const char* says;
};

void act(Drawing& d, const InRoom& in, const Star& star, const Moment& m) {
    // sobs shifts the head, the features and a man's hair and moustache, but not the shoulders, a
    // woman's hair or the speech. Anything new on the face has to add it too, or it will slide
    // about.
    const double x = star.x, sobs = m.wave() * 0.15;
    d.part();
    d.blob(in({{x - 4, 24.4}, {x - 3.4, 21.4}, {x, 20.6}, {x + 3.4, 21.4}, {x + 4, 24.4}}),
           star.woman ? gown : slate)
        .depth(9);
    // A woman's hair goes before the face, so that it shows only around it; a man's comes after
    // the face, to lie on the forehead.
    if (star.woman) {
        d.part();
        d.blob(in({{x - 3.2, 21.6}, {x - 3, 17}, {x, 15.2}, {x + 3, 17}, {x + 3.2, 21.6}}), star.hair)
            .depth(8);
    }
    d.part();
    d.blob(in({{x - 2, 18 + sobs},
               {x, 16.4 + sobs},
               {x + 2, 18 + sobs},
               {x + 1.6, 20.4 + sobs},
               {x, 21.4 + sobs},
               {x - 1.6, 20.4 + sobs}}),
           skin)
        .depth(7);
    if (!star.woman) {
        d.part();
        d.blob(in({{x - 2.3, 18 + sobs},
                   {x - 1.6, 16 + sobs},
                   {x + 1.4, 15.6 + sobs},
                   {x + 2.4, 17.6 + sobs},
                   {x, 17 + sobs}}),
               star.hair)
            .depth(5);
        paint_bend(d, in(x, 20 + sobs), 12, -6, 4, star.hair);
    }
    for (const double side : {-0.8, 0.8}) {
        d.circle(in(x + side, 18.7 + sobs), 6, cream).detail();
        d.circle(in(x + side, 18.8 + sobs), 3, ink).detail();
        d.line_to(in(x + side - 0.5, 17.8 + sobs), in(x + side + 0.5, 17.5 + sobs), 2, ink).detail();
    }
    if (star.woman) d.ellipse(in(x, 20.3 + sobs), 6, 5, red).detail();
    // The tear falls twice a beat: at beat 0.25 the fraction is 0.5 and it is 0.7 down, and at 0.5
    // it starts again under the eye.
    d.ellipse(in(x + 1.1, 19.8 + std::fmod(m.beat * 2, 1.0) * 1.4), 2.4, 4, sky).flat();  // real tears
    paint_speech(d, star.says, in(x - 5, 12.8), 12, in(x + 0.6, 16));
}

void soap(Drawing& d, const Moment& m) {
    // The x values are 13 or more apart, to leave room for the words, which start 5 to the left of
    // each speaker.
    constexpr Star cast[] = {{29.6, honey, true, "MARRY ME!"},
                             {42.6, bark, false, "I'M YOUR TWIN!"},
                             {55.6, honey, true, "YOU ARE DEAD!"},
                             {70, bark, false, "NOT ANY MORE!"}};
    for (const Star& star : cast) act(d, {20, 5}, star, m);  // so low that one can read what they say
}

// How all of them end. She has been hanging there since the last one.
void cliffhanger(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const double swing = m.wave() * 0.15;
    d.part();
    // Only the shoulder end of the arm takes swing, while the hand stays at x 9.5. Body, hair,
    // face and features all add the same swing, so she sways below a fixed grip.
    d.line_to(in(7.6 + swing, 12), in(9.5, 6.2), 9, skin).depth(4);
    d.circle(in(9.5, 5.9), 11, skin).depth(3);
    d.part();
    d.blob(in({{4.6 + swing, 17}, {5 + swing, 13}, {7 + swing, 12}, {8.4 + swing, 13.4}, {8.6 + swing, 17}}),
           gown)
        .depth(8);
    d.part();
    d.blob(in({{4 + swing, 13.4}, {4 + swing, 9.6}, {6.4 + swing, 8}, {8.6 + swing, 9.6}, {8.4 + swing, 13}}),
           honey)
        .depth(7);
    d.part();
    d.circle(in(6.3 + swing, 10.8), 25, skin).depth(5);
    for (const double side : {-0.7, 0.7}) {
        d.circle(in(6.3 + side + swing, 10.5), 7, cream).flat();
        d.circle(in(6.1 + side + swing, 10.4), 3, ink).detail();
    }
    d.ellipse(in(6.3 + swing, 11.7), 7, 6, red).detail();
}

// What follows her: a title on the screen
void title(Drawing& d, const Moment& m) {
    const bool again = m.says("previously");
    // The "previously" title is blank in frame 0 and appears from the next frame on. The other
    // title ignores the frame and is always drawn.
    if (again && m.frame == 0) return;
    d.box(4, 4, m.width - 4, m.height - 4, night, 6).depth(5);
    // Film perforations, 8 wide and 16 apart. The limit keeps the last one on the plate: at a
    // width of 100 they start at 12 to 76, and the last ends at 84, short of the plate's edge at
    // 96.
    for (double x = 12; x < m.width - 14; x += 16)
        for (const double y : {9.0, m.height - 16}) d.box(x, y, x + 8, y + 7, cream, 1).detail();
    paint_centred(d, again ? "PREVIOUSLY..." : "TO BE CONTINUED", {m.width / 2, m.height / 2 - 9}, 17, honey);
}

// Whoever is dead in the next scene needs one.
void coffin(Drawing& d, const Moment& m) {
    // Only the width stretches, and the heights are fixed. The top edge runs from 20 to m.width -
    // 46, so the outline folds over itself unless the width is above 66.
    const Shape& lid =
        d.polygon({{20, 4}, {m.width - 46, 4}, {m.width - 3, 20}, {m.width - 3, 63}, {3, 63}, {3, 18}}, bark,
                  3)
            .depth(7);
    d.line_to({3, 34}, {m.width - 3, 34}, 3, shaded(bark, 0.4)).detail().on(lid);
    for (const double x : {22.0, m.width - 26}) d.circle({x, 48}, 5, honey).flat();
    paint_centred(d, "MINE!", {m.width / 2 - 8, 12}, 15, cream);
}

// A loaf that has to be obeyed, but only if he says his name. The second frame is for who didn't.
void simon(Drawing& d, const Moment& m) {
    struct Order {
        const char *word, *says, *minds;
    };
    // Each row holds the word to look for, what he says in the first frame and what he says in
    // later ones.
    constexpr Order orders[] = {{"jump", "SIMON SAYS JUMP", "I SAID JUMP!"},
                                {"duck", "SIMON SAYS DUCK", "I SAID DUCK!"},
                                {"trap", "NOW JUMP!", "SIMON DIDN'T SAY!"},
                                {"stop", "STOP!", "WHO SAID STOP?"},
                                {"beaten", "SIMON GIVES UP", ""}};
    constexpr InRoom in{0, 0};
    // The two are independent. Being beaten wins for pupils, brows and mouth, while the colour of
    // the loaf depends on minds alone.
    const bool minds = m.frame > 0, beaten = m.says("beaten");
    d.part();
    const Shape& head =
        d.blob(in({{14.4, 14}, {14.2, 6}, {16, 3}, {19, 3.8}, {22, 3}, {23.8, 6}, {23.6, 14}}),
               minds ? mix(crust, red, 0.5) : crust)
            .depth(7);
    d.blob(in({{15.2, 14}, {15, 6.6}, {16.6, 4}, {19, 4.8}, {21.4, 4}, {23, 6.6}, {22.8, 14}}),
           minds ? mix(toast, red, 0.4) : toast)
        .detail()
        .on(head);
    for (const double side : {-1.0, 1.0}) {
        const double x = 19 + side * 1.7;
        d.part();
        d.circle(in(x, 7.6), 17, cream).depth(4);
        d.circle(in(x - 0.5, beaten ? 8.2 : 7.8), 8, ink).detail();
        const double tilt = beaten ? -0.5 : minds ? 0.9 : 0.35;
        // A positive tilt lowers the inner end of a brow. For the left eye at x 17.3 and a tilt of
        // 0.9 it runs from y 5.5 outside to 7.3 by the nose, a scowl; at -0.5 it runs from 6.9 to
        // 5.9 and looks worried.
        d.line_to(in(x + side * 1.1, 6.4 - tilt), in(x - side * 1.1, 6.4 + tilt), 4, ink).detail();
    }
    if (beaten)
        paint_bend(d, in(19, 11.6), 18, -8, 4);
    else
        d.ellipse(in(19, 11.2), 20, minds ? 16 : 9, brick).flat();
    // There is no break, so two matching words would give two speeches on top of each other, and
    // no match leaves him silent.
    for (const Order& order : orders) {
        if (!m.says(order.word)) continue;
        const char* words = minds ? order.minds : order.says;
        // Moving the start left by the width of the text makes every line end at the same place
        // beside his head, however long it is. Both sizes have to stay 16, or the measured width
        // is wrong.
        paint_speech(d, words, in(13.4, 4.4) - Point{text_width(words, 16), 0}, 16, in(17, 10.8));
    }
}

// Where one has to do what he says
void mat(Drawing& d, const Moment& m) {
    const Shape& cloth = d.box(2, 2, m.width - 2, m.height - 2, cream, 4).depth(2);
    // Stripes are 12 wide with gaps of 12. They reach beyond the cloth above and below, and are
    // tied to it by on(cloth).
    for (double x = 10; x < m.width; x += 24) d.box(x, 0, x + 12, m.height, red).detail().on(cloth);
}

// A bun in a collar, who marries whoever comes in
void priest(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    d.part();
    d.blob(in({{0.4, 8}, {0.8, 5.6}, {3, 4.8}, {5.2, 5.6}, {5.6, 8}}), night).depth(7);
    in.box(d, 2.2, 4.6, 3.8, 5.5, cream, 2).flat();
    d.part();
    d.circle(in(3, 3), 30, crust).depth(7);
    for (const double side : {-0.8, 0.8}) {
        d.circle(in(3 + side, 2.8), 8, cream).flat();
        // Pupils and mouth are 0.1 to the right of the middle, so he looks towards the one he is
        // asking.
        d.circle(in(3.1 + side, 2.9), 3.5, ink).detail();
    }
    paint_bend(d, in(3.1, 4), 8, 4, 3);
    d.part();
    d.polygon(in({{4.4, 5.8}, {6, 6.2}, {7.6, 5.8}, {7.6, 7.2}, {6, 7.6}, {4.4, 7.2}}), red, 2).depth(4);
    paint_speech(d, "DO YOU TAKE HIM?", in(5.6, 0.8), 14.5, in(4.6, 3.9));
}

void answer(Drawing& d, const Moment& m) {
    d.blob({{64, 92}, {16, 54}, {12, 22}, {36, 8}, {64, 24}, {92, 8}, {116, 22}, {112, 54}}, rose).depth(8);
    // Everything but "yes" reads NO. The heart has fixed coordinates around x 64, where the word
    // is centred too.
    paint_centred(d, m.says("yes") ? "YES" : "NO", {64, 34}, 28, cream);
}

// He can hardly wait.
void groom(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const bool kisses = m.frame > 0;
    d.part();
    d.blob(in({{1, 14}, {2, 11}, {6.5, 9.6}, {11, 11}, {12, 14}}), night).depth(9);
    d.polygon(in({{4.6, 10}, {6.5, 10.9}, {8.4, 10}, {8.4, 12}, {6.5, 11.1}, {4.6, 12}}), red, 3).flat();
    d.part();
    d.circle(in(6.5, 6.6), 62, kisses ? mix(skin, rose, 0.4) : skin).depth(10);
    d.part();
    in.box(d, 4, 0.2, 9, 2.8, night, 4).depth(6);
    in.box(d, 2.6, 2.6, 10.4, 3.4, night, 4).flat();
    for (const double side : {-1.5, 1.5}) {
        // Closed eyes replace the whites and pupils, so the rest of the loop is skipped.
        if (kisses) {
            paint_bend(d, in(6.5 + side, 5.4), 12, 6, 4);
            continue;
        }
        d.circle(in(6.5 + side, 5.6), 15, cream).flat();
        d.circle(in(6.5 + side, 6), 7, ink).detail();
    }
    // The waiting groom is finished after his smile; lips and speech below belong to the kiss
    // alone.
    if (!kisses) {
        paint_bend(d, in(6.5, 7.8), 18, 10, 4);
        return;
    }
    for (const double side : {-0.7, 0.7}) d.circle(in(6.5 + side, 8.2), 16, red).flat();
    d.ellipse(in(6.5, 8.9), 20, 10, red).detail();
    paint_speech(d, "KISS ME!", in(0.8, 10.6), 17, in(6.5, 9.6));
}

void mother_in_law(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const bool minds = m.frame > 0;
    d.part();
    d.blob(in({{1, 14}, {2, 11}, {6.5, 9.6}, {11, 11}, {12, 14}}), gown).depth(9);
    d.part();
    d.blob(in({{1.6, 8}, {1.8, 4}, {4, 1.6}, {6.5, 1}, {9, 1.6}, {11.2, 4}, {11.4, 8}}), smoke).depth(9);
    d.part();
    d.circle(in(6.5, 6.8), 56, minds ? mix(skin, red, 0.5) : skin).depth(10);
    for (const double side : {-1.4, 1.4}) {
        d.circle(in(6.5 + side, 6), 15, cream).flat();
        d.circle(in(6.5 + side, 6.4), 6, ink).detail();
        // Works like Simon's brows: 0.5 puts the inner ends 1 unit lower than the outer ones, and
        // -0.1 leaves them nearly level.
        const double tilt = minds ? 0.5 : -0.1;
        d.line_to(in(6.5 + side * 1.7, 4.7 - tilt), in(6.5 + side * 0.4, 4.7 + tilt), 3.5, ink).detail();
    }
    d.ellipse(in(6.5, 8.5), minds ? 17 : 10, minds ? 14 : 3, brick).flat();
    // Seven pearls hang in half a sine: the outer two at y 10.6, the fourth at 11.1 and at x 6.5,
    // right under the face. The divisor 6 is the count less one, so change them together.
    for (int pearl = 0; pearl < 7; ++pearl)
        d.circle(in(4.1 + pearl * 0.8, 10.6 + 0.5 * std::sin(pearl * pi / 6)), 5, cream).flat();
    if (minds) paint_speech(d, "SAY YES!", in(0.8, 10.6), 17, in(6.5, 9.2));
}

// It was to be the couple's.
void getaway(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    // The strings start at (3, 6), inside the outline of the car, which is drawn later and hides
    // the knots.
    for (int can = 0; can < 3; ++can) {
        d.line_to(in(3, 6), in(1.8 - can * 0.5, 7 + can * 0.2), 1, ink).detail();
        in.box(d, 0.2 + can * 0.9, 7 - can * 0.3, 0.9 + can * 0.9, 7.9 - can * 0.3, steel, 1).depth(2);
    }
    d.part();
    d.polygon(in({{4.4, 3.2}, {5.6, 0.8}, {9.6, 0.8}, {11.4, 3.2}}), ice, 4).depth(5);
    d.part();
    d.polygon(in({{2.6, 3}, {13.4, 3}, {15, 4.2}, {15, 6.8}, {2.6, 6.8}}), cream, 8).depth(9);
    for (const double wheel : {5.0, 12.4}) {
        d.part();
        d.circle(in(wheel, 6.8), 18, night).depth(4);
        d.circle(in(wheel, 6.8), 8, smoke).detail();
    }
    d.part();
    in.box(d, 2.9, 3.6, 10.7, 5.5, rose, 3).flat();
    // 6.8 is the middle of the plate, between 2.9 and 10.7.
    paint_centred(d, "JUST ESCAPED", in(6.8, 4.15), 10.5, cream);
}

// He has fallen asleep over his dearest cup, and guards it in his dreams.
void sleeping_cook(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 8};
    // Subtracted from y, so a breath in lifts belly, buttons, face and hat band. The puffed top of
    // the hat and the speech stay still.
    const double breath = m.wave() * 0.25;
    d.part();
    d.blob(in({{22, 26}, {23.4, 18}, {32, 15 - breath}, {42, 18}, {44, 26}}), cream).depth(14);
    for (const double y : {20.0, 22.4}) d.circle(in(32, y - breath), 7, red).flat();
    d.part();
    d.blob(in({{26, 11}, {25, 7.4}, {28, 4.4}, {32, 5.4}, {36, 4.4}, {39, 7.4}, {38, 11}}), cream).depth(10);
    d.part();
    d.ellipse(in(32, 14 - breath), 104, 78, skin).depth(12);
    d.part();
    // Has to cover the lower edge of the hat at y 11. At a wave of 1 the band still reaches down
    // to 11.4 - 0.25 = 11.15.
    in.box(d, 26, 8.7 - breath, 38, 11.4 - breath, cream, 6).depth(5);
    for (const double side : {-2.8, 2.8}) {
        paint_bend(d, in(32 + side, 13.2 - breath), 16, 6, 4);
        d.ellipse(in(32 + side * 0.75, 16.4 - breath), 40, 13, bark).flat();
    }
    d.circle(in(32, 15 - breath), 19, rose).depth(5);
    paint_speech(d, "MINE...", in(20.6, 16.4), 17, in(28.6, 17.2));
}

// title and answer are listed twice, once for each of their texts.
const Table<Motif> pictures{{"demozero_soap", soap},        {"demozero_cliffhanger", cliffhanger},
                            {"demozero_previously", title}, {"demozero_continued", title},
                            {"demozero_coffin", coffin},    {"demozero_simon", simon},
                            {"demozero_mat", mat},          {"demozero_priest", priest},
                            {"demozero_yes", answer},       {"demozero_no", answer},
                            {"demozero_groom", groom},      {"demozero_motherinlaw", mother_in_law},
                            {"demozero_getaway", getaway},  {"demozero_sleepingcook", sleeping_cook}};

}  // namespace

}  // namespace art
