#include "handlers/LoginMsgHanler.h"

#include "engine/script/hook.h"
#include "net/Handlers.h"

void LoginMsgHanler::Init() {
  HOTFIX();
  Inited = true;
  Handlers::install("LoginMsgHanler");
}
