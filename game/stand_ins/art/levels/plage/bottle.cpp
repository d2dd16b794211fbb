/*
 * Paints a ship in a bottle in several pictures: the sky with masts and sails, the hull with sea
 * and glass, the boards over her stern, and one of her crew. Sky and hull are drawn in the numbers
 * of the same room, so the masts meet the decks and the glass covers the edges of the sky. In the
 * bottle itself the sea comes first, then the ship, and the glass around them last. Of all these
 * only the sailor moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A ship in a bottle, in a ship. Its captain has one, too.
namespace art {

namespace {

constexpr Color glass = rgb(122, 190, 160), wave = rgb(58, 134, 178), deep = rgb(36, 84, 132),
                hull = rgb(190, 84, 70), deck = rgb(226, 174, 112), linen = rgb(250, 240, 222);

// Two corners for two pictures that share one set of numbers. Shifting the ship in one of them
// means shifting her masts in the other.
constexpr half::InRoom shelf{22, 13}, sky_in_it{50, 16};

void bottle(Drawing& d, const Moment&) {
    d.part();
    const Shape& sea_in_it = d.polygon({shelf(56, 42), shelf(60, 46), shelf(146, 46), shelf(150, 46),
                                        shelf(150, 54), shelf(64, 54)},
                                       wave, 1)
                                 .detail()
                                 .fade(deep);
    // Little waves, 3.8 apart, in three rows at 47, 48.6 and 50.2, taken in turn so that they
    // don't form lines.
    for (int crest = 0; crest < 24; ++crest)
        d.stroke(curve({shelf(60 + crest * 3.8, 47 + crest % 3 * 1.6),
                        shelf(61.4 + crest * 3.8, 46.5 + crest % 3 * 1.6),
                        shelf(62.8 + crest * 3.8, 47 + crest % 3 * 1.6)}),
                 {2.4}, ice)
            .detail()
            .on(sea_in_it);
    d.part();  // her hull
    // The keel is at 49 and the sea begins at 46, so she sits three deep. The main deck at 42 and
    // the stern deck at 34 are where the masts in the sky picture have their feet.
    const Shape& ship = footing(d,
                                {shelf(71, 46), shelf(72, 46), shelf(80, 42), shelf(106, 42), shelf(114, 34),
                                 shelf(124, 34), shelf(124, 46), shelf(120, 49), shelf(78, 49)},
                                hull, 2)
                            .depth(14);
    d.stroke({shelf(72, 46.5), shelf(80, 42.5), shelf(106.2, 42.5), shelf(114.2, 34.5), shelf(124, 34.5)},
             {8}, deck)
        .detail()
        .on(ship);
    for (const double y : {44.6, 46.4})
        d.line_to(shelf(74, y), shelf(125, y), 2, shaded(hull, 0.2)).detail().on(ship);
    for (const double x : {84.0, 92.0, 100.0}) {
        d.part();
        shelf.box(d, x, 44, x + 2, 45.6, shaded(hull, 0.55), 2).flat();
        d.line_to(shelf(x + 1, 44.9), shelf(x + 1, 45.5), 5, steel).flat();
    }
    for (const double x : {114.6, 118.6}) {
        d.part();
        shelf.box(d, x, 36.4, x + 2.6, 39, honey, 4).flat();
        d.line_to(shelf(x + 1.3, 36.4), shelf(x + 1.3, 39), 1.6, hull).detail();
    }
    d.part();  // a lantern, a hatch, a buoy
    shelf.box(d, 119, 33, 121, 34.2, honey, 3).depth(3);
    d.part();
    shelf.box(d, 90, 41, 92, 42.2, cocoa, 2).depth(3);
    d.part();
    d.ellipse(shelf(67, 46), 17, 16, red).depth(4);
    d.line_to(shelf(66.1, 45.9), shelf(67.9, 45.9), 4, cream).flat();

    // The glass around her
    d.part();
    footing(d, {shelf(23.4, 26), shelf(27, 26), shelf(27, 31), shelf(23.4, 31)}, lit(glass, 0.2), 5).depth(5);
    d.part();
    // The glass comes in pieces that leave two openings: in the neck between 30 and 36, partly
    // taken by the stopper, and in the right wall between 38, where this piece ends, and 46, where
    // the last one starts.
    footing(d,
            {shelf(24, 27), shelf(50, 27), shelf(62, 15), shelf(150, 15), shelf(150, 38), shelf(146, 38),
             shelf(146, 18), shelf(62, 18), shelf(50, 30), shelf(24, 30)},
            glass, 3)
        .depth(7);
    d.stroke({shelf(28, 27.8), shelf(50.4, 27.8), shelf(62.4, 15.8), shelf(120, 15.8)}, {4}, lit(glass, 0.6))
        .detail();
    d.part();
    footing(
        d,
        {shelf(24, 36), shelf(50, 36), shelf(60, 46), shelf(60, 52), shelf(66, 56), shelf(150, 56),
         shelf(150, 54), shelf(67, 54), shelf(62.4, 51), shelf(62.4, 46), shelf(51, 38.6), shelf(24, 38.6)},
        glass, 2)
        .depth(6);
    d.part();
    footing(d, {shelf(146, 46), shelf(150, 46), shelf(150, 56), shelf(146, 56)}, glass, 2).depth(6);
}

// Always the same fine morning
void bottle_sky(Drawing& d, const Moment&) {
    d.outline = d.inner_outline = 0;
    const auto in = sky_in_it;
    // The edges of the air lie behind the glass or the water: its top at 17 is within the glass
    // from 15 to 18, its bottom at 47 is under the sea's surface at 46. So no gap shows between
    // the pictures.
    const Shape& air = d.polygon({in(50, 29), in(62, 17), in(147, 17), in(147, 47), in(60, 47), in(50, 37)},
                                 rgb(122, 202, 232), 0)
                           .fade(rgb(238, 246, 222));
    d.circle(in(136, 24), 34, lemon).detail().on(air);
    // Three puffs make a cloud. They share one scatter value, so they are level with each other,
    // while the clouds hang anywhere from 22 to 27.
    for (int cloud = 0; cloud < 6; ++cloud)
        for (const double puff : {-2.2, 0.0, 2.2})
            d.ellipse(in(66 + cloud * 15 + puff, 22 + 5 * scatter(cloud, 2)), 30, 10, cream).detail().on(air);
    d.outline = 1.2;
    // Place, foot and top of each mast; the feet at 42 and 34 are the two decks of the hull. The
    // first entry spells out the array so that the other two can take its type.
    for (const auto& [x, foot, top] :
         {std::array{86.0, 42.0, 20.0}, {100.0, 42.0, 22.0}, {117.0, 34.0, 20.0}}) {
        d.part();
        d.line_to(in(x, foot), in(x, top), 5, cocoa).depth(3);
        d.part();
        // Both middle points are pushed to the right, so the sail fills with wind from the left,
        // and the pennant points the same way. On the mast at 86 it hangs from 21.4 to 35 and is
        // fullest at 29.
        d.blob({in(x - 5, top + 1.4), in(x + 5, top + 1.4), in(x + 6.6, (top + foot) / 2 - 2),
                in(x + 5, foot - 7), in(x - 5, foot - 7), in(x - 3.6, (top + foot) / 2 - 2)},
               linen)
            .depth(9);
        d.part();
        d.polygon({in(x, top), in(x + 4, top - 1), in(x, top - 2)}, red, 1).flat();
    }
    d.part();  // the string by which she was raised
    // It comes in through the neck at 33, between the two pieces of glass, and then touches the
    // tops of all three masts: 20, 22 and 20. Change a mast and this has to follow.
    d.stroke(curve({in(50, 33), in(70, 27), in(86, 20), in(100, 22), in(117, 20)}), {1.2}, cream).flat();
}

// What hides the cabin in her stern
void boards(Drawing& d, const Moment& m) {
    // The box is 4 larger on all sides, so its outline falls outside the picture and the boards
    // have no border.
    d.box(-4, -4, m.width + 4, m.height + 4, hull).detail();
    d.line_to({-4, 115}, {m.width + 4, 115}, 4, shaded(hull, 0.2)).detail();
}

// A small man looks out through a small glass, at a bottle.
void crew(Drawing& d, const Moment& m) {
    // Heights are counted up from the bottom of the picture, so his feet stay on the floor. One
    // sway does two things: it moves head and hat sideways, and his hand and the bottle up and
    // down.
    const double x = 60, floor = m.height, sway = 3 * m.wave();
    d.part();
    d.line_to({x - 12, floor - 30}, {x - 14, floor}, 7, night);
    d.line_to({x + 12, floor - 30}, {x + 14, floor}, 7, night);
    d.part();
    d.blob({{x - 26, floor - 84}, {x + 26, floor - 84}, {x + 32, floor - 30}, {x - 32, floor - 30}}, sea)
        .depth(9);
    d.part();
    d.circle({x + sway, floor - 112}, 30, skin).depth(7);
    d.circle({x + sway - 8, floor - 114}, 4, ink).detail();
    d.part();
    d.polygon({{x - 40 + sway, floor - 126}, {x + sway, floor - 172}, {x + 40 + sway, floor - 126}}, night, 8)
        .depth(5);
    d.part();
    d.line_to({x + 20, floor - 70}, {x + 50, floor - 96 + sway}, 7, sea);
    d.part();
    d.blob({{x + 44, floor - 116 + sway},
            {x + 84, floor - 116 + sway},
            {x + 96, floor - 100 + sway},
            {x + 84, floor - 84 + sway},
            {x + 44, floor - 84 + sway}},
           glass)
        .depth(5);
    // The ship in his bottle carries the same sway as the glass, or she would slide about in it.
    d.polygon({{x + 52, floor - 96 + sway},
               {x + 76, floor - 96 + sway},
               {x + 70, floor - 88 + sway},
               {x + 58, floor - 88 + sway}},
              hull, 1)
        .detail();
}

const Table<Motif> pictures{{"spr_plagebottlesky", bottle_sky},
                            {"spr_plagebottlecrew", crew},
                            {"spr_plagehullboards", boards},
                            {"spr_plagebottle", bottle}};

}  // namespace

}  // namespace art
