/*
 * Draws text as thick strokes, both for the frames of font sprites and for words within other
 * pictures. Both ways meet in paint_letter, which finds a letter in a table of strokes on a small
 * grid, scales it to the wanted height and returns its width. The text functions add up these
 * widths to place the next letter, centre a line or size a speech bubble. For sprites, a second
 * table turns name and frame into a letter; is_font tells whether a name is in it and has to hold
 * before paint_glyph is called.
 */
#include "game/stand_ins/art/letters.h"

#include <algorithm>

namespace art {

namespace {

struct Glyph {
    char letter;
    // Lines of points, each written as two digits: across from 0 to 6, down from 0 to 8. "~" makes a line
    // round.
    std::string_view lines;
};

// The character after '9' is ':', so it counts as 10 and reaches below the foot line at 8, as in
// the tails of g, p and y. A pair on its own, like the "00" of i, is a dot. No line may be empty,
// since the reader looks at its first character.
constexpr Glyph glyphs[] = {
    {'A', "08 30 68,16 56"},
    {'B', "00 08,~00 40 52 34 04,~04 44 66 38 08"},
    {'C', "~61 30 03 05 38 67"},
    {'D', "00 08,~00 30 63 65 38 08"},
    {'E', "50 00 08 58,04 44"},
    {'F', "50 00 08,04 44"},
    {'G', "~61 30 03 05 38 66,66 64 44"},
    {'H', "00 08,60 68,04 64"},
    {'I', "00 08"},
    {'J', "~50 53 56 28 06"},
    {'K', "00 08,50 04 58"},
    {'L', "00 08 48"},
    {'M', "08 00 34 60 68"},
    {'N', "08 00 68 60"},
    {'O', "~30 03 05 38 65 63 30"},
    {'P', "08 00,~00 40 62 44 04"},
    {'Q', "~30 03 05 38 65 63 30,45 68"},
    {'R', "08 00,~00 40 52 34 04,24 58"},
    {'S', "~51 20 02 34 56 28 07"},
    {'T', "00 60,30 38"},
    {'U', "~00 03 06 38 66 63 60"},
    {'V', "00 38 60"},
    {'W', "00 18 33 58 60"},
    {'X', "00 68,60 08"},
    {'Y', "00 34 60,34 38"},
    {'Z', "00 60 08 68"},
    {'0', "~20 02 06 28 38 56 52 30 20"},
    {'1', "02 20 28"},
    {'2', "~01 20 42 35 08,08 48"},
    {'3', "~01 20 42 24,~24 46 28 07"},
    {'4', "38 30 06 56"},
    {'5', "40 00 03,~03 33 46 28 07"},
    {'6', "~40 13 06 28 46 24 05"},
    {'7', "00 50 18"},
    {'8', "~20 02 24 42 20,~24 06 28 46 24"},
    {'9', "~43 24 02 20 42 35 18"},
    {'!', "00 05,08"},
    {'?', "~01 20 42 24 25,28"},
    {'.', "08"},
    {':', "03,07"},
    {'/', "08 40"},
    {'-', "04 34"},
    {',', "18 0:"},
    {'\'', "00 02"},
    {'"', "00 02,20 22"},
    {'(', "~20 02 06 28"},
    {')', "~00 22 26 08"},

    {'a', "~43 23 05 06 28 46,43 48"},
    {'b', "00 08,~03 23 45 46 28 08"},
    {'c', "~44 23 05 06 28 47"},
    {'d', "40 48,~43 23 05 06 28 48"},
    {'e', "05 45,~45 23 05 06 28 47"},
    {'f', "~30 11 13,13 18,03 33"},
    {'g', "~43 23 05 06 28 46,~43 48 2: 0:"},
    {'h', "00 08,~04 23 44 48"},
    {'i', "03 08,00"},
    {'j', "~13 19 0:,10"},
    {'k', "00 08,33 05 38"},
    {'l', "~00 07 18"},
    {'m', "03 08,~04 13 24 28,~24 43 54 58"},
    {'n', "03 08,~04 23 44 48"},
    {'o', "~23 05 06 28 46 45 23"},
    {'p', "03 0:,~03 23 45 46 28 08"},
    {'q', "43 4:,~43 23 05 06 28 48"},
    {'r', "03 08,~05 13 33"},
    {'s', "~43 23 04 25 46 28 07"},
    {'t', "~10 17 28,03 33"},
    {'u', "~03 06 28 46,43 48"},
    {'v', "03 28 43"},
    {'w', "03 18 24 38 53"},
    {'x', "03 48,43 08"},
    {'y', "03 28,43 0:"},
    {'z', "03 43 08 48"},
    {'\xE1', "~43 23 05 06 28 46,43 48,31 40"},
};

struct Font {
    std::string_view sprite, letters;
    double thickness;    // share of the height
    Color color;         // white ones take on any colour they are drawn in
    double sway;         // how far the letters lean, by turns
    bool plain = false;  // thin lines without an outline, for text that is read
};

constexpr Color white = rgb(255, 255, 255);
// The place of a letter in its string is its frame number, so the order must fit the sprite: in
// spr_font 'A' is frame 0, '!' is 26 and '1' is 28, while in spr_smallnumber '0' comes ninth after
// '1', at frame 9.
constexpr Font fonts[] = {
    {"spr_font", "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.1234567890:?", 0.15, white, 4},
    {"spr_smallfont", "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.:?1234567890,", 0.11, white, 0},
    {"spr_editorfont", "ABCDEFGHIJKLMNOPQRSTUVWXYZ!.:?1234567890", 0.11, white, 0},
    {"spr_smallnumber", "1234567890-", 0.13, white, 0},
    {"spr_font_collect", "0123456789", 0.13, white, 5},
    {"spr_font_combo", "0123456789/:", 0.15, lemon, 5},
    {"spr_font_combo2", "0123456789", 0.15, cream, 5},
    {"spr_font_combo2N", "0123456789", 0.15, lemon, 7},
    {"spr_font_combo2V", "0123456789", 0.15, lemon, 3},
    {"spr_font_combo2Q", "0123456789", 0.15, cream, 6},
    {"spr_font1", "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789.,!?:'-()\"\xE1", 0.055,
     white, 0, true},
    {"spr_wartimer_font1", "1234567890", 0.13, red, 0},
    {"spr_wartimer_font2", "1234567890", 0.13, mint, 0},
};

const Font* font_of(std::string_view sprite) {
    for (const Font& font : fonts) {
        if (font.sprite == sprite) return &font;
    }
    return nullptr;
}

}  // namespace

double paint_letter(Drawing& d, char letter, Point top_left, double height, double thickness, Color color) {
    const Glyph* glyph = nullptr;
    for (const Glyph& candidate : glyphs) {
        if (candidate.letter == letter) glyph = &candidate;
    }
    // A letter without a glyph, such as a space, draws nothing but still takes up room.
    if (!glyph) return height * 0.4;
    // Eight grid steps fill the height less one thickness at either end. At height 40 and
    // thickness 5 a step is 3.75, and the foot line lies at 5 + 8 * 3.75 = 35.
    double unit = (height - 2 * thickness) / 8, widest = 0;
    std::vector<std::vector<Point>> strokes;
    std::string_view lines = glyph->lines;
    while (!lines.empty()) {
        // Without a further comma, find gives npos, and both calls to min keep the cut within the
        // string.
        std::size_t end = std::min(lines.find(','), lines.size());
        std::string_view line = lines.substr(0, end);
        lines.remove_prefix(std::min(end + 1, lines.size()));
        bool round = line.front() == '~';
        if (round) line.remove_prefix(1);
        std::vector<Point> points;
        for (std::size_t i = 0; i + 1 < line.size(); i += 3) {
            Point point = {(line[i] - '0') * unit, (line[i + 1] - '0') * unit};
            widest = std::max(widest, point.x);
            points.push_back(top_left + point + Point{thickness, thickness});
        }
        // A stroke needs two ends, so a dot becomes a line from a point to itself.
        if (points.size() == 1) points.push_back(points[0]);
        strokes.push_back(round ? curve(points, 4) : points);
    }
    // A lip along the lower edges makes them fat.
    double lip = d.outline > 0 ? thickness * 0.5 : 0;
    // The darker copy goes first, lower by the lip, and the coloured one over it. Both are moved
    // up by half the lip to keep the pair centred: at thickness 6 the lip is 3 and the copies lie
    // at +1.5 and -1.5. Each pass shifts its own copy of the strokes, as the second needs the
    // originals.
    for (double down : {lip, 0.0}) {
        for (std::vector<Point> stroke : strokes) {
            for (Point& point : stroke) point.y += down - lip / 2;
            d.stroke(std::move(stroke), {thickness - lip * 0.2}, down > 0 ? shaded(color, 0.35) : color)
                .flat();
        }
    }
    return widest + 2 * thickness;
}

void paint_text(Drawing& drawing, std::string_view words, Point top_left, double height, Color color) {
    for (const char letter : words)
        top_left.x += paint_letter(drawing, letter, top_left, height, height / 8, color) + height / 6;
}

// Measures by painting onto a drawing that is thrown away, so the thickness and gap here must stay
// the same as in paint_text. The gap after the last letter is counted too.
double text_width(std::string_view words, double height) {
    Drawing unseen(1, 1);
    double width = 0;
    for (const char letter : words)
        width += paint_letter(unseen, letter, {}, height, height / 8, ink) + height / 6;
    return width;
}

void paint_centred(Drawing& drawing, std::string_view words, Point top, double height, Color color) {
    paint_text(drawing, words, top - Point{text_width(words, height) / 2, 0}, height, color);
}

void paint_speech(Drawing& drawing, std::string_view words, Point top_left, double height, Point mouth) {
    const double rim = height * 0.6, tip = height * 0.5, next_line = height * 1.35;
    std::vector<std::string_view> lines;
    // The <= yields one empty line for empty words and one after a final line break, so lines is
    // never empty. "ab\nc" starts at 0 and 3, then stops at 5. On the last line the count is huge,
    // and substr cuts it to what is left.
    for (std::size_t from = 0; from <= words.size(); from += lines.back().size() + 1)
        lines.push_back(words.substr(from, words.find('\n', from) - from));
    double width = 0;
    for (const std::string_view line : lines) width = std::max(width, text_width(line, height));
    const Point end =
        top_left + Point{width + 2 * rim, height + next_line * double(lines.size() - 1) + 2 * rim};
    // Keeps the root of the tail away from the round corners, wherever the mouth is. clamp needs
    // its lower bound not to exceed the upper, so the text must be at least 0.8 of the height
    // wide.
    const double root = std::clamp(mouth.x, top_left.x + 2 * tip, end.x - 2 * tip);
    drawing.part();
    // The tail starts a rim above the lower edge and goes in before the box, which then hides the
    // join.
    drawing.polygon({{root - tip, end.y - rim}, {root + tip, end.y - rim}, mouth}, cream).flat();
    drawing.box(top_left.x, top_left.y, end.x, end.y, cream, rim).flat();
    for (double y = top_left.y + rim; const std::string_view line : lines) {
        paint_centred(drawing, line, {(top_left.x + end.x) / 2, y}, height, ink);
        y += next_line;
    }
}

bool is_font(std::string_view sprite) { return font_of(sprite) != nullptr; }

Picture paint_glyph(const SpriteFacts& sprite, int frame) {
    const Font& font = *font_of(sprite.name);
    Drawing d(sprite.width, sprite.height);
    // A frame beyond the font's letters gives an empty picture.
    if (frame < 0 || frame >= int(font.letters.size())) return d.paint();
    double line = sprite.height > 20 ? 2.2 : 1.2;
    d.outline = line;
    d.inner_outline = 0;
    if (font.plain) {
        // A quarter of the height is left for what hangs below the line.
        d.outline = 0;
        paint_letter(d, font.letters[std::size_t(frame)], {2, 1}, sprite.height * 0.76,
                     sprite.height * font.thickness, font.color);
        return d.paint();
    }
    double height = sprite.height - 2 * line - (font.sway > 0 ? 4 : 1);
    double lean = font.sway * (frame % 3 - 1);
    // The letter leans about a point at half its height, a fifth of the height in from its left
    // edge. Drawing from -0.2 of the height cancels that shift, so an upright letter starts at
    // line + 0.5, leaving room for the outline.
    d.place = Placement{}.at({line + height * 0.2 + 0.5, sprite.height / 2.0}).turned(lean);
    paint_letter(d, font.letters[std::size_t(frame)], {-height * 0.2, -height / 2}, height,
                 height * font.thickness, font.color);
    return d.paint();
}

}  // namespace art
