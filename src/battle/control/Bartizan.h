#pragma once
// An arrow tower. It shoots at the nearest army of the other side, as long as that stays within its range. Armies attack it when
// the player sends them.
#include "battle/control/battle_types.h"
#include "engine/component.h"
#include "engine/node.h"
#include "engine/signal.h"

class Formation;
class ScenePoint;

class Bartizan : public Component {
public:
  void Initialization(Battle::BattleCamp camp, ScenePoint* place = nullptr);  // whose ruins it leaves

  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  float Atk = 0, Asp = 2, mAttackRange = 20;
  int mCurrentHP = 1, mMaxHp = 1;
  bool alive() const { return mCurrentHP > 0; }
  void ReduceHP(int hurt);
  Ref<Formation> mTargetObject;

private:
  Ref<ScenePoint> place_;
  float mNowAttackCD = 0;

  void onUpdate();
  float distanceTo(const Formation& army) const;
  void ProcessFindTarget();
  void Fighting();
};
