#include "handlers/Station.h"

#include "app/DispatcherName.h"
#include "data/StoryLevelData.h"
#include "engine/script/class.h"
#include "net/Handlers.h"
#include "net/send.h"

namespace {

void stations(const Received<G2C_Station_Info>& answer) {
  auto& story = StoryLevelData::Instance();
  story.mDicStation = answer.body.DicStation;
  story.mBoxState = answer.body.BoxState;
}

const Handlers handlers{
    on<G2C_Station_Info>("Recive_C2G_Station_Info", stations).announce(DispatcherName::UI_G2C_StoryLevel_Info),
    on<G2C_Info_PushStation>("Recive_G2C_Info_PushStation",
                             [](const auto& push) { StoryLevelData::Instance().mDicSection = push.body.DicSection; })
        .push(),
};

const script::Class<void> exposed{"GameMsgHandler", {{"Send_C2G_Station_Info", &GameMsgHandler::Send_C2G_Station_Info}}};

}  // namespace

void GameMsgHandler::Send_C2G_Station_Info(std::int32_t section) {
  HOTFIX(section);
  StoryLevelData::Instance().mCurrentSectionId = section;
  send(C2G_Station_Info{.SectionId = section});
}
