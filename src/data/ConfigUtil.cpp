#include "data/ConfigUtil.h"

#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"

void ConfigUtil::ReInit() { ++generation; }

void ConfigUtil::LoadBigConfig() {
  const auto read = [](const auto&... tables) { (tables.size(), ...); };
  read(mConfigSkillDataData, mConfigMonsterData, mConfigBuffData, mConfigSkillData, mConfigBuildingData, mConfigWarriorData,
       mConfigItemData, mConfigScienceData, mConfigStageData);
}
