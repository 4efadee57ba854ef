// Tests the handlers for messages about draws (random new generals), chat, rankings, competitions and tasks.
#include "data/UserDataManagerServer.h"
#include "data/red_dots.h"
#include "handlers/Draw.h"
#include "handlers/Task.h"
#include "handlers_fixture.h"
#include "stores/RankMgr.h"
#include "stores/ScrambleManager.h"
#include "stores/TaskCenter.h"
#include "stores/chat_store.h"
#include "tables_fixture.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

// Checks how draws, chat, rankings, races and tasks react to messages from the server. The draws
// go the other way: a request is sent at once if the tokens suffice, or else only after the player
// confirms a prompt. The other tests pass messages to receive() and then look at the singleton
// stores, at the red dots or at the requests that follow. Several of them repeat a message or use
// an unknown id, because the stores must neither duplicate nor invent entries.
class ChatAndRankings : public WithHandlers {};

// In `type`, 1 means a single draw and 2 means ten draws. `held` is the number of tokens in the
// bag. `name` becomes part of the test's name, so it must be unique and contain only letters and
// digits.
struct DrawCase {
  const char* name;
  int type, held;
  const char* asked;  // text that the prompt must contain, or null if no prompt may open
};

class Draws : public WithHandlers, public testing::WithParamInterface<DrawCase> {};

TEST_P(Draws, AskBeforeBuyingTokens) {
  giveTable("ConfigItem", R"(["7"] = {Id = 7, Name = "token"})");
  // The costs are texts with three parts. In "21|7|10", 7 is the token's id and 10 the number of
  // tokens needed. In "1|0|30", the last part is the price, which the prompt has to show.
  giveTable("ConfigDraw", R"(["1"] = {Id = 1, ItemTenCost = "21|7|10", SugarOneCost = "1|0|30", SugarTenCost = "1|0|250",
                                      SugarTenReward = 10})");
  UserDataManagerServer::SetUserBagData({{7, GetParam().held}});
  GameMsgHandler::SendDrawLuck(1, GetParam().type);
  frames(1);
  const auto* prompt = MainManager::UI().GetTargetUI<Page_popUp>();
  // Either a request is sent at once or a prompt opens, but never both. Nothing may be sent before
  // the player agrees.
  EXPECT_EQ(sent.empty(), GetParam().asked != nullptr);
  ASSERT_EQ(prompt != nullptr, GetParam().asked != nullptr);
  if (!prompt) return;
  EXPECT_NE(prompt->request().Text.find(GetParam().asked), std::string::npos) << prompt->request().Text;
  prompt->request().OKButtonClick();
  EXPECT_EQ(sent, Names{"C2G_DRAW_LUCK"});
}

// Each held token lowers the price of ten draws by the price of a single draw. With 5 tokens, 250
// - 5 * 30 = 100. With 9 tokens, the result would be -20, so the expected price is 0.
INSTANTIATE_TEST_SUITE_P(Draws, Draws,
                         testing::Values(DrawCase{"SingleWithToken", 1, 1, nullptr}, DrawCase{"Single", 1, 0, "30"},
                                         DrawCase{"ManyWithTokens", 2, 10, nullptr}, DrawCase{"Many", 2, 0, "250"},
                                         DrawCase{"HalfHeld", 2, 5, "100"}, DrawCase{"NearlyAllHeld", 2, 9, "0"}),
                         [](const auto& info) { return info.param.name; });

TEST_F(ChatAndRankings, ChatLinesAreStoredByChannelAndTheOldestAreDropped) {
  const auto say = [](EChatChannel channel, int lines) {
    G2C_Chat_Receive push;
    // Each text is the line's index, so the checks below can tell which lines were dropped.
    for (int i = 0; i < lines; ++i)
      push.ListChatMsgs.push_back({.Channel = std::int16_t(channel), .SenderInfo = {.Puid = 7}, .Text = std::to_string(i)});
    receive(push);
  };
  const auto& chat = ChatStore::Instance();
  say(EChatChannel::世界, 105);
  say(EChatChannel::势力, 3);
  // Of the 105 lines, "0" to "3" are dropped and "4" to "104" stay, which makes 101.
  EXPECT_EQ(chat.chatWorldList.size(), 101u);
  EXPECT_EQ(chat.chatWorldList.back().Text, "104");
  EXPECT_EQ(chat.chatGuildlist.size(), 3u);
  // Lines in the world and guild channels don't set the red dot. The private lines below do.
  EXPECT_FALSE(UIDataManager::redDots().contains(EnumRedDotBtn::聊天));
  say(EChatChannel::私聊, 22);
  say(EChatChannel(9), 1);
  // Private lines are grouped by the sender's Puid, here 7. Of 22 lines, the newest 20 stay, so
  // the first one left is "2". The line in channel 9 must not be added here.
  EXPECT_EQ(chat.DictPrivateChat.at(7).ListChatMsgs.size(), 20u);
  EXPECT_EQ(chat.DictPrivateChat.at(7).ListChatMsgs.front().Text, "2");
  EXPECT_TRUE(UIDataManager::redDots().at(EnumRedDotBtn::聊天).onoff);
}

TEST_F(ChatAndRankings, RankingsAreKeptUntilTheirVersionChanges) {
  const auto& ranks = RankMgr::Instance();
  receive(G2C_Top_TopVersion{5});
  receive(G2C_Top_Toplist{.TopVersion = 5, .TopType = ETopType::玩家等级});
  receive(G2C_Top_InfoWarrior{{.Id = 3}});
  // Receiving the same version again must keep the stored data. Only a different version, such as
  // 6 below, clears both the ranking and the general's details.
  receive(G2C_Top_TopVersion{5});
  EXPECT_TRUE(ranks.RankDataDic.contains(ETopType::玩家等级) && ranks.WarriorDataDic.contains(3));
  receive(G2C_Top_TopVersion{6});
  EXPECT_TRUE(ranks.RankDataDic.empty() && ranks.WarriorDataDic.empty());
  EXPECT_EQ(ranks.TopVersion(), 6);
}

TEST_F(ChatAndRankings, ARaceStoresClaimedAwardsAndPurchases) {
  receive(G2C_AcitvityRank_List{{{101, {.ConfigId = 101}}}});
  receive(G2C_AcitvityRank_TaskAwardGet{.ConfigId = 101});
  // Race 102 isn't in the list. Its message must not create an entry, so the number of races is
  // checked below.
  receive(G2C_AcitvityRank_TaskAwardGet{.ConfigId = 102});
  // GoodsId selects the counter: goods 1 is bought once and goods 2 twice, which gives BuyCount1 =
  // 1 and BuyCount2 = 2.
  for (const std::uint8_t goods : {1, 2, 2}) receive(G2C_AcitvityRank_Buy{.ConfigId = 101, .GoodsId = goods});
  const auto& races = ScrambleManager::Instance().m_ConfigActivityRank;
  EXPECT_EQ(races.size(), 1u);
  EXPECT_TRUE(races.at(101).TaskGet);
  EXPECT_EQ(races.at(101).BuyCount1, 1);
  EXPECT_EQ(races.at(101).BuyCount2, 2);
}

class Tasks : public WithHandlers {
protected:
  // The award of task 1 has two entries separated by "|", so its rewardArr must have two elements.
  // Task 9, which a test uses below, is missing from the table on purpose.
  Tasks() { giveTable("ConfigTask", R"(["1"] = {Id = 1, Name = "a", Award = "1_0_5|2_0_1"}, ["2"] = {Id = 2, Name = "b"})"); }

  static CLS_TaskInfo task(std::int64_t uid, std::int32_t id, ETaskState state) {
    return {.Tuid = uid, .Id = id, .State = std::uint8_t(state)};
  }
};

TEST_F(Tasks, RunningAndCompletedTasksAreListedOnce) {
  using enum ETaskState;
  // Only tasks 11 and 12 may be listed: the award of 13 was already claimed, and 14 has no table
  // entry. The red dot shows 1 because 11 is the only listed task that is completed.
  const G2C_Task_List answer{
      .TaskType = std::uint8_t(ETaskType::主线任务),
      .ListTask = {task(11, 1, 已完成条件), task(12, 2, 未完成条件), task(13, 2, 已领取奖励), task(14, 9, 已完成条件)}};
  receive(answer);
  receive(answer);  // the same list again must not add the tasks twice
  const auto& listed = TaskCenter::Instance().MainTask;
  ASSERT_EQ(listed.size(), 2u);
  EXPECT_EQ(listed.at(11).rewardArr.size(), 2u);
  EXPECT_EQ(UIDataManager::redDots().at(EnumRedDotBtn::任务).num, 1);
}

TEST_F(Tasks, AnAwardShowsAfterANewTitle) {
  // While this flag is set, the award goes to JueweiAndLvAwardData2. Handling the award also
  // clears the flag.
  UserDataManager::Instance().isJueweiUp = true;
  GameMsgHandler::SendGetTaskReward(ETaskType::每日任务, 1);
  sent.clear();
  receive(G2C_Task_Get{.ListAward = {{.Type = EAwardType::银两, .Count = 5}}});
  EXPECT_EQ(TaskCenter::Instance().JueweiAndLvAwardData2.Cls_award_List.size(), 1u);
  EXPECT_FALSE(UserDataManager::Instance().isJueweiUp);
  EXPECT_EQ(sent, (Names{"C2G_TASK_LIST", "C2G_TASK_LIST"}));  // one request for the main tasks, one for the daily tasks
}

TEST_F(Tasks, ATaskWhoseAwardWasRemovedLeavesTheList) {
  GameMsgHandler::SendGetTaskReward(ETaskType::主线任务, 1);
  sent.clear();
  // The answer has no award, but the list must still be requested again, because the new list is
  // what removes the task. Main tasks need one request, while the daily task above needs two.
  receive(G2C_Task_Get{});
  EXPECT_EQ(sent, Names{"C2G_TASK_LIST"});
}

}  // namespace
