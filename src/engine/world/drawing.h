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

  void draw(Raster& raster) const { raster.draw(triangles_); }
  Tiles covered() const;  // areas of the image that contain shapes or shadows

private:
  const Lens& lens_;
  Raster::Triangles triangles_;

  class Part;
};

}  // namespace world
