#pragma once
// Overview of the country: king, edict, cities, current policy and royal city.
#include "features/country/CountryPolicies.h"
#include "layouts/Page_Country.h"
#include "protocol/world/Country.h"

class CountryMain : public layout::CountryMain<CountryPanel> {
public:
  void RefreshCountryMain();

protected:
  void OnLoadedUIObj() override;

private:
  bool isSent_ = false;  // true after the king has sent the edict that he is editing

  void showRuler();
  void RefreshMetro();  // updates the edict
  void KingCityRefresh();
  void RefreshPolicyinfo();
  void RefreshCityDetail(const G2C_Country_CityCount& counts);
  void ModifySureOnClick();
  void closeEdict();
  void GotoKingCity();
};
