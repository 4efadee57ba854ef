#pragma once
// What both sides have built on the field: their camps, and the towers of a bank.
#include <vector>

#include "battle/control/CitadelData.h"

class Bartizan;

class Citadels {
public:
  std::vector<CitadelData> mCitadelDatas;  // the attackers of a bank or a boss have none

  std::vector<Ref<Bartizan>> towers;

  void build();  // once the scene stands
  CitadelData* of(Battle::BattleCamp camp);
  int hp(Battle::BattleCamp camp);
  bool fallen(Battle::BattleCamp camp);
  void showRuins();  // of what has fallen

private:
  void SetCitadelDataMsg(Battle::BattleCamp of);
};
