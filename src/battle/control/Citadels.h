#pragma once
// Buildings on the field: the camps of both sides, and the towers of a bank.
#include <vector>

#include "battle/control/CitadelData.h"

class Bartizan;

class Citadels {
public:
  std::vector<CitadelData> mCitadelDatas;  // attackers of a bank or a boss have no camp

  std::vector<Ref<Bartizan>> towers;

  void build();  // call when the scene has loaded
  CitadelData* of(Battle::BattleCamp camp);
  int hp(Battle::BattleCamp camp);
  bool fallen(Battle::BattleCamp camp);
  void showRuins();  // replaces the fallen buildings by ruins

private:
  void SetCitadelDataMsg(Battle::BattleCamp of);
};
