#pragma once
// Mark for one fight ("station") on the map of the Jingzhou event. A tap opens the fight's details.
#include "ui/StationMark.h"

struct ConfigJingzhouStation;

class SolActivityLevelStation : public StationMark {
public:
  void Init(const ConfigJingzhouStation& configData);

private:
  std::int32_t station_ = 0;

  void OnClick() override;
};
