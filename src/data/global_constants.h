#pragma once
// The constants of the game, by id. Values are texts: an empty one where the design data has none.
#include <string>
#include <vector>

#include "data/EGlobalId.h"

struct GlobalConfig;

namespace UIDataManager {

std::string GetEGlobalData(EGlobalId id);
std::string GetGlobalConfigData(EGlobalId id);             // the same, and tells the log where there is none
std::vector<float> GetGlobalConfigDataList(EGlobalId id);  // of "1|2.5|3"
const GlobalConfig* GetEGlobalDataAll(EGlobalId id);

// That constant as a number: an int, or constant<double>(id), also std::int64_t and float.
template <class Number = int>
Number constant(EGlobalId id, Number otherwise = {});

}  // namespace UIDataManager
