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

// True while the screen or scene that uses the answers to this request is open.
static bool isUsed(const SentRequest& request) {
  return request.screen.empty() ? request.scene == MainManager::Scene().sceneType : MainManager::UI().isOpen(request.screen);
}

void ScreenRequests::keep(SentRequest answered) {
  engine().scheduler.after(scope(), 0, [this, now = std::move(answered)]() mutable {
    const auto& scene = MainManager::Scene();
    if (!scene.IsCanLoad()) return keep(std::move(now));
    // A screen that leads to another scene requests the data of this scene.
    if (std::exchange(now.scene, scene.sceneType) != scene.sceneType && !now.isBackground) now.screen.clear();
    if (!isUsed(now)) return;
    std::erase_if(kept_, [&now](const SentRequest& old) {
      // A new request replaces older ones of the same type and screen. Requests that were sent at the same time with different
      // content are all kept, because the screen shows all their answers.
      const bool replaced = old.time != now.time || old.body == now.body;
      return (replaced && old.screen == now.screen && old.id == now.id) || !isUsed(old);
    });
    kept_.push_back(std::move(now));
  });
}

void ScreenRequests::forget(std::string_view screen) {
  std::erase_if(kept_, [screen](const SentRequest& request) { return request.screen == screen; });
}

bool ScreenRequests::isNeeded(std::span<const std::byte> request, double refreshTime) {
  constexpr double longestRefresh = 60;
  std::erase_if(sent_, [now = engine().scheduler.now()](const auto& sent) { return sent.first < now - longestRefresh; });
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(request.data());
  return !AwaitedRequests::Instance().isAwaited(NetBitReader(request).Read<EProtocolId>()) &&
         sent_.emplace(refreshTime, std::vector(bytes, bytes + request.size())).second;
}

template <class Wanted>
void ScreenRequests::refresh(Wanted wanted) {
  const double now = engine().scheduler.now();
  auto kept = kept_;
  for (auto& request : kept) {
    if (!isUsed(request) || !wanted(request) || !isNeeded(std::as_bytes(std::span(request.body)), now)) continue;
    request.time = now;
    request.isBackground = true;
    NetWrapper::Repeat(request);
  }
}

void ScreenRequests::refresh() {
  refresh([](const SentRequest&) { return true; });
}

// If the screen's refresh is planned already, the earlier time counts.
void ScreenRequests::plan(const std::string& screen, double time) {
  auto& planned = planned_.try_emplace(screen, time).first->second;
  planned = std::min(planned, time);
  engine().scheduler.after(scope(), time - engine().scheduler.now(), [this] { refreshDue(); });
}

void ScreenRequests::refreshDue() {
  const double now = engine().scheduler.now();
  std::set<std::string> due;
  std::erase_if(planned_, [&](const auto& each) { return each.second <= now && due.insert(each.first).second; });
  if (due.empty()) return;  // an earlier call has refreshed these screens
  refreshed_ = now;
  refresh([&](const SentRequest& request) { return due.contains(request.screen); });
}

void ScreenRequests::planScreens(double time) {
  for (const auto& each : kept_)
    if (!each.screen.empty()) plan(each.screen, time);
}

// The servers need some time to process a change. The delay is random, so that not all clients send requests at once. Two planned
// refreshes are at least 20 seconds apart. Otherwise, the client would refresh again and again while the server still sends a
// countdown that has already ended.
double ScreenRequests::soon() const {
  constexpr double pause = 20;
  return std::max(engine().scheduler.now() + double(Util::Random(2.f, 4.f)), refreshed_ + pause);
}

void ScreenRequests::refreshSoon() {
  const double time = soon();
  plan("", time);
  planScreens(time);
}

void ScreenRequests::refreshSoon(const UIBase& countdown) { plan(MainManager::UI().screenOf(countdown), soon()); }

void ScreenRequests::refreshWithinMinute() { plan("", engine().scheduler.now() + double(Util::Random(1.f, 58.f))); }

void ScreenRequests::watchDay() {
  const auto clock = UIDataManager::ServerDateTime(), today = clock.Date(), last = std::exchange(day_, today);
  if (last.Ticks == 0 || today <= last) return;
  notifyChanged<DayChanged>();
  const double soon = engine().scheduler.now() + double(Util::Random(1.f, 4.f));
  planScreens(soon);
  if ((clock - today).TotalMinutes() < 1) refreshWithinMinute();
  else plan("", soon);  // the phone has slept over midnight
}
