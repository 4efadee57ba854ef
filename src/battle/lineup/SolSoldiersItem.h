#pragma once
// Card of a general in the front row of the line-up screen. The player can drag the card.
#include "battle/lineup/SolPreBattleWarriorItem.h"

class SolSoldiersItem : public UIBase {
public:
  void Init(const Warrior& general);
  const Warrior& general() const { return Tran_IconPar->mWarriorInfoData; }

  void SaveParentAndPos();
  void ResetParentAndPos();

private:
  Image Img_ForcesIcon{this, "Img_ForcesIcon"};
  Widget<SolPreBattleWarriorItem> Tran_IconPar{this, "Tran_IconPar"};
  Text Txt_WarriorName{this, "Txt_WarriorName"}, Txt_Power{this, "Txt_Power"}, Txt_Hp{this, "Txt_Hp"};

  Ref<Node> mPar;
  glm::vec3 mPos{0};
};
