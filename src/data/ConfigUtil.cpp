#include "data/ConfigUtil.h"

#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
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
  const auto read = [](const auto&... tables) { (tables.size(), ...); };
  read(mConfigSkillDataData, mConfigMonsterData, mConfigBuffData, mConfigSkillData, mConfigBuildingData, mConfigWarriorData,
       mConfigItemData, mConfigScienceData, mConfigStageData);
}
