#pragma once
// Whom battles are fought against.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigStage {
  std::int32_t Id{};
  std::string Name;   // its enemies: monster_position
  std::string Sence;  // scenes to choose from
  std::int32_t StageLevel{}, Battleforce{};
  std::int32_t WarriorId{};  // shown as its general
  std::string EnemyName;     // text key
  std::int32_t JumpGrade{};
  std::int32_t EnterCd{};  // milliseconds
  std::int32_t BaseHP{};
};

// A general of the computer. Shares are in 1/10000.
struct ConfigMonster {
  std::int32_t Id{};
  std::int32_t Warriorid{};  // whom it looks like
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

// What a lead in power does to harm: the last row whose ratio it passes, at least the first.
struct ConfigRepress {
  std::int32_t Id{};
  std::int32_t Ratio{};               // in 1/10000
  double Pve{}, Evp{}, Pvp{}, Pvc{};  // player against computer, computer against player, player against player
};

// The newcomer's first battle.
struct ConfigTeachStage {
  std::int32_t Id{};
  std::string PlayerWarrior;  // position_general
  std::int32_t Battleforce{};
  std::int32_t Stage{};
  std::string StoryBefore;                           // a line of the story
  std::string StoryBattle, TipsBattle, BattleVoice;  // what is said meanwhile: text keys, and sounds
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigStage> mConfigStageData;
inline constinit const DataConfigDictionary<ConfigMonster> mConfigMonsterData;
inline constinit const DataConfigDictionary<ConfigSoldiers> mConfigSoldiersData;
inline constinit const DataConfigDictionary<ConfigStrategy> mConfigStrategyData;
inline constinit const DataConfigDictionary<ConfigRepress> mConfigRepressData;
inline constinit const DataConfigDictionary<ConfigTeachStage> mConfigTeachStageData;

}  // namespace ConfigUtil
