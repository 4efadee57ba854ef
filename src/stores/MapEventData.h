#pragma once
// Military affairs (tasks on which the player sends generals for some time), and bandits on the world map.
#include <optional>
#include <span>

#include "data/UserDataManager.h"
#include "data/account.h"
#include "engine/scope.h"
#include "protocol/world/Affairs.h"
#include "protocol/world/Bandits.h"

enum class EAffairsState { 未激活 = 0, 进行中 = 1, 已完成 = 2, 已领奖 = 3 };

class MapEventData {
public:
  static MapEventData& Instance() { return account<MapEventData>(); }

  std::vector<CLS_Affairs> mMapEventData;
  CLS_Affairs mCurEvent;  // the military affair (a task for generals) that the player opened last

  static void SendRequestMapEvent();
  void ReceiveMapEvent(const G2C_Affairs_List& answer);
  void UpdateEvent(const CLS_Affairs& affair);

  // Returns the duration of a military affair in seconds: `time` minus the seconds that each general saves, but at least
  // `minTime`. `jobs` contains the preferred troop type for each slot. Null in `generals` marks an empty slot.
  static int GetMapEvnetTime(std::span<const Warrior> generals, std::span<const std::int32_t> jobs, int time, int minTime);

  // --- bandits
  static constexpr int secondsToSettle = 10;  // seconds that the server may need to update the bandits
  CLS_BanditsInfo mBanditsInfo;
  std::optional<CLS_BanditsArmyInfo> mCurbanditsData;  // the group of bandits that the player has selected

  OrderedMap<std::int32_t, CLS_BanditsArmyInfo> GetBanditsDict() const;  // without beaten bandits
  void SetBanditsInfo(const CLS_BanditsInfo& info);
  void RefreshBanditsBuy(const G2C_Bandits_Buy& answer);
  void KillCheckNextUpdate() { timer_.end(); }

private:
  Scope timer_;

  void CheckNextUpdate();  // schedules a request for new data: soon after the next fight ends or beaten bandits return
};
