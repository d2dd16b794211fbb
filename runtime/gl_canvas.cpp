/*
 * Gathers textured quads and sends them to OpenGL in as few calls as it can. quad and shape turn
 * corners into the target's coordinates at once, by the placing of the last layer; flush later
 * draws what waits with the current texture, blend mode and shader. So whatever changes one of
 * these must flush first, or quads gathered earlier would be drawn with the new state. Targets and
 * programs lie on two stacks, begun and ended in reverse order. open must come first, with the
 * OpenGL context current, and a count of contexts tells which targets and programs still exist.
 */
#include "runtime/gl_canvas.h"

#include <algorithm>
#include <cmath>

#include "runtime/gl.h"
#include "runtime/gl_atlas.h"
#include "runtime/log.h"

namespace canvas {

namespace {

// So many indices a call that Mesa's software renderer takes them in one piece, and then sees two triangles
// as the rectangle that they are: three times as fast as one long call. Graphics cards don't mind.
constexpr int quads_a_call = 4096 / 6;

// A sprite at half a pixel would have its texels' edges just where the screen's pixels are looked up, and
// rounding would tear it. This much further right and down, it falls on one side.
constexpr double nudge = 1.0 / 128;

struct Vertex {
    float x, y;  // as OpenGL sees the target: -1 to 1
    float u, v;  // and the texture: 0 to 1
    // Red in the lowest byte, opacity in the highest, and not premultiplied: the tinting shader
    // multiplies the colour by the opacity itself.
    std::uint32_t tint;
};

// From pixels of the drawn area to the target's -1 to 1
struct Placing {
    // A point becomes xx * x + yx * y + x0 across and xy * x + yy * y + y0 down. Waiting vertices
    // have been through this already, so set_area can change it without a flush.
    double xx = 0, yx = 0, x0 = 0, xy = 0, yy = 0, y0 = 0;
    Box visible;
};

// Holds a pointer to the caller's target, which must stay where it is until end or free takes the
// layer off. Each layer has its own placing, so ending an inner target brings back the outer one's
// view.
struct Layer {
    const Target* target;
    Placing placing;
};

const char* const vertex_source = R"(
in vec2 corner;
in vec2 texel;
in vec4 color;
out vec2 uv;
out vec4 tint;
void main() {
    gl_Position = vec4(corner, 0.0, 1.0);
    uv = texel;
    tint = color;
}
)";

// What is white and opaque, as nearly everything is, needs no more. Mesa's software renderer has a shortcut
// for shaders as plain as this.
const char* const plain_source = R"(
in vec2 uv;
uniform sampler2D picture;
out vec4 painted;
void main() { painted = texture(picture, uv); }
)";

// The clamp does nothing but keep Mesa from taking the shortcut here too: it multiplies wrongly there.
const char* const tinting_source = R"(
in vec2 uv;
in vec4 tint;
uniform sampler2D picture;
out vec4 painted;
void main() { painted = clamp(texture(picture, uv) * vec4(tint.rgb * tint.a, tint.a), 0.0, 1.0); }
)";

// Reads between two texels only on the one window pixel that both share, and mixes them by their part of it.
const char* const enlarging_source = R"(
in vec2 uv;
in vec4 tint;
uniform sampler2D picture;
uniform vec2 size;
uniform vec2 scale;
out vec4 painted;
void main() {
    vec2 at = uv * size;
    vec2 from_middle = fract(at) - 0.5;
    vec2 flat_part = 0.5 - 0.5 / scale;
    vec2 within = (from_middle - clamp(from_middle, -flat_part, flat_part)) * scale + 0.5;
    painted = vec4(texture(picture, (floor(at) + within) / size).rgb, 1.0);
}
)";

bool opened = false;
// The first open makes context 1, so a program with generation 0 counts as not yet built.
std::uint64_t context = 0, frame = 1;
unsigned window_framebuffer = 0;
unsigned vertex_array = 0, vertex_buffer = 0, index_buffer = 0;

Program plain{"plain", plain_source, {}, {}};
Program tinting{"tinting", tinting_source, {}, {}};
Program enlarging{"enlarging", enlarging_source, {}, {}};

std::vector<Layer> layers;  // the last is drawn on
std::vector<Program*> programs;

// In fours, one for each corner from the top left clockwise, as the index buffer expects. While
// anything is in here, texture must not be null, because flush reads through it.
std::vector<Vertex> waiting;
bool waiting_tinted = false;  // any of them
// Belongs to the caller. It is kept after a flush too, so a texture has to go through
// free_texture, or a new frame has to begin, before its Texture object may vanish or move.
Texture* texture = nullptr;
Box texture_area;  // of the waiting quads' picture, if their shader asks for it
Blend blend = Blend::normal;
int calls = 0, calls_last_frame = 0;

// The drawn colour times from_color and the target's colour times to_color go into the equation,
// and likewise for alpha. With normal, white at half opacity arrives as 0.5, and over black gives
// 0.5 + 0 * (1 - 0.5) = 0.5. GL_MAX ignores the factors.
struct BlendRule {
    GLenum equation, from_color, to_color, from_alpha, to_alpha;
};

// By Blend. What is drawn comes premultiplied by its opacity.
constexpr BlendRule blend_rules[] = {
    {GL_FUNC_ADD, GL_ONE, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA},              // normal
    {GL_FUNC_ADD, GL_ONE, GL_ONE, GL_ZERO, GL_ONE},                                             // add
    {GL_FUNC_ADD, GL_ZERO, GL_ONE_MINUS_SRC_COLOR, GL_ZERO, GL_ONE_MINUS_SRC_ALPHA},            // subtract
    {GL_MAX, GL_ONE, GL_ONE, GL_ONE, GL_ONE},                                                   // max
    {GL_FUNC_ADD, GL_DST_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ZERO, GL_ONE},                       // inside
    {GL_FUNC_ADD, GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA},  // settle
    {GL_FUNC_ADD, GL_ONE, GL_ZERO, GL_ONE, GL_ZERO},                                            // copy
};
// The index of the last rule above: a row put in before it must move this number too.
constexpr Blend copy{6};

// A begun program that could not be built has id 0, and the built-in shaders take its place, so
// that its quads still appear. One tinted quad is enough to send the whole batch through tinting,
// which leaves the white ones as they are.
Program& shader() {
    if (!programs.empty() && programs.back()->id != 0) return *programs.back();
    return waiting_tinted ? tinting : plain;
}

// The generation is noted before the attempt, so a source that fails is not compiled again with
// each begin in the same context. An id from an earlier context is overwritten and not deleted, as
// it means nothing in this one.
void build(Program& program) {
    if (program.generation == context) return;
    program.generation = context;
    program.id = gl::build_program(vertex_source, program.source, program.name);
    program.area = -1;
    if (program.id == 0) return;
    program.area = gl::GetUniformLocation(program.id, "area");
    for (Program::Uniform& uniform : program.uniforms) {
        uniform.location = gl::GetUniformLocation(program.id, uniform.name.c_str());
        // A new program object knows none of the values that were set before, so all must be sent
        // again.
        uniform.changed = true;
    }
    for (Program::Sampler& sampler : program.samplers)
        sampler.location = gl::GetUniformLocation(program.id, sampler.name.c_str());
}

void send(Program::Uniform& uniform) {
    const auto& [a, b, c, d] = uniform.value;
    if (uniform.size == 1) gl::Uniform1f(uniform.location, a);
    if (uniform.size == 2) gl::Uniform2f(uniform.location, a, b);
    if (uniform.size == 3) gl::Uniform3f(uniform.location, a, b, c);
    if (uniform.size == 4) gl::Uniform4f(uniform.location, a, b, c, d);
    uniform.changed = false;
}

// Expects texture to be set, since the area is sent as a part of the texture's size: left 64 on a
// texture 256 wide becomes 0.25.
void use(Program& program) {
    gl::UseProgram(program.id);
    if (program.area >= 0) {
        const auto width = static_cast<float>(texture->width), height = static_cast<float>(texture->height);
        gl::Uniform4f(program.area, static_cast<float>(texture_area.left) / width,
                      static_cast<float>(texture_area.top) / height,
                      static_cast<float>(texture_area.width()) / width,
                      static_cast<float>(texture_area.height()) / height);
    }
    // OpenGL keeps uniforms with the program object, also while another one is in use, so only
    // what has changed since the last call is sent.
    for (Program::Uniform& uniform : program.uniforms)
        if (uniform.changed) send(uniform);
    // Counted up before its first use, so samplers begin at unit 1. Unit 0 stays with the drawn
    // picture, whose own sampler is never set here and reads unit 0 by default.
    int unit = 0;
    for (const Program::Sampler& sampler : program.samplers) {
        gl::ActiveTexture(GL_TEXTURE0 + static_cast<GLenum>(++unit));
        // The texture is known only by its number and may have been deleted since it was set; then
        // 0 is bound.
        gl::BindTexture(GL_TEXTURE_2D, gl::IsTexture(sampler.texture) ? sampler.texture : 0);
        gl::Uniform1i(sampler.location, unit);
    }
    // flush and make_texture bind without choosing a unit, and count on unit 0 being active.
    gl::ActiveTexture(GL_TEXTURE0);
}

void forget_waiting() {
    waiting.clear();
    waiting_tinted = false;
}

void flush() {
    // Needed for more than speed: texture may be null now, and the last vertex's number below
    // would wrap around.
    if (waiting.empty()) return;
    const BlendRule& rule = blend_rules[static_cast<std::size_t>(blend)];
    gl::BlendEquation(rule.equation);
    gl::BlendFuncSeparate(rule.from_color, rule.to_color, rule.from_alpha, rule.to_alpha);
    use(shader());
    gl::BindTexture(GL_TEXTURE_2D, texture->id);
    gl::BufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(waiting.size() * sizeof(Vertex)), waiting.data(),
                   GL_STREAM_DRAW);
    // Two quads are 8 vertices, numbered 0 to 7, and 8 / 4 * 6 = 12 indices. The indices come from
    // the buffer bound in set_up_context, which never changes, as each batch starts again at
    // vertex 0.
    gl::DrawRangeElements(GL_TRIANGLES, 0, static_cast<GLuint>(waiting.size() - 1),
                          static_cast<GLsizei>(waiting.size() / 4 * 6), GL_UNSIGNED_SHORT, nullptr);
    forget_waiting();
    ++calls;
}

// Must follow whatever binds another framebuffer, or the next flush would draw there. Without
// layers the binding stays as it is.
void bind_target() {
    if (layers.empty()) return;
    const Target& target = *layers.back().target;
    gl::BindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
    gl::Viewport(0, 0, target.texture.width, target.texture.height);
}

// Run once for each context. The vertex array and both buffers stay bound from here on: flush
// fills whatever is bound to GL_ARRAY_BUFFER and does not bind it again.
void set_up_context() {
    GLint bound = 0;  // phones draw their window through a framebuffer of their own
    // Has to be asked before make binds a framebuffer of its own, while the window's is still the
    // current one.
    gl::GetIntegerv(GL_FRAMEBUFFER_BINDING, &bound);
    window_framebuffer = static_cast<unsigned>(bound);

    gl::GenVertexArrays(1, &vertex_array);
    gl::BindVertexArray(vertex_array);
    gl::GenBuffers(1, &vertex_buffer);
    gl::BindBuffer(GL_ARRAY_BUFFER, vertex_buffer);
    gl::GenBuffers(1, &index_buffer);
    gl::BindBuffer(GL_ELEMENT_ARRAY_BUFFER, index_buffer);
    // With 682 quads a call the loop makes 683, and the highest index is 2728 + 3 = 2731, well
    // within 16 bits.
    std::vector<std::uint16_t> indices;
    indices.reserve(quads_a_call * 6);
    // One quad more than a call draws: Mesa goes the slow way when a call reads the last index.
    for (int first = 0; first <= quads_a_call * 4; first += 4)
        for (int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(static_cast<std::uint16_t>(first + corner));
    gl::BufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * sizeof indices[0]),
                   indices.data(), GL_STATIC_DRAW);

    const auto field = [](std::size_t offset) { return reinterpret_cast<const void*>(offset); };
    gl::EnableVertexAttribArray(0);
    gl::VertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), field(offsetof(Vertex, x)));
    gl::EnableVertexAttribArray(1);
    gl::VertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), field(offsetof(Vertex, u)));
    gl::EnableVertexAttribArray(2);
    // GL_TRUE turns the bytes 0 to 255 into 0 to 1 for the shader.
    gl::VertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), field(offsetof(Vertex, tint)));

    gl::Enable(GL_BLEND);
    for (Program* program : {&plain, &tinting, &enlarging}) build(*program);
}

}  // namespace

bool open(void* (*find_function)(const char* name)) {
    if (!gl::load(find_function)) return false;
    // Before set_up_context, because build skips programs whose generation is already the current
    // one.
    ++context;
    set_up_context();
    opened = plain.id != 0 && tinting.id != 0 && enlarging.id != 0;
    return opened;
}

// What waits is dropped, not drawn. With opened false and the context counted on, a later free of
// a target or program only resets its numbers and makes no OpenGL call.
void close() {
    opened = false;
    ++context;
    forget_waiting();
    layers.clear();
    programs.clear();
    texture = nullptr;
    atlas::forget();
}

bool is_open() { return opened; }

std::uint64_t generation() { return context; }
std::uint64_t frames() { return frame; }

// Textures and targets

Texture make_texture(int width, int height, const std::uint32_t* pixels, bool smooth) {
    Texture made;
    made.width = width;
    made.height = height;
    gl::GenTextures(1, &made.id);
    gl::BindTexture(GL_TEXTURE_2D, made.id);
    // Desktop drivers take the order of an empty picture as a wish. Windows have blue first, and what keeps
    // to that is drawn twice as fast by a software renderer.
    if (gl::embedded)
        gl::TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    else
        gl::TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_BGRA, GL_UNSIGNED_BYTE, nullptr);
    if (pixels) fill_texture(made, {0, 0, width, height}, pixels);
    const GLint filter = smooth ? GL_LINEAR : GL_NEAREST;
    gl::TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, filter);
    gl::TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, filter);
    gl::TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    gl::TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    return made;
}

// Expects the rows one after another without gaps, area.width() pixels each. It does not flush:
// waiting quads show what the texture holds when they are finally drawn.
void fill_texture(const Texture& texture, const Box& area, const std::uint32_t* pixels) {
    gl::BindTexture(GL_TEXTURE_2D, texture.id);
    gl::TexSubImage2D(GL_TEXTURE_2D, 0, area.left, area.top, area.width(), area.height(), GL_RGBA,
                      GL_UNSIGNED_BYTE, pixels);
}

void free_texture(Texture& old) {
    // Compared by address, not by id: a copy of the Texture would not be recognised. The quads
    // must go out while the texture still exists.
    if (texture == &old) flush(), texture = nullptr;
    if (old.id) gl::DeleteTextures(1, &old.id);
    old.id = 0;
}

// Whatever the target held before is freed, even if no new surface can be made. On failure its
// framebuffer and texture id are 0, so lost tells it too.
bool make(Target& target, int width, int height, bool smooth) {
    free(target);
    if (!opened) return false;
    target.texture = make_texture(width, height, nullptr, smooth);
    target.generation = context;
    gl::GenFramebuffers(1, &target.framebuffer);
    gl::BindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
    gl::FramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, target.texture.id, 0);
    const bool worked = gl::CheckFramebufferStatus(GL_FRAMEBUFFER) == GL_FRAMEBUFFER_COMPLETE;
    if (worked) {
        gl::ClearColor(0, 0, 0, 0);
        gl::Clear(GL_COLOR_BUFFER_BIT);
    } else {
        log_once(concat("No surface of ", width, " × ", height, " pixels can be made"));
        free(target);
    }
    bind_target();
    return worked;
}

void free(Target& target) {
    // The numbers of a lost target belong to a context that is gone, and may by now stand for
    // something else in the new one, so they are only forgotten.
    if (opened && !target.lost()) {
        flush();
        // Wherever it lies on the stack, not only at the top. A later end for it then finds
        // another layer, or none, and does nothing.
        std::erase_if(layers, [&](const Layer& layer) { return layer.target == &target; });
        gl::DeleteFramebuffers(1, &target.framebuffer);
        free_texture(target.texture);
        bind_target();
    }
    target.framebuffer = 0;
    target.texture.id = 0;
}

void begin(const Target& target) {
    flush();
    layers.push_back({&target, {}});
    bind_target();
    set_area(0, 0, target.texture.width, target.texture.height, 0);
}

void end(const Target& target) {
    // Out of order it does nothing, so an inner target that was never ended keeps the outer one
    // from ending.
    if (layers.empty() || layers.back().target != &target) return;
    flush();
    layers.pop_back();
    bind_target();
}

bool drawing() { return opened && !layers.empty(); }

// Looks at all layers, not only the last, and compares ids, so a copy of the Texture is recognised
// here. OpenGL leaves undefined what comes of reading a texture while drawing on it.
bool draws_on(const Texture& texture) {
    return std::any_of(layers.begin(), layers.end(),
                       [&](const Layer& layer) { return layer.target->texture.id == texture.id; });
}

Picture pixels(const Target& target) {
    flush();
    Picture picture(target.texture.width, target.texture.height);
    gl::BindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
    gl::ReadPixels(0, 0, picture.width, picture.height, GL_RGBA, GL_UNSIGNED_BYTE, picture.pixels.data());
    bind_target();
    // Back from premultiplied colours to straight ones, rounded: at alpha 128 a stored 64 becomes
    // (64 * 255 + 64) / 128 = 128. Alpha 255 needs no change, and 0 would be a division by zero.
    // Blend modes such as add raise the colour but not the alpha, so the result can exceed 255 and
    // is capped.
    for (std::uint32_t& pixel : picture.pixels) {
        const std::uint32_t alpha = pixel >> 24;
        if (alpha == 255 || alpha == 0) continue;
        const auto straight = [&](int shift) {
            return std::min(255u, ((pixel >> shift & 255u) * 255u + alpha / 2) / alpha) << shift;
        };
        pixel = straight(0) | straight(8) | straight(16) | alpha << 24;
    }
    return picture;
}

// Shaders

void set(Program& program, std::string_view name, int size, const std::array<float, 4>& value) {
    auto uniform = std::find_if(program.uniforms.begin(), program.uniforms.end(),
                                [&](const Program::Uniform& one) { return one.name == name; });
    // The size counts too: the same four numbers sent as a vec2 or a vec3 are different uniforms.
    if (uniform != program.uniforms.end() && uniform->size == size && uniform->value == value) return;
    // Only the program on top can have quads waiting; values of others can change without a flush.
    if (!programs.empty() && programs.back() == &program) flush();
    if (uniform == program.uniforms.end()) {
        // Before the program is built there is no location to ask for. It stays -1, which OpenGL
        // ignores, until build looks it up.
        const bool built = program.id != 0 && program.generation == context;
        const std::string text(name);
        program.uniforms.push_back(
            {text, 0, {}, true, built ? gl::GetUniformLocation(program.id, text.c_str()) : -1});
        uniform = program.uniforms.end() - 1;
    }
    uniform->size = size;
    uniform->value = value;
    uniform->changed = true;
}

void set_texture(Program& program, std::string_view name, unsigned texture) {
    auto sampler = std::find_if(program.samplers.begin(), program.samplers.end(),
                                [&](const Program::Sampler& one) { return one.name == name; });
    // Compares numbers only: new content in the same texture is not noticed here, and does not
    // flush.
    if (sampler != program.samplers.end() && sampler->texture == texture) return;
    if (!programs.empty() && programs.back() == &program) flush();
    if (sampler == program.samplers.end()) {
        const bool built = program.id != 0 && program.generation == context;
        const std::string text(name);
        program.samplers.push_back({text, 0, built ? gl::GetUniformLocation(program.id, text.c_str()) : -1});
        sampler = program.samplers.end() - 1;
    }
    sampler->texture = texture;
}

void begin(Program& program) {
    flush();
    build(program);
    programs.push_back(&program);
}

void end(Program& program) {
    if (programs.empty() || programs.back() != &program) return;
    flush();
    programs.pop_back();
}

void free(Program& program) {
    // It may be anywhere on the stack, and must be drawn with before it is deleted.
    if (std::find(programs.begin(), programs.end(), &program) != programs.end()) flush();
    std::erase(programs, &program);
    if (opened && program.id != 0 && program.generation == context) gl::DeleteProgram(program.id);
    program.id = 0;
}

// Drawing

void set_area(double x, double y, double width, double height, double angle) {
    // An empty area would be divided by below; the view then stays as it was.
    if (layers.empty() || width == 0 || height == 0) return;
    const Target& target = *layers.back().target;
    const double pixel_x = width / target.texture.width, pixel_y = height / target.texture.height;
    // A view that stands between two pixels would let sprites jump by one against each other.
    if (pixel_x == 1 && angle == 0) x = std::floor(x + 0.5 + nudge);
    if (pixel_y == 1 && angle == 0) y = std::floor(y + 0.5 + nudge);

    const double turn_x = std::cos(angle * degrees), turn_y = std::sin(angle * degrees);
    // An area 320 wide gives 2 / 320 = 0.00625 a pixel, so its middle, 160, lands on 0 and its
    // left edge on -1, plus the nudge. For the window, down is negative, which puts the first row
    // at the top.
    const double across = 2 / width, down = (target.upside_down ? -2 : 2) / height;
    const double middle_x = x + width / 2, middle_y = y + height / 2;
    Placing& placing = layers.back().placing;
    placing.xx = turn_x * across;
    placing.yx = -turn_y * across;
    placing.xy = turn_y * down;
    placing.yy = turn_x * down;
    // The nudge is measured in the target's pixels, hence pixel_x: in an area twice as wide as the
    // target it is twice as much of the area's units.
    placing.x0 = nudge * pixel_x * across - placing.xx * middle_x - placing.yx * middle_y;
    placing.y0 = nudge * pixel_y * down - placing.xy * middle_x - placing.yy * middle_y;

    // Half the sides of the upright box around the turned area. At 90 degrees width and height
    // change places.
    const double reach_x = (std::abs(turn_x * width) + std::abs(turn_y * height)) / 2;
    const double reach_y = (std::abs(turn_y * width) + std::abs(turn_x * height)) / 2;
    // The casts cut towards zero, which the extra pixels make up for: an unturned 320 wide area at
    // 0 gives -1 to 322.
    placing.visible = {static_cast<int>(middle_x - reach_x) - 1, static_cast<int>(middle_y - reach_y) - 1,
                       static_cast<int>(middle_x + reach_x) + 2, static_cast<int>(middle_y + reach_y) + 2};
}

Box visible_area() { return layers.empty() ? Box{} : layers.back().placing.visible; }

void set_blend(Blend next) {
    if (next == blend) return;
    flush();
    blend = next;
}

void clear(Color color, double alpha) {
    // Safe to drop, since begin and end flush: all that waits is meant for this same target.
    forget_waiting();  // nothing of it would be seen
    const std::uint32_t shade = tint(color, alpha);
    // Taken from the rounded tint, so that it matches a quad of the same alpha: 0.5 becomes 128,
    // and 128 / 255 is used, not 0.5.
    const float opacity = static_cast<float>(shade >> 24) / 255;
    gl::ClearColor(static_cast<float>(red_of(color)) / 255 * opacity,
                   static_cast<float>(green_of(color)) / 255 * opacity,
                   static_cast<float>(blue_of(color)) / 255 * opacity, opacity);
    gl::Clear(GL_COLOR_BUFFER_BIT);
}

namespace {

// Needs a layer, which neither quad nor shape checks; drawing tells whether there is one. False
// means that the box around the corners misses the target. A turned quad near a corner may pass
// and still not be seen.
bool place(const Corners& corners, Vertex (&placed)[4]) {
    const Placing& placing = layers.back().placing;
    float left = 2, right = -2, top = 2, bottom = -2;
    for (std::size_t i = 0; i < 4; ++i) {
        const auto [x, y] = corners[i];
        Vertex& vertex = placed[i];
        vertex.x = static_cast<float>(placing.xx * x + placing.yx * y + placing.x0);
        vertex.y = static_cast<float>(placing.xy * x + placing.yy * y + placing.y0);
        left = std::min(left, vertex.x), right = std::max(right, vertex.x);
        top = std::min(top, vertex.y), bottom = std::max(bottom, vertex.y);
    }
    return left < 1 && right > -1 && top < 1 && bottom > -1;
}

void take(Texture& next) {
    flush();
    texture = &next;
}

// Software renderers are fast with upright rectangles, until one of them reaches beyond the edge.
void cut_at_edges(Vertex (&quad)[4]) {
    auto& [top_left, top_right, bottom_right, bottom_left] = quad;
    const auto beyond = [](float at) { return at < -1 || at > 1; };
    if (!beyond(top_left.x) && !beyond(top_left.y) && !beyond(bottom_right.x) && !beyond(bottom_right.y))
        return;
    if (top_left.x != bottom_left.x || top_right.x != bottom_right.x || top_left.y != top_right.y ||
        bottom_left.y != bottom_right.y)
        return;  // it is turned
    // Copies, because the loop overwrites the corners that it measures from.
    const Vertex whole_from = top_left, whole_to = bottom_right;
    const float u_per_x = (whole_to.u - whole_from.u) / (whole_to.x - whole_from.x);
    const float v_per_y = (whole_to.v - whole_from.v) / (whole_to.y - whole_from.y);
    for (Vertex& vertex : quad) {
        vertex.x = std::clamp(vertex.x, -1.0f, 1.0f);
        vertex.y = std::clamp(vertex.y, -1.0f, 1.0f);
        vertex.u = whole_from.u + (vertex.x - whole_from.x) * u_per_x;
        vertex.v = whole_from.v + (vertex.y - whole_from.y) * v_per_y;
    }
}

void add(const Vertex (&placed)[4]) {
    // The index buffer reaches no further. Flushing before the insertion also resets
    // waiting_tinted, so this quad's tint counts for the new batch.
    if (waiting.size() == quads_a_call * 4) flush();
    waiting.insert(waiting.end(), placed, placed + 4);
    for (const Vertex& vertex : placed) waiting_tinted |= vertex.tint != 0xffffffff;
}

}  // namespace

// texels is the part to show, measured on the whole texture and not from the patch's corner. Quads
// outside the view return before they could force a flush.
void quad(const Patch& patch, const Box& texels, const Corners& corners, std::uint32_t tint) {
    Vertex placed[4];
    if (!place(corners, placed)) return;
    if (patch.texture != texture) take(*patch.texture);
    // Asked after take, when nothing from the old texture waits any more. Shaders without an area
    // uniform let patches from all over a page share one call.
    if (shader().area >= 0 && !(texture_area == patch.area)) {
        flush();
        texture_area = patch.area;
    }
    const auto width = static_cast<float>(texture->width), height = static_cast<float>(texture->height);
    const float left = static_cast<float>(texels.left) / width,
                right = static_cast<float>(texels.right) / width;
    const float top = static_cast<float>(texels.top) / height,
                bottom = static_cast<float>(texels.bottom) / height;
    placed[0].u = left, placed[0].v = top;
    placed[1].u = right, placed[1].v = top;
    placed[2].u = right, placed[2].v = bottom;
    placed[3].u = left, placed[3].v = bottom;
    for (Vertex& vertex : placed) vertex.tint = tint;
    cut_at_edges(placed);
    add(placed);
}

void shape(const Corners& corners, const Tints& tints) {
    Vertex placed[4];
    if (!place(corners, placed)) return;
    // A page that is already in use and has white texels serves shapes as well, so sprites and
    // shapes can mix in one call.
    if (!texture || texture->white.empty()) take(atlas::page());
    const Box& white = texture->white;
    for (std::size_t i = 0; i < 4; ++i) {
        // All four corners read the same point in the middle of the white, so neither filtering
        // nor cutting at the edges can bring in a neighbour.
        placed[i].u = static_cast<float>(white.left + white.right) / 2 / static_cast<float>(texture->width);
        placed[i].v = static_cast<float>(white.top + white.bottom) / 2 / static_cast<float>(texture->height);
        placed[i].tint = tints[i];
    }
    if (tints[0] == tints[2]) cut_at_edges(placed);  // a gradient would need new colours
    add(placed);
}

// Frames

void begin_frame() {
    flush();
    layers.clear();
    programs.clear();
    blend = Blend::normal;
    texture = nullptr;
    calls = 0;
    atlas::begin_frame();
}

void end_frame() {
    flush();
    layers.clear();
    calls_last_frame = calls;
    ++frame;
}

int draw_calls() { return calls_last_frame; }

// Draws the whole picture and flushes before it returns, so on may be a temporary, such as the
// result of window. The blend mode is put back for the caller.
void show(Target& picture, const Target& on, const Box& where) {
    begin(on);
    // The rest around the picture becomes black. If the picture covers everything, clearing would
    // be wasted.
    if (!(where == Box{0, 0, on.texture.width, on.texture.height})) clear(c_black, 1);
    const Box all{0, 0, picture.texture.width, picture.texture.height};
    const auto width = static_cast<float>(all.width()), height = static_cast<float>(all.height());
    const bool exact = all.width() == where.width() && all.height() == where.height();
    // From 320 to 800 pixels the scale is 2.5, so texels stay flat within 0.5 - 0.5 / 2.5 = 0.2 +
    // 0.1 = 0.3 of their middle and mix beyond it. A smaller copy keeps scale 1. The mixing needs
    // a picture made smooth.
    if (!exact) {
        set(enlarging, "size", 2, {width, height});
        set(enlarging, "scale", 2,
            {std::max(1.0f, static_cast<float>(where.width()) / width),
             std::max(1.0f, static_cast<float>(where.height()) / height)});
        begin(enlarging);
    }
    const Blend blend_before = blend;
    set_blend(copy);
    // Without the nudge, which would mix in a trace of the neighbours
    const double left = where.left - nudge, top = where.top - nudge;
    quad({&picture.texture, all}, all, Pivot(left, top, {}).box(0, 0, where.width(), where.height()),
         0xffffffff);
    set_blend(blend_before);
    // Does nothing if the sizes matched and it was not begun.
    end(enlarging);
    end(on);
}

// The generation stays 0, so lost is true for it and free never deletes the window's framebuffer.
// Its texture has a size but no id, and can't be drawn from.
Target window(int width, int height) {
    Target target;
    target.texture.width = width;
    target.texture.height = height;
    target.framebuffer = window_framebuffer;
    target.upside_down = true;
    return target;
}

}  // namespace canvas
