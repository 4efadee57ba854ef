// The treasure hunt lasts a day, and begins anew; a treasure is there again for the next who digs.
#include "answers.h"
#include "cheats.h"
#include "data/rank_rows.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "exile.h"
#include "mails.h"
#include "midnight.h"
#include "neighbours.h"
#include "tables.h"

namespace {

struct Treasure {
  std::int64_t Uid{};
  std::uint8_t Level{};
  CLS_ThuntPos Pos;
  std::int64_t Squatter{};  // a neighbour who holds it until somebody drives him out
};
struct Treasures {
  std::vector<Treasure> All;
};
struct Hunter {
  OrderedMap<std::int64_t, std::int64_t> Ticks;  // how long he has held each treasure
  DateTime Day{0};                               // of the awards that he has taken
};

// They lie around the first player who asks.
std::vector<Treasure>& treasuresOf(Player& player) {
  auto& all = player.world.of<Treasures>().All;
  if (!all.empty()) return all;
  const auto state = exile::baseOf(player).ExileIndex.StateId;
  const auto next = state % std::int32_t(table<ConfigState>().size()) + 1;
  all = {{1, 3, {state, 0, 4}}, {2, 2, {state, 0, 6}, 9}, {3, 1, {state, 0, 2}}, {4, 3, {state, 1, 3}}, {5, 1, {next, 0, 4}, 20}};
  for (auto* lord : neighbours(player.world))
    if (lord->id() % 3 != 1) lord->of<Hunter>().Ticks[lord->id() % 2 ? 2 : 5] = 17 * lord->id() * ticksPerSecond;
  return all;
}

Treasure& treasureWith(Player& player, std::int64_t uid) {
  for (auto& treasure : treasuresOf(player))
    if (treasure.Uid == uid) return treasure;
  refuse(EProtocolResult::配置ID错误);
}

std::int32_t countryOf(const Player& lord) { return row<ConfigState>(lord.base.StateId)->Country; }
bool isLimited(const Player& lord) {
  return lord.misc.InfoThunt.ThuntAwardCount >= row<ConfigVipPrivilege>(lord.base.VipLevel)->TreasureHuntNum;
}

std::vector<CLS_TreasureArmy> holdersOf(World& world, const Treasure& treasure) {
  std::vector<CLS_TreasureArmy> holders;
  for (const auto& [id, lord] : world.players) {
    const auto& base = lord->base;
    if (id == treasure.Squatter)
      holders.push_back({0, id, base.Name, base.HeadIndex, base.GuildName, cardOf(*lord).DictArenaWarrior});
    for (const auto& army : exile::armiesOf(*lord))
      if (army.Treasure == treasure.Uid && army.Info.ArmyState == EExileArmyState::摸金寻宝驻扎中)
        holders.push_back({army.Info.ArmyUid, id, base.Name, base.HeadIndex, base.GuildName,
                           exile::generalsOf(*lord, army.Info.DictWarriorUid)});
  }
  return holders;
}

std::vector<CLS_AwardItem> awardsOf(const Player& player, const Treasure& treasure) {
  std::string_view awards;
  for (const auto& row : table<ConfigTreasureHuntAward>())
    if (row.TreasureHuntLevel == treasure.Level && row.LevelMin <= player.base.Level) awards = row.AwardShow;
  return goods(awards);
}

std::int64_t heldBy(const exile::Army& army) {  // its treasure, so far
  const auto& info = army.Info;
  return info.ArmyState == EExileArmyState::摸金寻宝驻扎中 ? (std::min(DateTime::Now(), info.DtEnd) - info.DtStart).Ticks : 0;
}

// Of one treasure, or with 0 of all.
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
    payRank(*world.find(entry.Puid), "龙脉寻宝", rank, awards->Award);
  }
  for (const auto& [id, lord] : world.players) lord->of<Hunter>().Ticks.clear();
  world.of<Treasures>().All.clear();
}};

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
  if (std::exchange(player.of<Hunter>().Day, now.Date()) != now.Date()) own.ThuntAwardCount = 0;
}

bool hunt::seize(Player& player, const exile::Army& army) {
  auto& treasure = treasureWith(player, army.Treasure);
  const Player* squatter = player.world.find(treasure.Squatter);
  const auto defence = squatter ? squatter->combatPower() : row<ConfigTreasureHuntLevel>(treasure.Level)->Battleforce;
  if (!player.of<Cheats>().WinsOnMap && exile::powerOf(exile::generalsOf(player, army.Info.DictWarriorUid)) < defence) {
    post(player, {.MailInfo = {.Title = "寻宝失败"}, .Body = "部队不敌龙脉守军，正在返回。"});  // beaten by the defenders
    return false;
  }
  treasure.Squatter = 0;
  for (const auto& [id, lord] : player.world.players)
    lord->tell(G2C_Thunt_TreasureNotify{{treasure.Uid, treasure.Level, treasure.Pos, countryOf(player)}});
  return true;
}

void hunt::leave(Player& player, const exile::Army& army) {
  if (const auto ticks = heldBy(army)) player.of<Hunter>().Ticks[army.Treasure] += ticks;
}

void hunt::dig(Player& player, const exile::Army& army) {
  leave(player, army);
  if (isLimited(player)) return;
  ++player.misc.InfoThunt.ThuntAwardCount;
  post(player, {.MailInfo = {.Title = "龙脉秘宝"},  // the vein's treasure
                .Body = "部队在龙脉中寻得秘宝，请主公查收。",
                .listAward = awardsOf(player, treasureWith(player, army.Treasure))});
}
