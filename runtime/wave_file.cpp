/*
 * Reads sound files through libsndfile: one function takes just the length from the head, the
 * other decodes the samples into interleaved floats. Both open through the same helper, whose
 * handle closes the file on every way out.
 */
#include "runtime/wave_file.h"

#include <sndfile.h>

#include <algorithm>
#include <memory>

namespace {

struct Closer {
    void operator()(SNDFILE* file) const { sf_close(file); }
};
using File = std::unique_ptr<SNDFILE, Closer>;

File open_file(const std::string& path, SF_INFO& info) {
    File file(sf_open(path.c_str(), SFM_READ, &info));
    // A rate or channel count of zero counts as unreadable, which keeps wave_file_length from
    // dividing by zero.
    return info.samplerate > 0 && info.channels > 0 ? std::move(file) : nullptr;
}

}  // namespace

double wave_file_length(const std::string& path) {
    SF_INFO info{};
    return open_file(path, info) ? static_cast<double>(info.frames) / info.samplerate : 0;
}

SoundWave read_wave_file(const std::string& path) {
    SF_INFO info{};
    const File file = open_file(path, info);
    if (!file) return {};

    const auto channels = static_cast<std::size_t>(info.channels), kept = std::min<std::size_t>(channels, 2);
    SoundWave wave{info.samplerate, static_cast<int>(kept), {}};
    // Piece by piece, since a damaged head can promise any length
    constexpr std::size_t piece = 16384;
    std::vector<float> read(piece * channels);
    while (const sf_count_t got = sf_readf_float(file.get(), read.data(), piece)) {
        if (got < 0) break;
        // With six channels, frame 2 starts at float 12, and of its six only 12 and 13 are kept.
        for (std::size_t frame = 0; frame < static_cast<std::size_t>(got); ++frame)
            wave.samples.insert(wave.samples.end(), &read[frame * channels], &read[frame * channels] + kept);
    }
    return wave;
}
