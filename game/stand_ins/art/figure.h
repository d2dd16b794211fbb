#pragma once

#include "game/stand_ins/art/canvas.h"
#include "game/stand_ins/art/poses.h"
#include "game/stand_ins/art/table.h"

namespace art {

struct Look;
struct Gear;

// A posed body: where its joints are, in pixels of a hundred-pixel figure whose soles stand at y = 96.
struct Body {
    const Look& look;
    Pose pose;
    double wheel = 0, wind = 0;
    double beat = 0;  // 0 to 1 through the animation, for what flutters
    Point hip{}, neck{}, head{};
    Point shoulder{}, elbow{}, hand{}, far_elbow{}, far_hand{};
    Point knee{}, ankle{}, far_knee{}, far_ankle{};
    double head_angle = 0, toe = 90, far_toe = 90;
    Placement place{};  // from here to the picture
    const Gear* gear = nullptr;
};

// What makes somebody recognisable. Sizes are in pixels of a hundred-pixel figure.
struct Look {
    std::string_view words;                        // of the names of the sprites that show them
    double trunk, waist, chest, thigh, shin, arm;  // lengths, and the trunk's two radii
    double limb;                                   // how thick arms and legs are
    double head_x, head_y;                         // the head's radii
    double crown;                                  // how far hair or hat reach above the head's middle
    Color skin, hair, coat, sleeve, trousers, shoes, gloves, accent;  // hair: or whatever is on the head
    void (*behind)(Drawing&, const Body&);    // hair, scarves, capes: painted before the body
    void (*headgear)(Drawing&, const Body&);  // painted in the head's own coordinates, over the head
};

const Look& look_of(std::string_view sprite);  // somebody, also for who is in no table

// What a figure wears, holds or rides in some sprites.
struct Gear {
    std::string_view words;
    void (*dress)(Look&) = nullptr;                  // in other colours
    void (*ride)(Drawing&, const Body&) = nullptr;   // under it, on the ground at 50,96
    void (*back)(Drawing&, const Body&) = nullptr;   // behind its back
    void (*trunk)(Drawing&, const Body&) = nullptr;  // around its trunk
    void (*head)(Drawing&, const Body&) = nullptr;   // on its head, in place of its own hat
    void (*hand)(Drawing&, const Body&) = nullptr;   // in its hand, which is at 0,0 and points to the right
    double raised = 0;                               // how high the ride lifts it
    double tall = 0;                                 // how much higher the head reaches
    bool seated = false, legless = false;
    double turned = 0;     // it and its ride, clockwise
    Point middle{50, 60};  // of the turn
    bool spins = false;
};

enum class Beast { rat, sausage, horse };
// On four legs, standing at 50,96 and looking to the right.
void paint_beast(Drawing& drawing, double beat, Color fur, Beast beast);
void paint_car(Drawing& drawing, double beat);  // as large, and open at the top
void paint_washing_machine(Drawing& drawing, Point middle, double half, double beat);

Body bend(const Look& look, const Pose& pose, double wheel = 0);  // the joints, standing on the ground
void paint_face(Drawing& drawing, const Body& body);
void paint_head(Drawing& drawing, const Body& body);  // in the head's own coordinates
void paint_body(Drawing& drawing, const Body& body);

// A scarf, a plait, a tail: hangs from a point and blows where the pose says.
std::vector<Point> streamer(const Body& body, Point from, double length, double flutter, double phase = 0);

}  // namespace art
