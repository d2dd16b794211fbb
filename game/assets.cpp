/*
 * Points the runtime to the data folder for the facts of sprites, looks, sounds and rooms, and
 * registers the folders and the two makers from which pictures and sounds come.
 */
#include "game/assets.h"

#include <string>

#include "game/common/looks.h"
#include "game/stand_ins/art/art.h"
#include "game/stand_ins/sound.h"
#include "runtime/audio.h"
#include "runtime/data_folder.h"
#include "runtime/memory.h"
#include "runtime/picture.h"
#include "runtime/room.h"
#include "runtime/sprite.h"

void load_assets() {
    keep_freed_memory();
    const std::string& data = data_folder();
    load_sprite_facts(data);
    load_looks(data);
    set_picture_folder(data + "/pictures");
    set_painter(paint_sprite);
    audio::load_sound_facts(data);
    audio::set_sound_folder(data + "/sounds");
    audio::set_maker(stand_in_sound);
    room::load_folder(data);
}
