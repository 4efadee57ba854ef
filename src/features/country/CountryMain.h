#pragma once
// The country at a glance: its king and his edict, its cities, the policy in force, and the royal city.
#include <string>

#include "features/country/CountryPolicies.h"
#include "layouts/Page_Country.h"
#include "protocol/world/Country.h"

class CountryMain : public layout::CountryMain<CountryPanel> {
public:
  void RefreshCountryMain();

protected:
  void OnLoadedUIObj() override;

private:
  std::string written_;  // the edict that was proclaimed last: a refused one can be sent again

  void showRuler();
  void RefreshMetro();  // the edict
  void KingCityRefresh();
  void RefreshPolicyinfo();
  void RefreshCityDetail(const G2C_Country_CityCount& counts);
  void ModifySureOnClick();
  void GotoKingCity();
};
