// Military affairs: daily and weekly missions, on which a player sends generals for some time.
#include "protocol/world/Affairs.h"

#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "data/tables/tasks.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/split.h"
#include "generals.h"
#include "protocol/core/player_flags.h"
#include "rules/affairs.h"
#include "tables.h"

namespace {

// An affair goes from Open through Running and Done to Rewarded; canceling takes it from Running
// back to Open. The client receives these numbers in CLS_Affairs::State, so their order matters.
enum State { Open, Running, Done, Rewarded };
enum Kind { Ordinary = 1, Weekly = 2 };

// LastIndex grows with each new affair, so an index isn't reused after its affair is replaced. Day
// and Week hold the terms for which expire() last ran.
struct Affairs {
  std::vector<CLS_Affairs> All;
  std::int32_t LastIndex{};
  std::int64_t Day{}, Week{};
};

const ConfigAffairs& configOf(const CLS_Affairs& affair) { return known<ConfigAffairs>(affair.configid); }

// Draws a job from 1 to 4 for each slot. The length of ListJob later decides how many generals the
// player must send.
CLS_Affairs anew(Affairs& affairs, const ConfigAffairs& config) {
  CLS_Affairs affair{.AffairsIndex = ++affairs.LastIndex, .configid = config.Id};
  for (int slot = 0; slot < config.NumNeed; ++slot) affair.ListJob.push_back(chance().between(1, 4));
  return affair;
}

// Returns a number that changes every day, or every Monday for weekly affairs.
std::int64_t termOf(int kind, DateTime time = DateTime::Now()) { return time.Ticks / ticksPerDay / (kind == Weekly ? 7 : 1); }

// Removes the affairs of the previous day or week. Running affairs and affairs with an unclaimed award stay.
void expire(Affairs& affairs, Kind kind) {
  // Open affairs are dropped too, and affairsOf() then adds new ones with other random jobs. It
  // also erases affairs without a table row beforehand, so configOf() finds a row here.
  std::erase_if(affairs.All, [&](const CLS_Affairs& affair) {
    return affair.State != Running && affair.State != Done && configOf(affair).Type == kind;
  });
}

// The result follows the order of player.warriors, not of ids. Unknown ids are left out and a
// repeated id yields one general, so callers can detect both by comparing sizes.
std::vector<CLS_WarriorInfo*> generalsOf(Player& player, const std::vector<std::int64_t>& ids) {
  std::vector<CLS_WarriorInfo*> generals;
  for (auto& general : player.warriors)
    if (std::ranges::count(ids, general.Id)) generals.push_back(&general);
  return generals;
}

void comeBack(Player& player, const CLS_Affairs& affair) {
  for (auto* general : generalsOf(player, affair.ListWarrior)) general->InAffairs = false;
}

// Returns the player's affairs: one for each row of ConfigAffairs that his level allows. Adds missing affairs.
Affairs& affairsOf(Player& player) {
  auto& affairs = player.of<Affairs>();
  // The generals are freed before their affair is erased, since afterwards no list would tell
  // whose InAffairs flag to clear.
  std::erase_if(affairs.All, [&](const CLS_Affairs& affair) {
    if (row<ConfigAffairs>(affair.configid)) return false;
    comeBack(player, affair);  // designers have removed this affair
    return true;
  });
  // exchange() stores the new term and returns the old one, so expire() runs once per term, at the
  // first call after the change.
  if (const auto today = termOf(Ordinary); std::exchange(affairs.Day, today) != today) expire(affairs, Ordinary);
  if (const auto week = termOf(Weekly); std::exchange(affairs.Week, week) != week) expire(affairs, Weekly);
  for (const auto& config : table<ConfigAffairs>())
    if (config.AffairsLevel <= player.base.Level && !std::ranges::count(affairs.All, config.Id, &CLS_Affairs::configid))
      affairs.All.push_back(anew(affairs, config));
  return affairs;
}

// Updates the number of running affairs, and of affairs with a claimable award. The client uses these numbers for the red dot of
// military affairs.
void count(Player& player) {
  const auto& all = affairsOf(player).All;
  player.misc.set(EFlagInt::军务数目进行中, std::int32_t(std::ranges::count(all, Running, &CLS_Affairs::State)));
  player.misc.set(EFlagInt::军务数目已完成可领, std::int32_t(std::ranges::count(all, Done, &CLS_Affairs::State)));
}

// Requiring a state prevents repeated actions: a second claim of the same award finds the affair
// Rewarded or replaced, and is refused. The reference points into All and becomes invalid when
// affairs are added or erased.
CLS_Affairs& find(Player& player, std::int32_t index, State state) {
  auto& all = affairsOf(player).All;
  const auto at = std::ranges::find(all, index, &CLS_Affairs::AffairsIndex);
  if (at == all.end() || at->State != state) refuse(EProtocolResult::ID错误);
  return *at;
}

// Expects affair.ListWarrior to be filled, because the general in a slot is compared with the job
// of the same slot. With Time 3600 and MinTime 1800, saving 1000 seconds gives 2600, while saving
// 2500 gives 1800.
int secondsFor(const CLS_Affairs& affair, const std::vector<CLS_WarriorInfo*>& generals) {
  // Splits a constant such as "1|1.5" into the numbers 1 and 1.5. A part that isn't a number
  // counts as 1.
  const auto numbers = [](EGlobalId id) {
    std::vector<float> all;
    for (const auto part : split(constant(id), '|')) all.push_back(parseFloat(part).value_or(1));
    return all;
  };
  int saved = 0;
  for (std::size_t slot = 0; slot < affair.ListWarrior.size(); ++slot) {
    const auto at = std::ranges::find(generals, affair.ListWarrior[slot], &CLS_WarriorInfo::Id);
    const auto* config = at == generals.end() ? nullptr : row<ConfigWarrior>((*at)->ConfigId);
    if (!config) refuse(EProtocolResult::错误的武将ID);
    const auto* training = levelRow<ConfigWarriorIntensify>((*at)->IntensifyId);
    saved += rules::secondsSaved(**at, *config, training, affair.ListJob[slot] == config->Job, numbers);
  }
  const auto& config = configOf(affair);
  return std::max(config.Time - saved, config.MinTime);
}

const Answers affairRules{
    answer([](Player& player, const C2G_Affairs_List&) {
      count(player);
      return G2C_Affairs_List{affairsOf(player).All};
    }),
    answer([](Player& player, const C2G_Affairs_Begin& request) {
      auto& affair = find(player, request.AffairsIndex, Open);
      const auto generals = generalsOf(player, request.ListWarrior);
      // The second comparison catches unknown and repeated ids. For three slots, the ids 5, 5 and
      // 8 pass the first comparison but yield two generals.
      if (request.ListWarrior.size() != affair.ListJob.size() || generals.size() != affair.ListJob.size())
        refuse(EProtocolResult::错误的武将ID);
      if (std::ranges::any_of(generals, &CLS_WarriorInfo::InAffairs)) refuse(EProtocolResult::错误的武将ID);
      // Set before the call of secondsFor(), which reads the list slot by slot.
      affair.ListWarrior = request.ListWarrior;
      affair.StartTime = DateTime::Now();
      affair.EndTime = affair.StartTime + TimeSpan::FromSeconds(secondsFor(affair, generals));
      affair.State = Running;
      for (auto* general : generals) general->InAffairs = true;
      count(player);
      return G2C_Affairs_Begin{affair};
    }),
    answer([](Player& player, const C2G_Affairs_Award& request) {
      auto& affair = find(player, request.AffairsIndex, Done);
      const auto& config = configOf(affair);
      auto awards = player.give(config.AwardShow);
      // This entry tells the client about the experience; the generals receive it from teach() in
      // the loop below.
      awards.push_back({.Type = EAwardType::武将经验, .Count = config.WarriorExp});
      for (auto* general : generalsOf(player, affair.ListWarrior)) generals::teach(player, *general, config.WarriorExp);
      affair.State = Rewarded;
      // An affair begun in an earlier term was spared by expire(), so it is replaced here at once.
      // A daily affair begun on Monday evening and claimed on Tuesday makes room for Tuesday's;
      // one claimed on the same day stays Rewarded until the next term.
      if (termOf(config.Type, affair.StartTime) != termOf(config.Type)) affair = anew(player.of<Affairs>(), config);
      count(player);
      return G2C_Affairs_Award{awards};
    }),
    answer([](Player& player, const C2G_Affairs_Cancel& request) {
      auto& affair = find(player, request.AffairsIndex, Running);
      // Must precede clear(), because comeBack() finds the generals through ListWarrior.
      comeBack(player, affair);
      affair.ListWarrior.clear();
      affair.State = Open;
      count(player);
      return G2C_Affairs_Cancel{affair};
    }),
};

// Completes affairs whose time is over. The generals are free again before the award is claimed,
// but ListWarrior stays filled, because the award rule needs it to give them experience.
const EverySecond endings([](Player& player) {
  for (auto& affair : affairsOf(player).All) {
    if (affair.State != Running || DateTime::Now() < affair.EndTime) continue;
    affair.State = Done;
    comeBack(player, affair);
    count(player);
    player.tell(G2C_Affairs_Notify{affair});
  }
});

}  // namespace
