#pragma once
// More columns of ConfigWarrior: the combat values of generals. For the player's own generals, the server sends these values. The
// client reads the columns only for generals that it creates itself.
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
