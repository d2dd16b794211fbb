/*
 * Draws small known pictures, takes a shot of the window and checks single pixels, so that
 * sprites, shapes, surfaces, shaders, texture loading and text layout are judged by what a player
 * would see. The sprites are painted in code, from facts that the fixture sets before a test. A
 * helper wraps the drawing in one frame and keeps its shot, which the colour checks then read.
 * Tests that need OpenGL are skipped where no window opens; the rest cover what has to work
 * without one, such as text sizes, sprite facts and picture files.
 */
#include "runtime/draw.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <thread>

#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "runtime/gl_canvas.h"
#include "runtime/window.h"

namespace {

SPRITE(spr_test_flag);     // 4 × 2 pixels: red, green, blue and white quarters; frame 1 is all yellow
SPRITE(spr_test_soft);     // 8 × 8, white at half opacity
SPRITE(spr_test_letters);  // "AI.": 6, 2 and 1 pixels wide in cells of 10 × 12
SPRITE(spr_test_wide);     // wider than a texture page
SPRITE(spr_test_huge);     // 100 frames, together much more than is kept
// The painter knows neither this one nor the next, so their pictures have to come from elsewhere.
SPRITE(spr_test_strip);
SPRITE(spr_test_nobody);

// The colour constants carry no alpha; without this in the top byte a painted pixel would be
// clear.
constexpr std::uint32_t opaque = 0xff000000;

// Another checkout may run its tests at the same time.
std::string new_folder(const char* what) {
    const auto name = std::string("vornhald_") + what + "_" + std::to_string(getpid());
    const auto folder = std::filesystem::temp_directory_path() / name;
    std::filesystem::create_directories(folder);
    return folder;
}

// Fills one frame by the sprite's name, with colours that tell which pixel is seen. The wide one
// has x / 10 in red, so column 1605 reads 160. The huge one has the frame number in red and y / 4
// in green, so row 400 reads 100. A name without a case here gives an empty picture.
Picture paint(const SpriteFacts& sprite, int frame) {
    Picture picture(sprite.width, sprite.height);
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x) {
            std::uint32_t& pixel = picture.at(x, y);
            // The quarters of the flag are two columns by one row. The letters start at column 2
            // of their cell and the rest is clear, so a font has to find the widths and the empty
            // left edge by itself.
            if (sprite.name == "spr_test_flag")
                pixel = opaque | (frame == 1 ? c_yellow
                                  : y < 1    ? (x < 2 ? c_red : rgb(0, 255, 0))
                                             : (x < 2 ? rgb(0, 0, 255) : c_white));
            else if (sprite.name == "spr_test_soft")
                pixel = 0x80ffffff;
            else if (sprite.name == "spr_test_letters")
                pixel = x >= 2 && x < 2 + (frame == 0 ? 6 : frame == 1 ? 2 : 1) ? 0xffffffff : 0;
            else if (sprite.name == "spr_test_wide")
                pixel = opaque | rgb(x / 10, 0, 0);
            else if (sprite.name == "spr_test_huge")
                pixel = opaque | rgb(frame, y / 4, 0);
            else
                return {};
        }
    return picture;
}

// Sets up the sprites but opens no window. The painter and the window's size are shared by the
// whole process, so both are put back for the next test; the facts stay.
struct WithoutWindow : testing::Test {
    void SetUp() override {
        // Name, frames, width, height, the origin's x and y, and the mask. The flag's origin of 1,
        // 1 is why it is drawn at 101, 101 to fill the pixels from 100, 100.
        set_sprite_facts({"spr_test_flag", 2, 4, 2, 1, 1, {}});
        set_sprite_facts({"spr_test_soft", 1, 8, 8, 0, 0, {}});
        set_sprite_facts({"spr_test_letters", 3, 10, 12, 0, 0, {}});
        set_sprite_facts({"spr_test_wide", 1, 2500, 4, 0, 0, {}});
        set_sprite_facts({"spr_test_huge", 100, 1000, 1000, 0, 0, {}});
        set_sprite_facts({"spr_test_strip", 2, 3, 2, 0, 0, {}});
        set_sprite_facts({"spr_test_nobody", 1, 20, 10, 0, 0, {}});
        set_painter(paint);
    }
    void TearDown() override {
        set_painter({});
        window::set_size(window::gui_width, window::gui_height);
    }
};

struct Draw : WithoutWindow {
    // SDL looks at this when its video starts, so it is set before the first window opens. The 0
    // keeps a driver that the environment already names.
    static void SetUpTestSuite() { setenv("SDL_VIDEODRIVER", "offscreen", 0); }

    void SetUp() override {
        WithoutWindow::SetUp();
        // After a skip the test's body doesn't run but TearDown does, so closing has to work for a
        // window that never opened.
        if (!window::open("draw_test")) GTEST_SKIP() << "no OpenGL here";
    }

    void TearDown() override {
        // Some tests make the room picture larger, which must not carry over to the next one.
        window::set_surface_size(window::gui_width, window::gui_height);
        window::close();
        WithoutWindow::TearDown();
    }

    template <class Drawing>
    void frame(Drawing drawing) {
        // The shot is taken after the frame has ended, and replaces the one before: checks that
        // compare two frames have to keep the first themselves.
        window::begin_frame();
        drawing();
        window::end_frame();
        shown = window::shot();
    }

    // Without its alpha byte a pixel compares equal to a colour constant.
    Color at(int x, int y) const { return shown.at(x, y) & 0xffffff; }

    // Within what rounding to eight bits may do
    testing::AssertionResult is(int x, int y, Color wanted) const {
        const Color seen = at(x, y);
        // Each channel may be off by 2, so 126 to 130 all pass for 128. Blending in a surface and
        // then in the window rounds more than once.
        const auto near = [](int a, int b) { return std::abs(a - b) <= 2; };
        if (near(red_of(seen), red_of(wanted)) && near(green_of(seen), green_of(wanted)) &&
            near(blue_of(seen), blue_of(wanted)))
            return testing::AssertionSuccess();
        return testing::AssertionFailure() << "at " << x << ", " << y << " is " << red_of(seen) << " "
                                           << green_of(seen) << " " << blue_of(seen);
    }

    // Filled by frame(), or by the test itself where game::draw() does the drawing.
    Picture shown;
};

constexpr Color green = rgb(0, 255, 0), blue = rgb(0, 0, 255);

TEST_F(Draw, a_sprite_lies_scaled_and_turned_about_its_origin) {
    frame([] {
        // With the origin at 1, 1 the 4 × 2 pixels fill columns 100 to 103 and rows 100 to 101.
        draw::sprite(spr_test_flag, 0, 101, 101);
        // Mirroring goes about the origin too: the columns run from x 210 down to 170, so 205 is
        // in the red half and 175 in the green one.
        draw::sprite(spr_test_flag, 0, 200, 100, {.xscale = -10, .yscale = 10});
        // Angles turn counter-clockwise. What lay to the right of the origin is now above it, and
        // the columns run from y 110 up to 70.
        draw::sprite(spr_test_flag, 0, 300, 100, {.xscale = 10, .yscale = 10, .angle = 90});
        // The frame number loses its fraction and wraps in both directions: of two frames, 3.7 and
        // -1 both give frame 1.
        draw::sprite(spr_test_flag, 3.7, 400, 100);
        draw::sprite(spr_test_flag, -1, 500, 100);
        draw::sprite(spr_test_flag, 0, 600, 100, {.xscale = 10, .yscale = 10, .color = c_red, .alpha = 0.5});
    });
    EXPECT_EQ(at(100, 100), c_red);
    EXPECT_EQ(at(101, 100), c_red);
    EXPECT_EQ(at(102, 100), green);
    EXPECT_EQ(at(100, 101), blue);
    EXPECT_EQ(at(103, 101), c_white);
    EXPECT_EQ(at(99, 100), c_black);
    EXPECT_EQ(at(104, 101), c_black);

    EXPECT_EQ(at(205, 95), c_red);  // mirrored: its left is now right
    EXPECT_EQ(at(175, 95), green);
    EXPECT_EQ(at(175, 105), c_white);

    EXPECT_EQ(at(295, 105), c_red);  // a quarter turn to the left: its top is now left
    EXPECT_EQ(at(295, 75), green);
    EXPECT_EQ(at(305, 75), c_white);

    EXPECT_EQ(at(400, 100), c_yellow);  // frame 3 of two is the second
    EXPECT_EQ(at(500, 100), c_yellow);
    EXPECT_TRUE(is(625, 105, rgb(128, 0, 0)));  // half of the red in white
}

TEST_F(Draw, parts_stretched_and_tiled_pictures_fill_what_they_should) {
    frame([] {
        // The part starts at column 2, row 1 and asks for 9 × 9 pixels, of which the frame has
        // just 2 × 1. Ten times as large, they fill 10 to 29 across and 10 to 19 down; the origin
        // doesn't shift them.
        draw::sprite_part(spr_test_flag, 0, {2, 1, 9, 9}, 10, 10, {.xscale = 10, .yscale = 10});
        draw::sprite_stretched(spr_test_flag, 0, 100, 10, 40, 40);
        // Tiled across but not down, and half a pixel off both ways: row 100 has to be yellow from
        // edge to edge while row 102 stays black.
        draw::sprite_tiled(spr_test_flag, 1, 7.5, 100.5, true, false);
    });
    EXPECT_EQ(at(10, 10), c_white);
    EXPECT_EQ(at(29, 19), c_white);
    EXPECT_EQ(at(30, 10), c_black);  // what lies outside the frame stays out
    EXPECT_EQ(at(101, 11), c_red);
    EXPECT_EQ(at(139, 49), c_white);
    for (int x = 0; x < 960; ++x) ASSERT_EQ(at(x, 100), c_yellow) << x;
    EXPECT_EQ(at(500, 102), c_black);

    // Upside-down tiles of 5.2 × 81.4 pixels, whose edges fall between the pixels; the whole
    // window still has to be covered.
    frame([] { draw::sprite_tiled(spr_test_flag, 1, 3, 300, true, true, {.xscale = 1.3, .yscale = -40.7}); });
    for (int x = 0; x < 960; ++x)
        for (int y = 0; y < 540; ++y) ASSERT_EQ(at(x, y), c_yellow) << x << ", " << y;
}

TEST_F(Draw, tiles_leave_no_gaps_wherever_the_view_stands) {
    // The view stands at fractions of a pixel, near the room's corner and far from it, where
    // rounding each tile by itself could open a gap. Tiles start one column and one row early,
    // since the view's edge may cut through one.
    for (double x : {0.0, 0.25, 0.5, 0.75, 1000.5, 1000.9}) {
        frame([&] {
            draw::set_area(x, x / 2, 960, 540);
            for (int row = -1; row < 40; ++row)
                for (int column = -1; column < 260; ++column)
                    draw::sprite(spr_test_flag, 1, std::floor(x) + column * 4, std::floor(x / 2) + row * 2);
        });
        for (int column = 0; column < 960; ++column)
            ASSERT_EQ(at(column, 20), c_yellow) << x << ": " << column;
        // The last row of tiles ends just short of 80, so the check stops well before that.
        for (int row = 0; row < 70; ++row) ASSERT_EQ(at(20, row), c_yellow) << x << ": " << row;
    }
}

TEST_F(Draw, shapes_cover_exactly_their_pixels) {
    frame([] {
        // The right and bottom edges are left out: 10 to 20 fills the pixels 10 to 19.
        draw::rectangle(10, 10, 20, 20, c_red);
        // The outline lies inside the same bounds, on columns 30 and 39 and rows 10 and 19.
        draw::rectangle(30, 10, 40, 20, c_red, 1, true);
        draw::line(50, 10, 59, 10, c_red);
        draw::line(50, 20, 50, 29, c_red);
        draw::line(70, 10, 79, 19, c_red);
        draw::circle(100, 100, 20, c_red);
        draw::triangle({200, 100}, {240, 100}, {200, 140}, c_red);
        draw::gradient(300, 0, 310, 100, c_black, c_white);
    });
    for (int i : {10, 19}) EXPECT_EQ(at(i, i), c_red) << i;
    for (int i : {9, 20}) EXPECT_EQ(at(i, i), c_black) << i;
    EXPECT_EQ(at(30, 15), c_red);
    EXPECT_EQ(at(39, 15), c_red);
    EXPECT_EQ(at(35, 15), c_black);
    EXPECT_EQ(at(35, 19), c_red);
    // Nothing but the two straight lines reaches this region. Each has ten pixels, so a doubled,
    // blurred or missing end changes the sum.
    int red = 0;
    for (int y = 0; y < 40; ++y)
        for (int x = 45; x < 65; ++x) red += at(x, y) == c_red;
    EXPECT_EQ(red, 20);  // one pixel wide, both ends included
    for (int i = 0; i < 10; ++i) EXPECT_EQ(at(70 + i, 10 + i), c_red) << i;
    EXPECT_EQ(at(100, 81), c_red);
    EXPECT_EQ(at(100, 79), c_black);
    // 15 across and 15 down is about 21 from the centre, just outside the radius of 20.
    EXPECT_EQ(at(115, 115), c_black);
    // The long side lies where the distances from the corner at 200, 100 add up to 40: 10 + 10 is
    // inside, 30 + 30 is outside.
    EXPECT_EQ(at(210, 110), c_red);
    EXPECT_EQ(at(230, 130), c_black);
    // The colour changes downwards: it has come to about 14 of 255 at row 5 and about 243 at row
    // 95.
    EXPECT_LT(red_of(at(305, 5)), 20);
    EXPECT_GT(red_of(at(305, 95)), 235);
}

TEST_F(Draw, what_is_drawn_subtractively_cuts_holes_into_darkness) {
    Surface dark(200, 100);
    frame([&] {
        draw::clear(rgb(200, 100, 50));
        dark.begin();
        draw::clear(c_black);
        // Subtracting takes from the alpha as well. Full white leaves nothing of the darkness, and
        // 0.4 leaves 0.6 of it.
        draw::set_blend(Blend::subtract);
        draw::rectangle(10, 10, 50, 50, c_white);
        draw::rectangle(60, 10, 100, 50, c_white, 0.4);
        // Adds colour in the hole but no alpha, so it brightens what lies below without covering
        // it: red rises while green and blue stay.
        draw::set_blend(Blend::add);
        draw::rectangle(30, 10, 50, 50, c_red, 0.2);
        draw::set_blend(Blend::normal);
        dark.end();
        dark.draw(300, 200, {.alpha = 0.8});
    });
    EXPECT_TRUE(is(299, 220, rgb(200, 100, 50)));
    EXPECT_TRUE(is(305, 205, rgb(40, 20, 10)));    // 80 % dark
    EXPECT_TRUE(is(320, 220, rgb(200, 100, 50)));  // a hole
    // 0.6 × 0.8 is 0.48 of darkness, which leaves 0.52 of the light: 200 becomes 104.
    EXPECT_TRUE(is(370, 220, rgb(104, 52, 26)));   // 60 % of 80 %
    EXPECT_TRUE(is(340, 220, rgb(241, 100, 50)));  // light stays light: 200 + 255 × 0.2 × 0.8
}

TEST_F(Draw, darkness_that_is_never_cleared_settles_at_its_opacity) {
    Surface dark(20, 20);
    // The surface keeps its content from one round to the next. With normal blending, twenty
    // layers of 0.8 would end at full black; here the alpha must stop at 0.8 × 255 = 204.
    for (int i = 0; i < 20; ++i) {
        dark.begin();
        draw::set_blend(Blend::settle);
        draw::rectangle(0, 0, 20, 20, c_black, 0.8);
        draw::set_blend(Blend::normal);
        dark.end();
    }
    EXPECT_NEAR(dark.pixels().at(5, 5) >> 24, 204, 2);
}

TEST_F(Draw, a_surface_looks_as_if_its_content_had_been_drawn_directly) {
    Surface surface(40, 40);
    frame([&] {
        draw::clear(rgb(100, 0, 100));
        surface.begin();
        // An alpha of 0 makes the surface clear instead of black, so the background shows wherever
        // nothing is drawn.
        draw::clear(c_black, 0);
        draw::sprite(spr_test_soft, 0, 0, 0);
        draw::sprite(spr_test_soft, 0, 4, 0);
        // Paints only as far as something is already there: half red over half a sprite, and none
        // beside it.
        draw::set_blend(Blend::inside);
        draw::rectangle(0, 0, 40, 4, c_red);
        draw::set_blend(Blend::normal);
        surface.end();
        surface.draw(10, 10);
        draw::sprite(spr_test_soft, 0, 60, 10);
        draw::sprite(spr_test_soft, 0, 64, 10);
    });
    // Row 16 is the sprites' row 6, below the red band. Column 0 has the first sprite alone, 5 has
    // both, 9 the second alone and 12 neither.
    for (int x : {0, 5, 9, 12}) EXPECT_TRUE(is(10 + x, 16, at(60 + x, 16))) << x;
    // Half of 255 and half of the 100 below make 178; the blue below is halved to 50.
    EXPECT_TRUE(is(11, 11, rgb(178, 0, 50)));   // red where half a sprite was
    EXPECT_TRUE(is(30, 11, rgb(100, 0, 100)));  // and none where nothing was
}

TEST_F(Draw, a_lost_surface_draws_nothing_until_it_is_drawn_on_again) {
    Surface surface(20, 20);
    // A new surface has nothing on it yet and counts as lost until the first drawing.
    EXPECT_TRUE(surface.lost());
    const auto paint_it = [&] {
        surface.begin();
        draw::rectangle(0, 0, 10, 20, c_red);
        surface.end();
    };
    paint_it();
    EXPECT_FALSE(surface.lost());

    // The OpenGL context goes with the window, and what the surface held goes with the context.
    window::close();
    EXPECT_TRUE(surface.lost());
    paint_it();  // without a window nothing happens
    EXPECT_TRUE(surface.lost());
    ASSERT_TRUE(window::open("draw_test"));
    // A new window doesn't bring the old content back: drawing the surface has to leave the frame
    // black, not show leftover memory.
    frame([&] { surface.draw(0, 0); });
    EXPECT_EQ(at(5, 5), c_black);

    paint_it();
    frame([&] { surface.draw(0, 0); });
    EXPECT_EQ(at(5, 5), c_red);
    EXPECT_EQ(at(15, 5), c_black);

    // A new size gives a clear picture at once: the red at 5, 5 is gone, alpha included, yet the
    // surface isn't lost.
    surface.resize(30, 30);
    EXPECT_FALSE(surface.lost());
    EXPECT_EQ(surface.pixels().at(5, 5), 0u);
}

TEST_F(Draw, closing_the_terminal_ends_the_game_in_peace) {
    const auto closed = [] {
        // Runs in a child process, which ends with 0 if the hang-up is passed on as SIGTERM. Were
        // the hang-up ignored, the statement would return, and by its default action it would kill
        // the child; both fail the test.
        std::signal(SIGTERM, [](int) { _exit(0); });
        std::raise(SIGHUP);
    };
    EXPECT_EXIT(closed(), testing::ExitedWithCode(0), "");
}

// Looks for shaders in a folder of its own, so that a test can write the ones it needs.
struct Shaders : Draw {
    void SetUp() override {
        // A skip in here returns from this call only. The folder is still set below, and TearDown
        // puts the usual one back.
        Draw::SetUp();
        set_shader_folder(folder);
    }
    void TearDown() override {
        set_shader_folder(data_folder() + "/shaders");
        std::filesystem::remove_all(folder);
        Draw::TearDown();
    }
    void write(const std::string& name, const std::string& text) {
        // A shader is found as its name with .frag added. The text holds just paint() and its
        // uniforms; place() and pixel_at() can be called without being declared.
        std::ofstream(folder + "/" + name + ".frag") << text;
    }
    // Made with the fixture object, so it exists before SetUp names it.
    const std::string folder = new_folder("shaders");
};

TEST_F(Shaders, get_the_picture_the_colour_uniforms_and_a_second_picture) {
    // Takes the colour from the other picture and the alpha from the one drawn. The soft sprite
    // has half alpha, so over black each colour appears at half: green at the flag's top right
    // gives 128, and the surface's 100 gives 50.
    write("second", R"(
        uniform sampler2D other;
        uniform vec2 where;
        vec4 paint(vec4 pixel, vec4 tint) { return vec4(texture(other, where).rgb, pixel.a * tint.a); })");
    // Turns the place into a colour: across the frame into red, down it into green. Blue is read
    // at a fixed spot, the lower left, where the flag is blue.
    write("place",
          "vec4 paint(vec4 pixel, vec4 tint) { return vec4(place(), pixel_at(vec2(0.1, 0.9)).b, 1.0); }");
    Shader second("second"), place("place");
    Surface surface(4, 4);
    frame([&] {
        surface.begin();
        draw::clear(rgb(0, 100, 0));
        surface.end();
        second.set_texture("other", spr_test_flag);
        second.set("where", 0.9, 0.1);
        second.begin();
        draw::sprite(spr_test_soft, 0, 10, 10);
        second.set("where", 0.1, 0.9);  // holds for what comes now, not for what was drawn
        draw::sprite(spr_test_soft, 0, 30, 10);
        // The second picture may be a surface as well as a sprite, and may change between two
        // draws.
        second.set_texture("other", surface);
        draw::sprite(spr_test_soft, 0, 50, 10);
        second.end();
        draw::sprite(spr_test_soft, 0, 70, 10);
        place.begin();
        draw::sprite_stretched(spr_test_soft, 0, 100, 100, 100, 100);
        draw::sprite_stretched(spr_test_flag, 0, 300, 100, 100, 100);
        place.end();
    });
    EXPECT_TRUE(is(12, 12, rgb(0, 128, 0)));
    EXPECT_TRUE(is(32, 12, rgb(0, 0, 128)));
    EXPECT_TRUE(is(52, 12, rgb(0, 50, 0)));
    EXPECT_TRUE(is(72, 12, rgb(128, 128, 128)));
    EXPECT_TRUE(
        is(150, 175, rgb(128, 192, 255)));  // from 0 to 1 across the frame, wherever it lies in memory
    // A quarter across gives about 64 of 255, and half way down gives 128.
    EXPECT_TRUE(is(325, 150, rgb(65, 128, 255)));
}

TEST_F(Shaders, that_cannot_be_built_draw_as_if_there_were_none) {
    write("broken", "vec4 paint(vec4 pixel, vec4 tint) { return nonsense; }");
    // One has a file that doesn't compile, since nonsense is declared nowhere; the other has no
    // file.
    Shader broken("broken"), missing("missing");
    frame([&] {
        for (Shader* shader : {&broken, &missing}) {
            shader->begin();
            // Neither shader has such a uniform, and setting it must not disturb the drawing.
            shader->set("strength", 1);
            draw::sprite(spr_test_flag, 1, shader == &broken ? 10 : 20, 10);
            shader->end();
        }
    });
    EXPECT_EQ(at(10, 10), c_yellow);
    EXPECT_EQ(at(20, 10), c_yellow);
}

TEST_F(Draw, the_hit_flash_paints_the_shape_in_one_colour) {
    // Comes from the usual shader folder, as this fixture sets none.
    Shader hit("shd_hit");
    frame([&] {
        hit.begin();
        draw::sprite(spr_test_flag, 0, 101, 101);
        // The shape takes the tint's colour and keeps its own alpha: half red here, and white
        // above, where no tint is given.
        draw::sprite(spr_test_soft, 0, 200, 100, {.color = c_red});
        hit.end();
    });
    EXPECT_EQ(at(100, 100), c_white);
    EXPECT_EQ(at(99, 100), c_black);
    EXPECT_TRUE(is(203, 103, rgb(128, 0, 0)));
}

TEST_F(Draw, sprites_shapes_and_texts_share_a_call) {
    const SpriteFont font(spr_test_letters, "AI.");
    frame([&] {
        // The four kinds take turns, so if one of them needed its own texture or shader, each
        // change would start a new call, up to 400 in all.
        for (int i = 0; i < 100; ++i) {
            draw::sprite(spr_test_flag, i, i * 8, 50);
            draw::rectangle(i * 8, 100, i * 8 + 4, 104, c_red);
            draw::text(font, i * 8, 200, "A");
            draw::plain_text(i * 8, 300, "x");
        }
    });
    EXPECT_EQ(draw::calls(), 2);  // and one that shows the frame
}

TEST_F(Draw, a_picture_wider_than_a_page_is_shown_whole) {
    frame([] {
        draw::sprite(spr_test_wide, 0, -1600, 10);
        draw::sprite(spr_test_flag, 1, 10, 50);
    });
    // The sprite starts at -1600, so x 5 shows column 1605, which holds 160, and x 895 shows
    // column 2495. The picture ends at 2500, before x 905.
    EXPECT_EQ(at(5, 11), rgb(160, 0, 0));
    EXPECT_EQ(at(895, 11), rgb(249, 0, 0));
    EXPECT_EQ(at(905, 11), c_black);
    EXPECT_EQ(at(10, 50), c_yellow);
}

TEST_F(Draw, what_was_not_drawn_for_long_makes_room_and_the_rest_stays_as_it_is) {
    textures::prefetch(spr_test_flag);
    // At four bytes a pixel the hundred pictures take 400 MB. Thirty more frames come back to
    // pictures that had to make room, which then have to be made again.
    for (int i = 0; i < 130; ++i) {
        frame([&] {
            draw::sprite(spr_test_huge, i, 0, 0);
            draw::sprite(spr_test_wide, 0, -1600, 10);
            draw::sprite(spr_test_flag, 0, 11, 51);
            draw::sprite(spr_test_flag, 1, 21, 51);
        });
        ASSERT_EQ(at(950, 400), rgb(i % 100, 100, 0));
        ASSERT_EQ(at(895, 11), rgb(249, 0, 0));
        ASSERT_EQ(at(10, 50), c_red);
        ASSERT_EQ(at(13, 51), c_white);
        ASSERT_EQ(at(23, 51), c_yellow);
    }
    // Its last picture was drawn a moment ago, so a sprite is ready only when all its frames are.
    // The flag was drawn in each round and has stayed.
    EXPECT_FALSE(textures::ready(spr_test_huge));
    EXPECT_TRUE(textures::ready(spr_test_flag));
}

TEST_F(Draw, a_large_animation_holds_its_picture_until_the_next_one_is_made_while_somebody_plays) {
    const auto shows = [&](int number) {
        frame([&] { draw::sprite(spr_test_huge, number, 0, 0); });
        return at(950, 400);
    };
    textures::hurry(true);
    // No earlier picture can be held yet, so the first is made at once. The next call shows it
    // again, as picture 4 isn't there yet.
    EXPECT_EQ(shows(3), rgb(3, 100, 0));
    EXPECT_EQ(shows(4), rgb(3, 100, 0));
    int frames = 0;
    // Each try draws another frame. The limit makes the test fail instead of hang if the picture
    // never comes.
    while (shows(4) != rgb(4, 100, 0) && ++frames < 5000)
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    textures::hurry(false);
    EXPECT_LT(frames, 5000);
    // Without the hurry a new picture is waited for and shown in the same frame.
    EXPECT_EQ(shows(5), rgb(5, 100, 0));
}

TEST_F(Draw, a_larger_room_picture_is_shown_whole_under_the_gui) {
    window::set_surface_size(1920, 1080);
    frame([] {
        draw::set_area(0, 0, 1920, 1080);
        draw::rectangle(0, 0, 1900, 1080, c_red);
        // From here on coordinates count in the gui's 960 × 540, not in the pixels of the room
        // picture.
        window::begin_gui();
        draw::rectangle(10, 10, 20, 20, c_white);
    });
    EXPECT_EQ(shown.width, 960);
    // The room is shown at half its size: 945 is the room's 1890, within the red, and 955 is 1910,
    // past its end at 1900.
    EXPECT_EQ(at(945, 530), c_red);
    EXPECT_EQ(at(955, 530), c_black);
    EXPECT_EQ(at(19, 19), c_white);
    EXPECT_EQ(at(20, 20), c_red);
}

// Draws a single pixel, which any scaling would blur or spread to its neighbour.
struct test_panel : Instance {
    OBJECT(test_panel, Instance)
    void draw_gui() override { draw::rectangle(10, 10, 11, 11, c_white); }
};

TEST_F(Draw, panels_keep_their_pixels_over_a_room_picture_of_any_size) {
    // One and a half times the gui's size: a panel drawn into the room picture could not keep its
    // pixel when that is scaled down.
    window::set_surface_size(1440, 810);
    room::add(read_room("things\ntest_panel 0,0\n", "test_panels"));
    game::start(Room("test_panels"));
    game::draw();
    // game::draw() makes the frame itself, so the shot is taken directly, before the game ends.
    shown = window::shot();
    game::end();
    EXPECT_EQ(at(10, 10), c_white);
    EXPECT_EQ(at(11, 10), c_black);
}

TEST_F(Draw, each_view_shows_the_tiles_that_lie_there) {
    std::string row;
    // Fifty empty columns put the only tile in column 50. At 32 pixels a column that is x 1600,
    // the left edge of the second view.
    for (int column = 0; column < 50; ++column) row += ". ";
    room::add(read_room("size 2080x540\ntiles Floor set=spr_test_flag\n" + row + "0\nend\n", "test_views"));
    game::start(Room("test_views"));
    // Both views are 480 wide and stand side by side: the first shows the room from 0, the second
    // from 1600.
    view(0) = {.visible = true, .width = 480, .port_width = 480};
    view(1) = {.visible = true, .x = 1600, .width = 480, .port_x = 480, .port_width = 480};
    game::draw();
    shown = window::shot();
    game::end();
    EXPECT_EQ(at(480, 0), blue);
    EXPECT_EQ(at(0, 0), c_black);
}

TEST_F(Draw, a_picture_shown_at_a_whole_multiple_keeps_every_pixel) {
    canvas::Target small, large;
    ASSERT_TRUE(canvas::make(small, 40, 30, true) && canvas::make(large, 90, 70));
    canvas::begin(small);
    for (int i = 0; i < 10; ++i) draw::sprite(spr_test_flag, 0, i * 4, i * 3);
    canvas::end(small);
    const Picture before = canvas::pixels(small);
    for (int scale : {1, 2}) {
        // The numbers are two corners, not a corner and a size. Twice as large the picture ends at
        // 83, 65, still within 90 × 70. Each small pixel then fills a square of 2 × 2, so x /
        // scale finds its source.
        canvas::show(small, large, {3, 5, 3 + 40 * scale, 5 + 30 * scale});
        const Picture after = canvas::pixels(large);
        for (int y = 0; y < 30 * scale; ++y)
            for (int x = 0; x < 40 * scale; ++x)
                ASSERT_EQ(after.at(3 + x, 5 + y) & 0xffffff, before.at(x / scale, y / scale) & 0xffffff)
                    << scale << ": " << x << ", " << y;
    }
    canvas::free(small);
    canvas::free(large);
}

TEST_F(Draw, groups_are_loaded_one_sprite_a_call) {
    textures::set_group("test_group", {spr_test_flag, spr_test_soft});
    EXPECT_FALSE(textures::ready("test_group"));
    // A call loads one sprite and tells whether the group is complete: the flag now, the soft
    // sprite with the second call.
    EXPECT_FALSE(textures::prefetch("test_group"));
    EXPECT_TRUE(textures::ready(spr_test_flag));
    EXPECT_TRUE(textures::prefetch("test_group"));
    EXPECT_TRUE(textures::ready("test_group"));
    textures::set_group("test_group", {});
}

TEST_F(Draw, texts_are_aligned_at_their_place) {
    const SpriteFont font(spr_test_letters, "AI.");
    frame([&] {
        // AI is 6 + 2 = 8 wide and 12 high, without the cells' empty columns: 100 to 107 across,
        // 100 to 111 down.
        draw::text(font, 100, 100, "AI");
        // Ends just before its place: 192 to 199 across and 88 to 99 down.
        draw::text(font, 200, 100, "AI", {.align = Align::right, .valign = Valign::bottom});
        draw::text(font, 300, 100, "A\nI", {.align = Align::center, .valign = Valign::middle});
    });
    EXPECT_EQ(at(100, 100), c_white);
    EXPECT_EQ(at(107, 111), c_white);
    EXPECT_EQ(at(108, 100), c_black);
    EXPECT_EQ(at(192, 99), c_white);
    EXPECT_EQ(at(199, 88), c_white);
    EXPECT_EQ(at(200, 99), c_black);
    EXPECT_EQ(at(297, 90), c_white);
    EXPECT_EQ(at(298, 105), c_black);
    EXPECT_EQ(at(299, 105), c_white);
}

TEST_F(WithoutWindow, facts_beyond_reason_are_left_out) {
    const std::string folder = new_folder("sprite_facts");
    // The line with the star gives the values for whatever a sprite's own line lacks or gets
    // wrong. One bad value doesn't spoil the others in its line.
    std::ofstream(folder + "/sprites.txt") << "* frames 3 size 40x50 origin 1,2\n"
                                              "spr_test_1 frames 2000000000 size 64x99999999999 origin 7\n"
                                              "spr_test_2 frames 0 size 4096x4096 origin 7,-8 mask 1,2,3\n"
                                              "spr_test_3 frames 12 size -5x20 mask 1,2,3,4\n";
    load_sprite_facts(folder);
    std::filesystem::remove_all(folder);
    for (const char* name : {"spr_test_1", "spr_test_2", "spr_test_3"}) {
        const SpriteFacts& read = facts(Sprite(name));
        // A size is taken whole or not at all: spr_test_1 has a usable width of 64 but still gets
        // 40, because its height is beyond reason.
        EXPECT_EQ(read.width, 40) << name;
        EXPECT_EQ(read.height, 50) << name;
    }
    EXPECT_EQ(facts(Sprite("spr_test_1")).frames, 3);
    EXPECT_EQ(facts(Sprite("spr_test_1")).origin_x, 1);
    EXPECT_EQ(facts(Sprite("spr_test_2")).origin_y, -8);
    // Three numbers don't make a mask, though the origin in the same line is kept.
    EXPECT_TRUE(facts(Sprite("spr_test_2")).mask.empty());
    EXPECT_EQ(facts(Sprite("spr_test_3")).mask.bottom, 4);
}

TEST_F(WithoutWindow, drawing_does_nothing_and_texts_still_have_a_size) {
    window::begin_frame();
    draw::sprite(spr_test_flag, 0, 0, 0);
    draw::sprite_tiled(spr_test_flag, 0, 0, 0, true, true);
    draw::circle(0, 0, 10, c_red);
    draw::clear(c_black);
    draw::set_area(0, 0, 100, 100);
    Shader hit("shd_hit");
    hit.begin();
    hit.end();
    window::end_frame();
    EXPECT_TRUE(window::poll());
    EXPECT_TRUE(window::shot().pixels.empty());
    // Nothing can be loaded without a window, so a sprite counts as ready; a wait for it would
    // otherwise never end.
    EXPECT_TRUE(textures::ready(spr_test_flag));

    const SpriteFont font(spr_test_letters, "AI.", true, 1), even(spr_test_letters, "AI.", false);
    // Each letter brings its separation of 1, the last one too.
    EXPECT_EQ(font.width("AI."), 6 + 2 + 1 + 3);
    EXPECT_EQ(font.width("A I"), 7 + 6 + 3);  // a gap is half a cell
    // The widest line counts, here AA with 2 × 7.
    EXPECT_EQ(font.width("I\nAA\n"), 14);
    EXPECT_EQ(font.height("I\nAA"), 24);
    // Every character takes a whole cell of 10, even the question mark, which the font doesn't
    // have.
    EXPECT_EQ(even.width("AI ?"), 40);
    EXPECT_EQ(SpriteFont().width("A"), 0);
}

TEST_F(WithoutWindow, a_place_in_the_window_is_found_on_the_gui_between_its_bars) {
    window::set_size(1200, 540);  // bars of 120 at either side
    EXPECT_EQ(window::to_gui(120, 0).x, 0);
    EXPECT_EQ(window::to_gui(600, 270).x, 480);
    EXPECT_EQ(window::to_gui(600, 270).y, 270);
    // A place on a bar isn't moved to the edge; it lies outside the gui, below zero.
    EXPECT_LT(window::to_gui(60, 0).x, 0);
    window::set_size(1920, 1280);  // bars of 100 above and below
    EXPECT_EQ(window::to_gui(960, 100).y, 0);
    // The gui is shown at twice its size, so (640 - 100) / 2 = 270.
    EXPECT_EQ(window::to_gui(960, 640).y, 270);
}

TEST(Pictures, come_from_a_strip_then_the_painter_then_a_placeholder) {
    const std::string folder = new_folder("pictures");
    set_sprite_facts({"spr_test_strip", 2, 3, 2, 0, 0, {}});
    set_sprite_facts({"spr_test_nobody", 1, 20, 10, 0, 0, {}});
    Picture strip(6, 2);
    // Each pixel holds its own number from 0 to 11. At half alpha, such small colours would be
    // lost if the file kept them multiplied by it.
    for (int i = 0; i < 12; ++i) strip.at(i % 6, i / 6) = 0x80000000 | static_cast<std::uint32_t>(i);
    ASSERT_TRUE(save_png(strip, folder + "/spr_test_strip.png"));

    set_picture_folder(folder);
    // The frames lie side by side, three columns each: column 2 of frame 1 is column 5 of the
    // strip, and in row 1 that is 6 + 5 = 11. Frame 2 wraps round to frame 0.
    EXPECT_EQ(picture_of(spr_test_strip, 1).at(2, 1), 0x8000000bu);
    EXPECT_EQ(picture_of(spr_test_strip, 2).at(0, 1), 0x80000006u);
    EXPECT_EQ(picture_of(spr_test_nobody, 0).width, 20);
    // The placeholder has the size from the facts and is opaque, so it can be seen.
    EXPECT_EQ(picture_of(spr_test_nobody, 0).at(0, 0) >> 24, 255u);

    ASSERT_TRUE(save_png(Picture(5, 2), folder + "/spr_test_strip.png"));  // no two frames of three pixels
    set_painter([](const SpriteFacts& sprite, int) {
        Picture picture(sprite.width, sprite.height);
        picture.at(0, 0) = 0x12345678;
        return picture;
    });
    EXPECT_EQ(picture_of(spr_test_strip, 0).at(0, 0), 0x12345678u);
    EXPECT_FALSE(save_png(strip, "/dev/full"));  // as on a disk without room
    EXPECT_TRUE(load_png(folder + "/nothing.png").pixels.empty());
    // The first eight bytes are those of a real PNG, so it takes more than a look at the start to
    // refuse it.
    std::ofstream(folder + "/damaged.png") << "\x89PNG\r\n\x1a\n and then nothing";
    EXPECT_TRUE(load_png(folder + "/damaged.png").pixels.empty());

    // No fixture does this here, and later tests share both settings.
    set_painter({});
    set_picture_folder("");
    std::filesystem::remove_all(folder);
}

}  // namespace
