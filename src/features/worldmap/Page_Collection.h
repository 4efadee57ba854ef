#pragma once
// The resource points of one state and one kind, five to a page.
#include <array>

#include "features/worldmap/Com_Collect.h"
#include "stores/TrivaldCollectPro.h"

class Page_Collection : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Text Txt_City{this, "Txt_City"}, Txt_Num{this, "Txt_Num"}, Txt_Page{this, "Tran_Info/Txt_Page"};
  std::array<Button, 4> kinds_{{{this, "Btn_1"}, {this, "Btn_3"}, {this, "Btn_4"}, {this, "Btn_2"}}};  // by ChooseType
  Image Img_wofangchoose{this, "Img_wofangchoose"};
  Text Txt_1{this, "Txt_1"}, Txt_2{this, "Txt_2"}, Txt_3{this, "Txt_3"};
  Button Btn_Info{this, "Btn_Info"}, Btn_Buy{this, "Btn_Buy"}, Btn_Check{this, "Btn_Check"};
  Button Btn_Left{this, "Tran_Info/Btn_Left"}, Btn_Right{this, "Tran_Info/Btn_Right"};
  std::array<Control<Com_Collect>, 5> mCollectList{{{this, "Tran_Info/Tran_Icon1"},
                                                    {this, "Tran_Info/Tran_Icon2"},
                                                    {this, "Tran_Info/Tran_Icon3"},
                                                    {this, "Tran_Info/Tran_Icon4"},
                                                    {this, "Tran_Info/Tran_Icon5"}}};
  Tran Tran_Buy{this, "Tran_Buy"};
  Text Txt_Info{this, "Tran_Buy/Txt_Info"};
  Button Btn_Sure{this, "Tran_Buy/Btn_Sure"}, Btn_Cancle{this, "Tran_Buy/Btn_Cancle"};

  std::vector<TrivaldCollectPro::Page> mList{1};
  int ChoosePage = 0;
  std::int32_t ChangeBuy = 0;  // attempts bought today

  void chooseKind(std::int32_t type);
  void turnPage(int by);
  void CreatCollect();
  void showAttempts(std::int32_t bought, std::int32_t left);
  void ReciveGrabMine();
  void ClickBuy();
};
