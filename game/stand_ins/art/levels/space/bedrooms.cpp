/*
 * Paints the nursery pictures, from a baby whose mouth is a real gap in his outline to shelves and
 * slabs of wax with room to pass between them. The large ones turn room cells into drawing points
 * through an InRoom, the small ones count from their own corner or from m.width and m.height. The
 * Moment picks the variant: frame chooses among babies, marbles and moods, says() tells apart
 * names that share a function, and progress opens the lips. The table at the end joins names to
 * functions.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Bedrooms of the station's smallest: three babies who are fed, a chest of drawers, and a lava lamp
namespace art {

namespace {

using half::InRoom;

constexpr Color puree = rgb(150, 196, 84), pine = rgb(206, 150, 98), wax = rgb(246, 112, 84);

// He sits at the right end of each storey, and his mouth is the only way on.
void baby(Drawing& d, const Moment& m) {
    constexpr InRoom in{50, 0};
    constexpr double mouths[] = {5, 4, 4};
    constexpr std::string_view words[] = {"AAAH!", "MORE!", "NO PEAS!"};
    constexpr Color bibs[] = {sky, lemon, mint};
    // Frames beyond 2 stay with the third baby, since the three lists above have only three
    // entries each.
    const int who = std::min(m.frame, 2);
    // mouth is the height of the upper lip and below that of the lower one, so the opening spans 5
    // to 10 for the first baby and 4 to 9 for the others. Chair, tooth, eye and ear are all
    // measured from these two and move along.
    const double mouth = mouths[who], below = mouth + 5;

    // The second name in the table wants only the inside of the mouth, as a picture of its own. It
    // is 5 high like the opening and 15.4 wide, slightly more than the notch is deep.
    if (m.says("mouth")) {  // behind whoever is in there
        in.box(d, 50, 0, 65.4, 5, brick, 6).flat();
        d.ellipse(in(57, 5), 84, 22, rose).flat();
        return;
    }

    // The chair has the same notch as the head, from 64 to 79 between mouth and below. If only one
    // of the two outlines changed, the chair would show through the open mouth or the gap would be
    // narrower than it looks.
    d.polygon(in({{64, 0}, {92, 0}, {92, 17}, {64, 17}, {64, below}, {79, below}, {79, mouth}, {64, mouth}}),
              shaded(pine, 0.25))
        .detail();  // his chair
    d.part();
    const Shape& head = footing(d,
                                in({{66, 0},
                                    {91, 0},
                                    {91.6, 12},
                                    {86, 15},
                                    {70, 15},
                                    {64.1, below + 2.6},
                                    {64.1, below},
                                    {79, below},
                                    {79, mouth},
                                    {64.1, mouth},
                                    {65.4, mouth - 1.4}}),
                                skin, 5)
                            .depth(10);
    d.ellipse(in(73, below + 2), 46, 30, rose).detail().on(head).see_through(0.5);
    for (int i = 0; i < 14; ++i)  // what didn't get in
        d.circle(in(64.8 + scatter(i) * 5, below + 0.6 + scatter(i, 1) * 4), 4 + scatter(i, 2) * 8, puree)
            .detail()
            .on(head);
    in.box(d, 66.4, mouth, 68.4, mouth + 1.1, cream, 4).flat();  // his first tooth
    d.part();
    d.ellipse(in(66, mouth - 1.7), 20, 14, lit(rose, 0.3)).depth(4);
    d.part();
    const Point eye = in(73, mouth - 2.2);
    d.ellipse(eye, 26, 24, cream).depth(3);
    d.circle(eye + Point{-9, who == 0 ? 5.0 : 3.0}, 11, ink).detail();
    // The brow slopes down towards the left, the way he faces, which makes the third baby scowl.
    if (who == 2) d.line_to(eye + Point{-32, -10}, eye + Point{26, -28}, 4, cocoa);
    d.part();
    d.stroke(curve({in(80, 0), in(81, 2), in(79, 2.6), in(78.6, 1.2)}), {4}, honey).flat();  // all his hair
    d.part();
    d.ellipse(in(86, mouth + 1), 24, 32, shaded(skin, 0.08)).depth(5);
    paint_bend(d, in(86, mouth + 1), 9, 8, 2.4, cocoa);
    d.part();
    in.box(d, 66, 14.4, 91, 17, bibs[who], 6).depth(5);
    for (double x = 68; x < 90; x += 4) d.circle(in(x, 15.8), 6, cream).detail();
    d.part();
    // The longest cry begins two cells further left, to fit in before the lips at about 65.
    paint_speech(d, words[who], in(who == 2 ? 51.4 : 53.4, 0.5), 26, in(65, mouth - 0.2));
}

// He knows what is coming. For pudding his lips part.
void shut_mouth(Drawing& d, const Moment& m) {
    // Each lip covers half of what is still shut. At progress 0 they meet in the middle; at 0.25
    // and a height of 100 each is 37.5 deep and leaves a gap of 25; at 1 nothing is left to paint.
    const double half = (1 - m.progress) * m.height / 2;
    if (half <= 0) return;
    const Shape& above = d.box(-20, -20, m.width + 20, half, skin).flat();
    const Shape& below = d.box(-20, m.height - half, m.width + 20, m.height + 20, skin).flat();
    d.ellipse({16, half - 8}, 30, 10, lit(rose, 0.2)).detail().on(above);
    d.ellipse({16, m.height - half + 8}, 30, 10, lit(rose, 0.2)).detail().on(below);
}

void mother(Drawing& d, const Moment&) { paint_speech(d, "OPEN WIDE!", {6, 6}, 24, {40, 76}); }

// What else gets into the way of a meal
void cutlery(Drawing& d, const Moment& m) {
    if (m.says("spoon")) {
        d.box(1, 0, m.width - 1, 112, shaded(smoke, 0.35), 3).flat();  // as thick as it looks from the side
        d.part();
        // The handle is fixed around 32 while the bowl is centred on m.width, so the two line up
        // at a width of 64. The bowl starts at 88 and overlaps the handle's end at 112, leaving no
        // seam.
        d.box(22, 0, 42, 112, smoke, 3).depth(6);
        d.part();
        d.box(1, 88, m.width - 1, m.height - 1, smoke, 7).depth(9);
        d.ellipse({m.width / 2, 128}, 20, 25, puree).flat();
        d.circle({m.width / 2 - 8, 118}, 4, lit(puree, 0.5)).detail();
    } else {
        d.box(1, 1, m.width - 1, m.height - 1, red, 5).depth(7);
        d.box(10, 10, m.width - 10, m.height - 10, cream, 3).flat();
        paint_centred(d, "C", {m.width / 2, 17}, 30, red);
    }
}

// On its back, its toes up
void lying_sock(Drawing& d, const InRoom& in, double left, double floor, Color wool) {
    d.part();
    const Shape& sock =
        d.polygon(in({{left, floor - 2}, {left + 3, floor - 2}, {left + 3, floor}, {left, floor}}), wool, 5)
            .depth(4);
    // Three ribs fit: for a floor at 10 they start at 8.3, 9 and 9.7, and the last ends exactly on
    // the floor.
    for (double y = floor - 1.7; y < floor; y += 0.7)
        in.box(d, left, y, left + 3, y + 0.3, cream, 0).detail().on(sock);
}

void hanging_sock(Drawing& d, const InRoom& in, double left, double floor, Color wool) {
    d.part();
    // The top, 7.4 above the floor, reaches 0.4 into the board overhead, whose underside is 7
    // above it, so the sock seems fastened there. The foot points right and stays 1.2 clear of the
    // floor.
    const Shape& sock = d.polygon(in({{left, floor - 7.4},
                                      {left + 3, floor - 7.4},
                                      {left + 3, floor - 3.2},
                                      {left + 4.2, floor - 2.8},
                                      {left + 4.2, floor - 1.2},
                                      {left, floor - 1.2}}),
                                  wool, 7)
                            .depth(4);
    // The ribs stop before the foot begins at floor - 3.2.
    for (double y = floor - 6.8; y < floor - 3.4; y += 0.9)
        in.box(d, left, y, left + 3, y + 0.4, cream, 0).detail().on(sock);
}

// Open in front: each board is the floor of a drawer, and says what is in it.
void drawers(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    constexpr std::string_view labels[] = {"SOCKS", "ODD SOCKS", "ODDER SOCKS", "LOST MARBLES"};
    for (const double x : {0.0, 59.0}) in.box(d, x, 0, x + 1, 43, shaded(pine, 0.2), 0).flat();
    in.box(d, 0, 0, 60, 3, pine, 2).depth(6);
    for (int i = 0; i < 4; ++i) {
        // The boards lie at 10, 20, 30 and 40 and are 3 thick, so each drawer has 7 cells of open
        // space above its floor. The hanging socks rely on that distance.
        const double floor = 10 + i * 10.0;
        d.part();
        in.box(d, 0, floor, 60, floor + 3, pine, 2).depth(6);
        for (int grain = 0; grain < 6; ++grain) {
            const double x = 3 + scatter(grain, i) * 40;
            d.line_to(in(x, floor + 0.5 + grain % 3), in(x + 8, floor + 0.5 + grain % 3), 0.8,
                      shaded(pine, 0.2))
                .detail();
        }
        d.part();
        for (const double x : {14.0, 46.0}) d.circle(in(x, floor + 1.5), 12, honey).depth(4);
        d.part();
        // Half the plate's width in cells: the text's width is divided by the cell size, halved,
        // and given a margin of 0.8. A label 10 cells wide gives 5.8, so its plate runs from 24.2
        // to 35.8.
        const double wide = text_width(labels[i], 20) / half::cell / 2 + 0.8;
        in.box(d, 30 - wide, floor + 0.4, 30 + wide, floor + 2.6, cream, 4).flat();
        paint_centred(d, labels[i], in(30, floor + 0.9), 20, brick);
        if (i == 0) lying_sock(d, in, 27, floor, red);
        if (i == 1) hanging_sock(d, in, 24, floor, sky);
        if (i == 2) hanging_sock(d, in, 17, floor, leaf), lying_sock(d, in, 33, floor, leaf);
    }
}

void marble(Drawing& d, const Moment& m) {
    // The frame is used as it comes, neither clamped nor wrapped, so it has to be 0, 1 or 2.
    const Color glass = std::array{sky, leaf, orange}[std::size_t(m.frame)];
    const Shape& ball = d.circle({32, 32}, 30, lit(glass, 0.35)).depth(8);
    d.stroke(curve({{8, 44}, {24, 22}, {40, 42}, {56, 20}}), {7}, glass).detail().on(ball);
    d.circle({22, 18}, 6, cream).detail();
}

// Whoever rises is company for the wax.
void lava_lamp(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    // All positions are room cells. The defaults let a silent blob be written as three numbers.
    struct Blob {
        double left, top, right;
        std::string_view says = "";
        Point where = {};
        bool awake = false;  // and halfway to the gap
    };
    // Each of the upper four rows is two slabs with a gap of 7 between them, such as 27 to 34 in
    // the row at 58. The row at 18 has one slab and is open to its right.
    constexpr Blob blobs[] = {{0.4, 58, 27},
                              {34, 58, 45.6},
                              {0.4, 48, 15},
                              {22, 48, 45.6, "5 MORE MINUTES", {27.4, 53}},
                              {0.4, 38, 27, "10 MORE MINUTES", {2, 43}},
                              {34, 38, 45.6},
                              {0.4, 28, 36, "I'M UP!", {22, 33}, true},
                              {43, 28, 45.6},
                              {0.4, 18, 11}};
    for (const double x : {0.0, 45.0}) in.box(d, x, 0, x + 1, 74, lit(orchid, 0.4), 0).flat();
    // Apart from 9, which is just under the lid, these heights are 3 below the top of a row: 28
    // gives 31. The three spikes of a group touch, and there from 31.2 to 33 the wall has no bare
    // spot.
    for (const double below : {9.0, 31.0, 41.0, 51.0, 61.0})  // what bursts who stays in a corner
        for (const double y : {below + 0.5, below + 1.1, below + 1.7}) {
            d.part();
            d.polygon(in({{45.2, y - 0.3}, {43.8, y}, {45.2, y + 0.3}}), smoke).depth(2);
            if (below > 9) d.polygon(in({{0.8, y - 0.3}, {2.2, y}, {0.8, y + 0.3}}), smoke).depth(2);
        }
    d.part();
    footing(d, in({{0, 0}, {46, 0}, {46, 8}, {0, 8}}), steel, 3).depth(8);  // its lid
    in.box(d, 0, 6.4, 46, 7.2, lit(steel, 0.5), 0).detail();
    paint_centred(d, "JUMP OUT", in(17, 3.4), 26, night);
    d.part();
    footing(d, in({{0, 70}, {46, 70}, {46, 74}, {0, 74}}), steel, 3).depth(8);
    in.box(d, 0, 70.6, 46, 71.4, honey, 0).detail();
    for (const Blob& blob : blobs) {
        d.part();
        // A sleeper's face is in the middle of his slab. The one who is awake has moved to 0.74 of
        // the width, about 26.7 instead of 18.2, on his way to the gap at 36.
        const double wide = blob.right - blob.left, middle = blob.left + wide * (blob.awake ? 0.74 : 0.5);
        d.ellipse(in(middle, blob.top + 1.6), wide * 3, wide > 12 ? 46 : 20, lit(wax, 0.25)).depth(8);
        in.box(d, blob.left, blob.top, blob.right, blob.top + 2, wax, 14).fade(lit(wax, 0.25)).flat();
        // A blob without words ends here and gets no face.
        if (blob.says.empty()) continue;
        const Point mouth = in(middle, blob.top + 2.9);
        if (blob.awake)
            paint_eyes(d, in(middle, blob.top + 1), 22, 12, {0.7, 0.4});
        else
            for (const double side : {-1.4, 1.4}) paint_bend(d, in(middle + side, blob.top + 1.2), 12, 6, 3);
        d.ellipse(mouth, 9, 11, brick).flat();
        // The mouth is already a drawing point, so the 14 added to it are drawing units, not
        // cells.
        paint_speech(d, blob.says, in(blob.where.x, blob.where.y), 17, mouth + Point{0, 14});
    }
}

// Supper has landed on the bib.
void giggle(Drawing& d, const Moment& m) {
    // Frame 0 paints nothing at all, so he is quiet until the frame moves on; wax_awake works the
    // same way.
    if (m.frame > 0) paint_speech(d, "HEE HEE!", {24, 24}, 15, {m.width - 4, 4});
}

// Somebody has bumped into him.
void wax_awake(Drawing& d, const Moment& m) {
    if (m.frame > 0) paint_eyes(d, {m.width / 2, m.height / 2}, 22, 13, {0, 0.8});
}

// A key may hold several names with a space between them. The two functions that have such keys
// ask says() which one is meant.
const Table<Motif> pictures{{"spr_spacebaby spr_spacebaby_mouth", baby},
                            {"spr_spacebaby_spoon spr_spacebaby_brick", cutlery},
                            {"spr_spacebaby_mother", mother},
                            {"spr_spacebaby_shut", shut_mouth},
                            {"spr_spacebaby_giggle", giggle},
                            {"spr_spacewax_awake", wax_awake},
                            {"spr_spacedrawers", drawers},
                            {"spr_spacemarble", marble},
                            {"spr_spacelavalamp", lava_lamp}};

}  // namespace

}  // namespace art
