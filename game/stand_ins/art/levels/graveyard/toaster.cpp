/*
 * Paints a toaster, and separately its eyes, its cable, a butter knife and the cook behind it.
 * Toaster, cable, knife and cook share room coordinates, each through an InRoom of its own, and
 * the mould repeats the edges of the shapes it grows on. Painters work from back to front: the
 * slices come before the chrome that hides their lower ends, and the cook's coat before his arm,
 * skull and hat. The eyes are the one part that moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// Two slices at a time: one runs up its cable, and comes out of it crisp. The cook has been dead for a while,
// and sees to it that nobody gets cold.
namespace art {

namespace {

using half::InRoom;

constexpr Color chrome = rgb(150, 172, 176), crust = rgb(168, 104, 62);
constexpr Color crumb = rgb(240, 208, 148), burnt = rgb(92, 58, 52), cellar = rgb(58, 44, 58);

// Somebody's face has burnt itself in.
void slice(Drawing& d, InRoom in, double left, double top, double right, double bottom) {
    const double middle = (left + right) / 2, eyes = top + 1.9;
    d.part();
    const Shape& bread = in.box(d, left, top, right, bottom, crust, 12).depth(8);
    // The crumb goes 1 past the bottom, so no crust shows there, and is laid on the bread.
    in.box(d, left + 0.4, top + 0.4, right - 0.4, bottom + 1, crumb, 10).detail().on(bread);
    for (const double side : {-0.9, 0.9}) d.circle(in(middle + side, eyes), 9, burnt).detail();
    d.polygon(in({{middle, eyes + 0.6}, {middle + 0.35, eyes + 1.3}, {middle - 0.35, eyes + 1.3}}), burnt)
        .detail();
    for (const double x : {-1.0, -0.5, 0.0, 0.5, 1.0})
        d.line_to(in(middle + x, eyes + 1.7), in(middle + x, eyes + 2.3), 2.4, burnt).detail();
}

void itself(Drawing& d, const Moment&) {
    constexpr InRoom in{62, 17};
    d.outline = 5;
    // The first slice stands lower: its mouth is at 24.6, behind the chrome that begins at 24. The
    // second has its mouth at 19.9 + 1.7 = 21.6, and shows its whole face.
    slice(d, in, 74, 21, 80, 26);
    slice(d, in, 96, 18, 101, 26);
    d.part();
    // The dent from 90 to 97, down to 31, is the open slot. The dark box further down fills it
    // with the same four numbers.
    const Shape& body = d.polygon(in({{62, 54},
                                      {62, 25},
                                      {63, 24},
                                      {90, 24},
                                      {90, 31},
                                      {97, 31},
                                      {97, 24},
                                      {120, 24},
                                      {121, 25},
                                      {121, 54}}),
                                  chrome)
                            .depth(30);
    // The whole kitchen is in it, bent.
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({in(62, 34 + i * 2.2), in(80, 36.5 + i * 1.6), in(104, 36.5 + i * 1.6),
                        in(122, 34 + i * 2.2)}),
                 {9}, i % 2 ? shaded(chrome, 0.16) : lit(chrome, 0.35))
            .detail()
            .on(body);
    d.polygon(in({{66, 27}, {70, 27}, {66, 50}, {64, 50}}), lit(chrome, 0.55)).detail().on(body);
    // This is 1 wider than the body on either side and 1 deeper, so that it covers the bottom from
    // edge to edge.
    in.box(d, 61, 50, 122, 55, shaded(chrome, 0.45), 0).detail().on(body);
    in.box(d, 108, 50, 119, 54, cellar, 4).detail().on(body);  // crumbs, of all kinds
    in.box(d, 90, 24, 97, 31, cellar, 0).detail();
    // The glowing wires keep between 90.2 and 96.8, within the walls of the slot.
    for (const double y : {25.6, 27.2, 28.8})
        d.stroke(curve({in(90.2, y), in(92, y + 0.6), in(94, y - 0.2), in(96.8, y + 0.4)}), {4}, orange)
            .detail();
    d.part();  // the mouth is for crumbs
    const Shape& mouth = d.polygon(in({{78, 42}, {106, 42}, {102, 47}, {82, 47}}), ink, 14).flat();
    // Nine teeth, 2.4 wide and 3.1 apart, fill the mouth from 78.6 to 105.8. They begin 1 above
    // its edge and are laid on it, as if they came out of the lip.
    for (int i = 0; i < 9; ++i)
        in.box(d, 78.6 + i * 3.1, 41, 81 + i * 3.1, 43.4, cream, 5).detail().on(mouth);
    d.part();
    for (const double x : {111.0, 116.0}) {
        d.circle(in(x, 38), 24, ink).flat();
        d.line_to(in(x, 38), in(x + 0.6, 36.9), 4, cream).detail();
    }
    // The two dials are just 5 apart, so one name goes below and the other above.
    paint_text(d, "ASHES", in(108.4, 41), 22, ink);
    paint_text(d, "DUST", in(114.4, 33.6), 22, ink);
    d.part();
    // The top edge is done in pieces. The last one starts at 101 and not at the slot's edge at 97,
    // because the second slice stands there with mould of its own.
    grow_mould(d, in({{62, 25}, {63, 24}, {90, 24}}));
    grow_mould(d, in({{74, 21}, {80, 21}}));
    grow_mould(d, in({{96, 18}, {101, 18}}));
    grow_mould(d, in({{101, 24}, {120, 24}, {121, 25}}));
}

// It looks along after its toast.
void eyes(Drawing& d, const Moment& m) {
    d.outline = 4;
    // Both eyes use the same offset, so they look the same way. For waves between -1 and 1 a pupil
    // ends at most about 28.4 from the middle of its eye, inside the white of 36.
    const Point look{12 * m.wave(), 4 * m.wave(2)};
    for (const double x : {40.0, 150.0}) {
        d.part();
        d.circle({x, 44}, 36, cream).depth(6);
        d.circle(Point{x, 46} + look, 15, ink).detail();
        d.circle(Point{x - 5, 41} + look, 5, cream).detail();
    }
}

void cable(Drawing& d, const Moment&) {
    constexpr InRoom in{29, 20};
    d.outline = 3;
    d.stroke(in({{31, 49.4}, {59, 21.4}}), {7, 7}, mix(ink, slate, 0.3)).flat();
    // The cable climbs at 45 degrees, so moving 2 right and 2 up puts the next stitch on it again.
    // Each one crosses it, from just above to just below.
    for (int i = 0; i < 14; ++i)
        d.line_to(in(31.6 + i * 2, 48.4 - i * 2), in(32.2 + i * 2, 48.6 - i * 2), 4, brick).detail();
    d.part();
    // The plug is a diamond around the lower end of the cable, and covers it.
    d.polygon(in({{29.4, 49.4}, {31, 47.8}, {32.6, 49.4}, {31, 51}}), mix(ink, slate, 0.3), 6).depth(4);
    d.line_to(in(30.2, 50.2), in(29.2, 51.2), 2.4, steel).flat();
    d.line_to(in(30.8, 50.8), in(29.8, 51.8), 2.4, steel).flat();
    d.part();
    grow_mould(d, in({{31, 49}, {59, 21}}));
}

void knife(Drawing& d, const Moment&) {
    constexpr InRoom in{104, 15};
    d.outline = 4;
    const Shape& board = in.box(d, 104, 16, 121.4, 18, crust, 3).depth(6);
    for (const double x : {107.0, 113.0, 118.0})
        d.line_to(in(x, 16.4), in(x + 3, 16.9), 1.4, shaded(crust, 0.4)).detail().on(board);
    d.part();
    // The upper edge of the blade runs from {121, 16} to {138, 33}, where y is x - 105.
    const Shape& blade =
        footing(d, in({{121, 16}, {138, 33}, {138.4, 35.4}, {135.6, 34}, {119.6, 18}}), ice, 4).depth(8);
    d.line_to(in(123, 19.6), in(135, 31.6), 2, lit(ice, 0.6)).detail().on(blade);
    // The pats have to keep to that edge: 127 goes with 22, 131.4 with 26.4 and 135 with 30. Their
    // long side has the same slope, so they lie flat on the steel.
    for (const Point pat : {Point{127, 22}, Point{131.4, 26.4}, Point{135, 30}}) {
        d.part();
        footing(d,
                in({{pat.x - 1.6, pat.y - 1.6},
                    {pat.x + 2, pat.y + 2},
                    {pat.x + 1.6, pat.y + 3},
                    {pat.x - 1.6, pat.y + 0.6}}),
                lemon, 5)
            .depth(4);
    }
    d.part();
    grow_mould(d, in({{104, 16}, {121, 16}, {138, 33}}));
}

// He has stood behind it ever since, and asks everybody the same.
void cook(Drawing& d, const Moment&) {
    constexpr InRoom in{110, 5};
    constexpr Color old_bone = rgb(178, 172, 158), linen = rgb(196, 194, 190), shade = rgb(112, 100, 108);
    d.outline = 4;
    // A softer line for the cook, who stands further back. It lasts until it is set to ink again
    // for his speech.
    d.line = mix(ink, shade, 0.4);
    d.polygon(in({{126, 54}, {127, 32}, {134, 28}, {150, 28}, {157, 32}, {159, 54}}), linen, 20).depth(26);
    d.line_to(in(142, 30), in(142, 53), 2, shade).detail();
    for (const double y : {34.0, 39.0, 44.0})
        for (const double x : {139.0, 145.0}) d.circle(in(x, y), 6, shade).flat();
    d.part();
    // The sleeve gets narrower towards the wrist at {118, 46}, and the three fingers start from
    // there.
    d.stroke(curve({in(129, 34), in(124, 42), in(118, 46)}), {34, 30, 22}, linen).depth(10);
    d.part();
    for (const double y : {44.6, 46.0, 47.4}) d.line_to(in(117.6, 46), in(113.6, y), 6, old_bone).flat();
    d.part();
    // Three neck bones fill the gap between the skull, which ends at 25, and the coat, which
    // begins at 28.
    for (int i = 0; i < 3; ++i) in.box(d, 139.6, 25 + i * 1.4, 144.4, 26.2 + i * 1.4, old_bone, 5).depth(3);
    d.part();
    d.blob(in({{133, 16},
               {134, 12},
               {142, 10},
               {150, 12},
               {151, 17},
               {148, 21.6},
               {146, 25},
               {138, 25},
               {136, 21.6}}),
           old_bone)
        .depth(16);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(in(142 + side * 3.6, 16.6), 32, 36, ink).flat();
        // The glow is shifted 1 to the left in both sockets, which makes him look that way.
        d.circle(in(142 + side * 3.6 - 1, 17), 8, mix(orange, shade, 0.2)).detail();
    }
    d.polygon(in({{142, 19}, {143, 20.8}, {141, 20.8}}), ink, 3).detail();
    // Seven strokes from 138.4 to 145.6 make a row of teeth.
    for (double x = 138.4; x < 146.6; x += 1.2) d.line_to(in(x, 22.4), in(x, 24), 2, ink).detail();
    d.part();
    d.blob(in({{133.6, 12.4},
               {130, 8},
               {133, 5.9},
               {138, 6.2},
               {142, 5.9},
               {147, 6},
               {152, 6},
               {154, 9},
               {150.4, 12.4}}),
           linen)
        .depth(14);
    // The band comes after the hat and the skull, and hides the seam between them at 12.4.
    in.box(d, 133.6, 11, 150.4, 13.6, linen, 4).depth(6);
    d.part();
    // Back to ink, so that the bubble and its words don't get the cook's faded line.
    d.line = ink;
    paint_speech(d, "WELL DONE!", in(113, 6.4), 34, in(134, 19));
}

const Table<Motif> pictures{{"spr_toaster_itself", itself},
                            {"spr_toaster_eyes", eyes},
                            {"spr_toaster_cable", cable},
                            {"spr_toaster_knife", knife},
                            {"spr_toaster_cook", cook}};

}  // namespace

}  // namespace art
