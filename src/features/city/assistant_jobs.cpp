/*
 * Turns the server's G2C_Help_Fast answer into the rows of one tab. assistantTab() decides how
 * many slots the tab has and gives each slot its record, or null where the list of records is
 * shorter; the job functions then choose state, text, times and button actions. Where a feature
 * can be locked, that is tested before the record. Exile armies come from ExileArmyData, not from
 * the answer. The actions run later, after the records may be gone, so they capture ids instead of
 * records.
 */
#include "features/city/assistant_jobs.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/global_constants.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "engine/log.h"
#include "features/exile/ExileArmyManager.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Speedup.h"
#include "stores/ExileArmyData.h"
#include "ui/GameGotoManager.h"

using enum AssistantJob::State;

namespace {

using Action = std::function<void()>;

// Stores only the pointer, so `link` must outlive the returned action. String literals do.
Action follow(const char* link) {
  return [link] { MainManager::Goto().OnGoTo(link); };
}

// The empty row is static because the function returns a reference. Callers can therefore read
// slot numbers without a null test, even for a level that the table doesn't have.
const ConfigVipPrivilege& privileges(int vip) {
  static const ConfigVipPrivilege none;
  const auto* row = levelRow(ConfigUtil::mConfigVipPrivilegeData, vip);
  return row ? *row : none;
}
// Returns the table row that says how many job slots the player sees. Without VIP, he also sees the additional slots of VIP
// level 1, but they are locked.
const ConfigVipPrivilege& shownRoom() { return privileges(std::max(lord().VipLevel, 1)); }

// Meant for slots without a record: callers return its result only then, so a running job is never
// shown as locked. Example: if level 0 gives 1 slot and level 1 gives 2, a player without VIP gets
// index 0 unchanged, while index 1 becomes NeedsVip and its button leads to the VIP purchase.
AssistantJob lockedWithoutVip(AssistantJob job, int index, int freeRoom) {
  if (index < freeRoom || lord().VipLevel != 0) return job;
  job.state = NeedsVip;
  job.text = "LangIns20190521_28";
  job.go = follow("Function_THFL_BuyVIP");
  return job;
}

bool isBuilt(EBuildingType type) { return UserDataManagerClient::GetBuildingLevel(type) >= 1; }

Action speedUp(int id, ESpeedup type) {
  return [id, type] { GameMsgHandler::Send_Player_SpeedupInfo(id, type); };
}

// --- city ---------------------------------------------------------------------------------------------------------------

AssistantJob buildingJob(const CLS_BuildingPlayerInfo* building, int index) {
  AssistantJob job{.icon = "ui_zjm_icon_rw_jianzao", .text = "LangIns_0225_108"};
  if (!building) return lockedWithoutVip(job, index, privileges(0).WorkerNum);
  job.state = Working;
  job.text = building->Level == 0 ? "LangIns_242" : "btn_build_levelup04";
  // The value is used as time left, not as a date: nothing subtracts the server's clock, unlike in
  // campJob(). 90000 becomes 90 seconds.
  job.rest = double(building->BuildEndMs / 1000);
  job.total = building->CostTime.TotalSeconds();
  job.speedUp = speedUp(building->Id, ESpeedup::建筑);
  return job;
}

AssistantJob scienceJob(const CLS_ScienceInfo* science, int index) {
  AssistantJob job{.icon = "ui_zjm_icon_rw_jice", .text = "LangIns190527_028", .go = follow("FieldBuild_Science_study")};
  if (!isBuilt(EBuildingType::计策府)) {
    job.state = NotOpen;
    job.text = "LangIns_0225_110";
    job.go = follow("FieldBuild_Science_levelup");
  } else if (!science) {
    // A free slot keeps the study link set above. Only a locked slot gets the VIP text and link
    // instead.
    return lockedWithoutVip(job, index, privileges(0).ScienceNum);
  } else {
    const auto* row = ConfigUtil::mConfigScienceData.find(science->ConfigID);
    job.state = Working;
    job.text = "LangIns_306";
    job.rest = double(science->LearnEndMs / 1000);
    // Without a table row the total is unknown and stays 0, but the job is still listed.
    job.total = row ? row->LearnTime : 0;
    // The speed-up takes the type of the science as its id, not ConfigID. The record's own type is
    // used only if the table has no row.
    job.speedUp = speedUp(row ? row->ScienceType : science->ScienceType, ESpeedup::兵法);
    // An empty function removes the "go" button while the research is running.
    job.go = {};
  }
  return job;
}

struct Camp {
  EBuildingType type;
  const char *icon, *notOpen, *idle;
};
// assistantTab() pairs these entries by index with RecruitInfoBu, RecruitInfoQi and
// RecruitInfoGong, so both orders must stay the same.
constexpr Camp camps[]{
    {EBuildingType::步兵营, "ui_zjm_icon_rw_bubing", "LangIns_0225_105", "LangIns20190521_95"},
    {EBuildingType::骑兵营, "ui_zjm_icon_rw_qibing", "LangIns_0225_106", "LangIns20190521_96"},
    {EBuildingType::弓兵营, "ui_zjm_icon_rw_gongbing", "LangIns_0225_107", "LangIns20190521_97"},
};

AssistantJob campJob(const Camp& camp, const CLS_RecruitInfo& recruits) {
  if (!isBuilt(camp.type))
    return {.icon = camp.icon, .state = NotOpen, .text = camp.notOpen, .go = follow(troopTypeOfBarracks(camp.type).upgrades)};
  switch (ERecruitStatus(recruits.ERecruitStatus)) {
    case ERecruitStatus::募兵中:
      // Here the server sends dates, so the time left depends on the server's clock. Start 12:00,
      // end 12:10 and now 12:04 give a rest of 360 and a total of 600 seconds.
      return {.icon = camp.icon,
              .state = Working,
              .text = "LangIns_307",
              .rest = (recruits.DtRecruitEnd - UIDataManager::ServerDateTime()).TotalSeconds(),
              .total = (recruits.DtRecruitEnd - recruits.DtRecruitStart).TotalSeconds(),
              .speedUp = speedUp(recruits.Id, ESpeedup::募兵)};
    case ERecruitStatus::募兵完成:
      // Finished troops wait to be collected, so the row offers `collect` and has neither times
      // nor a "go" button.
      return {.icon = camp.icon, .state = Complete, .collect = [id = recruits.Id] {
                GameMsgHandler::SendMsgToSeverByFiefBuildRes(id);
              }};
    // Any other status counts as an idle camp; the state keeps its default, Free.
    default:
      return {.icon = camp.icon,
              .text = camp.idle,
              .go = follow(troopTypeOfBarracks(camp.type).recruits),
              .goLabel = "LangBuilding_03"};
  }
}

// --- maps ---------------------------------------------------------------------------------------------------------------

struct OnMap {
  // `link` serves both to look up the required level and to open the feature. `tellsLevel` is the
  // format of the prompt that names the missing level.
  const char *icon, *link, *notOpen, *idle, *tellsLevel;
};
constexpr OnMap gathering{"ui_zjm_icon_rw_zhuzha", "BigMap_collection", "LangIns_0225_101", "LangIns190527_047", "AssistDesc3"};
constexpr OnMap bandits{"ui_zjm_icon_rw_zhandou", "BigMap_banditslist", "AssistDesc6", "LangIns_0225_102", "AssistDesc2"};
constexpr OnMap exile{"ui_zjm_icon_rw_mubing", "ExileArmy_main", "流亡军尚未开启", "LangIns_0225_103", "AssistDesc1"};

// Gives the row as it looks without a record. If requiredLevel() returns a level, say 12, the row
// is NotOpen and its button only shows a prompt with 12. The action refers to `kind` itself, so
// pass one of the constants above, never a temporary.
AssistantJob jobOnMap(const OnMap& kind) {
  const auto missing = UIDataManager::requiredLevel(kind.link);
  if (!missing) return {.icon = kind.icon, .text = kind.idle, .go = follow(kind.link)};
  return {.icon = kind.icon, .state = NotOpen, .text = kind.notOpen, .go = [&kind, level = *missing] {
            prompt(Util::StringFormat(kind.tellsLevel, level));
          }};
}

// Leaves `go` alone, so gathering and bandit rows keep their link to the map while they are
// working.
void setWorking(AssistantJob& job, const char* text, double rest, double total) {
  job.state = Working;
  job.text = text;
  job.rest = rest;
  job.total = total;
}

AssistantJob gatheringJob(const CLS_ResourcesInfo* resource) {
  auto job = jobOnMap(gathering);
  if (job.state == NotOpen || !resource) return job;
  const auto* row = ConfigUtil::mConfigMapResourceData.find(resource->ConfigID);
  // `total` is in seconds, so the table's Time is multiplied by 60: 30 becomes 1800. LearnEndS is
  // taken as it is.
  setWorking(job, "AssistDesc7", double(resource->LearnEndS), row ? row->Time * 60 : 0);
  return job;
}

AssistantJob banditsJob(const CLS_MapEnemyInfo* enemy) {
  auto job = jobOnMap(bandits);
  if (job.state == NotOpen || !enemy) return job;
  const auto* row = ConfigUtil::mConfigMapEnemyDataData.find(enemy->ConfigID);
  // The expected length of the fight depends on its result: LeastTime if it is won, MaxTime
  // otherwise, and 0 without a table row.
  setWorking(job, "XZS_tips2", double(enemy->EndTime), !row ? 0 : enemy->bWin ? row->LeastTime : row->MaxTime);
  return job;
}

const char* doing(EExileArmyState state) {
  using enum EExileArmyState;
  switch (state) {
    case 进攻途中:
    case 支援途中:
    case 侦查途中:
    case 摸金寻宝出征途中: return "XZS_tips1";
    case 进攻战斗中:
    case 摸金寻宝战斗中: return "XZS_tips2";
    case 进攻撤回途中:
    case 支援撤回途中:
    case 侦查撤回途中:
    case 摸金寻宝撤回途中: return "XZS_tips3";
    case 支援驻扎中:
    case 摸金寻宝驻扎中: return "LiuWangJun_4_5";
    default: return "";
  }
}

AssistantJob exileJob(const CLS_ExileInfoArmyAtt* army, int index) {
  auto job = jobOnMap(exile);
  if (job.state == NotOpen) return job;
  if (!army) return lockedWithoutVip(job, index, privileges(0).ArmyAtkNum);
  const auto now = UIDataManager::ServerDateTime();
  setWorking(job, doing(army->ArmyState), (army->DtEnd - now).TotalSeconds(), (army->DtEnd - army->DtStart).TotalSeconds());
  if (army->ArmyState == EExileArmyState::支援驻扎中) {
    // For a supporting army that has arrived, DtEnd is the start of its stay, and the length comes
    // from a constant in minutes. With 30 minutes and a DtEnd 10 minutes ago, the total is 1800
    // and the rest 1800 - 600 = 1200.
    job.total = 60 * UIDataManager::constant<double>(EGlobalId::流亡军支援持续时间单位分钟);
    job.rest = job.total - (now - army->DtEnd).TotalSeconds();
  }
  job.countsDown = army->ArmyState != EExileArmyState::支援驻扎中 && army->ArmyState != EExileArmyState::摸金寻宝驻扎中;
  job.refreshesAtEnd = false;
  // Captures the id by value, because `army` points into a list that assistantTab() destroys when
  // it returns.
  job.go = [uid = army->ArmyUid] { MainManager::ExileArmy().JumpToArmyPos(uid); };
  return job;
}

std::vector<CLS_ExileInfoArmyAtt> GetExileList() { return ExileArmyData::Instance().armies(); }

// --- tabs ---------------------------------------------------------------------------------------------------------------

template <class Record>
const Record* at(const std::vector<Record>& records, int index) {
  // Null stands for a slot without a record. The pointer is valid only as long as `records` lives
  // and isn't changed; `index` must not be negative.
  return index < int(records.size()) ? &records[index] : nullptr;
}

}  // namespace

AssistantTab assistantTab(EAssistantTitleType type, const G2C_Help_Fast& info) {
  AssistantTab tab;
  auto& jobs = tab.jobs;
  switch (type) {
    case EAssistantTitleType::Building:
      // The privileges set the number of rows, whereas `busy` counts records. With 2 building
      // slots, 1 research slot and one building under construction, the tab has 3 rows and is busy
      // with 1.
      for (int i = 0; i < shownRoom().WorkerNum; ++i) jobs.push_back(buildingJob(at(info.ListBuilding, i), i));
      for (int i = 0; i < shownRoom().ScienceNum; ++i) jobs.push_back(scienceJob(at(info.ListScience, i), i));
      tab.busy = int(info.ListBuilding.size() + info.ListScience.size());
      break;
    case EAssistantTitleType::Recruit:
      for (int i = 0; const auto* recruits : {&info.RecruitInfoBu, &info.RecruitInfoQi, &info.RecruitInfoGong}) {
        jobs.push_back(campJob(camps[i++], *recruits));
        // Adds 1 or 0. Troops that are ready to be collected no longer count as busy.
        tab.busy += ERecruitStatus(recruits->ERecruitStatus) == ERecruitStatus::募兵中;
      }
      break;
    case EAssistantTitleType::Battle: {
      // Keeps the returned list alive while exileJob() reads pointers into it.
      const auto armies = GetExileList();
      jobs.push_back(gatheringJob(at(info.ListResource, 0)));
      for (int i = 0; i < 2; ++i) jobs.push_back(banditsJob(at(info.ListMapEnemy, i)));
      for (int i = 0; i < shownRoom().ArmyAtkNum; ++i) jobs.push_back(exileJob(at(armies, i), i));
      tab.busy = int(info.ListResource.size() + info.ListMapEnemy.size());
      // Armies whose state has the value 0 get a row but don't count as busy.
      for (const auto& army : armies) tab.busy += army.ArmyState != EExileArmyState{};
      break;
    }
    case EAssistantTitleType::None: break;
  }
  // Locked and unopened rows count as room too, since each has an entry in `jobs`.
  tab.room = int(jobs.size());
  return tab;
}
