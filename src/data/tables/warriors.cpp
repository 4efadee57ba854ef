#include "data/tables/warriors.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigWarrior>;
template class DataConfigDictionary<ConfigWarriorExp>;
template class DataConfigDictionary<ConfigWarriorLvupCost>;
template class DataConfigDictionary<ConfigMaterialExp>;
template class DataConfigDictionary<ConfigWarriorStarCost>;
template class DataConfigDictionary<ConfigWarriorStrengthen>;
template class DataConfigDictionary<ConfigWarriorIntensify>;
template class DataConfigDictionary<ConfigWarriorCollect>;
template class DataConfigDictionary<ConfigWarriorBag>;
template class DataConfigDictionary<ConfigAdvanceTalent>;
template class DataConfigDictionary<ConfigWarriorStar>;
template class DataConfigDictionary<ConfigWarriorAdvance>;
template class DataConfigDictionary<ConfigWarriorWake>;

WarriorAttributes ConfigWarriorStar::at(int stars) const {
  switch (stars) {
    case 1: return {Atk1, Def1, Inte1, Break1, Army1};
    case 2: return {Atk2, Def2, Inte2, Break2, Army2};
    case 3: return {Atk3, Def3, Inte3, Break3, Army3};
    case 4: return {Atk4, Def4, Inte4, Break4, Army4};
    case 5: return {Atk5, Def5, Inte5, Break5, Army5};
    case 6: return {Atk6, Def6, Inte6, Break6, Army6};
    default: return {};
  }
}

WarriorAttributes ConfigWarriorAdvance::at(int advances) const {
  switch (advances) {
    case 0: return {Atk0, Def0, Inte0, Break0, Army0};
    case 1: return {Atk1, Def1, Inte1, Break1, Army1};
    case 2: return {Atk2, Def2, Inte2, Break2, Army2};
    case 3: return {Atk3, Def3, Inte3, Break3, Army3};
    case 4: return {Atk4, Def4, Inte4, Break4, Army4};
    case 5: return {Atk5, Def5, Inte5, Break5, Army5};
    case 6: return {Atk6, Def6, Inte6, Break6, Army6};
    default: return {};
  }
}

int ConfigWarriorAdvance::skillLevels(int advances) const {
  const std::int32_t levels[]{SkillMx0, SkillMx1, SkillMx2, SkillMx3, SkillMx4, SkillMx5, SkillMx6};
  return advances >= 0 && advances <= 6 ? levels[advances] : 0;
}

ConfigWarriorAdvance::Cost ConfigWarriorAdvance::costAfter(int advances) const {
  const Cost costs[]{{GoldCost1, WarriorCost1}, {GoldCost2, WarriorCost2}, {GoldCost3, WarriorCost3},
                     {GoldCost4, WarriorCost4}, {GoldCost5, WarriorCost5}, {GoldCost6, WarriorCost6}};
  return advances >= 0 && advances < 6 ? costs[advances] : Cost{};
}
