#include "data/ConfigUtil.h"

#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"

namespace {
const script::Class<void> exposed{"ConfigUtil", {{"ReInit", ConfigUtil::ReInit}, {"LoadBigConfig", ConfigUtil::LoadBigConfig}}};
}

void ConfigUtil::ReInit() {
  HOTFIX();
  ++generation;
}

void ConfigUtil::LoadBigConfig() {
  HOTFIX();
  // ConfigSkillData, ConfigMonster, ConfigBuff, ConfigSkill, ConfigScience and ConfigStage belong here as soon as they have
  // columns.
  mConfigBuildingData.size();
  mConfigWarriorData.size();
  mConfigItemData.size();
}
