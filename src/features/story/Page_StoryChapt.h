#pragma once
// Shows the costs and awards of a station (a level of the story). The player can fight there. He can also raid the station,
// which means that he gets the awards without a battle, but a raid requires three stars.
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
  struct Total {  // a type of award for which only the total amount is shown
    EAwardType type;
    Text name, amount;
  };
  std::array<Total, 3> totals_{{
      {EAwardType::经验, {this, "Txt_Expirence_Player_Name"}, {this, "Txt_Expirence_Player"}},
      {EAwardType::武将经验, {this, "Txt_Expirence_Warrior_Name"}, {this, "Txt_Expirence_Warrior"}},
      {EAwardType::银两, {this, "Txt_Silver_Name"}, {this, "Txt_Silver"}},
  }};

  const ConfigStation* station_ = nullptr;
  int mAttNum = 0;      // remaining attempts today; 100 if they aren't limited
  int mNeedSpirit = 0;  // stamina that the player needs for an attempt

  int raids() const { return int(Sld_input->value()); }
  void Init();
  void showAttempts();
  void LoadExtraAwardInfo();
  void SliderChanged();

  // These functions check stamina, attempts or raid tickets. If something is missing, they return false, and offer to buy it or
  // tell the player why he can't buy it.
  bool CheckPowerAndNumer();
  bool CheckResetNumer();
  bool CheckSaodangquanNumber();

  void close();
  bool isOpen() const;  // true if the player's level is high enough for this station
  void fight();
  // Returns the reason why the player can't raid this station (win it without fighting) yet, or nullopt if he can.
  std::optional<std::string> raidObstacle() const;
  void offerRaid();
  void raid();
};
