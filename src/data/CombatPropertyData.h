#pragma once
// Attributes of a general or monster. Each field corresponds to a value of EPassiveType.
#include <cstdint>

#include "app/combat_property.h"

struct CombatPropertyData {
  float Atk = 0, Def = 0;
  std::int32_t Hp = 0;        // number of soldiers
  float Inte = 0, Break = 0;  // strategy and siege power
  float Asp = 0;              // seconds between attacks
  std::int32_t Msp = 0, Range = 0;
  std::int32_t Aspper = 0, Mspper = 0, Rangeper = 0;
  float ComeAnger = 0, AngerRecovery = 0;
  std::int32_t Hit = 0, Dodge = 0, Crit = 0, UnCrit = 0, Block = 0;
  std::int32_t SolderAtk = 0, SolderHp = 0, SolderAtkPer = 0, SolderHpPer = 0;
  std::int32_t UnBlock = 0, CritDamage = 0, BlockRemit = 0;
  // The following values are in 1/10000, except FixedDefRed, which is subtracted from the damage.
  std::int32_t NormalAddHurt = 0, WarAddHurt = 0, StrategyAddHurt = 0, CityAddHurt = 0, TreatAddHurt = 0, DotAddHurt = 0;
  std::int32_t ScaleAtkPer = 0, ScaleDefRed = 0, FixedDefRed = 0, InteDefRes = 0;

  CombatPropertyData() = default;
  explicit CombatPropertyData(const Util::CombatProperties& properties);
};
