#include "handlers/GameMsgHandler.h"

#include "engine/script/hook.h"
#include "net/Handlers.h"

void GameMsgHandler::Init() {
  HOTFIX();
  Inited = true;
  Handlers::install("GameMsgHandler");
}
