#pragma once
// A place for a general who is used up for another one's level, and the experience that he gives.
#include "protocol/core/WarriorRecords.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class Com_UpLvIcon : public UIBase {
public:
  void SetHeroHeadIcon(const CLS_WarriorInfo* warriorData, std::function<void()> callBack);  // none: an empty place
  bool filled() const { return Img_Icon.node().activeSelf(); }

private:
  Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Frame/Img_Icon"};
  Text Txt_exp{this, "Txt_exp"};
  Image Img_Bound{this, "Img_Bound"}, Img_InArmy{this, "Img_InArmy"}, Img_InDefend{this, "Img_InDefend"};
  RowAction<> ClickHeroItemEvent;

  void OnLoadedUIObj() override;
};
