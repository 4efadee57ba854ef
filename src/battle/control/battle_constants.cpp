#include "battle/control/battle_constants.h"

#include "data/global_constants.h"
#include "engine/format.h"

float battle_constants::number(EGlobalId id, float otherwise) {
  return parseFloat(UIDataManager::GetEGlobalData(id)).value_or(otherwise);
}
