#include "handlers/Recruit.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/BarracksDataPro.h"
#include "data/UserDataManagerServer.h"
#include "engine/script/class.h"
#include "net/Handlers.h"

namespace {

void told(const Received<G2C_Recruit_Info>& answer) { BarracksDataPro::Instance().RecruitInfo = answer.body.RecruitInfo; }

void begun(const Received<G2C_Recruit_Start>& answer) {
  BarracksDataPro::Instance().RecruitInfo = answer.body.RecruitInfo;
  UserDataManagerServer::SetFiefBuildingItemRecruitInfo(answer.body.RecruitInfo);
}

void ready(const Received<G2C_Recruit_NotifyComplete>& push) {
  BarracksDataPro::Instance().CurBuilding = push.body.Building;
  UserDataManagerServer::SetFiefBuildingItemData(push.body.Building);
  MessageDispatcher::SendMessage(DispatcherName::Build_RefreshBuildingData);
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Recruit_NotifyComplete);
}

const Handlers handlers{
    on<G2C_Recruit_Info>("ReciveRecruitInfo", told).announce(DispatcherName::UI_G2C_Recruit_Info),
    on<G2C_Recruit_Start>("ReciveRecruitStart", begun).announce(DispatcherName::UI_G2C_Recruit_Start),
    on<G2C_Recruit_NotifyComplete>("ReciveRecruitNotifyComplete", ready).push(),
};

const script::Class<void> exposed{"GameMsgHandler",
                                  {
                                      {"SendRecruitStart", &GameMsgHandler::SendRecruitStart},
                                  }};

}  // namespace

void GameMsgHandler::SendRecruitStart(int place, int count) {
  HOTFIX(place, count);
  BarracksDataPro::Instance().BarracksArmyDic[place] = count;
  send(C2G_Recruit_Start{.Id = place, .Count = count});
}
