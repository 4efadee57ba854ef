#pragma once
// What the shortcuts and the names in the world need of the city screen, which stays open while others cover it.
#include "engine/pixel_area.h"
#include "ui/UIBase.h"

class CityScreen : public UIBase {
public:
  virtual void RefreshCityUI() = 0;  // back from behind another screen
  virtual void ResetPlane() = 0;     // what has unfolded folds

  const std::vector<PixelArea>& taken();  // where it shows something now

private:
  std::vector<PixelArea> taken_;
  double looked_ = -1;
};
