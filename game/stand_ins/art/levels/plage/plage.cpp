// A cove with a stranded galleon, and who lives in both

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Bleached by sun and salt, so that whoever runs past is brighter.
constexpr Color salt = mix(cream, ice, 0.35), sand = mix(honey, salt, 0.5), wood = mix(cocoa, salt, 0.25),
                bone = mix(cream, sand, 0.25), cloth = mix(cream, tan, 0.12), plastic = mix(sky, sea, 0.35),
                hide = mix(slate, sea, 0.4), gum = mix(rose, brick, 0.25);

// The middle point lies 0.6 of size below the two ends, since y grows downwards here, so the mouth
// spans twice the size. At size 9, as on a crab, it is 18 wide with its middle 5.4 lower.
void smile(Drawing& d, Point at, double size, Color color = ink) {
    d.stroke(curve({{at.x - size, at.y}, {at.x, at.y + size * 0.6}, {at.x + size, at.y}}),
             {size / 7, size / 6, size / 7}, color)
        .detail();
}

// Hangs like the smile but flatter, 0.45 of size instead of 0.6, so that a lid is not taken for a
// mouth. The caller gives the middle of the lid's upper ends.
void shut_eye(Drawing& d, Point at, double size) {
    d.stroke(curve({{at.x - size, at.y}, {at.x, at.y + size * 0.45}, {at.x + size, at.y}}),
             {size / 8, size / 6, size / 8}, ink)
        .detail();
}

// Somebody's breath, for who sleeps: bubbles that rise
void snore(Drawing& d, const Moment& m, Point from) {
    // The bubbles are a third of a beat apart, so one is always on its way. At beat 0.5 their ages
    // are 0.5, 0.83 and 0.17.
    for (int k = 0; k < 3; ++k) {
        // Age runs from 0 up to 1 and starts over. By then the bubble is 34 higher and has grown
        // from 2 to 7, and its see_through value has come down from 0.8 to 0, so the jump back to
        // the start is not noticed.
        const double age = std::fmod(m.beat + k / 3.0, 1);
        d.circle({from.x + 10 * std::sin(age * 6), from.y - age * 34}, 2 + age * 5, salt)
            .detail()
            .see_through(0.8 * (1 - age));
    }
}

// The beach

// Seen from inside, since one falls into it
void bucket(Drawing& d, const Moment& m) {
    // The upper 120 belong to the handle alone; the bucket's inside begins at the rim and takes
    // whatever height is left. The handle's ends go 8 below the rim and are covered by the wall,
    // which comes after it.
    const double rim = 120, w = m.width, h = m.height;
    d.outline = d.inner_outline = 1.4;
    d.stroke(curve({{14, rim + 8}, {w * 0.2, 30}, {w / 2, 8}, {w * 0.8, 30}, {w - 14, rim + 8}}, 9), {6},
             salt)
        .depth(3);  // the handle
    d.part();
    d.polygon({{2, rim}, {w - 2, rim}, {w - 2, h}, {2, h}}, mix(plastic, salt, 0.5), 2)
        .fade(mix(plastic, salt, 0.2));
    d.box(2, rim, w - 2, rim + 9, mix(plastic, salt, 0.3)).detail();
    for (int k = 0; k < 7; ++k) {
        // The stars stand in the middles of seven equal columns, with the odd ones 34 lower so
        // that they don't form a row.
        const Point at{w * (k + 0.5) / 7, rim + 62 + (k % 2) * 34};
        std::vector<Point> star;
        // Ten corners, 36 degrees apart, lie by turns 25 and 11 from the centre, which gives five
        // points. The k * 20 turns each star a little further than the one before.
        for (int i = 0; i < 10; ++i) star.push_back(at + towards(180 + i * 36 + k * 20) * (i % 2 ? 11 : 25));
        // The remainder is 0 for k = 0, 3 and 6, so these three are rose and the other four lemon.
        d.polygon(star, mix(k % 3 ? lemon : rose, salt, 0.35), 4).detail();
    }
}

void bucket_wall(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.box(1, 1, m.width - 1, m.height, plastic, 3).depth(7);
    d.box(0, 0, m.width, 22, lit(plastic, 0.35), 5).flat();
}

void flag(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.line_to({5, 6}, {5, m.height}, 2.5, cloth);
    d.part();
    std::vector<Point> edge{{7, 8}};
    // The upper edge is walked away from the pole and the lower one back to it, so that the points
    // form one ring. Both use the same phase for the same i, so the two edges rise and fall
    // together and the cloth keeps its width: 13 at i = 1, 4 at i = 4.
    for (int i = 1; i <= 6; ++i) edge.push_back({7 + i * 8.0, 14 + i * 1.5 + 3 * m.wave(1, -i * 0.15)});
    for (int i = 6; i >= 1; --i) edge.push_back({7 + i * 8.0, 30 - i * 1.5 + 3 * m.wave(1, -i * 0.15)});
    edge.push_back({7, 36});
    d.polygon(edge, rose, 1).depth(3);
}

// A toy's spade, as tall as a house here
void spade(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.6;
    d.line_to({x, 40}, {x, m.height * 0.6}, 9, lemon).depth(4);
    d.part();
    // The first corner is repeated at the end to close the triangle of the grip; a stroke would
    // otherwise stay open.
    d.stroke({{x - 30, 14}, {x + 30, 14}, {x, 48}, {x - 30, 14}}, {7}, lemon).depth(3);
    d.part();
    // The blade goes on for 12 below the picture's height, which takes most of the lower rounded
    // corners out of it: the spade looks stuck in the ground.
    d.box(x - 44, m.height * 0.58, x + 44, m.height + 12, orange, 16).depth(9);
    d.box(x - 26, m.height * 0.68, x + 26, m.height * 0.74, lit(orange, 0.3), 4).detail();
}

// A hall in the castle: what is lit by its windows is sand, too.
void hall(Drawing& d, const Moment& m) {
    const Color wall = mix(tan, salt, 0.38);
    d.outline = d.inner_outline = 0;
    d.box(0, 0, m.width, m.height, wall).fade(shaded(wall, 0.12));
    // Of 24 possible bricks, those whose scatter value is under 0.4 are shown. The choice depends
    // on the brick's number and not on the moment. Odd rows are shifted by 32, half a brick's
    // step: row 1, k 0 goes from 36 to 86 across and from 36 to 58 down.
    for (int row = 0; row < 6; ++row)
        for (int k = 0; k < 4; ++k)
            if (scatter(row * 4 + k, 5) < 0.4)
                d.box(k * 64 + (row % 2) * 32 + 4, row * 32 + 4, k * 64 + (row % 2) * 32 + 54, row * 32 + 26,
                      shaded(wall, 0.07), 5);
    const double x = m.width / 2;
    // The darker shape is the window's frame. The sky is laid over it about 7 further in, so
    // whoever moves one has to move the other.
    d.polygon({{x - 26, 132}, {x - 26, 66}, {x, 38}, {x + 26, 66}, {x + 26, 132}}, shaded(wall, 0.25), 9);
    d.polygon({{x - 19, 126}, {x - 19, 69}, {x, 48}, {x + 19, 69}, {x + 19, 126}}, mix(sky, salt, 0.55), 7);
    for (const double side : {0.0, m.width}) {  // pillars dripped of wet sand
        // Nine ellipses, 22 apart and 28 high, overlap by 6 and leave no gaps. They are centred on
        // the picture's edges, so half of each is outside. Both sides use the same scatter values,
        // so where two halls stand side by side the halves meet as one pillar.
        for (int k = 0; k < 9; ++k)
            d.ellipse({side, m.height - 8 - k * 22.0}, 20 - k * 0.8 + 3 * scatter(k, 2), 14,
                      shaded(wall, 0.14 + 0.04 * (k % 2)));
    }
}

// The point is the middle of the shell, and all lengths are multiplied by size, outlines excepted,
// so the same crab serves for a king at 1 and for a passer-by at 0.34. Snap moves nothing but the
// claws: at 1 their joint is 30 above the middle, at -1 it is 18.
void crab(Drawing& d, Point at, double size, Color shell, double snap) {
    for (const double side : {-1.0, 1.0}) {
        // Legs and arms start from the middle of the shell and come before it, so the shell hides
        // where they meet. Side mirrors the x values alone.
        for (int leg = 0; leg < 3; ++leg)
            d.stroke({at, at + Point{side * (26 + leg * 7) * size, (4 + leg * 4) * size},
                      at + Point{side * (30 + leg * 6) * size, (18 + leg * 2) * size}},
                     {3 * size}, shell);
        const Point claw = at + Point{side * 40 * size, (-24 - 6 * snap) * size};
        d.stroke({at, at + Point{side * 34 * size, -4 * size}, claw}, {5 * size, 4 * size, 5 * size}, shell);
        d.part();
        d.ellipse(claw + Point{0, -8 * size}, 11 * size, 14 * size, shell, side * 20).depth(3);
        // A dark line from the middle of the claw to beyond its tip splits it into two pincers.
        d.line_to(claw + Point{0, -10 * size}, claw + Point{side * 3 * size, -24 * size}, 2.5 * size, ink)
            .detail();
    }
    d.part();
    d.ellipse(at, 30 * size, 20 * size, shell).depth(5);
    for (const double side : {-1.0, 1.0}) {
        // The stalks come after the shell and stand on its upper edge. The eyes on them reach up
        // to 38.5 times the size above the middle, which matters to whoever puts something on the
        // crab's head.
        d.line_to(at + Point{side * 9 * size, -14 * size}, at + Point{side * 10 * size, -28 * size},
                  2.5 * size, shell);
        d.circle(at + Point{side * 10 * size, -32 * size}, 6.5 * size, cream).flat();
        // The pupil is moved outwards by side, so the two eyes look away from each other.
        d.circle(at + Point{side * 11 * size, -31 * size}, 2.8 * size, ink).detail();
    }
    smile(d, at + Point{0, 4 * size}, 9 * size);
}

// His Majesty receives between two tides.
void king(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    d.outline = 1.4;
    d.polygon(
         {{x - 62, floor}, {x - 50, 30}, {x - 30, 46}, {x, 10}, {x + 30, 46}, {x + 50, 30}, {x + 62, floor}},
         mix(sand, tan, 0.4), 8)
        .depth(8);
    // The seat comes after the back and covers its foot. Its upper edge at floor - 34 is where the
    // crab's hindmost legs end: 56 - 22 = 34.
    d.box(x - 66, floor - 34, x + 66, floor + 4, mix(sand, tan, 0.55), 6).depth(5);
    d.part();
    crab(d, {x, floor - 56}, 1, mix(orange, red, 0.45), m.wave());
    d.part();
    // The crown's lower edge is at floor - 96, just above the eyes, whose tops are at floor -
    // 94.5. These numbers aren't derived from the crab's, so if he is moved or resized, the crown
    // has to follow by hand. It keeps still while the claws move.
    d.polygon({{x - 17, floor - 96},
               {x - 20, floor - 116},
               {x - 9, floor - 106},
               {x, floor - 122},
               {x + 9, floor - 106},
               {x + 20, floor - 116},
               {x + 17, floor - 96}},
              lemon, 1)
        .depth(3);
}

// He said that he would just close his eyes for a moment.
void sunbather(Drawing& d, const Moment& m) {
    const double floor = m.height;
    d.outline = 1.4;
    d.line_to({168, 30}, {150, floor}, 3, cloth);
    d.part();
    // Six triangles share the tip at 168, 8. Their feet are 27 wide and follow one another from 88
    // to 250, so the cloth has no gaps, and the remainder by 2 gives the stripes.
    for (int k = 0; k < 6; ++k)
        d.polygon({{168, 8}, {88 + k * 27.0, 66}, {88 + (k + 1) * 27.0, 66}},
                  k % 2 ? cloth : mix(rose, salt, 0.2), 3)
            .flat();
    d.part();
    // The towel's upper edge is at floor - 12, and the bones are placed a little above it. They
    // are measured from the floor as well, so a thicker towel would need them to be raised.
    d.polygon({{6, floor}, {26, floor - 12}, {226, floor - 12}, {246, floor}}, mix(teal, salt, 0.35), 3)
        .flat();
    d.part();
    d.line_to({58, floor - 20}, {112, floor - 20}, 4, bone);
    for (int rib = 0; rib < 4; ++rib) d.ellipse({66 + rib * 11.0, floor - 22}, 3, 9, bone).flat();
    // This leg has its knee up, at floor - 38, while the next one lies nearly flat, which makes it
    // two legs instead of one thick one.
    d.stroke({{112, floor - 20}, {146, floor - 38}, {176, floor - 16}}, {4}, bone);
    d.stroke({{112, floor - 18}, {150, floor - 20}, {186, floor - 16}}, {4}, bone);
    d.part();
    d.circle({38, floor - 27}, 14, bone).depth(3);
    d.box(25, floor - 34, 50, floor - 25, ink, 4).flat();  // sunglasses
    d.part();
    // The glass stands on the ribs, between the third and the fourth, and so has to come after
    // them.
    d.polygon({{88, floor - 28}, {104, floor - 28}, {101, floor - 50}, {91, floor - 50}}, ice, 2).flat();
    d.line_to({97, floor - 50}, {104, floor - 62}, 1.4, rose).flat();
}

void parasol(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    d.line_to({x, 20}, {x + 6, m.height}, 3.5, cloth);
    d.part();
    for (int k = 0; k < 6; ++k) {
        // One strip's end is computed like the next one's beginning, so they meet exactly at
        // whatever width. At a width of 128, the first goes from 4 to 24 and the second from 24 to
        // 44.
        const double from = 4 + k * (m.width - 8) / 6, to = 4 + (k + 1) * (m.width - 8) / 6;
        d.polygon({{x, 6}, {from, 68}, {to, 68}}, k % 2 ? cloth : mix(orange, salt, 0.25), 4).flat();
    }
}

// Whoever has built the castle has brought lunch.
void cooler(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.8;
    // The body begins at 70 and the lid ends at 78. The overlap of 8 is covered by the lid, which
    // comes later, so that nothing shows through between them.
    d.box(1, 70, w - 1, h - 1, mix(teal, salt, 0.15), 5).depth(14);
    d.part();
    d.box(0, 2, w, 78, salt, 12).depth(8);
    d.part();
    d.box(w / 2 - 70, 28, w / 2 + 70, 54, mix(salt, slate, 0.35), 11).flat();  // to lift the lid by
    d.part();
    // Sticker and lettering are placed by fractions of width and height and move along with a
    // cooler of another size, while the lid and its grip have fixed heights.
    d.polygon({{w * 0.1, h * 0.42}, {w * 0.34, h * 0.36}, {w * 0.24, h * 0.78}}, lemon, 12)
        .depth(6);  // a sticker
    for (const Point slice : {Point{w * 0.19, h * 0.47}, Point{w * 0.26, h * 0.46}, Point{w * 0.23, h * 0.6}})
        d.circle(slice, 10, red).flat();
    d.part();
    // Two wavy lines, the second 0.14 of the height below the first, stand for writing that cannot
    // be read.
    for (int k = 0; k < 2; ++k)
        d.stroke(curve({{w * 0.5, h * (0.5 + k * 0.14)},
                        {w * 0.6, h * (0.46 + k * 0.14)},
                        {w * 0.7, h * (0.54 + k * 0.14)},
                        {w * 0.84, h * (0.49 + k * 0.14)}}),
                 {7}, salt)
            .flat();
}

// Pennants on the rope home: they all say the same.
void pennants(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    for (int k = 0; k < 8; ++k) {
        // Only the lower tip sways, since the upper corners hang on the rope. The phase grows by
        // 0.23 from one pennant to the next, so the wind seems to run along the rope.
        const double x = (k + 0.5) * m.width / 8, sway = 4 * m.wave(1, k * 0.23);
        constexpr Color colors[] = {rose, lemon, teal, cream, orange};
        d.part();
        // There are eight pennants and five colours, so the sixth begins again with rose.
        d.polygon({{x - 10, 2}, {x + 10, 2}, {x + sway, 32}}, mix(colors[k % 5], salt, 0.15), 1).flat();
    }
}

void battlement(Drawing& d, const Moment& m) {
    const Color wall = mix(tan, cocoa, 0.45);
    d.outline = 1.4;
    // Teeth of 22 with gaps of 10. Where the width is a multiple of 32, the row can be repeated:
    // at 64, the teeth are at 4 and 36, the last ends at 58, and the 6 left there and the 4 at the
    // beginning make another gap of 10.
    for (double x = 4; x < m.width - 10; x += 32) {
        d.part();
        d.box(x, 3, x + 22, m.height + 6, wall, 5).depth(4);
    }
}

void castle_window(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.2;
    // The frame has the same mixture of tan and cocoa as the battlement's wall, so the two belong
    // together; it is written out in both places, and a change in one needs the other.
    d.polygon({{5, h - 3}, {5, h * 0.4}, {w / 2, 4}, {w - 5, h * 0.4}, {w - 5, h - 3}}, mix(tan, cocoa, 0.45),
              7)
        .flat();
    d.polygon({{12, h - 9}, {12, h * 0.44}, {w / 2, 16}, {w - 12, h * 0.44}, {w - 12, h - 9}},
              mix(lemon, honey, 0.4), 5)
        .detail();
}

void shells(Drawing& d, const Moment& m) {
    const double floor = m.height;
    d.outline = 1.2;
    std::vector<Point> star;
    // A starfish made like those in the bucket, with ten corners by turns 16 and 7 from the
    // centre; the 186 tilts it slightly.
    for (int i = 0; i < 10; ++i)
        star.push_back(Point{20, floor - 12} + towards(186 + i * 36) * (i % 2 ? 7 : 16));
    d.polygon(star, mix(orange, salt, 0.3), 3).depth(2);
    d.part();
    d.polygon({{44, floor}, {38, floor - 14}, {54, floor - 24}, {70, floor - 14}, {64, floor}},
              mix(rose, salt, 0.45), 5)
        .depth(3);
    // The grooves spread like a fan: their lower ends are only half as far from 54 as their upper
    // ones. The one that ends at 47 starts from 50.5.
    for (const double x : {47.0, 54.0, 61.0})
        d.line_to({54 + (x - 54) * 0.5, floor - 3}, {x, floor - 18}, 1, shaded(rose, 0.1)).detail();
}

// The ship

// Her bow, with the figurehead, and the hole that a barrel has left
void bow(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    d.polygon({{w, 0}, {w, h}, {3, h}, {3, 0}}, wood, 6).depth(10);
    // The same outline once more, now as a detail. Its reference is kept so that the planks below
    // can be laid on the hull and keep to its shape.
    const Shape& hull = d.polygon({{w, 0}, {w, h}, {3, h}, {3, 0}}, wood, 6).detail();
    // The seams sag in the middle and come out 10 lower on the right than on the left, which makes
    // the flat side look rounded.
    for (double y = 30; y < h; y += 30)
        d.stroke(curve({{0, y - 10}, {w * 0.4, y + 6}, {w, y}}), {1.2}, shaded(wood, 0.3)).detail().on(hull);
    for (int k = 0; k < 3; ++k) {
        d.part();
        d.circle({w * 0.36 + k * 68, h * 0.16}, 17, honey).flat();
        d.circle({w * 0.36 + k * 68, h * 0.16}, 11, shaded(sea, 0.4)).flat();
    }
    // A dark opening of 42 and above it a lid of 16 that ends where the opening begins, so it
    // looks hinged and raised.
    for (const double x : {w * 0.44, w * 0.78}) {  // gun ports
        d.part();
        d.box(x - 24, h * 0.36, x + 24, h * 0.36 + 42, shaded(wood, 0.6), 2).flat();
        d.box(x - 28, h * 0.36 - 16, x + 28, h * 0.36, lit(wood, 0.2), 2).flat();
    }
}

// A barrel has gone through here.
void hole(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.outline = 1.6;
    d.box(0, 0, m.width, h, mix(wood, salt, 0.15), 0).flat().bare();
    for (double y = 20; y < h; y += 20) d.line_to({0, y}, {m.width, y}, 0.9, shaded(wood, 0.12)).detail();
    d.part();
    d.blob(
         {{x - 38, 12}, {x + 38, 12}, {x + 56, h * 0.5}, {x + 38, h - 6}, {x - 38, h - 6}, {x - 56, h * 0.5}},
         mix(ice, sky, 0.3))
        .flat();
    // Four short spikes in the very colour of the opening, at the height of the barrel's hoops:
    // they belong to the hole, which thereby gets the outline of the barrel. If one colour is
    // changed, the other must be too.
    for (const double hoop : {0.3, 0.72})
        for (const double side : {-1.0, 1.0})
            d.line_to({x + side * 50, h * hoop}, {x + side * 68, h * hoop + 4}, 3, mix(ice, sky, 0.3)).flat();
}

// Whoever made her had never seen a mermaid, but a pizza.
void figurehead(Drawing& d, const Moment& m) {
    const double w = m.width;
    d.outline = 1.8;
    // She grows out of the right side, where the ship is, and looks to the left: eye and mouth are
    // left of the middle of her face. Tail and body are one curved stroke that comes first, so
    // that head, hair and arm lie over it.
    d.stroke(curve({{w - 8, 150}, {w * 0.62, 168}, {w * 0.42, 120}, {w * 0.48, 76}}), {22, 26, 24, 18},
             mix(teal, salt, 0.2))
        .depth(8);
    for (int k = 0; k < 5; ++k)
        d.circle({w * 0.5 + k * 17.0, 130 + k * 7.0}, 6, mix(mint, teal, 0.4)).detail();
    d.part();
    d.circle({w * 0.46, 52}, 25, skin).depth(5);
    d.part();
    d.stroke(curve({{w * 0.4, 24}, {w * 0.62, 30}, {w * 0.72, 70}, {w * 0.68, 118}}), {13, 15, 13, 6}, honey)
        .depth(5);
    shut_eye(d, {w * 0.39, 50}, 6);
    d.circle({w * 0.34, 66}, 4, red).detail();
    d.part();
    // The hand at 0.22 of the width, 92 down, meets the edge of the slice between its corners at
    // 0.24 and 0.2. The slice comes later and so covers the fingertips.
    d.stroke({{w * 0.46, 94}, {w * 0.22, 92}}, {8, 6}, skin).depth(3);
    d.part();
    d.polygon({{4, 66}, {w * 0.24, 84}, {w * 0.2, 110}}, lemon, 3).depth(4);
    d.circle({w * 0.14, 86}, 5, red).flat();
}

// They have been rowing for two hundred years. Nobody has told them about the sand.
void rower(Drawing& d, const Moment& m) {
    const double lean = 14 * m.wave(), floor = m.height;
    d.outline = 1.4;
    d.box(10, floor - 30, 96, floor - 20, mix(wood, salt, 0.2), 2).flat();
    for (const double leg : {18.0, 86.0})
        d.line_to({leg, floor - 22}, {leg, floor}, 4, mix(wood, salt, 0.1)).flat();
    // The hips stay on the bench and the neck swings by lean. Arms, oar, skull and scarf are all
    // placed from the neck, so one number moves the whole rower.
    const Point hips{44, floor - 36}, neck = hips + Point{lean, -40};
    d.part();
    d.stroke({hips, {82, floor - 42}, {92, floor - 4}}, {4}, bone);
    d.line_to(hips, neck, 4, bone);
    for (int rib = 1; rib < 4; ++rib) d.ellipse(blend(hips, neck, 0.3 + rib * 0.17), 12, 4, bone).flat();
    d.part();
    // The hand moves 1.4 times as far as the neck, so the arm stretches and bends. With a lean of
    // 14, the neck is at 58 and the hand at 109.6; with -14, they are at 30 and 70.4.
    const Point hand = neck + Point{46 + lean * 0.4, 16};
    // The oar passes through the hand, with the blade's end lower, and is shifted without being
    // turned. It comes before the arm, so that the hand lies over it.
    d.line_to(hand - Point{44, 22}, hand + Point{62, 30}, 3.5, mix(wood, salt, 0.1));
    d.stroke({neck + Point{0, 6}, neck + Point{24, 26}, hand}, {3.5}, bone);
    d.part();
    d.circle(neck + Point{4, -15}, 14, bone).depth(3);
    d.ellipse(neck + Point{9, -17}, 3.5, 4.5, ink).detail();
    d.line_to(neck + Point{6, -6}, neck + Point{15, -7}, 1.4, ink).detail();
    d.part();
    d.polygon({neck + Point{-13, -18}, neck + Point{-4, -30}, neck + Point{14, -27}, neck + Point{18, -20}},
              mix(red, salt, 0.3), 5)
        .flat();
}

void hammock(Drawing& d, const Moment& m) {
    const double w = m.width, sway = 3 * m.wave();
    d.outline = 1.3;
    // The ropes run from the upper corners to points 34 from either side. They hang still, as do
    // the cloth's ends; only the sleeper and the middle of the cloth sway.
    for (const double end : {4.0, w - 4})
        d.line_to({end, 0}, {end < w / 2 ? 34 : w - 34, 44}, 1.6, cloth).flat();
    d.part();
    // The half height of the body changes between 11 and 17 for waves of -1 and 1. That is his
    // breathing, and the phase of 0.3 keeps it out of step with the swaying.
    d.ellipse({w / 2 + sway, 48}, 62, 14 + 3 * m.wave(1, 0.3), mix(teal, salt, 0.35))
        .flat();  // under the blanket
    d.circle({w / 2 - 58 + sway, 38}, 12, mix(skin, salt, 0.2)).depth(2);
    shut_eye(d, {w / 2 - 60 + sway, 38}, 5);
    d.part();
    // The cloth comes after the sleeper and covers his lower half, so he lies in it and not on it.
    d.blob({{30, 42}, {w / 2 + sway, 54}, {w - 30, 42}, {w - 70, 74}, {w / 2 + sway, 84}, {70, 74}}, cloth)
        .depth(5);
    // The bubbles begin at 24, just above the head, whose top is at 26, and share its sway.
    snore(d, m, {w / 2 - 58 + sway, 24});
}

void sail(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, full = 12 * m.wave();
    d.outline = 1.6;
    // The wind moves just two points, halfway down on either side, and both the same way, so the
    // sheet bulges while its corners stay tied. The lower edge goes up and down by fractions of
    // the width, which makes it ragged.
    const Shape& sheet = d.polygon({{6, 4},
                                    {w - 6, 4},
                                    {w - 16 + full, h * 0.5},
                                    {w - 4, h - 16},
                                    {w * 0.84, h - 2},
                                    {w * 0.76, h - 34},
                                    {w * 0.6, h - 4},
                                    {w * 0.5, h - 24},
                                    {w * 0.34, h - 2},
                                    {w * 0.24, h - 30},
                                    {w * 0.12, h - 6},
                                    {4, h - 18},
                                    {18 + full, h * 0.5}},
                                   mix(cloth, ice, 0.25), 6)
                             .flat();
    // The seams are fixed at the top and move by the whole of full at the bottom. They are laid on
    // the sheet, since beyond the ragged edge they would hang in the air.
    for (int k = 1; k < 5; ++k)
        d.line_to({w * k / 5, 0}, {w * k / 5 + full, h}, 1.2, shaded(cloth, 0.12)).detail().on(sheet);
    // A slice and two bones
    const Point at{w / 2 + full, h * 0.46};
    // The same bone twice, mirrored, so that they cross at 63 below the emblem's middle, under the
    // tip of the slice at 52. At either end, two circles 14 apart make the knob.
    for (const double side : {-1.0, 1.0}) {
        d.line_to(at + Point{-58 * side, 40}, at + Point{58 * side, 86}, 7, shaded(cloth, 0.3))
            .detail()
            .on(sheet);
        for (const double end : {-7.0, 7.0}) {
            d.circle(at + Point{-60 * side, 40 + end}, 9, shaded(cloth, 0.3)).detail().on(sheet);
            d.circle(at + Point{60 * side, 86 + end}, 9, shaded(cloth, 0.3)).detail().on(sheet);
        }
    }
    d.polygon({at + Point{-46, -44}, at + Point{46, -44}, at + Point{0, 52}}, shaded(cloth, 0.3), 10)
        .detail()
        .on(sheet);
    // The eyes have the colour of plain cloth, so they look like holes in the slice.
    for (const double eye : {-16.0, 16.0}) d.circle(at + Point{eye, -18}, 9, cloth).detail().on(sheet);
    d.box(w * 0.7, h * 0.66, w * 0.7 + 46, h * 0.66 + 40, mix(teal, cloth, 0.6), 3).flat();  // mended
}

void mast(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    // It goes on for 6 above and below the picture, so no end of it is outlined there and pieces
    // on top of each other look like one mast.
    d.box(x - 16, -6, x + 16, m.height + 6, mix(wood, salt, 0.25), 2).depth(8);
    for (double y = 50; y < m.height; y += 130) d.box(x - 20, y, x + 20, y + 12, cloth, 3).flat();
}

// It steers by itself. Not that it matters.
void wheel(Drawing& d, const Moment& m) {
    const Point hub{m.width / 2, 66};
    d.outline = 1.4;
    d.line_to({hub.x, 66}, {hub.x, m.height}, 9, wood).depth(4);
    d.part();
    // Eight spokes are 45 degrees apart and a beat turns them by 45, so after a whole beat the
    // wheel looks as it did at the beginning and can go on without a jump.
    for (int k = 0; k < 8; ++k)
        d.line_to(hub, hub + towards(k * 45 + m.beat * 45) * 60, 4, mix(wood, honey, 0.2));
    // The rim is made of 24 short lines, each of which starts where the one before ended. It isn't
    // turned with the spokes, since on a ring nobody would see it.
    for (int k = 0; k < 24; ++k)
        d.line_to(hub + towards(k * 15) * 42, hub + towards(k * 15 + 15) * 42, 6, mix(wood, honey, 0.2));
    d.part();
    d.circle(hub, 13, honey).depth(3);
}

void lamp(Drawing& d, const Moment& m) {
    const double x = m.width / 2, sway = 5 * m.wave();
    d.outline = 1.2;
    // The cord's end moves by 0.6 of the sway and the lamp by all of it: 3 and 5 at the most for a
    // wave of 1. The lamp covers where they meet.
    d.line_to({x, -4}, {x + sway * 0.6, 30}, 1.5, wood).flat();
    d.part();
    d.circle({x + sway, 50}, 26, lemon).detail().soft(10).see_through(0.45);
    d.box(x + sway - 12, 32, x + sway + 12, 66, mix(honey, salt, 0.1), 4).depth(3);
    // The flame turns from cream to lemon only at the very bottom of its wave, so it flickers
    // briefly and is bright for most of the time.
    d.box(x + sway - 7, 39, x + sway + 7, 59, m.wave(3) > -0.8 ? cream : lemon, 2).flat();
}

void coil(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    d.outline = 1.2;
    // From the floor upwards, each loop is 8 higher and slightly narrower, and the odd ones are 3
    // to the right, so the pile isn't too neat. The dark ellipse after them is the opening in the
    // middle, one above the top loop's centre.
    for (int k = 0; k < 4; ++k)
        d.ellipse({x + (k % 2) * 3, floor - 7 - k * 8.0}, 30 - k, 8, mix(tan, salt, 0.35)).depth(3);
    d.ellipse({x, floor - 32}, 16, 4, shaded(tan, 0.4)).flat();
}

void castle_far_away(Drawing& d, Point at, Color far) {
    // The list is taken by value and moved by the given point, so the shapes below can be written
    // as if the horizon were at 0. Their feet are 2 lower, so that no sky shows beneath them.
    const auto from = [&](std::vector<Point> points) {
        for (Point& each : points) each = each + at;
        return points;
    };
    d.polygon(from({{0, 2}, {28, -46}, {58, -46}, {58, -74}, {86, -74}, {86, -30}, {130, -30}, {158, 2}}),
              far, 2)
        .detail();
    // Wider at the top than at the foot and with a bow above it: the bucket, beside the castle.
    d.polygon(from({{180, -40}, {260, -40}, {250, 2}, {190, 2}}), far, 3).detail();
    d.stroke(curve(from({{184, -40}, {220, -66}, {256, -40}})), {2}, far).detail();
}

void galleon_far_away(Drawing& d, Point at, Color far) {
    // Here the drawing itself is moved and tilted instead of the points. The place has to be set
    // back at the end, or whatever the cove draws next would be moved and tilted with the ship. It
    // is set back to the default, so the caller must not rely on a place of its own.
    d.place = Placement().at(at).turned(-5);
    d.polygon({{-96, -30}, {-60, -24}, {60, -24}, {72, -48}, {100, -48}, {84, 8}, {-64, 8}}, far, 2).detail();
    for (const double mast : {-40.0, 6.0, 52.0}) {
        // The middle mast is the tallest: it ends at -120, and the two others, 46 to either side,
        // at -97.
        d.line_to({mast, -24}, {mast, -120 + std::abs(mast - 6) * 0.5}, 2.5, far).detail();
        for (const double yard : {-52.0, -86.0})
            d.polygon({{mast - 20, yard}, {mast + 20, yard}, {mast + 17, yard + 26}, {mast - 17, yard + 26}},
                      far, 3)
                .detail();
    }
    d.line_to({-92, -30}, {-132, -52}, 2.5, far).detail();
    d.place = {};
}

// What one sees from high above: all of the cove
void cove(Drawing& d, const Moment& m) {
    const bool dusk = m.says("dusk");
    // Sky, light, clouds, water, what is on the horizon and the glitter come in this order. The
    // sky goes 4 below the horizon and the water is laid over that, so no line stays open between
    // them.
    const double w = m.width, h = m.height, horizon = h * 0.66;
    const Color high = dusk ? rgb(108, 88, 160) : rgb(92, 190, 216),
                low = dusk ? rgb(236, 132, 112) : rgb(214, 244, 232),
                water = dusk ? rgb(126, 92, 136) : rgb(120, 200, 206),
                deep = dusk ? rgb(84, 74, 124) : rgb(74, 156, 180),
                cloud = dusk ? rgb(244, 182, 160) : rgb(236, 248, 236);
    d.outline = d.inner_outline = 0;
    d.box(0, 0, w, horizon + 4, high, 0).detail().fade(low);
    // At dusk the light is just 20 above the horizon with a radius of 82, so its lower part is
    // hidden by the water, which comes later: it sets. By day it is 190 above and entirely free.
    const Point light{w * 0.62, horizon - (dusk ? 20 : 190)};
    d.circle(light, 120, cloud).detail().see_through(0.25);
    d.circle(light, 82, lemon).detail().see_through(0.85);
    for (int k = 0; k < 11; ++k) {
        const Point at{w * (k + 0.5) / 11, h * (0.08 + 0.4 * scatter(k, 3))};
        const double size = 26 + 22 * scatter(k, 4);
        for (const double aside : {-w, 0.0, w})  // what leaves at one end comes in at the other: it's tiled
            for (const double part : {-1.5, -0.5, 0.6, 1.6})
                d.ellipse(at + Point{aside + part * size, 0}, size, size * 0.4, cloud).detail();
    }
    // This has to come after the light and the clouds, and before the silhouettes, which stand on
    // its edge.
    d.box(0, horizon, w, h, water, 0).detail().fade(deep);
    const Color far = mix(water, deep, 0.6);
    // Ship or castle is asked apart from dusk, so all four combinations are possible. Both get a
    // colour between the two of the water, so they look far away at either time of day.
    m.says("ship") ? galleon_far_away(d, {w * 0.2, horizon}, far)
                   : castle_far_away(d, {w * 0.1, horizon}, far);
    // Somebody waves.
    d.blob({{w * 0.84, horizon + 3},
            {w * 0.848, horizon - 34},
            {w * 0.815, horizon - 60},
            {w * 0.85, horizon - 52},
            {w * 0.885, horizon - 60},
            {w * 0.852, horizon - 34},
            {w * 0.86, horizon + 3}},
           far)
        .detail();
    // One number decides how far down a glint is and how long and thick it is: near the horizon 16
    // long and 1 thick, at the bottom up to 76 and 2.6. That makes the water seem to come closer.
    for (int k = 0; k < 46; ++k) {
        const double down = scatter(k, 5), x = w * scatter(k, 6), long_as = 16 + 60 * down;
        d.line_to({x, horizon + 8 + (h - horizon) * down}, {x + long_as, horizon + 8 + (h - horizon) * down},
                  1 + 1.6 * down, low)
            .detail()
            .see_through(0.5);
    }
}

// The whales

void rib(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.8;
    d.polygon({{w * 0.16, -10},
               {w * 0.86, -10},
               {w - 2, h * 0.3},
               {w - 4, h * 0.7},
               {w * 0.76, h - 2},
               {w * 0.3, h - 2},
               {2, h * 0.66},
               {6, h * 0.3}},
              bone, 22)
        .depth(9);
    for (int k = 0; k < 6; ++k) {  // weathered
        // The cracks are 0.15 of the height apart and 0.06 long, so they never run into each
        // other.
        const Point at{w * (0.3 + 0.35 * scatter(k, 1)), h * (0.08 + 0.15 * k)};
        d.line_to(at, at + Point{4 * scatter(k, 2), h * 0.06}, 2, shaded(bone, 0.14)).detail();
    }
}

// Somebody flies against it now and then.
void sun(Drawing& d, const Moment& m) {
    const Point at{m.width / 2, m.height / 2};
    d.outline = 1.6;
    // Twelve rays are 30 degrees apart and a beat turns them by 30, so it repeats without a jump,
    // like the wheel. Their feet are 78 from the centre, just outside the disc of 76.
    for (int k = 0; k < 12; ++k)
        d.polygon({at + towards(k * 30 - 9 + m.beat * 30) * 78, at + towards(k * 30 + 9 + m.beat * 30) * 78,
                   at + towards(k * 30 + m.beat * 30) * 112},
                  honey, 3)
            .flat();
    d.part();
    d.circle(at, 76, lemon).depth(9);
    d.part();
    // The glasses leave 6 free between them, from -3 to 3, and the line after them bridges this
    // from -6 to 6.
    for (const double eye : {-26.0, 26.0})
        d.box(at.x + eye - 23, at.y - 22, at.x + eye + 23, at.y + 8, ink, 9).flat();
    d.line_to(at + Point{-6, -14}, at + Point{6, -14}, 3, ink).flat();
    smile(d, at + Point{0, 26}, 24);
    d.part();
    d.line_to(at + Point{-16, 60}, at + Point{16, 48}, 7, skin).flat();  // a plaster, from below
    d.line_to(at + Point{-8, 46}, at + Point{8, 62}, 7, skin).flat();
}

void palm(Drawing& d, Point foot, double height, double sway) {
    // Foot and middle of the trunk don't depend on sway, only the top does, so the palm bends and
    // isn't tilted. Leaves and nuts hang on the top and go with it.
    const Point top = foot + Point{16 + sway, -height};
    d.part();
    d.stroke(curve({foot, foot + Point{-2, -height * 0.5}, top}), {8, 6, 5}, mix(cocoa, tan, 0.5)).depth(3);
    d.part();
    for (const double angle : {70.0, 105.0, 140.0, 215.0, 250.0, 285.0}) {
        const Point out = towards(angle) * 52;
        // A leaf's middle is raised by 12 and its end lowered by 12, so that it bows under its own
        // weight.
        d.stroke(curve({top, top + out * 0.6 + Point{0, -12}, top + out + Point{0, 12}}), {4, 7, 2},
                 mix(leaf, teal, 0.2))
            .depth(2);
    }
    for (const double nut : {-7.0, 7.0}) d.circle(top + Point{nut, 7}, 6, cocoa).flat();
}

// An island like any other. It breathes.
void island(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, breath = 3 * m.wave();
    const bool awake = m.says("awake");
    const Color skin_of_it = mix(hide, salt, 0.18);
    d.outline = 1.8;
    const double back = h - 88;
    // The palm comes before the back, which hides its foot. That is 6 below the resting back, and
    // breathing out lowers the back by 3 at most for a wave of -1, so the foot stays covered.
    palm(d, {w * 0.72, back + 6}, 120, 5 * m.wave());
    d.part();
    d.blob({{2, h + 4},
            {w * 0.12, h - 44},
            {w * 0.24, back - breath},
            {w * 0.5, back - breath},
            {w * 0.76, back - breath},
            {w * 0.88, h - 44},
            {w - 2, h + 4}},
           skin_of_it)
        .depth(10);
    for (int k = 0; k < 9; ++k)
        d.ellipse({w * (0.3 + 0.06 * k), back + 20 + 40 * scatter(k)}, 9, 4, lit(skin_of_it, 0.2)).detail();
    const Point eye{w * 0.2, h - 40};
    // Awake, it has an open eye and a brow; otherwise a single closed lid. The eye is in the same
    // place either way, and the breathing goes on in both.
    if (awake) {
        d.part();
        d.circle(eye, 19, cream).flat();
        d.circle(eye + Point{7, -4}, 9, ink).detail();
        d.line_to(eye + Point{-20, -24}, eye + Point{16, -19}, 4, shaded(skin_of_it, 0.4)).flat();
    } else {
        shut_eye(d, eye, 18);
    }
}

// It has a cold.
void spout(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.outline = 1.2;
    d.stroke(curve({{x - 8, h},
                    {x - 10, h * 0.5},
                    {x - 22, h * 0.2},
                    {x - 54, h * 0.16 + 6 * m.wave()},
                    {x - 62, h * 0.34}}),
             {13, 12, 13, 10, 5}, mix(ice, sky, 0.3))
        .flat();
    // The other half is mirrored, but its wave is subtracted instead of added, so that one side
    // rises while the other sinks.
    d.stroke(curve({{x + 8, h},
                    {x + 10, h * 0.5},
                    {x + 22, h * 0.2},
                    {x + 54, h * 0.16 - 6 * m.wave()},
                    {x + 62, h * 0.34}}),
             {13, 12, 13, 10, 5}, mix(ice, sky, 0.3))
        .flat();
    for (int k = 0; k < 9; ++k) {
        // The drops are a ninth of a beat apart and go to the left and right by turns.
        const double age = std::fmod(m.beat + k / 9.0, 1), side = k % 2 ? 1 : -1;
        // Sideways a drop moves evenly, and its height is a parabola: it begins at 0.344 of the
        // height, is highest at age 0.4 with 0.2, and falls to 0.524 at age 1.
        d.circle({x + side * age * 66, h * (0.2 + 0.9 * (age - 0.4) * (age - 0.4))}, 4.5, salt).flat();
    }
}

// The pillar holds his jaws apart. He has got used to it.
void whale(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, throat = h * 0.5, mouth = throat + 80;  // the way in
    d.outline = 2.4;
    // The dark inside of the mouth comes first and goes 10 beyond the opening above and below.
    // Head and jaw are laid over these edges, at throat - 3 and mouth + 2, and so leave the way in
    // between them.
    d.box(w * 0.1, throat - 10, w + 20, mouth + 10, shaded(gum, 0.35), 4).detail();
    d.blob({{w + 20, -20},
            {w * 0.5, h * 0.03},
            {w * 0.17, h * 0.16},
            {w * 0.03, h * 0.36},
            {w * 0.02, throat - 6},
            {w * 0.2, throat - 3},
            {w * 0.5, throat - 3},
            {w * 0.8, throat - 3},
            {w + 40, throat - 3}},
           hide)
        .depth(16);
    d.part();
    // The jaw's upper edge is kept level by several points of the same height, since a blob would
    // round off the corners between fewer. The head's lower edge is done likewise.
    const Shape& jaw = d.blob({{w + 40, mouth + 2},
                               {w * 0.8, mouth + 2},
                               {w * 0.5, mouth + 2},
                               {w * 0.2, mouth + 2},
                               {w * 0.05, mouth + 4},
                               {w * 0.02, h * 0.7},
                               {w * 0.12, h * 0.8},
                               {w * 0.4, h * 0.95},
                               {w + 20, h + 20}},
                              mix(hide, salt, 0.35))
                           .depth(12);
    // The folds of the throat spread apart towards the right, from 0.045 to 0.05 of the height,
    // and are laid on the jaw so that they end with it.
    for (int k = 0; k < 7; ++k)
        d.stroke(curve({{w * 0.08 + k * 9, h * (0.68 + k * 0.04)},
                        {w * 0.4, h * (0.7 + k * 0.045)},
                        {w, h * (0.7 + k * 0.05)}}),
                 {1.8}, shaded(hide, 0.1))
            .detail()
            .on(jaw);
    d.part();
    // The upper teeth reach down to throat + 8 and the lower ones up to mouth - 3, so 69 of the 80
    // stay free between their tips. The lower ones are 4 further to the right.
    for (int k = 0; k < 12; ++k) {  // his gums, and what grows in them
        const double x = w * (0.05 + k * 0.08);
        d.polygon({{x, throat - 7}, {x + 17, throat - 7}, {x + 8, throat + 8}}, cream, 2).flat();
        d.polygon({{x + 4, mouth + 7}, {x + 20, mouth + 7}, {x + 12, mouth - 3}}, cream, 2).flat();
    }
    // An eye as large as a door
    const Point eye{w * 0.3, h * 0.33};
    d.part();
    d.circle(eye, 34, cream).depth(5);
    // Iris, pupil and gleam are moved by the same wave. If one of them had its own, the eye would
    // come apart while looking around.
    d.circle(eye + Point{-13 + 5 * m.wave(), 7}, 16, shaded(sea, 0.3)).flat();
    d.circle(eye + Point{-13 + 5 * m.wave(), 7}, 8, ink).detail();
    d.circle(eye + Point{-19 + 5 * m.wave(), 1}, 4, cream).detail();
    d.part();
    d.stroke(curve({eye + Point{-40, -18}, eye + Point{-4, -38}, eye + Point{38, -26}}), {7, 10, 6},
             shaded(hide, 0.2))
        .flat();
    for (int k = 0; k < 8; ++k)  // barnacles
        d.circle({w * (0.42 + 0.5 * scatter(k, 3)), h * (0.08 + 0.3 * scatter(k, 4))}, 5 + 5 * scatter(k, 5),
                 lit(hide, 0.4))
            .flat();
}

// Each one along the way shows it with a larger mouth.
void warning(Drawing& d, const Moment& m) {
    // The frame is what tells the signs apart: the mouth opens by 8 to either side at frame 0, 21
    // at frame 1 and 34 at frame 2.
    const double x = m.width / 2, floor = m.height, wide = 8 + m.frame * 13;
    d.outline = 1.6;
    d.line_to({x, 90}, {x, floor}, 5, wood).depth(3);
    d.part();
    d.polygon({{x, 13}, {x + 66, 120}, {x - 66, 120}}, red, 10).depth(4);
    const Shape& board = d.polygon({{x, 24}, {x + 50, 111}, {x - 50, 111}}, cream, 7).flat();
    d.polygon({{x + 24, 82}, {x + 34, 62}, {x + 38, 84}, {x + 50, 78}, {x + 30, 98}}, shaded(sea, 0.3), 2)
        .detail()
        .on(board);
    d.ellipse({x, 90}, 31, 18, shaded(sea, 0.3)).detail().on(board);
    // The mouth is a wedge in the board's own colour, laid over the fish, so it looks cut out. It
    // must come after the body and before the small red stroke inside it.
    d.polygon({{x + 4, 92}, {x - 48, 92 - wide}, {x - 48, 92 + wide}}, cream, 0).detail().on(board);
    d.circle({x + 6, 80}, 3, cream).detail();
    d.stroke({{x - 30, 92}, {x - 24, 92}}, {3}, red).detail();  // you
}

void tooth(Drawing& d, const Moment& m) {
    const double w = m.width;
    d.outline = 1.6;
    // The root goes 8 below the picture, so that the tooth has no visible lower edge and seems to
    // grow from what it stands on.
    d.blob(
         {{2, m.height + 8}, {3, m.height * 0.4}, {w / 2, 2}, {w - 3, m.height * 0.4}, {w - 2, m.height + 8}},
         cream)
        .depth(5);
}

// Things that people miss
void lost(Drawing& d, const Moment& m) {
    const double floor = m.height;
    d.outline = 1.3;
    d.stroke({{26, floor - 62}, {26, floor - 14}, {56, floor - 8}}, {11, 11, 8}, mix(cocoa, teal, 0.35))
        .depth(4);  // a boot
    d.part();
    // The stick comes before the cloth, which covers its upper part.
    d.line_to({92, floor - 92}, {84, floor - 4}, 2.5, steel);
    d.blob({{70, floor - 66}, {92, floor - 96}, {112, floor - 62}, {92, floor - 68}}, mix(grape, rose, 0.4))
        .depth(4);  // an umbrella
    d.part();
    d.box(100, floor - 38, 152, floor, mix(honey, cocoa, 0.4), 6).depth(5);  // luggage
    d.stroke(curve({{116, floor - 38}, {126, floor - 48}, {136, floor - 38}}), {2.5}, cocoa);
    d.circle({114, floor - 20}, 7, red).flat();
}

// The cave

void rock(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Color stone = mix(slate, teal, 0.3);
    d.outline = 1.6;
    d.polygon({{1, h + 6}, {4, h * 0.34}, {w * 0.34, 2}, {w * 0.72, 4}, {w - 3, h * 0.4}, {w - 1, h + 6}},
              stone, 9)
        .depth(7);
    d.ellipse({w * 0.4, h * 0.26}, 11, 4, lit(stone, 0.3)).detail();
    d.part();
    // At 0.34 of its size, the crab is about 30 wide from claw to claw and sits on the front of
    // the rock, so it comes last.
    crab(d, {w * 0.56, h * 0.62}, 0.34, mix(orange, red, 0.35), m.wave());
}

// It has swallowed its own light.
void jelly(Drawing& d, const Moment& m) {
    // Up carries the whole animal. Open runs a quarter ahead or behind and spreads only the lower
    // corners of the bell, so it seems to swim by its own pumping.
    const double x = m.width / 2, up = 6 * m.wave(), open = 4 * m.wave(1, 0.25);
    const Color glow = mix(orchid, ice, 0.45);
    d.outline = 1.1;
    d.circle({x, 46 + up}, 44, lemon).detail().soft(16).see_through(0.25);
    for (int k = 0; k < 5; ++k) {
        const double at = x - 24 + k * 12;
        // The middle of a tentacle and its end go opposite ways, which bends it like an S. The
        // roots are at 56, a little above the bell's edge at 58, and the bell comes later and
        // hides them.
        d.stroke(curve({{at, 56 + up},
                        {at + 5 * m.wave(1, k * 0.2), 82 + up},
                        {at - 5 * m.wave(1, k * 0.2), 112 + up}}),
                 {2.5, 2, 1}, glow)
            .flat();
    }
    d.part();
    d.blob({{x - 30 - open, 58 + up},
            {x - 26, 30 + up},
            {x, 16 + up},
            {x + 26, 30 + up},
            {x + 30 + open, 58 + up}},
           glow)
        .depth(5);
    for (const double eye : {-9.0, 9.0}) d.circle({x + eye, 42 + up}, 3, ink).detail();
    smile(d, {x, 48 + up}, 5);
}

void waterfall(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    d.box(0, 0, m.width, m.height, mix(sky, ice, 0.35)).see_through(0.75);
    for (int k = 0; k < 9; ++k) {
        // The streaks start at different heights and come down by the whole height in a beat.
        const double x = (k + 0.5) * m.width / 9, from = std::fmod(scatter(k) + m.beat, 1) * m.height;
        // Four copies, half a height apart, cover the picture wherever the streak is. When it
        // jumps back from the bottom to the top, copies begin at 0 and at half the height both
        // before and after, so the jump isn't seen.
        for (const double lap : {-m.height, 0.0, m.height * 0.5 - m.height, m.height * 0.5})
            d.line_to({x, from + lap}, {x, from + lap + m.height * 0.3}, 3 + 4 * scatter(k, 7), salt)
                .see_through(0.7);
    }
}

void wreck(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Color old = mix(wood, teal, 0.45);
    // Without outlines and depth, and nearly in a single colour, it stays a silhouette behind
    // whatever is in front.
    d.outline = d.inner_outline = 0;
    d.line_to({w * 0.4, h}, {w * 0.46, 10}, 13, old);
    d.line_to({w * 0.22, h * 0.3}, {w * 0.68, h * 0.22}, 7, old);
    d.polygon({{w * 0.27, h * 0.3},
               {w * 0.64, h * 0.24},
               {w * 0.6, h * 0.52},
               {w * 0.5, h * 0.46},
               {w * 0.42, h * 0.6},
               {w * 0.3, h * 0.5}},
              mix(old, ice, 0.35), 4);
    // The ship's ribs stick up from the bottom to between 0.6 and 0.65 of the height, thinner
    // towards the top. The beam after them crosses them all and holds the picture together.
    for (int k = 0; k < 9; ++k)
        d.stroke(curve({{w * (0.06 + k * 0.105), h},
                        {w * (0.04 + k * 0.105), h * 0.78},
                        {w * (0.08 + k * 0.105), h * (0.6 + 0.05 * scatter(k))}}),
                 {9, 8, 5}, old);
    d.stroke(curve({{0, h * 0.8}, {w * 0.5, h * 0.9}, {w, h * 0.74}}), {8}, old);
}

void hoard(Drawing& d, const Moment& m) {
    const double w = m.width, floor = m.height;
    d.outline = 1.3;
    d.blob({{4, floor + 6},
            {w * 0.24, floor * 0.55},
            {w * 0.5, floor * 0.36},
            {w * 0.78, floor * 0.58},
            {w - 4, floor + 6}},
           mix(honey, salt, 0.15))
        .depth(8);
    for (int k = 0; k < 16; ++k) {
        // The coins keep between 0.16 and 0.84 of the width, away from the heap's thin ends.
        const double x = 0.16 + 0.68 * scatter(k, 1);
        d.ellipse({w * x, floor * (0.6 + 0.36 * scatter(k, 2))}, 8, 5, k % 3 ? lemon : cream).flat();
    }
    d.part();
    // The crown's lower edge is at 0.44, below the heap's top at 0.36, and so it looks pressed
    // into the gold.
    d.polygon({{w * 0.42, floor * 0.44},
               {w * 0.4, floor * 0.16},
               {w * 0.47, floor * 0.28},
               {w * 0.53, floor * 0.1},
               {w * 0.59, floor * 0.28},
               {w * 0.66, floor * 0.16},
               {w * 0.64, floor * 0.44}},
              lemon, 2)
        .depth(4);
    // The three gleams are a third of a wave apart and show only above 0.7, so they appear one
    // after another with pauses between them.
    for (int k = 0; k < 3; ++k)
        if (m.wave(1, k / 3.0) > 0.7) d.circle({w * (0.3 + 0.2 * k), floor * 0.5}, 4, cream).detail();
}

// The captain sleeps on it. Bad for his back.
const Table<Motif> furniture{{"spr_plagebucket", bucket},
                             {"spr_plagebucketwall", bucket_wall},
                             {"spr_plageflag", flag},
                             {"spr_plagespade", spade},
                             {"spr_plagehall", hall},
                             {"spr_plageking", king},
                             {"spr_plagebather", sunbather},
                             {"spr_plageparasol", parasol},
                             {"spr_plagepennants", pennants},
                             {"spr_plagecooler", cooler},
                             {"spr_plagebow", bow},
                             {"spr_plagefigurehead", figurehead},
                             {"spr_plagehole", hole},
                             {"spr_plagerower", rower},
                             {"spr_plagehammock", hammock},
                             {"spr_plagesail", sail},
                             {"spr_plagecove", cove},
                             {"spr_plagemast", mast},
                             {"spr_plagewheel", wheel},
                             {"spr_plagerib", rib},
                             {"spr_plagesun", sun},
                             {"spr_plagespout", spout},
                             {"spr_plageisland", island},
                             {"spr_plagewhale", whale},
                             {"spr_plagewarning", warning},
                             {"spr_plagetooth", tooth},
                             {"spr_plagefall", waterfall},
                             {"spr_plagewreck", wreck},
                             {"spr_plagebattlement", battlement},
                             {"spr_plagewindow", castle_window},
                             {"spr_plageshells", shells},
                             {"spr_plagelamp", lamp},
                             {"spr_plagecoil", coil},
                             {"spr_plagelost", lost},
                             {"spr_plagerock", rock},
                             {"spr_plagejelly", jelly},
                             {"spr_plagehoard", hoard}};

}  // namespace

}  // namespace art
