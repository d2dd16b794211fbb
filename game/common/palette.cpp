#include "game/common/palette.h"

#include "runtime/draw.h"

namespace {

Shader& shader() {
    static Shader swap("shd_palette");
    return swap;
}
bool in_use = false;

}  // namespace

void palette_use(Sprite palette, double column) {
    if (!palette) return palette_reset();
    // Who changes from palette to palette leaves the shader on: equal ones in a row cost nothing.
    if (!in_use) shader().begin();
    in_use = true;
    shader().set_texture("palette", palette);
    shader().set("column", column);
}

void palette_reset() {
    if (in_use) shader().end();
    in_use = false;
}
