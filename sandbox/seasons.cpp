// A season lasts four weeks, which are called spring, summer, autumn and winter. Players get awards for points and ranks. In the
// contest for cities, they get tokens for their clan's cities and exchange them for awards.
#include <fmt/format.h>

#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "bonuses.h"
#include "chance.h"
#include "clans.h"
#include "constants.h"
#include "data/rank_rows.h"
#include "data/tables/countries.h"
#include "data/tables/events.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "engine/split.h"
#include "events.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/world/Season.h"
#include "protocol/world/SeasonCity.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

using enum EProtocolResult;
using seasons::summer;

constexpr std::int32_t periodDays = 7, seasonDays = 4 * periodDays;

// The single date from which seasons, periods and days are derived. Moving it shifts the season
// for every player in this world.
struct SeasonCalendar {
  DateTime Opened = DateTime::Now().Date();
};

// Holds only what seasons::earn adds. The points for a lord's level are never stored; pointsOf
// computes them on each call.
struct SeasonPoints {
  OrderedMap<std::int32_t, OrderedMap<std::int32_t, std::int64_t>> BySeasonAndPeriod;  // points from battles
};

// A player's exchanges of city tokens, counted by award id. They are valid until the given time;
// exchangesOf then starts anew.
struct SeasonCityExchanges {
  DateTime Until{0};
  OrderedMap<std::int32_t, std::int32_t> Counts;
};

CLS_SeasonInfoNotify present(World& world, DateTime now = DateTime::Now()) {
  const auto opened = world.of<SeasonCalendar>().Opened;
  // A time before the opening counts as day 0. For example, 40 days after the opening, day is 12:
  // this is season 2, period 2, and the season started 28 days after the opening.
  const auto days = std::max((now - opened).Days(), 0), day = days % seasonDays;
  const auto start = opened.AddDays(days - day);
  // A period ends at the moment when the next one starts. The list below gives the start and end
  // of the season, then the ends of its four periods.
  const auto end = [&](int period) { return start.AddDays(period * periodDays); };
  // The third value, SeasonDay, is 0 on the first day of a season.
  return {days / seasonDays + 1, day / periodDays + 1, day, {start, end(4), end(1), end(2), end(3), end(4)}};
}

// Returns a lord's points in the period that `type` names, or in the whole season. Each period that has begun gives 25 points per
// level of the lord, in addition to the points from battles.
std::int64_t pointsOf(Player& player, ESeasonTopType type, const CLS_SeasonInfoNotify& when) {
  const auto fromBattles = player.of<SeasonPoints>().BySeasonAndPeriod.get(when.SeasonNum);
  std::int64_t points = 0;
  // Periods that have not begun give nothing. At level 10 in period 3, the whole season gives 3 *
  // 250 = 750 points plus those from battles, while period 3 alone gives 250 plus its own. The
  // lord's present level counts for past periods too, so a new level also raises their points. The
  // comparison needs the enum values of the single periods to be 1 to 4.
  for (int period = 1; period <= when.SeasonPeriod; ++period)
    if (type >= ESeasonTopType::排行四季 || int(type) == period) points += 25 * player.base.Level + fromBattles.get(period);
  return points;
}

std::int64_t pointsOf(World& world, const Clan& clan, const CLS_SeasonInfoNotify& when) {
  std::int64_t points = 0;
  // Adds up the whole-season points of those who are members at the time of the call, so a lord
  // takes all his points along when he changes clans.
  for (auto* member : clans::members(world, clan)) points += pointsOf(*member, ESeasonTopType::排行四季, when);
  return points;
}

std::vector<CLS_SeasonTop> seasonRanking(World& world, ESeasonTopType type, const CLS_SeasonInfoNotify& when) {
  simulatedPlayers(world);
  std::vector<CLS_SeasonTop> ranking;
  if (type == ESeasonTopType::排行势力)
    for (const auto& clan : clans::all(world))
      ranking.push_back({clan.Uid, clan.Name, pointsOf(world, clan, when), clans::country(clan)});
  else
    for (const auto& [id, lord] : world.players)
      if (const auto* state = row<ConfigState>(lord->base.StateId))
        ranking.push_back({id, lord->base.Name, pointsOf(*lord, type, when), state->Country});
  // Equal scores keep the order in which they were listed, so a tie is broken the same way for the
  // client's list and for the awards as long as that order stays the same.
  std::ranges::stable_sort(ranking, std::greater(), &CLS_SeasonTop::Score);
  // Whoever ranks below 100 is missing from the result, and therefore gets no award for rank
  // either, whatever the bands in the tables say.
  if (ranking.size() > 100) ranking.resize(100);
  return ranking;
}

// At the end of each period (a week), mails awards for the players' ranks. After winter, the last period, also mails awards for
// the ranks in the whole season and for the ranks of clans.
const AtMidnight periodsPay{[](World& world, DateTime ended) {
  // Compares the day that has ended with the day after it. From day 6 to day 7 the period changes
  // from 1 to 2; from day 27 to day 28 the season changes as well.
  const auto before = present(world, ended), now = present(world, ended.AddDays(1));
  const bool seasonOver = before.SeasonNum != now.SeasonNum;
  if (!seasonOver && before.SeasonPeriod == now.SeasonPeriod) return;
  using enum ESeasonTopType;
  constexpr const char* names[]{"春季", "夏季", "秋季", "冬季"};
  const auto ranking = [&](ESeasonTopType type) { return seasonRanking(world, type, before); };
  // The rankings are made once, before the loop over the lords, and from the calendar of the ended
  // day. With the new day's calendar, they would show the period that has just begun.
  const auto ofPeriod = ranking(ESeasonTopType(before.SeasonPeriod)), ofSeason = ranking(排行四季), ofClans = ranking(排行势力);
  for (const auto& [id, lord] : world.players) {
    CLS_MailInfoDetails mail{.MailInfo = {.Title = "赛季排行奖励"}, .Body = "主公的赛季排名："};  // title: awards for ranks
    // Adds one ranking's line and awards to the lord's mail. A uid that is not in the ranking,
    // such as that of a lord without a ranked clan, or a rank outside the bands, adds nothing.
    const auto pay = [&mail](const char* what, const auto& top, std::int64_t uid, const auto& bands) {
      const auto at = std::ranges::find(top, uid, &CLS_SeasonTop::Uid);
      const int rank = int(at - top.begin()) + 1;
      const auto* band = at != top.end() ? rowOfRank(bands, rank) : nullptr;
      if (!band) return;
      mail.Body += fmt::format("\n{}第{}名", what, rank);
      addAwards(mail.listAward, goods(band->Award));
    };
    pay(names[before.SeasonPeriod - 1], ofPeriod, id, table<ConfigSeasonRankCurrent>());
    if (seasonOver) pay("赛季总榜", ofSeason, id, table<ConfigSeasonRank>());
    if (seasonOver) pay("势力排行", ofClans, lord->base.GuildUid, table<ConfigSeasonRankGuild>());
    // All awards of a lord go into one mail, which holds up to three ranks at the end of a season.
    // Without awards, no mail is sent.
    if (!mail.listAward.empty()) post(*lord, mail);
  }
}};

// Mails the tokens of the seasonal contest for cities. Each day, a player gets two tokens for each city of his clan.
const AtMidnight tokensCome{[](World& world, DateTime) {
  // With three cities, for example, each member of the clan gets six tokens a day, however many
  // members there are.
  constexpr std::int64_t perCity = 2;
  for (const auto& clan : clans::all(world))
    for (auto* member : clans::members(world, clan))
      if (const auto cities = std::int64_t(clans::citiesOf(world, clan).size()); cities > 0)
        post(*member, {.MailInfo = {.MailType = EMailType::势力邮件, .Title = "夺城令"},
                       .Body = fmt::format("势力占有{}座城池，这是主公今日应得的夺城令，可在赛季夺城中兑换奖励。", cities),
                       .listAward = {{EAwardType::道具, number(EGlobalId::赛季夺城消耗道具), perCity * cities}}});
}};

// Mails the awards that the player has earned in a period but not claimed.
void postUnclaimed(Player& player, const CLS_SeasonInfo& ended) {
  const auto& own = ended.InfoPlayer;
  // Periods count from 1, so the first element only fills index 0. The scores are those that
  // keepUp stored last; they are not computed again here.
  const std::int64_t points[]{0, own.SeasonScore1, own.SeasonScore2, own.SeasonScore3, own.SeasonScore4};
  std::vector<CLS_AwardItem> awards;
  // Takes the awards of the stored period whose score was reached and whose id is not among the
  // claimed ones. Awards with a score of 0 are left out, as no points are needed to earn them.
  for (const auto& award : table<ConfigSeasonAward>())
    if (award.SeasonPeriod == ended.SeasonPeriod && award.Score > 0 && award.Score <= points[award.SeasonPeriod] &&
        !own.DictSeasonAward.contains(award.Id))
      addAwards(awards, goods(award.Award));
  if (!awards.empty())
    post(player, {.MailInfo = {.Title = "赛季积分奖励"},
                  .Body = "本季已结束，主公凭积分应得而未领取的奖励，特此送上。",
                  .listAward = awards});
}

const ConfigSeasonWelfare* welfareOf(const Player& player) {
  // The season number comes from the configuration of the player's server, not from the calendar
  // in SeasonCalendar. The result is null if either row is missing.
  const auto* server = row<ConfigServerGame>(player.misc.ServerConfigId);
  return server ? row<ConfigSeasonWelfare>(server->SeasonNum) : nullptr;
}

// The first bonus is for the attack of all troops, the second for their defence.
const BonusRule welfare{[](Player& player, Bonuses& all) {
  const auto* season = welfareOf(player);
  if (!season) return;
  // Shares are separated by '|', and the second number of each is its value: "7_500|8_300" gives
  // 500 for attack and 300 for defence. A missing or incomplete share counts as 0.
  const auto shares = split(season->SeasonInSen, '|');
  const auto valueOf = [&](std::size_t index) {
    const auto share = splitInts(index < shares.size() ? shares[index] : "", '_');
    return share.size() > 1 ? float(share[1]) : 0;
  };
  for (int troopType = 1; troopType <= 4; ++troopType) all[int(Bonus::兵种攻击) + troopType] += valueOf(0);
  all[int(Bonus::部队防御)] += valueOf(1);
}};

SeasonCityExchanges& exchangesOf(Player& player) {
  auto& exchanges = player.of<SeasonCityExchanges>();
  // The week starts on the day of the first use after the old one has run out, not on a fixed
  // weekday. A new record has the time 0 and so starts its week at once.
  if (exchanges.Until <= DateTime::Now()) exchanges = {DateTime::Now().Date().AddDays(periodDays), {}};
  // Gives each award in the table an entry, so that the client also sees those that the player has
  // not exchanged yet.
  for (const auto& award : table<ConfigSeasonAttackCity>()) exchanges.Counts.insert(award.Id, 0);
  return exchanges;
}

const Answers seasonRules{
    answer([](Player& player, const C2G_Season_Info&) { return G2C_Season_Info{player.misc.InfoSeason}; }),
    answer([](Player& player, const C2G_Season_Top& request) {
      return G2C_Season_Top{request.TopType, seasonRanking(player.world, request.TopType, present(player.world))};
    }),
    answer([](Player& player, const C2G_Season_GetAward& request) {
      const auto& award = known<ConfigSeasonAward>(request.AwardId);
      const auto now = present(player.world);
      if (award.SeasonPeriod != now.SeasonPeriod) refuse(赛季季节不符合);
      auto& taken = player.misc.InfoSeason.InfoPlayer.DictSeasonAward;
      // Summer awards are bought with goods, up to ExchangeNum times each. Those of the other
      // periods are free, but need enough points and can be claimed once.
      if (award.SeasonPeriod == summer) {
        if (taken.get(award.Id) >= award.ExchangeNum) refuse(活动奖励已兑换次数已完);
        // Checked before the payment, so that the player does not pay for an award of which no
        // goods exist.
        if (existing(goods(award.Award)).empty()) refuse(配置ID错误);
        player.pay(goods(award.ExchangeCost));
      } else {
        if (taken.contains(award.Id)) refuse(活动奖励已领取);
        // Uses freshly computed points, since the scores stored in InfoSeason are only as recent
        // as the last call of keepUp.
        if (pointsOf(player, ESeasonTopType(award.SeasonPeriod), now) < award.Score) refuse(活动奖励条件未达成);
      }
      ++taken[award.Id];
      return G2C_Season_GetAward{award.Id, player.give(award.Award)};
    }),

    answer([](Player& player, const C2G_SeasonCity_Info&) {
      const auto* clan = clans::find(player.world, player.base.GuildUid);
      const auto& exchanges = exchangesOf(player);
      return G2C_SeasonCity_Info{clan ? clans::details(player.world, *clan) : CLS_GuildInfoDetails{}, exchanges.Counts,
                                 exchanges.Until};
    }),
    answer([](Player& player, const C2G_SeasonCity_GetAward& request) {
      const auto& award = known<ConfigSeasonAttackCity>(request.Id);
      // A reference into the stored counts. Fetching it through exchangesOf first clears the
      // counts of an expired week, so each award can be exchanged once per week.
      auto& count = exchangesOf(player).Counts[award.Id];
      if (count > 0) refuse(活动奖励已兑换次数已完);
      player.pay({{.Type = EAwardType::道具, .ConfigId = award.ItemCost, .Count = award.Number}});
      ++count;
      return G2C_SeasonCity_GetAward{player.giveBought(goods(award.Award))};
    }),
};

}  // namespace

void seasons::keepUp(Player& player) {
  using enum ESeasonTopType;
  const auto now = present(player.world);
  auto& stored = player.misc.InfoSeason;
  const auto* clan = clans::find(player.world, player.base.GuildUid);
  const auto points = [&](ESeasonTopType type) { return pointsOf(player, type, now); };
  // The period alone is not enough: a player who was last updated in spring may return in the
  // spring of a later season.
  const bool sameSeason = stored.SeasonNum == now.SeasonNum, turned = !sameSeason || stored.SeasonPeriod != now.SeasonPeriod;
  // Must run before stored is overwritten below, because it reads the old period, the old scores
  // and the old claims.
  if (turned) postUnclaimed(player, stored);
  // Claims are kept when only the period changes and dropped with a new season, so that the same
  // award ids can be claimed again.
  const auto taken = sameSeason ? stored.InfoPlayer.DictSeasonAward : decltype(stored.InfoPlayer.DictSeasonAward)();
  stored = {now.SeasonNum,
            now.SeasonPeriod,
            now.SeasonDay,
            now.InfoTime,
            {points(排行四季), points(排行春季), points(排行夏季), points(排行秋季), points(排行冬季), taken,
             clan ? pointsOf(player.world, *clan, now) : 0}};
  // Each winter point is also an item in the player's bag, because the client's winter screen shows the number of these items.
  if (const auto* item = row<ResourceItemConfig>(int(EAwardType::积分冬季))) {
    const CLS_AwardItem inBag{.Type = EAwardType::道具, .ConfigId = item->ItemId};
    // Passes on only the difference: with 250 winter points and 100 items in the bag, it is 150.
    // When a new season begins, the score is 0 again, so the difference becomes negative by the
    // number of items left.
    if (const auto more = stored.InfoPlayer.SeasonScore4 - player.owned(inBag)) player.gain({inBag.Type, inBag.ConfigId, more});
  }
  player.misc.ServerTimeOpen = player.world.of<SeasonCalendar>().Opened;
  if (turned) player.tell(G2C_Season_InfoNotify{now});
}

void seasons::earn(Player& player, const CLS_AwardItem& points) {
  // The award types for the four periods must have consecutive values, from spring on. The points
  // count for the period that their type names, even if another one is running.
  const int period = int(points.Type) - int(EAwardType::积分春季) + 1;
  player.of<SeasonPoints>().BySeasonAndPeriod[present(player.world).SeasonNum][period] += points.Count;
}

std::vector<CLS_AwardItem> seasons::spoils(Player& player, std::int32_t period, int times) {
  if (present(player.world).SeasonPeriod != period) return {};
  // Doubling times affects points and tokens alike: 3 becomes 6, which gives 150 points and, in
  // summer, 6 tokens.
  if (events::isOn(events::twicePoints)) times *= 2;
  std::vector<CLS_AwardItem> awards{{.Type = EAwardType(int(EAwardType::积分春季) + period - 1), .Count = 25 * times}};
  if (period == summer) {
    const auto tokens = splitInts(constant(EGlobalId::夏季活动专用道具配置), '|');
    // One kind of token is drawn per call, and the whole amount is of that kind.
    awards.push_back({.Type = EAwardType::道具, .ConfigId = oneOf(tokens), .Count = times});
  }
  return player.give(awards);
}

bool seasons::favours(const Player& player, std::int32_t general) {
  const auto* season = welfareOf(player);
  return season && std::ranges::count(splitInts(season->SeasonWu, '|'), general) > 0;
}

void seasons::turnTo(Player& player, std::int32_t period) {
  // Period 3 puts the opening 14 days back, so today becomes the first day of autumn in season 1.
  // This holds for the whole world, but only the given player's record is updated at once.
  player.world.of<SeasonCalendar>().Opened = DateTime::Now().Date().AddDays(-(period - 1) * periodDays);
  keepUp(player);
}
