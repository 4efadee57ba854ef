#include "features/guide/VisitManager.h"

#include "app/GameSceneManager.h"
#include "data/account.h"
#include "engine/engine.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

VisitManager& VisitManager::Instance() { return account<VisitManager>(); }

void VisitManager::begin() {
  if (std::exchange(isVisiting_, true)) return;
  before_ = MainManager::UI().GetOpenlist();
  waitForReturn();
}

bool VisitManager::postpones(std::function<void()> lesson, std::function<bool()> beginHere) {
  if (isVisiting_ && !lesson_) {
    lesson_ = std::move(lesson);
    beginHere_ = std::move(beginHere);
  }
  return isVisiting_;
}

bool VisitManager::isAway() const {
  const auto& screens = MainManager::UI();
  return std::ranges::any_of(screens.GetOpenlist(), [&](const std::string& name) {
    const auto layer = screens.GetTargetUI(name, false)->mUIOderTypeType;
    return (layer == EUIOderType::StackUI || layer == EUIOderType::SupUI) && isOfVisit(name);
  });
}

Task<> VisitManager::waitForReturn() {
  // The first screen may need another scene and an answer of the server. Between two screens, there may be none for a moment.
  constexpr double untilFirst = 5, betweenScreens = 0.5;
  double patience = untilFirst;
  for (double waited = 0; waited < patience; waited += engine().deltaTime()) {
    co_await nextFrame();
    if (isAway()) patience = betweenScreens;
    if (isAway() || !MainManager::Scene().IsCanLoad()) waited = 0;
    if (beginHere_ && isOfVisit(MainManager::UI().topScreen()) && beginHere_()) {
      lesson_ = {};
      break;
    }
  }
  isVisiting_ = false;
  beginHere_ = {};
  if (const auto lesson = std::exchange(lesson_, {})) lesson();
}
