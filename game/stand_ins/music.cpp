/*
 * Renders a song recipe as a stereo wave that can go round and round. read_song turns the recipe
 * into a Song, whose rows become lists of notes and strokes; a Player or the drum kit makes their
 * samples, and a Pen adds them to a loop that wraps at its end. The tunes are first played into a
 * loop of their own and measured, then the band is played and measured, and last the tunes join
 * the band at a volume worked out from both. That order has to stay, since the second measurement
 * must not hear the tunes.
 */
#include "game/stand_ins/music.h"

#include "game/stand_ins/song.h"
#include "game/stand_ins/synthesizer.h"
#include "runtime/random.h"

using synth::rate;
using synth::Tone;

namespace {

constexpr double loudness = 0.084;  // well below the effects
constexpr double tunes_over_band = 1.1;
constexpr double echo_beats = 0.75, echo_volume = 0.3;

struct Place {
    double volume, brightness;  // hertz
    double side = 0;            // left: -1, right: 1
    std::size_t echo = 0;       // how many samples later; 0: none
};
constexpr Place at_lead{0.5, 3200, -0.25}, at_answer{0.4, 3200, 0.35}, at_second_voice{0.25, 3200, 0.5},
    at_bass{0.6, 700}, at_chop{0.16, 1800, 0.7};
constexpr double drum_volume = 0.7;

// A loop of sound, left and right by turns. What rings beyond its end is heard at its beginning, so it goes
// round without a seam.
using Loop = std::vector<float>;

// Writes into a loop from one place on
class Pen {
  public:
    // The loop needs an even size above zero: at_ is taken modulo that size and has to stay on a
    // left sample. A side only weakens the far ear: 0.7 gives 0.3 left and 1 right, -0.25 gives 1
    // left and 0.75 right.
    Pen(Loop& loop, double seconds, double side, std::size_t echo = 0)
        : loop_(loop),
          at_(2 * std::size_t(seconds * rate) % loop.size()),
          echo_(2 * echo),
          left_(1 - std::max(side, 0.0)),
          right_(1 + std::min(side, 0.0)) {}
    void write(double value) {
        loop_[at_] += float(value * left_);
        loop_[at_ + 1] += float(value * right_);
        if (echo_ > 0) {  // from the right, and once more from the left
            // echo_ is even, so the 1 added after the modulo lands on a right sample and not past
            // the end.
            loop_[(at_ + echo_) % loop_.size() + 1] += float(echo_volume * value * left_);
            loop_[(at_ + 2 * echo_) % loop_.size()] += float(echo_volume * echo_volume * value * left_);
        }
        if ((at_ += 2) == loop_.size()) at_ = 0;
    }

  private:
    Loop& loop_;
    std::size_t at_, echo_;
    double left_, right_;
};

// An instrument while it plays a note
class Player {
  public:
    Player(const Instrument& with, double hertz, double brightness, Random& random)
        : with_(with),
          hertz_(hertz),
          brightness_(with.overtones > 0 ? with.overtones * hertz : brightness),
          random_(random) {
        soft_.tune(brightness_);
        body_.tune(with.body, 1.2);
    }

    // What changes slowly; to be called a thousand times a second
    void go_on(double time) {
        // The wobble sets in after 0.2 seconds and is full at 1.2, so short notes stay straight.
        // With scoops 2 a note starts two half tones low and is about 0.74 low after 0.03 seconds.
        const double wobble = with_.wobble * std::clamp(time - 0.2, 0.0, 1.0) * std::sin(2 * pi * 5.5 * time);
        pitch_ = hertz_ * (1 + wobble) * std::exp2(-with_.scoops * std::exp(-time / 0.03) / 12);
        fading_ = std::exp(-with_.fades * time);
        if (with_.bite > 0) soft_.tune(brightness_ * (1 + with_.bite * std::exp(-time / 0.08)));
    }

    // Needs a go_on before the first call, because pitch_ starts at 0. With stays 0.45 and fades 5
    // the volume after 0.2 seconds is 0.45 + 0.55 * 0.37, about 0.65, and it sinks towards 0.45.
    double next() {
        double sound = first_.next(with_.tone, pitch_);
        if (with_.second > 1.1)  // an overtone, which goes first
            sound += with_.volume * fading_ * second_.next(Tone::sine, pitch_ * with_.second);
        else if (with_.second > 0)  // another string, a little out of tune, or a drone
            sound += with_.volume * second_.next(with_.tone, pitch_ * with_.second);
        if (with_.breath > 0) sound += with_.breath * random_.real(-1, 1) * (1 + 6 * fading_);
        soft_.put(sound);
        sound = soft_.low;
        if (with_.body > 0) {
            body_.put(sound);
            sound = 0.6 * sound + body_.band;
        }
        return sound * with_.loudness * (with_.stays + (1 - with_.stays) * fading_);
    }

  private:
    const Instrument& with_;
    double hertz_, brightness_, pitch_ = 0, fading_ = 1;
    Random& random_;
    synth::Oscillator first_, second_;
    synth::Filter soft_, body_;
};

// The note is held for 92 percent of its beats, which parts it from the next, and then goes down
// to nothing over the time it rings. Instruments that hardly sustain ring longer. Pitch 69 is 440
// hertz, so 60 comes out at about 261.6.
void play_note(Loop& loop, const Note& note, double beat_seconds, Place place, Random& random) {
    const double lasts = note.beats * beat_seconds * 0.92, rings = note.with->stays > 0.1 ? 0.06 : 0.25;
    Player player(*note.with, 440 * std::exp2((note.pitch - 69) / 12.0), place.brightness, random);
    Pen pen(loop, note.beat * beat_seconds, place.side, place.echo);
    for (int i = 0; i < int((lasts + rings) * rate); ++i) {
        const double time = double(i) / rate;
        if (i % 32 == 0) player.go_on(time);
        const double edges = std::min({time / note.with->comes, (lasts + rings - time) / rings, 1.0});
        pen.write(place.volume * edges * player.next());
    }
}

// Times are in seconds and pitches in hertz; skin is the volume of a falling sine, wires that of
// filtered noise around wires_pitch.
constexpr struct Drum {
    char sign;
    double pitch, falls_to, lasts, skin, wires, wires_pitch, side;
} kit[] = {
    {'k', 300, 44, 0.22, 1, 0.3, 3000, 0},       // kick
    {'s', 210, 160, 0.17, 0.4, 1.1, 1900, 0},    // snare
    {'c', 1, 1, 0.13, 0, 0.6, 1300, 0.2},        // clap
    {'t', 170, 80, 0.25, 0.7, 0.05, 900, -0.4},  // tom
    {'h', 1, 1, 0.04, 0, 0.9, 7500, 0.4},        // hat
    {'o', 1, 1, 0.18, 0, 0.6, 7000, 0.4},        // open hat
    {'w', 820, 760, 0.05, 0.35, 0, 1000, -0.5},  // wood
};

// The result of find is used unchecked, so each sign that drum_signs in song.cpp lets through
// needs an entry in the kit. The pitch falls fast: a tenth of the way through, the kick is at 44 +
// 256 * 0.41, about 148 hertz.
void play_drum(Loop& loop, const Stroke& stroke, double beat_seconds, Random& random) {
    const Drum& drum = *std::ranges::find(kit, stroke.drum, &Drum::sign);
    synth::Oscillator skin;
    synth::Filter wires;
    wires.tune(drum.wires_pitch, 0.9);
    Pen pen(loop, stroke.beat * beat_seconds, drum.side);
    const int count = int(drum.lasts * rate);
    for (int i = 0; i < count; ++i) {
        const double part = double(i) / count, comes = std::min(1.0, double(i) / 40);
        wires.put(random.real(-1, 1));
        const double pitch = drum.falls_to + (drum.pitch - drum.falls_to) * std::exp(-9 * part);
        const double sound = drum.skin * skin.next(Tone::sine, pitch) + drum.wires * wires.band;
        pen.write(drum_volume * stroke.accent * sound * comes * (1 - part) * (1 - part));
    }
}

// As the ear has it, which makes little of bass
double loudness_of(const Loop& loop) {
    // The squares are summed and not averaged, so two results compare only for loops of the same
    // length.
    synth::Filter ear;
    ear.tune(120, 0.5);
    double sum = 0;
    for (std::size_t i = 0; i < loop.size(); i += 2) {
        ear.put(loop[i] + loop[i + 1]);
        sum += ear.high * ear.high;
    }
    return std::sqrt(sum);
}

}  // namespace

SoundWave stand_in_music(const SoundFacts& sound) {
    Song song;
    if (!read_song(sound, song).empty()) return {};

    // The bars share out the whole length, so the song ends exactly where the loop does: 32 bars
    // in 64 seconds make a beat of 0.5. A song read without fault has at least one bar.
    const double beat_seconds = sound.length / (4 * double(song.bars.size()));
    const auto size = std::size_t(std::llround(sound.length * rate));
    const auto play = [&](Loop& loop, const std::vector<Note>& notes, Place place, Random& random) {
        for (const Note& note : notes) play_note(loop, note, beat_seconds, place, random);
    };
    // random is a copy, so both calls with Random(1) start from the same noise and what is
    // measured is what is heard, but for the echo.
    const auto play_tunes = [&](Loop& loop, double volume, std::size_t echo, Random random) {
        for (auto [notes, place] : {std::pair(notes_of(song, lead), at_lead),
                                    {notes_of(song, answer), at_answer},
                                    {notes_of_second_voice(song), at_second_voice}}) {
            place.volume *= volume;
            place.echo = echo;
            play(loop, notes, place, random);
        }
    };
    // Whatever plays below them, the tunes are what one hears first. They are played once to hear how loud
    // they are, and again into the band: to keep both would take 40 MB.
    const double tunes = [&] {
        Loop alone(2 * size);
        play_tunes(alone, 1, 0, Random(1));
        return loudness_of(alone);
    }();

    Random random(2);
    SoundWave wave{rate, 2, Loop(2 * size)};
    Loop& band = wave.samples;
    play(band, notes_of(song, bass), at_bass, random);
    // The chord's own note and its fifth go to the left, the third and the seventh to the right.
    for (const int above : {0, 2, 4, 6}) {
        Place place = at_chop;
        if (above % 4 == 0) place.side = -place.side;
        play(band, notes_of_chords(song, above), place, random);
    }
    for (const Row row : {drums, hats})
        for (const Stroke& stroke : strokes_of(song, row)) play_drum(band, stroke, beat_seconds, random);

    // With a band of 20 and tunes of 10 the tunes are played at 1.1 * 20 / 10 = 2.2. If either is
    // silent there is nothing to compare, and they keep their own volume.
    const double wanted = tunes_over_band * loudness_of(band);
    play_tunes(band, tunes > 0 && wanted > 0 ? wanted / tunes : 1,
               std::size_t(echo_beats * beat_seconds * rate), Random(1));
    synth::even_out(wave.samples, 2, loudness, sound.length, 60);
    return wave;
}

// Goes through the same read_song as stand_in_music, so an empty answer here means that the music
// gets past its own check.
std::string fault_in_song(const SoundFacts& sound) {
    Song song;
    return read_song(sound, song);
}
