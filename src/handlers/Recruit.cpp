/*
 * Stores the recruiting state that the server sends, and names the message that informs the
 * screens about each change.
 */
#include "handlers/Recruit.h"

#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"

namespace {

// Generic, because the answers to an information request and to a start are different types with
// the same `RecruitInfo` field.
constexpr auto storeRecruiting = [](const auto& answer) {
  UserDataManagerServer::SetFiefBuildingItemRecruitInfo(answer.body.RecruitInfo);
};

const Handlers handlers{
    on<G2C_Recruit_Info>("ReciveRecruitInfo", storeRecruiting).reads().announce("UI_G2C_Recruit_Info"),
    acts<G2C_Recruit_Start>("ReciveRecruitStart", storeRecruiting).announce("G2C_Recruit_Start"),
    on<G2C_Recruit_NotifyComplete>("ReciveRecruitNotifyComplete",
                                   [](const auto& push) { UserDataManagerServer::SetFiefBuildingItemData(push.body.Building); })
        .push()
        .signal("UI_G2C_Recruit_NotifyComplete"),
};

}  // namespace
