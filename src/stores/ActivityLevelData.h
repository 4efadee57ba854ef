#pragma once
// The player's progress in the levels ("stations") of the Jingzhou event. JingZhouMgr stores the data.

#include "stores/JingZhouMgr.h"
#include "stores/StationProgress.h"

struct ConfigJingzhouSection;
struct ConfigJingzhouStation;

class ActivityLevelData : public StationProgress {
public:
  static ActivityLevelData& Instance() { return account<ActivityLevelData>(); }
  static const CLS_FirstActivity_DispatchInfo& record() { return JingZhouMgr::Instance().JingZhouInfo.DispatchInfo; }

  // --- the section and station that the screens show; -1: none
  std::int32_t CurrentSectionId = -1, CurrentStationId = -1;
  const ConfigJingzhouSection* GetCurrentSectionConfig() const;
  const ConfigJingzhouStation* GetCurrentStationConfig() const;
  bool CheckIsHardSection() const;                                // true if battles in the current section cost tokens
  static const ConfigJingzhouStation* GetWuShengSectionConfig();  // the level with the boss fight, which belongs to no section

  // --- the station to play next: the first open station that the player hasn't won, otherwise the last one that he has won
  static const CLS_Station_InfoExt* GetDefaultStation();
  static std::int32_t GetDefaultSectionId();  // section of GetDefaultStation(); -1: none
  void ResetSectionId();                      // selects GetDefaultStation() and its section

  std::int64_t GetCurrentSectionBoxState() const;  // claimed chests of the current section: bit 0 is the first chest, and so on

  // --- a battle in a normal section costs one attempt; a battle in a hard section costs one token
  static std::int32_t GetCurrentChallengeTimes() { return record().DispatchTimes; }
  static std::int32_t GetMaxChallengeTimes();
  static std::int32_t GetJingZhouTokenItemId();
  static std::int32_t GetTokenItemNum();
  static void AddChallengeTimes();  // opens the purchase window for attempts
  static void AddJingZhouToken();   // opens the purchase window for tokens

  // --- the award for winning all stations
  static bool CheckIsAllStationPassed();
  static bool CheckIsCanGetFirstPassAward() { return !record().bGetLastAward && CheckIsAllStationPassed(); }

private:
  const CLS_DispatchSection_Info* CurrentSectionInfo() const { return record().DictInfo.find(CurrentSectionId); }
  const Stations& currentStations() const override;
};
