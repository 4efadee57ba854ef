#pragma once
// Buildings on the field: the camps (in some types of battle the attackers have none) and, in battles of the type BankWar, two
// arrow towers.
#include <vector>

#include "battle/control/CitadelData.h"

class Bartizan;

class Citadels {
public:
  std::vector<CitadelData> mCitadelDatas;  // one for each side that has a camp

  std::vector<Ref<Bartizan>> towers;

  void build();  // call when the scene has loaded
  CitadelData* of(Battle::BattleCamp camp);
  int hp(Battle::BattleCamp camp);
  bool fallen(Battle::BattleCamp camp);
  void showRuins();  // replaces the buildings of the defeated side by ruins

private:
  void SetCitadelDataMsg(Battle::BattleCamp of);
};
