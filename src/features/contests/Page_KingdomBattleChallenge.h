#pragma once
// The keepers of the royal city, of whom the player picks one to fight.
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigKingCityKeeper;

class SolChallengeBoss : public UIBase {
public:
  void SetData(const ConfigKingCityKeeper& data);

protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<UIBase> Img_Star{this, "Tran_StartLevel/Img_Star"};
  Rows<UIBase> stars_{Img_Star};
  Text Txt_BossName{this, "Txt_BossName"}, Txt_WinScore{this, "Txt_WinScore"}, Txt_LostScore{this, "Txt_LostScore"};
  Button Btn_Challenge{this, "Btn_Challenge"};
  std::int32_t keeper_ = 0;

  void ClickBtnChallenge();
};

class Page_KingdomBattleChallenge : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_title{this, "Tran_Middle/Tran_title"}, Tran_BossList{this, "Tran_Middle/Tran_BossList"};
  Button Btn_Close{this, "Tran_Middle/Btn_Close"};
  RowTemplate<SolChallengeBoss> Sol_ChallengeBoss{this, "Tran_Middle/Sol_ChallengeBoss"};
  ScrollList<SolChallengeBoss> _scroll{*this, Tran_BossList, Sol_ChallengeBoss, {.childOnTouch = true}};
};
