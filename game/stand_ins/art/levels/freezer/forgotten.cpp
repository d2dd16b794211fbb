/*
 * Paints the sleepers in the freezer, what they say, and what holds or hides them. Each painter
 * adds shapes to the Drawing it is given, takes its motion from the Moment, keeps nothing between
 * calls and is found through the table at the end. Later shapes lie over earlier ones, so the
 * order of the calls decides what hides what. The figures and their speeches give their points
 * through a local InRoom; the band, the sign, the iceberg and the shivers use plain coordinates.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What has been at the back of the fridge for too long, and who comes for it at night
namespace art {

namespace {

using half::InRoom;

constexpr Color shell = rgb(214, 84, 66), rubber = rgb(86, 148, 214), frost = rgb(206, 236, 250),
                hide = rgb(150, 104, 70), bird = rgb(240, 200, 160), lolly = rgb(255, 128, 110),
                syrup = rgb(250, 196, 84), giblets = rgb(120, 52, 56);

// Somebody wanted to cook it, and then felt sorry.
void lobster(Drawing& d, const Moment& m) {
    // He is laid out around x = 112. With side at -1 and 1, 112 + side * 7 gives 105 and 119, so
    // changing one number moves both halves alike.
    constexpr InRoom in{84, 3};
    // The claws add side * wave and so rise and sink against each other, while the feelers add
    // plain wave and move together.
    const double wave = m.wave() * 0.8;
    for (const double side : {-1.0, 1.0}) {
        for (int i = 0; i < 3; ++i) {
            d.part();
            d.stroke(curve({in(112 + side * 7, 36 + i * 4), in(112 + side * 15, 33 + i * 5),
                            in(112 + side * 19, 41 + i * 4.4)}),
                     {8, 6, 4}, shell)
                .depth(3);
        }
        d.stroke(curve({in(112 + side * 3, 17), in(112 + side * 9, 6), in(112 + side * 20, 4 + wave)}),
                 {3, 2.4, 1.4}, shell)
            .detail();
        d.part();
        d.stroke(
             curve({in(112 + side * 8, 31), in(112 + side * 18, 29), in(112 + side * 19, 22 + side * wave)}),
             {15, 13, 12}, shell)
            .depth(6);
        d.part();
        // All seven points carry the same offset as the end of the arm, so the claw keeps its
        // shape and stays on its wrist. The fourth point dips to 13 between tips at 7 and 8, which
        // opens the pincers.
        d.blob(in({{112 + side * 14, 21 + side * wave},
                   {112 + side * 14, 11 + side * wave},
                   {112 + side * 19, 7 + side * wave},
                   {112 + side * 19.4, 13 + side * wave},
                   {112 + side * 22, 8 + side * wave},
                   {112 + side * 26, 14 + side * wave},
                   {112 + side * 23, 22 + side * wave}}),
               shell)
            .depth(12);
    }
    // Each plate of the tail starts 3 lower and 1 further in on either side, but is 5 high, so it
    // covers the last 2 of the one before. The first spans 103 to 121, the fifth 107 to 117. The
    // body comes afterwards and hides where the tail begins.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.blob(in({{103.0 + i, 38.0 + i * 3},
                   {121.0 - i, 38.0 + i * 3},
                   {119.6 - i, 43.0 + i * 3},
                   {104.4 + i, 43.0 + i * 3}}),
               shell)
            .depth(9);
    }
    d.part();
    d.blob(in({{101, 38}, {102, 24}, {112, 16}, {122, 24}, {123, 38}, {112, 42}}), shell).depth(18);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to(in(112 + side * 4, 22), in(112 + side * 6, 17.6), 7, shell);
        d.circle(in(112 + side * 6.4, 16.6), 27, cream).flat();
        d.circle(in(112 + side * 6.4 - 0.4, 17.4), 11, ink).detail();
    }
    d.stroke(curve({in(107, 30.6), in(112, 31.6), in(117, 30.6)}), {5}, bark).detail();
    paint_speech(d, "THANK YOU!", in(86, 21.4), 25, in(107, 31));
}

// What holds his claws, and what he says until it is gone
void band(Drawing& d, const Moment&) {
    d.box(2, 2, 412, 50, rubber, 16).depth(9);
    d.line_to({24, 16}, {390, 16}, 4, lit(rubber, 0.5)).detail();
}

// Takes its place, size and tail from the lobster's THANK YOU!, under another InRoom. If his mouth
// moves, both speeches have to follow.
void plea(Drawing& d, const Moment&) {
    constexpr InRoom in{85, 20};
    paint_speech(d, "A LITTLE HELP?", in(86, 21.4), 25, in(107, 31));
}

// It hangs so low that only who ducks can read it.
void no_fishing(Drawing& d, const Moment&) {
    // The links are 30 high and 26 apart, so each overlaps the next by 4. The first begins at -7,
    // above the edge; the last is centred on 424, behind the board that is drawn afterwards from
    // 417 down.
    for (const double x : {40.0, 184.0})
        for (double y = -4; y < 420; y += 26) {
            d.part();
            d.ellipse({x, y + 12}, 9, 15, steel).depth(3);
            d.ellipse({x, y + 12}, 3.5, 8, slate).detail();
        }
    d.part();
    d.box(2, 417, 222, 638, cream, 6).depth(12);
    d.box(18, 438, 206, 618, rgb(232, 240, 250), 8).detail();
    paint_centred(d, "NO", {112, 456}, 62, red);
    paint_centred(d, "FISHING", {112, 546}, 32, bark);
}

// He has held his club up since the ice came; whoever is quick runs off over it.
void caveman(Drawing& d, const Moment& m) {
    constexpr InRoom in{56, 4};
    for (int i = 0; i < 9; ++i) {
        d.part();
        d.circle(in(72 + i * 2, 14.6 - std::sin(i * 0.4) * 1.6), 40, hide).depth(8);
    }
    d.part();
    d.stroke({in(69, 33), in(64, 38), in(68, 43)}, {17, 15, 13}, skin).depth(5);
    d.part();
    d.blob(in({{70, 18}, {80, 14.6}, {90, 18}, {91, 26}, {80, 30}, {69, 26}}), skin).depth(12);
    d.part();
    d.stroke(curve({in(71, 19.4), in(80, 17.6 + 0.4 * m.wave()), in(89, 19.4)}), {14}, hide).depth(4);
    for (const double x : {75.0, 85.0}) {
        d.circle(in(x, 22), 22, cream).flat();
        d.circle(in(x + m.wave() * 0.7, 22.4), 9, ink).detail();
    }
    d.part();
    d.blob(in({{68, 25}, {74, 26.6}, {80, 25.6}, {86, 26.6}, {92, 25}, {89, 35}, {80, 38}, {71, 35}}), hide)
        .depth(9);
    d.blob(in({{75, 28.6}, {80, 27.8}, {85, 28.6}, {83, 32}, {80, 33}, {77, 32}}), brick).detail();
    d.part();
    // Arm, club, fist, in this order: the fist has to lie over the handle, or he would not be
    // holding it.
    d.stroke({in(86, 36.6), in(90, 36.6), in(101, 25.6)}, {17, 17, 15}, skin).depth(7);
    d.part();
    d.polygon(in({{98.4, 27}, {110, 15}, {118, 15}, {119.6, 18}, {118, 22}, {112, 23}, {101.6, 29}}), tan, 8)
        .depth(8);
    d.part();
    d.circle(in(101, 27), 24, skin).depth(6);
    d.part();
    // The reference is kept so that the stripe can be tied to the packet with on(). It must still
    // hold after the stripe's own box has been added.
    const Shape& packet = in.box(d, 69, 38, 97, 44, cream, 5).depth(9);
    in.box(d, 69, 42.8, 97, 43.4, red, 1).detail().on(packet);
    paint_text(d, "BEST BEFORE 9000 BC", in(70.2, 39.6), 25, red);
    paint_speech(d, "UGH!", in(92, 9), 34, in(87, 24));
}

// He has waited for a ball since the ice came.
void home_run(Drawing& d, const Moment&) {
    // The same spot, size and tail as his UGH!, so those two change together as well.
    constexpr InRoom in{86, 8};
    paint_speech(d, "HOME RUN!", in(92, 9), 34, in(87, 24));
}

void iceberg(Drawing& d, const Moment&) {
    const Shape& ice =
        d.polygon({{2, 606}, {2, 190}, {60, 60}, {240, 2}, {560, 20}, {690, 120}, {718, 400}, {718, 606}},
                  frost, 9)
            .detail()
            .see_through(0.55);
    // Only the first entry names std::pair. The list takes its type from that one, and the bare
    // braces after it are converted to it.
    for (const auto& [from, to] :
         {std::pair{Point{60, 420}, Point{190, 90}}, {{110, 430}, {200, 210}}, {{600, 560}, {670, 380}}})
        d.line_to(from, to, 9, cream).detail().see_through(0.8).on(ice);
}

void turkey(Drawing& d, const Moment& m) {
    constexpr InRoom in{42, 4};
    const Point shiver{m.wave() * 2.5, 0};
    // Set before the first shape, so that the shiver moves the whole bird and leaves no limb
    // behind.
    d.place = Placement().at(shiver);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke({in(62 + side * 11, 38), in(62 + side * 17, 28), in(62 + side * 16, 20)}, {38, 24, 11}, bird)
            .depth(9);
        for (const double end : {-0.7, 0.9}) d.circle(in(62 + side * 16 + end, 19), 10, cream);
    }
    d.part();
    d.blob(in({{45, 43}, {44, 30}, {50, 20}, {62, 16.6}, {74, 20}, {80, 30}, {79, 43}}), bird).depth(26);
    // scatter gets the index and no time, so the pimples keep their places on the skin while he
    // shivers.
    for (int i = 0; i < 30; ++i)
        d.circle(in(48 + scatter(i) * 28, 22 + scatter(i, 1) * 20), 2.4, shaded(bird, 0.2)).detail();
    d.part();
    d.blob(in({{50, 22}, {53, 11}, {62, 7.4}, {71, 11}, {74, 22}, {62, 19.8}}), red).depth(10);
    for (int i = 0; i < 5; ++i) d.line_to(in(54 + i * 4, 10.6), in(52 + i * 5, 20), 4, cream).detail();
    d.part();
    d.circle(in(62, 6.6), 27, cream).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(62 + side * 17, 31), in(62 + side * 15, 39), in(62 + side * 8, 38.6)}),
                 {20, 17, 11}, bird)
            .depth(6);
    }
    d.part();  // he has not been filled yet
    in.box(d, 56, 19.8, 68, 44, giblets, 3).flat();
    in.box(d, 44, 43, 57, 44, giblets, 2).detail();
    for (int i = 0; i < 26; ++i)
        d.circle(in(57 + 10 * scatter(i, 5), 22 + 21 * scatter(i, 6)), 5, lit(giblets, 0.12)).detail();
    // The face comes after the opening in his belly: the yellow pieces reach in to 66.6, and the
    // opening ends at 68.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(62 + side * 11.4, 26), 28, cream).flat();
        d.circle(in(62 + side * 11, 26.6), 10, ink).detail();
        d.part();
        d.polygon(
            in({{62 + side * 9.6, 30}, {62 + side * 6, 29.4}, {62 + side * 4.6, 32}, {62 + side * 6, 33.6}}),
            syrup, 3);
    }
    paint_speech(d, "AAAAAH!", in(70, 5), 26, in(69, 22));
}

// As long as it is frozen
void shivers(Drawing& d, const Moment&) {
    d.box(0, 0, 448, 160, frost, 22).depth(9);
    d.line_to({22, 24}, {60, 24}, 5, cream).detail();
    paint_text(d, "B-B-BRR", {52, 46}, 58, sea);
}

void melting(Drawing& d, const Moment& m) {
    constexpr InRoom in{56, 20};
    d.part();
    d.blob(in({{58, 48}, {64, 45}, {78, 44}, {94, 45}, {100, 48}}), lolly).depth(8);
    d.part();
    in.box(d, 76, 20, 81, 28, tan, 6).depth(5);
    d.part();
    const Shape& body =
        d.blob(in({{68, 47}, {66, 36}, {67, 26}, {78.5, 23.6}, {90, 26}, {91, 36}, {89, 47}}), lolly)
            .depth(20);
    d.line_to(in(73, 27), in(72, 44), 11, syrup).detail().on(body);
    d.line_to(in(85, 27), in(86, 44), 11, syrup).detail().on(body);
    for (const auto& [x, drop] : {std::pair{73.0, 0.0}, {84.4, 1.6}}) {  // one eye is on its way
        d.part();
        d.circle(in(x, 33 + drop), 30, cream).flat();
        d.circle(in(x + 0.4, 33.6 + drop), 12, ink).detail();
    }
    d.stroke(curve({in(73, 40), in(78, 38.6), in(85, 41.6)}), {5}, brick).detail();
    for (int i = 0; i < 5; ++i) {
        // fmod turns the beat into a fall from 0 up to 1 that starts over, and 0.37 spaces the
        // drops: at beat 0 the third is at 0.74, so at y 41.84. The result keeps the sign of the
        // beat, so a negative one would lift drops above 30.
        const double fall = std::fmod(m.beat + i * 0.37, 1);
        d.ellipse(in(69 + i * 4.8, 30 + fall * 16), 6, 9, lit(lolly)).detail().see_through(1 - fall * 0.5);
    }
}

// He only wanted a look.
void snacker(Drawing& d, const Moment& m) {
    constexpr InRoom in{54, 4};
    d.part();
    d.blob(in({{56, 32}, {58, 14}, {70, 5}, {92, 5}, {104, 14}, {106, 32}}), skin).depth(24);
    for (int i = 0; i < 8; ++i) {
        d.part();
        d.circle(in(62 + i * 5.4, 7 - std::sin(i * 0.45) * 2), 40, i % 3 ? bark : rose).depth(8);  // curlers
    }
    for (const double x : {70.0, 92.0}) {
        d.part();
        d.circle(in(x, 19), 72, cream).flat();
        d.circle(in(x + m.wave() * 2, 19.6), 30, teal).detail();
        d.circle(in(x + m.wave() * 2, 19.6), 15, ink).detail();
        d.part();
        d.stroke(curve({in(x - 5, 12.4), in(x, 10.8), in(x + 5, 12.4)}), {8}, bark);
    }
    d.part();
    d.circle(in(81, 25), 38, rose).depth(9);
    // The fingers come last and hang over the lower edge of the face at 32. i % 2 starts every
    // second one 1 lower, and its nail with it.
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.stroke({in(97 + i * 4, 33), in(97 + i * 4, 27 + i % 2)}, {22, 18}, skin).depth(5);
        in.box(d, 96 + i * 4, 26 + i % 2, 98 + i * 4, 28 + i % 2, rose, 6).detail();
    }
}

// Only the band and the shivers give a size, and it has to fit the numbers in their painters. The
// painters cannot be named from other files, so the string is what a picture goes by.
const Table<Motif> pictures{
    {"freezer_lobster", lobster}, {"freezer_band", band, 416, 56}, {"freezer_nofishing", no_fishing},
    {"freezer_plea", plea},       {"freezer_caveman", caveman},    {"freezer_homerun", home_run},
    {"freezer_berg", iceberg},    {"freezer_turkey", turkey},      {"freezer_shivers", shivers, 448, 160},
    {"freezer_melting", melting}, {"freezer_snacker", snacker}};

}  // namespace

}  // namespace art
