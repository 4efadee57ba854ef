#pragma once
// A value as it is, and as it will be.
#include <string>

#include "ui/UIBase.h"

class SolCompare : public UIBase {
public:
  void show(std::string_view name, int now, int then);

private:
  Text Txt_Name{this, "Txt_Name"}, Txt_Now{this, "Txt_Now"}, Txt_Then{this, "Txt_Then"};
};
