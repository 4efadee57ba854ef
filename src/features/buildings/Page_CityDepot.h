#pragma once
// Page for the treasury of a clan's city. It shows the city's income, and how much of the income the clan keeps if it loses the
// city.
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

// Returns the date of the coming Sunday, or today's date if today is Sunday.
DateTime GetSundayDate(DateTime now);
