#pragma once
// Records a battle as text: both armies at the start, then each buff and each hit against a camp. If `isRecord` is set and the
// player wins a battle of the type Tower, the client sends the record to the server.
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

// Add readable sentences for developers, except in release mode. sentences() returns them.
void logSkill(const SoldierFormationInfo& army, const SkillInfo& skill);
void logHurt(const SoldierFormationInfo& att, const SoldierFormationInfo& def, const SkillInfo& by, int hurt);
void logBuff(const SoldierFormationInfo& army, const ConfigBuff& buff, bool gained);
const std::vector<std::string>& sentences();

}  // namespace BattleRecord
