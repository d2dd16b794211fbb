#include "game/progression/pickups.h"

#include "game/global.h"
#include "runtime/random.h"

void obj_collect::create() {
    sprite_index = choose(global.collect_particle_sprite1, global.collect_particle_sprite2,
                          global.collect_particle_sprite3, global.collect_particle_sprite4,
                          global.collect_particle_sprite5);
}
