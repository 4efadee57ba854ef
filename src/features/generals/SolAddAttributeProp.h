#pragma once
// Icon of a pill, which is an item that raises one of a general's attributes.
#include "protocol/core/ItemRecords.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolAddAttributeProp : public UIBase {
public:
  void SetAddAttributeProp(const CLS_ItemInfo& item, bool chosen, std::function<void()> clickItem);
  bool chosen() const { return Tran_ChooseFrame->activeSelf(); }

private:
  Image Img_AddAttributeFrame{this, "Img_AddAttributeFrame"}, Img_AddAttributeIcon{this, "Img_AddAttributeIcon"};
  Text Txt_AddAttributenNum{this, "Txt_AddAttributenNum"};
  Tran Tran_ChooseFrame{this, "Tran_ChooseFrame"};

  RowAction<> ClickCurrItem{this, Img_AddAttributeIcon};
};

class SolGrowth : public UIBase {  // bar that shows the increase of one attribute by pills
public:
  void show(std::string_view name, float value, int limit);
  Slider Tran_GrowSlider{this, "Tran_GrowSlider"};

private:
  Text Txt_GrowName{this, "Txt_GrowName"}, Txt_Grow{this, "Txt_Grow"};
};
