#pragma once
// Chooses the scene and the stage of a battle.
#include <string>

#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"

struct ConfigStage;

// Picks a random scene from a list such as "battle_field@1|battle_pass@3". The numbers are weights.
std::string getSceneName(const std::string& sences);

// Returns an empty name if there is no scene for the battle.
std::string GetSceneNameByBattoleType(Battle::BattleType type, const BattleInitData& rData);

// Returns null if the enemies are another player's generals.
const ConfigStage* GetConfigStage(Battle::BattleType type, const BattleInitData& rData);
