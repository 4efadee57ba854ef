/*
 * Combines ladder data with the lord's profile into the player's own ranking row.
 */
#include "stores/DrillBattlePro.h"

#include "data/lord.h"

CLS_TheaterTopNode DrillBattlePro::SelfInfoRank() const {
  return {.Rank = DrillInfo.LadderRank, .PlayerName = lord().Name, .HeadIndex = lord().HeadIndex, .Score = DrillInfo.LadderScore};
}
