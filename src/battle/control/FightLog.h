#pragma once
// Counts the damage that each general has dealt to armies. Damage to camps isn't counted.
#include <cstdint>

#include "battle/control/battle_types.h"
#include "engine/ordered_map.h"

struct GeneralLog {
  int hurtOut = 0;
};

class FightLog {
public:
  void AddHurtLog(Battle::ADCampType side, std::int64_t generalId, int hurt) { sides_[int(side)][generalId].hurtOut += hurt; }
  GeneralLog GetHurtLog(Battle::ADCampType side, std::int64_t generalId) const { return sides_[int(side)].get(generalId); }
  GeneralLog GetHurtLogMax() const;  // log of the general who has dealt the most damage, on either side

private:
  OrderedMap<std::int64_t, GeneralLog> sides_[2];
};
