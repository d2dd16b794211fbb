/*
 * Gives names to the pictures and masks that player code uses directly, one SPRITE line from
 * runtime/sprite.h for each. Moves show these sprites and also test for them, so a sprite can be
 * part of a move's logic: the pogo stick in pogo.cpp tells by the sprite alone whether a bounce is
 * under way. Whoever swaps a name where a sprite is shown must therefore look for the tests that
 * go with it.
 */
#pragma once

#include "runtime/sprite.h"

// The sprites that moves name outright, whoever the player is. What each character has its own of is a field
// of the player without the character in its name: spr_jump, not spr_player_jump; see character_sprites.h.

// Masks
SPRITE(spr_player_mask);
// Collision tests go by the mask, whatever picture is shown. make_new in reset.cpp chooses the
// mask again on a reset, because a player without one would find no floor.
SPRITE(spr_crouchmask);
SPRITE(spr_videzedad_mask);

// The hero's own, told apart from other characters'
SPRITE(spr_player_idle);
SPRITE(spr_player_move);
// A test against a fixed name such as this one fails for a character whose field spr_jump holds
// another sprite. Code that serves all characters compares with the field, as run_on_inside in
// room_arrival.cpp does with player.spr_mach3boost.
SPRITE(spr_player_jump);
SPRITE(spr_player_fall);
SPRITE(spr_player_stunned);
SPRITE(spr_player_slipnslide);
SPRITE(spr_player_crouchslide);
SPRITE(spr_player_jumpdive2);
SPRITE(spr_player_facestomp);
SPRITE(spr_player_secondjump1);
SPRITE(spr_player_secondjump2);
SPRITE(spr_player_suplexdash);
SPRITE(spr_player_suplexcancel);
SPRITE(spr_player_shoulder);
SPRITE(spr_player_breakdancesuper);
SPRITE(spr_player_breakdanceuppercut);
SPRITE(spr_player_piledriver);
SPRITE(spr_player_bossintro);
// On a reset, renew_players asks for the state timesup and not for this sprite. It must ask before
// make_new runs, which overwrites both the state and the sprite.
SPRITE(spr_player_timesup);
SPRITE(spr_player_dab);
SPRITE(spr_player_mrpinch);
SPRITE(spr_player_idlevomit);
SPRITE(spr_player_idlevomitblood);
SPRITE(spr_player_pistolshot);
SPRITE(spr_player_shotgunjump1);
SPRITE(spr_player_mortdoublejump);
SPRITE(spr_player_barrelroll);

// Running and jumping
SPRITE(spr_player_machhit);
// A skid counts as a turn in run_on_inside just while player.spr_machslideboost or
// player.spr_mach3boost is shown. With this sprite or the next, a player who skids into a hallway
// is not put back into mach2, unless one of those fields holds it.
SPRITE(spr_player_machslideboostfall);
SPRITE(spr_player_machslideboost3fall);
SPRITE(spr_player_rampjump);
SPRITE(spr_player_jumpdive1);
SPRITE(spr_player_Sjumpstart);
SPRITE(spr_player_Sjump);
SPRITE(spr_player_hanstandjump);
SPRITE(spr_player_backflip);
SPRITE(spr_player_groundpoundjump);
SPRITE(spr_player_supersidejump);
SPRITE(spr_player_supersidejumpland);
SPRITE(spr_player_crouchshoot);

// Grab dash, punches and kicks
SPRITE(spr_player_airattackstart);
SPRITE(spr_player_airattack);
SPRITE(spr_player_groundedattack);
SPRITE(spr_player_ungroundedattack);
SPRITE(spr_player_breakdancestart);
SPRITE(spr_player_lunge);
SPRITE(spr_player_lungestart);
SPRITE(spr_player_lungeattack);
SPRITE(spr_player_lungehit);
SPRITE(spr_player_kungfu1);
SPRITE(spr_player_kungfu2);
SPRITE(spr_player_kungfu3);
SPRITE(spr_player_kungfuair1transition);
SPRITE(spr_player_kungfuair1);
SPRITE(spr_player_kungfuair2transition);
SPRITE(spr_player_kungfuair2);
SPRITE(spr_player_kungfuair3transition);
SPRITE(spr_player_kungfuair3);
SPRITE(spr_player_diagonalupthrow);
SPRITE(spr_player_diagonaldownthrow);
SPRITE(spr_player_slam);

// Slaps
SPRITE(spr_player_slap1);
SPRITE(spr_player_slap2);
SPRITE(spr_player_slaprun1);
SPRITE(spr_player_slaprun2);
SPRITE(spr_player_slap1air);
SPRITE(spr_player_slap2air);
SPRITE(spr_player_slapup);
SPRITE(spr_player_slapdash);
SPRITE(spr_player_hitboxslapup);

// Chainsaw
SPRITE(spr_player_chainsawrev);
SPRITE(spr_player_chainsawidle);
SPRITE(spr_player_chainsawdashstart);
SPRITE(spr_player_chainsawdash);
SPRITE(spr_player_chainsawair);
SPRITE(spr_player_chainsawhit);
SPRITE(spr_player_chainsawhitwall);
SPRITE(spr_player_chainsawpogo1);
SPRITE(spr_player_chainsawpogo2);
SPRITE(spr_player_chainsawpogobounce);

// Pistol and shotgun
SPRITE(spr_player_pistolidle);
// A reset in the middle of a shot clears shoot and shotgunAnim along with the sprite, so neither
// flag outlasts the picture.
SPRITE(spr_player_pistol);
SPRITE(spr_player_aimup);
SPRITE(spr_player_aimdiagonal);
SPRITE(spr_player_shootup);
SPRITE(spr_player_shootdiagonal);
SPRITE(spr_shotgun_shot);
SPRITE(spr_shotgun_shootair);

// Scenes
SPRITE(spr_player_levelcomplete);
SPRITE(spr_player_smirk);
SPRITE(spr_player_phoneidle);
SPRITE(spr_player_eatspaghetti);
SPRITE(spr_player_knock);
SPRITE(spr_player_givepizza);
SPRITE(spr_player_gnomepizza);
SPRITE(spr_player_gnomecutscene1);
SPRITE(spr_player_gnomecutscene2);
SPRITE(spr_player_outofpizza1);
SPRITE(spr_player_outofpizza2);
SPRITE(spr_player_outofpizza3);
SPRITE(spr_player_outofpizza4);
SPRITE(spr_pizzaportalentrancestart);

// Knight
SPRITE(spr_knightpep_attack);

// Fire
SPRITE(spr_player_firemouthidle);
SPRITE(spr_player_firemouthspin);
SPRITE(spr_player_firemouthdash);
SPRITE(spr_player_firemouthjumpdust);

// Ghost
SPRITE(spr_player_ghostdashright);
SPRITE(spr_player_ghostdashup);
SPRITE(spr_player_ghostdashdown);
// No versions to the left are listed. The facing is kept apart from the sprite, in xscale, as 1 or
// -1.
SPRITE(spr_player_ghostdashupright);
SPRITE(spr_player_ghostdashdownright);

// Mort
SPRITE(spr_player_mortidle);
SPRITE(spr_player_mortwalk);
SPRITE(spr_player_mortrun);
SPRITE(spr_player_mortjumpstart);
SPRITE(spr_player_mortjump);
SPRITE(spr_player_mortland);
SPRITE(spr_player_mortattack);
SPRITE(spr_player_mortattackfront);
SPRITE(spr_player_mortattackup);
SPRITE(spr_player_mortattackdown);
SPRITE(spr_player_morthook);

// Boxed
SPRITE(spr_boxxedpep_flap);
// is_in_a_hand in reach.cpp knows a boxed player who is being carried by the field
// player.spr_boxxedpepair, together with the state bump. Showing another sprite while he is held
// would make it answer no.
SPRITE(spr_boxxedpep_spin);

// Barrel
SPRITE(spr_player_barrelidle);
SPRITE(spr_player_barrelmove);
SPRITE(spr_player_barreljump);
SPRITE(spr_player_barrelfall);
SPRITE(spr_player_barrelland);
SPRITE(spr_player_barrelslipnslide);

// Rides
SPRITE(spr_player_rocketrun);
SPRITE(spr_player_rocketslide);
SPRITE(spr_player_jetpackstart);
SPRITE(spr_player_jetpackmid);
SPRITE(spr_player_jetpackend);
SPRITE(spr_player_pizzacar);
SPRITE(spr_player_pizzacarjump);
SPRITE(spr_player_pizzacarfall);
SPRITE(spr_player_pizzacarland);
SPRITE(spr_player_weenieturn);
SPRITE(spr_player_skateboard);
SPRITE(spr_player_corpsestart);
SPRITE(spr_player_corpsesurf);
// The state trashstart does not survive a change of rooms: room_start hands such a player to
// let_steer, so he arrives in normal or ratmount.
SPRITE(spr_player_trashstart);
SPRITE(spr_player_trashjump);
SPRITE(spr_player_trashjump2);
SPRITE(spr_player_trashfall);
SPRITE(spr_player_trashslide);
SPRITE(spr_player_ratballoon);
SPRITE(spr_pepanimatronic);
SPRITE(spr_meteorpep_impact);
SPRITE(spr_meteorpep_flying);
SPRITE(spr_meteorpep_land);

// On the rat
SPRITE(spr_player_ratmountidle);
SPRITE(spr_player_ratmountidleanim);
SPRITE(spr_player_ratmountmove);
SPRITE(spr_player_ratmountattack);
SPRITE(spr_player_ratmountmach3);
SPRITE(spr_player_ratmountjump);
SPRITE(spr_player_ratmountdashjump);
SPRITE(spr_player_ratmountfall);
SPRITE(spr_player_ratmountland);
SPRITE(spr_player_ratmountbump);
SPRITE(spr_player_ratmountwalljump);
SPRITE(spr_player_ratmountbounce);
SPRITE(spr_player_ratmountbounceside);
SPRITE(spr_player_ratmountmushroombounce);
SPRITE(spr_player_ratmounthurt);
SPRITE(spr_player_ratmountspit);
SPRITE(spr_player_ratmounttaunt);
SPRITE(spr_player_ratmountsupertaunt);
SPRITE(spr_player_ratmountballoon);
SPRITE(spr_player_ratmountballoonend1);
SPRITE(spr_player_ratmountballoonend2);
SPRITE(spr_player_ratmountballoonend3);
SPRITE(spr_ratmount_skid);
SPRITE(spr_ratmount_enterdoor);
SPRITE(spr_ratmount_exitdoor);
SPRITE(spr_ratmountgroundpound);
SPRITE(spr_ratmountgroundpound_dead);

// The rider without the rat
SPRITE(spr_player_ratmountgroundpound);
SPRITE(spr_player_ratmountgroundpoundfall);
SPRITE(spr_lonerozudev_idle);
SPRITE(spr_lonerozudev_walk);
SPRITE(spr_lonerozudev_dash);
SPRITE(spr_lonerozudev_mach3);
SPRITE(spr_lonerozudev_skid);
SPRITE(spr_lonerozudev_jumpstart);
SPRITE(spr_lonerozudev_jump);
SPRITE(spr_lonerozudev_dashjump);
SPRITE(spr_lonerozudev_crouch);
SPRITE(spr_lonerozudev_crouchwalk);
SPRITE(spr_lonerozudev_bump);
SPRITE(spr_lonerozudev_hurt);
SPRITE(spr_lonerozudev_punch);
SPRITE(spr_lonerozudev_kick);
SPRITE(spr_lonerozudev_groundpoundstart);
SPRITE(spr_lonerozudev_groundpound);
SPRITE(spr_lonerozudev_groundpoundland);
SPRITE(spr_lonerozudev_ladder);
SPRITE(spr_lonerozudev_ladderdown);
SPRITE(spr_lonerozudev_hang);
SPRITE(spr_lonerozudev_hangwalk);

// Moves of N and N_POGO
SPRITE(spr_playerN_jump);
SPRITE(spr_playerN_fall);
SPRITE(spr_playerN_dab);
SPRITE(spr_playerN_victory);
SPRITE(spr_playerN_doublejump);
SPRITE(spr_playerN_doublejumpfall);
SPRITE(spr_playerN_wallclingstart);
SPRITE(spr_playerN_wallcling);
SPRITE(spr_playerN_noisebombspinjump);
// Shown by use_pogo on getting on. It does not count as a bounce, so touching the floor cuts it
// short; otherwise it gives way to a fall sprite on its last frame.
SPRITE(spr_playerN_pogostart);
// The animation needs a frame 3, counted from 0, because launch in pogo.cpp waits for exactly that
// one before the player leaves the floor. A shorter animation would keep him there.
SPRITE(spr_playerN_pogobounce);
// Takes the place of spr_playerN_pogobounce while pogochargeactive is set. The same launch frame
// holds for both, so their timing has to match.
SPRITE(spr_playerN_pogobouncemach);
// The fall without a charge. If the charge begins during it, the picture stays until the next
// bounce, since scr_player_pogo does not replace this sprite at its end.
SPRITE(spr_playerN_pogofall);
// Unlike the plain fall, this one is looked at again on each last frame, so it turns into
// spr_playerN_pogofall once the charge is over.
SPRITE(spr_playerN_pogofallmach);
SPRITE(spr_playerN_jetpackstart);
SPRITE(spr_playerN_jetpackboost);
SPRITE(spr_playerN_jetpackslide);
SPRITE(spr_playerN_hookshot1);
SPRITE(spr_playerN_hookshot2);

// Moves of V
SPRITE(spr_playerV_fall);
SPRITE(spr_playerV_superjump);
SPRITE(spr_playerV_dead);
SPRITE(spr_playerV_revolverstart);
SPRITE(spr_playerV_revolverhold);
SPRITE(spr_playerV_revolvershoot);
SPRITE(spr_playerV_revolverend);
SPRITE(spr_playerV_airrevolver);
SPRITE(spr_playerV_dynamitethrow);
SPRITE(spr_playerV_bootsidle);
SPRITE(spr_playerV_bootsmove);
SPRITE(spr_playerV_bootsjump);
SPRITE(spr_playerV_bootsfall);
SPRITE(spr_playerV_bootsland);
SPRITE(spr_playerV_divekickstart);

// Moves of M
SPRITE(spr_videzedad_idle);
SPRITE(spr_videzedad_fall);
SPRITE(spr_videzedad_throw);
SPRITE(spr_videzedad_shoulderstart);
SPRITE(spr_videzedad_shoulderloop);

// TF
SPRITE(spr_playerTF_mach4);

// Two players: who leads
SPRITE(spr_flagrarivid);
SPRITE(spr_flagnoise);

// What comes off them
SPRITE(spr_player_trashlid);
SPRITE(spr_flamecloud);
SPRITE(spr_waterdrop);
SPRITE(spr_vomit2);

// Shown while a player who fell out of the room is brought back
SPRITE(spr_technicaldifficulty_bg);
// On rm_levelselect, place in reset.cpp puts the players at -224, 352, to the left of the room and
// not far below it, so that this rescue is not shown in front of the list.
SPRITE(spr_technicaldifficulty1);
SPRITE(spr_technicaldifficulty2);
SPRITE(spr_technicaldifficulty3);
SPRITE(spr_technicaldifficulty_rat);
SPRITE(spr_tvstatic);
SPRITE(spr_beatbox);
SPRITE(spr_notes);

// The letters of the fonts that the first player makes
SPRITE(spr_font);
SPRITE(spr_font_collect);
SPRITE(spr_font_combo);
SPRITE(spr_smallfont);
SPRITE(spr_smallnumber);
SPRITE(spr_wartimer_font1);
SPRITE(spr_wartimer_font2);
