/*
 * Takes the award rows for the zone's difficulty and the damage of the player's own country, and
 * derives from them the state of each box and the length of the bar.
 */
#include "features/changan/DamageBoxes.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "engine/log.h"

DamageBoxes::DamageBoxes(const G2C_Bank_WarZone& zone) : claimed_(zone.ListWelfareState) {
  rows_ = ConfigUtil::mConfigBankTotalDmgData.rows([&](const auto& row) { return row.Difficulty == zone.BankPowerId; });
  if (rows_.empty()) logs::error("攻城阶段|ConfigBankTotalDmg 配置表有误,难度档次{}没有配置", zone.BankPowerId);
  if (int(rows_.size()) > maxBoxes) logs::error("攻城阶段|ConfigBankTotalDmg 配置表有误,难度档次{}有多余的行", zone.BankPowerId);
  // Gives every row a flag; rows that the server sent no flag for count as unclaimed.
  claimed_.resize(rows_.size());
  const auto own = std::ranges::find(zone.ListContribution, zone.CountryId, &CLS_BankCountryTop::Countryid);
  if (own != zone.ListContribution.end()) damage_ = own->HurtHp;
}

int DamageBoxes::count() const { return std::min(int(rows_.size()), maxBoxes); }

EBoxState DamageBoxes::GetBoxState(int index) const {
  if (claimed_.at(std::size_t(index))) return EBoxState::AlreadyGot;
  return reached(index) ? EBoxState::NotGet : EBoxState::NotReach;
}

float DamageBoxes::progress() const {
  const int last = int(rows_.size()) - 1;
  // Finds the last reached box. With thresholds 100, 200, 300, 400, 500 and damage 250, `passed`
  // is 1 and the result is (1 + 50/100) / 4 = 0.375.
  int passed = last;
  while (passed >= 0 && !reached(passed)) --passed;
  if (passed < 0) return 0;
  // Also covers a single box, where `last` is 0 and the division below would fail.
  if (passed == last) return 1;
  const std::int64_t from = row(passed).TotalDmg, to = row(passed + 1).TotalDmg;
  return (float(passed) + float(damage_ - from) / float(to - from)) / float(last);
}
