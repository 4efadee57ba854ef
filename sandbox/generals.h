#pragma once
// Generals and their equipment, as the tables make them.
#include "Player.h"

namespace generals {

CLS_WarriorInfo* find(Player& player, std::int64_t id);  // none: he has no such general
CLS_WarriorInfo& of(Player& player, std::int64_t id);    // refuses then
// Refuses to part with one who is kept (locked, dressed, or away), and with the last who can fight.
void checkFree(Player& player, const std::vector<std::int64_t>& ids);

CLS_WarriorInfo make(std::int32_t configId);
CLS_EquipInfo makeEquip(std::int32_t configId);
CLS_EquipSuffix rollAffix();
void refresh(CLS_EquipInfo& piece);  // what follows from its parts
// What follows from his level, his stars, what he wears, and what his lord's academy knows.
void refresh(Player& lord, CLS_WarriorInfo& general);
void bind(Player& lord);                                                      // the bonds of his generals, by who is there
void teach(Player& lord, CLS_WarriorInfo& general, std::int64_t experience);  // nothing, at the highest level of his stars

}  // namespace generals
