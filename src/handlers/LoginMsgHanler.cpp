#include "handlers/LoginMsgHanler.h"

#include "data/server_clock.h"
#include "engine/script/hook.h"
#include "handlers/ServerTime.h"
#include "net/Handlers.h"

void LoginMsgHanler::Init() {
  HOTFIX();
  Inited = true;
  UIDataManager::askServerTime = SendSeverTime;
  Handlers::install("LoginMsgHanler");
}
