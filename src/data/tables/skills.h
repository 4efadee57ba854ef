#pragma once
// Skills of generals, and the buffs that they leave. Lists are joined by "|", their parts by "_".
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSkill {
  std::int32_t Id{};
  std::string Name, Desc;  // text keys
  std::string Icon;
  std::int32_t Quality{};
  std::int32_t SkillType{};  // 2 rage, 3 passive
  std::int32_t UseType{};
  std::int32_t RangeType{}, RangeValue{};    // whom it meets
  std::int32_t EffectType{};                 // formula
  std::int32_t UseNum{};                     // times that a passive one works; 0: always
  double Time{};                             // seconds
  std::int32_t SkillTemplate{};              // how it is played: ConfigTemplace
  std::string NameResource1, NameResource2;  // its name as a picture: attacker, defender
};

// A skill at one level: the id is skill * 1000 + level.
struct ConfigSkillData {
  std::int32_t Id{};
  std::int32_t SkillID{};
  std::string Desc;                                                               // text key
  std::int32_t Cost{};                                                            // silver for the next level
  double Usevalue{};                                                              // milliseconds
  std::string SkillEffect;                                                        // code_value
  std::string AfterBuffId, AfterSelfBuffId, AfterFriendBuffId, AfterEnemyBuffId;  // buff_hit_chance
  double DataA{}, DataB{}, DataC{}, DataD{};
  double BreakDataA{}, BreakDataB{}, BreakDataC{}, BreakDataD{};  // the same against walls
  std::int32_t EnlargeCondition{}, EnlargeValue{};
  std::int32_t PassiveAction1{}, PassiveAction2{}, PassiveAction3{};  // what sets it off
  // pairs of numbers
  std::string PassiveCondition1, PassiveCondition2, PassiveCondition3, PassiveEffect1, PassiveEffect2, PassiveEffect3;
};

struct ConfigBuff {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::int32_t BuffType{};  // 1 good, 2 bad, 3 control
  std::int32_t Pile{};      // times at once
  std::int32_t ReplaceRule{}, Priority{};
  double Time{};  // seconds; -1: until it is taken away
  std::int32_t EffectType{};
  double EffectValue{};
  std::int32_t EffectValuePer{};  // in 1/10000
  double EffectCycle{};           // seconds; below 0 none, 0 once
  double EffectTrigger{};         // 0: at once
  std::string Resource;           // effect; "", "0" or "-1": none
};

// How a skill is played.
struct ConfigTemplace {
  std::int32_t id{};
  std::int32_t SkillTemplate{};
  std::string TemplateName;
  std::string EffSpell, EffFly, EffHit;  // effects
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSkill> mConfigSkillData;
inline constinit const DataConfigDictionary<ConfigSkillData> mConfigSkillDataData;
inline constinit const DataConfigDictionary<ConfigBuff> mConfigBuffData;
inline constinit const DataConfigDictionary<ConfigTemplace> mConfigTemplaceData;

}  // namespace ConfigUtil
