#pragma once
// What the settlement screen shows, as the server tells it. Who has won stands in the battle itself.
#include <cstdint>
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

struct BattleSettlementData {
  static inline std::vector<CLS_AwardItem> mListAward;
  static inline std::vector<CLS_WarriorInfo> mListWarrior;  // the generals, as they are after the battle
  static inline std::int64_t Score = 0;
  static inline std::string Why;  // a text key: what else than the fight has decided

  static void ClearData() {
    mListAward.clear();
    mListWarrior.clear();
    Why.clear();
  }
};
