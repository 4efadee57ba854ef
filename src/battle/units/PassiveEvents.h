#pragma once
// Passive skills wait for events. Each skill has three slots, and each slot an event, a condition and an effect.
#include "battle/control/battle_types.h"

class Formation;

namespace PassiveEvents {

enum Event {
  Attack = 101,
  NormalAttack,
  WarLawAttack,
  StrategyAttack,  // the owner hits another
  BeAttack = 111,
  BeNormalAttack,
  BeWarLawAttack,
  BeStrategyAttack,  // or is hit
  Treatment = 201,
  BeTreatment = 211,
  BeatTarget = 301,
  Failing = 401,
  Reborn = 501,
  JoinBattle = 601,
  UseAnger = 710,
  AttackCount = 801,
  BeAttackCount,
  HPLow,  // asked once a second
  Loop,   // again and again
};

struct Result {
  HurtInfo hurt;  // as the skills have left it
  bool fired = false;
};
Result CheckRunEvent(Formation& owner, Formation* other, Event event, HurtInfo hurt = {});

void RunLoops(Formation& owner);  // once a physics step

}  // namespace PassiveEvents
