#pragma once
// Buildings on the field: the camps of both sides and, in battles of the type BankWar, two arrow towers.
#include <vector>

#include "battle/control/CitadelData.h"

class Bartizan;

class Citadels {
public:
  std::vector<CitadelData> mCitadelDatas;  // the attackers have no camp in a BankWar and against a boss

  std::vector<Ref<Bartizan>> towers;

  void build();  // call when the scene has loaded
  CitadelData* of(Battle::BattleCamp camp);
  int hp(Battle::BattleCamp camp);
  bool fallen(Battle::BattleCamp camp);
  void showRuins();  // replaces the fallen buildings by ruins

private:
  void SetCitadelDataMsg(Battle::BattleCamp of);
};
