#pragma once
// The image that one camera sees. The image of all shapes that stand still is kept, and only moving shapes are redrawn in each
// frame. While the camera stands still, the edges become smooth.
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
  using Looks = std::vector<std::pair<std::int32_t, std::uint32_t>>;  // ids and versions of shapes

  Lens lens_;
  Looks still_, moving_;
  Raster background_;  // all shapes that stand still
  int samples_ = 0;    // number of samples in the background
  Raster sample_;
  Raster all_;
  Tiles covered_;  // area of the moving shapes
  std::shared_ptr<Texture> picture_;
  bool glows_ = false;

  void drawBackground(const Shapes& shapes, bool anew);
  void show(const std::vector<Tiles::Area>& areas);
  Color behind(int row) const;  // colour of a row where nothing is drawn
};

}  // namespace world
