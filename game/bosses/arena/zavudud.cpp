// Za Vudud would rather not fight. He backs away, and has a trick for every corner; only when nobody comes
// near him he feels safe enough to mock, and can be hit. From the second round on he brings somebody along.

#include <cmath>

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/bosses/rooms.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/level_objects/spikes.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Each frame run_state looks the current state up in the moves table, and states the table lacks
// go to the parent class. In the normal state he retreats; decide_attack picks one of seven moves
// once he is cornered, and after a long quiet time he mocks instead. decide_attack prepares
// target_x, buffer, movespeed and the flags that the state functions read, so the moves rely on
// starting there. They end in rest, or in stun after the spring shoes. Two hooks given to the
// match controller bring in a guest when a round starts and clear guests and cardboard away when
// it ends.
SPRITE(spr_zavudud_idle);
SPRITE(spr_zavudud_walk);
SPRITE(spr_zavudud_fall);
SPRITE(spr_zavudud_jump);
SPRITE(spr_zavudud_run);
SPRITE(spr_zavudud_hurt);
SPRITE(spr_zavudud_tauntanim);
SPRITE(spr_zavudud_shield);
SPRITE(spr_zavudud_helicopterhat);
SPRITE(spr_zavudud_smokebomb);
SPRITE(spr_zavudud_springshoes);
SPRITE(spr_zavudud_cardboard);
SPRITE(spr_zavudud_laughter);
SPRITE(spr_hugecloud);

constexpr double shield_frames = 180, cardboard_frames = 180, mockery_frames = 360, laughs_every = 60;
constexpr double mocks_after = 300;                      // frames without anybody near
// A player between 325 and 400 away makes him back off but doesn't corner him, and the quiet time
// before mockery goes on running there.
constexpr double backs_off = 400, feels_cornered = 325;  // when a player is that near
constexpr double goes_on_for = 30;  // or before somebody who creeps up he would stop in every other frame
constexpr double flight_speed = 6, run_speed = 12;
constexpr double arrives_within = 16;
constexpr double fall_cap = 20;

struct obj_zavududboss : par_boss {
    OBJECT(obj_zavududboss, par_boss)
    obj_zavududboss();
    void run_state() override;
    void decide_attack() override;
    void boss_destroy(obj_player& player) override;

    // In a room 960 wide edge is 137. A negative side_of_centre() means that the centre lies to
    // his left, so from the right half he gets 137 and from the left half 823.
    double far_side() const {  // of the room, a little way from its wall
        const double edge = std::floor(room::width() / 7.0);
        return side_of_centre() < 0 ? edge : room::width() - edge;
    }
    // The window is almost 32 pixels wide, more than the 12 he covers in a frame at run_speed, so
    // he can't step over it.
    bool is_at(double there) const { return std::abs(x - there) < arrives_within; }
    // A wall counts only on the ground, so one that he meets in the air doesn't cut the panic jump
    // short.
    bool runs_no_further() const { return is_at(target_x) || (grounded && wall_ahead()); }  // nor into spikes

    double target_x = 0;
    // Shared by mockery, shield and cardboard; whoever starts one of them has to set it first.
    double buffer = 0;                       // frames left of what he does
    double do_mockery_buffer = mocks_after;  // until he dares to
    bool warped = false;                     // has come in again on the other side
    bool flies = false;
    // The height about which he sways in flight, taken at the top of the climb.
    double helicoptery = 0;
};

// He seems to stand there, but it is only his picture, and there are spikes behind it.
struct obj_zavududcardboard : Actor {
    OBJECT(obj_zavududcardboard, Actor)
    obj_zavududcardboard() { drawn_as(*this, spr_zavudud_cardboard, 0, 0); }
    void step() override { scr_collide(*this); }
    void destroyed() override {
        auto& picture = instance_create<obj_sausageman_dead>(x, y);
        picture.sprite_index = sprite_index;
        picture.image_speed = 0;
        const double half = facts(spr_spike).width / 2.0;
        // With a spike 32 wide this is 16 left of x and 31 above bbox_bottom().
        instance_create<obj_spike>(x - half, bbox_bottom() + 1 - 2 * half).depth = depth + 10;
        // The spike may have appeared where a player stands, so each player is moved out of it.
        with<obj_player>(push_out_of_wall);
    }
};
// Only the picture goes here; boss_zavudud_cardboard notices that none is left and brings him
// back.
const OnTouch<obj_zavududcardboard, obj_player> falls_for_it([](obj_zavududcardboard& picture, obj_player&) {
    instance_destroy(picture);
});

// Free fall through walls, until there is floor below
bool lands(par_boss& boss) {
    // Both places are tested: while he is still inside something solid, more of it below doesn't
    // count. Only the step from free space into it is a landing.
    const bool landed = scr_solid(boss, boss.x, boss.y + boss.vsp) && !scr_solid(boss, boss.x, boss.y);
    // The states that use this get their gravity here, so they have to call it in every frame, not
    // just when the answer matters.
    if (boss.vsp < fall_cap) boss.vsp += boss.grav;
    return landed;
}

void show_fall(par_boss& boss) {
    if (ended(boss, spr_zavudud_jump)) show(boss, boss.fallspr);
}

// Out of reach, if he can

bool is_between_players(const obj_zavududboss& boss) {
    // Only the horizontal distance counts. Each player within 400 pixels marks one side, and one
    // at exactly his x marks the left, so a single player can't shut him in.
    bool left = false, right = false;
    with_players([&](const obj_player& player) {
        if (std::abs(player.x - boss.x) < backs_off) (player.x > boss.x ? right : left) = true;
    });
    return left && right;
}

void boss_zavudud_normal(obj_zavududboss& boss) {
    const double across = boss.distance_across();
    // Behind him means against image_xscale, so this test relies on his facing the player he backs
    // away from.
    const bool no_way_back =
        scr_solid(boss, boss.x - 48 * boss.image_xscale, boss.y) || is_between_players(boss);
    // Standing, he sets off below 400; once he moves he stops only at 430.
    const double near = backs_off + (boss.hsp != 0 ? goes_on_for : 0);
    keep_distance(boss, across < near && !no_way_back ? -boss.side_of_target() : 0);
    if (boss.attack_cooldown > 0) --boss.attack_cooldown;

    const double edge = room::width() / 7.0;
    if (across < feels_cornered) {
        // While he can still retreat he doesn't attack, and the mockery count stands still without
        // starting over. In a room 960 wide he is cornered outside 137 to 823, even with free
        // floor behind him.
        if (!no_way_back && boss.x > edge && boss.x < room::width() - edge) return;
        boss.do_mockery_buffer = mocks_after;
        if (boss.attack_cooldown <= 0) boss.decide_attack();
    } else if (--boss.do_mockery_buffer <= 0) {
        boss.do_mockery_buffer = mocks_after;
        boss.buffer = mockery_frames;
        boss.begin(mockery, spr_zavudud_tauntanim);
    }
}

void laugh(const obj_zavududboss& boss) {
    constexpr double above_head = 58;
    auto& laughter = instance_create<obj_chainsawpuff>(boss.x, boss.y - above_head);
    laughter.sprite_index = spr_zavudud_laughter;
    laughter.image_speed = 0.2;
    laughter.vspeed = -0.8;
    scr_soundeffect(sfx_taunt);
}

void boss_zavudud_mockery(obj_zavududboss& boss) {
    // Tested before the countdown: buffer is 360 on the first frame, so he laughs at 360, 300,
    // 240, 180, 120 and 60, and not once more at the end.
    if (std::fmod(boss.buffer, laughs_every) == 0) laugh(boss);
    boss.hsp = 0;
    boss.targetstunned = false;
    if (--boss.buffer <= 0) rest(boss);
}

void boss_zavudud_shield(obj_zavududboss& boss) {
    boss.hsp = 0;
    if (--boss.buffer <= 0) rest(boss);
}

double sway() { return Wave(-32, 32, 1, 0); }  // in the air

// Up, across and down again, with a propeller on his head
void boss_zavudud_helicopterhat(obj_zavududboss& boss) {
    // movespeed is still 0 during the climb, so he rises straight up. Later Approach ends exactly
    // on target_x, which the comparison below needs.
    boss.x = Approach(boss.x, boss.target_x, boss.movespeed);
    if (!boss.flies && boss.vsp >= 0) {
        boss.flies = true;
        // Taking off the present sway leaves y where it is as the flight begins; otherwise he
        // would jump by up to 32 pixels.
        boss.helicoptery = boss.y - sway();
    }
    if (!boss.flies) return;
    if (boss.x != boss.target_x) {
        // Cleared in every frame, or gravity would build up while y follows the sway.
        boss.vsp = 0;
        boss.y = boss.helicoptery + sway();
        boss.movespeed = Approach(boss.movespeed, flight_speed, 0.5);
        return;
    }
    boss.movespeed = 0;
    // Renewed in every frame, so he sinks at an even 5 instead of falling faster and faster.
    boss.vsp = 5;
    boss.face(boss.side_of_centre());
    if (boss.grounded) rest(boss);
}

void boss_zavudud_panicjump(obj_zavududboss& boss) {
    boss.hsp = boss.image_xscale * boss.movespeed;
    show_fall(boss);
    // Right after take-off he may still count as grounded, but vsp is -11 then, and the second
    // test keeps him from running at once. After landing he goes from 10 to 12 in four frames.
    if (boss.grounded && boss.vsp >= 0) {
        boss.movespeed = Approach(boss.movespeed, run_speed, 0.5);
        boss.sprite_index = spr_zavudud_run;
    }
    if (boss.runs_no_further()) rest(boss);
}

// Out on one side of the room, and in on the other
void boss_zavudud_jump(obj_zavududboss& boss) {
    // May be negative when the sprite is mirrored, hence std::abs wherever a distance is meant.
    const double width = boss.sprite_width();
    boss.hsp = boss.image_xscale * boss.movespeed;
    show_fall(boss);
    const bool right = boss.x > room::width() + std::abs(width), left = boss.x < -std::abs(width);
    // If he sinks out at the bottom before he is past the side, he is brought across here: facing
    // right, he comes in at the left. Once across, another fall keeps x and just drops him again
    // from a quarter of the height.
    if (boss.y > room::height() + boss.sprite_height()) {
        boss.y = room::height() / 4.0;
        if (!boss.warped) boss.x = boss.image_xscale > 0 ? -std::abs(width) : room::width() + std::abs(width);
        boss.vsp = 0;
        boss.warped = true;
    } else if (!boss.warped && (right || left)) {
        // y and vsp stay as they are, so his arc simply goes on from the other side.
        boss.x = right ? -std::abs(width) : room::width() + std::abs(width);
        boss.warped = true;
    }
    // lands must stand first: it adds the gravity, and && would skip it as long as he hasn't been
    // across. Until then no floor ends the jump.
    if (lands(boss) && boss.warped) rest(boss);
}

void boss_zavudud_smokebombstart(obj_zavududboss& boss) {
    boss.hsp = 0;
    if (!boss.on_last_frame()) return;
    boss.begin(smokebombcrawl, spr_zavudud_run);
    boss.movespeed = run_speed;
    boss.target_x = boss.far_side();
    auto& smoke = instance_create<obj_chainsawpuff>(boss.x, boss.y);
    smoke.image_speed = 0.1;
    smoke.vspeed = 0;
    smoke.sprite_index = spr_hugecloud;
    smoke.depth = boss.depth - 10;
}

void boss_zavudud_smokebombcrawl(obj_zavududboss& boss) {
    boss.hsp = boss.image_xscale * boss.movespeed;
    if (!boss.runs_no_further()) return;
    // The 12 of the run isn't carried into what comes next.
    boss.movespeed = boss.normal_spd;
    rest(boss);
}

// So high that he hurts himself as he comes down
void boss_zavudud_springshoes(obj_zavududboss& boss) {
    boss.hsp = boss.image_xscale * boss.movespeed;
    // From 4 he loses 0.5 a frame and drifts about 18 pixels more, so he comes to rest a little
    // beyond the centre, still inside the window of 16.
    if (boss.is_at(room::width() / 2.0)) boss.movespeed = Approach(boss.movespeed, 0, 0.5);
    if (!boss.grounded || boss.vsp < 0) return;
    boss.hsp = boss.movespeed = 0;
    boss.begin(stun, spr_zavudud_hurt);
    camera_shake(3, 3);
}

// Away, until somebody has touched his picture or it was all for nothing
void boss_zavudud_cardboard(obj_zavududboss& boss) {
    boss.hsp = boss.vsp = 0;
    // The wait ends after 180 frames, or earlier when a touch has destroyed the picture.
    if (--boss.buffer > 0 && instance_exists<obj_zavududcardboard>()) return;
    with<obj_zavududcardboard>(instance_destroy);
    boss.x = boss.target_x;
    boss.y = room::height() / 3.0;
    // x has to be set before this, since the side is judged from where he now stands.
    boss.face(boss.side_of_centre());
    boss.begin(cardboardend, boss.fallspr);
    boss.movespeed = 8;
}

void boss_zavudud_cardboardend(obj_zavududboss& boss) {
    boss.hsp = boss.image_xscale * boss.movespeed;
    if (!lands(boss)) return;
    // Takes every spike in the room, not just the one his picture left.
    with<obj_spike>(instance_destroy);
    rest(boss);
}

// States that only follow from other moves, such as smokebombcrawl and cardboardend, need their
// entry as well, or the parent class would run them.
const StateTable<obj_zavududboss> moves{
    {normal, boss_zavudud_normal},
    {mockery, boss_zavudud_mockery},
    {shield, boss_zavudud_shield},
    {helicopterhat, boss_zavudud_helicopterhat},
    {panicjump, boss_zavudud_panicjump},
    {jump, boss_zavudud_jump},
    {smokebombstart, boss_zavudud_smokebombstart},
    {smokebombcrawl, boss_zavudud_smokebombcrawl},
    {springshoes, boss_zavudud_springshoes},
    {cardboard, boss_zavudud_cardboard},
    {cardboardend, boss_zavudud_cardboardend},
};

// The seven phases must agree with guests, which has one entry for each, and with round_max in the
// room code.
obj_zavududboss::obj_zavududboss() {
    set_phases(7);
    attack_max.assign(7, 40);
    player_hurtstates = {{grabdash, 30}, {chainsawbump, 50}, {mach2, 20}, {mach3, 30}};
    boss_hurtstates = {{punch, 30}, {shield, 30}};
    attacks_in = {shield, jump, smokebombstart, cardboard, cardboardend};
    passes_walls_in = {jump, cardboard, cardboardend};

    idlespr = spr_zavudud_idle;
    walkspr = defeatplayerspr = spr_zavudud_walk;
    fallspr = spr_zavudud_fall;
    stunfallspr = spr_dead = bumpspr = spr_zavudud_hurt;
    story_key = "zavudud3";
}

void obj_zavududboss::run_state() {
    image_speed = 0.35;
    if (!moves.run(*this)) parent::run_state();
}

void obj_zavududboss::decide_attack() {
    attack_begins();
    const double to_centre = side_of_centre();
    // Reckoned before he moves; cardboard replaces it with a place outside the room.
    target_x = far_side();
    movespeed = hsp = 0;
    // The switch reads it, and for cardboard this is the whole change of state, as that branch
    // doesn't call begin.
    state = chance.one_of({shield, helicopterhat, panicjump, jump, smokebombstart, springshoes, cardboard});
    switch (state) {
        case shield:
            buffer = shield_frames;
            return begin(shield, spr_zavudud_shield);
        case helicopterhat:
            flies = false;
            vsp = -14;
            face(to_centre);
            return begin(helicopterhat, spr_zavudud_helicopterhat);
        case panicjump:
            vsp = -11;
            movespeed = 10;
            face(to_centre);
            return begin(panicjump, spr_zavudud_jump);
        case jump:
            warped = false;
            vsp = -11;
            movespeed = run_speed;
            // Away from the centre, unlike the moves that cross the room, because he leaves by the
            // nearer side.
            face(-to_centre);
            return begin(jump, spr_zavudud_jump);
        case smokebombstart:
            face(to_centre);
            return begin(smokebombstart, spr_zavudud_smokebomb);
        case springshoes:
            vsp = -20;
            movespeed = 4;
            face(to_centre);
            return begin(springshoes, spr_zavudud_springshoes);
        default: {
            // Has to come before x and y change, as the picture takes over the place where he
            // stands.
            auto& picture = instance_create<obj_zavududcardboard>(x, y);
            picture.image_xscale = image_xscale;
            picture.depth = depth;
            buffer = cardboard_frames;
            const double outside = std::abs(sprite_width());
            // He returns on the side opposite to where he stood: with a room 960 wide and a sprite
            // 100 wide, at -100 from the right half and at 1060 from the left.
            target_x = to_centre < 0 ? -outside : room::width() + outside;
            x = y = -400;
        }
    }
}

// His company

struct Guest {
    std::string_view kind;
    int phase;
};
// Indexed by the host's phase - 1; the number is the phase in which the guest fights. His fifth
// round, for instance, brings obj_videzedadOLD in phase 6.
constexpr Guest guests[] = {{},
                            {"obj_videzedadOLD", 1},
                            {"obj_vigilantebossOLD", 1},
                            {"obj_noisebossOLD", 1},
                            {"obj_videzedadOLD", 6},
                            {"obj_vigilantebossOLD", 6},
                            {"obj_noisebossOLD", 6}};

void zavudud_start_round() {
    with<obj_zavududboss>([](obj_zavududboss& host) {
        const Guest& invited = guests[host.phase - 1];
        const Kind kind = find_kind(invited.kind);
        if (!kind) return;
        // The cast isn't checked, so guests may name only kinds derived from par_boss.
        auto& guest =
            static_cast<par_boss&>(instance_create(host.x - 32 * host.side_of_centre(), host.y, kind));
        guest.important = false;
        guest.phase = invited.phase;
        create_particle(guest.x, guest.y, particle_genericpoof);
    });
}

void zavudud_end_round() {
    with<par_boss>([](par_boss& boss) {
        // The host is a par_boss too, and without this he would be removed with his guests.
        if (is_a<obj_zavududboss>(boss)) return;
        create_particle(boss.x, boss.y, particle_genericpoof);
        instance_destroy(boss);
    });
    with<obj_zavududcardboard>(instance_destroy);
}

void obj_zavududboss::boss_destroy(obj_player& player) {
    parent::boss_destroy(player);
    // A guest may still stand when the host is beaten, so the end of the round is played here as
    // well.
    zavudud_end_round();
}

const room::Code rounds(boss_zavudud, [] {
    with<obj_bosscontrollerOLD>([](obj_bosscontrollerOLD& match) {
        match.state = arenaround;  // everybody knows who is who
        match.round_max = 7;
        match.startroundfunc = zavudud_start_round;
        match.endroundfunc = zavudud_end_round;
    });
});

}  // namespace
