/*
 * Looks the constant up first, and gives the caller's fallback if the lookup finds nothing.
 */
#include "battle/control/battle_constants.h"

#include "data/global_constants.h"

float battle_constants::number(EGlobalId id, float otherwise) {
  return UIDataManager::GetEGlobalDataAll(id) ? UIDataManager::constant(id, otherwise) : otherwise;
}
