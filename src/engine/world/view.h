#pragma once
// Draws the image of one camera. While the camera doesn't move, caches an image of the shapes that don't move, and redraws
// only the moving shapes. The edges in the cached image become smooth within a few frames.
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
  Raster background_;  // cached image of all shapes that don't move
  int samples_ = 0;    // number of samples (slightly shifted images) whose average is in `background_`
  Raster sample_;
  Raster all_;
  Tiles covered_;  // area that the moving shapes covered in the last frame
  std::shared_ptr<Texture> picture_;
  bool glows_ = false;

  void drawBackground(const Shapes& shapes, bool anew);
  void show(const std::vector<Tiles::Area>& areas);
  Color behind(int row) const;  // background colour in this row of pixels
};

}  // namespace world
