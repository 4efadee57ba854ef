#pragma once
// Who holds a rank of the arena, as its screens show him: a lord, or where the server names none, the rank's keeper.
#include "protocol/battle/Arena.h"

struct ArenaFighter : CLS_ArenaTopData {
  explicit ArenaFighter(const CLS_ArenaTopData& told);

  std::string portrait;
};
