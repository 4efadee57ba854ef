#include "ui/Page_NetWait.h"

#include <algorithm>
#include <glm/gtc/quaternion.hpp>

#include "data/screen_state.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "net/ReconnetManager.h"
#include "ui/UIManager.h"

static const Screen<Page_NetWait> screen;

constexpr double unseen = 1.5;  // in seconds; most answers arrive earlier

void Page_NetWait::OnLoadedUIObj() {
  setCanvasOder(mUIOder - 1);  // below the prompts of the same layer
  StopRotate();
  Txt_ShowText.say("Ins_20190823_002");
}

void Page_NetWait::refresh(const std::string& msg) {
  if (msg != "show") return logs::info("refresh msg != show");
  Backdrop.setActive(!UIDataManager::OneKeyIntensifing);
  if (begun_) return;  // keeps the start, because each heartbeat sends "show" again and would postpone the timeout for ever
  begun_ = engine().unscaledTime();
  nextTurn_ = unseen;
  cover();
}

// Locks the UI as soon as no finger touches the screen. A request can be sent in the middle of a tap, and the tap must still
// reach its control.
void Page_NetWait::cover() {
  if (std::ranges::all_of(input().touches(), &Touch::over)) ShowUI();
  else engine().scheduler.after(waiting, 0, [this] { cover(); });
}

// While the wait is visible, the back key only offers to quit the game.
bool Page_NetWait::back() {
  const bool seen = begun_ && engine().unscaledTime() - *begun_ >= unseen;
  if (seen) MainManager::UI().DoQuitGameCheck();
  return seen;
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
  const double waited = begun_ ? engine().unscaledTime() - *begun_ : 0;
  if (waited < unseen) return;
  Tran_Loading.setActive(true);
  Img_Icon2.setActive(true);
  for (; nextTurn_ <= waited; nextTurn_ += 0.1) RotateAction();
  if (waited < unseen + MainManager::Reconnet().maxWaitNetTime) return;
  logs::warning("no answer for {:.0f} seconds", waited);
  begun_ = engine().unscaledTime() - unseen;  // starts the timeout again, in case reconnecting doesn't help
  nextTurn_ = unseen;
  MainManager::Reconnet().CheckReConnet(true);
}
