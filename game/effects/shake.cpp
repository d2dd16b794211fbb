/*
 * Sets the strength and fade of a shake on the first camera; without a camera nothing happens.
 */
#include "game/effects/shake.h"

#include "game/presentation/camera.h"
#include "runtime/game.h"

void camera_shake(double magnitude, double decay_per_second) {
    if (obj_camera* camera = first<obj_camera>()) {
        camera->shake_mag = magnitude;
        // From per second to per frame: 3 at 60 frames a second gives 0.05.
        camera->shake_mag_acc = decay_per_second / game::frame_rate;
    }
}
