#pragma once
// Skills of generals, and buffs. A string can contain a list: "|" separates its entries, and "_" the parts of an entry.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSkill {
  std::int32_t Id{};
  std::string Name, Desc;  // text keys
  std::string Icon;
  std::int32_t Quality{};
  std::int32_t SkillType{};  // 1: normal attack, 2: active skill that needs rage, 3: passive skill
  std::int32_t UseType{};
  std::int32_t RangeType{}, RangeValue{};    // rule that chooses the targets; number of targets if it chooses them at random
  std::int32_t EffectType{};                 // number of the formula for damage or healing
  std::int32_t UseNum{};                     // how often a passive skill can react to events in a battle; 0: unlimited
  double Time{};                             // seconds that the skill takes
  std::int32_t SkillTemplate{};              // number of the action script that animates the skill; see ConfigTemplace
  std::string NameResource1, NameResource2;  // images of the skill's name, for attackers and for defenders
};

// A skill at one level. The id is SkillID * 1000 + level.
struct ConfigSkillData {
  std::int32_t Id{};
  std::int32_t SkillID{};
  std::string Desc;         // text key
  std::int32_t Cost{};      // price in silver for the next level
  double Usevalue{};        // cooldown in milliseconds; not used
  std::string SkillEffect;  // additional effects of each hit, such as "1203_500|1501_2000": code, then value
  // Buffs that a hit can cause, such as "2001_0_5000|2001_1_10000": ConfigBuff::Id, then 1 for critical hits or 0 for other hits,
  // then the chance in 1/10000.
  std::string AfterBuffId, AfterSelfBuffId, AfterFriendBuffId, AfterEnemyBuffId;
  // Constants of the formulas for damage and healing. BreakDataA to BreakDataD are for damage to walls and towers.
  double DataA{}, DataB{}, DataC{}, DataD{};
  double BreakDataA{}, BreakDataB{}, BreakDataC{}, BreakDataD{};
  std::int32_t EnlargeCondition{}, EnlargeValue{};
  std::int32_t PassiveAction1{}, PassiveAction2{}, PassiveAction3{};  // values of PassiveEvents::Event that trigger the skill
  // Conditions and effects of the passive skill, such as "1_3000": code, then value. PassiveEvents.cpp defines the codes.
  std::string PassiveCondition1, PassiveCondition2, PassiveCondition3, PassiveEffect1, PassiveEffect2, PassiveEffect3;
};

struct ConfigBuff {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::int32_t BuffType{};  // 1: the buff helps, 2: it harms, 3: it keeps the army from acting or from using skills
  std::int32_t Pile{};      // with ReplaceRule 3: how many times the buff can be stacked
  std::int32_t ReplaceRule{}, Priority{};
  double Time{};  // seconds; -1: until the buff is removed
  std::int32_t EffectType{};
  double EffectValue{};
  std::int32_t EffectValuePer{};  // relative change of the attribute, in 1/10000
  double EffectCycle{};           // seconds between repetitions; 0: takes effect once; negative: works as long as the buff lasts
  double EffectTrigger{};         // 0: a repeated effect begins at once; otherwise it begins after EffectCycle seconds
  std::string Resource;           // visual effect; "", "0" or "-1": no effect
};

// Visual effects that must be loaded before a skill's action script runs in a battle. Effects that are mentioned in the script
// itself needn't be listed here.
struct ConfigTemplace {
  std::int32_t id{};
  std::int32_t SkillTemplate{};
  std::string TemplateName;
  std::string EffSpell, EffFly, EffHit;  // names of the effects for the cast, the flight and the impact
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSkill> mConfigSkillData;
inline constinit const DataConfigDictionary<ConfigSkillData> mConfigSkillDataData;
inline constinit const DataConfigDictionary<ConfigBuff> mConfigBuffData;
inline constinit const DataConfigDictionary<ConfigTemplace> mConfigTemplaceData;

}  // namespace ConfigUtil
