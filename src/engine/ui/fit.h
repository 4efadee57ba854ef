#pragma once
// Gives its object the size that its text or image would like to have.
#include "engine/ui/arranger.h"

namespace ui {

class Fit : public Arranger {
public:
  void set(bool width, bool height);
  void arrange() override;

protected:
  void copyFrom(const Component& other) override;

private:
  bool width_ = true, height_ = true;
};

}  // namespace ui
