#pragma once
// Tab of the Jingzhou event where the player signs in once a day for an award. Boxes reward him for the total number of days.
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

  void showScore();
  void LoadBanner(const std::string& pictures);
  void LoadSignAwardBox();
  void LoadActivityCountdown();
};
