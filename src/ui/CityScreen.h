#pragma once
// The functions of the city screen that other classes need. The screen stays open while others cover it.
#include "engine/pixel_area.h"
#include "ui/UIBase.h"

class CityScreen : public UIBase {
public:
  virtual void RefreshCityUI() = 0;  // call it when the player returns from another screen
  virtual void ResetPlane() = 0;     // closes the screen's open menus

  const std::vector<PixelArea>& coveredAreas();  // returns the areas that the screen's visible controls cover

private:
  std::vector<PixelArea> coveredAreas_;
  double updated_ = -1;
};
