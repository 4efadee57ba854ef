/*
 * Looks up building rows by system, type and level, and derives names, icons and durations from
 * them. Nearly all functions rest on GetBuildingInfoByStateAndType, directly or through
 * GetBuildingInfoByType, and pass on its null as an empty result. The two duration functions also
 * apply the player's bonuses.
 */
#include "data/building_rows.h"

#include <tuple>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/OutsideBuffMgr.h"
#include "data/UserDataManagerClient.h"
#include "data/city_resources.h"
#include "data/row_index.h"
#include "data/row_name.h"
#include "data/tables/buffs.h"
#include "data/tables/buildings.h"
#include "engine/split.h"

using enum BuildSystemType;

const ConfigBuilding* UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType state, EBuildingType type, int level) {
  // Static, so the index is created at the first call and shared by later ones. The key needs all
  // three parts, because each level of a building has its own row.
  static RowIndex buildings(ConfigUtil::mConfigBuildingData, [](const ConfigBuilding& building) {
    return std::tuple(BuildSystemType(building.SystemType), EBuildingType(building.BuildingType), int(building.Level));
  });
  return buildings.find({state, type, level});
}

const ConfigBuilding* UIDataManager::GetBuildingInfoByType(EBuildingType type, int level) {
  const auto* ofFief = GetBuildingInfoByStateAndType(Fief, type, level);
  return ofFief ? ofFief : GetBuildingInfoByStateAndType(City, type, level);
}

const ConfigBuilding* UIDataManager::GetBuildNextLevelData(BuildSystemType state, EBuildingType type, int level) {
  return GetBuildingInfoByStateAndType(state, type, level + 1);
}

bool UIDataManager::IsBuildCanUpdateLevel(BuildSystemType state, EBuildingType type, int level) {
  const auto* building = GetBuildingInfoByStateAndType(state, type, level);
  // Maxlevel alone isn't enough: the row of the next level must exist too, since callers read the
  // upgrade's data from it.
  return building && level < building->Maxlevel && building->CanUp == 1 && GetBuildNextLevelData(state, type, level);
}

std::string UIDataManager::GetBuildName(EBuildingType type) { return nameOf(GetBuildingInfoByType(type, 1)); }

std::string UIDataManager::GetBuildIcon(BuildSystemType state, EBuildingType type) {
  // Only Default searches both systems. For other states, or if that search fails, the row must
  // match `state` exactly.
  const auto* building = state == Default ? GetBuildingInfoByType(type, 1) : nullptr;
  if (!building) building = GetBuildingInfoByStateAndType(state, type, 1);
  return building ? building->Icon : "";
}

std::string UIDataManager::GetIconNameByIdIndex(int place) {
  const auto* building = ConfigUtil::mConfigBuildingPlayerData[place];
  return building ? building->Resource : "";
}

std::int64_t UIDataManager::GetBuildAllTime(BuildSystemType state, EBuildingType type, int level) {
  constexpr int buildingTime = 103;
  const auto* building = GetBuildingInfoByStateAndType(state, type, level);
  std::int64_t seconds = building ? building->CostTime : 0;
  // The second number of the effect is the remaining share in ten-thousandths, and several buffs
  // multiply. With 9000, 600 seconds become 540; a second such buff makes it 486. Fractions are
  // cut off at each step.
  for (const auto& buff : OutsideBuffMgr::Instance().GetBuffList())
    if (const auto effect = splitInts(buff.mConfigBuff->Effect, '_');
        buff.mConfigBuff->BuffID == buildingTime && effect.size() > 1)
      seconds = seconds * effect[1] / 10'000;
  return seconds;
}

int UIDataManager::researchSeconds(const ConfigScience& level) {
  constexpr auto type = EBuildingType::计策府;
  const auto* academy = GetBuildingInfoByType(type, UserDataManagerClient::GetBuildingLevel(type));
  // ResearchSpd is a speed bonus in ten-thousandths, so it divides the time: 1000 seconds with
  // 2500 become 1000 / 1.25 = 800. Without an academy row, the time is unchanged.
  return int(float(level.LearnTime) / (1 + float(academy ? academy->ResearchSpd : 0) / 10'000));
}

void UIDataManager::ShowHarvestTip(EBuildingType type, int num) {
  const auto* resource = cityResource(type);
  // Buildings without a resource show no message at all.
  if (!resource) return;
  prompt(num < 1 ? LanguageManager::GetTextByKey("Popup_NoResource")
                 : Util::StringFormat("Popup_GetResource", resource->name, num));
}
