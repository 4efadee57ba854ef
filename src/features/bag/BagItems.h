#pragma once
// A tab of the bag with items: what there is, and what can be done with the chosen one.
#include "features/bag/ItemCount.h"
#include "features/bag/ItemDetails.h"
#include "layouts/Page_bag.h"
#include "stores/BagSystem.h"
#include "ui/ChoiceList.h"

struct ConfigItem;

class BagItems : public layout::BagItems<> {
public:
  void show(UIBagLabel label);
  void refresh();                         // the player's items have changed
  const Node* cellOf(std::int32_t item);  // as far as it shows

protected:
  void OnLoadedUIObj() override;

private:
  ChoiceList<Com_PropIcon, CLS_ItemInfo, &CLS_ItemInfo::Id> cells_{
      *this, Tran_item_area, "Com_PropIcon", {.cellsize = glm::vec2(114, 114), .ConstraintCount = 5}};
  UIBagLabel label_{};
  std::int32_t ConfigItem::* order_ = nullptr;  // on every tab, once the player has chosen one

  void ClickToSortItem();
  std::vector<CLS_ItemInfo> sorted() const;  // all items of the tab
  void fill(Com_PropIcon& cell, const CLS_ItemInfo& item, bool isChosen);
  void showChosen(const CLS_ItemInfo* item);
  void closeQuestions();  // how many are to be used, or sold

  void showUseItemPanel();
  void showSellItemPanel();
};
