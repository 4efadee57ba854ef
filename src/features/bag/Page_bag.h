#pragma once
// The bag: three tabs with items and one with equipment.
#include "features/bag/BagEquip.h"
#include "features/bag/BagItems.h"
#include "layouts/Page_bag.h"
#include "ui/Rows.h"

class Soltips : public layout::Soltips<> {
public:
  void show(UIBagLabel label, bool chosen);
  void ShowRedHot(bool show);
};

class Page_bag : public layout::Page_bag<> {
public:
  const Node* cellOf(std::int32_t item) { return Tran_Item->cellOf(item); }  // null if no cell shows this item now

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;  // opens the tab that the navigation link names; without a link, the current tab

private:
  Rows<Soltips> tabs_{Sol_tips};

  UIBagLabel now_label = UIBagLabel::道具;

  void ClickItemTips(UIBagLabel label);
  void refreshContent();
  void showTabs();
};
