/*
 * Turns countries, grades, counts and times of the hunt into flags and texts, so that its dialogs
 * show them alike.
 */
#include "features/exile/hunt_looks.h"

#include "app/CommonTool.h"
#include "app/Util.h"
#include "data/countries.h"
#include "data/number_texts.h"
#include "data/tables/world.h"
#include "resources/LoadSpriteManager.h"
#include "stores/ExileMarch.h"
#include "stores/ThuntData.h"
#include "ui/TextColorManager.h"

namespace huntLooks {

void showCountry(const Image& flag, int countryId) {
  flag.setActive(countryId > 0);
  // Id 0 has no icon to load, so the flag is just hidden.
  if (countryId > 0) MainManager::LoadSprite().setImageSprite(*flag, UIDataManager::GetCountryIconNameByCountryId(countryId));
}

void showGrade(const Text& name, int level) {
  const auto& grade = ThuntData::GetThuntCfg(level);
  CommonTool::SetString(*name, grade.Name);
  name->setColor(TextColorManager::GetColorByQuality(grade.Quality));
}

// With a limit of 5 and 2 awards taken, the text gets the numbers 3 and 5.
std::string awardsLeftText() {
  return Util::StringFormat("MoJin_15", ThuntData::GetThuntNum() - ThuntData::awardsTaken(), ThuntData::GetThuntNum());
}

// `closedKey` is a text key, used while the hunt is closed.
std::string huntEndsText(const char* closedKey) {
  const auto& time = ThuntData::Instance().mThuntInfoTime;
  if (!time.IsOpen) return LanguageManager::GetTextByKey(closedKey);
  return Util::StringFormat("MoJin_16", UIDataManager::GetTimeStringBySeconds(secondsUntil(time.DtEnd)));
}

// The division drops a started second: 2.5 seconds give "2".
std::string holdingTimeText(std::int64_t ticks) { return std::to_string(ticks / ticksPerSecond); }

}  // namespace huntLooks
