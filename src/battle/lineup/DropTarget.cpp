/*
 * Keeps PreBattleData::mCurBoxObj in step with the finger during a drag, and shows the highlight
 * of that one target.
 */
#include "battle/lineup/DropTarget.h"

#include "engine/ui/stage.h"

bool DropTarget::serves(EWarriorAction drag) const {
  return drag != EWarriorAction::None && (area == EWarriorAction::Action || drag != area);
}

void DropTarget::aim(const std::vector<Ref<DropTarget>>& targets, glm::vec2 finger) {
  // Has to come first: it turns off the old highlight and leaves null if no target fits.
  leave();
  auto& data = PreBattleData::Instance();
  // If areas overlap, the first suitable target in the list wins.
  for (const auto& target : targets) {
    if (!target->serves(data.mCurAction) || !ui::areaOf(target->node()).contains(finger)) continue;
    data.mCurBoxObj = target;
    if (target->highlight) target->highlight->setActive(true);
    return;
  }
}

void DropTarget::leave() {
  auto& target = PreBattleData::Instance().mCurBoxObj;
  if (target && target->highlight) target->highlight->setActive(false);
  target = {};
}
