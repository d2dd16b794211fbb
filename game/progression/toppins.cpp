/*
 * Opens cages and runs whatever comes out of them, and handles the warriors who wait at buttons. A
 * touched cage notes itself in global.saveroom and then frees a topping, starts the escape with
 * the bomb, or throws out a stunned enemy. Toppings and warriors move in the end_step() of their
 * common parent, so their own code compares positions before and after it to choose a sprite. The
 * flags behind was_freed() decide which toppings and cages exist in later rooms. Warriors attack
 * on a countdown, and next_warrior() names the one to be given up when time runs out.
 */
#include "game/progression/toppins.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <ranges>

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/presentation/backgrounds.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/tv.h"
#include "game/progression/escape.h"
#include "game/progression/pickups.h"
#include "game/progression/secret_portals.h"
#include "game/progression/sounds.h"
#include "game/transformations/fire.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double points_for_toppin = 1000;
constexpr double stands_on_box = 25;  // pixels
constexpr double help_speed = 0.35;   // of the animation that times the calls
constexpr double banner_below = 600;
constexpr double enemy_stunned = 20, enemy_hop = -5;

constexpr std::size_t bomb_lag = 10;  // frames
constexpr double bomb_aside = 4, bomb_below = 2;

constexpr int puffs = 6, puff_spread = 50;
constexpr double feet = 43;  // pixels below a warrior's origin
constexpr double button_frames = 30, step_frames = 20;
constexpr double attack_pause = 1000, attack_frames = 100, attack_speed = 12, attack_reach = 500,
                 attack_stuns = 200;
constexpr int afterimage_pause = 10;

// What the warriors look like, by their numbers
struct WarriorLooks {
    Sprite idle, run, pose, attack, hurt;
};
#define LOOKS(name) \
    { Sprite(name), Sprite(name "_run"), Sprite(name "_pose"), Sprite(name "_attack"), Sprite(name "_hurt") }
constexpr WarriorLooks warriors[] = {
    LOOKS("spr_toppinwarrior1"), LOOKS("spr_toppinwarrior2"), LOOKS("spr_toppinwarrior3"),
    LOOKS("spr_toppinwarrior4"), LOOKS("spr_toppinwarrior5"),
};
#undef LOOKS
const WarriorLooks& looks_of(const obj_toppinwarrior& warrior) {
    // Numbers outside the table are pulled to its ends: 0 looks like warrior 1, and 7 like warrior
    // 5. The 1 is taken off because the array starts at 0.
    return warriors[std::clamp(warrior.toppinwarrior, 1, int(std::size(warriors))) - 1];
}

// The first test lets a cage without content be asked, too.
bool is_toppin(Kind kind) { return kind && kind->derives_from(kind_of<obj_pizzakinparent>); }

void shout_as_w() {
    if (!audio::playing(sfx_collectgiantpizzaW)) audio::stop(sfx_collecttoppin);
    scr_soundeffect(sfx_collecttoppinW);
    say_as_w();
}

void puff_up(const Instance& self) {
    for (int i = 0; i < puffs; ++i)
        instance_create<obj_cloudeffect>(self.x + irandom_range(-puff_spread, puff_spread),
                                         self.y + irandom_range(-puff_spread, puff_spread))
            .sprite_index = spr_baddiespawn;
}

}  // namespace

// The cage

void obj_pizzaboxunopen::settings(Settings& with) {
    parent::settings(with);
    with.field("content", content);
}

void obj_pizzaboxunopen::create() {
    content = kind_of<obj_pizzakinshroom>;
    if (point_in_camera(x, y, view())) scr_soundeffect(sfx_toppinhelp);
}

void obj_pizzaboxunopen::room_start() {
    // A cage goes away if it was opened before, but also if its topping was freed from another
    // one, so no topping can be had twice in a run.
    if (global.timeattack || global.varnchallenge || remembers(global.saveroom, *this) ||
        (is_toppin(content) && was_freed(content)))
        instance_destroy(*this);
}

void obj_pizzaboxunopen::step() {
    call_for_help();
    // Calls go on whatever the cage looks like, but it opens only while it shows this sprite.
    if (sprite_index == spr_pizzaboxunopen && touches<obj_player>(*this)) open();
}

void obj_pizzaboxunopen::call_for_help() {
    // Counts through the frames of an animation that is never drawn here, just to time the sound.
    // With ten frames, say, the counter passes 9 after 26 steps, at 9.1. Only the whole part is
    // taken off, so the remaining 0.1 counts towards the next call.
    subimg += help_speed;
    if (subimg <= frame_count(spr_toppinhelp) - 1) return;
    subimg -= std::floor(subimg);
    if (point_in_camera(x, y, view())) scr_soundeffect(sfx_toppinhelp);
}

void obj_pizzaboxunopen::open() {
    global.combotime = full_time;
    // Noted before the cage is destroyed, so room_start() removes it when the players come back.
    ds_list_add_unique(global.saveroom, id());
    if (!audio::playing(sfx_collecttoppin)) scr_soundeffect(sfx_collecttoppin);
    if (player1().character == W) shout_as_w();
    // The kinds are tested from topping to enemy, and each release function relies on its test for
    // the cast it makes. Content that fits none of them leaves the cage simply empty.
    if (is_toppin(content))
        free_toppin();
    else if (content == kind_of<obj_noisebomb>)
        start_escape();
    else if (content && content->derives_from(kind_of<obj_baddie>))
        release_enemy();
    instance_destroy(*this);
}

void obj_pizzaboxunopen::free_toppin() {
    // The points go to player 1 if his box overlaps the cage, even if his partner touches it as
    // well. Otherwise they count for collectN.
    instance_create<obj_smallnumber>(x, y).number = whole(points_for_toppin);
    (overlap(player1().bbox(), bbox()) ? global.collect : global.collectN) += points_for_toppin;
    instance_create<obj_taunteffect>(x, y).player = {};  // nobody has to taunt for it
    auto& toppin = static_cast<obj_pizzakinparent&>(instance_create(x, y - stands_on_box, content));
    // Must follow the creation, as it replaces the idle sprite that the constructor has set.
    toppin.appear();
    // was_freed() returns a reference, so this sets the flag itself. From now on the topping
    // survives its room_start(), and other cages holding it disappear.
    was_freed(content) = true;
    ++global.toppintotal;
    if (content == kind_of<obj_pizzakinpineapple>) global.heattime = full_time;
}

void obj_pizzaboxunopen::start_escape() {
    instance_create<obj_noisebomb>(x, y - stands_on_box);
    instance_create<obj_itspizzatime>(x, y + banner_below);
    // The clock comes first because maxwave is worked out from the minutes and seconds it shows.
    // The result is in sixtieths of a second: 3 minutes 30 seconds give 210 * 60 = 12600.
    start_escape_clock();
    global.wave = 0;
    global.maxwave = (global.minutes * 60 + global.seconds) * 60;
    if (global.panicbg) scr_panicbg_init();
}

void obj_pizzaboxunopen::release_enemy() {
    scr_soundeffect(sfx_enemyprojectile);
    auto& enemy = static_cast<obj_baddie&>(instance_create(x, y - stands_on_box, content));
    // The enemy faces as the cage does and hops up out of it, since a negative vsp points upwards.
    enemy.image_xscale = double(image_xscale);
    enemy.state = stun;
    enemy.stunned = enemy_stunned;
    enemy.vsp = enemy_hop;
}

// A call that has just begun would otherwise be heard in the next room.
void obj_pizzaboxunopen::room_end() { audio::stop(sfx_toppinhelp); }

// The toppings

bool& was_freed(Kind toppin) {
    // One flag for each kind, handed out by reference so that callers can read and set it.
    if (toppin == kind_of<obj_pizzakincheese>) return global.cheesefollow;
    if (toppin == kind_of<obj_pizzakintomato>) return global.tomatofollow;
    if (toppin == kind_of<obj_pizzakinsausage>) return global.sausagefollow;
    if (toppin == kind_of<obj_pizzakinpineapple>) return global.pineapplefollow;
    // Whatever isn't listed above ends up at this flag, too. That is why the cage asks is_toppin()
    // before it asks here.
    return global.shroomfollow;
}

// In a room file: what is there only for who has freed all of these in this run
const room::Condition freed("freed", [](std::string_view toppings) {
    // The list is cut at its commas and each name completed to that of an object: "cheese,tomato"
    // asks for obj_pizzakincheese and obj_pizzakintomato, and one unfreed topping is enough to
    // fail.
    return std::ranges::all_of(std::views::split(toppings, ','), [](const auto& name) {
        return was_freed(find_kind(concat("obj_pizzakin", std::string_view(name.begin(), name.end()))));
    });
});

obj_pizzakinparent::obj_pizzakinparent(const Looks& looks) : looks(looks) {
    sprite_index = looks.idle;
    yoffset = 0;
}

obj_pizzakinshroom::obj_pizzakinshroom()
    : obj_pizzakinparent({spr_toppinshroom_intro, spr_toppinshroom, spr_toppinshroom_run,
                          spr_toppinshroom_panic, spr_toppinshroom_taunt, spr_xmasshroomtoppin_intro}) {}
obj_pizzakincheese::obj_pizzakincheese()
    : obj_pizzakinparent({spr_toppincheese_intro, spr_toppincheese, spr_toppincheese_run,
                          spr_toppincheese_panic, spr_toppincheese_taunt, spr_xmascheesetoppin_intro}) {}
obj_pizzakintomato::obj_pizzakintomato()
    : obj_pizzakinparent({spr_toppintomato_intro, spr_toppintomato, spr_toppintomato_run,
                          spr_toppintomato_panic, spr_toppintomato_taunt, spr_xmastomatotoppin_intro}) {}
obj_pizzakinsausage::obj_pizzakinsausage()
    : obj_pizzakinparent({spr_toppinsausage_intro, spr_toppinsausage, spr_toppinsausage_run,
                          spr_toppinsausage_panic, spr_toppinsausage_taunt, spr_xmassausagetoppin_intro}) {}
obj_pizzakinpineapple::obj_pizzakinpineapple()
    : obj_pizzakinparent({spr_toppinpineapple_intro, spr_toppinpineapple, spr_toppinpineapple_run,
                          spr_toppinpineapple_panic, spr_toppinpineapple_taunt,
                          spr_xmaspineappletoppin_intro}) {}

void obj_pizzakinparent::create() {
    parent::create();
    tv_do_expression(global.tv_exprcollect);
}

void obj_pizzakinparent::room_start() {
    parent::room_start();
    // Rooms may hold toppings that haven't been freed yet; these vanish before they can follow.
    if (!was_freed(kind())) instance_destroy(*this);
}

void obj_pizzakinparent::appear() {
    // Holds the topping in place, as end_step() doesn't let it follow until the intro is over.
    appearing = true;
    sprite_index = is_room_of(room::current(), "strongcold") ? looks.xmas_intro : looks.intro;
    image_index = 0;
}

void obj_pizzakinparent::step() {
    const auto& player = player1();
    // Hidden together with player 1, and between levels, but not destroyed: it still has to keep
    // up.
    visible = player.visible && !is_between_levels();
    if (!posing) {
        follow_or_wait();
        if (player.state == taunting && player.visible) pose();  // unseen, he is in a teleporter
        return;
    }
    // A super taunt replaces the taunt by the intro. The second test keeps it from starting again
    // at frame 0 on every step.
    if (super_taunts(player) && sprite_index != looks.intro) {
        sprite_index = looks.intro;
        image_index = 0;
    }
    // The pose lasts as long as player 1 taunts, unless the intro is showing, which ends it on its
    // last frame.
    if (player.state != taunting || (sprite_index == looks.intro && on_last_frame())) end_pose();
}

void obj_pizzakinparent::follow_or_wait() {
    if (appearing) {
        if (!on_last_frame()) return;
        appearing = false;
        interp = 0;  // its player may have run on a long way
        sprite_index = looks.idle;
        return;
    }
    image_alpha = player1().image_alpha;
    // end_step() stores xprev before it lets the topping follow, so a difference here means that
    // it moved sideways in the last frame. Falling or climbing straight up doesn't count as
    // running.
    if (x != xprev)
        sprite_index = looks.run;
    else if (global.panic && !instance_exists<obj_ghostcollectibles>())
        sprite_index = looks.panic;
    else
        sprite_index = looks.idle;
}

void obj_pizzakinparent::pose() {
    // Each posing topping creates one of these, and the first end_pose() removes them all.
    instance_create<obj_tinytaunt>(x, y);
    posing = lock = true;
    // A taunt cuts the celebration short, and the topping follows normally afterwards.
    appearing = false;
    sprite_index = looks.taunt;
    // The range includes both ends, so the last frame is image_number() - 1. A random start keeps
    // the toppings from all striking the same pose.
    image_index = irandom_range(0, image_number() - 1);
}

void obj_pizzakinparent::end_pose() {
    with<obj_tinytaunt>(instance_destroy);
    interp = 0;  // it glides back to where it would be
    posing = lock = false;
    sprite_index = looks.idle;
}

void obj_pizzakinparent::end_step() {
    // Has to come before the parent's step, which moves the topping. Taken afterwards it would
    // equal x in the next step, and the running sprite would never show.
    xprev = x;
    if (!appearing) parent::end_step();
}

// The bomb

obj_noisebomb::obj_noisebomb() {
    drawn_as(*this, spr_noisebomb_intro);
    persistent = true;
}

void obj_noisebomb::create() {
    with_players([](obj_player& player) {
        // Toppings watch player 1 for this state, so those already freed pose along with him.
        player.state = taunting;  // until this animation is over
        player.sprite_index = player.spr_bossintro;
        player.image_index = 0;
        scream(player);
    });
    instance_create<obj_taunteffect>(x, y).player = {};  // nobody has to taunt for it
}

void obj_noisebomb::step() {
    visible = !is_between_levels();
    // The bomb exists only while global.miniboss is set, and goes at its first step without it.
    if (!global.miniboss) return instance_destroy(*this);
    if (sprite_index != spr_noisebomb_intro) return trail();
    const auto& player = player1();
    // It stays beside the cage until the intro has played, then jumps to player 1 and trails from
    // the next step on.
    if (!on_last_frame()) return;
    sprite_index = spr_noisebomb_idle;
    x = double(player.x);
    y = double(player.y);
}

void obj_noisebomb::trail() {
    const auto& player = player1();
    image_alpha = player.image_alpha;
    const bool walks = player.x != player.xprevious();  // who presses against a wall doesn't
    sprite_index = walks ? spr_noisebomb_walk : spr_noisebomb_idle;
    depth = -6;

    // The last topping found in this order wins, so with all five freed the bomb follows the
    // pineapple. Without any it follows player 1.
    const Instance* target = &player;
    for (Kind toppin : {kind_of<obj_pizzakinshroom>, kind_of<obj_pizzakincheese>, kind_of<obj_pizzakintomato>,
                        kind_of<obj_pizzakinsausage>, kind_of<obj_pizzakinpineapple>})
        if (const Instance* there = first(toppin)) target = there;
    // A topping's place is stored 4 pixels ahead and 2 higher, which cancels the shift made on
    // reading: the bomb runs right where the topping was. Behind the player nothing cancels it,
    // and the bomb keeps 4 pixels back and 2 lower.
    way.push_back(target == &player ? Point{player.x, player.y}
                                    : Point{target->x + bomb_aside * image_xscale, target->y - bomb_below});
    // The eleventh point is the first to be followed, by then 10 frames old. Until the queue is
    // that long the bomb stands still, and after that it never grows.
    if (way.size() > bomb_lag) {
        x = way.front().x - bomb_aside * image_xscale;
        y = way.front().y + bomb_below;
        way.pop_front();
    }
    // Turned only now, because the shifts above still use the direction of the frame before.
    image_xscale = player.xscale;
}

// The warriors

void obj_toppinwarriorbutton::settings(Settings& with) {
    parent::settings(with);
    with.field("toppinwarrior", toppinwarrior);
}

void obj_toppinwarriorbutton::room_start() {
    if (remembers(global.baddieroom, *this)) instance_destroy(*this);
}

void obj_toppinwarriorbutton::step() {
    // Looking one pixel higher finds a player who stands on the button without overlapping it. The
    // sprite test makes a second press do nothing.
    if (sprite_index != spr_toppinwarriorbutton || !place_meeting<obj_player>(*this, x, y - 1)) return;
    sprite_index = spr_toppinwarriorbutton_pressed;
    alarm[0] = int(button_frames);
}

void obj_toppinwarriorbutton::alarm_rings(int) {
    // The number arrives after create() has run, so the warrior mustn't use it there.
    instance_create<obj_toppinwarrior>(x, y).toppinwarrior = toppinwarrior;
    puff_up(*this);
    instance_destroy(*this);
}

// A button removed by room_start() passes through here as well, hence the list that takes no
// duplicates.
void obj_toppinwarriorbutton::destroyed() { ds_list_add_unique(global.baddieroom, id()); }

obj_toppinwarrior::obj_toppinwarrior() {
    drawn_as(*this, warriors[0].idle, -6, 0.1);
    mask_index = spr_player_mask;
    yoffset = 0;
}

void obj_toppinwarrior::create() {
    parent::create();
    puff_up(*this);
}

void obj_toppinwarrior::room_start() {
    parent::room_start();
    visible = true;
    // Every room starts the wait anew, so no attack comes within its first 1000 frames or so.
    countdown = attack_pause;
    if (room::current() == rank_room) instance_destroy(*this);
}

void obj_toppinwarrior::step() {
    // Higher numbers stand further back: warrior 1 has depth 10, warrior 5 has 14.
    depth = 9 + toppinwarrior;
    attack_if_due();
}

void obj_toppinwarrior::attack_if_due() {
    // Once it has run out the countdown stays there, and the warrior looks for an enemy every
    // frame until one is in range.
    if (--countdown > 0) return;
    const Instance* enemy = instance_nearest<obj_baddie>(x, y);
    // Only the nearest enemy is considered. It has to be in view and within 500 pixels sideways;
    // its height doesn't matter beyond that.
    if (!enemy || !point_in_camera(enemy->x, enemy->y, view()) || std::abs(enemy->x - x) > attack_reach)
        return;
    countdown = attack_pause;
    auto& attack = instance_create<obj_toppinwarriorattack>(x, y);
    attack.sprite_index = looks_of(*this).attack;
    attack.attackerID = *this;
    attack.image_xscale = enemy->x < x ? -1 : 1;
}

void obj_toppinwarrior::end_step() {
    const double old_x = x;
    parent::end_step();
    const auto& player = player1();
    // The attack is an instance of its own, so the warrior searches for one that bears its
    // reference and hides while it exists.
    bool attacking = false;
    with<obj_toppinwarriorattack>([&](const obj_toppinwarriorattack& attack) {
        attacking |= attack.attackerID == Ref<Instance>(*this);
    });
    visible = player.visible && !attacking;

    const WarriorLooks& looks = looks_of(*this);
    // Taunting goes before running. The difference from old_x is what the parent's step has just
    // moved it.
    sprite_index = player.state == taunting ? looks.pose : x != old_x ? looks.run : looks.idle;
    turn_after(old_x);

    if (sprite_index != looks.run || !visible || !place_meeting<obj_solid>(*this, x, y + 1)) return;
    // Counts only the frames in which it visibly runs on solid ground, so a jump or a halt merely
    // delays the next puff.
    if (--steppy > 0) return;
    steppy = step_frames;
    instance_create<obj_cloudeffect>(x, y + feet);
}

void obj_toppinwarrior::destroyed() {
    parent::destroyed();
    // The warriors dismissed in the rank room haven't been hit, and leave no body.
    if (room::current() == rank_room) return;
    const auto& player = player1();
    // Appears at player 1, whom it took the blow for, and not where the warrior was.
    auto& body = instance_create<obj_shakeanddie>(player.x, player.y);
    body.sprite_index = looks_of(*this).hurt;
    body.image_xscale = double(image_xscale);
}

obj_toppinwarrior* next_warrior() {
    obj_toppinwarrior* next = nullptr;
    with<obj_toppinwarrior>([&](obj_toppinwarrior& each) {
        // The lowest number goes first. With equal numbers the one met first stays chosen.
        if (!next || each.toppinwarrior < next->toppinwarrior) next = &each;
    });
    return next;
}

obj_toppinwarriorattack::obj_toppinwarriorattack() {
    drawn_as(*this, warriors[0].attack, -5);
    // At 12 pixels a frame the attack covers about 1200 pixels in these 100 frames.
    alarm[0] = int(attack_frames);
    alarm[1] = afterimage_pause;
}

void obj_toppinwarriorattack::step() { x += attack_speed * image_xscale; }

void obj_toppinwarriorattack::alarm_rings(int which) {
    if (which == 0) return instance_destroy(*this);
    create_afterimage(x, y, sprite_index, image_index).xscale = image_xscale;
    alarm[1] = afterimage_pause;
}

const OnTouch<obj_toppinwarriorattack, obj_destructibles> blocks_cut([](obj_toppinwarriorattack&,
                                                                        obj_destructibles& block) {
    // Only the block goes; the attack flies on and can cut the next one.
    instance_destroy(block);
});

const OnTouch<obj_baddiecollisionbox, obj_toppinwarriorattack> enemies_knocked_over(
    [](obj_baddiecollisionbox& box, obj_toppinwarriorattack& attack) {
        obj_baddie* enemy = box.baddieID.get();
        // Only an enemy with a downward vsp is hit. The hop below turns it upwards, which also
        // keeps the same attack from hitting again in the next frame.
        if (!enemy || enemy->vsp <= 0 || enemy->state == grabbed) return;
        instance_create<obj_bumpeffect>(box.x, box.y);
        // Turns the enemy towards the attack. At equal x the sign would be 0 and would squash the
        // sprite to nothing, so it keeps its direction.
        if (attack.x != enemy->x) enemy->image_xscale = sign(attack.x - enemy->x);
        enemy->state = stun;
        enemy->stunned = attack_stuns;
        enemy->image_index = 0;
        enemy->vsp = enemy_hop;
        // Pushes it the way the attack flies, at 2 pixels a frame.
        enemy->hsp = 2 * attack.image_xscale;
    });
