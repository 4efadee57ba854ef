/*
 * Works out from the config tables and the player's data what a science needs for its next level.
 * GetScienceNeeds() builds the list that the detail panel displays and CanLearn() checks, so rows
 * and buttons follow the same rules.
 */
#include "features/buildings/sciences.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/tables/buildings.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "engine/split.h"
#include "handlers/Science.h"
#include "ui/GameGotoManager.h"

using enum EBuildingType;

// Null if the table has no such row, so callers must check the result.
const ConfigScience* scienceLevel(const CLS_ScienceInfo& science) { return ConfigUtil::mConfigScienceData[science.ConfigID]; }

std::string scienceValue(const ConfigScience& level) {
  return fmt::format("+{}{}", level.ViewValue, level.IsPer == 1 ? "%" : "");
}

std::vector<ScienceUpdateResInfo> GetScienceNeeds(const ConfigScience& level) {
  using UserDataManagerClient::GetBuildingLevel;
  const auto camp = [](EBuildingType type, int needed, const char* name) {
    return ScienceUpdateResInfo{{"ui_wj_icon_bingzhong_bingying", name, needed, GetBuildingLevel(type)},
                                [type] { MainManager::Goto().OnGoTo(troopTypeOfBarracks(type).upgrades); }};
  };
  std::vector<ScienceUpdateResInfo> all{
      {{"ui_icon_jicefu", "LangIns_0225_66", level.ConditionBuild, GetBuildingLevel(计策府)}},
      camp(步兵营, level.ConditionBuild1, "LangAcademy_14"),
      camp(骑兵营, level.ConditionBuild2, "LangAcademy_16"),
      camp(弓兵营, level.ConditionBuild3, "LangAcademy_15"),
  };

  // Each id stands for one level of a science, so its row gives both the science and the level
  // required. A science that the player doesn't have counts as level 0.
  for (const int id : splitInts(level.ConditionScience, '|')) {
    const auto* needed = ConfigUtil::mConfigScienceData.find(id);
    if (!needed) continue;
    const auto* known = UserDataManagerClient::GetFiefScienceData().find(needed->ScienceType);
    // The server's answer makes Page_Science show the required science, in its own tree if
    // necessary.
    all.push_back({{"ui_icon_jice", needed->Name, needed->Level, known ? known->Level : 0},
                   [type = needed->ScienceType] { GameMsgHandler::SendMsgToSeverByFiefScienceInfo(type); }});
  }

  constexpr struct {
    EAwardType type;
    EUseEffect items;
    const char *icon, *name;
  } resources[]{{EAwardType::木材, EUseEffect::木材, "ui_icon_mucai_s", "LangAcademy_10"},
                {EAwardType::铁矿, EUseEffect::铁矿, "ui_icon_tiekuang_s", "LangAcademy_11"},
                {EAwardType::粮草, EUseEffect::粮草, "ui_icon_liangcao_s", "LangAcademy_09"}};
  // Costs of a type that isn't in `resources` add no row.
  for (const auto& cost : parseAwards(level.Expend))
    for (const auto& resource : resources) {
      if (resource.type != cost.Type) continue;
      const auto need = BuildResViewMgr::GetResourceNeed(resource.items, cost.Count, resource.icon, resource.name);
      all.push_back({need, [need] { BuildResViewMgr::AddRes(need); }});
    }
  // A needed number of 0 means that there is no such requirement. For example, a ConditionBuild2
  // of 0 removes the row for 骑兵营.
  std::erase_if(all, [](const auto& each) { return each.NeedNumber <= 0; });
  return all;
}

// An empty list of requirements counts as met.
bool CanLearn(const ConfigScience& level) { return std::ranges::all_of(GetScienceNeeds(level), &BuildUpdateResInfo::met); }

bool CheckIsScienceLearningMax() {
  const auto& all = UserDataManagerClient::GetFiefScienceData();
  const auto* vip = UIDataManager::GetVipPrivilege();
  // With a limit of 2, one running research gives false and two give true. Without VIP data the
  // limit is 0, so the result is true even if nothing is being researched.
  return std::ranges::count_if(all, [](const auto& each) { return each.second.IsInLearning; }) >= (vip ? vip->ScienceNum : 0);
}
