#pragma once
// Structs for generals with their skills, bonds and equipment. Many protocol headers use them.
#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"

enum class EEquipType {
  主角武器 = 1,   // the lord's weapon
  主角铠甲 = 2,   // the lord's armour
  主角头盔 = 3,   // the lord's helmet
  主角战靴 = 4,   // the lord's boots
  主角马鞍 = 5,   // the lord's saddle
  主角军印 = 6,   // the lord's seal (a stamp)
  主角时装 = 7,   // the lord's costume
  武将武器 = 11,  // a general's weapon
  武将头盔 = 12,  // a general's helmet
  武将铠甲 = 13,  // a general's armour
  武将战靴 = 14,  // a general's boots
  神装武器 = 81,  // divine weapon
  神装头盔 = 82,  // divine helmet
  神装铠甲 = 83,  // divine armour
  神装战靴 = 84,  // divine boots
};

// Attributes of generals and equipment. Maps whose name begins with CombatProperty have these keys.
// clang-format off
enum class EPassiveType {
  兵力 = 100, 攻击, 防御, 谋略, 攻城, 攻速, 移速, 攻距, 负重,
  攻速百分比 = 115, 移速百分比, 攻距百分比,
  出场怒气 = 131, 怒气恢复,
  步兵攻击百分比 = 140, 步兵防御百分比, 步兵谋略百分比, 步兵兵力百分比, 步兵士兵攻击百分比, 步兵士兵血量百分比, 步兵谋略增伤,
  骑兵攻击百分比 = 150, 骑兵防御百分比, 骑兵谋略百分比, 骑兵兵力百分比, 骑兵士兵攻击百分比, 骑兵士兵血量百分比, 骑兵谋略增伤,
  弓兵攻击百分比 = 160, 弓兵防御百分比, 弓兵谋略百分比, 弓兵兵力百分比, 弓兵士兵攻击百分比, 弓兵士兵血量百分比, 弓兵谋略增伤,
  命中 = 201, 抵抗, 暴击, 韧性, 破击, 格挡,
  暴伤 = 211, 格免,
  士兵攻击 = 301, 士兵血量,
  士兵攻击百分比 = 311, 士兵血量百分比,
  对步兵伤害 = 411, 对骑兵伤害, 对弓兵伤害, 对城伤害,
  受步兵伤害 = 421, 受骑兵伤害, 受弓兵伤害, 受城伤害,
  步兵攻击 = 501, 步兵防御, 步兵谋略, 步兵兵力, 步兵攻城,
  骑兵攻击 = 511, 骑兵防御, 骑兵谋略, 骑兵兵力, 骑兵攻城,
  弓兵攻击 = 521, 弓兵防御, 弓兵谋略, 弓兵兵力, 弓兵攻城,
  步兵对步兵伤害 = 611, 步兵对骑兵伤害, 步兵对弓兵伤害, 步兵对城伤害, 步兵受步兵伤害, 步兵受骑兵伤害, 步兵受弓兵伤害, 步兵受城伤害,
  骑兵对步兵伤害 = 621, 骑兵对骑兵伤害, 骑兵对弓兵伤害, 骑兵对城伤害, 骑兵受步兵伤害, 骑兵受骑兵伤害, 骑兵受弓兵伤害, 骑兵受城伤害,
  弓兵对步兵伤害 = 631, 弓兵对骑兵伤害, 弓兵对弓兵伤害, 弓兵对城伤害, 弓兵受步兵伤害, 弓兵受骑兵伤害, 弓兵受弓兵伤害, 弓兵受城伤害,
  谋略增伤 = 701, 谋略抵抗, 普攻增伤, 战法增伤, 攻城增伤, 治疗效果, 持续伤害, 比例增伤, 比例减伤, 固定减伤,
};
// clang-format on

struct CLS_SkillInfo {
  std::int32_t SkillId{};  // ConfigSkill::Id; the values for this level are in row SkillId * 1000 + Level of ConfigSkillData
  std::int32_t Level{};
  std::int32_t Exp{};
};

struct CLS_EquipSuffix {
  std::int32_t ConfigId{};
  std::int32_t PassiveType{};  // the attribute that SuffixValue is added to (EPassiveType)
  float SuffixValue{};
};

// A bond: a bonus for a general if the player also has certain other generals.
struct CLS_WarriorCollect {
  std::int32_t CollectId{};
  bool Valid{};                            // the bond is active
  OrderedMap<std::int32_t, bool> DictHas;  // true if the player has this general; keyed by ConfigWarrior::Id
};

struct CLS_EquipInfo {
  std::int64_t Id{};
  std::int32_t ConfigId{};
  std::int32_t EquipType{};  // EEquipType
  std::int32_t Intensify{};  // enhancement level
  OrderedMap<std::int32_t, float> CombatPropertyBase;
  OrderedMap<std::int32_t, float> CombatPropertyIntensify;
  OrderedMap<std::int32_t, float> CombatProperty;  // sum of the two maps above and the affixes below
  std::string MarkName;
  std::int64_t Score{};
  std::vector<CLS_EquipSuffix> ListSuffix;   // affixes (extra attributes) that new equipment already has
  std::vector<CLS_EquipSuffix> ListSuffix2;  // affixes that were added by enhancing
};

struct CLS_WarriorInfo {
  std::int64_t Id{};
  std::int32_t ConfigId{};
  bool NewMark{};  // the player hasn't looked at the general yet
  std::int32_t Level{};
  std::int32_t Exp{};
  std::string MarkName;  // the general's name, or the key of a text that contains the name
  bool Lock{};
  bool Binding{};
  bool InRecruit{};
  bool InBattle{};
  bool Captive{};
  bool Employed{};
  bool InArmy{};
  bool InAffairs{};
  bool InGrab{};
  bool InBandits{};
  bool InArena{};
  bool InExileAtt{};
  bool InExileDef{};
  std::vector<CLS_SkillInfo> ListSkill;
  std::int32_t AdvanceLv{};
  float BaseAtk{};
  float BaseDef{};
  std::int32_t BaseHp{};
  float BaseInte{};   // strategy value
  float BaseBreak{};  // siege value
  OrderedMap<std::int32_t, float> CombatProperty;
  std::int32_t CurrentHp{};  // number of remaining soldiers
  std::int32_t CombatPower{};
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;  // keyed by EEquipType
  std::int32_t Satr{};                                  // number of stars
  std::int32_t IntensifyId{};
  OrderedMap<std::int32_t, float> DictStremgthen;  // attribute increases from pills, keyed by ConfigWarriorStrengthen::Id
  OrderedMap<std::int32_t, CLS_WarriorCollect> DictWarriorCollect;
};
