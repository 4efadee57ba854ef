#pragma once
// Allows only one of its toggles to be on.
#include <vector>

#include "engine/component.h"

namespace ui {

class Toggle;

class ToggleGroup : public Component {
public:
  bool allowNone = false;  // true: a click can turn off the chosen toggle
  Toggle* chosen() const;

protected:
  void copyFrom(const Component& other) override { allowNone = static_cast<const ToggleGroup&>(other).allowNone; }

private:
  friend class Toggle;
  std::vector<Ref<Toggle>> members_;

  void join(Toggle& toggle);
  void leave(Toggle& toggle);
  void turnOffOthers(Toggle& toggle);
};

}  // namespace ui
