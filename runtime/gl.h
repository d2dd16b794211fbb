#pragma once

#define GL_GLEXT_PROTOTYPES
#include <SDL_opengl.h>

#include <string>

// OpenGL as far as the renderer uses it: what 3.3 core and ES 3.0 have in common. All functions come from the
// system at run time, so nothing links against a particular OpenGL.
#define GL_FUNCTIONS(X)        \
    X(ActiveTexture)           \
    X(AttachShader)            \
    X(BindAttribLocation)      \
    X(BindBuffer)              \
    X(BindFramebuffer)         \
    X(BindTexture)             \
    X(BindVertexArray)         \
    X(BlendEquation)           \
    X(BlendFuncSeparate)       \
    X(BufferData)              \
    X(CheckFramebufferStatus)  \
    X(Clear)                   \
    X(ClearColor)              \
    X(CompileShader)           \
    X(CreateProgram)           \
    X(CreateShader)            \
    X(DeleteFramebuffers)      \
    X(DeleteProgram)           \
    X(DeleteShader)            \
    X(DeleteTextures)          \
    X(DrawRangeElements)       \
    X(Enable)                  \
    X(EnableVertexAttribArray) \
    X(FramebufferTexture2D)    \
    X(GenBuffers)              \
    X(GenFramebuffers)         \
    X(GenTextures)             \
    X(GenVertexArrays)         \
    X(GetIntegerv)             \
    X(GetProgramInfoLog)       \
    X(GetProgramiv)            \
    X(GetShaderInfoLog)        \
    X(GetShaderiv)             \
    X(GetString)               \
    X(GetUniformLocation)      \
    X(IsTexture)               \
    X(LinkProgram)             \
    X(ReadPixels)              \
    X(ShaderSource)            \
    X(TexImage2D)              \
    X(TexParameteri)           \
    X(TexSubImage2D)           \
    X(Uniform1f)               \
    X(Uniform1i)               \
    X(Uniform2f)               \
    X(Uniform3f)               \
    X(Uniform4f)               \
    X(UseProgram)              \
    X(VertexAttribPointer)     \
    X(Viewport)

namespace gl {

#define DECLARE_GL(name) extern decltype(&::gl##name) name;
GL_FUNCTIONS(DECLARE_GL)
#undef DECLARE_GL

extern bool embedded;  // ES, as on phones

bool load(void* (*find)(const char* name));  // of the current context; false, if one is missing

// Both sources without their version line. 0, with a line in the log, if it can't be built.
GLuint build_program(const std::string& vertex, const std::string& fragment, const std::string& name);

}  // namespace gl
