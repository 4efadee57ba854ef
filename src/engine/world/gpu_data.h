#pragma once
// Copies of meshes and shapes on the GPU. Only changes are copied again. OpenGL's context must be current in all
// functions, also in constructors and destructors.
#include <algorithm>
#include <array>
#include <cstdint>
#include <glm/vec4.hpp>
#include <vector>

#include "engine/gl.h"
#include "engine/world/lens.h"
#include "engine/world/shape.h"

namespace world {

// The meshes of one or more shapes.
class GpuMeshes {
public:
  GpuMeshes();

  struct Size {
    std::size_t corners = 0, indices = 0;  // there are three indices per triangle
  };
  Size size() const { return {corners_.size(), indices_.size()}; }
  void add(const Mesh& mesh, std::size_t shape);  // `shape`: index of the shape in GpuShapes, relative to the first one
  void cut(Size size);                            // removes the meshes that were added after the size was this
  void upload();
  void draw(std::size_t firstIndex, std::size_t indices, std::size_t copies = 1) const;

private:
  struct Corner {
    glm::vec3 at;
    std::array<std::int8_t, 4> normal;
    glm::vec2 texture;
    Color color;
    std::array<std::uint8_t, 4> bones, weights;
    std::uint32_t shape;
  };
  template <class T>
  class Buffer {
  public:
    gl::Buffer onGpu;
    void upload(GLenum kind, const std::vector<T>& all);
    void cut(std::size_t size) { uploaded_ = std::min(uploaded_, size); }

  private:
    std::size_t capacity_ = 0, uploaded_ = 0;
  };

  gl::VertexArray array_;
  std::vector<Corner> corners_;
  std::vector<std::uint32_t> indices_;
  Buffer<Corner> cornerBuffer_;
  Buffer<std::uint32_t> indexBuffer_;
};

// The colours, light and bones of all shapes that a camera sees, in a texture from which the shaders read them. Each shape has
// five values: its tint, the direction of the sunlight, the light of the sun, the light of the sky, and what remains of the light
// in its shadow. Then follow three values for each bone, the rows of its matrix.
class GpuShapes {
public:
  static constexpr std::size_t sizeOf(std::size_t bones) { return 5 + 3 * bones; }

  void clear();
  std::size_t size() const { return values_.size(); }
  void add(const Shape& shape, const Lens& lens);
  void upload();  // also binds the texture to unit 1

private:
  static constexpr std::size_t width = 1024;  // of the texture; shaders.h has the same number

  gl::Texture texture_;
  std::size_t rows_ = 0;
  std::vector<glm::vec4> values_, uploaded_;
};

// True if SDL keeps its textures as BGRA instead of RGBA. Then the world is drawn as BGRA, too, because both share textures: all
// its colours must pass through ordered(). Set it before the first image is drawn.
inline bool isBgra = false;
inline Color ordered(Color color) { return isBgra ? Color{color.b, color.g, color.r, color.a} : color; }
inline glm::vec4 shares(Color color) {
  const auto [r, g, b, a] = ordered(color);
  return glm::vec4(r, g, b, a) / 255.0f;
}

}  // namespace world
