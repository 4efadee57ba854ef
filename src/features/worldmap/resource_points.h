#pragma once
// How the screens of the resource points tell of one.
#include "ui/Countdown.h"

struct ConfigMapResource;

namespace resource_points {

std::string yieldOf(const ConfigMapResource& point);
std::string holderText(const std::string& name, const std::string& clan);
std::string unheldText(std::string_view key);

void askFor(std::int32_t point);  // its details

// Counts down to the end of a holding. False, and `idle` shows, where there is nothing to count.
bool countHolding(Countdown& clock, std::int64_t holder, DateTime end, std::string_view idle, CountOptions options = {});

}  // namespace resource_points
