#pragma once
// The player's war zone: ten strongholds along a road, the treasury at its end, and the harm that each country has done.
#include "ui/Countdown.h"
#include "features/changan/SnatchCheckpoint.h"
#include "features/changan/SnatchWelfare.h"
#include "ui/Rows.h"

class SolStronghold : public UIBase {
public:
  void SetTreasureTheDefendersData(int index, const CLS_WarZoneInfo& zone);

  Image Img_Camp{this, "Img_Camp"}, Img_Lock{this, "Img_Lock"};

private:
  Text Txt_Name{this, "Txt_Name"};
  Image Img_Pass{this, "Img_Pass"};
};

class SolCountryDamage : public UIBase {
public:
  void show(const CLS_BankCountryTop& country, std::int64_t total, bool own);

private:
  Text Txt_CountryName{this, "Txt_CountryName"}, Txt_Countrydamage{this, "Txt_Countrydamage"};
  Slider Img_Countryslider_Blue{this, "Img_Countryslider_Blue"}, Img_Countryslider_Yellow{this, "Img_Countryslider_Yellow"};
};

class SnatchWarZone : public UIBase {
public:
  void show(const G2C_Bank_WarZone& answer);
  void scrollTo(float end) { heading_ = end; }  // 0 left, 1 right; as soon as it shows
  bool closeWindows();                          // false: none was open

protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  ScrollRect Scrb_Treasure{this, "Scrb_Treasure"};
  Tran Tran_Slots{this, "Scrb_Treasure/Tran_TreasureTheDefendersBG/Tran_Slots"};  // a child for the place of each
  RowTemplate<SolStronghold> Sol_Stronghold{this, "Sol_Stronghold"};
  std::vector<Ref<SolStronghold>> strongholds_;
  Control<StrongholdLife> Img_CountrysliderAtk{this, "Scrb_Treasure/Tran_TreasureTheDefendersBG/Img_CountrysliderAtk"};
  Button Img_TreasuretheDefendersSkipL{this, "Img_TreasuretheDefendersSkipL"};
  Button Img_TreasuretheDefendersSkip{this, "Img_TreasuretheDefendersSkip"};

  RowTemplate<SolCountryDamage> Sol_Country{this, "showcountrydamage/Tran_Countries/Sol_Country"};
  Rows<SolCountryDamage> countries_{Sol_Country};
  Text Txt_TreasureTheDefendersChallengersNum{this, "showcountrydamage/Txt_TreasureTheDefendersChallengersNum"};
  Countdown Txt_TreasureTheDefenderstime{this, "showcountrydamage/Txt_TreasureTheDefenderstime"};
  Slider Sld_Box{this, "showcountrydamage/Sld_Box"};
  RowTemplate<SolChangAnBox> Sol_ChangAnBox{this, "showcountrydamage/Sld_Box/Sol_ChangAnBox"};
  Rows<SolChangAnBox> boxes_{Sol_ChangAnBox};
  Button Img_TreasuretheDefendersbox{this, "Img_TreasuretheDefendersbox"};

  Control<SnatchCheckpoint> Tran_CheckpointInformation{this, "Tran_CheckpointInformation"};
  Control<SnatchWelfare> Tran_AwardsShow{this, "Tran_AwardsShow"};
  Button Btn_AwardsClose{this, "Tran_AwardsShow/Tran_Window/Btn_AwardsClose"};

  G2C_Bank_WarZone data;
  std::optional<float> heading_;

  void showChallenges();
  void showStrongholds();
  void LoadBox(const DamageBoxes& boxes);
  bool TreasureCanAtk() const;
  void Img_TreasureTheDefendersClick(std::size_t index);
  void ReceiveG2C_Bank_WarZoneAward(const G2C_Bank_WarZoneAward& answer);
};
