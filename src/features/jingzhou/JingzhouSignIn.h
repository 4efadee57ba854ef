#pragma once
// The first tab of the Jingzhou event: an award a day, and boxes for so many days.
#include "ui/AwardIcons.h"
#include "ui/Com_AwardBox.h"
#include "ui/Countdown.h"
#include "ui/Rows.h"

struct ConfigJingzhouDispatch;

class JingzhouSignIn : public UIBase {
public:
  void LoadDailyLoginInfo(const ConfigJingzhouDispatch& tab);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Banner_1{this, "Img_Banner/Img_Banner_1"}, Img_Banner_2{this, "Img_Banner/Img_Banner_2"};
  Slider Img_SignBar{this, "AddUpAward/Slider/Img_SignBar"};
  RowTemplate<Com_AwardBox> Sol_AwardBox{this, "AddUpAward/Tran_AddUpAwards/Sol_AwardBox"};
  Rows<Com_AwardBox> awardBoxs{Sol_AwardBox};
  AwardIcons Tran_SignAward{this, "Tran_SignAward"};
  Button Btn_Sign{this, "Btn_Sign"}, Btn_SeasonActivity{this, "Btn_SeasonActivity"};
  Text Txt_Sign{this, "Btn_Sign/Txt_Sign"}, Txt_AddUpDes{this, "Txt_AddUpDes"}, Txt_OwnScore{this, "Score/Txt_OwnScore"};
  Countdown Txt_Timer{this, "Txt_Timer"};

  void LoadBanner(const std::string& pictures);
  void LoadSignAwardBox();
  void LoadActivityCountdown();
};
