/*
 * Maps states to countries and looks up the sprites for countries and portraits. The player's own
 * country comes from the StateId in lord(), which goes through the same search as a given state.
 * That search falls back to the first country, whereas lookups by country id or city id return an
 * empty text or 0, except for the world map flag.
 */
#include "data/countries.h"

#include <algorithm>

#include "app/UTLog.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "engine/split.h"

namespace {

const auto& countries = ConfigUtil::mConfigCountryData;

// Compares whole numbers, so state 1 matches "1|5" but not "12|5". An unlisted state gets the
// first country, and an empty table gives a default row.
ConfigCountry countryOf(int stateId) {
  for (const auto& country : countries)
    if (std::ranges::count(splitInts(country.State, '|'), stateId)) return country;
  return countries.size() ? *countries.begin() : ConfigCountry{};
}

int stateOfPlayer() { return lord().StateId; }

}  // namespace

int UIDataManager::GetPlayerCountryId() { return GetCountryIDByStateId(stateOfPlayer()); }
int UIDataManager::GetCountryIDByStateId(int stateId) { return countryOf(stateId).CountryId; }

std::string UIDataManager::GetCountryIconName() { return GetCountryIconNameByStateId(stateOfPlayer()); }
std::string UIDataManager::GetCountryIconNameByStateId(int stateId) { return countryOf(stateId).Icon; }

// Goes through the state's row, so an unknown state gives "" instead of the first country's icon.
std::string UIDataManager::GetCountryIconName(int stateId) {
  const auto* state = ConfigUtil::mConfigStateData[stateId];
  return state ? GetCountryIconNameByCountryId(state->Country) : "";
}

std::string UIDataManager::GetCountryIconNameByCountryId(int countryId) {
  const auto* country = countries.find(countryId);
  return country ? country->Icon : "";
}

std::string UIDataManager::GetWorldMapNameIcon(int countryId) {
  const auto* country = countries.find(countryId);
  if (!country && countries.size()) country = countries.begin();
  return country ? country->Icon3 : "";
}

std::string UIDataManager::GetHeadIconName(int id) {
  if (const auto* head = ConfigUtil::mConfigHeadIconData[id]) return head->Icon;
  UTLog::Error("头像ID不存在");
  return "";
}

int UIDataManager::ScreeningCityBelongsRegional(int cityId) {
  const auto* city = ConfigUtil::mConfigCityData.find(cityId);
  return city ? city->State : 0;
}
