/*
 * Turns a city type into its translated name; types count from 1, so type 3 reads `keys[2]`, and
 * an unknown number serves as the text key itself.
 */
#include "stores/MapCityData.h"

#include "data/LanguageManager.h"

std::string cityTypeName(std::int32_t type) {
  constexpr const char* keys[]{"皇城", "王城", "郡城", "县城", "小县城"};
  const bool known = type >= int(ECityType::皇城) && type <= int(ECityType::小县城);
  return LanguageManager::GetTextByKey(known ? keys[type - 1] : std::to_string(type));
}
