/*
 * Finds the largest damage log of both sides; ties go to the later entry.
 */
#include "battle/control/FightLog.h"

GeneralLog FightLog::GetHurtLogMax() const {
  GeneralLog most;
  for (const auto& side : sides_)
    for (const auto& [general, log] : side)
      if (log.hurtOut >= most.hurtOut) most = log;
  return most;
}
