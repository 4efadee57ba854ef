#pragma once
// Portrait of a general on the line-up screen: in a slot, in the list of generals, or while the player drags him.
#include "data/UserDataManager.h"
#include "ui/UIBase.h"

class SolPreBattleWarriorItem : public UIBase {
public:
  void Init(const Warrior& general, bool showName);

  Warrior mWarriorInfoData;

private:
  Image Img_TroopsWarFrame{this, "Img_TroopsWarFrame"}, Img_TroopsWarIcon{this, "Img_TroopsWarIcon"};
  Text Txt_TroopsWarLv{this, "Txt_TroopsWarLv"}, Txt_advancedNum{this, "advancedBg/Txt_advancedNum"};
  Image Img_Job{this, "Image/Img_Job"};
  Tran Tran_WarStarsPar{this, "Tran_WarStarsPar"};
  Text Txt_WarriorName{this, "Txt_WarriorName"};
};

// Shows the general's name in the colour of his quality, followed by `suffix`.
void showGeneralName(ui::Text& text, const CLS_WarriorInfo& general, std::string_view suffix = "");
