#pragma once
// The few forms that everything is made of. Each stands on (0, 0, 0).
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

struct Mesh {
  struct Corner {
    glm::vec3 at, normal;
    glm::vec2 texture{0};  // 0..1, from the top left
  };
  std::vector<Corner> corners;
  std::vector<int> triangles;       // three corners each
  std::vector<glm::vec2> footprint;  // x and z of its outline on the ground, in order around
  glm::vec3 min{0}, max{0};

  // A pillar with so many sides, the top of another size than the bottom: 1 is straight, 0 on both axes a point, on one
  // a ridge. Many sides make it round.
  static Mesh pillar(glm::vec3 size, int sides, glm::vec2 top);
  static Mesh box(glm::vec3 size, glm::vec2 top);
  static Mesh ball(glm::vec3 size);
  static Mesh ground(glm::vec2 size, bool round);  // in many small parts: light and mist differ over a wide one
  static Mesh card(glm::vec2 size);                // upright, seen from where its forward direction comes

private:
  static Mesh standing(std::vector<glm::vec2> outline, float height, glm::vec2 top, bool smooth);
  int add(glm::vec3 at, glm::vec3 normal, glm::vec2 texture = {});
  void triangle(int a, int b, int c);
  void finish();
};
