#pragma once
// Enumerations for battles. Don't change the order of BattleCamp, ADCampType and AttackResultType, because the messages between
// two players' clients contain their numbers.
#include <string_view>

namespace Battle {

enum class BattleType {
#define TYPE(Name) Name,
#include "battle/control/battle_types.def"
#undef TYPE
};
std::string_view nameOf(BattleType type);

enum class BattleSceneState { None, Enter, BattleIng, End };

enum class BattleCamp { CampBlue, CampYellow, Null };  // blue is the attacker; against the computer, the player is always blue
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

// Result of one hit or healing.
struct HurtInfo {
  Battle::AttackResultType type = Battle::AttackResultType::ResultCommon;
  int hurt = 0;
};
