// The clan war for the treasure of Chang'an. A clan signs up for a zone, and can attack the zone's strongholds ten minutes later.
// Clans with a simulated leader can attack from 19:00 on. When the last stronghold of a zone has fallen, all strongholds of the
// zone are restored. The war ends at midnight, and ten minutes later clans can sign up again.
#include "changan.h"

#include <algorithm>
#include <optional>

#include "answers.h"
#include "awards.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/wars.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/world/Bank.h"
#include "royal_city.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

using enum EProtocolResult;
using royal_city::countryOf;

constexpr int secondsOfWarmUp = 600, difficulty = 1, zones = 4, evening = 19;

struct SignUp {
  std::int32_t Zone{};  // 0: the clan hasn't signed up
  DateTime WarBegins{0};
};

// The phases between two wars. `ends`: when the phase ends, in seconds after the end of the last war. After these phases, clans
// can sign up.
struct Pause {
  EBankState phase;
  int ends;
};
constexpr Pause pauses[]{{EBankState::已结束, 240}, {EBankState::未开放, 420}, {EBankState::报名前, 600}};

struct TreasureWar {
  DateTime Ended{0};
  OrderedMap<std::int64_t, SignUp> ByClan;
  OrderedMap<std::int32_t, OrderedMap<std::int32_t, std::int64_t>> HarmByZoneAndStronghold;
};

struct Raider {
  DateTime Day{0}, LastRestored{0};
  std::int32_t BanditFights{};  // number of today's fights against bandits
  std::int32_t BanditWins{}, ChallengesUsed{};
  std::int64_t Harm{};
  std::vector<std::int32_t> Boxes;
};

Raider& raiderOf(Player& player) {
  auto& raider = player.of<Raider>();
  const auto now = DateTime::Now();
  if (isNewDay(raider.Day)) raider.BanditFights = 0;
  const int interval = number(EGlobalId::钱庄挑战次数恢复间隔);
  for (; raider.ChallengesUsed > 0 && raider.LastRestored.AddSeconds(interval) <= now; --raider.ChallengesUsed)
    raider.LastRestored = raider.LastRestored.AddSeconds(interval);
  if (raider.ChallengesUsed == 0) raider.LastRestored = now;
  return raider;
}

DateTime endOf(World& world, EBankState phase) {
  return world.of<TreasureWar>().Ended.AddSeconds(std::ranges::find(pauses, phase, &Pause::phase)->ends);
}
std::optional<EBankState> pauseOf(World& world) {
  for (const auto& [phase, ends] : pauses)
    if (DateTime::Now() < endOf(world, phase)) return phase;
  return {};
}

// Returns when today's war begins for simulated players, and for clans with a simulated leader.
DateTime simulatedWarBegins(World& world) {
  const auto ended = world.of<TreasureWar>().Ended, today = DateTime::Now().Date();
  // A war ends at midnight. If the last one ended at another time, a tester has changed the phase. Then the simulated players
  // don't wait for the evening.
  const bool atMidnight = ended == ended.Date();
  return atMidnight ? today.AddSeconds(evening * 3600)
                    : std::max(today, endOf(world, EBankState::报名前).AddSeconds(secondsOfWarmUp));
}

SignUp signUpOf(const Player& player) {
  const auto* clan = clans::find(player.world, player.base.GuildUid);
  if (!clan) return {};
  const SignUp byThemselves{.Zone = std::int32_t((clan->Uid - 1) % zones) + 1, .WarBegins = simulatedWarBegins(player.world)};
  return player.world.of<TreasureWar>().ByClan.get(clan->Uid,
                                                   clans::hasSimulatedLeader(player.world, *clan) ? byThemselves : SignUp{});
}

bool isAtWar(const SignUp& signUp) { return signUp.Zone != 0 && signUp.WarBegins <= DateTime::Now(); }

OrderedMap<std::int32_t, std::int64_t>& zoneOf(Player& player) {
  const auto signUp = signUpOf(player);
  if (signUp.Zone == 0) refuse(您所在的势力还未报名参加活动);
  if (!isAtWar(signUp)) refuse(没有到战区开启时间);
  return player.world.of<TreasureWar>().HarmByZoneAndStronghold[signUp.Zone];
}

std::int64_t goldFor(Player& player, std::int64_t damage) {
  const auto* bonus = warBonusOf(player);
  return 1 + damage * (10'000 + (bonus ? bonus->GoldenTake : 0)) / 10'000'000;
}

// Returns the gold that the player gets if he conquers the treasury now.
std::int64_t goldInTreasury(Player& player) {
  const auto& treasury = table<ConfigBankNew>().back();
  const auto damage = isAtWar(signUpOf(player)) ? zoneOf(player).get(treasury.Id) : 0;
  return goldFor(player, treasury.TotalHp - (damage < treasury.TotalHp ? damage : 0));  // a fallen treasury will be restored
}

CLS_BankInfo infoOf(Player& player) {
  const auto signUp = signUpOf(player);
  const auto& raider = raiderOf(player);
  const auto now = DateTime::Now(), today = now.Date();
  const auto signing = std::max(now, endOf(player.world, EBankState::报名前));  // earliest time at which the clan can sign up
  const auto begins = signUp.Zone != 0 ? signUp.WarBegins : signing.AddSeconds(secondsOfWarmUp);
  const auto pause = pauseOf(player.world);
  const auto ends = [&](EBankState phase, DateTime otherwise) { return pause ? endOf(player.world, phase) : otherwise; };
  return {.IsCanFight = isAtWar(signUp),
          .IsSignUp = signUp.Zone != 0,
          .GoldCoin = goldInTreasury(player),
          .ActiveTick = number(EGlobalId::钱庄预热活动每日次数) - raider.BanditFights,
          .ActiveAllTick = raider.BanditWins,
          .BankConf = {difficulty, 0, 43, 27, 16, 23, 15, 11, 8},  // sources of the gold, in percent
          .BankTimeConf = {.TimeVersionStart = ends(EBankState::未开放, today.AddDays(-2)),
                           .TimeVersionEnd = ends(EBankState::已结束, begins.Date().AddDays(2)),
                           .TimeSignIn = ends(EBankState::报名前, today),
                           .TimeBegin = begins,
                           .TimeEnd = begins.Date().AddDays(1),
                           .BankState = pause             ? *pause
                                        : isAtWar(signUp) ? EBankState::正式阶段
                                                          : EBankState::报名阶段}};
}

CLS_WarZoneInfo strongholdOf(Player& player, const ConfigBankNew& config) {
  const auto left = [&](const ConfigBankNew& one) { return std::max<std::int64_t>(one.TotalHp - zoneOf(player).get(one.Id), 0); };
  const auto* before = row<ConfigBankNew>(config.Prepose);
  const auto state = left(config) == 0             ? EBankDefend::已攻陷
                     : before && left(*before) > 0 ? EBankDefend::未解锁
                                                   : EBankDefend::已解锁;
  return {.ConfigID = config.Id, .BankDefend = state, .Hp = left(config), .ArmyHp = config.TotalArmy};
}

// --- rankings

void rank(auto& entries) {
  std::ranges::stable_sort(entries, std::greater(), [](const auto& entry) { return entry.HurtHp; });
}

void simulateHarm(World& world) {
  for (auto* lord : simulatedPlayers(world)) lord->of<Raider>().Harm = 1'500 * lord->base.Level;
}

std::vector<CLS_BankTop> playersOf(World& world) {
  if (simulatedWarBegins(world) <= DateTime::Now()) simulateHarm(world);
  std::vector<CLS_BankTop> all;
  for (const auto& [id, lord] : world.players)
    if (const auto harm = lord->of<Raider>().Harm; harm > 0)
      all.push_back({id, harm, lord->base.Level, lord->base.Name, lord->base.GuildName, countryOf(*lord), signUpOf(*lord).Zone});
  rank(all);
  return all;
}

std::vector<CLS_BankCountryTop> countriesOf(World& world) {
  std::vector<CLS_BankCountryTop> all{{.Countryid = 1}, {.Countryid = 2}, {.Countryid = 3}};
  for (const auto& lord : playersOf(world)) {
    auto& country = all.at(std::size_t(lord.Country - 1));
    country.HurtHp += lord.HurtHp;
    country.ListPlayerTop.push_back(lord);
    if (country.TopThree.size() < 3) country.TopThree.push_back(cardOf(*world.find(lord.Uid)));
  }
  return all;
}

std::vector<bool> boxesOf(Player& player) {
  std::vector<bool> opened;
  for (const auto& box : table<ConfigBankTotalDmg>())
    if (box.Difficulty == difficulty) opened.push_back(std::ranges::count(player.of<Raider>().Boxes, box.Id) > 0);
  return opened;
}

G2C_Bank_Top topOf(World& world, std::int32_t zone) {
  G2C_Bank_Top top{.ListPlayerTop = playersOf(world)};
  std::erase_if(top.ListPlayerTop, [&](const CLS_BankTop& lord) { return lord.WarZone != zone; });
  for (const auto& clan : clans::all(world)) {
    CLS_BankTop entry{clan.Uid, 0, clans::level(clan), "", clan.Name, clans::country(clan), zone};
    for (const auto& lord : top.ListPlayerTop) entry.HurtHp += lord.GuildName == clan.Name ? lord.HurtHp : 0;
    if (entry.HurtHp > 0) top.ListGuildTop.push_back(entry);
  }
  rank(top.ListGuildTop);
  return top;
}

// Returns the award for the rank of a clan or player in `ranking`.
template <class Band>
std::vector<CLS_AwardItem> awardOf(const std::vector<CLS_BankTop>& ranking, std::int64_t id) {
  const auto rank = std::ranges::find(ranking, id, &CLS_BankTop::Uid) - ranking.begin() + 1;
  for (const auto& band : table<Band>())
    if (band.type == 1 && band.RankMin <= rank && rank <= band.RankMax) return goods(band.Award);
  return {};
}

const AtMidnight warsEnd{[](World& world, DateTime) {
  simulateHarm(world);  // also if nobody has looked at the rankings since the war began
  const auto countries = countriesOf(world);
  for (const auto& [id, lord] : world.players) {
    if (isSimulated(*lord) || lord->of<Raider>().Harm == 0) continue;
    const auto zone = topOf(world, signUpOf(*lord).Zone);
    auto awards = awardOf<ConfigBankZonePR>(zone.ListPlayerTop, id);
    if (lord->base.GuildUid) addAwards(awards, awardOf<ConfigBankZoneFR>(zone.ListGuildTop, lord->base.GuildUid));
    const auto& country = countries.at(std::size_t(countryOf(*lord) - 1));
    addAwards(awards, awardOf<ConfigBankCountryPR>(country.ListPlayerTop, id));
    for (const auto& box : table<ConfigBankTotalDmg>())  // adds awards that the player has earned, but not claimed
      if (box.Difficulty == difficulty && country.HurtHp >= box.TotalDmg && !std::ranges::count(lord->of<Raider>().Boxes, box.Id))
        addAwards(awards, goods(box.Award));
    post(*lord, {.MailInfo = {.Title = "长安夺宝奖励"},  // mail with awards for the war
                 .Body = "昨日的长安之战已经结束，这是主公与势力凭排名应得的奖励。",
                 .listAward = awards});
  }
  for (const auto& [id, lord] : world.players) {
    auto& raider = lord->of<Raider>();
    raider.Harm = raider.BanditWins = 0;
    raider.Boxes.clear();
  }
  auto& war = world.of<TreasureWar>();
  war.ByClan.eraseIf([](const auto& clan) { return isAtWar(clan.second); });
  war.HarmByZoneAndStronghold.clear();
  war.Ended = DateTime::Now().Date();
}};

const Answers treasure{
    answer([](Player& player, const C2G_Bank_Info&) { return G2C_Bank_Info{infoOf(player)}; }),
    answer([](Player& player, const C2G_Bank_SignIn& request) {
      const auto& clan = clans::ledBy(player);
      if (pauseOf(player.world)) refuse(没有到战区报名时间);
      if (signUpOf(player).Zone != 0) refuse(你已经报过名了);
      if (!row<ConfigBankZone>(request.WarZone)) refuse(玩家报名无法找到战区ID);
      player.world.of<TreasureWar>().ByClan[clan.Uid] = {request.WarZone, DateTime::Now().AddSeconds(secondsOfWarmUp)};
      return G2C_Bank_SignIn{infoOf(player)};
    }),

    answer([](Player& player, const C2G_Bank_RobberFight&) {
      clans::checkMember(player);
      if (isAtWar(signUpOf(player))) refuse(剿匪活动已关闭);
      if (infoOf(player).ActiveTick < 1) refuse(征讨匪寇挑战次数不足);
      auto& fights = raiderOf(player).BanditFights;
      player.refundBattle = [&fights, had = fights] { fights = std::min(fights, had); };
      ++fights;
      return G2C_Bank_RobberFight{};
    }),
    answer([](Player& player, const C2G_Bank_RobberBalance& request) {
      lineups::end(player, ETeamType::清剿匪盗, request.BattleKey);
      if (request.State != 1) return G2C_Bank_RobberBalance{};
      // The table row of the player's bonus also describes the bandits that he has fought. Without a bonus, he has fought the
      // bandits of the first row.
      const auto* bonus = warBonusOf(player);
      const auto& fought = bonus ? *bonus : table<ConfigBankActive>().front();
      ++raiderOf(player).BanditWins;
      return G2C_Bank_RobberBalance{player.give(fought.Award)};
    }),

    answer([](Player& player, const C2G_Bank_WarZone&) {
      if (strongholdOf(player, table<ConfigBankNew>().back()).Hp == 0) zoneOf(player).clear();
      const auto& raider = raiderOf(player);
      const auto restored = raider.LastRestored.AddSeconds(number(EGlobalId::钱庄挑战次数恢复间隔));
      G2C_Bank_WarZone reply{.ListContribution = countriesOf(player.world),
                             .CountryId = countryOf(player),
                             .ListWelfareState = boxesOf(player),
                             .RecoveryTime = raider.ChallengesUsed > 0 ? (restored - DateTime::Now()).Ticks : 0,
                             .Ticks = number(EGlobalId::钱庄挑战最大次数) - raider.ChallengesUsed,
                             .BankPowerId = difficulty};
      for (const auto& stronghold : table<ConfigBankNew>()) reply.ListWarZone.push_back(strongholdOf(player, stronghold));
      return reply;
    }),
    answer([](Player& player, const C2G_Bank_WarZoneFight& request) {
      const auto& config = known<ConfigBankNew>(request.StrongHold);
      const auto state = strongholdOf(player, config).BankDefend;
      if (state != EBankDefend::已解锁) refuse(state == EBankDefend::已攻陷 ? 据点已经被攻破 : 据点没有解锁);
      auto& used = raiderOf(player).ChallengesUsed;
      if (used >= number(EGlobalId::钱庄挑战最大次数)) refuse(挑战次数不足);
      player.refundBattle = [&used, had = used] { used = std::min(used, had); };
      ++used;
      return G2C_Bank_WarZoneFight{};
    }),
    answer([](Player& player, const C2G_Bank_WarZoneBalance& request) {
      if (request.HurtHp < 0 || request.HurtArmyHp < 0) refuse(战斗生命值错误);
      const auto& config = known<ConfigBankNew>(lineups::end(player, ETeamType::长安夺宝, request.BattleKey));
      const bool inTime = isAtWar(signUpOf(player));  // false: the war is over, but the player still gets gold for his damage
      const auto toWall =
          inTime && request.State == 1 ? strongholdOf(player, config).Hp : std::min(request.HurtHp, config.TotalHp);
      const auto harm = toWall + std::min(request.HurtArmyHp, config.TotalArmy);
      if (inTime) {
        // Stores the sign-up of a simulated leader, so that the clan stays in the war if a player becomes its leader.
        player.world.of<TreasureWar>().ByClan[player.base.GuildUid] = signUpOf(player);
        zoneOf(player)[config.Id] += toWall;
        raiderOf(player).Harm += harm;
      }
      const CLS_AwardItem gold{.Type = EAwardType::金币, .Count = goldFor(player, harm)};
      player.gain(gold);
      return G2C_Bank_WarZoneBalance{{gold}};
    }),
    answer([](Player& player, const C2G_Bank_WarZoneAward& request) {
      const auto* box = row<ConfigBankTotalDmg>(request.ConfigID);
      if (!box || box->Difficulty != difficulty) refuse(配置ID错误);
      auto& opened = player.of<Raider>().Boxes;
      const auto harm = countriesOf(player.world).at(std::size_t(countryOf(player) - 1)).HurtHp;
      if (harm < box->TotalDmg || std::ranges::count(opened, box->Id)) refuse(活动奖励条件未达成);
      opened.push_back(box->Id);
      return G2C_Bank_WarZoneAward{player.give(box->Award), boxesOf(player)};
    }),

    answer([](Player& player, const C2G_Bank_Top& request) { return topOf(player.world, request.WarZoneID); }),
    answer([](Player& player, const C2G_Bank_TopCountry&) {
      auto countries = countriesOf(player.world);
      rank(countries);
      return G2C_Bank_TopCountry{countries};
    }),
};

}  // namespace

const ConfigBankActive* warBonusOf(Player& player) {
  const auto& tiers = table<ConfigBankActive>();
  const auto won = std::size_t(player.of<Raider>().BanditWins);
  return won > 0 ? &tiers[std::min(won, tiers.size()) - 1] : nullptr;
}

void changan::turnTo(World& world, EBankState phase) {
  int begun = 0;  // start of the phase, in seconds after the end of the last war
  for (const auto& pause : pauses) {
    if (pause.phase == phase) break;
    begun = pause.ends;
  }
  if (phase == EBankState::正式阶段) begun += secondsOfWarmUp;
  auto& war = world.of<TreasureWar>();
  war.Ended = DateTime::Now().AddSeconds(-begun);
  if (phase != EBankState::正式阶段) war.ByClan.eraseIf([](const auto& clan) { return isAtWar(clan.second); });
}
