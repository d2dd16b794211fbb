/*
 * Keeps what differs between characters in two constant tables: one has a row of colors, sounds
 * and collectibles for each character that has its own, the other a row for each TV picture with a
 * cell for each of those characters. A lookup picks the character's row or falls back to the
 * first, and the row's index is also the column in the pictures. The TV sprites of all columns are
 * worked out once, on the first call that applies settings, and copied from then on. So both
 * tables must keep the characters in the same order.
 */
#include "game/common/character_settings.h"

#include <algorithm>
#include <array>
#include <iterator>

#include "game/common/character_table.h"
#include "runtime/random.h"

using enum Character;

namespace {

// What is not a picture on the TV. The first one stands in for everybody who isn't here.
struct Taste {
    // read_pictures copies these keys in row order to name the columns of the pictures.
    Character character;
    Color mach_color1, mach_color2, blue_afterimage_color;
    // All five are copied, so a character with a single look repeats it, as Q does.
    std::array<Sprite, 5> collectibles;
    Sound panicmusic, collectsfx, collectbigsfx;
    Sprite combodigits;
};

// A row's index is its column in the pictures: P, N, V, W, Q, TF. A new character needs a row
// here, and a parameter of ROW and a cell in each picture at the same place. P must stay first,
// since the lookup falls back to tastes[0].
constexpr Taste tastes[] = {
    {
        .character = P,
        .mach_color1 = rgb(248, 0, 0),
        .mach_color2 = rgb(96, 208, 72),
        .blue_afterimage_color = rgb(44, 126, 228),
        .collectibles = {Sprite("spr_shroomcollect"), Sprite("spr_tomatocollect"),
                         Sprite("spr_cheesecollect"), Sprite("spr_sausagecollect"),
                         Sprite("spr_pineapplecollect")},
        .panicmusic = Sound("mu_pizzatime"),
        .collectsfx = Sound("sfx_collecttopping"),
        .collectbigsfx = Sound("sfx_collectpizza"),
        .combodigits = Sprite("spr_font_combo2"),
    },
    {
        .character = N,
        .mach_color1 = rgb(84, 33, 255),
        .mach_color2 = rgb(255, 255, 0),
        .blue_afterimage_color = rgb(242, 66, 33),
        .collectibles = {Sprite("spr_collectN1"), Sprite("spr_collectN2"), Sprite("spr_collectN3"),
                         Sprite("spr_collectN4"), Sprite("spr_collectN5")},
        .panicmusic = Sound("mu_pizzatimeN"),
        .collectsfx = Sound("sfx_collecttopping"),
        .collectbigsfx = Sound("sfx_collectpizza"),
        .combodigits = Sprite("spr_font_combo2N"),
    },
    {
        .character = V,
        .mach_color1 = rgb(255, 80, 0),
        .mach_color2 = rgb(76, 32, 7),
        .blue_afterimage_color = rgb(168, 64, 0),
        .collectibles = {Sprite("spr_collectV1"), Sprite("spr_collectV2"), Sprite("spr_collectV3"),
                         Sprite("spr_collectV4"), Sprite("spr_collectV5")},
        .panicmusic = Sound("mu_pizzatimeV"),
        .collectsfx = Sound("sfx_collecttopping"),
        .collectbigsfx = Sound("sfx_collectpizza"),
        .combodigits = Sprite("spr_font_combo2V"),
    },
    {
        .character = W,
        .mach_color1 = rgb(96, 208, 144),
        .mach_color2 = rgb(120, 56, 192),  // or another, see below
        .blue_afterimage_color = rgb(128, 56, 255),
        .collectibles = {Sprite("spr_collectW1"), Sprite("spr_collectW2"), Sprite("spr_collectW3"),
                         Sprite("spr_collectW4"), Sprite("spr_collectW5")},
        .panicmusic = Sound("mu_pizzatimeW"),
        .collectsfx = Sound("sfx_collecttoppingW"),
        .collectbigsfx = Sound("sfx_collectpizzaW"),
        .combodigits = Sprite("spr_font_combo2"),
    },
    {
        .character = Q,
        .mach_color1 = rgb(135, 0, 255),
        .mach_color2 = rgb(248, 0, 0),
        .blue_afterimage_color = rgb(255, 0, 6),
        .collectibles = {Sprite("spr_varncollectible1"), Sprite("spr_varncollectible1"),
                         Sprite("spr_varncollectible1"), Sprite("spr_varncollectible1"),
                         Sprite("spr_varncollectible1")},
        .panicmusic = Sound("mu_pizzatimeQ"),
        .collectsfx = Sound("sfx_collecttopping"),
        .collectbigsfx = Sound("sfx_collectpizza"),
        .combodigits = Sprite("spr_font_combo2Q"),
    },
    {
        .character = TF,
        .mach_color1 = rgb(0, 84, 255),
        .mach_color2 = rgb(255, 0, 145),
        .blue_afterimage_color = rgb(232, 80, 152),
        .collectibles = {Sprite("spr_collectTF1"), Sprite("spr_collectTF2"), Sprite("spr_collectTF3"),
                         Sprite("spr_collectTF4"), Sprite("spr_collectTF5")},
        .panicmusic = Sound("mu_pizzatimeTF"),
        .collectsfx = Sound("sfx_collecttoppingTF"),
        .collectbigsfx = Sound("sfx_collectpizza"),
        .combodigits = Sprite("spr_font_combo2"),
    },
};

// What the TV shows. How to read it stands in character_table.h.
struct Picture {
    // A pointer to the member, so that one loop can fill every field without naming it.
    Sprite TvSprites::*field;
    std::string_view name;
    // Sized by tastes: a seventh cell without a seventh row there doesn't compile.
    std::string_view cells[std::size(tastes)];
};

// The arguments become text as they are written, so a cell may be a mere dot. ROW(idle, ...) gives
// the member tv_idle and the name "idle" from one word, and a misspelled picture doesn't compile,
// as it has no such field. The comma at the end lets rows stand without separators.
#define ROW(picture, P, N, V, W, Q, TF) {&TvSprites::tv_##picture, #picture, {#P, #N, #V, #W, #Q, #TF}},

// clang-format off
constexpr Picture pictures[] = {
    //                   P     N     V            W     Q          TF
    // The TV itself
    ROW(idle,            .,    .,    .,           .,    .,         .)
    ROW(idleanim1,       .,    .,    .,           idle, exprcombo, .)
    ROW(idleanim2,       .,    .,    .,           idle, exprcombo, .)
    ROW(open,            .,    .,    .,           idle, .,         .)
    ROW(off,             .,    .,    .,           idle, .,         .)
    ROW(whitenoise,      .,    .,    .,           idle, .,         .)

    // Its faces
    ROW(exprcollect,     .,    .,    .,           idle, .,         .)
    ROW(exprcombo,       .,    .,    exprcollect, idle, .,         .)
    ROW(exprheat,        .,    .,    exprcollect, idle, idle,      .)
    ROW(exprhurt,        .,    .,    .,           idle, idle,      .)
    ROW(exprmach3,       .,    .,    idle,        idle, idle,      .)
    ROW(exprmach4,       .,    .,    .,           idle, idle,      .)
    ROW(exprpanic,       .,    .,    .,           idle, idle,      idle)
    ROW(scaredjump,      .,    .,    exprhurt,    idle, P,         idle)
    ROW(squished,        .,    .,    exprhurt,    idle, idle,      idle)
    ROW(tumble,          .,    .,    exprmach4,   idle, .,         idle)

    // Transformations and rides
    ROW(barrel,          .,    .,    idle,        idle, idle,      idle)
    ROW(bombpep,         .,    .,    idle,        idle, .,         .)
    ROW(boxxedpep,       .,    .,    idle,        idle, idle,      idle)
    ROW(cheeseball,      .,    .,    idle,        idle, .,         .)
    ROW(cheesepep,       .,    .,    idle,        idle, idle,      idle)
    ROW(clown,           .,    .,    idle,        idle, idle,      idle)
    ROW(fireass,         .,    .,    exprhurt,    idle, .,         .)
    ROW(firemouth,       .,    .,    exprhurt,    idle, idle,      idle)
    ROW(ghost,           .,    .,    exprhurt,    idle, idle,      idle)
    ROW(golf,            .,    .,    idle,        idle, idle,      idle)
    ROW(knight,          .,    .,    exprhurt,    idle, .,         .)
    ROW(mort,            .,    .,    idle,        idle, idle,      idle)
    ROW(rocket,          .,    .,    idle,        idle, idle,      idle)
    ROW(shotgun,         .,    .,    idle,        idle, idle,      idle)
    ROW(weenie,          .,    idle, idle,        idle, idle,      idle)

    // The one who rides the rat
    ROW(idleG,           .,    .,    .,           idle, .,         .)
    ROW(happyG,          .,    .,    .,           idle, .,         .)
    ROW(hurtG,           .,    .,    .,           idle, .,         .)
    ROW(escapeG,         .,    .,    .,           idle, .,         .)

    // The combo
    ROW(combobubble,     .,    .,    .,           P,    .,         P)
    ROW(combobubblefill, .,    .,    .,           P,    .,         P)
};
// clang-format on
#undef ROW

// TvSprites holds nothing but sprites, so the sizes compare 37 rows with 37 fields. It stops a
// field from being added without a row, but doesn't check which field each row names.
static_assert(std::size(pictures) * sizeof(Sprite) == sizeof(TvSprites), "one row for each field");

// The noise's are found by this name too: the TV looks for a picture's own name with an N behind it.
std::string sprite_name(Character character, std::string_view picture) {
    // P's sprites carry no letter: idle gives spr_tv_idle for P and spr_tv_idleV for V.
    const std::string_view whose = character == P ? "" : name_of(character);
    return "spr_tv_" + std::string(picture) + std::string(whose);
}

// Reads each picture's cell for each column. In the row scaredjump, N's dot gives
// spr_tv_scaredjumpN, V's exprhurt gives spr_tv_exprhurtV, and Q's P leads to P's own dot and so
// to spr_tv_scaredjump.
std::array<TvSprites, std::size(tastes)> read_pictures() {
    std::array<Character, std::size(tastes)> characters;
    std::ranges::transform(tastes, characters.begin(), &Taste::character);
    // Holds only a span of the array above, which therefore has to outlive it.
    const CharacterTable table = {characters, sprite_name};

    std::array<TvSprites, std::size(tastes)> all;
    for (std::size_t who = 0; who < all.size(); ++who)
        for (const Picture& picture : pictures)
            all[who].*picture.field = table.read(picture.name, picture.cells, who);
    return all;
}

// Returns a reference into tastes and not a copy, because apply_character_settings works out the
// row's index from its address.
const Taste& taste_of(Character character) {
    // N_POGO has no row of its own and would otherwise fall back to P's.
    if (character == N_POGO) character = N;
    const auto found = std::ranges::find(tastes, character, &Taste::character);
    return found == std::end(tastes) ? tastes[0] : *found;
}

}  // namespace

// Leaves no field as the character before had it, so a new field of CharacterSettings must be set
// here too.
void apply_character_settings(CharacterSettings& into, Character character) {
    const Taste& taste = taste_of(character);

    into.mach_color1 = taste.mach_color1;
    into.mach_color2 = taste.mach_color2;
    // Chosen anew at each call, so W's second color can change from one call to the next.
    if (character == W) into.mach_color2 = choose(taste.mach_color2, rgb(32, 120, 144));
    into.blue_afterimage_color = taste.blue_afterimage_color;

    into.collect_particle_sprite1 = taste.collectibles[0];
    into.collect_particle_sprite2 = taste.collectibles[1];
    into.collect_particle_sprite3 = taste.collectibles[2];
    into.collect_particle_sprite4 = taste.collectibles[3];
    into.collect_particle_sprite5 = taste.collectibles[4];

    into.panicmusic = taste.panicmusic;
    into.lapmusic = Sound("mu_lap");
    into.collectsfx = taste.collectsfx;
    into.collectbigsfx = taste.collectbigsfx;

    // A new font is made only if the digits differ from those it already has, which keeps repeated
    // calls cheap.
    if (into.combofont2.glyphs() != taste.combodigits)
        into.combofont2 = SpriteFont(taste.combodigits, "0123456789");

    // Built on the first call and kept, so that later calls put no names together.
    static const auto tv = read_pictures();
    // The cast assigns the TV's part alone and leaves the fields set above. The difference of
    // addresses is the column, 3 for W.
    static_cast<TvSprites&>(into) = tv[std::size_t(&taste - tastes)];
}

// The reference points into the constant table, so it stays valid while the program runs.
const std::array<Sprite, 5>& small_collectibles(Character character) {
    return taste_of(character).collectibles;
}

// Gives the owner of the row that was found: N for N_POGO, P for M.
Character pause_portrait(Character character) { return taste_of(character).character; }
