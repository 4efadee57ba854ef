/*
 * Answers questions about stations through the virtual lookups station() and currentStations(). A
 * station that they don't know counts as locked and has no stars.
 */
#include "stores/StationProgress.h"

#include <bit>

#include "app/Util.h"
#include "data/LanguageManager.h"

namespace {

// Drops the bits above the three stars, which would otherwise distort the total.
std::int64_t starsIn(const CLS_Station_InfoExt& station) { return station.Info.StationState & 0b111; }

}  // namespace

EStationState StationProgress::GetEStationState(std::int32_t stationId) const {
  const auto* known = station(stationId);
  return known ? known->StationState : EStationState::不可战斗;
}

std::int64_t StationProgress::starsOf(std::int32_t stationId) const {
  const auto* known = station(stationId);
  return known ? starsIn(*known) : 0;
}

int StationProgress::GetCurTotalStar() const {
  int stars = 0;
  // Counts bits, because the value is a mask: 0b101 means two stars, not five.
  for (const auto& [id, station] : currentStations()) stars += std::popcount(std::uint64_t(starsIn(station)));
  return stars;
}

std::string StationProgress::conditionText(int type, const std::string& key, int value) {
  switch (type) {
    case 1: return LanguageManager::GetTextByKey(key);
    // Thousandths become a fraction: 1500 is passed as 1.5.
    case 2: return Util::StringFormat(key, float(value) / 1000);
    case 3: return Util::StringFormat(key, value);
    default: return "";
  }
}
