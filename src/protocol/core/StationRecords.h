#pragma once
// The player's progress in the levels of the story and of some events. A station is a level; a section is a chapter.
#include <cstdint>

#include "engine/ordered_map.h"

enum class EFlag {
  None = 0,
  Flag1 = 1 << 0,
  Flag2 = 1 << 1,
  Flag3 = 1 << 2,
  Flag4 = 1 << 3,
  Flag5 = 1 << 4,
  Flag6 = 1 << 5,
  Flag7 = 1 << 6,
  Flag8 = 1 << 7,
  Flag9 = 1 << 8,
  Flag10 = 1 << 9,
  Flag11 = 1 << 10,
};

enum class EStationState { 不可战斗 = 0, 未通关可战斗 = 1, 已通关 = 2 };

struct CLS_Station_Info {
  std::int32_t Id{};
  std::int64_t StationState{};  // stars won, one bit for each star
  std::int32_t BattleTimes{};
  std::int32_t ResetTimes{};
};

struct CLS_Station_InfoExt {
  CLS_Station_Info Info;
  EStationState StationState{};
};

struct CLS_Section_Info {
  std::int32_t SectionId{};
  OrderedMap<std::int32_t, CLS_Station_InfoExt> DicStation;
  std::int64_t BoxState{};  // claimed chests, one bit for each chest
};
