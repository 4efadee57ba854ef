#include "net/AwaitedRequests.h"

#include <algorithm>
#include <cstring>
#include <nlohmann/json.hpp>
#include <utility>

#include "app/prompt.h"
#include "app/random.h"
#include "data/UserDataManagerClient.h"
#include "data/server_clock.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/protected_store.h"
#include "net/NetWrapper.h"
#include "protocol/frame.h"

namespace {

constexpr char keptResult[] = "battleResult";

// In the header, which is empty there for all but logins.
void number(NetBitStream& request) {
  if (decodeHeader(request.body()).Pin) return;  // it is asked again
  constexpr auto at = sizeof(std::int16_t) * 2;  // behind the id and the result
  std::vector body(request.body().begin(), request.body().end());
  const auto number = digest::randomId();
  std::memcpy(body.data() + at, &number, sizeof number);
  request = frameOf(body);
}

}  // namespace

void AwaitedRequests::repeat(const ShownAnswers::Request& request) {
  NetWrapper::Send(frameOf(std::as_bytes(std::span(request.body))), request.isUnasked);
}

void AwaitedRequests::staysQuiet() {
  if (!awaited_.empty()) awaited_.back().request.isUnasked = true;
}

void AwaitedRequests::add(NetBitStream& request, EProtocolId answer, const AnswerTo& to, bool isUnasked) {
  if (to.kind == RequestKind::Gives) number(request);
  const auto body = request.body();
  const auto id = NetBitReader(body).Read<EProtocolId>();
  if (to.kind == RequestKind::CaresForItself)
    std::erase_if(awaited_, [id](const Awaited& each) { return each.request.id == id; });
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(body.data());
  const bool isRemembered = to.kind == RequestKind::Gives && NetWrapper::IsSocketConnected();
  awaited_.push_back({.request = {.id = id,
                                  .body = {bytes, bytes + body.size()},
                                  .time = engine().scheduler.now(),
                                  .kind = to.kind,
                                  .isUnasked = isUnasked},
                      .answer = answer,
                      .leadOn = to.lost,
                      .server = isRemembered ? server_ : 0});
  if (to.kind == RequestKind::EndsBattle) keep(awaited_.back());
}

bool AwaitedRequests::askAgain(const ShownAnswers::Request& refused) {
  using enum RequestKind;
  if (refused.isRepeated || (refused.kind != Reads && refused.kind != ReadsOnce && refused.kind != EndsBattle)) return false;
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
  awaited_.push_back({.request = {.id = EProtocolId(stored.value("request", 0)),
                                  .body = stored.value("body", std::vector<std::uint8_t>()),
                                  .time = 0,
                                  .kind = RequestKind::EndsBattle},
                      .answer = EProtocolId(stored.value("answer", 0)),
                      .lost = true});
}

void AwaitedRequests::linkIsNew() {
  for (auto& each : awaited_) each.lost = true;
  server_ = 0;
}

void AwaitedRequests::resume() {
  recall();
  const auto onTheirWay = std::ranges::stable_partition(awaited_, &Awaited::lost);
  std::vector<ShownAnswers::Request> again;
  std::vector<std::function<void()>> leadingOn;
  bool mayNotHaveHappened = false;
  for (auto& [request, answer, leadOn, lost, server] : std::ranges::subrange(awaited_.begin(), onTheirWay.begin())) {
    if (server && server == server_) {
      again.push_back(std::move(request));
      continue;
    }
    if (leadOn) leadingOn.push_back(std::move(leadOn));
    if (request.kind <= RequestKind::Gives) mayNotHaveHappened = true;
    else if (request.kind != RequestKind::CaresForItself) again.push_back(std::move(request));
  }
  awaited_.erase(awaited_.begin(), onTheirWay.begin());
  if (mayNotHaveHappened) {
    prompt("Net_AnswerLost");
    auto shown = ShownAnswers::Instance().ofOpenScreens();
    std::erase_if(shown,
                  [&](const auto& each) { return std::ranges::count(again, each.body, &ShownAnswers::Request::body) > 0; });
    again.insert(again.begin(), shown.begin(), shown.end());
  }
  for (const auto& request : again) repeat(request);
  for (const auto& leadOn : leadingOn) leadOn();
}

void AwaitedRequests::lookAgain() {
  for (auto& request : ShownAnswers::Instance().ofOpenScreens()) repeat(request);
}

// A time that the server tells anew as over would have them ask without an end.
void AwaitedRequests::lookSoon() {
  constexpr double pause = 2, often = 20;
  if (looking_.size() != 0) return;
  const double now = engine().scheduler.now(), at = std::max(now + pause, looked_ + often);
  engine().scheduler.after(looking_, at - now, [this] {
    looked_ = engine().scheduler.now();
    lookAgain();
  });
}

// What a day allows counts anew. The servers need a moment for it, and not everybody asks at once.
void AwaitedRequests::watchDay() {
  const auto today = UIDataManager::ServerDateTime().Date(), last = std::exchange(day_, today);
  if (last.Ticks == 0 || today <= last) return;
  engine().scheduler.after(scope(), double(Util::Random(1.f, 4.f)), [this] { lookAgain(); });
}
