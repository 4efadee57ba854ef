#pragma once
// The constants of the game, by id. Values are texts: an empty one where the design data has none.
#include <string>
#include <vector>

#include "data/EGlobalId.h"

struct GlobalConfig;

namespace UIDataManager {

std::string GetEGlobalData(EGlobalId id);
std::string GetGlobalConfigData(EGlobalId id);             // the same, and tells the log where there is none
int constant(EGlobalId id);                                // that as a number: 0 where it is none
std::vector<float> GetGlobalConfigDataList(EGlobalId id);  // of "1|2.5|3"
const GlobalConfig* GetEGlobalDataAll(EGlobalId id);

}  // namespace UIDataManager
