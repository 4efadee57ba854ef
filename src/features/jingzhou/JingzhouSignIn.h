#pragma once
// First tab of the Jingzhou event: a daily award, and boxes for a total number of sign-ins.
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
