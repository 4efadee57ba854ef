#pragma once
// Shows the steps of an offer as chests at equal distances. A text marks the chests that can be claimed or were claimed. An arrow
// marks the selected chest.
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
  // Returns the first step that isn't claimed, or the last step. During a background refresh, returns the selected step.
  int nextStep(const std::vector<Step>& steps) const;
  std::function<void(int index)> tapped;

  // Returns the progress (0 to 1) on a bar on which all thresholds have the same distance.
  static float progress(std::span<const std::int32_t> thresholds, std::int64_t reached);

private:
  int marked_ = 0;
};
