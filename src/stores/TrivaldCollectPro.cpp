/*
 * Keeps the selected resource point, derives the states open to the player, and splits points into
 * pages. ProListCityData() builds both state lists from ListCity, so it must run after ListCity
 * changes and before openStates().
 */
#include "stores/TrivaldCollectPro.h"

#include <algorithm>

#include "data/lord.h"
#include "data/tables/countries.h"
#include "data/tables/world.h"
#include "engine/split.h"
#include "protocol/core/MapRecords.h"

void TrivaldCollectPro::choosePoint(std::int32_t id) {
  const auto* point = ConfigUtil::mConfigMapResourceData[id];
  CollectId = id;
  MapId = point ? point->StageId : 0;
}

void TrivaldCollectPro::ProListCityData() {
  ZhouIdList.clear();
  myZhouIdList.clear();
  for (const auto& state : ConfigUtil::mConfigStateData) {
    ZhouIdList.push_back(state.Id);
    const auto ours = [cities = splitInts(state.City, '|')](const CLS_MapCityInfo& city) {
      return EOwnership(city.Ownership) == EOwnership::我方 && std::ranges::count(cities, city.Uid) > 0;
    };
    if (std::ranges::any_of(ListCity, ours)) myZhouIdList.push_back(state.Id);
  }
}

std::vector<std::int32_t> TrivaldCollectPro::openStates() const {
  if (lord().GuildState == 0) return {lord().StateId};
  return myZhouIdList.empty() ? std::vector{lord().GuildState} : myZhouIdList;
}

std::vector<TrivaldCollectPro::Page> TrivaldCollectPro::pagesOf(std::vector<CLS_Grab_ArmyInfo> points) {
  // Descending ids put the highest level first only as long as higher levels have higher ids in
  // the table.
  std::ranges::stable_sort(points, std::greater(), &CLS_Grab_ArmyInfo::Id);
  std::vector<Page> pages(1);  // pages[0] is for resource points of the highest level, and stays empty if there are none
  // Starting at level 3 makes a first point of a lower level open a second page, which leaves
  // pages[0] empty. Seven points of level 3 and two of level 2 give pages of 5, 2 and 2.
  int level = 3;
  for (auto& point : points) {
    const auto* row = ConfigUtil::mConfigMapResourceData[point.Id];
    if (!row) continue;
    if (std::exchange(level, row->Level) != row->Level || pages.back().size() == 5) pages.emplace_back();
    pages.back().push_back(std::move(point));
  }
  return pages;
}
