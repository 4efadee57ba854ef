#pragma once
// Mark for a station of the Jingzhou levels on the map of its section.
#include "ui/StationMark.h"

struct ConfigJingzhouStation;

class SolActivityLevelStation : public StationMark {
public:
  void Init(const ConfigJingzhouStation& configData);

private:
  std::int32_t station_ = 0;

  void OnClick() override;
};
