#pragma once
// A general after a battle: what he has learned.
#include "protocol/core/WarriorRecords.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolEndBattleWarrior : public UIBase {
public:
  void SetTroopsWarItem(const CLS_WarriorInfo& info, int exp, bool levelUp);

private:
  Image Img_TroopsWarFrame{this, "icon/Img_TroopsWarFrame"}, Img_TroopsWarIcon{this, "icon/Img_TroopsWarIcon"};
  Text Txt_TroopsWarLv{this, "icon/Txt_TroopsWarLv"};
  Text Txt_advancedNum{this, "icon/advancedBg/Txt_advancedNum"};
  RowTemplate<SolTrivaldWarriorStars> Sol_TrivaldWarriorStars{this, "icon/Tran_WarStarsPar/Sol_TrivaldWarriorStars"};
  Text Txt_exp{this, "Txt_exp"};
  Text Txt_upgrade{this, "Txt_upgrade"};

  Rows<SolTrivaldWarriorStars> stars_{Sol_TrivaldWarriorStars};
};
