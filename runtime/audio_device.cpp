#include "runtime/audio_device.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdint>
#include <functional>
#include <future>
#include <map>
#include <utility>

#include "runtime/game.h"
#include "runtime/log.h"

namespace audio_device {
namespace {

constexpr int mix_rate = 44100;  // for a listener

constexpr double drift_allowed = 0.25;      // seconds between the game's clock and the device's
constexpr int frames_until_corrected = 60;  // a slow frame or two even out by themselves
constexpr int frames_to_fade = 3;           // a wave that is cut off clicks
constexpr int frames_between_tries = 120;   // to find a new device after one was lost
constexpr std::size_t cache_bytes = 24 << 20;
constexpr double long_wave = 10;  // seconds. A minute of music takes 30 MB while it is made.
constexpr double loudest = 16;

ALCdevice* device = nullptr;
ALCcontext* context = nullptr;
float master = 1;
Listener listener;  // hears it all in place of a device

// After a loss
bool lost = false;
int frames_until_next_try = 0;
std::future<ALCdevice*> next_device;

struct Buffer {
    ALuint al = 0;
    std::size_t bytes = 0;
};

struct CachedWave {
    std::function<SoundWave()> load;  // until somebody does
    std::future<Buffer> coming;
    Buffer buffer;
    std::uint64_t used = 0;  // in which frame
};
std::map<std::uint64_t, CachedWave> waves;
std::uint64_t frame = 0;

struct Source {
    Voice id = no_voice;
    std::uint64_t wave = 0;
    ALuint al = 0;
    double length = 0;
    bool loop = false, music = false, silenced = false;
    int frames_until_quiet = 0;
    int jumps = 0;
    int frames_astray = 0;
};
std::vector<Source> sources;

template <class T>
bool ready(const std::future<T>& coming) {
    return coming.valid() && coming.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
}

// Runs beside the game: for a minute of music even this takes a good part of a frame.
Buffer to_buffer(SoundWave wave) {
    std::vector<std::int16_t> samples;
    samples.reserve(wave.samples.size());
    for (const float sample : wave.samples)
        samples.push_back(static_cast<std::int16_t>(std::lrint(std::clamp(sample, -1.0f, 1.0f) * 32767)));
    wave.samples = std::vector<float>();  // a minute of them takes 20 MB
    Buffer buffer{0, samples.size() * sizeof(std::int16_t)};
    alGenBuffers(1, &buffer.al);
    alBufferData(buffer.al, wave.channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.data(),
                 static_cast<ALsizei>(buffer.bytes), wave.rate);
    return buffer;
}

// What played in the last frame stays: the device keeps a buffer that a source holds, and nobody would find
// it again.
void drop_old_waves() {
    std::size_t bytes = 0;
    for (const auto& [key, wave] : waves) bytes += wave.buffer.bytes;
    while (bytes > cache_bytes) {
        auto oldest = waves.end();
        for (auto wave = waves.begin(); wave != waves.end(); ++wave)
            if (wave->second.buffer.al && wave->second.used + 1 < frame &&
                (oldest == waves.end() || wave->second.used < oldest->second.used))
                oldest = wave;
        if (oldest == waves.end()) return;
        bytes -= oldest->second.buffer.bytes;
        alDeleteBuffers(1, &oldest->second.buffer.al);
        waves.erase(oldest);
    }
}

// Also what nobody waits for any more: it will be asked for again, or make room like all others.
void take_finished_waves() {
    bool any = false;
    for (auto& [key, wave] : waves) {
        if (listener && wave.coming.valid()) wave.coming.wait();  // it always hears the same
        if (!ready(wave.coming)) continue;
        wave.buffer = wave.coming.get();
        any = true;
    }
    if (any) drop_old_waves();
}

void make(CachedWave& wave) {
    wave.coming =
        std::async(std::launch::async, [load = std::exchange(wave.load, {})] { return to_buffer(load()); });
}

// 0 while it is still on its way
ALuint buffer_of(Sound sound) {
    CachedWave& wave = waves[sound.key()];
    wave.used = frame;
    if (!wave.buffer.al && !wave.coming.valid() && !wave.load) {
        wave.load = loader_of(sound);
        if (audio::length(sound) < long_wave) make(wave);
    }
    return wave.buffer.al;
}

// One at a time, and the one asked for last comes first: whoever hurries through rooms leaves the music of
// most of them unheard.
void make_long_waves() {
    CachedWave* next = nullptr;
    for (auto& [key, wave] : waves) {
        if (wave.coming.valid()) return;
        if (wave.load && (!next || wave.used > next->used)) next = &wave;
    }
    if (next) make(*next);
}

double offset_of(const Source& source) {
    float seconds = 0;
    alGetSourcef(source.al, AL_SEC_OFFSET, &seconds);
    return seconds;
}

// The loops that matter most
bool is_music(const VoiceState& voice) { return voice.loop && voice.priority > 1; }

void seek(Source& source, const VoiceState& voice, double seconds) {
    alSourcef(source.al, AL_SEC_OFFSET, static_cast<float>(std::clamp(seconds, 0.0, source.length - 0.001)));
    ALint state = AL_STOPPED;
    alGetSourcei(source.al, AL_SOURCE_STATE, &state);
    if (state != AL_PLAYING) alSourcePlay(source.al);
    source.jumps = voice.jumps;
    source.frames_astray = 0;
}

void start(const VoiceState& voice) {
    const ALuint buffer = buffer_of(voice.sound);
    if (!buffer) return;
    Source source;
    source.id = voice.id;
    source.wave = voice.sound.key();
    source.length = audio::length(voice.sound);
    source.loop = voice.loop;
    source.music = is_music(voice);
    alGetError();  // of what came before
    alGenSources(1, &source.al);
    if (alGetError() != AL_NO_ERROR) return log_once("the sound device has no voice left");
    alSourcei(source.al, AL_BUFFER, static_cast<ALint>(buffer));
    alSourcei(source.al, AL_LOOPING, voice.loop);
    alSourcei(source.al, AL_SOURCE_RELATIVE, AL_TRUE);
    alSourcef(source.al, AL_MAX_GAIN, loudest);
    alSourcef(source.al, AL_GAIN, static_cast<float>(voice.gain));
    alSourcef(source.al, AL_PITCH, static_cast<float>(voice.pitch));
    // A wave that had to be made first is a moment late. A loop joins in where the game is; what is short
    // must still be heard from its beginning.
    const bool joins_in = voice.loop || voice.position - voice.origin > drift_allowed;
    seek(source, voice, joins_in ? voice.position : voice.origin);
    sources.push_back(source);
}

void correct_drift(Source& source, const VoiceState& voice) {
    double drift = std::abs(offset_of(source) - voice.position);
    if (voice.loop) drift = std::min(drift, source.length - drift);
    source.frames_astray = drift > drift_allowed ? source.frames_astray + 1 : 0;
    if (source.frames_astray > frames_until_corrected) seek(source, voice, voice.position);
}

void follow_voice(Source& source, const VoiceState& voice) {
    if (voice.paused) {
        if (!source.silenced) {
            source.silenced = true;
            source.frames_until_quiet = frames_to_fade;
            alSourcef(source.al, AL_GAIN, 0);
        } else if (source.frames_until_quiet > 0 && --source.frames_until_quiet == 0) {
            alSourcePause(source.al);
        }
        return;
    }
    if (source.silenced) {
        source.silenced = false;
        seek(source, voice, voice.position);
    }
    alSourcef(source.al, AL_GAIN, static_cast<float>(voice.gain));
    alSourcef(source.al, AL_PITCH, static_cast<float>(voice.pitch));
    if (source.jumps != voice.jumps)
        seek(source, voice, voice.position);
    else
        correct_drift(source, voice);
}

// The game has no such voice any more. What came to its end may ring out, since the device is always a moment
// behind; the rest is faded. True once nothing is left to hear.
bool leave(Source& source) {
    ALint state = AL_STOPPED;
    alGetSourcei(source.al, AL_SOURCE_STATE, &state);
    const bool ringing = !source.loop && source.length - offset_of(source) < drift_allowed / 2;
    if (state == AL_PLAYING && ringing && !source.silenced) return false;
    if (state == AL_PLAYING && !source.silenced) {
        source.silenced = true;
        source.frames_until_quiet = frames_to_fade;
        alSourcef(source.al, AL_GAIN, 0);
    }
    if (state == AL_PLAYING && --source.frames_until_quiet > 0) return false;
    alDeleteSources(1, &source.al);
    return true;
}

// Music that is still being made: until it is ready the music before it plays on, or each first change would
// be a hole.
bool is_awaited(const VoiceState& voice) {
    return is_music(voice) && !voice.paused && voice.gain > 0 && !waves[voice.sound.key()].buffer.al;
}

const Source* source_of(Voice voice) {
    const auto found = std::find_if(sources.begin(), sources.end(),
                                    [&](const Source& source) { return source.id == voice; });
    return found == sources.end() ? nullptr : &*found;
}

bool use(ALCdevice* opened) {
    if (!opened) return false;
    device = opened;
    // Some devices cut off what is too loud, which crackles. The limiter turns it down for a moment.
    std::vector<ALCint> wishes{ALC_OUTPUT_LIMITER_SOFT, ALC_TRUE};
    if (listener)
        wishes.insert(wishes.end(), {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT,
                                     ALC_FLOAT_SOFT, ALC_FREQUENCY, mix_rate});
    wishes.push_back(0);
    context = alcCreateContext(device, wishes.data());
    if (!context || !alcMakeContextCurrent(context)) {
        close();
        return false;
    }
    alListenerf(AL_GAIN, master);
    return true;
}

bool device_lost() {
    ALCint connected = ALC_TRUE;
    if (alcIsExtensionPresent(device, "ALC_EXT_disconnect"))
        alcGetIntegerv(device, ALC_CONNECTED, 1, &connected);
    return !connected;
}

// Opening a device can take long, so it happens beside the game.
void look_for_a_device() {
    if (ready(next_device)) {
        lost = !use(next_device.get());
        if (!lost) log_line("sound again");
    } else if (!next_device.valid() && --frames_until_next_try <= 0) {
        next_device = std::async(std::launch::async, [] { return alcOpenDevice(nullptr); });
        frames_until_next_try = frames_between_tries;
    }
}

}  // namespace

bool open() { return device || use(alcOpenDevice(nullptr)); }

bool open_for(Listener hears) {
    close();
    listener = std::move(hears);
    return use(alcLoopbackOpenDeviceSOFT(nullptr));
}

void close() {
    lost = false;
    listener = nullptr;
    if (next_device.valid())
        if (ALCdevice* unused = next_device.get()) alcCloseDevice(unused);
    if (!device) return;
    forget_waves();
    alcMakeContextCurrent(nullptr);
    if (context) alcDestroyContext(context);
    alcCloseDevice(device);
    context = nullptr;
    device = nullptr;
}

void follow(const std::vector<VoiceState>& voices) {
    if (lost) look_for_a_device();
    if (!device) return;
    if (device_lost()) {
        log_line("the sound device is gone: the game plays on in silence");
        close();
        lost = true;
        return;
    }
    ++frame;
    take_finished_waves();

    const bool awaited = std::any_of(voices.begin(), voices.end(), is_awaited);
    std::erase_if(sources, [&](Source& source) {
        waves[source.wave].used = frame;
        const auto voice = std::find_if(voices.begin(), voices.end(),
                                        [&](const VoiceState& voice) { return voice.id == source.id; });
        const bool over = voice == voices.end();
        if ((over || voice->paused) && awaited && source.music && !source.silenced) return false;
        if (over) return leave(source);
        follow_voice(source, *voice);
        return false;
    });
    for (const VoiceState& voice : voices)
        if (!source_of(voice.id) && !voice.paused) start(voice);
    make_long_waves();

    if (!listener) return;
    std::vector<float> mix(2 * mix_rate / game::frame_rate);
    alcRenderSamplesSOFT(device, mix.data(), mix_rate / game::frame_rate);
    listener(mix);
}

void prepare(Sound sound) {
    if (device) buffer_of(sound);
}

bool is_heard(Voice voice) {
    const Source* source = source_of(voice);
    return source && !source->silenced;
}

void set_master_gain(double gain) {
    master = static_cast<float>(gain);
    if (device) alListenerf(AL_GAIN, master);
}

void forget_waves() {
    for (const Source& source : sources) alDeleteSources(1, &source.al);
    sources.clear();
    for (auto& [key, wave] : waves) {
        if (wave.coming.valid()) wave.buffer = wave.coming.get();
        if (wave.buffer.al) alDeleteBuffers(1, &wave.buffer.al);
    }
    waves.clear();
}

}  // namespace audio_device
