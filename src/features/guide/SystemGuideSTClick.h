#pragma once
#include "ui/STClick.h"

// Frame around a control that the player should tap during a tour (SystemGuideManager). Passes the tap on to the control, then
// continues the tour.
class SystemGuideSTClick : public STClick {
protected:
  void tapped() override;
  void passed() override;
};
