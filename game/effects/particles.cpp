// Puffs of dust and smoke: each plays one animation where it was made, and never moves.

#include <array>
#include <cmath>
#include <vector>

#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "runtime/draw.h"
#include "runtime/random.h"

namespace {

// Keeps all puffs as small records in one vector: create_particle() adds them, and ParticleClouds
// ages, drops and draws them. A record holds only place, kind and frame. Looks come from the types
// table and size from scales, both indexed by particle_id.
SPRITE(spr_smokepuff);

constexpr double behind_actors = 99, before_actors = -99;

struct ParticleType {
    Sprite sprite;
    double frame_speed = 0.5;
    double depth = 0;
};

// Ids start at 1, so slot 0 stays blank. A kind added after particle_bubblepop needs the array
// size and is_known() extended with it.
constexpr std::array<ParticleType, particle_bubblepop + 1> types = [] {
    std::array<ParticleType, particle_bubblepop + 1> table;
    table[particle_stepcloud] = {spr_stepcloud, 0.5, behind_actors};
    table[particle_grabcloud] = {spr_grabcloud, 0.5, before_actors};
    table[particle_jumpdust] = {spr_jumpdust, 0.5};
    table[particle_jumpcloud] = {spr_jumpcloud, 0.5};
    table[particle_dashcloud] = {spr_dashcloudburst, 0.35};
    table[particle_burstcloud] = {spr_burstcloud, 0.5};
    table[particle_explosionpuff] = {spr_smokepuff, 0.5};
    table[particle_wallhit] = {spr_wallhit, 0.5};
    table[particle_genericpoof] = {spr_genericpoofeffect, 0.35};
    table[particle_keysparkle] = {spr_keysparkle, 0.35};
    table[particle_teleport] = {spr_teleporteffect, 0.5};
    table[particle_landcloud] = {spr_landcloud, 0.5};
    table[particle_balloonjump] = {spr_balloonjump, 0.7};
    table[particle_groundpound] = {spr_groundpoundeffect, 0.35};
    table[particle_bubblepop] = {spr_bubblepop, 0.35};
    return table;
}();

struct Scale {
    double x = 1, y = 1;
};
std::array<Scale, types.size()> scales;

struct Particle {
    double x, y;
    particle_id id;
    double frame = 0;
};
std::vector<Particle> particles;

bool is_known(particle_id id) { return id >= particle_stepcloud && id <= particle_bubblepop; }

}  // namespace

void create_particle(double x, double y, particle_id id, double spread) {
    if (!is_known(id)) return;
    if (spread > 0) {
        x += random_range(-spread, spread);
        y += random_range(-spread, spread);
    }
    particles.push_back({x, y, id});
    // The depth belongs to the whole controller: a stepcloud made after a grabcloud moves both
    // from -99 to 99.
    if (ParticleClouds* clouds = first<ParticleClouds>()) clouds->depth = types[id].depth;
}

// Read again at each draw, so puffs already out change size too.
void particle_set_scale(particle_id id, double xscale, double yscale) {
    if (is_known(id)) scales[id] = {xscale, yscale};
}

ParticleClouds::ParticleClouds() { persistent = true; }

void ParticleClouds::step() {
    for (Particle& particle : particles) particle.frame += types[particle.id].frame_speed;
    // Tested after the advance: 8 frames at 0.5 reach 8.0 on the 16th step, and the puff goes
    // before a frame past the end is drawn.
    std::erase_if(particles, [](const Particle& particle) {
        return particle.frame >= frame_count(types[particle.id].sprite);
    });
}

void ParticleClouds::draw() {
    for (const Particle& particle : particles)
        draw::sprite(types[particle.id].sprite, particle.frame, particle.x, particle.y,
                     {.xscale = scales[particle.id].x, .yscale = scales[particle.id].y});
}

// Both outlive the instance, being globals, so sizes go back to 1 here as well.
void ParticleClouds::clean_up() {
    particles.clear();
    scales = {};
}
