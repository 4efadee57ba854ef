#pragma once
// Card of an activity: its picture, name and remaining time, or the time until it begins.
#include "layouts/ActivityCard.h"
#include "protocol/activity/Acitvity.h"

class SolSpecialActivityItem : public layout::ActivityCard<> {
public:
  static constexpr glm::vec2 cell{365, 632};  // cell size in a list

  void SetData(const CLS_AcitvityInfo& activity, std::function<void()> tapped = {});

private:
  void LoadStateDes(const CLS_AcitvityInfo& activity);
};
