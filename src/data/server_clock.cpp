/*
 * Computes the server's time as the last received time plus the real time that has passed since.
 * Each ping schedules the next one, so a lost answer doesn't stop the pings.
 */
#include "data/server_clock.h"

#include <fmt/format.h>

#include <cmath>

#include "app/Singleton.h"
#include "engine/log.h"
#include "engine/real_time.h"

namespace {

constexpr double pingPeriod = 60;

class ServerClock : public Singleton<ServerClock> {
public:
  // If 12:00:00 was received 2.5 seconds ago, this adds 2500 ms.
  DateTime now() const { return receivedTime_.AddMilliseconds(std::round((realTime() - receivedAt_) * 1000)); }
  void set(DateTime time) {
    receivedTime_ = time;
    receivedAt_ = realTime();
  }
  void restartPeriod() {
    // Cancels the waiting ping, so that at most one is scheduled.
    scope().end();
    realTimeDelay(scope(), pingPeriod, UIDataManager::SendPing);
  }

private:
  friend Singleton;
  ServerClock() = default;
  // Until the first answer arrives, the clock counts up from tick 0.
  DateTime receivedTime_{0};
  double receivedAt_ = realTime();
};

}  // namespace

DateTime UIDataManager::ServerDateTime() { return ServerClock::Instance().now(); }

std::string UIDataManager::ShortDate() {
  const auto now = ServerDateTime();
  return fmt::format("{}/{}/{}", now.Year(), now.Month(), now.Day());
}

void UIDataManager::SetServerTime(DateTime time) { ServerClock::Instance().set(time); }

void UIDataManager::ResetPing() { ServerClock::Instance().restartPeriod(); }

void UIDataManager::SendPing() {
  logs::warning("SendPing");
  ResetPing();
  if (requestServerTime) requestServerTime();
}
