/*
 * Prepares the texts that building screens show: effects now and at the next level, and what an
 * upgrade requires. For the player's own buildings, GetResourcesData() picks between production
 * values sent by the server and columns of the building table; city buildings use the table only.
 * The table path goes through rowsOf(), which lists the effects for each type, and describe(),
 * which evaluates them. The requirements combine costs with the player's stock, and AddRes()
 * requests the items that can fill a shortage.
 */
#include "features/buildings/BuildResViewMgr.h"

#include <fmt/format.h>

#include <algorithm>
#include <functional>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/city_resources.h"
#include "data/global_constants.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "engine/split.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Item.h"
#include "rules/cities.h"
#include "stores/GeneralSpeedDataPro.h"

using enum EBuildingType;

namespace {

// Pairs a label with a function of the level, so that the same function yields both the current
// and the next value.
struct Row {
  const char* name;  // text key
  std::function<std::string(const ConfigBuilding&)> value;
};

// Makes a value function from a table column, for effects that are shown as plain numbers.
std::function<std::string(const ConfigBuilding&)> number(std::int32_t ConfigBuilding::* column) {
  return [column](const ConfigBuilding& level) { return std::to_string(level.*column); };
}

// Returns the bonus to the recruiting speed in percent. The speed without a bonus is 1000 soldiers per hour.
std::string recruitingSpeed(const ConfigBuilding& level) {
  // A yield of 1250 gives (1250 - 1000) / 10 = 25 %. Level 0 is handled apart, since a yield below
  // 1000 would give a negative bonus.
  return fmt::format("{} %", level.Level == 0 ? 0 : (level.Yield - 1000) / 10);
}
// The column holds hundredths of a percent: 1500 is shown as 15 %.
std::string researchSpeed(const ConfigBuilding& level) { return fmt::format("{} %", level.ResearchSpd / 100); }

// Divides by a floating-point number to keep the decimals: 1250 becomes 12.5%.
std::string keptShare(const ConfigBuilding& level) { return fmt::format("{}%", level.KeepRate / 100.0); }
std::string garrisonForce(const ConfigBuilding& level) {
  // The force depends on the city that the player clicked last on the world map, not just on the
  // level. Without a known city or stage it is 0.
  const auto* city = ConfigUtil::mConfigCityData[WorldMapManager::Instance().CurClickid];
  const auto* stage = city && level.StageId ? ConfigUtil::mConfigStageData[rules::guardStage(level, *city)] : nullptr;
  return std::to_string(stage ? stage->Battleforce : 0);
}

// The order of the entries is the order on screen. A type that is not listed has no rows.
std::vector<Row> rowsOf(EBuildingType type) {
  using Config = ConfigBuilding;
  switch (type) {
    case 工坊: return {{"LangBarracks_11", number(&Config::SmithMakeLv)}};
    case 仓库:
      return {{"build_LevelUp_CapacityFood", number(&Config::CapacityFood)},
              {"build_LevelUp_CapacityWood", number(&Config::CapacityWood)},
              {"build_LevelUp_CapacityIron", number(&Config::CapacityIron)},
              {"build_LevelUp_CapacitySafe", number(&Config::CapacitySafe)}};
    case 步兵营:
    case 骑兵营:
    case 弓兵营:
      return {{"LangBuilding_15", recruitingSpeed},
              {"Camp_max_tips", number(&Config::Capacity)},
              {"LangBuilding_16", number(&Config::Recruit)}};
    case 计策府: return {{"LangBarracks_08", researchSpeed}};
    case 要塞: return {{"LangBarracks_09", number(&Config::DefendArmy)}, {"LangBarracks_10", number(&Config::SpyLevel)}};
    case 城墙: return {{"chengqiang_1", number(&Config::WallHp)}};
    case 箭塔: return {{"jianta_1", number(&Config::TowerDamage)}};
    case 守备营:
      return {{"shoubeiying_1", garrisonForce},
              {"shoubeiying_2", number(&Config::GuardNum)},
              {"shoubeiying_3", number(&Config::GuardReviveTime)}};
    case 武神像:
      return {{"fuku_2", number(&Config::Prosperity)},
              {"wushengxiang_1", number(&Config::ProsperityRate)},
              {"wushengxiang_2", number(&Config::CityBox)}};
    case 珍宝阁: return {{"zhengbaoge_1", number(&Config::CityShopNum)}};
    case 府衙: return {{"fuya_2", number(&Config::WallHp)}, {"fuya_3", number(&Config::Level)}};
    case 府库: return {{"fuku_1", keptShare}};
    default: return {};
  }
}

std::vector<BuildResourcesInfo> describe(const ConfigBuilding& level, const ConfigBuilding* next) {
  std::vector<BuildResourcesInfo> all;
  // Without a next level the second value stays empty, which means that there is nothing to
  // compare.
  for (const auto& row : rowsOf(EBuildingType(level.BuildingType)))
    all.push_back({LanguageManager::GetTextByKey(row.name), row.value(level), next ? row.value(*next) : ""});
  return all;
}

// Describes the building's hourly production and its capacity, with values from the server. `rows`: number of rows to show.
// `grows`: true if the building has a next level.
std::vector<BuildResourcesInfo> yieldsOf(const CLS_BuildingPlayerInfo& building, std::size_t rows, bool grows) {
  // `more` is the increase and not the new value: 500 now and 80 more show 500 and 580.
  const auto row = [grows](const char* name, std::int64_t now, std::int64_t more) {
    return BuildResourcesInfo{LanguageManager::GetTextByKey(name), std::to_string(now), grows ? std::to_string(now + more) : ""};
  };
  std::vector all{row("build_LevelUp_HourlyOutput", building.YieldPerHour, building.YieldPerHourNextLevelAdd),
                  row("build_LevelUp_WarehouseCapacity", building.Capacity, building.CapacityNextLevelAdd)};
  if (EBuildingType(building.BuildingType) == 募兵所) {  // the recruiting office has a bonus in percent instead of a production
    // At level 0 both the bonus and its increase are set to 0, whatever the server sent. Once
    // built, 20 and an increase of 5 become 20% and 25%.
    const bool built = building.Level > 0;
    all[0] = row("build_LevelUp_Recruit", built ? building.YieldPerHour : 0, built ? building.YieldPerHourNextLevelAdd : 0);
    all[0].msNumber += "%";
    if (grows) all[0].msUpdateNumber += "%";
  }
  // One row keeps only the first entry, two keep both, and a third adds the store capacity, which
  // has no value for the next level.
  if (rows < all.size()) all.resize(rows);
  while (all.size() < rows)
    all.push_back({LanguageManager::GetTextByKey("build_LevelUp_ManorCapacity"), std::to_string(building.StoreCapacity), ""});
  return all;
}

}  // namespace

std::vector<BuildResourcesInfo> BuildResViewMgr::GetResourcesData(const CLS_BuildingPlayerInfo& building) {
  const auto type = EBuildingType(building.BuildingType);
  const auto* level = UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::Fief, type, building.Level);
  // Without a table row for this level there is nothing to describe.
  if (!level) return {};
  // The next level is looked up only if this level can be upgraded; otherwise `next` is null and
  // no new values appear.
  const auto* next = level->CanUp ? UIDataManager::GetBuildNextLevelData(BuildSystemType::Fief, type, building.Level) : nullptr;
  const auto* view = ConfigUtil::mConfigBuildingViewData.find(building.BuildingType);
  // The view column is a list separated by bars. A list without a zero, such as 1|2, selects the
  // server's values, and its length gives the number of rows. A zero anywhere, or no view row at
  // all, selects the table's effects.
  if (const auto shown = splitInts(view ? view->Data : "0", '|'); !shown.empty() && std::ranges::count(shown, 0) == 0)
    return yieldsOf(building, shown.size(), next != nullptr);
  return describe(*level, next);
}

// Describes a building's effects. Hides the next level's value if it equals the current value, except for the city wall.
std::vector<BuildResourcesInfo> BuildResViewMgr::GetCityResourcesData(const ConfigBuilding& level) {
  const auto type = EBuildingType(level.BuildingType);
  // At the highest level there is no next row, and the new values are empty from the start.
  auto rows = describe(level, UIDataManager::GetBuildNextLevelData(BuildSystemType::City, type, level.Level));
  for (auto& row : rows)
    if (row.msUpdateNumber == row.msNumber && type != 城墙) row.msUpdateNumber.clear();
  return rows;
}

// --- requirements -------------------------------------------------------------------------------------------------------

std::int64_t BuildResViewMgr::GetStock(EUseEffect resource) {
  // A resource that cityResource() doesn't know counts as a stock of 0.
  const auto* known = cityResource(resource);
  return known ? known->owned() : 0;
}

BuildUpdateResInfo BuildResViewMgr::GetResourceNeed(EUseEffect resource, std::int64_t need, std::string icon, std::string name) {
  return {std::move(icon), std::move(name), need, GetStock(resource), resource};
}

void BuildResViewMgr::AddRes(const BuildUpdateResInfo& need) {
  // The requirements for the player's level and for time carry no resource, so there is nothing to
  // request for them.
  if (!need.resource) return;
  // Set before the request is sent, so that the needed amount is already in place when the answer
  // arrives.
  GeneralSpeedDataPro::Instance().CurMaterailNeed = need.NeedNumber;
  GameMsgHandler::Send_Item_ResourcesList(*need.resource);
}

std::vector<BuildUpdateResInfo> BuildResViewMgr::GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel) {
  using enum EGlobalId;
  const auto of = [](EGlobalId id) { return UIDataManager::GetEGlobalData(id); };
  // The first entry compares the player's level with the needed one and has no resource. The
  // others pair a cost with the stock of that resource.
  std::vector<BuildUpdateResInfo> all{
      {of(resource_title_rolelevel), of(resource_name_rolelevel), needLevel, UserDataManagerClient::GetUserLevel()},
      GetResourceNeed(EUseEffect::银两, building.CostGold, of(resource_title_gold), of(resource_name_gold)),
      GetResourceNeed(EUseEffect::木材, building.CostWood, of(resource_title_wood), of(resource_name_wood)),
      GetResourceNeed(EUseEffect::铁矿, building.CostIron, of(resource_title_iron), of(resource_name_iron)),
      GetResourceNeed(EUseEffect::粮草, building.CostFood, of(resource_title_food), of(resource_name_food))};
  // Drops costs of zero or less. This runs before the time is added, so the time stays in the list
  // even if it is 0.
  std::erase_if(all, [](const auto& each) { return each.NeedNumber <= 0; });
  // The time is the last entry, in whole seconds, and is marked so that it can be told from an
  // amount.
  all.push_back({.Icon = of(resource_title_time),
                 .Name = of(resource_name_time),
                 .NeedNumber = std::int64_t(building.CostTime.TotalSeconds()),
                 .IsTime = true});
  return all;
}
