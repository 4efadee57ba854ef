#pragma once
// Functions that the screens of the resource points share.
#include "ui/Countdown.h"

struct ConfigMapResource;

namespace resource_points {

std::string yieldOf(const ConfigMapResource& point);
std::string holderText(const std::string& name, const std::string& clan);
std::string freePointText(std::string_view key);

void requestPoint(std::int32_t point);

// Refreshes the open screen when generals return from a resource point, because another player may have taken the point.
void refreshWhenPointIsLost(UIBase& screen);

// Shows how much longer the holder's army can stay at the point. If the point has no holder or the time is over, shows the text
// with the key `idle` and returns false.
bool showHoldingTime(Countdown& clock, std::int64_t holder, DateTime end, std::string_view idle, CountOptions options = {});

}  // namespace resource_points
