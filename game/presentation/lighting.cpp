// The rooms that are not simply bright.
//
// In dark rooms lamps are placed, and whatever stands away from them fades to black: walls by a shader,
// things by the colour that they are drawn in. In the haunted level all is dim but for what the guards see,
// and a little around the players. In the chateau all is dark but around the players. These two are drawn as
// a black surface with holes, over everything else.

#include <algorithm>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "game/common/level_facts.h"
#include "game/enemies/roster/guards.h"
#include "game/player/coop.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/sprites.h"
#include "runtime/collision.h"
#include "runtime/log.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double always_dark = 0.4;    // of each colour, even beside a lamp
constexpr std::size_t most_lamps = 8;  // that the walls' shader can take

constexpr int surface_margin = 32;                        // pixels more than the view, for when it trembles
constexpr double dimness = 0.7;                           // outside the guards' sight
constexpr double dimness_among_lamps = 0.4;               // or next to nothing would be left to see
constexpr double own_light = 0.8, own_light_reach = 560;  // of players there
constexpr double alarm_glow = 0.3, sight_glow = 0.15;     // the latter is seen beside a lamp, too
constexpr double darkness = 0.8;                          // away from the players

// Walls

Shader& wall_shader() {
    static Shader shader("shd_dark");
    return shader;
}

// Of many lamps the shader gets those that light most of the view.
void light_walls() {
    std::vector<std::pair<double, const obj_lightsource*>> lamps;
    with<obj_lightsource>([&](const obj_lightsource& lamp) {
        const double away =
            distance_to_point(lamp, view().x + view().width / 2, view().y + view().height / 2);
        if (away <= view().width + lamp.distance)
            lamps.emplace_back((away - view().width / 2) / lamp.distance, &lamp);
    });
    std::ranges::stable_sort(lamps, {}, [](const auto& lamp) { return lamp.first; });
    for (std::size_t i = 0; i < most_lamps; ++i) {
        const std::string name = concat("lamp", i);
        if (i >= lamps.size()) {
            wall_shader().set(name, 0, 0, 0);
            continue;
        }
        const obj_lightsource& lamp = *lamps[i].second;
        wall_shader().set(name, lamp.x - view().x, lamp.y - view().y, lamp.distance);
    }
    wall_shader().begin();
}

// What guards see

bool watches(const obj_patrolcone& cone) {
    const obj_baddie* guard = cone.baddieID.get();
    return guard && !is_any(guard->state, stun, grabbed, hit, punch);
}

void draw_cone(const obj_patrolcone& cone, Color color, double alpha) {
    const double x = cone.x - view().x, y = cone.y - view().y;
    const auto [x2, y2, x3, y3] = get_triangle_points(x, y, cone.image_angle, cone.len, cone.size);
    draw::triangle({x, y}, {x2, y2}, {x3, y3}, color, alpha);
}

template <class Draw>
void for_each_cone(Blend blend, Draw&& paint) {
    draw::set_blend(blend);
    with<obj_patrolcone>([&](const obj_patrolcone& cone) {
        if (watches(cone)) paint(cone);
    });
    draw::set_blend(Blend::normal);
}

// So softly that a row of lights has no seams
void cut_glow(const Instance& self, double radius, double alpha) {
    const double scale = 2 * radius / facts(spr_patrol_lightgradient).width;
    draw::sprite(spr_patrol_lightgradient, 0, self.x - view().x, self.y - view().y,
                 {.xscale = self.image_xscale * scale, .yscale = self.image_yscale * scale, .alpha = alpha});
}

// Lamps light what no guard sees. Players find their way by a light of their own, too weak to hide where one
// looks.
void cut_lamps() {
    draw::set_blend(Blend::subtract);
    with<obj_chateaulight>([](const obj_chateaulight& lamp) { cut_glow(lamp, lamp.circle_size_out, 1); });
    with<obj_player>([](const obj_player& player) { cut_glow(player, own_light_reach, own_light); });
    draw::set_blend(Blend::normal);
}

void paint_guarded(Surface& cones, Surface& light) {
    cones.begin();
    draw::clear(c_black);
    for_each_cone(Blend::subtract, [](const obj_patrolcone& cone) { draw_cone(cone, c_white, 1); });
    cones.end();

    light.begin();
    draw::clear(c_black);
    for_each_cone(Blend::subtract, [](const obj_patrolcone& cone) {
        draw::sprite(spr_patrol_lightgradient, 0, cone.x - view().x, cone.y - view().y,
                     {.angle = cone.image_angle});
    });
    cones.draw(0, 0);
    cut_lamps();
    for_each_cone(Blend::add, [](const obj_patrolcone& cone) {
        const bool alerted = std::as_const(cone.baddieID->alarm)[5] >= 0;
        const bool sees_somebody = cone.collision || alerted;
        draw_cone(cone, sees_somebody ? c_red : c_white, sees_somebody ? alarm_glow : sight_glow);
    });
    light.end();
}

// The light about players and lamps, which flickers

void cut_disc(const Instance& self, double radius, double alpha) {
    draw::circle(self.x - view().x + chance_looks.whole(-1, 1), self.y - view().y + chance_looks.whole(-1, 1),
                 radius, c_white, alpha);
}

void cut_light(const Instance& self, const LightCircles& light) {
    cut_disc(self, light.circle_size_out, light.circle_alpha_out);
    cut_disc(self, light.circle_size_in, light.circle_alpha_in);
}

// Never cleared: what was lit a moment ago stays a little lighter.
void paint_black(Surface& surface) {
    surface.begin();
    draw::set_blend(Blend::settle);
    draw::rectangle(0, 0, surface.width(), surface.height(), c_black, darkness);
    draw::set_blend(Blend::subtract);
    with_players([](const obj_player& player) { cut_light(player, {}); });
    with<obj_chateaulight>([](const obj_chateaulight& lamp) { cut_light(lamp, lamp); });
    draw::set_blend(Blend::normal);
    surface.end();
}

}  // namespace

Color get_dark(Color color, bool dark, const Instance& self) {
    if (!dark) return color;
    // A lamp only takes over from another if it is nearer and also reaches further for its distance.
    double nearest = double(room::width()) * room::height(), share = nearest;
    with<obj_lightsource>([&](const obj_lightsource& lamp) {
        const double distance = distance_to(lamp, self);
        if (distance < nearest && distance / lamp.distance < share) {
            share = distance / lamp.distance;
            nearest = distance;
        }
    });
    const int taken = int(std::clamp((share + always_dark) * 255, 0.0, 255.0));
    return rgb(std::max(red_of(color) - taken, 0), std::max(green_of(color) - taken, 0),
               std::max(blue_of(color) - taken, 0));
}

Color get_dark(Color color, const Instance& self) {
    const obj_drawcontroller* light = first<obj_drawcontroller>();
    return get_dark(color, light && light->use_dark, self);
}

void obj_drawcontroller::room_start() {
    const RoomFacts& here = facts_of(room::current());
    use_dark = here.lamps;
    kidsparty_lightning = here.guards;
    dark_lightning = here.dark && !here.guards;
    if (!use_dark) return;
    for (Layer& layer : room::layers()) {
        layer.before_draw = light_walls;
        layer.after_draw = [] { wall_shader().end(); };
    }
}

void obj_drawcontroller::draw_end() {
    if (!kidsparty_lightning && !dark_lightning) return;
    const auto* pillar = first<obj_hungrypillarflash>();  // as it breaks, it lights all of the room
    const double shown = pillar ? std::max(1 - pillar->fade, 0.0) : 1;
    const int width = int(view().width) + surface_margin, height = int(view().height) + surface_margin;
    surf.resize(width, height);
    surf2.resize(width, height);
    if (kidsparty_lightning) {
        paint_guarded(surf, surf2);
        surf2.draw(view().x, view().y, {.alpha = shown * (use_dark ? dimness_among_lamps : dimness)});
    } else {
        paint_black(surf);
        surf.draw(view().x, view().y, {.alpha = shown});
    }
}

// Lamps

obj_lightsource::obj_lightsource() {
    sprite_index = spr_lightsource;
    visible = false;
}

void obj_lightsource::settings(Settings& with) {
    parent::settings(with);
    with.field("distance", distance);
}

obj_chateaulight::obj_chateaulight() {
    sprite_index = spr_chateaulight;
    image_speed = 0.35;
}

void obj_chateaulight::end_step() {
    if (followID.names_nobody()) return;
    if (const Instance* carrier = followID.get()) {
        x = carrier->x;
        y = carrier->y;
    } else {
        instance_destroy(*this);
    }
}

void obj_chateaulight::settings(Settings& with) {
    parent::settings(with);
    with.field("circle_alpha_out", circle_alpha_out);
    with.field("circle_alpha_in", circle_alpha_in);
    with.field("circle_size_out", circle_size_out);
    with.field("circle_size_in", circle_size_in);
}
