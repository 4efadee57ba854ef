#pragma once
// Turns shapes into the triangles that a camera sees of them.
#include <array>
#include <glm/vec3.hpp>
#include <vector>

#include "engine/world/lens.h"
#include "engine/world/raster.h"
#include "engine/world/shape.h"

namespace world {

class Drawing {
public:
  explicit Drawing(const Lens& lens) : lens_(lens) {}

  void expect(const std::vector<const Shape*>& shapes);  // makes room for them
  void add(const Shape& shape);
  void addShadow(const Shape& shape);
  void draw(Raster& raster) const { raster.draw(triangles_, pictures_); }
  Tiles covered() const;  // where it draws

private:
  using Corners = std::array<int, 3>;

  const Lens& lens_;
  std::vector<Raster::Triangle> triangles_;
  std::vector<Raster::Picture> pictures_;

  // The shape that is being added.
  std::vector<glm::vec3> seen_;
  std::vector<Raster::Point> points_;
  bool whole_ = true;  // nothing of it lies behind the lens

  void addSolid(const Shape& shape);
  void addPicture(const Shape& shape);
  std::vector<glm::vec3> turned(const Shape& picture) const;
  void project(const std::vector<glm::vec3>& world);

  // The triangle lacks its points. One that reaches behind the lens is cut, and may become two.
  template <class Triangle>
  void add(const Corners& corners, Triangle triangle, std::vector<Triangle>& to) const;
};

}  // namespace world
