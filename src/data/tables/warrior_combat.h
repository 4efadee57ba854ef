#pragma once
// More columns of ConfigWarrior: the combat values of generals. The client reads them only for the practice siege in
// Page_WarSysGuide. For the player's own generals, the server sends these values.
#include <cstdint>

#include "data/DataConfigDictionary.h"

struct ConfigWarriorCombat {
  std::int32_t Id{};
  double AtkSpeed{}, MoveSpeed{}, AtkRange{};
  double PowerStart{}, PowerRecover{};
  double Hit{}, Resist{}, Crit{}, UnCrit{}, Block{}, UnBlock{}, CritDamage{}, BlockRemit{};  // in 1/10000
  double SoldierAtk{}, SoldierHp{};
};

const DataConfigDictionary<ConfigWarriorCombat>& warriorCombat();
