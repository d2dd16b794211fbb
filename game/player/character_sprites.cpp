/*
 * Fills a set of sprite fields with the pictures of one character, and translates a picture of one
 * character into the matching one of another. Both work on one table, with a row for each field
 * and a column for each character. load_character_sprites picks the column and writes through the
 * field pointers of the rows. same_pose goes the other way, from a sprite back to its row, and
 * then reads the same field of the other set. So the sets it compares have to be loaded first, and
 * the order of rows matters where one picture serves several poses.
 */
#include "game/player/character_sprites.h"

#include <algorithm>
#include <iterator>

#include "game/common/character_table.h"
#include "game/player/character.h"

using enum Character;

namespace {

// The order of the columns. It has to be the same here, in the parameters of ROW and in the cells
// of each row, because only the position links a cell to its character. A new character needs a
// place in all three. Added here alone it would still compile, with an empty last cell in every
// row. N_POGO has no column; load_character_sprites replaces him before it looks here.
constexpr Character characters[] = {P, N, V, M, W, Q, TF};

// One row of the table: where a sprite goes, what the pose is called, and what each character has
// for it. The texts are views of string literals, which last as long as the program, so a row owns
// nothing and the whole table can be constexpr.
struct Pose {
    // A pointer to a member and not to a sprite: it names the field without saying in which set.
    // So one table serves the player, his partner's set and the temporary one in same_pose alike.
    // It is used with .* on the set in question.
    Sprite CharacterSprites::*field;
    // The field's name without spr_, and what a cell is read against. It need not be the name of a
    // picture: the field is spr_Timesup, but its cells all say timesup, and in the row idle3 the
    // cell of P says idlevomit.
    std::string_view name;
    // As long as the list of characters, seven cells, with the same index in both: cell 0 belongs
    // to P, cell 6 to TF. They stay plain text until a set is loaded, so the compiler doesn't
    // notice a misspelt pose in a cell, while a misspelt one at the start of a row fails for want
    // of such a field.
    std::string_view cells[std::size(characters)];
};

// Writes a pose once and makes three things of it: the field, the name and the texts of the cells.
// Since # takes its argument as it is written, the cells need no quotes, signs such as . and - are
// fine, and the spaces that align the columns are dropped. Poses such as 3hpidle or throw, which
// couldn't be names by themselves, work because spr_ is joined on before the compiler sees them. A
// row with a cell too few or too many doesn't compile. The comma at the end is part of the macro,
// so rows follow each other without one.
#define ROW(pose, P, N, V, M, W, Q, TF) {&CharacterSprites::spr_##pose, #pose, {#P, #N, #V, #M, #W, #Q, #TF}},

// How to read it stands in character_table.h.
// clang-format off
constexpr Pose poses[] = {
    //                            P               N              V               M            W             Q              TF
    // Standing and walking
    ROW(idle,                     .,              .,             .,              .,           .,            .,             .)
    ROW(move,                     .,              .,             .,              .,           .,            .,             .)
    ROW(panic,                    .,              .,             hurtidle,       P,           hurtidle,     hurtidle,      .)
    ROW(3hpidle,                  .,              .,             .,              P,           idle,         .,             .)
    ROW(3hpwalk,                  .,              .,             .,              P,           move,         .,             .)
    ROW(hurtidle,                 .,              .,             .,              P,           .,            .,             .)
    ROW(hurtwalk,                 .,              .,             P,              P,           move,         move,          P)
    ROW(rageidle,                 .,              .,             3hpidle,        -,           .,            .,             3hpidle)
    ROW(ragemove,                 .,              .,             3hpwalk,        -,           .,            move,          3hpwalk)
    ROW(winding,                  .,              .,             .,              P,           idle,         idle,          .)
    ROW(facehurtup,               .,              .,             .,              P,           idle,         idle,          .)
    ROW(facehurt,                 .,              .,             facehurtup,     P,           idle,         idle,          .)

    // Idle animations
    ROW(idle1,                    .,              .,             .,              P,           .,            .,             idle)
    ROW(idle2,                    .,              .,             .,              P,           .,            idle1,         idle)
    ROW(idle3,                    idlevomit,      .,             .,              P,           .,            idle1,         idle)
    ROW(idle4,                    idlevomitblood, .,             .,              P,           .,            idle1,         idle)
    ROW(idle5,                    .,              .,             .,              P,           .,            idle1,         idle)
    ROW(idle6,                    .,              .,             .,              P,           idle1,        idle1,         idle)
    ROW(alphaidle,                .,              idle2,         idle2,          P.idle5,     idle2,        idle1,         idle)

    // Crouching
    ROW(couchstart,               .,              .,             .,              P,           .,            idle,          .)
    ROW(crouch,                   .,              .,             .,              P,           .,            idle,          .)
    ROW(crawl,                    .,              .,             .,              P,           .,            idle,          .)
    ROW(crouchjump,               .,              .,             .,              P,           .,            fall,          .)
    ROW(crouchfall,               .,              .,             .,              P,           .,            fall,          .)
    ROW(crouchslip,               .,              .,             .,              P,           .,            .,             .)
    ROW(crouchslide,              .,              crouchslip,    P,              P,           P.crouchslip, .,             crouchslip)
    ROW(jumpdive2,                .,              crouchslip,    P,              P,           P,            crouchslip,    .)

    // Jumping and landing
    ROW(jump,                     .,              .,             .,              .,           .,            .,             .)
    ROW(fall,                     .,              .,             .,              .,           .,            .,             .)
    ROW(jump2,                    .,              P,             jump,           jump,        jump,         .,             jump)
    ROW(fall2,                    .,              P,             fall,           fall,        P,            fall,          P)
    ROW(land,                     .,              .,             .,              P,           .,            .,             .)
    ROW(land2,                    .,              .,             land,           P,           land,         .,             .)
    ROW(secondjump1,              .,              .,             .,              P,           .,            .,             .)
    ROW(secondjump2,              .,              .,             .,              P,           .,            secondjump1,   .)
    ROW(airdash1,                 .,              .,             secondjump2,    P,           P,            jump,          .)
    ROW(airdash2,                 .,              .,             secondjump2,    P,           P,            fall,          .)
    ROW(freefall,                 .,              .,             .,              P,           .,            .,             .)
    ROW(stompprep,                .,              .,             .,              jump,        fall,         jump,          .)
    ROW(stomp,                    .,              .,             .,              fall,        fall,         fall,          .)
    ROW(facestomp,                .,              .,             .,              P,           .,            .,             .)

    // Running
    ROW(mach1,                    .,              .,             .,              P,           .,            .,             .)
    ROW(mach,                     .,              .,             .,              P,           mach1,        .,             .)
    ROW(mach4,                    .,              .,             .,              P,           .,            machpunch1,    .)
    ROW(crazyrun,                 .,              .,             .,              P,           .,            .,             .)
    ROW(rollgetup,                .,              .,             .,              P,           .,            machpunch1,    .)
    ROW(mach2jump,                .,              .,             .,              P,           .,            secondjump1,   .)
    ROW(mach3jump,                .,              .,             .,              P,           .,            .,             .)
    ROW(mach3hit,                 .,              machpunch1,    punch,          P,           mach4,        machpunch1,    machpunch1)
    ROW(mach3boost,               .,              .,             .,              P,           .,            .,             .)
    ROW(dashpadmach,              .,              .,             .,              -,           .,            secondjump1,   .)
    ROW(machpunch1,               .,              .,             .,              P,           mach1,        .,             .)
    ROW(machpunch2,               .,              .,             .,              P,           mach1,        machpunch1,    .)
    ROW(machroll,                 .,              .,             .,              P,           .,            crouchslip,    .)
    ROW(dive,                     .,              .,             .,              P,           .,            .,             .)
    ROW(machslidestart,           .,              .,             .,              P,           .,            .,             .)
    ROW(machslide,                .,              .,             .,              P,           .,            .,             .)
    ROW(machslideend,             .,              .,             .,              P,           .,            .,             .)
    ROW(machslideboost,           .,              .,             .,              P,           .,            .,             .)
    ROW(backslide,                .,              machroll,      .,              P,           machroll,     crouchslip,    machroll)
    ROW(backslideland,            .,              machroll,      backslide,      P,           machroll,     crouchslip,    machroll)
    ROW(bump,                     .,              .,             .,              hurt,        .,            .,             .)
    ROW(hitwall,                  .,              .,             .,              P,           .,            .,             .)
    ROW(suplexbump,               .,              .,             -,              -,           .,            .,             bump)
    ROW(wallsplat,                .,              .,             .,              P,           .,            .,             .)
    ROW(longjump,                 .,              .,             -,              -,           .,            .,             mach2jump)
    ROW(longjumpend,              .,              .,             -,              -,           .,            .,             mach2jump)
    ROW(slipnslide,               .,              .,             .,              P,           crouchslip,   hurt,          .)

    // Tumbling
    ROW(tumblestart,              .,              .,             .,              P,           .,            crouchslide,   .)
    ROW(tumble,                   .,              .,             .,              P,           .,            punch,         .)
    ROW(tumbleend,                .,              .,             .,              P,           .,            .,             .)
    ROW(slipbanan1,               .,              .,             .,              -,           .,            .,             .)
    ROW(slipbanan2,               .,              .,             .,              -,           .,            .,             .)

    // Walls and ladders
    ROW(climbwall,                .,              .,             wallclimb,      P,           .,            .,             .)
    ROW(machclimbwall,            climbwall,      climbwall,     wallclimb,      P,           climbwall,    climbwall,     climbwall)
    ROW(clingwall,                .,              climbwall,     wallclimb,      V.wallclimb, climbwall,    climbwall,     climbwall)
    ROW(walljumpstart,            .,              .,             .,              P,           mach1,        .,             P)
    ROW(walljumpend,              .,              .,             .,              P,           mach1,        .,             P)
    ROW(Ladder,                   .,              .,             .,              P,           .,            .,             .)
    ROW(laddermove,               .,              .,             .,              P,           .,            .,             .)
    ROW(ladderdown,               .,              .,             .,              P,           .,            .,             .)
    ROW(grind,                    .,              .,             .,              -,           .,            .,             P)

    // Ground pound
    ROW(bodyslamstart,            .,              .,             .,              groundpound, .,            jump,          .)
    ROW(bodyslamfall,             .,              .,             .,              groundpound, .,            .,             .)
    ROW(bodyslamland,             .,              .,             .,              groundpound, .,            .,             .)
    ROW(poundcancel1,             .,              .,             bodyslamfall,   P,           bodyslamfall, .,             bodyslamfall)
    ROW(poundcancel2,             .,              bodyslamland,  bodyslamland,   P,           bodyslamland, .,             bodyslamland)
    ROW(machfreefall,             .,              fall,          .,              P,           fall,         fall,          .)

    // Super jump
    ROW(superjumpprep,            .,              .,             .,              P,           .,            .,             .)
    ROW(superjumppreplight,       .,              .,             superjumpleft,  P,           .,            .,             .)
    ROW(superjumpright,           .,              .,             superjumpleft,  P,           .,            .,             .)
    ROW(superjumpleft,            .,              .,             .,              P,           .,            .,             .)
    ROW(superjump,                .,              .,             .,              P,           .,            .,             .)
    ROW(superjumpland,            .,              .,             .,              P,           .,            .,             .)
    ROW(superspringplayer,        .,              .,             .,              P,           .,            .,             kungfujump)
    ROW(Sjumpcancelstart,         .,              .,             P,              P,           suplexcancel, P,             P)
    ROW(Sjumpcancel,              .,              .,             P,              P,           .,            P,             P)
    ROW(Sjumpcancelland,          crouchslip,     crouchslip,    .,              V,           V,            crouchslip,    jumpdive2)
    ROW(Sjumpcancelslide,         crouchslip,     crouchslip,    .,              V,           V,            crouchslip,    jumpdive2)

    // Grab dash, punches and kicks
    ROW(suplexdash,               .,              .,             P,              P,           .,            .,             .)
    ROW(suplexdashjumpstart,      .,              .,             P,              P,           .,            .,             suplexdashjump)
    ROW(suplexdashjump,           .,              .,             P,              P,           .,            .,             .)
    ROW(suplexcancel,             .,              .,             -,              -,           .,            fall,          .)
    ROW(suplexland,               .,              .,             N,              -,           fall,         fall,          fall)
    ROW(tackle,                   .,              .,             P,              P,           .,            -,             .)
    ROW(charge,                   .,              .,             P,              P,           .,            .,             P)
    ROW(shoulder,                 .,              .,             P,              P,           P,            idle,          P)
    ROW(grab,                     .,              .,             P,              P,           P,            idle,          .)
    ROW(punch,                    .,              .,             .,              P,           .,            .,             .)
    ROW(backkick,                 .,              .,             P,              P,           P,            idle,          P)
    ROW(uppunch,                  .,              .,             P,              P,           P,            idle,          P)
    ROW(kungfujump,               .,              rockethitwall, P,              P,           machroll,     P,             .)
    ROW(breakdance,               .,              .,             P,              -,           P,            P,             P)
    ROW(breakdancesuper,          .,              crouchslip,    -,              -,           -,            -,             P)
    ROW(breakdanceuppercut,       .,              .,             P,              P,           P,            P,             .)
    ROW(breakdanceuppercutend,    .,              .,             P,              P,           P,            P,             .)
    ROW(suplexmash1,              .,              .,             punch,          P,           punch,        .,             .)
    ROW(suplexmash2,              .,              .,             punch,          P,           punch,        suplexmash1,   .)
    ROW(suplexmash3,              .,              .,             punch,          P,           punch,        suplexmash1,   .)
    ROW(suplexmash4,              .,              .,             punch,          P,           punch,        suplexmash1,   .)
    ROW(suplexmash5,              .,              suplexmash1,   -,              -,           punch,        suplexmash1,   .)
    ROW(suplexmash6,              .,              suplexmash2,   -,              -,           punch,        suplexmash1,   punch)
    ROW(suplexmash7,              .,              suplexmash3,   -,              -,           punch,        suplexmash1,   .)

    // Carrying, throwing and finishing
    ROW(haulingstart,             .,              .,             P,              P,           .,            .,             .)
    ROW(haulingidle,              .,              .,             P,              P,           .,            .,             .)
    ROW(haulingwalk,              .,              .,             P,              P,           .,            .,             .)
    ROW(haulingjump,              .,              .,             P,              P,           .,            .,             .)
    ROW(haulingfall,              .,              .,             P,              P,           .,            .,             .)
    ROW(haulingland,              .,              .,             P,              P,           .,            .,             .)
    ROW(swingding,                .,              .,             P,              P,           P,            .,             .)
    ROW(swingdingend,             .,              .,             P,              P,           P,            .,             .)
    ROW(throw,                    .,              swingdingend,  N.swingdingend, .,           .,            .,             swingdingend)
    ROW(piledriver,               .,              .,             P,              P,           P,            .,             .)
    ROW(piledriverland,           .,              .,             P,              P,           P,            .,             .)
    ROW(uppercutfinishingblow,    .,              .,             P,              P,           .,            .,             .)
    ROW(finishingblow1,           .,              .,             P,              P,           throw,        finishingblow, .)
    ROW(finishingblow2,           .,              .,             P,              P,           throw,        finishingblow, .)
    ROW(finishingblow3,           .,              .,             P,              P,           throw,        finishingblow, .)
    ROW(finishingblow4,           .,              .,             P,              P,           throw,        finishingblow, .)
    ROW(finishingblow5,           .,              .,             P,              P,           throw,        finishingblow, finishingblow3)

    // Taunts and parries
    ROW(taunt,                    .,              .,             .,              .,           .,            .,             .)
    ROW(supertaunt1,              .,              .,             P,              P,           P,            -,             .)
    ROW(supertaunt2,              .,              .,             P,              P,           P,            -,             .)
    ROW(supertaunt3,              .,              .,             P,              P,           P,            -,             .)
    ROW(supertaunt4,              .,              .,             P,              P,           P,            -,             supertaunt2)
    ROW(supertaunt5,              .,              supertaunt2,   P,              P,           P,            -,             supertaunt3)
    ROW(parry1,                   .,              .,             dashpadmach,    -,           .,            .,             .)
    ROW(parry2,                   .,              .,             .,              -,           parry1,       parry1,        .)
    ROW(parry3,                   .,              .,             parry2,         -,           parry1,       parry1,        .)

    // Hurt and dead
    ROW(hurt,                     .,              .,             .,              .,           .,            .,             .)
    ROW(hurtjump,                 .,              .,             hurt,           P,           .,            .,             .)
    ROW(stunned,                  .,              .,             P,              P,           P,            .,             .)
    ROW(squished,                 .,              .,             .,              P,           -,            -,             .)
    ROW(scaredjump1,              .,              .,             machfreefall,   -,           hurt,         hurtjump,      hurt)
    ROW(scaredjump2,              .,              .,             machfreefall,   -,           hurt,         hurtjump,      hurt)
    ROW(catched,                  .,              .,             -,              .,           .,            .,             .)
    ROW(deathstart,               .,              .,             .,              P,           .,            .,             .)
    ROW(deathend,                 .,              .,             .,              P,           .,            .,             .)
    ROW(dead,                     deathend,       deathend,      -,              -,           -,            -,             deathend)

    // Doors, gates and scenes
    ROW(lookdoor,                 .,              .,             .,              .,           .,            .,             .)
    ROW(walkfront,                .,              .,             .,              .,           .,            .,             .)
    ROW(entergate,                .,              .,             .,              lookdoor,    .,            victory,       .)
    ROW(victory,                  .,              .,             .,              P,           .,            .,             .)
    ROW(keyget,                   .,              .,             .,              P,           .,            .,             .)
    ROW(gottreasure,              .,              .,             .,              P,           .,            .,             .)
    ROW(bossintro,                .,              .,             P,              P,           P,            .,             .)
    ROW(Timesup,                  timesup,        timesup,       timesup,        timesup,     timesup,      timesup,       timesup)
    ROW(currentplayer,            .,              .,             machfreefall,   -,           .,            fall,          machfreefall)
    ROW(dab,                      .,              .,             -,              -,           P,            .,             P)
    ROW(mrpinch,                  .,              .,             .,              -,           .,            .,             .)
    ROW(downpizzabox,             .,              .,             .,              P,           .,            .,             .)
    ROW(uppizzabox,               .,              .,             .,              P,           .,            .,             .)

    // Pistol
    ROW(pistolshot,               .,              .,             -,              -,           -,            -,             P)
    ROW(pistolwalk,               .,              move,          -,              -,           -,            -,             P)

    // Shotgun
    ROW(shotgunpullout,           .,              .,             P,              P,           P,            P,             P)
    ROW(shotgunidle,              .,              .,             P,              P,           idle,         idle,          idle)
    ROW(shotgunwalk,              .,              .,             P,              P,           move,         move,          move)
    ROW(shotgunshoot,             .,              .,             .,              P,           P,            P,             P)
    ROW(shotgunjump,              .,              .,             P,              P,           jump,         .,             jump)
    ROW(shotgunfall,              .,              .,             fall,           P,           fall,         fall,          fall)
    ROW(shotgunland,              .,              .,             P,              P,           land,         land,          land)
    ROW(shotgunjump1,             .,              .,             P,              P,           P,            P,             P)
    ROW(shotgunjump2,             .,              .,             P,              P,           P,            P,             P)
    ROW(shotgunjump3,             .,              .,             P,              P,           P,            P,             P)
    ROW(shotgungoduck,            .,              .,             P,              P,           couchstart,   idle,          couchstart)
    ROW(shotgunduck,              .,              .,             P,              P,           crouch,       idle,          crouch)
    ROW(shotguncrawl,             .,              .,             P,              P,           crawl,        move,          crawl)
    ROW(shotgunsuplexdash,        .,              .,             P,              P,           suplexdash,   W.suplexdash,  suplexdash)

    // Knight
    ROW(knightpepstart,           .,              .,             P,              P,           .,            P,             .)
    ROW(knightpepthunder,         .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepidle,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepwalk,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepjumpstart,       .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepjump,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepfall,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepland,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepdoublejump,      .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepdowntrust,       .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepdownslope,       .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepcharge,          .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepbump,            .,              .,             P,              P,           .,            .,             .)
    ROW(knightpepfly,             .,              .,             P,              P,           .,            .,             .)

    // Bomb
    ROW(bombpepintro,             .,              .,             P,              P,           P,            .,             P)
    ROW(bombpeprun,               .,              .,             P,              P,           P,            .,             P)
    ROW(bombpeprunabouttoexplode, .,              .,             P,              P,           P,            .,             P)
    ROW(bombpepend,               .,              .,             P,              P,           P,            .,             P)

    // Fire
    ROW(fireass,                  .,              .,             P,              P,           .,            .,             .)
    ROW(fireassground,            .,              .,             P,              P,           .,            .,             fireassend)
    ROW(fireassend,               .,              .,             P,              P,           P,            .,             .)
    ROW(firemouthintro,           .,              .,             -,              -,           .,            .,             P)
    ROW(firemouth,                .,              .,             -,              -,           .,            .,             P)
    ROW(firemouthend,             .,              .,             -,              -,           .,            fireassend,    P)

    // Ghost
    ROW(ghostidle,                .,              .,             -,              -,           .,            .,             P)
    ROW(ghostdash,                .,              .,             -,              -,           .,            .,             P)
    ROW(ghostjump,                .,              .,             -,              -,           .,            .,             P)
    ROW(ghostend,                 .,              .,             -,              -,           .,            fireassend,    P)

    // Mort
    ROW(mortdoublejumpstart,      .,              -,             -,              -,           -,            -,             P)
    ROW(mortdoublejump,           .,              .,             -,              -,           -,            -,             P)
    ROW(mortthrow,                .,              .,             -,              -,           -,            -,             P)

    // Boxed
    ROW(boxxedpepintro,           .,              .,             N,              W,           .,            P,             P)
    ROW(boxxedpepidle,            .,              .,             N,              W,           .,            P,             P)
    ROW(boxxedpepwalk,            .,              .,             .,              W,           .,            P,             P)
    ROW(boxxedpepair,             .,              .,             .,              W,           .,            P,             P)
    ROW(boxxedpepdashstart,       .,              .,             -,              -,           -,            -,             P)
    ROW(boxxedpepdash,            .,              .,             -,              -,           -,            -,             P)
    ROW(boxxedpepdashend,         .,              .,             -,              -,           -,            -,             P)

    // Cheese
    ROW(cheesepepintro,           .,              cheesepepland, -,              -,           P,            P,             P)
    ROW(cheesepepidle,            .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepwalk,            .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepjumpstart,       .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepjump,            .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepfall,            .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepland,            .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepstickside,       .,              .,             -,              -,           -,            -,             P)
    ROW(cheesepepstickceiling,    .,              .,             -,              -,           P,            P,             P)
    ROW(cheesepepstickfloor,      .,              .,             -,              -,           -,            -,             P)
    ROW(cheesepepwalljump,        .,              cheesepepjump, -,              -,           P,            P,             P)
    ROW(cheeseballplayer,         .,              .,             -,              -,           -,            -,             .)

    // Skateboard
    ROW(clown,                    .,              .,             -,              -,           -,            -,             P)
    ROW(clownjump,                clownfall,      .,             -,              -,           -,            -,             P)
    ROW(clownfall,                .,              .,             -,              -,           -,            -,             P)
    ROW(clowncrouch,              .,              .,             -,              -,           -,            -,             P)
    ROW(clownwallclimb,           .,              .,             -,              -,           -,            -,             P)
    ROW(clownbump,                .,              .,             -,              -,           -,            -,             P)

    // Rides
    ROW(rocketstart,              .,              .,             -,              -,           -,            -,             P)
    ROW(rocket,                   .,              .,             -,              -,           -,            -,             P)
    ROW(rockethitwall,            .,              .,             .,              -,           .,            .,             .)
    ROW(barrelroll,               .,              .,             -,              -,           P,            P,             P)
    ROW(rideweenie,               .,              .,             P,              P,           P,            P,             P)
    ROW(golfidle,                 .,              .,             -,              -,           -,            -,             P)
    ROW(golfswing,                .,              .,             -,              -,           -,            -,             P)
    ROW(fightball,                .,              .,             P,              P,           -,            -,             P)

    // The colours that the others are drawn in
    ROW(palette,                  .,              .,             .,              P,           .,            .,             .)
};
// clang-format on
#undef ROW

// Holds as long as the struct consists of nothing but sprites: its size is then their number times
// the size of one. A field added without a row makes the struct larger than the table and stops
// the build here, as does a row too many, or a member of another type. Without it a forgotten
// field would just never be loaded. It compares totals and not names, so when a row is copied, its
// pose has to be changed too.
static_assert(std::size(poses) * sizeof(Sprite) == sizeof(CharacterSprites), "one row for each field");

}  // namespace

// Overwrites the set in place. scr_characterspr passes the player himself, who is such a set, so
// all his poses change at once. The sprite he shows at that moment isn't touched: his sprite_index
// may still be a picture of the former character, which equals none of the new fields, and code
// that compares the two, as the air state does, won't recognise it until a new picture is set.
void load_character_sprites(CharacterSprites& into, Character character, bool israrivid) {
    // Has to come before the search, as N_POGO isn't in the list. P has a column of his own, but
    // it counts only with israrivid; without it he gets the pictures of N, the same choice that
    // looks_like makes. So P with false and N_POGO with either value both read column 1, P with
    // true reads column 0, and V reads column 2 whatever israrivid says.
    if (character == N_POGO || (character == P && !israrivid)) character = N;
    // The search gives a pointer into the array, and the start taken from it leaves the index: 0
    // for P, 3 for M, 6 for TF. A character missing from the list would give 7, one past the last
    // cell, and nothing here catches that. Whoever adds a character has to give him a column or
    // replace him in the line above.
    const auto column = std::ranges::find(characters, character) - characters;

    // Brings together the order of the columns and the way names are made. name_of_pose builds the
    // name from a character and a pose: idle becomes spr_player_idle for P, as he has no letter,
    // and spr_videzedad_idle for M.
    const CharacterTable table = {characters, name_of_pose};
    // The whole row goes along and not just one cell, because a cell can point to another
    // character: for M the row winding says P. A row that yields no sprite leaves its field as it
    // was. In a fresh set that is the initial value, but in a player who changes character it is
    // the picture of the one before, so don't count on a field being empty because the new
    // character lacks the pose.
    for (const Pose& pose : poses)
        if (const Sprite sprite = table.read(pose.name, pose.cells, std::size_t(column)))
            into.*pose.field = sprite;
}

// For a sprite known to be one of P's own, where the caller has no set of his at hand. It loads a
// complete one for each call, a reading of every row for a single answer. Whoever has the other's
// set already, or asks for many sprites, should keep a set and use the form with three arguments.
Sprite same_pose(const CharacterSprites& his, Sprite of_hero) {
    CharacterSprites hero;
    // It must be true: with false the loading would turn P into N and fill the set from the wrong
    // column. The sprites of P would then mostly not be found, and would come back untranslated.
    load_character_sprites(hero, P, true);
    // Three arguments, so this is the other same_pose below and not a call of itself.
    return same_pose(his, of_hero, hero);
}

// Goes from a sprite to its row and from there to the other character. If of_other is what other
// has in spr_crouch, the answer is what his set has in spr_crouch. Both sets are only read. The
// result is his field as it stands, even if nothing was ever loaded into it, so a caller who needs
// a picture in any case has to check it.
Sprite same_pose(const CharacterSprites& his, Sprite of_other, const CharacterSprites& other) {
    // Goes through the rows from the top and stops at the first field that holds the sprite.
    // Several fields may hold the same one: for Q the row crouch says idle, so his idle picture is
    // found in the row idle, which stands higher, and the other is shown standing even while Q
    // crouches. Moving rows about can therefore change the answer. In other.*each.field the dot
    // before field binds first, so the pointer is taken from the row and then applied to the set.
    const auto* pose =
        std::ranges::find_if(poses, [&](const Pose& each) { return other.*each.field == of_other; });
    // The end has to be ruled out before the row is used, as there is none to point to. Not being
    // found is quite usual: spr_player_backflip and spr_player_mortland, which the air state uses
    // directly, have no row. Such a picture is returned unchanged, so it looks the same on
    // everybody instead of vanishing.
    return pose == std::end(poses) ? of_other : his.*pose->field;
}
