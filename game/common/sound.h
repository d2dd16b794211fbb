#pragma once

#include <initializer_list>

#include "runtime/audio.h"

// Sounds at the volumes that the player has set. An option that changes later changes only what starts later.

void scr_soundeffect(std::initializer_list<Sound> sounds);  // one of them
inline void scr_soundeffect(Sound sound) { scr_soundeffect({sound}); }
template <class... More>
void scr_soundeffect(Sound first, More... more) {
    scr_soundeffect({first, more...});
}
void scr_soundeffect_randompitch(Sound sound, double lowest, double highest);
void play_if_silent(std::initializer_list<Sound> sounds);  // one of them, unless one is still heard
void ring_anew(Sound sound);                               // quick ones in a row, instead of all at once

// For a voice that the caller started itself and keeps. Each call takes the volume in once more.
void sfx_gain(Voice voice);

void scr_sound(std::initializer_list<Sound> music);  // one of them, looping
Voice scr_music(Sound music);
double music_gain(Sound track);  // with which that starts it now
void set_master_gain(double gain);
