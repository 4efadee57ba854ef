#pragma once
// Part of Page_Changansnatch that shows the player's war zone: ten strongholds along a road, the treasury at the end of the road,
// and the damage done by each country.
#include "features/changan/SnatchCheckpoint.h"
#include "features/changan/SnatchWelfare.h"
#include "layouts/Page_Changansnatch.h"
#include "ui/Countdown.h"
#include "ui/Rows.h"

class SolStronghold : public layout::SolStronghold<> {
public:
  void SetTreasureTheDefendersData(int index, const CLS_WarZoneInfo& zone);
};

class SolCountryDamage : public layout::SolCountryDamage<> {
public:
  void show(const CLS_BankCountryTop& country, std::int64_t total, bool own);
};

class SnatchWarZone : public layout::SnatchWarZone<> {
public:
  void show(const G2C_Bank_WarZone& answer);
  // Scrolls to the left end (0) or the right end (1) of the road. If the panel is closed, scrolls when it opens.
  void scrollTo(float end) { scrollTarget_ = end; }
  bool closeWindows();  // returns false if no window was open

protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  std::vector<Ref<SolStronghold>> strongholds_;
  Widget<StrongholdLife> Img_CountrysliderAtk{this, "Scrb_Treasure/Tran_TreasureTheDefendersBG/Img_CountrysliderAtk"};

  Rows<SolCountryDamage> countries_{Sol_Country};
  Rows<SolChangAnBox> boxes_{Sol_ChangAnBox};

  Button Btn_AwardsClose{this, "Tran_AwardsShow/Tran_Window/Btn_AwardsClose"};

  G2C_Bank_WarZone data;
  std::optional<float> scrollTarget_;

  void showChallenges();
  void showStrongholds();
  void announceTreasuryFall() const;
  void LoadBox(const DamageBoxes& boxes);
  bool TreasureCanAtk() const;
  void Img_TreasureTheDefendersClick(std::size_t index);
  void ReceiveG2C_Bank_WarZoneAward(const G2C_Bank_WarZoneAward& answer);
};
