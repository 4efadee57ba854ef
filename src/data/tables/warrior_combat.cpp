/*
 * Builds the table on the first call; later calls return the same object.
 */
#include "data/tables/warrior_combat.h"

const DataConfigDictionary<ConfigWarriorCombat>& warriorCombat() {
  static const DataConfigDictionary<ConfigWarriorCombat> table("ConfigWarrior");
  return table;
}
