#pragma once
#include "ui/STClick.h"

// The same for the tours of single systems.
class SystemGuideSTClick : public STClick {
protected:
  void tapped() override;
  void passed() override;
};
