#pragma once
// State of the screen Page_GeneralSpeed, where the player uses items to finish construction, recruiting or research earlier, or
// to get resources.
#include <string>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/Speedup.h"

struct GeneralSpeedDataPro {
  static GeneralSpeedDataPro& Instance() { return account<GeneralSpeedDataPro>(); }

  enum GeneralType { building = 0, materails = 1, mubing = 2, jichefu = 3 };

  GeneralType CurGeneralType = building;
  int CurESpeedup = 0;                          // type of the job: a value of ESpeedup
  int CurGeneralSpeedPosId = 0;                 // building site (ConfigBuildingPlayer::Id); for research, the ScienceType
  std::int64_t AllTime = 0;                     // duration of the whole job in seconds
  EUseEffect CurEUseEffect = EUseEffect::银两;  // effect of the items in the most recently requested list, such as "gives silver"
  std::int64_t CurMaterailNeed = 0;             // how much of the resource the player needs; 0: the screen shows no amount
  std::string TitleName, CurSpeedTypeName;
  std::vector<CLS_ShopGoodsInfo> ListItem;  // items that the screen lists; if Count is 0, the player must buy the item first
};
