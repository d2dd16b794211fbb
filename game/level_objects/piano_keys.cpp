#include <algorithm>
#include <vector>

#include "game/level_objects/platforms.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

SPRITE(spr_pianokey);

// A keyboard in the floor, as long as it is stretched: its keys sink, ring and shine under whoever runs over
// them.
struct obj_pianokeys : Instance {
    OBJECT(obj_pianokeys, Instance)
    obj_pianokeys() { drawn_as(*this, spr_pianokey, 99); }

    void room_start() override {
        parent::room_start();
        shines.assign(size_t(std::max<double>(image_xscale, 0)), 0);
    }
    void step() override {
        for (int& frames : shines)
            if (frames > 0) --frames;
        with_met<obj_player>(*this, x, y - 1, [&](const obj_player& player) {
            const double key = (player.x - x) / key_width;
            if (key < 0 || key >= double(shines.size())) return;
            int& frames = shines[size_t(key)];
            if (frames == 0) ring(int(key) % octave);
            frames = shining;
        });
    }
    void draw() override {
        for (size_t key = 0; key < shines.size(); ++key)
            draw::sprite(sprite_index, int(key) % octave + (shines[key] > 0 ? octave : 0),
                         x + double(key) * key_width, y);
    }

  private:
    static constexpr int key_width = 64, octave = 7, shining = 40;

    std::vector<int> shines;  // for how many frames each key still does
};

}  // namespace
