#include "handlers/Item.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"
#include "ui/UIManager.h"

namespace {

const Handlers handlers{
    on<G2C_Item_Compound>("ReciveItemCompound",
                          [](const auto& answer) {
                            UserDataManagerServer::SetUserBagData(answer.body.ListItem);
                            MessageDispatcher::SendMessage(DispatcherName::UI_Item_Compound);
                          }),
};

}  // namespace

void GameMsgHandler::Send_Item_ResourcesList(EUseEffect effect) {
  HOTFIX(effect);
  MainManager::UI().notBuiltYet("GameMsgHandler.Send_Item_ResourcesList");
}
