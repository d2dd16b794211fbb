/*
 * Checks which sprites and settings a character ends up with, against the sprite facts that are
 * read once from the data folder before the first test. Two helpers build a fresh value for each
 * question, so no test sees what another one has loaded. The tests compare names, look for one
 * sprite shared by several poses or characters, and hold the length of animations against the
 * frames that moves wait for.
 */
#include "game/player/character_sprites.h"

#include <gtest/gtest.h>

#include <array>
#include <bit>
#include <set>

#include "game/common/character_settings.h"
#include "runtime/data_folder.h"

using enum Character;

namespace {

// Loads twice into the same value, and the order matters: a pose that the second load leaves alone
// keeps P's sprite. The flag reaches only the second load; with false, even P gets the playerN
// sprites.
CharacterSprites sprites_of(Character character, bool israrivid = true) {
    CharacterSprites sprites;
    load_character_sprites(sprites, P, true);  // as every player does when it is created
    load_character_sprites(sprites, character, israrivid);
    return sprites;
}

CharacterSettings settings_of(Character character) {
    CharacterSettings settings;
    apply_character_settings(settings, character);
    return settings;
}

// Turns a struct made of nothing but Sprite fields into an array, so that a loop reaches each
// field without naming it. bit_cast wants equal sizes, so a struct whose size is no multiple of a
// Sprite stops the build.
template <class Sprites>
auto list(const Sprites& sprites) {
    return std::bit_cast<std::array<Sprite, sizeof(Sprites) / sizeof(Sprite)>>(sprites);
}

struct Characters : testing::Test {
    static void SetUpTestSuite() { load_sprite_facts(data_folder()); }
};

}  // namespace

TEST_F(Characters, look_like_themselves) {
    EXPECT_EQ(sprites_of(P).spr_idle.name(), "spr_player_idle");
    EXPECT_EQ(sprites_of(P, false).spr_idle.name(), "spr_playerN_idle");
    EXPECT_EQ(sprites_of(N).spr_idle.name(), "spr_playerN_idle");
    EXPECT_EQ(sprites_of(N_POGO, false).spr_idle.name(), "spr_playerN_idle");
    EXPECT_EQ(sprites_of(M).spr_idle.name(), "spr_videzedad_idle");
    EXPECT_EQ(sprites_of(TF).spr_idle.name(), "spr_playerTF_idle");
}

TEST_F(Characters, are_read_from_text) {
    for (Character character : all_characters) {
        // Starts from another character than the one to be read, or a read that changes nothing
        // would pass.
        Character read = character == P ? N : P;
        read_setting(name_of(character), read);
        EXPECT_EQ(read, character) << name_of(character);
        // A name that nobody has must leave the value alone, so read still holds the character
        // from the line before.
        read_setting("nobody", read);
        EXPECT_EQ(read, character);
    }
}

TEST_F(Characters, keep_the_last_ones_sprite_where_they_have_none) {
    // V is loaded over N here, with no P in between, so the clown that V lacks stays N's. In
    // sprites_of(V) the same gap is filled by P.
    CharacterSprites sprites = sprites_of(N);
    load_character_sprites(sprites, V, true);
    EXPECT_EQ(sprites.spr_clown.name(), "spr_playerN_clown");
    EXPECT_EQ(sprites.spr_jump.name(), "spr_playerV_jump");
    EXPECT_EQ(sprites_of(V).spr_clown.name(), "spr_player_clown");
}

TEST_F(Characters, share_sprites_between_poses) {
    const CharacterSprites p = sprites_of(P), n = sprites_of(N), v = sprites_of(V), m = sprites_of(M),
                           w = sprites_of(W), q = sprites_of(Q), tf = sprites_of(TF);

    EXPECT_EQ(p.spr_crouchslip, p.spr_Sjumpcancelslide);
    EXPECT_EQ(q.spr_idle, q.spr_grab);
    EXPECT_EQ(q.spr_idle, q.spr_shoulder);
    EXPECT_EQ(m.spr_bodyslamstart, m.spr_bodyslamland);
    EXPECT_NE(w.spr_finishingblow1, w.spr_punch);

    // and with each other, also where the other one shares it already
    EXPECT_EQ(m.spr_machclimbwall, p.spr_climbwall);
    EXPECT_EQ(tf.spr_clownjump, p.spr_clownfall);
    EXPECT_EQ(m.spr_alphaidle, p.spr_idle5);
    EXPECT_EQ(m.spr_clingwall, v.spr_climbwall);
    EXPECT_EQ(w.spr_Sjumpcancelslide, v.spr_Sjumpcancelslide);
    EXPECT_EQ(w.spr_crouchslide, p.spr_crouchslip);
    EXPECT_EQ(q.spr_shotgunsuplexdash, w.spr_suplexdash);
    EXPECT_EQ(v.spr_throw, n.spr_swingdingend);
}

TEST_F(Characters, have_only_sprites_that_data_describes) {
    for (Character character : all_characters) {
        const CharacterSettings settings = settings_of(character);
        for (Sprite sprite : list(sprites_of(character)))
            EXPECT_TRUE(find_sprite(sprite.name())) << sprite.name();
        // Naming TvSprites makes the settings pass as that part of them alone, so the size is
        // counted over its sprites and not over the other settings.
        for (Sprite sprite : list<TvSprites>(settings))
            EXPECT_TRUE(find_sprite(sprite.name())) << sprite.name();
        for (Sprite sprite : small_collectibles(character))
            EXPECT_TRUE(find_sprite(sprite.name())) << sprite.name();
        EXPECT_EQ(frame_count(settings.combofont2.glyphs()), 10);
    }
}

// A move that acts on a frame of its animation never acts, or never ends, if the animation is shorter.
TEST_F(Characters, have_the_frames_that_moves_wait_for) {
    // Frames count from 0, so an animation needs more frames than the number given here: spr_taunt
    // with 11 needs at least 12.
    const struct {
        Sprite CharacterSprites::*field;
        int last;
    } waits[] = {
        {&CharacterSprites::spr_move, 8},           {&CharacterSprites::spr_haulingwalk, 10},
        {&CharacterSprites::spr_machpunch1, 4},     {&CharacterSprites::spr_machpunch2, 4},
        {&CharacterSprites::spr_superjumpland, 6},  {&CharacterSprites::spr_Timesup, 9},
        {&CharacterSprites::spr_finishingblow1, 4}, {&CharacterSprites::spr_uppercutfinishingblow, 4},
        {&CharacterSprites::spr_swingding, 7},      {&CharacterSprites::spr_piledriver, 7},
        {&CharacterSprites::spr_taunt, 11},         {&CharacterSprites::spr_knightpepstart, 4},
        {&CharacterSprites::spr_suplexmash1, 7},    {&CharacterSprites::spr_shotgunsuplexdash, 7},
    };
    for (Character character : all_characters)
        for (const auto& wait : waits) {
            const Sprite sprite = sprites_of(character).*wait.field;
            EXPECT_GT(frame_count(sprite), wait.last) << sprite.name();
        }
    // M's walk has to be longer than the table asks: at least 12 frames instead of 9.
    EXPECT_GT(frame_count(sprites_of(M).spr_move), 11);
}

TEST_F(Characters, change_the_game_around_them) {
    EXPECT_EQ(settings_of(M).mach_color1, settings_of(P).mach_color1);
    EXPECT_EQ(settings_of(N_POGO).panicmusic, settings_of(N).panicmusic);
    EXPECT_NE(settings_of(N).panicmusic, settings_of(P).panicmusic);
    EXPECT_EQ(pause_portrait(N_POGO), N);
    EXPECT_EQ(pause_portrait(M), P);

    const CharacterSettings w = settings_of(W);
    EXPECT_EQ(w.tv_exprhurt, w.tv_rocket);
    EXPECT_EQ(w.tv_combobubble, settings_of(P).tv_combobubble);

    // W's second colour can differ each time the settings are applied. The set drops repeats, so
    // it equals the expected pair only if both colours came up in a hundred tries and no third one
    // did.
    std::set<Color> second_colors;
    for (int frame = 0; frame < 100; ++frame) second_colors.insert(settings_of(W).mach_color2);
    EXPECT_EQ(second_colors, (std::set<Color>{rgb(120, 56, 192), rgb(32, 120, 144)}));
}
