// The list of activities, gift codes, the comfort for the wounded, and the rank races.
#include "events.h"

#include <algorithm>

#include "answers.h"
#include "clans.h"
#include "data/tables/events.h"
#include "engine/split.h"
#include "neighbours.h"
#include "protocol/activity/Acitvity.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/activity/Cdkey.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

DateTime nextWeek() { return DateTime::Now().Date().AddDays(7); }  // when all that is timed ends, whenever one asks

// --- gift codes ---------------------------------------------------------------------------------------------------------

const OrderedMap<std::string, std::string> giftCodes{{"WELCOME", "2_0_200|21_63000101_2"}, {"SEASON", "21_63000501_50"}};

struct GiftCodesUsed {
  std::vector<std::string> Codes;
};

// --- the wounded: each day that he comes, a hundred for each of the lord's levels ---------------------------------------

struct WoundedWeek {
  std::int64_t Day{}, Before{};  // of the days before
  CLS_AcitvityWoundedInfo Info;
};

CLS_AcitvityWoundedInfo& woundedOf(Player& player) {
  auto& week = player.of<WoundedWeek>();
  const auto today = DateTime::Now().Ticks / ticksPerDay;
  if (week.Day / 7 != today / 7) week = {};  // the first day was a Monday
  if (std::exchange(week.Day, today) != today) {
    week.Before = week.Info.WoundedTotal;
    week.Info.ListDailyGet.clear();
  }
  week.Info.WoundedDaily = 100 * player.base.Level;
  week.Info.WoundedTotal = week.Before + week.Info.WoundedDaily;
  return week.Info;
}

template <class Row>
bool earned(std::int64_t wounded, const std::vector<std::int32_t>& claimed) {
  return std::ranges::any_of(table<Row>(),
                             [&](const Row& row) { return wounded >= row.ArmyCost && !std::ranges::count(claimed, row.Id); });
}

template <class Row>
std::vector<CLS_AwardItem> comfort(Player& player, std::int32_t id, std::int64_t wounded, std::vector<std::int32_t>& claimed) {
  const auto* mark = row<Row>(id);
  if (!mark) refuse(配置ID错误);
  if (wounded < mark->ArmyCost) refuse(活动奖励条件未达成);
  if (std::ranges::count(claimed, id)) refuse(活动奖励已领取);
  claimed.push_back(id);
  return player.give(mark->Award);
}

// --- rank races ---------------------------------------------------------------------------------------------------------

constexpr std::int32_t lordsRace = 101, generalsRace = 102, arenaRace = 103, clansRace = 201;

const OrderedMap<std::int32_t, EEquipType> equipmentRaces{
    {104, EEquipType::武将武器}, {105, EEquipType::武将铠甲}, {106, EEquipType::武将头盔}, {107, EEquipType::武将战靴}};

struct RacesRun {
  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> ById;
};

std::int64_t measure(const Player& player, std::int32_t race) {
  if (race == lordsRace) return player.combatPower();
  if (race == arenaRace) return player.base.Level;
  std::int64_t best = 0;
  const auto weigh = [&](const CLS_EquipInfo& piece) {
    if (EEquipType(piece.EquipType) == equipmentRaces.get(race)) best = std::max<std::int64_t>(best, piece.Score);
  };
  std::ranges::for_each(player.equips, weigh);
  for (const auto& general : player.warriors) {
    if (race == generalsRace) best = std::max<std::int64_t>(best, general.CombatPower);
    for (const auto& [slot, piece] : general.DictEquiped) weigh(piece);
  }
  return best;
}

std::vector<CLS_GuildTopInfo> clansByCities(World& world) {
  std::vector<CLS_GuildTopInfo> best;
  for (const auto& clan : clans::all(world))
    best.push_back({clan.Uid, clan.Name, clans::country(clan), std::int32_t(clan.Cities.size())});
  std::ranges::stable_sort(best, std::greater(), &CLS_GuildTopInfo::CountCity);
  return best;
}

std::int32_t rankOf(Player& player, std::int32_t race) {
  if (race == clansRace) {
    const auto best = clansByCities(player.world);
    const auto own = std::ranges::find(best, player.base.GuildUid, &CLS_GuildTopInfo::GuildUid);
    return own == best.end() ? 0 : std::int32_t(own - best.begin()) + 1;
  }
  const auto own = measure(player, race);
  if (own == 0) return 0;
  return 1 + std::int32_t(std::ranges::count_if(player.world.players,
                                                [&](const auto& each) { return measure(*each.second, race) > own; }));
}

const ConfigActivityRank& raceNamed(std::int32_t id) {
  const auto* race = row<ConfigActivityRank>(id);
  if (!race || id == clansRace) refuse(配置ID错误);
  return *race;
}

bool hasRaceAward(Player& player, const ConfigActivityRank& race) {
  const auto id = race.ActivityRankType;
  return id != clansRace && !player.of<RacesRun>().ById.get(id).TaskGet && measure(player, id) >= race.RankTaskArgs;
}

const EverySecond calendar{events::keepUp};

const Answers eventRules{
    answer([](Player&, const C2G_Acitvity_List& request) {
      G2C_Acitvity_List reply{.Entrance = request.Entrance};
      for (const auto& each : table<ConfigActivity>())
        if (each.Enter == request.Entrance)
          reply.ListInfo[each.ActivityId] = {each.ActivityId, each.Tips == 1 ? EAcitvityState::永久开启 : EAcitvityState::开启,
                                             DateTime::Now().Date(), nextWeek()};
      return reply;
    }),
    answer([](Player& player, const C2G_Cdkey_Use& request) {
      auto& used = player.of<GiftCodesUsed>().Codes;
      if (!giftCodes.contains(request.Cdkey)) refuse(兑换码不存在);
      if (std::ranges::count(used, request.Cdkey)) refuse(兑换码已经被使用过了);
      used.push_back(request.Cdkey);
      return G2C_Cdkey_Use{request.Cdkey, player.give(giftCodes.at(request.Cdkey))};
    }),

    answer([](Player& player, const C2G_Acitvity_WoundedInfo&) { return G2C_Acitvity_WoundedInfo{woundedOf(player)}; }),
    answer([](Player& player, const C2G_Acitvity_WoundedDailyGet& request) {
      auto& info = woundedOf(player);
      return G2C_Acitvity_WoundedDailyGet{
          request.ConfigId, comfort<ConfigWoundedDaily>(player, request.ConfigId, info.WoundedDaily, info.ListDailyGet), info};
    }),
    answer([](Player& player, const C2G_Acitvity_WoundedTotalGet& request) {
      auto& info = woundedOf(player);
      return G2C_Acitvity_WoundedTotalGet{
          request.ConfigId, comfort<ConfigWoundedTotal>(player, request.ConfigId, info.WoundedTotal, info.ListTotalGet), info};
    }),

    answer([](Player& player, const C2G_AcitvityRank_List&) {
      neighbours(player.world);
      G2C_AcitvityRank_List reply;
      for (const auto& race : table<ConfigActivityRank>()) {
        const auto id = race.ActivityRankType;
        const auto kept = player.of<RacesRun>().ById.get(id);
        reply.DictAcitvity[id] = {id,           nextWeek(),     nextWeek().AddDays(1), rankOf(player, id), measure(player, id),
                                  kept.TaskGet, kept.BuyCount1, kept.BuyCount2};
      }
      return reply;
    }),
    answer([](Player& player, const C2G_AcitvityRank_TaskAwardGet& request) {
      const auto& race = raceNamed(request.ConfigId);
      auto& kept = player.of<RacesRun>().ById[request.ConfigId];
      if (!hasRaceAward(player, race)) refuse(kept.TaskGet ? 活动奖励已领取 : 活动奖励条件未达成);
      kept.TaskGet = true;
      return G2C_AcitvityRank_TaskAwardGet{request.ConfigId, player.give(race.TaskAward)};
    }),
    answer([](Player& player, const C2G_AcitvityRank_Buy& request) {
      const auto& race = raceNamed(request.ConfigId);
      const bool first = request.GoodsId == 1;
      auto& kept = player.of<RacesRun>().ById[request.ConfigId];
      auto& bought = first ? kept.BuyCount1 : kept.BuyCount2;
      if (bought >= (first ? race.GoodsBuyLimit1 : race.GoodsBuyLimit2)) refuse(购买次数上限);
      const auto price = splitInts(first ? race.GoodsPrice1 : race.GoodsPrice2, '|');
      player.pay({{.Type = EAwardType(price.at(0)), .Count = price.at(2)}});
      ++bought;
      return G2C_AcitvityRank_Buy{request.ConfigId, request.GoodsId, player.give(first ? race.Goods1 : race.Goods2)};
    }),
    answer([](Player& player, const C2G_Guild_ListTop&) { return G2C_Guild_ListTop{clansByCities(player.world)}; }),
};

}  // namespace

void events::keepUp(Player& player) {
  seasons::keepUp(player);
  using enum EFlagBool;
  const auto& wounded = woundedOf(player);
  auto& flags = player.misc;
  flags.set(特色活动是否开启, true);
  flags.set(冲榜活动是否开启, true);
  flags.set(冲榜活动奖励可领取,
            std::ranges::any_of(table<ConfigActivityRank>(), [&](const auto& race) { return hasRaceAward(player, race); }));
  flags.set(可以签到, canSign(player));
  flags.set(七日试炼可领, hasWeekAward(player));
  flags.set(伤兵补偿标识, earned<ConfigWoundedDaily>(wounded.WoundedDaily, wounded.ListDailyGet) ||
                              earned<ConfigWoundedTotal>(wounded.WoundedTotal, wounded.ListTotalGet));
}
