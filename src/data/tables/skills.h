/*
 * Declares plain row structs, which hold values and no logic, and one shared dictionary for each
 * of them. In a new row, numbers start at 0 and some strings start as the text "0".
 */
#pragma once
// Skills of generals, and buffs. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A skill of generals.
struct ConfigSkill {
  std::int32_t Id{};
  std::string Name, Desc;
  std::string Icon;
  std::int32_t Quality{};
  std::int32_t SkillType{};
  std::int32_t UseType{};
  std::int32_t RangeType{}, RangeValue{};
  std::int32_t EffectType{};
  std::int32_t UseNum{};
  double Time{};
  std::int32_t SkillTemplate{};
  std::string NameResource1, NameResource2;
};

// A skill at one of its ten levels.
struct ConfigSkillData {
  std::int32_t Id{};
  // Separate from this row's own Id, because a skill has a row for each of its levels.
  std::int32_t SkillID{};
  std::string Desc;
  std::int32_t Cost{};
  double Usevalue{};
  std::string SkillEffect = "0";
  // These are strings although their names speak of ids, so code that needs numbers has to convert
  // them.
  std::string AfterBuffId = "0", AfterSelfBuffId = "0", AfterFriendBuffId = "0", AfterEnemyBuffId = "0";
  double DataA{}, DataB{}, DataC{}, DataD{};
  double BreakDataA{}, BreakDataB{}, BreakDataC{}, BreakDataD{};
  std::int32_t EnlargeCondition{}, EnlargeValue{};
  std::int32_t PassiveAction1{}, PassiveAction2{}, PassiveAction3{};
  std::string PassiveCondition1 = "0", PassiveCondition2 = "0", PassiveCondition3 = "0", PassiveEffect1 = "0",
              PassiveEffect2 = "0", PassiveEffect3 = "0";
};

// A buff: an effect on an army in battle.
struct ConfigBuff {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::int32_t BuffType{};
  std::int32_t Pile{};
  std::int32_t ReplaceRule{}, Priority{};
  double Time{};
  std::int32_t EffectType{};
  double EffectValue{};
  std::int32_t EffectValuePer{};
  double EffectCycle{};
  double EffectTrigger{};
  std::string Resource = "0";
};

// An action script, which animates a skill.
struct ConfigTemplace {
  // Spelled in lower case, unlike Id in the other structs here.
  std::int32_t id{};
  std::int32_t SkillTemplate{};
  std::string TemplateName;
  std::string EffSpell = "0", EffFly = "0", EffHit = "0";
};

namespace ConfigUtil {

// Holds ConfigSkill rows, despite the name. The rows of type ConfigSkillData are in
// mConfigSkillDataData, because each variable's name is the type's name plus "Data".
inline constinit const DataConfigDictionary<ConfigSkill> mConfigSkillData;
inline constinit const DataConfigDictionary<ConfigSkillData> mConfigSkillDataData;
inline constinit const DataConfigDictionary<ConfigBuff> mConfigBuffData;
inline constinit const DataConfigDictionary<ConfigTemplace> mConfigTemplaceData;

}  // namespace ConfigUtil
