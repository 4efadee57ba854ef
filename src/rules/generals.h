#pragma once
// Rules for generals: attributes, usual price, and whether a general can be sold or used up. If a general is used up, the player
// loses him, and another general becomes stronger.
#include <algorithm>
#include <array>
#include <cstdint>

#include "data/tables/warriors.h"
#include "engine/split.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/WarriorRecords.h"

namespace rules {

// Returns the attributes that a general has from his level, stars, advancement and enhancement. Ignores table rows that are null.
inline WarriorAttributes ownAttributes(const CLS_WarriorInfo& general, const ConfigWarrior* kind, const ConfigWarriorStar* stars,
                                       const ConfigWarriorAdvance* advances, const ConfigWarriorIntensify* training) {
  WarriorAttributes sum;
  const auto add = [&sum](const WarriorAttributes& more) {
    sum = {sum.Atk + more.Atk, sum.Def + more.Def, sum.Inte + more.Inte, sum.Break + more.Break, sum.Army + more.Army};
  };
  // Levels above this one are errors. They add nothing, so that soldiers and power don't become negative by an overflow.
  constexpr int highestLevel = 1000;
  if (const int levels = std::clamp(general.Level, 1, highestLevel) - 1; kind)
    add({.Atk = kind->AtkGrow * levels,
         .Def = kind->DefGrow * levels,
         .Inte = kind->InteGrow * levels,
         .Army = kind->ArmyGrow * levels});
  if (stars) add(stars->at(general.Satr));
  if (advances) add(advances->at(general.AdvanceLv));
  if (training) add({.Atk = training->Atk, .Def = training->Def, .Inte = training->Inte, .Army = training->Army});
  return sum;
}

// Returns the reason why a general can't be sold or used up. Returns 成功 (success) if he can.
inline EProtocolResult reasonToKeep(const CLS_WarriorInfo& general) {
  using enum EProtocolResult;
  if (general.Lock) return 武将锁定中;
  if (general.InRecruit) return 武将募兵中;
  if (general.InArmy || general.InGrab) return 武将出征中;
  if (general.InAffairs) return 武将进行军务中;
  if (general.InBandits) return 武将征讨匪寇中;
  if (general.InExileAtt) return 武将流亡军出征中;
  return general.DictEquiped.empty() ? 成功 : 武将身上有装备;
}

// Returns the row of a general's level, or if designers have removed it, the row of the highest level that is left for his stars.
// Returns null if there is none. `levels`: the table ConfigWarriorExp.
template <class Levels>
const ConfigWarriorExp* experienceRow(const Levels& levels, int stars, int level) {
  const ConfigWarriorExp* highest = nullptr;
  for (const ConfigWarriorExp& row : levels)
    if (row.Star == stars && row.Level <= level) highest = &row;
  return highest;
}

// Returns the experience that another general gets when this general is used up: usually `level.EatExp`. It can be more if this
// general's experience is above the maximum of his level (`level.TotalExp`). `next` is null at the highest level.
inline int experienceFrom(const CLS_WarriorInfo& general, const ConfigWarriorExp& level, const ConfigWarriorExp* next) {
  const std::int64_t beyond = general.Exp - level.TotalExp, span = next ? next->TotalExp - level.TotalExp : 0;
  return level.EatExp + (beyond > 0 && span > 0 ? int(beyond * (next->EatExp - level.EatExp) / span) : 0);
}

// Some columns have a value for each level or star, such as "100|200|400". Returns the value for this level, or the last one if
// designers have removed it.
inline int valueAt(const std::string& list, int level) {
  const auto values = splitInts(list, '|');
  return values.empty() ? 0 : values[std::size_t(std::clamp(level, 1, int(values.size())) - 1)];
}

// Returns the usual price of a general. `advances` is his advancement level (AdvanceLv).
inline std::int64_t usualPrice(const ConfigWarrior& row, int advances) {
  const std::array prices{row.PriceAdvance0, row.PriceAdvance1, row.PriceAdvance2, row.PriceAdvance3,
                          row.PriceAdvance4, row.PriceAdvance5, row.PriceAdvance6};
  return advances >= 0 && advances < int(prices.size()) ? prices[std::size_t(advances)] : 0;
}

}  // namespace rules
