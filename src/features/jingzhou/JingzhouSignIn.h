#pragma once
// The first tab of the Jingzhou event: an award a day, and boxes for so many days.
#include "layouts/Page_Jingzhou.h"
#include "ui/Com_AwardBox.h"
#include "ui/Rows.h"

struct ConfigJingzhouDispatch;

class JingzhouSignIn : public layout::JingzhouSignIn<> {
public:
  void LoadDailyLoginInfo(const ConfigJingzhouDispatch& tab);

protected:
  void OnLoadedUIObj() override;

private:
  Rows<Com_AwardBox> awardBoxs{Sol_AwardBox};

  void LoadBanner(const std::string& pictures);
  void LoadSignAwardBox();
  void LoadActivityCountdown();
};
