#pragma once
// What happens in a battle, in short lines: both armies as they began, then a line for each event. The tower keeps the record
// of a victory, where the developers' tools have asked for it.
#include <string>

struct CitadelData;
struct ConfigBuff;
struct SoldierFormationInfo;

namespace BattleRecord {

inline bool isRecord = false;

void begin();
void buff(const SoldierFormationInfo& army, const ConfigBuff& buff);
void citadelHit(const SoldierFormationInfo& army, const CitadelData& camp, int hurt);
std::string text();
void clear();

}  // namespace BattleRecord
