/*
 * Copies the state of sciences from the server's messages into the player's data and announces the
 * changes to the screens. A full list, a single answer and the push at the end of research all go
 * through SetFiefScienceInfoData(), one science at a time.
 */
#include "handlers/Science.h"

#include "app/DispatcherName.h"
#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"
#include "stores/TaskCenter.h"
#include "ui/UIManager.h"

namespace {

constexpr auto store = [](const auto& answer) { UserDataManagerServer::SetFiefScienceInfoData(answer.body.Info); };

void listed(const Received<G2C_Science_List>& answer) {
  // The map's key isn't passed on; the setter gets just the science itself.
  for (const auto& [type, science] : answer.body.DictScience) UserDataManagerServer::SetFiefScienceInfoData(science);
}

void learned(const Received<G2C_Science_Notify>& push) {
  UserDataManagerServer::SetFiefScienceInfoData(push.body.ScienceInfo);
  // Requests the tasks again only while the city page is active.
  if (MainManager::UI().checkTargetUIActive("Page_CityUI")) TaskCenter::Instance().OnRequestAllTask();
}

const Handlers handlers{
    on<G2C_Science_List>("ReciveFiefScienceList", listed).reads().signal("City_ScienceList"),
    acts<G2C_Science_Learn>("ReciveFiefScienceLearn", store).announce("City_ScienceLearn", &G2C_Science_Learn::Info),
    on<G2C_Science_Info>("ReciveFiefScienceInfo", store)
        .readsWithoutRefresh()
        .announce("City_ScienceInfo", &G2C_Science_Info::Info),
    acts<G2C_Science_Cancel>("ReciveFiefScienceCancel", store).announce("City_ScienceInfo", &G2C_Science_Cancel::Info),
    on<G2C_Science_Notify>("ReciveFiefScienceLearnEnd", learned)
        .push()
        .announce(DispatcherName::City_ScienceLearnEnd, &G2C_Science_Notify::ScienceInfo),
};

}  // namespace
