#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/color.h"
#include "runtime/geometry.h"
#include "runtime/picture.h"
#include "runtime/sprite.h"

// How something is drawn beyond its picture and its place
struct Look {
    double xscale = 1, yscale = 1, angle = 0;
    Color color = c_white;
    double alpha = 1;
};

// Letters that are the frames of a sprite. Proportional: as wide as what is painted, plus the separation.
class SpriteFont {
  public:
    SpriteFont() = default;
    SpriteFont(Sprite glyphs, std::string_view characters, bool proportional = true, int separation = 0);

    int width(std::string_view text) const;   // of the longest line
    int height(std::string_view text) const;  // of all lines
    int line_height() const;
    explicit operator bool() const { return static_cast<bool>(glyphs_); }
    Sprite glyphs() const { return glyphs_; }

    struct Glyph {
        int frame = -1, left = 0, width = 0;  // the part of the frame that is drawn
    };
    const Glyph* glyph(char letter) const;  // nullptr: a gap
    int advance(char letter) const;         // how far it moves the pen, with the separation

  private:
    Sprite glyphs_;
    std::string characters_;
    bool proportional_ = true;
    int separation_ = 0;
    mutable std::vector<Glyph> table_;  // by character; made when it is first needed
};

enum class Align { left, center, right };   // across
enum class Valign { top, middle, bottom };  // down

// How what is drawn meets what is there.
enum class Blend {
    normal,    // lies over it
    add,       // lights it up; on a surface the light stays light when the surface is drawn
    subtract,  // takes its colour away, and on a surface its opacity: white cuts a hole
    max,       // the brighter one wins, for each colour
    inside,    // lies over it, but only where something is: a surface keeps its shape
    settle,  // moves it towards the drawn colour and opacity. On a surface that is never cleared, normal adds
             // up to fully opaque in the end; this doesn't
};

struct TextLook {
    Align align = Align::left;
    Valign valign = Valign::top;
    Color color = c_white;
    double alpha = 1, xscale = 1, yscale = 1, angle = 0;
};

// Drawing, in pixels of the room while the room is drawn and of the 960 × 540 GUI layer afterwards. Without a
// window nothing is drawn and nothing fails. The whole part of a frame counts, and it starts over behind the
// last.
namespace draw {

void sprite(Sprite sprite, double frame, double x, double y, const Look& look = {});

// These two leave the origin aside: x and y are the top left.
void sprite_part(Sprite sprite, double frame, const Box& part, double x, double y, const Look& look = {});
void sprite_stretched(Sprite sprite, double frame, double x, double y, double width, double height,
                      Color color = c_white, double alpha = 1);

// As often as it takes to fill the drawn area, one of them at x and y. Takes no angle.
void sprite_tiled(Sprite sprite, double frame, double x, double y, bool across, bool down,
                  const Look& look = {});

// Shapes end before their right and bottom edge; a line runs through the middle of the pixels that it names.
void rectangle(double left, double top, double right, double bottom, Color color, double alpha = 1,
               bool outline = false);
void gradient(double left, double top, double right, double bottom, Color top_color, Color bottom_color,
              double alpha = 1);
void line(double x1, double y1, double x2, double y2, Color color, double width = 1, double alpha = 1);
void circle(double x, double y, double radius, Color color, double alpha = 1, bool outline = false);
void triangle(Point a, Point b, Point c, Color color, double alpha = 1, bool outline = false);

void text(const SpriteFont& font, double x, double y, std::string_view text, const TextLook& look = {});
void plain_text(double x, double y, std::string_view text, Color color = c_white);  // small, for developers

void set_blend(Blend blend);  // until it is set again

void clear(Color color, double alpha = 1);  // the whole of what is drawn on now

// The area that x and y are pixels of: a view of the room, the GUI layer, a surface. It fills what is drawn
// on, and can be turned about its middle.
void set_area(double x, double y, double width, double height, double angle = 0);

int calls();  // to the graphics library in the last frame. Pictures of one look drawn together need few

}  // namespace draw

// A picture to draw on. It can be lost at any time (a display change): a lost one is made again, clear, when
// it is next drawn on, and draws as nothing until then.
class Surface {
  public:
    Surface(int width, int height);
    ~Surface();
    Surface(Surface&&) noexcept;
    Surface& operator=(Surface&&) noexcept;

    bool lost() const;
    int width() const;
    int height() const;
    void resize(int width, int height);  // clears it, if the size differs

    void begin();  // all drawing goes here, in the surface's own pixels, until end
    void end();
    void draw(double x, double y, const Look& look = {}) const;
    Picture pixels() const;

  private:
    friend class Shader;
    struct Data;
    std::unique_ptr<Data> data_;
};

// A fragment program that all drawing goes through between begin and end. It gets the picture's pixel and the
// drawing colour and says what is painted; data/shaders/prelude.glsl tells what else it can use. One that
// can't be compiled gets a line in the log and draws as if there were none.
class Shader {
  public:
    explicit Shader(std::string_view name);  // data/shaders/<name>.frag
    ~Shader();
    Shader(const Shader&) = delete;
    Shader& operator=(const Shader&) = delete;

    void begin();
    void end();

    // Uniforms keep their values from one begin to the next. One that the program doesn't have is ignored.
    void set(std::string_view uniform, double a);
    void set(std::string_view uniform, double a, double b);
    void set(std::string_view uniform, double a, double b, double c);
    void set(std::string_view uniform, double a, double b, double c, double d);
    void set_texture(std::string_view sampler, Sprite sprite, int frame = 0);  // the whole frame, from 0 to 1
    void set_texture(std::string_view sampler, const Surface& surface);

  private:
    struct Data;
    std::unique_ptr<Data> data_;
};
void set_shader_folder(const std::string& folder);

// Pictures are loaded when they are first drawn, which can take a moment. A group names some to load ahead,
// one sprite a call.
namespace textures {
std::vector<std::string> groups();
void set_group(const std::string& name, std::vector<Sprite> sprites);
const std::vector<Sprite>& group(const std::string& name);  // empty, if there is none

void prefetch(Sprite sprite);
void prefetch(Sprite sprite, int frame);  // for those so large that all frames at once would be felt
void prepare(Sprite sprite, int frame);   // makes it beside the game: for what will soon be seen
void hurry(bool now);       // while somebody plays: large animations hold a picture until the next is made
void forget_old();          // makes space for another room's; takes a good part of a frame
bool ready(Sprite sprite);  // always, without a window

bool prefetch(const std::string& name);  // the next of the group; true once all of it is there
bool ready(const std::string& name);
}  // namespace textures
