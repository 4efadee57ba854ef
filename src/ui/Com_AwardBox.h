#pragma once
// A box at a mark of a progress bar. Unless it can be claimed, a tap shows what is in it.
#include "layouts/Com_AwardBox.h"
#include "ui/claims.h"

class Com_AwardBox : public layout::Com_AwardBox<> {
public:
  void LoadData(EGetState state, std::string awards);
  void LoadNum(std::int64_t threshold);
  void setLabel(std::string text);  // coloured by the state

  EGetState AwardState = EGetState::不可领取;
  std::function<void()> HandleBoxClick;  // at every tap: the owner decides whether to claim

private:
  Image _boxImage{this, "Img_Box"};
  Tran _effect{this, "Img_treasureBox_5"};

  std::string _awardStr;

  void OnLoadedUIObj() override;
  void OnAwardBoxClick();
};
