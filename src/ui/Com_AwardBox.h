#pragma once
// A chest on a progress bar. A tap shows the chest's awards, unless the player can claim them now.
#include "layouts/Com_AwardBox.h"
#include "ui/claims.h"

class Com_AwardBox : public layout::Com_AwardBox<> {
public:
  void LoadData(EGetState state, std::string awards);
  void LoadNum(std::int64_t threshold);
  void setLabel(std::string text);  // the text's colour depends on AwardState, so call LoadData() first

  EGetState AwardState = EGetState::不可领取;
  std::function<void()> HandleBoxClick;  // runs at every tap; must check AwardState before it claims the awards

private:
  Image _boxImage{this, "Img_Box"};
  Tran _effect{this, "Img_treasureBox_5"};

  std::string _awardStr;

  void OnLoadedUIObj() override;
  void OnAwardBoxClick();
};
