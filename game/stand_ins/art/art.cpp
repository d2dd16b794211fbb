#include "game/stand_ins/art/art.h"

#include "game/stand_ins/art/backgrounds.h"
#include "game/stand_ins/art/enemies.h"
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/palettes.h"
#include "game/stand_ins/art/rank_screen.h"
#include "game/stand_ins/art/runner.h"
#include "game/stand_ins/art/tiles.h"
#include "game/stand_ins/art/title.h"
#include "game/stand_ins/art/tv.h"

namespace art {

namespace {

struct Match {
    const Motif* motif = nullptr;
    std::size_t length = 0;
};

Match motif_of(std::string_view name) {
    Match best;
    for (auto kind : {blocks, fixtures, gadgets, pickups, effects, hud, panels, pop_ups, shots, escape}) {
        for (const Motif& motif : kind()) {
            std::size_t length = longest_match(name, motif.words);
            if (length > best.length) best = {&motif, length};
        }
    }
    return best;
}

Picture paint_motif(const Motif& motif, const SpriteFacts& sprite, int frame) {
    Moment moment{sprite.name, frame, sprite.frames};
    moment.beat = double(frame) / std::max(sprite.frames, 1);
    moment.progress = sprite.frames > 1 ? double(frame) / (sprite.frames - 1) : 0.35;
    moment.width = sprite.width, moment.height = sprite.height;
    Drawing drawing(sprite.width, sprite.height);
    if (motif.width > 0) {
        double size = std::min(sprite.width / motif.width, sprite.height / motif.height);
        drawing.place =
            Placement{}
                .at({(sprite.width - motif.width * size) / 2, sprite.height - motif.height * size})
                .scaled(size);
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
    if (name.starts_with("spr_cutoff")) return paint_wall_end(sprite.width, sprite.height);
    if (is_title_screen(name)) return paint_title_screen(sprite, frame);
    if (is_background(name)) return paint_background(sprite);
    if (is_rank_screen(name)) return paint_rank_screen(sprite, frame);
    if (is_font(name)) return paint_glyph(sprite, frame);
    if (name.ends_with("palette")) return paint_palette(sprite);
    if (name.starts_with("spr_tv_") || name == "spr_tvstatic") return paint_tv(sprite, frame);
    // Whichever of all tables knows the longest word of the name has understood it best.
    Match thing = motif_of(name);
    std::size_t person = look_match(name), enemy = enemy_match(name);
    if (person > 0 && person >= std::max(thing.length, enemy)) return paint_runner(sprite, frame);
    if (enemy > 0 && enemy >= thing.length) return paint_enemy(sprite, frame);
    if (thing.motif) return paint_motif(*thing.motif, sprite, frame);
    return paint_runner(sprite, frame);
}
