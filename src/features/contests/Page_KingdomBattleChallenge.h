#pragma once
// Dialog that lists the keepers of the royal city. A keeper is a computer-controlled army. The player chooses one to fight.
#include "layouts/Page_KingdomBattleChallenge.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigKingCityKeeper;

class SolChallengeBoss : public layout::SolChallengeBoss<> {
public:
  void SetData(const ConfigKingCityKeeper& data);

protected:
  void OnLoadedUIObj() override;

private:
  Rows<UIBase> stars_{Img_Star};
  std::int32_t keeper_ = 0;

  void ClickBtnChallenge();
};

class Page_KingdomBattleChallenge : public layout::Page_KingdomBattleChallenge<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolChallengeBoss> _scroll{*this, Tran_BossList, Sol_ChallengeBoss, {.childOnTouch = true}};
};
