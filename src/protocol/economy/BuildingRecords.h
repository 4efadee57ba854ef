#pragma once
// Data about the buildings in the player's fief. Includes the training of soldiers in the barracks, and research in the academy.
#include "engine/date_time.h"

enum class ERecruitStatus { 不在募兵 = 0, 募兵中 = 1, 募兵完成 = 2 };

enum class ESpeedupType { 快速完成 = 0, 立即完成 = 1 };

struct CLS_RecruitInfo {
  std::int32_t Id{};              // id of the barracks (ConfigBuildingPlayer::Id)
  std::uint8_t ERecruitStatus{};  // idle, recruiting or finished (ERecruitStatus)
  DateTime DtRecruitStart;
  DateTime DtRecruitEnd;
};

struct CLS_ScienceInfo {
  std::int32_t ScienceType{};
  std::int32_t Level{};
  std::int32_t ConfigID{};
  bool IsInLearning{};
  std::int64_t LearnEndMs{};    // milliseconds until the research ends
  std::int64_t CompleteNeed{};  // price in gold to finish now
};

struct CLS_BuildingPlayerInfo {
  std::int32_t Id{};  // id of the building (ConfigBuildingPlayer::Id)
  std::int32_t BuildingType{};
  std::int32_t Level{};     // 0: not built yet
  std::int64_t Capacity{};  // maximum of Stock; for barracks: maximum number of the player's infantry, cavalry or archers
  std::int64_t Stock{};     // amount that the player can harvest
  std::int64_t StoreCapacity{};
  std::int64_t StoreStock{};
  std::int64_t CapacityNextLevelAdd{};
  bool IsInBuilding{};
  std::int64_t BuildEndMs{};  // milliseconds until the upgrade ends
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
  std::int32_t Id{};  // id of the building (ConfigBuildingPlayer::Id)
  std::int64_t Stock{};
};
