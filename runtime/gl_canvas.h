#pragma once

#include <array>
#include <cmath>
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/draw.h"

// The renderer under draw.h and window.h. Everything drawn is a quad with a texture; quads are gathered, and
// go to OpenGL when the texture, the blend mode, the shader or the target changes.
//
// Textures that are drawn hold colours premultiplied by their opacity: only then does a surface with soft
// edges look the same as if its content had been drawn directly.

struct Texture {
    unsigned id = 0;
    int width = 0, height = 0;
    Box white;  // white texels that shapes are drawn with; empty: it has none
};

// A picture on a texture
struct Patch {
    Texture* texture = nullptr;
    Box area;
};

namespace canvas {

bool open(void* (*find_function)(const char* name));  // in the current context
void close();
bool is_open();
std::uint64_t generation();  // of the context; what was made in an earlier one is gone
std::uint64_t frames();      // shown so far

Texture make_texture(int width, int height, const std::uint32_t* pixels, bool smooth = false);
void fill_texture(const Texture& texture, const Box& area, const std::uint32_t* pixels);
void free_texture(Texture& texture);

// Something to draw on
struct Target {
    Texture texture;
    unsigned framebuffer = 0;
    std::uint64_t generation = 0;
    bool upside_down = false;  // the window: OpenGL counts its rows from the bottom

    bool lost() const { return framebuffer == 0 || generation != canvas::generation(); }
};
bool make(Target& target, int width, int height, bool smooth = false);  // transparent
void free(Target& target);
void begin(const Target& target);  // drawing goes there, in its own pixels, until end
void end(const Target& target);
bool drawing();  // is there anything to draw on
bool draws_on(const Texture& texture);
Picture pixels(const Target& target);

// A fragment program with its uniforms. They are kept here, so that they can be set at any time.
struct Program {
    std::string name, source;  // of the fragment shader, without the version line

    struct Uniform {
        std::string name;
        int size;
        std::array<float, 4> value;
        bool changed;
        int location;
    };
    struct Sampler {
        std::string name;
        unsigned texture;
        int location;
    };
    std::vector<Uniform> uniforms;
    std::vector<Sampler> samplers;

    unsigned id = 0;
    std::uint64_t generation = 0;
    int area = -1;
};
void set(Program& program, std::string_view uniform, int size, const std::array<float, 4>& value);
void set_texture(Program& program, std::string_view sampler, unsigned texture);
void begin(Program& program);
void end(Program& program);
void free(Program& program);

void set_area(double x, double y, double width, double height, double angle);
Box visible_area();  // in whole pixels, a little generous
void set_blend(Blend blend);
void clear(Color color, double alpha);

constexpr std::uint32_t tint(Color color, double alpha) {
    const double opacity = alpha > 0 ? alpha < 1 ? alpha : 1 : 0;
    return (color & 0xffffffu) | static_cast<std::uint32_t>(opacity * 255 + 0.5) << 24;
}

using Corners = std::array<Point, 4>;  // from the top left clockwise, in pixels of the area
using Tints = std::array<std::uint32_t, 4>;

// A picture is scaled and turned about its pivot, which then lies at x and y.
struct Pivot {
    Pivot(double x, double y, double xscale, double yscale, double angle) : x(x), y(y) {
        const double cosine = angle == 0 ? 1 : std::cos(angle * degrees);
        const double sine = angle == 0 ? 0 : std::sin(angle * degrees);
        xx = cosine * xscale, yx = sine * yscale;
        xy = -sine * xscale, yy = cosine * yscale;
    }
    Pivot(double x, double y, const Look& look) : Pivot(x, y, look.xscale, look.yscale, look.angle) {}

    Point at(double dx, double dy) const { return {x + xx * dx + yx * dy, y + xy * dx + yy * dy}; }
    Corners box(double left, double top, double right, double bottom) const {
        return {at(left, top), at(right, top), at(right, bottom), at(left, bottom)};
    }

    double x, y, xx, yx, xy, yy;
};

void quad(const Patch& patch, const Box& texels, const Corners& corners, std::uint32_t tint);
void shape(const Corners& corners, const Tints& tints);

void begin_frame();
void end_frame();
int draw_calls();  // of the last whole frame

// Shows a picture in a part of another. Enlarged pixels stay sharp also when they don't fit a whole number of
// the other's.
void show(Target& picture, const Target& on, const Box& where);
Target window(int width, int height);

}  // namespace canvas

struct Surface::Data {
    int width, height;
    canvas::Target target;
};
