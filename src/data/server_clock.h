#pragma once
// Clock with the server's time, for example for countdowns. The answer to each ping sets the clock. Between pings, the clock
// follows real time, even while a battle is paused or the phone sleeps.
#include <functional>
#include <string>

#include "engine/date_time.h"

namespace UIDataManager {

DateTime ServerDateTime();
std::string ShortDate();  // such as 2026/3/9

inline std::int64_t secondsUntil(DateTime end) { return (end - ServerDateTime()).Ticks / ticksPerSecond; }

void SetServerTime(DateTime time);  // sets the clock to the time in the answer to a ping

void SendPing();   // sends a ping now; the client also sends one every minute
void ResetPing();  // the next automatic ping is sent one minute after this call

// Requests the time from the login server or, after the login, from the game server.
inline std::function<void()> requestServerTime;

}  // namespace UIDataManager
