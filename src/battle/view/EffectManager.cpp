#include "battle/view/EffectManager.h"

#include "engine/log.h"

void EffectManager::ShowFocusEffect(Formation&) { notBuilt("EffectManager.ShowFocusEffect"); }
Node* EffectManager::SetRangePve() { return notBuilt("EffectManager.SetRangePve", (Node*)nullptr); }
Node* EffectManager::SetBirthRangePVP() { return notBuilt("EffectManager.SetBirthRangePVP", (Node*)nullptr); }
void EffectManager::HideFormationBirthRange() { notBuilt("EffectManager.HideFormationBirthRange"); }
