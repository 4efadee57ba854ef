#include "battle/control/army_building.h"

#include "battle/control/BattleData.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillInfo.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/split.h"

namespace {

using Skills = std::vector<std::unique_ptr<SkillInfo>>;

std::unique_ptr<GroupInfo> group(std::int64_t id, int position, int look) {
  const auto* row = ConfigUtil::mConfigWarriorData[look];
  if (!row) return nullptr;
  auto made = std::make_unique<GroupInfo>();
  made->ID = id;
  made->posIndex = position;
  made->eneral = {.ID = id, .Name = row->Name, .mWariorInfo = row, .mSoldierInfo = ConfigUtil::mConfigSoldiersData[row->Soldiers]};
  return made;
}

void learn(Skills& skills, int id) {
  if (auto skill = id ? SkillInfo::NewSkill(id) : nullptr) skills.push_back(std::move(skill));
}

// What works by itself every few seconds: slots that wait for nothing but the time, "9003_2500".
std::vector<LoopDataInfo> GetLoopDataByPassive(const Skills& skills) {
  std::vector<LoopDataInfo> loops;
  const auto look = [&](SkillInfo& skill, int action, const std::string& condition, const std::string& effect) {
    const auto parts = split(condition, '_');
    if (action != PassiveEvents::Loop || parts.size() < 2 || parts[0] != "9003") return;
    loops.push_back({.gInfo = &skill, .gInterval = parseFloat(parts[1]).value_or(0) * 0.001f, .gPassiveEffect = effect});
  };
  for (const auto& skill : skills) {
    const auto& row = *skill->mSkillConfigData;
    look(*skill, row.PassiveAction1, row.PassiveCondition1, row.PassiveEffect1);
    look(*skill, row.PassiveAction2, row.PassiveCondition2, row.PassiveEffect2);
    look(*skill, row.PassiveAction3, row.PassiveCondition3, row.PassiveEffect3);
  }
  return loops;
}

}  // namespace

std::unique_ptr<GroupInfo> army_building::general(const CLS_WarriorInfo& info, int position, Battle::ADCampType side,
                                                  Battle::ControlType led) {
  auto made = group(info.Id, position, info.ConfigId);
  if (!made) return nullptr;
  auto& general = made->eneral;
  if (!info.MarkName.empty()) general.Name = info.MarkName;
  general.Level = info.Level, general.Exp = info.Exp;
  general.mCombatPower = info.CombatPower;

  auto& state = made->soldierFormation;
  state.mADCamp = side;
  state.mCtrType = led;
  for (const auto& skill : info.ListSkill) learn(state.mSkillList, skill.SkillId * 1000 + skill.Level);
  state.gLoopDataList = GetLoopDataByPassive(state.mSkillList);

  const CombatPropertyData properties(info.CombatProperty);
  state.mBattleAttribute.Initialization(properties, info.CombatPower, properties.Hp);
  state.mBattleAttribute.SetAngerMax(BattleData::gMaxAnger);
  if (led == Battle::ControlType::Player) state.mBattleAttribute.setAnger(properties.ComeAnger);
  return made;
}

std::unique_ptr<GroupInfo> army_building::monster(const ConfigMonster& row, int number, int position, int troops) {
  auto made = group(number, position, row.Warriorid);
  if (!made) return nullptr;
  made->eneral.Level = row.Level;

  auto& state = made->soldierFormation;
  state.mADCamp = Battle::ADCampType::Def;
  learn(state.mSkillList, row.NormalAttack);
  learn(state.mSkillList, row.Skill);
  for (const int skill : splitInts(row.PassiveSkill, '|')) learn(state.mSkillList, skill);
  state.gLoopDataList = GetLoopDataByPassive(state.mSkillList);

  state.mBattleAttribute.Initialization(row, troops);
  state.mBattleAttribute.SetAngerMax(BattleData::gMaxAnger);
  state.mBattleAttribute.setAnger(float(row.PowerStart));
  return made;
}
