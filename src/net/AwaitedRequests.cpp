#include "net/AwaitedRequests.h"

#include <algorithm>
#include <cstring>
#include <functional>
#include <nlohmann/json.hpp>
#include <utility>

#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "app/random.h"
#include "data/LordId.h"
#include "data/lasting_keys.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/protected_store.h"
#include "net/AnswerLost.h"
#include "net/NetWrapper.h"
#include "net/ScreenRequests.h"
#include "protocol/frame.h"
#include "ui/UIManager.h"

namespace {

// Returns the unanswered battle results that are stored on the device: at most one for each lord.
nlohmann::json storedResults() {
  const auto stored = nlohmann::json::parse(protectedStore().get(LastingKeys::battleResults), nullptr, false);
  if (stored.is_object()) return nlohmann::json::array({stored});  // older format: a single result
  return stored.is_array() ? stored : nlohmann::json::array();
}

bool isOwnResult(const nlohmann::json& result) { return result.get<LordId>().isCurrent(); }

// Replaces the lord's stored battle result. The results of other lords stay. `result`: null removes it.
void storeResult(nlohmann::json result) {
  auto all = storedResults();
  std::erase_if(all.get_ref<nlohmann::json::array_t&>(), isOwnResult);
  if (!result.is_null()) all.push_back(std::move(result));
  protectedStore().set(LastingKeys::battleResults, all.dump());
}

// Writes a random number into the field Pin of the request's header, so that the server recognises a repeated request.
void number(NetBitStream& request) {
  if (decodeHeader(request.body()).Pin) return;  // a repeated request keeps its number
  constexpr auto at = sizeof(std::int16_t) * 2;  // position of Pin in the header, after the id and the result
  std::vector body(request.body().begin(), request.body().end());
  const auto number = digest::randomId();
  std::memcpy(body.data() + at, &number, sizeof number);
  request = frameOf(body);
}

}  // namespace

void AwaitedRequests::hideRefusal() {
  if (!awaited_.empty()) awaited_.back().request.isSilent = true;
}

void AwaitedRequests::add(NetBitStream& message, SentRequest request, EProtocolId answer, const AnswerTo& to) {
  const bool isRemembered = server_ && rulesOf(to.kind).isRemembered && NetWrapper::IsSocketConnected();
  if (isRemembered) number(message);
  const auto body = message.body();
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(body.data());
  const bool isNew = request.body.empty();  // a repeated request belongs to the same screen as before, even if it has closed
  request.id = NetBitReader(body).Read<EProtocolId>();
  request.body = {bytes, bytes + body.size()};
  request.kind = to.kind;
  if (to.kind == RequestKind::RecoveredBySender)
    std::erase_if(awaited_, [&](const Awaited& each) { return each.request.id == request.id; });
  const bool isReplacement = !request.isBackground && std::ranges::any_of(awaited_, [&](const Awaited& each) {
    return each.request.isBackground && each.request.id == request.id && each.request.body != request.body;
  });
  awaited_.push_back({.request = std::move(request),
                      .answer = answer,
                      .onFailure = to.lost,
                      .isNew = isNew,
                      .server = isRemembered ? server_ : 0,
                      .isReplacement = isReplacement});
  if (isNew && rulesOf(to.kind).hasResult) timeouts_.erase(answer);  // timeouts of an earlier battle or purchase don't count
  if (to.kind == RequestKind::EndsBattle) keep(awaited_.back());
}

bool AwaitedRequests::repeatRefused(const SentRequest& refused) {
  if (refused.isRepeated || !rulesOf(refused.kind).isRepeated) return false;
  auto again = refused;
  again.isRepeated = true;
  NetWrapper::Repeat(again);
  return true;
}

void AwaitedRequests::passOn() {
  const auto& ui = MainManager::UI();
  for (auto& each : awaited_) {
    auto& request = each.request;
    if (std::exchange(each.isNew, false) && !request.isBackground && !request.screen.empty() && !ui.isOpen(request.screen))
      request.screen = ui.topScreen();
  }
}

std::optional<SentRequest> AwaitedRequests::answered(EProtocolId answer) {
  timeouts_.erase(answer);
  const auto isWaiting = [answer](const Awaited& each) { return each.answer == answer && !each.lost; };
  auto first = std::ranges::find_if(awaited_, isWaiting);
  if (first == awaited_.end()) return {};
  // The answers to equal requests are interchangeable. So the player gets the first one, even if a background request is older.
  // But if his request was refused and repeated, the next answer can be another old refusal, so he waits for his own answer. If
  // the player waits for none of them, the newest request counts as answered, because the answers to older ones may be lost.
  if (first->request.isBackground)
    for (auto next = first; next != awaited_.end() && first->request.isBackground; ++next) {
      if (!isWaiting(*next)) continue;
      if (next->request.body != first->request.body || (!next->request.isBackground && next->request.isRepeated)) break;
      first = next;
    }
  const auto request = std::move(first->request);
  awaited_.erase(first);
  if (request.kind == RequestKind::EndsBattle) storeResult({});
  if (rulesOf(request.kind).hasResult) resultAt_ = engine().unscaledTime();
  return request;
}

bool AwaitedRequests::isAwaited(EProtocolId request) const {
  return std::ranges::any_of(awaited_,
                             [request](const Awaited& each) { return each.request.id == request && !each.request.isBackground; });
}

bool AwaitedRequests::isUpdating(std::span<const std::byte> request) const {
  constexpr double longestWait = 10;  // seconds; if an answer takes longer, it is probably lost
  const auto id = NetBitReader(request).Read<EProtocolId>();
  return std::ranges::any_of(awaited_, [request, id, now = engine().scheduler.now()](const Awaited& each) {
    const auto& sent = each.request;
    if (each.isReplacement) return sent.id == id;
    return sent.isBackground && now - sent.time < longestWait &&
           std::ranges::equal(std::as_bytes(std::span(sent.body)), request);
  });
}

bool AwaitedRequests::isPlayerWaiting() const {
  return std::ranges::any_of(awaited_, [](const Awaited& each) { return !each.request.isBackground; });
}

bool AwaitedRequests::isResultAwaited(std::string_view screen) const {
  return std::ranges::any_of(awaited_, [screen](const Awaited& each) {
    const auto& request = each.request;
    return rulesOf(request.kind).hasResult && (request.screen == screen || request.screen.empty());
  });
}

bool AwaitedRequests::isResultAwaited() const {
  return std::ranges::any_of(awaited_, [](const Awaited& each) { return rulesOf(each.request.kind).hasResult; });
}

bool AwaitedRequests::hasNewResult() const {
  constexpr double reaction = 0.3;  // seconds until the player reacts to what he sees
  return engine().unscaledTime() - resultAt_ < reaction;
}

bool AwaitedRequests::isGivenUp(EProtocolId answer) const {
  const auto found = timeouts_.find(answer);
  return found != timeouts_.end() && found->second > 1;
}

void AwaitedRequests::keep(const Awaited& result) {
  nlohmann::json stored = LordId::current();
  stored.update({{"request", int(result.request.id)}, {"answer", int(result.answer)}, {"body", result.request.body}});
  storeResult(std::move(stored));
}

// After a login, loads the unanswered battle result that is stored on the device, if it belongs to this lord.
void AwaitedRequests::recall() {
  // After a reconnection, a result that was given up must not end the current match.
  if (std::exchange(hasRecalled_, true)) return;
  if (std::ranges::any_of(awaited_, [](const Awaited& each) { return each.request.kind == RequestKind::EndsBattle; })) return;
  for (const auto& stored : storedResults())
    if (isOwnResult(stored))
      awaited_.push_back({.request = {.id = EProtocolId(stored.value("request", 0)),
                                      .body = stored.value("body", std::vector<std::uint8_t>()),
                                      .kind = RequestKind::EndsBattle},
                          .answer = EProtocolId(stored.value("answer", 0)),
                          .lost = true});
}

void AwaitedRequests::markLost() {
  for (auto& each : awaited_) each.lost = true;
  server_ = 0;
}

void AwaitedRequests::resume() {
  recall();
  const auto stillAwaited = std::ranges::stable_partition(awaited_, &Awaited::lost);
  std::vector<SentRequest> again, givenUp;
  std::vector<std::function<void()>> failureCallbacks;
  std::vector<AnswerLost> unknown;  // requests that may or may not have been carried out
  for (auto& each : std::ranges::subrange(awaited_.begin(), stillAwaited.begin())) {
    const auto rules = rulesOf(each.request.kind);
    if ((rules.isRepeated || (each.server && each.server == server_)) && !isGivenUp(each.answer)) {
      again.push_back(std::move(each.request));
      continue;
    }
    if (each.onFailure) failureCallbacks.push_back(std::move(each.onFailure));
    if (rules.isChange) unknown.push_back({each.answer});
    else if (rules.isReading) givenUp.push_back(std::move(each.request));
  }
  awaited_.erase(awaited_.begin(), stillAwaited.begin());
  if (!unknown.empty()) {
    prompt("Net_AnswerLost");
    std::erase_if(again, std::mem_fn(&SentRequest::isBackground));
  }
  for (const auto& request : again) NetWrapper::Repeat(request);
  if (!unknown.empty()) ScreenRequests::Instance().refresh();
  for (const auto& lost : unknown) MessageDispatcher::SendMessage(MessageDispatcher::EventOf<AnswerLost>(), lost);
  for (const auto& onFailure : failureCallbacks) onFailure();
  for (const auto& request : givenUp) NetWrapper::giveUp(request);
}
