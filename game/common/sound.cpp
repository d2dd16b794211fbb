/*
 * Starts sounds with the player's volume options multiplied in. Effects get theirs just after they
 * start, through sfx_gain; music gets its gain and its loop as it starts.
 */
#include "game/common/sound.h"

#include <algorithm>

#include "game/common/global.h"
#include "runtime/random.h"

void scr_soundeffect(std::initializer_list<Sound> sounds) { sfx_gain(audio::play(chance.one_of(sounds))); }

void scr_soundeffect_randompitch(Sound sound, double lowest, double highest) {
    sfx_gain(audio::play(sound, {.pitch = random_range(lowest, highest)}));
}

void play_if_silent(std::initializer_list<Sound> sounds) {
    if (std::ranges::none_of(sounds, [](Sound sound) { return audio::playing(sound); }))
        scr_soundeffect(sounds);
}

void ring_anew(Sound sound) {
    audio::stop(sound);
    scr_soundeffect(sound);
}

void sfx_gain(Voice voice) { audio::set_gain(voice, audio::gain(voice) * global.option_sfx_volume); }

// Keeps the voice in global.music, whereas scr_music leaves it to the caller.
void scr_sound(std::initializer_list<Sound> music) {
    global.music = audio::play(chance.one_of(music),
                               {.loop = true, .priority = 10, .gain = 0.6 * global.option_music_volume});
}

// A track with gain 0.5 at an option of 0.5 starts at 0.5 * 0.8 * 0.5 = 0.2.
double music_gain(Sound track) { return audio::gain(track) * 0.8 * global.option_music_volume; }

Voice scr_music(Sound music) {
    return audio::play(music, {.loop = true, .priority = 10, .gain = music_gain(music)});
}

void set_master_gain(double gain) { audio::set_master_gain(gain); }
