#pragma once
// How a battle has ended, what it brought, and the way back.
#include <array>
#include <string>

#include "battle/screens/BattleStatistics.h"
#include "battle/screens/SolEndBattleWarrior.h"
#include "protocol/battle/Arena.h"

class Page_BattleSettlement : public UIRefreshed<G2C_ArenaMatch_Balance> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void refresh(const G2C_ArenaMatch_Balance& arena) override;

private:
  Image Tran_Mask{this, "Tran_Mask"};                    // a tap leaves
  Image Tran_EffectVictory{this, "Tran_EffectVictory"};  // a tap shows the stars that are still to come, or leaves
  Image Img_victory{this, "Tran_ui_l/Img_victory"}, Img_lose{this, "Tran_ui_l/Img_lose"};
  Tran Tran_Star{this, "Tran_ui_l/Img_victory/Tran_Star"};
  Image Img_Star1{this, "Tran_ui_l/Img_victory/Tran_Star/Tog_star1/Background/Img_Star1"},
      Img_Star2{this, "Tran_ui_l/Img_victory/Tran_Star/Tog_star2/Background/Img_Star2"},
      Img_Star3{this, "Tran_ui_l/Img_victory/Tran_Star/Tog_star3/Background/Img_Star3"};
  const std::array<const Image*, 3> stars_{&Img_Star1, &Img_Star2, &Img_Star3};
  Image Img_Levelyin{this, "Tran_ui_l/Img_victory/Img_Levelyin"};
  Tran Tran_LevelGet{this, "Tran_ui_l/Img_victory/Img_Levelyin/Tran_LevelGet"},
      Tran_CostGet{this, "Tran_ui_l/Img_victory/Img_Levelyin/Tran_CostGet"};
  Text Txt_levelCount{this, "Tran_ui_l/Img_victory/Img_Levelyin/Tran_LevelGet/Txt_levelCount"};
  Text Txt_costCount{this, "Tran_ui_l/Img_victory/Img_Levelyin/Tran_CostGet/Txt_costCount"};
  Text Txt_Tishi{this, "Tran_ui_l/Txt_Tishi"};

  Text Txt_GetAward{this, "Tran_ui_r/Tran_AwardArea/Txt_GetAward"};
  Tran Tran_AwardArea{this, "Tran_ui_r/Tran_AwardArea"};
  Tran Tran_Award{this, "Tran_ui_r/Tran_AwardArea/Tran_Award"};
  Text Txt_ScoreUP{this, "Tran_ui_r/Tran_AwardArea/Txt_ScoreUP"};
  Tran Tran_WarriorArea{this, "Tran_ui_r/Tran_WarriorArea"};
  RowTemplate<SolEndBattleWarrior> Sol_EndBattleWarrior{this, "Tran_ui_r/Tran_WarriorArea/Tran_Warrior/Sol_EndBattleWarrior"};
  Tran Tran_Rank{this, "Tran_ui_r/Tran_Rank"};
  Text Txt_PaiMing{this, "Tran_ui_r/Tran_Rank/Txt_PaiMing"};
  Text Txt_Old{this, "Tran_ui_r/Tran_Rank/Txt_Old"}, Txt_New{this, "Tran_ui_r/Tran_Rank/Txt_New"},
      Txt_Up{this, "Tran_ui_r/Tran_Rank/Txt_Up"};
  Image Img_Up{this, "Tran_ui_r/Tran_Rank/Img_Up"}, Img_Down{this, "Tran_ui_r/Tran_Rank/Img_Down"};
  Tran Tran_Fail{this, "Tran_ui_r/Tran_Fail"};
  Button Btn_Replay{this, "Tran_ui_r/Tran_Fail/Btn_Replay"}, Btn_Exit{this, "Tran_ui_r/Tran_Fail/Btn_Exit"};
  Button Btn_Warrior{this, "Tran_ui_r/Tran_Fail/advice/Btn_Warrior"}, Btn_Equip{this, "Tran_ui_r/Tran_Fail/advice/Btn_Equip"},
      Btn_Stratagem{this, "Tran_ui_r/Tran_Fail/advice/Btn_Stratagem"},
      Btn_BuyWarrior{this, "Tran_ui_r/Tran_Fail/advice/Btn_BuyWarrior"};
  BattleStatistics statistics_{*this};

  Scope starsToCome_;

  void showResult();
  void takeScoreAward(EAwardType type) const;
  void ShowInfo();
  void showAward(const std::vector<CLS_AwardItem>& awards);
  void createWarriorList(int exp);
  void ShowStarAni();
  void showStar(std::size_t index) const;
  void OnEffectClick();
  void ShowEffect();
  void addEffect(const char* name, Node& below);
  void ShowFail();
  void BackCity(const std::string& link);
  void OnClick();
};
