#pragma once

#include <string_view>
#include <vector>

namespace art {

enum class Face { calm, happy, smug, strained, mad, wild, hurt, dizzy, scared, asleep };

// A figure that looks right, as its joints in degrees. Upper limbs: 0 hangs down, 90 points ahead, -90 back.
// Elbows and knees count from there; elbows bend ahead (+), knees back (-).
struct Pose {
    double lean = 0, head = 0;  // the trunk and the head on it; + leans ahead
    double arm = 0, elbow = 0, far_arm = 0, far_elbow = 0;
    double leg = 0, knee = 0, far_leg = 0, far_knee = 0;
    double turn = 0;     // the whole figure, clockwise
    double lift = 0;     // how far its lowest point is above the ground, in pixels
    double stretch = 1;  // taller and thinner, or below 1 squashed
    double stream = 10;  // where hair and scarf blow: 0 down, 90 back, 180 up
    Face face = Face::calm;
};

Pose between(const Pose& from, const Pose& to, double share);
Pose other_leg(const Pose& pose);  // the same moment of a step with left and right exchanged

// How a motion runs through its key poses.
enum class Run {
    cycle,   // and back to the first
    stride,  // the keys are one step; the second step has the limbs exchanged
    spin,    // evenly from the first to the last, which looks like the first
    once,    // from the first to the last, quick at first and then settling
};

struct Motion {
    std::string_view words;  // the endings of sprite names that show it, separated by blanks
    Run run;
    std::vector<Pose> keys;
    double wheel = 0;  // how much of the legs is a blur, 0 to 1
    double wind = 0;   // speed lines, 0 to 1
};

// The motion whose word is the longest in the sprite's name; standing, if there is none.
const Motion& motion_of(std::string_view sprite);
Pose pose_at(const Motion& motion, int frame, int frames);

}  // namespace art
