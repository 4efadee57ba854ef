#pragma once
// Functions that find the scene and the ConfigStage of a battle.
#include <cstdint>
#include <optional>
#include <string>

#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"

struct ConfigStage;

// Picks a random scene from a list such as "battle_field@1|battle_pass@3". The numbers are weights: here, battle_pass is three
// times as likely as battle_field. In battles between players, `seed` is the match's id, so that both clients pick the same
// scene.
std::string getSceneName(const std::string& sences, std::optional<std::int32_t> seed = {});

// Returns an empty text if there is no scene for the battle.
std::string GetSceneNameByBattoleType(Battle::BattleType type, const BattleInitData& rData);

// Returns null if the battle has no row in ConfigStage, for example against another player's generals in the arena.
const ConfigStage* GetConfigStage(Battle::BattleType type, const BattleInitData& rData);
