// The moon that the cow has jumped over, her milk all across the sky, and the others from the song

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints two pictures, the song in the sky and a fiddler with whiskers, and lists them by sprite
// name at the end. lullaby puts four painters on one drawing, cow, milk, dish and spoon, and the
// moon last, so what comes later lies over what came before. They all place things through room,
// so their numbers fit together: the udder is at 10 and the milk begins at 11.1. Whatever moves is
// worked out afresh from the moment, and nothing is kept between frames.
constexpr half::InRoom room{20, 2};
constexpr Color moon = mix(lemon, honey, 0.35), hide = mix(cream, smoke, 0.2), spots = mix(ink, night, 0.5),
                pink = mix(rose, cream, 0.3);

void crescent(Drawing& d, const Moment& m) {
    const Shape& disc = d.polygon(room({{20, 20},
                                        {28, 28},
                                        {42, 35},
                                        {65, 35},
                                        {79, 28},
                                        {92, 15},
                                        {92, 22},
                                        {89, 30},
                                        {83, 37.5},
                                        {75, 43},
                                        {65, 46},
                                        {54, 47},
                                        {43, 45.5},
                                        {33, 41},
                                        {25, 34},
                                        {21, 27}}),
                                  moon, 2)
                            .depth(14);
    // The spots are strewn over a plain box, 24 to 88 by 30 to 45, which sticks out past the
    // crescent at its corners, so they need on(disc) to belong to the moon. Both radii use
    // scatter(i, 2), so a spot that is wide is also high: 5 by 4 for 0, 16 by 12 for 1.
    for (int i = 0; i < 16; ++i)
        d.ellipse(room(24 + 64 * scatter(i), 30 + 15 * scatter(i, 3)), 5 + 11 * scatter(i, 2),
                  4 + 8 * scatter(i, 2), shaded(moon, 0.1))
            .on(disc)
            .detail();
    d.part();  // it sleeps on its back, and dreams of something to eat
    room.box(d, 51, 32, 56, 37.5, moon, 6).depth(8);
    d.part();
    d.stroke(curve({room(42.5, 38), room(44.6, 39.4), room(47, 38)}), {4}, ink).detail();
    d.ellipse(room(44, 41.4), 24, 13, mix(moon, rose, 0.5)).detail();
    // From 1 to 15 as the wave goes from -1 to 1, so the mouth never shrinks to nothing.
    const double open = 8 + 7 * m.wave();
    d.ellipse(room(62, 39), 20, open, shaded(brick, 0.3)).flat();
    paint_snore(d, m, room(60, 33), 3, 18);
    d.part();  // its cap
    d.blob(room({{84, 25}, {92, 15}, {96, 20}, {100, 29}, {97, 29}, {92, 26}, {88, 31}}), grape).depth(12);
    d.stroke({room(83.6, 25.6), room(88.4, 31)}, {12}, cream).depth(4);
    d.circle(room(98.6, 30 + 0.2 * m.wave()), 18, cream).depth(6);
}

// She is still on her way down, and hasn't noticed what she loses.
void leaping_cow(Drawing& d, const Moment& m) {
    for (const double x : {100.6, 103.0}) {
        d.stroke({room(x, 8), room(x - 4.4, 10), room(x - 7, 8.6 + 0.3 * m.wave())}, {8, 6, 5}, hide).flat();
        d.part();
    }
    // The forelegs swing against the hind ones, as the sign of the wave is turned: at wave 1 the
    // hind feet are at 8.9 and these at 7.7. All four legs begin inside the body, which is painted
    // later and hides where they start.
    for (const double x : {113.0, 115.4}) {
        d.stroke({room(x, 8), room(x + 4.6, 9.6), room(x + 7, 8 - 0.3 * m.wave())}, {8, 6, 5}, hide).flat();
        d.part();
    }
    d.stroke(curve({room(99.4, 5), room(96, 3.6), room(93.6, 5.4 + 0.4 * m.wave(2))}), {4}, hide);
    d.part();
    const Shape& body =
        d.blob(room({{98.6, 5}, {106, 3.2}, {115, 3.4}, {118, 6}, {115, 9}, {106, 9.8}, {99, 8.6}}), hide)
            .depth(10);
    // The spot begins at 2, above her back, and needs on(body) to stay on her.
    d.blob(room({{102, 2}, {108, 3}, {107, 6.4}, {103, 6.6}}), spots).on(body).detail();
    d.blob(room({{111, 6}, {115, 5.6}, {115, 9.6}, {110, 9.6}}), spots).on(body).detail();
    d.part();
    d.ellipse(room(107, 10), 22, 13, pink).depth(5);
    d.part();
    for (const double x : {118.6, 121.0})
        d.stroke(curve({room(x, 3.6), room(x - 0.4, 2.8), room(x + 0.6, 2.2)}), {4, 3, 1}, lemon);
    d.part();
    room.box(d, 116.6, 3.4, 123, 8, hide, 16).depth(7);
    d.part();
    room.box(d, 120.4, 5.4, 124.2, 8.4, pink, 12).depth(5);
    d.circle(room(119.2, 5), 6, cream).flat();
    d.circle(room(119.6, 5), 2.6, ink).detail();
}

void milk(Drawing& d, const Moment& m) {
    // The lower edge, gathered from right to left. It is appended to the upper one, which runs
    // from left to right, so that the outline goes round once; gathered the other way, the polygon
    // would cross itself.
    std::vector<Point> lower{{132, 25.2}, {130, 25.6}};
    // Level up to 106, then half a unit down for each unit to the right, about as steep as the
    // upper edge: at 126 that is 12.9 + 10 = 22.9. The ripple of 0.5 is smaller than the gap of
    // about 1.8 between the edges, so they don't meet.
    for (double x = 126; x > 98; x -= 4)
        lower.push_back({x, 12.9 + std::max(0.0, x - 106) * 0.5 + 0.5 * m.wave(1, x / 12)});
    std::vector<Point> stream{{97, 11.1}, {106, 11.1}, {132, 24.2}};
    stream.insert(stream.end(), lower.begin(), lower.end());
    d.polygon(room(stream), cream, 4).depth(4);
    for (int i = 0; i < 12; ++i) {
        // Each drop is at its own stage of the fall: with scatter 0.7 and beat 0.5 the sum of 1.2
        // wraps round to 0.2. While fall goes from 0 to 1, the drop sinks by 5 and the value for
        // see_through goes from 1 to 0.
        const double x = 100 + 30 * scatter(i), fall = std::fmod(scatter(i, 2) + m.beat, 1.0);
        d.ellipse(room(x, 14.6 + std::max(0.0, x - 106) * 0.5 + fall * 5), 3, 5, cream)
            .see_through(1 - fall)
            .detail();
    }
}

void dish_and_spoon(Drawing& d, const Moment& m) {
    // Without the sign there are two hops to one swing of the wave, and none of them goes down
    // into the ground.
    const double hop = 5 * std::abs(m.wave());
    // They take turns: at hop 0 the dish is down and the spoon is 5 up, at hop 5 it is the other
    // way round. The hop is added after room() and so counts in units of the drawing.
    const Point dish = room(106, 45.4) + Point{0, -hop}, spoon = room(113, 45) + Point{0, hop - 5};
    for (const double side : {-1.0, 1.0}) {
        // The feet get hop added, which cancels what was taken from dish, so they stay on the
        // ground while the legs stretch. The spoon's feet below have no such term and go up and
        // down with it.
        d.stroke({dish + Point{side * 14, 40}, dish + Point{side * (18 + 12 * m.wave()), 62},
                  dish + Point{side * (18 + 12 * m.wave()) + 12, 100 + hop}},
                 {4}, slate);
        d.stroke({spoon + Point{side * 4, 60}, spoon + Point{side * (8 - 10 * m.wave()), 82},
                  spoon + Point{side * (8 - 10 * m.wave()) + 10, 106}},
                 {3}, slate);
    }
    d.part();
    // The arm they share is tied to both points, so it stays joined at either end while one rises
    // and the other sinks.
    d.stroke(curve({dish + Point{44, 10}, dish + Point{68, 26}, spoon + Point{-8, 26}}), {4}, slate);
    d.part();
    d.circle(dish, 50, mix(ice, cream, 0.5)).depth(7);
    d.circle(dish, 34, cream).flat();
    paint_eyes(d, dish + Point{4, -8}, 20, 8, {1, 0});
    d.stroke(curve({dish + Point{-10, 10}, dish + Point{4, 19}, dish + Point{18, 10}}), {2.4}, ink).detail();
    d.part();
    d.line_to(spoon + Point{0, 14}, spoon + Point{0, 66}, 6, steel).depth(3);
    d.ellipse(spoon + Point{0, -8}, 20, 28, steel).depth(6);
    paint_eyes(d, spoon + Point{-2, -12}, 12, 6, {-1, 0});
    d.ellipse(spoon + Point{-2, 4}, 5, 3, rose).detail();
}

// On a table that is a little too low
void fiddler(Drawing& d, const Moment& m) {
    // This is a picture by itself and needs its own origin; room belongs to the song.
    constexpr half::InRoom bank{146, 12};
    const Color fur = mix(orange, tan, 0.3), wood = mix(brick, rust, 0.5);
    d.outline = 2;
    footing(d, bank({{146, 30}, {156, 25}, {173, 25}, {173, 30}}), cocoa, 2).depth(6);  // its stage
    d.line_to(bank(146.4, 30), bank(156, 25.2), 4, lit(cocoa, 0.25)).detail();
    d.line_to(bank(156, 25.2), bank(173, 25.2), 4, lit(cocoa, 0.25)).detail();
    paint_text(d, "HEY DIDDLE DIDDLE", bank(153.4, 26.8), 22, lemon);
    d.part();
    d.stroke(curve({bank(161, 24), bank(157.6, 23.6), bank(157.4, 20 + 0.5 * m.wave()), bank(159, 19)}),
             {7, 6, 5}, fur);
    d.part();
    d.blob(bank({{160, 25.4}, {160.6, 20}, {164.4, 17.6}, {168.4, 20}, {169, 25.4}}), fur).depth(14);
    d.part();
    // Ears first, so that the head lies over the place where they grow.
    for (const double x : {161.6, 166.2})
        footing(d, bank({{x, 15.4}, {x + 0.4, 12.8}, {x + 2.2, 14.6}}), fur, 2).depth(3);
    d.ellipse(bank(164.8, 16.4), 54, 40, fur).depth(10);
    for (const double x : {163.2, 166.2})
        d.stroke(curve({bank(x - 0.7, 16.2), bank(x, 15.6), bank(x + 0.7, 16.2)}), {2.4}, ink).detail();
    d.polygon(bank({{164.4, 17}, {165.2, 17}, {164.8, 17.5}}), rose, 1).detail();
    for (const double y : {17.0, 17.7})
        for (const double side : {-1.0, 1.0})
            d.line_to(bank(164.8 + side * 1.4, y), bank(164.8 + side * 3.8, y - 0.2), 1, cream).detail();
    d.part();  // the fiddle
    d.line_to(bank(168.4, 20.6), bank(172, 18.2), 4, ink);
    d.blob(bank({{163.4, 22.4},
                 {165.4, 20.4},
                 {166.8, 21.2},
                 {168.6, 19.8},
                 {169.6, 21.6},
                 {168, 23},
                 {167.6, 24.4},
                 {164.8, 24.8}}),
           wood)
        .depth(6);
    d.part();
    // Both ends of the bow get the same shift, so it slides without tilting. The paw follows by
    // 0.8 of that, which is 1.28 when the bow is 1.6 out.
    const double bow = 1.6 * m.wave();
    d.line_to(bank(164 + bow, 17.6), bank(170 + bow, 25), 2, cream).flat();
    d.circle(bank(167.8 + bow * 0.8, 22.6), 10, fur).depth(3);
}

void lullaby(Drawing& d, const Moment& m) {
    // This holds for all four painters below, as none of them sets an outline.
    d.outline = 2;
    leaping_cow(d, m);
    d.part();
    milk(d, m);
    d.part();
    dish_and_spoon(d, m);
    d.part();
    crescent(d, m);
}

const Table<Motif> song{{"spr_farmmoon", lullaby}, {"spr_farmfiddler", fiddler}};

}  // namespace

}  // namespace art
