#pragma once

#include <functional>
#include <vector>

#include "runtime/audio.h"

// What the game's own account of its sounds tells the device, once a frame
struct VoiceState {
    Voice id = no_voice;
    Sound sound;
    bool loop = false, paused = false;
    int priority = 1;
    double gain = 1, pitch = 1;
    double position = 0;  // seconds
    double origin = 0;    // where it was last set to
    int jumps = 0;        // how often it was set
};

namespace audio_device {

bool open();
// In place of a device: gets what one would hear in each frame, in stereo. For tests and benchmarks.
using Listener = std::function<void(const std::vector<float>& mix)>;
bool open_for(Listener hears);
void close();
void follow(const std::vector<VoiceState>& voices);
void prepare(Sound sound);
bool is_heard(Voice voice);
void set_master_gain(double gain);
void forget_waves();

}  // namespace audio_device

// Makes the sound's wave, exactly as long as the sound. The answer may run on any thread.
std::function<SoundWave()> loader_of(Sound sound);
