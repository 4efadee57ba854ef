#include "data/tables/warrior_combat.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigWarriorCombat>;

const DataConfigDictionary<ConfigWarriorCombat>& warriorCombat() {
  static const DataConfigDictionary<ConfigWarriorCombat> table("ConfigWarrior");
  return table;
}
