#pragma once
// How many of a thing the player buys on the screens of the matchless. Its layout is AmountPanel.
#include "ui/SolAwordItem.h"
#include "ui/UIBase.h"

class AmountPanel : public UIBase {
public:
  struct Offer {
    CLS_AwardItem goods;
    EAwardType money{};
    std::int64_t price = 0;  // of one
    int most = 99;
    std::function<void(int amount)> buy;
  };
  void open(Offer offer);
  void close() { node().setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  Control<SolAwordItem> Img_use_icon{this, "Img_use_icon"};
  Image Img_yuanbao{this, "Img_yuanbao"};
  Text Txt_use_name{this, "Txt_use_name"}, Txt_use_count{this, "Txt_use_count"}, Txt_handle_num{this, "Txt_handle_num"};
  Slider Sld_use{this, "Sld_use"};
  Button Btn_cancel{this, "Btn_cancel"}, Btn_Tobuy{this, "Btn_Tobuy"};

  Offer offer_;

  int amount() const { return int(Sld_use->value()); }
  void useItemBySlider();
};
