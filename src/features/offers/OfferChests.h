#pragma once
// The steps of an offer as chests at even distances. They say in words what can be claimed, and an arrow marks the chosen one.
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
  // The first step that is ahead or can be claimed, else the last. A background refresh keeps the one that the arrow marks.
  int nextStep(const std::vector<Step>& steps) const;
  std::function<void(int index)> tapped;

  // Of the bar, where each threshold is one chest further.
  static float progress(std::span<const std::int32_t> thresholds, std::int64_t reached);

private:
  int marked_ = 0;
};
