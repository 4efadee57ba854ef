// Tests what happens if the answer to a request is lost or is a refusal, and when open screens refresh.
#include "net/AwaitedRequests.h"

#include <functional>

#include "data/MemoryHelper.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerServer.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "engine/engine.h"
#include "handlers/BattleResult.h"
#include "handlers_fixture.h"
#include "net/ReconnetManager.h"
#include "net/ScreenRequests.h"
#include "net/send.h"
#include "protocol/EProtocolResult.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/activity/Task.h"
#include "protocol/battle/Arena.h"
#include "protocol/economy/Exchange.h"
#include "protocol/economy/Shop.h"
#include "protocol/social/Mail.h"
#include "protocol/world/Strategy.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

class AwaitedRequests_ : public WithHandlers {
protected:
  Names comeBack(const std::function<void()>& meanwhile = [] {}) {
    MainManager::Reconnet().OnEnterGame();
    meanwhile();
    sent.clear();
    AwaitedRequests::Instance().resume();
    return sent;
  }
};

TEST_F(AwaitedRequests_, LostReadsAreRepeatedAndLostPurchasesAreReported) {
  send(C2G_Mail_List{});
  send(C2G_Shop_Buy{});
  EXPECT_EQ(comeBack(), Names{"C2G_MAIL_LIST"});
  EXPECT_NE(MainManager::UI().GetTargetUI("Page_HurryTemplate", false), nullptr);
  receive(G2C_Mail_List{});
  EXPECT_EQ(comeBack(), Names{});
}

TEST_F(AwaitedRequests_, ThePlayerDoesntWaitForRequestsThatNewsCauses) {
  Scope scope;
  MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<LordChanged>(), [](auto&) { send(C2G_Mail_List{}); });
  const auto requestsAfterNews = [this] {
    sent.clear();
    receive(G2C_Info_PushAll{});
    return std::ranges::count(sent, "C2G_MAIL_LIST");
  };
  EXPECT_EQ(requestsAfterNews(), 1);
  EXPECT_EQ(requestsAfterNews(), 0);  // the answer to the first request will contain this news, too
  EXPECT_FALSE(AwaitedRequests::Instance().isPlayerWaiting());
  receive(G2C_Mail_List{});
  EXPECT_EQ(requestsAfterNews(), 1);
  send(C2G_Mail_List{});
  EXPECT_TRUE(AwaitedRequests::Instance().isPlayerWaiting());
}

TEST_F(AwaitedRequests_, ALostAnswerToABackgroundRequestStopsNothing) {
  Scope scope;
  MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<LordChanged>(), [](auto&) { send(C2G_Mail_List{}); });
  receive(G2C_Info_PushAll{});
  engine().step(11);
  sent.clear();
  receive(G2C_Info_PushAll{});
  EXPECT_EQ(std::ranges::count(sent, "C2G_MAIL_LIST"), 1) << "later news must reach the mailbox";
  engine().step(11);
  send(C2G_Mail_List{});
  receive(G2C_Mail_List{});
  EXPECT_FALSE(AwaitedRequests::Instance().isPlayerWaiting()) << "the answer belongs to the player's own request";
}

TEST_F(AwaitedRequests_, ALateAnswerDoesntChangeWhichAnswerBelongsToWhichTab) {
  sendInBackground(C2G_Exchange_List{.DesignMode = 1});
  engine().step(11);
  send(C2G_Exchange_List{.DesignMode = 1});
  send(C2G_Exchange_List{.DesignMode = 2});
  for (const int mode : {1, 1, 2}) {
    const auto request = AwaitedRequests::Instance().answered(G2C_Exchange_List::ProtocolId);
    ASSERT_TRUE(request);
    EXPECT_EQ(Codec<C2G_Exchange_List>::decode(std::as_bytes(std::span(request->body))).body.DesignMode, mode);
  }
}

// If the answer to the first request is lost, the player's answer seems to belong to it. Another answer must not reach him then.
TEST_F(AwaitedRequests_, NewsCausesNoRequestWhileThePlayerWaitsForAnotherTab) {
  Scope scope;
  const auto updateTab = [](auto&) { send(C2G_Exchange_List{.DesignMode = 1}); };
  MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<LordChanged>(), updateTab);
  receive(G2C_Info_PushAll{});
  send(C2G_Exchange_List{.DesignMode = 2});
  receive(G2C_Exchange_List{});
  sent.clear();
  engine().step(11);
  receive(G2C_Info_PushAll{});
  EXPECT_EQ(std::ranges::count(sent, "C2G_EXCHANGE_LIST"), 0);
  EXPECT_TRUE(AwaitedRequests::Instance().isPlayerWaiting());
}

TEST_F(AwaitedRequests_, ThePlayerReadsNoRefusalIfOnlyTheRefreshAndHisFirstAttemptWereRefused) {
  sendInBackground(C2G_Mail_List{});
  send(C2G_Mail_List{});
  for (int i = 0; i < 2; ++i) receive(G2C_Mail_List{}, {.Result = EProtocolResult::失败});
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_HurryTemplate", false), nullptr);
  EXPECT_TRUE(AwaitedRequests::Instance().isPlayerWaiting());
  receive(G2C_Mail_List{});
  EXPECT_FALSE(AwaitedRequests::Instance().isPlayerWaiting());
}

// Some servers give the free daily bag without an answer.
TEST_F(AwaitedRequests_, AnUnansweredDailyBagDoesntWorryThePlayer) {
  send(C2G_DailyBag_GetAward{});
  EXPECT_EQ(comeBack(), Names{});
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_HurryTemplate", false), nullptr);
}

TEST_F(AwaitedRequests_, ASearchWithALostAnswerIsCancelled) {
  send(C2G_Strategy_Attack{});
  EXPECT_EQ(comeBack(), Names{"C2G_STRATEGY_MATCHINGCANCEL"});
  EXPECT_EQ(comeBack(), Names{"C2G_STRATEGY_MATCHINGCANCEL"});  // each login cancels the search again until the server answers
  receive(G2C_Strategy_MatchingCancel{});
  EXPECT_EQ(comeBack(), Names{});
}

TEST_F(AwaitedRequests_, RequestsOnTheNewConnectionArentRepeated) {
  const auto ask = [] {
    send(C2G_Mail_List{});
    send(C2G_Shop_Buy{});
  };
  EXPECT_EQ(comeBack(ask), Names{});
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_HurryTemplate", false), nullptr);
  EXPECT_EQ(comeBack(), Names{"C2G_MAIL_LIST"});  // the new connection breaks, too, so the request is repeated
}

// The player isn't led back to a screen that he left while the client was reconnecting.
TEST_F(AwaitedRequests_, ARepeatedRequestOpensNothingIfItsScreenHasClosed) {
  auto& ui = MainManager::UI();
  ui.open("Page_dailytask");
  frames(4);
  receive(G2C_Task_Daily{});
  send(C2G_Arena_TOP{});
  AwaitedRequests::Instance().passOn();
  ui.CloseUI("Page_dailytask");
  EXPECT_EQ(comeBack(), Names{"C2G_ARENA_TOP"});
  AwaitedRequests::Instance().passOn();
  receive(G2C_Arena_TOP{});
  frames(4);
  EXPECT_FALSE(ui.isOpen("Page_jjc_rank"));
}

TEST_F(AwaitedRequests_, AfterTwoTimeoutsARequestIsGivenUpButABattleResultStaysStored) {
  const auto timeOut = [](EProtocolId answer) { AwaitedRequests::Instance().countTimeout(answer); };
  const auto isTold = [] { return MainManager::UI().GetTargetUI("Page_HurryTemplate", false) != nullptr; };
  send(C2G_Mail_List{});
  GameMsgHandler::Send_C2G_Challenge_BattleEnd(1, 5, 1);
  for (const Names& repeated : {Names{"C2G_MAIL_LIST", "C2G_CHALLENGE_BATTLEEND"}, Names{}, Names{}}) {
    timeOut(G2C_Mail_List::ProtocolId);
    timeOut(G2C_Challenge_BattleEnd::ProtocolId);
    EXPECT_EQ(comeBack(), repeated);
    EXPECT_EQ(isTold(), repeated.empty());
  }
  receive(G2C_Challenge_BattleEnd{});                     // the result of the next battle, reported by the opponent
  EXPECT_EQ(comeBack(), Names{});                         // the old report must not end the current battle
  GameMsgHandler::Send_C2G_Challenge_BattleEnd(1, 6, 1);  // the next battle's result is repeated again
  EXPECT_EQ(comeBack(), Names{"C2G_CHALLENGE_BATTLEEND"});
  MainManager::Reconnet().OnExitGame();
  EXPECT_EQ(comeBack(), Names{"C2G_CHALLENGE_BATTLEEND"});
}

// The server may have carried out a request whose answer was lost, so open screens request their data again.
TEST_F(AwaitedRequests_, OpenScreensRefreshAfterALostAnswer) {
  auto& ui = MainManager::UI();
  ui.OpenUI("Page_dailytask", EUIOderType::StackUI);
  frames(4);
  receive(G2C_Task_Daily{});
  frames(2);
  EXPECT_EQ(comeBack(), Names{});
  for (int i = 0; i < 2; ++i) send(C2G_Task_Daily{});  // the refresh below must send this request only once
  for (int i = 0; i < 2; ++i) receive(G2C_Task_Daily{});
  frames(2);
  send(C2G_Task_Get{});
  EXPECT_EQ(comeBack(), Names{"C2G_TASK_DAILY"});
  receive(G2C_Task_Daily{});
  frames(2);
  ui.CloseUI("Page_dailytask");
  send(C2G_Task_Get{});
  EXPECT_EQ(comeBack(), Names{});
}

TEST_F(AwaitedRequests_, OpenScreensRefreshAtMidnight) {
  MainManager::UI().OpenUI("Page_dailytask", EUIOderType::StackUI);
  frames(4);
  receive(G2C_Task_Daily{});
  send(C2G_Mail_List{});
  receive(G2C_Mail_List{});
  send(C2G_Mail_Read{});
  receive(G2C_Mail_Read{});  // its answer opens a letter, so it isn't repeated
  frames(2);
  sent.clear();
  for (const DateTime now : {DateTime(2030, 1, 1, 9), DateTime(2030, 1, 1, 23, 59), DateTime(2030, 1, 2)}) {
    EXPECT_EQ(sent, Names{}) << now.Hour();
    UIDataManager::SetServerTime(now);
    ScreenRequests::Instance().watchDay();
    engine().step(5);
  }
  EXPECT_EQ(sent, (Names{"C2G_TASK_DAILY", "C2G_MAIL_LIST"}));
}

// A screen that the player left before its answer arrived isn't refreshed, also if he opens it again. After a logout, nothing is.
TEST_F(AwaitedRequests_, RequestsOfClosedScreensAndOldAccountsArentRepeated) {
  const auto refreshed = [this] {
    frames(2);
    sent.clear();
    ScreenRequests::Instance().refresh();
    return sent;
  };
  auto& ui = MainManager::UI();
  ui.open("Page_dailytask");
  frames(4);
  send(C2G_Mail_List{});
  ui.CloseUI("Page_dailytask");
  frames(10, 0.1);
  receive(G2C_Mail_List{});
  EXPECT_EQ(refreshed(), Names{});
  send(C2G_Mail_List{});
  receive(G2C_Mail_List{});
  EXPECT_EQ(refreshed(), Names{"C2G_MAIL_LIST"});
  MainManager::Reconnet().OnExitGame();
  MainManager::Reconnet().OnEnterGame();
  EXPECT_EQ(refreshed(), Names{});
}

// Several countdowns that end in the same minute refresh the scene once.
TEST_F(AwaitedRequests_, PlannedRefreshesOfTheSceneAreMerged) {
  send(C2G_Mail_List{});
  receive(G2C_Mail_List{});
  frames(2);
  sent.clear();
  for (int countdown = 0; countdown < 3; ++countdown) ScreenRequests::Instance().refreshWithinMinute();
  for (int second = 0; second < 60; ++second) {
    engine().step(1);
    if (!sent.empty()) receive(G2C_Mail_List{});
  }
  EXPECT_EQ(sent, Names{"C2G_MAIL_LIST"});
}

// A refusal can mean that the screen shows old data: for example, another player has already bought the item.
TEST_F(AwaitedRequests_, OpenScreensRefreshAfterARefusal) {
  MainManager::UI().OpenUI("Page_dailytask", EUIOderType::StackUI);
  frames(4);
  receive(G2C_Task_Daily{});
  frames(2);
  send(C2G_Shop_Buy{});
  sent.clear();
  receive(G2C_Shop_Buy{}, {.Result = EProtocolResult::失败});
  frames(50, 0.1);
  EXPECT_EQ(sent, Names{"C2G_TASK_DAILY"});
}

// A form is emptied after a successful request, so that a second tap doesn't pay again. A lost answer counts as a success. After
// a refusal, the form keeps its input, so that the player can correct it.
TEST_F(AwaitedRequests_, AFormIsEmptiedAfterItsAnswerArrivedOrWasLost) {
  MainManager::UI().OpenUI("Page_dailytask", EUIOderType::StackUI);
  frames(4);
  int emptied = 0;
  MainManager::UI().GetTargetUI("Page_dailytask")->onCarriedOut<G2C_Buy_Gold>([&] { ++emptied; });
  send(C2G_Buy_Gold{});
  receive(G2C_Buy_Gold{}, {.Result = EProtocolResult::失败});
  send(C2G_Mail_Delete{});
  comeBack();
  EXPECT_EQ(emptied, 0);
  send(C2G_Buy_Gold{});
  receive(G2C_Buy_Gold{});
  EXPECT_EQ(emptied, 1);
  send(C2G_Buy_Gold{});
  comeBack();
  EXPECT_EQ(emptied, 2);
}

TEST_F(AwaitedRequests_, AVictoryIsReportedUntilTheServerAnswers) {
  UserDataManagerServer::SetUserUUID(7);
  TVCharacterDataPro::Instance().listedServers = {1, 2};
  TVCharacterDataPro::Instance().GameServerConfigId = 1;
  GameMsgHandler::Send_C2G_Challenge_BattleEnd(1, 5, 1);
  EXPECT_EQ(comeBack(), Names{"C2G_CHALLENGE_BATTLEEND"});
  AwaitedRequests::Release();  // the game restarts, and another player logs in and wins a battle, too
  MemoryHelper::DeleteAll();
  UserDataManagerServer::SetUserUUID(8);
  EXPECT_EQ(comeBack(), Names{});
  GameMsgHandler::RequestTowerBattleEnd(1, 6, 1);
  AwaitedRequests::Release();
  UserDataManagerServer::SetUserUUID(7);
  auto& login = TVCharacterDataPro::Instance();
  login.GameServerConfigId = 2;  // his lord on this server hasn't won the battle
  EXPECT_EQ(comeBack(), Names{});
  MainManager::Reconnet().OnExitGame();
  login.GameServerConfigId = 1;
  EXPECT_EQ(comeBack(), Names{"C2G_CHALLENGE_BATTLEEND"});
  receive(G2C_Challenge_BattleEnd{});
  EXPECT_EQ(comeBack(), Names{});
}

}  // namespace
