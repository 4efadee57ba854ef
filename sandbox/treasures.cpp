// The treasure hunt, which starts again every day. Players send armies to treasures on the map. Armies of the same country can
// dig for a treasure together. When one army has finished, the player whose armies were there longest wins the treasure. Players
// who have reached their daily limit of treasures are skipped. Then all armies return, and the treasure can be dug out again.
#include "answers.h"
#include "cheats.h"
#include "crowd.h"
#include "data/rank_rows.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "exile.h"
#include "mails.h"
#include "midnight.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

struct Treasure {
  std::int64_t Uid{};
  std::uint8_t Level{};
  CLS_ThuntPos Pos;
  std::int64_t Squatter{};  // id of the simulated player who occupies the treasure; 0: none
};
struct Treasures {
  std::vector<Treasure> All;
};
constexpr std::int64_t dugOut = 0;  // key in Hunter::Ticks for the total time at treasures that have been dug out
struct Hunter {
  // Keyed by Treasure::Uid: how long the player's armies were at the treasure. Armies that are still there aren't counted.
  OrderedMap<std::int64_t, std::int64_t> Ticks;
  DateTime Day{0};  // day on which the player's number of won treasures was last reset
};

// Returns all treasures. On the first call of a day, creates them: four in the region (ConfigState) of this player's exile base,
// and one in the next region.
std::vector<Treasure>& treasuresOf(Player& player) {
  auto& all = player.world.of<Treasures>().All;
  if (!all.empty()) return all;
  const auto state = exile::baseOf(player).ExileIndex.StateId;
  const auto next = state % std::int32_t(table<ConfigState>().size()) + 1;
  all = {{1, 3, {state, 0, 4}}, {2, 2, {state, 0, 6}, 9}, {3, 1, {state, 0, 2}}, {4, 3, {state, 1, 3}}, {5, 1, {next, 0, 4}, 20}};
  for (auto* lord : simulatedPlayers(player.world))
    if (lord->id() % 3 != 1) lord->of<Hunter>().Ticks[lord->id() % 2 ? 2 : 5] = 17 * lord->id() * ticksPerSecond;
  return all;
}

Treasure& treasureWith(Player& player, std::int64_t uid) {
  for (auto& treasure : treasuresOf(player))
    if (treasure.Uid == uid) return treasure;
  refuse(EProtocolResult::配置ID错误);
}

std::int32_t countryOf(const Player& lord) { return known<ConfigState>(lord.base.StateId).Country; }
// Returns true if the lord can't win more treasures today. Simulated players never win any.
bool isLimited(const Player& lord) {
  return isSimulated(lord) || lord.misc.InfoThunt.ThuntAwardCount >= lord.privileges().TreasureHuntNum;
}

struct Holder {
  Player* lord;
  exile::Army* army;
};
std::vector<Holder> armiesAt(World& world, const Treasure& treasure) {
  std::vector<Holder> holders;
  for (const auto& [id, lord] : world.players)
    for (auto& army : exile::armiesOf(*lord))
      if (army.Treasure == treasure.Uid && army.Info.ArmyState == EExileArmyState::摸金寻宝驻扎中)
        holders.push_back({lord.get(), &army});
  return holders;
}

void tellHolder(World& world, const Treasure& treasure, std::int32_t country) {
  for (const auto& [id, lord] : world.players)
    lord->tell(G2C_Thunt_TreasureNotify{{treasure.Uid, treasure.Level, treasure.Pos, country}});
}

std::vector<CLS_TreasureArmy> holdersOf(World& world, const Treasure& treasure) {
  std::vector<CLS_TreasureArmy> holders;
  const auto add = [&](std::int64_t army, const Player& lord, OrderedMap<std::int32_t, CLS_WarriorInfo> generals) {
    const auto& base = lord.base;
    holders.push_back({army, lord.id(), base.Name, base.HeadIndex, base.GuildName, std::move(generals)});
  };
  if (auto* squatter = world.find(treasure.Squatter)) add(0, *squatter, cardOf(*squatter).DictArenaWarrior);
  for (const auto& [lord, army] : armiesAt(world, treasure))
    add(army->Info.ArmyUid, *lord, exile::generalsOf(*lord, army->Info.DictWarriorUid));
  return holders;
}

std::vector<CLS_AwardItem> awardsOf(const Player& player, const Treasure& treasure) {
  std::string_view awards;
  for (const auto& row : table<ConfigTreasureHuntAward>())
    if (row.TreasureHuntLevel == treasure.Level && row.LevelMin <= player.base.Level) awards = row.AwardShow;
  return goods(awards);
}

std::int64_t heldBy(const exile::Army& army) {  // how long the army has been at its treasure, in ticks
  const auto& info = army.Info;
  return info.ArmyState == EExileArmyState::摸金寻宝驻扎中 ? (std::min(DateTime::Now(), info.DtEnd) - info.DtStart).Ticks : 0;
}

// Ranks the players by the time that their armies have spent at the treasure `uid`, or at all treasures if `uid` is 0.
template <class Entry>
std::vector<Entry> ranking(World& world, std::int64_t uid) {
  std::vector<Entry> best;
  for (const auto& [id, lord] : world.players) {
    Entry entry{id, lord->base.Name, lord->base.HeadIndex};
    for (const auto& [treasure, ticks] : lord->template of<Hunter>().Ticks)
      entry.TicksSpan += uid == 0 || treasure == uid ? ticks : 0;
    for (const auto& army : exile::armiesOf(*lord)) entry.TicksSpan += uid == 0 || army.Treasure == uid ? heldBy(army) : 0;
    if (entry.TicksSpan == 0) continue;
    entry.CountryId = countryOf(*lord);
    if constexpr (requires { entry.IsLimited; }) entry.IsLimited = isLimited(*lord);
    best.push_back(entry);
  }
  std::ranges::stable_sort(best, std::greater(), &Entry::TicksSpan);
  return best;
}

const AtMidnight hunters{[](World& world, DateTime) {
  int rank = 0;
  for (const auto& entry : ranking<CLS_ThuntTop>(world, 0)) {
    const auto* awards = rowOfRank(table<ConfigTreasureHuntRank>(), ++rank);
    if (!awards) break;
    payRank(*world.find(entry.Puid), "摸金寻宝", rank, awards->Award);
  }
  world.of<Treasures>().All.clear();
  for (const auto& [id, lord] : world.players) {
    lord->of<Hunter>().Ticks.clear();
    hunt::keepOpen(*lord);
    lord->tell(G2C_Thunt_InfoNotify{lord->misc.InfoThunt.InfoTime});
  }
}};

const Crowd squatters("treasures", 5, [](Player& player, int count) {
  auto& treasure = entryFor(count, treasuresOf(player));
  if (treasure.Squatter == 0) return;
  const auto& other = *entryFor(count, simulatedPlayers(player.world));
  treasure.Squatter = other.id();
  tellHolder(player.world, treasure, countryOf(other));
});

const Answers hunting{
    answer([](Player& player, const C2G_Thunt_Info&) {
      hunt::keepOpen(player);
      G2C_Thunt_Info reply{player.misc.InfoThunt.InfoTime};
      if (!reply.InfoTime.IsOpen) return reply;
      for (const auto& treasure : treasuresOf(player)) {
        const auto holders = holdersOf(player.world, treasure);
        const auto country = holders.empty() ? 0 : countryOf(*player.world.find(holders[0].Puid));
        reply.DictTreasure[treasure.Uid] = {
            treasure.Uid, treasure.Level, treasure.Pos, country, std::int32_t(holders.size()), awardsOf(player, treasure)};
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Thunt_Treasure& request) {
      const auto& treasure = treasureWith(player, request.TreasureUid);
      return G2C_Thunt_Treasure{treasure.Uid, awardsOf(player, treasure), ranking<CLS_TreasureTop>(player.world, treasure.Uid)};
    }),
    answer([](Player& player, const C2G_Thunt_ListSeize& request) {
      return G2C_Thunt_ListSeize{request.TreasureUid, holdersOf(player.world, treasureWith(player, request.TreasureUid))};
    }),
    answer([](Player& player, const C2G_Thunt_ThuntTop&) {
      treasuresOf(player);
      return G2C_Thunt_ThuntTop{ranking<CLS_ThuntTop>(player.world, 0)};
    }),
    answer([](Player& player, const C2G_Thunt_March& request) {
      auto army = exile::armyOf(request, EExileArmyState::摸金寻宝出征途中);
      army.ArmyType = EExileArmyType::摸金寻宝队伍;
      army.ThuntPosOpp = treasureWith(player, request.TreasureUid).Pos;
      exile::setOut(player, army).Treasure = request.TreasureUid;
      return G2C_Thunt_March{request.TreasureUid};
    }),
};

}  // namespace

void hunt::keepOpen(Player& player) {
  const auto now = DateTime::Now();
  auto& own = player.misc.InfoThunt;
  const bool open = !player.of<Cheats>().NoHunt;
  const auto tomorrow = now.Date().AddDays(1);
  if (own.InfoTime.IsOpen != open || own.InfoTime.DtEnd <= now)
    own.InfoTime = {open, open ? now : tomorrow, open ? tomorrow : tomorrow.AddDays(1)};
  if (isNewDay(player.of<Hunter>().Day)) own.ThuntAwardCount = 0;
}

// Decides an army's fight for a treasure. The army must beat the armies of other countries there, or guards if nobody occupies
// the treasure. Returns false if the army is defeated.
bool hunt::seize(Player& player, const exile::Army& army) {
  auto& world = player.world;
  auto& treasure = treasureWith(player, army.Treasure);
  const auto isFriend = [&](const Player& lord) { return countryOf(lord) == countryOf(player); };
  auto rivals = armiesAt(world, treasure);
  auto friends = std::erase_if(rivals, [&](const Holder& holder) { return isFriend(*holder.lord); });
  Player* squatter = world.find(treasure.Squatter);
  if (squatter && isFriend(*squatter)) ++friends, squatter = nullptr;

  std::int32_t defence = squatter ? exile::powerOf(cardOf(*squatter).DictArenaWarrior) : 0;
  for (const auto& [lord, theirs] : rivals) defence += exile::powerOf(exile::generalsOf(*lord, theirs->Info.DictWarriorUid));
  if (rivals.empty() && !squatter && friends == 0) defence = known<ConfigTreasureHuntLevel>(treasure.Level).Battleforce;
  const bool won =
      player.of<Cheats>().WinsOnMap || exile::powerOf(exile::generalsOf(player, army.Info.DictWarriorUid)) >= defence;
  if (!won) post(player, {.MailInfo = {.Title = "寻宝失败"}, .Body = "部队不敌龙脉守军，正在返回。"});  // mail about a defeat
  for (const auto& [lord, theirs] : rivals) {
    post(*lord, {.MailInfo = {.Title = won ? "龙脉失守" : "龙脉守住"},  // title: treasure lost, or defended
                 .Body = player.base.Name + (won ? "攻占了龙脉，我军正在返回。" : "来夺龙脉，已被我军击退。")});
    if (won) exile::recall(*lord, *theirs);
  }
  if (!won) return false;
  if (squatter) treasure.Squatter = 0;
  tellHolder(world, treasure, countryOf(player));
  return true;
}

void hunt::leave(Player& player, const exile::Army& army) {
  if (army.Info.ArmyState != EExileArmyState::摸金寻宝驻扎中) return;
  player.of<Hunter>().Ticks[army.Treasure] += heldBy(army);
  const auto& treasure = treasureWith(player, army.Treasure);
  const bool friendsStay = armiesAt(player.world, treasure).size() > 1 || treasure.Squatter != 0;
  tellHolder(player.world, treasure, friendsStay ? countryOf(player) : 0);
}

void hunt::dig(Player& player, const exile::Army& army) {
  auto& world = player.world;
  auto& treasure = treasureWith(player, army.Treasure);
  const auto longest = ranking<CLS_TreasureTop>(world, treasure.Uid);
  const auto finder = std::ranges::find(longest, false, &CLS_TreasureTop::IsLimited);
  Player* winner = finder == longest.end() ? nullptr : world.find(finder->Puid);
  if (winner) {
    ++winner->misc.InfoThunt.ThuntAwardCount;
    post(*winner, {.MailInfo = {.Title = "龙脉秘宝"},  // mail to the winner of the treasure
                   .Body = "部队在龙脉中寻得秘宝，请主公查收。",
                   .listAward = awardsOf(*winner, treasure)});
  }
  for (const auto& [lord, theirs] : armiesAt(world, treasure)) {
    if (lord != winner)  // tells the other players who has won, or that they can't win more treasures today
      post(*lord, {.MailInfo = {.Title = "龙脉秘宝"},
                   .Body = winner ? winner->base.Name + "驻守最久，已得秘宝。我军正在返回。" : "寻宝次数已用尽，我军正在返回。"});
    if (theirs != &army) exile::recall(*lord, *theirs);
  }
  treasure.Squatter = 0;
  leave(player, army);
  for (const auto& [id, lord] : world.players) {
    auto& ticks = lord->of<Hunter>().Ticks;
    if (const auto held = ticks.get(treasure.Uid)) ticks[dugOut] += held;
    ticks.erase(treasure.Uid);
  }
}
