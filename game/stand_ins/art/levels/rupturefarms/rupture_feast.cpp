/*
 * Draws a dinner table with three animals behind it and their legs below, a checked cloth that
 * sways, and a striker with a bell on top. feast_table sets the order: guests first, then feet,
 * then the table top, which hides where bodies and legs end, and last what stands on it. The
 * animals share bib and face and are placed by the x of their middle, so a guest moves as a whole.
 * The cloth is drawn in plain pixels, the striker in room coordinates of its own. Movement comes
 * from the wave of the moment alone.
 */
#include "game/stand_ins/art/ground.h"

// Everybody who was run over has come to dinner.
namespace art {

namespace {

constexpr Color cloth = rgb(252, 244, 226), check = rgb(214, 74, 84), wood = rgb(150, 98, 74),
                silver = rgb(196, 204, 224), cake = rgb(250, 216, 150), icing = rgb(250, 150, 178),
                hide = rgb(246, 236, 226), patch = rgb(78, 62, 84), pig = rgb(244, 164, 166),
                feather = rgb(250, 226, 190), beak = rgb(244, 176, 66), scales = rgb(112, 168, 74),
                gold = rgb(250, 204, 84);

constexpr half::InRoom in{26, 10};

void face(Drawing& d, double x, double y, double apart, double size, const Moment& m) {
    d.part();
    // Mirrors one eye about x. The pupil sits 0.35 below the middle of the white, so the guests
    // look down at the table; its sideways swing is in room units and does not shrink with size.
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(x + side * apart, y), size, cream).depth(3);
        d.circle(in(x + side * apart + 0.3 * m.wave(), y + 0.35), size * 0.45, ink).detail();
    }
}

void bib(Drawing& d, double x) {
    d.part();
    // Reaches down to 32, as the bodies do, which is behind the table top from 31 to 33. The bow
    // is two triangles that meet at (x, 28).
    d.polygon({in(x - 3.4, 27), in(x + 3.4, 27), in(x + 4.4, 32), in(x - 4.4, 32)}, cloth, 8).depth(6);
    d.polygon({in(x, 28), in(x - 1.4, 27.2), in(x - 1.4, 28.8)}, check, 2);
    d.polygon({in(x, 28), in(x + 1.4, 27.2), in(x + 1.4, 28.8)}, check, 2);
}

void cow(Drawing& d, double x, const Moment& m) {
    d.part();
    d.blob({in(x - 6, 32), in(x - 5, 26), in(x, 24), in(x + 5, 26), in(x + 6, 32)}, hide).depth(12);
    bib(d, x);
    d.part();
    // Horns and ears come before the head, so that it covers their inner ends. Multiplying by side
    // mirrors the place and also the tilt of the ears, 16 degrees one way and 16 the other.
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({in(x + side * 2.6, 16), in(x + side * 4.6, 14.8), in(x + side * 4.4, 12.6)}),
                 {9, 7, 3}, gold);
        d.ellipse(in(x + side * 5.4, 18), 34, 15, patch, side * 16).depth(4);
    }
    d.part();
    const Shape& head =
        d.blob({in(x - 3.6, 16), in(x + 3.6, 16), in(x + 4, 21), in(x + 3, 26), in(x - 3, 26), in(x - 4, 21)},
               hide)
            .depth(10);
    d.ellipse(in(x + 2.6, 18), 34, 44, patch).detail().on(head);
    d.part();
    d.ellipse(in(x, 24.4), 54, 30, pig).depth(6);
    for (const double side : {-1.0, 1.0}) d.ellipse(in(x + side * 1.5, 24), 6, 8, patch).detail();
    face(d, x, 19, 1.7, 16, m);
}

void sow(Drawing& d, double x, const Moment& m) {
    d.part();
    d.blob({in(x - 6, 32), in(x - 5, 26), in(x, 25), in(x + 5, 26), in(x + 6, 32)}, pig).depth(12);
    bib(d, x);
    d.part();
    // The ears start within the head, which is drawn after them and hides the joint.
    for (const double side : {-1.0, 1.0})
        d.polygon({in(x + side * 1.4, 17.4), in(x + side * 4.6, 15), in(x + side * 4.8, 20)},
                  shaded(pig, 0.15), 8)
            .depth(4);
    d.part();
    d.ellipse(in(x, 21.6), 76, 72, pig).depth(11);
    d.part();
    d.ellipse(in(x, 23.6), 32, 23, shaded(pig, 0.12)).depth(4);
    for (const double side : {-1.0, 1.0}) d.ellipse(in(x + side * 0.8, 23.6), 5, 8, patch).detail();
    face(d, x, 20, 1.9, 15, m);
}

void hen(Drawing& d, double x, const Moment& m) {
    d.part();
    d.blob({in(x - 5, 32), in(x - 4.6, 26), in(x, 24), in(x + 4.6, 26), in(x + 5, 32)}, feather).depth(12);
    bib(d, x);
    d.part();
    // The comparison adds 0.8 for the middle lobe alone, which puts it at 15.4 and its neighbours
    // at 16.2. It is exact because side comes straight from the literal 0.0.
    for (const double side : {-1.6, 0.0, 1.6})
        d.circle(in(x + side, 16.2 - (side == 0) * 0.8), 19, check).depth(4);
    d.part();
    d.ellipse(in(x, 20.6), 58, 66, feather).depth(10);
    d.part();
    d.polygon({in(x - 1.6, 21.6), in(x + 1.6, 21.6), in(x, 24.8)}, beak, 4).depth(4);
    face(d, x, 19.4, 1.6, 15, m);
}

// The legs that belong to them. Two shoes stand in the way, and one foot dangles.
void feet(Drawing& d) {
    // Begins at the underside of the table, 33, and ends on the floor, 42. These legs are dark and
    // flat to stay in the background, unlike the shoes, which get depth.
    const auto leg = [&](double x, double wide, Color color, Color hoof) {
        d.part();
        in.box(d, x, 33, x + wide, 41, shaded(color, 0.3), 4).flat();
        in.box(d, x - 0.4, 40.4, x + wide + 0.4, 42, shaded(hoof, 0.3), 4).flat();
    };
    leg(33, 2.4, hide, patch);
    leg(46, 2, feather, beak);
    leg(61, 2.4, pig, patch);
    leg(76, 2, feather, beak);
    const auto shoe = [&](double x, Color color) {
        d.part();
        // Starts at 32, inside the table top, which is drawn later and covers the upper end.
        in.box(d, x + 0.8, 32, x + 3, 40, shaded(color, 0.1), 4).depth(6);
        d.part();
        d.polygon({in(x, 39), in(x + 4, 39), in(x + 4, 42), in(x, 42)}, patch, 9).depth(8);
        d.line_to(in(x + 0.3, 41.4), in(x + 3.7, 41.4), 3, cream).detail();
        for (const double lace : {39.8, 40.5})
            d.line_to(in(x + 1, lace), in(x + 2.6, lace), 2, cream).detail();
    };
    shoe(38, hide);
    shoe(68, pig);
    d.part();
    // This foot ends at 41, one unit above the floor where the others stand.
    in.box(d, 52, 32, 55, 40, scales, 5).depth(8);
    d.part();
    d.polygon({in(51.6, 39), in(55.4, 39), in(55, 41), in(52, 41)}, scales, 6).depth(4);
    for (const double x : {52.2, 53.4, 54.6}) d.circle(in(x, 40.7), 5, cream).detail();
}

void feast_table(Drawing& d, const Moment& m) {
    // The hen covers x 54 to 64 and the sow 62 to 74, so the order decides who sits in front where
    // they overlap. Cover and cake use the free places, 46 to 54 and 76 to 82.
    cow(d, 37, m);
    hen(d, 59, m);
    sow(d, 68, m);
    feet(d);
    d.part();
    const Shape& top = in.box(d, 28, 31, 84, 33, cloth, 2).depth(5);
    // One step lays two squares corner to corner: x 28 gives (28, 31) and (29, 32). The last step,
    // 82, ends exactly at 84, which works because the table is an even number of units wide.
    for (double x = 28; x < 84; x += 2)
        for (const double row : {0.0, 1.0})
            in.box(d, x + row, 31 + row, x + 1 + row, 32 + row, check, 0).detail().on(top);
    d.part();
    // Twenty points of cloth, the last from 81.6 to 84.2. They hang down to 34.4, which is the
    // upper limit of the free space below the table.
    for (double x = 28.4; x < 84; x += 2.8)
        d.polygon({in(x, 33), in(x + 2.6, 33), in(x + 1.3, 34.4)}, cloth, 2).depth(2);

    // A cover to slide below, with something that looks out
    d.part();
    in.box(d, 46.4, 28.6, 53.6, 30, ink, 0).flat();
    for (const double x : {49.2, 50.8}) d.circle(in(x, 29.3), 4, lemon).detail();
    d.part();
    const Shape& cover =
        d.polygon({in(46, 30), in(46, 24), in(48, 22), in(52, 22), in(54, 24), in(54, 30)}, silver, 22)
            .depth(18);
    d.stroke(curve({in(47.4, 28.4), in(47.3, 25), in(49, 23.4)}), {5, 5, 3}, cream).detail().on(cover);
    d.part();
    d.circle(in(50, 21.5), 12, gold).depth(3);
    d.part();
    in.box(d, 45.6, 29, 54.4, 30, silver, 4).depth(3);

    // A piece of cake, and over its edge
    d.part();
    const Shape& slice = d.polygon({in(76, 31), in(82, 25), in(82, 31)}, cake, 2).depth(5);
    // The lines run over the full width although the slice is a slope: at 27.6 it begins only at x
    // 79.4. on(slice) ties them to it.
    for (const double y : {27.6, 29.4}) d.line_to(in(76, y), in(82, y), 5, icing).detail().on(slice);
    d.part();
    d.polygon({in(76, 31), in(82, 25), in(82.2, 26.6), in(77.6, 31)}, icing, 3).depth(3);
    d.circle(in(81.4, 24.9), 12, red).depth(3);
}

// Hangs before whoever runs below the table
void tablecloth(Drawing& d, const Moment& m) {
    // The two upper corners are fixed and the lower edge follows the wave, so the cloth swings
    // from where it hangs.
    const Shape& sheet = d.polygon({{6, 2},
                                    {122, 2},
                                    {126 + 4 * m.wave(), 342},
                                    {92, 350},
                                    {64 + 3 * m.wave(), 340},
                                    {34, 350},
                                    {2 + 4 * m.wave(), 342}},
                                   cloth, 4)
                             .depth(12);
    // Four columns and eleven rows of 32 pixels make up the picture's 128 by 352. Even rows fill
    // columns 0 and 2, odd rows 1 and 3. The squares stay where they are while the outline moves.
    for (int row = 0; row < 11; ++row)
        for (int column = row % 2; column < 4; column += 2)
            d.box(column * 32.0, row * 32.0, column * 32.0 + 32, row * 32.0 + 32, check).detail().on(sheet);
}

// Who runs up to the bell has won.
void striker(Drawing& d, const Moment& m) {
    constexpr half::InRoom post{92, 2};
    const Shape& board = post.box(d, 96, 8, 100, 42, check, 3).depth(10);
    post.box(d, 97, 9, 99, 39, cream, 4).detail().on(board);
    // Marks from 10 to 38; those at 24 and above are longer, ending at 98.6 and not at 98.
    for (double y = 10; y < 39; y += 2)
        post.box(d, 97, y, y > 24 ? 98 : 98.6, y + 0.3, ink, 0).detail().on(board);
    // Spelling out the first pair gives the whole list its type; the braces after it could not do
    // so alone.
    for (const auto& [y, color] : {std::pair{36.0, leaf}, {28.0, honey}, {20.0, orange}, {12.0, red}})
        d.circle(post(98.4, y), 9, color).detail().on(board);
    d.part();
    post.box(d, 95.4, 39.6, 100.6, 41, gold, 3).depth(4);
    d.part();
    const Shape& mat = post.box(d, 96, 41, 100, 42, night, 0).depth(3);
    // Five stripes, at 96.3, 97.2, 98.1, 99 and 99.9: two gold, three in the colour of the board.
    // The last would end at 100.5, past the mat, hence on(mat).
    for (double x = 96.3; x < 100; x += 0.9)
        post.box(d, x, 41, x + 0.6, 42, x < 98 ? gold : check, 2).detail().on(mat);
    d.part();
    // Moves the mouth of the bell and leaves its top in place, so it swings from the wire. The
    // clapper goes further: a ring of 6 shifts the mouth by 6 pixels and the clapper by 9.6.
    const double ring = 6 * m.wave(2);
    d.line_to(post(98, 2), post(98, 4), 4, wood);
    d.part();
    d.blob({post(96.6, 6.8) + Point{ring, 0}, post(97, 4.6), post(98, 3.8), post(99, 4.6),
            post(99.4, 6.8) + Point{ring, 0}},
           gold)
        .depth(6);
    d.circle(post(98, 7.2) + Point{ring * 1.6, 0}, 5, shaded(gold, 0.4));
}

const Table<Motif> pictures{{"rupture_guests", feast_table, 960, 512},
                            {"rupture_tablecloth", tablecloth, 128, 352},
                            {"rupture_striker", striker, 160, 640}};

}  // namespace

}  // namespace art
