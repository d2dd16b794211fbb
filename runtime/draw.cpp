/*
 * Turns sprites, shapes and text into four-cornered pieces for the canvas. Sprites fetch their
 * frame's patch from the atlas and place a box, counted from the origin, through a Pivot; shapes
 * come down to tinted quads. Text asks the font for the part of a frame that a letter takes and
 * moves a pen by the font's advance, and the font measures with the same line cutter. Named groups
 * of sprites can be brought into the atlas one sprite a call, ahead of their first drawing.
 */
#include "runtime/draw.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "runtime/gl_atlas.h"
#include "runtime/gl_letters.h"

using canvas::Corners;
using canvas::Pivot;

namespace {

// Brings a frame number into 0 to count - 1, also when it runs backwards: with 4 frames, 5.7 gives
// 1, and -0.5 is floored to -1 and lifted to 3. The negated test sends NaN to frame 0 too, and
// keeps huge numbers away from the cast to int.
int whole_frame(double frame, int count) {
    if (count <= 1 || !(std::abs(frame) < 1e9)) return 0;
    const int within = static_cast<int>(std::floor(frame)) % count;
    return within < 0 ? within + count : within;
}

const Patch& patch_of(Sprite sprite, const SpriteFacts& its, double frame) {
    return atlas::frame(sprite, whole_frame(frame, its.frames));
}

// A part wholly outside the picture comes back with its edges crossed or touching, so the caller
// has to test for empty.
Box clipped(const Box& part, int width, int height) {
    return {std::max(part.left, 0), std::max(part.top, 0), std::min(part.right, width),
            std::min(part.bottom, height)};
}

void quad(const Corners& corners, Color color, double alpha) {
    const std::uint32_t tint = canvas::tint(color, alpha);
    canvas::shape(corners, {tint, tint, tint, tint});
}

}  // namespace

namespace draw {

// Sprites

void sprite(Sprite sprite, double frame, double x, double y, const Look& look) {
    if (!sprite || !canvas::drawing()) return;
    const SpriteFacts& its = facts(sprite);
    const Patch& patch = patch_of(sprite, its, frame);
    const double left = -its.origin_x, top = -its.origin_y;
    const Pivot pivot(x, y, look);
    canvas::quad(patch, patch.area,
                 pivot.box(left, top, left + patch.area.width(), top + patch.area.height()),
                 canvas::tint(look.color, look.alpha));
}

void sprite_part(Sprite sprite, double frame, const Box& part, double x, double y, const Look& look) {
    if (!sprite || !canvas::drawing()) return;
    const Patch& patch = patch_of(sprite, facts(sprite), frame);
    const Box shown = clipped(part, patch.area.width(), patch.area.height());
    if (shown.empty()) return;
    const Pivot pivot(x, y, look);
    // What was cut off still counts as distance, so the rest stays in its place: a part from -3 to
    // 10 shows 0 to 10 and starts 3 pixels further right, before scaling.
    const double left = shown.left - part.left, top = shown.top - part.top;
    canvas::quad(patch, shown.moved(patch.area.left, patch.area.top),
                 pivot.box(left, top, left + shown.width(), top + shown.height()),
                 canvas::tint(look.color, look.alpha));
}

void sprite_stretched(Sprite sprite, double frame, double x, double y, double width, double height,
                      Color color, double alpha) {
    if (!sprite || !canvas::drawing()) return;
    const Patch& patch = patch_of(sprite, facts(sprite), frame);
    canvas::quad(patch, patch.area, {{{x, y}, {x + width, y}, {x + width, y + height}, {x, y + height}}},
                 canvas::tint(color, alpha));
}

// Finds the copy whose origin is at x and y and counts columns and rows from it, negative ones to
// the left and above. With a copy 32 wide at left 5 and an area from 0 to 100, columns run from
// floor(-5 / 32) = -1 to below ceil(95 / 32) = 3, which covers -27 to 101.
void sprite_tiled(Sprite sprite, double frame, double x, double y, bool across, bool down, const Look& look) {
    if (!sprite || !canvas::drawing()) return;
    const SpriteFacts& its = facts(sprite);
    const Patch& patch = patch_of(sprite, its, frame);
    const double width = std::abs(patch.area.width() * look.xscale);
    const double height = std::abs(patch.area.height() * look.yscale);
    // A scale of 0 would be a divisor of 0 below; NaN fails the comparison and ends here too.
    if (!(width > 0 && height > 0)) return;
    // Mirrored, the origin is measured from the other edge: a picture 10 wide with its origin at 2
    // and xscale -1 starts 8 to the left of x, not 2.
    const double left =
        x - (look.xscale > 0 ? its.origin_x : patch.area.width() - its.origin_x) * std::abs(look.xscale);
    const double top =
        y - (look.yscale > 0 ? its.origin_y : patch.area.height() - its.origin_y) * std::abs(look.yscale);

    const Box area = canvas::visible_area();
    const double first_column = across ? std::floor((area.left - left) / width) : 0;
    const double first_row = down ? std::floor((area.top - top) / height) : 0;
    const double columns = across ? std::ceil((area.right - left) / width) : 1;
    const double rows = down ? std::ceil((area.bottom - top) / height) : 1;
    const std::uint32_t tint = canvas::tint(look.color, look.alpha);
    for (double row = first_row; row < rows; ++row)
        for (double column = first_column; column < columns; ++column) {
            // Both neighbours compute their common edge the same way, so no gap opens between them.
            double x1 = left + column * width, x2 = left + (column + 1) * width;
            double y1 = top + row * height, y2 = top + (row + 1) * height;
            // Only the corners trade places, so a mirrored copy fills the same cell as a plain
            // one.
            if (look.xscale < 0) std::swap(x1, x2);
            if (look.yscale < 0) std::swap(y1, y2);
            canvas::quad(patch, patch.area, {{{x1, y1}, {x2, y1}, {x2, y2}, {x1, y2}}}, tint);
        }
}

// Shapes

void gradient(double left, double top, double right, double bottom, Color top_color, Color bottom_color,
              double alpha) {
    if (!canvas::drawing()) return;
    const std::uint32_t above = canvas::tint(top_color, alpha), below = canvas::tint(bottom_color, alpha);
    canvas::shape({{{left, top}, {right, top}, {right, bottom}, {left, bottom}}},
                  {above, above, below, below});
}

void rectangle(double left, double top, double right, double bottom, Color color, double alpha,
               bool outline) {
    // At 2 pixels or less the opposite edges leave nothing between them, so the whole is filled.
    if (!outline || right - left <= 2 || bottom - top <= 2) {
        gradient(left, top, right, bottom, color, color, alpha);
        return;
    }
    // Top and bottom take the corners and the sides fit between them. Strips that overlapped would
    // show denser corners with an alpha below 1.
    gradient(left, top, right, top + 1, color, color, alpha);
    gradient(left, bottom - 1, right, bottom, color, color, alpha);
    gradient(left, top + 1, left + 1, bottom - 1, color, color, alpha);
    gradient(right - 1, top + 1, right, bottom - 1, color, color, alpha);
}

// Builds a box around the line: along is half a pixel in its direction, side is half the width
// across it. From (2, 3) to (5, 3) with width 1 they are (0.5, 0) and (0, 0.5), so the box covers
// x from 2 to 6 and y from 3 to 4, four pixels with both ends.
void line(double x1, double y1, double x2, double y2, Color color, double width, double alpha) {
    if (!canvas::drawing()) return;
    const double length = std::hypot(x2 - x1, y2 - y1);
    // Without a length there is no direction to divide out. Taking it as pointing right gives a
    // dot one pixel long and as high as the width.
    const double along_x = length > 0 ? (x2 - x1) / length / 2 : 0.5,
                 along_y = length > 0 ? (y2 - y1) / length / 2 : 0;
    const double side_x = -along_y * width, side_y = along_x * width;
    // The pixel at either end belongs to it.
    x1 += 0.5 - along_x, y1 += 0.5 - along_y;
    x2 += 0.5 + along_x, y2 += 0.5 + along_y;
    quad({{{x1 - side_x, y1 - side_y},
           {x2 - side_x, y2 - side_y},
           {x2 + side_x, y2 + side_y},
           {x1 + side_x, y1 + side_y}}},
         color, alpha);
}

// Radius 25 gives 5 * 3.2 = 16 pairs, so 32 corners; the clamp keeps them between 8 and 128.
void circle(double x, double y, double radius, Color color, double alpha, bool outline) {
    if (!canvas::drawing() || !(radius > 0)) return;
    // So many corners that the true circle is nowhere further than an eighth of a pixel
    const int pairs = std::clamp(static_cast<int>(std::sqrt(radius) * 3.2), 4, 64);
    const auto at = [&](int corner, double distance) {
        const double angle = corner * pi / pairs;
        return Point{x + std::cos(angle) * distance, y + std::sin(angle) * distance};
    };
    // Filled, the middle and three corners in a row make one quad, so it moves on by two. An
    // outline takes a quad for each step, one pixel thick and inside the radius.
    for (int i = 0; i < 2 * pairs; i += outline ? 1 : 2) {
        if (outline)
            quad({at(i, radius), at(i + 1, radius), at(i + 1, radius - 1), at(i, radius - 1)}, color, alpha);
        else
            quad({Point{x, y}, at(i, radius), at(i + 1, radius), at(i + 2, radius)}, color, alpha);
    }
}

void triangle(Point a, Point b, Point c, Color color, double alpha, bool outline) {
    if (!canvas::drawing()) return;
    if (outline) {
        line(a.x, a.y, b.x, b.y, color, 1, alpha);
        line(b.x, b.y, c.x, c.y, color, 1, alpha);
        line(c.x, c.y, a.x, a.y, color, 1, alpha);
    } else {
        quad({a, b, c, c}, color, alpha);
    }
}

// Text

static std::string_view take_line(std::string_view& text) {
    // Without a break, substr takes all that is left and the text becomes empty, which ends the
    // callers' loops. "a\nb" returns "a" and leaves "b".
    const std::size_t end = text.find('\n');
    const std::string_view line = text.substr(0, end);
    text = end == text.npos ? std::string_view{} : text.substr(end + 1);
    return line;
}

// Lays out lines and letters in the font's own pixels around x and y, and leaves scale and angle
// to the pivot. The height is taken before the loop uses up the text: three lines of 10 in the
// middle begin at -15, -5 and 5.
void text(const SpriteFont& font, double x, double y, std::string_view text, const TextLook& look) {
    if (!font || !canvas::drawing()) return;
    const SpriteFacts& its = facts(font.glyphs());
    const std::uint32_t tint = canvas::tint(look.color, look.alpha);
    const Pivot pivot(x, y, look.xscale, look.yscale, look.angle);
    // Whole steps, or centred letters would lose a column here and there
    const int above = look.valign == Valign::top      ? 0
                      : look.valign == Valign::middle ? font.height(text) / 2
                                                      : font.height(text);
    for (int top = -above; !text.empty(); top += font.line_height()) {
        const std::string_view line = take_line(text);
        const int before = look.align == Align::left     ? 0
                           : look.align == Align::center ? font.width(line) / 2
                                                         : font.width(line);
        int pen = -before;
        for (char letter : line) {
            if (const SpriteFont::Glyph* glyph = font.glyph(letter)) {
                const Patch& patch = atlas::frame(font.glyphs(), glyph->frame);
                // Skips the empty margin that the glyph has in its frame, so the pen stands right
                // at the paint.
                const int left = patch.area.left + glyph->left;
                canvas::quad(patch, {left, patch.area.top, left + glyph->width, patch.area.bottom},
                             pivot.box(pen, top, pen + glyph->width, top + its.height), tint);
            }
            pen += font.advance(letter);
        }
    }
}

// Needs no font: the letters come from the atlas in one cell size, with one pixel between letters
// and two between lines.
void plain_text(double x, double y, std::string_view text, Color color) {
    if (!canvas::drawing()) return;
    const std::uint32_t tint = canvas::tint(color, 1);
    for (; !text.empty(); y += letter_height + 2) {
        double pen = x;
        for (char letter : take_line(text)) {
            const Patch patch = atlas::letter(letter);
            canvas::quad(patch, patch.area, Pivot(pen, y, {}).box(0, 0, letter_width, letter_height), tint);
            pen += letter_width + 1;
        }
    }
}

// State

void set_blend(Blend blend) { canvas::set_blend(blend); }

void clear(Color color, double alpha) {
    if (canvas::drawing()) canvas::clear(color, alpha);
}

void set_area(double x, double y, double width, double height, double angle) {
    canvas::set_area(x, y, width, height, angle);
}

int calls() { return canvas::draw_calls(); }

}  // namespace draw

// Fonts

SpriteFont::SpriteFont(Sprite glyphs, std::string_view characters, bool proportional, int separation)
    : glyphs_(glyphs), characters_(characters), proportional_(proportional), separation_(separation) {}

// The table is made at the first call, with an entry for each byte value; frame -1 stands for a
// gap. A font without a sprite gets one too, all gaps, so the work is done once. The pointer leads
// into this table and must not outlive the font or an assignment to it.
const SpriteFont::Glyph* SpriteFont::glyph(char letter) const {
    if (table_.empty()) {
        table_.resize(256);
        const int frames = glyphs_ ? std::min(frame_count(glyphs_), static_cast<int>(characters_.size())) : 0;
        for (int frame = 0; frame < frames; ++frame) {
            const Picture& picture = picture_of(glyphs_, frame);
            const auto painted = [&](int x) {
                for (int y = 0; y < picture.height; ++y)
                    if (picture.at(x, y) >> 24) return true;
                return false;
            };
            // Both edges move inwards over unpainted columns. With paint in columns 2 to 4 of 8,
            // left stops at 2 and right at 5, so the width is 3. In a blank frame they meet, and
            // the character stays a gap.
            int left = 0, right = picture.width;
            while (proportional_ && left < right && !painted(left)) ++left;
            while (proportional_ && left < right && !painted(right - 1)) --right;
            if (left < right)
                table_[static_cast<unsigned char>(characters_[static_cast<std::size_t>(frame)])] = {
                    frame, left, right - left};
        }
    }
    // Where char is signed, bytes above 127 would index below the table without the cast.
    const Glyph& found = table_[static_cast<unsigned char>(letter)];
    return found.frame < 0 ? nullptr : &found;
}

// In a proportional font with cells of 16 and separation 1, a letter painted 5 wide moves the pen
// by 6, and a gap by 16 / 2 + 1 = 9.
int SpriteFont::advance(char letter) const {
    if (!glyphs_) return 0;
    const Glyph* known = glyph(letter);
    const int cell = facts(glyphs_).width;
    const int gap = proportional_ ? cell / 2 : cell;  // a letter's cell has room to spare, a gap needs none
    return (known ? known->width : gap) + separation_;
}

// The separation behind a line's last letter counts as well. An empty text is 0 wide, though
// height gives it one line.
int SpriteFont::width(std::string_view text) const {
    int widest = 0;
    while (!text.empty()) {
        int width = 0;
        for (char letter : draw::take_line(text)) width += advance(letter);
        widest = std::max(widest, width);
    }
    return widest;
}

int SpriteFont::height(std::string_view text) const {
    return static_cast<int>(1 + std::count(text.begin(), text.end(), '\n')) * line_height();
}

int SpriteFont::line_height() const { return glyphs_ ? facts(glyphs_).height : 0; }

// Loading ahead

namespace textures {

static std::map<std::string, std::vector<Sprite>>& by_name() {
    static std::map<std::string, std::vector<Sprite>> groups;
    return groups;
}

std::vector<std::string> groups() {
    std::vector<std::string> names;
    for (const auto& [name, sprites] : by_name()) names.push_back(name);
    return names;
}

void set_group(const std::string& name, std::vector<Sprite> sprites) { by_name()[name] = std::move(sprites); }

// Looks with find, since [] would add an empty group that groups() would then list.
const std::vector<Sprite>& group(const std::string& name) {
    static const std::vector<Sprite> none;
    const auto found = by_name().find(name);
    return found == by_name().end() ? none : found->second;
}

void prefetch(Sprite sprite) {
    for (int frame = 0; sprite && frame < frame_count(sprite); ++frame) prefetch(sprite, frame);
}

// The patch is dropped, as the call is made for the loading alone. Numbers past the last frame
// start over: 9 of 4 frames is frame 1.
void prefetch(Sprite sprite, int frame) {
    if (sprite && canvas::is_open()) atlas::frame(sprite, frame % frame_count(sprite));
}

void prepare(Sprite sprite, int frame) {
    if (sprite && canvas::is_open()) atlas::prepare(sprite, frame % frame_count(sprite));
}

void hurry(bool now) { atlas::hurry(now); }

void forget_old() {
    if (canvas::is_open()) atlas::forget_old();
}

// Without a sprite or an open canvas there is nothing to wait for, so whoever loads until this is
// true comes to an end.
bool ready(Sprite sprite) { return !sprite || !canvas::is_open() || atlas::holds(sprite); }

// Loads all frames of the first sprite that isn't ready, then asks about the whole group. An
// unknown name is an empty group and gives true at once.
bool prefetch(const std::string& name) {
    const auto& sprites = group(name);
    const auto next =
        std::find_if(sprites.begin(), sprites.end(), [](Sprite sprite) { return !ready(sprite); });
    if (next != sprites.end()) prefetch(*next);
    return ready(name);
}

bool ready(const std::string& name) {
    const auto& sprites = group(name);
    return std::all_of(sprites.begin(), sprites.end(), [](Sprite sprite) { return ready(sprite); });
}

}  // namespace textures
