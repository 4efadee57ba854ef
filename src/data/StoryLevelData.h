#pragma once
// The player's way through the story.
#include <array>
#include <cstdint>

#include "app/Singleton.h"
#include "data/GeneralAwardData.h"
#include "protocol/core/Info.h"

class StoryLevelData : public Singleton<StoryLevelData> {
public:
  // --- a new level of the lord, told while something else shows
  bool mIsSweepingLevelUp = false;       // a raid is running: its reward screen shows the news
  G2C_Info_NotifyLevelUp NotifyLevelUp;  // them
  bool mIsNeedShowLevelUp = false;       // told in a battle: shown after it
  GeneralAwardData mGeneralAwardData;

  // --- the station that is being fought
  int mCurrentStationId = 0;
  std::array<bool, 3> mConditionList{};  // what it took to earn each star: victory, time, and few losses
  std::int64_t GetStarFlag(bool victory, float secondsLeft, int fallen);

private:
  friend Singleton;
  StoryLevelData() = default;
};
