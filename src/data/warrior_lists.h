#pragma once
// Lists of generals. The pack doesn't contain generals that the player has put into a line-up or on sale.
#include "data/UserDataManager.h"

enum class WarriorPackType { WarrioSystem, StartWarSystem, RecruitSystem, Market, WarSynthetic, GodWarEvolve, HireWar };
enum class WarriorMeterialType { All, Experience, LStar };  // kinds of generals that only serve as material

namespace UIDataManager {

inline WarriorPackType CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;  // the purpose for which the pack is open

const WarriorList& GetWarDataList();            // generals taken out of the pack for the current purpose
void AddNoShowWarData(const Warrior& warrior);  // takes a general out of the pack
void DeleteNoShowWarData(std::int64_t id);      // puts a general back into the pack
void ClearNoShowWarData();  // forgets the generals that were taken out, because the server sends their new state

Warrior GetAWarriorData(std::int64_t id);  // returns null if the general isn't in the pack

// Returns true if the pack has a general who isn't in `without` and isn't material.
bool hasFighterBesides(const std::vector<std::int64_t>& without);

// Sorts generals: first locked generals and locked material, then other generals, then other material. If
// `showMeterial` is false, the result contains no material. Otherwise `meterialType` selects the kind of material.
WarriorList SetWarriorSort(const WarriorList& warriors, bool showMeterial, WarriorMeterialType meterialType);

}  // namespace UIDataManager
