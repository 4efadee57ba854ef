#include "features/guide/GuideManager.h"

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/UTLog.h"
#include "battle/control/BattleManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/guide.h"
#include "engine/engine.h"
#include "features/city/Page_CityUI.h"
#include "features/draws/DrawCardManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/guide/VisitManager.h"
#include "features/guide/guide_steps.h"
#include "handlers/Confirm.h"
#include "handlers/Profile.h"
#include "net/AwaitedRequests.h"
#include "protocol/core/player_flags.h"
#include "sdk/AttributionSDK.h"
#include "ui/GameGotoManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"

namespace {

constexpr int over = -1;
constexpr char newbiePage[] = "Page_NewbieGuide";
constexpr std::string_view battlePosition = "3";  // value of ConfigGuide::Position

// Returns the step at which the guide continues after an interruption in this step.
int restartOf(const ConfigGuide& row) { return row.Undone != 0 && !guides::isDone(row) ? row.Undone : row.SignEnd; }

}  // namespace

// --- current step -------------------------------------------------------------------------------------------------------

int GuideManager::GetGuideKey() const {
  const auto& steps = ConfigUtil::mConfigGuideData;
  if (steps.begin() == steps.end()) return over;
  const int stored = UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag::新手引导, 1);
  if (stored == over || stored > (steps.end() - 1)->Id) return over;
  return stored > 0 ? stored : steps.begin()->Id;
}

bool GuideManager::GuideIsEnd() const { return GetGuideKey() == over; }

const ConfigGuide* GuideManager::GetGuideConfig() const { return ConfigUtil::mConfigGuideData.find(GetGuideKey()); }

const ConfigGuide* GuideManager::stepOrEnd() {
  const auto* row = GetGuideConfig();
  if (row) return row;
  UTLog::Log("未找到配置");
  EndGuide();
  return nullptr;
}

bool GuideManager::LeadsPlayer() { return !Instance().GuideIsEnd() || SystemGuideManager::Instance().IsDoSysGuide(); }
bool GuideManager::IsStepCovered() {
  return guides::isScreenCovered() || (VisitManager::Instance().isVisiting() && !SystemGuideManager::Instance().IsDoSysGuide());
}

bool GuideManager::CheckGuide() {
  if (!UserDataManagerClient::GetUserInfoMisc()) return false;
  const auto* row = GetGuideConfig();  // null if the guide is over, or if designers have removed the stored step
  if (!row) EndGuide();
  const auto& scene = MainManager::Scene();
  if (!row || !(scene.IsCity() || scene.IsBigMap() || scene.IsBattle()) || DrawCardManager::Instance().IsDrawIng()) return false;
  if (VisitManager::Instance().postponesGuide()) return true;

  const int key = scene.IsBattle() ? stepInBattle(*row) : stepOutsideBattle(*row);
  if (key == 0) {
    if (!scene.IsBattle()) mIsReConnet = mIsFirstCheck = false;  // the next check repeats the current step
    return false;
  }
  mIsFirstCheck = mGuidePause = false;
  isResumed_ = true;
  GoGuide(key);
  return true;
}

// Returns the step to show in the battle that begins now. Returns 0 if the guide must wait until the battle is over.
int GuideManager::stepInBattle(const ConfigGuide& row) const {
  // An impatient player can begin the battle some steps before the guide asks him to.
  constexpr int mostSkipped = 10;
  const auto* step = &row;
  for (int i = 0; step && step->Deed == row.Deed && i <= mostSkipped; ++i) {
    if (step->Position == battlePosition) return step->Id;
    step = ConfigUtil::mConfigGuideData.find(step->NextGuide);
  }
  return 0;
}

int GuideManager::stepOutsideBattle(const ConfigGuide& row) const {
  if (row.Undone != 0 && guides::isDone(row)) return row.SignEnd;  // the player was faster than the guide
  const bool leftBattle = row.Position == battlePosition;
  const auto* next = ConfigUtil::mConfigGuideData.find(row.NextGuide);
  if (mGuidePause && !leftBattle && next && next->Position != battlePosition) return next->Id;
  if (!mIsReConnet && !mIsFirstCheck && !mGuidePause && !leftBattle) return row.Id;
  if (const int restart = restartOf(row); restart != 0 || !leftBattle) return restart;
  while (next && next->Position == battlePosition) next = ConfigUtil::mConfigGuideData.find(next->NextGuide);
  return next ? next->Id : row.Id;  // without such a step, DoGuide() ends the guide
}

void GuideManager::GoGuide(int key) {
  UTLog::Log("GoGuide key = {}", key);
  if (key == over && GuideIsEnd()) return UTLog::Log(" Guide is ended");
  asked_ = key;
  afterRefusal([this, key] { GoGuide(key); });
  GameMsgHandler::SendGuide(key);
}

// If the server refuses a request, calls `again` after a pause. The player can't repeat the request himself, because the guide
// blocks his taps.
void GuideManager::afterRefusal(std::function<void()> again) {
  refusals_.end();
  MessageDispatcher::AddListener(refusals_, DispatcherName::ServerFailEvent, [this, again](const Message&) {
    constexpr double pause = 1.5;
    retry_.end();
    engine().scheduler.after(retry_, pause, again);
  });
}

void GuideManager::OnReconnected() {
  const auto& scene = MainManager::Scene();
  const auto* row = GetGuideConfig();
  if (!row || !(scene.IsCity() || scene.IsBigMap() || scene.IsBattle())) return;
  if (asked_ != 0) GoGuide(asked_);
  else if (MainManager::UI().isOpen("Page_General_Award")) return;  // the guide continues when this window closes
  else if (!scene.IsBattle()) CheckGuide();
  else if (row->Position == battlePosition) DoGuide();
}

void GuideManager::OnAwardClosed() {
  const auto* row = GetGuideConfig();
  if (row && row->GetData == 1) GoNextGuide();
  else if (asked_ == 0) DoGuide();  // the award has hidden the current step
}

void GuideManager::OnNothingAwarded() {
  const auto* row = GetGuideConfig();
  if (row && row->GetData == 1 && !MainManager::UI().isOpen("Page_General_Award")) GoNextGuide();
}

void GuideManager::forget() {
  CloseUI();
  refusals_.end();
  retry_.end();
  mGuidePause = false;
  mIsFirstCheck = true;
  asked_ = 0;
}

void GuideManager::GoNextGuide() {
  isResumed_ = false;
  const auto* row = stepOrEnd();
  if (!row || (row->GetData != 1 && VisitManager::Instance().postponesGuide())) return;
  if (row->NextGuide != 0) {
    if (ConfigUtil::mConfigGuideData.find(row->NextGuide)) return GoGuide(row->NextGuide);
    UTLog::Log("下一步骤错误 ... + {}", row->NextGuide);
  }
  EndGuide();
}

void GuideManager::EndGuide() {
  refusals_.end();
  retry_.end();
  mGuidePause = false;
  if (BattleManager::Instance) BattleManager::Instance->TimeCtr.ContinueBatle();
  CloseUI();
  if (auto* touches = UCameraTouch::main()) touches->setEnable(true);
  if (!GuideIsEnd()) {
    GoGuide(over);
    AttributionSDK::Instance().TrackRichEvent("af_tutorial_completion", {{"tutorial_end", "1"}});
  }
  if (auto* city = MainManager::UI().GetTargetUI<Page_CityUI>()) city->OpenGameTips();
}

// --- showing a step: opens its scene and its screen ---------------------------------------------------------------------

void GuideManager::DoGuide() {
  mIsReConnet = false;
  asked_ = 0;
  refusals_.end();
  retry_.end();
  if (GuideIsEnd()) return EndGuide();
  if (VisitManager::Instance().postponesGuide()) return;
  if (mGuidePause) return HideGuideUI();
  const auto* row = stepOrEnd();
  if (!row) return;
  UTLog::Log("当前新手引导任务号：{}", row->Id);
  mTxtClick = mButtonClick = false;
  if (auto* touches = UCameraTouch::main()) touches->setEnable(false);
  auto& screens = MainManager::UI();
  if (row->GetData != 1 && screens.checkTargetUIActive("Page_General_Award")) screens.CloseUI("Page_General_Award");

  if (row->Position == battlePosition && !MainManager::Scene().IsBattle()) return EndGuide();
  if (!guides::enterScene(row->Position, [this] { StartGuide(); })) StartGuide();
}

void GuideManager::StartGuide() {
  const auto* row = stepOrEnd();
  if (!row) return;
  if (!guides::isLink(row->Skip)) OpenGuide();
  else GoToSkip(*row);
}

void GuideManager::GoToSkip(const ConfigGuide& row) {
  const auto* before = ConfigUtil::mConfigGuideData.find(row.Id - 1);
  if (before && before->Skip == row.Skip) return OpenGuide();

  const auto open = [this] { OpenGuide(); };
  const auto name = guides::parts(row.Coordinate).first;
  // Follows the step's link even if Page_CityUI or Page_BuildInfoUI is already open, because the link also closes the screens
  // that cover them, or shows a menu on them.
  const bool ofScene = name == "Page_CityUI" || name == "Page_BuildInfoUI";
  auto* const screen = row.Type == -1 || ofScene ? nullptr : guides::screenOf(row.Coordinate);
  if (screen) guides::whenShown(*screen, newbiePage, open);
  else MainManager::Goto().OnGoTo(row.Skip, open);
}

void GuideManager::OpenGuide() {
  const auto* row = GetGuideConfig();
  if (!row) return EndGuide();
  auto& screens = MainManager::UI();
  if (!screens.GetTargetUI(newbiePage, false)) screens.OpenDontDestroyUI(newbiePage, EUIOderType::GuideUI);

  auto* const screen = guides::screenOf(row->Coordinate);
  if (!screen) {  // the screen is still loading, the player has closed it, or the server has refused its data
    UTLog::Log(" 页面打开失败,正在跳转 ");
    retry_.end();
    return engine().scheduler.after(retry_, 0.5, [this, row] { seekScreen(*row); });
  }
  guides::whenShown(*screen, newbiePage, [this] {
    ShowGuideUI();
    MainManager::UI().refreshUI(newbiePage);
  });
}

// Tries to open the missing screen of a step. If the screen is already loading, only waits. Otherwise follows the step's link or,
// without a link, goes to the step at which the guide continues after an interruption. If there is no such step, waits until
// the player opens the screen. But ends the guide if a scene change has closed the screens that could lead to it.
void GuideManager::seekScreen(const ConfigGuide& row) {
  const bool comes = MainManager::UI().GetTargetUI(guides::parts(row.Coordinate).first, false) ||
                     !MainManager::Scene().IsCanLoad() || AwaitedRequests::Instance().isPlayerWaiting();
  if (comes) OpenGuide();
  else if (guides::isLink(row.Skip)) MainManager::Goto().OnGoTo(row.Skip, [this] { OpenGuide(); });
  else if (const int other = restartOf(row); other != 0 && other != row.Id) GoGuide(other);
  else if (isResumed_ && other == 0 && MainManager::UI().topScreen().empty()) EndGuide();
  else OpenGuide();
}

// --- after a tap --------------------------------------------------------------------------------------------------------

void GuideManager::CheckGoNextGuide() {
  const auto* row = GetGuideConfig();
  if (!row) return;
  const auto next = [this] { GoNextGuide(); };
  if (row->Puase == 1) {
    HideGuideUI();
    mGuidePause = true;
    auto& afterBattle = MainManager::Goto().mPlayerBattleOverEvent;
    if (row->Position == battlePosition) {
      afterBattle = {};
    } else {
      afterBattle = [next, position = row->Position] {
        if (!guides::enterScene(position, next)) next();
      };
      awaitBattle();
    }
  } else if (row->GetData == 1) {
    // The next step begins when the player closes the screen that shows his reward. If the server refuses the reward, the
    // current step is shown again.
    afterRefusal([this] { DoGuide(); });
  } else if (row->Position != "2" || !guides::enterScene("2", next)) {
    GameMsgHandler::Send_All_Base_Confirm(3);
  }
}

// Shows the step again if the player's tap hasn't started a battle, for example because the server has refused it.
void GuideManager::awaitBattle() {
  constexpr double pause = 1.5;
  retry_.end();
  engine().scheduler.after(retry_, pause, [this] {
    const auto* row = GetGuideConfig();
    const auto& scene = MainManager::Scene();
    if (!mGuidePause || !row || scene.IsBattle()) return;
    const auto top = MainManager::UI().topScreen();  // another screen may tell a story before the battle, or ask a question
    const bool isBack = top.empty() || top == guides::parts(row->Coordinate).first;
    if (!isBack || !scene.IsCanLoad() || AwaitedRequests::Instance().isPlayerWaiting()) return awaitBattle();
    mGuidePause = false;
    DoGuide();
  });
}

// --- screen -------------------------------------------------------------------------------------------------------------

void GuideManager::HideGuideUI() {
  if (auto* screen = MainManager::UI().GetTargetUI(newbiePage)) screen->HideUI();
  if (BattleManager::Instance) BattleManager::Instance->ContinueGame();
}

void GuideManager::ShowGuideUI() {
  if (auto* screen = MainManager::UI().GetTargetUI(newbiePage)) screen->ShowUI();
}

void GuideManager::CloseUI() { MainManager::UI().CloseUI(newbiePage); }
