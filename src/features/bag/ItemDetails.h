#pragma once
// The chosen item of the bag: what it is, and what can be done with it.
#include "protocol/core/ItemRecords.h"
#include "ui/Com_PropIcon.h"

struct ConfigItem;

bool isPartOfBook(const ConfigItem& row);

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
