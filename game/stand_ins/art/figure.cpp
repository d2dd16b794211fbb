/*
 * Turns a look and a pose into joints and paints the figure from them. bend puts the hip at 0,0,
 * hangs the other joints off it and fits the result into the picture through body.place; wind,
 * beat and gear keep their defaults there, so a caller sets them before painting. paint_body then
 * works from back to front, moving d.place to the body, the trunk, a hand or the head, and putting
 * it back. Angles given to towards count from straight down: 90 is right, which is ahead, and 180
 * is up.
 */
#include "game/stand_ins/art/figure.h"

namespace art {

namespace {

constexpr double ground = 96;
constexpr double sole = 4;            // from the ankle to the ground
// bend measures and paint_body paints by this same limit; with two different ones the figure could
// stand on legs that are not drawn.
constexpr double half_blurred = 0.6;  // from here on the legs are a wheel

// Radii of the blur. With a thigh and a shin of 10 each, the upright one stays 10, while the level
// one grows from 13.4 at wheel 0.6 to 19 at 1.
Point wheel_size(const Body& body) {
    double reach = body.look.thigh + body.look.shin;
    return {reach * (0.25 + 0.7 * body.wheel), reach * 0.5};
}

Point wheel_hub(const Body& body) { return body.hip + Point{0, wheel_size(body).y * 0.85}; }

void paint_leg(Drawing& d, const Body& body, Point knee, Point ankle, double toe, bool far) {
    const Look& look = body.look;
    double thick = look.limb;
    Color cloth = far ? shaded(look.trousers, 0.28) : look.trousers;
    Color leather = far ? shaded(look.shoes, 0.28) : look.shoes;
    d.part();
    d.stroke({body.hip, knee, ankle}, {thick * 1.3, thick * 1.05, thick * 0.85}, cloth);
    d.part();
    Point ahead = towards(toe), heel = ankle - ahead * 1.5 + towards(toe - 90) * 0.5;
    d.stroke({heel, ankle + ahead * 7.5}, {3.9, 4.6}, leather);
    d.line_to(heel + towards(toe - 90) * 3.1, ankle + ahead * 9 + towards(toe - 90) * 3.4, 0.9,
              lit(leather, 0.45))
        .detail();
}

void paint_arm(Drawing& d, const Body& body, Point elbow, Point hand, bool far) {
    const Look& look = body.look;
    double thick = look.limb;
    d.part();
    d.stroke({body.shoulder, elbow, hand}, {thick * 1.08, thick * 0.95, thick * 0.8},
             far ? shaded(look.sleeve, 0.28) : look.sleeve);
    d.part();
    Point along = hand - elbow;
    // Elbow and hand in one place would give a zero to divide by, hence the 0.1. The thumb sits
    // square to the forearm: above it when the arm points right.
    double size = std::max(length(along), 0.1);
    Point palm = hand + along * (2.5 / size);
    Color glove = far ? shaded(look.gloves, 0.2) : look.gloves;
    d.circle(palm, thick * 1.28, glove);
    d.circle(palm + Point{along.y, -along.x} * (thick * 0.95 / size), thick * 0.6, glove);
}

// At full speed the legs are one spinning blur with a foot here and there in it.
void paint_wheel(Drawing& d, const Body& body) {
    const Look& look = body.look;
    Point hub = wheel_hub(body), size = wheel_size(body);
    // Here angles go by cosine and sine, so 0 is right and 90 is down, unlike in towards. A share
    // of 1 lies on the edge of the ellipse, less is inside it.
    auto rim = [&](double angle, double share) {
        return hub + Point{std::cos(angle * degrees) * size.x, std::sin(angle * degrees) * size.y} * share;
    };
    auto streak = [&](double from, double sweep, double share, double width, Color color) {
        std::vector<Point> points;
        std::vector<double> radii;
        for (int i = 0; i <= 8; ++i) {
            points.push_back(rim(from + sweep * i / 8, share));
            radii.push_back(0.3 + width * i / 8);
        }
        d.stroke(points, radii, color).detail();
    };
    constexpr int feet = 3;
    // In one beat this is 240 degrees, two steps of the 120 between feet, so at beat 1 each foot
    // is where another one was at beat 0.
    double turned = body.beat * 360 * 2 / feet;  // so that the last frame leads into the first
    d.part();
    d.ellipse(hub, size.x * 0.98, size.y * 0.98, look.trousers).detail().soft(3).see_through(0.4);
    d.stroke({body.hip, hub + Point{0, 2}}, {look.limb * 1.7, look.limb * 1.4}, shaded(look.trousers, 0.15));
    for (int i = 0; i < feet; ++i) {
        double angle = turned + i * 360.0 / feet;
        streak(angle - 96, 94, 0.62, 3.4, lit(look.trousers, 0.2));
        streak(angle - 110, 104, 0.94, 3.8, look.shoes);
        streak(angle - 80, 70, 1.06, 1, lit(look.shoes, 0.6));
    }
    for (int i = 0; i < feet; ++i) {
        double angle = turned + i * 360.0 / feet;
        d.part();
        d.stroke({rim(angle - 2, 0.88), rim(angle + 22, 0.96)}, {3.8, 4.6}, look.shoes);
    }
}

void paint_wind(Drawing& d, const Body& body) {
    if (body.wind >= 1) {
        // The air piles up ahead of somebody this fast.
        for (int i = 0; i < 2; ++i) {
            double puff = std::fmod(body.beat * 2 + i * 0.5, 1.0);
            double x = 96 - puff * 10, bow = 20 + puff * 14;
            d.stroke(curve({{x - 16, 60 - bow}, {x - 3, 60 - bow * 0.6}, {x, 62}, {x - 4, 64 + bow * 0.6}}),
                     {0.2, 0.8, 1.4, 1.8, 2, 2, 2, 2, 2, 1.8, 1.4, 1, 0.8, 0.5, 0.2}, cream)
                .detail()
                .see_through(0.8 * (1 - puff));
        }
    }
    // Lines behind whoever is fast, each at its own place in every frame; hair shows where behind is.
    double vertical = std::cos((body.pose.stream + body.pose.turn) * degrees);
    bool upright = std::abs(vertical) > 0.75;
    int lines = int(2 + body.wind * 5);
    for (int i = 0; i < lines; ++i) {
        double drift = std::fmod(body.beat * 2 + i * 0.37, 1.0);
        // Fixed steps of 0.37 and 23 scatter the lines without random numbers, so a frame drawn
        // again comes out the same. For i = 3, 69 wraps round 58 to 11, which gives 41.
        double across = 30 + std::fmod(i * 23.0, 58), along = 34 - drift * 34;
        double size = 8 + 14 * body.wind * (1 - drift);
        Point tail{along - size, across}, tip{along, across};
        if (upright) {
            double back = vertical > 0 ? 1 : -1;
            tail = {across - 8, 50 + back * (46 - along + size)},
            tip = {across - 8, 50 + back * (46 - along)};
        }
        d.stroke({tail, tip}, {0.3, 1.3}, cream).detail().see_through(0.75 * (1 - drift));
    }
}

}  // namespace

std::vector<Point> streamer(const Body& body, Point from, double length, double flutter, double phase) {
    // It ends within the frame, which is a hundred pixels wide.
    constexpr double edge = 9;
    // Both ends are measured on the picture, so bend must have set body.place before. Only the
    // left edge is tested. A knot at x = 40 with its tip at 0 keeps 31/40 of the length, and at
    // least 0.3 stays however near the knot is.
    const double knot = body.place.of(from).x,
                 tip = body.place.of(from + towards(-body.pose.stream) * length).x;
    if (tip < edge && knot > tip) length *= std::max(0.3, (knot - edge) / (knot - tip));

    std::vector<Point> points{from};
    constexpr int joints = 5;
    for (int i = 0; i < joints; ++i) {
        // Each joint lags the one before by 0.22 of a cycle and swings wider, up to the full
        // flutter in degrees at the last. Two whole cycles a beat let the animation loop.
        double wave = std::sin((body.beat * 2 - i * 0.22 + phase) * 2 * pi) * flutter * (i + 1) / joints;
        from = from + towards(-body.pose.stream + wave) * (length / joints);
        points.push_back(from);
    }
    return curve(points, 3);
}

Body bend(const Look& look, const Pose& pose, double wheel) {
    // Body keeps a reference to the look, so the look must outlive it.
    Body body{look, pose, wheel};
    body.neck = towards(180 - pose.lean) * look.trunk;
    body.shoulder = body.neck + towards(-pose.lean) * 5;
    body.head_angle = pose.lean * 0.55 + pose.head;
    body.head = body.neck + towards(180 - pose.lean * 0.8 - pose.head * 0.5) * (look.head_y * 0.82);
    auto limb = [](Point from, double upper, double angle, double bent, double lower, Point& middle,
                   Point& end) {
        middle = from + towards(angle) * upper;
        end = middle + towards(angle + bent) * lower;
    };
    // Arms are rubber: raised, they grow until the hand shows above the hair, and a blow reaches far.
    auto arm = [&](double angle, double bent, Point& elbow, Point& hand) {
        // Both halves of an arm are equally long, so the hand lies in the direction angle + bent /
        // 2, and raised tells how far that points up. Thrust is for an arm pointing ahead and is
        // gone once the elbow bends 16 degrees. Straight ahead, the arm grows to 1.45 times its
        // length; straight up, with a crown of 20, it gains 18.6 pixels in all.
        double raised = std::max(0.0, -towards(angle + bent / 2).y);
        double thrust = std::max(0.0, towards(angle).x) * std::max(0.0, 1 - std::abs(bent) / 16);
        double reach = look.arm * (1 + raised * (look.crown + 10) / (2 * look.arm) * 0.62 + thrust * 0.45);
        limb(body.shoulder, reach, angle, bent, reach, elbow, hand);
    };
    arm(pose.arm, pose.elbow, body.elbow, body.hand);
    arm(pose.far_arm, pose.far_elbow, body.far_elbow, body.far_hand);
    limb(body.hip, look.thigh, pose.leg, pose.knee, look.shin, body.knee, body.ankle);
    limb(body.hip, look.thigh, pose.far_leg, pose.far_knee, look.shin, body.far_knee, body.far_ankle);
    // The foot follows three quarters of the shin's angle: under an upright shin it is level, and
    // with the shin 40 degrees back the toe points 30 below level.
    body.toe = 90 + (pose.leg + pose.knee) * 0.75;
    body.far_toe = 90 + (pose.far_leg + pose.far_knee) * 0.75;

    // Stand on whatever is lowest, and shrink a little rather than touch the upper edge.
    Placement turn = Placement{}.turned(pose.turn).scaled(1 / std::sqrt(pose.stretch), pose.stretch);
    double top = 1e9, lowest = -1e9, left = 1e9, right = -1e9;
    auto weigh = [&](Point point, double radius) {
        Point seen = turn.of(point);
        top = std::min(top, seen.y - radius), lowest = std::max(lowest, seen.y + radius);
        left = std::min(left, seen.x - radius), right = std::max(right, seen.x + radius);
    };
    weigh(body.hip, look.waist);
    weigh(body.neck, look.chest);
    weigh(body.head, look.head_y);
    if (wheel > half_blurred) {
        weigh(wheel_hub(body), wheel_size(body).y + 2);
    } else {
        weigh(body.ankle, sole), weigh(body.ankle + towards(body.toe) * 7, sole);
        weigh(body.far_ankle, sole), weigh(body.far_ankle + towards(body.far_toe) * 7, sole);
    }
    // The collision box stays where it is whatever the body does, so its middle stays there too.
    double middle = (left + right) / 2 * 0.6 + turn.of(body.neck * 0.5).x * 0.4;
    // Hat and hands are weighed only after middle is worked out, so a swinging arm does not shift
    // it. The two points are the crown and one 50 degrees behind it.
    for (double back : {0, 50})
        weigh(body.head + towards(180 - body.head_angle + back) * (look.crown - 4), 4);
    weigh(body.hand, look.limb * 2.4), weigh(body.far_hand, look.limb * 2.4);
    // The room goes from the ground, less any lift, up to y = 6: without lift that is 90 pixels,
    // so a figure 120 tall gets 0.75, and a small one is not enlarged. The offset then puts its
    // lowest point on the ground line, or lift above it.
    double size = std::min(1.0, (ground - pose.lift - 6) / (lowest - top));
    body.place = turn.scaled(size);
    body.place.offset = {50 - middle * size, ground - pose.lift - lowest * size};
    // Whoever lies there keeps hat and hair in the frame. In a somersault it would make him jerk.
    constexpr double edge = 3;
    if (std::abs(pose.turn) < 45) {
        // The left edge is applied last, so it wins when the figure is too wide for both.
        body.place.offset.x = std::min(body.place.offset.x, 100 - edge - right * size);
        body.place.offset.x = std::max(body.place.offset.x, edge - left * size);
    }
    return body;
}

void paint_face(Drawing& d, const Body& body) {
    const Look& look = body.look;
    Face face = body.pose.face;
    double x = look.head_x, y = look.head_y;
    struct Features {
        double open, pupil, brow, brow_height;  // how wide the eyes are, their pupils, the slope of the brows
    };
    // A new Face needs a case here and in the switch for the mouth; without them it gets the plain
    // eyes below and no mouth.
    auto features = [face]() -> Features {
        switch (face) {
            case Face::calm:
                return {1, 1, -4, 0};
            case Face::happy:
                return {1.05, 1.1, -14, -1.5};
            case Face::smug:
                return {0.8, 1, 7, -0.6};
            case Face::strained:
                return {0.72, 0.8, 16, 1};
            case Face::mad:
                return {0.85, 0.7, 28, 1};
            case Face::wild:
                return {1.3, 0.5, 24, -2};
            case Face::hurt:
                return {0.5, 0.8, -26, -1};
            case Face::dizzy:
                return {1.1, 0, -8, -1};
            case Face::scared:
                return {1.3, 0.55, -24, -3};
            case Face::asleep:
                return {0, 0, -4, 1};
        }
        return {1, 1, 0, 0};
    }();

    d.part();
    Point eyes[] = {{x * 0.84, -y * 0.12}, {x * 0.22, -y * 0.08}};
    double width = x * 0.32, height = y * 0.44 * features.open;
    for (Point eye : eyes) {
        if (features.open <= 0) {
            d.stroke(curve({eye - Point{width, 0}, eye + Point{0, 1.6}, eye + Point{width, 0}}), {0.8}, ink)
                .detail();
            continue;
        }
        const Shape& white = d.ellipse(eye, width, height, rgb(255, 255, 255)).flat();
        if (face == Face::dizzy) {
            d.line_to(eye + Point{-2, -2.4}, eye + Point{2, 2.4}, 0.8, ink).detail();
            d.line_to(eye + Point{2, -2.4}, eye + Point{-2, 2.4}, 0.8, ink).detail();
        } else {
            Point pupil = eye + Point{width * 0.38, height * 0.08};
            d.ellipse(pupil, 1.7 * features.pupil, 2.5 * features.pupil, ink).flat().on(white);
        }
    }
    if (features.open > 0) {
        for (Point eye : eyes) {
            // Brows follow the top of the eye only up to an openness of 1.1, so wider eyes push up
            // into them. A positive brow turns the front end down: 28 looks angry, -26 pained.
            Point middle =
                eye + Point{0, -y * 0.44 * std::min(features.open, 1.1) - 1 + features.brow_height};
            Point slope = towards(90 - features.brow) * (width + 0.8);
            d.line_to(middle - slope, middle + slope, 1.25, ink).detail();
        }
    }

    d.stroke({{x * 0.86, y * 0.16}, {x * 1.2, y * 0.3}}, {2.2, 1.7}, mix(look.skin, red, 0.2)).depth(1);

    Point mouth{x * 0.56, y * 0.58};
    auto smile = [&](double wide, double deep) {
        return curve({mouth + Point{-wide, -deep * 0.4}, mouth + Point{0, deep * 0.6},
                      mouth + Point{wide, -deep * 0.6}});
    };
    switch (face) {
        case Face::calm:
            d.stroke(smile(4, 1.6), {0.9}, ink).detail();
            break;
        case Face::smug:
            d.stroke(smile(4.6, 3.4), {0.9}, ink).detail();
            break;
        case Face::asleep:
            d.circle(mouth, 1.5, ink).detail();
            break;
        case Face::happy: {
            const Shape& open = d.blob({mouth + Point{-5, -2}, mouth + Point{5, -3}, mouth + Point{2, 4},
                                        mouth + Point{-3, 3}},
                                       brick)
                                    .detail();
            d.ellipse(mouth + Point{0, 4}, 3, 2, rose).flat().on(open);
            break;
        }
        case Face::wild: {
            const Shape& open = d.blob({mouth + Point{-6, -3}, mouth + Point{6, -4}, mouth + Point{4, 5},
                                        mouth + Point{-5, 4}},
                                       brick)
                                    .detail();
            d.box(mouth.x - 7, mouth.y - 5, mouth.x + 7, mouth.y - 1, cream).flat().on(open);
            break;
        }
        case Face::strained:
        case Face::mad: {
            const Shape& teeth =
                d.box(mouth.x - 5, mouth.y - 2.6, mouth.x + 5, mouth.y + 2.4, cream, 2).flat();
            d.line_to(mouth - Point{6, 0}, mouth + Point{6, 0}, 0.45, ink).flat().on(teeth);
            for (double tooth : {-2.0, 1.6})
                d.line_to(mouth + Point{tooth, -3}, mouth + Point{tooth, 3}, 0.45, ink).flat().on(teeth);
            break;
        }
        case Face::hurt:
        case Face::dizzy: {
            d.stroke(curve({mouth + Point{-5, 1}, mouth + Point{-2, -1.5}, mouth + Point{1, 1.5},
                            mouth + Point{4, -1}}),
                     {1}, ink)
                .detail();
            break;
        }
        case Face::scared:
            d.ellipse(mouth + Point{0, 1}, 2.8, 4, brick).detail();
            break;
    }
}

// Everything here is centred on 0,0, so d.place must already be at the head, as paint_body sets
// it.
void paint_head(Drawing& d, const Body& body) {
    const Look& look = body.look;
    d.part();
    const Shape& skull = d.ellipse({}, look.head_x, look.head_y, look.skin).depth(2.4);
    d.ellipse({look.head_x * 0.2, look.head_y * 0.45}, 3, 2, rose).see_through(0.5).flat().on(skull);
    paint_face(d, body);
    auto headgear = body.gear && body.gear->head ? body.gear->head : look.headgear;
    if (!headgear) return;
    d.part();
    headgear(d, body);
}

void paint_body(Drawing& d, const Body& body) {
    const Look& look = body.look;
    constexpr Gear nothing;
    const Gear& gear = body.gear ? *body.gear : nothing;
    Placement outer = d.place;
    if (body.wind > 0) paint_wind(d, body);
    auto wear = [&](auto piece) {
        if (!piece) return;
        d.part();
        piece(d, body);
    };
    wear(gear.ride);
    // Wind and ride were painted in picture coordinates, since a ride stands on the ground and
    // does not lean with the body. From here on things go through body.place as well.
    Placement whole = d.place = outer.holding(body.place);
    wear(look.behind);
    wear(gear.back);
    paint_arm(d, body, body.far_elbow, body.far_hand, true);
    if (body.wheel > half_blurred && !gear.seated && !gear.legless) {
        paint_wheel(d, body);
    } else if (!gear.legless) {
        paint_leg(d, body, body.far_knee, body.far_ankle, body.far_toe, true);
        paint_leg(d, body, body.knee, body.ankle, body.toe, false);
    }

    d.part();
    const Shape& trunk = d.stroke({body.hip, body.neck + towards(-body.pose.lean) * (look.chest * 0.7)},
                                  {look.waist, look.chest}, look.coat);
    Point across = towards(90 - body.pose.lean) * (look.waist + 4);
    Point belt = body.hip + towards(180 - body.pose.lean) * 2;
    d.line_to(belt - across, belt + across, 1.5, look.accent).flat().on(trunk);
    if (gear.trunk) {
        d.part();
        d.place = whole.at(blend(body.hip, body.neck, 0.4)).turned(body.pose.lean);
        gear.trunk(d, body);
        d.place = whole;
    }

    auto near_arm = [&] {
        if (gear.hand) {
            // What is held is painted before the arm, so the glove closes over its grip. It is
            // drawn pointing right and turned by the forearm's angle, which dividing by degrees
            // converts from radians.
            Point along = body.hand - body.elbow;
            d.part();
            d.place = whole.at(body.hand).turned(std::atan2(along.y, along.x) / degrees);
            gear.hand(d, body);
            d.place = whole;
        }
        paint_arm(d, body, body.elbow, body.hand, false);
    };
    // A raised arm passes behind the head, or the face would be hidden whenever it matters.
    bool raised = body.hand.y < body.neck.y - 3;
    if (raised) near_arm();
    d.place = whole.at(body.head).turned(body.head_angle);
    paint_head(d, body);
    d.place = whole;
    if (!raised) near_arm();
    d.place = outer;
}

}  // namespace art
