#pragma once
// The levels of the Jingzhou event: sections of stations, like the story's. It copies nothing out of the event's record.
#include <string>

#include "stores/JingZhouMgr.h"

struct ConfigJingzhouSection;
struct ConfigJingzhouStation;

class ActivityLevelData {
public:
  static ActivityLevelData& Instance() { return account<ActivityLevelData>(); }
  static const CLS_FirstActivity_DispatchInfo& record() { return JingZhouMgr::Instance().JingZhouInfo.DispatchInfo; }

  // --- what the screens are about; -1: nothing yet. The saint of war's station lies in no section.
  std::int32_t CurrentSectionId = -1, CurrentStationId = -1;
  const ConfigJingzhouSection* GetCurrentSectionConfig() const;
  const ConfigJingzhouStation* GetCurrentStationConfig() const;
  bool CheckIsHardSection() const;  // its battles take tokens in place of attempts
  static const ConfigJingzhouStation* GetWuShengSectionConfig();

  // --- how far the player is: at the first station that is open, else at the last that he has passed
  static const CLS_Station_InfoExt* GetDefaultStation();
  static std::int32_t GetDefaultSectionId();  // -1: nowhere
  void ResetSectionId();                      // goes there

  // --- in the present section. Stars count from 0.
  EStationState GetEStationState(std::int32_t stationId) const;
  bool CheckIsStationUnlock(std::int32_t stationId) const { return GetEStationState(stationId) != EStationState::不可战斗; }
  std::int64_t starsOf(std::int32_t stationId) const;  // as EFlag bits
  bool HaveFlag(int index) const { return starsOf(CurrentStationId) >> index & 1; }
  int GetCurTotalStar() const;
  std::int64_t GetCurrentSectionBoxState() const;  // the chests that were opened, as EFlag bits
  static std::string GetLevelCondition(int rIndex, const ConfigJingzhouStation& rSheet);  // what earns the star 1, 2 or 3

  // --- what battles take, and the offers of more
  static std::int32_t GetCurrentChallengeTimes() { return record().DispatchTimes; }
  static std::int32_t GetMaxChallengeTimes();
  static std::int32_t GetJingZhouTokenItemId();
  static std::int32_t GetTokenItemNum();
  static void AddChallengeTimes();
  static void AddJingZhouToken();

  // --- the award for passing them all
  static bool CheckIsAllStationPassed();
  static bool CheckIsCanGetFirstPassAward() { return !record().bGetLastAward && CheckIsAllStationPassed(); }

private:
  const CLS_DispatchSection_Info* CurrentSectionInfo() const { return record().DictInfo.find(CurrentSectionId); }
  const CLS_Station_InfoExt* station(std::int32_t id) const;
};
