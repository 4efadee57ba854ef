#pragma once
// A heading of the bonuses, or one of them.
#include "layouts/Page_PersonInformation.h"

class SolPersonalBuffItem : public layout::SolPersonalBuffItem<> {
public:
  void showTitle(const char* key);
  void showBuff(int id, float value);
};
