/*
 * Turns the name of a sprite into a picture. paint_sprite() first tries the names that have a
 * painter of their own, in a fixed order, and returns at the first that fits. What is left goes to
 * Claims, which matches the name against the tables of persons, enemies and things and lets the
 * longest word win. is_ambiguous() uses the same Claims, so it judges the same winner that would
 * be painted.
 */
#include "game/stand_ins/art/art.h"

#include "game/stand_ins/art/backgrounds.h"
#include "game/stand_ins/art/buried.h"
#include "game/stand_ins/art/enemies.h"
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/palettes.h"
#include "game/stand_ins/art/rank_screen.h"
#include "game/stand_ins/art/runner.h"
#include "game/stand_ins/art/tiles.h"
#include "game/stand_ins/art/tv.h"

namespace art {

namespace {

// Whichever of all tables knows the longest word of the name has understood it best; of equals it is a person
// rather than an enemy, and an enemy rather than a thing.
struct Claims {
    explicit Claims(std::string_view sprite)
        : person(match<Look>(sprite)), enemy(match<Enemy>(sprite)), thing(match<Motif>(sprite)) {}

    // With lengths 7, 7 and 7 both tests fail and the person wins; with 5, 7 and 7 it is the
    // enemy. A name that matches nothing has three zeros and also ends as a person.
    bool says_enemy() const { return enemy.length() > person.length() && enemy.length() >= thing.length(); }
    bool says_thing() const { return thing.length() > std::max(person.length(), enemy.length()); }

    Match<Look> person;
    Match<Enemy> enemy;
    Match<Motif> thing;
};

Picture paint_motif(const Motif& motif, const SpriteFacts& sprite, int frame) {
    Moment moment(sprite, frame);
    if (sprite.frames <= 1) moment.progress = 0.35;  // a single picture shows the thing under way
    Drawing drawing(sprite.width, sprite.height);
    if (motif.width > 0) {
        // The smaller ratio fits the whole grid in. A grid of 240 by 320 in a sprite of 480 by 320
        // keeps size 1, is moved 120 to the right and stands on the lower edge.
        double size = std::min(sprite.width / motif.width, sprite.height / motif.height);
        drawing.place =
            Placement{}
                .at({(sprite.width - motif.width * size) / 2, sprite.height - motif.height * size})
                .scaled(size);
        // Painters that measure from m.width or m.height have to get the size of the grid, as they
        // draw in its units.
        moment.width = motif.width, moment.height = motif.height;
    }
    motif.paint(drawing, moment);
    return drawing.paint();
}

}  // namespace

}  // namespace art

Picture paint_sprite(const SpriteFacts& sprite, int frame) {
    using namespace art;
    if (sprite.width <= 0 || sprite.height <= 0) return {};
    std::string_view name = sprite.name;
    if (name.starts_with("spr_tiles")) return paint_tile(name, frame);
    if (name.starts_with("spr_buried_")) return paint_buried(sprite, frame);
    if (name.starts_with("spr_cutoff")) return paint_wall_end(sprite.width, sprite.height);
    if (is_background(name)) return paint_background(sprite);
    if (is_rank_screen(name)) return paint_rank_screen(sprite, frame);
    if (is_font(name)) return paint_glyph(sprite, frame);
    if (name.ends_with("palette")) return paint_palette(sprite);
    if (name.starts_with("spr_tv_") || name == "spr_tvstatic") return paint_tv(sprite, frame);
    const Claims claims(name);
    if (claims.says_enemy()) return paint_enemy(sprite, frame);
    if (claims.says_thing()) return paint_motif(*claims.thing.row, sprite, frame);
    return paint_runner(sprite, frame);
}

bool is_ambiguous(std::string_view sprite) {
    using namespace art;
    const Claims claims(sprite);
    if (claims.says_enemy()) return claims.enemy.tied;
    if (claims.says_thing()) return claims.thing.tied;
    // A person is put together from a look, a motion and gear, so a tie in one of the three is
    // enough.
    return claims.person.tied || match<Motion>(sprite).tied || match<Gear>(sprite).tied;
}
