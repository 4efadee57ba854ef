#pragma once
// The player's place on the exile maps.
#include "data/account.h"
#include "protocol/world/Exile.h"

struct ExileArmyData {
  static ExileArmyData& Instance() { return account<ExileArmyData>(); }

  CLS_ExileInfoMy mExileInfoMy;  // as the server told it last
};
