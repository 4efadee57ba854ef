#pragma once
// Starts lessons when the player is free. Lessons are the guide for new players (GuideManager) and tours (SystemGuideManager).
// They wait while the player visits a screen that he has chosen himself, for example with the button that announces a new
// feature. The visit ends when he has closed this screen and all others that he has opened since.
#include <algorithm>
#include <string>
#include <vector>

#include "engine/task.h"

class VisitManager {
public:
  static VisitManager& Instance();  // visits of the logged-in account

  void begin();            // call this just before a navigation link is followed for the player
  bool isLeaving() const;  // true from begin() until the first screen of the visit opens
  // Returns true during a visit, and also while a tour that was passed to add() waits.
  bool isVisiting() const { return isVisiting_; }

  void add(int tour);     // starts the tour when the player is free, or visits a screen that the tour explains
  bool postponesGuide();  // if the player is visiting, returns true; then the guide for new players continues after the visit

  Scope& scope() { return scope_; }

private:
  Scope scope_;
  bool isVisiting_ = false, guideWaits_ = false;
  std::vector<int> tours_;           // tours that wait
  std::vector<std::string> before_;  // screens that were open when the visit began
  double patience_ = 0;              // seconds without a screen of the visit after which it ends

  void wait(double patience);
  bool isOfVisit(const std::string& screen) const { return std::ranges::count(before_, screen) == 0; }
  bool isAway() const;  // true if a screen of the visit is open, or loading
  Task<> startLessons();
};
