/*
 * Keeps the toggles in the order in which they joined, and asks each for its state when needed.
 */
#include "engine/ui/toggle_group.h"

#include <algorithm>

#include "engine/ui/toggle.h"

namespace ui {

Toggle* ToggleGroup::chosen() const {
  const auto on = std::ranges::find_if(members_, [](const auto& member) { return member && member->on(); });
  return on == members_.end() ? nullptr : on->get();
}

void ToggleGroup::join(Toggle& toggle) {
  leave(toggle);
  members_.emplace_back(toggle);
}

void ToggleGroup::leave(Toggle& toggle) {
  std::erase_if(members_, [&](const auto& member) { return !member || member == &toggle; });
}

void ToggleGroup::turnOffOthers(Toggle& toggle) {
  // Loops over a copy, because setOn() calls `changed`, whose receivers may alter members_.
  for (const auto& member : std::vector(members_))
    if (member && !(member == &toggle)) member->setOn(false);
}

}  // namespace ui
