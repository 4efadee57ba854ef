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

enum class BattleSceneState { None, Enter, BattleIng, End };

enum class BattleCamp { CampBlue, CampYellow, Null };  // blue is the attacker: against the computer always the player
constexpr BattleCamp opposite(BattleCamp camp) {
  return camp == BattleCamp::CampBlue ? BattleCamp::CampYellow : BattleCamp::CampBlue;
}

enum class ADCampType { Act, Def };
enum class ControlType { Player, Bot };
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

}  // namespace Battle

// One hit, or one healing.
struct HurtInfo {
  Battle::AttackResultType type = Battle::AttackResultType::ResultCommon;
  int hurt = 0;
};
