#pragma once
// Award boxes of the Chang'an event. They can be opened when the player's country has done enough damage. The required damage
// depends on the event's difficulty.
#include <vector>

#include "data/tables/wars.h"
#include "protocol/world/Bank.h"

enum class EBoxState { NotReach, NotGet, AlreadyGot };

class DamageBoxes {
public:
  static constexpr int maxBoxes = 5;  // the screens have no space for more

  explicit DamageBoxes(const G2C_Bank_WarZone& zone);

  int count() const;  // number of visible boxes
  const ConfigBankTotalDmg& row(int index) const { return *rows_.at(std::size_t(index)); }
  bool reached(int index) const { return damage_ >= row(index).TotalDmg; }
  EBoxState GetBoxState(int index) const;
  float progress() const;  // filled part of the progress bar, from 0 to 1. The boxes are evenly spaced on the bar
  std::int64_t GetTotalDamage() const { return rows_.empty() ? 0 : rows_.back()->TotalDmg; }

private:
  std::vector<const ConfigBankTotalDmg*> rows_;
  std::vector<bool> claimed_;
  std::int64_t damage_ = 0;
};
