#pragma once
// Content of the bag's tabs for items: the list, the details of the selected item, and its buttons.
#include "features/bag/ItemCount.h"
#include "features/bag/ItemDetails.h"
#include "layouts/Page_bag.h"
#include "stores/BagSystem.h"
#include "ui/ChoiceList.h"

struct ConfigItem;

class BagItems : public layout::BagItems<> {
public:
  void show(UIBagLabel label);
  void refresh();                         // updates the tab after the player's items have changed
  const Node* cellOf(std::int32_t item);  // the cell that shows this item; null if no cell shows it now

protected:
  void OnLoadedUIObj() override;

private:
  ChoiceList<Com_PropIcon, CLS_ItemInfo, &CLS_ItemInfo::Id> cells_{
      *this, Tran_item_area, {.cellsize = glm::vec2(114, 114), .ConstraintCount = 5}};
  UIBagLabel label_{};
  std::int32_t ConfigItem::* order_ = nullptr;  // table column by which items are sorted; null until the player chooses one

  void ClickToSortItem();
  std::vector<CLS_ItemInfo> sorted() const;  // all items of the tab, in display order
  void fill(Com_PropIcon& cell, const CLS_ItemInfo& item, bool isChosen);
  void showChosen(const CLS_ItemInfo* item);
  void closeQuestions();  // closes the dialogs that ask how many items to use or sell

  void showUseItemPanel();
  void showSellItemPanel();
};
