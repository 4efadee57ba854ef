// The list of events, gift codes, compensation for wounded soldiers, and rank races (events in which players compete for ranks).
#include "events.h"

#include <fmt/format.h>

#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/events.h"
#include "data/tables/functions.h"
#include "drill_hall.h"
#include "engine/split.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/activity/Acitvity.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/activity/Cdkey.h"
#include "protocol/core/player_flags.h"
#include "rankings.h"
#include "simulated_players.h"
#include "spoils.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

// --- calendar: an event takes place on the weekdays in its row (1: Monday), or every day if the row contains no weekdays

bool isOnAt(const ConfigActivity& activity, DateTime day) {
  // DayOfWeek() counts from 0 for Sunday, the table from 1 for Monday to 7 for Sunday. Sunday
  // gives (0 + 6) % 7 + 1 = 7, Monday (1 + 6) % 7 + 1 = 1.
  const int weekday = (day.DayOfWeek() + 6) % 7 + 1;
  return activity.TimeOpenWeekay.empty() || std::ranges::count(splitInts(activity.TimeOpenWeekay, '|'), weekday);
}

// Finds the current or next period of an event. Without hours, it runs over consecutive days up to
// Monday at most: on a Wednesday, an event for 5|6|7 begins on Friday at midnight, ends at
// midnight before Monday, and is shown as closed until it begins.
CLS_AcitvityInfo calendarOf(const ConfigActivity& activity) {
  const auto isOn = [&](DateTime day) { return isOnAt(activity, day); };
  const auto now = DateTime::Now(), today = now.Date();
  auto begin = today;
  while (!isOn(begin) && begin < today.AddDays(7)) begin = begin.AddDays(1);
  auto end = begin.AddDays(1);
  if (const auto hours = split(activity.TimeOpenEnd, '|'); hours.size() == 2) {
    // The end must be calculated first, because both times count from midnight of the first day,
    // and the next line moves `begin` away from it.
    end = begin.AddSeconds(60 * minuteOf(hours[1]));
    begin = begin.AddSeconds(60 * minuteOf(hours[0]));
  } else {
    while (isOn(end) && end < mondayAfter(begin)) end = end.AddDays(1);
  }
  using enum EAcitvityState;
  return {activity.ActivityId, activity.Tips == 1 ? 永久开启 : begin <= now ? 开启 : 关闭, begin, end};
}

// Adds an event to the list for the client, unless the player's level is too low. Events of the hub screen are added even then,
// but as closed and without a date, because this screen hides such events, but shows missing ones.
void announce(const Player& player, const ConfigActivity& activity, G2C_Acitvity_List& list) {
  constexpr std::int32_t hub = 1, seasonCities = 1013;
  auto calendar = calendarOf(activity);
  // This event lasts as long as the player's season, which the weekdays in the table can't
  // express.
  if (activity.ActivityId == seasonCities) calendar.TimeEnd = player.misc.InfoSeason.InfoTime.SeasonEnd;
  if (player.base.Level < activity.OpenLevel) {
    if (activity.Enter != hub) return;
    calendar = {activity.ActivityId, EAcitvityState::关闭, DateTime(0), DateTime(0)};
  }
  list.ListInfo[activity.ActivityId] = calendar;
}

// --- gift codes ---------------------------------------------------------------------------------------------------------

const OrderedMap<std::string, std::string> giftCodes{{"WELCOME", "2_0_200|21_63000101_2"}, {"SEASON", "21_63000501_50"}};

// Codes that this player has already redeemed. The list belongs to the player, so others can still
// use the same code.
struct GiftCodesUsed {
  std::vector<std::string> Codes;
};

// --- wounded soldiers: those from battles, and for each day with a login 100 per level of the player --------------------

struct WoundedWeek {
  // `Before`: soldiers wounded on earlier days of this week. `InBattles`: soldiers wounded in today's battles.
  std::int64_t Day{}, Before{}, InBattles{};
  // Contains the totals and the ids of the awards already claimed. The totals are recalculated by
  // woundedOf(), so change the counters above instead of them.
  CLS_AcitvityWoundedInfo Info;
};

// Brings the counters up to date and returns them; code that reads or adds to them has to go
// through here first. At level 20 and without battles, the first day gives a total of 2000. The
// next day starts with Before = 2000 and reaches 4000.
CLS_AcitvityWoundedInfo& woundedOf(Player& player) {
  auto& week = player.of<WoundedWeek>();
  const auto today = DateTime::Now().Ticks / ticksPerDay;
  // Day 0 of the tick count was a Monday, so dividing the day number by 7 changes the result
  // exactly when a Monday begins.
  if (week.Day / 7 != today / 7) {  // a new week has begun; weeks begin on Monday
    constexpr int compensation = 70;
    if (events::isOpenTo(player, compensation))
      postUnopened(player, "伤兵补偿", week.Info.WoundedTotal, week.Info.ListTotalGet, &ConfigWoundedTotal::ArmyCost);
    // The mail above needs last week's total and claims, so they are cleared only now. This also
    // resets Day to 0, which makes the check below start a new day.
    week = {};
  }
  // Stores today's number and compares the previous one in a single step, so the block runs once a
  // day. WoundedTotal still holds yesterday's value here and becomes the base for today.
  if (std::exchange(week.Day, today) != today) {
    week.Before = week.Info.WoundedTotal;
    week.Info.ListDailyGet.clear();
    week.InBattles = 0;
  }
  week.Info.WoundedDaily = 100 * player.base.Level + week.InBattles;
  week.Info.WoundedTotal = week.Before + week.Info.WoundedDaily;
  return week.Info;
}

// Tells whether at least one award is within reach and not yet claimed, which is what the client's
// reminder needs.
template <class Row>
bool earned(std::int64_t wounded, const std::vector<std::int32_t>& claimed) {
  return std::ranges::any_of(table<Row>(),
                             [&](const Row& row) { return wounded >= row.ArmyCost && !std::ranges::count(claimed, row.Id); });
}

// `claimed` must refer to the player's stored list, because the id is added to it here. The daily
// and the weekly awards differ in their table, total and list, so the callers pass all three.
template <class Row>
std::vector<CLS_AwardItem> claimCompensation(Player& player, std::int32_t id, std::int64_t wounded,
                                             std::vector<std::int32_t>& claimed) {
  const auto& mark = known<Row>(id);
  if (wounded < mark.ArmyCost) refuse(活动奖励条件未达成);
  if (std::ranges::count(claimed, id)) refuse(活动奖励已领取);
  claimed.push_back(id);
  return player.give(mark.Award);
}

// --- rank races ---------------------------------------------------------------------------------------------------------

constexpr std::int32_t drillRace = 103, clansRace = 201;

// In a rank race, players get awards for their rank in a ranking. Contains the ranking for each race, keyed by
// ConfigActivityRank::ActivityRankType. `drillRace` and `clansRace` are missing, because rankOf() handles them separately.
const OrderedMap<std::int32_t, ETopType> rankingsOfRaces{{101, ETopType::玩家战力},     {102, ETopType::武将战力},
                                                         {104, ETopType::装备武将武器}, {105, ETopType::装备武将衣服},
                                                         {106, ETopType::装备武将头盔}, {107, ETopType::装备武将鞋子}};

// What a player has done in this week's races: the task awards he has claimed and the number of
// purchases of both goods, by race.
struct RacesRun {
  DateTime Until{0};  // next Monday, when all rank races start again
  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> ById;
};

// Once the date has passed, replaces the whole record, which clears claims and purchases of all
// races together. A new player starts with Until = 0 and so gets his first date in the same way.
RacesRun& racesOf(Player& player) {
  auto& races = player.of<RacesRun>();
  if (const auto now = DateTime::Now(); races.Until <= now) races = {mondayAfter(now), {}};
  return races;
}

// The player's own result in a race, which is compared with the requirement of the task award. It
// is 0 for a race without a ranking, among them the clans' race, and for a player without an
// entry.
std::int64_t measure(Player& player, std::int32_t race) {
  if (race == drillRace) return drillHall::victoriesOf(player);
  const auto* ranking = rankingsOfRaces.find(race);
  const auto score = [](const CLS_EquipInfo& piece) -> std::int64_t { return piece.Score; };  // as on the equipment's card
  const auto entry = ranking ? rankings::entryOf(player, *ranking, score) : std::nullopt;
  return entry ? entry->Score : 0;
}

std::vector<CLS_GuildTopInfo> clansByCities(World& world) {
  std::vector<CLS_GuildTopInfo> best;
  for (const auto& clan : clans::all(world))
    best.push_back({clan.Uid, clan.Name, clans::country(clan), std::int32_t(clans::citiesOf(world, clan).size())});
  // The sort is stable, so clans with equally many cities keep their order from clans::all(). The
  // list shown to players and the rank from rankOf() therefore agree.
  std::ranges::stable_sort(best, std::greater(), &CLS_GuildTopInfo::CountCity);
  return best;
}

// Ranks start at 1, and 0 means none. In the clans' race a player has the rank of his clan; if his
// clan isn't in the list, he gets 0.
std::int32_t rankOf(Player& player, std::int32_t race) {
  if (race == clansRace) {
    const auto best = clansByCities(player.world);
    const auto own = std::ranges::find(best, player.base.GuildUid, &CLS_GuildTopInfo::GuildUid);
    return own == best.end() ? 0 : std::int32_t(own - best.begin()) + 1;
  }
  if (race == drillRace) return drillHall::rankOf(player);
  const auto* ranking = rankingsOfRaces.find(race);
  return ranking ? rankings::placeOf(player, *ranking) : 0;
}

// For requests about a player's own task award or purchases. The clans' race offers neither here,
// so it is refused like an unknown id.
const ConfigActivityRank& raceNamed(std::int32_t id) {
  const auto* race = row<ConfigActivityRank>(id);
  if (!race || id == clansRace) refuse(配置ID错误);
  return *race;
}

bool hasRaceAward(Player& player, const ConfigActivityRank& race) {
  const auto id = race.ActivityRankType;
  return id != clansRace && !racesOf(player).ById.get(id).TaskGet && measure(player, id) >= race.RankTaskArgs;
}

// An empty result means no award for this rank. Clans have one award per rank, so rank 2 gets the
// second. In the other races, awards belong to ranges of ranks: with 1_1|2_3|4_10, rank 5 gets the
// third.
std::string awardOfRank(const ConfigActivityRank& race, std::int32_t rank, bool weekly) {
  if (race.ActivityRankType == clansRace) {
    const auto awards = split(race.RankAwardForce, '|');
    return rank >= 1 && rank <= std::int32_t(awards.size()) ? std::string(awards[std::size_t(rank - 1)]) : "";
  }
  const auto awards = race.rankAwards(weekly);
  const auto ranges = split(constant(EGlobalId::活动排行名字设定), '|');
  // The shorter list sets the limit, so a range without an award is never looked up.
  for (std::size_t i = 0; i < std::min(ranges.size(), awards.size()); ++i)
    if (const auto ends = splitInts(ranges[i], '_'); ends.at(0) <= rank && rank <= ends.at(1)) return awards[i];
  return "";
}

// Mails awards for the players' ranks in the rank races: every day during the server's first days, later every week.
const AtMidnight racesPay{[](World& world, DateTime ended) {
  const OrderedMap<std::int32_t, std::string> names{{101, "战力"}, {102, "名将"}, {103, "演武"}, {104, "武器"},
                                                    {105, "铠甲"}, {106, "头盔"}, {107, "战靴"}, {201, "势力"}};
  simulatedPlayers(world);
  for (const auto& [id, lord] : world.players) {
    // Decided for each player from his own opening date. If the constant were 7, a day that ended
    // 7 days after the opening would still pay daily, and one after 8 days would count as weekly.
    const bool weekly = (ended - lord->misc.ServerTimeOpen).Days() > number(EGlobalId::开服排名每日奖励发放持续天数);
    if (isSimulated(*lord) || (weekly && !endsWeek(ended))) continue;
    CLS_MailInfoDetails mail{.MailInfo = {.Title = "冲榜奖励"}, .Body = "主公的冲榜排名："};  // title: awards for ranks
    for (const auto& race : table<ConfigActivityRank>()) {
      const auto rank = rankOf(*lord, race.ActivityRankType);
      const auto awards = goods(awardOfRank(race, rank, weekly));
      // Races without an award leave no trace in the mail, and a player without awards in any race
      // gets no mail at all.
      if (awards.empty()) continue;
      mail.Body += fmt::format("\n{}榜第{}名", names.get(race.ActivityRankType), rank);
      addAwards(mail.listAward, awards);
    }
    if (!mail.listAward.empty()) post(*lord, mail);
  }
}};

// Repeats keepUp() every second, so the reminders also change when a day or week passes without a
// request from the player.
const EverySecond calendar{events::keepUp};

const Answers eventRules{
    answer([](Player& player, const C2G_Acitvity_List& request) {
      G2C_Acitvity_List reply{.Entrance = request.Entrance};
      for (const auto& each : table<ConfigActivity>())
        if (each.Enter == request.Entrance) announce(player, each, reply);
      return reply;
    }),
    answer([](Player& player, const C2G_Cdkey_Use& request) {
      auto& used = player.of<GiftCodesUsed>().Codes;
      if (!giftCodes.contains(request.Cdkey)) refuse(兑换码不存在);
      if (std::ranges::count(used, request.Cdkey)) refuse(兑换码已经被使用过了);
      // Only a code that exists is recorded, and it is recorded before the awards are given.
      used.push_back(request.Cdkey);
      return G2C_Cdkey_Use{request.Cdkey, player.give(giftCodes.at(request.Cdkey))};
    }),

    answer([](Player& player, const C2G_Acitvity_WoundedInfo&) { return G2C_Acitvity_WoundedInfo{woundedOf(player)}; }),
    answer([](Player& player, const C2G_Acitvity_WoundedDailyGet& request) {
      auto& info = woundedOf(player);
      // Values in braces are evaluated from left to right, so `info` is read after the claim and
      // already contains the new id. Don't move it in front of claimCompensation().
      return G2C_Acitvity_WoundedDailyGet{
          request.ConfigId, claimCompensation<ConfigWoundedDaily>(player, request.ConfigId, info.WoundedDaily, info.ListDailyGet),
          info};
    }),
    answer([](Player& player, const C2G_Acitvity_WoundedTotalGet& request) {
      auto& info = woundedOf(player);
      return G2C_Acitvity_WoundedTotalGet{
          request.ConfigId, claimCompensation<ConfigWoundedTotal>(player, request.ConfigId, info.WoundedTotal, info.ListTotalGet),
          info};
    }),

    answer([](Player& player, const C2G_AcitvityRank_List&) {
      simulatedPlayers(player.world);
      G2C_AcitvityRank_List reply;
      for (const auto& race : table<ConfigActivityRank>()) {
        const auto id = race.ActivityRankType;
        const auto& [end, races] = racesOf(player);
        // A copy from get() is enough for reading, whereas the requests below use [] to obtain an
        // entry that they can change.
        const auto kept = races.get(id);
        reply.DictAcitvity[id] = {
            id, end, end.AddDays(1), rankOf(player, id), measure(player, id), kept.TaskGet, kept.BuyCount1, kept.BuyCount2};
      }
      return reply;
    }),
    answer([](Player& player, const C2G_AcitvityRank_TaskAwardGet& request) {
      const auto& race = raceNamed(request.ConfigId);
      // The entry is stored under the requested row id, but hasRaceAward() looks it up by
      // ActivityRankType. Both must be the same number in the table, or the claim wouldn't be
      // noticed.
      auto& kept = racesOf(player).ById[request.ConfigId];
      // A missing award has two possible causes, and TaskGet tells which of them to report.
      if (!hasRaceAward(player, race)) refuse(kept.TaskGet ? 活动奖励已领取 : 活动奖励条件未达成);
      kept.TaskGet = true;
      return G2C_AcitvityRank_TaskAwardGet{request.ConfigId, player.give(race.TaskAward)};
    }),
    answer([](Player& player, const C2G_AcitvityRank_Buy& request) {
      const auto& race = raceNamed(request.ConfigId);
      // Any other id than 1 stands for the second of the two goods.
      const bool first = request.GoodsId == 1;
      auto& kept = racesOf(player).ById[request.ConfigId];
      // A reference into the stored entry, so that the increment below counts against this week's
      // limit.
      auto& bought = first ? kept.BuyCount1 : kept.BuyCount2;
      if (bought >= (first ? race.GoodsBuyLimit1 : race.GoodsBuyLimit2)) refuse(购买次数上限);
      // The price consists of three numbers, of which the first is the type and the third the
      // amount; the middle one isn't used.
      const auto price = splitInts(first ? race.GoodsPrice1 : race.GoodsPrice2, '|');
      player.pay({{.Type = EAwardType(price.at(0)), .Count = price.at(2)}});
      ++bought;
      return G2C_AcitvityRank_Buy{request.ConfigId, request.GoodsId, player.giveBought(goods(first ? race.Goods1 : race.Goods2))};
    }),
    answer([](Player& player, const C2G_Guild_ListTop&) { return G2C_Guild_ListTop{clansByCities(player.world)}; }),
};

}  // namespace

// Checks just the weekday; the hours in the table are left to calendarOf(). An unknown event
// counts as not taking place.
bool events::isOn(std::int32_t activity) {
  const auto* config = row<ConfigActivity>(activity);
  return config && isOnAt(*config, DateTime::Now());
}

// A feature without a row counts as closed, whatever the player's level.
bool events::isOpenTo(const Player& player, std::int32_t feature) {
  const auto* config = row<ConfigSyOpen>(feature);
  return config && player.base.Level >= config->OpenLevel;
}

void events::wounded(Player& player, std::int64_t soldiers) {
  woundedOf(player);  // resets the counters if a new day has begun
  // The soldiers appear in the daily and weekly totals at the next call of woundedOf(), which adds
  // this counter to the amount for the level.
  player.of<WoundedWeek>().InBattles += soldiers;
}

// Derives the client's flags from the present state instead of switching them where something
// changes. A new kind of award therefore needs no more than a line here.
void events::keepUp(Player& player) {
  // Has to come before the flags, because one of them is read from the season's data.
  seasons::keepUp(player);
  using enum EFlagBool;
  const auto& wounded = woundedOf(player);
  auto& flags = player.misc;
  constexpr int special = 26;
  flags.set(特色活动是否开启, isOpenTo(player, special));
  flags.set(荆州急报是否开启, player.misc.InfoSeason.SeasonPeriod == seasons::spring);
  flags.set(冲榜活动是否开启, true);
  flags.set(冲榜活动奖励可领取,
            std::ranges::any_of(table<ConfigActivityRank>(), [&](const auto& race) { return hasRaceAward(player, race); }));
  flags.set(可以签到, canSign(player));
  flags.set(七日试炼可领, hasWeekAward(player));
  // One flag covers both kinds of compensation, so it stays on until neither the daily nor the
  // weekly awards have anything left to claim.
  flags.set(伤兵补偿标识, earned<ConfigWoundedDaily>(wounded.WoundedDaily, wounded.ListDailyGet) ||
                              earned<ConfigWoundedTotal>(wounded.WoundedTotal, wounded.ListTotalGet));
}
