/*
 * Paints sprites from bare facts, a name with a number of frames and a size, and judges the pixels
 * that come out. The helpers make up such facts, find the box around what can be seen and count
 * the pixels in which two pictures differ. The tests then set limits for these measures: how high
 * a figure stands, how far two frames may lie apart, whether edges meet. Most names are written
 * down here or taken from the table of motions, while the test for ambiguous names loads the facts
 * of the data folder first.
 */
#include "game/stand_ins/art/art.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <set>

#include "game/stand_ins/art/poses.h"
#include "game/stand_ins/art/table.h"
#include "runtime/data_folder.h"

namespace {

SpriteFacts sprite(const std::string& name, int frames, int width, int height) {
    SpriteFacts facts;
    facts.name = name;
    facts.frames = frames;
    facts.width = width, facts.height = height;
    // Halves are cut to whole pixels: a width of 7 puts the origin at 3.
    facts.origin_x = width / 2, facts.origin_y = height / 2;
    return facts;
}
// The limits for figures below, such as soles near row 96, are meant for this frame of 100 by 100.
SpriteFacts figure(const std::string& name, int frames = 8) { return sprite(name, frames, 100, 100); }

// The opacity is in the top byte. From 128 on a pixel counts as seen, so the fainter half of a
// soft edge doesn't widen a box.
bool seen(std::uint32_t pixel) { return pixel >> 24 > 127; }

Box extent(const Picture& picture) {
    // Starts inside out, so the first pixel seen sets all four sides: one at 5,7 makes the box
    // 5,7,6,8. Right and bottom lie one past the last pixel. If nothing is seen, the box stays
    // inside out.
    Box box{picture.width, picture.height, 0, 0};
    for (int y = 0; y < picture.height; ++y) {
        for (int x = 0; x < picture.width; ++x) {
            if (!seen(picture.at(x, y))) continue;
            box = {std::min(box.left, x), std::min(box.top, y), std::max(box.right, x + 1),
                   std::max(box.bottom, y + 1)};
        }
    }
    return box;
}

// Both pictures must have the same size, as the index runs over the pixels of the first and is
// used for the second as well.
int pixels_that_differ(const Picture& a, const Picture& b) {
    int count = 0;
    for (std::size_t i = 0; i < a.pixels.size(); ++i) {
        int difference = 0;
        for (int shift : {0, 8, 16, 24})
            difference += std::abs(int(a.pixels[i] >> shift & 255) - int(b.pixels[i] >> shift & 255));
        // The differences of the four channels are added up first. A pixel that is off by 20 in
        // three of them has 60 and still counts as the same.
        if (difference > 60) ++count;
    }
    return count;
}

const std::string players[] = {"spr_player_",  "spr_playerN_",  "spr_playerV_",  "spr_playerW_",
                               "spr_playerQ_", "spr_playerTF_", "spr_videzedad_"};

}  // namespace

TEST(Art, players_stand_on_the_ground_and_fit_into_their_frame) {
    for (const std::string& player : players) {
        for (const char* pose : {"idle", "move", "mach", "mach4", "crazyrun", "crouch", "machslide",
                                 "victory", "superjump", "dead", "hurtidle", "bodyslamland"}) {
            SpriteFacts facts = figure(player + pose);
            int lowest = 0;
            for (int frame = 0; frame < facts.frames; ++frame) {
                Box box = extent(paint_sprite(facts, frame));
                EXPECT_GT(box.top, 0) << facts.name << " " << frame;
                EXPECT_LE(box.bottom, 100) << facts.name << " " << frame;
                // The lowest point of all frames decides, so a pose may leave the ground for some
                // of them. Bottom is one past the last row: soles in row 96 give 97.
                lowest = std::max(lowest, box.bottom);
            }
            EXPECT_NEAR(lowest, 97, 3) << facts.name;  // the soles at 96, or just above it in a jump
        }
    }
}

TEST(Art, everybody_is_low_when_crouching_and_the_flatter_the_faster) {
    // Compares the same frame of every pose, as the height may change in the course of a motion.
    auto height = [](const std::string& name) { return extent(paint_sprite(figure(name), 1)).height(); };
    for (const std::string& player : players)
        EXPECT_LT(height(player + "crouch"), height(player + "idle") * 0.8) << player;
    EXPECT_LT(height("spr_player_mach4"), height("spr_player_mach"));
    EXPECT_LT(height("spr_player_crazyrun"), height("spr_player_mach4"));
}

TEST(Art, every_motion_moves_and_comes_around) {
    for (const art::Motion& motion : art::Table<art::Motion>::all()) {
        // A motion can have several words with spaces between them, and the first stands for all.
        // With a single word, find gives npos and substr takes the whole of it.
        std::string word(motion.words.substr(0, motion.words.find(' ')));
        SpriteFacts facts = figure("spr_player_" + word);
        Picture first = paint_sprite(facts, 0), before = first;
        int largest_step = 0;
        for (int frame = 1; frame < facts.frames; ++frame) {
            Picture now = paint_sprite(facts, frame);
            largest_step = std::max(largest_step, pixels_that_differ(before, now));
            // After the loop this holds the last frame, which is compared with the first one
            // below.
            before = now;
        }
        EXPECT_GT(largest_step, 60) << word << " stands still";
        if (motion.run == art::Run::once) continue;
        // The way from the last frame back to the first may be somewhat larger than a step within
        // the motion: with a largest step of 300 pixels, up to 800 may differ. Motions that run
        // once are left out above, since they don't come back to their beginning.
        EXPECT_LE(pixels_that_differ(before, first), largest_step * 2 + 200)
            << word << " jumps where it begins again";
    }
}

TEST(Art, no_two_pictures_fit_a_sprite_equally_well) {
    load_sprite_facts(data_folder());
    for (Sprite sprite : all_sprites())
        EXPECT_FALSE(is_ambiguous(sprite.name()))
            << sprite.name() << ": give one of the rows that paint it a longer word";
}

TEST(Art, what_matters_does_not_look_alike) {
    const char* blocks[] = {"spr_destroyable",       "spr_destroyable2",   "spr_metalblock",
                            "spr_ratblock",          "spr_tntblock",       "spr_iceblock",
                            "spr_switchblock_happy", "spr_switchblock_sad"};
    const char* enemies[] = {"spr_cheeseslime_walk", "spr_sausageman_walk", "spr_pizzice_walk",
                             "spr_pizzagoblin_walk", "spr_forknight_walk",  "spr_cheeseslime_stun",
                             "spr_ancho_walk"};
    // Takes the list by reference, or std::size would not know its length. As k stays below i, no
    // picture meets itself and no pair comes twice: 8 blocks make 28 pairs, 7 enemies 21.
    auto compare = [](auto& names, int size) {
        for (std::size_t i = 0; i < std::size(names); ++i) {
            for (std::size_t k = 0; k < i; ++k) {
                Picture a = paint_sprite(sprite(names[i], 1, size, size), 0),
                        b = paint_sprite(sprite(names[k], 1, size, size), 0);
                // A fortieth of the area has to differ: more than 25 pixels at a size of 32, more
                // than 102 at 64.
                EXPECT_GT(pixels_that_differ(a, b), size * size / 40) << names[i] << " and " << names[k];
            }
        }
    };
    compare(blocks, 32);
    compare(enemies, 64);
}

TEST(Art, wall_tiles_fit_together_and_show_their_open_sides) {
    SpriteFacts tiles = sprite("spr_tiles", 69, 32, 32);
    auto tile = [&](int frame) { return paint_sprite(tiles, frame); };
    // The sum of the three colours without the opacity, from 0 to 765. The limits of 40 and 100
    // below are on this scale.
    auto brightness = [](std::uint32_t pixel) {
        return int(pixel & 255) + int(pixel >> 8 & 255) + int(pixel >> 16 & 255);
    };
    // Puts two tiles side by side and compares the last column of one with the first of the other.
    // The worst row counts, so a single bad one can't hide in an average.
    auto seam = [&](const Picture& left, const Picture& right) {
        int worst = 0;
        for (int y = 0; y < 32; ++y)
            worst = std::max(worst, std::abs(brightness(left.at(31, y)) - brightness(right.at(0, y))));
        return worst;
    };
    // Frame numbers within spr_tiles. They have to agree with the order in which the tiles are
    // painted.
    constexpr int inside = 0, top = 16, top_right = 24, left = 34, top_left = 38, all = 46;
    EXPECT_LT(seam(tile(inside), tile(inside)), 40);
    EXPECT_LT(seam(tile(left), tile(inside)), 40);
    // The cap of moss changes within a pixel at most.
    EXPECT_LT(pixels_that_differ(tile(top), tile(top)), 1);
    EXPECT_GT(brightness(tile(top).at(16, 3)), brightness(tile(inside).at(16, 3)) + 100);
    // Where two open sides meet, the corner is cut off; where the wall goes on, it is filled.
    EXPECT_FALSE(seen(tile(top_left).at(0, 0)));
    EXPECT_TRUE(seen(tile(top_left).at(31, 0)));
    EXPECT_FALSE(seen(tile(top_right).at(31, 0)));
    for (int corner : {0, 31}) EXPECT_FALSE(seen(tile(all).at(corner, 31)));
    constexpr int rising = 47, falling = 48;
    // The slopes are told apart by their empty half: the upper left one when rising, the upper
    // right one when falling.
    EXPECT_FALSE(seen(tile(rising).at(4, 4)));
    EXPECT_TRUE(seen(tile(rising).at(28, 28)));
    EXPECT_FALSE(seen(tile(falling).at(28, 4)));
}

TEST(Art, backgrounds_repeat_without_a_seam) {
    for (std::string world : {"dusk", "meadow", "factory"}) {
        for (std::string layer : {"_sky", "_far", "_near"}) {
            Picture picture = paint_sprite(sprite("bg_" + world + layer, 1, 960, 540), 0);
            int jumps = 0;
            for (int y = 0; y < picture.height; ++y) {
                std::uint32_t a = picture.at(959, y), b = picture.at(0, y);
                // When the picture repeats, column 0 follows column 959. A row counts as a jump if
                // the lowest colour byte changes by more than 40 or if just one of the two pixels
                // is seen.
                if (std::abs(int(a & 255) - int(b & 255)) > 40 || seen(a) != seen(b)) ++jumps;
            }
            EXPECT_LT(jumps, 12) << world << layer;  // a slanting edge may cross there
        }
    }
}

TEST(Art, what_stands_far_away_fades_into_its_ground) {
    for (std::string world : {"dusk", "chateau", "medieval", "museum_links"}) {
        constexpr int ground = 540;
        const Picture far = paint_sprite(sprite("bg_" + world + "_far", 1, 960, 800), 0);
        for (int x = 0; x < far.width; x += 40)
            for (int y = ground - 6; y < ground + 20; ++y)
                EXPECT_NEAR(int(far.at(x, y) & 255), int(far.at(x, ground + 40) & 255), 6)
                    << world << " at " << x << "," << y;
    }
}

TEST(Art, no_two_letters_of_a_font_are_the_same) {
    struct {
        const char* name;
        int letters, width, height;
    } fonts[] = {{"spr_font", 40, 32, 32},
                 {"spr_smallfont", 40, 16, 16},
                 {"spr_font_combo", 12, 24, 32},
                 {"spr_font_collect", 10, 32, 32}};
    for (auto& font : fonts) {
        // Equal pictures fall together in the set, so two letters that look the same make it
        // smaller than the font.
        std::set<std::vector<std::uint32_t>> all;
        for (int i = 0; i < font.letters; ++i) {
            Picture glyph = paint_sprite(sprite(font.name, font.letters, font.width, font.height), i);
            Box box = extent(glyph);
            EXPECT_FALSE(box.empty()) << font.name << " " << i;
            // The last column has to stay free: in a letter 16 wide, nothing may be seen beyond
            // column 14.
            EXPECT_LT(box.right, font.width) << font.name << " " << i << " is cut off";
            all.insert(glyph.pixels);
        }
        EXPECT_EQ(int(all.size()), font.letters) << font.name;
    }
}

TEST(Art, a_player_has_no_palette_twice) {
    for (const char* name : {"spr_player_palette", "spr_playerN_palette", "spr_playerTF_palette"}) {
        const Picture palette = paint_sprite(sprite(name, 1, 40, 16), 0);
        std::set<std::vector<std::uint32_t>> all;
        // A column is one palette and its rows are the colours. Column 0 is left out of the
        // comparison.
        for (int set = 1; set < palette.width; ++set) {
            std::vector<std::uint32_t> colors;
            for (int row = 0; row < palette.height; ++row) colors.push_back(palette.at(set, row));
            EXPECT_TRUE(all.insert(colors).second) << name << ", palette " << set;
        }
    }
}

TEST(Art, any_name_and_size_gets_the_same_picture_twice) {
    for (const char* name :
         {"", "spr_", "spr_tiles", "spr_font", "spr_tv_idle", "spr_rank", "spr_collectN", "bg_",
          "spr_player_palette", "spr_nobody_knows_this", "spr_water", "spr_arenagate_open"}) {
        // The heights become 1, 4 and 96. Frame 70 is far beyond the 3 frames that the facts speak
        // of and must be painted all the same.
        for (int size : {1, 7, 190}) {
            for (int frame : {0, 70}) {
                SpriteFacts facts = sprite(name, 3, size, size / 2 + 1);
                EXPECT_EQ(paint_sprite(facts, frame).pixels, paint_sprite(facts, frame).pixels) << name;
            }
        }
    }
    EXPECT_TRUE(paint_sprite(sprite("spr_player_idle", 1, 0, 0), 0).pixels.empty());
}
