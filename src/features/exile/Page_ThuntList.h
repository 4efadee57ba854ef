#pragma once
// The treasures of all maps, as they were when it opened.
#include "protocol/world/Thunt.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntInfoList : public UIBase {
public:
  void InitData(const CLS_ThuntInfoTreasure& data);

private:
  Image Img_Res{this, "Tran_InfoBg/Img_Res"}, Img_Coutry{this, "Img_Coutry"};
  Text Txt_RankText1{this, "Tran_InfoBg/Txt_RankText1"}, Txt_Text2{this, "Txt_Text2"};
  Text Txt_T4{this, "Img_Coutry/Txt_T4"}, Txt_T5{this, "Txt_T5"};
  AwardIcons Tran_RankAward{this, "Tran_RankAward"};
  Button Btn_Go{this, "Btn_Go"};
  std::int64_t uid_ = 0;

  void OnLoadedUIObj() override;
};

class Page_ThuntList : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_ErjiDing{this, "info/Tran_ErjiDing"}, Tran_Info{this, "info/Tran_Info"};
  Button Btn_Close{this, "info/Btn_Close"};
  Text Txt_DesTxt{this, "info/Txt_DesTxt"}, Txt_InctrolTxt{this, "info/Tran_RechangeInctrol/Txt_InctrolTxt"};
  RowTemplate<SolThuntInfoList> Sol_ThuntInfoList{this, "Sol_ThuntInfoList"};
  ScrollList<SolThuntInfoList> mScroll{*this, Tran_Info, Sol_ThuntInfoList, {.childOnTouch = true}};

  std::vector<CLS_ThuntInfoTreasure> mThuntData;
};
