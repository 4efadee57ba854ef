// Tests the screens of tasks, military affairs and titles. Uses the game's real layouts.
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "handlers_fixture.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Info.h"
#include "stores/MapEventData.h"
#include "stores/TaskCenter.h"
#include "tables_fixture.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

class TaskScreens : public WithHandlers {
protected:
  static bool shows(std::string_view screen) { return MainManager::UI().checkTargetUIActive(screen); }
  static Node& find(std::string_view screen, std::string_view path) {
    return *MainManager::UI().GetTargetUI(screen)->mUIShowObj->find(path);
  }
  void open(std::string_view screen) {
    MainManager::UI().OpenUI(screen, EUIOderType::StackUI);
    frames(4);
    sent.clear();
  }
  void tap(std::string_view screen, std::string_view path) {
    input().tap(find(screen, path));
    frames(4);
  }
};

CLS_TaskInfo task(int id, ETaskState state) {
  return {
      .Tuid = id, .Id = id, .State = std::uint8_t(state), .Schedule = state == ETaskState::未完成条件 ? 1 : 2, .ScheduleMax = 2};
}

// The reward of a chapter can be claimed only after all tasks of the chapter are done.
TEST_F(TaskScreens, AChapterIsCompletedByItsLastTask) {
  using enum ETaskState;
  open("Page_chaptertask");
  const auto receiveTasks = [](std::vector<CLS_TaskInfo> tasks) {
    TaskCenter::Instance().ChapterTask.clear();
    receive(G2C_Task_ListChapter{{.Id = 1, .State = 2, .ListTask = std::move(tasks)}});
  };
  receiveTasks({task(101, 已领取奖励), task(102, 未完成条件), task(103, 已完成条件)});
  EXPECT_FALSE(find("Page_chaptertask", "Tran_ui_l/Btn_examine").get<ui::Button>()->interactable());
  receiveTasks({task(101, 已领取奖励), task(102, 已完成条件)});
  tap("Page_chaptertask", "Tran_ui_l/Btn_examine");
  EXPECT_EQ(sent, Names{"C2G_TASK_GETALL"});
}

// The data of the next chapter may arrive after the player has skipped the closing story of the previous chapter.
TEST_F(TaskScreens, TheStoryShowsBetweenTwoChapters) {
  giveTable("ConfigBuilt", R"(['1'] = {Id = 1, LastPicture = 'chapter_1', FristPicture = '0', Award = '', ExpectAward = '0'},
                              ['2'] = {Id = 2, LastPicture = '0', FristPicture = 'chapter_2', Award = '', ExpectAward = '0'})");
  open("Page_chaptertask");
  const auto showing = [](const char* panel) { return find("Page_chaptertask", std::string("Tran_Action/") + panel).active(); };
  int finished = 0;
  const auto claim = [&] {
    tap("Page_chaptertask", "Tran_ui_l/Btn_examine");
    MessageDispatcher::SendMessage(DispatcherName::Page_chaptertask_GetAll, std::function<void()>([&] { ++finished; }));
    frames(4);
  };
  receive(G2C_Task_ListChapter{{.Id = 1, .State = 3}});
  claim();
  EXPECT_TRUE(showing("Tran_Action_End"));
  tap("Page_chaptertask", "Tran_Action");
  EXPECT_TRUE(showing("Tran_Action_Begin"));
  receive(G2C_Task_ListChapter{{.Id = 2, .State = 3}});
  EXPECT_EQ(finished, 0);
  tap("Page_chaptertask", "Tran_Action");
  frames(60);
  EXPECT_EQ(finished, 1);
  claim();  // chapter 2 has no closing story, so the callback runs at once
  EXPECT_EQ(finished, 2);

  receive(G2C_Task_ListChapter{{.Id = 1, .State = 3}});
  // If the claim was refused, or its answer was lost, the chapter's closing story must not play.
  for (const bool isRefused : {true, false}) {
    tap("Page_chaptertask", "Tran_ui_l/Btn_examine");
    if (isRefused) receive(G2C_Task_GetAll{}, {.Result = EProtocolResult::失败});
    else receive(G2C_Task_Get{});
    // Simulates that the player closes the list of awards of a single task.
    MessageDispatcher::SendMessage(DispatcherName::Page_chaptertask_GetAll);
    frames(4);
    EXPECT_FALSE(showing("Tran_Action_End")) << isRefused;
  }

  // The player claims the chapter's award, then leaves at once. The story shows when he comes back.
  tap("Page_chaptertask", "Tran_ui_l/Btn_examine");
  MainManager::UI().CloseUI("Page_chaptertask");
  receive(G2C_Task_ListChapter{{.Id = 2, .State = 3}});
  open("Page_chaptertask");
  frames(4);
  EXPECT_TRUE(showing("Tran_Action_End"));
}

// The screen of chapter tasks announces a new title, unless the player has already seen the announcement.
TEST_F(TaskScreens, ATitleIsAnnouncedOnce) {
  const auto chapterTold = [] {
    receive(G2C_Task_ListChapter{{.Id = 1, .State = 3}});
    frames(4);
    return shows("Page_Title_Promotion");
  };
  UserDataManagerServer::SetUserInfoMisc({.TitleId = 1});
  open("Page_chaptertask");
  UserDataManagerServer::SetUserInfoMisc({.TitleId = 2});
  EXPECT_TRUE(chapterTold());
  tap("Page_Title_Promotion", "Img_Mask_bg");
  EXPECT_FALSE(chapterTold());

  UserDataManagerServer::SetUserInfoMisc({.TitleId = 3});
  MainManager::UI().open("Page_Title_Promotion");
  frames(15);
  tap("Page_Title_Promotion", "Img_Mask_bg");
  EXPECT_FALSE(chapterTold());
}

TEST_F(TaskScreens, RewardsShowAfterTheNewTitle) {
  UserDataManagerServer::SetUserInfoMisc({.TitleId = 2});
  receive(G2C_Info_NotifyTitle{2});
  receive(G2C_Task_Get{{{.Type = EAwardType::元宝, .Count = 5}}});
  frames(4);
  EXPECT_FALSE(shows("Page_General_Award"));
  ASSERT_TRUE(shows("Page_Title_Promotion"));
  tap("Page_Title_Promotion", "Img_Mask_bg");
  EXPECT_TRUE(shows("Page_General_Award"));
}

TEST_F(TaskScreens, ARefusedDailyClaimRefreshesTheTasks) {
  open("Page_dailytask");
  sent.clear();
  receive(G2C_Task_Get{}, {.Result = EProtocolResult::失败});
  EXPECT_EQ(sent, Names{"C2G_TASK_DAILY"});
}

TEST_F(TaskScreens, SuitableGeneralsShortenAnAffair) {
  giveTable("GlobalConfig",
            R"(['149'] = {Id = 149, Value = '100'}, ['150'] = {Id = 150, Value = '2'}, ['151'] = {Id = 151, Value = '1|1.5'},
                               ['152'] = {Id = 152, Value = '1'}, ['153'] = {Id = 153, Value = '1'}, ['154'] = {Id = 154, Value = '1|1.1'})");
  giveTable("ConfigWarrior", "['7'] = {Id = 7, Job = 2, Quality = 1}");
  const auto general = [](int stars, int advance) {
    return std::make_shared<CLS_WarriorInfo>(CLS_WarriorInfo{.ConfigId = 7, .AdvanceLv = advance, .Satr = stars});
  };
  const std::int32_t jobs[]{2, 1};
  const auto time = [&](std::vector<Warrior> generals, int least = 0) {
    return MapEventData::GetMapEvnetTime(generals, jobs, 1000, least);
  };
  EXPECT_EQ(time({nullptr, nullptr}), 1000);
  EXPECT_EQ(time({general(1, 0), nullptr}), 800);  // saves 200 seconds, not 100: the general's troop type suits this slot
  EXPECT_EQ(time({nullptr, general(1, 0)}), 900);
  // GlobalConfig has no factors for 9 stars and advancement level 9, so its last factors are used.
  EXPECT_EQ(time({general(2, 1), general(9, 9)}), 1000 - 330 - 165);
  EXPECT_EQ(time({general(1, 0), nullptr}, 950), 950);
}

TEST_F(TaskScreens, AnAffairNeedsAGeneralInEachSlot) {
  giveTable("ConfigAffairs",
            "['1'] = {Id = 1, Type = 1, Quality = 1, NumNeed = 1, Time = 600, MinTime = 60, Name = 'fields', Desc = ''}");
  giveTable("ConfigWarrior", "['7'] = {Id = 7, Job = 2, Quality = 1, Name = '赵云', SmallIcon = 'head_zhaoyun'}");
  const auto general = std::make_shared<CLS_WarriorInfo>(CLS_WarriorInfo{.Id = 70, .ConfigId = 7});
  UserDataManager::Instance().WarriorData = {general};
  UserDataManager::Instance().warriors.insert(70, general);
  const CLS_Affairs affair{.AffairsIndex = 3, .configid = 1, .ListJob = {2}};
  receive(G2C_Affairs_List{{affair}});
  MapEventData::Instance().mCurEvent = affair;
  open("Page_MapEvent_Info");
  tap("Page_MapEvent_Info", "Tran_ui_r/Btn_begin");
  EXPECT_EQ(sent, Names{});
  tap("Page_MapEvent_Info", "Tran_ui_d/Tran_tools/Btn_auto");
  tap("Page_MapEvent_Info", "Tran_ui_r/Btn_begin");
  EXPECT_EQ(sent, Names{"C2G_AFFAIRS_BEGIN"});
  auto running = affair;
  running.State = int(EAffairsState::进行中);
  running.ListWarrior = {70};
  receive(G2C_Affairs_Begin{running});
  frames(3);
  EXPECT_FALSE(find("Page_MapEvent_Info", "Tran_ui_d/Tran_tools").active());  // hidden, because the military affair is running

  const auto tellWhetherAway = [&](bool isAway) {
    receive(G2C_Info_PushUpdate{.ListUpdateWarrior = {{3, {.Id = 70, .ConfigId = 7, .InAffairs = isAway}}}});
    frames(3);
  };
  tellWhetherAway(true);
  receive(G2C_Affairs_Cancel{affair});  // the player can select generals again, but hasn't selected any
  frames(3);
  EXPECT_TRUE(find("Page_MapEvent_Info", "Tran_ui_d/Tran_tools").active());
  const auto& nobodyIsFree = *MainManager::UI().GetTargetUI("Page_MapEvent_Info")->mUIShowObj->findDeep("Txt_nobody");
  EXPECT_TRUE(nobodyIsFree.active());
  tellWhetherAway(false);  // the general's new state can arrive after the answer
  EXPECT_FALSE(nobodyIsFree.active());
  sent.clear();
  tap("Page_MapEvent_Info", "Tran_ui_r/Btn_begin");
  EXPECT_EQ(sent, Names{});

  // After midnight, the same military affair can have a new index.
  receive(G2C_Affairs_List{{{.AffairsIndex = 4, .configid = 1, .ListJob = {2}}}});
  EXPECT_EQ(MapEventData::Instance().mCurEvent.AffairsIndex, 4);
}

TEST_F(TaskScreens, DraggingMovesTitlesEquallyOnEveryDisplay) {
  giveTable("ConfigNobility", R"(["1"] = {Id = 1}, ["2"] = {Id = 2}, ["3"] = {Id = 3}, ["4"] = {Id = 4}, ["5"] = {Id = 5})");
  UserDataManagerServer::SetUserInfoMisc({.TitleId = 3});
  for (const glm::ivec2 pixels : {glm::ivec2(1280, 720), {2560, 1440}, {2400, 1080}, {1024, 768}}) {
    display().resize(pixels);
    open("Page_JueWei");
    const Node& title = *find("Page_JueWei", "Tran_Left/Tran_TopPanel/Tran_Panel").children().back();
    const auto place = [&] { return display().toPixels(title.worldPosition()).x; };
    const auto [min, max] = ui::areaOf(find("Page_JueWei", "Tran_Left/Tran_TopPanel"));
    const glm::vec2 finger(min.x + 20, max.y - 20);
    input().touch(0, TouchPhase::Began, finger);
    frames(1);
    const float before = place();
    input().touch(0, TouchPhase::Moved, finger + glm::vec2(60, 0));
    frames(1);
    EXPECT_NEAR(place() - before, 60, 1) << pixels.x;
    input().touch(0, TouchPhase::Ended, finger);
    MainManager::UI().CloseUI("Page_JueWei");
    frames(10);
  }
}

}  // namespace
