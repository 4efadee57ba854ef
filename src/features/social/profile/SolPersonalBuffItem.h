#pragma once
// Row in the list of the player's bonuses: a bonus or a heading.
#include "layouts/Page_PersonInformation.h"

class SolPersonalBuffItem : public layout::SolPersonalBuffItem<> {
public:
  void showTitle(const char* key);
  void showBuff(int id, float value);
};
