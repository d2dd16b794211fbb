/*
 * Reads the text of a song recipe and turns it into bars, and those into notes and strokes. A
 * Reader collects what is written in a Draft, part by part and row by row, while key, scale and
 * swing go straight into the Song. lay_out then fills the gaps of each part from its groove and
 * from part A, and strings the parts together as the form says. The functions at the end only read
 * the finished Song: each_sign walks through a row and gives every sign its beat, and notes_at
 * joins signs into notes.
 */
#include "game/stand_ins/song.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>
#include <sstream>

#include "game/stand_ins/grooves.h"

namespace {

constexpr int middle_c = 60;
constexpr std::string_view row_names[rows] = {"lead", "answer", "bass", "chop", "drums", "hats"};
constexpr std::string_view usually_played_by[rows] = {"recorder", "", "triangle",
                                                      "guitar"};  // nobody answers
// The place of a sign in steps is its step: 1 is the first, a the tenth, g the sixteenth. Some
// letters are in both strings, so a sign means something only together with its row.
constexpr std::string_view steps = "123456789abcdefg", drum_signs = "ksctohw";

constexpr struct Scale {
    std::string_view name;
    // Half tones above the key's own note, one for each step.
    std::array<int, 7> steps;
} scales[] = {
    {"major", {0, 2, 4, 5, 7, 9, 11}},    {"minor", {0, 2, 3, 5, 7, 8, 10}},
    {"dorian", {0, 2, 3, 5, 7, 9, 10}},   {"phrygian", {0, 1, 3, 5, 7, 8, 10}},
    {"lydian", {0, 2, 4, 6, 7, 9, 11}},   {"mixolydian", {0, 2, 4, 5, 7, 9, 10}},
    {"harmonic", {0, 2, 3, 5, 7, 8, 11}}, {"gypsy", {0, 1, 4, 5, 7, 8, 11}},
};

constexpr int highest_answer = 13;  // steps

using Bars = std::vector<std::string>;

// Meant for signs that are notes of a tuned row; a hold or a rest would give 0, which is no step.
int step_of(char sign) { return int(steps.find(sign)) + 1; }
// A hold lengthens the note before it, a dot ends it.
bool is_note(char sign) { return sign != '-' && sign != '.'; }
// The remainder of a negative number is negative in C++, hence the added 7: -3 becomes 4.
int circled(int step) { return (step % 7 + 7) % 7; }

// Tunes that write themselves

bool can_move(const std::string& bar, int by) {
    return std::ranges::all_of(bar, [&](char sign) {
        return !is_note(sign) || (step_of(sign) + by >= 1 && step_of(sign) + by <= int(steps.size()));
    });
}

// Ask can_move first: a step moved below 1 or above 16 would index outside steps.
std::string moved(std::string bar, int by) {
    for (char& sign : bar)
        if (is_note(sign)) sign = steps[std::size_t(step_of(sign) + by - 1)];
    return bar;
}

// Moves a bar along with its chord, in the octave that leaves it closest to a wanted way.
int way_along(const std::string& bar, int chords, int wanted) {
    // From chord 1 to chord 6 the ways are -2, 5 and 12; with 0 wanted, -2 wins unless the bar has
    // a note below step 3, and then it is 5. If none fits, the bar stays where it is.
    std::optional<int> best;
    for (const int way : {circled(chords) - 7, circled(chords), circled(chords) + 7})
        if (can_move(bar, way) && (!best || std::abs(way - wanted) < std::abs(*best - wanted))) best = way;
    return best.value_or(0);
}

// Two bars of hook and two of ending make eight: the hook comes three times, and goes along with the chords.
Bars whole_tune(const Bars& written, const std::string& chords) {
    // Only four bars over eight chords are completed; anything else is taken as written and
    // repeats as it is.
    if (written.size() != 4 || chords.size() != 8) return written;
    Bars tune;
    for (const std::size_t at : {0, 2, 4}) {
        // The hook counts as written over the first two chords, so each bar moves by the distance
        // from its own chord there. The second bar aims for the way the first one went, which
        // keeps the two from being torn an octave apart.
        const int first = way_along(written[0], chords[at] - chords[0], 0),
                  second = way_along(written[1], chords[at + 1] - chords[1], first);
        tune.push_back(moved(written[0], first));
        tune.push_back(moved(written[1], second));
    }
    tune.insert(tune.end(), written.begin() + 2, written.end());
    return tune;
}

// Where the tune holds its breath for half a bar, its own first notes come back from the other side.
Bars echo_of(const Bars& tune, const std::string& chords) {
    // The tune must not be empty. The first bar that begins with a note gives the answer; if there
    // is none, all answers are rests.
    const auto head = std::ranges::find_if(tune, [](const std::string& bar) { return is_note(bar[0]); });
    Bars answers;
    for (std::size_t i = 0; i < chords.size(); ++i) {
        const std::string& bar = tune[i % tune.size()];
        const std::size_t half = bar.size() / 2;
        answers.emplace_back(bar.size(), '.');
        // A half bar of holds counts as free too, since only new notes are in the way.
        if (head == tune.end() || head->size() != bar.size() ||
            std::any_of(bar.begin() + half, bar.end(), is_note))
            continue;
        // Tries the highest way first and takes one whose first note is the root, third or fifth
        // of the chord. A head that begins on 5 over chord 1 goes up 7 to step 12, which is 4
        // above the chord once octaves are dropped. If no way fits, the answer stays silent.
        for (int way = 7; way > -7; --way) {
            const int first = step_of(head->front()) + way, above_chord = circled(first - (chords[i] - '0'));
            const bool in_chord = above_chord % 2 == 0 && above_chord < 6;
            if (!in_chord || first > highest_answer || !can_move(*head, way)) continue;
            answers.back().replace(half, std::string::npos, moved(head->substr(0, bar.size() - half), way));
            break;
        }
    }
    return answers;
}

// Reading

struct Part {
    std::string chords;
    std::array<const Instrument*, rows> played_by{};
    std::array<Bars, rows> bars;
};

// What is written, before it is put in order
struct Draft {
    std::string form;
    // Part A is there from the start, because the others borrow from it.
    std::map<char, Part> parts{{'A', {}}}, groove;
};

// Takes the recipe word by word. Row, part and the sound that is spoken to stay as they are until
// a word changes them, so the order of the words matters.
class Reader {
  public:
    Reader(std::string_view text, const std::string& name, Song& song, Draft& draft, char part = 'A')
        : words_(std::string(text)), name_(name), song_(song), draft_(draft), part_(part) {}

    // What has no meaning
    std::string fault() {
        // Stops at the first fault, and what was read before it stays in the draft and the song.
        std::string word, fault;
        while (fault.empty() && words_ >> word) {
            if (word.starts_with("mu_")) {  // what follows is only for this one of those that share the tune
                for_another_ = word != name_;
                part_ = 'A';
            } else if (!for_another_ && !changes_row(word)) {
                // While no row is named, row_ is rows and a word can only be a setting. After that
                // a word is tried as a bar first.
                fault = row_ < rows && read_bar(word) ? "" : read_setting(word);
            }
        }
        return fault;
    }

  private:
    // A row, who plays it, or a part that begins
    bool changes_row(const std::string& word) {
        const auto named = std::ranges::find(row_names, word);
        const Instrument* known = instrument_named(word);
        if (named != std::end(row_names)) {
            // The old bars go only when the first new one is accepted, so a row named just to
            // change its player keeps them.
            row_ = Row(named - std::begin(row_names));
            fresh_ = true;
        } else if (known && row_ < drums) {
            here().played_by[row_] = known;
        } else if (word.size() == 1 && word[0] >= 'A' && word[0] <= 'E') {
            part_ = word[0];
        } else {
            return false;
        }
        return true;
    }

    // "1.5.*3" is the same bar three times.
    bool read_bar(const std::string& word) {
        // Nothing is changed before the word has passed every test, because the caller offers a
        // refused word to read_setting. A star without a number gives 0 times and is refused.
        const std::size_t star = std::min(word.find('*'), word.size()), size = star;
        const std::string bar = word.substr(0, star);
        const std::string signs = std::string(row_ < drums ? steps : drum_signs) + "-.";
        const int times = star < word.size() ? std::atoi(word.c_str() + star + 1) : 1;
        const bool can_be_counted = size > 0 && (size <= 4 || size == 7 || size % 2 == 0);
        if (!can_be_counted || times < 1 || times > 16 || bar.find_first_not_of(signs) != bar.npos)
            return false;
        Bars& bars = here().bars[row_];
        if (fresh_) bars.clear();
        fresh_ = false;
        bars.insert(bars.end(), std::size_t(times), bar);
        return true;
    }

    // Answers with an empty string if the setting was understood. The letters of a form are not
    // looked at here, since their parts may still follow; lay_out checks them.
    std::string read_setting(const std::string& setting) {
        if (setting == "key") return read_key();
        if (setting == "swing") return words_ >> song_.swing ? "" : setting;
        std::string value;
        words_ >> value;
        const std::string fault = setting + (value.empty() ? "" : " ") + value;
        if (setting == "groove") return read_groove(value) ? "" : fault;
        if (setting == "form") {
            draft_.form = value;
        } else if (setting == "chords" && value.find_first_not_of("1234567") == value.npos) {
            here().chords = value;
        } else {
            return setting == "chords" ? fault : setting;
        }
        return "";
    }

    std::string read_key() {
        constexpr std::string_view keys[] = {"C", "Db", "D", "Eb", "E", "F", "Gb", "G", "Ab", "A", "Bb", "B"};
        std::string key, scale;
        words_ >> key >> scale;
        const auto found = std::ranges::find(keys, key);
        if (found == std::end(keys) && key != "any") return "key " + key;
        song_.key = key == "any" ? int(Sound(name_).key() % 12) : int(found - std::begin(keys));
        // Keys above Gb go below middle C instead, so the key lies between -5 and 6: G is -5, A is
        // -3.
        if (song_.key > 6) song_.key -= 12;
        const Scale* known = synth::named(scales, scale);
        if (!known) return "scale " + scale;
        song_.scale = known->steps;
        return "";
    }

    bool read_groove(const std::string& name) {
        const Groove* groove = groove_named(name);
        if (!groove) return false;
        // The groove is read into a draft of its own, so that it can't overwrite what the recipe
        // wrote. The swing is shared, though: choosing a groove sets it anew, and a swing of the
        // recipe's own has to come after it.
        Draft below;
        song_.swing = 0;
        Reader(groove->first, name_, song_, below, 'A').fault();
        Reader(groove->other, name_, song_, below, 'B').fault();
        draft_.groove = below.parts;
        return true;
    }

    // A part comes into being when something is first written for it; its letter alone doesn't
    // make one.
    Part& here() { return draft_.parts[part_]; }

    std::istringstream words_;
    const std::string& name_;
    Song& song_;
    Draft& draft_;
    char part_;
    Row row_ = rows;
    bool fresh_ = false;  // the row was just named: its bars replace what it had
    bool for_another_ = false;
};

// Where only one bar of drums is written, every eighth ends with a fill on the snare, if there is one.
void add_fill(Bars& beaten, std::size_t bars) {
    // There must be at least one bar to fill, or back() has nothing to give. Of 16 signs the last
    // four become snare, of 8 the last two; a part of four bars gets its fill in the fourth.
    if (beaten.size() != 1 || beaten[0].size() < 8 || beaten[0].find('s') == std::string::npos) return;
    beaten.resize(std::min<std::size_t>(bars, 8), beaten[0]);
    std::string& last = beaten.back();
    std::fill(last.begin() + std::ptrdiff_t(last.size() * 3 / 4), last.end(), 's');
}

// What a part doesn't say is as in its groove, or else as in the first part.
void complete(Part& part, const Part& first, const Part& groove) {
    if (part.chords.empty()) part.chords = first.chords;
    // The lead comes before the answer in Row, and it has to: echo_of needs the finished tune. Of
    // a groove only the bars are used, not its chords or players.
    for (int row = 0; row < rows; ++row) {
        Bars& bars = part.bars[row];
        if (!part.played_by[row]) part.played_by[row] = first.played_by[row];
        if (!part.played_by[row]) part.played_by[row] = instrument_named(usually_played_by[row]);
        // Bars that were written for the answer win over an echo, and an echo wins over the
        // groove.
        if (row == answer && bars.empty() && part.played_by[answer] && !part.bars[lead].empty())
            bars = echo_of(part.bars[lead], part.chords);
        if (bars.empty()) bars = groove.bars[row];
        if (bars.empty()) bars = first.bars[row];
        if (row == lead) bars = whole_tune(bars, part.chords);
        if (row == drums) add_fill(bars, part.chords.size());
    }
}

std::string lay_out(Draft& draft, Song& song) {
    // Parts without chords take those of A, so this check makes sure that each part has at least
    // one bar.
    if (draft.parts['A'].chords.empty()) return "a song without chords";
    // A map goes by letter, so A is complete before the others borrow from it. B and later letters
    // share the second half of the groove.
    for (auto& [letter, part] : draft.parts)
        complete(part, draft.parts['A'], draft.groove[letter == 'A' ? 'A' : 'B']);
    if (draft.form.empty()) draft.form = draft.parts.contains('B') ? "AABB" : "A";
    std::map<char, int> times;
    int higher = 0;
    for (const char letter : draft.form) {
        // Each of these lifts what follows by a whole tone more: in AB^A the second A is two half
        // tones higher.
        if (letter == '^') {
            higher += 2;
            continue;
        }
        if (!draft.parts.contains(letter)) return "form " + draft.form;
        const Part& part = draft.parts[letter];
        for (std::size_t i = 0; i < part.chords.size(); ++i) {
            Bar bar{letter, part.chords[i] - '0', times[letter], higher, {}, part.played_by};
            for (int row = 0; row < rows; ++row) {
                if (part.bars[row].empty()) continue;
                // A row with fewer bars than chords goes round, and starts afresh with the part:
                // two bars under eight chords are heard four times.
                bar.signs[row] = part.bars[row][i % part.bars[row].size()];
            }
            song.bars.push_back(bar);
        }
        // Counted after the whole part, so that its bars agree on how often it was played before.
        ++times[letter];
    }
    // A form without any letter is a fault, which spares the callers a song of no bars and a
    // division by zero.
    return song.bars.empty() ? "form " + draft.form : "";
}

// Notes

double swung(double beat, double swing) {
    // The first half of a beat is stretched and the second squeezed, while whole beats stay put.
    // With swing 0.1, 0.5 becomes 0.6 and 0.75 becomes 0.8. The swing must stay below 0.5, or the
    // second half has no room left.
    const double whole = std::floor(beat), part = beat - whole, middle = 0.5 + swing;
    return whole + (part < 0.5 ? part * middle / 0.5 : middle + (part - 0.5) * (1 - middle) / 0.5);
}

// How many signs of a bar make what one counts as a beat
std::size_t signs_of_beat(std::size_t signs) { return signs >= 12 ? signs / 4 : signs > 4 ? 2 : 1; }

// Calls play(beat, sign, bar, place) for every sign of a row, however many make a bar.
template <class Play>
void each_sign(const Song& song, Row row, Play play) {
    // Each bar fills four beats however many signs it has: the seventh of 8 signs in the third bar
    // is at 4 * (2 + 6 / 8) = 11, before swing.
    for (std::size_t number = 0; number < song.bars.size(); ++number) {
        const std::string& signs = song.bars[number].signs[row];
        for (std::size_t i = 0; i < signs.size(); ++i)
            play(swung(4 * (double(number) + double(i) / double(signs.size())), song.swing), signs[i],
                 int(number), i);
    }
}

// A note lasts until the next sign that isn't a hold. Where pitch(step, bar) has no answer, it is silent.
template <class Pitch>
std::vector<Note> notes_at(const Song& song, Row row, Pitch pitch) {
    // A note is put in with no length and gets it from the sign that ends it; sounds tells whether
    // the last one is still open. Holds work across bar lines, and after a rest they do nothing.
    std::vector<Note> notes;
    bool sounds = false;
    const auto end_at = [&](double beat) {
        if (sounds) notes.back().beats = beat - notes.back().beat;
    };
    each_sign(song, row, [&](double beat, char sign, int number, std::size_t place) {
        if (sign == '-') return;
        end_at(beat);
        const Bar& bar = song.bars[std::size_t(number)];
        const std::optional<int> at =
            sign == '.' ? std::nullopt : std::optional<int>(pitch(step_of(sign), bar));
        sounds = at.has_value();
        if (!sounds) return;
        // When a part comes back, who answered has the tune.
        const bool swapped = row <= answer && bar.times % 2 == 1 && bar.played_by[answer];
        // The rise from the form is added here, so the pitch functions don't have to know of it.
        notes.push_back({beat, 0, *at + bar.higher,
                         bar.played_by[swapped ? (row == lead ? answer : lead) : row], number,
                         place % signs_of_beat(bar.signs[row].size()) == 0});
    });
    // The last note ends with the song, even if the first bar begins with a hold.
    end_at(4.0 * double(song.bars.size()));
    return notes;
}

}  // namespace

std::string read_song(const SoundFacts& sound, Song& song) {
    // The recipe has to begin with the word that is cut off here. Hand in a fresh Song, and use it
    // only if the answer is empty, since a fault can leave it half filled.
    Draft draft;
    const std::string fault =
        Reader(sound.recipe.substr(sizeof("song") - 1), sound.name, song, draft).fault();
    return fault.empty() ? lay_out(draft, song) : fault;
}

int pitch_of(const Song& song, int step) {
    // Counting from an octave below keeps division and remainder from going negative, down to step
    // -6. In C major step 1 gives 48 + 12 + 0 = 60, step 8 gives 72 and step -2 gives 48 + 7 = 55.
    const int from_octave_below = step + 6;
    return middle_c - 12 + song.key + 12 * (from_octave_below / 7) +
           song.scale[std::size_t(from_octave_below % 7)];
}

std::vector<Note> notes_of(const Song& song, Row row) {
    return notes_at(song, row, [&](int step, const Bar& bar) {
        if (row != bass) return pitch_of(song, step);
        // Bass signs count from the chord, not from the key. Chords from 3 up are taken an octave
        // lower, so their roots lie at steps -4 to 2: sign 1 on chord 5 in C major is step -2, and
        // 55 - 12 = 43.
        return pitch_of(song, step + bar.chord - 1 - (bar.chord > 2 ? 7 : 0)) - 12;
    });
}

std::vector<Note> notes_of_chords(const Song& song, int above) {
    // In harmonic minor the seventh above a chord is a half tone off its root.
    const bool sours = song.scale[2] == 3 && song.scale[6] == 11;
    return notes_at(song, chop, [&](int step, const Bar& bar) -> std::optional<int> {
        // The sign of a chop says when to play, not how high; a 7 adds the seventh to the chord.
        if (above == 6 && (step != 7 || sours)) return {};
        // In C major the fifth of chord 5 is step 9, or 74, and comes down to 62.
        const int pitch = pitch_of(song, bar.chord + above);
        return pitch > middle_c + 9 ? pitch - 12 : pitch;  // close to the others
    });
}

std::vector<Note> notes_of_second_voice(const Song& song) {
    return notes_at(song, lead, [&](int step, const Bar& bar) -> std::optional<int> {
        if (bar.times == 0) return {};
        // Begins two steps under the lead and goes down to the next root, third or fifth. Over
        // chord 1, step 4 goes from 2 to 1. Step 2 goes from 0 to -2, which is below the first
        // step and becomes 5.
        int below = step - 2;
        while (circled(below - bar.chord) % 2 == 1 || circled(below - bar.chord) == 6) --below;
        return pitch_of(song, below < 1 ? below + 7 : below);
    });
}

std::vector<Stroke> strokes_of(const Song& song, Row row) {
    std::vector<Stroke> strokes;
    each_sign(song, row, [&](double beat, char sign, int number, std::size_t place) {
        // A drummer leans on the beat and only brushes what lies between.
        const std::size_t of_beat = signs_of_beat(song.bars[std::size_t(number)].signs[row].size()),
                          at = place % of_beat;
        if (is_note(sign)) strokes.push_back({beat, sign, at == 0 ? 1 : 2 * at == of_beat ? 0.7 : 0.5});
    });
    return strokes;
}
