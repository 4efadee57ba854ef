#pragma once
// Base class of the pages about summer and winter, two periods of a season. Shows a description, how many of the period's items
// the player has, and the remaining time.
#include "data/features.h"
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"

class PeriodPage : public UIBase {
protected:
  void load(ESeasonPeriod period, std::string_view title, std::string description, const std::vector<int>& items);

private:
  Image Img_shade{this, "Img_shade"};
  Tran Tran_uititle{this, "Tran_uititle"};
  Button Btn_close{this, "Btn_close"}, Btn_Exchange{this, "Btn_Exchange"};
  Countdown Txt_RestTime{this, "Txt_RestTime"};
  Text Txt_Des{this, "Txt_Des"};
  AwardIcons Tran_Item{this, "Tran_Item"};

  void OnExchangeBtnClick();
};

class Page_SummerSystem : public PeriodPage {
  void OnLoadedUIObj() override;
};

class Page_WinterSystem : public PeriodPage {
  Tran lords_[3]{{this, "Tran_Role/Tran_Anim_Wei"}, {this, "Tran_Role/Tran_Anim_Shu"}, {this, "Tran_Role/Tran_Anim_Wu"}};

  void OnLoadedUIObj() override;
};
