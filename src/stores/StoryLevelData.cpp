#include "stores/StoryLevelData.h"

#include <algorithm>
#include <bit>

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "engine/split.h"
#include "ui/UIManager.h"

namespace {

int starsIn(std::int64_t flags) { return std::popcount(std::uint64_t(flags) & 0b111); }

std::int32_t entryOf(std::int32_t sectionId) {  // 0 without one
  const auto* section = ConfigUtil::mConfigSectionData.find(sectionId);
  const auto stations = section ? splitInts(section->StationID, '|') : std::vector<int>();
  return stations.empty() ? 0 : stations.front();
}

}  // namespace

void StoryLevelData::ReceiveStorySpiritInfo(const CLS_Station_SpiritInfo& rInfo) {
  mBuyCount = rInfo.SpiritBuyCount;
  RecoveryTime = rInfo.SpiritRecoveryTime;
  Power = rInfo.Spirit;
  const auto* level = ConfigUtil::mConfigRoleLevelData.find(UserDataManagerClient::GetUserLevel());
  maxPower = level ? level->CostLimit : 0;
  for (const char* screen : {"Page_StoryLevel", "Page_StoryChapt"}) MainManager::UI().refreshUI(screen);
}

void StoryLevelData::Reset() {
  mCurrentSectionId = mCurrentStationId = -1;
  mReset = true;
}

const CLS_Station_InfoExt* StoryLevelData::pushed(std::int32_t stationId) const {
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
  for (std::size_t i = before.size(); i > 0; --i)  // the later one counts first
    if (!IsDone(before[i - 1])) return int(i);
  return 0;
}

bool StoryLevelData::IsSectionMinStationUnlock(std::int32_t sectionId) const {
  const auto entry = entryOf(sectionId);
  return entry != 0 && IsUnlock(entry);
}

int StoryLevelData::CheckPreSection(std::int32_t sectionId) const {
  const auto entry = entryOf(sectionId);
  return entry != 0 ? CheckPreStation(entry) : 0;
}

std::int32_t StoryLevelData::GetBattleTimes(std::int32_t stationId) const {
  const auto* station = pushed(stationId);
  return station ? station->Info.BattleTimes : 0;
}

const CLS_Station_Info* StoryLevelData::GetStationInfo(std::int32_t stationId) const {
  const auto* station = mDicStation.find(stationId);
  return station ? &station->Info : nullptr;
}

bool StoryLevelData::HaveFlag(int index) const {
  const auto* station = GetCurStationInfo();
  return station && station->StationState & int(GetFlag(index));
}

int StoryLevelData::GetStationStar(std::int32_t stationId) const {
  const auto* station = GetStationInfo(stationId);
  return station && IsDone(stationId) ? starsIn(station->StationState) : 0;
}

int StoryLevelData::GetCurTotalStar() const {
  int stars = 0;
  for (const auto& [id, station] : mDicStation) stars += starsIn(station.Info.StationState);
  return stars;
}

std::string StoryLevelData::GetLevelCondition(int rIndex, const ConfigStation& rSheet) {
  switch (rIndex) {
    case 1: return conditionText(rSheet.ConditionType1, rSheet.IntroStar1, rSheet.ConditionStar1);
    case 2: return conditionText(rSheet.ConditionType2, rSheet.IntroStar2, rSheet.ConditionStar2);
    case 3: return conditionText(rSheet.ConditionType3, rSheet.IntroStar3, rSheet.ConditionStar3);
    default: return "";
  }
}

std::string StoryLevelData::conditionText(int type, const std::string& key, int value) {
  switch (type) {
    case 1: return LanguageManager::GetTextByKey(key);
    case 2: return Util::StringFormat(key, float(value) / 1000);
    case 3: return Util::StringFormat(key, value);
    default: return "";
  }
}

std::int64_t StoryLevelData::GetStarFlag(bool victory, float secondsLeft, int fallen) {
  const auto* station = ConfigUtil::mConfigStationData[mCurrentStationId];
  if (!station) return 0;
  mConditionList = {victory, secondsLeft >= float(station->ConditionStar2 / 1000), fallen < station->ConditionStar3};
  std::int64_t stars = 0;
  for (std::size_t i = 0; i < mConditionList.size(); ++i) stars |= std::int64_t(mConditionList[i]) << i;
  return stars;
}
