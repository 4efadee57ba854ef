#pragma once
// The bag: items on three tabs, equipment on one.
#include "features/bag/BagEquip.h"
#include "features/bag/BagItems.h"
#include "ui/Rows.h"

class Soltips : public UIBase {
public:
  Toggle Tog_tips{this, "Tog_tips"};

  void show(UIBagLabel label, bool chosen);
  void ShowRedHot(bool show);

private:
  Text Txt_tips{this, "Tog_tips/Txt_tips"};
};

class Page_bag : public UIBase {
public:
  const Node* cellOf(std::int32_t item) { return Tran_Item->cellOf(item); }  // for guides to point at

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;  // the player's items have changed

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  RowTemplate<Soltips> Sol_tips{this, "Tran_title_tips_group/Sol_tips"};
  Rows<Soltips> tabs_{Sol_tips};
  Control<BagItems> Tran_Item{this, "Tran_Item"};
  Control<BagEquip> Tran_Equip{this, "Tran_Equip"};

  UIBagLabel now_label = UIBagLabel::道具;

  void ClickItemTips(UIBagLabel label);
  void showTabs();
};
