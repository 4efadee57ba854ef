/*
 * Answers how far the player has come in the story and rates the battle for the current station. A
 * station's state comes first from the present section's newer data, and otherwise from the
 * sections reached so far. A station found in neither can't be fought.
 */
#include "data/StoryLevelData.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/tables/levels.h"
#include "engine/split.h"

void StoryLevelData::Reset() {
  mCurrentSectionId = mCurrentStationId = -1;
  mReset = true;
}

const CLS_Station_InfoExt* StoryLevelData::pushed(std::int32_t stationId) const {
  // The design row names the station's section. The result is null if the row, the section or the
  // station isn't found.
  const auto* row = ConfigUtil::mConfigStationData[stationId];
  const auto* section = row ? mDicSection.find(row->SectionID) : nullptr;
  return section ? section->DicStation.find(stationId) : nullptr;
}

EStationState StoryLevelData::GetEStationState(std::int32_t stationId) const {
  const auto* station = mDicStation.find(stationId);
  if (!station) station = pushed(stationId);
  return station ? station->StationState : EStationState::不可战斗;
}

int StoryLevelData::CheckPreStation(std::int32_t stationId) const {
  const auto* row = ConfigUtil::mConfigStationData[stationId];
  auto before = row ? splitInts(row->Preposition, '|') : std::vector<int>();
  std::erase(before, 0);  // none
  std::ranges::sort(before);
  if (before.size() > 2) return 0;
  // With "12|11" the sorted ids are 11 and 12. If 12 isn't done, the result is 2, even if 11 isn't
  // done either; if just 11 isn't done, it is 1.
  for (std::size_t i = before.size(); i > 0; --i)  // the later one counts first
    if (!IsDone(before[i - 1])) return int(i);
  return 0;
}

std::int32_t StoryLevelData::GetBattleTimes(std::int32_t stationId) const {
  const auto* station = pushed(stationId);
  return station ? station->Info.BattleTimes : 0;
}

std::int64_t StoryLevelData::GetStarFlag(bool victory, float secondsLeft, int fallen) {
  const auto* station = ConfigUtil::mConfigStationData[mCurrentStationId];
  if (!station) return 0;
  mConditionList = {victory, secondsLeft >= float(station->ConditionStar2 / 1000), fallen < station->ConditionStar3};
  std::int64_t stars = 0;
  // Condition i becomes bit i: victory and time without the third condition give 1 + 2 = 3.
  for (std::size_t i = 0; i < mConditionList.size(); ++i) stars |= std::int64_t(mConditionList[i]) << i;
  return stars;
}
