#pragma once
// Battles against the computer. A row of ConfigStage defines the enemies and the battlefield of one battle.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigStage {
  std::int32_t Id{};
  std::string Name;   // enemies, written as monster_position and joined by "|"
  std::string Sence;  // scenes of the battlefield, joined by "|"; one of them is chosen at random
  std::int32_t StageLevel{}, Battleforce{};
  std::int32_t WarriorId{};  // general whose picture represents the enemies
  std::string EnemyName;     // text key
  std::int32_t JumpGrade{};
  std::int32_t EnterCd{};  // milliseconds between two checks for enemy reserves
  std::int32_t BaseHP{};
};

// A general played by the computer. Shares are in 1/10000.
struct ConfigMonster {
  std::int32_t Id{};
  std::int32_t Warriorid{};  // general whose appearance is used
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
  std::int32_t Ratio{};  // advantage in 1/10000
  // Factors for attacks: Pve by a player on the computer, Evp by the computer on a player, Pvp between players, Pvc on a wall.
  double Pve{}, Evp{}, Pvp{}, Pvc{};
};

// The first battle of a new player.
struct ConfigTeachStage {
  std::int32_t Id{};
  std::string PlayerWarrior;  // the player's generals, written as position_general and joined by "|"
  std::int32_t Battleforce{};
  std::int32_t Stage{};
  std::string StoryBefore;                           // id of a conversation in ConfigStory
  std::string StoryBattle, TipsBattle, BattleVoice;  // texts and sounds during the battle: text keys and sound names
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigStage> mConfigStageData;
inline constinit const DataConfigDictionary<ConfigMonster> mConfigMonsterData;
inline constinit const DataConfigDictionary<ConfigSoldiers> mConfigSoldiersData;
inline constinit const DataConfigDictionary<ConfigStrategy> mConfigStrategyData;
inline constinit const DataConfigDictionary<ConfigRepress> mConfigRepressData;
inline constinit const DataConfigDictionary<ConfigTeachStage> mConfigTeachStageData;

}  // namespace ConfigUtil
