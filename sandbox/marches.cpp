// Armies on the exile maps. Their battles are decided by strength alone.
#include <cmath>

#include "answers.h"
#include "cheats.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "engine/split.h"
#include "exile.h"
#include "fief.h"
#include "mails.h"
#include "tables.h"
#include "wares.h"

using enum EExileArmyState;
using namespace exile;

namespace {

constexpr int diggingSeconds = 120;

struct ExileArmies {
  std::vector<Army> All;
};
struct ExileArmyIds {
  std::int64_t Last{};
};

bool goesOut(EExileArmyState state) {
  return state == 进攻途中 || state == 支援途中 || state == 侦查途中 || state == 摸金寻宝出征途中;
}
bool goesHome(EExileArmyState state) {
  return state == 进攻撤回途中 || state == 支援撤回途中 || state == 侦查撤回途中 || state == 摸金寻宝撤回途中;
}

EExileArmyState wayHome(EExileArmyState state) {
  return state >= 摸金寻宝出征途中 ? 摸金寻宝撤回途中
         : state >= 侦查途中       ? 侦查撤回途中
         : state >= 支援途中       ? 支援撤回途中
                                   : 进攻撤回途中;
}

double secondsOf(Player& player, const CLS_ExileInfoArmyAtt& army, std::int32_t toState, std::int32_t toMap) {
  const auto leg = [](CLS_Vector2 from, CLS_Vector2 to) {
    const double length = std::hypot(to.X - from.X, to.Y - from.Y);
    if (!(length < 1000)) refuse(EProtocolResult::失败);
    return std::floor(length / std::stod(constant(EGlobalId::流亡军地图内速度)));
  };
  const auto home = baseOf(player).ExileIndex;
  const int maps = std::abs(home.StateIndex / slotsOnMap - toMap);
  const double share =
      army.ArmyState == 侦查途中 || army.ArmyState == 侦查撤回途中 ? number(EGlobalId::流亡军侦查时间比例) / 1e4 : 1;
  if (home.StateId == toState && maps == 0) return share * leg(army.VectorMy, army.VectorOpp);
  const int unseen =
      splitInts(row<ConfigState>(home.StateId)->DistancesTime, '|').at(std::size_t(toState - 1)) +
      (maps ? number(EGlobalId::流亡军地图编号切换基础时间) + maps * number(EGlobalId::流亡军地图编号切换计算时间) : 0);
  const bool back = goesHome(army.ArmyState);
  return share * (leg(back ? army.VectorOpp : army.VectorMy, army.VectorMyExit) + unseen +
                  leg(army.VectorOppEntry, back ? army.VectorMy : army.VectorOpp));
}

void begin(CLS_ExileInfoArmyAtt& army, EExileArmyState state, double seconds) {
  army.ArmyState = state;
  army.DtStart = DateTime::Now();
  army.DtEnd = army.DtStart.AddSeconds(seconds);
}

// Who is recalled on his way has only as far to go as he has come.
void turnHome(Player& player, CLS_ExileInfoArmyAtt& army) {
  const bool hunts = army.ArmyType == EExileArmyType::摸金寻宝队伍;
  const auto now = DateTime::Now();
  const double saved = goesOut(army.ArmyState) ? std::max((army.DtEnd - now).TotalSeconds(), 0.) : 0;
  const auto& base = army.InfoSimpleOpp.ExileIndex;
  army.ArmyState = wayHome(army.ArmyState);
  army.DtStart = now.AddSeconds(-saved);
  army.DtEnd = army.DtStart.AddSeconds(hunts ? secondsOf(player, army, army.ThuntPosOpp.StateId, army.ThuntPosOpp.MapIndex)
                                             : secondsOf(player, army, base.StateId, base.StateIndex / slotsOnMap));
}

// To the player, and to whom the army concerns.
void tellOf(Player& player, const CLS_ExileInfoArmyAtt& army) {
  for (auto& general : player.warriors)
    general.InExileAtt = std::ranges::any_of(armiesOf(player), [&](const Army& each) {
      return std::ranges::any_of(each.Info.DictWarriorUid, [&](const auto& slot) { return slot.second == general.Id; });
    });
  tellExile(player);
  if (auto* other = player.world.find(army.InfoSimpleOpp.Puid); other && other->client) tellExile(*other);
}

std::int64_t spoilsOf(const Player& lord) { return 200 * lord.base.Level; }  // of each resource; he doesn't miss them

void plunder(Player& player, const CLS_ExileInfoArmyAtt& army, Player& victim) {
  const auto power = powerOf(generalsOf(player, army.DictWarriorUid));
  const bool won = player.of<Cheats>().WinsOnMap || power >= victim.combatPower();
  CLS_MailInfoDetails report{.MailInfo = {.MailType = won ? EMailType::战报邮件流亡军进攻胜利 : EMailType::战报邮件流亡军进攻失败,
                                          .Title = "掠夺" + victim.base.Name},  // plundering ...
                             .Body = won ? "我军得胜，满载而归。" : "敌军势大，我军无功而返。",  // home with spoils, or without
                             .ListBattle = {{roleOf(player, power, won), roleOf(victim, victim.combatPower(), !won)}}};
  if (victim.client)
    post(victim, {.MailInfo = {.MailType = won ? EMailType::战报邮件流亡军防守失败 : EMailType::战报邮件流亡军防守胜利,
                               .Title = player.base.Name + "来袭"},  // ... attacks
                  .ListBattle = report.ListBattle});
  if (won)
    for (const auto kind : {EAwardType::木材, EAwardType::铁矿, EAwardType::粮草})
      report.listAward.push_back({.Type = kind, .Count = spoilsOf(victim)});
  for (const auto& spoil : report.listAward) player.gain(spoil);
  report.MailInfo.Got = true;
  post(player, report);
}

void scout(Player& player, Player& lord) {
  const auto base = baseOf(lord);
  const auto fort = fief::levelOf(player, EBuildingType::要塞);
  CLS_MailInfoScout news{base.Puid, base.Name, lord.base.StateId, base.HeadIndex, base.Level, base.GuildName, base.ExileIndex,
                         fort >= 10 ? 4 : fort >= 7 ? 3 : 2, 300 * base.Level, lord.combatPower(),
                         spoilsOf(lord), spoilsOf(lord), spoilsOf(lord)};
  for (const auto& general : lord.warriors)
    if (const auto slot = std::int32_t(news.DictWarrior.size()); slot < 6) news.DictWarrior[slot] = general;
  post(player, {.MailInfo = {.MailType = EMailType::侦查邮件侦查成功, .Title = "侦查" + base.Name},
                .ListScout = {news}});  // scouting ...
}

// What it does when its time is up.
void goOn(Player& player, Army& army) {
  auto& info = army.Info;
  Player* other = player.world.find(info.InfoSimpleOpp.Puid);
  switch (info.ArmyState) {
    case 进攻途中: return begin(info, 进攻战斗中, number(EGlobalId::流亡军战斗动画时间));
    case 摸金寻宝出征途中: return begin(info, 摸金寻宝战斗中, number(EGlobalId::流亡军战斗动画时间));
    case 支援途中: info.ArmyState = 支援驻扎中; return;
    case 摸金寻宝战斗中:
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
  const int stays = army.Info.ArmyState == 支援驻扎中 ? 60 * number(EGlobalId::流亡军支援持续时间单位分钟) : 0;
  return DateTime::Now() >= army.Info.DtEnd.AddSeconds(stays);
}

const EverySecond marching([](Player& player) {
  auto& armies = armiesOf(player);
  const auto due = std::ranges::find_if(armies, isDue);
  if (due == armies.end()) return;
  const auto before = due->Info;
  if (goesHome(before.ArmyState)) armies.erase(due);
  else goOn(player, *due);
  tellOf(player, before);
});

CLS_ExileInfoArmyAtt& armyWith(Player& player, std::int64_t uid) {
  for (auto& army : armiesOf(player))
    if (army.Info.ArmyUid == uid) return army.Info;
  refuse(EProtocolResult::流亡军队伍ID错误);
}

bool areFriends(const Player& one, const Player& other) {
  return one.base.GuildUid != 0 && one.base.GuildUid == other.base.GuildUid;
}

constexpr std::int64_t ofTour = -1;  // a new player's first attack names nobody

Player* anyStranger(const Player& player) {
  for (const auto& [id, other] : player.world.players)
    if (other.get() != &player && !areFriends(player, *other)) return other.get();
  return nullptr;
}

template <class Request>
void marchOn(Player& player, const Request& request, EExileArmyState state) {
  using enum EProtocolResult;
  Player* other = request.PuidOpp == ofTour ? anyStranger(player) : player.world.find(request.PuidOpp);
  if (!other) refuse(流亡军进攻目标为空);
  if (other == &player) refuse(流亡军不能进攻自己);
  if (areFriends(player, *other) != (state == 支援途中))
    refuse(state == 支援途中 ? 流亡军只能支援同势力玩家 : 流亡军不能进攻已方);
  auto army = armyOf(request, state);
  army.InfoSimpleOpp = baseOf(*other);
  setOut(player, army, army.InfoSimpleOpp.ExileIndex.StateId, army.InfoSimpleOpp.ExileIndex.StateIndex / slotsOnMap);
}

const Answers marches{
    answer(
        [](Player& player, const C2G_Exile_Attack& request) { return marchOn(player, request, 进攻途中), G2C_Exile_Attack{}; }),
    answer(
        [](Player& player, const C2G_Exile_Assist& request) { return marchOn(player, request, 支援途中), G2C_Exile_Assist{}; }),
    answer([](Player& player, const C2G_Exile_Scout& request) { return marchOn(player, request, 侦查途中), G2C_Exile_Scout{}; }),

    answer([](Player& player, const C2G_Exile_Return& request) {
      auto& army = armyWith(player, request.ArmyUid);
      if (!goesOut(army.ArmyState) && army.ArmyState != 支援驻扎中 && army.ArmyState != 摸金寻宝驻扎中)
        refuse(EProtocolResult::流亡军只能召回出征中的队伍);
      turnHome(player, army);
      tellOf(player, army);
      return G2C_Exile_Return{request.ArmyUid};
    }),

    // As if it had set out so much earlier.
    answer([](Player& player, const C2G_Exile_Speedup& request) {
      auto& army = armyWith(player, request.ArmyUid);
      if (!goesOut(army.ArmyState) && !goesHome(army.ArmyState)) refuse(EProtocolResult::流亡军只能加速出征或返回中的队伍);
      const auto saved = double(wares::use(player, int(EUseEffect::行军加速道具), {{request.ItemId, 1}}));
      army.DtStart = army.DtStart.AddMilliseconds(-saved);
      army.DtEnd = army.DtEnd.AddMilliseconds(-saved);
      tellOf(player, army);
      return G2C_Exile_Speedup{request.ArmyUid, request.ItemId};
    }),
};

}  // namespace

std::vector<Army>& exile::armiesOf(Player& player) { return player.of<ExileArmies>().All; }

OrderedMap<std::int32_t, CLS_WarriorInfo> exile::generalsOf(const Player& player,
                                                            const OrderedMap<std::int32_t, std::int64_t>& ids) {
  OrderedMap<std::int32_t, CLS_WarriorInfo> generals;
  for (const auto& [slot, id] : ids)
    if (const auto general = std::ranges::find(player.warriors, id, &CLS_WarriorInfo::Id); general != player.warriors.end())
      generals[slot] = *general;
  return generals;
}

std::int32_t exile::powerOf(const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals) {
  std::int32_t power = 0;
  for (const auto& [slot, general] : generals) power += std::int32_t(general.CombatPower);
  return power;
}

Army& exile::setOut(Player& player, CLS_ExileInfoArmyAtt army, std::int32_t toState, std::int32_t toMap) {
  using enum EProtocolResult;
  const auto fort = fief::levelOf(player, EBuildingType::要塞);
  const auto generals = generalsOf(player, army.DictWarriorUid);
  if (fort < 1) refuse(尚未建造要塞);
  if (std::ssize(armiesOf(player)) >= row<ConfigVipPrivilege>(player.base.VipLevel)->ArmyAtkNum) refuse(流亡军出征队伍达到上限);
  if (std::ranges::any_of(generals, [](const auto& slot) { return slot.second.InExileAtt; })) refuse(武将流亡军出征中);
  begin(army, army.ArmyState, secondsOf(player, army, toState, toMap));
  if (army.ArmyState == 侦查途中) player.pay(goods(fief::configOf({.Type = int(EBuildingType::要塞), .Level = fort}).SpyCost));
  else if (generals.empty()) refuse(流亡军进攻尚未编组队伍);
  army.ArmyUid = ++player.world.of<ExileArmyIds>().Last;
  auto& gone = armiesOf(player).emplace_back(Army{army});
  tellOf(player, army);
  return gone;
}
