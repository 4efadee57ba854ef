#pragma once
// The server's time, for example for countdowns. The answer to each ping sets this clock. Between pings, the clock follows real
// time, even while a battle is paused or the phone sleeps.
#include <functional>
#include <string>

#include "engine/date_time.h"

namespace UIDataManager {

DateTime ServerDateTime();
std::string ShortDate();  // 2026/12/27

// Returns whole seconds.
inline std::int64_t secondsUntil(DateTime end) { return (end - ServerDateTime()).Ticks / ticksPerSecond; }

void SetServerTime(DateTime time);  // called with the time in a ping's answer

void SendPing();   // sends a ping now; this also happens automatically once a minute
void ResetPing();  // restarts the minute until the next ping; called for a new connection

// Requests the server's time. The current connection sets this function.
inline std::function<void()> requestServerTime;

}  // namespace UIDataManager
