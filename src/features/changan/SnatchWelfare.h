#pragma once
// Award boxes for the damage that the player's country has done: small boxes on the war zone's progress bar, and large boxes in a
// window.
#include "features/changan/DamageBoxes.h"
#include "layouts/Page_Changansnatch.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"

class SolChangAnBox : public layout::SolChangAnBox<> {
public:
  void InitData(const ConfigBankTotalDmg& config, EBoxState state);

protected:
  void OnLoadedUIObj() override;

private:
  const ConfigBankTotalDmg* Config = nullptr;
  EBoxState State = EBoxState::NotReach;

  void OnAwardBoxClick();
};

class SolWelfareBox : public layout::SolWelfareBox<> {
public:
  std::int32_t id = 0;
  RowAction<> tapped{this, Img_treasureBox};
};

class SnatchWelfare : public layout::SnatchWelfare<> {
public:
  void SetBankWarZoneAwardState(const DamageBoxes& boxes);
  void playOpening(std::int32_t box) const;

private:
  Rows<SolWelfareBox> boxes_{Sol_Box};
};
