#pragma once
// The player's way through the story.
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

private:
  friend Singleton;
  StoryLevelData() = default;
};
