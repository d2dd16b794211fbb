/*
 * Paints the hidden rooms of the level: marmots in their bunks, a neighbour who wants quiet,
 * chimneys, two sleighs, the signs and soup hung in the way, and camels with the doctor who waits
 * for one of them. Three helpers do the repeated work: marmot_in_bed for the sleepers,
 * empty_sleigh for what both drivers sit in, and camel for the three that stand. The last two also
 * move d.place and leave it moved, so what their callers paint afterwards counts from the new
 * origin. The table joins names to functions, and where two names share one, says() tells them
 * apart.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who spends the winter where nobody looks: marmots, camels, and somebody on the phone
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(178, 122, 84), cloth = rgb(206, 74, 70), sand = rgb(226, 178, 116),
                wood = rgb(150, 98, 64);

// Everything is measured from left and floor, in cells: the bed takes up 20 to the right and the
// cap reaches 6.4 above the floor. The blanket comes last because it has to cover the lower part
// of the sleeper.
void marmot_in_bed(Drawing& d, const InRoom& in, double left, double floor, Color blanket, const Moment& m,
                   int which, bool awake) {
    // One breath takes one beat, and which sets the sleepers a quarter apart, so at beat 0 the
    // four stand at 0, 0.3, 0 and -0.3. A fifth would breathe together with the first. Two upper
    // points of the blanket take the breath, and its edges on the floor stay still.
    const double breath = 0.3 * std::sin((m.beat + which * 0.25) * 2 * pi);
    d.part();
    d.blob(in({{left, floor}, {left + 0.6, floor - 2.4}, {left + 5, floor - 3}, {left + 6, floor}}), cream)
        .depth(7);  // a pillow
    d.part();
    d.circle(in(left + 3.6, floor - 3), 44, fur).depth(8);
    d.circle(in(left + 2.2, floor - 5.2), 13, fur).depth(4);
    d.part();
    d.ellipse(in(left + 5.6, floor - 2.4), 20, 15, lit(fur, 0.35)).flat();
    d.circle(in(left + 6.6, floor - 2.9), 6, ink).detail();
    if (awake) {
        d.circle(in(left + 4.2, floor - 3.7), 9, cream).detail();
        d.circle(in(left + 4.5, floor - 3.6), 4, ink).detail();
    } else {
        paint_bend(d, in(left + 4.2, floor - 3.8), 9, 5, 3);
    }
    d.part();
    d.polygon(in({{left + 0.6, floor - 4.6}, {left + 3.8, floor - 6.4}, {left + 6, floor - 4.8}}), blanket, 5)
        .depth(4);
    d.circle(in(left + 0.4, floor - 4.2), 8, cream).flat();
    d.part();
    const Shape& cover = d.blob(in({{left + 6, floor},
                                    {left + 6.6, floor - 3.4 - breath},
                                    {left + 13, floor - 4.4 - breath},
                                    {left + 19, floor - 3},
                                    {left + 20, floor}}),
                                blanket)
                             .depth(10);
    // The dots climb and fall by turns, at 1.4 and 2.6 above the floor, and don't move with the
    // breath.
    for (int i = 0; i < 6; ++i)
        d.circle(in(left + 8 + i * 2.1, floor - 1.4 - (i % 2) * 1.2), 8, lit(blanket, 0.4))
            .detail()
            .on(cover);
}

// Over a closed one
void one_eye(Drawing& d, const Moment& m) {
    // On frame 0 nothing is painted, so whatever lies below this picture shows. After that the
    // white keeps its 25 sideways while its height grows with progress, to 12.5 at one half, and
    // so the eye seems to open.
    if (m.frame == 0) return;
    d.ellipse({32, 32}, 25, 25 * m.progress, cream).flat();
    d.circle({38, 34}, 9 * m.progress, ink).detail();
}

void bunks(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 6};
    for (const double x : {2.0, 40.6}) {
        d.part();
        in.box(d, x, 8, x + 1.4, 50, wood, 3).depth(4);
    }
    // The floors are 8 cells apart, from the lowest bunk at 50 up to 26. The small differences in
    // left keep the beds from standing in a straight line.
    constexpr struct {
        double left, floor;
        Color blanket;
    } beds[] = {{11, 50, sea}, {12, 42, cloth}, {13, 34, moss}, {12, 26, grape}};
    int which = 0;
    // The blanket's colour also decides who is awake: the grape one, which is the top bunk. Giving
    // that bed another colour would send its owner to sleep, and a second grape blanket would wake
    // somebody else. which counts on from bed to bed and keeps their breathing apart.
    for (const auto& bed : beds)
        marmot_in_bed(d, in, bed.left, bed.floor, bed.blanket, m, which++, bed.blanket == grape);
    paint_speech(d, "WHOSE FOOT IS THAT?", in(20, 20.4), 15, in(19, 22.6));
}

// The loudest of them all is the one who wants to sleep.
void quiet(Drawing& d, const Moment& m) {
    // He comes up from below: low is 230 at progress 0, 115 at one half and 0 at the end. at()
    // adds it to y, so all parts of him have to go through at() to rise together.
    const double low = 230 * (1 - m.progress);
    const auto at = [&](double x, double y) { return Point{x, y + low}; };
    d.blob({at(60, 340), at(66, 210), at(130, 178), at(198, 210), at(204, 340)}, rose).depth(12);
    d.part();
    d.circle(at(132, 138), 62, fur).depth(10);
    for (const double x : {84.0, 116.0, 148.0, 180.0}) d.ellipse(at(x, 84), 15, 11, orchid).depth(3);
    for (const double side : {-1.0, 1.0}) {
        d.circle(at(132 + side * 24, 126), 15, cream).flat();
        d.circle(at(132 + side * 24 + 3, 128), 6, ink).detail();
        d.line_to(at(132 + side * 10, 112), at(132 + side * 42, 102), 5, ink).flat();
    }
    d.ellipse(at(132, 168), 24, 18 + 3 * m.wave(), brick).flat();
    // The speech doesn't use at() and so appears in its final place. It waits until he has less
    // than 92 still to rise, 230 * 0.4.
    if (m.progress > 0.6) paint_speech(d, "QUIET!", {190, 10}, 54, {176, 150});
}

// One sleeps restlessly, and has kicked through the bunk above.
void foot(Drawing& d, const Moment& m) {
    d.part();
    // The trouser leg starts at x -60, outside the picture, so that no end of it can be seen on
    // the left.
    footing(d, {{-60, 296}, {4, 262}, {10, 70}, {60, 70}, {62, 296}}, moss, 14).depth(10);
    for (const double y : {112.0, 162.0, 212.0}) d.line_to({12, y}, {58, y}, 12, lit(moss, 0.3)).flat();
    d.part();
    // The last toe, at 55, is the one beyond 50: it stands 4 higher and wiggles, while the other
    // three stay at y 22. The foot comes after them and covers their lower ends.
    for (const double x : {8.0, 24.0, 40.0, 55.0})
        d.ellipse({x, 22 - (x > 50 ? 4 + 3 * m.wave() : 0)}, 8, 16, fur).depth(4);
    d.part();
    d.blob({{2, 26}, {62, 26}, {58, 84}, {8, 84}}, fur).depth(8);
    d.ellipse({32, 54}, 15, 18, lit(fur, 0.35)).flat();
}

// A row of chimneys, and only the third is warm, if any
void chimneys(Drawing& d, const Moment& m) {
    constexpr InRoom in{27, 20};
    for (int i = 0; i < 4; ++i) {
        const double x = 32 + i * 14;
        d.part();
        const Shape& roof =
            d.polygon(in({{x - 6, 36}, {x + 2, 29}, {x + 10, 36}}), i % 2 ? brick : slate, 2).depth(7);
        // The snow takes the roof's own three upper corners and comes back a little below them. If
        // the roof changes, these points change with it.
        d.polygon(in({{x - 6, 36}, {x + 2, 29}, {x + 10, 36}, {x + 7, 34.6}, {x + 2, 31}, {x - 3, 34.6}}),
                  cream, 3)
            .detail()
            .on(roof);
        d.part();
        in.box(d, x, 26, x + 4, 32, rust, 2).depth(6);
        d.part();
        in.box(d, x - 0.5, 25, x + 4.5, 26.4, cream, 6).depth(3);
        // i == 2 is the chimney at x 60. The others, and this one too when it is cold, are
        // finished here, before the smoke.
        if (i != 2 || m.says("cold")) continue;
        for (int puff = 0; puff < 5; ++puff) {
            // Five puffs share one path, a fifth of a beat apart: at beat 0 they are at 0, 0.2,
            // 0.4, 0.6 and 0.8 of the way. fmod sends a puff back to the start after the last bit,
            // and the jump can't be seen because its opacity, 0.9 * (1 - way), has gone down to
            // nothing by then.
            const double way = std::fmod(m.beat + puff / 5.0, 1.0);
            d.circle(in(x + 2 + std::sin(way * 6) * 0.7, 25 - way * 5), 10 + way * 16, smoke)
                .detail()
                .see_through(0.9 * (1 - way));
        }
    }
}

// Its deck is as long as the platform.
void empty_sleigh(Drawing& d, Color cloth) {
    d.place = d.place.at({0, 240});
    // The round brackets matter: they make a vector of 26 widths, all 6. Braces would make one of
    // two widths, 26 and 6.
    d.stroke(curve({{-4, 54}, {60, 66}, {240, 66}, {322, 62}, {352, 34}, {334, 18}}),
             std::vector<double>(26, 6), honey)
        .depth(2);
    d.part();
    const Shape& body = d.polygon({{4, 0}, {316, 0}, {296, 52}, {34, 52}}, cloth, 12).depth(12);
    d.line_to({20, 38}, {300, 38}, 4, honey).detail().on(body);
    d.part();  // the seat's back
    d.polygon({{8, 2}, {0, -92}, {30, -100}, {48, 2}}, shaded(cloth, 0.2), 12).depth(7);
}

// He has other things to do.
void sleigh(Drawing& d, const Moment& m) {
    empty_sleigh(d, cloth);
    d.part();
    // The driver comes after the seat and the deck, and his coat reaches to y 4, just over the
    // deck's edge, so he sits on it without a gap.
    d.blob({{36, 4}, {34, -44}, {70, -70}, {112, -46}, {118, 4}}, red).depth(12);
    d.part();
    d.circle({76, -90}, 34, skin).depth(7);
    d.part();
    d.blob({{44, -88}, {60, -72}, {92, -72}, {110, -90}, {106, -52}, {78, -30}, {50, -52}}, cream).depth(7);
    d.part();
    d.blob({{42, -104}, {56, -136}, {96, -140}, {112, -106}}, red).depth(6);
    d.line_to({44, -106}, {110, -108}, 9, cream).flat();
    d.circle({40 + m.wave() * 2, -140}, 12, cream).flat();
    d.circle({88, -92}, 4, ink).detail();
    d.part();
    d.stroke({{108, -38}, {136, -52}, {118, -84}}, {13, 12, 11}, red).depth(5);
    d.part();
    d.line_to({116, -104}, {122, -72}, 7, ink).flat();
    paint_speech(d, "YES, MUM", {60, -234 + m.wave()}, 20, {84, -152});
}

// So she does it herself, and faster.
void mums_sleigh(Drawing& d, const Moment& m) {
    empty_sleigh(d, grape);
    // All parts of the head, with bun, glasses and mouth, add the same shakes, so it is rattled
    // about as one piece. Coat and arms don't take it and stay calm.
    const double shakes = 2 * m.wave(2);
    d.part();
    d.blob({{34, 4}, {32, -40}, {70, -64}, {112, -42}, {120, 4}}, teal).depth(12);
    d.part();
    d.circle({52, -128 + shakes}, 17, smoke).depth(4);
    d.circle({76, -88 + shakes}, 34, skin).depth(7);
    d.blob({{42, -86 + shakes},
            {48, -122 + shakes},
            {84, -128 + shakes},
            {112, -104 + shakes},
            {80, -106 + shakes}},
           smoke)
        .depth(4);
    for (const double x : {78.0, 100.0}) {
        d.circle({x, -92 + shakes}, 11, ink).flat();
        d.circle({x, -92 + shakes}, 8, ice).detail();
    }
    paint_bend(d, {92, -70 + shakes}, 9, 5, 3);
    d.part();
    d.stroke({{102, -34}, {150, -40}, {196, -30}}, {13, 11, 10}, teal).depth(5);
    d.stroke({{190, 2}, {204, -44}, {222, -48}}, {6, 6, 6}, ink);
    d.part();
    // The two points at the neck are fixed. The outer ones move by 3, -3 and 2 times shakes,
    // partly against each other, and that makes the scarf flutter instead of just moving along.
    d.blob({{40, -56}, {22, -72 + 3 * shakes}, {6, -58 - 3 * shakes}, {20, -48 + 2 * shakes}, {40, -40}},
           rose)
        .depth(3);
    paint_speech(d, "I'LL DRIVE!", {60, -232 + shakes}, 20, {84, -142});
}

// What his mother has hung in his way, and he in hers: a board to duck under, and soup to jump over
void board(Drawing& d, const Moment& m) {
    // The ropes go on to y 330, ten below the board's upper edge, and the board is painted over
    // their ends.
    for (const double x : {30.0, 194.0}) d.line_to({x, 0}, {x, 330}, 4, ink).flat();
    d.part();
    d.box(2, 320, 222, 478, wood, 10).depth(10);
    d.box(14, 332, 210, 466, cream, 6).flat();
    // Two names in the table lead here, and this decides whose words are on the board. The lines
    // are centred on 112, the middle between its sides at 2 and 222.
    const bool from_him = m.says("sons");
    paint_centred(d, from_him ? "NOT SO" : "MIND YOUR", {112, 346}, 24, ink);
    paint_centred(d, from_him ? "FAST!" : "HEAD!", {112, 382}, 34, cloth);
    paint_centred(d, from_him ? "YOUR SON" : "MUM", {112, 430}, 20, ink);
}

void mothers_soup(Drawing& d, const Moment& m) {
    for (const double x : {10.0, 102.0}) d.line_to({x, 0}, {x, 480}, 4, ink).flat();
    d.part();
    d.box(2, 230, 110, 286, cream, 6).depth(8);
    paint_centred(d, "EAT!", {56, 244}, 28, cloth);
    d.part();
    // The foot of the steam stays at x while the middle goes 8 one way and the top 6 the other, so
    // it curls. It comes before the bowl, which is painted in front of it.
    for (const double x : {36.0, 72.0})
        d.stroke(curve({{x, 466}, {x + 8 * m.wave(), 452}, {x - 6 * m.wave(), 436}}), {5}, smoke).detail();
    d.part();
    footing(d, {{2, 482}, {110, 482}, {90, 510}, {22, 510}}, sea, 8).depth(8);
    d.ellipse({56, 483}, 48, 7, honey).detail();
}

// Three of a caravan. Each stands on legs as high as a house, and carries more straw than the one before.
void camel(Drawing& d, const Moment& m, double straw, double ground, std::string_view says) {
    const Placement here = d.place.at({96, 120});
    // She is written facing right and mirrored here, so x becomes 352 - x and her head, near 400,
    // ends up left of 0. here keeps the place as it was before the mirror, because the speech at
    // the end must not be read backwards.
    d.place = here.at({352, 0}).scaled(-1, 1);  // she looks at who comes
    const bool worried = straw > 0;
    // y grows downwards, so a higher load puts the back lower: at 8 without straw, at 70 with 62
    // and at 128 with 120.
    const double shakes = worried ? 5 * m.wave() : 0, back = straw + 8;
    int which = 0;
    for (const double x : {52.0, 104.0, 248.0, 300.0}) {
        // The knees go by turns to one side and the other, so those at 52 and 104 move towards
        // each other and apart again, and so do those at 248 and 300. Hips and feet stay where
        // they are.
        const double knee = x + (which++ % 2 ? -shakes : shakes);
        d.part();
        d.stroke({{x, back + 60}, {knee, (back + 60 + ground) / 2}, {x, ground - 8}}, {17, 12, 13},
                 shaded(sand, 0.18))
            .depth(5);
        d.circle({knee, (back + 60 + ground) / 2}, 17, sand).depth(5);
    }
    d.part();
    // The lower end follows the back, but the upper end and the head have fixed places. So the
    // neck gets longer as the load presses her down.
    d.stroke(curve({{310, back + 44}, {366, back + 40}, {384, 20}, {380, -36}}), {34, 28, 22, 20}, sand)
        .depth(8);
    d.part();
    const Shape& body = d.blob({{20, back + 6},
                                {176, back - 8},
                                {336, back + 6},
                                {342, back + 70},
                                {176, back + 92},
                                {14, back + 70}},
                               sand)
                            .depth(14);
    // The cloth starts at y 0, well above her back when she carries something, and is bound to the
    // body for that reason.
    d.polygon({{86, 0}, {266, 0}, {278, back + 66}, {74, back + 66}}, cloth, 6).detail().on(body);
    for (double x = 92; x < 270; x += 22) d.circle({x, back + 54}, 6, honey).detail();
    d.part();
    if (worried) {
        const Shape& heap =
            d.polygon(
                 {{0, 0}, {352, 0}, {330, straw * 0.6}, {300, back + 4}, {50, back + 4}, {22, straw * 0.6}},
                 honey, 8)
                .depth(12);
        // scatter is asked with a different second number for height and direction, so that these
        // don't follow the position along the heap.
        for (int i = 0; i < 70; ++i) {
            const Point end{scatter(i) * 350, scatter(i, 1) * (straw + 8)};
            d.line_to(end, end + towards(60 + 60 * scatter(i, 2)) * 34, 2.5, shaded(honey, 0.25))
                .detail()
                .on(heap);
        }
    } else {
        d.box(0, 0, 352, 14, cloth, 6).depth(5);
        for (double x = 10; x < 350; x += 24) d.line_to({x, 14}, {x, 24}, 3, honey).detail();
    }
    d.part();
    d.blob({{356, -44}, {372, -72}, {416, -62}, {440, -40}, {420, -24}, {376, -22}}, sand).depth(7);
    // The sign of the bend turns a line over: the mouth gets -5 when she is worried and 6 when she
    // is content. Without a load her eye is a bent line too, that is, closed.
    if (worried) {
        d.circle({392, -52}, 10, cream).detail();
        d.circle({389, -50 + shakes * 0.3}, 4.5, ink).detail();
        paint_bend(d, {424, -32}, 9, -5, 3);
    } else {
        paint_bend(d, {392, -52}, 9, -5, 3);
        paint_bend(d, {422, -36}, 10, 6, 3);
    }
    d.place = here;
    paint_speech(d, says, {-60, -112}, 24, {-10, -60});
}

void camel_free(Drawing& d, const Moment& m) { camel(d, m, 0, 288, "HOP ON!"); }
void camel_laden(Drawing& d, const Moment& m) { camel(d, m, 62, 352, "GET OFF!"); }

// The snow that she stands on hides what is below her, and goes down with her.
void camel_full(Drawing& d, const Moment& m) {
    camel(d, m, 120, 320, "NOT ONE MORE!");
    d.part();
    d.box(0, 310, 352, 360, cream, 8).depth(10);
}

// And this is how she lands.
void camel_flat(Drawing& d, const Moment& m) {
    // As with the eye, frame 0 leaves the picture empty. She isn't painted by camel() here and
    // faces left by her own coordinates, so nothing is mirrored.
    if (m.frame == 0) return;
    d.part();
    d.stroke({{300, 168}, {335, 160}, {370, 188}}, {15, 12, 13}, shaded(sand, 0.18)).depth(5);
    d.part();
    const Shape& body = d.blob({{70, 196}, {84, 158}, {200, 146}, {316, 158}, {330, 196}}, sand).depth(10);
    d.polygon({{146, 130}, {254, 130}, {262, 200}, {138, 200}}, cloth, 6).detail().on(body);
    for (double x = 152; x < 256; x += 22) d.circle({x, 186}, 6, honey).detail();
    d.part();
    d.blob({{14, 192}, {22, 168}, {58, 148}, {96, 152}, {100, 184}, {60, 196}}, sand).depth(7);
    // The two values of way give the two strokes of a cross: up from (62, 172) to (78, 156), and
    // down from (62, 156) to (78, 172).
    for (const double way : {-8.0, 8.0}) d.line_to({62, 164 - way}, {78, 164 + way}, 4, ink).detail();
    paint_bend(d, {34, 182}, 9, -5, 3);
    paint_speech(d, "MY BACK!", {70, 60}, 26, {64, 140});
}

// Where she lands he has been waiting for her.
void back_doctor(Drawing& d, const Moment& m) {
    // Makes room on the left and above for his sign, whose corner at (-154, -26) comes to (4, 8).
    d.place = d.place.at({158, 34});
    d.part();
    d.blob({{60, 288}, {54, 150}, {110, 112}, {190, 116}, {236, 160}, {232, 288}}, cream).depth(12);
    for (const double y : {190.0, 226.0, 262.0}) d.circle({146, y}, 6, slate).detail();
    d.part();
    d.circle({146, 84}, 54, fur).depth(9);
    for (const double x : {104.0, 188.0}) d.circle({x, 40}, 15, fur).depth(4);
    d.ellipse({146, 104}, 26, 18, lit(fur, 0.35)).detail();
    d.circle({146, 94}, 8, ink).detail();
    for (const double x : {124.0, 168.0}) {
        d.circle({x, 72}, 13, cream).flat();
        d.circle({x - 4, 72}, 5, ink).detail();
    }
    d.part();
    // The end of the arm and the paw after it carry the same wave term. If one of them changes,
    // the paw comes off.
    d.stroke({{76, 168}, {28, 190}, {20, 140 + 6 * m.wave()}}, {20, 17, 15}, cream).depth(5);
    d.circle({20, 126 + 6 * m.wave()}, 15, fur).depth(4);
    d.part();
    d.box(-154, -26, -34, 54, wood, 8).depth(6);
    paint_centred(d, "BACKS", {-94, -14}, 26, cream);
    paint_centred(d, "MENDED", {-94, 20}, 22, cream);
    paint_speech(d, "NEXT!", {-24, -30}, 26, {100, 66});
}

// A key can hold two names with a space between them, and both then get the same function. The
// numbers at the end suit the coordinates inside: the eye is centred on (32, 32) for 64 by 64, and
// the neighbour's coat goes down to 340.
const Table<Motif> pictures{{"snowland_bunks", bunks},
                            {"snowland_chimneys snowland_coldchimneys", chimneys},
                            {"snowland_sleigh", sleigh},
                            {"snowland_mumssleigh", mums_sleigh},
                            {"snowland_mothersboard snowland_sonsboard", board},
                            {"snowland_motherssoup", mothers_soup},
                            {"snowland_camelfree", camel_free},
                            {"snowland_camelladen", camel_laden},
                            {"snowland_camelfull", camel_full},
                            {"snowland_camelflat", camel_flat},
                            {"snowland_backdoctor", back_doctor},
                            {"snowland_foot", foot},
                            {"snowland_oneeye", one_eye, 64, 64},
                            {"snowland_quiet", quiet, 600, 340}};

}  // namespace

}  // namespace art
