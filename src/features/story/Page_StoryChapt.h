#pragma once
// The present station of the story: what it takes and brings. It is fought, or with three stars raided: won without a battle.
#include <array>

#include "layouts/Page_StoryChapt.h"
#include "ui/RewardStrip.h"
#include "ui/StarConditions.h"

struct ConfigStation;

class Page_StoryChapt : public layout::Page_StoryChapt<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload&) override { Init(); }

private:
  Widget<StarConditions> Tran_conditionGrid{this, "Tran_conditionGrid"};
  struct Total {  // an award that is written as a number
    EAwardType type;
    Text name, amount;
  };
  std::array<Total, 3> totals_{{
      {EAwardType::经验, {this, "Txt_Expirence_Player_Name"}, {this, "Txt_Expirence_Player"}},
      {EAwardType::武将经验, {this, "Txt_Expirence_Warrior_Name"}, {this, "Txt_Expirence_Warrior"}},
      {EAwardType::银两, {this, "Txt_Silver_Name"}, {this, "Txt_Silver"}},
  }};

  const ConfigStation* station_ = nullptr;
  int mAttNum = 0;      // attempts left today
  int mNeedSpirit = 0;  // for each

  int raids() const { return int(Sld_input->value()); }
  void Init();
  void showAttempts();
  void LoadExtraAwardInfo();
  void SliderChanged();

  // False: the player has been told what is lacking, or is offered it.
  bool CheckPowerAndNumer();
  bool CheckResetNumer();
  bool CheckSaodangquanNumber();

  void close();
  bool isOpen() const;  // to a lord of this level
  void fight();
  std::optional<std::string> raidObstacle() const;  // why this station can't be raided yet
  void offerRaid();
  void raid();
};
