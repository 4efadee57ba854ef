#pragma once
// Turns shapes into the triangles that a camera sees of them.
#include <vector>

#include "engine/world/lens.h"
#include "engine/world/raster.h"
#include "engine/world/shape.h"

namespace world {

class Drawing {
public:
  Drawing(const Lens& lens, const std::vector<const Shape*>& shapes);

  void draw(Raster& raster) const { raster.draw(triangles_, pictures_); }
  Tiles covered() const;  // where it draws

private:
  const Lens& lens_;
  std::vector<std::vector<Raster::Triangle>> triangles_;  // of some shapes each, then their shadows
  std::vector<Raster::Picture> pictures_;

  class Part;
};

}  // namespace world
