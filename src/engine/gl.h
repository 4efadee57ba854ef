#pragma once
// Owns objects of OpenGL ES 3.0. Their context must be current when they are used or destroyed.
#if __has_include(<OpenGLES/ES3/gl.h>)  // iOS
#include <OpenGLES/ES3/gl.h>
#else
#include <GLES3/gl3.h>
#endif

#include <glm/gtc/type_ptr.hpp>
#include <glm/mat4x4.hpp>
#include <utility>

namespace gl {

template <auto create, auto destroy>
class Object {
public:
  Object() { create(1, &id_); }
  ~Object() { destroy(1, &id_); }  // ignores 0
  Object(Object&& other) noexcept : id_(std::exchange(other.id_, 0)) {}
  Object& operator=(Object&& other) noexcept {
    std::swap(id_, other.id_);
    return *this;
  }
  operator GLuint() const { return id_; }

private:
  GLuint id_ = 0;
};

using Buffer = Object<glGenBuffers, glDeleteBuffers>;
using Framebuffer = Object<glGenFramebuffers, glDeleteFramebuffers>;
using Renderbuffer = Object<glGenRenderbuffers, glDeleteRenderbuffers>;
using Texture = Object<glGenTextures, glDeleteTextures>;
using VertexArray = Object<glGenVertexArrays, glDeleteVertexArrays>;

class Program {
public:
  // Both shaders begin with `defines`. Throws std::runtime_error with the compiler's message if the driver can't compile them.
  Program(const char* vertexShader, const char* fragmentShader, const char* defines = "");
  ~Program() { glDeleteProgram(id_); }
  Program(const Program&) = delete;

  void use() const { glUseProgram(id_); }
  // These functions set a uniform variable of the program, which must be in use.
  void set(const char* name, int value) const { glUniform1i(at(name), value); }
  void set(const char* name, float value) const { glUniform1f(at(name), value); }
  void set(const char* name, glm::vec2 value) const { glUniform2fv(at(name), 1, glm::value_ptr(value)); }
  void set(const char* name, glm::vec3 value) const { glUniform3fv(at(name), 1, glm::value_ptr(value)); }
  void set(const char* name, glm::vec4 value) const { glUniform4fv(at(name), 1, glm::value_ptr(value)); }
  void set(const char* name, const glm::mat4& value) const { glUniformMatrix4fv(at(name), 1, GL_FALSE, glm::value_ptr(value)); }

private:
  GLuint id_;

  GLint at(const char* name) const { return glGetUniformLocation(id_, name); }
};

}  // namespace gl
