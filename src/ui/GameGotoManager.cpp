/*
 * Follows navigation links such as FieldBuild_battle_arena: the first part chooses the scene, the
 * second the target, the third often a tab. OnGoTo() splits the link and either calls GoToFunc()
 * at once or, for links to a scene, stores the callback and waits for the scene switch. GoToFunc()
 * first tries the targets that work in every scene, then those of the link's own scene. The link's
 * state lives in members that ResetGoto() clears, and opened screens can cause this while a
 * handler is running. The two battle events at the end are independent of links.
 */
#include "ui/GameGotoManager.h"

#include <algorithm>
#include <span>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "data/unlocks.h"
#include "engine/log.h"
#include "features/buildings/CityManager.h"
#include "features/challenges/AutumnManager.h"
#include "features/exile/ExileArmyManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Mail.h"
#include "handlers/Speedup.h"
#include "net/Refused.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/player_flags.h"
#include "protocol/world/Exile.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

GameGotoManager& MainManager::Goto() { return GameGotoManager::Instance(); }

namespace {

using Action = GameGotoManager::Action;

// A navigation link that only opens a screen.
struct Opener {
  std::string_view key, screen;
  const char* function = nullptr;  // feature that must be unlocked
  bool keepsOpenScreen = false;    // true: if the screen is already open, only runs the callback
  bool runsCallback = true;        // true: runs the callback when the screen has opened; false: never runs it
  bool reopens = false;            // recreates an open screen, because only a new screen reads the link's tab
};

// Targets for every scene, matched by gotoFunctionTable(). For example, Function_bag opens
// Page_bag, or only runs the callback if that screen is already active.
constexpr Opener functions[]{
    {.key = "ComActivity", .screen = "Page_Activity", .runsCallback = false, .reopens = true},
    {"WarSysGuide", "Page_WarSysGuide"},
    {.key = "TreasureHunt", .screen = "Page_Thunt", .runsCallback = false, .reopens = true},
    {.key = "bag", .screen = "Page_bag", .keepsOpenScreen = true},
    {"Changansnatch", "Page_Changansnatch"},
    {"chaptertask", "Page_chaptertask"},
    {"dailymission", "Page_dailytask", "Function_dailymission"},
    {.key = "info", .screen = "Page_PersonInformation", .keepsOpenScreen = true},
    {.key = "property", .screen = "Page_PersonInformation", .keepsOpenScreen = true},
    {"jw", "Page_MilitaryTask", "Function_jw_main"},
    {"Nobility", "Page_JueWei", "Function_Nobility"},
    {.key = "shop", .screen = "Page_Shop", .keepsOpenScreen = true},
    {.key = "talk", .screen = "Page_Chat", .keepsOpenScreen = true},
    {.key = "task", .screen = "Page_Task", .keepsOpenScreen = true},
    {.key = "warrior", .screen = "Page_General", .keepsOpenScreen = true},
    {.key = "charge", .screen = "Page_Recharge", .keepsOpenScreen = true},
    {.key = "Rank", .screen = "Page_Rank", .reopens = true},
    {.key = "THFL", .screen = "Page_Boons", .reopens = true},
};

// Tried only for FieldBuild links, after `functions` and the special targets have given no match.
constexpr Opener fiefBuildings[]{
    {.key = "draw", .screen = "Page_TheBanquetHall", .keepsOpenScreen = true},
    {"exchange", "Page_Bourse"},
    {.key = "smithy", .screen = "Page_WorkShop", .reopens = true},
    {.key = "HuoDongFuBen", .screen = "Page_Matchless", .runsCallback = false},
};

// Maps the third part of a team link to a team type: Function_team_jq gives ETeamType::剧情副本. An
// unlisted name is logged by gotoTeam().
constexpr std::pair<std::string_view, ETeamType> teams[]{
    {"jq", ETeamType::剧情副本},      {"zycj", ETeamType::资源点系统},  {"slboss", ETeamType::势力boss},
    {"wst", ETeamType::武神塔},       {"jjcfs", ETeamType::竞技场防守}, {"jjc", ETeamType::竞技场进攻},
    {"gc", ETeamType::城战系统},      {"qz", ETeamType::长安夺宝},      {"ztfk", ETeamType::征讨匪寇},
    {"lwjfs", ETeamType::流亡军防守}, {"lwjjg", ETeamType::流亡军进攻}, {"lwjzy", ETeamType::流亡军支援},
    {"arm", ETeamType::挑战副本},
};

// Removes the screen, if it is open, so that the next call of open() creates a new one.
void closeForLink(std::string_view screen) {
  if (auto* open = MainManager::UI().GetTargetUI(screen)) MainManager::UI().removeUI(*open);
}

void open(const Opener& opener, const Action& act) {
  // A locked feature ends the link here, without running the callback.
  if (opener.function && !UIDataManager::IsUnlock(opener.function, true)) return;
  auto& manager = MainManager::UI();
  // Must come before manager.open(), which would otherwise find the old screen still there.
  if (opener.reopens) closeForLink(opener.screen);
  if (!opener.keepsOpenScreen || !manager.checkTargetUIActive(opener.screen)) {
    manager.open(opener.screen, opener.runsCallback ? act : Action());
  } else if (act) {
    act();
  }
}

// Returns true for every key in the table, even if its feature is locked, so that the caller
// neither tries other targets nor logs the link as unknown.
bool open(std::span<const Opener> table, std::string_view key, const Action& act) {
  const auto opener = std::ranges::find(table, key, &Opener::key);
  if (opener == table.end()) return false;
  open(*opener, act);
  return true;
}

// Looks for a running job (construction, recruiting or research), and opens the window in which the player can speed it up.
void hurry() {
  using GameMsgHandler::Send_Player_SpeedupInfo;
  // The first job found wins. Each building is checked for construction before recruiting, and
  // research counts only if no building has a job.
  for (const auto& [place, building] : UserDataManagerClient::GetFiefBuildingData()) {
    if (building->IsInBuilding) return Send_Player_SpeedupInfo(place, ESpeedup::建筑);
    if (ERecruitStatus(building->RecruitInfo.ERecruitStatus) == ERecruitStatus::募兵中)
      return Send_Player_SpeedupInfo(place, ESpeedup::募兵);
  }
  for (const auto& [type, science] : UserDataManagerClient::GetFiefScienceData())
    if (science.IsInLearning) return Send_Player_SpeedupInfo(type, ESpeedup::兵法);
  prompt("Speedup_Nothing");
}

void opensNothing(const std::string& link) {
  logs::warning("the navigation link {} opens nothing: see src/ui/GameGotoManager.cpp and ConfigInterfaceFunction", link);
}

}  // namespace

// --- from the link to its scene -----------------------------------------------------------------------------------------

void UIDataManager::ResetUIName() {
  // Forgets the tabs together with the link, because a tab that stayed behind could be read by a
  // screen that is opened later without a link.
  for (auto* tab : {&ui_name_tab0, &ui_name_tab1, &ui_name_tab2, &ui_name_tab3}) tab->clear();
  MainManager::Goto().ResetGoto();
}

void GameGotoManager::ResetGoto() {
  // Without this, the next scene switch would still call GoToFunc(), with the link already empty.
  waiting_.end();
  mBuildPosId = 0;
  mGotoId.clear();
  mGotoParms = {};
  mGotoAction = {};
}

void GameGotoManager::OnGoTo(const std::string& rGotoId, Action act) {
  logs::info("OnGoTo = {}", rGotoId);
  if (rGotoId.empty() || rGotoId == "0" || rGotoId == "-1") return;  // design tables use these values for "no link"
  const std::string link = rGotoId;  // a copy, because `rGotoId` may refer to mGotoId, which is cleared next
  // Comes before the unlock check, so a locked link also cancels the one that was waiting.
  ResetGoto();
  if (!UIDataManager::IsUnlock(link, true)) return;
  mGotoId = link;
  std::string_view rest = mGotoId;
  // Splits at underscores. FieldBuild_battle_arena gives FieldBuild, battle and arena; the parts
  // after that become empty, since `rest` has run out and std::min keeps remove_prefix() within
  // its length.
  for (auto& part : mGotoParms) {
    part = rest.substr(0, rest.find('_'));
    rest.remove_prefix(std::min(rest.size(), part.size() + 1));
  }

  static constexpr std::string_view kinds[]{"Function", "FieldBuild", "HostBuild", "BigMap", "ExileArmy"};
  // The position in `kinds` is cast to the enum, so both must keep the same order: BigMap is at
  // index 3 and becomes EGotoSceneType(3).
  if (const auto kind = std::ranges::find(kinds, mGotoParms[0]); kind != std::end(kinds))
    mCurGotoSceneType = EGotoSceneType(kind - kinds);
  switch (mCurGotoSceneType) {
    case EGotoSceneType::Function: return GoToFunc(act);
    case EGotoSceneType::FieldBuild:
    case EGotoSceneType::HostBuild: {
      using enum CityManager::CityType;
      // Without a row, mBuildPosId stays 0 from ResetGoto(). openBuilding() reads it after the
      // scene switch.
      if (const auto* row = ConfigUtil::mConfigInterfaceFunctionData.find(mGotoId)) mBuildPosId = row->FunctionId;
      // Starts to wait before asking for the scene, so that even an immediate switch is noticed.
      waitForScene(std::move(act));
      return MainManager::City().EnterCityScene(mCurGotoSceneType == EGotoSceneType::FieldBuild ? FIELD : HOST);
    }
    case EGotoSceneType::BigMap: waitForScene(act); return MainManager::WMap().EnterMapSceneAfterRecive(act);
    case EGotoSceneType::ExileArmy: waitForScene(act); return MainManager::ExileArmy().EnterExileAfterMsgRecive(-1, -1, act);
  }
}

void GameGotoManager::waitForScene(Action act) {
  mGotoAction = std::move(act);
  waiting_.end();
  MessageDispatcher::AddListener(waiting_, DispatcherName::SceneSwitchEvent, [this](const Message&) {
    // Moves the callback to a local and ends the wait before going on: the link runs once, and
    // `reached` stays valid when an opened screen clears the link through ResetGoto().
    const auto reached = std::exchange(mGotoAction, {});
    waiting_.end();
    // A link to the exile map is cancelled if another scene has opened.
    if (mCurGotoSceneType != EGotoSceneType::ExileArmy || MainManager::Scene().IsExileArmy()) GoToFunc(reached);
    else ResetGoto();
  });
  // Cancels the navigation link if the server refuses the request for the map, so that a later scene change doesn't continue it.
  MessageDispatcher::AddListener(waiting_, MessageDispatcher::EventOf<Refused>(), [this](const Message& event) {
    // Refusals of other requests leave the link waiting.
    if (!event.get<Refused>()->of<G2C_Strategy_Map, G2C_Exile_MapInfo>()) return;
    ResetGoto();
  });
}

// --- from the scene to the screen ---------------------------------------------------------------------------------------

void GameGotoManager::GoToFunc(const Action& act) {
  // Set before any screen opens, because screens read their tab from here.
  UIDataManager::ui_name_tab0 = mGotoParms[1];
  UIDataManager::ui_name_tab1 = mGotoParms[2];
  UIDataManager::ui_name_tab2 = mGotoParms[3];
  // Also tried for links to a scene: FieldBuild_bag opens the same screen as Function_bag, but
  // only after the scene switch.
  if (gotoFunctionTable(act)) return;
  switch (mCurGotoSceneType) {
    case EGotoSceneType::Function: return opensNothing(mGotoId);
    case EGotoSceneType::FieldBuild: return gotoFieldBuildPageTable(act);
    case EGotoSceneType::HostBuild: return gotoHostBuildPageTable(act);
    case EGotoSceneType::BigMap: return gotoBigMapTable(act);
    case EGotoSceneType::ExileArmy: return;  // such a link only opens the map
  }
}

// Opens the link's target if it is available in every scene. Returns false for other targets.
bool GameGotoManager::gotoFunctionTable(const Action& act) {
  const std::string place = mGotoParms[1], tab = mGotoParms[2];  // copies, because opened screens clear the link
  if (open(functions, place, act)) return true;

  auto& manager = MainManager::UI();
  auto& shortcuts = MainManager::OpenUI();
  // Built anew on each call, so the actions can refer to the locals and to `act`; the chosen one
  // runs before they go. A match counts as handled even if its action is empty, as for SprogTask.
  const std::pair<std::string_view, std::function<void()>> special[]{
      {"map", [&] { gotoMapTable(act); }},
      {"GeneralSpeed", hurry},
      {"team", [&] { gotoTeam(act); }},
      {"active", [&] { shortcuts.OpenClan(act); }},
      {"guild", [&] { shortcuts.OpenClan(act); }},
      {"SprogTask", [] {}},
      {"SpecialActivity", [&] { closeForLink("Page_SpecialActivity"), shortcuts.OpenSpecialActivityWindow(act); }},
      {"GuoJiaXiTong", [&] { shortcuts.OpenCountryWindow(act); }},
      {"SeasonActivity", [&] { closeForLink("Page_SeasonActivity"), shortcuts.OpenSeasonActivitySystemWindow(act); }},
      {"Wounded", [&] { shortcuts.OpenWoundedWindow(act); }},
      {"DKFB",
       [&] {
         MessageDispatcher::SendMessage(DispatcherName::UI_FubenEnterance);
         if (act) act();
       }},
      {"JingZhou",
       [&] {
         if (lordMisc()[EFlagBool::荆州急报是否开启]) manager.open("Page_Jingzhou");
         else prompt("Chongbang_21");
       }},
      {"event",
       [&] {
         if (tab == "SignIn") manager.open("Page_SignIn", act);
         else opensNothing(mGotoId);
       }},
      {"friend",
       [&] {
         if (tab != "main" && tab != "recommend") return opensNothing(mGotoId);
         // The tab is part of the feature's name, such as Function_friend_main, so the two tabs
         // can unlock separately.
         if (!UIDataManager::IsUnlock("Function_friend_" + tab, true)) return;
         open({.key = "friend", .screen = "Page_Friend", .reopens = true}, act);
       }},
      {"mail",
       [&] {
         open({.key = "mail", .screen = "Page_Mail", .keepsOpenScreen = true}, act);
         GameMsgHandler::sendGetmaillist();
       }},
      {"warriorlvup",
       [&] {
         if (!UIDataManager::IsUnlock("Function_warrior_main", true) || manager.checkTargetUIActive("Page_General")) return;
         // Overwrites the tab that GoToFunc() stored, since this target has to open on the main
         // tab.
         UIDataManager::ui_name_tab1 = "main";
         // `act` is copied here because this callback can run after gotoFunctionTable() has
         // returned. The message follows once the screen is open.
         manager.open("Page_General", [act] {
           if (act) act();
           MessageDispatcher::SendMessage(DispatcherName::UI_Warrior_Learn);
         });
       }},
      {"TFMY",
       [&] {
         AutumnManager::Instance().nowType = OpenStytle::Autumn;
         manager.open("Page_AutumnAtk");
       }},
  };
  const auto known = std::ranges::find(special, place, &std::pair<std::string_view, std::function<void()>>::first);
  if (known == std::end(special)) return false;
  known->second();
  return true;
}

void GameGotoManager::gotoTeam(const Action& act) {
  const auto team = std::ranges::find(teams, mGotoParms[2], &std::pair<std::string_view, ETeamType>::first);
  // Comes before the check of `team`: with the battle screen already open, even an unknown team
  // name only runs the callback.
  if (MainManager::UI().checkTargetUIActive("Page_PreBattle")) return act ? act() : void();
  if (team == std::end(teams)) return logs::error("跳转表配置错误");
  if (team->second == ETeamType::挑战副本) AutumnManager::Instance().ResertAutumnID();
  MainManager::OpenUI().OpenPreBattle(team->second, {}, {}, act);
}

void GameGotoManager::gotoFieldBuildPageTable(const Action& act) {
  const std::string place = mGotoParms[1], tab = mGotoParms[2];
  if (open(fiefBuildings, place, act)) return;
  auto& manager = MainManager::UI();
  if (place == "battle") {
    if (tab == "arena") {
      // Not in a table, because its name is the third part of the link; open() still checks the
      // unlock.
      open({"arena", "Page_JJC_2", "Function_battle_arena"}, act);
    } else if (tab == "activity") {
      manager.open("Page_DrillBattle", act);
    } else if (tab == "tower") {
      // OpenTower() gets no callback here, so `act` runs right afterwards.
      MainManager::OpenUI().OpenTower();
      if (act) act();
    } else {
      opensNothing(mGotoId);
    }
  } else if (place == "auction") {
    if (UIDataManager::IsUnlock(EBuildingType::交易所, true)) manager.open("Page_CocNew", act);
  } else if (place == "Science") {
    // Finds the academy by its building type, because some links to it have no row in ConfigInterfaceFunction.
    constexpr auto academy = EBuildingType::计策府;
    MainManager::City().OpenBuildInfo(BuildSystemType::Fief, academy, UserDataManagerClient::GetIndexBuildType(academy), act);
  } else if (place == "story") {
    MainManager::OpenUI().OpenStoryLevel(act, false);
  } else if (place == "TiaoZhanFuBen") {
    AutumnManager::Instance().nowType = OpenStytle::BeatLevel;
    manager.open("Page_AutumnAtk");
  } else {
    // Other places are looked up by the id that OnGoTo() stored in mBuildPosId, not by name.
    openBuilding(BuildSystemType::Fief, act);
  }
}

void GameGotoManager::gotoHostBuildPageTable(const Action& act) {
  if (mGotoParms[1] == "wall" || mGotoParms[1] == "watchtower") openBuilding(BuildSystemType::City, act);
  else opensNothing(mGotoId);
}

void GameGotoManager::openBuilding(BuildSystemType system, const Action& act) {
  const auto openAt = [&](const auto* place) {
    if (place) MainManager::City().OpenBuildInfo(system, EBuildingType(place->BuildingType), mBuildPosId, act);
    else opensNothing(mGotoId);
  };
  // A City request prefers the city table and falls back to the player table if that has no row; a
  // Fief request uses the player table only.
  const auto* ofCity = ConfigUtil::mConfigBuildingCityData.find(mBuildPosId);
  if (ofCity && system == BuildSystemType::City) openAt(ofCity);
  else openAt(ConfigUtil::mConfigBuildingPlayerData[mBuildPosId]);
}

void GameGotoManager::gotoBigMapTable(const Action& act) {
  const auto& place = mGotoParms[1];
  auto& shortcuts = MainManager::OpenUI();
  if (place == "banditslist") shortcuts.OpenBanditsList(act);
  else if (place == "banditsinfo") shortcuts.OpenBanditsInfo(act);
  else if (place != "collection") opensNothing(mGotoId);
  else if (UIDataManager::IsUnlock("BigMap_collection", true)) shortcuts.OpenCollection(act);
}

void GameGotoManager::gotoMapTable(const Action& act) {
  // A copy, because ResetUIName() below clears mGotoParms.
  const std::string tab = mGotoParms[2];
  if (tab != "land" && tab != "city" && tab != "bigmap") return opensNothing(mGotoId);
  UIDataManager::ResetUIName();
  const auto& scene = MainManager::Scene();
  auto& city = MainManager::City();
  const auto wanted = tab == "land" ? CityManager::CityType::FIELD : CityManager::CityType::HOST;
  const bool there = tab == "bigmap" ? scene.IsBigMap() : scene.IsCity() && city.cityType == wanted;
  // If the player is already in the wanted scene, no scene is entered; for example,
  // Function_map_land in the FIELD city only closes the screens and returns to the main one.
  if (there) MainManager::OpenUI().OpenCityUIAfterCloseAll(act);
  else if (tab == "bigmap") MainManager::WMap().EnterMapSceneAfterRecive(act);
  else city.EnterCityScene(wanted, act);
}

// --- before and after a battle ------------------------------------------------------------------------------------------

bool GameGotoManager::DoGoBattleEvent() const {
  // The event stays set, so it can run again before another battle, until ClearEvent() removes it
  // or a new one replaces it.
  if (mPlayerGoBattleEvent) mPlayerGoBattleEvent();
  return bool(mPlayerGoBattleEvent);
}

bool GameGotoManager::DoBattleOverEvent() {
  // Takes the event out before running it, so it runs once and can itself set the next event
  // without losing it.
  const auto event = std::exchange(mPlayerBattleOverEvent, {});
  if (event) event();
  return bool(event);
}

void GameGotoManager::ClearEvent() {
  mPlayerGoBattleEvent = {};
  mPlayerBattleOverEvent = {};
}
