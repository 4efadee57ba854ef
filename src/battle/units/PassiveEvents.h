#pragma once
// Runs passive skills, which react to events of the battle. Each skill has three slots, each with an event, a condition and an
// effect.
#include "battle/control/battle_types.h"

class Formation;

namespace PassiveEvents {

enum Event {
  // 101 to 104: the army that has the skill hits another army
  Attack = 101,
  NormalAttack,
  WarLawAttack,
  StrategyAttack,
  // 111 to 114: the army that has the skill is hit
  BeAttack = 111,
  BeNormalAttack,
  BeWarLawAttack,
  BeStrategyAttack,
  Treatment = 201,
  BeTreatment = 211,
  BeatTarget = 301,
  Failing = 401,
  Reborn = 501,
  JoinBattle = 601,
  UseAnger = 710,
  // 801 to 803: checked once per second during a fight
  AttackCount = 801,
  BeAttackCount,
  HPLow,
  Loop,  // not an event: the effect runs at intervals
};

constexpr int givesBuff = 3002;  // effect: the army gets the buff whose id is the effect's value

struct Result {
  HurtInfo hurt;  // the hit or healing after the skills have changed it
  bool fired = false;
};
Result CheckRunEvent(Formation& owner, Formation* other, Event event, HurtInfo hurt = {});

bool canRevive(const Formation& army);  // true if a passive skill may revive the army after its defeat

void RunLoops(Formation& owner);  // runs the army's passive skills that repeat at intervals; call once per physics step

}  // namespace PassiveEvents
