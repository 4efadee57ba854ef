#pragma once
// The player's way through the story: chapters ("sections") and their levels ("stations").
#include <array>
#include <cstdint>

#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/battle/Station.h"
#include "protocol/core/Info.h"

class StoryLevelData {
public:
  static StoryLevelData& Instance() { return account<StoryLevelData>(); }

  // --- what the server told
  OrderedMap<std::int32_t, CLS_Section_Info> mDicSection;     // all that the player has reached
  OrderedMap<std::int32_t, CLS_Station_InfoExt> mDicStation;  // of the present section: newer
  std::int64_t mBoxState = 0;                                 // its chests that were opened, as EFlag bits

  // --- what the story's screens are about; -1: nothing yet
  std::int32_t mCurrentSectionId = -1, mCurrentStationId = -1;
  bool mReset = false;  // the furthest section is wanted, whichever was open
  void Reset();
  std::int32_t mJumpItemId = 0, mJumpItemNumer = 0;  // what the player is looking for there, and how much of it

  EStationState GetEStationState(std::int32_t stationId) const;
  bool IsUnlock(std::int32_t stationId) const { return GetEStationState(stationId) != EStationState::不可战斗; }
  bool IsDone(std::int32_t stationId) const { return GetEStationState(stationId) == EStationState::已通关; }
  int CheckPreStation(std::int32_t stationId) const;  // 0: what leads there is won; 1, 2: which of the two isn't
  std::int32_t GetBattleTimes(std::int32_t stationId) const;

  // --- the present station is being fought
  std::array<bool, 3> mConditionList{};  // what it took to earn each star: victory, time, and few losses
  std::int64_t GetStarFlag(bool victory, float secondsLeft, int fallen);

  // --- a new level of the lord, told while something else shows
  bool mIsSweepingLevelUp = false;       // a raid is running: its reward screen shows the news
  G2C_Info_NotifyLevelUp NotifyLevelUp;  // them
  bool mIsNeedShowLevelUp = false;       // told in a battle: shown after it
  GeneralAwardData mGeneralAwardData;

private:
  const CLS_Station_InfoExt* pushed(std::int32_t stationId) const;
};
