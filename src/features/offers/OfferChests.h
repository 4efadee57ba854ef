#pragma once
// Shows the steps of an offer as a row of chests. An arrow points at the selected chest.
#include <span>

#include "ui/ChestBar.h"

class OfferChests : ChestBar {
public:
  using ChestBar::ChestBar;

  struct Step {
    std::string mark;
    int state;  // OfferState
  };
  void show(const std::vector<Step>& steps, float progress);
  void pointAt(int index);
  // Returns the index of the step to select: the first step that isn't claimed, or the last step if all are claimed. During
  // an automatic refresh of the screen, returns the step that is already selected.
  int nextStep(const std::vector<Step>& steps) const;
  std::function<void(int index)> tapped;

  // Returns how much of the progress bar is filled (0 to 1). On the bar, the distances between the thresholds are equal.
  static float progress(std::span<const std::int32_t> thresholds, std::int64_t reached);

private:
  int marked_ = 0;
};
