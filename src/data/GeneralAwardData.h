#pragma once
// What the reward pop-up Page_General_Award and the level-up screen Page_RoleUpgrade are given to show.
#include <functional>

#include "protocol/core/awards.h"

enum class AwardType {
  strengthening = 0,
  Promote = 1,
  Produce = 2,
  LevelUp = 3,   // of the lord
  GetAward = 4,  // rewards received
  Juewei = 5,    // a promotion in nobility
};

struct GeneralAwardData {
  AwardType AwardType = AwardType::LevelUp;
  std::vector<CLS_AwardItem> Cls_award_List;
  std::int32_t BeforeLevel = 0;  // or title
  std::int32_t AfterLevel = 0;
  std::int64_t SpiritOld = 0;  // stamina
  std::int64_t SpiritNew = 0;
  std::function<void()> CloseUi;  // when the pop-up is released

  // Levels that follow each other before the player has seen the first are told as one.
  void join(const GeneralAwardData& next) {
    if (AfterLevel == 0) return void(*this = next);
    AfterLevel = next.AfterLevel;
    SpiritNew += next.SpiritNew - next.SpiritOld;
    addUp(Cls_award_List, next.Cls_award_List);
  }
};

namespace UIDataManager {

inline std::int32_t NobilityLv = 1;  // the title that the player has been shown
inline bool bCheckNobility = false;  // what comes next may have raised it

}  // namespace UIDataManager
