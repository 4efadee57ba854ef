#pragma once
// The levels of the Jingzhou event. It copies nothing out of the event's record.

#include "stores/JingZhouMgr.h"
#include "stores/StationProgress.h"

struct ConfigJingzhouSection;
struct ConfigJingzhouStation;

class ActivityLevelData : public StationProgress {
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

  std::int64_t GetCurrentSectionBoxState() const;  // the chests of the present one that were opened, as EFlag bits

  // --- what battles take, and the offers of more
  static std::int32_t GetCurrentChallengeTimes() { return record().DispatchTimes; }
  static std::int32_t GetMaxChallengeTimes();
  static std::int32_t GetJingZhouTokenItemId();
  static std::int32_t GetTokenItemNum();
  static void AddChallengeTimes();  // these two ask in a window, beside the event's screens
  static void AddJingZhouToken();

  // --- the award for passing them all
  static bool CheckIsAllStationPassed();
  static bool CheckIsCanGetFirstPassAward() { return !record().bGetLastAward && CheckIsAllStationPassed(); }

private:
  const CLS_DispatchSection_Info* CurrentSectionInfo() const { return record().DictInfo.find(CurrentSectionId); }
  const Stations& present() const override;
};
