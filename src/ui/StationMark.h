#pragma once
// Base class for the icon of a level (station) on a map of levels. All derived classes use the layout SolStoryLevelSation.
#include <array>

#include "layouts/SolStoryLevelSation.h"
#include "protocol/core/StationRecords.h"

class StationMark : public layout::SolStoryLevelSation<> {
public:
  EStationState mStationState{};

protected:
  struct Look {
    std::string name, picture;
    std::string position;  // "x|y" from the map's top left corner
    EStationState state;
    std::int64_t stars;  // bit 0 is set if the player has earned the first star, bit 1 for the second, bit 2 for the third
  };
  void show(const Look& look);
  virtual void OnClick() = 0;

private:
  std::array<Image, 3> stars_{{{this, "Tran_Star/Img_star1"}, {this, "Tran_Star/Img_star2"}, {this, "Tran_Star/Img_star3"}}};

  void OnLoadedUIObj() override;
};
