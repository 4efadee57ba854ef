#pragma once
// Reads constants of the game from the design data. Functions that return a text return "" if the constant doesn't exist.
#include <string>
#include <vector>

#include "data/EGlobalId.h"

struct GlobalConfig;

namespace UIDataManager {

std::string GetEGlobalData(EGlobalId id);
std::string GetGlobalConfigData(EGlobalId id);             // like GetEGlobalData, but logs an error if there is no such constant
std::vector<float> GetGlobalConfigDataList(EGlobalId id);  // the numbers of a list such as "1|2.5|3"
const GlobalConfig* GetEGlobalDataAll(EGlobalId id);

// Returns a constant as an int, std::int64_t, float or double. Returns `otherwise` if the value isn't a number of this type.
template <class Number = int>
Number constant(EGlobalId id, Number otherwise = {});

}  // namespace UIDataManager
