#pragma once
// What the speed-up screen Page_GeneralSpeed serves: something that takes time, or a resource of which there is too little.
#include <string>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/Speedup.h"

struct GeneralSpeedDataPro {
  static GeneralSpeedDataPro& Instance() { return account<GeneralSpeedDataPro>(); }

  enum GeneralType { building = 0, materails = 1, mubing = 2, jichefu = 3 };

  GeneralType CurGeneralType = building;
  int CurESpeedup = 0;                          // an ESpeedup, as asked for
  int CurGeneralSpeedPosId = 0;                 // the place of the building, or the science
  std::int64_t AllTime = 0;                     // seconds that the whole job takes
  EUseEffect CurEUseEffect = EUseEffect::银两;  // the resource
  std::int64_t CurMaterailNeed = 0;             // how much of it is needed
  std::string TitleName, CurSpeedTypeName;
  std::vector<CLS_ShopGoodsInfo> ListItem;  // what helps: held, and on offer
};
