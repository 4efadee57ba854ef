#pragma once
// A station on the map of its section, whatever the kind of levels. Its layout is SolStoryLevelSation.
#include <array>

#include "protocol/core/StationRecords.h"
#include "ui/UIBase.h"

class StationMark : public UIBase {
public:
  EStationState mStationState{};

protected:
  struct Look {
    std::string name, picture;
    std::string position;  // "x|y", from the map's top left corner
    EStationState state;
    std::int64_t stars;  // EFlag bits
  };
  void show(const Look& look);
  virtual void OnClick() = 0;

private:
  Image Btn_Station1{this, "Btn_Station1"}, Img_Lock{this, "Img_Lock"};
  Text Txt_StationName{this, "Image/Txt_StationName"};
  Tran Tran_Star{this, "Tran_Star"}, Tran_Effect{this, "Tran_Effect"};
  std::array<Image, 3> stars_{{{this, "Tran_Star/Img_star1"}, {this, "Tran_Star/Img_star2"}, {this, "Tran_Star/Img_star3"}}};
  Button Btn_Station{this, "Btn_Station"};

  void OnLoadedUIObj() override;
};
