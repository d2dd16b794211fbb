/*
 * Tells what a listener would tire of in a song, as a list of sentences. review_of_tunes picks the
 * songs by name and hands each, with the whole list, to faults_in_tune, which reads the recipe,
 * draws out the lead's notes and passes them through the judges one after another. The judges
 * share no state but that list, to which each appends, so its order is the order of the calls.
 * Unreadable songs and songs without a lead note return early, since the judges index the first
 * bar and look at notes without asking whether there are any.
 */
#include "game/stand_ins/critic.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "game/stand_ins/music.h"
#include "game/stand_ins/song.h"
#include "runtime/log.h"

namespace {

constexpr double shortest = 40;  // seconds
// Shares from 0 to 1: of the tune's notes, of its figures, and of its distinct exact figures.
constexpr double least_off_the_beat = 0.12, least_that_comes_back = 0.2, most_shared = 0.4;
constexpr int highest = 85, least_range = 8, largest_range = 20;  // half tones
constexpr int topping = 4;                                        // they ring an E

using Faults = std::vector<std::string>;

// Without swing, which changes no tune. False: it can't be read.
bool read_straight(const SoundFacts& sound, Song& song) {
    // An empty answer from read_song means that it found no fault. Look at the result before
    // touching song.bars[0].
    const bool can_be_read = read_song(sound, song).empty();
    song.swing = 0;
    return can_be_read;
}

bool is_song(const SoundFacts& sound) { return sound.recipe.starts_with("song"); }

// "mu_farm1" and "mu_farm2" may share all they have.
std::string_view level_of(std::string_view name) {
    // A name of digits alone gives npos, and npos + 1 is 0, so the level is empty. The view points
    // into the name it was given and must not outlive it.
    return name.substr(0, name.find_last_not_of("0123456789") + 1);
}

// As one would count them: six signs make a waltz.
double beats_a_minute(const SoundFacts& sound, const Song& song) {
    // The first bar's bass speaks for the whole song, so there must be a bar. With 8 signs, 32
    // bars in 64 s make 4 * 32 * 60 / 64 = 120; with 6 signs the same bars make 90.
    const std::size_t signs = song.bars[0].signs[bass].size();
    const double beats = signs == 6 ? 3 : signs == 7 ? 3.5 : 4;
    return beats * double(song.bars.size()) * 60 / sound.length;
}

// Half tones from b up to a, octaves left out, in 0 to 11. The second % is there because C++ keeps
// the sign: 60 against 61 gives -1, then 11, while 61 against 60 gives 1. The order of the
// arguments matters.
int apart(int a, int b) { return ((a - b) % 12 + 12) % 12; }

// Five notes, told by the four ways from one to the next
using Figure = std::vector<std::pair<int, int>>;

template <class Way>
std::vector<Figure> figures_of(const std::vector<Note>& tune, Way way) {
    std::vector<Figure> figures;
    // Figures overlap: six notes give two, fewer than five give none. Adding 4 on the left keeps
    // the unsigned size from wrapping round in a short tune.
    for (std::size_t i = 0; i + 4 < tune.size(); ++i) {
        Figure& figure = figures.emplace_back();
        // Times run from one beginning to the next, so rests count too. They are rounded to
        // hundredths of a beat, half a beat being 50, so that figures can be compared exactly.
        for (std::size_t k = i; k < i + 4; ++k)
            figure.emplace_back(way(tune[k + 1].pitch - tune[k].pitch),
                                int(std::lround(100 * (tune[k + 1].beat - tune[k].beat))));
    }
    return figures;
}

// Keeps the steps in half tones, not the pitches, so a tune moved to another key still matches.
// The set counts a repeated figure once.
std::set<Figure> exact_figures(const Song& song) {
    const std::vector<Figure> all = figures_of(notes_of(song, lead), [](int up) { return up; });
    return {all.begin(), all.end()};
}

void judge_form(const SoundFacts& sound, const Song& song, const std::vector<Note>& tune, Faults& faults) {
    if (sound.length < shortest)
        faults.push_back(concat("is over after ", std::lround(sound.length),
                                " s, and then goes round: write a second part"));
    // Steps are reduced to their place in the octave, so an E in any octave will do.
    std::set<int> scale;
    for (int step = 1; step <= 7; ++step) scale.insert(apart(pitch_of(song, step), 0));
    if (!scale.contains(topping)) faults.push_back("has no E, which every topping rings: take another key");

    // Of 50 notes at least six must begin off the beat; five are fewer than 0.12 * 50.
    const auto off = std::ranges::count(tune, false, &Note::on_the_beat);
    if (double(off) < least_off_the_beat * double(tune.size()))
        faults.push_back("marches: nearly all its notes stand on the beat; begin some half a beat early");

    // Only what is played for the first time counts, or every part would come back.
    std::vector<Note> once;
    std::ranges::copy_if(tune, std::back_inserter(once),
                         [&](const Note& note) { return song.bars[std::size_t(note.bar)].times == 0; });
    // Only up, level or down is kept, so a phrase repeated a step higher still matches where its
    // half tones differ.
    const std::vector<Figure> figures = figures_of(once, [](int up) { return (up > 0) - (up < 0); });
    // Each figure finds itself once, hence more than 1. A tune too short for figures passes, as 0
    // is not less than 0.
    const auto back = std::ranges::count_if(
        figures, [&](const Figure& figure) { return std::ranges::count(figures, figure) > 1; });
    if (double(back) < least_that_comes_back * double(figures.size()))
        faults.push_back(
            "has nothing that comes back, so nothing to hum: repeat the first two bars a step higher");
    if (song.bars.back().chord == 3 || song.bars.back().chord == 6)
        faults.push_back("ends on a chord that doesn't lead back: 1, 4, 5 or 7 do");
}

void judge_parts(const Song& song, Faults& faults) {
    // Beginnings are told in hundredths of the bar, so bars written with different numbers of
    // signs compare: the fifth of 8 signs and the ninth of 16 both give 50.
    const auto rhythm_of = [](const Bar& bar) {
        std::vector<int> begins;
        for (std::size_t i = 0; i < bar.signs[lead].size(); ++i)
            if (bar.signs[lead][i] != '-' && bar.signs[lead][i] != '.')
                begins.push_back(int(100 * i / bar.signs[lead].size()));
        return begins;
    };
    std::set<std::vector<int>> first;
    int bars = 0, same = 0;
    for (const Bar& bar : song.bars)
        if (bar.part == song.bars[0].part) first.insert(rhythm_of(bar));
    for (const Bar& bar : song.bars) {
        // Leaves the new bars of later parts, each counted at its first playing.
        if (bar.part == song.bars[0].part || bar.times > 0) continue;
        ++bars;
        same += first.contains(rhythm_of(bar));
    }
    // Of 8 such bars, 4 in a known rhythm pass and 5 don't. A song of one part has 0 of 0 and
    // passes.
    if (2 * same > bars)
        faults.push_back("its second part goes in the same rhythm as the first: long where that was short");
}

void judge_range(const std::vector<Note>& tune, Faults& faults) {
    // Needs at least one note, or both iterators would be the end. Of several equally high notes
    // it gives the last, and that one's bar is named.
    const auto [low, high] = std::ranges::minmax_element(tune, {}, &Note::pitch);
    if (high->pitch > highest)
        faults.push_back(concat("is shrill in bar ", high->bar + 1, ": an octave lower"));
    if (high->pitch - low->pitch < least_range) faults.push_back("hardly moves: let it leap once");
    if (high->pitch - low->pitch > largest_range) faults.push_back("spans more than anybody can hum");
}

// Each bar is named once, however often it comes.
class Bars {
  public:
    // Keeps references only, so the song and the list must outlive it.
    Bars(const Song& song, Faults& faults) : song_(song), faults_(faults) {}
    void blame(int number, const std::string& what) {
        const Bar& bar = song_.bars[std::size_t(number)];
        // Bars are the same if the lead's signs and the chord agree, whatever plays below. The
        // fault is part of the key, so one bar can still be named for two different faults.
        if (said_.insert(concat(what, bar.signs[lead], bar.chord)).second)
            faults_.push_back(concat("bar ", number + 1, " (", bar.signs[lead], "): ", what));
    }

  private:
    const Song& song_;
    Faults& faults_;
    std::set<std::string> said_;
};

void judge_notes(const Song& song, const std::vector<Note>& tune, Bars& bars) {
    for (std::size_t i = 0; i < tune.size(); ++i) {
        // The song goes round, so the last note is followed by the first.
        const Note &note = tune[i], &next = tune[(i + 1) % tune.size()];
        const Bar& bar = song.bars[std::size_t(note.bar)];
        bool in_chord = false, beside_it = false;
        // Every other step of the scale from the bar's chord: chord 5 asks for steps 5, 7 and 9.
        // Only a note a half tone above one of these is beside it; one just below gives 11.
        for (const int above : {0, 2, 4}) {
            const int distance = apart(note.pitch, pitch_of(song, bar.chord + above) + bar.higher);
            in_chord |= distance == 0;
            beside_it |= distance == 1;
        }
        const int leap = std::abs(next.pitch - note.pitch);
        // Over a chord of 60, 64 and 67, a long 65 may go on to 64 or 67, but going to 69 is a
        // leap of 4 and is blamed. Staying on 65 is blamed too.
        if (beside_it && !in_chord && note.beats > 0.98 && leap != 1 && leap != 2)
            bars.blame(note.bar, "a note grates on the chord and isn't led on by a step");
        // A silence of more than 0.9 beats between the two notes excuses a wide leap.
        const bool breathes = next.beat - note.beat - note.beats > 0.9;
        if (leap > 12 && !breathes) bars.blame(note.bar, "a leap of more than an octave");
    }
}

void judge_company(const Song& song, const std::vector<Note>& tune, Bars& bars) {
    for (const Row row : {answer, bass})
        for (const Note& other : notes_of(song, row))
            for (const Note& note : tune) {
                // Beats during which both sound; negative if they never meet. A note from 0 to 2
                // and another from 1 to 4 share 1, which is not yet too long.
                const double together = std::min(note.beat + note.beats, other.beat + other.beats) -
                                        std::max(note.beat, other.beat);
                const int distance = apart(note.pitch, other.pitch);
                // 1 is a half tone above the other voice, 11 a half tone below, octaves aside.
                // Against the bass only the first is blamed.
                if (together > 1 && (distance == 1 || (distance == 11 && row == answer)))
                    bars.blame(note.bar, row == bass ? "rubs against the bass" : "rubs against the answer");
            }
}

// All secrets may sound like secrets.
bool may_share(const SoundFacts& one, const SoundFacts& other) {
    const auto is_secret = [](const SoundFacts& sound) {
        return sound.name.find("secret") != std::string::npos;
    };
    // Equal recipes also keep a song from being compared with itself, as the list of others may
    // contain it.
    return one.recipe == other.recipe || level_of(one.name) == level_of(other.name) || is_secret(one) ||
           is_secret(other);
}

void judge_likeness(const SoundFacts& sound, const Song& song, const std::vector<SoundFacts>& others,
                    Faults& faults) {
    const std::set<Figure> mine = exact_figures(song);
    for (const SoundFacts& other : others) {
        Song theirs;
        // The reading comes last, so songs that may share aren't read at all, and theirs.bars[0]
        // is reached only if it succeeded.
        if (!is_song(other) || may_share(sound, other) || !read_straight(other, theirs)) continue;
        const std::set<Figure> figures = exact_figures(theirs);
        const auto shared =
            std::ranges::count_if(mine, [&](const Figure& figure) { return figures.contains(figure); });
        // Measured by this song's figures, so a short tune found within a long one may be blamed
        // while the long one isn't.
        if (double(shared) > most_shared * double(mine.size()))
            faults.push_back(concat("has the tune of ", other.name, ", or half of it"));
        const Bar &here = song.bars[0], &there = theirs.bars[0];
        // The bounds are nearly each other's inverse, so either song gets much the same verdict:
        // 120 against 110 is 1.09 and alike, 120 against 100 is 1.2 and not.
        const double faster = beats_a_minute(sound, song) / beats_a_minute(other, theirs);
        if (here.played_by[lead] == there.played_by[lead] && here.signs[drums] == there.signs[drums] &&
            here.signs[bass] == there.signs[bass] && faster > 0.85 && faster < 1.18)
            faults.push_back(
                concat("has the lead, the groove and the tempo of ", other.name, ": change one"));
    }
}

}  // namespace

std::vector<std::string> faults_in_tune(const SoundFacts& sound, const std::vector<SoundFacts>& others) {
    Song song;
    if (!read_straight(sound, song)) return {"can't be read: what is " + fault_in_song(sound) + "?"};
    const std::vector<Note> tune = notes_of(song, lead);
    if (tune.empty()) return {"has no tune"};
    Faults faults;
    judge_form(sound, song, tune, faults);
    judge_parts(song, faults);
    judge_range(tune, faults);
    // One object for both judges of single bars, so that they share its memory of what was said.
    Bars bars(song, faults);
    judge_notes(song, tune, bars);
    judge_company(song, tune, bars);
    judge_likeness(sound, song, others, faults);
    return faults;
}

std::string review_of_tunes(std::string_view word) {
    std::vector<SoundFacts> all = audio::all_facts();
    std::ranges::sort(all, {}, &SoundFacts::name);
    std::string review;
    for (const SoundFacts& sound : all) {
        if (!is_song(sound) || sound.name.find(word) == std::string::npos) continue;
        review += concat(sound.name, ": ", std::lround(sound.length), " s");
        Song song;
        if (read_straight(sound, song))
            review += concat(", ", std::lround(beats_a_minute(sound, song)), " beats a minute");
        review += '\n';
        // Compares with all songs, not only those that have the word in their names.
        for (const std::string& fault : faults_in_tune(sound, all)) review += "    " + fault + '\n';
    }
    return review;
}
