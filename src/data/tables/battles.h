#pragma once
// Battles against the computer, and the factors that change the damage in a battle. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A battle against the computer.
struct ConfigStage {
  std::int32_t Id{};
  std::string Name;
  std::string Sence;
  std::int32_t StageLevel{}, Battleforce{};
  std::int32_t WarriorId{};
  std::string EnemyName;
  std::int32_t JumpGrade{};
  std::int32_t EnterCd{};
  std::int32_t BaseHP{};
};

// An enemy general who is controlled by the computer.
struct ConfigMonster {
  std::int32_t Id{};
  std::int32_t Warriorid{};
  std::int32_t Job{}, Level{};
  std::int32_t AtkType{};
  std::int32_t Army{};
  std::int32_t NormalAttack{}, Skill{};
  std::string PassiveSkill = "0";
  std::int32_t PowerStart{};
  double Atk{}, Def{}, Inte{}, AtkSpeed{}, SoldierAtk{}, SoldierHp{}, PowerRecover{};
  std::int32_t MoveSpeed{};
  std::int32_t Hit{}, Resist{}, Crit{}, UnCrit{}, Block{}, UnBlock{}, CritDamage{}, BlockRemit{};
  std::int32_t InteAtkPer{}, ScaleAtkPer{}, ScaleDefRed{}, FixedDefRed{}, InteDefRes{}, CurePer{}, DotPer{};
};

// A kind of soldiers. ConfigWarrior says which kind a general leads.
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

// How much damage an attacker does if he is stronger or weaker than the defender.
struct ConfigRepress {
  std::int32_t Id{};
  std::int32_t Ratio{};
  double Pve{}, Evp{}, Pvp{}, Pvc{};
};

// The practice siege, in which players learn how to besiege a city.
struct ConfigTeachStage {
  std::int32_t Id{};
  std::string PlayerWarrior;
  std::int32_t Battleforce{};
  std::int32_t Stage{};
  std::string StoryBefore = "0";
  std::string StoryBattle, TipsBattle, BattleVoice;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigStage> mConfigStageData;
inline constinit const DataConfigDictionary<ConfigMonster> mConfigMonsterData;
inline constinit const DataConfigDictionary<ConfigSoldiers> mConfigSoldiersData;
inline constinit const DataConfigDictionary<ConfigStrategy> mConfigStrategyData;
inline constinit const DataConfigDictionary<ConfigRepress> mConfigRepressData;
inline constinit const DataConfigDictionary<ConfigTeachStage> mConfigTeachStageData;

}  // namespace ConfigUtil
