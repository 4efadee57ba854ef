#include "features/buildings/BuildResViewMgr.h"

#include <fmt/format.h>

#include <functional>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/global_constants.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "features/buildings/GeneralSpeedDataPro.h"
#include "handlers/Item.h"

using enum EBuildingType;

namespace {

struct Row {
  const char* name;  // a text key
  std::function<std::string(const ConfigBuilding&)> value;
};

std::function<std::string(const ConfigBuilding&)> number(std::int32_t ConfigBuilding::*column) {
  return [column](const ConfigBuilding& level) { return std::to_string(level.*column); };
}

// A barracks recruits 1000 an hour for a start: how much more that is.
std::string recruitingSpeed(const ConfigBuilding& level) { return fmt::format("{} %", level.Level == 0 ? 0 : (level.Yield - 1000) / 10); }
std::string researchSpeed(const ConfigBuilding& level) { return fmt::format("{} %", level.ResearchSpd / 100); }

std::string keptShare(const ConfigBuilding& level) { return fmt::format("{}%", level.KeepRate / 100.0); }
std::string garrisonForce(const ConfigBuilding& level) {
  const auto* stage = level.StageId ? ConfigUtil::mConfigStageData[level.StageId] : nullptr;
  return std::to_string(stage ? stage->Battleforce : 0);
}

const std::vector<Row>& rowsOf(EBuildingType type) {
  static const std::vector<Row> none, smithy{{"LangBarracks_11", number(&ConfigBuilding::SmithMakeLv)}},
      depot{{"build_LevelUp_CapacityFood", number(&ConfigBuilding::CapacityFood)},
            {"build_LevelUp_CapacityWood", number(&ConfigBuilding::CapacityWood)},
            {"build_LevelUp_CapacityIron", number(&ConfigBuilding::CapacityIron)},
            {"build_LevelUp_CapacitySafe", number(&ConfigBuilding::CapacitySafe)}},
      barracks{{"LangBuilding_15", recruitingSpeed},
               {"Camp_max_tips", number(&ConfigBuilding::Capacity)},
               {"LangBuilding_16", number(&ConfigBuilding::Recruit)}},
      academy{{"LangBarracks_08", researchSpeed}},
      fort{{"LangBarracks_09", number(&ConfigBuilding::DefendArmy)}, {"LangBarracks_10", number(&ConfigBuilding::SpyLevel)}},
      wall{{"chengqiang_1", number(&ConfigBuilding::WallHp)}}, tower{{"jianta_1", number(&ConfigBuilding::TowerDamage)}},
      garrison{{"shoubeiying_1", garrisonForce},
               {"shoubeiying_2", number(&ConfigBuilding::GuardNum)},
               {"shoubeiying_3", number(&ConfigBuilding::GuardReviveTime)}},
      statue{{"fuku_2", number(&ConfigBuilding::Prosperity)},
             {"wushengxiang_1", number(&ConfigBuilding::ProsperityRate)},
             {"wushengxiang_2", number(&ConfigBuilding::CityBox)}},
      treasury{{"zhengbaoge_1", number(&ConfigBuilding::CityShopNum)}},
      office{{"fuya_2", number(&ConfigBuilding::WallHp)}, {"fuya_3", number(&ConfigBuilding::Level)}}, vault{{"fuku_1", keptShare}};
  switch (type) {
    case 工坊: return smithy;
    case 仓库: return depot;
    case 步兵营:
    case 骑兵营:
    case 弓兵营: return barracks;
    case 计策府: return academy;
    case 要塞: return fort;
    case 城墙: return wall;
    case 箭塔: return tower;
    case 守备营: return garrison;
    case 武神像: return statue;
    case 珍宝阁: return treasury;
    case 府衙: return office;
    case 府库: return vault;
    default: return none;
  }
}

// What its next level doesn't change shows once.
std::vector<BuildResourcesInfo> describe(const ConfigBuilding& level, const ConfigBuilding* next) {
  std::vector<BuildResourcesInfo> all;
  for (const auto& row : rowsOf(EBuildingType(level.BuildingType))) {
    const auto now = row.value(level), then = next ? row.value(*next) : "";
    all.push_back({LanguageManager::GetTextByKey(row.name), now, then == now ? "" : then});
  }
  return all;
}

// What a resource building yields, and how much it holds, depends on the player: the server tells it. The design data says how many
// of the rows show.
std::vector<BuildResourcesInfo> yieldsOf(const CLS_BuildingPlayerInfo& building, std::size_t rows, bool grows) {
  const auto row = [grows](const char* name, std::int64_t now, std::int64_t more) {
    return BuildResourcesInfo{LanguageManager::GetTextByKey(name), std::to_string(now), grows ? std::to_string(now + more) : ""};
  };
  std::vector all{row("build_LevelUp_HourlyOutput", building.YieldPerHour, building.YieldPerHourNextLevelAdd),
                  row("build_LevelUp_WarehouseCapacity", building.Capacity, building.CapacityNextLevelAdd)};
  if (rows < all.size()) all.resize(rows);
  while (all.size() < rows) all.push_back({LanguageManager::GetTextByKey("build_LevelUp_ManorCapacity"), std::to_string(building.StoreCapacity), ""});
  return all;
}

}  // namespace

std::vector<BuildResourcesInfo> BuildResViewMgr::GetResourcesData(const CLS_BuildingPlayerInfo& building) {
  const auto type = EBuildingType(building.BuildingType);
  const auto* level = UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::Fief, type, building.Level);
  const auto* next = UIDataManager::GetBuildNextLevelData(BuildSystemType::Fief, type, building.Level);
  if (!level) return {};
  const auto* view = ConfigUtil::mConfigBuildingViewData.find(building.BuildingType);
  if (const auto shown = splitInts(view ? view->Data : "0", '|'); !shown.empty() && shown[0] != 0) return yieldsOf(building, shown.size(), next != nullptr);
  return describe(*level, next);
}

std::vector<BuildResourcesInfo> BuildResViewMgr::GetCityResourcesData(const ConfigBuilding& level) {
  return describe(level, UIDataManager::GetBuildNextLevelData(BuildSystemType::City, EBuildingType(level.BuildingType), level.Level));
}

BuildUpdateResInfo BuildResViewMgr::GetResourceNeed(EUseEffect resource, std::int64_t need) {
  using enum EGlobalId;
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const auto info = [&](EGlobalId icon, EGlobalId name, std::int64_t CLS_Info_Base::*owned) {
    return BuildUpdateResInfo{UIDataManager::GetEGlobalData(icon), UIDataManager::GetEGlobalData(name), need, lord ? lord->*owned : 0,
                              [resource, need] {
                                GeneralSpeedDataPro::Instance().CurMaterailNeed = need;
                                GameMsgHandler::Send_Item_ResourcesList(resource);
                              }};
  };
  switch (resource) {
    case EUseEffect::木材: return info(resource_title_wood, resource_name_wood, &CLS_Info_Base::Wood);
    case EUseEffect::铁矿: return info(resource_title_iron, resource_name_iron, &CLS_Info_Base::Iron);
    case EUseEffect::粮草: return info(resource_title_food, resource_name_food, &CLS_Info_Base::Food);
    default: return info(resource_title_gold, resource_name_gold, &CLS_Info_Base::Silver);
  }
}

std::vector<BuildUpdateResInfo> BuildResViewMgr::GetNeeds(std::string_view cost) {
  std::vector<BuildUpdateResInfo> all;
  for (const auto& part : parseAwards(cost)) {
    switch (part.Type) {
      case EAwardType::银两: all.push_back(GetResourceNeed(EUseEffect::银两, part.Count)); break;
      case EAwardType::木材: all.push_back(GetResourceNeed(EUseEffect::木材, part.Count)); break;
      case EAwardType::铁矿: all.push_back(GetResourceNeed(EUseEffect::铁矿, part.Count)); break;
      case EAwardType::粮草: all.push_back(GetResourceNeed(EUseEffect::粮草, part.Count)); break;
      default:
        if (const auto* item = ConfigUtil::mConfigItemData[part.ConfigId])
          all.push_back({item->Icon, item->Name, part.Count, UserDataManagerClient::GetNumerById(part.ConfigId)});
    }
  }
  std::erase_if(all, [](const auto& each) { return each.NeedNumber <= 0; });
  return all;
}

std::vector<BuildUpdateResInfo> BuildResViewMgr::GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel) {
  using enum EGlobalId;
  std::vector<BuildUpdateResInfo> all{{UIDataManager::GetEGlobalData(resource_title_rolelevel), UIDataManager::GetEGlobalData(resource_name_rolelevel),
                                       needLevel, UserDataManagerClient::GetUserLevel()},
                                      GetResourceNeed(EUseEffect::银两, building.CostGold),
                                      GetResourceNeed(EUseEffect::木材, building.CostWood),
                                      GetResourceNeed(EUseEffect::铁矿, building.CostIron),
                                      GetResourceNeed(EUseEffect::粮草, building.CostFood)};
  std::erase_if(all, [](const auto& each) { return each.NeedNumber <= 0; });
  all.push_back({.Icon = UIDataManager::GetEGlobalData(resource_title_time),
                 .Name = UIDataManager::GetEGlobalData(resource_name_time),
                 .NeedNumber = std::int64_t(building.CostTime.TotalSeconds()),
                 .IsTime = true});
  return all;
}
