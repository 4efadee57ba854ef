// The spring event of Jingzhou: daily sign-in, a series of battles, a difficult battle against the saint of war, and a shop.
#include <algorithm>
#include <bit>

#include "awards.h"
#include "constants.h"
#include "data/tables/events.h"
#include "data/tables/levels.h"
#include "events.h"
#include "lineups.h"
#include "midnight.h"
#include "protocol/activity/FirstActivity.h"
#include "spoils.h"

namespace {

using enum EGlobalId;
using enum EStationState;

constexpr std::int32_t over = 2, open = 3;

// `Told` is what the client receives. `Stars` is the source from which listStations() rebuilds the
// list of stations. `Fights` remembers between the start and the end of a battle which lineup was
// used.
struct JingzhouProgress {
  G2C_FirstActivity_Info Told{.DispatchInfo = {.DispatchTimes = number(荆州急报初始挑战次数)}};
  OrderedMap<std::int32_t, std::int64_t> Stars;  // keyed by ConfigJingzhouStation::Id; one bit for each star
  ETeamType Fights = ETeamType::荆州急报;
  DateTime Day{0};
  std::int32_t Season{};
};

// Updates the list of stations. A station is one battle. It opens when the player has won the previous station.
void listStations(JingzhouProgress& progress) {
  // True at the start, so the first station is open. The order of the table is the order of the
  // battles. If the first of three stations is won, the second can be fought and the third stays
  // closed.
  bool reached = true;
  for (const auto& station : table<ConfigJingzhouStation>()) {
    // Section 0 marks the battle against the saint of war, which is not part of the series.
    if (station.SectionID == 0) continue;
    const auto stars = progress.Stars[station.Id];
    auto& section = progress.Told.DispatchInfo.DictInfo[station.SectionID];
    section.SectionId = station.SectionID;
    // Replaces the station's entry completely. The opened chests are stored in the section itself,
    // so they survive.
    section.DicStation[station.Id] = {{.Id = station.Id, .StationState = stars},
                                      stars     ? 已通关
                                      : reached ? 未通关可战斗
                                                : 不可战斗};
    reached = stars != 0;
  }
}

// Leaves out the saint's battle. Unlike listStations(), it only reads `Stars` and adds no entries.
bool hasWonAll(const JingzhouProgress& progress) {
  return std::ranges::all_of(table<ConfigJingzhouStation>(),
                             [&](const auto& station) { return station.SectionID == 0 || progress.Stars.get(station.Id); });
}

const std::string& awardForSaint() { return known<ConfigJingzhouStation>(number(荆州急报困难关卡ID配置)).AwardShow; }

// If the event is over, mails the awards that the player has earned but not claimed, and marks them as claimed.
void endSpring(Player& player) {
  const auto& season = player.misc.InfoSeason;
  auto& progress = player.of<JingzhouProgress>();
  // Goes on if the event is over or if the progress belongs to another season. It runs every
  // second, so each award must be marked when it is mailed, or it would be sent again.
  if (progress.Season == season.SeasonNum && season.SeasonPeriod == seasons::spring) return;
  auto& signs = progress.Told.SignInfo;
  auto& saint = progress.Told.WuShengInfo;
  postUnopened(player, "荆州急报", signs.SignTotal, signs.ListAwardFlag, &ConfigJingzhouCumulate::Cumulate);
  // The order matters: the flag may be set only if all stations are won. The exchange returns the
  // old flag, so an award that was already claimed is not mailed.
  if (hasWonAll(progress) && !std::exchange(progress.Told.DispatchInfo.bGetLastAward, true))
    postEarned(player, "荆州急报首通奖励", goods(constant(荆州急报普通关卡首通奖励)));
  // 0 means not won, 1 won but not claimed, 2 claimed or mailed.
  if (saint.FirstWinAward == 1) {
    saint.FirstWinAward = 2;
    postEarned(player, "大战武圣首通奖励", goods(awardForSaint()));
  }
}
const EverySecond springs{endSpring};

// Brings the progress up to date, and handlers call it before they use the progress. endSpring()
// must run before the reset for a new season, which would otherwise erase awards that were earned
// but not claimed.
JingzhouProgress& progressOf(Player& player) {
  endSpring(player);
  const auto& season = player.misc.InfoSeason;
  auto& progress = player.of<JingzhouProgress>();
  if (progress.Season != season.SeasonNum) progress = {.Season = season.SeasonNum};  // resets the progress in each new season
  auto& info = progress.Told;
  const auto now = DateTime::Now();
  info.state = season.SeasonPeriod == seasons::spring ? open : over;
  info.TimeEnd = season.InfoTime.Period1End;
  // Only the daily values start again. The total of sign-ins and the ordinary attempts carry over.
  if (isNewDay(progress.Day)) {
    info.SignInfo.bSign = false;
    info.DispatchInfo.BuyTimes = 0;
    info.WuShengInfo.WuShengTimes = number(荆州急报高难挑战每日次数);
  }
  auto& levels = info.DispatchInfo;
  const int most = number(荆州急报最大挑战次数), pause = number(荆州急报挑战次数恢复间隔时间);
  // Makes up for all the time since the last call. With a pause of 600 seconds and a recovery that
  // was due 700 seconds ago, two attempts return, and the next is due in 500 seconds. Bought
  // attempts above the maximum are kept.
  for (; levels.DispatchTimes < most && levels.DtRecoverTime <= now; ++levels.DispatchTimes)
    levels.DtRecoverTime = levels.DtRecoverTime.AddSeconds(pause);
  // While the attempts are full, the clock is pushed ahead, so the pause begins only when one is
  // used.
  if (levels.DispatchTimes >= most) levels.DtRecoverTime = now.AddSeconds(pause);
  listStations(progress);
  return progress;
}

// Opens the chests that the player has earned. A section (a group of stations) has three chests, one for each third of its stars.
// Returns the event money from the opened chests.
CLS_AwardItem openChests(JingzhouProgress& progress) {
  CLS_AwardItem money{.Type = EAwardType::活动货币};
  for (auto& [id, section] : progress.Told.DispatchInfo.DictInfo) {
    int stars = 0;
    // Each star is one bit, so a state of 7 counts as three stars.
    for (const auto& [number, station] : section.DicStation) stars += std::popcount(std::uint64_t(station.Info.StationState));
    for (int chest = 0; chest < 3; ++chest) {
      // Skips chests that are already open, which `BoxState` records with one bit each. A section
      // of 5 stations opens its chests at 5, 10 and 15 stars. With 11 stars, the first two open
      // and bring 30 + 60 = 90. The stations must have been listed before, since their number sets
      // the thresholds.
      if (section.BoxState >> chest & 1 || stars < int(section.DicStation.size()) * (chest + 1)) continue;
      section.BoxState |= 1 << chest;
      money.Count += 30 * (chest + 1);
    }
  }
  return money;
}

// Pays for a battle: uses up an item if the battle requires one, otherwise one of the player's remaining attempts.
void pay(Player& player, const ConfigJingzhouStation& station) {
  // progressOf() first restores attempts that have recovered and renews the station states checked
  // below.
  auto& info = progressOf(player).Told;
  const bool saint = station.SectionID == 0;
  if (!saint && info.DispatchInfo.DictInfo[station.SectionID].DicStation[station.Id].StationState == 不可战斗)
    refuse(EProtocolResult::关卡尚未开启);
  if (station.ItemCost) {
    const CLS_AwardItem token{.Type = EAwardType::道具, .ConfigId = station.ItemCost, .Count = 1};
    player.pay({token});
    // Keeps a way to return the item if the battle has to be refunded. A battle paid with an item
    // uses no attempt.
    player.refundBattle = [&player, token] { player.gain(token); };
    return;
  }
  // The saint's battle and the ordinary stations have separate attempts.
  auto& left = saint ? info.WuShengInfo.WuShengTimes : info.DispatchInfo.DispatchTimes;
  if (left <= 0) refuse(EProtocolResult::关卡次数不足);
  // refundBattle can keep a reference to `left`, because both belong to the player.
  player.refundBattle = [&left, had = left] { left = std::max(left, had); };
  // Must follow the capture above, which notes the count before this battle. If there were 3
  // attempts, a refund brings 2 back to 3. If one has recovered in the meantime, the count is
  // already 3 and stays there.
  --left;
}

const Answers jingzhou{
    answer([](Player& player, const C2G_FirstActivity_Info&) { return progressOf(player).Told; }),

    // --- signing in
    answer([](Player& player, const C2G_FirstActivity_SignDaily&) {
      auto& signs = progressOf(player).Told.SignInfo;
      if (signs.bSign) refuse(EProtocolResult::今天已签到);
      // The award depends on the number of sign-ins, not on the date: after 6 sign-ins, the next
      // is row 7, even if days were missed.
      const auto& day = known<ConfigJingzhouSignin>(signs.SignTotal + 1);
      signs.bSign = true;
      // Counted before endSpring(), so that this sign-in is included in the total for which awards
      // are mailed.
      ++signs.SignTotal;
      endSpring(player);  // the player can still sign in if his page was open when the event ended
      return G2C_FirstActivity_SignDaily{player.give(day.Award), signs};
    }),
    answer([](Player& player, const C2G_FirstActivity_SignAward& request) {
      auto& signs = progressOf(player).Told.SignInfo;
      const auto& box = known<ConfigJingzhouCumulate>(request.Id);
      if (std::ranges::count(signs.ListAwardFlag, box.Id)) refuse(EProtocolResult::奖励已领取);
      if (signs.SignTotal < box.Cumulate) refuse(EProtocolResult::该奖励不可领取);
      signs.ListAwardFlag.push_back(box.Id);
      return G2C_FirstActivity_SignAward{player.give(box.Award), signs};
    }),

    // --- battles
    answer([](Player& player, const C2G_FirstActivity_DispatchBattle& request) {
      const auto& station = known<ConfigJingzhouStation>(request.StationId);
      pay(player, station);
      // Set only after the payment succeeded. The handler for the result passes it to
      // lineups::end().
      progressOf(player).Fights = station.SectionID == 0 ? ETeamType::荆州急报高难 : ETeamType::荆州急报;
      return G2C_FirstActivity_DispatchBattle{station.StageId};
    }),
    answer([](Player& player, const C2G_FirstActivity_DispatchBalance& request) {
      auto& progress = progressOf(player);
      const auto& station = known<ConfigJingzhouStation>(lineups::end(player, progress.Fights, request.BattleKey));
      const bool won = request.State == int(EBattleResult::胜利);
      auto& saint = progress.Told.WuShengInfo;
      // The number of stars becomes as many low bits: 2 stars give (1 << 2) - 1 = 3. The clamp
      // keeps the value from the client within 0 to 3.
      if (won)
        progress.Stars[station.Id] = (1 << std::clamp<std::int64_t>(request.StationState, 0, 3)) - 1;  // one bit for each star
      // The maximum keeps a claimed award at 2 when the saint is beaten again.
      if (won && station.SectionID == 0) saint.FirstWinAward = std::max(saint.FirstWinAward, 1);
      // Must come before openChests(), which counts the stars in the list of stations, not in
      // `Stars`.
      listStations(progress);
      const auto chests = openChests(progress);
      player.gain(chests);
      std::vector<CLS_AwardItem> awards;
      if (won) {
        // `AwardShow` is left out for the saint, because awardForSaint() reads it as the award for
        // the first win, which the player claims separately.
        awards = giveAwards(player, station.NecessaryAward, station.SectionID != 0 ? station.AwardShow : "");
        addAwards(awards, seasons::spoils(player, seasons::spring));
      }
      // The money was already given above; here it is only added to the list in the reply.
      if (chests.Count > 0) addAwards(awards, {chests});
      endSpring(player);  // the event may have ended during the battle
      return G2C_FirstActivity_DispatchBalance{won, awards, progress.Told.DispatchInfo, saint};
    }),
    answer([](Player& player, const C2G_FirstActivity_DispatchAward&) {
      auto& progress = progressOf(player);
      auto& levels = progress.Told.DispatchInfo;
      if (!hasWonAll(progress)) refuse(EProtocolResult::该奖励不可领取);
      // Sets the flag and tests its old value in one step, so a second claim is refused.
      if (std::exchange(levels.bGetLastAward, true)) refuse(EProtocolResult::奖励已领取);
      return G2C_FirstActivity_DispatchAward{player.give(constant(荆州急报普通关卡首通奖励)), levels};
    }),
    answer([](Player& player, const C2G_FirstActivity_DispatchFirstAward&) {
      auto& saint = progressOf(player).Told.WuShengInfo;
      if (saint.FirstWinAward != 1) refuse(EProtocolResult::该奖励不可领取);
      saint.FirstWinAward = 2;
      return G2C_FirstActivity_DispatchFirstAward{player.give(awardForSaint()), saint};
    }),

    // --- purchases of attempts, tokens and goods
    answer([](Player& player, const C2G_FirstActivity_DispatchBuyTimes&) {
      auto& levels = progressOf(player).Told.DispatchInfo;
      if (levels.BuyTimes >= player.privileges().JzjbNormalNumber) refuse(EProtocolResult::购买次数上限);
      const int attempts = number(荆州急报购买获得次数);
      // The row of the next purchase sets the price: after 2 purchases, row 3. The price is for
      // one attempt, so it is multiplied by the attempts in a purchase.
      player.payGold(std::int64_t(known<ConfigBuyCost>(levels.BuyTimes + 1).JzjbNormalCost) * attempts);
      ++levels.BuyTimes;
      // May exceed the maximum for recovery; progressOf() then adds no attempts but takes none
      // away.
      levels.DispatchTimes += attempts;
      return G2C_FirstActivity_DispatchBuyTimes{levels};
    }),
    answer([](Player& player, const C2G_FirstActivity_DispatchBuyItem&) {
      const int count = number(荆州急报内城通行符购买获得次数);
      player.payGold(std::int64_t(count) * number(荆州急报购买门票道具元宝价格));
      return G2C_FirstActivity_DispatchBuyItem{
          player.giveBought({{.Type = EAwardType::道具, .ConfigId = number(荆州急报购买门票道具配置), .Count = count}})};
    }),
    answer([](Player& player, const C2G_FirstActivity_Buy& request) {
      auto& shop = progressOf(player).Told.ShopInfo;
      const auto& wanted = known<ConfigActivityShop>(request.Id);
      // Widened to 64 bits, so that neither the limit check nor the price overflows with a large
      // amount.
      const std::int64_t amount = request.Amount;
      if (amount < 1) refuse(EProtocolResult::数量不合法);
      // -1 means no limit. With a limit of 5 and 3 already bought, 2 more are allowed and 3 are
      // refused.
      if (wanted.BuyLimit != -1 && shop.DictInfo[wanted.Id] + amount > wanted.BuyLimit) refuse(EProtocolResult::购买次数上限);
      player.pay({{.Type = EAwardType::活动货币, .Count = wanted.Price * amount}});
      shop.DictInfo[wanted.Id] += request.Amount;
      return G2C_FirstActivity_Buy{
          wanted.Id,
          player.giveBought({{.Type = EAwardType(wanted.Type), .ConfigId = wanted.ConfigId, .Count = wanted.Count * amount}}),
          shop};
    }),
};

}  // namespace
