#pragma once
// Asks how many of an item are to be used, or sold.
#include <functional>

#include "protocol/core/ItemRecords.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class ItemCount : public UIBase {
public:
  // `action` names what will be done, by a text key. With a price it tells what they come to.
  void open(const char* action, const CLS_ItemInfo& item, std::function<void(int count)> chosen, std::optional<int> price = {});
  void close() { mUIShowObj->setActive(false); }
  void rename(const char* count, const char* sure, const char* cancel) const;  // what guides and scripts find

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_title{this, "Tran_panel/Txt_title"};
  Image Img_border{this, "Tran_panel/Img_border"}, Img_icon{this, "Tran_panel/Img_border/Img_icon"};
  Text Txt_name{this, "Tran_panel/Txt_name"}, Txt_lv{this, "Tran_panel/Txt_lv"}, Txt_count{this, "Tran_panel/Txt_count"};
  Slider Sld_count{this, "Tran_panel/Sld_count"};
  Text Txt_handle_num{this, "Tran_panel/Txt_handle_num"};
  Button Btn_less{this, "Tran_panel/Btn_less"}, Btn_more{this, "Tran_panel/Btn_more"};
  Text Txt_sold_total_price{this, "Tran_panel/Txt_sold_total_price"};
  Button Btn_sure{this, "Tran_panel/Btn_sure"}, Btn_cancel{this, "Tran_panel/Btn_cancel"};
  Text Txt_sure{this, "Tran_panel/Btn_sure/Txt_sure"};

  RowAction<int> chosen_;
  std::optional<int> price_;

  int count() const { return int(Sld_count->value()); }
  void showCount();
};
