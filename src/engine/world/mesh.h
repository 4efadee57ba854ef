#pragma once
// Triangle meshes of the basic shapes in the world. (0, 0, 0) is the middle of a shape's base, or the start of a row of arrows.
#include <array>
#include <cstdint>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

#include "engine/color.h"

namespace world {

struct Mesh {
  struct Corner {
    glm::vec3 at, normal;
    glm::vec2 texture{0};  // position on the texture, 0 to 1 from the top left
    Color color = Color::white;
    // Up to four bones that move the corner, as indices of Shape::bones(). The weights add up to 255.
    std::array<std::uint8_t, 4> bones{}, weights{255, 0, 0, 0};
  };
  std::vector<Corner> corners;
  std::vector<std::array<int, 3>> triangles;  // three indices of `corners`; all triangles have the same winding order

  struct Sphere {
    glm::vec3 middle;
    float radius;
  };
  std::vector<Sphere> spheres;  // one for each bone: contains all corners that the bone moves; radius -1 if there are none
  void enclose();               // updates `spheres`; call this when the mesh is complete

  // Repairs faults of a mesh that its 3D tool doesn't show: pieces that are inside out, and normals that are missing, aren't 1
  // long or point inwards. With `hasTwoSides`, open surfaces, such as capes, become visible from both sides.
  void repair(bool hasTwoSides);

  // `top` is the size of the upper end, relative to the base: 1 gives vertical sides, and 0 a tip. If only one of its two numbers
  // is 0, the upper end is a ridge. A pillar with ten or more sides looks round.
  static Mesh box(glm::vec3 size, glm::vec2 top);
  static Mesh pillar(glm::vec3 size, int sides, glm::vec2 top);
  static Mesh ball(glm::vec3 size);
  // A roof that becomes steeper towards the ridge. `ridge` is the length of the ridge, relative to the roof. `upturn` is the
  // height by which the four corners bend upwards.
  static Mesh roof(glm::vec3 size, float ridge, float upturn);
  static Mesh ground(glm::vec2 size, glm::ivec2 parts, bool round);
  // A row of flat arrows that point forward. `size.x` is the width of an arrow, `size.y` the distance from one arrow to the next,
  // and `size.z` the length of the row.
  static Mesh arrows(glm::vec3 size);
  static Mesh card(glm::vec2 size);  // an upright rectangle that faces backwards (-z)

private:
  static Mesh prism(const std::vector<glm::vec2>& outline, float height, glm::vec2 top, bool smooth);
  void expect(std::size_t corners, std::size_t triangles);
  int add(glm::vec3 at, glm::vec3 normal, glm::vec2 texture = {});
  void triangle(int a, int b, int c);
  // Adds a flat face with the corners a, b, c and d, in this order. `outside` is a direction that points out of the shape.
  void facet(glm::vec3 a, glm::vec3 b, glm::vec3 c, glm::vec3 d, glm::vec3 outside);
};

}  // namespace world
