// The players' armies on the exile maps. Their combat power decides who wins a battle.
#include "rules/marches.h"

#include <cmath>

#include "answers.h"
#include "cheats.h"
#include "constants.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "exile.h"
#include "fief.h"
#include "friends.h"
#include "generals.h"
#include "mails.h"
#include "simulated_players.h"
#include "tables.h"
#include "wares.h"

using enum EExileArmyState;
using namespace exile;

namespace {

// How long an army stays at a treasure that it has seized, before it digs and goes home.
constexpr int diggingSeconds = 120;

struct ExileArmies {
  std::vector<Army> All;
};
// Belongs to the world, not to a player, so the ids of armies are unique across all players.
struct ExileArmyIds {
  std::int64_t Last{};
};

// Relies on the numeric order of the states: attack, help, scouting, treasure hunt. It tests the
// highest group first, and whatever remains is an attack. A new state must be placed within its
// group, or its army would return as a different kind.
EExileArmyState wayHome(EExileArmyState state) {
  return state >= 摸金寻宝出征途中 ? 摸金寻宝撤回途中
         : state >= 侦查途中       ? 侦查撤回途中
         : state >= 支援途中       ? 支援撤回途中
                                   : 进攻撤回途中;
}

// Returns how long the whole march takes in the army's current state. The state decides the
// direction and whether the shorter or longer time of scouts applies, so set it before calling
// this.
int secondsOf(Player& player, const CLS_ExileInfoArmyAtt& army) {
  using enum EGlobalId;
  const auto home = baseOf(player).ExileIndex, base = army.InfoSimpleOpp.ExileIndex;
  // The target of a treasure hunt is a place on a map and comes from `ThuntPosOpp`. Other armies
  // march to the base of a player.
  const bool hunts = army.ArmyType == EExileArmyType::摸金寻宝队伍;
  const int toState = hunts ? army.ThuntPosOpp.StateId : base.StateId;
  // Integer division turns a position within a state into the number of its map. If a map had 10
  // slots, position 23 would be on map 2.
  const int toMap = hunts ? army.ThuntPosOpp.MapIndex : base.StateIndex / slotsOnMap;
  const int homeMap = home.StateIndex / slotsOnMap;
  // The part of the way that lies between states and between maps. It adds to the way that is
  // measured by the coordinates on the maps.
  const int unseen =
      rules::secondsToState(known<ConfigState>(home.StateId).DistancesTime, toState) +
      rules::secondsBetweenMaps(homeMap, toMap, number(流亡军地图编号切换基础时间), number(流亡军地图编号切换计算时间));
  rules::MarchRoute route{army.VectorMy, army.VectorMyExit, army.VectorOppEntry, army.VectorOpp};
  if (rules::isReturning(army.ArmyState)) std::swap(route.start, route.end);
  const int seconds = route.seconds(home.StateId == toState && homeMap == toMap, unseen, decimal(流亡军地图内速度));
  const bool scouts = army.ArmyState == 侦查途中 || army.ArmyState == 侦查撤回途中;
  return scouts ? rules::scoutingSeconds(seconds, number(流亡军侦查时间比例)) : seconds;
}

// Sets state and times together, because isDue() compares `DtEnd` with the clock to find out when
// this state is over.
void begin(CLS_ExileInfoArmyAtt& army, EExileArmyState state, double seconds) {
  army.ArmyState = state;
  army.DtStart = DateTime::Now();
  army.DtEnd = army.DtStart.AddSeconds(seconds);
}

// Sends an army home. An army that hasn't reached its target yet has a shorter way home.
void turnHome(Player& player, CLS_ExileInfoArmyAtt& army) {
  const auto now = DateTime::Now();
  // Must come before the change of state, since a returning army no longer counts as going out. An
  // army that is due or already at its target saves nothing and needs the full time.
  const double saved = rules::isGoingOut(army.ArmyState) ? std::max((army.DtEnd - now).TotalSeconds(), 0.) : 0;
  army.ArmyState = wayHome(army.ArmyState);
  // Pretends that the way home began earlier. For example, if 60 of 100 seconds are left, the
  // start is 60 seconds ago and the end is 40 seconds from now, which is the time already marched.
  // secondsOf() runs after the change of state, so it calculates the return.
  army.DtStart = now.AddSeconds(-saved);
  army.DtEnd = army.DtStart.AddSeconds(secondsOf(player, army));
}

// Marks generals who are away with an army. Sends the armies' data to their owner, and to the player to whom `army` was sent.
void tellOf(Player& player, const CLS_ExileInfoArmyAtt& army) {
  // Derives the marks from the current list of armies, so call this after adding or removing an
  // army. Removing one frees its generals without further steps.
  for (auto& general : player.warriors)
    general.InExileAtt = std::ranges::any_of(armiesOf(player), [&](const Army& each) {
      return std::ranges::any_of(each.Info.DictWarriorUid, [&](const auto& slot) { return slot.second == general.Id; });
    });
  tellExile(player);
  // `army` may be a copy of an army that is already gone; only its target is needed here. The
  // target may no longer exist or may be offline.
  if (auto* other = player.world.find(army.InfoSimpleOpp.Puid); other && other->client) tellExile(*other);
}

// Starts the march without any checks; setOut() does those for players' requests. `army` must
// already have its state, target and route. The returned reference is valid until the owner's list
// of armies changes.
Army& dispatch(Player& player, CLS_ExileInfoArmyAtt army) {
  begin(army, army.ArmyState, secondsOf(player, army));
  army.ArmyUid = ++player.world.of<ExileArmyIds>().Last;
  auto& gone = armiesOf(player).emplace_back(Army{army});
  // Comes after the army has joined the list, because tellOf() reads the list to mark the
  // generals.
  tellOf(player, army);
  return gone;
}

// Returns how much of a resource an army can plunder. The victim's warehouse protects a part of his resources. Simulated lords
// have no resources, so the amount only depends on their level.
std::int64_t spoilsOf(Player& victim, EAwardType kind) {
  // The limit applies to each resource separately. A lord of level 20 loses at most 4000 of each.
  const std::int64_t most = 200 * victim.base.Level;
  if (isSimulated(victim)) return most;
  constexpr auto warehouse = EBuildingType::仓库;
  const auto safe = fief::configOf({.Type = int(warehouse), .Level = fief::levelOf(victim, warehouse)}).CapacitySafe;
  // For example, with 10,000 owned and 7000 protected, a lord of level 20 can lose 3000. With only
  // 5000 owned the difference is negative and becomes 0.
  return std::clamp<std::int64_t>(victim.owned({.Type = kind}) - safe, 0, most);
}

// Simulated lords never have a truce, so they can be attacked at any time.
bool hasTruce(Player& lord) { return !isSimulated(lord) && lord.of<NewcomersTruce>().holds(); }

bool areClanMates(const Player& one, const Player& other) {
  // 0 means no clan. Without the first test, two players without a clan would count as clan mates.
  return one.base.GuildUid != 0 && one.base.GuildUid == other.base.GuildUid;
}

// A player can only help members of his own clan, and can't attack or scout them.
bool canMarchOn(const Player& player, const Player& other, EExileArmyState state) {
  const bool helps = state == 支援途中 || state == 支援驻扎中;
  // Both sides must match: help needs a common clan, and other marches need that there is none.
  // The state of stationed helpers is included because followClans() asks about them too.
  return helps == areClanMates(player, other);
}

// Only counts an army that has arrived. Help that is still on its way doesn't take part in a
// battle.
bool helps(const Army& army, const Player& lord) {
  return army.Info.ArmyState == 支援驻扎中 && army.Info.InfoSimpleOpp.Puid == lord.id();
}

std::int32_t sumOf(EPassiveType attribute, const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals) {
  float all = 0;
  for (const auto& [slot, general] : generals) all += general.CombatProperty.get(int(attribute));
  // Adds up the fractions first and cuts them off once, at the end.
  return std::int32_t(all);
}

struct Force {
  std::int32_t power{}, soldiers{};
};
Force forceOf(const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals) {
  return {powerOf(generals), sumOf(EPassiveType::兵力, generals)};
}

// Returns the strength of a lord's defence, including the soldiers in his fort and the armies that help him.
Force defenceOf(Player& lord) {
  auto all = forceOf(generalsOf(lord, guardOf(lord)));
  const auto garrison = garrisonOf(lord);
  // The division rounds down, so a garrison smaller than `soldiersPerPower` adds soldiers but no
  // power.
  all = {all.power + garrison / generals::soldiersPerPower, all.soldiers + garrison};
  // An army is stored with its owner, not with the lord it helps, so this has to search all
  // players. The generals' ids also belong to the owner, hence `*other` below.
  for (const auto& [id, other] : lord.world.players)
    for (const auto& army : armiesOf(*other)) {
      if (!helps(army, lord)) continue;
      const auto help = forceOf(generalsOf(*other, army.Info.DictWarriorUid));
      all = {all.power + help.power, all.soldiers + help.soldiers};
    }
  return all;
}

// Lists a player once even if several of his armies help, so he gets one report per battle.
std::vector<Player*> helpersOf(Player& lord) {
  std::vector<Player*> helpers;
  for (const auto& [id, other] : lord.world.players)
    if (std::ranges::any_of(armiesOf(*other), [&](const Army& army) { return helps(army, lord); }))
      helpers.push_back(other.get());
  return helpers;
}

// Describes `lord` as `player` sees him. The fort of the scouting player decides how much the
// report contains: below level 7 only the general data and strength, from 7 also the resources
// that can be plundered, and from 10 also the generals on guard.
CLS_MailInfoScout scoutedBy(Player& player, Player& lord) {
  const auto base = baseOf(lord);
  const auto defence = defenceOf(lord);
  const auto fort = fief::levelOf(player, EBuildingType::要塞);
  CLS_MailInfoScout news{.Uid = base.Puid,
                         .Name = base.Name,
                         .StateId = lord.base.StateId,
                         .HeadIndex = base.HeadIndex,
                         .Level = base.Level,
                         .GuildName = base.GuildName,
                         .ExileIndex = base.ExileIndex,
                         .ScoutLevel = fort >= 10  ? 4
                                       : fort >= 7 ? 3
                                                   : 2,
                         .Soldier = defence.soldiers,
                         .CombatPower = defence.power};
  if (news.ScoutLevel >= 3) {
    news.UnsafeWood = spoilsOf(lord, EAwardType::木材);
    news.UnsafeIron = spoilsOf(lord, EAwardType::铁矿);
    news.UnsafeFood = spoilsOf(lord, EAwardType::粮草);
  }
  if (news.ScoutLevel >= 4) news.DictWarrior = generalsOf(lord, guardOf(lord));
  return news;
}

// Scouts a lord and mails a report to both players. Lords with a much higher level catch the scouts.
void scout(Player& player, Player& lord) {
  constexpr int outOfReach = 15;  // difference between the levels
  // For example, a player of level 10 is caught by a lord of level 25, but not by one of level 24.
  const bool caught = lord.base.Level >= player.base.Level + outOfReach;
  post(player, {.MailInfo = {.MailType = caught ? EMailType::侦查邮件侦查失败 : EMailType::侦查邮件侦查成功,
                             .Title = "侦查" + lord.base.Name},  // title: scouting LORD
                .ListScout = {scoutedBy(player, lord)}});
  // The scouted lord gets a report about the scouting player in return, and its detail depends on
  // his own fort.
  post(lord,
       {.MailInfo = {.MailType = EMailType::侦查邮件被侦查, .Title = player.base.Name + "的斥候"},  // title: scouts of PLAYER
        .ListScout = {scoutedBy(lord, player)}});
}

// A plundered simulated player takes revenge: he scouts and attacks the player. A simulated member of the player's clan sends an
// army to help the player. If this army would arrive after the attack, the attack is delayed.
void strikeBack(Player& victim, Player& player, const CLS_ExileInfoArmyAtt& army) {
  const auto send = [&](Player& lord, EExileArmyState state, CLS_Vector2 from) -> CLS_ExileInfoArmyAtt* {
    // A lord who already has an army out sends no other, so repeated plundering doesn't pile up
    // armies.
    if (!armiesOf(lord).empty()) return nullptr;
    // Calls dispatch() directly, so the rules of setOut() about the fort, the number of armies and
    // busy generals don't apply here.
    return &dispatch(lord, {.DictWarriorUid = guardOf(lord),
                            .InfoSimpleOpp = baseOf(player),
                            .ArmyState = state,
                            .VectorMy = from,
                            .VectorMyExit = army.VectorMyExit,
                            .VectorOpp = army.VectorMy,
                            .VectorOppEntry = army.VectorOppEntry})
                .Info;
  };
  scout(victim, player);
  auto* attack = send(victim, 进攻途中, army.VectorOpp);
  const auto lords = simulatedPlayers(player.world);
  const auto friendly = std::ranges::find_if(lords, [&](const Player* lord) { return areClanMates(*lord, player); });
  const auto* support = friendly != lords.end() ? send(**friendly, 支援途中, army.VectorMyExit) : nullptr;
  // Either army may be missing, if its lord was busy or the player has no simulated clan mate. The
  // attack then keeps its own time.
  if (!attack || !support || support->DtEnd <= attack->DtEnd) return;
  const auto wait = support->DtEnd - attack->DtEnd;
  // Moves start and end by the same time, so the march doesn't get longer. If the attack would
  // arrive after 60 seconds and the help after 90, both now arrive after 90. An arriving attack
  // first enters 进攻战斗中, which gives the help a chance to be stationed before plunder() adds up the
  // defence.
  attack->DtStart = attack->DtStart + wait;
  attack->DtEnd = support->DtEnd;
  // dispatch() has already sent the earlier times to the player, so he needs the new ones.
  tellExile(player);
}

// Gives the player the plundered resources, at most as many as his army can carry (`room`). Simulated victims lose nothing.
std::vector<CLS_AwardItem> loot(Player& player, std::int64_t room, Player& victim, CLS_MailInfoBattleRole& report) {
  std::vector<CLS_AwardItem> spoils;
  // The pairs hold references into the report, so assigning to `lost` below fills in the victim's
  // losses.
  const std::pair<EAwardType, std::int64_t&> losses[]{
      {EAwardType::木材, report.LostWood}, {EAwardType::铁矿, report.LostIron}, {EAwardType::粮草, report.LostFood}};
  for (const auto& [kind, lost] : losses) {
    // The resources share the room in this order. With room for 5000 and spoils of 4000 wood, 3000
    // iron and 3000 food, the army takes 4000 wood, 1000 iron and no food.
    const CLS_AwardItem spoil{.Type = kind, .Count = std::min(spoilsOf(victim, kind), room)};
    if (!isSimulated(victim)) victim.pay({spoil});
    lost = spoil.Count;
    room -= spoil.Count;
    // Leaves out empty amounts, so an empty result means that nothing was taken. The texts of the
    // reports depend on this.
    if (spoil.Count > 0) spoils.push_back(spoil);
    player.gain(spoil);
  }
  return spoils;
}

void plunder(Player& player, const CLS_ExileInfoArmyAtt& army, Player& victim) {
  const auto helpers = helpersOf(victim);
  const auto attackers = generalsOf(player, army.DictWarriorUid);
  // Both strengths are fixed before any loot moves, and nothing here is random. At equal power the
  // attacker wins.
  const auto attack = forceOf(attackers), defence = defenceOf(victim);
  const bool won = player.of<Cheats>().WinsOnMap || attack.power >= defence.power, helped = !helpers.empty();
  CLS_MailInfoBattle battle{roleOf(player, attack.power, attack.soldiers, won),
                            roleOf(victim, defence.power, defence.soldiers, !won)};
  // loot() also writes the losses into `battle`, so it must run before the reports below copy
  // `battle`.
  const auto spoils =
      won ? loot(player, sumOf(EPassiveType::负重, attackers), victim, battle.RoleDef) : std::vector<CLS_AwardItem>{};
  using enum EMailType;
  // `Got` is set because loot() has already given the resources to the player. Otherwise he could
  // claim them a second time from the mail.
  CLS_MailInfoDetails report{.MailInfo = {.MailType = helped ? (won ? 战报邮件流亡军进攻支援胜利 : 战报邮件流亡军进攻支援失败)
                                                             : (won ? 战报邮件流亡军进攻胜利 : 战报邮件流亡军进攻失败),
                                          .Title = "掠夺" + victim.base.Name,  // title: plundering VICTIM
                                          .Got = true},
                             // text: we lost, we won but found nothing to take, or we won
                             .Body = !won             ? "敌军势大，我军无功而返。"
                                     : spoils.empty() ? "我军得胜，但未能掠得物资。"
                                                      : "我军得胜，满载而归。",
                             .listAward = spoils,
                             .ListBattle = {battle}};
  post(player, report);
  // The types are reversed for the defending side: a won attack is a lost defence. A simulated
  // victim gets no mail but may strike back, though not while the attacker still has a truce.
  if (!isSimulated(victim))
    post(victim, {.MailInfo = {.MailType = helped ? (won ? 战报邮件流亡军支援失败 : 战报邮件流亡军支援胜利)
                                                  : (won ? 战报邮件流亡军防守失败 : 战报邮件流亡军防守胜利),
                               .Title = player.base.Name + "来袭"},  // title: PLAYER attacks
                  // text for the victim: we won, we lost but kept all resources, or we lost
                  .Body = !won             ? "守军已击退来犯之敌。"
                          : spoils.empty() ? "守军不敌，所幸物资无损。请在要塞中布置守军。"
                                           : "守军不敌，城中物资被掠走。请在要塞中布置守军。",
                  .ListBattle = {battle}});
  else if (won && !hasTruce(player)) strikeBack(victim, player, army);
  for (auto* helper : helpers)
    if (!isSimulated(*helper))
      post(*helper, {.MailInfo = {.MailType = won ? 战报邮件流亡军支援失败 : 战报邮件流亡军支援胜利,
                                  .Title = "支援" + victim.base.Name},                       // title: helping VICTIM
                     .Body = won ? "我军与守军力战不敌。" : "我军协助守军，击退来犯之敌。",  // text: helpers lost, or won
                     .ListBattle = {battle}});
}

// Starts an army's next activity when the current one is over. For example, an army that has dug for treasure marches home.
void goOn(Player& player, Army& army) {
  // A case that returns has given the army a new state to stay in. A case that breaks is finished,
  // and the army turns home at the end.
  auto& info = army.Info;
  // Null if the target's player no longer exists. The army then goes home without a battle or a
  // report.
  Player* other = player.world.find(info.InfoSimpleOpp.Puid);
  switch (info.ArmyState) {
    case 进攻途中: return begin(info, 进攻战斗中, number(EGlobalId::流亡军战斗动画时间));
    case 摸金寻宝出征途中: return begin(info, 摸金寻宝战斗中, number(EGlobalId::流亡军战斗动画时间));
    // Keeps `DtEnd` as the time of arrival, because isDue() counts the stay from there.
    case 支援途中: info.ArmyState = 支援驻扎中; return;
    case 摸金寻宝战斗中:
      // If the army can't seize the place, it goes home at once without digging.
      if (hunt::seize(player, army)) return begin(info, 摸金寻宝驻扎中, diggingSeconds);
      break;
    case 摸金寻宝驻扎中: hunt::dig(player, army); break;
    case 进攻战斗中:
      if (other) plunder(player, info, *other);
      break;
    case 侦查途中:
      if (other) scout(player, *other);
      break;
    default: break;
  }
  turnHome(player, info);
}

bool isDue(const Army& army) {
  // The setting is in minutes. A value of 30 would keep helpers for 1800 seconds after their
  // arrival; other states end exactly at `DtEnd`.
  const int stays = army.Info.ArmyState == 支援驻扎中 ? 60 * number(EGlobalId::流亡军支援持续时间单位分钟) : 0;
  return DateTime::Now() >= army.Info.DtEnd.AddSeconds(stays);
}

// Handles at most one due army per call, because erasing one moves the others in the list. Further
// due armies follow in the next calls.
void march(Player& player) {
  auto& armies = armiesOf(player);
  const auto due = std::ranges::find_if(armies, isDue);
  if (due == armies.end()) return;
  // A copy, because the army is erased or changed before tellOf() needs its target.
  const auto before = due->Info;
  // A returning army that is due has arrived at home, so it ceases to exist.
  if (rules::isReturning(before.ArmyState)) armies.erase(due);
  else goOn(player, *due);
  tellOf(player, before);
}

// Moves the armies of all players, including those who are offline.
const EverySecond marching([](Player& player) {
  // It does no harm if this runs more often than needed, because an army only acts when it is due.
  for (const auto& [id, lord] : player.world.players) march(*lord);
});

// Only searches the player's own armies, so the id of another player's army is refused like an
// unknown one.
Army& armyWith(Player& player, std::int64_t uid) {
  for (auto& army : armiesOf(player))
    if (army.Info.ArmyUid == uid) return army;
  refuse(EProtocolResult::流亡军队伍ID错误);
}

// During the tutorial, the client sends this instead of a player's id. The server then chooses the target.
constexpr std::int64_t tutorialTarget = -1;

// Returns the first player who is neither a clan mate nor a friend and has no truce, or null if
// there is none, which marchOn() refuses.
Player* anyStranger(Player& player) {
  for (const auto& [id, other] : player.world.players)
    if (other.get() != &player && !areClanMates(player, *other) && !isFriend(player, *other) && !hasTruce(*other))
      return other.get();
  return nullptr;
}

// Shared by attack, help and scouting; `state` selects the rules. The checks run before setOut(),
// where a scout's cost is paid, so a refused target costs nothing.
template <class Request>
void marchOn(Player& player, const Request& request, EExileArmyState state) {
  using enum EProtocolResult;
  Player* other = request.PuidOpp == tutorialTarget ? anyStranger(player) : player.world.find(request.PuidOpp);
  if (!other) refuse(流亡军进攻目标为空);
  if (other == &player) refuse(流亡军不能进攻自己);
  if (!canMarchOn(player, *other, state)) refuse(state == 支援途中 ? 流亡军只能支援同势力玩家 : 流亡军不能进攻已方);
  // A truce only prevents attacks. Its holder can still be scouted or helped.
  if (state == 进攻途中 && hasTruce(*other)) refuse(敌方城池在攻击保护期内);
  auto army = armyOf(request, state);
  army.InfoSimpleOpp = baseOf(*other);
  setOut(player, army);
  // Comes after setOut(), so a refused attack doesn't touch the truce. A normal attack replaces
  // the attacker's truce with one made from the current time, while the attack of the tutorial
  // sets a fresh default one.
  if (state == 进攻途中)
    player.of<NewcomersTruce>() = request.PuidOpp == tutorialTarget ? NewcomersTruce() : NewcomersTruce{DateTime::Now()};
}

const Answers marches{
    answer(
        [](Player& player, const C2G_Exile_Attack& request) { return marchOn(player, request, 进攻途中), G2C_Exile_Attack{}; }),
    answer(
        [](Player& player, const C2G_Exile_Assist& request) { return marchOn(player, request, 支援途中), G2C_Exile_Assist{}; }),
    answer([](Player& player, const C2G_Exile_Scout& request) { return marchOn(player, request, 侦查途中), G2C_Exile_Scout{}; }),

    answer([](Player& player, const C2G_Exile_Return& request) {
      auto& army = armyWith(player, request.ArmyUid);
      const auto state = army.Info.ArmyState;
      // An army can be called back on its way out, while it helps or while it digs. A battle can't
      // be interrupted, and a returning army is already coming home.
      if (!rules::isGoingOut(state) && state != 支援驻扎中 && state != 摸金寻宝驻扎中)
        refuse(EProtocolResult::流亡军只能召回出征中的队伍);
      exile::recall(player, army);
      return G2C_Exile_Return{request.ArmyUid};
    }),

    // Speeds up a march by moving its start and its end to earlier times.
    answer([](Player& player, const C2G_Exile_Speedup& request) {
      auto& army = armyWith(player, request.ArmyUid).Info;
      // Checked before wares::use(), so a refused request doesn't use up the item.
      if (!rules::isMarching(army.ArmyState)) refuse(EProtocolResult::流亡军只能加速出征或返回中的队伍);
      const auto saved = double(wares::use(player, int(EUseEffect::行军加速道具), {{request.ItemId, 1}}));
      // `saved` is in milliseconds. Moving both times keeps the length of the march, so the army
      // jumps ahead on its way: a march from second 0 to 100 that saves 30 seconds runs from -30
      // to 70. If the end is then in the past, the army is due at the next check.
      army.DtStart = army.DtStart.AddMilliseconds(-saved);
      army.DtEnd = army.DtEnd.AddMilliseconds(-saved);
      tellOf(player, army);
      return G2C_Exile_Speedup{request.ArmyUid, request.ItemId};
    }),
};

}  // namespace

std::vector<Army>& exile::armiesOf(Player& player) { return player.of<ExileArmies>().All; }

// Returns copies, so callers can change them without touching the player's generals. Ids that the
// player no longer has are left out, and the result may be empty.
OrderedMap<std::int32_t, CLS_WarriorInfo> exile::generalsOf(Player& player, const OrderedMap<std::int32_t, std::int64_t>& ids) {
  OrderedMap<std::int32_t, CLS_WarriorInfo> generals;
  for (const auto& [slot, id] : ids)
    if (const auto* general = generals::find(player, id)) generals[slot] = *general;
  return generals;
}

std::int32_t exile::powerOf(const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals) {
  std::int32_t power = 0;
  for (const auto& [slot, general] : generals) power += std::int32_t(general.CombatPower);
  return power;
}

void exile::recall(Player& player, Army& army) {
  // Comes first, while the army's state still shows what it was doing; turnHome() replaces the
  // state. tellOf() comes last, so that the clients get the new times.
  hunt::leave(player, army);
  turnHome(player, army.Info);
  tellOf(player, army.Info);
}

// Calls back armies whose march is no longer allowed because clans have changed: help for someone
// who has left the clan, or an attack on someone who has joined it.
void exile::followClans(World& world) {
  for (const auto& [id, lord] : world.players)
    for (auto& army : armiesOf(*lord)) {
      const auto& info = army.Info;
      const auto* other = world.find(info.InfoSimpleOpp.Puid);
      // Battles under way are fought to the end, and returning armies need no change.
      const bool matters = rules::isGoingOut(info.ArmyState) || info.ArmyState == 支援驻扎中;
      if (matters && other && !canMarchOn(*lord, *other, info.ArmyState)) recall(*lord, army);
    }
}

Army& exile::setOut(Player& player, const CLS_ExileInfoArmyAtt& army) {
  using enum EProtocolResult;
  const auto fort = fief::levelOf(player, EBuildingType::要塞);
  // Contains only generals that the player still has, so the test for an empty army below also
  // catches outdated ids.
  const auto generals = generalsOf(player, army.DictWarriorUid);
  if (fort < 1) refuse(尚未建造要塞);
  // The new army isn't in the list yet: with a limit of 2, the third is refused.
  if (std::ssize(armiesOf(player)) >= player.privileges().ArmyAtkNum) refuse(流亡军出征队伍达到上限);
  // Relies on the marks that tellOf() renews whenever an army leaves, changes or comes home. They
  // keep a general from being in two armies.
  for (const auto& [slot, general] : generals)
    if (general.InExileAtt) refuse(武将流亡军出征中, general.MarkName);
  // Scouts cost resources instead of needing generals; the price depends on the level of the fort.
  // The payment comes after the other checks, so a refusal by them costs nothing.
  if (army.ArmyState == 侦查途中) player.pay(goods(fief::configOf({.Type = int(EBuildingType::要塞), .Level = fort}).SpyCost));
  else if (generals.empty()) refuse(流亡军进攻尚未编组队伍);
  return dispatch(player, army);
}
