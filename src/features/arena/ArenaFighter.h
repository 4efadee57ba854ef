#pragma once
// Entry of the arena's ranking: a player, or a computer-controlled opponent ("keeper") if the server sends no name.
#include "protocol/battle/Arena.h"

struct ArenaFighter : CLS_ArenaTopData {
  explicit ArenaFighter(const CLS_ArenaTopData& data);

  std::string portrait;
};
