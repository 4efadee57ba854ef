#pragma once
// Finds the country (one of the three kingdoms) and the state of the map to which a player or a city belongs. A state that no
// country lists counts as part of the first country.
#include <string>

namespace UIDataManager {

int GetPlayerCountryId();
int GetCountryIDByStateId(int stateId);

// --- sprites
std::string GetCountryIconName();  // icon of the player's country
std::string GetCountryIconName(int stateId);
std::string GetCountryIconNameByStateId(int stateId);
std::string GetCountryIconNameByCountryId(int countryId);  // empty if the country is unknown
std::string GetWorldMapNameIcon(int countryId);            // sprite of the country's name plate on the world map
std::string GetHeadIconName(int id);  // sprite of a portrait; logs an error and returns "" if the id is unknown

int ScreeningCityBelongsRegional(int cityId);  // state of the map in which the city lies; 0 if the city is unknown

}  // namespace UIDataManager
