// Tests the city and its main screen.
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/news.h"
#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "data/OutsideBuffMgr.h"
#include "data/UserDataManagerServer.h"
#include "data/building_types.h"
#include "data/red_dots.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/tasks.h"
#include "engine/input.h"
#include "features/buildings/CityManager.h"
#include "features/buildings/building_menu.h"
#include "features/city/Page_CityUI.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Sign.h"
#include "handlers/Task.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/BuildingPlayer.h"
#include "stores/TaskCenter.h"
#include "tables_fixture.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

using enum CityManager::CityType;

// Runs the app and checks what the player sees in the city, on the screens Page_CityUI and
// Page_BuildInfoUI. A test changes the local copies lord and misc, which reach the app when tell
// stores them. enter stores them too, goes to one of the cities and lets arrive wait until both
// screens are open. After that, find, seen, text and hasDot read the nodes of a screen by their
// path, and tap presses them. Tests let time pass by running frames, so a countdown can be checked
// at a chosen moment.
class City : public WithApp {
protected:
  // Wood starts exactly at CapacityWood, so a single unit more goes over it. Level 1 is below the
  // level 6 that daily tasks need.
  CLS_Info_Base lord{.Name = "关银屏", .StateId = 1, .Wood = 100, .CapacityWood = 100, .Level = 1};
  CLS_Info_Misc misc;

  void tell() {
    // The batch has a name so that it lives until the end of the function and both setters run
    // inside it. An unnamed temporary would be gone before the first setter.
    const news::Batch one;
    UserDataManagerServer::SetUserInfoBase(lord);
    UserDataManagerServer::SetUserInfoMisc(misc);
  }

  // The player's data is stored before the scene is entered, so the screens find it when they
  // open.
  void enter(CityManager::CityType type) {
    tell();
    MainManager::City().EnterCityScene(type);
    arrive();
  }
  void arrive() {
    // Stops as soon as both screens are active. The limit of 600 frames turns a screen that never
    // opens into a failed assertion instead of an endless loop.
    for (int i = 0; i < 600 && !(shows("Page_CityUI") && shows("Page_BuildInfoUI")); ++i) frames(1);
    frames(2);
    ASSERT_TRUE(shows("Page_CityUI") && shows("Page_BuildInfoUI"));
  }

  static bool shows(std::string_view screen) { return MainManager::UI().checkTargetUIActive(screen); }
  // Gives null if the screen isn't open, has no object yet or has no such path. The function is
  // static so that lambdas without a capture can call it too.
  static Node* find(std::string_view path, std::string_view screen = "Page_CityUI") {
    const auto* open = MainManager::UI().GetTargetUI(screen);
    return open && open->mUIShowObj ? open->mUIShowObj->find(path) : nullptr;
  }
  // A missing node counts as hidden, so an EXPECT_FALSE with seen also passes if the path doesn't
  // exist.
  static bool seen(std::string_view path, std::string_view screen = "Page_CityUI") {
    const auto* node = find(path, screen);
    return node && node->active();
  }
  // Needs an open screen and a node with a text, because nothing is checked before the access;
  // call seen first if the node may be missing.
  static std::string text(std::string_view path, std::string_view screen = "Page_CityUI") {
    return find(path, screen)->get<ui::Text>()->text();
  }
  // Looks at the direct children only, and the first one with a Com_LittleRedDot decides. The
  // answer is the dot's own flag, and a button without a dot gives false.
  static bool hasDot(std::string_view button) {
    for (const auto& child : find(button)->children())
      if (child->get<Com_LittleRedDot>()) return child->activeSelf();
    return false;
  }
  // The four frames let the screen react to the tap before the next expectation reads it.
  void tap(std::string_view path, std::string_view screen = "Page_CityUI") {
    input().tap(*find(path, screen));
    frames(4);
  }
};

// The field city and the host city each offer the button to the other one and hide the button to
// themselves, while Btn_WorldBig is visible in both.
TEST_F(City, EachCityShowsTheButtonsToTheOthers) {
  enter(FIELD);
  EXPECT_TRUE(seen("Tran_RD_Swtich/Btn_WorldBig") && seen("Tran_RD_Swtich/Btn_FightSmall") && seen("Tran_RightBtn/Btn_YiJian"));
  EXPECT_FALSE(seen("Tran_RD_Swtich/Btn_FieldSmall") || seen("Tran_LD") || seen("Tran_RU"));

  enter(HOST);
  EXPECT_TRUE(seen("Tran_RD_Swtich/Btn_WorldBig") && seen("Tran_RD_Swtich/Btn_FieldSmall") && seen("Tran_LD"));
  EXPECT_FALSE(seen("Tran_RD_Swtich/Btn_FightSmall") || seen("Tran_RightBtn/Btn_YiJian"));

  int arrivals = 0;
  // Declared after the counter, so it is destroyed first, while the counter that the listener
  // refers to still exists.
  Scope scope;
  MessageDispatcher::AddListener(scope, DispatcherName::SceneSwitchEvent, [&](const Message&) { ++arrivals; });
  const auto* screen = MainManager::UI().GetTargetUI("Page_CityUI");
  MainManager::City().EnterCityScene(HOST, [&] { ++arrivals; });  // the player is already in this scene
  // One arrival comes from the listener and one from the callback. No frame runs in between, so
  // both must happen during the call itself.
  EXPECT_EQ(arrivals, 2);
  // The same pointer as before means that the screen was kept and not opened anew.
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_CityUI"), screen);
}

TEST_F(City, TheMapFollowsAHomeThatHasChangedWhileThisScreenWasClosed) {
  auto& map = MainManager::WMap();
  tell();
  map.EnterMapScene();
  arrive();
  MainManager::UI().CloseUI("Page_CityUI");
  frames(2);
  lord.MyCapitalCity = 604;
  tell();
  // Storing the new capital must not move the map by itself. This makes sure that the match below
  // comes from opening the screen.
  EXPECT_NE(map.mCurCityID, 604);
  MainManager::OpenUI().OpenCityUI();
  arrive();
  EXPECT_EQ(map.mCurCityID, 604);
}

TEST_F(City, ShowsThePlayersNameClanAndResources) {
  enter(FIELD);
  EXPECT_EQ(text("LU_Head/head_bg/Txt_name"), "关银屏");
  EXPECT_EQ(text("LU_Head/head_bg/Txt_address"), "暂未加入势力");
  const auto wood = [] { return find("Dispaly/Img_mc/Txt_mucai")->get<ui::Text>()->color(); };
  // Taken at 100 of 100 wood. With 101 the colour must differ, so a full store doesn't yet look
  // like an overfull one.
  const auto atCapacity = wood();
  lord.Wood = 101;
  lord.Gold = 123456;
  tell();
  EXPECT_NE(wood(), atCapacity);
  // 123456 divided by 10000 is 12.3456, shown with one decimal and the sign for ten thousand.
  EXPECT_EQ(text("Dispaly/jb/Txt_jinbi"), "12.3万");
}

// The button for all tasks has one dot for several sources: tasks, daily tasks and military
// affairs. The test switches them on one at a time to see which of them counts.
TEST_F(City, OnlyOpenFeaturesHaveDots) {
  lord.Level = 1;
  enter(FIELD);
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::日常任务, 3, true);  // daily tasks are locked below level 6
  EXPECT_FALSE(hasDot("Tran_RD_bt/Btn_TotalTask"));
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::任务, 1, true);
  EXPECT_TRUE(hasDot("Tran_RD_bt/Btn_TotalTask"));

  lord.Level = 30;
  misc.set(EFlagInt::军务数目进行中, 2);
  // Both counts go back to zero, so a dot after the next tell can only come from the military
  // affairs.
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::任务, 0, false);
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::日常任务, 0, false);
  UIDataManager::choices().FirstShowMilitaryAffairsRedDot = true;
  tell();
  EXPECT_TRUE(hasDot("Tran_RD_bt/Btn_TotalTask"));  // after a login, the dot appears once for military affairs in progress
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::任务, 0, false);
  EXPECT_TRUE(hasDot("Tran_RD_bt/Btn_TotalTask")) << "news about other tasks doesn't remove it";
  // The second update of the player's data removes the dot, although two military affairs are
  // still in progress.
  tell();
  EXPECT_FALSE(hasDot("Tran_RD_bt/Btn_TotalTask"));
}

TEST_F(City, TheNextOnlineGiftCanBeClaimedWhenItsTimeIsOver) {
  enter(FIELD);
  misc.OnlineRewardInfo.DtNextGet = UIDataManager::ServerDateTime().AddSeconds(2.5);
  tell();
  // Only the start is compared, because the last digit depends on how much of the 2.5 seconds has
  // already passed.
  EXPECT_TRUE(text("Tran_GiftOnline/Txt_GiftTime").starts_with("00:00:0"));
  frames(75);
  EXPECT_EQ(text("Tran_GiftOnline/Txt_GiftTime"), "领取");
  misc.OnlineRewardInfo.ConfigId = 1000;  // the player has claimed all gifts
  tell();
  EXPECT_FALSE(seen("Tran_GiftOnline"));
}

// Bonuses expire on time, whether their list is open or not.
TEST_F(City, BonusesExpire) {
  enter(FIELD);
  auto& bonuses = OutsideBuffMgr::Instance();
  // Pairs of a bonus id and its remaining seconds. The bonus with -1 has no visible time in the
  // list and is still there at the end.
  bonuses.SeverBuffInfo({{1001, 5}, {1002, 10}, {1003, 60}, {1004, -1}});
  const auto rests = [] {
    std::vector<std::string> times;
    // Collects the visible times in the order in which the nodes are visited. Page_BufferInfo must
    // be open here, because the pointer is used unchecked.
    MainManager::UI().GetTargetUI("Page_BufferInfo")->mUIShowObj->visit([&](const Node& node) {
      if (node.name == "Txt_time" && node.active()) times.push_back(node.get<ui::Text>()->text());
    });
    return times;
  };
  MainManager::UI().open("Page_BufferInfo");
  frames(75);
  // The expected times fit thirty frames a second and rounding up: 75 frames are 2.5 seconds, so 5
  // seconds become 2.5 and show as 3.
  EXPECT_EQ(rests(), (std::vector<std::string>{"00:00:03", "00:00:08", "00:00:58"}));
  frames(120);
  // After 195 frames, or 6.5 seconds, the bonus of 5 seconds is gone and the one of 10 seconds has
  // 3.5 left, shown as 4.
  EXPECT_EQ(rests(), (std::vector<std::string>{"00:00:04", "00:00:54"})) << "only the first bonus has expired";

  MainManager::UI().CloseUI("Page_BufferInfo");
  EXPECT_TRUE(seen("Tran_buff/Img_buff3"));
  frames(150);
  // 345 frames are 11.5 seconds, so the bonus of 10 seconds has expired with the list closed. The
  // bonuses with 60 and -1 remain, and the third icon disappears.
  EXPECT_EQ(bonuses.GetBuffList().size(), 2u);
  EXPECT_FALSE(seen("Tran_buff/Img_buff3"));
}

TEST_F(City, ABuildingsMenuListsItsPossibleActions) {
  using enum OptimizeBuildingStatus;
  using Actions = std::vector<OptimizeBuildingStatus>;
  // Each case stores one building at place 4 and opens its menu. asked is the last argument of the
  // call, and shown is the showBtnType that must come back. For example, the farm of level 0 asks
  // for 2 but has a single action and gets 1, while the farm of level 3 has two actions and keeps
  // 2. While a building grows, Jiashu takes the place of Jianzao or Shengji.
  const struct {
    EBuildingType type;
    int level;
    bool growing;
    int asked;
    Actions actions;
    int shown;
  } cases[]{
      {EBuildingType::农田, 0, false, 2, {Jianzao}, 1},           {EBuildingType::农田, 3, false, 2, {Shengji, Shouhuo}, 2},
      {EBuildingType::骑兵营, 3, true, 0, {Jiashu, Zhaomu}, 0},   {EBuildingType::要塞, 1, false, 0, {Shengji, Defend, Army}, 0},
      {EBuildingType::仓库, 1, false, 0, {Shengji, Chuliang}, 0}, {EBuildingType::农田, 0, true, 0, {Jiashu}, 0},
  };
  std::vector<BuildingMenu> menus;
  Scope scope;
  MessageDispatcher::AddListener(scope, DispatcherName::UI_OptimizationOfBuildingConstructionAndAccelerationFunctions,
                                 [&](const Message& message) { menus.push_back(*message.get<BuildingMenu>()); });
  auto& city = MainManager::City();
  city.OpenBuildingJudgment(BuildSystemType::Fief, EBuildingType::农田, 4);
  EXPECT_TRUE(menus.empty());  // the server hasn't sent the buildings yet
  for (const auto& each : cases) {
    UserDataManagerServer::SetFiefBuildingData(
        {{4, {.Id = 4, .BuildingType = int(each.type), .Level = each.level, .IsInBuilding = each.growing}}});
    city.OpenBuildingJudgment(BuildSystemType::Fief, each.type, 4, each.asked);
    EXPECT_EQ(menus.back().actions, each.actions);
    EXPECT_EQ(menus.back().showBtnType, each.shown);
  }
  city.OpenBuildingJudgment(BuildSystemType::Fief, EBuildingType::农田, 5);
  // Place 5 isn't in the stored data. The menu before this one had an action, so an empty list
  // proves that a new message has arrived.
  EXPECT_TRUE(menus.back().actions.empty());
}

TEST_F(City, BuildingsShowTheirLevelLockAndStock) {
  lord.Level = 3;
  const CLS_BuildingPlayerInfo farm{.Id = 4, .BuildingType = int(EBuildingType::农田), .Level = 7, .Stock = 50};
  CLS_BuildingPlayerInfo depot{.Id = 20, .BuildingType = int(EBuildingType::仓库), .Level = 2};
  const CLS_BuildingPlayerInfo exchange{.Id = 32, .BuildingType = int(EBuildingType::交易所), .Level = 1};
  // No level is given, and the plate of this building must show the lock.
  const CLS_BuildingPlayerInfo smithy{.Id = 26, .BuildingType = int(EBuildingType::工坊)};
  UserDataManagerServer::SetFiefBuildingData({{4, farm}, {20, depot}, {26, smithy}, {32, exchange}});
  enter(FIELD);
  const auto plate = [](std::string path) { return "Tran_MoveUI/" + path; };
  const auto* over = "Page_BuildInfoUI";
  EXPECT_EQ(text(plate("4/Img_NameBgimage/Img_LevelBg/Txt_BuildLevel"), over), "7");
  EXPECT_TRUE(seen(plate("4/Img_IconBg"), over));
  EXPECT_TRUE(seen(plate("26/Img_NameBgimage/Img_LevelBg/Img_Lock"), over));
  // The exchange has data and a level like the others, yet it gets no plate at all.
  EXPECT_FALSE(find(plate("32"), over));

  EXPECT_FALSE(seen(plate("20/Progress/Tran_ProgressBg"), over));
  depot.IsInBuilding = true;
  // One second more than the free last minute, so the free button must still be hidden when the
  // progress appears.
  depot.BuildEndMs = 61'000;
  UserDataManagerServer::SetFiefBuildingItemData(depot);
  // The building is stored first and announced afterwards. No frame runs before the next
  // expectation, so the plates must change during the message.
  MessageDispatcher::SendMessage(DispatcherName::Build_RefreshBuildingData);
  EXPECT_TRUE(seen(plate("20/Progress/Tran_ProgressBg"), over));
  EXPECT_FALSE(seen(plate("20/Btn_buildforfree"), over));
  // Three steps of half a second take 1.5 seconds off, which brings the rest below a minute.
  frames(3, 0.5);
  EXPECT_TRUE(seen(plate("20/Btn_buildforfree"), over)) << "the last minute is free";
}

// Buttons of feature 46 (SystemId) are visible, buttons of feature 49 are hidden. A button with a submenu (Branch) ignores its
// SystemId: it is visible if the submenu has a visible button.
TEST_F(City, EventButtonsFollowTheOrderOfTheTable) {
  giveTable("ConfigActivityIcon", R"(
    ["1"] = {Id = 1, IconName = "Btn_OpenServer", Oder = 2, Type = 2, Branch = "11|12", BtnType = 1, SystemId = 49},
    ["2"] = {Id = 2, IconName = "Btn_DailyPlay", Oder = 3, Type = 1, Branch = "0", BtnType = 1, SystemId = 46},
    ["3"] = {Id = 3, IconName = "Btn_ChargeWelfare", Oder = 1, Type = 2, Branch = "12|3", BtnType = 1, SystemId = 46},
    ["11"] = {Id = 11, IconName = "Btn_Boons", Branch = "0", BtnType = 2, SystemId = 46},
    ["12"] = {Id = 12, IconName = "Btn_Wounded", Branch = "0", BtnType = 2, SystemId = 49})");
  enter(FIELD);
  const auto shown = [](const std::string& list) {
    std::vector<std::string> names;
    // std::size counts the terminator too, so names need more than 7 characters. This leaves out
    // short numbered names such as Btn_12.
    for (const auto& child : find("Tran_HideUI/" + list)->children())
      if (child->active() && child->name.size() > std::size("Btn_12")) names.push_back(child->name);
    return names;
  };
  using Names = std::vector<std::string>;
  const std::string row = "Tran_Activities/ActivityMask2/Tran_RightUpButton",
                    below = "Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second";
  // The higher Oder comes first: 3 before 2. Btn_OpenServer is visible through entry 11 of its
  // submenu, although its own feature is hidden. Btn_ChargeWelfare is hidden, although its own
  // feature is open.
  EXPECT_EQ(shown(row), (Names{"Btn_DailyPlay", "Btn_OpenServer"})) << "a button without open features is hidden";

  tap("Tran_HideUI/" + row + "/Btn_OpenServer");
  EXPECT_EQ(shown(below), Names{"Btn_Boons"});
  tap("Tran_HideUI/Tran_Activities/Tran_ActivityBg/Img_Activity_Hide/Btn_ShowOrHideActivity");
  // The switch hides Btn_OpenServer, which has Type 2, and its open submenu with it; Btn_DailyPlay
  // with Type 1 stays.
  EXPECT_EQ(shown(row), Names{"Btn_DailyPlay"});
  EXPECT_EQ(shown(below), Names{});
}

TEST_F(City, TheTaskTrackerShowsEachChapterUntilTheLastIsDone) {
  using enum ETaskState;
  enter(FIELD);
  // Replaces all chapters with one of two tasks, whose ids follow from the chapter: 101 and 102
  // for chapter 1. The first task is always claimed, and the caller chooses the state of the
  // second.
  const auto receiveChapter = [](int chapter, ETaskState state, ETaskState ofTask) {
    const int task = chapter * 100;
    TaskCenter::Instance().ChapterTask.clear();
    TaskCenter::Instance().OnGetChapterTaskInfo({{chapter,
                                                  std::uint8_t(state),
                                                  {{.Tuid = 1, .Id = task + 1, .State = std::uint8_t(已领取奖励)},
                                                   {.Tuid = 2, .Id = task + 2, .State = std::uint8_t(ofTask)}}}});
  };
  const std::string panel = "Tran_NewbieTask/Img_newbieTaskClick/Img_NewbieTaskTextBg/", lock = "Tran_NewbieTask/Txt_ChapterTask";
  MessageDispatcher::SendMessage(MessageDispatcher::EventOf<G2C_Task_ListSprog>());
  EXPECT_FALSE(seen("Tran_NewbieTask")) << "the tracker is hidden without tasks";

  receiveChapter(1, 未完成条件, 未完成条件);
  EXPECT_TRUE(seen(panel + "Txt_TaskSchedule"));
  // The claimed task counts as done and the other one doesn't, hence one of two.
  EXPECT_EQ(text(panel + "Txt_NewbieTaskTextNum"), "<color=#9cf33f>(1/2)</color>");
  receiveChapter(1, 已完成条件, 已领取奖励);
  EXPECT_FALSE(seen(panel + "Txt_TaskSchedule") || seen(lock));
  receiveChapter(1, 已领取奖励, 已领取奖励);
  // With its reward claimed, chapter 1 gives way to the line about the locked next chapter, as the
  // player is still at level 1.
  EXPECT_TRUE(seen(lock));

  lord.Level = 60;
  tell();
  EXPECT_TRUE(seen("Tran_NewbieTask")) << "the tracker stays while the server opens the next chapter";
  // The server repeats chapter 1 although the level has risen to 60, so no next chapter has
  // opened.
  receiveChapter(1, 已领取奖励, 已领取奖励);
  EXPECT_FALSE(seen("Tran_NewbieTask")) << "the tracker is hidden if the next chapter stays locked";

  // Reads the last row of the table, which must not be empty, so the test still fits when chapters
  // are added.
  const int last = (ConfigUtil::mConfigBuiltData.end() - 1)->Id;
  receiveChapter(last, 已完成条件, 已领取奖励);
  receiveChapter(last, 已领取奖励, 已领取奖励);
  EXPECT_FALSE(seen("Tran_NewbieTask")) << "the tracker is hidden after the last chapter";
}

}  // namespace
