#pragma once
// The country at a glance: its king and his edict, its cities, the policy in force, and the royal city.
#include "features/country/CountryPolicies.h"
#include "protocol/world/Country.h"

class CountryMain : public CountryPanel {
public:
  void RefreshCountryMain();

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_CountryFlag{this, "Tran_Ruler/Img_CountryFlag"};
  Text Txt_King{this, "Tran_Ruler/Txt_King"}, Txt_KingName{this, "Tran_Ruler/Txt_KingName"};
  Text Txt_ClanName{this, "Tran_Ruler/Txt_ClanName"}, Txt_OwnCityNum{this, "Tran_Ruler/Txt_OwnCityNum"};
  Button Btn_OwnCityDetail{this, "Tran_Ruler/Btn_OwnCityDetail"};
  Button Btn_AppointLegion{this, "Tran_Buttons/Btn_AppointLegion"}, Btn_CountryStore{this, "Tran_Buttons/Btn_CountryStore"};
  Button Btn_MilitaryOffice{this, "Tran_Buttons/Btn_MilitaryOffice"}, Btn_CounTarget{this, "Tran_Buttons/Btn_CounTarget"};

  Text Txt_EdictContent{this, "Tran_Notice/Txt_EdictContent"};  // what all but the king see
  Input Ipt_ModifyEdict{this, "Tran_Notice/Ipt_ModifyEdict"};
  Tran Tran_Edict{this, "Tran_Edict"};
  Button Btn_Ipt{this, "Tran_Edict/Btn_Ipt"};

  Button Btn_CountryStrategy{this, "Btn_CountryStrategy"};
  Text Txt_CountryStrategyName{this, "Btn_CountryStrategy/Txt_CountryStrategyName"};
  Countdown Txt_CountryStrategyTime{this, "Btn_CountryStrategy/Txt_CountryStrategyTime"};
  Control<CountryPolicies> Tran_GuoStrategy{this, "Tran_GuoStrategy"};

  Button Btn_CountryWang{this, "Btn_CountryWang"};
  Text Txt_KingCity{this, "Btn_CountryWang/Txt_KingCity"}, Txt_CountryWangName{this, "Btn_CountryWang/Txt_CountryWangName"};
  Countdown Txt_KingCityTime{this, "Btn_CountryWang/Txt_KingCityTime"};

  Tran Tran_OwnCity{this, "Tran_OwnCity"};
  Image Img_OwnClose{this, "Tran_OwnCity/Img_OwnClose"};
  Text Txt_CityNumD{this, "Tran_OwnCity/Tran_Kinds/Tran_CountryOwnCityD/Txt_CityNumD"};
  Text Txt_CityNumZ{this, "Tran_OwnCity/Tran_Kinds/Tran_CountryOwnCityZ/Txt_CityNumZ"};
  Text Txt_CityNumX{this, "Tran_OwnCity/Tran_Kinds/Tran_CountryOwnCityX/Txt_CityNumX"};
  Text Txt_CityNumS{this, "Tran_OwnCity/Tran_Kinds/Tran_CountryOwnCityS/Txt_CityNumS"};

  void showRuler();
  void RefreshMetro();  // the edict
  void KingCityRefresh();
  void RefreshPolicyinfo();
  void RefreshCityDetail(const G2C_Country_CityCount& counts);
  void ModifySureOnClick();
  void GotoKingCity();
};
