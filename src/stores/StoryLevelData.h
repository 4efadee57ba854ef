#pragma once
// The player's progress in the story. Chapters are called sections, and levels are called stations. Normal sections have the ids
// 101, 102 and so on, hard sections 201, 202 and so on.
#include <array>
#include <cstdint>

#include "app/news.h"
#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/battle/Station.h"
#include "protocol/core/Info.h"
#include "stores/StationProgress.h"

struct ConfigStation;
struct StationsChanged {};  // event: the data of stations or the player's stamina has changed

class StoryLevelData : public StationProgress {
public:
  static StoryLevelData& Instance() { return account<StoryLevelData>(); }
  static constexpr std::int32_t mMinHardId = 201;

  // --- data from the server
  std::int32_t mCurrentLevelNormalId = 101, mCurrentLevelHardId = mMinHardId;  // furthest normal section, furthest hard section
  OrderedMap<std::int32_t, bool> mDictSectionBox;             // true if the section has a claimable chest; keyed by section id
  OrderedMap<std::int32_t, CLS_Section_Info> mDicSection;     // sections of the story, keyed by section id
  OrderedMap<std::int32_t, CLS_Station_InfoExt> mDicStation;  // stations of the current section, keyed by station id
  std::int64_t mBoxState = 0;                                 // claimed chests of the current section; bit 0: first chest

  std::int32_t Power = 0, maxPower = 0;  // stamina
  std::int32_t mBuyCount = 0;            // today's purchases of stamina
  DateTime RecoveryTime;                 // when the player gets the next point of stamina
  void ReceiveStorySpiritInfo(const CLS_Station_SpiritInfo& rInfo);

  // --- the section and station that the story's screens show; -1: none
  std::int32_t mCurrentSectionId = -1, mCurrentStationId = -1;
  bool mReset = false;  // true: select the furthest normal section when the server sends the sections, unless a link names one
  void Reset();

  // --- an item that the player collects by raids (instant victories): its id, how many he needs, how many he had before the raid
  std::int32_t mJumpItemId = 0, mJumpItemNumer = 0, mProp = 0;
  void ResetJumpItem() { mJumpItemId = mJumpItemNumer = 0; }

  // --- unlocking: a station can require victories in one or two other stations
  // Returns 0 if the player has won all required stations. Otherwise returns the number of a station that he must still win: 1 or
  // 2, in the order of their ids. If he must still win both, returns 2.
  int CheckPreStation(std::int32_t stationId) const;
  bool IsSectionMinStationUnlock(std::int32_t sectionId) const;  // the section's first station is unlocked
  int CheckPreSection(std::int32_t sectionId) const;             // CheckPreStation() for the section's first station
  std::int32_t GetBattleTimes(std::int32_t stationId) const;

  static EFlag GetFlag(int index) { return EFlag(1 << index); }  // flag of the star or chest with this index; indexes begin at 0
  const CLS_Station_Info* GetCurStationInfo() const;

  // --- the battle in the current station
  std::array<bool, 3> mConditionList{};  // earned stars: for the victory, for the time, for few losses
  std::int64_t GetStarFlag(bool victory, float secondsLeft, int fallen);

  // --- level-ups of the player's character that are shown later
  bool mIsSweepingLevelUp = false;  // a raid (instant victory) is running; Page_RushAward will show raidLevelUp
  GeneralAwardData raidLevelUp;     // awards for level-ups during a raid
  bool mIsNeedShowLevelUp = false;  // true: Page_StoryLevel must still show mGeneralAwardData
  GeneralAwardData mGeneralAwardData;

private:
  const CLS_Station_InfoExt* stationInSections(std::int32_t stationId) const;
  const Stations& currentStations() const override { return mDicStation; }
  const CLS_Station_InfoExt* station(std::int32_t id) const override;
};

inline StoryLevelData& story() { return StoryLevelData::Instance(); }
