#pragma once
// The player's country: five panels, each of which shows when the server's answer for it has come.
#include "features/country/CountryLegions.h"
#include "features/country/CountryMain.h"
#include "features/country/CountryOffices.h"
#include "features/country/CountryStore.h"
#include "features/country/CountryTargets.h"

class Page_Country : public UIRefreshed<C2G_Country_Info> {
public:
  enum class CountryStype { Main, Store, Office, LegionInAll, CountryTarget };

  Control<CountryConfirm> Tran_Confirm{this, "Tran_Confirm"};

protected:
  void OnLoadedUIObj() override;
  void refresh(const C2G_Country_Info& request) override;

private:
  Tran Tran_title{this, "Tran_title"};
  Control<CountryMain> Tran_Main{this, "Tran_Main"};
  Control<CountryStore> Tran_Store{this, "Tran_Store"};
  Control<CountryOffices> Tran_Office{this, "Tran_Office"};
  Control<CountryLegions> Tran_LegionInAll{this, "Tran_LegionInAll"};
  Control<CountryTargets> Tran_CountryTarget{this, "Tran_CountryTarget"};
  CountryStype Stype = CountryStype::Main;
  CountryStype linked_ = CountryStype::Main;  // to open as soon as the country is known

  void OpenCountryPanel(std::optional<CountryStype> panel);  // and hides the others
  static void open(CountryStype panel);                      // shows with the answer
  void goBack();
};
