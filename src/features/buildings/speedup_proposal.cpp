/*
 * Works out which speed-up items to use for a job and turns a time into text.
 * CalculateTheRequiredItems asks secondsSavedBy for the time of each owned item, keeps the useful
 * ones, picks amounts and trims the surplus. If the owned items aren't enough, the result contains
 * all of them and `seconds` stays below the demand.
 */
#include "features/buildings/speedup_proposal.h"

#include <algorithm>

#include "app/Util.h"
#include "data/tables/buildings.h"
#include "engine/log.h"
#include "engine/split.h"

// Reads the whole table even after a match, so that it can report an item listed in several rows.
// The first matching row sets the time.
int secondsSavedBy(std::int32_t item) {
  int rows = 0, seconds = 0;
  for (const auto& range : ConfigUtil::mConfigShopSpeedUpRangeData)
    if (std::ranges::count(splitInts(range.ItemId, '|'), item) > 0 && ++rows == 1) seconds = range.Time;
  if (rows > 1) logs::once(logs::Kind::Warning, fmt::format("策划配表错误，重复的加速道具，ID:{}", item));
  return seconds;
}

// Selects the items that save the most time first, without exceeding `seconds`. If time remains, adds one more item: the one that
// saves the least time. Finally removes items that are no longer needed.
SpeedUpProposal CalculateTheRequiredItems(const std::vector<CLS_ShopGoodsInfo>& owned, int seconds) {
  struct Candidate {
    CLS_ShopGoodsInfo use;
    int owned, time;
  };
  std::vector<Candidate> candidates;
  for (const auto& item : owned)
    if (const int time = secondsSavedBy(item.Id); time > 0 && item.Count > 0)
      candidates.push_back({{.Id = item.Id}, item.Count, time});
  // Longest time first. The loops below rely on this order, and the reverse loop finds the
  // shortest time first.
  std::ranges::stable_sort(candidates, std::greater(), &Candidate::time);

  SpeedUpProposal proposal;
  const auto use = [&](Candidate& candidate, int count) {
    candidate.use.Count += count;
    proposal.seconds += count * candidate.time;
  };
  for (auto& each : candidates) use(each, std::min(each.owned, std::max(seconds - proposal.seconds, 0) / each.time));
  // One more item is enough: any item that is left over saves more than the time still missing.
  if (proposal.seconds < seconds)
    for (auto each = candidates.rbegin(); each != candidates.rend(); ++each)
      if (each->use.Count < each->owned) {
        use(*each, 1);
        break;
      }
  // Example: for 200 seconds, with one item of 300 and two of 60, the first pass takes 2 × 60 and
  // the next step adds the 300, which makes 420. The surplus of 220 covers both 60s, so only the
  // 300 remains. Without the lower bound 0, a shortage would add items here.
  for (auto& each : candidates) use(each, -std::min(each.use.Count, std::max(proposal.seconds - seconds, 0) / each.time));
  for (const auto& each : candidates)
    if (each.use.Count > 0) proposal.items.push_back(each.use);
  return proposal;
}

// 3725 gives 1, 2 and 5 for the three units. 0 gives an empty text.
std::string GetUsedTime(int seconds) {
  const std::pair<const char*, int> units[]{
      {"LangIns_0222_51", seconds / 3600}, {"LangIns_0222_52", seconds / 60 % 60}, {"LangIns_0222_53", seconds % 60}};
  std::string text;
  for (const auto& [unit, count] : units)
    if (count > 0) text += Util::StringFormat(unit, count);
  return text;
}
