#pragma once
// Sets the opacity of an object and everything below it in the tree.
#include "engine/ui/visual.h"

namespace ui {

class AlphaGroup : public Visual {
public:
  float alpha() const { return alpha_; }
  void setAlpha(float alpha);
  bool hit() const { return hit_; }  // false: the object and everything below it can't be touched
  void setHit(bool hit);

protected:
  void changeView(View& view) override;
  void copyFrom(const Component& other) override;

private:
  float alpha_ = 1;
  bool hit_ = true;
};

}  // namespace ui
