/*
 * Looks up, by name, what accompanies a tune. Each groove is a pair of texts in the language of
 * the recipes, one for the first part and one for the parts that contrast, and each text gives a
 * bass, a chop, drums and hats in that order. Nothing is parsed here: the texts are constants, and
 * whoever asks for a groove gets them as they stand. So the compiler notices no slip in a pattern;
 * it shows only when a recipe that uses the groove is read or heard.
 */
#include "game/stand_ins/grooves.h"

#include "game/stand_ins/synthesizer.h"

namespace {

// Neighbouring literals are joined with nothing between them, so the space before each closing
// quote that is followed by "drums" must stay, or the last chop pattern and that word would run
// together. The comma after the first hats is what parts the two texts: without it they would
// become one, and other would be left null. Swing, where there is any, stands once, at the head of
// the first text. The number of bass signs matters beyond the sound: critic.cpp counts 3 beats for
// six signs, as in waltz, 3.5 for seven, as in lurch, and otherwise 4.
constexpr Groove grooves[] = {
    {"ragtime",
     "swing 0.15 bass 1.5.1.3. 1.5.1.5. chop ..1...1. "
     "drums k..ks... k..ks... k..ks... k..ks.ss hats h.hhh.hh",
     "bass 1--5--8-*3 1.1.1.1. chop 1--1--1-*3 1.1.1.1. "
     "drums k..k..s.*3 k.k.ssss hats w..w..w.*3 ........"},
    {"western",
     "bass 1.....5. 1...5.3. chop ....1... "
     "drums k.....s.....*3 k.....s.s.ss hats w.ww.ww.ww.w",
     "bass 1---5--- chop 1--1--1- "
     "drums k.....k.....*3 k.....ssssss hats h..h..h..h.."},
    {"habanera",
     "bass 1..15.5. chop ..1...1. "
     "drums k..ks.k.*3 k..ks.ss hats w.w.w.ww",
     "bass 1---5--- 1---3-5- chop 1.1.1.11 "
     "drums k...s.s.*3 k.s.ssss hats h.h.h.h."},
    {"polka",
     "bass 1.5.1.5. chop .1.1.1.1 "
     "drums k.s.k.s.*3 k.s.k.ss hats .h.h.h.h",
     "bass 1...5... 1.3.5.8. chop .11..11. "
     "drums k...s...*3 k.sss.ss hats w.www.ww"},
    {"boogie",
     "swing 0.14 bass 1.3.5.6. 8.6.5.3. chop ..1...1. "
     "drums k.s.k.s.*3 k.s.ksss hats h.hhh.hh",
     "bass 1.......*2 1.3.5.6. 8.8.8.8. chop 1.......*2 ..1...1. 1.1.1.1. "
     "drums k.......*2 k.s.k.s. s.s.ssss hats ........*2 h.hhh.hh*2"},
    {"shanty",
     "bass 1.....5..... chop ..1..1..1..1 "
     "drums k.....s.....*3 k.....s..s.s hats h..h.hh..h.h",
     "bass 1..1..5..5.. chop 1.....1..... "
     "drums k..t..k..t..*3 k..s.ss.ssss hats w.....w....."},
    {"scurry",
     "bass 1.1.5.1. 1.1.5.3. chop ...1...1 "
     "drums k..ks..k*3 k..ks.ss hats h.hhh.hhh.hhh.hh",
     "bass 1...1... 5...5... chop .1.1.1.1 "
     "drums k.k.s...*3 k.k.ssss hats w.w.w.w."},
    {"bossa",
     "bass 1..15..5 chop 7..7..7...7..7.. "
     "drums k..kk..k hats w..w..w...w..w..",
     "bass 1---5--- chop ..7...77 "
     "drums k..ks..k*3 k..ks.ss hats hhhhhhhh"},
    {"float",
     "bass 1------- chop ..7..7.. "
     "drums k.......*3 k.....k. hats h..h..h.",
     "bass 1---5--- 8---5--- chop 7.7.7.7. "
     "drums k...s...*3 k...s..s hats h.h.h.h."},
    {"funk",
     "bass 1..1..8...5.7... 1..1..8...7.5.1. chop ....7..7....7... "
     "drums k..ks..k.kk.s...*3 k..ks..k.kk.s.ss hats h.h.h.h.h.h.h.o.",
     "bass 1.1.1.1.5.5.7.7. chop 7.....7.....7... "
     "drums k...s...k...s...*3 k.s.k.s.ssssssss hats hhhhhhhhhhhhhhhh"},
    {"dub",
     "swing 0.1 bass 1..1.35. ....1.1. chop .7.7.7.7 "
     "drums ....s..k*3 ....s.ss hats h.hhh.hh",
     "bass 1...5... 1...3.5. chop ..7...7. "
     "drums k...s...*3 k...s.ts hats w.w.w.w."},
    {"stamp",
     "bass 1.1.8.1.1.1.8.7. chop 1.....1..1...... "
     "drums k.k.k.k. hats .h.h.h.h .h.htt.h",
     "bass 1.......1...1... chop 1.1.1.1. "
     "drums k.k.s.k.*3 k.k.ssss hats hhhhhhhh"},
    {"glass",
     "bass 1..1..5. chop .7..7..7 "
     "drums k..c..k.*3 k..c.kcc hats h.h.hhh.",
     "bass 1-----5- chop 7--7--7- "
     "drums k...c...*3 k.c.cccc hats h..h..h."},
    {"waltz",
     "bass 1..... chop ..1.1. "
     "drums k..... k....s hats ..h.h.",
     "bass 1...5. chop 1..... "
     "drums k...s.*3 k.ssss hats h.h.h."},
    {"hush",
     "bass 1------- chop ....1... "
     "drums ........ hats w...w...",
     "bass 1---5--- chop 1------- "
     "drums k....... hats w..w..w."},
    {"metal",
     "bass 1.111.111.111.58 chop 1.......1....... "
     "drums k.kks.kkk.kks.kk*3 k.kks.kkssssssss hats h...h...h...h...",
     "bass 1-------5---4--- chop 1--------------- "
     "drums k.......s.......*3 k...s...ssssssss hats o...o...o...o..."},
    {"anthem",
     "bass 1.1.5.1. 1.1.5.8. chop 1---1--- "
     "drums k.s.k.s.*3 k.s.ksss hats hhhhhhhh",
     "bass 1---8--- 7---5--- chop 1------- "
     "drums k...s...*3 k.ssssss hats o...o..."},
    {"toms",
     "bass 1.......1...5... chop 1--------------- "
     "drums t..t..t.k..t..t. hats ....w.......w...",
     "bass 1.1.1.1. chop 1.1.1... "
     "drums k.ttk.tt*3 k.ttssss hats w...w..."},
    {"ballad",
     "bass 1---5-3- chop ..7...7. "
     "drums k...s..k*3 k...s.ss hats h.h.h.h.",
     "bass 1------- 5---1--- chop 7---7--- "
     "drums k....... hats ....h..."},
    {"tarantella",
     "bass 1..5..1..5.. chop .11.11.11.11 "
     "drums k..s..k..s..*3 k..s..s.ssss hats h.hh.hh.hh.h",
     "bass 1.....5..... chop ..1..1..1..1 "
     "drums k.....s.....*3 k..s..ssssss hats w..w..w..w.."},
    {"train",
     "bass 1.5.1.5. chop .1.1.1.1 "
     "drums k.sss.ssk.sss.ss hats ........ .....o..",
     "bass 1.1.1.1. 5.5.5.5. chop 1..1..1. "
     "drums k.k.s.sskkk.s.ss hats h.h.h.h."},
    {"baroque",
     "bass 1.2.3.5. 8.7.6.5. chop 1---1--- "
     "drums k...t...*3 k...t.tt hats ........",
     "bass 1---3---5---3--- chop ..1...1. "
     "drums k.......*3 k...ssss hats w...w..."},
    {"creak",
     "bass 1.....5..... chop ...1.....1.. "
     "drums k........... k........t.. hats ...w.....w.w",
     "bass 1----------- chop 1.....1..... "
     "drums k.....t..... hats w..w..w..w.."},
    {"chase",
     "bass 18181818 chop .1.1.1.1 "
     "drums k.s.k.s.*3 k.s.ksss hats hohohoho",
     "bass 1.1.1.1.5.5.5.5. chop 1..1..1. "
     "drums k.k.k.k.*3 ssssssssssssssss hats h.h.h.h."},
    {"lurch",
     "bass 1.5.1.5 chop .1.1.11 "
     "drums k.s.k.s*3 k.s.kss hats h.h.hhh",
     "bass 1---5-- chop 1...1.. "
     "drums k...s..*3 k.s.sss hats w.w.w.."},
    {"drip",
     "bass 1...5... chop ...7..7. "
     "drums k.......*3 k.....t. hats w..w...w....w...",
     "bass 1------- chop ..7..7.. "
     "drums ........ hats h..h...."},
    {"jitter",
     "bass 1..1..1..1..1.2. chop ..7..7....7..7.. "
     "drums k..k..s...k.s... hats h.hhh.h.h.hhh.h.",
     "bass 1---1---2---1--- chop 7.......7....... "
     "drums k.......s.......*3 k...s.s.ssssssss hats h.h.h.h.h.h.h.h."},
    {"tabor",
     "bass 1---5--- 1---3-5- chop 1--1--1- "
     "drums k..t.t..*3 k..t.ttt hats w...w...",
     "bass 1...5... chop ..1...1. "
     "drums k.t.k.tt*3 k.t.tttt hats w.w.w.w."},
    {"gallop",
     "bass 1.111.111.115.55 chop ..1...1...1...1. "
     "drums k.ssk.ssk.ssk.ss hats h...h...h...h...",
     "bass 1---5--- chop 1..1..1. "
     "drums k...s...*3 k.s.ssss hats w.w.w.w."},
    {"camel",
     "bass 1..1..5. chop ...1..1. "
     "drums k..t..t.*3 k..t.ttt hats w.wwwww.",
     "bass 1---5--- chop 1--1--1- "
     "drums t..t..t.*3 t.t.tttt hats w...w..."},
    {"rush",
     "bass 1188118811881188 chop ..1...1...1...1. "
     "drums k.s.k.s.k.s.k.ss hats hhh.hhh.hhh.hhh.",
     "bass 1.1.1.1.5.5.7.7. chop 1--1--1- "
     "drums k.k.s.k.*3 k.k.ssss hats o...o..."},
    {"strut",
     "swing 0.06 bass 1..1..5...1.8.5. chop ....1.....1..1.. "
     "drums k...s..k..k.s...*3 k...s..k..k.s.ss hats h.h.h.h.h.h.h.o.",
     "bass 1---5--- 1---3-5- chop 1--1--1- "
     "drums k...s.k.*3 k...ssss hats h.h.h.h."},
    {"lounge",
     "swing 0.12 bass 1--.5--. chop ..7...7. "
     "drums k...s..k hats h.h.h.hh",
     "bass 1---3---5---3--- chop 7---7--7 "
     "drums k...s... hats w.w.w.ww"},
};

}  // namespace

// An unknown name gives nullptr, so test the result before reading first or other. The table and
// its literals last as long as the program, and nobody has to free them. When adding a groove,
// give it an opening bar of its own: critic.cpp compares the bass and drum signs of two songs'
// first bars, and anthem and chase, whose drums both open with k.s.k.s., differ there only in the
// bass.
const Groove* groove_named(std::string_view name) { return synth::named(grooves, name); }
