#include "handlers/GameMsgHandler.h"

#include "data/server_clock.h"
#include "engine/script/hook.h"
#include "handlers/ServerTime.h"
#include "net/Handlers.h"

void GameMsgHandler::Init() {
  HOTFIX();
  Inited = true;
  UIDataManager::askServerTime = SendSeverTime;
  Handlers::install("GameMsgHandler");
}
