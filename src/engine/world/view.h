#pragma once
// What one camera sees, as a picture. What stands still is kept from frame to frame; only what moves is drawn anew.
#include <cstdint>
#include <memory>
#include <utility>
#include <vector>

#include "engine/texture.h"
#include "engine/world/lens.h"
#include "engine/world/raster.h"

namespace world {

class Shape;
class Space;

class View {
public:
  const std::shared_ptr<Texture>& draw(const Camera& camera, const Space& world);

private:
  struct Layer {
    std::vector<std::pair<std::int32_t, std::uint32_t>> content;  // the shapes on it, and how they looked
    Raster raster;
  };
  Lens lens_;
  Layer still_, all_;
  std::shared_ptr<Texture> picture_;

  void paint(Raster& raster, const std::vector<const Shape*>& shapes) const;
  void show(const Raster& raster);
};

}  // namespace world
