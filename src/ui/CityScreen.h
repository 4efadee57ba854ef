#pragma once
// What the shortcuts need of the city screen, which stays open while others cover it.
#include "ui/UIBase.h"

class CityScreen : public UIBase {
public:
  virtual void RefreshCityUI() = 0;  // back from behind another screen
  virtual void ResetPlane() = 0;     // what has unfolded folds
};
