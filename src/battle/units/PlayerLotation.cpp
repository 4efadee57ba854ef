#include "battle/units/PlayerLotation.h"

#include "engine/log.h"

void PlayerLotation::LookTarget(glm::vec3) { notBuilt("PlayerLotation.LookTarget"); }
void PlayerLotation::onUpdate() { notBuilt("PlayerLotation.onUpdate"); }
