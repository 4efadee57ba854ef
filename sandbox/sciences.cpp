/*
 * Holds each player's sciences, runs their research and turns the levels reached into bonuses.
 * Learning takes the cost and starts a timer in the science; a rule that runs every second raises
 * the level once the timer is due, and cancelling clears the timer and gives the cost back. A
 * science stores just its type, level and timer: cost, duration and effect are looked up in the
 * table by type and level, so raising the level is enough to change them all.
 */
#include "sciences.h"

#include <algorithm>
#include <cmath>

#include "answers.h"
#include "bonuses.h"
#include "data/tables/lord.h"
#include "deeds.h"
#include "engine/split.h"
#include "fief.h"
#include "generals.h"
#include "protocol/economy/Science.h"
#include "speedups.h"
#include "tables.h"

namespace {

struct Academy {
  std::vector<Science> Sciences;
};

const ConfigScience* find(const Science& science) {  // returns null if designers have removed the science
  // Row ids are type * 100 + level, so type 21 at level 3 has the id 2103.
  return levelRow<ConfigScience>(science.Type * 100 + science.Level, 100);
}

const ConfigScience& configOf(const Science& science) {
  if (const auto* config = find(science)) return *config;
  refuse(EProtocolResult::计策ID错误);
}

std::vector<Science>& all(Player& player) {
  auto& known = player.of<Academy>().Sciences;
  // Filled on first use with the table's level-0 rows. The list does not grow afterwards, so
  // references to its entries stay valid.
  if (known.empty())
    for (const auto& config : table<ConfigScience>())
      if (config.Level == 0) known.push_back({.Type = config.ScienceType});
  return known;
}

int secondsOf(Player& player, const Science& science) {
  // The bonus divides the time instead of being subtracted: a share of 0.25 turns 1000 seconds
  // into 800. Fractions of a second are dropped.
  return int(configOf(science).LearnTime / (1 + shareOf(bonusesOf(player), Bonus::研究速度)));
}

void checkRequirements(Player& player, const ConfigScience& config) {
  // Each condition is written like a row id: 2103 demands type 21 at level 3 or higher, and 0
  // demands nothing.
  const bool learnt = std::ranges::all_of(splitInts(config.ConditionScience, '|'), [&](std::int32_t other) {
    return other == 0 || sciences::scienceOf(player, other / 100).Level >= other % 100;
  });
  if (!learnt || fief::levelOf(player, EBuildingType::计策府) < config.ConditionBuild) refuse(EProtocolResult::条件未达到);
}

const Answers answersOfTheAcademy{
    answer([](Player& player, const C2G_Science_List&) {
      G2C_Science_List reply;
      for (const auto& science : all(player))
        if (find(science)) reply.DictScience[science.Type] = sciences::describe(player, science);
      return reply;
    }),

    answer([](Player& player, const C2G_Science_Info& request) {
      return G2C_Science_Info{sciences::describe(player, sciences::scienceOf(player, request.Id))};
    }),

    answer([](Player& player, const C2G_Science_Learn& request) {
      auto& science = sciences::scienceOf(player, request.Id);
      const auto& config = configOf(science);
      if (!config.CanUp || !row<ConfigScience>(config.NextId)) refuse(EProtocolResult::条件未达到);
      const auto learning = std::ranges::count_if(all(player), [](const Science& each) { return each.Research.Running; });
      if (science.Research.Running || learning >= player.privileges().ScienceNum) refuse(EProtocolResult::计策学习中);
      checkRequirements(player, config);
      // Payment follows the checks, because refuse does not return and a refused request must cost
      // nothing.
      player.pay(goods(config.Expend));
      science.Research.begin(secondsOf(player, science));
      return G2C_Science_Learn{sciences::describe(player, science)};
    }),

    answer([](Player& player, const C2G_Science_Cancel& request) {
      auto& science = sciences::scienceOf(player, request.Id);
      if (!science.Research.Running) refuse(EProtocolResult::计策不在学习中);
      science.Research = {};
      // The level rises only when research finishes, so this is still the row whose cost was paid
      // at the start.
      player.give(configOf(science).Expend);
      return G2C_Science_Cancel{sciences::describe(player, science)};
    }),
};

const EverySecond research{[](Player& player) {
  for (auto& science : all(player))
    if (find(science) && sciences::finishResearchIfDue(player, science))
      player.tell(G2C_Science_Notify{sciences::describe(player, science)});
}};

const BonusRule effects{[](Player& player, Bonuses& bonuses) {
  using enum Bonus;
  constexpr std::pair<std::int32_t, Bonus> raised[]{{1, 兵种攻击}, {2, 兵种攻击},  {3, 兵种攻击},  {11, 兵种攻击}, {12, 部队防御},
                                                    {4, 部队兵力}, {21, 粮草产量}, {22, 银两产量}, {23, 建造速度}};
  for (const auto& science : all(player)) {
    const auto* config = find(science);
    const auto at = std::ranges::find(raised, science.Type, &std::pair<std::int32_t, Bonus>::first);
    if (!config || at == std::end(raised)) continue;
    const auto bonus = at->second;
    // Bonuses count in ten-thousandths: an effect of 0.05 becomes 500. Rounding removes the float
    // error of the product.
    const float value = std::round(10'000 * float(config->EffectValue));
    // The attack bonus has one slot per troop type, directly after its own enum value. Job type 0
    // raises all four slots, another only its own.
    if (bonus != 兵种攻击) bonuses[int(bonus)] += value;
    else
      for (int troopType = 1; troopType <= 4; ++troopType)
        if (config->WarriorJobType == 0 || config->WarriorJobType == troopType) bonuses[int(bonus) + troopType] += value;
  }
  const Building academy{.Type = int(EBuildingType::计策府), .Level = fief::levelOf(player, EBuildingType::计策府)};
  bonuses[int(研究速度)] += float(fief::configOf(academy).ResearchSpd);
}};

}  // namespace

Science& sciences::scienceOf(Player& player, std::int32_t type) {
  const auto at = std::ranges::find(all(player), type, &Science::Type);
  if (at == all(player).end()) refuse(EProtocolResult::计策ID错误);
  return *at;
}

bool sciences::finishResearchIfDue(Player& player, Science& science) {
  // The level rises before the generals are refreshed, so that a refresh that reads the bonuses
  // finds the new level.
  if (!science.Research.finishIfDue()) return false;
  ++science.Level;
  for (auto& general : player.warriors) generals::refresh(player, general);
  did(player, Deed::ScienceLearnt, 1, science.Type);
  return true;
}

CLS_ScienceInfo sciences::describe(Player& player, const Science& science) {
  // Refuses if the science has no row, so loops over all sciences must check find first, or one
  // removed science would end the whole request.
  const auto& config = configOf(science);
  return {.ScienceType = science.Type,
          .Level = config.Level,
          .ConfigID = config.ScienceId,
          .IsInLearning = science.Research.Running,
          .LearnEndMs = science.Research.left(),
          .CompleteNeed = goldToSkip(science.Research.Running ? science.Research.left() : secondsOf(player, science) * 1000LL)};
}

std::vector<CLS_ScienceInfo> sciences::underWay(Player& player) {
  std::vector<CLS_ScienceInfo> running;
  for (const auto& science : all(player))
    if (science.Research.Running && find(science)) running.push_back(describe(player, science));
  return running;
}
