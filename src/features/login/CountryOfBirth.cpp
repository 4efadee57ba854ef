/*
 * Compares each state's population with a limit from the global constants and derives which
 * countries still have room and whether a random draw is possible.
 */
#include "features/login/CountryOfBirth.h"

#include <algorithm>
#include <charconv>

#include "data/global_constants.h"
#include "data/tables/countries.h"

CountryOfBirth::CountryOfBirth(const std::vector<CLS_LoginStateInfo>& states) {
  const auto text = UIDataManager::GetGlobalConfigData(EGlobalId::每个大州限制人数);
  // If the constant is missing, all countries count as full.
  std::int64_t limit = 0;
  std::from_chars(text.data(), text.data() + text.size(), limit);

  // Every country starts as full, and a single state with room opens it.
  full_.fill(true);
  for (const auto& state : states) {
    const auto* row = ConfigUtil::mConfigStateData[state.Uid];
    if (row && row->Country >= 1 && row->Country <= count && state.Population < limit)
      full_[std::size_t(row->Country - 1)] = false;
  }
  // An empty list closes the draw. Otherwise the first state alone decides.
  drawClosed_ = states.empty() || states.front().Population >= limit;
}
