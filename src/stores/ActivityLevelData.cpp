/*
 * Combines the player's record of the event with rows of the config tables to find the next
 * station, the state of the selected section and whether all stations are won. GetDefaultStation()
 * makes the choice, and ResetSectionId() turns it into the selection that the lookups of the
 * current section use. If the selected id has no row or record, these lookups give null, and the
 * methods built on them give false, 0 or an empty list.
 */
#include "stores/ActivityLevelData.h"

#include <algorithm>
#include <map>

#include "app/UTLog.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"

using enum EStationState;
using UIDataManager::constant;

const ConfigJingzhouSection* ActivityLevelData::GetCurrentSectionConfig() const {
  return ConfigUtil::mConfigJingzhouSectionData.find(CurrentSectionId);
}

const ConfigJingzhouStation* ActivityLevelData::GetCurrentStationConfig() const {
  return ConfigUtil::mConfigJingzhouStationData.find(CurrentStationId);
}

bool ActivityLevelData::CheckIsHardSection() const {
  const auto* section = GetCurrentSectionConfig();
  return section && section->Type == 2;
}

const ConfigJingzhouStation* ActivityLevelData::GetWuShengSectionConfig() {
  const auto& stations = ConfigUtil::mConfigJingzhouStationData;
  // Section id 0 marks a station outside the sections. The first such row is taken.
  const auto* found = std::ranges::find(stations, 0, &ConfigJingzhouStation::SectionID);
  return found == stations.end() ? nullptr : found;
}

// --- the player's progress ----------------------------------------------------------------------------------------------

const CLS_Station_InfoExt* ActivityLevelData::GetDefaultStation() {
  // The map sorts by section id, then by station id, so the result doesn't depend on the order of
  // the record. With stations 1/1 and 1/2 won and 1/3 and 2/1 open, the search returns 1/3. If
  // none is open, `passed` ends at the won station with the highest ids.
  std::map<std::pair<std::int32_t, std::int32_t>, const CLS_Station_InfoExt*> inOrder;
  for (const auto& [key, section] : record().DictInfo)
    for (const auto& [id, station] : section.DicStation) inOrder[{section.SectionId, station.Info.Id}] = &station;
  const CLS_Station_InfoExt* passed = nullptr;
  for (const auto& [ids, station] : inOrder) {
    if (station->StationState == 未通关可战斗) return station;
    if (station->StationState == 已通关) passed = station;
  }
  if (!passed) UTLog::LogWarning("获取当前能打的最大关卡失败!");
  return passed;
}

std::int32_t ActivityLevelData::GetDefaultSectionId() {
  const auto* furthest = GetDefaultStation();
  // The section comes from the station's table row, not from the record, so a station without a
  // row gives -1 too.
  const auto* row = furthest ? ConfigUtil::mConfigJingzhouStationData[furthest->Info.Id] : nullptr;
  return row ? row->SectionID : -1;
}

void ActivityLevelData::ResetSectionId() {
  const auto* furthest = GetDefaultStation();
  // If there is no open or won station, the earlier selection stays.
  if (!furthest) return;
  CurrentStationId = furthest->Info.Id;
  CurrentSectionId = GetDefaultSectionId();
}

// --- the current section ------------------------------------------------------------------------------------------------

const ActivityLevelData::Stations& ActivityLevelData::currentStations() const {
  // The method returns a reference, so the empty list must outlive the call.
  static const Stations none;
  const auto* section = CurrentSectionInfo();
  return section ? section->DicStation : none;
}

std::int64_t ActivityLevelData::GetCurrentSectionBoxState() const {
  const auto* section = CurrentSectionInfo();
  return section ? section->BoxState : 0;
}

bool ActivityLevelData::CheckIsAllStationPassed() {
  return std::ranges::all_of(record().DictInfo, [](const auto& section) {
    return std::ranges::all_of(section.second.DicStation, [](const auto& each) { return each.second.StationState == 已通关; });
  });
}

// --- attempts and tokens ------------------------------------------------------------------------------------------------

std::int32_t ActivityLevelData::GetMaxChallengeTimes() { return constant(EGlobalId::荆州急报最大挑战次数); }
std::int32_t ActivityLevelData::GetJingZhouTokenItemId() { return constant(EGlobalId::荆州急报购买门票道具配置); }
std::int32_t ActivityLevelData::GetTokenItemNum() { return UserDataManagerClient::GetItemNumer(GetJingZhouTokenItemId()); }
