#pragma once

#include "game/hub/cutscenes/scene.h"
#include "game/player/obj_player.h"
#include "runtime/audio.h"
#include "runtime/collision.h"

// The steps that any scene is made of. Those about players leave player 2 alone while nobody plays it, and
// let it ride on if it rides along with player 1.

scene_entry in_turn(std::vector<scene_entry> steps);  // several as one
scene_entry cutscene_wait(int frames);
scene_entry cutscene_soundeffect(Sound sound);
scene_entry cutscene_camera_shake(double magnitude, double decay_per_second);
scene_entry cutscene_save_game();

// To another room through the dark. Players who stand at no marker there stay where they were: place them in
// the dark. What is listed happens at once, and the room begins with it.
scene_entry cutscene_change_room(Room room, std::vector<scene_entry> in_the_dark = {});

// The players

scene_entry cutscene_set_player_actor();   // they stop steering
scene_entry cutscene_set_player_normal();  // and may again
scene_entry cutscene_player_idleanim();
scene_entry cutscene_set_player_visible(bool visible);
scene_entry cutscene_player_float(bool floats);  // stand in the air, to look at something from there
scene_entry cutscene_set_player_pos(double x, double y);
scene_entry cutscene_player_pos_lerp(double x, double y, double fraction);  // each frame so much of the way

// On foot, to a place that is near enough, or up to a wall
bool walk_player(obj_player& player, double to_x, double top_speed, double near_enough);
template <class Who>
scene_entry cutscene_move_player(double to_x, double top_speed, double near_enough) {
    return [=] {
        bool all_there = true;
        with<Who>(
            [&](obj_player& player) { all_there &= walk_player(player, to_x, top_speed, near_enough); });
        return all_there;
    };
}

// Everybody of a kind of actor: cutscene_set_vsp<obj_player1>(-6)

template <class Who>
scene_entry cutscene_set_sprite(Sprite sprite, double speed, double facing) {
    return [=] {
        with<Who>([=](Actor& actor) {
            actor.sprite_index = sprite;
            actor.image_index = 0;
            actor.image_speed = speed;
            actor.image_xscale = actor.xscale = facing;
        });
    };
}

template <class Who>
scene_entry cutscene_image_index(double frame) {
    return [=] { with<Who>([=](Instance& each) { each.image_index = frame; }); };
}

// Until its animation has been seen to the end. There it stays.
bool hold_at_end(Instance& each);
template <class Who>
scene_entry cutscene_waitfor_sprite() {
    return [] {
        bool ended = !instance_exists<Who>();
        with<Who>([&](Instance& each) { ended |= hold_at_end(each); });
        return ended;
    };
}

template <class Who>
scene_entry cutscene_set_object_pos(double x, double y) {
    return [=] {
        with<Who>([=](Instance& each) {
            each.x = x;
            each.y = y;
        });
    };
}

bool glide(Instance& each, double to_x, double to_y, double fraction, double near_enough);
template <class Who>
scene_entry cutscene_move_actor(double x, double y, double fraction) {
    return [=] {
        bool there = !instance_exists<Who>();
        with<Who>([&](Instance& each) { there |= glide(each, x, y, fraction, 6); });
        return there;
    };
}

template <class Who>
scene_entry cutscene_set_hsp(double hsp) {
    return [=] { with<Who>([=](Actor& actor) { actor.hsp = hsp; }); };
}
template <class Who>
scene_entry cutscene_set_vsp(double vsp) {
    return [=] { with<Who>([=](Actor& actor) { actor.vsp = vsp; }); };
}

template <class Who>
scene_entry cutscene_player_check_ground() {
    return [] {
        bool landed = !instance_exists<Who>();
        with<Who>([&](const Actor& actor) { landed |= actor.grounded; });
        return landed;
    };
}

template <class Who, class Whom>
scene_entry cutscene_check_collision() {
    return [] {
        bool met = !instance_exists<Who>() || !instance_exists<Whom>();
        with<Who>([&](const Instance& each) { met |= touches<Whom>(each); });
        return met;
    };
}

template <class Who>
scene_entry cutscene_instance_create(double x, double y, double facing) {
    return [=](const obj_cutscene_handler& handler) {
        auto& made = instance_create<Who>(x, y);
        made.depth = handler.depth;
        made.image_xscale = made.xscale = facing;
    };
}
