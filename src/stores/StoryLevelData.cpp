/*
 * Keeps the player's stamina, looks up stations, finds required stations that aren't won yet, and
 * works out the stars of a battle. The checks for a section are those for its first station.
 * GetStarFlag() and GetCurStationInfo() depend on mCurrentStationId, so it must be set before they
 * are called.
 */
#include "stores/StoryLevelData.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/level_row.h"
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "engine/split.h"

namespace {

std::int32_t entryOf(std::int32_t sectionId) {  // id of the section's first station; 0 if there is none
  const auto* section = ConfigUtil::mConfigSectionData.find(sectionId);
  const auto stations = section ? splitInts(section->StationID, '|') : std::vector<int>();
  return stations.empty() ? 0 : stations.front();
}

}  // namespace

void StoryLevelData::ReceiveStorySpiritInfo(const CLS_Station_SpiritInfo& rInfo) {
  mBuyCount = rInfo.SpiritBuyCount;
  // The server sends a remaining time span; adding it to the server's clock gives a fixed moment.
  RecoveryTime = UIDataManager::ServerDateTime() + TimeSpan{rInfo.SpiritRecoveryTime};
  Power = rInfo.Spirit;
  const auto* level = levelRow(ConfigUtil::mConfigRoleLevelData, UserDataManagerClient::GetUserLevel());
  maxPower = level ? level->CostLimit : 0;
  notifyChanged<StationsChanged>();
}

void StoryLevelData::Reset() {
  mCurrentSectionId = mCurrentStationId = -1;
  mReset = true;
}

const CLS_Station_InfoExt* StoryLevelData::stationInSections(std::int32_t stationId) const {
  // The design table names the station's section, so only that section's stations are searched.
  const auto* row = ConfigUtil::mConfigStationData[stationId];
  const auto* section = row ? mDicSection.find(row->SectionID) : nullptr;
  return section ? section->DicStation.find(stationId) : nullptr;
}

const CLS_Station_InfoExt* StoryLevelData::station(std::int32_t id) const {
  // The current section's own list takes precedence over the copy in mDicSection.
  const auto* known = mDicStation.find(id);
  return known ? known : stationInSections(id);
}

int StoryLevelData::CheckPreStation(std::int32_t stationId) const {
  const auto* row = ConfigUtil::mConfigStationData[stationId];
  auto before = row ? splitInts(row->Preposition, '|') : std::vector<int>();
  std::erase(before, 0);  // 0 means no required station
  std::ranges::sort(before);
  if (before.size() > 2) return 0;
  // With required stations 101 and 102, a missing victory in 102 returns 2, whatever the state of
  // 101. If only 101 is missing, the result is 1.
  for (std::size_t i = before.size(); i > 0; --i)  // checks the required station with the highest id first
    if (!IsDone(before[i - 1])) return int(i);
  return 0;
}

bool StoryLevelData::IsSectionMinStationUnlock(std::int32_t sectionId) const {
  const auto entry = entryOf(sectionId);
  // A section without a first station counts as locked, although CheckPreSection() returns 0 for
  // it.
  return entry != 0 && IsUnlock(entry);
}

int StoryLevelData::CheckPreSection(std::int32_t sectionId) const {
  const auto entry = entryOf(sectionId);
  return entry != 0 ? CheckPreStation(entry) : 0;
}

std::int32_t StoryLevelData::GetBattleTimes(std::int32_t stationId) const {
  const auto* station = stationInSections(stationId);
  return station ? station->Info.BattleTimes : 0;
}

const CLS_Station_Info* StoryLevelData::GetCurStationInfo() const {
  const auto* known = station(mCurrentStationId);
  return known ? &known->Info : nullptr;
}

std::int64_t StoryLevelData::GetStarFlag(bool victory, float secondsLeft, int fallen) {
  const auto* station = ConfigUtil::mConfigStationData[mCurrentStationId];
  // Without a table row, mConditionList keeps the values of the previous call.
  if (!station) return 0;
  // The table stores the time in thousandths of a second. The limit for losses is exclusive: a
  // limit of 3 allows two fallen generals.
  mConditionList = {victory, secondsLeft >= float(station->ConditionStar2 / 1000), fallen < station->ConditionStar3};
  std::int64_t stars = 0;
  // Star 1 goes to bit 0: victory and few losses without the time give 0b101, the layout that
  // starsOf() uses.
  for (std::size_t i = 0; i < mConditionList.size(); ++i) stars |= std::int64_t(mConditionList[i]) << i;
  return stars;
}
