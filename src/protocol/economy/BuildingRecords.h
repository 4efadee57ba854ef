#pragma once
// Records of the buildings in the player's fief. They also contain the recruiting of a barracks and the research of the academy.
#include "engine/date_time.h"

enum class ERecruitStatus { 不在募兵 = 0, 募兵中 = 1, 募兵完成 = 2 };

enum class ESpeedupType { 快速完成 = 0, 立即完成 = 1 };

struct CLS_RecruitInfo {
  std::int32_t Id{};              // the barracks' place in the fief
  std::uint8_t ERecruitStatus{};  // a value of the enum class ERecruitStatus
  DateTime DtRecruitStart;
  DateTime DtRecruitEnd;
};

struct CLS_ScienceInfo {
  std::int32_t ScienceType{};
  std::int32_t Level{};
  std::int32_t ConfigID{};
  bool IsInLearning{};
  std::int64_t LearnEndMs{};    // milliseconds left
  std::int64_t CompleteNeed{};  // price in gold to finish now
};

struct CLS_BuildingPlayerInfo {
  std::int32_t Id{};  // the building's place in the fief
  std::int32_t BuildingType{};
  std::int32_t Level{};     // 0: not built yet
  std::int64_t Capacity{};  // limit of Stock, the output that can be harvested
  std::int64_t Stock{};
  std::int64_t StoreCapacity{};
  std::int64_t StoreStock{};
  std::int64_t CapacityNextLevelAdd{};
  bool IsInBuilding{};
  std::int64_t BuildEndMs{};  // milliseconds left
  DateTime TimeBuildStart;
  std::int32_t YieldPerHour{};
  std::int32_t YieldPerHourNextLevelAdd{};
  TimeSpan CostTime;        // duration of the whole upgrade
  std::int32_t CostGold{};  // price in silver, despite the name
  std::int32_t CostFood{};
  std::int32_t CostWood{};
  std::int32_t CostIron{};
  CLS_RecruitInfo RecruitInfo;
  CLS_ScienceInfo ScienceInfo;
};

struct CLS_BuildingPlayerInfoSimple {
  std::int32_t Id{};  // the building's place in the fief
  std::int64_t Stock{};
};
