#pragma once
// A chest at a mark of a progress bar. A tap shows its awards, unless they can be claimed.
#include "layouts/Com_AwardBox.h"
#include "ui/claims.h"

class Com_AwardBox : public layout::Com_AwardBox<> {
public:
  void LoadData(EGetState state, std::string awards);
  void LoadNum(std::int64_t threshold);
  void setLabel(std::string text);  // its colour depends on the state

  EGetState AwardState = EGetState::不可领取;
  std::function<void()> HandleBoxClick;  // runs at every tap; the owner decides whether to claim

private:
  Image _boxImage{this, "Img_Box"};
  Tran _effect{this, "Img_treasureBox_5"};

  std::string _awardStr;

  void OnLoadedUIObj() override;
  void OnAwardBoxClick();
};
