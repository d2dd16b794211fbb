/*
 * Paints a bag with a climb inside it: the printed cloth, whoever lies in it, the toothed edges of
 * its zip, and the slider. The cloth and the inside count in cells of the room and fit together
 * there, while zip and slider measure from the width and height of the moment. Outline and line
 * colour are set on the drawing and last until they are changed, so a block that is moved takes on
 * the settings of its new place.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// The bag that one climbs out of. Somebody is in it already, and would like to know what all that running is
// about.
namespace art {

namespace {

using half::InRoom;

constexpr Color tin = rgb(112, 128, 146);
constexpr Color cloth_color = rgb(206, 116, 66), pale = rgb(170, 196, 184), pyjamas = rgb(206, 210, 224),
                stripe = rgb(108, 128, 176);

// The point is the middle of the first line, not of the whole block; the others follow below it at
// 1.3 times the height. Three lines of 34 are at 0, 44.2 and 88.4.
void label(Drawing& d, Point middle, std::initializer_list<std::string_view> lines, double height) {
    double y = middle.y;
    for (const std::string_view line : lines) {
        paint_centred(d, line, {middle.x, y}, height, mix(cream, cloth_color, 0.15));
        y += height * 1.3;
    }
}

// Grows downwards from its tip: 90 long, with a head 60 wide and a shaft of 24.
void arrow(Drawing& d, Point tip) {
    d.polygon({tip, tip + Point{30, 40}, tip + Point{12, 40}, tip + Point{12, 90}, tip + Point{-12, 90},
               tip + Point{-12, 40}, tip + Point{-30, 40}},
              mix(cream, cloth_color, 0.15), 2)
        .detail();
}

void cloth(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    d.outline = 4;
    // Outlines in cells, left and right of the opening. Between them the columns 14 to 21 stay
    // free, and that is just where the inside has its dark ground.
    const std::vector<Point> pieces[] = {
        {{1, 14}, {4, 12}, {14, 12}, {14, 90}, {16, 91}, {36, 91}, {36, 95}, {5, 95}, {1, 91}},
        {{21, 6},
         {36, 6},
         {36, 32},
         {27, 32},
         {27, 36},
         {28, 36},
         {28, 58},
         {27, 58},
         {27, 62},
         {36, 62},
         {36, 86},
         {21, 86}}};
    for (const std::vector<Point>& piece : pieces) {
        d.part();
        const Shape& body = footing(d, in(piece), cloth_color, 3).depth(10);
        // The same 22 folds are tried on both pieces, scattered over an area larger than either,
        // and on(body) ties them to the piece at hand.
        for (int i = 0; i < 22; ++i) {
            const Point fold{38 * scatter(i, 1), 8 + 84 * scatter(i, 2)};
            d.stroke(curve({in(fold.x, fold.y), in(fold.x + 1.6, fold.y + 2.4), in(fold.x + 1, fold.y + 5)}),
                     {2.4}, shaded(cloth_color, 0.2))
                .detail()
                .on(body);
        }
    }
    d.part();
    // Printed after both pieces, or the cloth would cover it. The column 5.8 is on the left piece
    // and 31.4 on the right one.
    label(d, in(5.8, 76), {"THIS", "WAY", "UP"}, 34);
    arrow(d, in(5.8, 69));
    label(d, in(5.8, 52), {"KEEP", "COOL"}, 34);
    label(d, in(5.8, 32), {"DO NOT", "WAKE"}, 26);
    label(d, in(5.8, 17), {"NEARLY", "OUT"}, 26);
    label(d, in(31.4, 68), {"ONE", "SIZE", "FITS", "ALL"}, 32);
    label(d, in(31.4, 16), {"RETURN", "TO", "SENDER"}, 26);
}

void inside(Drawing& d, const Moment&) {
    constexpr InRoom in{13, 2};
    // No outline for the dark ground, which fills the opening from edge to edge; it would show as
    // a frame along the cloth.
    d.outline = 0;
    in.box(d, 14, 12, 21, 91, shaded(cloth_color, 0.72), 0).detail();
    d.outline = 4;
    // A softer line for the sleeper, up to his face. It is set back to ink before the tag.
    d.line = mix(ink, stripe, 0.3);
    // his feet, with the tag
    for (const double x : {15.4, 19.4}) {
        d.part();
        d.ellipse(in(x, 82), 27, 60, pale).depth(8);
        for (int toe = 0; toe < 4; ++toe) {
            d.part();
            // Toes shrink from 9 to 6, and each sits 0.2 rows lower than the one before.
            d.circle(in(x - 1.2 + toe * 0.8, 78.2 + 0.2 * toe), 9 - toe, pale).depth(3);
        }
    }
    d.part();
    // Jacket and legs are one outline; the notch at 17.5, from row 76 up to 60, parts the legs.
    const Shape& body = d.polygon(in({{13.4, 76},
                                      {13.4, 41},
                                      {15, 39},
                                      {20, 39},
                                      {21.6, 41},
                                      {21.6, 76},
                                      {18, 76},
                                      {17.5, 60},
                                      {17, 76}}),
                                  pyjamas, 5)
                            .depth(12);
    // Seven stripes, at 13.8 up to 21.6. They run from 38 to 77, a row past the pyjamas at either
    // end, so they need on(body).
    for (double x = 13.8; x < 22; x += 1.3) d.line_to(in(x, 38), in(x, 77), 3, stripe).detail().on(body);
    for (const double y : {43.0, 55.0}) d.circle(in(17.5, y), 6, cream).flat();
    d.part();  // his hands, folded
    // Each hand lies 0.8 past the middle, on the other side from its sleeve, so the hands cross.
    // The second pass puts the right arm on top.
    for (const double side : {-1.0, 1.0}) {
        d.stroke(in({{17.5 + side * 4, 44}, {17.5 + side * 3.4, 50}, {17.5, 50.4}}), {18, 17, 12}, pyjamas)
            .depth(5);
        d.part();
        d.ellipse(in(17.5 - side * 0.8, 50), 16, 11, pale, side * 16).depth(4);
    }
    d.part();
    d.polygon(in({{15.4, 39.6}, {15.6, 36}, {19.4, 36}, {19.6, 39.6}}), shaded(pale, 0.15)).flat();
    d.part();
    d.ellipse(in(17.5, 31), 52, 82, pale).depth(14);
    d.blob(in({{14.2, 29}, {14.4, 26}, {17.5, 25.6}, {20.6, 26}, {20.8, 29}, {18, 27.6}}), bark).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(17.5 + side * 1.5, 30.6), 17, cream).flat();
        d.circle(in(17.5 + side * 1.5, 31.2), 7, ink).detail();
        d.line_to(in(17.5 + side * 0.7, 28.9), in(17.5 + side * 2.4, 28.4), 3, bark).detail();
    }
    d.ellipse(in(17.5, 32.6), 8, 14, shaded(pale, 0.15)).flat();
    d.ellipse(in(17.5, 34.4), 9, 8, ink).flat();
    d.line = ink;
    d.part();
    // The string comes before the tag, which covers its end: 71.8 is a little inside the tag's
    // edge at 72.2.
    d.line_to(in(19.6, 79), in(18, 71.8), 1.6, cream).flat();
    d.part();
    const Shape& tag =
        d.polygon(in({{15, 66.6}, {16, 65.6}, {20, 65.6}, {20.6, 66.6}, {20.6, 72.2}, {15, 72.2}}), cream, 3)
            .depth(5);
    d.circle(in(17.8, 66.4), 3, ink).detail().on(tag);
    paint_text(d, "NAME:", in(15.4, 67.4), 17, ink);
    paint_text(d, "LATE", in(15.4, 69.6), 22, brick);
}

// One climbs out of a bag, from tooth to tooth. The last piece of it has but one large tooth, and ends
// earlier.
void zip(Drawing& d, const Moment& m) {
    // Each side takes 192 units, and the climb runs between left and right. A width of 192 or less
    // would break the test for the far side below, which takes an x above 0 for the right one.
    const double left = 192, right = m.width - 192, end = m.frame ? m.height - 32 : m.height;
    const Color bag = shaded(cloth_color, 0.33);
    d.outline = 0;
    for (const double x : {0.0, right}) {
        const bool far = x > 0;
        // A strip 96 wide next to the gap; the outer 96 on either side stay empty. Here cloth is a
        // shape and hides the painter of that name.
        const Shape& cloth = d.box(far ? x : x + 96, -9, far ? x + 96 : x + 192, end, bag).detail();
        for (double y = 0; y < end; y += 24)
            d.line_to({x + (far ? 56 : 136), y + 4}, {x + (far ? 56 : 136), y + 14}, 2.5, tin)
                .detail()
                .on(cloth);
        // Small teeth along the inner edges, 32 wide and one every 32, each 17 high.
        for (double y = 8; y < end; y += 32)
            d.box(far ? x : x + 160, y, far ? x + 32 : x + 192, y + 17, tin, 5).detail().on(cloth);
    }
    d.outline = 4;
    // Counts on a frame of 0 or 1, which gives two large teeth or one. The left one, at 320, is
    // the one that stays.
    for (int side = 0; side < 2 - m.frame; ++side) {
        // Both teeth are 186 long, with 126 of it in the gap and 60 on the cloth: on the left from
        // 132 to 318.
        const double y = side ? 704 : 320, x = side ? right - 126 : left - 60;
        d.part();
        d.box(x, y + 2, x + 186, y + 62, tin, 12).depth(12);
        d.circle({side ? x + 30 : x + 156, y + 34}, 11, shaded(tin, 0.5)).detail();
        // Mould just where the tooth is free of the cloth, along its upper edge.
        grow_mould(d, {{side ? x + 8 : left + 2, y + 4}, {side ? right - 2 : x + 178, y + 4}});
    }
}

void zip_slider(Drawing& d, const Moment& m) {
    const double middle = m.width / 2, swings = 8 * m.wave();
    d.outline = 4;
    d.part();
    // The pull: its upper end at 150 stays put and its lower end swings. The hole, most of the way
    // down, takes 0.9 of the swing to keep its place in it. The slider's body reaches down to 190
    // and comes later, to hide where the pull starts.
    d.polygon(
         {{middle - 34, 150}, {middle + 34, 150}, {middle + 44 + swings, 480}, {middle - 44 + swings, 480}},
         shaded(tin, 0.15), 24)
        .depth(10);
    d.circle({middle + swings * 0.9, 436}, 20, ink).detail();
    d.part();
    d.polygon({{12, 20}, {middle, 60}, {m.width - 12, 20}, {m.width - 40, 190}, {40, 190}}, tin, 18)
        .depth(16);
    d.box(middle - 18, 90, middle + 18, 176, shaded(tin, 0.4), 12).flat();
}

const Table<Motif> pictures{{"spr_scrapyardzip", zip},
                            {"spr_scrapyardzipslider", zip_slider},
                            {"spr_bodybag_cloth", cloth},
                            {"spr_bodybag_inside", inside}};

}  // namespace

}  // namespace art
