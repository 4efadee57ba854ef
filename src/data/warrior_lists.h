#pragma once
// The generals as lists show them. Who stands in a line-up or on a market shelf is taken out of the pack meanwhile.
#include "data/UserDataManager.h"

enum class WarriorPackType { WarrioSystem, StartWarSystem, RecruitSystem, Market, WarSynthetic, GodWarEvolve, HireWar };
enum class WarriorMeterialType { All, Experience, LStar };  // which generals that only serve as material

namespace UIDataManager {

inline WarriorPackType CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;  // what the pack is open for

const WarriorList& GetWarDataList();            // those taken out for it
void AddNoShowWarData(const Warrior& warrior);  // out of the pack
void DeleteNoShowWarData(std::int64_t id);      // back into it
void ClearNoShowWarData();                      // forgets them: the server will tell where they are

Warrior GetAWarriorData(std::int64_t id);  // from the pack; none where it isn't there

bool fighterStays(const std::vector<std::int64_t>& without);  // somebody is left who is no mere material

// The best first, then material. Material that is locked counts as a general.
WarriorList SetWarriorSort(const WarriorList& warriors, bool showMeterial, WarriorMeterialType meterialType);

}  // namespace UIDataManager
