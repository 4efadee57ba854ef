// Tests which awards are shown if a battle's result arrives after a restart, when no battle is open.
#include "data/UserDataManagerServer.h"
#include "handlers/BattleResult.h"
#include "handlers_fixture.h"
#include "net/AwaitedRequests.h"
#include "ui/UIManager.h"

namespace {

class LateResults : public WithHandlers {
protected:
  const std::vector<CLS_AwardItem> awards{{.Type = EAwardType::元宝, .Count = 1}};

  LateResults() { UserDataManagerServer::SetUserInfoBase({.Puid = 7}); }

  template <class Answer>
  static bool showsAwards(const Answer& answer) {
    receive(answer);
    const bool shown = MainManager::UI().GetTargetUI("Page_General_Award", false) != nullptr;
    MainManager::UI().CloseUI("Page_General_Award");
    frames(10);
    return shown;
  }
};

TEST_F(LateResults, ShowTheirAwardsWithoutABattle) {
  EXPECT_TRUE(showsAwards(G2C_FirstActivity_DispatchBalance{.bWin = true, .ListAward = awards}));
  EXPECT_TRUE(showsAwards(G2C_ArenaMatch_Balance{.AwardItem = awards}));
  EXPECT_TRUE(showsAwards(G2C_King_PrelimEnd{.BattleResult = true, .ListAward = awards}));
  EXPECT_TRUE(showsAwards(G2C_Strategy_AttackWallBalance{.ListAwardFirst = awards}));
  EXPECT_FALSE(showsAwards(G2C_Metro_AttackNpcBalance{.BattleResult = false, .ListAward = awards}));
}

// The server also sends a match's result when the opponent reports it. By then, the player may already have seen his awards.
TEST_F(LateResults, OfAMatchAreShownOnlyToThePlayerWhoReportsIt) {
  const G2C_Strategy_AttackPlayerBalance won{.DictBattleResult = {{7, true}}, .ListAward = awards};
  EXPECT_FALSE(showsAwards(won));
  GameMsgHandler::SendPlayerEndbattle(1, true);
  EXPECT_TRUE(showsAwards(won));
}

}  // namespace
