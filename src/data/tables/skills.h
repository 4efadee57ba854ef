#pragma once
// Skills of generals, and the buffs that skills cause. Lists are joined by "|", their parts by "_".
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSkill {
  std::int32_t Id{};
  std::string Name, Desc;  // text keys
  std::string Icon;
  std::int32_t Quality{};
  std::int32_t SkillType{};  // 2: active skill that needs rage; 3: passive skill
  std::int32_t UseType{};
  std::int32_t RangeType{}, RangeValue{};    // rule that selects the skill's targets, and its parameter
  std::int32_t EffectType{};                 // number of the formula for damage or healing
  std::int32_t UseNum{};                     // how often a passive skill can take effect; 0: unlimited
  double Time{};                             // seconds
  std::int32_t SkillTemplate{};              // visual effects (a row of ConfigTemplace)
  std::string NameResource1, NameResource2;  // images of the skill's name, for attackers and for defenders
};

// A skill at one level. The id is SkillID * 1000 + level.
struct ConfigSkillData {
  std::int32_t Id{};
  std::int32_t SkillID{};
  std::string Desc;         // text key
  std::int32_t Cost{};      // price in silver for the next level
  double Usevalue{};        // milliseconds
  std::string SkillEffect;  // written as code_value
  // Buffs that a hit may cause: entries buff_critical_chance, joined by "|". `critical` is 1 for buffs of critical hits and 0 for
  // buffs of other hits. `chance` is in 1/10000.
  std::string AfterBuffId, AfterSelfBuffId, AfterFriendBuffId, AfterEnemyBuffId;
  double DataA{}, DataB{}, DataC{}, DataD{};
  double BreakDataA{}, BreakDataB{}, BreakDataC{}, BreakDataD{};  // for damage to walls; DataA to DataD: for damage to armies
  std::int32_t EnlargeCondition{}, EnlargeValue{};
  std::int32_t PassiveAction1{}, PassiveAction2{}, PassiveAction3{};  // numbers of the events that trigger the passive skill
  // Conditions and effects of the passive skill, written as code_value.
  std::string PassiveCondition1, PassiveCondition2, PassiveCondition3, PassiveEffect1, PassiveEffect2, PassiveEffect3;
};

struct ConfigBuff {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::int32_t BuffType{};  // 1: the buff helps, 2: it harms, 3: the army can't be controlled
  std::int32_t Pile{};      // how many times the buff can be active at once
  std::int32_t ReplaceRule{}, Priority{};
  double Time{};  // seconds; -1: until the buff is removed
  std::int32_t EffectType{};
  double EffectValue{};
  std::int32_t EffectValuePer{};  // in 1/10000
  double EffectCycle{};           // seconds between repetitions; 0: takes effect once; negative: works as long as the buff lasts
  double EffectTrigger{};         // 0: the buff also takes effect at once, and not only after EffectCycle
  std::string Resource;           // visual effect; "", "0" or "-1": no effect
};

// The visual effects of a skill.
struct ConfigTemplace {
  std::int32_t id{};
  std::int32_t SkillTemplate{};
  std::string TemplateName;
  std::string EffSpell, EffFly, EffHit;  // names of the effects when cast, in flight and on impact
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSkill> mConfigSkillData;
inline constinit const DataConfigDictionary<ConfigSkillData> mConfigSkillDataData;
inline constinit const DataConfigDictionary<ConfigBuff> mConfigBuffData;
inline constinit const DataConfigDictionary<ConfigTemplace> mConfigTemplaceData;

}  // namespace ConfigUtil
