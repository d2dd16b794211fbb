#pragma once

#include "game/common/actor.h"
#include "game/effects/sprites.h"

struct obj_baddie;
struct obj_player;

// What there is to see of hits, breakages and moves. Whoever makes one may change its sprite, its facing
// (image_xscale), its image_speed and what is named here; from then on it looks after itself.

double player_facing();  // player 1's

constexpr double behind_players = -6;  // and in front of all else: whoever made a burst is to be seen

// Plays its sprite once, where it was made
struct OneShot : Instance {
    OBJECT(OneShot, Instance)
    explicit OneShot(Sprite sprite = {}, double speed = 0.35, double depth = 0);
    void animation_end() override;
};

struct obj_cloudeffect : OneShot {
    OBJECT(obj_cloudeffect, OneShot)
    obj_cloudeffect() : OneShot(spr_cloudeffect, 0.5, 99) {}
};

struct obj_genericpoofeffect : OneShot {
    OBJECT(obj_genericpoofeffect, OneShot)
    obj_genericpoofeffect() : OneShot(spr_genericpoofeffect, 0.35, behind_players) {}
};

struct obj_parryeffect : OneShot {
    OBJECT(obj_parryeffect, OneShot)
    obj_parryeffect() : OneShot(spr_parryeffect, 0.35, behind_players) {}
};

struct obj_superdashcloud : OneShot {
    OBJECT(obj_superdashcloud, OneShot)
    obj_superdashcloud() : OneShot(spr_superdashcloud, 0.4) {}
};

struct obj_highjumpcloud1 : OneShot {
    OBJECT(obj_highjumpcloud1, OneShot)
    obj_highjumpcloud1();
};

struct obj_highjumpcloud2 : OneShot {
    OBJECT(obj_highjumpcloud2, OneShot)
    obj_highjumpcloud2() : OneShot(spr_highjumpcloud2, 0.5) {}
};

struct obj_pogoeffect : OneShot {
    OBJECT(obj_pogoeffect, OneShot)
    obj_pogoeffect();
};

struct obj_balloonpop : OneShot {
    OBJECT(obj_balloonpop, OneShot)
    obj_balloonpop() : OneShot(spr_balloonpop, 0.5) {}
};

struct obj_pizzaportalfade : OneShot {
    OBJECT(obj_pizzaportalfade, OneShot)
    obj_pizzaportalfade() : OneShot(spr_pizzaportalfade) {}
};

struct obj_baddietaunteffect : OneShot {
    OBJECT(obj_baddietaunteffect, OneShot)
    obj_baddietaunteffect() : OneShot(spr_baddietaunteffect, 0.5, 1) {}

    Ref<Instance> baddieID;
};

struct obj_tinytaunt : OneShot {
    OBJECT(obj_tinytaunt, OneShot)
    obj_tinytaunt() : OneShot(spr_tinytaunt, 0.5, 2) {}
};

struct obj_chainsawpuff : OneShot {
    OBJECT(obj_chainsawpuff, OneShot)
    obj_chainsawpuff() : OneShot(spr_chainsawpuff, 0.5) { vspeed = -2; }
};

struct obj_bangeffect : OneShot {
    OBJECT(obj_bangeffect, OneShot)
    obj_bangeffect() : OneShot(spr_bangeffect, 0.5, behind_players) {}
};

struct obj_bumpeffect : OneShot {
    OBJECT(obj_bumpeffect, OneShot)
    obj_bumpeffect() : OneShot(spr_bumpeffect, 0.35, behind_players) {}
};

struct obj_stompeffect : OneShot {
    OBJECT(obj_stompeffect, OneShot)
    obj_stompeffect() : OneShot(spr_stompeffect, 0.35, behind_players) {}
};

struct obj_punchdust : OneShot {
    OBJECT(obj_punchdust, OneShot)
    obj_punchdust() : OneShot(spr_punchdust, 0.35, behind_players) {}
};

struct obj_machalleffect : OneShot {
    OBJECT(obj_machalleffect, OneShot)
    obj_machalleffect() : OneShot(spr_machalleffect, 0.35, behind_players) {}
};

struct obj_spikehurteffect : OneShot {
    OBJECT(obj_spikehurteffect, OneShot)
    obj_spikehurteffect() : OneShot(spr_spikehurteffect, 0.35, behind_players) {}
};

struct obj_pistoleffect : OneShot {
    OBJECT(obj_pistoleffect, OneShot)
    obj_pistoleffect() : OneShot(spr_pistoleffect, 0.5, behind_players) {}
};

struct obj_explosioneffect : OneShot {
    OBJECT(obj_explosioneffect, OneShot)
    obj_explosioneffect() : OneShot(spr_explosionpuff, 0.35, behind_players) {}
};

struct obj_jumpdust : OneShot {
    OBJECT(obj_jumpdust, OneShot)
    obj_jumpdust() : OneShot(spr_jumpdust) {}
};

struct obj_landcloud : OneShot {
    OBJECT(obj_landcloud, OneShot)
    obj_landcloud() : OneShot(spr_landcloud, 0.5) {}
};

struct obj_dashcloud : OneShot {
    OBJECT(obj_dashcloud, OneShot)
    obj_dashcloud() : OneShot(spr_dashcloud, 0.5) {}
};

struct obj_dashcloud2 : OneShot {
    OBJECT(obj_dashcloud2, OneShot)
    obj_dashcloud2() : OneShot(spr_dashcloud2, 0.5) {}
};

struct obj_slidecloud : OneShot {
    OBJECT(obj_slidecloud, OneShot)
    obj_slidecloud() : OneShot(spr_slidecloud, 0.5) {}
};

// The rings that a body slam or, upside down, a super jump leaves behind
struct obj_superslamcloud : OneShot {
    OBJECT(obj_superslamcloud, OneShot)
    obj_superslamcloud() : OneShot(spr_superslamcloud, 0.5) {}

    Ref<obj_player> playerid;
};

// The janitor stays when he is done, unless he was only idling.
struct obj_zavozoanim : OneShot {
    OBJECT(obj_zavozoanim, OneShot)
    obj_zavozoanim();
    void animation_end() override;
};

// On the brow of an enemy for as long as it is scared
struct obj_sweat : Instance {
    OBJECT(obj_sweat, Instance)
    obj_sweat();
    void step() override;

    Ref<obj_baddie> followid;
};

// Thrown pieces fly and fall until they are outside the room. Each shows one frame.
struct obj_parentparticle : Instance {
    OBJECT(obj_parentparticle, Instance)
    void step() override;
    void outside_room() override;

    double hsp = 0, vsp = 0, grav = 0.4;

  protected:
    void look(Sprite sprite, int frames);  // one of so many frames, at any angle
    void fly(double hsp_low, double hsp_high, double vsp_low, double vsp_high, double gravity = 0.4);
};

struct obj_baddiegibs : obj_parentparticle {
    OBJECT(obj_baddiegibs, obj_parentparticle)
    obj_baddiegibs();
};

struct obj_slapstar : obj_parentparticle {
    OBJECT(obj_slapstar, obj_parentparticle)
    obj_slapstar();
};

struct obj_debris : obj_parentparticle {
    OBJECT(obj_debris, obj_parentparticle)
    obj_debris();
};

struct obj_wooddebris : obj_parentparticle {
    OBJECT(obj_wooddebris, obj_parentparticle)
    obj_wooddebris();
};

struct obj_glassdebris : obj_parentparticle {
    OBJECT(obj_glassdebris, obj_parentparticle)
    obj_glassdebris();
};

struct obj_metaldebris : obj_parentparticle {
    OBJECT(obj_metaldebris, obj_parentparticle)
    obj_metaldebris();
};

struct obj_pizzadebris : obj_parentparticle {
    OBJECT(obj_pizzadebris, obj_parentparticle)
    obj_pizzadebris();
};

struct object189 : obj_parentparticle {  // toppings
    OBJECT(object189, obj_parentparticle)
    object189();
};

struct obj_vomit : obj_parentparticle {
    OBJECT(obj_vomit, obj_parentparticle)
    obj_vomit();
};

struct obj_tntblockdebris : obj_parentparticle {
    OBJECT(obj_tntblockdebris, obj_parentparticle)
    obj_tntblockdebris();
};

// Armour and cardboard fly off behind the player. Their creator picks the piece: image_index.
struct obj_knightdebris : obj_parentparticle {
    OBJECT(obj_knightdebris, obj_parentparticle)
    obj_knightdebris();
};

struct obj_boxxeddebris : obj_parentparticle {
    OBJECT(obj_boxxeddebris, obj_parentparticle)
    obj_boxxeddebris();
};

struct obj_slimedebris : obj_parentparticle {
    OBJECT(obj_slimedebris, obj_parentparticle)
    obj_slimedebris();
};

struct obj_lock : obj_parentparticle {
    OBJECT(obj_lock, obj_parentparticle)
    obj_lock();
};

struct obj_skateboarddebris1 : obj_parentparticle {
    OBJECT(obj_skateboarddebris1, obj_parentparticle)
    obj_skateboarddebris1();
};

struct obj_skateboarddebris2 : obj_parentparticle {
    OBJECT(obj_skateboarddebris2, obj_parentparticle)
    obj_skateboarddebris2();
};

// A collectible knocked out of a hurt player
struct obj_pizzaloss : obj_parentparticle {
    OBJECT(obj_pizzaloss, obj_parentparticle)
    obj_pizzaloss();
};

// Falls until nobody sees it any more
struct obj_washingmachine : obj_parentparticle {
    OBJECT(obj_washingmachine, obj_parentparticle)
    obj_washingmachine();
    void step() override;
    void outside_room() override {}
};

// Goes with a player for as long as a move lasts: player 1, unless its creator names another.
struct PlayerEffect : Instance {
    OBJECT(PlayerEffect, Instance)
    explicit PlayerEffect(Sprite sprite = {}, double speed = 0.5, double depth = 0);

    Ref<obj_player> playerid;

  protected:
    void follow(const obj_player& player);  // its place and its facing
};

// An aura in one of the colours that it has for the characters
struct Aura : PlayerEffect {
    OBJECT(Aura, PlayerEffect)
    explicit Aura(Sprite sprite = {}, double speed = 0.5);
    void draw() override;

    int paletteselect = 0;
};

struct obj_chargeeffect : Aura {
    OBJECT(obj_chargeeffect, Aura)
    obj_chargeeffect() : Aura(spr_chargeeffect, 0.5) {}
    void step() override;
};

struct obj_superslameffect : Aura {
    OBJECT(obj_superslameffect, Aura)
    obj_superslameffect() : Aura(spr_superslameffect, 0.35) {}
    void step() override;
};

struct obj_speedlines : PlayerEffect {
    OBJECT(obj_speedlines, PlayerEffect)
    obj_speedlines() : PlayerEffect(spr_speedlines) {}
    void step() override;
};

struct obj_speedlinesratmount : PlayerEffect {
    OBJECT(obj_speedlinesratmount, PlayerEffect)
    obj_speedlinesratmount();
    void step() override;
};

// Goes with a kicked brick ball, which is its playerid
struct obj_brickballspeedline : Instance {
    OBJECT(obj_brickballspeedline, Instance)
    obj_brickballspeedline();
    void step() override;

    Ref<Instance> playerid;
};

struct obj_speedlinesup : PlayerEffect {
    OBJECT(obj_speedlinesup, PlayerEffect)
    obj_speedlinesup() : PlayerEffect(spr_speedlinesup) {}
    void step() override;

  private:
    int age = 0;
};

struct obj_angrycloud : PlayerEffect {
    OBJECT(obj_angrycloud, PlayerEffect)
    obj_angrycloud() : PlayerEffect(spr_angrycloud, 0.35) {}
    void step() override;
};

struct obj_superchargeeffect : PlayerEffect {
    OBJECT(obj_superchargeeffect, PlayerEffect)
    obj_superchargeeffect() : PlayerEffect(spr_superchargeeffect, 0.5, -8) {}
    void step() override;
    void animation_end() override;
    void destroyed() override;
};

struct obj_crazyruneffect : PlayerEffect {
    OBJECT(obj_crazyruneffect, PlayerEffect)
    obj_crazyruneffect() : PlayerEffect(spr_crazyruneffect, 0.5, -10) {}
    void step() override;
    void animation_end() override;
};

// Stays where it was made and turns with whoever is its playerid: any actor, or player 1
struct obj_crazyrunothereffect : OneShot {
    OBJECT(obj_crazyrunothereffect, OneShot)
    obj_crazyrunothereffect();
    void step() override;

    Ref<Actor> playerid;
};

struct obj_grindeffect : PlayerEffect {
    OBJECT(obj_grindeffect, PlayerEffect)
    obj_grindeffect() : PlayerEffect(spr_grindeffect) {}
    void step() override;
};

struct obj_chainsaweffect : PlayerEffect {
    OBJECT(obj_chainsaweffect, PlayerEffect)
    obj_chainsaweffect() : PlayerEffect(spr_chainsaweffect, 0.35) {}
    void step() override;
};

struct obj_taunteffect : Instance {
    OBJECT(obj_taunteffect, Instance)
    obj_taunteffect();
    void create() override;
    void step() override;
    void animation_end() override;

    Ref<obj_player> player;  // who taunts: whoever it is made on, unless its creator says so
};

struct obj_treasureshadow : PlayerEffect {
    OBJECT(obj_treasureshadow, PlayerEffect)
    obj_treasureshadow() : PlayerEffect(spr_treasureshadow, 0.35, -2) {}
    void step() override;
    void settings(Settings& with) override;
};

// Copies of somebody that stay behind; the players' own are records, see effects.h.
struct obj_afterimage : Instance {
    OBJECT(obj_afterimage, Instance)
    obj_afterimage();
    void alarm_rings(int which) override;
};

struct obj_mach3effect : Instance {
    OBJECT(obj_mach3effect, Instance)
    obj_mach3effect();
    void alarm_rings(int which) override;
};

// Sends eight copies of its sprite out in all directions
struct obj_tauntaftereffectspawner : Instance {
    OBJECT(obj_tauntaftereffectspawner, Instance)
    obj_tauntaftereffectspawner();
    void alarm_rings(int which) override;

    Sprite sprite = spr_supercharge;
};

struct obj_tauntafterimage : Instance {
    OBJECT(obj_tauntafterimage, Instance)
    obj_tauntafterimage();
    void step() override;
    void alarm_rings(int which) override;
};

// Would tremble about player 1 while the heat is high. The heat shows it, and it hides itself again at once.
struct obj_heatafterimage : Instance {
    OBJECT(obj_heatafterimage, Instance)
    obj_heatafterimage();
    void step() override;
    void end_step() override;
    void alarm_rings(int which) override;
    void draw() override {}  // the draw controller does, in the player's colours

  private:
    double hsp = 0, vsp = 0;
};

// What belongs to rooms and scenes

struct obj_dripspawner : Instance {
    OBJECT(obj_dripspawner, Instance)
    obj_dripspawner();
    void alarm_rings(int which) override;
};

struct obj_drip : Actor {
    OBJECT(obj_drip, Actor)
    obj_drip();
    void step() override;
    void outside_room() override;
};

struct obj_bubbles : Instance {
    OBJECT(obj_bubbles, Instance)
    obj_bubbles();
    void step() override;
    void alarm_rings(int which) override;

    double hsp = 0, vsp = 0;
};

// While one of these is in a room, player 1's feet throw up what lies on the ground.
struct obj_snowparticle : Instance {
    OBJECT(obj_snowparticle, Instance)
    void step() override;
};

struct obj_sandparticle : Instance {
    OBJECT(obj_sandparticle, Instance)
    void create() override;
    void step() override;
};

struct obj_poodebris : Instance {
    OBJECT(obj_poodebris, Instance)
    obj_poodebris();
    void step() override;
};

struct obj_ventilatorleaf : Instance {
    OBJECT(obj_ventilatorleaf, Instance)
    obj_ventilatorleaf();
    void step() override;
};

struct obj_burd : Instance {
    OBJECT(obj_burd, Instance)
    obj_burd();
    void outside_room() override;
    void draw() override;
};

struct obj_ghostdrapes : Instance {
    OBJECT(obj_ghostdrapes, Instance)
    obj_ghostdrapes();
    void step() override;
    void outside_room() override;

    double vsp = -11, grav = 0.4;

  private:
    double dir = 1, offset = 5, movespeed = 0;
};

struct obj_cheesedragonshadow : Instance {
    OBJECT(obj_cheesedragonshadow, Instance)
    obj_cheesedragonshadow();
    void room_start() override;
    void step() override;
    void room_end() override;
    void destroyed() override;
};

struct obj_piranneapplewater : Instance {
    OBJECT(obj_piranneapplewater, Instance)
    obj_piranneapplewater();
    void step() override;
    void outside_room() override;

    double vsp = -8;
};

// Trembles for a second, then flies off as a dead body. Its creator gives the sprite.
struct obj_shakeanddie : Instance {
    OBJECT(obj_shakeanddie, Instance)
    obj_shakeanddie();
    void step() override;
    void alarm_rings(int which) override;
};

struct obj_lap2visual : Instance {
    OBJECT(obj_lap2visual, Instance)
    obj_lap2visual();
    void alarm_rings(int which) override;
};

// Explosions all over the room when the war's time is up, more and more of them
struct obj_timesupwar : Instance {
    OBJECT(obj_timesupwar, Instance)
    obj_timesupwar();
    void room_start() override;
    void alarm_rings(int which) override;

  private:
    int interval = 30;
    double count = 1;
};

// Enemy remains stay where they fell, for the whole run through the level.
struct obj_baddiegibsstick : Actor {
    OBJECT(obj_baddiegibsstick, Actor)
    obj_baddiegibsstick();
    void step() override;
    void animation_end() override;
    void room_end() override;
    void destroyed() override;

    void lie_still_since_before();  // it lay here when the room was left

  private:
    void come_to_rest();

    bool collisioned = false;  // lies still
    bool restored = false;
    double storedx = 0, storedy = 0;
};

struct obj_baddietombcontroller : Instance {
    OBJECT(obj_baddietombcontroller, Instance)
    obj_baddietombcontroller();
    void create() override;
    void room_start() override;
};

void create_baddiegibsticks(double x, double y);
