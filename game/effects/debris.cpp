// Pieces that fly and fall through the room, and collectibles that fly over the screen to the score.

#include <cmath>

#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "game/presentation/camera.h"
#include "game/presentation/draw_controller.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

namespace {

constexpr double fastest_fall = 20;

// Where on the screen the score is, and how near to it a collectible counts as arrived
constexpr Point score{110, 80};
constexpr double score_right = 140, score_bottom = 120;
constexpr double collect_speed = 16, collect_frame_speed = 0.35;
constexpr double panel_jolt = 10;

// True at the end of the animation
bool animate(double& frame, double speed, Sprite sprite) {
    frame += speed;
    if (frame < frame_count(sprite)) return false;
    // Keeps the fraction so that the pace stays even: with 4 frames, 3.8 + 0.35 = 4.15 goes on at
    // 0.15.
    frame -= std::floor(frame);
    return true;
}

bool is_lost(const debris_record& piece) {
    const SpriteFacts& its = facts(piece.sprite);
    // The margin is one whole sprite on each side, the top included: a piece flung higher than
    // that is dropped and does not fall back in.
    return piece.x > room::width() + its.width || piece.x < -its.width ||
           piece.y > room::height() + its.height || piece.y < -its.height;
}

// False when it is done
bool advance(debris_record& piece) {
    // The limit is tested before adding, so a piece can end slightly above it: 19.8 with grav 0.4
    // becomes 20.2.
    if (piece.vsp < fastest_fall) piece.vsp += piece.grav;
    if (piece.type == debris_type::fading) {
        // Undoes the gravity just added; a fading piece still drifts sideways.
        piece.vsp = 0;
        piece.alpha -= 0.05;
    }
    piece.x += piece.hsp;
    piece.y += piece.vsp;
    if (piece.animated && animate(piece.frame, piece.frame_speed, piece.sprite) && piece.destroyonanimation)
        return false;
    return !is_lost(piece) && (piece.type != debris_type::fading || piece.alpha > 0);
}

bool advance(collect_record& item) {
    // Aimed anew each frame, so rounding or an overshoot corrects itself.
    const double way = point_direction(item.x, item.y, score.x, score.y);
    item.hsp = lengthdir_x(collect_speed, way);
    item.vsp = lengthdir_y(collect_speed, way);
    item.x += item.hsp;
    item.y += item.vsp;
    animate(item.frame, collect_frame_speed, item.sprite);
    // Flies on until it is both left of 140 and above 120; at (130, 200) it still has to rise.
    if (item.x >= score_right || item.y >= score_bottom) return true;
    if (obj_camera* camera = first<obj_camera>()) camera->collect_shake += panel_jolt;
    return false;
}

// What advance says is done leaves; the others keep their order.
template <class Record>
void advance_all(std::vector<Record>& records) {
    // Survivors move forward over the gaps in one pass. An advance must not add to the same list,
    // as growing the vector would invalidate this loop.
    auto kept = records.begin();
    for (Record& record : records)
        if (advance(record)) *kept++ = record;
    records.erase(kept, records.end());
}

}  // namespace

debris_record& create_debris(double x, double y, Sprite sprite, bool animated) {
    debris_record piece;
    piece.x = x;
    piece.y = y;
    piece.sprite = sprite;
    piece.frame = irandom_range(0, frame_count(sprite) - 1);
    piece.angle = random_range(1, 270);
    piece.hsp = random_range(-4, 4);
    piece.vsp = random_range(-4, 0);
    piece.animated = animated;
    // The list is a vector, so the reference holds only until the next piece is made or step
    // removes some.
    return debris_list.emplace_back(piece);
}

void fling_debris(double x, double y, Sprite sprite, bool animated) {
    debris_record& piece = create_debris(x, y, sprite, animated);
    piece.hsp = random_range(-5, 5);
    piece.vsp = random_range(-10, 10);
}

debris_record& create_heatpuff(double x, double y) {
    debris_record& puff = create_debris(x, y, spr_heatpuff, true);
    puff.grav = 0;
    puff.hsp = 0;
    puff.vsp = irandom_range(-4, -1);
    puff.destroyonanimation = true;
    return puff;
}

collect_record& create_collect(double x, double y, Sprite sprite) {
    collect_record item;
    // Kept in screen coordinates, since the score stays put while the camera moves: x 1000 with
    // the view at 700 becomes 300. The draw method adds the current view back.
    item.x = x - view().x;
    item.y = y - view().y;
    item.sprite = sprite;
    return collect_list.emplace_back(item);
}

obj_particlesystem::obj_particlesystem() {
    depth = -99;
    persistent = true;
}

void obj_particlesystem::create() {
    if (instance_number<obj_particlesystem>() > 1)
        instance_destroy_quietly(*this);
    else
        clouds = instance_create<ParticleClouds>(0, 0);
}

void obj_particlesystem::step() {
    advance_all(debris_list);
    advance_all(collect_list);
}

void obj_particlesystem::draw() {
    // The room's darkness tints debris; collectibles are drawn without it.
    const Color color = get_dark(c_white, *this);
    for (const debris_record& piece : debris_list)
        draw::sprite(piece.sprite, piece.frame, piece.x, piece.y,
                     {.angle = piece.angle, .color = color, .alpha = piece.alpha});
    for (const collect_record& item : collect_list)
        draw::sprite(item.sprite, item.frame, view().x + item.x, view().y + item.y);
}

// Collectibles stay in their list, as their screen positions hold in the next room too.
void obj_particlesystem::room_end() { debris_list.clear(); }

void obj_particlesystem::clean_up() {
    if (clouds.names_nobody()) return;  // it came second and never had a part in this
    debris_list.clear();
    collect_list.clear();
}
