#include "stores/DrillBattlePro.h"

#include "ui/levels.h"

CLS_TheaterTopNode DrillBattlePro::SelfInfoRank() const {
  const auto& lord = levels::lord();
  return {.Rank = DrillInfo.LadderRank, .PlayerName = lord.Name, .HeadIndex = lord.HeadIndex, .Score = DrillInfo.LadderScore};
}
