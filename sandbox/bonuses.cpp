/*
 * Collects a player's bonuses by running each registered rule on one map, anew on every call of
 * bonusesOf.
 */
#include "bonuses.h"

#include "engine/split.h"

std::vector<BonusRule::Call>& BonusRule::all() {
  // A local static exists as soon as the first global rule registers, whatever order the source
  // files are initialised in.
  static std::vector<Call> calls;
  return calls;
}

Bonuses bonusesOf(Player& player) {
  Bonuses all;
  for (const auto addBonuses : BonusRule::all()) addBonuses(player, all);
  return all;
}

double shareOf(const Bonuses& all, Bonus kind) { return double(all.get(int(kind))) / 10'000; }

void add(Bonuses& all, std::string_view text) {
  // Entries that aren't exactly two numbers are skipped; repeated ids add up.
  for (const auto entry : split(text, '|'))
    if (const auto bonus = splitInts(entry, '_'); bonus.size() == 2) all[bonus[0]] += float(bonus[1]);
}
