#include "battle/units/FormationState.h"

#include "engine/log.h"

void FormationBirth::Enter() { notBuilt("FormationBirth.Enter"); }

void FormationIdle::Enter() { notBuilt("FormationIdle.Enter"); }
void FormationIdle::Update() { notBuilt("FormationIdle.Update"); }

void FormationMove::Enter() { notBuilt("FormationMove.Enter"); }
void FormationMove::Update() { notBuilt("FormationMove.Update"); }

void FormationFighting::Enter() { notBuilt("FormationFighting.Enter"); }
void FormationFighting::Update() { notBuilt("FormationFighting.Update"); }

void FormationAttackCity::Enter() { notBuilt("FormationAttackCity.Enter"); }
void FormationAttackCity::Update() { notBuilt("FormationAttackCity.Update"); }

void FormationUseSkill::Enter() { notBuilt("FormationUseSkill.Enter"); }
void FormationUseSkill::Update() { notBuilt("FormationUseSkill.Update"); }

void FormationFailing::Enter() { notBuilt("FormationFailing.Enter"); }
void FormationFailing::Update() { notBuilt("FormationFailing.Update"); }

void FormationFail::Enter() { notBuilt("FormationFail.Enter"); }
