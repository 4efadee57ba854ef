#pragma once
#include "ui/STClick.h"

// The frame around a control that the player should tap in a tour (SystemGuideManager). Reports the tap and passes it on to the
// control. STClick does the same in the guide for new players.
class SystemGuideSTClick : public STClick {
protected:
  void tapped() override;
  void passed() override;
};
