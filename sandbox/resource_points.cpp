// Resource points on the world map, where armies gather resources. When an army leaves or loses its point, its player gets the
// gathered resources by mail.
#include "resource_points.h"

#include <algorithm>

#include "answers.h"
#include "constants.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "generals.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/world/Grab.h"
#include "simulated_players.h"
#include "spoils.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

struct HeldPoints {
  OrderedMap<std::int32_t, CLS_Grab_ArmyInfo> ById;
  std::vector<std::int32_t> Visited;  // ids of points that simulated players have occupied; they do so only once per point
};

struct PointAttempts {
  DateTime Day{0};
  std::int32_t Bought{}, Left{};
  std::int32_t Target{};  // id of the resource point for which the player fights
  std::int64_t Holder{};  // id of the player whose army defends this point; 0: guards defend it
};

const ConfigMapResource& configOf(std::int32_t id) { return known<ConfigMapResource>(id, 资源点ID错误); }

PointAttempts& attemptsOf(Player& player) {
  auto& attempts = player.of<PointAttempts>();
  if (isNewDay(attempts.Day))
    attempts = {attempts.Day, 0, attemptsOfNewDay(player.privileges().MapResourceAttackNum, attempts.Left, attempts.Bought),
                attempts.Target, attempts.Holder};
  return attempts;
}

OrderedMap<std::int32_t, CLS_WarriorInfo*> armyOf(World& world, const CLS_Grab_ArmyInfo& point) {
  OrderedMap<std::int32_t, CLS_WarriorInfo*> army;
  if (auto* holder = world.find(point.PalyerId))
    for (const auto& [slot, id] : point.DictWarrior)
      if (auto* general = generals::find(*holder, id)) army[slot] = general;
  return army;
}

void leave(World& world, std::int32_t id, const Player* drivenOutBy = nullptr) {
  auto& held = world.of<HeldPoints>().ById;
  const auto point = held.get(id);
  held.erase(id);
  auto* holder = world.find(point.PalyerId);
  if (!holder) return;
  for (const auto& [slot, general] : armyOf(world, point)) general->InGrab = false;
  constexpr EAwardType kinds[]{EAwardType::银两, EAwardType::粮草, EAwardType::木材, EAwardType::铁矿};
  const auto minutes = (std::min(DateTime::Now(), point.EndTime) - point.BeginTime).TotalMinutes();
  CLS_AwardItem yield;
  // If designers have removed the point, uses the values of another point with the same resource.
  if (const auto* config = levelRow<ConfigMapResource>(id, 100))
    yield = {.Type = kinds[config->Type - 1], .Count = std::int64_t(config->ResourceValue * minutes / 30)};
  if (yield.Count == 0 && !drivenOutBy) return;
  CLS_MailInfoDetails mail{.MailInfo = {.Title = "资源采集"}, .Body = "采集部队已返回。"};
  if (drivenOutBy) mail.Body = drivenOutBy->base.Name + "夺走了资源点，" + mail.Body;  // names the player who took the point
  if (yield.Count > 0) mail.Body += "所得如下。", mail.listAward = {yield};
  post(*holder, mail);
}

void occupy(Player& player, std::int32_t id, const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals) {
  leave(player.world, id, &player);
  const auto now = DateTime::Now();
  CLS_Grab_ArmyInfo point{
      id, player.id(), player.base.Name, player.base.GuildName, {}, now, now.AddSeconds(60.0 * configOf(id).Time)};
  for (const auto& [slot, general] : generals) point.DictWarrior[slot] = general.Id;
  for (const auto& [slot, general] : armyOf(player.world, point)) general->InGrab = true;
  player.world.of<HeldPoints>().ById[id] = point;
}

// Returns a point and its holder. At first, simulated players hold one point of each resource in each region (ConfigState).
CLS_Grab_ArmyInfo pointAt(World& world, std::int32_t id) {
  auto& [held, visited] = world.of<HeldPoints>();
  if (configOf(id).Id % 100 == 10 && !std::ranges::count(visited, id)) {
    visited.push_back(id);
    const auto lords = simulatedPlayers(world);
    Player& lord = *lords[std::size_t(id / 100) % lords.size()];
    OrderedMap<std::int32_t, CLS_WarriorInfo> generals;
    for (const auto& general : lord.warriors)
      if (generals.size() < 6) generals.insert(std::int32_t(generals.size()), general);
    occupy(lord, id, generals);
  }
  if (const auto* point = held.find(id); point && point->EndTime <= DateTime::Now()) leave(world, id);
  return held.get(id, {.Id = id});
}

// Returns the points that the player's armies hold. Armies leave points that designers have removed from the tables.
std::vector<CLS_Grab_ArmyInfo> pointsOf(Player& player) {
  std::vector<CLS_Grab_ArmyInfo> own;
  for (const auto& [id, point] : player.world.of<HeldPoints>().ById)
    if (point.PalyerId == player.id()) own.push_back(point);
  std::erase_if(own, [&](const auto& point) {
    if (row<ConfigMapResource>(point.Id)) return pointAt(player.world, point.Id).PalyerId == 0;
    leave(player.world, point.Id);
    return true;
  });
  return own;
}

const EverySecond gathering{[](Player& player) { pointsOf(player); }};

const Answers resourcePointRules{
    answer([](Player& player, const C2G_Grab_List& request) {
      G2C_Grab_List reply{attemptsOf(player).Bought, attemptsOf(player).Left, {}};
      for (const auto& config : table<ConfigMapResource>())
        if (config.Id / 1000 == request.StateId && config.Type == request.Type)
          reply.ListItem.push_back(pointAt(player.world, config.Id));
      return reply;
    }),
    answer([](Player& player, const C2G_Grab_Mine&) { return G2C_Grab_Mine{pointsOf(player)}; }),
    answer([](Player& player, const C2G_Grab_Info& request) {
      const auto point = pointAt(player.world, request.Id);
      G2C_Grab_Info reply{point.Id, point.PalyerId, point.Name, point.GuildName, {}, point.EndTime};
      for (const auto& [slot, general] : armyOf(player.world, point)) reply.DictWarrior[slot] = *general;
      return reply;
    }),
    answer([](Player& player, const C2G_Grab_Buy&) {
      auto& attempts = attemptsOf(player);
      if (attempts.Bought >= player.privileges().MapResourceBuyNum) refuse(购买次数上限);
      player.payGold(known<ConfigBuyCost>(attempts.Bought + 1).MapResourceCost * number(EGlobalId::元宝转换金币比例));
      return G2C_Grab_Buy{++attempts.Bought, ++attempts.Left};
    }),
    answer([](Player& player, const C2G_Grab_GiveUp& request) {
      if (pointAt(player.world, request.Id).PalyerId != player.id()) refuse(资源点ID错误);
      leave(player.world, request.Id);
      return G2C_Grab_GiveUp{request.Id};
    }),
    answer([](Player& player, const C2G_Grab_Battle& request) {
      const auto point = pointAt(player.world, request.Id);
      auto& attempts = attemptsOf(player);
      if (point.PalyerId == player.id()) refuse(不能挑战自己的资源点);
      if (attempts.Left < 1) refuse(挑战次数不足);
      for (const auto& [slot, general] : lineups::generalsOf(player, ETeamType::资源点系统))
        if (general.InGrab) refuse(上阵武将已经在其他资源采集队伍中);
      // Refunds the attempt, unless a new day has already restored it.
      player.refundBattle = [&player, had = attempts.Left] {
        auto& left = attemptsOf(player).Left;
        left = std::max(left, had);
      };
      --attempts.Left;
      attempts.Target = request.Id;
      attempts.Holder = point.PalyerId;
      G2C_Grab_Battle reply;
      for (const auto& [slot, general] : armyOf(player.world, point)) reply.ListWarriorOther.push_back(*general);
      return reply;
    }),
    answer([](Player& player, const C2G_Grab_Fight& request) {
      lineups::end(player, ETeamType::资源点系统, request.BattleUid);
      auto& attempts = attemptsOf(player);
      const auto target = configOf(std::exchange(attempts.Target, 0)).Id;
      if (!request.BattleResult) return G2C_Grab_Fight{};
      const auto holder = pointAt(player.world, target).PalyerId;
      if (holder && holder != attempts.Holder) {  // another lord has taken the point during the battle
        ++attempts.Left;
        return G2C_Grab_Fight{};
      }
      occupy(player, target, lineups::generalsOf(player, ETeamType::资源点系统));
      return G2C_Grab_Fight{true};
    }),
};

}  // namespace

std::vector<CLS_ResourcesInfo> gatheringsOf(Player& player) {
  std::vector<CLS_ResourcesInfo> all;
  for (const auto& point : pointsOf(player))
    all.push_back({point.Id, std::int64_t((point.EndTime - DateTime::Now()).TotalSeconds())});
  return all;
}
