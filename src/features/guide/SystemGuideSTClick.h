#pragma once
#include "ui/STClick.h"

// Same as STClick, for the tours of single features.
class SystemGuideSTClick : public STClick {
protected:
  void tapped() override;
  void passed() override;
};
