#pragma once
// The codes of battles. Tables, messages and records hold their numbers.
#include <string_view>

namespace Battle {

enum class BattleType {
#define TYPE(Name) Name,
#include "battle/control/battle_types.def"
#undef TYPE
};
std::string_view nameOf(BattleType type);
bool betweenPlayers(BattleType type);

enum class BattleSceneState { None, Enter, BattleIng, End };

enum class BattleCamp { CampBlue, CampYellow, Null };  // blue is the attacker: against the computer always the player
constexpr BattleCamp opposite(BattleCamp camp) {
  return camp == BattleCamp::CampBlue ? BattleCamp::CampYellow : BattleCamp::CampBlue;
}

enum class ADCampType { Act, Def };
enum class ControlType { Player, Bot };
enum class SoldierType { General, Melee, LongRange, Null };
enum class ArmyType { Lead, Infantry, Cavalry, Archer, Special, Null };
enum class SoldierStatus { Fighting, FightingCitadel, Move, Await, Del, Null };  // what an army is about
enum class AttackResultType {
  None,
  ResultCommon,
  ResultCrit,
  ResultDodge,
  ResultBlock,
  Immune,
  AntiInjury,
  Treatment,
  Restraint,
  Null,
  Discard
};
enum class GuideType {
  Dialogue,
  PlayerInto,
  PlayerSelected,
  PlayerMove,
  PlayerAtt,
  WarriorInto,
  PlayerSkill,
  WarriorSkill,
  Null
};

}  // namespace Battle

// One hit, or one healing.
struct HurtInfo {
  Battle::AttackResultType type = Battle::AttackResultType::ResultCommon;
  int hurt = 0;
};
