#pragma once
// Interface of the city screen for other classes. The city screen stays open while other screens cover it.
#include "engine/pixel_area.h"
#include "ui/UIBase.h"

class CityScreen : public UIBase {
public:
  virtual void RefreshCityUI() = 0;  // updates the screen; call it when the player returns from another screen
  virtual void ResetPlane() = 0;     // closes the screen's open menus

  const std::vector<PixelArea>& coveredAreas();  // returns the areas that the screen's visible controls cover

private:
  std::vector<PixelArea> coveredAreas_;
  double updated_ = -1;
};
