#pragma once
// Gives an object the size of its text or image. After setCover(), the object covers its whole parent instead, without distorting
// the image.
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
