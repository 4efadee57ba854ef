// Fights against the bandits around a player's city. The player doesn't see the fight: his generals are away for some time, and
// he receives the result and the awards by mail.
#include "bandits.h"

#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "cheats.h"
#include "constants.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "deeds.h"
#include "generals.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "spoils.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

// The camps have the uids 1 to 5. In bandits::around, the same number is also a new camp's first
// ConfigId.
constexpr int camps = 5;

// A player's bandit state, kept in player.of. Day serves just the isNewDay test in
// bandits::around.
struct BanditsNear {
  CLS_BanditsInfo Info;
  DateTime Day{0};
};

// Assigning the result to a camp replaces the whole entry, so the generals in DictArmy and the
// last result are dropped too.
CLS_BanditsArmyInfo newcomers(std::int32_t uid, std::int32_t grade) {
  return {.Uid = uid, .ConfigId = grade, .IsAlive = true, .TimeOver = DateTime(0)};
}

// Finds the generals through DictArmy, so call it after that map is filled and before it is
// cleared. Generals that the player no longer has are skipped.
void setBusy(Player& player, const CLS_BanditsArmyInfo& army, bool busy) {
  for (const auto& [slot, sent] : army.DictArmy)
    if (auto* general = generals::find(player, sent.Uid)) general->InBandits = busy;
}

// Carries out a result that was fixed when the fight began: bWin is read here, not computed. A
// defeated camp stays alive and can be attacked again.
void settle(Player& player, CLS_BanditsArmyInfo& army) {
  const auto& config = known<ConfigMapEnemyData>(army.ConfigId);
  std::int32_t power = 0;
  float soldiers = 0;
  // Sums the generals' present values for the report, while DictArmy still tells who was sent.
  // These sums don't affect the result.
  for (const auto& general : player.warriors) {
    if (std::ranges::none_of(army.DictArmy, [&](const auto& slot) { return slot.second.Uid == general.Id; })) continue;
    power += general.CombatPower;
    soldiers += general.CombatProperty.get(int(EPassiveType::兵力));
  }
  // Must precede the clearing of DictArmy, or the generals couldn't be found and would stay busy.
  setBusy(player, army, false);
  army.IsFight = false;
  army.DictArmy.clear();
  CLS_MailInfoDetails mail{.MailInfo = {.MailType = army.bWin ? EMailType::战报邮件征讨匪寇胜利 : EMailType::战报邮件征讨匪寇失败,
                                        .Title = army.bWin ? "征讨匪寇胜利" : "征讨匪寇失利"},
                           .Body = army.bWin ? "匪寇已被剿灭，缴获如下。" : "匪寇势大，我军无功而返。"};
  mail.ListBattle = {{roleOf(player, power, std::int32_t(soldiers), army.bWin), {.Name = config.Name, .IsWin = !army.bWin}}};
  if (army.bWin) {
    army.IsAlive = false;
    // Death counts from the end of the fight, not from this call. If a fight ends at 12:00 and is
    // settled at 12:10, an interval of 900 seconds still brings the bandits back at 12:15.
    army.TicksDeath = army.TimeOver.Ticks;
    mail.listAward = goods(config.NecessaryAward + "|" + config.AwardShow);
    did(player, Deed::BanditsBeaten);
  }
  post(player, mail);
}

// Called for its side effects: fights end and camps return without a request from the client.
const EverySecond fights{[](Player& player) { bandits::around(player); }};

const Answers banditRules{
    answer([](Player& player, const C2G_Bandits_Info&) { return G2C_Bandits_Info{bandits::around(player)}; }),
    answer([](Player& player, const C2G_Bandits_Battle& request) {
      auto& info = bandits::around(player);
      auto* army = info.DictBandits.find(request.Uid);
      if (!army || !army->IsAlive) refuse(匪寇已经死亡);
      if (army->IsFight) refuse(当前匪寇已经在征讨);
      if (info.BanditsCount < 1) refuse(征讨匪寇挑战次数不足);
      const auto generals = lineups::generalsOf(player, ETeamType::征讨匪寇);
      if (generals.empty()) refuse(布阵位置错误);
      // All generals are checked before the first is written to DictArmy, so a refusal leaves no
      // half-filled army behind.
      for (const auto& [slot, general] : generals)
        if (general.InBandits) refuse(武将征讨匪寇中, general.MarkName);
      int power = 0;
      for (const auto& [slot, general] : generals) {
        power += general.CombatPower;
        army->DictArmy[slot] = {slot, general.Id};
      }
      const auto& config = known<ConfigMapEnemyData>(army->ConfigId);
      army->IsFight = true;
      const bool atOnce = player.of<Cheats>().WinsOnMap;
      // The result is decided at the start, and equal power wins: 5,000 against a Battleforce of
      // 5,000 is a victory.
      army->bWin = atOnce || power >= config.Battleforce;
      // A victory takes LeastTime and a defeat MaxTime. With the cheat, the time is over at once,
      // and the next call of bandits::around settles the fight.
      army->TimeOver = DateTime::Now().AddSeconds(atOnce ? 0 : army->bWin ? config.LeastTime : config.MaxTime);
      setBusy(player, *army, true);
      // Braced values are evaluated from left to right, so info already contains the lowered
      // count.
      return G2C_Bandits_Battle{request.Uid, --info.BanditsCount, info};
    }),
    answer([](Player& player, const C2G_Bandits_Buy&) {
      auto& info = bandits::around(player);
      buyOnceMore(player, info.BanditsBuyTimes, &ConfigVipPrivilege::MapEnemyBuyNum, &ConfigBuyCost::MapEnemyCost);
      // Adds the same number per purchase that bandits::around multiplies by BanditsBuyTimes on a
      // new day; the two must stay equal.
      return G2C_Bandits_Buy{info.BanditsBuyTimes, info.BanditsCount += number(EGlobalId::匪寇怪物攻击次数单次购买恢复)};
    }),
    answer([](Player& player, const C2G_Bandits_Reset&) {
      auto& info = bandits::around(player);
      // The reset overwrites whole camps. During a fight this would lose DictArmy, and the
      // generals sent would stay busy.
      if (std::ranges::any_of(info.DictBandits, [](const auto& army) { return army.second.IsFight; })) refuse(征讨匪寇不可刷新);
      CLS_AwardItem token{.Type = EAwardType::道具, .ConfigId = number(EGlobalId::匪寇怪物刷新消耗道具), .Count = 1};
      // Without a token, the player buys a pack with gold, and one token of it is spent below: a
      // pack of 5 leaves him 4.
      if (player.owned(token) == 0) {
        player.payGold(number(EGlobalId::匪寇怪物刷新消耗元宝));
        player.gain({token.Type, token.ConfigId, number(EGlobalId::匪寇怪物单次购买刷新令数量)});
      }
      player.pay({token});
      for (auto& [uid, army] : info.DictBandits) army = newcomers(uid, oneOf(table<ConfigMapEnemyData>()).Id);
      return G2C_Bandits_Reset{info};
    }),
};

}  // namespace

// The order matters: the daily count comes first, then missing camps are added, fights are
// settled, and dead camps return. Since settling precedes the return, a camp whose fight ended
// long ago can die and come back in one call.
CLS_BanditsInfo& bandits::around(Player& player) {
  auto& [info, day] = player.of<BanditsNear>();
  const auto now = DateTime::Now();
  if (isNewDay(day)) {
    // Needs the number of purchases, so BanditsBuyTimes is set to 0 afterwards.
    info.BanditsCount = attemptsOfNewDay(player.privileges().MapEnemyAttackNum, info.BanditsCount,
                                         info.BanditsBuyTimes * number(EGlobalId::匪寇怪物攻击次数单次购买恢复));
    info.BanditsBuyTimes = 0;
  }
  // Runs on each call and relies on insert leaving camps that are already there unchanged.
  for (std::int32_t uid = 1; uid <= camps; ++uid) info.DictBandits.insert(uid, newcomers(uid, uid));
  for (auto& [uid, army] : info.DictBandits) {
    // Must precede settle, which looks up the table row by ConfigId.
    army.ConfigId = highestLeft<ConfigMapEnemyData>(army.ConfigId);
    if (army.IsFight && army.TimeOver <= now) settle(player, army);
    if (!army.IsAlive && DateTime(army.TicksDeath).AddSeconds(number(EGlobalId::匪寇怪物单个刷新间隔秒数)) <= now)
      army = newcomers(uid, army.ConfigId);
  }
  return info;
}

// Goes through bandits::around, so fights that are over are settled first and don't appear. The
// remaining time is cut to whole seconds: 59.9 becomes 59.
std::vector<CLS_MapEnemyInfo> bandits::fightsOf(Player& player) {
  std::vector<CLS_MapEnemyInfo> all;
  for (const auto& [uid, army] : around(player).DictBandits)
    if (army.IsFight)
      all.push_back({uid, army.ConfigId, army.bWin, std::int64_t((army.TimeOver - DateTime::Now()).TotalSeconds())});
  return all;
}
