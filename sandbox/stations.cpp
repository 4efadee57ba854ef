// The story campaign. A chapter consists of stations (a station is one fight). Victories earn stars. With enough stars of a
// chapter, the player can open its chests.
#include "stations.h"

#include <algorithm>
#include <bit>

#include "awards.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/levels.h"
#include "deeds.h"
#include "engine/split.h"
#include "events.h"
#include "generals.h"
#include "lineups.h"
#include "protocol/battle/Station.h"
#include "protocol/core/player_flags.h"
#include "spoils.h"

namespace {

// The star bits that count. The mask drops all other bits from a reported result, so a station
// with full stars compares equal to it when the player asks for a rush.
constexpr std::int64_t allStars = int(EFlag::Flag1) | int(EFlag::Flag2) | int(EFlag::Flag3);
// Time in which one point of stamina returns. A double, so that regainStamina() divides without
// rounding and cuts the fraction off itself.
constexpr double secondsForStamina = 360;

// Kept per player. Stars and opened chests stay, while the attempts start again each day. Get it
// through storyOf(), so that the counters belong to today; only the recovery of stamina, which
// needs no daily counters, reads it directly.
struct Story {
  OrderedMap<std::int32_t, CLS_Station_Info> Stations;  // the player's stars and attempts, keyed by ConfigStation::Id
  OrderedMap<std::int32_t, std::int64_t> Chests;        // opened chests, one bit per chest; keyed by ConfigSection::Id
  std::int64_t Day{};
  // The moment up to which recovered stamina has been credited. Zero until regainStamina() first
  // runs.
  DateTime Recovered;
};

// Returns the player's progress. Resets the attempts on a new day.
Story& storyOf(Player& player) {
  auto& story = player.of<Story>();
  const auto today = DateTime::Now().Ticks / ticksPerDay;
  // The exchange stores today and returns the day of the previous call, so the reset runs only on
  // the first call of a day.
  if (std::exchange(story.Day, today) != today) {
    for (auto& [id, station] : story.Stations) station.BattleTimes = station.ResetTimes = 0;
    player.misc.SpiritInfo.SpiritBuyCount = 0;
  }
  return story;
}

std::int64_t starsOf(Player& player, std::int32_t station) {
  // A lookup with find() adds no entry, so asking about a station that was never fought leaves the
  // map as it is and yields no stars.
  const auto* fought = storyOf(player).Stations.find(station);
  return fought ? fought->StationState : 0;
}
bool won(Player& player, std::int32_t station) { return starsOf(player, station) & int(EFlag::Flag1); }

EStationState stateOf(Player& player, const ConfigStation& station) {
  if (won(player, station.Id)) return EStationState::已通关;
  // Every station listed here must be won first. Ids of 0 or less are skipped, so a station with
  // "0" is open from the start.
  for (const auto before : splitInts(station.Preposition, '|'))
    if (before > 0 && !won(player, before)) return EStationState::不可战斗;
  return EStationState::未通关可战斗;
}

CLS_Station_SpiritInfo staminaOf(Player& player) {
  auto stamina = player.misc.SpiritInfo;
  stamina.Spirit = player.base.Spirit;
  // Time until the next point, in ticks. If the last point was credited 100 seconds ago, this is
  // 260 seconds.
  stamina.SpiritRecoveryTime = (storyOf(player).Recovered.AddSeconds(secondsForStamina) - DateTime::Now()).Ticks;
  return stamina;
}

// --- chapters

// Returns the ids of a chapter's stations. Leaves out stations that designers have removed.
std::vector<int> stationsOf(const ConfigSection& chapter) {
  auto stations = splitInts(chapter.StationID, '|');
  std::erase_if(stations, [](int id) { return !row<ConfigStation>(id); });
  return stations;
}

// Returns flags for the chests that the player has earned: one chest for each third of the chapter's stars.
EFlag chestsEarned(Player& player, const ConfigSection& chapter) {
  const auto stations = stationsOf(chapter);
  int stars = 0, earned = 0;
  // Each star is one bit, so the number of set bits is the number of stars.
  for (const auto station : stations) stars += std::popcount(std::uint64_t(starsOf(player, station)));
  // With 5 stations, the chests need 5, 10 and 15 stars; 12 stars set the two lowest bits. A
  // chapter without stations must be left out, because its 0 stars would reach all three
  // thresholds of 0.
  for (int chest = 0; chest < 3 && !stations.empty(); ++chest)
    if (stars >= int(stations.size()) * (chest + 1)) earned |= 1 << chest;
  return EFlag(earned);
}

std::int32_t furthest(Player& player, std::int32_t type) {
  std::int32_t reached = 0;
  for (const auto& chapter : table<ConfigSection>()) {
    const auto stations = stationsOf(chapter);
    if (chapter.Type != type || stations.empty()) continue;
    const bool open = stateOf(player, known<ConfigStation>(stations[0])) != EStationState::不可战斗;
    // The first chapter with stations is taken even if it is closed, so the client has one to
    // show. After that, each open chapter in table order replaces the one before.
    if (!reached || (open && player.base.Level >= chapter.OpenLevel)) reached = chapter.Id;
  }
  return reached;
}

CLS_Section_Info sectionInfo(Player& player, const ConfigSection& chapter) {
  auto& story = storyOf(player);
  CLS_Section_Info info{.SectionId = chapter.Id, .BoxState = story.Chests.get(chapter.Id)};
  for (const auto id : stationsOf(chapter)) {
    auto& station = info.DicStation[id] = {story.Stations.get(id), stateOf(player, known<ConfigStation>(id))};
    // The code here creates station records by key alone and doesn't fill in their Id, so the
    // client's copy gets it now.
    station.Info.Id = id;
  }
  return info;
}

bool chestWaits(Player& player, const ConfigSection& chapter) {
  // Earned bits without the opened ones: if chests 1 and 2 are earned and 1 is open, the bit of
  // chest 2 remains.
  return int(chestsEarned(player, chapter)) & ~storyOf(player).Chests.get(chapter.Id);
}

// --- attempts

void checkCanFight(Player& player, const ConfigStation& station, int times = 1) {
  // Adds an entry if the station is new. The reference is still used after stateOf(), which adds
  // no stations.
  const auto& fought = storyOf(player).Stations[station.Id];
  if (stateOf(player, station) == EStationState::不可战斗) refuse(EProtocolResult::关卡尚未开启);
  if (player.base.Level < station.OpenLevel) refuse(EProtocolResult::等级不足);
  // A ClearCount of 0 means no limit. With a limit of 5 and 3 fights today, 2 more pass and 3 are
  // refused.
  if (station.ClearCount > 0 && times > station.ClearCount - fought.BattleTimes) refuse(EProtocolResult::关卡次数不足);
  // Asks for the full price of a victory, although a defeat takes only Cost. Widened before the
  // multiplication, because the client chooses the number of fights.
  const auto cost = std::int64_t(station.Cost + station.WinCost) * times;
  if (player.base.Spirit < cost) refuse(EProtocolResult::体力不足);
}

// Ends a battle: takes stamina, and gives the awards for a victory. A defeat costs less stamina.
std::vector<CLS_AwardItem> leave(Player& player, const ConfigStation& station, bool victory) {
  // Capped at what the player has, so stamina can't become negative.
  player.base.Spirit -= std::min(player.base.Spirit, station.Cost + (victory ? station.WinCost : 0));
  // Defeats use up an attempt too.
  ++storyOf(player).Stations[station.Id].BattleTimes;
  if (!victory) return {};
  auto awards = giveAwards(player, station.NecessaryAward, station.AwardShow);
  // giveAwards() only lists this experience. Each general of the lineup gets the full count, not a
  // share.
  if (const auto lesson = std::ranges::find(awards, EAwardType::武将经验, &CLS_AwardItem::Type); lesson != awards.end())
    for (const auto& [slot, general] : lineups::generalsOf(player, ETeamType::剧情副本))
      generals::teach(player, generals::of(player, general.Id), lesson->Count);
  did(player, Deed::StageWon, 1, station.Id);
  addAwards(awards, seasons::spoils(player, seasons::summer));
  return awards;
}

const Answers story{
    answer([](Player& player, const C2G_Station_Section&) {
      G2C_Station_Section reply{
          .SectionId = furthest(player, 1), .SectionIdHard = furthest(player, 2), .SpiritInfo = staminaOf(player)};
      for (const auto& chapter : table<ConfigSection>())
        if (chestWaits(player, chapter)) reply.DictSectionBox[chapter.Id] = true;
      return reply;
    }),
    answer([](Player& player, const C2G_Station_Info& request) {
      const auto section = sectionInfo(player, known<ConfigSection>(request.SectionId));
      tellStations(player);
      return G2C_Station_Info{section.DicStation, section.BoxState, staminaOf(player)};
    }),

    answer([](Player& player, const C2G_Station_Battle& request) {
      const auto& station = known<ConfigStation>(request.StationId);
      checkCanFight(player, station);
      // Nothing is taken yet. Stamina and the attempt are charged when the battle's result
      // arrives.
      return G2C_Station_Battle{station.StageId};
    }),
    answer([](Player& player, const C2G_Station_Balance& request) {
      const auto& station = known<ConfigStation>(lineups::end(player, ETeamType::剧情副本, request.BattleKey));
      // Checked again, because this is where the fight is charged, and stamina or attempts may
      // have changed since it began.
      checkCanFight(player, station);
      const bool victory = request.State == int(EBattleResult::胜利);
      // Stars add up over several victories: one fight can bring the first star and a later one
      // the other two.
      if (victory) storyOf(player).Stations[station.Id].StationState |= request.StationState & allStars;
      G2C_Station_Balance reply{leave(player, station, victory)};
      // Sent after leave(), so that the generals include the experience they have just gained.
      player.tell(G2C_Pve_BattleBalance{int(ETeamType::剧情副本), lineups::generalsOf(player, ETeamType::剧情副本)});
      tellStations(player);
      return reply;
    }),
    answer([](Player& player, const C2G_Station_Rush& request) {
      const auto& station = known<ConfigStation>(request.StationId);
      // A negative number would turn the stamina cost and the item price negative and pass the
      // later checks.
      if (request.BattleTimes < 1) refuse(EProtocolResult::数量不合法);
      if (player.base.Level < number(EGlobalId::连续扫荡开启等级)) refuse(EProtocolResult::等级不足);
      if (starsOf(player, station.Id) != allStars) refuse(EProtocolResult::通关三星以后才能扫荡);
      // Covers the whole series before the player pays, so the loop below needs no checks of its
      // own.
      checkCanFight(player, station, request.BattleTimes);
      player.pay({{.Type = EAwardType::道具, .ConfigId = number(EGlobalId::副本扫荡消耗道具), .Count = request.BattleTimes}});
      G2C_Station_Rush reply;
      for (int i = 0; i < request.BattleTimes; ++i) reply.ListListAward.push_back({leave(player, station, true)});
      return reply;
    }),

    answer([](Player& player, const C2G_Station_Reward& request) {
      const auto& chapter = known<ConfigSection>(request.SectionId);
      auto& taken = storyOf(player).Chests[chapter.Id];
      const auto chest = std::int64_t(request.Flag);
      if (taken & chest) refuse(EProtocolResult::奖励已领取);
      // Exactly one chest per request. Several flags at once would otherwise fall through to
      // Award3 below and mark all of them as taken.
      if (!std::has_single_bit(std::uint64_t(chest)) || !(int(chestsEarned(player, chapter)) & chest))
        refuse(EProtocolResult::该奖励不可领取);
      taken |= chest;
      G2C_Station_Reward reply{goods(request.Flag == EFlag::Flag1   ? chapter.Award1
                                     : request.Flag == EFlag::Flag2 ? chapter.Award2
                                                                    : chapter.Award3),
                               taken};
      player.give(reply.ListAward);
      return reply;
    }),

    // --- purchases of stamina, attempts and tickets
    answer([](Player& player, const C2G_Station_BuySpirit&) {
      // Called only for its daily reset, which must clear SpiritBuyCount before the purchase is
      // counted and priced.
      storyOf(player);
      buyOnceMore(player, player.misc.SpiritInfo.SpiritBuyCount, &ConfigVipPrivilege::SectionBuyNumber,
                  &ConfigBuyCost::SectionCost);
      player.gain({.Type = EAwardType::体力, .Count = number(EGlobalId::dungeon_Buy_OneCount)});
      return G2C_Station_BuySpirit{staminaOf(player)};
    }),
    answer([](Player& player, const C2G_Station_TimesReset& request) {
      auto& station = storyOf(player).Stations[known<ConfigStation>(request.StationId).Id];
      if (station.BattleTimes == 0) refuse(EProtocolResult::不需要重置次数);
      // Refuses or takes the payment first, so the attempts are restored only once the player has
      // paid.
      buyOnceMore(player, station.ResetTimes, &ConfigVipPrivilege::SectionResetNumber, &ConfigBuyCost::SectionResetCost);
      station.BattleTimes = 0;
      return G2C_Station_TimesReset{};
    }),
    answer([](Player& player, const C2G_Station_BuyRush& request) {
      if (request.num < 1) refuse(EProtocolResult::数量不合法);
      player.payGold(std::int64_t(request.num) * number(EGlobalId::扫荡卷快捷购买元宝价格));
      player.gain({.Type = EAwardType::道具, .ConfigId = number(EGlobalId::副本扫荡消耗道具), .Count = request.num});
      return G2C_Station_BuyRush{};
    }),
};

const EverySecond recovery{regainStamina};
// Resets the attempts at midnight, even without a request: the client reads today's purchases of stamina from the lord's data.
const EverySecond days{[](Player& player) { storyOf(player); }};

}  // namespace

void regainStamina(Player& player) {
  const auto* lord = levelRow<ConfigRoleLevel>(player.base.Level);
  const int limit = lord ? lord->CostLimit : 0;
  auto& since = player.of<Story>().Recovered;
  const auto now = DateTime::Now();
  // At the limit, the clock restarts on each call, so a full player doesn't save up time. The same
  // happens on the first call, which would otherwise count from tick zero.
  if (player.base.Spirit >= limit || since.Ticks == 0) since = now;
  const int points = std::min(int((now - since).TotalSeconds() / secondsForStamina), limit - player.base.Spirit);
  if (points <= 0) return;
  player.base.Spirit += points;
  // Moves on only by the time that was turned into points, not to now. After 1000 seconds, 2
  // points are added and 280 seconds count towards the next.
  since = since.AddSeconds(points * secondsForStamina);
}

void tellStations(Player& player) {
  G2C_Info_PushStation push;
  std::int32_t withChest = 0;
  for (const auto& chapter : table<ConfigSection>()) {
    push.DicSection[chapter.Id] = sectionInfo(player, chapter);
    // Keeps the first chapter with a waiting chest. If none has one, the 0 clears the mark.
    if (withChest == 0 && chestWaits(player, chapter)) withChest = chapter.Id;
  }
  player.misc.set(EFlagInt::章节宝箱可领的章节ID, withChest);
  // Rows are in ascending order of id, as row() requires, so the last won station of each kind
  // overwrites the earlier ones and the flag ends with the highest id.
  for (const auto& station : table<ConfigStation>())
    if (won(player, station.Id)) player.misc.set(station.Type == 1 ? EFlagInt::最大关卡ID : EFlagInt::最大困难关卡ID, station.Id);
  player.tell(push);
}

static const Crowd unchangedStory("story", 1, [](Player& player, int) { tellStations(player); });
