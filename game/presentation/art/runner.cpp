#include "game/presentation/art/runner.h"

#include "game/presentation/art/figure.h"

namespace art {

Picture paint_runner(const SpriteFacts& sprite, int frame) {
    Drawing drawing(sprite.width, sprite.height);
    const Motion& motion = motion_of(sprite.name);
    Body body = bend(look_of(sprite.name), pose_at(motion, frame, sprite.frames), motion.wheel);
    body.beat = double(frame) / std::max(sprite.frames, 1);
    body.wind = motion.wind;
    // Drawn for 100 pixels with the origin in the middle; a larger frame has more room around the same
    // figure.
    double size = std::min({1.0, sprite.width / 100.0, sprite.height / 100.0});
    drawing.place =
        Placement{}.at(Point(sprite.origin_x, sprite.origin_y) - Point{50, 50} * size).scaled(size);
    paint_body(drawing, body);
    return drawing.paint();
}

}  // namespace art
