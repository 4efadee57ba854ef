#include "battle/view/AttackEffectControl.h"

#include "engine/log.h"

void AttackEffectControl::Init(Soldier&) { notBuilt("AttackEffectControl.Init"); }
void AttackEffectControl::Play() { notBuilt("AttackEffectControl.Play"); }
