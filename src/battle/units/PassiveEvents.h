#pragma once
// Runs passive skills, which react to events of the battle. Each skill has three slots, each with an event, a condition and an
// effect.
#include "battle/control/battle_types.h"

class Formation;

namespace PassiveEvents {

enum Event {
  Attack = 101,
  NormalAttack,
  WarLawAttack,
  StrategyAttack,  // 101 to 104: the owner hits another army
  BeAttack = 111,
  BeNormalAttack,
  BeWarLawAttack,
  BeStrategyAttack,  // 111 to 114: the owner is hit
  Treatment = 201,
  BeTreatment = 211,
  BeatTarget = 301,
  Failing = 401,
  Reborn = 501,
  JoinBattle = 601,
  UseAnger = 710,
  AttackCount = 801,
  BeAttackCount,
  HPLow,  // 801 to 803: checked once per second
  Loop,   // not an event: the effect runs at intervals
};

struct Result {
  HurtInfo hurt;  // the hit, as changed by the skills
  bool fired = false;
};
Result CheckRunEvent(Formation& owner, Formation* other, Event event, HurtInfo hurt = {});

void RunLoops(Formation& owner);  // call once per physics step

}  // namespace PassiveEvents
