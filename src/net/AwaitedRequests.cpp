#include "net/AwaitedRequests.h"

#include <algorithm>
#include <nlohmann/json.hpp>
#include <utility>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"
#include "engine/protected_store.h"
#include "net/NetWrapper.h"

namespace {

constexpr char keptResult[] = "battleResult";

}  // namespace

void AwaitedRequests::repeat(const ShownAnswers::Request& request) {
  NetBitStream message;
  for (const auto byte : request.body) message.Write(byte);
  message.WriteEnd();
  NetWrapper::Send(std::move(message));
  if (!awaited_.empty()) awaited_.back().request.isUnasked = request.isUnasked;
}

void AwaitedRequests::add(const NetBitStream& request, EProtocolId answer, const AnswerTo& to) {
  const auto body = request.body();
  const auto id = NetBitReader(body).Read<EProtocolId>();
  if (to.kind == RequestKind::CaresForItself)
    std::erase_if(awaited_, [id](const Awaited& each) { return each.request.id == id; });
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(body.data());
  awaited_.push_back({{id, {bytes, bytes + body.size()}, engine().scheduler.now(), to.kind}, answer, to.lost});
  if (to.kind == RequestKind::EndsBattle) keep(awaited_.back());
}

bool AwaitedRequests::askAgain(const ShownAnswers::Request& refused) {
  if (refused.isRepeated || (refused.kind != RequestKind::Reads && refused.kind != RequestKind::EndsBattle)) return false;
  repeat(refused);
  if (!awaited_.empty()) awaited_.back().request.isRepeated = true;
  return true;
}

std::optional<ShownAnswers::Request> AwaitedRequests::answered(EProtocolId answer) {
  const auto first = std::ranges::find_if(awaited_, [&](const Awaited& each) { return each.answer == answer && !each.lost; });
  if (first == awaited_.end()) return {};
  const auto request = std::move(first->request);
  awaited_.erase(first);
  if (request.kind == RequestKind::EndsBattle) protectedStore().remove(keptResult);
  return request;
}

void AwaitedRequests::keep(const Awaited& result) {
  const nlohmann::json stored{{"player", UserDataManagerClient::GetUserUUID()},
                              {"request", int(result.request.id)},
                              {"answer", int(result.answer)},
                              {"body", result.request.body}};
  protectedStore().set(keptResult, stored.dump());
}

// The result of an earlier run.
void AwaitedRequests::recall() {
  if (std::ranges::any_of(awaited_, [](const Awaited& each) { return each.request.kind == RequestKind::EndsBattle; })) return;
  const auto stored = nlohmann::json::parse(protectedStore().get(keptResult), nullptr, false);
  if (!stored.is_object() || stored.value("player", std::int64_t()) != UserDataManagerClient::GetUserUUID()) return;
  awaited_.push_back(
      {{EProtocolId(stored.value("request", 0)), stored.value("body", std::vector<std::uint8_t>()), 0, RequestKind::EndsBattle},
       EProtocolId(stored.value("answer", 0)),
       {},
       true});
}

void AwaitedRequests::linkIsNew() {
  for (auto& each : awaited_) each.lost = true;
}

void AwaitedRequests::resume() {
  recall();
  const auto onTheirWay = std::ranges::stable_partition(awaited_, &Awaited::lost);
  std::vector<ShownAnswers::Request> again;
  std::vector<std::function<void()>> leadingOn;
  bool mayNotHaveHappened = false;
  for (auto& [request, answer, leadOn, lost] : std::ranges::subrange(awaited_.begin(), onTheirWay.begin())) {
    if (leadOn) leadingOn.push_back(std::move(leadOn));
    if (request.kind == RequestKind::Acts) mayNotHaveHappened = true;
    else if (request.kind != RequestKind::CaresForItself) again.push_back(std::move(request));
  }
  awaited_.erase(awaited_.begin(), onTheirWay.begin());
  if (mayNotHaveHappened) {
    prompt("Net_AnswerLost");
    auto shown = ShownAnswers::Instance().ofOpenScreens();
    std::erase_if(shown,
                  [&](const auto& each) { return std::ranges::count(again, each.body, &ShownAnswers::Request::body) > 0; });
    for (auto& each : shown) each.isUnasked = true;
    again.insert(again.begin(), shown.begin(), shown.end());
  }
  for (const auto& request : again) repeat(request);
  for (const auto& leadOn : leadingOn) leadOn();
}
