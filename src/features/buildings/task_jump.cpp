/*
 * Makes SkipToBuilding callable from scripts. It takes the building that takeSkippedBuilding
 * returns and chooses the button for it; without a building, it does nothing.
 */
#include "features/buildings/task_jump.h"

#include "data/task_lists.h"
#include "engine/log.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"
#include "features/guide/GuideManager.h"

namespace {
const script::Class<void> exposed{"UIDataManager", {{"SkipToBuilding", &UIDataManager::SkipToBuilding}}};
}

void UIDataManager::SkipToBuilding() {
  HOTFIX();
  const auto building = takeSkippedBuilding();
  if (!building) return;
  const int button = GuideManager::Instance().GuideIsEnd() ? building->button : 0;  // the guide points by itself
  notBuilt("CityManager.OpenBuildingJudgment", button);
}
