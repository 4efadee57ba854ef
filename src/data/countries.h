#pragma once
// Which country and state is whose, by their ids. The design data decides; a state that no country claims counts to the first.
#include <string>

namespace UIDataManager {

int GetPlayerCountryId();
int GetCountryIDByStateId(int stateId);

// --- sprites
std::string GetCountryIconName();  // of the player's country
std::string GetCountryIconName(int stateId);
std::string GetCountryIconNameByStateId(int stateId);
std::string GetCountryIconNameByCountryId(int countryId);  // empty for an unknown one
std::string GetWorldMapNameIcon(int countryId);            // the name plate on the world map
std::string GetHeadIconName(int id);                       // of a player's head; empty, and told in the log, without one

int ScreeningCityBelongsRegional(int cityId);  // its state, 0 for an unknown city

}  // namespace UIDataManager
