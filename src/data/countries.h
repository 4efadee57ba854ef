#pragma once
// Ids and sprites of countries. A country is one of the three kingdoms and consists of several states, which are regions of the
// world map.
#include <string>

namespace UIDataManager {

int GetPlayerCountryId();
int GetCountryIDByStateId(int stateId);

// --- sprites
std::string GetCountryIconName();  // icon of the player's country
std::string GetCountryIconName(int stateId);
std::string GetCountryIconNameByStateId(int stateId);
std::string GetCountryIconNameByCountryId(int countryId);  // empty if the country is unknown
std::string GetWorldMapNameIcon(int countryId);            // flag beside the names of the country's cities on the world map
std::string GetHeadIconName(int id);  // sprite of a portrait; logs an error and returns "" if the id is unknown

int ScreeningCityBelongsRegional(int cityId);  // id of the state in which the city lies; 0 if the city is unknown

}  // namespace UIDataManager
