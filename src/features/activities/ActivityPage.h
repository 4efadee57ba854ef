#pragma once
// Base class of Page_Activity and Page_AtkCity, which list activities. Shows the details of an activity, and a form for gift
// codes.
#include "features/activities/ActivityStatus.h"
#include "features/activities/SiegeRules.h"
#include "ui/CardsScreen.h"

class ActivityPage : public CardsScreen {
protected:
  explicit ActivityPage(std::string help)
      : CardsScreen({.title = "Tran_UIHead", .cards = "Tran_ActiveDic", .details = "Tran_Common", .help = std::move(help)}) {}

  static constexpr int siegeRules = 1001, metropolises = 1002, giftCode = 9999;

  struct Activity {
    std::int32_t id;
    std::string name, desc, desc2, picture;
  };

  // Shows the list of activities. Derived classes must fill this list. `titleAfterwards` replaces the title when the player
  // returns from an activity's details.
  void load(std::string_view title, std::string titleAfterwards);
  void showDetail(const Activity& activity);  // shows an activity's name, picture and texts; derived classes add the rest
  void backToCards() override;

  Tran Tran_ActiveDicScrollArea{this, "Tran_ActiveDic/Tran_ActiveDicScrollArea"};
  Text Txt_CommonDec{this, "Tran_Common/Txt_CommonDec"};
  ActivityStatus status_{this, "Tran_Common/Txt_Common3", "Tran_Common/Txt_Common4"};

private:
  Tran Tran_Common{this, "Tran_Common"};
  Image Img_CommonIcon{this, "Tran_Common/Img_CommonIcon"};
  Text Txt_Common1{this, "Tran_Common/Txt_Common1"}, Txt_Common2{this, "Tran_Common/Txt_Common2"};
  Widget<SiegeRules> Tran_GongScrollArea{this, "Tran_Common/Tran_GongScrollArea"};

  Tran Tran_CDKEY{this, "Tran_CDKEY"};
  Text Txt_CdkDes{this, "Tran_CDKEY/Txt_CdkDes"};
  Input Tran_CDKEYInput{this, "Tran_CDKEY/Tran_CDKEYInput"};
  Button Btn_YesCDKEY{this, "Tran_CDKEY/Btn_YesCDKEY"}, Btn_PasteCDKEY{this, "Tran_CDKEY/Btn_PasteCDKEY"};

  std::string cardsTitle_;

  void ClickYesCdk();
};
