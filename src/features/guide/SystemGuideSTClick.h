#pragma once
#include "ui/STClick.h"

// Reports taps on the control that a tour marks, and passes them on to the control. STClick does the same for the first guide.
class SystemGuideSTClick : public STClick {
protected:
  void tapped() override;
  void passed() override;
};
