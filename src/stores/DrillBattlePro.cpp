#include "stores/DrillBattlePro.h"

#include "features/story/levels.h"

CLS_TheaterTopNode DrillBattlePro::SelfInfoRank() const {
  const auto& lord = levels::lord();
  return {.Rank = DrillInfo.LadderRank, .PlayerName = lord.Name, .HeadIndex = lord.HeadIndex, .Score = DrillInfo.LadderScore};
}
