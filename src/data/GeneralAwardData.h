#pragma once
// Data for the award pop-up Page_General_Award and the level-up screen Page_RoleUpgrade.
#include <functional>

#include "protocol/core/awards.h"

enum class AwardType {
  strengthening = 0,
  Promote = 1,
  Produce = 2,
  LevelUp = 3,   // the lord has reached a new level
  GetAward = 4,  // the player has received awards
  Juewei = 5,    // the lord has a new title of nobility
};

struct GeneralAwardData {
  AwardType AwardType = AwardType::LevelUp;
  std::vector<CLS_AwardItem> Cls_award_List;
  std::int32_t BeforeLevel = 0;  // level or title of nobility before the change
  std::int32_t AfterLevel = 0;
  std::int64_t SpiritOld = 0;  // stamina before the change
  std::int64_t SpiritNew = 0;
  std::function<void()> CloseUi;  // called when the award pop-up closes

  // Merges a further level-up into this one, so that one screen shows both.
  void join(const GeneralAwardData& next) {
    if (AfterLevel == 0) return void(*this = next);
    AfterLevel = next.AfterLevel;
    SpiritNew += next.SpiritNew - next.SpiritOld;
    addAwards(Cls_award_List, next.Cls_award_List);
  }
};

namespace UIDataManager {

inline std::int32_t NobilityLv = 1;  // the last title of nobility that the player has seen (ConfigNobility::Id)
inline bool bCheckNobility = false;  // true: the award pop-up checks for a new title when it closes

}  // namespace UIDataManager
