#pragma once
// An arrow tower. It shoots at the nearest army of the other side.
#include "battle/control/BattleAttribute.h"
#include "battle/control/battle_types.h"
#include "engine/component.h"
#include "engine/signal.h"

class Formation;
class GameActorLogic;
class SolSoldierHpItem;

struct BartizanData {
  BattleAttribute mAttribute;
  float mAttackRange = 0;
};

class Bartizan : public Behaviour {
public:
  void Initialization(BartizanData data, Battle::BattleCamp camp, int number);
  void clear();

  BartizanData mBartData;
  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  int index = 0;
  Ref<GameActorLogic> mLogic;
  Ref<Formation> mTargetObject;
  Ref<SolSoldierHpItem> mSoldierHpItem;
  bool alive() const { return mBartData.mAttribute.CurrentHP() > 0; }

protected:
  void onLateUpdate() override;

private:
  Connection frame_;
  float mNowAttackCD = 0;

  void onUpdate_Battle();
  void ProcessFindTarget();
  void Fighting();
};
