#include "handlers/Science.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"
#include "stores/TaskCenter.h"
#include "ui/UIManager.h"

namespace {

void store(const CLS_ScienceInfo& science, std::string_view event) {
  UserDataManagerServer::SetFiefScienceInfoData(science);
  MessageDispatcher::SendMessage(event, science);
}

void listed(const Received<G2C_Science_List>& answer) {
  for (const auto& [type, science] : answer.body.DictScience) UserDataManagerServer::SetFiefScienceInfoData(science);
  MessageDispatcher::SendMessage(DispatcherName::City_ScienceList);
}

void learned(const Received<G2C_Science_Notify>& push) {
  store(push.body.ScienceInfo, DispatcherName::City_ScienceLearnEnd);
  if (MainManager::UI().checkTargetUIActive("Page_CityUI")) TaskCenter::Instance().OnRequestAllTask();
}

const Handlers handlers{
    on<G2C_Science_List>("ReciveFiefScienceList", listed).reads(),
    on<G2C_Science_Learn>("ReciveFiefScienceLearn",
                          [](const auto& answer) { store(answer.body.Info, DispatcherName::City_ScienceLearn); }),
    on<G2C_Science_Info>("ReciveFiefScienceInfo",
                         [](const auto& answer) { store(answer.body.Info, DispatcherName::City_ScienceInfo); })
        .reads(),
    on<G2C_Science_Cancel>("ReciveFiefScienceCancel",
                           [](const auto& answer) { store(answer.body.Info, DispatcherName::City_ScienceInfo); }),
    on<G2C_Science_Notify>("ReciveFiefScienceLearnEnd", learned).push(),
};

}  // namespace
