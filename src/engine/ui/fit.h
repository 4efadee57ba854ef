#pragma once
// Gives its object the size that its text or image would like to have; or has a picture cover all of its parent, undistorted:
// what doesn't fit lies beyond the edges.
#include "engine/ui/arranger.h"

namespace ui {

class Fit : public Arranger {
public:
  void set(bool width, bool height);
  void setCover();
  void arrange() override;

protected:
  void copyFrom(const Component& other) override;

private:
  bool width_ = true, height_ = true, covers_ = false;
};

}  // namespace ui
