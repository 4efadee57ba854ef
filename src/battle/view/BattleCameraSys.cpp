#include "battle/view/BattleCameraSys.h"

#include "engine/log.h"

void BattleCameraSys::JumpToPoint(glm::vec3) { notBuilt("BattleCameraSys.JumpToPoint"); }
