#include "handlers/ServerTime.h"

#include <algorithm>
#include <optional>
#include <utility>

#include "data/server_clock.h"
#include "engine/real_time.h"
#include "net/Handlers.h"
#include "net/NetWrapper.h"
#include "net/send.h"
#include "protocol/core/Base.h"

namespace {

std::optional<double> askedAt;  // realTime() of the last ping; empty if it was answered

void ask() {
  if (NetWrapper::IsSocketConnected()) send(All_Base_Ping{});
  askedAt = realTime();
  UIDataManager::ResetPing();
}

// Pings are also sent before the login is finished, because a new player may take minutes to create his lord.
Handler answer() {
  return on<All_Base_Ping>("ReciveSeverTime",
                           [](const Received<All_Base_Ping>& answer) {
                             UIDataManager::ResetPing();
                             // The phone may have slept before it read the answer. So the present time can be up to `waited`
                             // seconds later than the time in the answer.
                             const double waited = realTime() - std::exchange(askedAt, {}).value_or(realTime());
                             const auto earliest = answer.body.ServerTime, latest = earliest.AddSeconds(waited);
                             UIDataManager::SetServerTime(std::clamp(UIDataManager::ServerDateTime(), earliest, latest));
                           })
      .pings()
      .request(All_Base_Ping::ProtocolId);
}

const Handlers game{answer()};
const Handlers login{"LoginMsgHanler", {answer()}};

}  // namespace

void GameMsgHandler::SendSeverTime() { ask(); }

void LoginMsgHanler::SendSeverTime() { ask(); }
