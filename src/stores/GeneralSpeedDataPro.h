#pragma once
// State of the screen Page_GeneralSpeed, which speeds up a job or supplies a missing resource.
#include <string>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/Speedup.h"

struct GeneralSpeedDataPro {
  static GeneralSpeedDataPro& Instance() { return account<GeneralSpeedDataPro>(); }

  enum GeneralType { building = 0, materails = 1, mubing = 2, jichefu = 3 };

  GeneralType CurGeneralType = building;
  int CurESpeedup = 0;                          // type of the job, an ESpeedup
  int CurGeneralSpeedPosId = 0;                 // the building's place in the fief, or the science's type
  std::int64_t AllTime = 0;                     // duration of the whole job in seconds
  EUseEffect CurEUseEffect = EUseEffect::银两;  // the missing resource
  std::int64_t CurMaterailNeed = 0;             // needed amount of the missing resource
  std::string TitleName, CurSpeedTypeName;
  std::vector<CLS_ShopGoodsInfo> ListItem;  // usable items: items in the bag and items for sale
};
