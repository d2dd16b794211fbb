#pragma once

#include <vector>

#include "runtime/instance.h"
#include "runtime/sprite.h"

// Short-lived things to look at: afterimages, debris, collectibles on their way to the score, particles. They
// are records in lists, not instances, since they appear by the dozen every second. Anybody may add some at
// any time; two controllers, one of each for the whole game, move and draw them.

enum class afterimage_kind { plain, mach3, heatattack, firemouth, blue, blur, color };
constexpr double trail_alpha = 0.45;  // a solid figure in red or green would pass for somebody who follows

struct afterimage_record {
    double x = 0, y = 0;
    Sprite sprite;
    double frame = 0;
    int alarm_life = 15, alarm_blinkoff = 3, alarm_blinkon = -1;  // frames; -1 is stopped
    Color color = c_white;
    double xscale = 1;
    bool visible = true;
    afterimage_kind identifier = afterimage_kind::plain;
    double alpha = 1;
    Ref<Instance> playerid;  // whose it is: mach3 follows it, blur has its colours
    double hsp = 0, vsp = 0;
};

enum class debris_type { falling, fading };

struct debris_record {
    double x = 0, y = 0;
    Sprite sprite;
    double frame = 0, frame_speed = 0.35;
    double angle = 0;
    double hsp = 0, vsp = 0, grav = 0.4;
    double alpha = 1;
    debris_type type = debris_type::falling;
    bool animated = false, destroyonanimation = false;
};

// In pixels of the screen, not of the room
struct collect_record {
    double x = 0, y = 0;
    Sprite sprite;
    double frame = 0;
    double hsp = 0, vsp = 0;
};

enum particle_id {
    particle_stepcloud = 1,
    particle_grabcloud,
    particle_jumpdust,
    particle_jumpcloud,
    particle_dashcloud,
    particle_burstcloud,
    particle_explosionpuff,
    particle_wallhit,
    particle_genericpoof,
    particle_keysparkle,
    particle_teleport,
    particle_landcloud,
    particle_balloonjump,
    particle_groundpound,
    particle_bubblepop,
};

// What is returned may be changed right away and must not be kept: the lists move.
afterimage_record& create_afterimage(double x, double y, Sprite sprite, double frame);
afterimage_record& create_mach3effect(double x, double y, Sprite sprite, double frame, bool plain = false);
void create_heatattack_afterimage(double x, double y, Sprite sprite, double frame, double xscale);
void create_firemouth_afterimage(double x, double y, Sprite sprite, double frame, double xscale);
void create_blue_afterimage(double x, double y, Sprite sprite, double frame, double xscale);
afterimage_record& create_blur_afterimage(double x, double y, Sprite sprite, double frame, double xscale);

debris_record& create_debris(double x, double y, Sprite sprite, bool animated = false);
void fling_debris(double x, double y, Sprite sprite, bool animated = false);  // harder, and to any side
debris_record& create_heatpuff(double x, double y);
collect_record& create_collect(double x, double y, Sprite sprite);  // x and y in the room

void create_particle(double x, double y, particle_id id, double spread = 0);
void particle_set_scale(particle_id id, double xscale, double yscale);  // for all of that kind, from now on

// In the order of creation
inline std::vector<afterimage_record> afterimage_list;
inline std::vector<debris_record> debris_list;
inline std::vector<collect_record> collect_list;

struct obj_afterimagecontroller : Instance {
    OBJECT(obj_afterimagecontroller, Instance)
    obj_afterimagecontroller();
    void create() override;
    void step() override;
    void draw() override;
    void room_end() override;
};

// Debris and collectibles
struct obj_particlesystem : Instance {
    OBJECT(obj_particlesystem, Instance)
    obj_particlesystem();
    void create() override;
    void step() override;
    void draw() override;
    void room_end() override;
    void clean_up() override;

  private:
    Ref<Instance> clouds;
};

// All particles. They are drawn together, where the latest of them belongs: behind the actors or before them.
struct ParticleClouds : Instance {
    OBJECT(ParticleClouds, Instance)
    ParticleClouds();
    void step() override;
    void draw() override;
    void clean_up() override;
};
