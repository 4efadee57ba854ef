#include "battle/control/battle_scene.h"

#include "app/random.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/tables/battles.h"
#include "data/tables/clans.h"
#include "data/tables/levels.h"
#include "engine/format.h"
#include "engine/split.h"
#include "stores/TrivaldCollectPro.h"

using Battle::BattleType;

std::string getSceneName(const std::string& sences) {
  struct Choice {
    std::string_view name;
    int weight;
  };
  if (sences.find('|') == sences.npos) return sences;
  std::vector<Choice> choices;
  int all = 0;
  for (const auto part : split(sences, '|')) {
    const auto at = std::min(part.find('@'), part.size());
    choices.push_back({part.substr(0, at), parseInt(part.substr(std::min(at + 1, part.size()))).value_or(0)});
    all += choices.back().weight;
  }
  int drawn = Util::Random(0, all);
  for (const auto& [name, weight] : choices) {
    if (drawn < weight) return std::string(name);
    drawn -= weight;
  }
  return std::string(choices.back().name);
}

namespace {

// The stage that a row of another table names.
template <class Row>
const ConfigStage* stageOf(const DataConfigDictionary<Row>& table, std::int32_t id) {
  const auto* row = table[id];
  return row ? ConfigUtil::mConfigStageData[row->StageId] : nullptr;
}

const ConfigStage* stageOfCity(std::int32_t camp) {
  return ConfigUtil::mConfigStageData[UIDataManager::GetEGlobalData(camp == 1 ? EGlobalId::内城战斗场景
                                                                              : EGlobalId::城墙战斗场景)];
}

const ConfigStage* stageOfCollection() { return ConfigUtil::mConfigStageData[TrivaldCollectPro::Instance().MapId]; }

}  // namespace

const ConfigStage* GetConfigStage(BattleType type, const BattleInitData& rData) {
  using enum BattleType;
  switch (type) {
    case MapEvent:
    case StoryLevel:
    case BankWar:
    case TownToNPC:
    case KillThePirates:
    case 征讨匪寇:
    case Dispatch:
    case RoyalCityPVE: return ConfigUtil::mConfigStageData[rData.id];
    case Arena: return rData.id ? ConfigUtil::mConfigStageData[rData.id] : nullptr;
    case Tower: return stageOf(ConfigUtil::mConfigTowerData, rData.id);
    case CityBoss: return stageOf(ConfigUtil::mConfigCityBOSSData, rData.id);
    case BeatAreaPVE: return stageOf(ConfigUtil::mConfigChallengeStationData, rData.id);
    case DangerPVE: return stageOf(ConfigUtil::mConfigBarbarianStationData, rData.id);
    case UnMatchPVE: return stageOf(ConfigUtil::mConfigUnmatchedWarriorsData, rData.id);
    case Teaching: {
      const auto* first = ConfigUtil::mConfigTeachStageData[1];
      return first ? ConfigUtil::mConfigStageData[first->Stage] : nullptr;
    }
    case CityToNPC: return ConfigUtil::mConfigStageData[rData.cityNPC.CampNpc.StageId];
    case CityToWall:
    case CityToPlayer:
    case TownToPVP:
    case LadderLimited:
    case LadderPractice:
    case RoyalCityPVP: return stageOfCity(rData.cityNPC.CampUid);
    case Collect: return rData.ListWarriorOther.empty() ? stageOfCollection() : nullptr;
    case GeneralsWar:
    case LevelCity:
    case Null: return nullptr;
  }
  return nullptr;
}

std::string GetSceneNameByBattoleType(BattleType type, const BattleInitData& rData) {
  using enum BattleType;
  if (type == GeneralsWar || type == Arena) return getSceneName(UIDataManager::GetEGlobalData(EGlobalId::Arena_Sence));
  if (type == Teaching) return "city_zhandou_guid";
  const auto* stage = type == Collect     ? stageOfCollection()
                      : type == CityToNPC ? stageOfCity(rData.cityNPC.CampUid)
                                          : GetConfigStage(type, rData);
  return stage ? getSceneName(stage->Sence) : "";
}
