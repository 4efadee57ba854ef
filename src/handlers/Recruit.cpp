#include "handlers/Recruit.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"

namespace {

constexpr auto told = [](const auto& answer) { UserDataManagerServer::SetFiefBuildingItemRecruitInfo(answer.body.RecruitInfo); };

void ready(const Received<G2C_Recruit_NotifyComplete>& push) {
  UserDataManagerServer::SetFiefBuildingItemData(push.body.Building);
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Recruit_NotifyComplete);
}

const Handlers handlers{
    on<G2C_Recruit_Info>("ReciveRecruitInfo", told).reads().announce(DispatcherName::UI_G2C_Recruit_Info),
    on<G2C_Recruit_Start>("ReciveRecruitStart", told).announce(DispatcherName::UI_G2C_Recruit_Start),
    on<G2C_Recruit_NotifyComplete>("ReciveRecruitNotifyComplete", ready).push(),
};

}  // namespace
