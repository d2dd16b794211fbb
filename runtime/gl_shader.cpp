/*
 * Builds fragment shader sources and passes them, with their uniforms and textures, to the canvas.
 * A Shader starts with just a name; the first begin() on an open canvas reads its text from disk
 * and keeps it in the program for later calls. Uniforms are given as doubles and go on as floats.
 */
#include <fstream>
#include <iterator>

#include "runtime/data_folder.h"
#include "runtime/gl_atlas.h"
#include "runtime/log.h"

static std::string& folder() {
    static std::string path = data_folder() + "/shaders";
    return path;
}

void set_shader_folder(const std::string& path) { folder() = path; }

// A file that can't be read is logged and gives an empty text, so begin() still goes ahead.
static std::string read(const std::string& path) {
    std::ifstream file(path, std::ios::binary);
    if (!file) log_line(concat(path, " can't be read"));
    return {std::istreambuf_iterator<char>(file), {}};
}

struct Shader::Data {
    canvas::Program program;
};

Shader::Shader(std::string_view name) : data_(new Data) { data_->program.name = name; }
Shader::~Shader() { canvas::free(data_->program); }

void Shader::begin() {
    if (!canvas::is_open()) return;
    canvas::Program& program = data_->program;
    if (program.source.empty())
        program.source = read(data_folder() + "/shaders/prelude.glsl") + "#line 1\n" +
                         read(folder() + "/" + program.name + ".frag");
    canvas::begin(program);
}

void Shader::end() { canvas::end(data_->program); }

void Shader::set(std::string_view uniform, double a) {
    canvas::set(data_->program, uniform, 1, {static_cast<float>(a)});
}
void Shader::set(std::string_view uniform, double a, double b) {
    canvas::set(data_->program, uniform, 2, {static_cast<float>(a), static_cast<float>(b)});
}
void Shader::set(std::string_view uniform, double a, double b, double c) {
    canvas::set(data_->program, uniform, 3,
                {static_cast<float>(a), static_cast<float>(b), static_cast<float>(c)});
}
void Shader::set(std::string_view uniform, double a, double b, double c, double d) {
    canvas::set(data_->program, uniform, 4,
                {static_cast<float>(a), static_cast<float>(b), static_cast<float>(c), static_cast<float>(d)});
}

void Shader::set_texture(std::string_view sampler, Sprite sprite, int frame) {
    if (sprite && canvas::is_open())
        canvas::set_texture(data_->program, sampler, atlas::alone(sprite, frame).id);
}
void Shader::set_texture(std::string_view sampler, const Surface& surface) {
    canvas::set_texture(data_->program, sampler, surface.lost() ? 0 : surface.data_->target.texture.id);
}
