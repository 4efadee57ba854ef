#pragma once
// Which way an exile army is on.
#include "protocol/world/Exile.h"

namespace rules {

inline bool isGoingOut(EExileArmyState state) {
  using enum EExileArmyState;
  return state == 进攻途中 || state == 支援途中 || state == 侦查途中 || state == 摸金寻宝出征途中;
}

inline bool isReturning(EExileArmyState state) {
  using enum EExileArmyState;
  return state == 进攻撤回途中 || state == 支援撤回途中 || state == 侦查撤回途中 || state == 摸金寻宝撤回途中;
}

inline bool isMarching(EExileArmyState state) { return isGoingOut(state) || isReturning(state); }

}  // namespace rules
