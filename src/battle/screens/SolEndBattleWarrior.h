#pragma once
// Shows a general's level after a battle, and the experience that he has gained in it.
#include "layouts/Page_BattleSettlement.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolEndBattleWarrior : public layout::SolEndBattleWarrior<> {
public:
  void SetTroopsWarItem(const CLS_WarriorInfo& info, int exp, bool levelUp);

private:
  StarRow stars_{this, "icon/Tran_WarStarsPar", "Sol_TrivaldWarriorStars"};
  bool levelUp_ = false;  // the row shows a new level
};
