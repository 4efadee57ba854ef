#pragma once
// State and remaining time of a military affair (a task on which the player sends generals for some time).
#include <algorithm>

#include "data/number_texts.h"
#include "data/server_clock.h"
#include "engine/format.h"
#include "protocol/world/Affairs.h"
#include "stores/MapEventData.h"

inline EAffairsState stateOf(const CLS_Affairs& affair) { return EAffairsState(affair.State); }

inline double secondsLeft(const CLS_Affairs& affair) {
  return std::max((affair.EndTime - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0);
}

inline std::string timeLeft(const CLS_Affairs& affair) {
  return UIDataManager::GetTimeStringBySeconds(cutToInt(secondsLeft(affair)));
}
