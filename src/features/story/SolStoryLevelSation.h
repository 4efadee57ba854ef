#pragma once
// Icon for a station (a level of the story) on the map of the story.
#include "ui/StationMark.h"

struct ConfigStation;

class SolStoryLevelSation : public StationMark {
public:
  void Init(const ConfigStation& configData);

private:
  std::int32_t station_ = 0;

  void OnClick() override;
};
