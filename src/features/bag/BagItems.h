#pragma once
// A tab of the bag with items: what there is, and what can be done with the chosen one.
#include "features/bag/BagSystem.h"
#include "features/bag/ItemCount.h"
#include "ui/Com_PropIcon.h"
#include "ui/ScrollList.h"

struct ConfigItem;

class ItemDetails : public UIBase {
public:
  void show(const CLS_ItemInfo& item, const ConfigItem& row);

  Button Btn_use{this, "Tran_buttons/Btn_use"}, Btn_sold{this, "Tran_buttons/Btn_sold"};
  Button Btn_Link{this, "Btn_Link"};  // where it is found

private:
  Control<Com_PropIcon> icon{this, "Tran_icon/Com_PropIcon"};
  Text Txt_Info_Item_name{this, "Txt_Info_Item_name"}, Txt_info_item_num{this, "Txt_info_item_num"};
  Text Txt_info_lv{this, "Txt_info_lv"}, Txt_info_type{this, "Txt_info_type"};
  Text Txt_des{this, "Tran_texts/Txt_des"};
  Image Img_property_line{this, "Tran_texts/Img_property_line"};
  Text Txt_property_des{this, "Tran_texts/Txt_property_des"};
  Text Txt_special_quality{this, "Txt_special_quality"};  // how it can be traded
  Image Img_gold{this, "Img_gold"};
  Text Txt_gold_num{this, "Img_gold/Txt_gold_num"};
  Text Txt_btn_use{this, "Tran_buttons/Btn_use/Txt_btn_use"};
};

class BagItems : public UIBase {
public:
  void show(UIBagLabel label);
  void RefreshCount(const CLS_ItemInfo& item);  // some of the chosen item are gone
  const Node* cellOf(std::int32_t item);        // as far as it shows

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_item_area{this, "Tran_item_area"};
  Dropdown Drop_down{this, "Drop_down"};  // how they are sorted
  Control<ItemDetails> Tran_item_info_area{this, "Tran_item_info_area"};
  Image Img_NotHave{this, "Img_NotHave"};
  Text Txt_NotHaveItem{this, "Img_NotHave/Txt_NotHaveItem"};
  Control<ItemCount> Tran_Use_Item{this, "Tran_Use_Item"}, Tran_Sell_item{this, "Tran_Sell_item"};

  ScrollList<Com_PropIcon> cells_{*this, Tran_item_area, "Com_PropIcon", {.cellsize = glm::vec2(114, 114), .ConstraintCount = 5}};
  UIBagLabel label_{};
  std::vector<CLS_ItemInfo> items_;

  void ClickToSortItem();
  void fill(Com_PropIcon& cell, const CLS_ItemInfo& item);
  void clickItem(const CLS_ItemInfo& item);

  const ConfigItem* chosenRow() const;
  void showUseItemPanel();
  void showSellItemPanel();
};
