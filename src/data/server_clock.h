#pragma once
// The server's time, which every countdown reads. A ping brings it; in between it goes on by itself, also while a battle
// is paused or the phone sleeps.
#include <functional>
#include <string>

#include "engine/date_time.h"

namespace UIDataManager {

DateTime ServerDateTime();
std::string ShortDate();  // 2026/12/27

// Whole ones.
inline std::int64_t secondsUntil(DateTime end) { return (end - ServerDateTime()).Ticks / ticksPerSecond; }

void SetServerTime(DateTime time);  // as a ping's answer tells it

void SendPing();   // now; by itself once a minute
void ResetPing();  // a connection begins: the minute starts anew

// How to ask the server for its time. The link that is in use sets it.
inline std::function<void()> askServerTime;

}  // namespace UIDataManager
