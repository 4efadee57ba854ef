#pragma once
// The pack is the list of generals that the player can choose from. It doesn't contain generals that he is putting into a line-up
// or on sale.
#include "data/UserDataManager.h"

enum class WarriorPackType { WarrioSystem, StartWarSystem, RecruitSystem, Market, WarSynthetic, GodWarEvolve, HireWar };
enum class WarriorMeterialType { All, Experience, LStar };  // kinds of generals that only serve as upgrade material

namespace UIDataManager {

inline WarriorPackType CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;  // purpose for which the player chooses generals

const WarriorList& GetWarDataList();            // generals removed from the pack for the current purpose
void AddNoShowWarData(const Warrior& warrior);  // removes a general from the pack, if the current purpose requires this
void DeleteNoShowWarData(std::int64_t id);      // puts a general back into the pack
void ClearNoShowWarData();                      // forgets the removed generals without putting them back into the pack

Warrior GetAWarriorData(std::int64_t id);  // returns null if the general isn't in the pack

// Returns true if the pack contains a general who can fight and whose id isn't in `without`. Generals that only serve as upgrade
// material can't fight.
bool hasFighterBesides(const std::vector<std::int64_t>& without);

// Sorts generals: first all locked ones, then the others, and last those that only serve as upgrade material. If `showMeterial`
// is false, the result contains no upgrade material. Otherwise `meterialType` selects the kind of material.
WarriorList SetWarriorSort(const WarriorList& warriors, bool showMeterial, WarriorMeterialType meterialType);

}  // namespace UIDataManager
