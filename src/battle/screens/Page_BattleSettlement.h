/*
 * The three protected hooks drive the screen: loading builds it, refresh() adds the arena result,
 * and release clears the stored data.
 */
#pragma once
// Screen after a battle: shows the result, the awards, and, after a defeat, ways to become stronger.
#include <array>
#include <string>

#include "battle/screens/BattleStatistics.h"
#include "battle/screens/SolEndBattleWarrior.h"
#include "ui/Rows.h"

class Page_BattleSettlement : public SettlementScreen {
public:
  bool back() override;

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void refresh(const G2C_ArenaMatch_Balance& arena) override;

private:
  // Same order as the conditions in StoryLevelData, which share the index.
  const std::array<const Image*, 3> stars_{&Img_Star1, &Img_Star2, &Img_Star3};

  BattleStatistics statistics_{*this};
  Rows<SolEndBattleWarrior> generals_{Sol_EndBattleWarrior};

  // Timers of the stars that haven't appeared yet. While it isn't empty, a tap completes the stars
  // instead of leaving.
  Scope starsToCome_;

  void showResult();
  void replaceAwardsByScore(EAwardType type) const;
  void ShowInfo();
  void showAward(const std::vector<CLS_AwardItem>& awards);
  void showGenerals(int exp);
  void ShowStarAni();
  void showStar(std::size_t index) const;
  void OnEffectClick();
  void ShowEffect();
  void ShowFail();
  void BackCity(const std::string& link);
  void OnClick();
};
