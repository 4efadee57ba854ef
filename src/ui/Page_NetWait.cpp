#include "ui/Page_NetWait.h"

#include <algorithm>
#include <glm/gtc/quaternion.hpp>

#include "app/GameSceneManager.h"
#include "data/screen_state.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "net/AwaitedRequests.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "ui/UIManager.h"

static const Screen<Page_NetWait> screen;

constexpr double signDelay = 1.5;  // seconds until the waiting sign appears; usually, the server answers earlier

void Page_NetWait::OnLoadedUIObj() {
  setCanvasOder(mUIOder - 1);  // puts this screen behind the prompts of the same layer
  StopRotate();
  Txt_ShowText.say("Ins_20190823_002");
}

void Page_NetWait::refresh(const std::string& msg) {
  if (msg != "show") return logs::info("refresh msg != show");
  if (begun_) return;  // already waiting: a further request must not postpone the timeout
  begun_ = NetWrapper::lockedSince();
  nextTurn_ = signDelay;
  blockTaps();
  cover();
}

// While the client repeats attempts to enhance a piece of equipment, the player can stop it. Afterwards, taps are blocked again.
void Page_NetWait::blockTaps() { Backdrop.setActive(!UIDataManager::OneKeyIntensifing); }

// Locks the UI as soon as no finger touches the screen. If the player is pressing a control when the request is sent, the control
// must still notice that he lifts his finger.
void Page_NetWait::cover() {
  if (std::ranges::all_of(input().touches(), &Touch::over)) ShowUI();
  else engine().scheduler.after(waiting, 0, [this] { cover(); });
}

// The back key can't close a screen that waits for the result of a change, because this screen will show it, such as the generals
// that the player has just paid for. Other screens can close. If the answer takes long, the key asks whether to quit the game.
bool Page_NetWait::back() {
  if (begun_ && engine().unscaledTime() - *begun_ >= signDelay) return MainManager::UI().DoQuitGameCheck(), true;
  // In the game, the client only logs in to reconnect. No screen waits for that.
  const auto& scene = MainManager::Scene();
  const bool reconnects = MainManager::Reconnet().isReconnecting() && !scene.IsLogin() && !scene.IsCreatCharactor();
  if (NetWrapper::isLoginAwaited() && !reconnects) return true;
  return AwaitedRequests::Instance().isResultAwaited(MainManager::UI().topScreen());
}

void Page_NetWait::RotateAction() {
  if (mRotateZ <= -360) mRotateZ = 0;
  Node& icon = Img_Icon2.node();
  icon.setRotation(icon.rotation() * glm::angleAxis(glm::radians(mRotateZ), glm::vec3(0, 0, 1)));
  mRotateZ -= 45;
}

void Page_NetWait::StopRotate() {
  waiting.end();
  begun_.reset();
  Backdrop.setActive(false);
  Tran_Loading.setActive(false);
  Img_Icon2.setActive(false);
  HideUI();
}

void Page_NetWait::onUpdate() {
  if (!begun_) return;
  blockTaps();
  const double waited = engine().unscaledTime() - *begun_;
  if (waited < signDelay) return;
  Tran_Loading.setActive(true);
  Img_Icon2.setActive(true);
  for (; nextTurn_ <= waited; nextTurn_ += 0.1) RotateAction();
  // Each attempt to reconnect, and each login, has the whole time. On a slow line, a long answer may take longer.
  const double missing = std::min(waited, engine().unscaledTime() - NetWrapper::waitingSince());
  if (missing < signDelay + MainManager::Reconnet().maxWaitNetTime || NetWrapper::isReceiving()) return;
  logs::warning("no answer for {:.0f} seconds", missing);
  begun_ = engine().unscaledTime() - signDelay;  // restarts the timeout: if no answer arrives, the client reconnects again
  nextTurn_ = signDelay;
  MainManager::Reconnet().CheckReConnet(true);
}
