#pragma once
// Generals to sell, up to ten at once. Who is locked or busy isn't for sale.
#include <vector>

#include "data/UserDataManager.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Com_WarriorSell : public UIBase {
public:
  void open();

private:
  Image Img_WarriorSellBg{this, "Img_WarriorSellBg"};
  Tran Tran_Selltitle{this, "Tran_Selltitle"};
  Button Btn_Choosequality{this, "Btn_Choosequality"};
  Image Img_Trianglequality{this, "Btn_Choosequality/Img_Trianglequality"};
  Text Txt_Choose{this, "Txt_Choose"};
  Button Btn_SellOk{this, "Btn_SellOk"}, Btn_SellClose{this, "Btn_SellClose"};
  Tran Tran_WarriorSell{this, "Tran_WarriorSell"};
  Text Txt_Nobody{this, "Txt_Nobody"};
  ScrollList<Com_HeroHeadIconBig> mMyWarriorList{
      *this, Tran_WarriorSell, "Com_HeroHeadIconBig", {.cellsize = glm::vec2(136, 178), .ConstraintCount = 6}};

  WarriorList WarSellShowWarriorData;
  std::vector<std::int64_t> chosen_;
  bool Descending = true;  // the best first

  void OnLoadedUIObj() override;
  void Init();  // nobody is chosen then
  void showChosen();
  void WarriorOnClick(std::int64_t id);
  void ClickSellOk();
};
