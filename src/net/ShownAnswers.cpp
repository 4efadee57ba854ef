#include "net/ShownAnswers.h"

#include <algorithm>
#include <utility>

#include "engine/engine.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

bool ShownAnswers::Shown::isOpen() const {
  return screen.empty() ? scene == MainManager::Scene().sceneType : MainManager::UI().isOpen(screen);
}

// The answer may have opened the screen that shows it: whose it is turns out when nothing is on its way any more.
void ShownAnswers::came(Request request) {
  engine().scheduler.after(scope(), 0, [this, request = std::move(request)]() mutable {
    const auto& ui = MainManager::UI();
    if (!MainManager::Scene().IsCanLoad() ||
        std::ranges::any_of(ui.GetOpenlist(), [&](const auto& name) { return !ui.GetTargetUI(name); }))
      return came(std::move(request));
    const auto* top = ui.GetTopUI();
    const auto screen = top ? top->mPfbName : std::string();
    std::erase_if(shown_, [&](const Shown& each) {  // what was asked for at once shows at once, such as two kinds of tasks
      const bool anew = each.request.time != request.time || each.request.body == request.body;
      return (anew && each.screen == screen && each.request.id == request.id) || !each.isOpen();
    });
    shown_.push_back({std::move(request), screen, MainManager::Scene().sceneType});
  });
}

std::vector<ShownAnswers::Request> ShownAnswers::ofOpenScreens() const {
  std::vector<Request> requests;
  for (const auto& each : shown_)
    if (each.isOpen()) requests.emplace_back(each.request).isUnasked = true;
  return requests;
}
