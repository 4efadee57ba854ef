#pragma once
// What one camera sees, as a picture. What stands still is kept from frame to frame; only what moves is drawn anew. While
// the camera rests, the edges become smooth.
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
  const std::shared_ptr<Texture>& draw(const Camera& camera, const Space& space);

private:
  using Shapes = std::vector<const Shape*>;
  using Looks = std::vector<std::pair<std::int32_t, std::uint32_t>>;  // which shapes, and how they looked

  Lens lens_;
  Looks still_, moving_;
  Raster background_;  // all that stands still
  int samples_ = 0;    // views that it is mixed of
  Raster sample_;
  Raster all_;
  Tiles covered_;  // by what moves
  std::shared_ptr<Texture> picture_;
  bool glows_ = false;

  void drawBackground(const Shapes& shapes, bool anew);
  void show(const std::vector<Tiles::Area>& areas);
  Color behind(int row) const;  // what there is where nothing stands
};

}  // namespace world
