/*
 * Queues tours and decides, frame by frame, when the player is free for one. begin() and add()
 * both go through wait(), which starts the loop in startLessons() unless it already runs;
 * isVisiting_ guards against a second loop. The loop starts waiting tours, and finally lets a
 * postponed guide for new players continue. All state belongs to the logged-in account.
 */
#include "features/guide/VisitManager.h"

#include "app/GameSceneManager.h"
#include "data/account.h"
#include "engine/engine.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/tasks/Page_chaptertask.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

// The first screen of a visit may need another scene and an answer of the server. Between two screens, there may be none for a
// moment.
constexpr double untilFirst = 5, betweenScreens = 0.5;

VisitManager& VisitManager::Instance() { return account<VisitManager>(); }

void VisitManager::begin() { wait(untilFirst); }
// Only begin() sets more than betweenScreens. The loop lowers the value as soon as a screen of the
// visit opens.
bool VisitManager::isLeaving() const { return patience_ > betweenScreens; }

void VisitManager::add(int tour) {
  if (std::ranges::count(tours_, tour) == 0) tours_.push_back(tour);
  // With no patience, the tour can start on the next frame if the player is free. A visit that
  // already runs keeps its longer patience.
  wait(0);
}

bool VisitManager::postponesGuide() {
  guideWaits_ |= isVisiting_;
  return isVisiting_;
}

void VisitManager::wait(double patience) {
  patience_ = std::max(patience, patience_);
  if (std::exchange(isVisiting_, true)) return;
  before_ = MainManager::UI().GetOpenlist();
  startLessons();
}

bool VisitManager::isAway() const {
  const auto& screens = MainManager::UI();
  return std::ranges::any_of(screens.GetOpenlist(), [&](const std::string& name) {
    // Screens on other layers, such as the guide's own page, don't prolong a visit.
    const auto layer = screens.GetTargetUI(name, false)->mUIOderTypeType;
    return (layer == EUIOderType::StackUI || layer == EUIOderType::SupUI) && isOfVisit(name);
  });
}

Task<> VisitManager::startLessons() {
  for (double waited = 0; isVisiting_; waited += engine().deltaTime()) {
    co_await nextFrame();
    const auto& screens = MainManager::UI();
    const auto& scene = MainManager::Scene();
    auto& guide = SystemGuideManager::Instance();
    // A screen that was closed since the visit began is forgotten here, so it counts as part of
    // the visit if the player opens it again.
    std::erase_if(before_, [&](const std::string& name) { return !screens.isOpen(name); });
    if (isOfVisit(screens.topScreen())) std::erase_if(tours_, [&](int tour) { return guide.beginOnOpenScreen(tour); });
    const bool isGuided = !guide.isPaused() && (guide.IsDoSysGuide() || screens.isOpen("Page_SystemGuide"));
    // After begin(), the patience is 5 seconds. The first screen cuts it to 0.5, so the visit ends
    // half a second after the last screen closes.
    if (isAway()) patience_ = betweenScreens;
    if (isAway() || isGuided || scene.IsBattle() || !scene.IsCanLoad()) {
      patience_ = std::max(patience_, betweenScreens);
      waited = 0;
      continue;
    }
    if (waited < patience_) continue;
    if (auto* chapter = screens.GetTargetUI<Page_chaptertask>(); chapter && chapter->showMissedStory()) continue;
    if (!tours_.empty()) {
      guide.begin(tours_.front());
      tours_.erase(tours_.begin());
    }
    // One tour starts per pass. While others remain, the loop goes on and waits until the started
    // tour is over.
    isVisiting_ = !tours_.empty();
  }
  patience_ = 0;
  if (std::exchange(guideWaits_, false)) GuideManager::Instance().CheckGuide();
}
