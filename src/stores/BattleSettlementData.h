#pragma once
// Results of a battle for the screen Page_BattleSettlement. BattleManager::mVictory tells whether the player has won.
#include <cstdint>
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

struct BattleSettlementData {
  static inline std::vector<CLS_AwardItem> mListAward;
  static inline std::vector<CLS_WarriorInfo> mListWarrior;  // the player's generals after the battle
  static inline std::int64_t Score = 0;
  static inline std::string Why;  // text key of the reason for the result, for example that the opponent has left

  static void ClearData() {
    mListAward.clear();
    mListWarrior.clear();
    Why.clear();
  }
};
