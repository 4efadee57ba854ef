#pragma once
// What happens in a battle, in short lines: both armies as they began, then a line for each event. The tower keeps the record
// of a victory, where the developers' tools have asked for it.
#include <string>
#include <vector>

struct CitadelData;
struct ConfigBuff;
struct SoldierFormationInfo;
class SkillInfo;

namespace BattleRecord {

inline bool isRecord = false;

void begin();
void buff(const SoldierFormationInfo& army, const ConfigBuff& buff);
void citadelHit(const SoldierFormationInfo& army, const CitadelData& camp, int hurt);
std::string text();
void clear();

// For developers, in sentences.
void tellSkill(const SoldierFormationInfo& army, const SkillInfo& skill);
void tellHurt(const SoldierFormationInfo& att, const SoldierFormationInfo& def, const SkillInfo& by, int hurt);
void tellBuff(const SoldierFormationInfo& army, const ConfigBuff& buff, bool gained);
const std::vector<std::string>& sentences();

}  // namespace BattleRecord
