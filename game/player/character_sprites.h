#pragma once

#include "game/common/characters.h"
#include "runtime/sprite.h"

// How a character looks in each pose. States name their animations by these fields, so that one set of states
// moves every character. Several fields of a character can hold the same sprite, and states rely on it: while
// one of them is shown, a test for any other of them succeeds too.
struct CharacterSprites {
    // Standing and walking
    Sprite spr_idle, spr_move, spr_panic, spr_3hpidle, spr_3hpwalk, spr_hurtidle, spr_hurtwalk, spr_rageidle,
        spr_ragemove, spr_winding, spr_facehurtup, spr_facehurt;

    // Idle animations
    Sprite spr_idle1, spr_idle2, spr_idle3, spr_idle4, spr_idle5, spr_idle6, spr_alphaidle;

    // Crouching
    Sprite spr_couchstart, spr_crouch, spr_crawl, spr_crouchjump, spr_crouchfall, spr_crouchslip,
        spr_crouchslide, spr_jumpdive2;

    // Jumping and landing
    Sprite spr_jump, spr_fall, spr_jump2, spr_fall2, spr_land, spr_land2, spr_secondjump1, spr_secondjump2,
        spr_airdash1, spr_airdash2, spr_freefall, spr_stompprep, spr_stomp, spr_facestomp;

    // Running
    Sprite spr_mach1, spr_mach, spr_mach4, spr_crazyrun, spr_rollgetup, spr_mach2jump, spr_mach3jump,
        spr_mach3hit, spr_mach3boost, spr_dashpadmach, spr_machpunch1, spr_machpunch2, spr_machroll, spr_dive,
        spr_machslidestart, spr_machslide, spr_machslideend, spr_machslideboost, spr_backslide,
        spr_backslideland, spr_bump, spr_hitwall, spr_suplexbump, spr_wallsplat, spr_longjump,
        spr_longjumpend, spr_slipnslide;

    // Tumbling
    Sprite spr_tumblestart, spr_tumble, spr_tumbleend, spr_slipbanan1, spr_slipbanan2;

    // Walls and ladders
    Sprite spr_climbwall, spr_machclimbwall, spr_clingwall, spr_walljumpstart, spr_walljumpend, spr_Ladder,
        spr_laddermove, spr_ladderdown, spr_grind;

    // Ground pound
    Sprite spr_bodyslamstart, spr_bodyslamfall, spr_bodyslamland, spr_poundcancel1, spr_poundcancel2,
        spr_machfreefall;

    // Super jump
    Sprite spr_superjumpprep, spr_superjumppreplight, spr_superjumpright, spr_superjumpleft, spr_superjump,
        spr_superjumpland, spr_superspringplayer, spr_Sjumpcancelstart, spr_Sjumpcancel, spr_Sjumpcancelland,
        spr_Sjumpcancelslide;

    // Grab dash, punches and kicks
    Sprite spr_suplexdash, spr_suplexdashjumpstart, spr_suplexdashjump, spr_suplexcancel, spr_suplexland,
        spr_tackle, spr_charge, spr_shoulder, spr_grab, spr_punch, spr_backkick, spr_uppunch, spr_kungfujump,
        spr_breakdance, spr_breakdancesuper, spr_breakdanceuppercut, spr_breakdanceuppercutend,
        spr_suplexmash1, spr_suplexmash2, spr_suplexmash3, spr_suplexmash4, spr_suplexmash5, spr_suplexmash6,
        spr_suplexmash7;

    // Carrying, throwing and finishing
    Sprite spr_haulingstart, spr_haulingidle, spr_haulingwalk, spr_haulingjump, spr_haulingfall,
        spr_haulingland, spr_swingding, spr_swingdingend, spr_throw, spr_piledriver, spr_piledriverland,
        spr_uppercutfinishingblow, spr_finishingblow1, spr_finishingblow2, spr_finishingblow3,
        spr_finishingblow4, spr_finishingblow5;

    // Taunts and parries
    Sprite spr_taunt, spr_supertaunt1, spr_supertaunt2, spr_supertaunt3, spr_supertaunt4, spr_supertaunt5,
        spr_parry1, spr_parry2, spr_parry3;

    // Hurt and dead
    Sprite spr_hurt, spr_hurtjump, spr_stunned, spr_squished, spr_scaredjump1, spr_scaredjump2, spr_catched,
        spr_deathstart, spr_deathend, spr_dead;

    // Doors, gates and scenes
    Sprite spr_lookdoor, spr_walkfront, spr_entergate, spr_victory, spr_keyget, spr_gottreasure,
        spr_bossintro, spr_Timesup, spr_currentplayer, spr_dab, spr_mrpinch, spr_downpizzabox, spr_uppizzabox;

    // Pistol
    Sprite spr_pistolshot, spr_pistolwalk;

    // Shotgun
    Sprite spr_shotgunpullout, spr_shotgunidle, spr_shotgunwalk, spr_shotgunshoot, spr_shotgunjump,
        spr_shotgunfall, spr_shotgunland, spr_shotgunjump1, spr_shotgunjump2, spr_shotgunjump3,
        spr_shotgungoduck, spr_shotgunduck, spr_shotguncrawl, spr_shotgunsuplexdash;

    // Knight
    Sprite spr_knightpepstart, spr_knightpepthunder, spr_knightpepidle, spr_knightpepwalk,
        spr_knightpepjumpstart, spr_knightpepjump, spr_knightpepfall, spr_knightpepland,
        spr_knightpepdoublejump, spr_knightpepdowntrust, spr_knightpepdownslope, spr_knightpepcharge,
        spr_knightpepbump, spr_knightpepfly;

    // Bomb
    Sprite spr_bombpepintro, spr_bombpeprun, spr_bombpeprunabouttoexplode, spr_bombpepend;

    // Fire
    Sprite spr_fireass, spr_fireassground, spr_fireassend, spr_firemouthintro, spr_firemouth,
        spr_firemouthend;

    // Ghost
    Sprite spr_ghostidle, spr_ghostdash, spr_ghostjump, spr_ghostend;

    // Mort
    Sprite spr_mortdoublejumpstart, spr_mortdoublejump, spr_mortthrow;

    // Boxed
    Sprite spr_boxxedpepintro, spr_boxxedpepidle, spr_boxxedpepwalk, spr_boxxedpepair, spr_boxxedpepdashstart,
        spr_boxxedpepdash, spr_boxxedpepdashend;

    // Cheese
    Sprite spr_cheesepepintro, spr_cheesepepidle, spr_cheesepepwalk, spr_cheesepepjumpstart,
        spr_cheesepepjump, spr_cheesepepfall, spr_cheesepepland, spr_cheesepepstickside,
        spr_cheesepepstickceiling, spr_cheesepepstickfloor, spr_cheesepepwalljump, spr_cheeseballplayer;

    // Skateboard
    Sprite spr_clown, spr_clownjump, spr_clownfall, spr_clowncrouch, spr_clownwallclimb, spr_clownbump;

    // Rides
    Sprite spr_rocketstart, spr_rocket, spr_rockethitwall, spr_barrelroll, spr_rideweenie, spr_golfidle,
        spr_golfswing, spr_fightball;

    // The colours that the others are drawn in
    Sprite spr_palette;
};

// Takes what the character's column of the table gives. The other fields keep the sprites of whoever was
// loaded before. Without israrivid, P looks like N.
void load_character_sprites(CharacterSprites& into, Character character, bool israrivid);

// How somebody looks where the hero looks like this
Sprite same_pose(const CharacterSprites& his, Sprite of_hero);
