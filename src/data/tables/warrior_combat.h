#pragma once
// More columns of ConfigWarrior: how a general fights. The server tells that of the player's own; the client needs the columns
// only for generals whom it makes itself.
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
