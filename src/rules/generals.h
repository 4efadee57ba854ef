#pragma once
// Who can't be sold or used up, and what others learn from who is.
#include "data/tables/warriors.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/WarriorRecords.h"

namespace rules {

// What keeps a general; 成功: nothing does.
inline EProtocolResult whatKeeps(const CLS_WarriorInfo& general) {
  using enum EProtocolResult;
  if (general.Lock) return 武将锁定中;
  if (general.InRecruit) return 武将募兵中;
  if (general.InArmy || general.InGrab) return 武将出征中;
  if (general.InAffairs) return 武将进行军务中;
  if (general.InBandits) return 武将征讨匪寇中;
  if (general.InExileAtt) return 武将流亡军出征中;
  return general.DictEquiped.empty() ? 成功 : 武将身上有装备;
}

// By the row of his level, and the next where there is one: what he has learnt towards it counts in part.
inline int taughtBy(const CLS_WarriorInfo& general, const ConfigWarriorExp& level, const ConfigWarriorExp* next) {
  const std::int64_t beyond = general.Exp - level.TotalExp, span = next ? next->TotalExp - level.TotalExp : 0;
  return level.EatExp + (beyond > 0 && span > 0 ? int(beyond * (next->EatExp - level.EatExp) / span) : 0);
}

}  // namespace rules
