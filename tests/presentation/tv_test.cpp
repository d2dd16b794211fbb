/*
 * Checks the TV in the corner: its queue of prompts, the faces it shows for what the player does,
 * how it gets out of the way, and the escape's bar and the combo's bubble. The fixture waits until
 * the TV is on, so tests start from its resting state. Prompts enter through push() or the game's
 * own functions, wait in tvprompts_list and leave it when they are over; waiting() reads that
 * list, and played() lets the game run and notes the order in which texts come out. Two tests at
 * the end open a window of their own and look at pixels.
 */
#include "game/presentation/tv.h"

#include "game/player/reset.h"
#include "game/presentation/hints.h"
#include "game/presentation/sprites.h"
#include "game/progression/save/save_system.h"
#include "runtime/game.h"
#include "runtime/window.h"
#include "tests/presentation/stage.h"

namespace {

class Tv : public Stage {
  protected:
    Tv() {
        enter(hall(60, 18, "obj_tv 0,0\nobj_savesystem 0,0"));
        // The tests below count frames exactly, and the time the TV takes to switch on must not be
        // part of that.
        frames_until([&] { return tv().power == obj_tv::Power::on; });
    }
    obj_tv& tv() { return *first<obj_tv>(); }

    void push(const std::string& text, int type) { tv_push_prompt(text, type, global.tv_exprheat, 20); }
    // The prompt that is playing stays in the list until it is over, so its text is included here.
    std::string waiting() {
        std::string texts;
        for (const tv_prompt& each : tv().tvprompts_list) texts += each.prompt_text;
        return texts;
    }
    // The texts that scroll through the bubble from now on, in turn
    std::string played() {
        // Takes a text just on the frame in which the bubble opens, or it would be added again
        // with each frame. Two texts are told apart by at least one frame without the open bubble
        // between them. The run ends with an empty list, or after 3000 frames.
        std::string texts;
        bool scrolled = false;
        frames_until(
            [&] {
                const bool scrolls = tv().bubblespr == spr_tvbubble;
                if (scrolls && !scrolled) texts += tv().prompt;
                scrolled = scrolls;
                return tv().tvprompts_list.empty();
            },
            3000);
        return texts;
    }
};

TEST_F(Tv, prompts_wait_by_their_urgency) {
    // Each digit in types is the type of the letter at the same place in texts. With "abcd" and
    // "1221", d goes before the waiting b and c because its type is lower, but not before a, which
    // has the same type and plays: "adbc". With "21" the newcomer even pushes aside the one that
    // plays. Type 0 goes before others of type 0, too, so "100" gives "cba", and type 3 isn't
    // taken while another prompt is there.
    struct Case {
        const char *texts, *types, *waiting, *played;
    };
    // The first one already plays when the others come.
    for (const Case& each : {Case{"abc", "222", "abc", "abc"}, Case{"abcd", "1221", "adbc", "adbc"},
                             Case{"ab", "21", "ba", "ba"}, Case{"ab", "11", "ab", "ab"},
                             Case{"abc", "100", "cba", "cba"}, Case{"ab", "13", "a", "a"}}) {
        push(each.texts[0] + std::string(), each.types[0] - '0');
        frames(30);
        for (int i = 1; each.texts[i]; ++i) push(each.texts[i] + std::string(), each.types[i] - '0');
        EXPECT_EQ(waiting(), each.waiting);
        // played() counts a bubble that is already open as a new text, so the TV first gets a
        // frame to turn to a prompt that was pushed to the front.
        frames(1);
        EXPECT_EQ(played(), each.played) << each.types;
        // The bubble has to be gone before the next case, which would otherwise start with a
        // leftover.
        frames(2);
        EXPECT_FALSE(tv().bubblespr);
    }
}

TEST_F(Tv, a_text_stays_until_it_has_left_the_bubble_and_a_picture_for_150_frames) {
    push("A text", tvprompt_hint);
    frames(2);
    EXPECT_EQ(tv().sprite_index, global.tv_exprheat);
    const double start = tv().promptx;
    EXPECT_GT(start, 640);
    double end = start;
    frames_until([&] {
        // The position is read just while the bubble is open, so that end keeps the last place
        // where the text could be seen.
        if (tv().bubblespr == spr_tvbubble) end = tv().promptx;
        return tv().tvprompts_list.empty();
    });
    EXPECT_LT(end, 350);

    push("", tvprompt_hint);
    frames(1);
    // This prompt is ended by a count of frames instead of by the way its text has gone: 150 after
    // the one that starts it.
    EXPECT_EQ(frames_until([&] { return tv().tvprompts_list.empty(); }), 150);
}

TEST_F(Tv, explains_a_transformation_once_per_save) {
    const tv_prompt rocket = tv_create_prompt("rocket", tvprompt_transfo, global.tv_rocket, 3);
    EXPECT_TRUE(tv_push_prompt_once(rocket, "rocket"));
    EXPECT_FALSE(tv_push_prompt_once(rocket, "rocket"));
    EXPECT_FALSE(tv_push_prompt_once(rocket, "teapot"));
    EXPECT_EQ(waiting(), "rocket");
    // What has been explained is marked with a 1 under its key in the save's Prompts section.
    EXPECT_EQ(quick_ini_read_real("Prompts", "rocket", 0), 1);

    // This save has a mark for knight but none for rocket. The answers below must follow it, so
    // the marks have to be read from the save and not remembered from the pushes above. It is the
    // key that decides: the same prompt is refused under one and taken under the other.
    first<obj_savesystem>()->ini_str = "[Prompts]\nknight=1\n";  // another slot
    EXPECT_FALSE(tv_push_prompt_once(rocket, "knight"));
    EXPECT_TRUE(tv_push_prompt_once(rocket, "rocket"));
}

TEST_F(Tv, is_off_in_some_rooms_and_then_plays_what_waited) {
    push("before", tvprompt_hint);
    frames(30);
    // Takes the TV along into the next room together with its list.
    tv().persistent = true;
    room::add(read_room("room rank_room\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("rank_room"));
    frames(1);
    EXPECT_FALSE(tv().visible);  // from the first picture on
    push("after", tvprompt_transfo);
    // Far longer than both prompts would need, so they are really held back. The first had already
    // begun to play and still stays in the list.
    frames(600);
    EXPECT_EQ(waiting(), "beforeafter");

    room::go_to(Room("test_room"));
    frames(2);
    EXPECT_TRUE(tv().visible);
    // The TV switches on anew before it goes on with the prompts.
    EXPECT_EQ(tv().sprite_index, global.tv_open);
    EXPECT_NE(frames_until([&] { return tv().tvprompts_list.empty(); }), -1);
}

TEST_F(Tv, shows_what_player_1_has_turned_into) {
    using enum actor_state;
    // Asks for the face directly, with no frame in between in which the player's own step could
    // change the state again.
    const auto face = [&](actor_state state) {
        player().state = state;
        return tv_resting_face();
    };
    EXPECT_EQ(face(normal).picture, global.tv_idle);
    EXPECT_EQ(face(knightpep).picture, global.tv_knight);
    EXPECT_EQ(scr_tv_get_transfo_sprite(), global.tv_knight);
    // A hit stop replaces the state, so the face has to be found from the one stored here.
    player().tauntstoredstate = knightpep;
    EXPECT_EQ(face(hitstop).picture, global.tv_knight);  // frozen by a hit

    player().shotgunAnim = true;
    EXPECT_EQ(face(normal).picture, global.tv_shotgun);
    EXPECT_TRUE(face(normal).keeps);
    EXPECT_EQ(face(mach3).picture, global.tv_shotgun);
    EXPECT_FALSE(face(mach3).keeps);
    player().shotgunAnim = false;

    global.panic = true;
    EXPECT_EQ(face(normal).picture, global.tv_exprpanic);
    // Panic changes the resting face but is no transformation, so there is no sprite for one.
    EXPECT_FALSE(scr_tv_get_transfo_sprite());
    player().israrivid = false;
    // Panic is still on here, so being a ghost goes before it.
    EXPECT_EQ(face(ghost).picture, Sprite("spr_tv_ghostN"));
}

TEST_F(Tv, a_face_comes_through_white_noise_and_comes_again_after_a_prompt) {
    const auto shown = [&] { return tv().sprite_index == global.tv_exprcollect; };
    tv_do_expression(global.tv_exprcollect);
    EXPECT_EQ(tv().state, actor_state::tvexpression);
    EXPECT_NE(frames_until(shown, 30), -1);
    frames(10);
    tv_do_expression(global.tv_exprcollect);
    EXPECT_TRUE(shown());  // it doesn't start over

    // The prompt takes the screen from the face. Forty frames later it is still playing, and the
    // expression asked for then must be dropped.
    push("now", tvprompt_immediate);
    frames(40);
    tv_do_expression(global.tv_exprhurt);
    EXPECT_EQ(tv().state, actor_state::transitioncutscene);  // not over a speech bubble
    EXPECT_EQ(played(), "now");
    frames(2);
    tv_do_expression(global.tv_exprcollect);
    EXPECT_NE(frames_until(shown, 30), -1);
    EXPECT_EQ(frames_until([&] { return !shown(); }), 173);  // 150, and the noise covers it while it goes
}

TEST_F(Tv, a_runners_next_face_comes_out_of_the_same_noise) {
    const auto noisy = [&] { return tv().state == actor_state::tvexpression; };
    run_at(13, actor_state::mach3);
    ASSERT_NE(frames_until([&] { return tv().sprite_index == global.tv_exprmach3; }, 30), -1);
    player().state = actor_state::normal;
    ASSERT_NE(frames_until(noisy, 2), -1);
    // The player runs again while the noise of his stopping still plays. When that noise clears, a
    // face must be showing, with no second round of noise before it.
    run_at(13, actor_state::mach3);
    ASSERT_NE(frames_until([&] { return !noisy(); }, 30), -1);
    EXPECT_EQ(tv().state, actor_state::tvexpressionshow);
}

TEST_F(Tv, a_hint_plays_once_in_a_run) {
    const auto visit = [&] {
        enter(hall(60, 18, "obj_tv 0,0\nobj_tvtrigger 64,544 scale 4,4 prompt=\"Press UP\""));
        frames(1);
        return waiting();
    };
    EXPECT_EQ(visit(), "Press UP");
    // The trigger notes its id in saveroom, and that is what keeps it away after the restart
    // below. Clearing the list stands for a new run.
    EXPECT_EQ(global.saveroom.size(), 1u);
    // Empties the list of prompts, so that a text found later can only come from a trigger that
    // went off again.
    tv_reset();
    room::restart();
    frames(3);
    EXPECT_FALSE(instance_exists<obj_tvtrigger>());
    EXPECT_EQ(waiting(), "");
    global.saveroom.clear();
    room::restart();
    frames(3);
    EXPECT_EQ(waiting(), "Press UP");
}

TEST_F(Tv, a_reset_silences_it) {
    push("text", tvprompt_hint);
    frames(60);
    tv_reset();
    EXPECT_EQ(waiting() + tv().prompt, "");
    EXPECT_FALSE(tv().bubblespr);
    // A text starts beyond 640, so the next one begins outside the bubble again.
    EXPECT_EQ(tv().promptx, 641);
    frames(1);
    EXPECT_EQ(tv().sprite_index, global.tv_idle);
}

TEST_F(Tv, makes_room_for_who_plays_behind_it) {
    player().x = room::width() - 100;
    player().y = 100;
    EXPECT_EQ(frames_until([&] {
                  // He would fall if his height weren't set again with each frame. The TV then
                  // takes 20 frames for its 300 pixels, both up and down.
                  player().y = 100;
                  return tv().hud_posY == -300;
              }),
              20);
    player().x = 200;
    EXPECT_EQ(frames_until([&] { return tv().hud_posY == 0; }), 20);

    player().x = room::width() - 100;
    EXPECT_GE(frames_until(
                  [&] {
                      // At this height he is lower than the 250 that doesn't move the TV for
                      // Character::P below, so it is the treasure above him that counts.
                      player().state = actor_state::gottreasure;
                      player().y = 300;
                      return tv().hud_posY == -300;
                  },
                  60),
              0)
        << "what he lifts is seen, too";
    player().state = actor_state::normal;
    player().x = 200;
    EXPECT_GE(frames_until([&] { return tv().hud_posY == 0; }), 0);

    // Tells whether the TV leaves for this character at a height of 250, where the answer depends
    // on how far down it reaches. Afterwards the player steps aside for 30 frames, more than the
    // 20 that the TV needs to come back, so one case doesn't touch the next.
    const auto moves_for = [&](Character who) {
        player().character = who;
        player().x = room::width() - 100;
        const bool moves = frames_until(
                               [&] {
                                   player().y = 250;
                                   return tv().hud_posY == -300;
                               },
                               60) >= 0;
        player().x = 200;
        frames(30);
        return moves;
    };
    EXPECT_FALSE(moves_for(Character::P));
    EXPECT_TRUE(moves_for(Character::W)) << "its TV stands lower";
    global.combo = 5;
    global.combotime = 60;
    EXPECT_TRUE(moves_for(Character::P)) << "the combo hangs below the TV";
    global.combo = 0;
    player().character = Character::P;
    frames(30);

    global.coop = true;
    // Player 1 is too far from the corner to move the TV, so the partner has to do it alone.
    player().x = room::width() - 600;
    EXPECT_EQ(frames_until([&] {
                  obj_player2& partner = *first<obj_player2>();
                  partner.state = actor_state::normal;
                  partner.x = room::width() - 100;
                  partner.y = 100;
                  return tv().hud_posY == -300;
              }),
              20);
}

TEST_F(Tv, the_escapes_bar_knows_its_length_and_wakes_the_chaser) {
    global.panic = true;
    global.fill = 600;
    // The bar rises from 676 to 464 by one pixel a frame, which takes 212 frames. The fill found
    // at the start becomes its full length.
    EXPECT_EQ(frames_until([&] { return tv().timer_y == 464; }), 212);
    EXPECT_EQ(tv().chunkmax, 600);
    EXPECT_EQ(tv().pizzaface_sprite, spr_timer_pizzaface_asleep);
    EXPECT_EQ(tv().hand_sprite, spr_timer_hand);
    // In the escape 12 of fill make one second, so 119 is just under ten seconds.
    global.fill = 119;
    frames(1);
    EXPECT_EQ(tv().hand_sprite, spr_timer_hand_hurry);

    global.fill = 0;
    EXPECT_NE(frames_until([&] { return tv().pizzaface_sprite == spr_timer_pizzaface_awake; }), -1);
    EXPECT_EQ(frames_until([&] { return tv().timer_y > 464; }), 101);
    global.panic = false;
    frames(1);
    EXPECT_EQ(tv().timer_y, 676);
}

TEST_F(Tv, the_combos_bubble_drops_in_and_leaves) {
    global.combo = 3;
    // Fills up the combo's time with each frame, or the combo would end while its bubble is still
    // dropping in.
    const auto keep = [&] { global.combotime = 60; };
    EXPECT_NE(frames_until([&] {
                  keep();
                  return tv().combo_posY == 0 && tv().combo_state == 2;
              }),
              -1);
    global.combo = 0;
    // The bubble covers its 500 pixels in 100 frames.
    EXPECT_EQ(frames_until([&] { return tv().combo_posY == -500; }), 100);
}

TEST_F(Tv, the_first_picture_after_a_run_shows_no_fuse_without_its_bubble) {
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    ASSERT_TRUE(window::open("test"));
    const auto corner = [] {
        game::draw();
        const Picture picture = window::shot();
        return std::vector(picture.pixels.begin(), picture.pixels.begin() + 20);
    };
    const auto before = corner();
    // No frame passes between the reset and the next picture, so the reset itself must leave the
    // TV fit to be drawn.
    scr_playerreset();
    EXPECT_EQ(corner(), before);
    window::close();
}

TEST_F(Tv, text_is_drawn_also_after_the_display_was_lost) {
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    ASSERT_TRUE(window::open("test"));
    tv_push_prompt("WWWWWWWWWWWW", tvprompt_hint, global.tv_exprheat, 2);
    frames(150);
    const auto letters = [] {
        game::draw();
        const Picture picture = window::shot();
        int dark = 0;
        // Counts black pixels along row 50, which the letters cross inside the bubble.
        for (int x = 350; x < 640; ++x) dark += (picture.at(x, 50) & 0xffffff) == c_black;
        return dark;
    };
    const int before = letters();
    EXPECT_GT(before, 20);
    window::close();
    ASSERT_TRUE(window::open("test"));
    // No frame has passed, so the text stands where it stood and the number must be exactly the
    // same. The letters have to be made again for the new window.
    EXPECT_EQ(letters(), before);
    window::close();
}

}  // namespace
