#pragma once
// A tab of the bag with items: what there is, and what can be done with the chosen one.
#include "features/bag/ItemCount.h"
#include "features/bag/ItemDetails.h"
#include "layouts/Page_bag.h"
#include "stores/BagSystem.h"
#include "ui/ScrollList.h"

struct ConfigItem;

class BagItems : public layout::BagItems<> {
public:
  void show(UIBagLabel label);
  void refresh();                         // the player's items have changed
  const Node* cellOf(std::int32_t item);  // as far as it shows

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<Com_PropIcon> cells_{*this, Tran_item_area, "Com_PropIcon", {.cellsize = glm::vec2(114, 114), .ConstraintCount = 5}};
  UIBagLabel label_{};
  std::vector<CLS_ItemInfo> items_;
  std::int32_t ConfigItem::* order_ = nullptr;  // on every tab, once the player has chosen one

  void ClickToSortItem();
  void initializeItem();
  void listItems(bool fromStart);
  void fill(Com_PropIcon& cell, const CLS_ItemInfo& item);
  void clickItem(const CLS_ItemInfo& item);
  void closeQuestions();  // how many are to be used, or sold

  const ConfigItem* chosenRow() const;
  void showUseItemPanel();
  void showSellItemPanel();
};
