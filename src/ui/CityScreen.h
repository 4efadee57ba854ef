#pragma once
// Functions of the city screen (Page_CityUI) that other classes can call.
#include "engine/pixel_area.h"
#include "ui/UIBase.h"

class CityScreen : public UIBase {
public:
  virtual void RefreshCityUI() = 0;  // updates the screen; call it when the player returns from another screen
  virtual void ResetPlane() = 0;     // closes the screen's open menus

  const std::vector<PixelArea>& coveredAreas();  // returns the areas that the screen's visible controls cover
  std::vector<PixelArea> coveredAreasWithout(const Node* control) const;  // like coveredAreas(), but ignores `control`

private:
  std::vector<PixelArea> coveredAreas_;
  double updated_ = -1;
};
