#pragma once
// Gold for ingots, from the game itself.
#include "protocol/economy/Shop.h"
#include "ui/UIBase.h"

class Page_BuyGold : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_Buy{this, "Tran_Buy/Btn_Buy"}, Btn_Close{this, "Tran_Buy/Btn_Close"};
  Text Txt_Havejinbi{this, "Tran_Buy/Img_jinbiicon/Txt_Havejinbi"};
  Text Txt_Buy_Times{this, "Tran_Buy/Text_Info/Img_Buy/Txt_Buy_Times"};
  Button Btn_sub{this, "Tran_Buy/Image/Btn_sub"}, Btn_add{this, "Tran_Buy/Image/Btn_add"};
  Slider Sld_input{this, "Tran_Buy/Image/Sld_input"};
  Text Txt_YuanBao{this, "Tran_Buy/Image/Txt_YuanBao"}, Txt_JinBi{this, "Tran_Buy/Image/Txt_JinBi"};
  Tran Tran_Success{this, "Tran_Success"};
  Text Txt_Info{this, "Tran_Success/Txt_Info"};
  Button Btn_Sure{this, "Tran_Success/Btn_Sure"};

  void UpDateInfo();
  void SetNeedMateraildata();
  void Btn_BuyClick();
  void ReceiveBuyGold(const G2C_Buy_Gold& bought);
};
