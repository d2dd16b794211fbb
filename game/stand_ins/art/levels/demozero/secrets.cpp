#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What else is on: a soap opera, breakfast television and a wedding, all of them baked
namespace art {

namespace {

using half::InRoom;

constexpr Color toast = rgb(246, 204, 128), crust = rgb(190, 118, 58), gown = rgb(196, 62, 110);

struct Star {
    double x;
    Color hair;
    bool woman;
    const char* says;
};

void act(Drawing& d, const InRoom& in, const Star& star, const Moment& m) {
    const double x = star.x, sobs = m.wave() * 0.15;
    d.part();
    d.blob(in({{x - 4, 24.4}, {x - 3.4, 21.4}, {x, 20.6}, {x + 3.4, 21.4}, {x + 4, 24.4}}),
           star.woman ? gown : slate)
        .depth(9);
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
    d.ellipse(in(x + 1.1, 19.8 + std::fmod(m.beat * 2, 1.0) * 1.4), 2.4, 4, sky).flat();  // real tears
    paint_speech(d, star.says, in(x - 5, 12.8), 12, in(x + 0.6, 16));
}

void soap(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 8};
    constexpr Star cast[] = {{29.6, honey, true, "MARRY ME!"},
                             {42.6, bark, false, "I'M YOUR TWIN!"},
                             {55.6, honey, true, "YOU ARE DEAD!"},
                             {70, bark, false, "NOT ANY MORE!"}};
    for (const Star& star : cast) act(d, {20, 5}, star, m);  // so low that one can read what they say
    d.part();  // she has been waiting up there since episode one
    d.blob(in({{91, 16.4}, {92, 13.4}, {97, 13}, {102, 14}, {103, 16.4}}), gown).depth(9);
    d.part();
    d.blob(in({{90, 14.6}, {90, 10}, {93, 8.6}, {95.6, 10.4}, {95, 14}}), rust).depth(6);
    d.part();
    d.circle(in(93.4, 11.8), 25, skin).depth(6);
    for (const double side : {-0.7, 0.7}) paint_bend(d, in(93.4 + side, 11.6), 6, 4, 3);
    d.ellipse(in(93.4, 12.7), 5, 3, red).detail();
    paint_speech(d, "SLOWLY, DARLING", in(75, 9.6), 15, in(90.4, 12.6));
}

// A loaf that has to be obeyed, but only if he says his name. The second frame is for who didn't.
void simon(Drawing& d, const Moment& m) {
    struct Order {
        const char *word, *says, *minds;
    };
    constexpr Order orders[] = {{"jump", "SIMON SAYS JUMP", "I SAID JUMP!"},
                                {"duck", "SIMON SAYS DUCK", "I SAID DUCK!"},
                                {"trap", "NOW JUMP!", "SIMON DIDN'T SAY!"},
                                {"stop", "STOP!", ""},
                                {"beaten", "SIMON GIVES UP", ""}};
    constexpr half::InRoom in{0, 0};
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
        d.line_to(in(x + side * 1.1, 6.4 - tilt), in(x - side * 1.1, 6.4 + tilt), 4, ink).detail();
    }
    if (beaten)
        paint_bend(d, in(19, 11.6), 18, -8, 4);
    else
        d.ellipse(in(19, 11.2), 20, minds ? 16 : 9, brick).flat();
    for (const Order& order : orders) {
        if (!m.says(order.word)) continue;
        const char* words = minds ? order.minds : order.says;
        paint_speech(d, words, in(13.4, 4.4) - Point{text_width(words, 16), 0}, 16, in(17, 10.8));
    }
}

// Where one has to do what he says
void mat(Drawing& d, const Moment& m) {
    const Shape& cloth = d.box(2, 2, m.width - 2, m.height - 2, cream, 4).depth(2);
    for (double x = 10; x < m.width; x += 24) d.box(x, 0, x + 12, m.height, red).detail().on(cloth);
}

void couple(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 6};
    const double apart = 0.8 + m.wave() * 0.8;
    for (const double side : {-1.0, 1.0}) {
        const double x = 39 + side * (6 + apart);
        const bool bride = side < 0;
        d.part();
        d.blob(in({{x - 6, 28}, {x - 4.6, 20}, {x, 17.6}, {x + 4.6, 20}, {x + 6, 28}}), bride ? cream : night)
            .depth(12);
        if (bride) {
            d.part();
            d.blob(in({{x - 5.4, 24}, {x - 4.4, 12}, {x, 8.6}, {x + 4.4, 12}, {x + 4.6, 22}}), ice)
                .flat()
                .see_through(0.75);
        } else {
            d.part();
            in.box(d, x - 2.6, 6.4, x + 2.6, 11.4, night, 4).depth(5);
            in.box(d, x - 4, 11, x + 4, 12, night, 4).flat();
            d.polygon(in({{x - 2, 19}, {x, 20}, {x + 2, 19}, {x + 2, 21}, {x, 20}, {x - 2, 21}}), red, 3)
                .flat();
        }
        d.part();
        d.circle(in(x, 14.6), 50, skin).depth(9);
        for (const double eye : {-1.2, 1.2}) {
            d.circle(in(x + eye, 14), 9, cream).detail();
            d.circle(in(x + eye - side * 0.25, 14.1), 4.5, ink).detail();
        }
        paint_bend(d, in(x, 16.2), 13, 6, 3.6);
    }
}

// He has fallen asleep over his dearest cup, and guards it in his dreams.
void sleeping_cook(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 8};
    const double breath = m.wave() * 0.25;
    d.part();
    d.blob(in({{22, 26}, {23.4, 18}, {32, 15 - breath}, {42, 18}, {44, 26}}), cream).depth(14);
    for (const double y : {20.0, 22.4}) d.circle(in(32, y - breath), 7, red).flat();
    d.part();
    d.blob(in({{26, 11}, {25, 7.4}, {28, 4.4}, {32, 5.4}, {36, 4.4}, {39, 7.4}, {38, 11}}), cream).depth(10);
    d.part();
    d.ellipse(in(32, 14 - breath), 104, 78, skin).depth(12);
    d.part();
    in.box(d, 26, 9.4 - breath, 38, 11.4 - breath, cream, 6).depth(5);
    for (const double side : {-2.8, 2.8}) {
        paint_bend(d, in(32 + side, 13.2 - breath), 16, 6, 4);
        d.ellipse(in(32 + side * 0.75, 16.4 - breath), 40, 13, bark).flat();
    }
    d.circle(in(32, 15 - breath), 19, rose).depth(5);
    paint_speech(d, "MINE...", in(20.6, 16.4), 17, in(28.6, 17.2));
}

const Table<Motif> pictures{{"demozero_soap", soap},
                            {"demozero_simon", simon},
                            {"demozero_mat", mat},
                            {"demozero_couple", couple},
                            {"demozero_sleepingcook", sleeping_cook}};

}  // namespace

}  // namespace art
