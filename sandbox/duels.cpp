// Battles between two players. Contains the search for opponents in the drill hall, and the fight server, which forwards messages
// between the two clients.
#include "duels.h"

#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "drill_hall.h"
#include "lineups.h"
#include "mails.h"
#include "protocol/battle/Battle.h"
#include "protocol/world/King.h"
#include "protocol/world/Metro.h"
#include "protocol/world/Strategy.h"
#include "protocol/world/Theater.h"

namespace {

constexpr int secondsOfDuelSearch = 30;
constexpr std::size_t longestAbsence = 2000;  // maximum number of messages that are stored for a disconnected player
constexpr int secondsToAsk = 2;               // time for a client to request the result, before the player gets it by mail
constexpr int secondsToComeBack = 12;         // time to reconnect to the fight server; a client gives up after 10 seconds

struct Search {
  ETheaterType Type{};
  DateTime End{0};  // 0: not searching
};

struct Duel {
  std::int64_t Opponent{};  // player id; 0: none
  std::int32_t BattleUid{};
  EBattleType Type{};
  bool Left{};   // the opponent has begun another match, so the player wins this one
  bool Comes{};  // the client has connected to the fight server, but hasn't told it yet which player it belongs to
  bool Ready{};
  bool Over{}, Won{};
  bool Unread{};  // true if it's possible that the player doesn't know the result yet
  int SecondsHere{}, SecondsAlone{};
};

struct Missed {  // messages for a player who isn't connected to the fight server
  std::vector<G2C_Battle_ForwardData> Records;
};

Player& opponentOf(Player& player) {
  const auto& duel = player.of<Duel>();
  auto* opponent = player.world.find(duel.Opponent);
  if (!opponent || duel.Over || (!duel.Left && opponent->of<Duel>().Opponent != player.id()))
    refuse(EProtocolResult::挑战已经结束);
  return *opponent;
}

template <class Message>
void tellBoth(Player& player, const Message& message) {
  player.tell(message);
  opponentOf(player).tell(message);
}

// --- the end of a match

template <class Report>
void reportVictory(Player& player, std::int64_t battle) {
  const auto report = Codec<Report>::encode({.BattleUid = std::int32_t(battle), .BattleResult = true});
  Answers::give(*player.client, report.body());
}

// Ends the match as if the player's client had reported a victory.
void win(Player& player) {
  const auto& duel = player.of<Duel>();
  switch (duel.Type) {
    case EBattleType::城池攻打: return reportVictory<C2G_Strategy_AttackPlayerBalance>(player, lineups::begun(player));
    case EBattleType::郡城战斗: return reportVictory<C2G_Metro_AttackPlayerBalance>(player, lineups::begun(player));
    case EBattleType::王城争夺: return reportVictory<C2G_King_MatchingBalance>(player, lineups::begun(player));
    default: return reportVictory<C2G_Theater_AttackPlayerBalance>(player, duel.BattleUid);
  }
}

// If the opponent is offline, begins the fight without him. The player wins if the opponent has begun another match, or stays
// disconnected from the fight server for too long.
const EverySecond deserters{[](Player& player) {
  auto& duel = player.of<Duel>();
  auto* opponent = duel.Ready && !duel.Over ? player.world.find(duel.Opponent) : nullptr;
  if (!opponent) return;
  duel.SecondsAlone = player.fight && !opponent->fight ? duel.SecondsAlone + 1 : 0;
  if (duel.Left || duel.SecondsAlone > secondsToComeBack) return win(player);
  if (!opponent->client && !std::exchange(opponent->of<Duel>().Ready, true)) player.tell(G2C_Battle_NotifyReady{true});
}};

void write(Player& player, const Player& opponent, bool hasWon) {
  const auto* outcome = hasWon ? "获得了胜利" : "战败了";
  post(player, {.MailInfo = {.Title = "对战结果"},  // title: result of the match
                .Body = fmt::format("你离开后，与{}的对战已经结束，你{}。", opponent.base.Name, outcome)});
}

const EverySecond unreadResults{[](Player& player) {
  auto& duel = player.of<Duel>();
  if (!duel.Unread || ++duel.SecondsHere < secondsToAsk) return;
  duel.Unread = false;
  if (const auto* opponent = player.world.find(duel.Opponent)) write(player, *opponent, duel.Won);
}};

// --- the drill hall

const NewSession forgottenSearch{[](Player& player) { player.of<Search>().End = DateTime(0); }};

void match(Player& attacker, Player& defender) {
  const auto type = attacker.of<Search>().Type == ETheaterType::练习 ? EBattleType::演武厅练习 : EBattleType::演武厅天梯;
  for (auto* player : {&attacker, &defender}) player->of<Search>().End = DateTime(0);
  tellBoth(attacker, G2C_Theater_NotifyMatchingPlayer{duels::begin(attacker, defender, ETeamType::演武厅, type)});
}

const EverySecond duelSearches{[](Player& player) {
  auto& search = player.of<Search>();
  if (search.End.Ticks == 0) return;
  if (search.End <= DateTime::Now()) {
    search.End = DateTime(0);
    return player.tell(G2C_Theater_NotifyMatchingEnd{});
  }
  for (const auto& [id, other] : player.world.players)
    if (other.get() != &player && other->client && other->of<Search>().End.Ticks && other->of<Search>().Type == search.Type)
      return match(player, *other);
}};

G2C_Theater_AttackPlayerBalance settle(Player& player, Player& opponent, const C2G_Theater_AttackPlayerBalance& report,
                                       bool practice) {
  G2C_Theater_AttackPlayerBalance result{.BattleUid = report.BattleUid};
  const auto type = practice ? ETheaterType::练习 : ETheaterType::天梯;
  for (const auto& [one, other] : {std::pair(&player, &opponent), {&opponent, &player}}) {
    const bool victory = report.BattleResult == (one == &player);
    result.DictBattleResult[one->id()] = victory;
    result.DictScoreModify[one->id()] = drillHall::recordBattle(*one, *other, type, victory);
  }
  return result;
}

const Answers duelRules{
    answer([](Player& player, const C2G_Theater_Matching& request) {
      if (request.TheaterType == ETheaterType::天梯 && !drillHall::ladderIsOpen()) refuse(EProtocolResult::演武厅天梯未开启);
      if (lineups::generalsOf(player, ETeamType::演武厅).empty()) refuse(EProtocolResult::布阵位置错误);
      player.of<Search>() = {request.TheaterType, DateTime::Now().AddSeconds(secondsOfDuelSearch)};
      return G2C_Theater_Matching{request.TheaterType, DateTime::Now(), player.of<Search>().End};
    }),
    answer([](Player& player, const C2G_Theater_MatchingCancel&) {
      player.of<Search>().End = DateTime(0);
      return G2C_Theater_MatchingCancel{};
    }),
    answer([](Player& player, const C2G_Theater_AttackPlayerBalance& request) {
      if (request.BattleUid != player.of<Duel>().BattleUid) refuse(EProtocolResult::验证错误战斗识别码);
      const bool practice = player.of<Duel>().Type == EBattleType::演武厅练习;
      return duels::report(player, [&](Player& opponent) { return settle(player, opponent, request, practice); });
    }),

    // --- connecting to the fight server
    answer([](Player& player, const C2G_Battle_GetFightServer&) {
      return G2C_Battle_GetFightServer{{.ConfigId = 1, .ServerIp = "127.0.0.1", .ServerPort = player.world.fightPort}};
    }),
    answer([](Player& player, const C2G_Battle_FightReady&) {
      player.of<Duel>().Comes = true;
      tellBoth(player, G2C_Battle_NotifyFightReady{player.id()});
      return G2C_Battle_FightReady{};
    }),
    answer([](Player& player, const C2G_Battle_Ready&) {
      player.of<Duel>().Ready = true;
      if (opponentOf(player).of<Duel>().Ready) tellBoth(player, G2C_Battle_NotifyReady{true});
      return G2C_Battle_Ready{};
    }),

    // --- the fight server
    answer([](Client& client, const C2F_Battle_Calling& request) {
      auto* player = client.world.find(request.PlayerId);
      if (!player || !player->client || !std::exchange(player->of<Duel>().Comes, false)) refuse(EProtocolResult::挑战已经结束);
      client.player = player;
      player->fight = &client;  // replaces an earlier connection, even if the server still considers it open
      for (const auto& record : std::exchange(player->of<Missed>().Records, {})) client.tell(record);
      return G2F_Battle_Calling{};
    }),
    answer([](Player& player, const C2G_Battle_ForwardData& request) {
      const G2C_Battle_ForwardData action{player.id(), request.WarriorUid, request.ForwardData};
      const auto& duel = player.of<Duel>();
      auto* opponent = duel.Over || duel.Left ? nullptr : player.world.find(duel.Opponent);
      if (opponent && opponent->fight) opponent->fight->tell(action);
      else if (opponent && opponent->of<Missed>().Records.size() < longestAbsence)
        opponent->of<Missed>().Records.push_back(action);
      return action;  // the sender's client also handles this message, so that both clients show the same battle
    }),
};

}  // namespace

CLS_BattleInfo duels::begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type) {
  const auto battle = chance().between(1, std::numeric_limits<int>::max());
  const auto enter = [&](Player& player, const Player& opponent) {
    const auto last = player.of<Duel>().Opponent;
    if (auto* left = player.world.find(last); left && left != &opponent && left->of<Duel>().Opponent == player.id())
      left->of<Duel>().Left = true;
    player.of<Duel>() = {.Opponent = opponent.id(), .BattleUid = battle, .Type = type};
    player.of<Missed>() = {};
    return CLS_BattlePlayer{.Puid = player.id(),
                            .Name = player.base.Name,
                            .GuildName = player.base.GuildName,
                            .DictWarrior = lineups::generalsOf(player, lineUp)};
  };
  return {.BattleUid = battle,
          .BattleType = type,
          .BattlePlayerAtt = enter(attacker, defender),
          .BattlePlayerDef = enter(defender, attacker)};
}

Player* duels::end(Player& player) {
  auto& duel = player.of<Duel>();
  duel.Unread = false;
  if (duel.Over) return nullptr;
  auto& opponent = opponentOf(player);
  duel.Over = true;
  return &opponent;
}

bool duels::endForOpponent(Player& opponent, Player& player, bool hasWon) {
  auto& duel = opponent.of<Duel>();
  if (duel.BattleUid != player.of<Duel>().BattleUid) return write(opponent, player, hasWon), false;
  duel.Over = true;
  duel.Won = hasWon;
  duel.Unread = !opponent.client || !opponent.fight;
  return true;
}
