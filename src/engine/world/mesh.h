#pragma once
// The few forms that everything is made of. Each stands on (0, 0, 0).
#include <array>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

namespace world {

struct Mesh {
  struct Corner {
    glm::vec3 at, normal;
    glm::vec2 texture{0};  // 0..1, from the top left
  };
  std::vector<Corner> corners;
  std::vector<std::array<int, 3>> triangles;  // seen from outside all turn the same way round

  // The top has another size than the bottom: 1 is straight, 0 on both axes a point, on one a ridge. From ten sides on a
  // pillar is round.
  static Mesh box(glm::vec3 size, glm::vec2 top);
  static Mesh pillar(glm::vec3 size, int sides, glm::vec2 top);
  static Mesh ball(glm::vec3 size);
  // Steeper towards the ridge, which is as long as this share of it, and turned up at the corners.
  static Mesh roof(glm::vec3 size, float ridge, float upturn);
  static Mesh ground(glm::vec2 size, glm::ivec2 parts, bool round);
  // Flat ones, one behind the other, pointing forward: how wide they are, how far apart, and the length of the row.
  static Mesh arrows(glm::vec3 size);
  static Mesh card(glm::vec2 size);  // upright, seen from where its forward direction comes

private:
  static Mesh standing(const std::vector<glm::vec2>& outline, float height, glm::vec2 top, bool smooth);
  void expect(std::size_t corners, std::size_t triangles);
  int add(glm::vec3 at, glm::vec3 normal, glm::vec2 texture = {});
  void triangle(int a, int b, int c);
  void facet(glm::vec3 a, glm::vec3 b, glm::vec3 c, glm::vec3 d, glm::vec3 outside);  // in order around
};

}  // namespace world
