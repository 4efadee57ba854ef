#pragma once
// Screen of the player's country, with five panels. Most panels open when the server has sent their data.
#include "features/country/CountryLegions.h"
#include "features/country/CountryMain.h"
#include "features/country/CountryOffices.h"
#include "features/country/CountryStore.h"
#include "features/country/CountryTargets.h"
#include "layouts/Page_Country.h"
#include "ui/Panels.h"

class Page_Country : public layout::Page_Country<UIRefreshed<C2G_Country_Info>> {
public:
  enum class CountryStype { Main, Store, Office, LegionInAll, CountryTarget };

protected:
  void OnLoadedUIObj() override;
  void refresh(const C2G_Country_Info& request) override;

private:
  const Panels panels_{&Tran_Main, &Tran_Store, &Tran_Office, &Tran_LegionInAll, &Tran_CountryTarget};
  CountryStype Stype = CountryStype::Main;
  CountryStype linked_ = CountryStype::Main;  // panel that opens when the country's data arrives

  // Opens a panel, with its title. Does nothing during a background refresh.
  void OpenCountryPanel(CountryStype panel);
  // Requests the panel's data. The panel opens when the data arrives. The office panel opens immediately. Does nothing for the
  // main panel.
  static void open(CountryStype panel);
  void goBack();
};
