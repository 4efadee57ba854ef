/*
 * Builds a shader program from a vertex and a fragment shader. A shader that doesn't compile isn't
 * noticed at once: linking then fails, and the constructor throws with the logs of both shaders.
 */
#include "engine/gl.h"

#include <array>
#include <stdexcept>
#include <string>

namespace gl {

namespace {

GLuint compiled(GLenum kind, const char* defines, const char* source) {
  const GLuint shader = glCreateShader(kind);
  // The #version line must come first in a shader, so `defines` can only follow it.
  const std::array parts{"#version 300 es\nprecision highp float;\nprecision highp int;\n", defines, source};
  glShaderSource(shader, GLsizei(parts.size()), parts.data(), nullptr);
  glCompileShader(shader);
  return shader;
}

}  // namespace

Program::Program(const char* vertexShader, const char* fragmentShader, const char* defines) : id_(glCreateProgram()) {
  std::string problems;
  for (const auto& [kind, source] : {std::pair(GL_VERTEX_SHADER, vertexShader), {GL_FRAGMENT_SHADER, fragmentShader}}) {
    const GLuint shader = compiled(GLenum(kind), defines, source);
    std::array<char, 1000> message{};
    glGetShaderInfoLog(shader, GLsizei(message.size()), nullptr, message.data());
    problems += message.data();
    glAttachShader(id_, shader);
    glDeleteShader(shader);  // the program keeps it
  }
  glLinkProgram(id_);
  GLint linked = 0;
  glGetProgramiv(id_, GL_LINK_STATUS, &linked);
  if (linked) return;
  // The destructor doesn't run if the constructor throws, so the program is deleted here.
  glDeleteProgram(id_);
  throw std::runtime_error("can't compile a shader: " + problems);
}

}  // namespace gl
