/*
 * Decides which card pools are open and parses their times and prices. TimeOpen and TimeEnd are
 * spans counted from the season's start, so both opening and countdown depend on the season data
 * and the server's clock.
 */
#include "stores/draw_pools.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/market.h"
#include "engine/split.h"

namespace {

constexpr int alwaysOpen = 1;

DateTime fromSeasonStart(const std::string& span) {
  return lordMisc().InfoSeason.InfoTime.SeasonStart + CommonTool::ToTimeSpan(span);
}

bool isOpen(const ConfigDraw& pool) {
  if (pool.DrawType == alwaysOpen) return true;
  const auto now = UIDataManager::ServerDateTime();
  // A pool of another season stays closed even if its times would fit.
  return pool.Season == lordMisc().InfoSeason.SeasonNum && fromSeasonStart(pool.TimeOpen) <= now &&
         now <= fromSeasonStart(pool.TimeEnd);
}

}  // namespace

std::vector<const ConfigDraw*> draw_pools::open() {
  auto pools = ConfigUtil::mConfigDrawData.rows(isOpen);
  std::ranges::stable_sort(pools, {}, &ConfigDraw::Oder);
  return pools;
}

TimeSpan draw_pools::timeLeft(const ConfigDraw& pool) {
  if (!pool.IsShowTime || pool.TimeEnd.empty() || pool.TimeEnd == "0") return {};
  // Without the lower bound, a pool past its end would give a negative span.
  return std::max(fromSeasonStart(pool.TimeEnd) - UIDataManager::ServerDateTime(), TimeSpan());
}

std::int32_t draw_pools::ticket(const ConfigDraw& pool) { return cost(pool.ItemTenCost).ConfigId; }

CLS_AwardItem draw_pools::cost(std::string_view column) {
  auto parts = splitInts(column, '|');
  // Pads a short price with zeros: "21|5" gets a Count of 0.
  parts.resize(3);
  return {.Type = EAwardType(parts[0]), .ConfigId = parts[1], .Count = parts[2]};
}
