/*
 * Copies a general property set, looked up by EPassiveType number, into the named fields of
 * CombatPropertyData. The constructor does this once, so later changes to the property set don't
 * reach the fields.
 */
#include "data/CombatPropertyData.h"

#include "protocol/core/WarriorRecords.h"

CombatPropertyData::CombatPropertyData(const Util::CombatProperties& properties) {
  using enum EPassiveType;
  // Values that can have a fraction, such as the seconds in Asp, go through `exact`. The others go
  // through `whole`.
  const auto exact = [&](EPassiveType type) { return Util::GetCombatProperty(std::int32_t(type), properties); };
  const auto whole = [&](EPassiveType type) { return Util::GetCombatPropertyInt(std::int32_t(type), properties); };

  Atk = exact(攻击), Def = exact(防御), Inte = exact(谋略), Break = exact(攻城), Asp = exact(攻速);
  Hp = whole(兵力), Msp = whole(移速), Range = whole(攻距);
  Aspper = whole(攻速百分比), Mspper = whole(移速百分比), Rangeper = whole(攻距百分比);
  // Both anger fields are float, but take whole numbers, unlike Atk or Asp.
  ComeAnger = float(whole(出场怒气)), AngerRecovery = float(whole(怒气恢复));
  Hit = whole(命中), Dodge = whole(抵抗);
  Crit = whole(暴击), UnCrit = whole(韧性), CritDamage = whole(暴伤);
  Block = whole(格挡), UnBlock = whole(破击), BlockRemit = whole(格免);
  SolderAtk = whole(士兵攻击), SolderHp = whole(士兵血量);
  SolderAtkPer = whole(士兵攻击百分比), SolderHpPer = whole(士兵血量百分比);
  NormalAddHurt = whole(普攻增伤), WarAddHurt = whole(战法增伤), StrategyAddHurt = whole(谋略增伤), CityAddHurt = whole(攻城增伤);
  TreatAddHurt = whole(治疗效果), DotAddHurt = whole(持续伤害);
  ScaleAtkPer = whole(比例增伤), ScaleDefRed = whole(比例减伤), FixedDefRed = whole(固定减伤), InteDefRes = whole(谋略抵抗);
}
