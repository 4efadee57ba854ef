#pragma once
// The present station of the story: what it takes and brings. It is fought, or with three stars raided: won without a battle.
#include <array>

#include "ui/RewardStrip.h"
#include "ui/StarConditions.h"

struct ConfigStation;

class Page_StoryChapt : public UIBase {
public:
  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload&) override { Init(); }

private:
  Tran Tran_Notice{this, "Tran_Notice"};
  Text Txt_Name{this, "Txt_Name"}, Txt_RecommendPower{this, "Txt_RecommendPower"};
  Image Img_Icon{this, "Img_Icon"};
  Control<StarConditions> Tran_conditionGrid{this, "Tran_conditionGrid"};
  Control<RewardStrip> Scrr_ItemList{this, "Scrr_ItemList"};
  struct Total {  // an award that is written as a number
    EAwardType type;
    Text name, amount;
  };
  std::array<Total, 3> totals_{{
      {EAwardType::经验, {this, "Txt_Expirence_Player_Name"}, {this, "Txt_Expirence_Player"}},
      {EAwardType::武将经验, {this, "Txt_Expirence_Warrior_Name"}, {this, "Txt_Expirence_Warrior"}},
      {EAwardType::银两, {this, "Txt_Silver_Name"}, {this, "Txt_Silver"}},
  }};
  Text Txt_tiliTip{this, "Txt_tiliTip"}, Txt_Num{this, "Txt_Num"};
  Button Btn_Go{this, "Btn_Go"}, Btn_Raid{this, "Btn_Raid"}, Btn_Close{this, "Btn_Close"};

  Tran Tran_Raid{this, "Tran_Raid"};
  Text Txt_RaidNum{this, "Tran_Raid/Txt_RaidNum"}, Txt_RaidPower{this, "Tran_Raid/Txt_RaidPower"};
  Text Txt_ChooseNum{this, "Tran_Raid/Txt_ChooseNum"}, Txt_Saodangquan{this, "Tran_Raid/Img_Saodangquan/Txt_Saodangquan"};
  Slider Sld_input{this, "Tran_Raid/Sld_input"};
  Button Btn_add{this, "Tran_Raid/Btn_add"}, Btn_sub{this, "Tran_Raid/Btn_sub"};
  Button Btn_GoRaid{this, "Tran_Raid/Btn_GoRaid"}, Btn_ColseRaid{this, "Tran_Raid/Btn_ColseRaid"};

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
  void fight();
  void offerRaid();
  void raid();
};
