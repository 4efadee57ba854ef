// Three kinds of battles against the computer: challenges with a limited number of victories per day, barbarians that must be
// beaten several times, and "matchless" (especially strong) generals. Victories over matchless generals give tokens for a
// special shop. This file calls each of these enemies a station.
#include "awards.h"
#include "data/tables/levels.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "events.h"
#include "ids.h"
#include "lineups.h"
#include "midnight.h"
#include "protocol/battle/Barbarian.h"
#include "protocol/battle/Challenge.h"
#include "protocol/battle/Unmatched.h"
#include "spoils.h"

namespace {

// Runs battles against three kinds of stations, and a shop with daily purchase limits. A start
// request checks whether the player may fight the station and stores its id in Fighting. The end
// request takes that id back, looks up the table row and books costs, progress and awards. The
// station is never read from the end request, so each end needs a start before it. All handlers
// reach this state through challengesOf, directly or through a helper, so counters of a past day
// are cleared before use.
struct Challenges {
  CLS_ChallengeInfo Levels;
  CLS_BarbarianInfo Barbarians;
  std::vector<std::int32_t> MatchlessBeaten;
  OrderedMap<std::int32_t, std::int32_t> Bought;  // number of today's purchases, keyed by ConfigShopUnmatched::Id
  // Id of the station being fought, 0 if there is none. The three kinds share this field, so a new
  // start overwrites the id of a battle that hasn't ended.
  std::int32_t Fighting{};
  DateTime Day{0};
};

Challenges& challengesOf(Player& player) {
  auto& all = player.of<Challenges>();
  if (isNewDay(all.Day)) {
    // Naming only ListDone resets the other members, so fights and purchases per section start
    // again from zero, while beaten stations still count as prerequisites. Barbarian progress and
    // matchless victories carry over to the new day.
    all.Levels = {.ListDone = all.Levels.ListDone};
    all.Bought.clear();
  }
  return all;
}

void checkUnlocked(Player& player, const auto& station, const std::vector<std::int32_t>& done) {
  if (player.base.Level < station.OpenLevel) refuse(EProtocolResult::等级不足);
  if (station.Preposition != 0 && !has(done, station.Preposition)) refuse(EProtocolResult::关卡尚未开启);
}

// Ends the current battle and returns the table row of its station.
template <class Station>
const Station& fought(Player& player, ETeamType purpose, std::int64_t battleKey) {
  lineups::end(player, purpose, battleKey);
  // Station must be the table from which the matching start took the id. The exchange clears
  // Fighting at once, so a repeated end request looks up id 0 instead of the same station.
  return known<Station>(std::exchange(challengesOf(player).Fighting, 0));
}

bool won(const auto& report) { return report.State == int(EBattleResult::胜利); }

void checkStamina(Player& player, const auto& station) {
  // Asks for the price of a victory in advance. With Cost 2 and WinCost 8, the player needs 10 to
  // start, although a defeat will take only 2.
  if (player.base.Spirit < station.Cost + station.WinCost) refuse(EProtocolResult::体力不足);
}
void takeStamina(Player& player, const auto& station, bool victory) {
  // Stamina may have been spent elsewhere since the start, so the deduction is capped at what is
  // left and can't make it negative.
  player.base.Spirit -= std::min(player.base.Spirit, station.Cost + (victory ? station.WinCost : 0));
}

std::int32_t sectionOf(const ConfigChallengeStation& station) {
  for (const auto& section : table<ConfigChallengeSection>())
    if (has(splitInts(section.StationID, '|'), station.Id)) return section.Id;
  refuse(EProtocolResult::配置ID错误);
}

// Returns the player's progress against the barbarians. DictProgress has an entry for each station that is unlocked.
CLS_BarbarianInfo& barbariansOf(Player& player) {
  auto& info = challengesOf(player).Barbarians;
  // Runs on each call, so a station opens as soon as its predecessor is in ListBarbarian. Only the
  // first number of Preposition counts. The insert has to leave existing entries alone, or
  // progress would be lost.
  for (const auto& station : table<ConfigBarbarianStation>())
    if (const int before = splitInts(station.Preposition, '|').at(0); before == 0 || has(info.ListBarbarian, before))
      info.DictProgress.insert(station.Id, 0);
  return info;
}

CLS_UnmatchedShopInfo shopOf(Player& player) {
  CLS_UnmatchedShopInfo shop;
  for (const auto& offer : table<ConfigShopUnmatched>())
    if (offer.BuyLimit != -1) shop.DictCanBuy[offer.Id] = offer.BuyLimit - challengesOf(player).Bought.get(offer.Id);
  return shop;
}

const Answers challenges{
    answer([](Player& player, const C2G_Challenge_Info&) { return G2C_Challenge_Info{challengesOf(player).Levels}; }),
    answer([](Player& player, const C2G_Challenge_CountBuy& request) {
      auto& info = challengesOf(player).Levels;
      const auto section = known<ConfigChallengeSection>(request.SectionId).Id;
      buyOnceMore(player, info.DictCountBuy[section], &ConfigVipPrivilege::ChallengeBuyNum, &ConfigBuyCost::ChallengeCost);
      return G2C_Challenge_CountBuy{section, info};
    }),
    answer([](Player& player, const C2G_Challenge_Battle& request) {
      auto& all = challengesOf(player);
      const auto& station = known<ConfigChallengeStation>(request.ConfigId);
      checkUnlocked(player, station, all.Levels.ListDone);
      const auto section = sectionOf(station);
      // All stations of a section share one allowance. With ChallengeNum 3 and 2 bought attempts,
      // a start is refused after 5 victories.
      const int attempts = player.privileges().ChallengeNum + all.Levels.DictCountBuy.get(section);
      if (all.Levels.DictCountFight.get(section) >= attempts) refuse(EProtocolResult::挑战次数不足);
      return G2C_Challenge_Battle{all.Fighting = station.Id, all.Levels};
    }),
    answer([](Player& player, const C2G_Challenge_BattleEnd& request) {
      const auto& station = fought<ConfigChallengeStation>(player, ETeamType::挑战副本, request.BattleKey);
      auto& info = challengesOf(player).Levels;
      G2C_Challenge_BattleEnd reply{station.Id, request.State, request.BattleTime, request.BattleDamage};
      if (won(request)) {  // only victories count towards the daily limit
        ++info.DictCountFight[sectionOf(station)];
        add(info.ListDone, station.Id);
        reply.ListAward = giveAwards(player, station.NecessaryAward1, station.AwardShow);
      }
      reply.Info = info;
      return reply;
    }),

    // --- the barbarians
    answer([](Player& player, const C2G_Barbarian_Info&) { return G2C_Barbarian_Info{barbariansOf(player)}; }),
    answer([](Player& player, const C2G_Barbarian_Battle& request) {
      const auto& station = known<ConfigBarbarianStation>(request.ConfigId);
      if (!barbariansOf(player).DictProgress.contains(station.Id)) refuse(EProtocolResult::关卡尚未开启);
      checkStamina(player, station);
      return G2C_Barbarian_Battle{challengesOf(player).Fighting = station.Id};
    }),
    answer([](Player& player, const C2G_Barbarian_BattleEnd& request) {
      const auto& station = fought<ConfigBarbarianStation>(player, ETeamType::讨伐蛮夷, request.BattleKey);
      G2C_Barbarian_BattleEnd reply{station.Id, request.State};
      takeStamina(player, station, won(request));
      if (won(request)) {
        auto& info = barbariansOf(player);
        auto& progress = info.DictProgress[station.Id];
        // With TotalProgress 3, victories give 1, 2, 3 and then stay at 3. Later victories still
        // earn awards.
        progress = std::min(progress + 1, station.TotalProgress);
        if (progress == station.TotalProgress) add(info.ListBarbarian, station.Id);
        reply.ListAward = giveAwards(player, station.NecessaryAward, station.AwardShow);
        const auto twice = splitInts(known<ConfigBarbarianSection>(station.Section).ScoreDay, '|');
        addAwards(reply.ListAward,
                  seasons::spoils(player, seasons::autumn, std::ranges::count(twice, player.misc.InfoSeason.SeasonDay) ? 2 : 1));
      }
      // Calls barbariansOf again so that the reply includes stations which this victory has just
      // unlocked.
      reply.Info = barbariansOf(player);
      return reply;
    }),
    answer([](Player& player, const C2G_Barbarian_GetBox& request) {
      auto& info = barbariansOf(player);
      if (has(info.ListBarbarianBox, request.ConfigId)) refuse(EProtocolResult::奖励已领取);
      const auto& station = known<ConfigBarbarianStation>(request.ConfigId);
      // Requires more than 99 percent. For a total of 3, progress 2 fails (200 <= 297) and 3
      // passes (300 > 297). Totals up to 100 need full progress, but 199 of 200 is enough.
      if (info.DictProgress.get(station.Id) * 100LL <= station.TotalProgress * 99LL) refuse(EProtocolResult::该奖励不可领取);
      info.ListBarbarianBox.push_back(station.Id);
      return G2C_Barbarian_GetBox{station.Id, giveAwards(player, station.AwardShow)};
    }),

    // --- the matchless generals
    answer([](Player& player, const C2G_Unmatched_Info&) { return G2C_Unmatched_Info{challengesOf(player).MatchlessBeaten}; }),
    answer([](Player& player, const C2G_Unmatched_Battle& request) {
      auto& all = challengesOf(player);
      const auto& station = known<ConfigUnmatchedWarriors>(request.ConfigId);
      checkUnlocked(player, station, all.MatchlessBeaten);
      checkStamina(player, station);
      player.pay(goods(station.ItemCost));
      // The callback is kept after this handler returns, so the player and the table row must stay
      // at their addresses. It returns only the item, as stamina isn't taken until the battle
      // ends.
      player.refundBattle = [&player, &station] { player.give(station.ItemCost); };
      return G2C_Unmatched_Battle{all.Fighting = station.Id};
    }),
    answer([](Player& player, const C2G_Unmatched_BattleEnd& request) {
      const auto& station = fought<ConfigUnmatchedWarriors>(player, ETeamType::无双猛将, request.BattleKey);
      auto& beaten = challengesOf(player).MatchlessBeaten;
      takeStamina(player, station, won(request));
      if (!won(request)) return G2C_Unmatched_BattleEnd{station.Id, request.State, beaten};
      add(beaten, station.Id);
      return G2C_Unmatched_BattleEnd{station.Id, request.State, beaten,
                                     giveAwards(player, station.NecessaryAward, station.AwardShow)};
    }),
    answer([](Player& player, const C2G_Unmatched_ShopInfo&) { return G2C_Unmatched_ShopInfo{shopOf(player)}; }),
    answer([](Player& player, const C2G_Unmatched_ShopBuy& request) {
      const auto& offer = known<ConfigShopUnmatched>(request.ConfigId);
      if (request.Amount < 1) refuse(EProtocolResult::数量不合法);
      if (player.base.Level < offer.Level) refuse(EProtocolResult::等级不足);
      // For an unlimited offer, get falls back to the requested amount, which is never greater
      // than itself. With a limit of 5 and 3 bought today, 2 pass and 3 are refused.
      if (request.Amount > shopOf(player).DictCanBuy.get(offer.Id, request.Amount)) refuse(EProtocolResult::购买数量已达上限);
      // Widened before multiplying, because an unlimited offer puts no upper bound on Amount and
      // the product could overflow 32 bits.
      player.pay({{.Type = EAwardType(offer.MoneyType), .Count = std::int64_t(offer.Price) * request.Amount}});
      challengesOf(player).Bought[offer.Id] += request.Amount;
      auto bought = goods(offer.Goods).at(0);
      bought.Count *= request.Amount;
      player.gain(bought);
      return G2C_Unmatched_ShopBuy{offer.Id, request.Amount, {bought}, shopOf(player)};
    }),
};

}  // namespace
