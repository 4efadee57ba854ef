#include "midnight.h"

#include <algorithm>

#include "answers.h"

namespace {

struct Today {
  DateTime Date{0};
};

const EverySecond clock{[](Player& player) {
  const auto today = DateTime::Now().Date(), last = std::exchange(player.world.of<Today>().Date, today);
  if (last == today || last.Ticks == 0) return;
  constexpr int most = 7;  // if nobody was online for longer, the rules only run for this many days
  for (auto day = std::max(last, today.AddDays(-most)); day < today; day = day.AddDays(1))
    for (const auto settle : AtMidnight::all()) guarded("a rule that runs at midnight", [&] { settle(player.world, day); });
}};

}  // namespace

std::vector<AtMidnight::Call>& AtMidnight::all() {
  static std::vector<Call> calls;
  return calls;
}
