#pragma once
// The boxes that the harm of the player's country opens, at the event's difficulty.
#include <vector>

#include "data/tables/wars.h"
#include "protocol/world/Bank.h"

enum class EBoxState { NotReach, NotGet, AlreadyGot };

class DamageBoxes {
public:
  static constexpr int most = 5;  // that screens have room for

  explicit DamageBoxes(const G2C_Bank_WarZone& zone);

  int count() const;  // that show
  const ConfigBankTotalDmg& row(int index) const { return *rows_.at(std::size_t(index)); }
  bool reached(int index) const { return damage_ >= row(index).TotalDmg; }
  EBoxState GetBoxState(int index) const;
  float progress() const;  // along a bar on which they stand at equal distances, from its start to its end
  std::int64_t GetTotalDamage() const { return rows_.empty() ? 0 : rows_.back()->TotalDmg; }

private:
  std::vector<const ConfigBankTotalDmg*> rows_;
  std::vector<bool> claimed_;
  std::int64_t damage_ = 0;
};
