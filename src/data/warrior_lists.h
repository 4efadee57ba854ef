#pragma once
// Manages the list of generals that the player can choose from. Generals are removed from this list, for example, when the player
// offers them for sale.
#include "data/UserDataManager.h"

enum class WarriorPackType { WarrioSystem, StartWarSystem, RecruitSystem, Market, WarSynthetic, GodWarEvolve, HireWar };
enum class WarriorMeterialType { All, Experience, LStar };  // kinds of generals that only serve as upgrade material

namespace UIDataManager {

inline WarriorPackType CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;  // purpose for which the player chooses generals

const WarriorList& GetWarDataList();            // generals that AddNoShowWarData() has removed for the current purpose
void AddNoShowWarData(const Warrior& warrior);  // for some purposes, such as a sale, removes a general from the player's list
void DeleteNoShowWarData(std::int64_t id);      // puts a removed general back into the player's list
void ClearNoShowWarData();                      // forgets the removed generals without putting them back into the player's list

Warrior GetAWarriorData(std::int64_t id);  // returns null if the general isn't in the player's list

// Returns true if the player's list contains a general who can fight and whose id isn't in `without`. Generals that only serve as
// upgrade material can't fight.
bool hasFighterBesides(const std::vector<std::int64_t>& without);

// Sorts generals: first those that the player has locked, then the others, and last those that only serve as upgrade material. If
// `showMeterial` is false, the result contains no upgrade material. Otherwise `meterialType` selects its kind.
WarriorList SetWarriorSort(const WarriorList& warriors, bool showMeterial, WarriorMeterialType meterialType);

}  // namespace UIDataManager
