#pragma once
// Converts shapes into the triangles that a camera sees.
#include <vector>

#include "engine/world/lens.h"
#include "engine/world/raster.h"
#include "engine/world/shape.h"

namespace world {

class Drawing {
public:
  Drawing(const Lens& lens, const std::vector<const Shape*>& shapes);

  void draw(Raster& raster) const { raster.draw(triangles_, textured_); }
  Tiles covered() const;  // areas of the image that contain shapes or shadows

private:
  const Lens& lens_;
  std::vector<std::vector<Raster::Triangle>> triangles_;  // first the triangles of shapes, then those of shadows
  std::vector<Raster::TexturedTriangle> textured_;

  class Part;
};

}  // namespace world
