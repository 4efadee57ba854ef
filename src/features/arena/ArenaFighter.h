#pragma once
// Player or computer-controlled keeper who holds a rank in the arena. He is a keeper if the server sends no name.
#include "protocol/battle/Arena.h"

struct ArenaFighter : CLS_ArenaTopData {
  explicit ArenaFighter(const CLS_ArenaTopData& told);

  std::string portrait;
};
