#pragma once
// Holder of a rank in the arena: a lord, or the keeper of that rank if the server sends no name.
#include "protocol/battle/Arena.h"

struct ArenaFighter : CLS_ArenaTopData {
  explicit ArenaFighter(const CLS_ArenaTopData& told);

  std::string portrait;
};
