#pragma once
// Tables for battles. A row of ConfigStage defines the enemies and the scene of a battle.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigStage {
  std::int32_t Id{};
  std::string Name;   // enemies, such as "1011_1|1012_2": ConfigMonster::Id, then position
  std::string Sence;  // scene; or scenes with weights, such as "battle_field@1|battle_pass@3": one is chosen at random
  std::int32_t StageLevel{}, Battleforce{};
  std::int32_t WarriorId{};  // general whose picture represents the enemies
  std::string EnemyName;     // text key
  std::int32_t JumpGrade{};
  std::int32_t EnterCd{};  // interval in milliseconds at which another enemy general can join the battle
  std::int32_t BaseHP{};
};

// A general controlled by the computer. Chances (such as Crit) and factors (such as CurePer) are in 1/10000.
struct ConfigMonster {
  std::int32_t Id{};
  std::int32_t Warriorid{};  // the enemy looks like this general (ConfigWarrior::Id)
  std::int32_t Job{}, Level{};
  std::int32_t AtkType{};
  std::int32_t Army{};
  std::int32_t NormalAttack{}, Skill{};
  std::string PassiveSkill;
  std::int32_t PowerStart{};
  double Atk{}, Def{}, Inte{}, AtkSpeed{}, SoldierAtk{}, SoldierHp{}, PowerRecover{};
  std::int32_t MoveSpeed{};
  std::int32_t Hit{}, Resist{}, Crit{}, UnCrit{}, Block{}, UnBlock{}, CritDamage{}, BlockRemit{};
  std::int32_t InteAtkPer{}, ScaleAtkPer{}, ScaleDefRed{}, FixedDefRed{}, InteDefRes{}, CurePer{}, DotPer{};
};

struct ConfigSoldiers {
  std::int32_t Id{};
  std::string Model;
  std::int32_t Num{};
  std::string AtkSound, MoveSound;
};

struct ConfigStrategy {
  std::int32_t Id{};
  std::string Strategy;
};

// Damage factors that depend on the attacker's advantage in combat power. The last row whose Ratio is below the advantage
// applies. If there is no such row, the first row applies.
struct ConfigRepress {
  std::int32_t Id{};
  std::int32_t Ratio{};  // advantage in 1/10000; 1000: the attacker has 10 % more power than the defender
  // Pve: a player attacks the computer. Evp: the computer attacks a player. Pvp: a player attacks another player. Pvc: a player
  // attacks the wall of a city or stronghold.
  double Pve{}, Evp{}, Pvp{}, Pvc{};
};

// The practice battle in which players learn how to besiege a city.
struct ConfigTeachStage {
  std::int32_t Id{};
  std::string PlayerWarrior;  // generals lent to the player, such as "0_3102|1_3103": position, then ConfigWarrior::Id
  std::int32_t Battleforce{};
  std::int32_t Stage{};
  std::string StoryBefore;                           // number of a conversation (see ConfigStory); "0": none
  std::string StoryBattle, TipsBattle, BattleVoice;  // lists, joined by "|": text keys of explanations, text keys of tips, sounds
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigStage> mConfigStageData;
inline constinit const DataConfigDictionary<ConfigMonster> mConfigMonsterData;
inline constinit const DataConfigDictionary<ConfigSoldiers> mConfigSoldiersData;
inline constinit const DataConfigDictionary<ConfigStrategy> mConfigStrategyData;
inline constinit const DataConfigDictionary<ConfigRepress> mConfigRepressData;
inline constinit const DataConfigDictionary<ConfigTeachStage> mConfigTeachStageData;

}  // namespace ConfigUtil
