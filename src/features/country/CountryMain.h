#pragma once
// The country at a glance: its king and his edict, its cities, the policy in force, and the royal city.
#include "features/country/CountryPolicies.h"
#include "layouts/Page_Country.h"
#include "protocol/world/Country.h"

class CountryMain : public layout::CountryMain<CountryPanel> {
public:
  void RefreshCountryMain();

protected:
  void OnLoadedUIObj() override;

private:
  void showRuler();
  void RefreshMetro();  // the edict
  void KingCityRefresh();
  void RefreshPolicyinfo();
  void RefreshCityDetail(const G2C_Country_CityCount& counts);
  void ModifySureOnClick();
  void closeEdict();
  void GotoKingCity();
};
