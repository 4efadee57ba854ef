#pragma once
// Records a battle as text: both armies, buffs on armies, and hits against camps.
#include <string>
#include <vector>

struct CitadelData;
struct ConfigBuff;
struct SoldierFormationInfo;
class SkillInfo;

namespace BattleRecord {

inline bool isRecord = false;  // true: the client sends the record to the server after a victory in a tower battle

void begin();
void buff(const SoldierFormationInfo& army, const ConfigBuff& buff);
void citadelHit(const SoldierFormationInfo& army, const CitadelData& camp, int hurt);
std::string text();
void clear();

// A log for developers, in readable sentences. It stays empty in release mode.
void logSkill(const SoldierFormationInfo& army, const SkillInfo& skill);
void logHurt(const SoldierFormationInfo& att, const SoldierFormationInfo& def, const SkillInfo& by, int hurt);
void logBuff(const SoldierFormationInfo& army, const ConfigBuff& buff, bool gained);
const std::vector<std::string>& sentences();

}  // namespace BattleRecord
