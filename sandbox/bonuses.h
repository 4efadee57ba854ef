#pragma once
// Bonuses of a player, for example from his title, sciences or clan. Source files register functions that add bonuses:
//
//   const BonusRule policy{[](Player& player, Bonuses& all) { add(all, "101_2000"); }};
#include "Player.h"

using Bonuses = OrderedMap<std::int32_t, float>;  // keyed by ConfigOutBuffChange::Id; most values are in 1/10000

enum class Bonus {
  粮草产量 = 101,
  木材产量,
  铁矿产量,
  银两产量,
  建造速度 = 301,
  研究速度,
  武将攻击 = 401,  // bonuses 401 to 405 are added to the general's attribute; all others are in 1/10000
  武将防御,
  武将谋略,
  武将兵力,
  武将攻城,
  兵种攻击 = 500,  // plus the number of the troop type: 501 is for infantry
  部队防御 = 505,
  部队兵力,
};

struct BonusRule {
  using Call = void (*)(Player& player, Bonuses& all);
  explicit BonusRule(Call call) { all().push_back(call); }
  static std::vector<Call>& all();
};

Bonuses bonusesOf(Player& player);
double shareOf(const Bonuses& all, Bonus kind);  // returns 0.2 for 20 %
void add(Bonuses& all, std::string_view text);   // adds bonuses that are written as "id_value|..."

// Adds the bonuses for generals' attributes from a table row, for example the row of the player's title.
template <class Row>
void addAttributes(Bonuses& all, const Row& row) {
  all[int(Bonus::武将攻击)] += float(row.Atk);
  all[int(Bonus::武将防御)] += float(row.Def);
  all[int(Bonus::武将谋略)] += float(row.Inte);
  all[int(Bonus::武将兵力)] += float(row.Army);
  all[int(Bonus::武将攻城)] += float(row.Break);
}
