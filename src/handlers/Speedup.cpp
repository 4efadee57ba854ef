/*
 * Carries the speeding up of construction, recruiting and research between the server and the
 * client's stores. Send_Player_SpeedupInfo() first writes the job's kind, name and total time into
 * GeneralSpeedDataPro; the answer then adds the items and opens the screen. When items have been
 * used, the handler looks at the request being answered to decide which of the three jobs to
 * update. Finishing at once has a separate answer for each kind of job, and these answers write to
 * the same stores in UserDataManagerServer.
 */
#include "handlers/Speedup.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/building_rows.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "net/Handlers.h"
#include "stores/GeneralSpeedDataPro.h"
#include "stores/TaskCenter.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

using Screen = GeneralSpeedDataPro;

void jobReceived(const Received<G2C_Player_SpeedupInfo>& answer) {
  auto& screen = Screen::Instance();
  screen.ListItem = answer.body.ListItem;
  screen.TitleName = LanguageManager::GetTextByKey("LangIns_0222_07");
  MainManager::OpenUI().OpenWith("Page_GeneralSpeed", answer.body);
}

void builtAtOnce(const Received<G2C_BuildingPlayer_SpeedupComplete>& answer) {
  UserDataManagerServer::SetFiefBuildingItemData(answer.body.Building);
  // Requests the chapter tasks again, so that they can reflect the finished building.
  TaskCenter::Instance().OnRequestTaskInfo(ETaskType::章节任务);
}

void recruited(const Received<G2C_Recruit_Speedup>& answer) {
  const auto& recruiting = answer.body.RecruitInfo;
  // The tip appears only if recruiting is no longer in progress; a job that was merely shortened
  // is stored without it.
  if (ERecruitStatus(recruiting.ERecruitStatus) != ERecruitStatus::募兵中) prompt("Mubing_Tips1");
  UserDataManagerServer::SetFiefBuildingItemRecruitInfo(recruiting);
}

// Returns the table row of a science. If the client has no data about the science, returns the row of the current research.
const ConfigScience* levelOf(int science) {
  // The science's own entry takes precedence over the academy's current research. If the academy
  // is missing too, the lookup uses ID 0, so callers must be ready for a null result.
  const auto* known = UserDataManagerClient::GetFiefScienceData().find(science);
  const auto academy = UserDataManagerClient::GetBuildingInfo(EBuildingType::计策府);
  return ConfigUtil::mConfigScienceData.find(known ? known->ConfigID : academy ? academy->ScienceInfo.ConfigID : 0);
}

// --- speed-up items ------------------------------------------------------------------------------------------------------

void useForBuilding(const G2C_Player_Speedup& answer) {
  UserDataManagerServer::SetFiefBuildingItemData(answer.Building);
  MessageDispatcher::SendMessage("UI_BuildUpdateEnd_Event", answer.Building);
  MessageDispatcher::SendMessage("UI_PropSpeed_Event", answer.Building);
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Player_Speedup, answer);
  TaskCenter::Instance().OnRequestTaskInfo(ETaskType::章节任务);
}

void useForScience(const G2C_Player_Speedup& answer) {
  const auto& science = answer.ScienceInfo;
  UserDataManagerServer::SetFiefScienceInfoData(science);
  MessageDispatcher::SendMessage("City_ScienceLearn", science);
  // This event goes out only while the research still has an end time; City_ScienceLearn above is
  // sent in either case.
  if (science.LearnEndMs > 0) MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Player_Speedup, answer);
}

// Updates the construction, research or recruiting on which the player has used speed-up items.
void itemsUsed(const Received<G2C_Player_Speedup>& answer) {
  // The new item list is stored before any event goes out, so that listeners reading it from the
  // screen's data don't see the old counts.
  Screen::Instance().ListItem = answer.body.ListItem;
  prompt("LangIns20190521_106");
  const auto use = currentRequest<C2G_Player_Speedup>();
  // The type in the request has priority; the one in the answer is used only if the request is no
  // longer known.
  switch (ESpeedup(use ? use->Type : answer.body.Type)) {
    case ESpeedup::建筑: useForBuilding(answer.body); break;
    case ESpeedup::兵法: useForScience(answer.body); break;
    case ESpeedup::募兵:
      UserDataManagerServer::SetFiefBuildingItemRecruitInfo(answer.body.RecruitInfo);
      MessageDispatcher::SendMessage("UI_G2C_Recruit_Speedup", answer.body);
  }
}

const Handlers handlers{
    on<G2C_Player_SpeedupInfo>("Recive_Player_SpeedupInfo", jobReceived).reads(),
    acts<G2C_Player_SpeedupBuy>("Recive_Player_SpeedupBuy",
                                [](const auto& answer) { Screen::Instance().ListItem = answer.body.ListItem; })
        .announce("UI_G2C_Player_SpeedupBuy"),
    acts<G2C_Player_Speedup>("Recive_Player_Speedup", itemsUsed),

    acts<G2C_BuildingPlayer_SpeedupComplete>("Recive_BuildingPlayer_SpeedupComplete", builtAtOnce)
        .announce("UI_BuildUpdateEnd_Event", &G2C_BuildingPlayer_SpeedupComplete::Building)
        .announce("UI_G2C_BuildingPlayer_SpeedupComplete"),
    acts<G2C_Recruit_Speedup>("Recive_Recruit_Speedup", recruited).announce("UI_G2C_Recruit_Speedup"),
    acts<G2C_Science_Fast>("Recive_Science_Fast",
                           [](const auto& answer) { UserDataManagerServer::SetFiefScienceInfoData(answer.body.Info); })
        .announce(DispatcherName::City_ScienceLearnEnd, &G2C_Science_Fast::Info)
        .announce("UI_G2C_Science_Fast"),
};

}  // namespace

// Prepares the screen's data before sending, because jobReceived() adds only the items and the
// title. The meaning of id depends on type: a key of the building data for construction and
// recruiting, but a science for research.
void GameMsgHandler::Send_Player_SpeedupInfo(int id, ESpeedup type) {
  auto& screen = Screen::Instance();
  screen.CurGeneralSpeedPosId = id;
  screen.CurESpeedup = int(type);
  // Expects the whole length of the job, not the time left. Recruiting from 10:00 to 10:30, for
  // example, gives an AllTime of 1800.
  const auto serve = [&](Screen::GeneralType what, const char* name, TimeSpan all) {
    screen.CurGeneralType = what;
    screen.CurSpeedTypeName = LanguageManager::GetTextByKey(name);
    screen.AllTime = std::int64_t(all.TotalSeconds());
  };
  const auto building = UserDataManagerClient::GetFiefBuildingData().get(id);
  const auto recruits = building ? building->RecruitInfo : CLS_RecruitInfo();
  switch (type) {
    case ESpeedup::建筑: serve(Screen::building, "LangIns_242", building ? building->CostTime : TimeSpan()); break;
    case ESpeedup::募兵: serve(Screen::mubing, "LangIns_214", recruits.DtRecruitEnd - recruits.DtRecruitStart); break;
    case ESpeedup::兵法:
      const auto* level = levelOf(id);
      // A science without a table row gets an empty name and a length of 0 instead of stopping the
      // request.
      serve(Screen::jichefu, level ? level->Name.c_str() : "",
            TimeSpan::FromSeconds(level ? UIDataManager::researchSeconds(*level) : 0));
      UIDataManager::ScienceInfoName = screen.CurSpeedTypeName;
  }
  send(C2G_Player_SpeedupInfo{.Id = id, .Type = int(type)});
}

void GameMsgHandler::Send_Player_Speedup(int id, const std::vector<CLS_ShopGoodsInfo>& items, ESpeedup type) {
  send(C2G_Player_Speedup{.Id = id, .Items = items, .Type = int(type)});
}

void GameMsgHandler::Send_Recruit_Speedup(int count, int id, int type, ESpeedupType eSpeedupType) {
  send(C2G_Recruit_Speedup{.Id = id, .Count = count, .Type = type, .SpeedupType = eSpeedupType});
}

// Spends exactly one item on a building. Since it uses the ordinary item request with the
// construction type, itemsUsed() handles the answer through useForBuilding().
void GameMsgHandler::SendMsgToSeverByFiefItemSpeed(int place, int itemId) {
  Send_Player_Speedup(place, {{.Id = itemId, .Count = 1}}, ESpeedup::建筑);
}
