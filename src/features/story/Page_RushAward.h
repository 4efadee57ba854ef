#pragma once
// Shows the awards of raids one after the other. A raid is a battle of the story that the player wins without fighting. If he
// needs a certain item, the screen also shows how many he has.
#include "engine/tween.h"
#include "layouts/Page_RushAward.h"
#include "protocol/battle/Station.h"
#include "ui/RewardStrip.h"
#include "ui/Rows.h"

class SolRushAwrdItem : public layout::SolRushAwrdItem<> {
public:
  void SetData(int index, const std::vector<CLS_AwardItem>& ListAward);
};

class Page_RushAward : public layout::Page_RushAward<UIRefreshed<G2C_Station_Rush>> {
public:
  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void refresh(const G2C_Station_Rush& answer) override;

private:
  Rows<SolRushAwrdItem> mRushAwardList{Sol_RushAwrdItem};

  std::vector<CLS_ListAwardItem> raids_;
  int mCurIndex = 0;  // number of rows shown so far
  Scope revealing_;

  int raids() const { return int(raids_.size()); }
  void InitFrom();
  void showHeld();
  void reveal(int rows, double scrollSeconds);
  void skip();
  void close();
};
