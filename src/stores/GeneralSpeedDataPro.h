#pragma once
// State of the screen Page_GeneralSpeed. There the player uses items to finish a job earlier, or to get a missing resource.
#include <string>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/Speedup.h"

struct GeneralSpeedDataPro {
  static GeneralSpeedDataPro& Instance() { return account<GeneralSpeedDataPro>(); }

  enum GeneralType { building = 0, materails = 1, mubing = 2, jichefu = 3 };

  GeneralType CurGeneralType = building;
  int CurESpeedup = 0;                          // type of the job: a value of ESpeedup
  int CurGeneralSpeedPosId = 0;                 // the building's position in the player's city, or the type of the science
  std::int64_t AllTime = 0;                     // duration of the whole job in seconds
  EUseEffect CurEUseEffect = EUseEffect::银两;  // the missing resource
  std::int64_t CurMaterailNeed = 0;             // needed amount of the missing resource
  std::string TitleName, CurSpeedTypeName;
  std::vector<CLS_ShopGoodsInfo> ListItem;  // items that the player can use now: from his bag, or after buying them
};
