// A clan's goddess is a member whose blessings increase the production of resources for all members. The clan's leader chooses
// her. If the leader is a simulated player, the server chooses her.
#include "answers.h"
#include "bonuses.h"
#include "clanwar.h"
#include "data/building_types.h"
#include "data/tables/buffs.h"
#include "data/tables/clans.h"
#include "engine/split.h"
#include "midnight.h"
#include "protocol/social/Goddess.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// Holds what a clan has built up around its goddess, not around one woman. crown() replaces only
// the id and the name in `Info`, so grade, experience, gifts and captivity pass on to the next
// goddess.
struct ClanGoddess {
  CLS_GoddessInfo Info{.Advance = 1, .Level = 1};
  // Keyed by a member's name. `Gifts`: experience that the goddess got from his gifts. `Ransoms`: seconds by which his payments
  // have shortened her time as a prisoner.
  OrderedMap<std::string, std::int32_t> Gifts, Ransoms;

  // The key of a row joins both numbers: `Advance` 2 and `Level` 3 give 203. The result refers to
  // the row inside the table, and canRise() and receive() depend on that because they work with
  // its address.
  const ConfigGoddess& grade() const {
    return known<ConfigGoddess>(highestLeft<ConfigGoddess>(Info.Advance * 100 + Info.Level, 1000));
  }
  // Must be true before receive() reads the row after the current one, since the last row has no
  // successor. A row whose `Exp` is 0 also ends the climb.
  bool canRise() const { return grade().Exp > 0 && &grade() != &table<ConfigGoddess>().back(); }

  // The amounts change their meaning with her state: seconds of ransom while she is a prisoner,
  // experience from gifts otherwise.
  std::vector<CLS_GoddessDonate> donors() const {
    std::vector<CLS_GoddessDonate> all;
    for (const auto& [name, amount] : Info.bCaptive ? Ransoms : Gifts) all.push_back({name, amount});
    return all;
  }
};
struct ClanGoddesses {
  OrderedMap<std::int64_t, ClanGoddess> ByClan;
};
// Counts one player's gifts and ransoms by the item that he paid. Entries that cost the same item
// therefore share one count.
struct GoddessGiftsToday {
  DateTime Day{0};
  OrderedMap<std::int32_t, std::int32_t> ByItem;
};

// Gives the goddess experience from a member's gift, and raises her level if she has enough.
void receive(ClanGoddess& goddess, const Player& giver, std::int32_t experience) {
  auto& she = goddess.Info;
  goddess.Gifts[giver.base.Name] += experience;
  // Experience left over after a rise counts towards the next grade. If two grades need 100 and
  // 150, a gift of 300 to a goddess with none raises her twice and leaves 50. grade() is looked up
  // again in each round because the rise changes it.
  for (she.Exp += experience; goddess.canRise() && she.Exp >= goddess.grade().Exp;) {
    she.Exp -= goddess.grade().Exp;
    // Takes the neighbouring row, so the table must be sorted by grade.
    const auto& next = *(&goddess.grade() + 1);
    she.Advance = next.Class;
    she.Level = next.Level;
  }
}

// Writes the name to the clan as well, because both places hold it and must agree. `goddess` must
// be the entry of the same clan.
void crown(Clan& clan, ClanGoddess& goddess, const Player& member) {
  goddess.Info.PlayerId = member.id();
  goddess.Info.PlayerName = clan.GoddessName = member.base.Name;
}

// Brings the state up to date before returning it, so a call can change both the clan and the
// goddess. It creates the entry on first use, removes a goddess who has left, lets a simulated
// leader choose a new one and ends a captivity whose time is over. Handlers should come through
// here instead of reading `ByClan` directly.
ClanGoddess& goddessOf(Player& player) {
  auto& clan = clans::of(player);
  auto& goddess = player.world.of<ClanGoddesses>().ByClan[clan.Uid];
  if (const auto* she = player.world.find(goddess.Info.PlayerId);
      goddess.Info.PlayerId && (!she || she->base.GuildUid != clan.Uid)) {
    // Clears only her identity. An id of 0 means that the clan has no goddess, which the next step
    // and freeGoddessOf() test.
    goddess.Info.PlayerId = 0;  // she has left the clan
    goddess.Info.PlayerName = clan.GoddessName = "";
  }
  if (goddess.Info.PlayerId == 0 && clans::hasSimulatedLeader(player.world, clan)) {
    const auto members = clans::members(player.world, clan);
    // Prefers a simulated member whose `HeadIndex` is 1. Without one, the first member is taken,
    // so the list must not be empty.
    const auto woman =
        std::ranges::find_if(members, [](const Player* member) { return isSimulated(*member) && member->base.HeadIndex == 1; });
    crown(clan, goddess, woman == members.end() ? *members.front() : **woman);
    clan.GoddessCity = clan.Capital;
    // Read before the loop, because the first call of receive() fills `Gifts` and would stop the
    // other members from giving. Each member without a client gives ten times his level, so level
    // 30 gives 300 experience.
    const bool isFirst = goddess.Gifts.empty();
    for (const auto* member : members)
      if (isFirst && !member->client) receive(goddess, *member, 10 * member->base.Level);
  }
  // The clan owns the city and loseCity() changes it there, so the copy in `Info` is renewed on
  // each call.
  goddess.Info.CityId = clan.GoddessCity;
  // No timer frees her. The flag falls at the first call at or after `FreeTime`.
  goddess.Info.bCaptive = goddess.Info.bCaptive && DateTime::Now() < goddess.Info.FreeTime;
  return goddess;
}

// For actions that need a goddess who is present and free. Since goddessOf() runs first, a
// captivity that has just run out no longer blocks the action.
ClanGoddess& freeGoddessOf(Player& player) {
  auto& goddess = goddessOf(player);
  if (goddess.Info.PlayerId == 0) refuse(EProtocolResult::势力没有圣女);
  if (goddess.Info.bCaptive) refuse(EProtocolResult::圣女被俘之中);
  return goddess;
}

// The grade sets how long she is held. Callers check first that she is not a prisoner already,
// since a second capture would restart her time and erase the ransoms paid so far.
void capture(ClanGoddess& goddess) {
  const auto now = DateTime::Now();
  goddess.Info.bCaptive = true;
  goddess.Info.FreeTime = now.AddSeconds(goddess.grade().ImprisonTime);
  goddess.Info.ArmyInfo = {{0, now.AddSeconds(goddess.grade().KeeperReviveTime)}};
  goddess.Ransoms.clear();
}

// Takes one item as a gift or ransom and returns the table row, from which the caller reads the
// effect. The gift is counted only after pay() returns, so a refused payment does not use up the
// daily limit.
template <class Entry>
const Entry& give(Player& player, std::int32_t id, EProtocolResult tooOften) {
  const auto& entry = known<Entry>(id, EProtocolResult::圣女捐献ID错误);
  auto& given = player.of<GoddessGiftsToday>();
  // Drops yesterday's counts but keeps `Day`, which the next check for a new day needs.
  if (isNewDay(given.Day)) given = {given.Day};
  if (given.ByItem.get(entry.ItemCost) >= entry.DayLimit) refuse(tooOften);
  player.pay({{.Type = EAwardType::道具, .ConfigId = entry.ItemCost, .Count = 1}});
  ++given.ByItem[entry.ItemCost];
  return entry;
}

const Answers goddesses{
    answer([](Player& player, const C2G_Goddess_GetInfo&) {
      const auto& goddess = goddessOf(player);
      return G2C_Goddess_GetInfo{goddess.Info, goddess.donors()};
    }),
    answer([](Player& player, const C2G_Goddess_Seniority&) {
      G2C_Goddess_Seniority reply;
      for (auto* member : clans::members(player.world, clans::of(player))) reply.Info.push_back(clans::memberInfo(*member));
      return reply;
    }),
    answer([](Player& player, const C2G_Goddess_Choose& request) {
      auto& clan = clans::ledBy(player);
      auto& goddess = goddessOf(player);
      const auto* member = player.world.find(request.PlayerId);
      if (!member || member->base.GuildUid != clan.Uid) refuse(EProtocolResult::对方没有圣女资格);
      if (goddess.Info.bCaptive) refuse(EProtocolResult::圣女被俘之中);
      crown(clan, goddess, *member);
      return G2C_Goddess_Choose{goddess.Info};
    }),
    answer([](Player& player, const C2G_Goddess_Defend& request) {
      auto& clan = clans::ledBy(player);
      // Called only for its refusals; the result is not needed.
      freeGoddessOf(player);
      if (!clans::citiesOf(player.world, clan).contains(request.CityId)) refuse(EProtocolResult::配置ID错误);
      if (clan.GoddessCity == request.CityId) refuse(EProtocolResult::圣女已经驻守该城);
      // Stores the city in the clan. `Info.CityId` follows at the next call of goddessOf().
      return G2C_Goddess_Defend{clan.GoddessCity = request.CityId};
    }),

    answer([](Player& player, const C2G_Goddess_Donate& request) {
      auto& goddess = freeGoddessOf(player);
      const auto& she = goddess.Info;
      // Checked before give(), so that no item is spent on a goddess who cannot rise.
      if (!goddess.canRise()) refuse(EProtocolResult::圣女已达到最高等级);
      const auto& gift = give<ConfigGoddessIdolize>(player, request.DonateId, EProtocolResult::圣女今日捐献次数已满);
      receive(goddess, player, gift.GoddessExp);
      return G2C_Goddess_Donate{she.Advance, she.Level, she.Exp, goddess.donors()};
    }),
    answer([](Player& player, const C2G_Goddess_Save& request) {
      auto& goddess = goddessOf(player);
      if (!goddess.Info.bCaptive) refuse(EProtocolResult::圣女已经被释放);
      const auto saved = give<ConfigGoddessSave>(player, request.DonateId, EProtocolResult::圣女今日赎回次数已满).TimeCut;
      goddess.Ransoms[player.base.Name] += saved;
      // With 3600 seconds left, a ransom worth 600 leaves 3000. If the ransom exceeds the time
      // left, `FreeTime` lies in the past and the next line frees her at once. donors() then lists
      // gifts instead of ransoms.
      goddess.Info.FreeTime = goddess.Info.FreeTime.AddSeconds(-saved);
      goddess.Info.bCaptive = DateTime::Now() < goddess.Info.FreeTime;
      return G2C_Goddess_Save{goddess.Info, goddess.donors()};
    }),
};

const BonusRule blessings{[](Player& player, Bonuses& all) {
  for (const auto id : clanwar::blessingsOf(player)) {
    // `effect` contains the type of a building, and its output with the blessing, in 1/10000 of the normal output.
    const auto effect = splitInts(known<ConfigOutsideBuff>(id).Effect, '_');
    const auto building = EBuildingType(effect.at(0));
    const auto kind = building == EBuildingType::铸币厂 ? Bonus::银两产量
                      : building == EBuildingType::农田 ? Bonus::粮草产量
                                                        : Bonus::木材产量;
    // Only the difference from normal output is a bonus: 12000 adds 2000.
    all[int(kind)] += float(effect.at(1) - 10'000);
  }
}};

}  // namespace

void clanwar::ensureGoddess(Player& player) { goddessOf(player); }

// A player without a clan is turned away before goddessOf(), which needs one. A missing or
// captured goddess gives no blessings.
std::vector<std::int32_t> clanwar::blessingsOf(Player& player) {
  if (!player.base.GuildUid) return {};
  const auto& goddess = goddessOf(player);
  if (goddess.Info.PlayerId == 0 || goddess.Info.bCaptive) return {};
  auto blessings = splitInts(goddess.grade().Buff, '|');
  for (auto& blessing : blessings) blessing = highestLeft<ConfigOutsideBuff>(blessing, 100);
  // The bonus rule above looks up each id with known(), so ids without a row must not get through.
  std::erase_if(blessings, [](int id) { return !row<ConfigOutsideBuff>(id); });
  return blessings;
}

void clanwar::captureGoddess(Player& player) { capture(freeGoddessOf(player)); }

// Works without a player, so it reads the entry directly and creates none. Only the loss of the
// city where she is stationed matters. A goddess who is already a prisoner keeps her current term.
void clanwar::loseCity(World& world, Clan& clan, std::int32_t city) {
  if (clan.GoddessCity != city) return;
  clan.GoddessCity = 0;
  if (auto* goddess = world.of<ClanGoddesses>().ByClan.find(clan.Uid); goddess && !goddess->Info.bCaptive) capture(*goddess);
}
