#pragma once
// Data of the banquet hall, where the player draws random cards to get generals and other awards.
#include "data/account.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

struct TheBanquetHallDataPro {
  static TheBanquetHallDataPro& Instance() { return account<TheBanquetHallDataPro>(); }

  std::int32_t DrawScore = 0;
  std::vector<std::int32_t> ListDrawFlag;     // award boxes that the player has claimed (ConfigDrawAward::Id)
  std::vector<CLS_AwardItem> ListAward;       // awards from the cards that the player drew last
  std::vector<CLS_AwardItem> ListAward1;      // awards of the most recently opened box
  const ConfigDraw* Curcofnigdata = nullptr;  // selected pool of cards; null: none yet
};
