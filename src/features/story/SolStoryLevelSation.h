#pragma once
// A station on the map of its section.
#include <array>

#include "protocol/core/StationRecords.h"
#include "ui/UIBase.h"

struct ConfigStation;

class SolStoryLevelSation : public UIBase {
public:
  void Init(const ConfigStation& configData);  // takes its place, too

  EStationState mStationState{};

protected:
  void OnLoadedUIObj() override;

private:
  Image Btn_Station1{this, "Btn_Station1"}, Img_Lock{this, "Img_Lock"};
  Text Txt_StationName{this, "Image/Txt_StationName"};
  Tran Tran_Star{this, "Tran_Star"}, Tran_Effect{this, "Tran_Effect"};
  std::array<Image, 3> stars_{
      {{this, "Tran_Star/Img_star1"}, {this, "Tran_Star/Img_star2"}, {this, "Tran_Star/Img_star3"}}};
  Button Btn_Station{this, "Btn_Station"};

  std::int32_t station_ = 0;

  void OnClick();
};
