/*
 * Turns a general's record or a monster's table row into a group that can join an army. Both
 * builders take the common part from group, then add the side, skills and attributes. Both return
 * null if the warrior table has no row for the look.
 */
#include "battle/control/army_building.h"

#include "battle/control/BattleData.h"
#include "battle/units/SkillInfo.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/warriors.h"
#include "engine/split.h"

namespace {

using Skills = std::vector<std::unique_ptr<SkillInfo>>;

std::unique_ptr<GroupInfo> group(std::int64_t id, int position, int look) {
  const auto* row = ConfigUtil::mConfigWarriorData[look];
  if (!row) return nullptr;
  auto made = std::make_unique<GroupInfo>();
  made->ID = id;
  made->posIndex = position;
  made->eneral = {
      .ID = id, .Name = row->Name, .mWariorInfo = row, .mSoldierInfo = ConfigUtil::mConfigSoldiersData[row->Soldiers]};
  return made;
}

void learn(Skills& skills, int id) {
  // Id 0 means no skill. A null result from NewSkill is dropped too, so the list holds no empty
  // entries.
  if (auto skill = id ? SkillInfo::NewSkill(id) : nullptr) skills.push_back(std::move(skill));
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
  // Skill 12 at level 3 gets the id 12003, so a level must stay below 1000 to keep ids distinct.
  // The product is calculated in 64 bits before it is narrowed.
  for (const auto& skill : info.ListSkill) learn(state.mSkillList, int(skill.SkillId * 1000LL + skill.Level));

  const CombatPropertyData properties(info.CombatProperty);
  state.mBattleAttribute.Initialization(properties, info.CombatPower, properties.Hp);
  state.mBattleAttribute.SetAngerMax(BattleData::gMaxAnger);
  // Only generals led by a player receive their starting anger here; monsters take theirs from
  // PowerStart.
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
  // The text "5|7" adds two passive skills after the normal attack and the main skill.
  for (const int skill : splitInts(row.PassiveSkill, '|')) learn(state.mSkillList, skill);

  state.mBattleAttribute.Initialization(row, troops);
  state.mBattleAttribute.SetAngerMax(BattleData::gMaxAnger);
  state.mBattleAttribute.setAnger(float(row.PowerStart));
  return made;
}
