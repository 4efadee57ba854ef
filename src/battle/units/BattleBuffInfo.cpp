#include "battle/units/BattleBuffInfo.h"

#include "battle/units/BuffExecut.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillManager.h"
#include "data/tables/skills.h"
#include "engine/engine.h"

namespace {

// Returns true if the buff can change an attribute. EffectCycle is 0 if the buff takes effect once, and negative if the effect
// lasts as long as the buff.
bool changesAttribute(const ConfigBuff& row) {
  const int kind = row.EffectType / 1000, number = row.EffectType % 1000;
  return row.EffectCycle == 0 || (row.EffectCycle < 0 && (kind == 1 || kind == 2) && number >= 1 && number <= 8);
}

}  // namespace

BattleBuffInfo::BattleBuffInfo(const ConfigBuff& row, Formation* src, Formation& rec)
    : mBuffData(&row), src(src), gFormation(rec), gExecut(BuffExecut::of(row.EffectType)) {}

void BattleBuffInfo::Trigger() {
  if (!mBuffObj) mBuffObj = gFormation.ShowBuffEffectFollow(mBuffData->Resource);
  if (changesAttribute(*mBuffData)) changeAttribute(mNumber);
  if (mBuffData->EffectTrigger == 0) Execute();
}

void BattleBuffInfo::Update() {
  const float time = float(engine().deltaTime());
  gRunTime += time;
  sinceLast_ += time;
  if (isRun && !isExecuted && !gFormation.mSolFormatInfo->skillCtr->IsSkilling()) {
    isExecuted = true;
    gExecut->Execut(*this);
    if (mBuffData->EffectCycle == 0) return gFormation.RemoveBuff(*this);
  }
  if (mBuffData->EffectCycle > 0 && sinceLast_ > float(mBuffData->EffectCycle)) {
    sinceLast_ = 0;
    Execute();
  }
  const bool waits = isRun && !isExecuted && mBuffData->EffectCycle == 0;  // the buff ends after its only effect
  if (!waits && mBuffData->Time != -1 && gRunTime >= float(mBuffData->Time)) gFormation.RemoveBuff(*this);
}

// Executes the buff's effect, then removes the buff if it takes effect only once (EffectCycle 0). If the effect must wait for the
// end of the current skill, Update() does both later.
void BattleBuffInfo::Execute() {
  if (gExecut && gExecut->waitsForCast) {
    isRun = true;
    return;
  }
  if (gExecut) gExecut->Execut(*this);
  if (mBuffData->EffectCycle == 0) gFormation.RemoveBuff(*this);
}

void BattleBuffInfo::renew(const ConfigBuff& row, int number) {
  Clear();
  changeAttribute(0);
  mBuffData = &row;
  mNumber = number;
  Trigger();
}

void BattleBuffInfo::Eixt() {
  changeAttribute(0);
  if (gExecut && gExecut->Exit) gExecut->Exit(gFormation);
  Clear();
}

void BattleBuffInfo::changeAttribute(int number) {
  gFormation.buffEffect(*mBuffData, number - changed_);
  changed_ = number;
}

void BattleBuffInfo::Clear() {
  if (mBuffObj) mBuffObj->destroy();
  mBuffObj = nullptr;
}
