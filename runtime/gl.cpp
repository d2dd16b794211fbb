/*
 * Looks up the OpenGL functions of the current context and builds shader programs with them.
 * load() has to succeed first: it fills the pointers and picks the version line that compile()
 * puts before each source. A failure on the way to a program is logged, and 0 travels back to the
 * caller.
 */
#include "runtime/gl.h"

#include <cstring>

#include "runtime/log.h"

namespace gl {

// decltype takes just the type of the system's declaration, so the linker is asked for no OpenGL
// function.
#define DEFINE_GL(name) decltype(&::gl##name) name = nullptr;
GL_FUNCTIONS(DEFINE_GL)
#undef DEFINE_GL

bool embedded = false;

namespace {

const char* version_line = "";

GLuint compile(GLenum kind, const std::string& source, const std::string& name) {
    const GLuint shader = CreateShader(kind);
    const char* parts[] = {version_line, source.c_str()};
    ShaderSource(shader, 2, parts, nullptr);
    CompileShader(shader);
    GLint worked = 0;
    GetShaderiv(shader, GL_COMPILE_STATUS, &worked);
    if (worked) return shader;
    char why[2000] = "";
    GetShaderInfoLog(shader, sizeof why, nullptr, why);
    log_line(concat("Shader ", name, " can't be compiled: ", why));
    DeleteShader(shader);
    return 0;
}

}  // namespace

bool load(void* (*find)(const char* name)) {
    const char* missing = nullptr;
// The search goes on after a gap, so the log names the last function that is missing.
#define FIND_GL(name)                                          \
    name = reinterpret_cast<decltype(name)>(find("gl" #name)); \
    if (!name) missing = "gl" #name;
    GL_FUNCTIONS(FIND_GL)
#undef FIND_GL
    if (missing) {
        log_line(concat("This OpenGL has no ", missing));
        return false;
    }
    const char* version = reinterpret_cast<const char*>(GetString(GL_VERSION));
    embedded = version && std::strstr(version, "OpenGL ES");
    version_line =
        embedded ? "#version 300 es\nprecision highp float;\nprecision highp int;\n" : "#version 330 core\n";
    return true;
}

GLuint build_program(const std::string& vertex, const std::string& fragment, const std::string& name) {
    const GLuint vertex_shader = compile(GL_VERTEX_SHADER, vertex, name);
    const GLuint fragment_shader = vertex_shader ? compile(GL_FRAGMENT_SHADER, fragment, name) : 0;
    GLuint program = 0;
    if (fragment_shader) {
        program = CreateProgram();
        AttachShader(program, vertex_shader);
        AttachShader(program, fragment_shader);
        // These places take effect at the next linking, so they must be set before it; the same
        // three in each program let one vertex layout serve them all.
        BindAttribLocation(program, 0, "corner");
        BindAttribLocation(program, 1, "texel");
        BindAttribLocation(program, 2, "color");
        LinkProgram(program);
        GLint worked = 0;
        GetProgramiv(program, GL_LINK_STATUS, &worked);
        if (!worked) {
            char why[2000] = "";
            GetProgramInfoLog(program, sizeof why, nullptr, why);
            log_line(concat("Shader ", name, " can't be linked: ", why));
            DeleteProgram(program);
            program = 0;
        }
    }
    // A linked program holds on to its shaders, so these are really freed together with it.
    if (vertex_shader) DeleteShader(vertex_shader);
    if (fragment_shader) DeleteShader(fragment_shader);
    return program;
}

}  // namespace gl
