// Tests battles between two players in the drill hall. The fight server sends each action to both players.
#include "protocol/battle/Battle.h"
#include "protocol/battle/Pve.h"
#include "protocol/economy/Warrior.h"
#include "protocol/social/Mail.h"
#include "protocol/world/Theater.h"
#include "test_clients.h"

namespace {

class Duels : public WithTestClients {
protected:
  // A line-up with one general is saved before the search, so each side of the later battle has
  // exactly one warrior. The search only puts the player in line; the opponent is announced in a
  // separate message.
  void search(TestClient& player) const {
    const auto general = player.ask<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).body.ListWarrior.at(0).Id;
    player.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{int(ETeamType::演武厅), {{0, general}}}});
    EXPECT_EQ(player.ask<G2C_Theater_Matching>(C2G_Theater_Matching{}).header.Result, EProtocolResult::成功);
  }
};

TEST_F(Duels, ActionsAndResultReachBothPlayers) {
  const std::unique_ptr<TestClient> players[]{begin("赵云"), begin("马超")};
  for (const auto& player : players) search(*player);

  CLS_BattleInfo battle;
  std::unique_ptr<TestClient> fight[2];
  for (int i = 0; i < 2; ++i) {
    // Both players are told about the same battle, so it doesn't matter that the second notice
    // overwrites the first.
    battle = players[i]->await<G2C_Theater_NotifyMatchingPlayer>().body.BattleInfo;
    const auto server = players[i]->ask<G2C_Battle_GetFightServer>(C2G_Battle_GetFightServer{}).body.FightServerInfo;
    // The fight server has its own port. Each player therefore keeps two connections: this one for
    // the actions, and the first for matching, readiness and results.
    fight[i] = std::make_unique<TestClient>(server.ServerPort);
  }
  const std::int64_t attacker = battle.BattlePlayerAtt.Puid, defender = battle.BattlePlayerDef.Puid;
  EXPECT_EQ(battle.BattlePlayerDef.DictWarrior.size(), 1u);

  // An id that belongs to no fighter must be refused, or a stranger could join the fight.
  const auto nobody = fight[0]->ask<G2F_Battle_Calling>(C2F_Battle_Calling{12345}).header;
  EXPECT_NE(nobody.Result, EProtocolResult::成功);
  for (const auto& player : players) player->send(C2G_Battle_FightReady{});
  std::vector<std::int64_t> ready{players[0]->await<G2C_Battle_NotifyFightReady>().body.PlayerId,
                                  players[0]->await<G2C_Battle_NotifyFightReady>().body.PlayerId};
  // Either player can be announced first, so the two ids are compared without regard to their
  // order.
  EXPECT_TRUE(std::ranges::is_permutation(ready, std::vector{attacker, defender}));
  fight[0]->ask<G2F_Battle_Calling>(C2F_Battle_Calling{attacker});
  fight[1]->ask<G2F_Battle_Calling>(C2F_Battle_Calling{defender});
  for (const auto& player : players) player->send(C2G_Battle_Ready{});
  for (const auto& player : players) EXPECT_TRUE(player->await<G2C_Battle_NotifyReady>().body.IsReadyAll);

  // The number 7 only marks this action, so that it can be recognised on both links. The sender
  // gets his own action back as well.
  fight[0]->send(C2G_Battle_ForwardData{attacker, defender, 7, {.Action = int(InputType::ViceUp)}});
  for (const auto& link : fight) {
    const auto action = link->await<G2C_Battle_ForwardData>().body;
    EXPECT_EQ(action.PlayerId, attacker);
    EXPECT_EQ(action.WarriorUid, 7);
  }

  fight[1].reset();
  // The server needs a moment to notice the closed connection. Without the pause, the next action
  // might still be sent to the old link.
  std::this_thread::sleep_for(std::chrono::milliseconds(50));
  fight[0]->ask<G2C_Battle_ForwardData>(C2G_Battle_ForwardData{attacker, defender, 8, {}});
  const auto again = players[1]->ask<G2C_Battle_GetFightServer>(C2G_Battle_GetFightServer{}).body.FightServerInfo;
  fight[1] = std::make_unique<TestClient>(again.ServerPort);
  // A new connection alone isn't enough. The server refuses it until the player has declared
  // himself ready again on his main connection, which the next request does.
  EXPECT_NE(fight[1]->ask<G2F_Battle_Calling>(C2F_Battle_Calling{defender}).header.Result, EProtocolResult::成功);
  players[1]->ask<G2C_Battle_FightReady>(C2G_Battle_FightReady{});
  fight[1]->send(C2F_Battle_Calling{defender});
  EXPECT_EQ(fight[1]->await<G2C_Battle_ForwardData>().body.WarriorUid, 8);  // the player receives the actions that he has missed

  players[1]->send(C2G_Theater_AttackPlayerBalance{battle.BattleUid, true});
  for (const auto& player : players) EXPECT_EQ(player->await<G2C_Theater_AttackPlayerBalance>().body.DictBattleResult.size(), 2u);
  const auto late = players[0]->ask<G2C_Theater_AttackPlayerBalance>(C2G_Theater_AttackPlayerBalance{battle.BattleUid, true});
  EXPECT_EQ(late.header.Result, EProtocolResult::成功);  // both players report the result; the second report changes nothing
  // The number serves as index and as expected value: player 0 has 0 wins and gets no award from
  // the box, while player 1, who reported first, has 1 win and gets 1 award.
  for (const int winner : {0, 1}) {
    EXPECT_EQ(players[winner]->ask<G2C_Theater_Info>(C2G_Theater_Info{}).body.TheaterInfo.TheaterCountWin, winner);
    EXPECT_EQ(players[winner]->ask<G2C_Theater_GetBox>(C2G_Theater_GetBox{1}).body.ListAward.size(), std::size_t(winner));
  }
}

// The player who leaves wins a first match while connected, then misses the end of two more. He
// asks for the result of one after his return and must get the other by mail.
TEST_F(Duels, AReconnectedPlayerGetsTheResultOfHisMatch) {
  const auto stays = begin("赵云");
  auto leaves = begin("马超");
  const auto meet = [&] {
    search(*stays);
    search(*leaves);
    leaves->await<G2C_Theater_NotifyMatchingPlayer>();
    return stays->await<G2C_Theater_NotifyMatchingPlayer>().body.BattleInfo;
  };
  const auto report = [](TestClient& player, const CLS_BattleInfo& battle, bool hasWon) {
    return player.ask<G2C_Theater_AttackPlayerBalance>(C2G_Theater_AttackPlayerBalance{battle.BattleUid, hasWon}).body;
  };
  const auto first = meet();
  // Matching decides who attacks, so the player's id is found by his name on either side.
  const auto away = first.BattlePlayerAtt.Name == "马超" ? first.BattlePlayerAtt.Puid : first.BattlePlayerDef.Puid;
  EXPECT_TRUE(report(*leaves, first, true).DictBattleResult.get(away));
  stays->await<G2C_Theater_AttackPlayerBalance>();

  for (const bool asks : {true, false}) {
    const auto battle = meet();
    leaves.reset();
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
    // The flag also decides the outcome. In the first round the remaining player wins, so the
    // absent one has lost. In the second he reports a defeat, so the absent one has won.
    report(*stays, battle, asks);
    leaves = enter(logIn("马超"));
    if (!asks) continue;
    EXPECT_EQ(leaves->ask<G2C_Battle_FightReady>(C2G_Battle_FightReady{}).header.Result, EProtocolResult::挑战已经结束);
    // He claims a victory, but the answer must show the recorded defeat. Asking twice shows that
    // the stored result isn't used up or replaced by his claim.
    for (int i = 0; i < 2; ++i)
      EXPECT_FALSE(report(*leaves, battle, true).DictBattleResult.get(away)) << "the result belongs to the first match";
  }
  const auto results = [&] {
    auto mails = leaves->ask<G2C_Mail_List>(C2G_Mail_List{}).body.ListMail;
    std::erase_if(mails, [](const CLS_MailInfo& mail) { return mail.Title != "对战结果"; });
    return mails;
  };
  // The mail isn't sent at once, and these servers run in real time. The loop looks once a second,
  // gives up after 20 tries and ends early when the mail is there.
  for (int second = 0; second < 20 && results().empty(); ++second) std::this_thread::sleep_for(std::chrono::seconds(1));
  const auto mails = results();
  ASSERT_EQ(mails.size(), 1u) << "only the result that he hasn't requested arrives by mail";
  // Only the second missed match was a victory for him, so this word proves that the mail belongs
  // to that one and not to the match he asked about.
  EXPECT_NE(leaves->ask<G2C_Mail_Read>(C2G_Mail_Read{mails[0].Id}).body.Details.Body.find("胜利"), std::string::npos);
}

}  // namespace
