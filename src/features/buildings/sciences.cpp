#include "features/buildings/sciences.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/buildings.h"
#include "data/tables/lord.h"
#include "engine/split.h"
#include "handlers/Science.h"
#include "ui/GameGotoManager.h"

using enum EBuildingType;

const ConfigScience* scienceLevel(const CLS_ScienceInfo& science) { return ConfigUtil::mConfigScienceData[science.ConfigID]; }

std::string scienceValue(const ConfigScience& level) { return fmt::format("+{}{}", level.ViewValue, level.IsPer == 1 ? "%" : ""); }

std::vector<BuildUpdateResInfo> GetScienceNeeds(const ConfigScience& level) {
  std::vector<BuildUpdateResInfo> all;
  const struct {
    EBuildingType type;
    int level;
    const char* link;
  } buildings[]{
      {计策府, level.ConditionBuild, "FieldBuild_Science_levelup"},
      {步兵营, level.ConditionBuild1, "FieldBuild_camp_saber_levelup"},
      {骑兵营, level.ConditionBuild2, "FieldBuild_camp_rider_levelup"},
      {弓兵营, level.ConditionBuild3, "FieldBuild_camp_archer_levelup"},
  };
  for (const auto& each : buildings)
    all.push_back({UIDataManager::GetBuildIcon(BuildSystemType::Fief, each.type), UIDataManager::GetBuildName(each.type), each.level,
                   UserDataManagerClient::GetBuildingLevel(each.type), [link = each.link] { MainManager::Goto().OnGoTo(link); }});

  for (const int id : splitInts(level.ConditionScience, '|')) {
    const auto* needed = ConfigUtil::mConfigScienceData.find(id);
    if (!needed) continue;
    const auto known = UserDataManagerClient::GetFiefScienceData().find(needed->ScienceType);
    all.push_back({needed->Icon, needed->Name, needed->Level, known ? known->Level : 0,
                   [type = needed->ScienceType] { GameMsgHandler::SendMsgToSeverByFiefScienceInfo(type); }});
  }

  std::ranges::move(BuildResViewMgr::GetNeeds(level.Expend), std::back_inserter(all));
  std::erase_if(all, [](const auto& each) { return each.NeedNumber <= 0; });
  return all;
}

bool CanLearn(const ConfigScience& level) { return std::ranges::all_of(GetScienceNeeds(level), &BuildUpdateResInfo::met); }

bool CheckIsScienceLearningMax() {
  const auto& all = UserDataManagerClient::GetFiefScienceData();
  const auto* vip = UIDataManager::GetVipPrivilege();
  return std::ranges::count_if(all, [](const auto& each) { return each.second.IsInLearning; }) >= (vip ? vip->ScienceNum : 0);
}

int researchSeconds(const ConfigScience& level) {
  const auto* academy = UIDataManager::GetBuildingInfoByType(计策府, UserDataManagerClient::GetBuildingLevel(计策府));
  return int(float(level.LearnTime) / (1 + float(academy ? academy->ResearchSpd : 0) / 10'000));
}
