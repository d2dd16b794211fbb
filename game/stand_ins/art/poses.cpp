/*
 * Turns the name of a sprite and a frame number into the pose of a figure. The name picks a row of
 * key poses from the table, or the idle row if nothing fits; the frame then falls between two
 * neighbouring keys, and their numbers are blended. The row's way of running decides how frames
 * spread over the keys: once through to the end, round and round, a full turn, or a stride whose
 * second half is the first with the sides swapped. The table is constant and the functions change
 * no pose they are given, so the same name and frame give the same pose.
 */
#include "game/stand_ins/art/poses.h"

#include <algorithm>
#include <cmath>

#include "game/stand_ins/art/table.h"

namespace art {

namespace {

using enum Face;

// Every motion of a figure with two arms and two legs. To change how somebody moves, change the numbers here.
// clang-format off
const Table<Motion> motions{
    //   lean head  arm elbow far arm    leg knee far leg   turn lift stretch stream face
    {"idle alphaidle shotgunidle firemouthidle firemouthintro firemouthend", Run::cycle, {
        {  -7,   4,  -50,  92,  -30, 100,   15,  -4,  -17,  -2,    0,  0, 1.01,  22, calm},
        {  -2,   2,  -56,  98,  -34, 106,   19, -17,  -17, -12,    0,  0, 0.97,  32, calm},
        {  -7,  -3,  -50,  92,  -30, 100,   15,  -4,  -17,  -2,    0,  0, 1.02,  26, smug},
        {  -2,  -1,  -56,  98,  -34, 106,   19, -17,  -17, -12,    0,  0, 0.97,  36, calm}}},
    {"idle1 idle4", Run::cycle, {  // a stretch and a yawn
        {   0,   0,   10,  30,  -10,  30,   10,  -6,  -12,  -6,    0,  0, 0.98,  12, calm},
        { -16, -20,  150,  40, -150,  40,   14,  -4,  -16,  -2,    0,  0, 1.08,  12, wild},
        { -18, -26,  164,  20, -166,  20,   14,  -4,  -16,  -2,    0,  0, 1.10,  16, wild},
        {  14,  14,   10,  20,    0,  20,   16, -24,  -12, -20,    0,  0, 0.93,  20, asleep}}},
    {"idle2 idle5", Run::cycle, {  // scratches the head, to no avail
        {   2,  -6,   20,  30,  140,  60,   10,  -6,  -12,  -6,    0,  0, 1.00,  12, calm},
        {   4,  14,   24,  30,  150,  74,   12, -12,  -12, -10,    0,  0, 0.97,  18, smug},
        {   2,  -6,   20,  30,  136,  56,   10,  -6,  -12,  -6,    0,  0, 1.00,  12, calm},
        {  -6, -14,  -50,  92,  -30, 100,   16,  -4,  -18,  -2,    0,  0, 1.02,  26, happy}}},
    {"idle3 idle6", Run::stride, {  // boxes with somebody who isn't there
        {  12,  -4,   84,  10,   40, 100,   26, -30,  -24, -10,    0,  0, 0.96,  40, mad},
        {   4,  -2,   40,  96,   46,  96,   22, -16,  -20, -16,    0,  4, 1.02,  20, smug}}},
    {"idlevomit idlevomitblood", Run::cycle, {  // holds its belly, gulps, and bends over for the last third
        {   2,   0,   30,  96,   20, 100,   12,  -6,  -12,  -6,    0,  0, 1.00,  12, calm},
        {  10,  12,   26, 110,   22, 112,   14, -14,  -10, -14,    0,  0, 0.97,  12, dizzy},
        {  16,  18,   24, 112,   24, 112,   18, -24,  -10, -24,    0,  0, 0.94,  14, hurt},
        { -12, -24,   20, 112,   22, 112,   14,  -8,  -14,  -6,    0,  0, 1.05,  16, scared},
        {  62,  22,   16, 100,   20, 104,   34, -44,  -12, -34,    0,  0, 0.92,  30, hurt},
        {  54,  14,   16, 104,   20, 108,   30, -38,  -12, -30,    0,  0, 0.95,  24, wild}}},
    {"walk move pistolwalk shotgunwalk", Run::stride, {
        {   5,   0,  -34,  18,    34,  40,   30, -10,  -28, -14,    0,  0, 1.00,  30, calm},
        {   8,   4,  -26,  20,    26,  36,   20, -28,  -16, -44,    0,  0, 0.96,  36, calm},
        {   5,   0,   -4,  24,     4,  30,    2,  -6,    8, -66,    0,  0, 1.02,  30, calm},
        {   3,  -3,   20,  30,   -20,  22,  -14,  -4,   30, -46,    0,  2, 1.04,  24, calm}}},
    {"mach1 run slaprun chase firemouth ratmountattack lonerozudev_dash", Run::stride, {
        {  20,  -8,  -58,  60,    52,  80,   48, -18,  -42, -46,    0,  3, 1.00,  62, happy},
        {  24,  -8,  -40,  66,    38,  84,   26, -48,  -24, -92,    0,  0, 0.95,  68, happy},
        {  20,  -8,    0,  74,     0,  80,   -6, -18,   28,-112,    0,  0, 1.02,  62, happy},
        {  18,  -8,   36,  84,   -40,  64,  -38,  -8,   62, -84,    0,  4, 1.05,  56, happy}}},
    {"mach mach2 rollgetup fallmach", Run::stride, {
        {  36, -16,  -84,  62,    62,  60,   66, -22,  -56, -50,    0,  6, 1.04,  80, strained},
        {  40, -18,  -52,  72,    36,  70,   34, -62,  -30,-106,    0,  1, 0.94,  86, strained},
        {  36, -16,    0,  74,     0,  80,   -8, -24,   38,-120,    0,  0, 1.02,  80, strained},
        {  34, -14,   44,  64,   -56,  66,  -56,  -6,   80, -92,    0,  6, 1.08,  76, strained}}, 0.4, 0.35},
    {"mach4 mach3 mach3hit dashpadmach", Run::stride, {
        {  52, -34, -112,  20,   -96,  16,   80, -20,  -70, -40,    0,  1, 0.98,  92, mad},
        {  56, -36, -106,  12,  -102,  22,   40, -66,  -34,-110,    0,  0, 0.93,  98, mad},
        {  52, -34,  -98,  16,  -110,  12,   -8, -30,   46,-120,    0,  1, 0.98,  94, mad},
        {  50, -32, -104,  22,  -104,  18,  -66,  -8,   90, -96,    0,  2, 1.00,  90, mad}}, 0.75, 0.7},
    {"crazyrun", Run::stride, {
        {  78, -60, -100,   2,   -86,   4,   96, -20,  -80, -30,   -4,  1, 0.86, 100, wild},
        {  84, -62,  -90,   6,   -98,   0,   50, -70,  -40,-110,    0,  0, 0.81,  90, wild},
        {  78, -60, -102,   0,   -84,   6,  -10, -40,   50,-120,   -4,  2, 0.86, 100, wild},
        {  82, -56,  -88,   4,  -100,   2,  -80, -10,   96, -90,   -2,  1, 0.83,  92, wild}}, 1, 1},

    {"jump jump2 mortjumpstart cheesepepjumpstart lonerozudev_jumpstart shotgunjump spinjump bounce ratmountgroundpound", Run::once, {
        {   6,  -4,   30,  20,   -30,  20,   30, -60,    8, -40,    0,  0, 0.86,  20, strained},
        {   4, -12,  -60,  30,   158,  -6,   62, -80,  -20, -20,    0,  4, 1.16,  10, happy},
        {   4,  -8,  -70,  36,   146,   6,   54, -70,  -26, -36,    0,  6, 1.06,  20, happy},
        {   2,   0,  -80,  40,   120,  20,   44, -60,  -24, -50,    0,  6, 1.00,  60, calm}}},
    {"ghostjump mortjump cheesepepjump kungfujump trashjump ratmountdashjump lonerozudev_dashjump lonerozudev_jump ratmountballoonend1 noisebombspinjump boxxedpepair", Run::cycle, {  // as long as it takes
        {   4,  -8,  -70,  36,  146,   6,   54, -70,  -26, -36,    0,  6, 1.06,  20, happy},
        {   2,  -2,  -78,  40,  134,  14,   46, -62,  -24, -46,    0,  6, 1.02,  50, happy}}},
    {"fall fall2 jumpfall breakdanceuppercutend machfreefall ratmountballoonend2 ratmountballoonend3 ratmountgroundpoundfall", Run::cycle, {
        {  -2,   8, -120,  20,   128,  20,   24, -40,  -20, -50,    0,  4, 1.04, 165, scared},
        {   0,  10, -142,  34,   148, -10,   12, -28,  -30, -30,    0,  4, 1.06, 175, scared}}},
    {"shotgunfall knightpepfall", Run::cycle, {  // what it holds points ahead
        {  -2,   8,  104,  40,  -124,  20,   24, -40,  -20, -50,    0,  4, 1.04, 165, scared},
        {   0,  10,  116,  34,  -140,  24,   12, -28,  -30, -30,    0,  4, 1.06, 175, scared}}},
    {"land land2 jumpland shotgunland", Run::once, {
        {  26,  14,  -60,  10,    70,  10,   50, -94,   20, -88,    0,  0, 0.80, 140, strained},
        {  14,   6,  -30,  20,    36,  20,   34, -60,    4, -50,    0,  0, 0.94,  60, calm},
        {   4,   0,   10,  24,    -8,  24,   10, -10,   -8,  -8,    0,  0, 1.03,  10, calm}}},
    {"crouch duck hidden crouchstart couchstart shotgunduck shotgungoduck godown", Run::cycle, {
        {  40, -22,   40,  50,    10,  60,   86,-138,   64,-132,    0,  0, 0.84,  10, calm},
        {  42, -24,   44,  54,    14,  64,   86,-138,   64,-132,    0,  0, 0.81,  16, calm}}},
    {"crawl crouchmove", Run::stride, {
        {  66, -50,   64,  20,   -10,  50,   92,-120,   40,-130,    0,  0, 0.86,  30, calm},
        {  68, -52,   30,  30,    30,  30,   66,-130,   66,-120,    0,  0, 0.84,  36, calm}}},
    {"crouchjump crouchfall", Run::cycle, {
        {  44, -24,   90,  20,   -40,  60,   90,-130,   70,-130,    0,  4, 0.86, 120, strained},
        {  46, -24,  100,  30,   -50,  60,   94,-134,   74,-132,    0,  5, 0.86, 140, strained}}},
    {"crouchslip crouchslide slide backslide jumpdive2 sjumpcancelslide sjumpcancelland", Run::cycle, {
        { -66,  56,  -40,  10,  -110,  10,   92, -10,   70, -60,    0,  0, 0.92,  80, happy},
        { -68,  58,  -46,  16,  -116,   6,   94, -12,   66, -56,    0,  0, 0.90,  90, happy}}, 0, 0.4},
    {"machslidestart machslide machslideend skid", Run::cycle, {
        { -30,  12,   74,  20,    50,  50,   52,  -4,   14, -54,    0,  0, 0.94,  70, strained},
        { -34,  14,   80,  14,    58,  44,   54,  -6,   12, -50,    0,  0, 0.92,  84, strained}}, 0, 0.2},
    {"machslideboost mach3boost", Run::once, {
        { -36,  20,   80,  20,    60,  40,   56,  -4,   10, -60,    0,  0, 0.90,  80, mad},
        { -20,  10, -100,  30,   -80,  30,   40, -20,  -10, -70,    0,  0, 0.94,  30, mad},
        {  34, -20, -110,  40,   -90,  40,   60, -70,  -50, -40,    0,  0, 1.06,  90, mad}}, 0, 0.4},
    {"machslideboostfall machslideboost3fall", Run::cycle, {  // and waits like that for the ground
        {  34, -20, -110,  40,   -90,  40,   60, -70,  -50, -40,    0,  0, 1.06,  90, mad},
        {  32, -18, -116,  34,   -96,  34,   56, -64,  -46, -46,    0,  0, 1.04, 100, mad}}, 0, 0.4},
    {"machroll tumble roll ball barrelroll crouchroll backflip suplexcancel Sjumpcancelstart", Run::spin, {
        {  64, 110,   70,  90,    50, 100,  128,-150,  116,-146,    0,  1, 0.96,  90, strained},
        {  64, 110,   70,  90,    50, 100,  128,-150,  116,-146,  180,  1, 0.96, -90, strained},
        {  64, 110,   70,  90,    50, 100,  128,-150,  116,-146,  360,  1, 0.96,-270, strained}}, 0, 0.4},
    {"dive jumpdive1 jetpack fly rocketslide Sjumpcancel", Run::cycle, {
        {  70, -30,  108,   0,    96,   6,  -84,  -8,  -96, -14,   22,  6, 1.10,  96, mad},
        {  70, -30,  112,   0,   100,   2,  -88, -14,  -92,  -6,   22,  6, 1.12, 104, mad}}, 0, 0.6},
    {"divekick", Run::cycle, {  // one boot first
        { -58,  44,  -40,  20,  -110,  30,   92,  -2,   84,-120,    0,  6, 1.06,  96, mad},
        { -60,  46,  -48,  16,  -118,  24,   94,  -6,   80,-116,    0,  6, 1.08, 106, mad}}, 0, 0.6},
    {"walljumpstart secondjump1 mach3jump longjump", Run::once, {
        {  30, -16,  -60,  60,    70,  80,   60, -80,  -30, -60,    0,  0, 0.86,  60, strained},
        {  30, -20,  120,  20,   -90,  30,   86, -40,  -76, -10,    0,  8, 1.14,  70, happy},
        {  34, -20,  100,  30,   -80,  40,   78, -50,  -70, -30,    0,  8, 1.06,  80, happy}}, 0, 0.3},
    {"walljumpend secondjump2 playerQ_secondjump1 longjumpend mach2jump", Run::cycle, {
        {  30, -16,   96,  30,   -84,  40,   74, -56,  -64, -40,    0,  8, 1.04,  96, happy},
        {  32, -16,  104,  24,   -92,  34,   66, -48,  -72, -50,    0,  8, 1.05, 110, happy}}, 0, 0.3},
    {"climbwall machclimbwall wallclimb", Run::stride, {
        {  60, -24,  -70,  60,    60,  80,   70, -30,  -52, -50,  -72,  0, 1.04,  86, strained},
        {  60, -24,  -40,  70,    36,  84,   32, -64,  -28,-100,  -72,  0, 0.98,  92, strained},
        {  60, -24,   10,  84,   -10,  84,  -10, -30,   40,-116,  -72,  0, 1.02,  86, strained},
        {  60, -24,   48,  90,   -56,  66,  -54, -10,   78, -90,  -72,  0, 1.06,  80, strained}}, 0.5, 0.3},
    {"clownwallclimb", Run::cycle, {  // low on the board, which stands on the wall
        {  66, -50,   64,  20,  -40,  50,   92,-130,   60,-130,    0,  0, 0.80,  80, strained},
        {  68, -52,   56,  30,  -50,  50,   92,-130,   60,-130,    0,  0, 0.78,  90, strained}}, 0, 0.3},
    {"clingwall", Run::cycle, {
        {   8, -30,  140,  10,   120,  20,   70,-100,   40, -90,    0,  4, 1.00,  20, strained},
        {   8, -34,  140,  10,   120,  20,   72,-104,   42, -94,    0,  3, 0.98,  30, strained}}},
    {"wallcling wallclingstart", Run::cycle, {  // its back to the wall, ready to spring off
        {  16, -16,  -76, -76,   -54, -60,   50,-120,   14,-100,    0,  4, 1.00,  20, strained},
        {  20, -18,  -78, -78,   -56, -62,   56,-126,   18,-106,    0,  3, 0.97,  30, strained}}},
    {"hitwall wallsplat mach3hitwall", Run::once, {
        {   0,  30, -120,  20,   120,  20,   60, -20,  -60, -20,    0, 10, 0.80,  90, hurt},
        {  -6,  10, -100,  30,   100,  30,   40, -30,  -40, -30,    0,  8, 1.10, 140, dizzy},
        { -10, -10,  -60,  30,    60,  30,   20, -40,  -20, -40,    0,  4, 1.02, 170, dizzy}}},
    {"ladder laddermove climb", Run::stride, {
        {   6, -16,  158,  10,   110,  50,   54, -90,   10, -30,    0,  0, 1.00,  10, calm},
        {   6, -16,  134,  30,   134,  30,   30, -60,   30, -60,    0,  0, 1.03,  14, calm}}},
    {"ratballoon ratmountballoon mrpinch", Run::cycle, {  // hangs on with both hands
        {  -4,  -8,  170,   6,  -176,   6,   16, -30,  -12, -24,    0,  6, 1.06,  20, happy},
        {   6,  -4,  166,   8,  -170,   8,  -10, -24,   20, -36,    0,  6, 1.06,  30, happy}}},
    {"hang", Run::cycle, {  // below a rail, whose height the hands have to meet
        {  -4,  -8,  170,   6,  -176,   6,   46, -80,   10, -60,    0,-22, 1.06,  20, happy},
        {   6,  -4,  166,   8,  -170,   8,   10, -60,   46, -80,    0,-22, 1.06,  30, happy}}},
    {"hangwalk", Run::stride, {
        {  -4,  -8,  166,   6,   150,  30,   50, -80,   -4, -40,    0,-22, 1.06,  24, strained},
        {   4,  -4,  176,   6,   160,  10,   20, -70,   20, -90,    0,-22, 1.06,  30, strained}}},
    {"ladderdown", Run::cycle, {
        {   2,  20,  160,   8,   150,  10,   20, -20,    0, -10,    0,  0, 1.04, 160, happy},
        {   2,  24,  164,   4,   154,   6,   24, -24,    4, -14,    0,  0, 1.05, 172, happy}}},

    {"superjumpprep superjumppreplight stompprep charge Sjumpstart", Run::cycle, {
        {  30, -40,  -50,  10,   -70,  10,   84,-132,   60,-126,    0,  0, 0.80,  20, strained},
        {  28, -42,  -56,  14,   -76,  14,   84,-132,   60,-126,    0,  0, 0.74,  30, mad}}},
    {"superjumpright superjumpleft", Run::stride, {  // shuffles along like that
        {  30, -40,  -50,  10,   -70,  10,   84, -92,   40,-124,    0,  0, 0.80,  20, strained},
        {  28, -42,  -56,  14,   -76,  14,   66,-118,   84,-142,    0,  0, 0.76,  30, mad}}},
    {"superjump Sjump uppunch uppercutfinishingblow breakdanceuppercut superspringplayer", Run::cycle, {
        {   0, -30,  178,   0,   -10,  10,   14, -10,  -10, -20,    0,  4, 1.10,   4, mad},
        {   0, -30,  184,   0,   -16,  16,   20, -20,  -14, -10,    0,  4, 1.14,   0, mad}}, 0, 0.5},
    {"superjumpland hitceiling", Run::once, {
        {   0,  40, -150,  10,   150,  10,   60, -90,  -40, -90,    0, 10, 0.74,   0, hurt},
        {   4,  20, -110,  30,   110,  30,   40, -60,  -30, -60,    0,  8, 1.06,  60, dizzy}}},
    {"bodyslamstart stompstart groundpoundstart poundcancel1", Run::once, {
        {  10, -10,   80,  60,   100,  60,   70,-110,   50,-110,  -60,  8, 0.94,  60, smug},
        {  14,   0,   90,  70,   110,  70,   90,-130,   70,-130,  170,  9, 0.90,  90, smug},
        {  10,   8, -150,  20,   150,  20,   80, -90,   60, -90,  360,  8, 1.04, 170, mad}}},
    {"bodyslamfall bodyslam stomp groundpound facestomp piledriver", Run::cycle, {
        {   0,  18,  156,   6,  -156,   6,   88, -84,   70, -76,    0,  3, 1.14, 180, mad},
        {   0,  20,  164,   0,  -164,   0,   88, -80,   70, -72,    0,  3, 1.18, 174, mad}}, 0, 0.3},
    {"freefall", Run::cycle, {  // such a long way down: it paddles with all it has
        {  50, -36,  112,  36,   214, -20,  -36,-104,  -70, -60,    0,  8, 1.00, 180, wild},
        {  46, -30,  196, -16,   116,  40,  -74, -64,  -32,-108,    0,  8, 1.02, 172, wild}}, 0, 0.3},
    {"shotgunjump3", Run::cycle, {  // what it holds points down
        {   0,  18,   52,   6,  -156,   6,   88, -84,   70, -76,    0,  3, 1.14, 180, mad},
        {   0,  20,   58,   0,  -164,   0,   88, -80,   70, -72,    0,  3, 1.18, 174, mad}}, 0, 0.3},
    {"bodyslamland piledriverland poundcancel2 groundpoundland slam shotgunjump2", Run::once, {
        {   0,  24,   84,   0,   -84,   0,   92,-100,  -60, -80,    0,  0, 0.56, 170, mad},
        {   2,  14,   70,  20,   -70,  20,   74,-100,   30, -96,    0,  0, 0.84, 120, smug},
        {   4,   4,   30,  30,   -30,  30,   30, -44,   -6, -40,    0,  0, 1.02,  20, smug}}},

    {"punch machpunch1 suplexmash1 suplexmash3 suplexmash5 suplexmash7 finishingblow1 finishingblow3 finishingblow5 "
     "attack mortattack slap1 kungfu1 kungfu3 throw", Run::once, {
        { -14,   4,  -80,  90,    50,  70,   14, -20,  -20, -16,    0,  0, 0.97,  20, smug},
        {  30, -14,   92,   0,   -60,  60,   44, -40,  -46, -10,    0,  0, 1.06,  80, mad},
        {  26, -12,   88,   4,   -56,  60,   42, -40,  -44, -12,    0,  0, 1.02,  60, mad},
        {  12,  -4,   50,  40,   -20,  50,   24, -24,  -24, -10,    0,  0, 1.00,  20, calm}}},
    {"machpunch2 suplexmash2 suplexmash4 suplexmash6 finishingblow2 finishingblow4 slap2 kungfu2", Run::once, {
        { -10,   4,   50,  70,   -80,  90,  -20, -16,   14, -20,    0,  0, 0.97,  20, smug},
        {  34, -14,  -60,  60,    96,   0,  -46, -10,   44, -40,    0,  0, 1.06,  80, mad},
        {  28, -12,  -56,  60,    90,   4,  -44, -12,   42, -40,    0,  0, 1.02,  60, mad},
        {  10,  -4,  -10,  50,    50,  40,  -24, -10,   24, -24,    0,  0, 1.00,  20, calm}}},
    // Struck in the air, and held until the landing: a kick, a fist, both feet
    {"kungfuair1transition", Run::once, {
        {  20,  10,   30,  90,    20,  90,   80,-120,   60,-120,    0,  4, 0.90,  20, mad},
        { -26,  20,  -50,  60,   -80,  40,   98,   0,   50,-120,    0,  4, 1.06,  70, mad}}},
    {"kungfuair1", Run::cycle, {
        { -26,  20,  -50,  60,   -80,  40,   98,   0,   50,-120,    0,  4, 1.04,  80, mad},
        { -28,  20,  -56,  60,   -74,  40,  100,   0,   56,-126,    0,  4, 1.02,  90, mad}}, 0, 0.3},
    {"kungfuair2transition", Run::once, {
        { -14,   4,  -80,  90,    50,  70,   60,-100,   30,-100,    0,  4, 0.92,  20, mad},
        {  50, -34,  100,   0,   -60,  70,  -40, -40,  -70, -10,    0,  4, 1.08,  80, mad}}},
    {"kungfuair2", Run::cycle, {
        {  50, -34,  100,   0,   -60,  70,  -40, -40,  -70, -10,    0,  4, 1.06,  80, mad},
        {  52, -36,  104,   0,   -54,  76,  -46, -34,  -64, -16,    0,  4, 1.04,  90, mad}}, 0, 0.3},
    {"kungfuair3transition", Run::once, {
        {  30,  10,   40,  90,    30,  90,   90,-130,   90,-130,    0,  4, 0.88,  20, mad},
        { -56,  40,  -30,  20,   -50,  20,  100,   0,   88,  -6,    0,  4, 1.06,  70, mad}}},
    {"kungfuair3", Run::cycle, {
        { -56,  40,  -30,  20,   -50,  20,  100,   0,   88,  -6,    0,  4, 1.04,  80, mad},
        { -58,  40,  -36,  24,   -44,  24,  102,   0,   92,  -8,    0,  4, 1.02,  90, mad}}, 0, 0.3},
    {"rozudev_punch", Run::stride, {  // fists first, as long as it lasts
        {  44, -28,   92,   0,   -70,  80,   70, -60,  -60, -20,    0,  4, 1.06,  90, mad},
        {  46, -30,   96,   0,   -60,  90,    0, -70,   40,-100,    0,  2, 1.02,  96, mad}}, 0.4, 0.6},
    {"backkick kick", Run::once, {
        {  20,  -4,   60,  60,    30,  60,   60,-100,  -10, -10,    0,  0, 0.95,  20, smug},
        { -40,  30,  -60,  40,   -90,  30,   96,   0,  -10, -10,    0,  0, 1.06,  60, mad},
        { -20,  14,  -30,  40,   -50,  30,   70, -40,  -10, -10,    0,  0, 1.00,  40, calm}}},
    {"shoulder shoulderstart shoulderloop tackle shoulderbash", Run::stride, {
        {  40,  10,   40, 100,   -60,  60,   60, -30,  -50, -40,    0,  2, 1.04,  80, mad},
        {  42,  12,   44, 104,   -50,  60,    4, -30,   30,-100,    0,  0, 0.98,  90, mad}}, 0.3, 0.4},
    {"suplexdash grab dash morthook attackdash airdash1 airdash2 lunge shotgunsuplexdash suplexdashjump haulingstart "
     "firemouthdash", Run::cycle, {
        {  46, -34,   96,   4,    82,  10,   70, -70,  -66, -10,    0,  4, 1.10,  90, mad},
        {  48, -36,  100,   0,    88,   6,   62, -80,  -72, -16,    0,  4, 1.12,  98, mad}}, 0, 0.6},
    {"haulingidle grabidle", Run::cycle, {
        {  -4,   6,  168,   6,   160,  10,   12, -14,  -14, -12,    0,  0, 0.97,   8, strained},
        {  -6,   6,  168,   6,   160,  10,   14, -20,  -16, -18,    0,  0, 0.94,  14, strained}}},
    {"haulingwalk", Run::stride, {
        {  -4,   6,  168,   6,   160,  10,   28, -12,  -26, -14,    0,  0, 0.98,  24, strained},
        {  -6,   6,  164,   8,   164,   8,    2, -10,    8, -60,    0,  1, 1.00,  24, strained}}},
    {"haulingjump haulingfall haulingland", Run::cycle, {
        {   0,   6,  168,   6,   160,  10,   50, -70,  -20, -40,    0,  5, 1.02, 100, strained},
        {   0,   8,  172,   6,   164,  10,   44, -66,  -26, -46,    0,  5, 1.03, 140, strained}}},
    {"swingding spin firemouthspin", Run::cycle, {
        { -16,  10,   94,   0,    86,   0,   20, -30,  -30, -20,    0,  0, 1.00,  60, strained},
        { -10,  10,  -94,   0,   -86,   0,  -30, -20,   20, -30,    0,  0, 1.00, 100, dizzy}}, 0, 0.5},
    {"parry1 parry2 parry3", Run::once, {
        { -24,  10,  120, 100,    96,  60,   40, -30,  -40, -10,    0,  0, 0.94,  70, mad},
        { -10,   4,  100,  70,    80,  50,   30, -20,  -34, -10,    0,  0, 1.02,  40, smug}}},

    {"hurt hurtjump bump suplexbump mach3bump thrown rockethitwall catched "
     "outofpizza1 outofpizza2", Run::cycle, {
        { -34,  26,   70,  30,   100,  20,   70, -20,   40, -30,  -14,  6, 1.00,  60, hurt},
        { -38,  30,   90,  10,   120,   0,   80, -10,   50, -20,  -18,  7, 1.03,  70, hurt}}},
    {"hurtidle 3hpidle panic winding", Run::cycle, {
        {  26,  10,   30,  10,    10,  10,   20, -36,   -8, -30,    0,  0, 0.94,  10, hurt},
        {  32,  14,   24,   8,     4,   8,   22, -44,   -8, -38,    0,  0, 0.90,  16, hurt}}},
    {"hurtwalk 3hpwalk", Run::stride, {
        {  26,  12,    8,  10,    30,  10,   26, -20,  -22, -24,    0,  0, 0.95,  20, hurt},
        {  32,  14,   18,  10,    18,  10,    4, -24,    4, -50,    0,  0, 0.93,  20, hurt}}},
    {"scaredjump1 scaredjump2 fireass", Run::cycle, {
        {  -8, -14, -140,  30,   150,  20,   60, -90,  -30, -80,    0,  8, 1.04,  40, scared},
        {  -4, -18, -150,  10,   136,  50,  -20, -70,   64, -80,    0,  9, 1.08,  20, scared}}},
    {"fireassground", Run::cycle, {  // on what burns
        { -36,  10,  130,  20, -140,  10,   98, -14,   78, -30,    0,  0, 0.94,  70, scared},
        { -42,  14,  142,  10, -128,  20,  104, -24,   84, -16,    0,  0, 0.92,  84, scared}}, 0, 0.3},
    {"squished", Run::once, {  // flat on the floor, until it pops up again
        {   0,  10,   20,  10,   -20,  10,   14, -20,  -14, -20,    0,  0, 0.42,  10, dizzy},
        {   0,  -6,   24,  10,   -24,  10,   14, -20,  -14, -20,    0,  0, 0.38,  10, dizzy},
        {   0,   8,   20,  10,   -20,  10,   14, -20,  -14, -20,    0,  0, 0.42,  10, dizzy},
        {   0,  -6,   24,  10,   -24,  10,   14, -20,  -14, -20,    0,  0, 0.38,  10, dizzy},
        {   0,   0,   40,  10,   -40,  10,   10, -10,  -10, -10,    0,  0, 1.08,  20, dizzy}}},
    {"stunned dizzy facehurt", Run::cycle, {
        {  -6,  14,   20,  10,   -10,  10,   14, -20,  -14, -20,    0,  0, 0.96,   8, dizzy},
        {   8, -10,   10,  10,   -20,  10,   12, -26,  -14, -14,    0,  0, 0.94,  14, dizzy},
        {  10,  10,    0,  10,   -24,  10,   10, -20,  -18, -20,    0,  0, 0.96,  10, dizzy}}},
    {"facehurtup", Run::once, {
        {  84,  10,   60,  20,    20,  20,  -80, -10,  -88, -10,    0,  0, 1.00,  20, dizzy},
        {  50, -10,   30,  10,    10,  10,   80,-120,   50,-110,    0,  0, 0.94,  20, dizzy},
        {   6,   0,   10,  20,   -10,  20,   10, -10,  -10, -10,    0,  0, 1.00,  10, calm}}},
    {"dead deathend outofpizza3 outofpizza4", Run::cycle, {
        { -88,   6, -150,  10,  -110,   4,   88,   4,   76, -10,    0,  0, 1.00,  20, dizzy}}},
    {"deathstart timesup", Run::once, {
        { -10, -10, -140,  20,   150,  20,   30, -40,  -30, -40,    0, 10, 1.12,  60, scared},
        { -40,  20, -120,  20,   120,  20,   60, -20,   40, -20,    0, 12, 1.00, 120, hurt},
        { -86,   6, -110,  10,  -140,  10,   90,   0,   80, -10,    0,  0, 0.92, 160, dizzy}}},
    {"slipbanan1 slipbanan2 slipnslide currentplayer", Run::cycle, {
        { -60,  40, -100,  10,   130,  10,  110, -10,   80,  -4,    0,  8, 1.00, 100, scared},
        { -66,  44, -120,  10,   110,  30,   96, -30,   94,  -4,    0,  9, 1.02, 110, scared}}},

    {"taunt supertaunt1 pose", Run::cycle, {
        { -12,  -8,  130,  70,   -50, 110,   30,  -6,  -24,  -4,    0,  0, 1.02,  20, smug},
        {  14,  10,  -40, 110,   150,  50,  -24,  -4,   34, -30,    0,  0, 0.98,  20, happy},
        { -20,   0,  160,  10,  -150,  10,   44, -70,  -14,  -4,    0,  0, 1.04,  20, wild},
        {  24, -20,   90,   0,   110,   0,   60, -70,  -40,  -4,    0,  0, 0.98,  20, smug},
        {   0, -26,  -30, 130,    30,-130,   26, -40,  -26, -40,    0,  0, 0.92,  20, wild}}},
    {"supertaunt2 supertaunt4 dab", Run::once, {
        {   0,   0,   30,  40,   -30,  40,   10, -10,  -10, -10,    0,  0, 0.94,  10, smug},
        { -14,  34,  118,  90,   124,   0,   34,  -8,  -30,  -6,    0,  0, 1.05,  40, smug}}},
    {"supertaunt3 supertaunt5 victory bossintro levelcomplete yeah zavozo_collected", Run::once, {
        {  20,  10,   10,  60,    20,  60,   60,-100,   40,-100,    0,  0, 0.84,  20, smug},
        {  -6, -16, -160,   0,   172,   0,   40, -70,  -20, -30,    0, 10, 1.14,   0, happy},
        {  -4, -10,  -50, 110,   160,  10,   20,  -6,  -22,  -6,    0,  0, 0.94,  60, happy},
        {  -6, -12,  -50, 110,   166,   6,   20,  -4,  -22,  -4,    0,  0, 1.03,  10, happy}}},
    {"keyget", Run::once, {  // in the near hand
        {  20,  10,   20,  60,    10,  60,   60,-100,   40,-100,    0,  0, 0.84,  20, smug},
        {  -6, -16,  140,   0,  -160,   0,   40, -70,  -20, -30,    0,  4, 1.06,   0, happy},
        {  -4, -10,  118,  24,   -50, 110,   20,  -6,  -22,  -6,    0,  0, 0.94,  60, happy},
        {  -6, -12,  124,  20,   -50, 110,   20,  -4,  -22,  -4,    0,  0, 1.00,  10, happy}}},
    {"gottreasure", Run::cycle, {  // holds it up for as long as it likes
        {  -4, -10,  -50, 110,   162,   8,   20,  -6,  -22,  -6,    0,  0, 1.00,  40, happy},
        {  -6, -12,  -50, 110,   166,   6,   20,  -4,  -22,  -4,    0,  0, 1.03,  10, happy}}},
    {"breakdance breakdancestart breakdancesuper", Run::cycle, {
        {   0,   0,  -40,  10,    40,  10,   70, -20,  -70, -20,  180,  0, 1.00,  60, smug},
        {  10,   0,  -50,  10,    30,  10,  -20, -90,   60, -60,  180,  0, 0.96, 110, happy},
        {   0,   0,  -40,  10,    40,  10,  -70, -20,   70, -20,  180,  0, 1.00,  60, smug},
        { -10,   0,  -30,  10,    50,  10,   60, -60,  -20, -90,  180,  0, 0.96, 110, happy}}, 0, 0.3},
    {"player_knock playerN_knock playerV_knock playerW_knock playerQ_knock playerTF_knock videzedad_knock",
     Run::cycle, {
        {   4,   0,   96,  50,  -10,  20,   14,  -8,  -12,  -8,    0,  0, 1.00,  10, calm},
        {  10,   4,   84,  16,  -14,  24,   16, -10,  -14,  -8,    0,  0, 0.98,  20, calm}}},
    {"givepizza gnomepizza", Run::once, {  // at arm's length
        {   0,   0,   30,  60,   24,  70,   12,  -6,  -12,  -6,    0,  0, 0.98,  10, calm},
        {  12,  -6,   74,  18,   66,  26,   24, -16,  -18,  -6,    0,  0, 1.00,  16, happy}}},
    {"zavozo_opendoor", Run::cycle, {  // turns the key
        {  14,  10,   62,  40,  -10,  30,   20, -14,  -16,  -8,    0,  0, 0.98,  10, calm},
        {  18,  14,   70,  28,  -14,  34,   22, -18,  -16, -10,    0,  0, 0.96,  14, calm}}},
    {"entergate", Run::once, {  // salutes, and off he goes
        {  16,  10,   20,  60,    10,  60,   56,-100,   40,-100,    0,  0, 0.86,  20, smug},
        {  -6, -16,  150,   0,  -150,   0,   36, -64,  -20, -30,    0,  8, 1.10,   0, happy},
        {  -6, -10,  100, 110,   -50, 110,   18,  -6,  -20,  -6,    0,  0, 0.95,  50, smug},
        {  -8, -12,  104, 106,   -50, 110,   18,  -4,  -20,  -4,    0,  0, 1.02,  14, happy}}},
    {"lookdoor", Run::stride, {
        {   2, -20,   16,  10,   -16,  10,   16, -30,   -8,  -4,    0,  0, 0.97,  10, happy},
        {   0, -20,    0,  10,     0,  10,    4,  -6,    4, -30,    0,  1, 1.00,  10, happy}}},
    {"downpizzabox", Run::once, {  // out of the frame, behind the box that lies in the floor
        {  10,  10,  170,  10, -170,  10,   70, -90,   60, -90,    0, 12, 1.00, 170, happy},
        {   0,   0,  176,   4, -176,   4,    6,  -4,   -6,  -4,    0,-50, 1.08, 180, happy},
        {   0,   0,  176,   4, -176,   4,    6,  -4,   -6,  -4,    0,-100, 1.08, 180, happy}}},
    {"uppizzabox", Run::once, {
        {   0, -10,  176,   4, -176,   4,   10,  -8,  -10, -20,    0,  0, 1.08,   0, happy},
        {   0, -10,  176,   4, -176,   4,   10,  -8,  -10, -20,    0, 20, 1.08,   0, happy},
        {   0, -10,  176,   4, -176,   4,   10,  -8,  -10, -20,    0, 50, 1.08,   0, happy},
        {   0, -10,  176,   4, -176,   4,   10,  -8,  -10, -20,    0,100, 1.08,   0, happy}}},
    {"walkfront", Run::stride, {
        {   0,   4,   20,  20,   -20,  20,   14, -24,   -8,  -4,    0,  0, 0.98,  10, happy},
        {   0,   0,    0,  20,     0,  20,    4,  -4,    4, -30,    0,  1, 1.02,  10, happy}}},
    {"rageidle", Run::cycle, {
        {  20, -10,   40,  90,    10,  90,   26, -30,  -24, -14,    0,  0, 0.96,  40, mad},
        {  24, -14,   46,  96,    16,  96,   28, -36,  -24, -18,    0,  0, 0.92,  50, mad}}},
    {"ragemove", Run::stride, {
        {  24, -10,  -40,  90,    40, 100,   40, -20,  -36, -40,    0,  2, 1.00,  50, mad},
        {  28, -12,   10,  90,   -10,  90,   -4, -20,   24,-100,    0,  0, 0.96,  56, mad}}},
    {"grind skateboard surf rampjump clown ride", Run::cycle, {
        {  20, -10,   80,  30,   -96,  20,   56, -74,  -16, -50,    0,  0, 0.95,  80, happy},
        {  24, -12,   92,  20,   -84,  34,   58, -82,  -18, -58,    0,  0, 0.92,  90, happy}}, 0, 0.4},
    {"aim shoot shot pistolshot pistol revolver revolvershoot revolverhold minigun shotgunshoot", Run::once, {
        { -12,   4,   92,   0,    70,  30,   20,  -8,  -26,  -8,    0,  0, 1.00,  50, mad},
        {  -2,   0,   84,  10,    60,  40,   20, -12,  -26,  -8,    0,  0, 0.98,  20, mad},
        {   6,   0,   88,   0,    66,  30,   20, -10,  -24,  -8,    0,  0, 1.00,  16, smug}}},
    {"playerV_revolver playerV_airrevolver", Run::once, {  // from the hip
        {  -4,   4,    0,  84,   -30,  40,   36, -30,  -34, -14,    0,  0, 0.93,  50, mad},
        {   2,   0,    6,  78,   -24,  40,   34, -32,  -34, -14,    0,  0, 0.91,  20, mad},
        {   0,   0,    2,  84,   -24,  40,   32, -28,  -32, -14,    0,  0, 0.94,  16, smug}}},
    {"playerV_revolverhold", Run::cycle, {  // waits for the shot
        {   0,   0,    2,  84,   -24,  40,   32, -28,  -32, -14,    0,  0, 0.94,  16, smug},
        {   1,   2,    4,  82,   -26,  40,   33, -30,  -33, -14,    0,  0, 0.93,  22, smug}}},
    {"golfidle", Run::cycle, {
        {  24,   6,   36,   0,    44,   0,   20, -20,  -16, -16,    0,  0, 0.98,  10, calm},
        {  26,   8,   30,   0,    38,   0,   20, -24,  -16, -20,    0,  0, 0.96,  14, calm}}},
    {"golfswing", Run::once, {  // all the way back, and the club meets the ball after two thirds
        {  18,   6,   10,   0,    18,   0,   20, -20,  -16, -16,    0,  0, 0.98,  10, calm},
        { -10,  20, -100,  20,   -84,  20,   20, -20,  -16, -16,    0,  0, 0.98,  20, smug},
        { -14,  22, -130,  20,  -110,  20,   20, -20,  -16, -16,    0,  0, 1.00,  20, smug},
        {  26,   6,   40,   0,    46,   0,   24, -24,  -20, -16,    0,  0, 0.96,  60, mad},
        {  -6, -10,  160,  30,   150,  30,   30, -30,  -20,  -8,    0,  0, 1.04,  60, happy}}},    {"spotlight phone", Run::cycle, {
        {   0,   6,   60, 100,   -20,  30,   10,  -6,  -10,  -6,    0,  0, 1.00,  10, happy},
        {   2,  -6,   66, 104,   -24,  34,   10, -10,  -10, -10,    0,  0, 0.98,  14, smug}}},
};
// clang-format on

constexpr double Pose::*numbers[] = {
    &Pose::lean,      &Pose::head, &Pose::arm,     &Pose::elbow,   &Pose::far_arm,
    &Pose::far_elbow, &Pose::leg,  &Pose::knee,    &Pose::far_leg, &Pose::far_knee,
    &Pose::turn,      &Pose::lift, &Pose::stretch, &Pose::stream,
};

}  // namespace

// Blends two poses: a share of 0 gives the first, 1 the second. From a lean of -7 to one of -2, a
// share of 0.4 gives -7 + 5 * 0.4 = -5. The share isn't limited here, so a value outside 0 to 1
// would carry the limbs past the keys; the callers have to keep it in range.
Pose between(const Pose& from, const Pose& to, double share) {
    // Copies a whole pose first, since a face can't be blended: what the list of numbers doesn't
    // cover jumps at the half. At exactly 0.5 the second pose's face is already there.
    Pose pose = share < 0.5 ? from : to;
    // Runs over the list of members above, so a new number in Pose has to be entered there too, or
    // it will jump at the half instead of gliding. Angles are blended as plain numbers and not
    // brought back into one turn: from 170 to -176 an arm goes the long way, down through 0,
    // although the two directions lie 14 degrees apart. To cross the top the short way, a key has
    // to be written beyond 180, as the 214 and 196 in the freefall row are.
    for (auto number : numbers) pose.*number = from.*number + (to.*number - from.*number) * share;
    return pose;
}

// Gives the same pose with near and far limbs exchanged, which lets a stride be written down for
// one step and used for both. Lean, head, turn, lift, stretch, stream and face stay as they are,
// for they belong to no side. The first walk key has the near leg at 30 and the far one at -28;
// afterwards the near leg has -28 and the far one 30. Doing it twice gives the first pose back.
Pose other_leg(const Pose& pose) {
    Pose other = pose;
    // The arms have to change along with the legs. In the first walk key the near arm is at -34
    // while the near leg is at 30, so arm and leg of one side swing against each other; swapping
    // just the legs would make them swing together in the second step. Elbows and knees follow for
    // the same reason: they are bent to suit the limb they hang on.
    std::swap(other.arm, other.far_arm);
    std::swap(other.elbow, other.far_elbow);
    std::swap(other.leg, other.far_leg);
    std::swap(other.knee, other.far_knee);
    return other;
}

// Finds the row for a sprite and returns a reference to it, so the keys aren't copied here. There
// is a result for unknown names as well: a figure whose sprite has no row goes through the idle
// motion. A misspelt name in the table therefore shows up as somebody idling where they should be
// doing something else.
const Motion& motion_of(std::string_view sprite) {
    // Looked up at the first call and kept from then on. As a local static it isn't touched while
    // the program's other globals are still being set up, when the table may not exist yet. The
    // result is used without a check, so the table must keep a row that answers to "idle"; whoever
    // renames that entry has to change this line as well.
    static const Motion& standing = *match<Motion>("idle").row;
    const Motion* motion = match<Motion>(sprite).row;
    // A null row means that no entry matched, and here that turns into the idle row, so callers
    // needn't test for it.
    return motion ? *motion : standing;
}

// Expects frame to count from 0 to frames - 1. All three branches do the same thing in the end:
// they turn the frame into a position along the keys, whose whole part picks a key and whose
// fraction says how far the pose is on its way to the next. They differ in what the last frame
// means. For a motion that runs once it is the last key; for the others it lies just before the
// start of the next round, so that the loop closes without showing one pose twice.
Pose pose_at(const Motion& motion, int frame, int frames) {
    const auto& keys = motion.keys;
    // A signed number, because the limits below subtract 2 from it and compare the result with an
    // int.
    int count = int(keys.size());
    if (motion.run == Run::once) {
        // Divides by frames - 1 so that the last frame gets exactly 1: five frames give 0, 0.25,
        // 0.5, 0.75 and 1. With a single frame that would divide by zero, and the answer is 1
        // instead, so a sprite of one picture shows how the motion ends, a landed fist for
        // example, and not how it winds up.
        double progress = frames > 1 ? double(frame) / (frames - 1) : 1;
        // Two thirds of the way in half the time: a blow lands early and its end can be seen.
        double at = std::pow(progress, 0.75) * (count - 1);
        // On the last frame the position is count - 1, which is the last key, and the one after it
        // doesn't exist. Holding the key at count - 2 makes that frame a blend with a share of 1,
        // which is the last key again. It also means that a row that runs once needs two keys or
        // more; with one, the index would be -1.
        int key = std::min(int(at), count - 2);
        // What is left after taking off the key is the share. A punch of three frames has its
        // middle one at position 1.78, between the second and third keys, so the arm goes from -80
        // to about 89 and then to 50. With so few frames the key with the arm at 92 is never shown
        // exactly, though the blow can still be read.
        return between(keys[std::size_t(key)], keys[std::size_t(key + 1)], at - key);
    }
    // A spin has its own branch because its last key is the first one turned by 360 degrees. Run
    // as a cycle, it would blend from that key back to the first and unwind the whole turn. Here
    // the keys are passed once, and the next round starts at 0, which looks the same as 360. The
    // share isn't eased either, so equal steps between the turns in the keys give an even speed.
    if (motion.run == Run::spin) {
        // Divides by frames and not by frames - 1, so the last key is approached but not shown.
        // Four frames over the three keys of a roll give positions 0, 0.5, 1 and 1.5, and so turns
        // of 0, 90, 180 and 270. Had the fourth frame been 360, it would have looked like the
        // first and the roll would have halted for a moment. The lower limit of 1 keeps a count of
        // zero from dividing by zero.
        double at = double(frame) / std::max(frames, 1) * (count - 1);
        // Within the expected frames the position stays below count - 1 anyway. The limit matters
        // if frame equals frames: the position is then the last key itself, and the blend ends on
        // it without reading past the row. As above, a row needs at least two keys.
        int key = std::min(int(at), count - 2);
        return between(keys[std::size_t(key)], keys[std::size_t(key + 1)], at - key);
    }
    // A stride row holds one step, and a full round takes two, so it has twice as many beats as
    // keys. The four walk keys make eight beats: 0 to 3 as written, 4 to 7 the same with the sides
    // swapped. Whoever edits such a row has to let its last key lead into the swapped first one.
    // In walk the far leg ends at 30, and the swapped first key has 30 there too, so the foot
    // comes down without a jump.
    int beats = motion.run == Run::stride ? count * 2 : count;
    // Spreads one round over all frames, with the frame after the last falling on beat 0 again.
    // Frame 5 of 12 in a walk is at 5 / 12 * 8 = 3.33, a third of the way from the last key to the
    // swapped first. With fewer frames than beats some keys are passed over: a walk of four frames
    // stops at beats 0, 2, 4 and 6. A single frame shows the first key, unlike a motion that runs
    // once, which shows its last.
    double at = frames > 1 ? double(frame) / frames * beats : 0;
    // Returns a pose by value, since a swapped one is made on the spot and isn't in the table. It
    // refers to the locals around it and isn't used beyond this call.
    auto key = [&](int beat) {
        // The beat after the last one has to be the first again. Without this, the end of a cycle
        // would blend into its first key with the sides swapped, and the end of a stride would
        // read past the row.
        beat %= beats;
        // In a cycle there are as many beats as keys, so the swapped half isn't reached there. In
        // a stride of four keys, beat 5 is the second key with its sides swapped.
        return beat < count ? keys[std::size_t(beat)] : other_leg(keys[std::size_t(beat - count)]);
    };
    double share = at - std::floor(at);
    // Eases a cycle: 0.25 becomes about 0.16 and 0.75 about 0.84, so the figure slows down near a
    // key and hurries between two, as in breathing. The half stays the half, so the face still
    // changes midway. Strides are left out, because the legs would falter at each key instead of
    // running through it.
    if (motion.run == Run::cycle) share = share * share * (3 - 2 * share);
    // In the last stretch the second key is the first of the row again, which closes the loop. The
    // eighth of eight idle frames is at 3.5, halfway from a lean of -2 to one of -7, and so gets
    // -4.5. A cycle may have a single key, as the row for the dead does: both ends are then the
    // same pose, and the figure lies still.
    return between(key(int(at)), key(int(at) + 1), share);
}

}  // namespace art
