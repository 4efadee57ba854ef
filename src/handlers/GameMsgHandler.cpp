/*
 * Registers the game server's handlers and gives the server clock its request function.
 */
#include "handlers/GameMsgHandler.h"

#include "data/server_clock.h"
#include "handlers/ServerTime.h"
#include "net/Handlers.h"

void GameMsgHandler::Init() {
  Inited = true;
  UIDataManager::requestServerTime = SendSeverTime;
  Handlers::install("GameMsgHandler");
}
