#include "handlers/ServerTime.h"

#include "data/server_clock.h"
#include "net/Handlers.h"
#include "net/send.h"
#include "protocol/core/Base.h"

namespace {

void ask() {
  send(All_Base_Ping{});
  UIDataManager::ResetPing();
}

Handler answer() {
  return on<All_Base_Ping>("ReciveSeverTime",
                           [](const Received<All_Base_Ping>& answer) {
                             UIDataManager::ResetPing();
                             UIDataManager::SetServerTime(answer.body.ServerTime);
                           })
      .recoveredBySender()
      .request(All_Base_Ping::ProtocolId);
}

const Handlers game{answer()};
const Handlers login{"LoginMsgHanler", {answer()}};

}  // namespace

void GameMsgHandler::SendSeverTime() { ask(); }

void LoginMsgHanler::SendSeverTime() { ask(); }
