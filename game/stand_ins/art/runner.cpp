#include "game/stand_ins/art/runner.h"

#include "game/stand_ins/art/figure.h"

namespace art {

Picture paint_runner(const SpriteFacts& sprite, int frame) {
    Drawing drawing(sprite.width, sprite.height);
    const Motion& motion = motion_of(sprite.name);
    const Gear* gear = match<Gear>(sprite.name).row;
    Look look = look_of(sprite.name);
    Pose pose = pose_at(motion, frame, sprite.frames);
    if (gear) {
        if (gear->dress) gear->dress(look);
        if (gear->seated) pose.leg = 62, pose.knee = -84, pose.far_leg = 54, pose.far_knee = -80;
        // Whoever holds something keeps the elbow bent, or it would leave the frame.
        if (gear->hand && std::abs(pose.elbow) < 16) pose.elbow = 16;
        pose.lift += gear->raised, look.crown += gear->tall;
    }
    bool rides = gear && (gear->seated || gear->legless);
    Body body = bend(look, pose, rides ? 0 : motion.wheel);
    body.beat = double(frame) / std::max(sprite.frames, 1);
    body.wind = motion.wind;
    body.gear = gear;
    // Drawn for 100 pixels with the origin in the middle. A player is always as large, however much room the
    // frame has; others fill theirs.
    double size = std::min(sprite.width, sprite.height) / 100.0;
    for (const char* player : {"spr_player", "spr_videzedad_", "spr_rozudev_"})
        if (sprite.name.starts_with(player)) size = std::min(size, 1.0);
    drawing.place =
        Placement{}.at(Point(sprite.origin_x, sprite.origin_y) - Point{50, 50} * size).scaled(size);
    if (gear && (gear->spins || gear->turned != 0)) {
        drawing.place =
            drawing.place.at(gear->middle).turned(gear->turned + (gear->spins ? 360 * body.beat : 0));
        drawing.place = drawing.place.at(Point{} - gear->middle);
    }
    paint_body(drawing, body);
    return drawing.paint();
}

}  // namespace art
