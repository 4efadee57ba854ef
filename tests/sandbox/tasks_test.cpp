// Tests tasks and their awards.
#include <map>

#include "protocol/activity/Task.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Info.h"
#include "protocol/economy/Warrior.h"
#include "test_clients.h"

namespace {

struct TasksTest : WithTestClients {
  // A task is identified by its type together with its Tuid. The result is returned unchecked, so
  // that callers can compare it.
  static EProtocolResult claim(TestClient& player, const CLS_TaskInfo& task) {
    return player.ask<G2C_Task_Get>(C2G_Task_Get{.TaskType = std::uint8_t(task.TaskType), .Tuid = task.Tuid}).header.Result;
  }
  // Runs a debug command and names its number if the server refuses it.
  static void command(TestClient& player, int number, std::vector<std::string> arguments = {}) {
    EXPECT_EQ(player.ask<G2C_Debug_Cmd>(C2G_Debug_Cmd{number, std::move(arguments)}).header.Result, EProtocolResult::成功)
        << number;
  }
  // Brings the player to the point where the tasks of the current chapter can be claimed, but
  // claims none of them itself.
  static void finishChapter(TestClient& player) {
    command(player, 18);
    for (int general = 3101; general <= 3105; ++general) command(player, 17, {std::to_string(general)});
    command(player, 920);
  }
};

TEST_F(TasksTest, DailyTasksEarnPointsForTheirChests) {
  const auto player = begin("赵云");
  command(*player, 1, {"40"});
  command(*player, 29);
  const auto day = [&] { return player->ask<G2C_Task_Daily>(C2G_Task_Daily{}).body; };
  // The loop walks through one answer, while the check after it asks again, so the points from all
  // these claims are included.
  for (const auto& task : day().ListTask) EXPECT_EQ(claim(*player, task), EProtocolResult::成功) << task.Id;
  EXPECT_GE(day().DailyActivityInfo.ActivityDay, 100);
  EXPECT_EQ(player->ask<G2C_Task_DailyDayGet>(C2G_Task_DailyDayGet{1}).header.Result, EProtocolResult::成功);
}

TEST_F(TasksTest, AChapterEndsEvenIfItsTasksAreClaimedSeparately) {
  const auto player = begin("赵云");
  command(*player, 1, {"10"});
  finishChapter(*player);
  const auto chapter = [&] { return player->ask<G2C_Task_ListChapter>(C2G_Task_ListChapter{}).body.TaskInfo; };
  const auto attack = [&] {
    return player->ask<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{})
        .body.ListWarrior.at(0)
        .CombatProperty.get(int(EPassiveType::攻击));
  };
  // Kept from before the claims, because the same request returns the next chapter once this one
  // has ended.
  const auto first = chapter();
  // Must be read before the chapter ends, since the title raises the value.
  const float before = attack();
  for (const auto& task : first.ListTask) EXPECT_EQ(claim(*player, task), EProtocolResult::成功) << task.Id;
  // Every task is already claimed, so this request has none left to award. It must still succeed
  // and move the player on to the next chapter.
  EXPECT_EQ(player->ask<G2C_Task_GetAll>(C2G_Task_GetAll{std::uint8_t(ETaskType::章节任务)}).header.Result,
            EProtocolResult::成功);
  EXPECT_EQ(chapter().Id, first.Id + 1);
  EXPECT_GT(attack(), before);  // the finished chapter brings a title, which strengthens all generals
}

// The title must arrive first, because the client shows the new title before the new level.
TEST_F(TasksTest, ANewTitleIsSentBeforeItsNewLevel) {
  const auto player = begin("赵云");
  finishChapter(*player);
  // Uses send instead of ask, because ask would throw away the notifications that arrive before
  // its own answer.
  player->send(C2G_Task_GetAll{std::uint8_t(ETaskType::章节任务)});
  // Waiting for the title drops any other message that comes earlier. If the new level came first,
  // it would be lost here and the next wait would fail, which is how the order is tested.
  EXPECT_EQ(player->await<G2C_Info_NotifyTitle>().body.TitleNew, 2);
  EXPECT_GT(player->await<G2C_Info_NotifyLevelUp>().body.ChangeLevel.ValueNew, 1);
}

}  // namespace
