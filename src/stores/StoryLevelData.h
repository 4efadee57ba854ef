#pragma once
// The player's way through the story: chapters ("sections") and their levels ("stations"). Normal sections are 101, 102 ...,
// hard ones 201, 202 ...
#include <array>
#include <cstdint>

#include "app/news.h"
#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/battle/Station.h"
#include "protocol/core/Info.h"
#include "stores/StationProgress.h"

struct ConfigStation;
struct StationsChanged {};  // news

class StoryLevelData : public StationProgress {
public:
  static StoryLevelData& Instance() { return account<StoryLevelData>(); }
  static constexpr std::int32_t mMinHardId = 201;

  // --- what the server told
  std::int32_t mCurrentLevelNormalId = 101, mCurrentLevelHardId = mMinHardId;  // the furthest sections
  OrderedMap<std::int32_t, bool> mDictSectionBox;                              // by section: a chest waits
  OrderedMap<std::int32_t, CLS_Section_Info> mDicSection;                      // all that the player has reached
  OrderedMap<std::int32_t, CLS_Station_InfoExt> mDicStation;                   // of the present section: newer
  std::int64_t mBoxState = 0;                                                  // its chests that were opened, as EFlag bits

  std::int32_t Power = 0, maxPower = 0;  // stamina
  std::int32_t mBuyCount = 0;            // today's purchases of it
  DateTime RecoveryTime;                 // when the next point comes
  void ReceiveStorySpiritInfo(const CLS_Station_SpiritInfo& rInfo);

  // --- what the story's screens are about; -1: nothing yet
  std::int32_t mCurrentSectionId = -1, mCurrentStationId = -1;
  bool mReset = false;  // the furthest section is wanted, whichever was open
  void Reset();

  // --- what the player is looking for there, how much of it, and how much he had before his raid
  std::int32_t mJumpItemId = 0, mJumpItemNumer = 0, mProp = 0;
  void ResetJumpItem() { mJumpItemId = mJumpItemNumer = 0; }

  // --- what is open
  int CheckPreStation(std::int32_t stationId) const;             // 0: what leads there is won; 1, 2: which of the two isn't
  bool IsSectionMinStationUnlock(std::int32_t sectionId) const;  // both go by the section's first station
  int CheckPreSection(std::int32_t sectionId) const;
  std::int32_t GetBattleTimes(std::int32_t stationId) const;

  static EFlag GetFlag(int index) { return EFlag(1 << index); }  // of a star or a chest, from 0
  const CLS_Station_Info* GetCurStationInfo() const;

  // --- the present station is being fought
  std::array<bool, 3> mConditionList{};  // what it took to earn each star: victory, time, and few losses
  std::int64_t GetStarFlag(bool victory, float secondsLeft, int fallen);

  // --- a new level of the lord, told while something else shows
  bool mIsSweepingLevelUp = false;  // a raid is running: its reward screen shows the news
  GeneralAwardData raidLevelUp;     // them
  bool mIsNeedShowLevelUp = false;  // told in a battle: shown after it
  GeneralAwardData mGeneralAwardData;

private:
  const CLS_Station_InfoExt* pushed(std::int32_t stationId) const;
  const Stations& present() const override { return mDicStation; }
  const CLS_Station_InfoExt* station(std::int32_t id) const override;
};

inline StoryLevelData& story() { return StoryLevelData::Instance(); }
