#pragma once
// Screen where the clan's leader chooses the city that the goddess defends. Lists the capital first, then the clan's other
// cities, grouped by region of the map.
#include "layouts/Page_GoddessCity.h"
#include "protocol/social/Guild.h"
#include "ui/Rows.h"

class SolGoddessCityItem : public layout::SolGoddessCityItem<> {
public:
  void SetCityItem(const CLS_CityInfo4Guild& city);
  std::int32_t cityId = 0;
};

class SolGoddessCity : public layout::SolGoddessCity<> {
public:
  void SetRegional(const std::string& name, const std::vector<CLS_CityInfo4Guild>& cities,
                   const std::function<void(std::int32_t city)>& tapped);

private:
  Rows<SolGoddessCityItem> cityItemList{Sol_GoddessCityItem};

  void OnLoadedUIObj() override;
  void unfold(bool open);
};

class Page_GoddessCity : public layout::Page_GoddessCity<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolGoddessCity> RegionalList{Sol_GoddessCity};

  void ClanCityList(std::int32_t capitalId);
  static void ClickCity(std::int32_t city);
};
