#include "net/ScreenRequests.h"

#include <algorithm>
#include <utility>

#include "app/random.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "engine/engine.h"
#include "net/AwaitedRequests.h"
#include "net/NetWrapper.h"
#include "ui/UIManager.h"

bool ScreenRequests::Kept::isOpen() const {
  return request.screen.empty() ? scene == MainManager::Scene().sceneType : MainManager::UI().isOpen(request.screen);
}

void ScreenRequests::keep(SentRequest answered) {
  engine().scheduler.after(scope(), 0, [this, request = std::move(answered)]() mutable {
    const auto& scene = MainManager::Scene();
    if (!scene.IsCanLoad()) return keep(std::move(request));
    const Kept kept{std::move(request), scene.sceneType};
    if (kept.request.isBackground && !kept.isOpen()) return;
    std::erase_if(kept_, [&](const Kept& each) {
      const auto &old = each.request, &now = kept.request;
      // A new request replaces older ones of the same type and screen. Requests that were sent at the same time with different
      // content are all kept, because the screen shows all their answers.
      const bool replaced = old.time != now.time || old.body == now.body;
      return (replaced && old.screen == now.screen && old.id == now.id) || !each.isOpen();
    });
    kept_.push_back(kept);
    // If the request's screen has already closed, assigns the request to the scene. The request is then sent again when
    // the scene is refreshed in the background.
    if (!kept.isOpen()) kept_.back().request.screen.clear();
  });
}

bool ScreenRequests::isNeeded(std::span<const std::byte> request) {
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(request.data());
  return !AwaitedRequests::Instance().isAwaited(NetBitReader(request).Read<EProtocolId>()) &&
         sent_.emplace(bytes, bytes + request.size()).second;
}

template <class Wanted>
void ScreenRequests::refresh(Wanted wanted) {
  sent_.clear();
  const auto kept = kept_;
  for (const auto& each : kept) {
    if (!each.isOpen() || !wanted(each.request) || !isNeeded(std::as_bytes(std::span(each.request.body)))) continue;
    auto request = each.request;
    request.time = engine().scheduler.now();
    request.isBackground = true;
    NetWrapper::Repeat(request);
  }
}

void ScreenRequests::refresh() {
  refresh([](const SentRequest&) { return true; });
}

// Adds a screen to the next delayed refresh, which begins at least 20 seconds after the previous one. Without this pause, the
// client would refresh again and again while the server still sends a countdown that has already ended.
void ScreenRequests::planRefresh(const std::string& screen) {
  const bool isPlanned = !soon_.empty();
  soon_.insert(screen);
  if (isPlanned) return;
  constexpr double pause = 20;
  // The servers need some time to process a change. The delay is random, so that not all clients send requests at once.
  const double settled = double(Util::Random(2.f, 4.f));
  const double now = engine().scheduler.now(), due = std::max(now + settled, lastSoon_ + pause);
  engine().scheduler.after(scope(), due - now, [this] {
    lastSoon_ = engine().scheduler.now();
    refresh([screens = std::exchange(soon_, {})](const SentRequest& request) { return screens.contains(request.screen); });
  });
}

void ScreenRequests::refreshSoon() {
  for (const auto& each : kept_) planRefresh(each.request.screen);
}

void ScreenRequests::refreshSoon(const UIBase& countdown) { planRefresh(MainManager::UI().screenOf(countdown)); }

void ScreenRequests::refreshWithinMinute() {
  engine().scheduler.after(scope(), double(Util::Random(1.f, 58.f)),
                           [this] { refresh([](const SentRequest& request) { return request.screen.empty(); }); });
}

void ScreenRequests::watchDay() {
  const auto today = UIDataManager::ServerDateTime().Date(), last = std::exchange(day_, today);
  if (last.Ticks == 0 || today <= last) return;
  notifyChanged<DayChanged>();
  refreshWithinMinute();
  // Open screens refresh within a few seconds, because the player sees them.
  engine().scheduler.after(scope(), double(Util::Random(1.f, 4.f)),
                           [this] { refresh([](const SentRequest& request) { return !request.screen.empty(); }); });
}
