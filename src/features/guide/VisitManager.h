#pragma once
// Lets lessons (GuideManager, SystemGuideManager) wait while the player visits a screen that he has chosen himself, for example
// with the button that announces a new feature. The visit ends when he has closed this screen and all others that he has opened
// since.
#include <algorithm>
#include <functional>
#include <string>
#include <vector>

#include "engine/task.h"

class VisitManager {
public:
  static VisitManager& Instance();  // visits of the logged-in account

  void begin();  // call this just before a navigation link is followed for the player
  bool isVisiting() const { return isVisiting_; }

  // If the player is visiting a screen, stores the lesson until the end of the visit and returns true. Ignores further lessons.
  // `beginHere` runs in each frame of the visit, until it returns true because the lesson has begun on a screen of the visit.
  bool postpones(std::function<void()> lesson, std::function<bool()> beginHere = {});

  Scope& scope() { return scope_; }

private:
  Scope scope_;
  bool isVisiting_ = false;
  std::vector<std::string> before_;  // screens that were open when the visit began
  std::function<void()> lesson_;
  std::function<bool()> beginHere_;

  bool isOfVisit(const std::string& screen) const { return std::ranges::count(before_, screen) == 0; }
  bool isAway() const;  // true if a screen of the visit is open, or loading
  Task<> waitForReturn();
};
