#include "midnight.h"

#include "answers.h"

namespace {

struct Today {
  DateTime Date{0};
};

const EverySecond clock{[](Player& player) {
  const auto today = DateTime::Now().Date(), last = std::exchange(player.world.of<Today>().Date, today);
  if (last == today || last.Ticks == 0) return;
  for (const auto settle : AtMidnight::all()) settle(player.world, last);
}};

}  // namespace

std::vector<AtMidnight::Call>& AtMidnight::all() {
  static std::vector<Call> calls;
  return calls;
}
