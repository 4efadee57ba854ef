#pragma once
// An arrow tower. Aims at the nearest enemy army, and shoots until this army has fallen or is out of range. Armies can attack the
// tower.
#include "battle/control/battle_types.h"
#include "engine/component.h"
#include "engine/node.h"
#include "engine/signal.h"

class Formation;
class ScenePoint;

class Bartizan : public Component {
public:
  // `place`: the point of the scene where the tower stands, and where its ruins appear when it has fallen.
  void Initialization(Battle::BattleCamp camp, ScenePoint* place = nullptr);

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
