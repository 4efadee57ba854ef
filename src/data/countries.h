#pragma once
// Finds the country and the state of players and cities. A state that no country lists belongs to the first country.
#include <string>

namespace UIDataManager {

int GetPlayerCountryId();
int GetCountryIDByStateId(int stateId);

// --- sprites
std::string GetCountryIconName();  // icon of the player's country
std::string GetCountryIconName(int stateId);
std::string GetCountryIconNameByStateId(int stateId);
std::string GetCountryIconNameByCountryId(int countryId);  // empty if the country is unknown
std::string GetWorldMapNameIcon(int countryId);            // name plate on the world map
std::string GetHeadIconName(int id);  // sprite of a portrait; logs an error and returns "" if the id is unknown

int ScreeningCityBelongsRegional(int cityId);  // the city's state; 0 if the city is unknown

}  // namespace UIDataManager
