#include "features/guide/SystemGuideManager.h"

#include <set>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/UserDataManagerClient.h"
#include "data/account.h"
#include "data/tables/guide.h"
#include "data/unlocks.h"
#include "engine/engine.h"
#include "features/exile/ExileArmyManager.h"
#include "features/guide/GuideManager.h"
#include "features/guide/VisitManager.h"
#include "features/guide/guide_steps.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Confirm.h"
#include "handlers/Profile.h"
#include "net/current_request.h"
#include "protocol/core/player_flags.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

using enum EFirstSysTech;

constexpr char systemPage[] = "Page_SystemGuide";

static void allowPan(bool allow) {
  if (auto* touches = UCameraTouch::main()) touches->AllowPan = allow;
}

// Returns true if the player can follow the link. Otherwise a prompt tells him why he can't.
static bool canFollow(const std::string& link) {
  if (!UIDataManager::IsUnlock(link, true)) return false;
  if (link != "ExileArmy_main" || ExileArmyManager::canEnter()) return true;
  prompt("LiuWangJun_tips1");
  return false;
}

// Returns true for the tour that advises the player to join a clan, if he is already a member of one.
static bool isNeedless(int tour) { return tour == 103 && UserDataManagerClient::IsInClan(); }

// --- start and end ------------------------------------------------------------------------------------------------------

constexpr auto seen = EUserInfoMiscFlag::系统引导;
static bool isSeen(int type) { return UserDataManagerClient::GetFlagValue(seen, type) == 1; }

// Tours that count as seen as soon as one of their steps appears.
struct OnceOnlyTours : std::set<int> {};

void SystemGuideManager::DoGuide(EFirstSysTech type) {
  if (mIsSysGuide) return;  // the running tour continues. The new one can start later, because it isn't marked as seen
  if (!GuideManager::Instance().GuideIsEnd() || isSeen(int(type))) return;
  account<OnceOnlyTours>().insert(int(type));
  DoGuide(int(type));
}

void SystemGuideManager::DoGuide(int type) {
  if (AppMain::mode == AppMode::Developing) return;
  const auto* first = ConfigUtil::mSyTeacherData.find(type * 1000 + 1);
  const bool explainsOpenScreen = first && first->Position == "4";
  if (explainsOpenScreen && !mIsSysGuide) begin(type);
  else VisitManager::Instance().add(type);
}

void SystemGuideManager::begin(int type) {
  if (isNeedless(type)) return;
  startAt(type * 1000 + 1);
  const auto* row = GetConfig();
  if (!row) {
    UTLog::Log("GetConfig = null");
    return EndGuide();
  }
  const auto open = ofStep([this] { OpenGuide(); });
  if (guides::enterScene(row->Position, open)) return;
  if (row->Position == "3" && !MainManager::Scene().IsExileArmy()) {
    if (!ExileArmyManager::canEnter()) EndGuide();  // ends the tour; the call below tells the player why he can't enter
    return MainManager::ExileArmy().EnterExileAfterMsgRecive(-1, -1, open);
  }
  if (row->Position == "4") {
    if (type == int(战斗对话) && BattleManager::Instance) BattleManager::Instance->PauseGame();
    return open();
  }
  if (row->Coordinate == "Page_CityUI") MainManager::OpenUI().OpenCityUIAfterCloseAll(open);
  else open();
}

void SystemGuideManager::startAt(int step) {
  mCurGuideType = step / 1000;
  mSystemGuideId = step;
  mGuidePause = false;
  mIsSysGuide = true;
  setBetweenSteps(true);
}

void SystemGuideManager::markAsSeen() const {
  const bool isOnceOnly = account<OnceOnlyTours>().contains(mCurGuideType);
  if (isOnceOnly && !isSeen(mCurGuideType)) GameMsgHandler::Send_ModifyFlag(seen, mCurGuideType, 1);
}

void SystemGuideManager::EndGuide() {
  if (mCurGuideType == int(战斗对话) && BattleManager::Instance) BattleManager::Instance->ContinueGame();
  allowPan(true);
  mIsSysGuide = false;
  setBetweenSteps(false);
  MainManager::UI().CloseUI(systemPage);
}

// Between two steps, the tour waits for the server or for a screen. If the server refuses a request in that time, the tour ends,
// because the next step might never appear. Refused background refreshes don't matter.
void SystemGuideManager::setBetweenSteps(bool waits) {
  betweenSteps_ = waits;
  ++changes_;
  refusals_.end();
  if (waits)
    MessageDispatcher::AddListener(refusals_, DispatcherName::ServerFailEvent, [this](const Message&) {
      if (!isBackgroundRefresh()) EndGuide();
    });
}

std::function<void()> SystemGuideManager::ofStep(std::function<void()> call) const {
  return [this, call = std::move(call), change = changes_] {
    if (change == changes_) call();
  };
}

void SystemGuideManager::OnReconnected() {
  if (!betweenSteps_) return;
  // The tour may be waiting for an answer that was lost with the connection, so the step begins again.
  if (--mSystemGuideId % 1000 != 0) return GoNext();
  EndGuide();
  VisitManager::Instance().add(mCurGuideType);
}

const SyTeacher* SystemGuideManager::GetConfig() const { return ConfigUtil::mSyTeacherData.find(mSystemGuideId); }

bool SystemGuideManager::IsDoWarSysGuide() const { return at(int(攻城引导)); }
bool SystemGuideManager::IsDoExileSysGuide() const { return at(113); }

bool SystemGuideManager::IsNeedThroughUI() const {
  return mIsSysGuide && (mSystemGuideId == 118002 || mSystemGuideId == 220008 || mSystemGuideId == 113014);
}

// --- steps --------------------------------------------------------------------------------------------------------------

void SystemGuideManager::OpenGuide() {
  allowPan(false);
  MainManager::OpenUI().HideGameTipsUI();
  auto& screens = MainManager::UI();
  if (auto* screen = screens.GetTargetUI(systemPage)) {
    GameMsgHandler::Send_All_Base_Confirm(1);  // the step is shown when the server has answered
    screen->ShowUI();
  } else {
    screens.OpenDontDestroyUI(systemPage, EUIOderType::GuideUI);
    RefreshUI();
  }
}

void SystemGuideManager::RefreshUI() {
  if (isNeedless(mCurGuideType)) return EndGuide();  // the player may have joined a clan while the tour waited
  if (const auto* row = GetConfig(); row && guides::isLink(row->Skip) && !canFollow(row->Skip)) return EndGuide();
  setBetweenSteps(false);
  MainManager::UI().refreshUI(systemPage);
}

void SystemGuideManager::CheckGoNext() {
  const auto* row = GetConfig();
  if (!row || row->Puase != 1) return GoNext();
  mGuidePause = true;
  if (auto* screen = MainManager::UI().GetTargetUI(systemPage)) screen->HideUI();
}

constexpr std::string_view city = "Page_CityUI";

// Returns the id of the next step whose text explains the topmost screen; 0: none
int SystemGuideManager::stepOnOpenScreen(int after) const {
  const auto open = MainManager::UI().topScreen();
  if (open.empty()) return 0;  // SyTeacher::Coordinate can be empty, too
  for (int id = after + 1; const auto* step = ConfigUtil::mSyTeacherData.find(id); ++id) {
    if (step->GuideType == 0 && step->Coordinate == open) return id;
  }
  return 0;
}

bool SystemGuideManager::beginOnOpenScreen(int type) {
  const int step = mIsSysGuide ? 0 : stepOnOpenScreen(type * 1000);
  if (step == 0) return false;
  startAt(step);
  OpenGuide();
  return true;
}

// If the current step needs the city's screen but another screen is open, skips to the next step that uses the open screen.
// Returns false if no step was skipped.
bool SystemGuideManager::skipToOpenScreen() {
  const auto* row = GetConfig();
  const auto* home = row && row->Coordinate == city ? guides::screenOf(city) : nullptr;
  if (!home || home->isActive) return false;
  const int later = stepOnOpenScreen(mSystemGuideId);
  if (later != 0) mSystemGuideId = later;
  return later != 0;
}

// Shows the current step when the player returns to the covered screen. If the screen closes instead, for example because he
// leaves the scene, the tour ends. It begins again when he is free in the scene of its first step, unless the first step can
// appear in any scene.
Task<> SystemGuideManager::awaitScreen(Scope&, UIBase& screen) {
  auto& guide = Instance();
  const Ref awaited(screen);
  const int step = guide.changes_, tour = guide.mCurGuideType;
  guides::whenShown(screen, systemPage, guide.ofStep([&guide] { guide.OpenGuide(); }));
  while (awaited && step == guide.changes_) co_await nextFrame();
  if (step != guide.changes_) co_return;
  guide.EndGuide();
  const auto* first = ConfigUtil::mSyTeacherData.find(tour * 1000 + 1);
  if (!first || first->Position == "4") co_return;
  constexpr double pause = 0.5;  // seconds; between two screens or scenes, none is open for a moment
  for (double free = 0; free < pause;) {
    co_await nextFrame();
    const bool isFree =
        guides::isIn(first->Position) && MainManager::Scene().IsCanLoad() && MainManager::UI().topScreen().empty();
    free = isFree ? free + engine().deltaTime() : 0;
  }
  if (!guide.at(tour)) VisitManager::Instance().add(tour);
}

bool SystemGuideManager::waitForPlayer() {
  const auto* row = GetConfig();
  auto* home = row && row->Coordinate == city && !skipToOpenScreen() ? guides::screenOf(city) : nullptr;
  if (!home || home->isActive) return false;
  awaitScreen(accountScope(), *home);
  return true;
}

void SystemGuideManager::GoNext() {
  if (mGuidePause) return;
  ++mSystemGuideId;
  const auto* row = GetConfig();
  if (skipToOpenScreen()) row = GetConfig();
  if (!row) return EndGuide();
  setBetweenSteps(true);
  const auto open = ofStep([this] { OpenGuide(); });
  auto* screen = row->Type == -1 ? nullptr : guides::screenOf(row->Coordinate);
  if (screen && !screen->isActive) awaitScreen(accountScope(), *screen);
  else if (screen || !guides::isLink(row->Skip)) open();
  else if (canFollow(row->Skip)) MainManager::Goto().OnGoTo(row->Skip, open);
  else EndGuide();
}

void SystemGuideManager::Resume() {
  mGuidePause = false;
  GoNext();
}

void SystemGuideManager::Guide_BattleOverBackBigMap() {
  mGuidePause = false;
  MainManager::WMap().EnterMapSceneAfterRecive(ofStep([this] {
    constexpr int besiegedCity = 113;
    MainManager::WMap().JumpToCity(besiegedCity);
    if (auto* screen = MainManager::UI().GetTargetUI(systemPage)) screen->ShowUI();
    GoNext();
  }));
}
