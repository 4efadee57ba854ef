/*
 * Connects a city object in the scene with the stored city data. Register() finds the config row
 * by num and stores the city's id, name, position and neighbours. RayTrigger() later uses that id
 * to select the city and open its panel.
 */
#include "features/worldmap/MapCity.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/tables/countries.h"
#include "engine/split.h"
#include "engine/world/authored.h"
#include "features/city/Page_BuildInfoUI.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/King.h"
#include "stores/MapCities.h"
#include "ui/UIManager.h"

static const world::Authored<MapCity> authored{"MapCity", {{"num", &MapCity::num}}};

void MapCity::Register() {
  const auto& cities = ConfigUtil::mConfigCityData;
  const auto* row = std::ranges::find(cities, num, &ConfigCity::Num);
  // Without a matching row cityID isn't set here and nothing is stored.
  if (row == cities.end()) return;
  cityID = row->Id;
  mapCities().SetCityData({.cityID = row->Id,
                           .cityName = row->Name,
                           .cPostion = node().worldPosition(),
                           .neighbors = splitInts(row->Neigbhors, '|')});
}

void MapCity::RayTrigger() {
  auto& map = MainManager::WMap();
  const auto* city = mapCities().citysDic.find(cityID);
  if (!city) return;
  // The selection is set before the panel opens, so that its buttons act on this city and holder.
  map.CurClickid = cityID;
  map.CurClickidallianceID = city->allianceID;
  CreatComCityInfo();
  // Requests the times of the royal contest, because the stored ones may be outdated.
  const auto* row = ConfigUtil::mConfigCityData.find(cityID);
  if (row && ECityType(row->CityType) == ECityType::王城) GameMsgHandler::SendRequestKingBattleTimeInfo();
}

void MapCity::CreatComCityInfo() {
  auto* labels = MainManager::UI().GetTargetUI<Page_BuildInfoUI>();
  // The panel belongs to the page with the city labels, so nothing opens while that page is absent
  // or inactive.
  if (labels && labels->isActive) labels->showCityPanel(cityID);
}
