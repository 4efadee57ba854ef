#pragma once
// The main city's depot: what the city earns, and what is left of it when the city falls.
#include "features/buildings/CityBuildingPage.h"
#include "layouts/Page_CityDepot.h"

class Page_CityDepot : public layout::Page_CityDepot<CityBuildingPage> {
public:
  Page_CityDepot();

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  void DepotInfo(const G2C_City_DepotInfo& info);
};

DateTime GetSundayDate(DateTime now);  // accounts are settled on Sundays
