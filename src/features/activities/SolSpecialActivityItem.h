#pragma once
// The card of an activity: its picture, what it is, and how long it lasts or takes to begin.
#include "layouts/ActivityCard.h"
#include "protocol/activity/Acitvity.h"

class SolSpecialActivityItem : public layout::ActivityCard<> {
public:
  static constexpr glm::vec2 cell{365, 632};  // in a list

  void SetData(const CLS_AcitvityInfo& activity, std::function<void()> tapped = {});

private:
  void LoadStateDes(const CLS_AcitvityInfo& activity);
};
