#pragma once
// The camps of both sides (some attackers have none), and the arrow towers in battles of the type BankWar.
#include <vector>

#include "battle/control/CitadelData.h"

class Bartizan;

class Citadels {
public:
  std::vector<CitadelData> mCitadelDatas;  // one for each side that has a camp

  std::vector<Ref<Bartizan>> towers;

  void build();  // creates the camps and the towers; call when the scene has loaded
  CitadelData* of(Battle::BattleCamp camp);
  int hp(Battle::BattleCamp camp);
  bool fallen(Battle::BattleCamp camp);
  static void showHit(const CitadelData& camp);  // shows the damage to the camp; call after each hit
  void showRuins();  // shows ruins for each side that has lost its camp (or its army, if it has no camp)

private:
  void SetCitadelDataMsg(Battle::BattleCamp of);
};
