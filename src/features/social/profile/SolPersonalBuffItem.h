#pragma once
// Row for a bonus or a heading.
#include "layouts/Page_PersonInformation.h"

class SolPersonalBuffItem : public layout::SolPersonalBuffItem<> {
public:
  void showTitle(const char* key);
  void showBuff(int id, float value);
};
