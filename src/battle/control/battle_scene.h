#pragma once
// Where a battle is fought, and against which stage.
#include <string>

#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"

struct ConfigStage;

std::string getSceneName(const std::string& sences);  // one of "battle_field@1|battle_pass@3", as likely as it says

std::string GetSceneNameByBattoleType(Battle::BattleType type, const BattleInitData& rData);  // none: it can't be fought

// None where other players' generals are the enemies.
const ConfigStage* GetConfigStage(Battle::BattleType type, const BattleInitData& rData);
