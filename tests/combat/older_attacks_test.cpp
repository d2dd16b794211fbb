// Moves that no key begins any more. Whoever is put into one of them gets through it.

#include "game/combat/hitboxes.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/character.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::backkick, actor_state::hitstop, actor_state::chainsawbump, actor_state::chainsawpogo,
    actor_state::grabbing, actor_state::lungeattack, actor_state::lungegrab, actor_state::normal,
    actor_state::shoulder, actor_state::slam, actor_state::tacklecharge, actor_state::uppunch;

namespace {

// Writes state and speed straight into the player, so nothing that normally runs on the way into a
// move has run when a test begins. What a move needs beyond these two and its sprite has to be set
// by the test itself.
struct OlderAttacks : Play {
    void put_into(actor_state state, Sprite sprite, double movespeed = 0) {
        player().state = state;
        player().movespeed = movespeed;
        show(player(), sprite);
    }
};

TEST_F(OlderAttacks, end_by_themselves_for_everybody) {
    // The speed is part of each case because some moves start from rest and others in motion. With
    // 13 moves, 4 characters and 2 heights the loops below make 104 runs.
    const struct {
        actor_state state;
        Sprite sprite;
        double movespeed;
    } moves[] = {{actor_state::slap, spr_player_slap1, 0},
                 {actor_state::slap, spr_player_slapdash, 8},
                 {actor_state::slap, spr_player_slapup, 0},
                 {backkick, spr_player_idle, 0},
                 {uppunch, spr_player_idle, 4},
                 {shoulder, spr_player_shoulder, 0},
                 {slam, spr_player_slam, 0},
                 {tacklecharge, spr_player_idle, 10},
                 {grabbing, spr_player_suplexdash, 8},
                 {chainsawpogo, spr_player_chainsawpogo1, 4},
                 {chainsawbump, spr_player_chainsawrev, 0},
                 {lungeattack, spr_player_lungehit, 8},
                 {lungegrab, spr_player_lungehit, 8}};
    for (const auto& move : moves)
        for (const Character character : {Character::P, Character::N, Character::V, Character::M})
            for (const double height : {0, 150}) {
                SCOPED_TRACE(concat(std::to_string(int(move.state)), " of ", name_of(character)));
                enter(hall(60, 9));
                player().character = character;
                // Comes after the character is set, since it works on the player as he is at that
                // moment.
                scr_characterspr(player());
                frames(2);
                // Two frames pass first, so he is lifted from where he has settled; 150 starts the
                // move in the air, 0 on the ground.
                player().y -= height;
                put_into(move.state, move.sprite, move.movespeed);
                // A negative count means that the state never came within the limit, which is how
                // a move that holds him for good shows up.
                EXPECT_GE(frames_until_state(normal), 0);
                // Catches a move that ends but has carried him far off to the left.
                EXPECT_GT(player().x, 40);
            }
}

TEST_F(OlderAttacks, slaps_follow_each_other_with_the_other_hand) {
    enter(hall(40, 9));
    put_into(actor_state::slap, spr_player_slap1);
    EXPECT_GE(frames_until([] { return instance_exists<obj_slaphitbox2>(); }, 10), 0);
    // The second press waits until the first slap is past picture 6; the test pins down a press at
    // that point of the animation, not an earlier one.
    ASSERT_GE(frames_until([&] { return player().image_index > 6; }), 0);
    // The leading colons pick the key; the state of that name is written actor_state::slap here.
    tap(::slap);
    EXPECT_GE(frames_until([&] { return player().sprite_index == spr_player_slap2; }, 20), 0);
    EXPECT_GE(frames_until_state(normal, 60), 0) << "and that was the last";
}

TEST_F(OlderAttacks, a_lunge_hits_each_enemy_once_and_goes_on) {
    enter(hall(40, 9, "obj_cheeseslime 190,274"));
    // A Ref can be asked later whether the enemy still exists, which a plain reference can't tell.
    const Ref<obj_baddie> enemy(*first<obj_baddie>());
    enemy->hp = 5;
    player().x = 130;
    put_into(lungeattack, spr_player_lungehit, 4);
    ASSERT_GE(frames_until_state(hitstop, 10), 0);
    // One hit costs half a point, 5 to 4.5. The same number after the lunge has gone on for three
    // frames shows that the overlap wasn't counted again.
    EXPECT_EQ(enemy->hp, 4.5);
    EXPECT_GE(frames_until_state(lungeattack, 10), 0);
    frames(3);
    ASSERT_TRUE(enemy);
    EXPECT_EQ(enemy->hp, 4.5);
    EXPECT_GE(frames_until_state(normal, 60), 0);
}

TEST_F(OlderAttacks, a_lunge_does_nothing_to_a_boulder) {
    enter(hall(40, 9, "obj_boulder 190,274"));
    const obj_baddie& boulder = *first<obj_baddie>();
    const double hp = boulder.hp;
    player().x = 130;
    put_into(lungeattack, spr_player_lungehit, 4);
    // Here the negative count is the wanted result. Distance and speed are those of the test
    // above, where contact came within 10 frames, so 30 leave ample time for a hit.
    EXPECT_LT(frames_until_state(hitstop, 30), 0);
    EXPECT_EQ(boulder.hp, hp);
}

}  // namespace
