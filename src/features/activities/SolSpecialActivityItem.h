#pragma once
// Card of an activity. Shows its picture, its name, and the time until it begins or ends.
#include "layouts/ActivityCard.h"
#include "protocol/activity/Acitvity.h"

class SolSpecialActivityItem : public layout::ActivityCard<> {
public:
  static constexpr glm::vec2 cell{365, 632};  // cell size in a list

  void SetData(const CLS_AcitvityInfo& activity, std::function<void()> tapped = {});

private:
  void LoadStateDes(const CLS_AcitvityInfo& activity);
};
