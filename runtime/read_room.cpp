/*
 * Turns the text of a room file into a RoomPlan. RoomReader goes through the text once, line by
 * line: facts and layers go straight into the plan, while the map, the meanings of its letters and
 * the loose things wait until the last line is read. Then the map is scanned from the top left,
 * and the cells that a thing takes up are cleared or passed over. A mistake is logged with its
 * line, and reading goes on.
 */
#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>
#include <optional>

#include "runtime/log.h"
#include "runtime/room.h"
#include "runtime/text.h"
#include "runtime/wall_tiles.h"

// data/rooms/README.md tells whoever draws rooms what all this means.

namespace {

constexpr int cell_size = 32;
// A slip of the finger shouldn't fill the memory.
constexpr int largest_room = 65536;
constexpr std::size_t most_cells = largest_room / cell_size;  // across or down

// Values. What can't be read leaves the target as it was.

bool read(std::string_view text, double& target) {
    // Read into a local number first, so that a refusal leaves the target alone. The number must
    // fill the whole text: "12px" is refused. from_chars also accepts "inf" and "nan", hence the
    // check for finite numbers.
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size() || !std::isfinite(number)) return false;
    target = number;
    return true;
}

bool read(std::string_view text, Color& target) { return read_color(text, target); }

bool read(std::string_view text, bool& target) {
    const bool yes = text == "1" || text == "true";
    if (!yes && text != "0" && text != "false") return false;
    target = yes;
    return true;
}

bool read(std::string_view text, Sprite& target) {
    const Sprite named = find_sprite(text);
    if (named) target = named;
    return static_cast<bool>(named);
}

// The upper bound also keeps later casts to int in range. Fractions pass, 2.5 for one, and the
// users round them down.
bool is_count(double number) { return number >= 1 && number <= largest_room; }
bool is_within(const Point& point, double far) {
    return std::abs(point.x) <= far && std::abs(point.y) <= far;
}

// Splits at the first separator: "960x540" with 'x' gives 960 and 540. Both halves go into a Point
// of their own, so one good half doesn't reach the target.
bool read_two(std::string_view text, char between, Point& target) {
    const std::size_t middle = text.find(between);
    Point both;
    if (middle == text.npos || !read(text.substr(0, middle), both.x) ||
        !read(text.substr(middle + 1), both.y))
        return false;
    target = both;
    return true;
}

bool read_scale(std::string_view text, Point& target) {  // one number for both, or two
    if (!read(text, target.x)) return read_two(text, ',', target);
    target.y = target.x;
    return true;
}

// The end of the letter that begins here; one may be several bytes long
std::size_t end_of_letter(std::string_view text, std::size_t begin) {
    // In UTF-8 the bytes after a letter's first have 10 as their top bits. The result is at least
    // begin + 1, even for an empty text, hence the >= in read_things.
    std::size_t end = begin + 1;
    while (end < text.size() && (text[end] & 0xc0) == 0x80) ++end;
    return end;
}

using Setting = std::pair<std::string, std::string>;

// True only if the name fits and the value can be read. In a chain of || a known name with a bad
// value therefore falls through and ends up in the caller's complaint.
template <class T>
bool sets(const Setting& setting, std::string_view name, T& target) {
    return setting.first == name && read(setting.second, target);
}

template <class Target>  // a background or a single picture
bool sets_picture(const Setting& setting, Target& picture) {
    return sets(setting, "frame", picture.image_index) || sets(setting, "speed", picture.image_speed) ||
           sets(setting, "color", picture.blend) || sets(setting, "alpha", picture.alpha);
}

// Made for one text and one read_all, which moves the plan out. The current line, the rest and the
// map's letters are views into the caller's text, which has to outlive the reader.
class RoomReader {
  public:
    RoomReader(std::string_view text, std::string_view file_name) : rest_(text), file_name_(file_name) {
        plan_.file = file_name;
        if (rest_.starts_with("\xef\xbb\xbf")) rest_.remove_prefix(3);  // some editors put it there
        file_name.remove_prefix(file_name.rfind('/') + 1);
        plan_.name = file_name.substr(0, file_name.find('.'));
    }

    RoomPlan read_all() {
        while (next_line())
            if (!is_remark()) read_fact();
        place_everything();
        return std::move(plan_);
    }

  private:
    struct Description {  // what a line says beyond a name
        std::optional<Point> place;
        Point scale{1, 1};
        Point cells{1, 1};
        bool joined = false;
        std::vector<Setting> settings;
    };
    // Without a kind it stands for something that couldn't be found: its letter counts as known,
    // but place leaves it out.
    struct Thing {
        Kind kind = nullptr;
        Description how;
        int line = 0;
    };

    // Lines and words

    template <class... Parts>
    void complain_at(int line, const Parts&... parts) const {
        log_line(concat(file_name_, ":", line, ": ", parts...));
    }
    template <class... Parts>
    void complain(const Parts&... parts) const {
        complain_at(line_number_, parts...);
    }

    // In a last line without a line break find returns npos, and the calls of min turn that into
    // the end of the text. The count starts at 0, so the first line is number 1.
    bool next_line() {
        if (rest_.empty()) return false;
        const std::size_t end = std::min(rest_.find('\n'), rest_.size());
        line_ = rest_.substr(0, end);
        rest_.remove_prefix(std::min(end + 1, rest_.size()));
        if (line_.ends_with('\r')) line_.remove_suffix(1);
        ++line_number_;
        return true;
    }
    // Also false at the end of the text, so a block that lacks its end runs to the last line. The
    // end line itself is used up here.
    bool next_of_block() { return next_line() && trimmed(line_) != "end"; }
    bool is_remark() const { return trimmed(line_).empty() || trimmed(line_).starts_with('#'); }

    // Blanks part words except between quotation marks, and the marks are dropped: name="two
    // words" becomes the one word name=two words. A pair with nothing inside still makes a word,
    // an empty one.
    std::vector<std::string> words() const {
        std::vector<std::string> found;
        bool in_word = false, quoted = false;
        for (const char letter : line_) {
            const bool gap = !quoted && (letter == ' ' || letter == '\t');
            if (!gap && !in_word) found.emplace_back();
            in_word = !gap;
            if (letter == '"')
                quoted = !quoted;
            else if (!gap)
                found.back() += letter;
        }
        if (quoted) complain("a quotation mark has no partner");
        return found;
    }

    // Empties a row that is longer than any room.
    template <class Row>
    void keep_short(Row& row, std::size_t most) const {
        // The row stays as an empty one instead of being removed, so the rows below keep their
        // height.
        if (row.size() <= most) return;
        complain(row.size(), " cells are more than a room has in a row");
        row.clear();
    }

    // Sorts words by their shape, and the equals sign is tested first, so text=3,4 is a setting
    // and no place. "32,64 2x1 joined speed=0.5 hidden" gives a place, cells, the joined mark and
    // two settings, the last with the value "1". If a place comes twice, the later one wins.
    Description describe(const std::vector<std::string>& words, std::size_t from) const {
        Description how;
        for (std::size_t i = from; i < words.size(); ++i) {
            const std::string& word = words[i];
            const std::size_t equals = word.find('=');
            Point cells;
            if (equals != word.npos && equals > 0) {
                how.settings.emplace_back(word.substr(0, equals), word.substr(equals + 1));
            } else if (Point place; read_two(word, ',', place) && is_within(place, largest_room)) {
                how.place = place;
            } else if (read_two(word, 'x', cells) && is_count(cells.x) && is_count(cells.y)) {
                how.cells = {std::floor(cells.x), std::floor(cells.y)};
            } else if (word == "joined") {
                how.joined = true;
            } else if (word == "scale" && i + 1 < words.size()) {
                const std::string& text = words[++i];
                if (Point scale; read_scale(text, scale) && is_within(scale, most_cells))
                    how.scale = scale;
                else
                    complain("can't scale by ", text);
            } else if (std::isalpha(static_cast<unsigned char>(word[0]))) {
                how.settings.emplace_back(word, "1");
            } else {
                complain("can't use ", word);
            }
        }
        return how;
    }

    // Above the map

    void read_fact() {
        // The value is the rest of the line with its quotation marks, while layers split the line
        // with words. An unknown name is no mistake here: it goes into the notes.
        const std::string_view line = trimmed(line_);
        const std::size_t end = std::min(line.find_first_of(" \t"), line.size());
        const std::string_view name = line.substr(0, end), value = trimmed(line.substr(end));
        if (name == "map")
            read_map();
        else if (name == "things")
            read_things();
        else if (name == "room")
            plan_.name = value;
        else if (name == "banner")
            plan_.banner = value;
        else if (name == "persistent")
            plan_.persistent = true;
        else if (name == "color")
            read_color(value);
        else if (name == "size")
            read_size(value);
        else if (name == "walls")
            read_walls(value);
        else if (name == "background" || name == "pictures" || name == "tiles")
            read_layer(name);
        else
            plan_.notes.emplace_back(name, value);
    }

    void read_color(std::string_view text) {
        if (!read(text, plan_.color)) complain("a colour looks like #c0ffee, not like ", text);
    }

    void read_size(std::string_view text) {
        Point size;
        if (read_two(text, 'x', size) && is_count(size.x) && is_count(size.y))
            size_ = size;
        else
            complain("a size looks like 960x540, not like ", text);
    }

    // A tiles layer takes this sprite as its default when its own line is read, so walls has to
    // stand above it to count there. The wall layer uses the last one read.
    void read_walls(std::string_view text) {
        if (!read(text, wall_tiles_)) complain("there is no sprite ", text);
    }

    void read_layer(std::string_view type) {
        // The header's words are needed before the block is read, since each next_line replaces
        // line_. The first word is the type, the second the layer's name, and settings begin at
        // the third.
        const std::vector<std::string> given = words();
        const bool background = type == "background", tiles = type == "tiles";
        Layer layer;
        if (given.size() > 1) layer.name = given[1];
        if (tiles) layer.tile_set = wall_tiles_;
        double tile_size = layer.tile_size;
        bool hidden = false;
        for (const Setting& setting : describe(given, 2).settings) {
            const bool used =
                sets(setting, "depth", layer.depth) || sets(setting, "x", layer.x) ||
                sets(setting, "y", layer.y) || sets(setting, "hspeed", layer.hspeed) ||
                sets(setting, "vspeed", layer.vspeed) || sets(setting, "hidden", hidden) ||
                (tiles && (sets(setting, "set", layer.tile_set) || sets(setting, "size", tile_size))) ||
                (background && (sets(setting, "sprite", layer.sprite) || sets_picture(setting, layer) ||
                                sets(setting, "tiled_across", layer.tiled_across) ||
                                sets(setting, "tiled_down", layer.tiled_down) ||
                                sets(setting, "stretched", layer.stretched)));
            if (!used) complain("can't use ", setting.first, "=", setting.second);
        }
        layer.visible = !hidden;
        // The size was read as a double, since no read takes an int. Here 0.5 becomes 1, and 16.9
        // becomes 16.
        layer.tile_size = static_cast<int>(std::clamp<double>(tile_size, 1, largest_room));

        if (tiles) read_tiles(layer);
        if (type == "pictures") read_pictures(layer);
        plan_.layers.push_back(std::move(layer));
    }

    void read_pictures(Layer& layer) {
        while (next_of_block()) {
            if (is_remark()) continue;
            const std::vector<std::string> given = words();
            Layer::Picture picture;
            if (!read(given[0], picture.sprite)) {
                complain("there is no sprite ", given[0]);
                continue;
            }
            const Description how = describe(given, 1);
            const Point place = how.place.value_or(Point());
            picture.x = place.x;
            picture.y = place.y;
            picture.xscale = how.scale.x;
            picture.yscale = how.scale.y;
            for (const Setting& setting : how.settings)
                if (!sets_picture(setting, picture) && !sets(setting, "angle", picture.angle))
                    complain("can't use ", setting.first, "=", setting.second);
            layer.pictures.push_back(picture);
        }
    }

    // Each line is a row, a blank one too, and -1 means no tile. Rows are gathered first and then
    // filled up to the longest: "3 . 5" above "7" gives three columns and the tiles 3, -1, 5, 7,
    // -1, -1.
    void read_tiles(Layer& layer) {
        std::vector<std::vector<int>> rows;
        while (next_of_block()) {
            std::vector<int>& row = rows.emplace_back();
            for (const std::string& word : words()) {
                double frame = -1;
                if (word != "." && (!read(word, frame) || frame < 0 || frame > largest_room)) {
                    complain("a tile is a number or a dot, not ", word);
                    frame = -1;
                }
                row.push_back(static_cast<int>(frame));
            }
            keep_short(row, largest_room);
            layer.columns = std::max(layer.columns, static_cast<int>(row.size()));
        }
        layer.rows = static_cast<int>(rows.size());
        for (std::vector<int>& row : rows) {
            row.resize(static_cast<std::size_t>(layer.columns), -1);
            layer.tiles.insert(layer.tiles.end(), row.begin(), row.end());
        }
        // From here on the file shows its walls itself: no wall layer is added, and slopes without
        // fitting tiles aren't reported.
        has_tiles_ = true;
    }

    // The map and its things

    void read_map() {
        // The first row stands on the line after this one, and each row takes exactly one line, so
        // row y is on line map_line_ + y. The complaints about letters count on that.
        map_line_ = line_number_ + 1;
        while (next_of_block()) {
            if (trimmed(line_) == "things") {
                read_things();
                break;
            }
            std::vector<std::string_view>& row = map_.emplace_back();
            // The line isn't trimmed, since leading blanks are columns too. The views point into
            // the file's text and stay valid when line_ moves on.
            for (std::size_t begin = 0, end; begin < line_.size(); begin = end) {
                end = end_of_letter(line_, begin);
                row.push_back(line_.substr(begin, end - begin));
            }
            keep_short(row, most_cells);
        }
        while (!map_.empty() && map_.back().empty()) map_.pop_back();
    }

    void read_things() {
        while (next_of_block()) {
            if (is_remark()) continue;
            const std::vector<std::string> given = words();
            const bool letter = end_of_letter(given[0], 0) >= given[0].size();
            if (letter && given.size() == 1) {
                complain(given[0], " stands for nothing");
                continue;
            }
            const std::string& kind = given[letter ? 1 : 0];
            Thing thing{find_kind(kind), describe(given, letter ? 2 : 1), line_number_};
            // The thing is kept even so. Its letter then counts as explained, and the map doesn't
            // bring up the same mistake again.
            if (!thing.kind) complain("there is no ", kind);
            if (!letter)
                loose_.push_back(std::move(thing));
            else if (!letters_.emplace(given[0], std::move(thing)).second)
                complain(given[0], " stands for something else already");
        }
    }

    // Placing. It waits until the whole file is read, since the letters are explained below the map.

    void place_everything() {
        std::size_t columns = 0;
        for (const auto& row : map_) columns = std::max(columns, row.size());
        if (!map_.empty()) {
            plan_.width = static_cast<int>(columns) * cell_size;
            plan_.height = static_cast<int>(map_.size()) * cell_size;
        }
        if (size_) {
            plan_.width = static_cast<int>(size_->x);
            plan_.height = static_cast<int>(size_->y);
        }
        walls_.emplace(plan_.width, plan_.height, wall_tiles_);

        // Behind the file's own letters: emplace keeps what is there, so the file can give # or /
        // another meaning.
        add_usual_letters();
        // Row by row from the left, so a thing is met at its first letter. Placing clears the
        // others, and the scan passes them as air.
        for (std::size_t y = 0; y < map_.size(); ++y)
            for (std::size_t x = 0; x < map_[y].size(); ++x)
                if (map_[y][x] != " ") place_letter(x, y);
        for (const Thing& thing : loose_) place(thing, {0, 0}, {1, 1});

        if (!has_tiles_ && !walls_->empty()) plan_.layers.push_back(walls_->layer());
    }

    // For a letter the corner is its cell and the thing's own place shifts it from there; for a
    // loose thing the corner is 0, 0. The scales multiply: four joined cells with scale 2 give an
    // xscale of 8.
    void place(const Thing& thing, Point corner, Point scale) {
        if (!thing.kind) return;
        const Point by = thing.how.place.value_or(Point());
        plan_.things.push_back({thing.kind, corner.x + by.x, corner.y + by.y, thing.how.scale.x * scale.x,
                                thing.how.scale.y * scale.y, thing.how.settings});
        const Point cells = thing.how.cells;
        if (!walls_->cover(plan_.things.back(), cells.x * cell_size, cells.y * cell_size) && !has_tiles_)
            complain_at(thing.line, "no wall tiles show a slope of this steepness");
    }

    // A letter counts as a slope only if it was added here. If the file has explained / itself,
    // emplace refuses, slopes_ stays without it, and place_block handles it like other letters.
    void add_usual_letters() {
        const auto add = [&](const char* letter, const char* kind, bool joined) {
            Thing thing{find_kind(kind), {}, map_line_};
            thing.how.joined = joined;
            return letters_.emplace(letter, thing).second;
        };
        add("#", "obj_solid", true);
        add("=", "obj_platform", false);
        for (const char* letter : {"/", "\\", "_"})
            if (add(letter, "obj_slope", false)) slopes_ += letter;
    }

    // Outside the map everything is air, so neighbours can be asked for without a look at the
    // edges or at rows of different length.
    std::string_view letter_at(std::size_t x, std::size_t y) const {
        return y < map_.size() && x < map_[y].size() ? map_[y][x] : " ";
    }
    bool is_slope(std::size_t x, std::size_t y, char which) const {
        return letter_at(x, y)[0] == which && slopes_.find(which) != slopes_.npos;
    }

    // A letter without a meaning is stored as a Thing without a kind. The next one like it is
    // found, and place drops it without a word.
    void place_letter(std::size_t x, std::size_t y) {
        const std::string_view letter = map_[y][x];
        const auto found = letters_.find(letter);
        if (found == letters_.end()) {
            complain_at(map_line_ + static_cast<int>(y), "nothing says what ", letter, " is");
            letters_.emplace(letter, Thing());  // once is enough
            return;
        }
        const bool slope = is_slope(x, y, '/') || is_slope(x, y, '\\') || is_slope(x, y, '_');
        slope ? place_slope(found->second, x, y) : place_block(found->second, x, y);
    }

    void place_slope(const Thing& thing, std::size_t x, std::size_t y) {
        const char letter = map_[y][x][0];
        const bool gentle = letter != '/' && is_slope(x + 1, y, letter == '_' ? '/' : '_');
        if (letter == '_' && !gentle) {
            complain_at(map_line_ + static_cast<int>(y), "a _ belongs to a slope: _/ or \\_");
            return;
        }
        const double length = gentle ? 2 : 1;
        if (gentle) map_[y][x + 1] = " ";
        // One that rises to the left is mirrored around its x, which therefore is its right end.
        const bool rises_left = letter == '\\';
        // For \_ at column 3 this is 3 + 2 = 5, so x is 160 and the x scale -2. For _/ at column 3
        // x is 96 and the scale 2.
        const double from = static_cast<double>(x) + (rises_left ? length : 0);
        place(thing, {from * cell_size, static_cast<double>(y) * cell_size},
              {rises_left ? -length : length, 1});
    }

    // A thing takes a fixed number of cells, over which the map has to repeat the letter, or, if
    // joined, as many as there are. Joined grows to the right first and then down by whole rows,
    // so #### above ## becomes a block of 4x1 and one of 2x1.
    void place_block(const Thing& thing, std::size_t x, std::size_t y) {
        // A copy of the view, since the cell it comes from turns to air below while others are
        // still compared with it.
        const std::string_view letter = map_[y][x];
        const auto fills = [&](std::size_t from, std::size_t to, std::size_t row) {
            while (from < to && letter_at(from, row) == letter) ++from;
            return from == to;
        };
        std::size_t right = x + static_cast<std::size_t>(thing.how.cells.x);
        std::size_t bottom = y + static_cast<std::size_t>(thing.how.cells.y);
        if (thing.how.joined) {
            for (right = x + 1; fills(right, right + 1, y);) ++right;
            for (bottom = y + 1; fills(x, right, bottom);) ++bottom;
        }
        const Point size{static_cast<double>(right - x), static_cast<double>(bottom - y)};

        bool complete = true;
        for (std::size_t row = y; row < bottom && complete; ++row) complete = fills(x, right, row);
        if (!complete)
            complain_at(map_line_ + static_cast<int>(y), letter, " should fill ", size.x, "x", size.y,
                        " cells");
        // Only cells with this letter are cleared; in a block with gaps the other letters stay and
        // are placed for themselves. The block may reach beyond the map, hence both calls of min.
        for (std::size_t row = y; row < std::min(bottom, map_.size()); ++row)
            for (std::size_t column = x; column < std::min(right, map_[row].size()); ++column)
                if (map_[row][column] == letter) map_[row][column] = " ";

        place(thing, {static_cast<double>(x) * cell_size, static_cast<double>(y) * cell_size},
              thing.how.joined ? size : Point{1, 1});
    }

    std::string_view rest_, line_, file_name_;
    int line_number_ = 0;
    RoomPlan plan_;
    std::optional<Point> size_;
    Sprite wall_tiles_{"spr_tiles"};
    bool has_tiles_ = false;

    std::vector<std::vector<std::string_view>> map_;  // letters turn to air once they are placed
    int map_line_ = 0;
    std::map<std::string, Thing, std::less<>> letters_;
    std::string slopes_;  // the letters that still have their usual meaning
    std::vector<Thing> loose_;
    std::optional<WallLayer> walls_;
};

}  // namespace

RoomPlan read_room(std::string_view text, std::string_view file_name) {
    return RoomReader(text, file_name).read_all();
}
